import { distance, Node, type Point, Skeleton, TouchEvent, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { beckon, shakeHead, showLoose } from "../../toolkit/gestures";
import { likenessOf } from "../../toolkit/likeness";
import { isSeenAt, middleOf } from "../../toolkit/reach";
import { type TouchLike, touchedNode, touchLocation } from "../../toolkit/touchLike";
import { sayOver } from "../shared/passingWord";
import { ClickFindFrame } from "./ClickFindFrame";
import { StandsFor } from "./StandsFor";

/** The number of the line that the first find brings; the others follow in order. */
export const FIRST_FIND = 101;
/** The second place of a hint: the entry's name with this behind it. */
const TWIN = "_1";
/** What lies over the targets is called by their numbers, with more "+" the farther out it lies. */
const COVER = /^\d+\+*$/;
/** Seconds from one cover that trembles to the next. */
const TREMBLE = 7;
/** Whoever presses a thing so far from its middle means that part of it. */
const ASIDE = 60;
/** How far and how high a living cover hops, and how often. */
const HOP = { x: 44, y: 46, times: 4 };
/** What is as high as that is not lifted when it is opened. */
const FURNITURE = 200;

/**
 * Find things in one picture. Hints walk a layer of their own, "Tips", with an entry for each target: an entry can
 * lie elsewhere than its target, over what hides it, and show a child that tells what to do there.
 */
export abstract class ClickSceneFrame extends ClickFindFrame {
	/** The entry whose child the last hint has shown; every find empties it. */
	isClickNodeName = "";
	/** A hand that follows the newest hint: it taps there, or moves as the hint's child is called. */
	clickSpine: Node | null = null;

	/** Covers that are alive, by their names: nobody lifts them, they hop off. */
	living: readonly string[] = [];
	/** The ring of a hint: green, unless finds wear none. */
	protected readonly hintRing: "green" | "red" = "green";
	/** How many covers have trembled. */
	private trembled = 0;

	protected override opening(): void {
		super.opening();
		this.watchCovers();
	}

	/** What lies over something answers from now on, and trembles for a player who is stuck. */
	protected watchCovers(): void {
		this.every(TREMBLE, this.tremble);
		for (const target of this.targets.filter(({ active }) => !active)) this.answersBelow(target);
	}

	private answersBelow(target: Node): void {
		this.thingOf(target)?.on("touchend", (event: TouchEvent) => this.touchedCovered(target, event), this);
		for (const cover of this.coversOf(target))
			cover.on("touchend", (event: TouchEvent) => this.touchedBelow(target, event), this);
	}

	/** Whoever presses what looks out wants it: that counts as a press on what lies over it. */
	private touchedCovered(target: Node, event: TouchEvent): void {
		const { location, delta, touches } = event;
		const cover = this.coversOf(target).find(({ active }) => active);
		const thing = this.thingOf(target);
		if (!cover || !thing || !isSeenAt(thing, location)) this.touchedBelow(target, event);
		else
			for (const type of ["touchstart", "touchend"])
				cover.emit(type, new TouchEvent(cover, location, delta, touches));
	}

	private thingOf(target: Node): Node | null | undefined {
		return target.get(StandsFor)?.thing;
	}

	/** What lies over a target. */
	private coversOf({ name }: Node): readonly Node[] {
		return this.mapNode.children.filter(
			(one) => COVER.test(one.name) && Number.parseInt(one.name, 10) === Number(name),
		);
	}

	/** A finger on something that is covered, or on what lies over it: that shows that it is loose, or what it wants. */
	private touchedBelow(target: Node, event: TouchEvent): void {
		const covers = this.coversOf(target).filter(({ active }) => active);
		if (target.active || this.isDecided || !covers.length) return;
		this.vainMoves.add();
		for (const one of covers) {
			const tool = this.mapNode.child(`tool${one.name}`);
			shakeHead(one);
			if (this.vainMoves.isStuck) beckon(tool, middleOf(one));
			if (tool?.active) sayOver(this.node, event.location, "光用手，弄不开！");
		}
	}

	/** While the player is stuck, something shows now and then that it is loose, one after the other; a tool, where it belongs. */
	private readonly tremble = () => {
		const covers = this.mapNode.children.filter((one) => one.inPlay && COVER.test(one.name));
		if (this.isOutOfPlay || !covers.length || !this.vainMoves.isStuck) return;
		const cover = covers[this.trembled++ % covers.length];
		const tool = this.mapNode.child(`tool${cover.name}`);
		if (tool) beckon(tool, middleOf(cover));
		else showLoose(cover);
	};

	protected override countTargets(): number {
		return this.targets.length;
	}

	private get tips(): readonly Node[] {
		return this.mapNode.child("Tips")?.children ?? [];
	}

	override clickCall(event: TouchLike): void {
		const target = touchedNode(event);
		const name = target?.name;
		if (target) ringsTouched(target, touchLocation(event));
		for (const entry of this.tips)
			if (entry.name === name || entry.name === name + TWIN) entry.active = false;
		super.clickCall(event);
		this.isClickNodeName = "";
	}

	override showQuan(node: Node | null | undefined, color = "red"): void {
		if (node) this.moveMarker(this.ringHolder(node), color === "red" && this.hintRing !== "red");
		super.showQuan(node, color);
	}

	private moveMarker(to: Node, found: boolean): void {
		const marker = this.clickSpine;
		if (!marker) return;
		if (found) {
			if (marker.parent === to) marker.active = false;
			return;
		}
		marker.active = true;
		marker.parent = to;
		marker.setPosition(0, 0);
		const hand = marker.getBeneath(Skeleton);
		const way = to.children[0]?.name ?? "";
		hand?.play(hand.has(way) ? way : "idle", true);
	}

	/** What is seen of a target in the picture. */
	protected seenOf(target: Node): string {
		return `found${target.name}`;
	}

	override ShowDTips(): void {
		for (const entry of this.tips) {
			if (!entry.active) {
				const twin = this.tips.find(({ name }) => name === entry.name + TWIN);
				if (!entry.children.length || !twin?.active) continue;
				this.showQuan(twin, "green");
				return;
			}
			if (this.isRinged(entry)) continue;
			this.giveHint(entry);
			return;
		}
	}

	private giveHint(entry: Node): void {
		const child = entry.children[0];
		if (child) {
			this.isClickNodeName = entry.name;
			this.after(0.1, () => {
				child.active = true;
			});
		}
		this.showQuan(entry, this.hintRing);
		if (entry === this.tips.at(-1)) GameApp.eventManager.emit("updateTipsArray", -1);
	}

	/** Called when a cover has been taken away, by a tap or by what acts on it: its hint moves on to what comes out. */
	showQuan3(acting: TouchLike, cover?: Node | ""): void {
		const taken = cover || touchedNode(acting);
		this.lastWords.moved();
		if (taken) this.goesOff(taken, cover ? touchedNode(acting) : null);
		this.ringRevealed(taken?.name);
	}

	/** The same for a scene that calls it otherwise. */
	showQuan4(acting: TouchLike, cover: Node): void {
		this.showQuan3(acting, cover);
	}

	/** The same for a cover that has been tapped. */
	showClick(event: TouchLike): void {
		this.showQuan3(event);
	}

	/** Whatever has revealed the target "9": its hint moves on to it. */
	showQuan2(): void {
		this.ringRevealed("9");
	}

	/** Rings a target if the last hint was about what covered it. */
	private ringRevealed(name = ""): void {
		if (name && name === this.isClickNodeName) this.showQuan(this.targetsNamed(name)[0], "green");
	}

	/** The cover itself is gone already: what one still sees of it rises and fades, or hops off with what it has got. */
	private goesOff(cover: Node, gift: Node | null): void {
		this.vainMoves.clear();
		const seen = likenessOf(cover);
		if (!seen || !cover.parent) return;
		// A cupboard's front fades where it stands, behind whoever is before it.
		const isFurniture = cover.height >= FURNITURE;
		if (isFurniture) cover.parent.insertChild(seen, cover.siblingIndex);
		else cover.parent.addChild(seen);
		GameApp.audioManager.playEffect("pop");
		if (this.living.includes(cover.name)) {
			const got = gift && gift !== cover && likenessOf(gift);
			if (got) {
				got.angle = 0;
				got.setPosition(-0.4 * cover.width, 0);
				seen.addChild(got);
			}
			hopOff(seen);
			return;
		}
		tween(seen)
			.to(0.45, { ...(isFurniture ? {} : { y: cover.y + 110, angle: cover.angle + 15 }), opacity: 0 })
			.call(() => seen.destroy())
			.start();
	}
}

/** What one has pressed of a large thing is ringed, unless a hint rings it already: at its middle there may be something else. */
function ringsTouched(target: Node, finger: Point | null): void {
	if (!finger || distance(target.toWorld(), finger) < ASIDE) return;
	if (target.child("ringed") ?? target.child("circle")) return;
	const part = new Node("ringed");
	part.setSize(ASIDE, ASIDE);
	part.position = target.toLocal(finger);
	target.addChild(part);
}

/** To the nearer side, where it is looking then: the animals of the icon set look to the left. */
function hopOff(seen: Node): void {
	const side = seen.x < 0 ? -1 : 1;
	seen.scaleX = -side;
	const hop = tween<Node>()
		.by(0.13, { x: side * HOP.x, y: HOP.y }, "quadOut")
		.by(0.13, { x: side * HOP.x, y: -HOP.y }, "quadIn");
	tween(seen)
		.repeat(HOP.times, hop)
		.to(0.15, { opacity: 0 })
		.call(() => seen.destroy())
		.start();
}
