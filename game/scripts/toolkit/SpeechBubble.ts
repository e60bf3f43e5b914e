import {
	Component,
	distance,
	holds,
	Label,
	type Node,
	type Picture,
	type Point,
	type Rect,
	Skeleton,
	Sprite,
	touches,
} from "../../../engine";
import {
	type BubblePlace,
	hides,
	PLACES,
	PLACES_AT_EDGE,
	presses,
	type Speaking,
	type Standing,
	standAt,
	strays,
} from "./bubblePlaces";
import { freeScreen } from "./freeScreen";
import { crownOf, hatOf, headOf } from "./headOf";
import { TAIL } from "./tail";
import { eyesOf, FACE, faceOf, type Seen, worthSeeing } from "./worthSeeing";

/** A tail reaches its speaker up to this length. At a speaker farther below it only points: it would be a needle. */
const LONGEST = 4 * TAIL;
/** … and by so much it may end short of the speaker before that is as bad as a hidden face. */
const SHORT = 150;
const drawnLength = (length: number): number =>
	length < LONGEST ? length : LONGEST + (length - LONGEST) * 0.4;

/** Between a bubble and the edge of what can be seen. */
const AIR = 7;

/** How wide the lines may be, as shares of the usual width; and how much worse the narrower ones are. */
const WIDTHS = [
	{ share: 1, cost: 0 },
	{ share: 0.64, cost: 0.015 },
	{ share: 0.46, cost: 0.04 },
];
/** How much worse it is if a line ends within a phrase; within a word it is three times that. */
const TORN = 0.09;
/** More lines than that make a tower. */
const MOST_LINES = 5;
/** Between the words and the rim of the bubble, on both sides; and the least size that has room for a tail. */
const ROOM = { x: 46, y: 26 };
const LEAST = 120;

/** Seconds until a bubble looks again what it hides, and how much it may hide then: a third of a face. */
const LOOK = 0.2;
const HIDES = 0.1;
/** It looks at once when a map has been moved so far. */
const FAR = 150;
/** Words can't be read any more when a little of them is hidden. */
const WORDS = 10;
/** It only goes where it hides so much less: otherwise it would never stand still among people who move. */
const BETTER = 0.1;
/** Among so many others a bubble would rather hang high over its speaker than lie on a figure behind: by so much. */
const CROWD = { count: 4, ease: 1 / 2400 } as const;
/** A speaker that has gone so far has gone away. */
const STEP = 60;
/** Whose head is so far from where it was has sat down, fallen over, or stood up. */
const SINKS = 40;
/** … and so far it flies. A speaker that rises by so little would soon touch the bubble. */
const FLIES = 170;
const RISES = 12;
/** Whose head is so near to the tip of a bubble stands there. */
const AT_TIP = 40;
/** How much of a bubble is left under the finger, which wants to see what lies there. */
const FAINT = 90;

/** A bubble for the present words: as wide as they are when no line is longer than `room`. */
interface Shape {
	readonly room: number;
	readonly width: number;
	readonly height: number;
	readonly cost: number;
}

/**
 * Fits a bubble to its words, and keeps it with its speaker, wherever that is by now: over, beside or under the face, where it
 * hides the least of what the player wants to see. For a speaker off the screen it points to the edge.
 */
export class SpeechBubble extends Component {
	/** The speaker; without one it is the figure that stands at its tip by then. */
	speaker: Node | null = null;
	/** Where its tail points to, if no figure of the scene speaks. */
	tip: Point = { x: 0, y: 0 };
	/** Where it must hang, as seen from its speaker or that point; without it, wherever it hides the least. */
	side: "over" | "under" | null = null;
	/** What has been said and only stands there; an answer to a move may stand before it for a moment. */
	private said: string | null = null;
	/** The figure that stood at the tip when the bubble came. */
	private atTip: Node | null = null;
	/** The top of the speaker's head or hat, in the speaker's own measure, and where it was at the last look. */
	private crown: Point = { x: 0, y: 0 };
	private crownThen: Point = { x: 0, y: 0 };
	/** Where the screen was at the last look, on a map that is moved. */
	private seenFrom: Point = { x: 0, y: 0 };
	/** For how many looks it has hardly moved. */
	private calm = 0;
	/** Whether the speaker was far from the ground at the last look. */
	private flies = false;
	/** Whether the top of the head is right over the face: an animal has its face to one side. */
	private isUpright = false;
	/** The speaker's hat, which may change while the bubble stands there. */
	private worn: Picture | null = null;
	/** Where it stands while it is shown. */
	private place = PLACES[0];
	private shape: Shape = { room: 0, width: 0, height: 0, cost: 0 };
	private text = "";
	private edge: BubblePlace["side"] | null = null;
	/** Where the speaker stood when the line began, or when it had been said, and whether that was on the screen. */
	private home: Point = { x: 0, y: 0 };
	private wasSeen = false;
	/** Where the speaker stood when the bubble's place was chosen, and at the last look. */
	private chosenAt: Point = { x: 0, y: 0 };
	private lookedAt: Point = { x: 0, y: 0 };
	private isInCrowd = false;
	/** The widest line that it has room for. */
	private widest = 0;

	private get words(): Label | null {
		return this.node.getBeneath(Label);
	}

	/** Whose words they are, if anybody's of the scene. */
	get who(): Node | null {
		return this.speaker ?? this.atTip;
	}

	override onEnable(): void {
		this.atTip = this.speaker ? null : this.standsAtTip();
		this.said = null;
		this.home = this.who?.position ?? this.home;
		this.seenFrom = this.screen();
		this.measure();
		this.arrange();
		this.wasSeen = !this.edge;
		this.every(LOOK, this.lookAgain);
	}

	/** The line has been said, and only stands there: a speaker that goes away takes it along. */
	rest(): void {
		this.said = this.words?.text ?? null;
		// The speaker may have come nearer meanwhile.
		if (this.who && !edgeOf(this.speaking(), this.screen())) this.home = this.who.position;
	}

	private standsAtTip(): Node | null {
		const { node, tip } = this;
		const away = (one: Node) => {
			const head = this.localBox(headOf(one, crownOf(one)).head);
			return Math.hypot(outside(tip.x, head.x, head.width), outside(tip.y, head.y, head.height));
		};
		const heads = node.parent?.parent?.descendants().filter((one) => one.inPlay && hasHead(one)) ?? [];
		const [nearest] = heads.map((one) => ({ one, away: away(one) })).sort((a, b) => a.away - b.away);
		return nearest?.away < AT_TIP ? nearest.one : null;
	}

	private measure(): void {
		const { who } = this;
		if (!who) return;
		this.worn = hatOf(who);
		this.crown = crownOf(who);
		this.isUpright = !!faceOf(who);
		this.flies = false;
	}

	/** A figure may have come to where the bubble stands. */
	private readonly lookAgain = () => {
		const { who, seenFrom } = this;
		this.seenFrom = this.screen();
		if (who && (hatOf(who) !== this.worn || this.hasBent(who) || this.hasArrived(who))) {
			this.measure();
			this.arrange();
			return;
		}
		const hidden = this.hidden + (distance(this.seenFrom, seenFrom) > 1 ? this.squeezed : 0);
		if (hidden <= HIDES) return;
		// It hides something because it still hangs where the head was a moment ago.
		if (who && distance(this.crownThen, this.crown) > SINKS) {
			this.measure();
			this.arrange();
		} else this.arrange(hidden + this.costOf(this.place) + this.shape.cost - BETTER);
	};

	/** Whether the speaker's head has come elsewhere for good, by sitting down or falling over, not by a hop or a laugh. */
	private hasBent(who: Node): boolean {
		const before = this.crownThen;
		this.crownThen = crownOf(who);
		this.flies = distance(this.crownThen, this.crown) > FLIES;
		this.calm = distance(this.crownThen, before) < SINKS / 2 ? this.calm + 1 : 0;
		const higher = this.crownThen.y - this.crown.y;
		if (higher > RISES && higher < SINKS) return true;
		return this.calm > 1 && distance(this.crownThen, this.crown) > SINKS;
	}

	/** Whether the speaker has gone elsewhere since the bubble's place was chosen, and stands there now. */
	private hasArrived({ position }: Node): boolean {
		const stands = distance(position, this.lookedAt) < 1;
		this.lookedAt = position;
		return stands && distance(position, this.chosenAt) > STEP;
	}

	/** How much it hides at this moment: 1 is a whole face. */
	get hidden(): number {
		const standing = this.standing();
		const { x, y, width, height } = this.node.ownWorldBox();
		// Wherever its tail points to.
		const reach = standing.tail.length;
		const around = { x: x - reach, y: y - reach, width: width + 2 * reach, height: height + 2 * reach };
		return hides(standing, this.shape, this.seen(around));
	}

	/** How badly it stands to its speaker: on a map that has been moved there may be no room beside him any more. */
	private get squeezed(): number {
		if (this.edge) return 0;
		const [standing, speaking] = [this.standing(), this.speaking()];
		return strays(standing, speaking) + presses(standing, this.shape, speaking);
	}

	/** Looks for the best shape and place, as the scene is at this moment. One that costs more isn't worth the change. */
	arrange(most = Number.POSITIVE_INFINITY): void {
		const { node, words } = this;
		if (!node.parent || !words) return;
		this.text = words.text;
		this.chosenAt = this.who?.position ?? this.chosenAt;
		this.widest ||= words.node.width;
		const [speaking, screen, seen] = [this.speaking(), this.screen(), this.seen()];
		this.edge = edgeOf(speaking, screen);
		this.isInCrowd = seen.filter(([, worth]) => worth === FACE).length > CROWD.count;
		const only = this.edge ?? this.side ?? (this.who ? null : "over");
		const all = this.edge ? PLACES_AT_EDGE : PLACES;
		const places = only ? all.filter(({ side }) => side === only) : all;
		let least = most;
		for (const shape of this.shapes(words))
			for (const place of places) {
				const standing = standAt(place, speaking, shape, screen);
				const free =
					shape.cost +
					this.costOf(place) +
					(standing.tail.length - drawnLength(standing.tail.length)) / SHORT +
					// How high a speaker stands off the screen can't be seen.
					(this.edge ? 0 : strays(standing, speaking) + presses(standing, shape, speaking));
				// What is bad enough by itself needn't be compared with all that is seen.
				const cost = free < least ? free + hides(standing, shape, seen, least - free) : free;
				if (cost >= least) continue;
				least = cost;
				this.place = place;
				this.shape = shape;
			}
		this.dress(words);
		this.stand(speaking, screen);
	}

	private costOf({ cost, away }: BubblePlace): number {
		return this.isInCrowd ? cost - away * CROWD.ease : cost;
	}

	/** The bubbles that the words would need. */
	private shapes(words: Label): Shape[] {
		const shapes: Shape[] = [];
		for (const { share, cost } of WIDTHS) {
			const room = Math.max(share * this.widest, 3 * words.size);
			words.node.setSize(room, 0);
			const lines = words.lines();
			const width = Math.max(LEAST, Math.max(0, ...lines.map((line) => line.width)) + ROOM.x);
			const height = words.shownSize * (1 + (lines.length - 1) * words.lineHeight) + ROOM.y;
			const isNew = shapes.every((one) => one.width > width + words.size / 2);
			if (isNew && (!shapes.length || lines.length <= MOST_LINES))
				shapes.push({ room, width, height, cost: cost + TORN * words.torn });
		}
		return shapes;
	}

	/** Puts on the plate that is most like the shape, and lays the words into it. */
	private dress(words: Label): void {
		const { node } = this;
		const { room, width, height } = this.shape;
		node.setSize(width, height + TAIL);
		words.node.setSize(room, height);
		const plates = node.children.filter((one) => one.get(Sprite) && one.name !== "tail");
		const stretched = (one: Node) =>
			Math.max(Math.abs(Math.log(width / one.width)), Math.abs(Math.log(height / one.height)));
		const [best] = [...plates].sort((a, b) => stretched(a) - stretched(b));
		for (const plate of plates) plate.active = plate === best;
		if (best) Object.assign(best, { scaleX: width / best.width, scaleY: height / best.height });
	}

	override updateLate(): void {
		const { node, words } = this;
		if (!node.parent) return;
		// Asked once: it is so in every frame.
		const [speaking, screen] = [this.speakingNow(), this.screen()];
		if (words && words.text === this.said && this.hasLeft(speaking, screen)) {
			node.active = false;
			return;
		}
		const finger = touches.finger;
		node.opacity = finger && holds(node.ownWorldBox(), finger) ? FAINT : 255;
		if ((words && words.text !== this.text) || edgeOf(speaking, screen) !== this.edge) {
			this.arrange();
			return;
		}
		this.stand(speaking, screen);
		if (distance(screen, this.seenFrom) > FAR) this.lookAgain();
	}

	/** Puts the bubble to its place, and lets its tail point to the speaker. */
	private stand(speaking: Speaking, screen: Rect): void {
		const { node } = this;
		const { x, y, tail } = standAt(this.place, speaking, this.shape, screen);
		// The plate lies in the upper part of the bubble, over the room for the tail.
		node.setPosition(x, y - TAIL / 2);
		const point = node.child("tail");
		if (!point) return;
		point.angle = tail.angle;
		const long = drawnLength(tail.length);
		const isAtRoundEnd = tail.angle % 180 !== 0 && this.shape.height < ONE_LINE;
		const overlap = isAtRoundEnd ? OVERLAP + ROUND_END : OVERLAP;
		point.scaleY = (long + overlap) / point.height;
		point.scaleX = 1 + Math.max(0, long / TAIL - 2) * 0.25;
		const turn = (tail.angle * Math.PI) / 180;
		const out = (long - overlap) / 2;
		point.setPosition(tail.x + Math.sin(turn) * out, tail.y - Math.cos(turn) * out + TAIL / 2);
	}

	/** The speaker has gone from where the line began, or walks out of the picture. */
	private hasLeft(speaking: Speaking, screen: Rect): boolean {
		const { who } = this;
		if (!who) return false;
		if (!who.inPlay || distance(who.position, this.home) > STEP) return true;
		// What the speaker stands on may also fall.
		return this.wasSeen && (!!edgeOf(speaking, screen) || speaking.top.y < screen.y);
	}

	private standing(): Standing {
		return standAt(this.place, this.speaking(), this.shape, this.screen());
	}

	/** The speaker's place in the space of the bubbles' group. */
	private speaking(): Speaking {
		const { who, tip } = this;
		const nobody = { ...tip, width: 0, height: 0 };
		if (!who?.valid) return { top: tip, face: nobody, head: nobody };
		// A speaker that flies off, or is thrown down, takes the bubble along.
		const crown = crownOf(who);
		const { top, face, head } = headOf(who, distance(crown, this.crown) > FLIES ? crown : this.crown);
		return { top: this.local(top), face: this.localBox(face), head: this.localBox(head) };
	}

	/** The same, as far as the bubble needs it in each frame: one that hangs over the speaker follows the top of the head alone. */
	private speakingNow(): Speaking {
		const { who, tip } = this;
		const mayFly = this.flies || who?.get(Skeleton)?.isBusy;
		if (!who?.valid || mayFly || !this.isUpright || this.place.side !== "over") return this.speaking();
		const nobody = { ...tip, width: 0, height: 0 };
		return { top: this.local(who.toWorld(this.crown)), face: nobody, head: nobody };
	}

	private screen(): Rect {
		// On a map that has been moved, or has come near, the screen lies elsewhere.
		return this.localBox(freeScreen(AIR));
	}

	/** What lies in a part of the world, or anywhere. */
	private seen(within?: Rect): Seen[] {
		const bubbles = this.node.parent;
		if (!bubbles) return [];
		const seen: Seen[] = [];
		for (const one of bubbles.children)
			if (one.active && one !== this.node) seen.push([one.ownWorldBox(), WORDS]);
		// Trays and panels that lie over the scene would cover the words.
		for (const one of bubbles.parent?.parent?.parent?.children ?? [])
			if (one.active && one.get(Sprite)?.picture?.is?.control) seen.push([one.ownWorldBox(), WORDS]);
		const { who } = this;
		const look = (one: Node) => {
			if (!one.inPlay) return;
			seen.push(...worthSeeing(one, within, who));
			for (const child of one.children) look(child);
		};
		for (const branch of bubbles.parent?.children ?? []) if (branch !== bubbles) look(branch);
		const [start, unit] = [this.local({ x: 0, y: 0 }), this.local({ x: 1, y: 1 })];
		const [across, up] = [unit.x - start.x, unit.y - start.y];
		return seen.map(([{ x, y, width, height }, worth]) => [
			{ x: start.x + across * x, y: start.y + up * y, width: across * width, height: up * height },
			worth,
		]);
	}

	private local(point: Point): Point {
		return this.node.parent?.toLocal(point) ?? point;
	}

	private localBox({ x, y, width, height }: Rect): Rect {
		const [low, high] = [this.local({ x, y }), this.local({ x: x + width, y: y + height })];
		return { ...low, width: high.x - low.x, height: high.y - low.y };
	}
}

/** So much of the tail lies on the plate, whose rim it covers. */
const OVERLAP = 4;

/** A bubble lower than this has round ends, and its rim draws back so far from a tail there. */
const ONE_LINE = 76;
const ROUND_END = 6;

/** How far a place lies outside a span. */
const outside = (at: number, from: number, length: number): number =>
	Math.max(from - at, at - from - length, 0);

const hasHead = (one: Node): boolean => !!(faceOf(one) ?? eyesOf(one));

/** On which side of a speaker off the screen the bubble is, which points to the edge there. */
function edgeOf({ top }: Speaking, screen: Rect): BubblePlace["side"] | null {
	if (top.x < screen.x) return "right";
	return top.x > screen.x + screen.width ? "left" : null;
}
