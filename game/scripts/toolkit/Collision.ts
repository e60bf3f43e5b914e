import { Component, distance, type Handler, meets, type Node, type Point, type Rect } from "../../../engine";
import {
	byNearness,
	type Item,
	isAt,
	isOnTray,
	isOver,
	isWanted,
	outcomeOf,
	targetsBeneath,
} from "./beneath";
import { fliesTo } from "./likeness";
import { whoIsMeant } from "./meant";
import { BACK, hasTrayAt, middleOf } from "./reach";
import { TriggerManager } from "./TriggerManager";
import { seenOf, Triggers } from "./Triggers";
import { HAND } from "./touchLike";

/** By what a finger moves an item: any drag. */
export interface Grip {
	/** Where the item was taken. */
	startPos: Point | null;
	/** Whether a finger that is there has brought the item back to where it was taken, or so near to that. */
	isBack(finger: Point, near?: number): boolean;
	/** A press gives the item, and a short pull means the same. */
	readonly takesPress?: boolean;
}

/** It hears, too, what becomes of the item: a `Drag`. */
export interface Carrier extends Grip {
	/** Called by a drop target that has accepted the item. */
	onSuccessCallback: Handler | null;
	/** Called for every target that was hit. */
	universalCallback: Handler | null;
	/** An accepting target hides the item. */
	isSuccessHide: boolean;
}

/** What goes straight to a place comes nearer to it by so much of its way. */
const STRAIGHT = 0.8;

/** What moves each item. */
export const grips = new WeakMap<Node, Grip>();
/** Those of them that hear what becomes of it. */
export const carriers = new WeakMap<Node, Carrier>();

/** On an item: offers it to the level's drop targets when it is released. */
export class Collision extends Component implements Item {
	/** The item's key. */
	brushType = "";
	/** Only the nearest target that wants the item may accept it. */
	OnlyOneCollisionIsDetected = false;
	/** Hits when the boxes overlap; otherwise the item's anchor must lie inside the target. */
	BoundingBox = false;
	/** The nodes that carried a target when the item came into play. */
	triggersNode: Node[] = [];
	/** Set by the first accepted drop, and kept. */
	isTriggerSuccess = false;
	/** A target has refused it at its last drop. */
	isRefused = false;
	/** Who would lose the level by it, if it were let go now. */
	loser: Node | undefined;

	/** The `Drag` of the item, if it has one. */
	get dragComponent(): Carrier | null {
		return carriers.get(this.node) ?? null;
	}

	override onEnable(): void {
		this.triggersNode = (TriggerManager.Instance?.descendants ?? []).filter((node) => node.get(Triggers));
	}

	/** The drop: offers the item to every target beneath it. True when one was hit, whether or not it accepted. */
	IsCollision(finger: Point | null = null): boolean {
		const { node, brushType } = this;
		this.loser = undefined;
		if (!node.inPlay) return false;
		const start = grips.get(node)?.startPos;
		const beneath = this.beneath(finger);
		const { takers, refuser } = whoIsMeant(this, beneath, finger);
		this.isRefused = !!refuser;
		TriggerManager.Instance?.level.dropped({
			item: node,
			key: brushType,
			takers,
			refuser,
			beneath: byNearness(this, beneath).filter((target) => isOver(this, target)),
			carried: start ? distance(node.position, start) : Number.POSITIVE_INFINITY,
		});
		const hit = beneath.filter(isOpen);
		const reached = hit.filter((target) => takers.includes(target) || !isWanted(this, target));
		const nearest = takers[0] ?? byNearness(this, reached)[0];
		for (const target of this.OnlyOneCollisionIsDetected && nearest ? [nearest] : reached)
			this.offerTo(target);
		return hit.length > 0;
	}

	/** The targets on which it would fall now: none if it is only put back. */
	private beneath(finger: Point | null): Node[] {
		const { node, home } = this;
		const grip = grips.get(node);
		const isBack = (near?: number) => !!finger && !!grip?.isBack(finger, near);
		if (isBack() || (isOnTray(this) && this.comesFromTray)) return [];
		const there = targetsBeneath(this, this.triggersNode, finger);
		if (!home || !isBack(HAND)) return there;
		// A short pull gives only what it has brought onto its target, or straight towards the middle of that.
		const isNudged = isBack(BACK) && !grip?.takesPress;
		const at = middleOf(node);
		const isNew = (target: Node) => {
			const middle = middleOf(seenOf(target));
			const nearer = distance(home, middle) - distance(at, middle);
			return isOver(this, target) && (!isAt(target, home) || nearer > STRAIGHT * distance(home, at));
		};
		const meant = there.filter((target) => !this.losesBy(target) && (!isNudged || isNew(target)));
		return meant.some((target) => isWanted(this, target)) || !there.some((target) => this.losesBy(target))
			? meant
			: [];
	}

	private losesBy(target: Node): boolean {
		return isWanted(this, target) && outcomeOf(this, target) === "lost";
	}

	private get comesFromTray(): boolean {
		const { home } = this;
		const level = TriggerManager.Instance?.node;
		return !home || (!!level && hasTrayAt(level, home));
	}

	/** Where its middle was when a finger took it. */
	get home(): Point | null {
		const { node } = this;
		const start = grips.get(node)?.startPos;
		if (!start || !node.parent) return null;
		const [from, to, middle] = [node.parent.toWorld(start), node.toWorld(), middleOf(node)];
		return { x: middle.x + from.x - to.x, y: middle.y + from.y - to.y };
	}

	/** Whether two rectangles touch: offered to levels that test their items themselves. */
	isBoundingBoxIntersect(one: Rect, other: Rect): boolean {
		return meets(one, other);
	}

	/** While the item is carried: tells the level who would lose by it, if it were let go here, or that nobody would. */
	heldOver(finger: Point | null = null): void {
		const isLosing = (target: Node) => target.inPlay && this.losesBy(target);
		// Most items can't lose, and needn't be tested at each of their moves.
		if (!this.triggersNode.some(isLosing)) return;
		const [taker] = whoIsMeant(this, this.beneath(finger), finger).takers;
		const loser = taker && isLosing(taker) ? taker : undefined;
		const level = TriggerManager.Instance?.level;
		if (loser && loser !== this.loser) level?.heldOver(this.brushType, loser);
		if (taker && !loser) level?.heldSafely();
		this.loser = loser;
	}

	/** The nearest target that wants the item at this moment, and doesn't lose by it. */
	get target(): Node | undefined {
		const there = this.triggersNode.filter((target) => target.valid && target.inPlay);
		const wants = (target: Node) => isWanted(this, target) && outcomeOf(this, target) !== "lost";
		return byNearness(this, there.filter(wants))[0];
	}

	/** Gives the item to the target that wants it, wherever that is; false if there is none. */
	goesToTarget(): boolean {
		const { target } = this;
		if (!target) return false;
		fliesTo(this.node, seenOf(target));
		this.offerTo(target);
		return true;
	}

	/** A target accepts the item if it wants it now, and starts its chain. */
	private offerTo(target: Node): void {
		const { node, brushType, dragComponent: carrier } = this;
		for (const trigger of target.getAll(Triggers)) {
			if (target.inPlay) carrier?.universalCallback?.call(trigger.brushType, target, node, target);
			if (!trigger.takes(brushType)) continue;
			this.isTriggerSuccess = true;
			carrier?.onSuccessCallback?.call(node, target, brushType);
			trigger.callBack?.Receive(node, target, brushType);
			if (carrier?.isSuccessHide && !trigger.givesBack) node.active = false;
		}
	}
}

/** Whether a target can be hit: it isn't when it is switched off, or has had all that it takes. */
function isOpen(target: Node): boolean {
	const [trigger, ...others] = target.getAll(Triggers);
	return others.length > 0 || (!!trigger && !trigger.isDisenable && !trigger.isTriggered);
}
