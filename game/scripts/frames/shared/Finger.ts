import { distance, type Node, type Point, type TouchEvent } from "../../../../engine";
import { bringAloft } from "../../toolkit/aloft";
import { isHiddenAt } from "../../toolkit/felt";
import { endGesture, returnRefused, showLoose } from "../../toolkit/gestures";
import type { Drop } from "../../toolkit/LevelAnswers";
import { fliesTo } from "../../toolkit/likeness";
import { Panning } from "../../toolkit/Panning";
import { BACK, isSeenAt, liesAt, middleOf, touch } from "../../toolkit/reach";
import { HAND, isPutBack, SLIP } from "../../toolkit/touchLike";
import { type Direction, Tools } from "../../utils/Tools";
import { type Ending, type Hand, type Touchable, takeFirst } from "./touchables";
import type { VainMoves } from "./VainMoves";

/** Where a held thing lies: it keeps its distance to the finger, or is carried above it, where nothing hides it. */
export type Grip = "apart" | "above";

/** What a finger has to know of the scene that it touches. */
interface Touched {
	/** What holds the scene: whatever is carried is drawn over everything else in it. */
	readonly map: Node;
	readonly grip: Grip;
	readonly vainMoves: VainMoves;
	/** Something of the scene, by its name. */
	thing(name: string): Node | null;
	/** Whether the item over a target is meant for a figure before it. */
	isMeantForAnother?(target: Node): boolean;
	/** The item would lose there: this line says so. */
	warns?(target: Node, line: number): void;
	/** The item may go where it is held now. */
	heldSafely?(): void;
	/** What refuses an item that no target takes; pictures in which nobody refuses anything have none. */
	refuserOf?(item: Node): Node | undefined;
	/** An item has been let go. */
	dropped(drop: Drop): void;
}

/** A finger on a scene: it takes the first of the things that it comes down on, carries it along, and lets it go somewhere. */
export class Finger implements Hand {
	/** Where the touch has begun, and where it is by now. */
	start: Point | null = null;
	end: Point = { x: 0, y: 0 };
	/** How far away from there it has been. */
	private farthest = 0;
	/** The item that it carries. */
	item: Node | null = null;
	private pressed = "";
	/** What would happen if it were lifted here. */
	private heldOver: Ending | null | undefined;
	private touched: Touchable | null = null;
	/** Where things lay when they were taken for the first time. */
	private readonly homes = new Map<Node, Point>();
	/** Puts what it carries back among its siblings. */
	private lower: (() => void) | null = null;

	constructor(private readonly scene: Touched) {}

	/** It has taken something, which may be a thing that stays where it is. */
	get isBusy(): boolean {
		return this.touched !== null;
	}

	/** It comes down. */
	press({ location }: TouchEvent, things: readonly Touchable[]): void {
		this.letGo();
		this.start = location;
		this.farthest = 0;
		this.goesTo(location);
		this.touched = takeFirst(things, this);
		if (!this.touched) return;
		const map = this.scene.map.get(Panning);
		map?.stop();
		if (this.item && map?.hold(this.item) === false) this.letGo();
		else this.touched.taken?.();
	}

	/** It moves, and what it carries goes along. */
	move(event: TouchEvent): void {
		const { item } = this;
		if (!item?.parent) return;
		this.goesTo(event.location);
		this.carryOn(item, item.parent, event);
		const ending = this.touched && this.endingHere(this.touched, item);
		const target = ending?.to ? this.scene.thing(ending.to) : null;
		if (target && ending?.warns && ending !== this.heldOver) this.scene.warns?.(target, ending.warns);
		if (target && !ending?.warns) this.scene.heldSafely?.();
		this.heldOver = ending;
	}

	private carryOn(item: Node, parent: Node, { location, delta }: TouchEvent): void {
		if (this.scene.grip === "apart") {
			const { x, y } = item.toWorld();
			item.position = parent.toLocal({ x: x + delta.x, y: y + delta.y });
			return;
		}
		const { x, y } = parent.toLocal(location);
		const hold = item.child("rect");
		// It stands on the finger, which hides nothing of it.
		item.setPosition(
			x - (hold?.x ?? 0) * item.scaleX,
			y - (hold?.y ?? 0) * item.scaleY + item.height * item.anchorY,
		);
	}

	/** It is lifted. Where that doesn't count, and where no target takes it, the item goes back. */
	lift(event: TouchEvent, counts: boolean): void {
		const { touched, item } = this;
		if (!touched) return;
		this.goesTo(event.location);
		this.layDown();
		const ending = counts ? this.endingHere(touched, item) : undefined;
		if (ending) {
			if (item && !this.hasMoved && ending.to) fliesTo(item, this.scene.thing(ending.to));
			const target = ending.to ? this.scene.thing(ending.to) : null;
			if (item && this.hasMoved && target) this.drop(item, [target]);
			if (item) item.active = false;
			this.scene.vainMoves.clear();
			ending.act(event);
		} else {
			const isDropped = item && counts && this.hasMoved;
			const refuser = isDropped ? this.scene.refuserOf?.(item) : undefined;
			if (isDropped) this.drop(item, [], refuser);
			else if (counts) this.scene.vainMoves.add();
			if (item) this.putBack(item);
			if (item && refuser) returnRefused(item);
			touched.missed?.(this);
		}
		this.letGo();
	}

	private goesTo(place: Point): void {
		this.end = place;
		if (this.start) this.farthest = Math.max(this.farthest, distance(this.start, place));
	}

	/** What would happen if it were lifted now. An item that is only put back is given to nobody. */
	private endingHere({ endings }: Touchable, item: Node | null): Ending | undefined {
		const ending = this.meantOf(endings);
		const target = ending?.to ? this.scene.thing(ending.to) : null;
		return item && target && this.isBack(item, target, !!ending?.warns) ? undefined : ending;
	}

	/** The item has been taken away, and brought back to where it lay, or a little beside that. */
	private isBack(item: Node, target: Node, loses: boolean): boolean {
		const home = this.homes.get(item);
		const isNear = (near?: number) =>
			isPutBack(item.position, home, near) || isPutBack(this.end, this.start, near);
		if (!this.hasMoved || !home || !isNear(HAND)) return false;
		return loses || isNear() || (isNear(BACK) && this.wasOn(item, target, home));
	}

	private wasOn(item: Node, target: Node, home: Point): boolean {
		const { position } = item;
		item.position = home;
		const isThere = touch(item, target);
		item.position = position;
		return isThere;
	}

	private drop(item: Node, takers: readonly Node[], refuser?: Node): void {
		const { start, end } = this;
		const carried = start ? distance(start, end) : 0;
		this.scene.dropped({ item, key: item.name, takers, refuser, beneath: takers, carried });
	}

	/** The target that the finger is over comes before others that the item only touches; nothing loses by only touching. */
	private meantOf(endings: readonly Ending[]): Ending | undefined {
		const fitting = endings.filter((one) => one.fits(this));
		const away = ({ to }: Ending) => {
			const target = to ? this.scene.thing(to) : null;
			return target && this.item ? distance(middleOf(target), middleOf(this.item)) : 0;
		};
		const [nearest] = fitting.filter(({ warns }) => !warns).sort((a, b) => away(a) - away(b));
		return fitting.find(({ to }) => to && this.isOver(to)) ?? nearest;
	}

	/** It holds nothing any more, and what it does from here on is no touch of a thing. */
	letGo(): void {
		this.layDown();
		this.touched = null;
		this.heldOver = null;
		this.item = null;
		this.pressed = "";
	}

	/** Shows a thing where it lay before it was ever taken. */
	putBack(item: Node): void {
		item.position = this.homes.get(item) ?? item.position;
		item.active = true;
	}

	private carry(item: Node): void {
		this.item = item;
		endGesture(item);
		if (!this.homes.has(item)) this.homes.set(item, item.position);
		this.lower = bringAloft(item, this.scene.map);
	}

	private layDown(): void {
		this.lower?.();
		this.lower = null;
	}

	// ---- what it does

	isTouch(name: string, drag = false): boolean {
		const node = this.scene.thing(name);
		const { start } = this;
		if (!node || !start || !isThere(node, start) || isHiddenAt(node, start)) return false;
		if (drag) this.carry(node);
		this.pressed = name;
		return true;
	}

	get hasMoved(): boolean {
		return this.farthest >= SLIP;
	}

	isClick(name: string): boolean {
		return this.pressed === name && (!this.hasMoved || this.isOver(name));
	}

	/** Whether it is over a thing by now, or what it carries. */
	isOver(name: string): boolean {
		const node = this.scene.thing(name);
		return !!node && isThere(node, this.at);
	}

	/** What it carries is brought to a place, wherever the finger has taken it. */
	get at(): Point {
		return this.item && this.hasMoved ? middleOf(this.item) : this.end;
	}

	isDrog(name: string): boolean {
		const { item, scene } = this;
		const target = scene.thing(name);
		if (!item || !target || target === item || !this.hasMoved) return false;
		return touch(item, target) && !scene.isMeantForAnother?.(target);
	}

	checkDir(direction: Direction): boolean {
		return !!this.start && Tools.checkDir(this.start, this.end, direction);
	}

	isShown(name: string): boolean {
		return this.scene.thing(name)?.active ?? false;
	}

	showLoose(name: string, way?: Direction): void {
		showLoose(this.scene.thing(name), way);
	}
}

/** Whether a thing lies at a place, or is seen there: an arm reaches out of the figure's rectangle. */
const isThere = (node: Node, at: Point): boolean => liesAt(node, at) || isSeenAt(node, at);
