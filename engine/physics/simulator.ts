import { b2BodyType, b2ContactListener, b2World } from "@box2d/core";
import { guard } from "../core/log";
import type { Body } from "./Body";
import { ParticleFluid } from "./fluid";
import { type Fluid, type FluidSettings, type PhysicsSettings, physics, type Simulator } from "./physics";
import { Places } from "./place";
import { Solid } from "./solid";

const GRAVITY = { x: 0, y: -10 };
/** Coarser steps would throw a ball through a wall, fewer iterations let it sink in. */
const LONGEST_STEP = 1 / 60;
const LEAST_ITERATIONS = { velocity: 8, position: 3, particle: 1 };
/** How far bodies on one point are moved apart, in metres, and by which angle each from the one before. */
const NUDGE = 0.01;
const GOLDEN_ANGLE = 2.4;

/** The physics world on the solver of @box2d. */
class WorldSimulator implements Simulator {
	private world = newWorld();
	private readonly solids = new Map<Body, Solid>();
	private readonly places = new Places();
	private begun: { self: Body; other: Body }[] = [];
	private left = 0;
	private isNew = true;

	constructor() {
		this.listen();
	}

	advance(seconds: number, bodies: ReadonlySet<Body>, settings: PhysicsSettings): void {
		this.follow(bodies);
		const step = Math.min(settings.fixedStep, LONGEST_STEP);
		const iterations = {
			velocityIterations: Math.max(settings.velocityIterations, LEAST_ITERATIONS.velocity),
			positionIterations: Math.max(settings.positionIterations, LEAST_ITERATIONS.position),
			particleIterations: LEAST_ITERATIONS.particle,
		};
		this.left = (settings.accumulate ? this.left : 0) + seconds;
		for (; this.left > step - 1e-6; this.left -= step) this.world.Step(step, iterations);
		for (const [body, solid] of this.solids) if (body.free) solid.lead();
		this.tellContacts();
	}

	createFluid(settings: FluidSettings): Fluid {
		this.isNew = false;
		return new ParticleFluid(this.world, settings);
	}

	reset(): void {
		this.world = newWorld();
		this.listen();
		this.solids.clear();
		this.places.clear();
		this.begun = [];
		this.left = 0;
		this.isNew = true;
	}

	/** A used world keeps its bodies' nodes, and every contact that there ever was: megabytes after a level of pearls. */
	leave(): void {
		if (this.isNew || this.world.GetParticleSystemList()) return;
		this.reset();
		// The solver itself holds on to the world that it has moved last, so it gets another one to remember.
		const empty = newWorld();
		empty.CreateBody({ type: b2BodyType.b2_dynamicBody });
		empty.Step(LONGEST_STEP, {
			velocityIterations: 1,
			positionIterations: 1,
			particleIterations: 1,
		});
		makeSolverSmall();
	}

	/** Brings the world in line with the scene. */
	private follow(bodies: ReadonlySet<Body>): void {
		for (const [body, solid] of this.solids)
			if (!bodies.has(body)) {
				solid.remove();
				this.solids.delete(body);
			}
		this.places.renew();
		const placed = new Map<string, number>();
		for (const body of bodies) {
			this.isNew = false;
			let solid = this.solids.get(body);
			if (!solid) this.solids.set(body, (solid = new Solid(body, this.world)));
			if (!solid.follow(this.places.of(body.node.parent))) continue;
			// Bodies poured out on one point would fall as one.
			const { x, y } = solid.solid.GetPosition();
			const here = `${x} ${y}`;
			const others = placed.get(here) ?? 0;
			placed.set(here, others + 1);
			if (others)
				solid.nudge(NUDGE * Math.cos(others * GOLDEN_ANGLE), NUDGE * Math.sin(others * GOLDEN_ANGLE));
		}
	}

	private listen(): void {
		const listener = new b2ContactListener();
		listener.BeginContact = (contact) => {
			const a = contact.GetFixtureA().GetBody().GetUserData() as Body;
			const b = contact.GetFixtureB().GetBody().GetUserData() as Body;
			if (a.onBeginContact) this.begun.push({ self: a, other: b });
			if (b.onBeginContact) this.begun.push({ self: b, other: a });
		};
		this.world.SetContactListener(listener);
	}

	/** The world is at rest now: whoever hears of a contact may hide or destroy what he likes. */
	private tellContacts(): void {
		const begun = this.begun;
		this.begun = [];
		for (const contact of begun)
			if (contact.self.life.on && contact.other.life.on)
				guard("a contact notice", () => contact.self.onBeginContact?.(contact));
	}
}

function newWorld(): b2World {
	return b2World.Create(GRAVITY);
}

/** The solver begins with a megabyte for a thousand contacts, and never gives any back. It makes more when it needs it. */
function makeSolverSmall(): void {
	type Solver = Record<"m_positionConstraints" | "m_velocityConstraints", unknown[]>;
	const { s_contactSolver } = newWorld()["m_island"].constructor as unknown as { s_contactSolver: Solver };
	s_contactSolver.m_positionConstraints.length = 0;
	s_contactSolver.m_velocityConstraints.length = 0;
}

makeSolverSmall();
physics.simulator = new WorldSimulator();
