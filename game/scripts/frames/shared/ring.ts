import { type Node, Skeleton, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { LevelBase } from "./LevelBase";

/** Seconds for which the last ring is seen, and in which all of them fade then. */
const [SEEN, FADE] = [0.9, 0.5];

/** Scales a ring to 1.2 times what it rings, between half and whole. */
export function fitRing(circle: Node, node: Node): void {
	const share = (own: number, ring: number) => Math.max(0.5, Math.min(1, ring > 0 ? (1.2 * own) / ring : 1));
	circle.scale = Math.max(share(node.width, circle.width), share(node.height, circle.height));
}

/** Rings a node: "red" for a find, any other colour for a hint. One that wears a ring already shows it anew. */
export function showRing(node: Node, color: string, scale = (circle: Node) => fitRing(circle, node)): void {
	const play = (circle: Node) => {
		circle.active = true;
		circle.get(Skeleton)?.play(color === "red" ? "animation" : "animation2");
	};
	const worn = node.child("circle");
	if (worn) {
		play(worn);
		return;
	}
	GameApp.pool.getPool("circle", (circle) => {
		// The node may have got another ring, or have gone, while this one was fetched.
		const other = node.child("circle");
		if (other || !node.valid) {
			GameApp.pool.putNode(circle);
			if (other) play(other);
			return;
		}
		node.addChild(circle);
		scale(circle);
		play(circle);
	});
}

/** Lets all rings fade when everything has been found: now faces are to be seen. */
export function fadeRings(level: LevelBase): void {
	level.after(SEEN, () => {
		for (const one of level.node.descendants())
			if (one.name === "circle") tween(one).to(FADE, { opacity: 0 }).start();
	});
}
