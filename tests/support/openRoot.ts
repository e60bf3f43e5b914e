import { engine, instantiate, type Node, type NodeSpec } from "../../engine";

/** Puts a level's root into the running scene, where the game puts it. */
export function openRoot(parts: Partial<NodeSpec>): Node {
	const root = instantiate({
		...parts,
		name: "Level1",
		x: 375,
		y: 667,
		width: 750,
		height: 1334,
	});
	engine.scene.addChild(root);
	return root;
}
