/*
 * Checks the simulation of bodies and fluid against the places where nodes end up. Nodes are
 * measured in pixels and fluid in metres, with PIXELS_PER_METRE between them. Scenes are built
 * from fixed boxes and free balls, time is run in frames or seconds, and then positions are read.
 * Resting heights follow from the sizes: the top of what lies below plus the radius of the ball.
 */
import { describe, expect, test } from "vitest";
import { Body, type Contact, engine, type Fluid, type Node, PIXELS_PER_METRE, physics } from "../../engine";
import "../../engine/physics/simulator";
import { frames, freshScene, put, seconds } from "./stage";

freshScene();

/** A body on a node; with a `ball` it is free and round, otherwise a fixed box as large as its node. */
function body(name: string, x: number, y: number, { ball = 0, width = 0, height = 0 } = {}): Body {
	// Making a body switches the simulation on, so a test that wants it off has to say so after
	// its bodies are made.
	physics.enabled = true;
	const node = put(name, undefined, width, height);
	const made = node.add(Body);
	if (ball) Object.assign(made, { free: true, shapes: [{ circle: ball }] });
	node.setPosition(x, y);
	return made;
}

/**
 * Takes the height of the upper edge: the box is 40 high and its centre lies 20 below. A ball of
 * radius 16 on the usual floor therefore rests at 116.
 */
const floor = (y = 100) => body("floor", 375, y - 20, { width: 700, height: 40 });
const ball = (x: number, y: number) => body("ball", x, y, { ball: 16 });

describe("bodies", () => {
	test("a ball falls onto a fixed box and rests there; nothing falls while physics is off", () => {
		floor();
		const { node } = ball(375, 300);
		physics.enabled = false;
		seconds(1);
		expect(node.y).toBe(300);
		physics.enabled = true;
		seconds(2);
		expect(node.y).toBeCloseTo(116, 0);
	});

	test("what falls keeps up with the clock, however few frames a device shows", () => {
		const { node } = ball(375, 2000);
		frames(1);
		// Ten steps of a tenth make one second, at a sixth of the usual frame rate.
		for (let i = 0; i < 10; i++) engine.step(0.1);
		// Half of the acceleration: a second has passed.
		expect(2000 - node.y).toBeCloseTo(5 * PIXELS_PER_METRE, -1);
	});

	test("a position written twice to a resting body gives it no speed", () => {
		floor();
		const { node } = ball(375, 116);
		seconds(1);
		// Moves the ball along the floor by writing its place. If the jump of 125 were taken for
		// motion, the ball would slide on from 500.
		node.setPosition(500, 116);
		frames(1);
		node.setPosition(500, 116);
		seconds(1);
		expect(node.x).toBeCloseTo(500, 1);
		expect(node.y).toBeCloseTo(116, 0);
	});

	test("bodies poured out on one point go apart, and none is thrown far", () => {
		floor();
		const balls = Array.from({ length: 10 }, () => ball(375, 150));
		frames(1);
		// Put back on one point after the first frame, so that the overlap is complete while the
		// bodies are already being simulated.
		for (const { node } of balls) node.setPosition(375, 150);
		let highest = 0;
		for (let i = 0; i < 120; i++) {
			frames(1);
			highest = Math.max(highest, ...balls.map(({ node }) => node.y));
		}
		expect(highest).toBeLessThan(350);
		for (const [i, a] of balls.entries())
			for (const b of balls.slice(i + 1))
				expect(Math.hypot(a.node.x - b.node.x, a.node.y - b.node.y)).toBeGreaterThan(30);
	});

	test("a shape follows its node's scale, and what rests on a body falls when that is hidden", () => {
		floor();
		const tile = body("tile", 375, 300, { width: 60, height: 60 });
		// At scale 0 the tile has no shape, so the first ball falls through to the floor. At full
		// size its top is at 330, and the second one stops at 346.
		tile.node.scale = 0;
		const first = ball(375, 400);
		seconds(2);
		expect(first.node.y).toBeCloseTo(116, 0);
		tile.node.scale = 1;
		const second = ball(375, 400);
		seconds(5);
		expect(second.node.y).toBeCloseTo(346, 0);
		tile.node.active = false;
		seconds(2);
		// The first ball may still lie below, and a ball on top of it would rest at about 148, so
		// the limit allows for both endings.
		expect(second.node.y).toBeLessThan(150);
	});

	test("a body in a moved, turned and scaled parent lies where it is seen", () => {
		floor();
		const holder = put("holder");
		holder.setPosition(375, 600);
		holder.angle = 90;
		holder.scale = 0.5;
		const { node } = ball(0, 0);
		// The ball keeps its own 0, 0 and so starts at the holder's place. Half the size makes its
		// radius 8, hence the height of 108. Through the quarter turn, falling in the world lowers
		// the node's own x, to about -984.
		holder.addChild(node);
		seconds(3);
		expect(node.toWorld().x).toBeCloseTo(375, 0);
		expect(node.toWorld().y).toBeCloseTo(108, 0);
	});

	test("a ball hidden in a contact notice leaves after the step and keeps its place", () => {
		const trap = floor();
		const heard: Node[] = [];
		trap.onBeginContact = ({ self, other }: Contact) => {
			expect(self).toBe(trap);
			heard.push(other.node);
			// Hides a body in the middle of the step that reports it. It must not be heard a
			// second time, and its node must stay where the contact was.
			other.node.active = false;
		};
		const balls = [ball(300, 200), ball(450, 200)];
		seconds(3);
		expect(heard).toEqual(balls.map(({ node }) => node));
		for (const { node } of balls) expect(node.y).toBeCloseTo(116, 0);
	});
});

describe("fluid", () => {
	const settings = { radius: 0.25, density: 1, viscousStrength: 0 };
	/** Pours the block that a box node of this size stands for. */
	const pour = (radius: number, width: number, height: number, y = 20) => {
		const fluid = physics.createFluid({ ...settings, radius });
		const centre = { x: 375 / PIXELS_PER_METRE, y };
		const group = fluid.fillBox(centre, width / 1.8 / PIXELS_PER_METRE, height / 1.8 / PIXELS_PER_METRE);
		return { fluid, group };
	};

	// Copies the numbers out, so that a snapshot doesn't change with the fluid. Only the first
	// count entries are taken.
	const places = ({ positions, count }: Fluid) => positions.slice(0, count).map(({ x, y }) => ({ x, y }));

	test.each([
		[0.2, 475, 200, 1265],
		[0.25, 140, 378, 455],
		[0.25, 572, 140, 689],
		[0.25, 443, 76, 287],
		[0.2, 389, 164, 855],
	])("a box of radius %f and %i × %i pixels holds %i particles", (radius, width, height, count) => {
		expect(pour(radius, width, height).fluid.count).toBe(count);
	});

	test("particles keep their numbers from the pour to the end, also those that have left the scene", () => {
		body("floor", 200, 80, { width: 400, height: 40 });
		body("wall", 0, 300, { width: 20, height: 600 });
		const { fluid } = pour(0.25, 140, 378);
		const right = fluid.fillBox({ x: 20, y: 20 }, 1, 1);
		// The last number belongs to the second block, which is poured beside the floor and falls
		// past it.
		const last = fluid.count - 1;
		let before = places(fluid);
		for (let frame = 0; frame < 600; frame++) {
			frames(1);
			// A particle that took over another's number would seem to jump. None may be more than
			// a metre from where the same number was one frame ago.
			const far = before.findIndex(
				({ x, y }, i) => Math.hypot(x - fluid.positions[i].x, y - fluid.positions[i].y) > 1,
			);
			expect(far).toBe(-1);
			before = places(fluid);
		}
		expect(fluid.positions[last].y).toBeLessThan(0);
		right.destroy();
		frames(1);
		// Only the first block is left, with the 455 particles that the table gives for this size.
		expect(fluid.count).toBe(455);
	});

	test("a body pulled away lets the fluid through, and one that appears far from it sweeps nothing along", () => {
		floor();
		const lid = body("lid", 375, 400, { width: 700, height: 40 });
		// With the lid, the walls form a tub: their inner edges are at 25 and 725, just where the
		// lid ends. The lid's top is at 420, and 415 lets particles sink in a little.
		const sides = [5, 745].map((x) => body("side", x, 400, { width: 40, height: 900 }));
		const { fluid } = pour(0.25, 140, 140);
		const lowest = () => Math.min(...places(fluid).map(({ y }) => y)) * PIXELS_PER_METRE;
		seconds(2);
		expect(lowest()).toBeGreaterThan(415);
		body("late", 375, 200, { width: 60, height: 60 });
		seconds(1);
		expect(lowest()).toBeGreaterThan(415);
		// Moves the lid out sideways in one go. The fluid must drop to the floor at 100 and not be
		// dragged along.
		lid.node.x += 1000;
		seconds(3);
		expect(lowest()).toBeLessThan(120);
		expect(lowest()).toBeGreaterThan(95);
		expect(sides).toHaveLength(2);
	});
});
