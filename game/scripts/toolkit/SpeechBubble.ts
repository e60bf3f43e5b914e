import { Component, type Node, Skeleton } from "../../../engine";

/** The widest x that can be seen on every phone, with a little air; and the highest y under the title. */
const EDGE = { x: 367, y: 545 };
/** The middle of the screen, in world space. */
const MIDDLE = { x: 375, y: 667 };
/** Between a head and the tip of the bubble's tail. */
const AIR = 6;

/** More than that a hat doesn't lift the bubble. */
const HAT = 130;

/** Keeps a bubble over its speaker wherever he is by now, as far within the screen as it needs to be. */
export class SpeechBubble extends Component {
	/** Who speaks in it. */
	speaker: Node | null = null;

	/** How high a hat sits over the speaker's head, in his own measure. */
	private hat = 0;

	onEnable(): void {
		this.hat = this.speaker ? hatOn(this.speaker) : 0;
		this.update();
	}

	update(): void {
		const { node, speaker } = this;
		if (!speaker?.valid || !node.parent) return;
		const { width, height, anchorX, anchorY } = speaker;
		const head = speaker.toWorld({ x: (0.5 - anchorX) * width, y: (1 - anchorY) * height + this.hat });
		const { x, y } = node.parent.toLocal(head);
		// On a map that has been moved the middle of the screen lies elsewhere.
		const middle = node.parent.toLocal(MIDDLE);
		const [side, top] = [EDGE.x - node.width / 2, EDGE.y - node.height / 2];
		node.setPosition(
			Math.max(middle.x - side, Math.min(middle.x + side, x)),
			Math.min(middle.y + top, y + AIR + node.height / 2),
		);
		const tail = node.child("tail");
		// The tail stays on the straight part of the edge.
		const reach = node.width / 2 - 50;
		if (tail) tail.x = Math.max(-reach, Math.min(reach, x - node.x));
	}
}

/** What stands out above somebody's head at this moment: his hat, or what an animal has become. */
function hatOn(speaker: Node): number {
	const { height, anchorY } = speaker;
	const tops = (speaker.get(Skeleton)?.posed() ?? [])
		.filter(({ name }) => name === "hat" || name === "body")
		.map(({ picture: { width, height, air = 0 }, b, d, y }) => {
			const half = (Math.abs(b) * width + Math.abs(d) * height) / 2;
			return y + half - Math.abs(d) * air;
		});
	return Math.max(0, Math.min(HAT, Math.max(0, ...tops) - (1 - anchorY) * height));
}
