import { expect, test } from "vitest";
import { liquid } from "../../content/scene/physics";
import { Thing } from "../../content/scene/thing";
import { engine, type Fluid, instantiate, Material, MeshBuffer, Node, physics } from "../../engine";
import { MetaBallsRenderer } from "../../game/scripts/liquid/MetaBallsRenderer";
import { MetalBallLiquid } from "../../game/scripts/liquid/MetalBallLiquid";
import { frames, freshScene } from "../engine/stage";

freshScene();

/** Fluid that stands still: two particles, 10 pixels a radius. */
const still = (places: [number, number][]): Fluid => ({
	radius: 10 / 32,
	count: places.length,
	positions: places.map(([x, y]) => ({ x: x / 32, y: y / 32 })),
	fillBox: () => ({ destroy() {} }),
	destroy() {},
});

test("each particle is a square of six radii that carries its centre; without particles nothing is asked for", () => {
	const node = new Node("renderer", 750, 1334);
	const renderer = node.add(MetaBallsRenderer);
	const buffer = new MeshBuffer();
	renderer.fill(buffer);
	renderer.SetParticles(still([]));
	renderer.fill(buffer);
	expect(buffer.vertexCount).toBe(0);

	renderer.material = new Material();
	renderer.SetParticles(
		still([
			[100, 200],
			[300, 400],
		]),
	);
	renderer.fill(buffer);
	expect([buffer.vertexCount, buffer.indexCount]).toEqual([8, 12]);
	expect([...buffer.indices.subarray(0, 12)]).toEqual([0, 1, 2, 1, 3, 2, 4, 5, 6, 5, 7, 6]);
	const corners = [70, 230, 100, 200, 130, 230, 100, 200, 70, 170, 100, 200, 130, 170, 100, 200];
	expect([...buffer.floats.subarray(0, 16)]).toEqual(corners);
	expect(renderer.material.values).toEqual({
		offset: [0, 0],
		radius: 10 / 750,
		yratio: 1334 / 750,
		reverseRes: [1 / 750, 1 / 1334],
	});
});

test("a fluid is poured in the next frame, box after box, and goes with its component", () => {
	const blocks = [-200, 0, 200].map((x) => ({ x, y: 0, width: 140, height: 378 }));
	const scene = instantiate(
		new Thing("map").at(375, 667).holding(liquid({ name: "water1", color: 0, radius: 0.25, blocks })),
	);
	engine.scene.addChild(scene);
	const water = scene.child("water1")?.get(MetalBallLiquid);
	water?.ResetParticleGroup();
	water?.GenerateWater();
	expect(water?._particles?.count).toBe(0);
	physics.enabled = false;
	frames(1);
	expect(water?._particles?.count).toBe(3 * 455);
	const left = ({ x }: { x: number }) => x < 275 / 32;
	expect(water?.countWhere(left, 0, 455)).toBe(455);
	expect(water?.countWhere(left)).toBe(455);
	expect(water?.countWhere(({ x }) => x > 475 / 32, 910, 1364)).toBe(454);
	scene.destroy();
	expect(water?._particles?.count).toBe(0);
});
