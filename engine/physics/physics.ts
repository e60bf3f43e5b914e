import type { Point } from "../core/geometry";
import type { Body } from "./Body";

/** Pixels of world space that make a metre of the physics world. */
export const PIXELS_PER_METRE = 32;

/** How a level wants the world to move on. Steps are never coarser than the simulator needs. */
export interface PhysicsSettings {
	/** Keeps the time that a frame leaves over for the next one. */
	accumulate: boolean;
	/** The longest step in seconds. */
	fixedStep: number;
	velocityIterations: number;
	positionIterations: number;
}

/** A block of fluid poured in one go. */
export interface FluidGroup {
	/** Takes the group and its particles out of the world. */
	destroy(): void;
}

/** A fluid of small particles. Everything is measured in metres, from the corner of world space. */
export interface Fluid {
	readonly radius: number;
	readonly count: number;
	/** Where each particle is: the first `count` are in use. A particle keeps its number as long as the fluid lives. */
	readonly positions: readonly Readonly<Point>[];
	/** Fills an upright box with particles. */
	fillBox(centre: Point, halfWidth: number, halfHeight: number): FluidGroup;
	/** Takes the fluid out of the world. */
	destroy(): void;
}

/** What a fluid is like. */
export interface FluidSettings {
	/** Of a particle, in metres. */
	radius: number;
	density: number;
	/** How strongly neighbours slow each other down. */
	viscousStrength: number;
}

/** Moves bodies and fluids. It comes with the content that needs it, so that nobody else loads it. */
export interface Simulator {
	advance(seconds: number, bodies: ReadonlySet<Body>, settings: PhysicsSettings): void;
	createFluid(settings: FluidSettings): Fluid;
	/** Empties the world. */
	reset(): void;
	/** Hears that no body is in play. */
	leave(): void;
}

const STANDARD: PhysicsSettings = {
	accumulate: true,
	fixedStep: 1 / 60,
	velocityIterations: 8,
	positionIterations: 3,
};

/** The physics world. It stands still until a level turns it on. */
class Physics {
	/** Whether the world moves. */
	enabled = false;
	private hasBeenSeen = false;
	/** How it is worked out; a level may choose otherwise. */
	settings: PhysicsSettings = { ...STANDARD };
	/** Set by `physics/simulator`, which a scene with bodies imports. */
	simulator: Simulator | null = null;
	/** The bodies in play, in the order in which they came. */
	readonly bodies = new Set<Body>();

	/** A new fluid; its owner destroys it. */
	createFluid(settings: FluidSettings): Fluid {
		if (!this.simulator) throw new Error("the scene does not bring the physics simulator");
		return this.simulator.createFluid(settings);
	}

	/** Moves the world on by a frame. In its first one a scene is only seen: hundreds of bodies take a while to be made. */
	advance(seconds: number): void {
		if (this.bodies.size === 0) this.simulator?.leave();
		if (this.enabled && this.hasBeenSeen) this.simulator?.advance(seconds, this.bodies, this.settings);
		this.hasBeenSeen = this.enabled;
	}

	/** Empties the world, and lets it stand still again. */
	reset(): void {
		this.enabled = this.hasBeenSeen = false;
		this.settings = { ...STANDARD };
		this.bodies.clear();
		this.simulator?.reset();
	}
}

export const physics = new Physics();
