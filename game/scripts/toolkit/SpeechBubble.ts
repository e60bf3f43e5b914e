import { Component, distance, type Node, type Rect, Skeleton } from "../../../engine";

/** The widest x that can be seen on every phone, with a little air; and the highest y under the title. */
const EDGE = { x: 367, y: 545 };
/** The middle of the screen, in world space. */
const MIDDLE = { x: 375, y: 667 };
/** Between a head and the tip of the bubble's tail. */
const AIR = 6;

/** More than that a hat doesn't lift the bubble. */
const HAT = 130;

/** Where a bubble may stand: above its speaker, more to one side, or higher up on a longer tail. */
const PLACES = [0, 60, 120, 180].flatMap((up) => [0, 75, -75, 150, -150].map((aside) => ({ aside, up })));

/** So far away a bubble would be as bad as one over a face. */
const FAR = 1500;
/** What is wider than that is seen beside a bubble. */
const LARGE = 330;

/** Keeps a bubble over its speaker wherever he is by now, as far within the screen as it needs to be. */
export class SpeechBubble extends Component {
	/** Who speaks in it. */
	speaker: Node | null = null;

	/** How high a hat sits over the speaker's head, in his own measure. */
	private hat = 0;
	/** Where it stands while it is shown. */
	private place = PLACES[0];

	onEnable(): void {
		this.hat = this.speaker ? hatOn(this.speaker) : 0;
		this.place = this.freest();
		this.update();
	}

	/** The nearest place at which it hides the least. */
	private freest(): (typeof PLACES)[number] {
		const { node } = this;
		const seen = node.parent?.parent?.descendants().flatMap(worthSeeing) ?? [];
		const costs = PLACES.map((place) => {
			this.place = place;
			this.update();
			const [plate, tail] = node.children.map((part) => part.ownWorldBox());
			const hidden = seen.map(([box, worth]) => worth * (overlap(box, plate) + overlap(box, tail)) ** 2);
			return hidden.reduce((sum, one) => sum + one, (Math.abs(place.aside) + place.up) / FAR);
		});
		return PLACES[costs.indexOf(Math.min(...costs))];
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
		const usual = y + AIR + node.height / 2;
		node.setPosition(
			Math.max(middle.x - side, Math.min(middle.x + side, x + this.place.aside)),
			Math.min(middle.y + top, usual + this.place.up),
		);
		const tail = node.child("tail");
		if (!tail) return;
		// The tail stays on the straight part of the edge.
		const reach = node.width / 2 - 50;
		tail.x = Math.max(-reach, Math.min(reach, x - node.x));
		const longer = Math.max(0, node.y - usual);
		tail.scaleY = 1 + longer / tail.height;
		tail.y = (tail.height - node.height - longer) / 2 - 1;
	}
}

/** How much of a box lies under another one. */
function overlap(box: Rect, other: Rect): number {
	const across = Math.min(box.x + box.width, other.x + other.width) - Math.max(box.x, other.x);
	const up = Math.min(box.y + box.height, other.y + other.height) - Math.max(box.y, other.y);
	return across > 0 && up > 0 ? (across * up) / (box.width * box.height) : 0;
}

/** What a bubble had better not hide, and how bad it were: a face, an animal, or else a thing that can be touched. */
function worthSeeing(node: Node): [box: Rect, worth: number][] {
	if (!node.inPlay) return [];
	const posed = node.get(Skeleton)?.posed() ?? [];
	const [head, eyes, mouth, shadow] = ["head", "gaze", "lips", "shadow"].map((name) =>
		posed.find((one) => one.name === name),
	);
	if (eyes && mouth) {
		const [above, below] = [node.toWorld(eyes), node.toWorld(mouth)];
		const side = 2 * distance(above, below);
		const [x, y] = [(above.x + below.x - side) / 2, (above.y + below.y - side) / 2];
		return [[{ x, y, width: side, height: side }, 1]];
	}
	if (shadow && !head) return [[node.ownWorldBox(), 1]];
	return node.width < LARGE && node.listensTo(["touchstart"]) ? [[node.ownWorldBox(), 0.5]] : [];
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
