/*
 * Opens a level in a page and steps it by hand. `open` must have finished before `code`, which
 * reads the `root` set there.
 */
import { loadFont } from "../../content/font";
import { bundles, engine, instantiate, type Node } from "../../engine";
import { startPage } from "../../engine/web";

let root: Node;
export async function open(id: number): Promise<void> {
	await loadFont();
	const page = await startPage();
	// The page's own frames would step the engine between the measured ones.
	globalThis.requestAnimationFrame = () => 0;
	const { default: level } = await import(`../../content/levels/Level${id}.ts`);
	const prefab = level.prefabs[`Level${id}`];
	await bundles.prepare(prefab);
	root = instantiate(prefab);
	root.setPosition(375, 667);
	engine.scene.addChild(root);
	const own = root.get(`Level${id}`) as any;
	const type = root.allComponents[0] as any;
	const component = own ?? type;
	// A silent speaker: it has no lines, and `say` does nothing.
	component.speaker = { lines: new Map(), say() {} };
	component.duihua = component.mapNode.child("duihua") ?? component.mapNode;
	for (let i = 0; i < 3; i++) engine.step(1 / 60);
	component.opening();
	await page.painter.pictures.settled();
}
export function run(seconds: number): number {
	const t = performance.now();
	// Two seconds make 120 steps; the result is the mean milliseconds of one.
	const n = Math.round(seconds * 60);
	for (let i = 0; i < n; i++) engine.step(1 / 60);
	return (performance.now() - t) / n;
}
/**
 * `text` is a function's body: without a `return` it gives back undefined.
 */
export async function code(text: string): Promise<unknown> {
	const level = root.allComponents[0];
	const map = root.find("mask/map");
	const { touches } = engine as any;
	return new Function("root", "level", "map", "engine", text)(root, level, map, engine);
}
