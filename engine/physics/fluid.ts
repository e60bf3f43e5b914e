/*
 * Wraps one particle system of a Box2D world: boxes of water particles are poured in, and their
 * number and places are read back from the system itself. Importing the particles module replaces
 * the library's contact search and sorting before a system is made here.
 */
import { b2PolygonShape, type b2World } from "@box2d/core";
import { b2ParticleFlag, type b2ParticleSystem, b2ParticleSystemDef } from "@box2d/particles";
import type { Point } from "../core/geometry";
import "./particles";
import type { Fluid, FluidGroup, FluidSettings } from "./physics";

const NONE: readonly Point[] = [];

/** A fluid in the simulator's world. */
export class ParticleFluid implements Fluid {
	readonly radius: number;
	private system: b2ParticleSystem | null;

	constructor(
		private readonly world: b2World,
		{ radius, density, viscousStrength }: FluidSettings,
	) {
		this.radius = radius;
		const settings = Object.assign(new b2ParticleSystemDef(), { radius, density, viscousStrength });
		this.system = world.CreateParticleSystem(settings);
	}

	get count(): number {
		return this.system?.GetParticleCount() ?? 0;
	}

	get positions(): readonly Readonly<Point>[] {
		// With a count of 0 the buffer is not asked for, and the shared empty list is returned.
		return (this.count && this.system?.GetPositionBuffer()) || NONE;
	}

	fillBox(centre: Point, halfWidth: number, halfHeight: number): FluidGroup {
		const { system } = this;
		if (!system) return { destroy() {} };
		const shape = new b2PolygonShape().SetAsBox(halfWidth, halfHeight);
		const group = system.CreateParticleGroup({
			shape,
			position: centre,
			flags: b2ParticleFlag.b2_waterParticle,
		});
		// The solver drops a group by itself once it is empty.
		return { destroy: () => group.DestroyParticles(false) };
	}

	destroy(): void {
		if (this.system) this.world.DestroyParticleSystem(this.system);
		// From here on the count is 0, a box that is filled adds nothing, and a second call does
		// nothing.
		this.system = null;
	}
}
