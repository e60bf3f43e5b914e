import {
	copyNode,
	distance,
	type Node,
	type Point,
	Skeleton,
	Sprite,
	type TouchEvent,
	tween,
} from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { LevelConfig } from "../../data/tables";
import { isDrawnAt } from "../../toolkit/drawnAt";
import { isBefore, liesAt } from "../../toolkit/reach";
import { fadeRings, showRing } from "../shared/ring";
import { type Touchable, tap } from "../shared/touchables";
import { seenOrNear } from "./FindPlaces";
import { lastWord } from "./lastWord";
import { MissedPress } from "./MissedPress";
import { nearestMarvels } from "./onlookers";
import { TouchMapFrame } from "./TouchMapFrame";

/** The least side of the area in which a finger hits a hidden spot. */
const LEAST_SPOT = 50;

/** So many units of change in the fingers' distance change the picture's scale by 1. */
const ZOOM_TRAVEL = 600;

/** Find what is hidden in a picture: a tap on a spot shows it; a hint rings the next one; all found is a win. */
export class FindSpotFrame extends TouchMapFrame {
	/** What brings out a hidden spot, by the spot's name. */
	protected readonly openers: Readonly<Record<string, string>> = {};
	/** The spots still to find. */
	point = 0;
	/** The scale at which the whole picture is seen: it gets no smaller. */
	min_scale = 1;
	/** Seconds in which the last find is seen, or arrives where it goes: only then another scene may come. */
	protected readonly lastFind: number = 0.9;
	/** The fingers' distance at the last move of two fingers. */
	length: number | null = null;
	/** The picture's place, without its scale, when the second finger came. */
	pos: Point | null = null;

	override init(levelConfig: LevelConfig): void {
		super.init(levelConfig);
		this.registerEvent();
		this.initTouchBoard();
		this.showUI();
	}

	/** Whatever isn't sought is answered when it is pressed. */
	override start(): void {
		super.start();
		for (const spot of this.spots)
			if (this.showsPicture(spot)) spot.shape ??= (point) => this.spotAt(point) === spot;
		for (const { name } of this.reveals()) this.feelWhereSeen(this.nodeDict.get(name));
		const missed = this.node.add(MissedPress);
		missed.isOpen = () => this.state !== 0 && !this.finger.isBusy;
		missed.inVain = () => this.vainMoves.add();
		missed.isFoundAt = (at) => this.isFound(this.spotAt(at));
	}

	/** The hidden spots, in order. */
	get spots(): readonly Node[] {
		return this.nodeDict.get("touchBoard")?.children ?? [];
	}

	/** Gives every spot its name and hides its picture; a small one gets a larger hit area. */
	initTouchBoard(): void {
		for (const spot of this.spots) {
			const sprite = spot.get(Sprite);
			if (spot.width < LEAST_SPOT && spot.height < LEAST_SPOT) {
				const picture = copyNode(spot);
				picture.name = "tu";
				picture.active = false;
				picture.setPosition(0, 0);
				spot.removeComponent(sprite);
				spot.setSize(LEAST_SPOT, LEAST_SPOT);
				spot.addChild(picture);
			} else if (sprite) sprite.enabled = false;
			this.nameSpot(spot);
		}
		this.point = this.spots.length;
	}

	protected nameSpot(spot: Node): void {
		spot.name = `an${spot.name}`;
		this.nodeDict.set(spot.name, spot);
	}

	/** The number of a spot: what stands behind the last "an" of its name. */
	protected spotNumber(spot: Node): number {
		return Number.parseInt(spot.name.slice(spot.name.lastIndexOf("an") + 2), 10);
	}

	/** Adds the panel and opens play. */
	showUI(): void {
		GameApp.uiManager?.addLayer(this.levelConfig, this, this.countedSpots());
		GameApp.eventManager.on("ShowDTips", this.ShowDTips, this);
		this.state = 1;
	}

	/** How many finds the panel counts. */
	protected countedSpots(): number {
		return this.point;
	}

	protected override touchables(at: Point): readonly Touchable[] {
		const spot = this.spotAt(at);
		if (!spot || this.blackDict.get(spot.name)) return this.revealsAt(at);
		return [{ ...tap(spot.name, () => this.onFindAnswer(spot)), taken: () => this.onSpotPressed(spot) }];
	}

	/** Which spot is meant there, found or not: who presses a find twice hasn't pressed its neighbour. */
	protected spotAt(at: Point): Node | null {
		const shown = this.spots.filter(({ active }) => active);
		return seenOrNear(at, (point) => {
			const seen = shown.filter((one) => this.isSpotAt(one, point));
			return seen.reduce(
				(first, one) => (isBefore(this.thingOf(one), this.thingOf(first)) ? one : first),
				seen[0],
			);
		});
	}

	/** What is seen of a spot from the beginning: it lies in the picture itself, or is there only as a spot. */
	private thingOf(spot: Node): Node {
		return this.nodeDict.get(`rim${this.spotNumber(spot)}`)?.parent ?? spot;
	}

	private showsPicture(spot: Node): boolean {
		return this.thingOf(spot) !== spot || !!spot.get(Sprite);
	}

	/** Whether a spot is seen there; one that shows no picture is as large as its place. */
	private isSpotAt(spot: Node, at: Point): boolean {
		return this.showsPicture(spot) ? isDrawnAt(this.thingOf(spot), at) : liesAt(spot, at);
	}

	protected isFound(spot: Node | null): boolean {
		return !!spot && !!this.blackDict.get(spot.name);
	}

	/** What else can be touched: it brings out what is hidden. */
	protected reveals(): readonly Touchable[] {
		return [];
	}

	/** Somebody's raised arm reaches out of his rectangle. */
	private feelWhereSeen(thing?: Node): void {
		const grip = thing?.child("rect") ?? thing;
		if (thing && grip) grip.shape ??= (point, isInside) => isInside || isDrawnAt(thing, point);
	}

	/** The same at a place: first what is seen there, the nearest before the others; nobody is reached through. */
	private revealsAt(at: Point): readonly Touchable[] {
		const things = this.reveals();
		const nodes = things.map(({ name }) => this.nodeDict.get(name));
		const seen = (one?: Node) => !!one && isDrawnAt(one, at);
		const people = this.nodeDict
			.get("map")
			?.children.filter((one) => one.get(Skeleton) && !nodes.includes(one));
		const before = people?.filter(seen);
		const isFree = (one?: Node) => !one || !before?.some((other) => isBefore(other, one));
		return things
			.filter((_, i) => isFree(nodes[i]))
			.sort((a, b) => {
				const [one, other] = [a, b].map(({ name }) => this.nodeDict.get(name));
				if (!one || !other || seen(one) !== seen(other)) return Number(seen(other)) - Number(seen(one));
				return seen(one) && one !== other ? (isBefore(one, other) ? -1 : 1) : 0;
			});
	}

	/** Called when a press has taken a spot. */
	protected onSpotPressed(_spot: Node): void {}

	/** A spot has been found. */
	onFindAnswer(spot: Node): void {
		this.revealSpot(spot);
		GameApp.eventManager.emit("showProgress");
		GameApp.eventManager.emit("updateTipsArray", this.spotNumber(spot));
		this.countFind();
	}

	/** Shows what lay hidden at a spot; its rim lies in the picture, behind whatever hides it. */
	protected revealSpot(spot: Node): void {
		GameApp.audioManager.playEffect("yes");
		this.blackDict.set(spot.name, true);
		const small = spot.child("tu");
		const sprite = spot.get(Sprite);
		if (small) small.active = true;
		else if (sprite) sprite.enabled = true;
		const ring = spot.child("circle");
		if (ring) ring.active = false;
		const rim = this.nodeDict.get(`rim${this.spotNumber(spot)}`);
		if (rim) rim.active = true;
		for (const one of rim ? [spot, rim] : [spot]) {
			one.opacity = 0;
			tween(one).to(0.25, { opacity: 255 }).start();
		}
		nearestMarvels(this.node, spot);
	}

	protected countFind(): void {
		this.vainMoves.clear();
		this.point--;
		if (this.point <= 0) this.showWin();
	}

	/** Rings a node, once: red for a hint, green otherwise. */
	showQuan(node: Node | null | undefined, color = "red"): void {
		if (node && !node.child("circle")) showRing(node, color, (circle) => this.fitRing(circle, node));
	}

	/** How large a ring is on its node. */
	protected fitRing(_circle: Node, _node: Node): void {}

	/** What a hint for a spot rings: the spot, or what has to bring it out first. */
	private hintPlace(spot: Node): Node {
		return (!spot.active && this.nodeDict.get(this.openers[spot.name])) || spot;
	}

	/** Somebody may have the last word, which wants to be read. */
	override showWin(): void {
		const lasts = this.sayLastWord();
		if (lasts) this.showWhole();
		fadeRings(this);
		this.winDelay = Math.max(this.winDelay, lasts);
		super.showWin();
	}

	/** Gives the seconds that the last word takes; 0: nobody has one. */
	protected sayLastWord(): number {
		const lasts = lastWord(this, this.lastFind);
		if (lasts) GameApp.audioManager.playEffect("cheer");
		return lasts;
	}

	/** Rings the first spot that is neither found nor ringed; tells the panel when it was the last one. */
	ShowDTips(): void {
		const spots = this.spots;
		const next = spots.find(
			(spot) => !this.blackDict.get(spot.name) && !this.hintPlace(spot).child("circle"),
		);
		if (!next) return;
		this.showQuan(this.hintPlace(next));
		this.showWhole();
		if (next === spots[spots.length - 1]) GameApp.eventManager.emit("updateTipsArray", -1);
	}

	/** Lays the picture as it lay at first: what a hint rings may be outside of an enlarged one. */
	protected showWhole(): void {
		const { map } = this;
		if (!map) return;
		map.scale = this.min_scale;
		map.setPosition(0, 0);
	}

	/** A second finger enlarges the picture, also while the first one carries something: that stays in the hand. */
	override onTouchMoveCallback(event: TouchEvent): void {
		const [first, second] = event.touches;
		if (!second) this.endZoom();
		else if (this.state !== 0 && this.finger.start) {
			this.node.get(MissedPress)?.forget();
			if (!this.finger.item) this.finger.letGo();
			this.zoom(distance(first.location, second.location));
		}
		super.onTouchMoveCallback(event);
	}

	/** Scales the picture by the fingers' distance, about the point that lay in the middle when they came down. */
	private zoom(fingers: number): void {
		const { map } = this;
		if (!map) return;
		if (this.length === null || !this.pos) this.pos = { x: map.x / map.scale, y: map.y / map.scale };
		else {
			map.scale = Math.max(this.min_scale, map.scale + (fingers - this.length) / ZOOM_TRAVEL);
			map.setPosition(this.pos.x * map.scale, this.pos.y * map.scale);
			this.checkBorder();
		}
		this.length = fingers;
	}

	override onTouchEndCallback(event: TouchEvent): void {
		this.endZoom();
		super.onTouchEndCallback(event);
	}

	/** The next two fingers begin anew, where the picture lies by then. */
	private endZoom(): void {
		this.length = null;
		this.pos = null;
	}
}
