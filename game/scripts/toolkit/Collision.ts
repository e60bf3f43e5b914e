import {
	Component,
	distance,
	engine,
	type Handler,
	holds,
	meets,
	type Node,
	type Point,
	type Rect,
	Skeleton,
} from "../../../engine";
import { fliesTo } from "./likeness";
import { allRound, hasTrayAt, isBefore, isSeenAt, liesAt, middleOf } from "./reach";
import { TriggerManager } from "./TriggerManager";
import { seenOf, Triggers } from "./Triggers";
import { isAlive } from "./whatMatters";

/** Farther than anything on a screen. */
const FAR = 9999;

/** So far beside somebody an item is still meant for him: a finger's width. */
const BESIDE = 60;
/** What is larger than that isn't held out to anybody, but goes somewhere itself. */
const LARGE = 200;

/** What is seen so far to each side of an item as well is meant by it. */
const EDGE = 20;

/** So much of somebody must be on the screen that anything can be meant for him. */
const SEEN = 0.3;

/** Whether one sees enough of what is so wide, on a map that is larger than the screen. */
function isInView({ x, width }: Rect): boolean {
	const { view } = engine;
	return Math.min(x + width, view.x + view.width) - Math.max(x, view.x) >= SEEN * width;
}

/** Whoever carries an item, and wants to know what becomes of it. */
export interface Carrier {
	/** Called by a drop target that has accepted the item. */
	onSuccessCallback: Handler | null;
	/** Called for every target that was hit. */
	universalCallback: Handler | null;
	/** An accepting target hides the item. */
	isSuccessHide: boolean;
}

/** On an item: tests it against the level's drop targets when it is released. */
export class Collision extends Component {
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
	private heldTo: Node | undefined;

	onEnable(): void {
		this.triggersNode = (TriggerManager.Instance?.descendants ?? []).filter((node) => node.get(Triggers));
	}

	/**
	 * Tests every target; true when one was hit, whether or not it accepted. Whoever the player means refuses it, if he
	 * doesn't want it by now. With somebody large in hand it is the finger that shows who is meant.
	 */
	IsCollision(carrier?: Carrier, finger?: Point | null): boolean {
		if (!this.node.inPlay) return false;
		const there = this.triggersNode.filter(
			(target) => seenOf(target) !== this.node && target.valid && target.inPlay,
		);
		const touched = there.filter((target) => this.hits(target) && !this.isSpared(target));
		const [manager, at] = [TriggerManager.Instance, middleOf(this.node)];
		if (!touched.length && manager && !hasTrayAt(manager.node, at)) {
			touched.push(...this.justMissed(there));
			if (!touched.length) manager.dropped(this.node, at);
		}
		const wanting = touched.filter((target) => this.isWantedBy(target));
		const pointed = finger && this.isLarge && this.pointedAt(wanting, touched, finger);
		const refuser = pointed
			? undefined
			: this.foremost(touched.filter((target) => this.isMeantFor(target, wanting)));
		if (refuser && wanting.length) {
			manager?.refuse(this.brushType, refuser);
			return true;
		}
		const hit = touched.filter((target) => this.canBeHit(target));
		const only = this.OnlyOneCollisionIsDetected && (pointed || this.nearest(wanting.length ? wanting : hit));
		for (const target of only ? [only] : hit) this.drop(target, carrier);
		const meant = refuser ?? this.foremost(touched);
		const beneath = this.byNearness(touched.filter((target) => this.isOver(target)));
		if (meant && !wanting.length) manager?.refuse(this.brushType, meant, beneath);
		return hit.length > 0;
	}

	/** While the item is carried: whoever would get it, if it were let go here. */
	heldOver(): void {
		const wanting = this.triggersNode.filter(
			(target) => target.valid && target.inPlay && this.isWantedBy(target) && this.isOver(target),
		);
		const somebody = this.foremost(wanting);
		if (somebody && somebody !== this.heldTo) TriggerManager.Instance?.heldOut(this.brushType, somebody);
		this.heldTo = somebody;
	}

	/** Whoever wants the item at this moment, the nearest one; nobody who would lose by it. */
	get taker(): Node | undefined {
		const there = this.triggersNode.filter((target) => target.valid && target.inPlay);
		const wants = (target: Node) => this.isWantedBy(target) && this.outcomeOf(target) !== "lost";
		return this.byNearness(there.filter(wants))[0];
	}

	/** Gives the item to whoever wants it, wherever he is; false if nobody does. */
	goesToTaker(carrier: Carrier): boolean {
		const { taker } = this;
		if (!taker) return false;
		fliesTo(this.node, seenOf(taker));
		this.drop(taker, carrier);
		return true;
	}

	/** Who is nearest to the item; whoever lies beneath its middle comes before all others. */
	private nearest(targets: readonly Node[]): Node | undefined {
		return this.byNearness(targets)[0];
	}

	/** Whoever is seen beneath the middle of the item, before all others who are there; or else the nearest one. */
	private foremost(targets: readonly Node[], at = middleOf(this.node)): Node | undefined {
		const [first, ...others] = targets.filter((target) => isSeenAt(seenOf(target), at));
		if (!first) return this.nearest(targets);
		return others.reduce((one, other) => (isBefore(seenOf(other), seenOf(one)) ? other : one), first);
	}

	/** Whoever is seen under the finger, if he wants the item, and it does him good. */
	private pointedAt(wanting: readonly Node[], touched: readonly Node[], finger: Point): Node | undefined {
		const seen = touched.filter((target) => isSeenAt(seenOf(target), finger));
		const one = seen.length ? this.foremost(seen, finger) : undefined;
		return one && wanting.includes(one) && this.outcomeOf(one) !== "lost" ? one : undefined;
	}

	private byNearness(targets: readonly Node[]): Node[] {
		const rank = (target: Node) => this.away(target) + (this.isOver(target) ? 0 : FAR);
		return [...targets].sort((a, b) => rank(a) - rank(b));
	}

	private get isLarge(): boolean {
		const { width, height } = this.node.worldBox();
		return Math.max(width, height) > LARGE;
	}

	private away(target: Node): number {
		return distance(middleOf(this.node), middleOf(seenOf(target)));
	}

	private isOver(target: Node): boolean {
		const [somebody, at] = [seenOf(target), middleOf(this.node)];
		return isSeenAt(somebody, at) || (!somebody.get(Skeleton) && liesAt(somebody, at));
	}

	/** Somebody is held out an item who has no use for it: nothing behind or beside him takes it. */
	private isMeantFor(target: Node, wanting: readonly Node[]): boolean {
		const somebody = seenOf(target);
		if (!somebody.get(Skeleton) || !this.isOver(target)) return false;
		return wanting.every((one) => {
			const other = seenOf(one);
			if (other === somebody) return false;
			if (!this.isOver(one)) return true;
			if (!isBefore(somebody, other)) return false;
			// Nobody loses by whoever stands behind the one to whom he holds it.
			return (
				this.away(target) < this.away(one) || (this.outcomeOf(one) === "lost" && this.isWithin(somebody))
			);
		});
	}

	/** What loses must lie on its target: it isn't enough to put it down beside. */
	private isSpared(target: Node): boolean {
		if (!this.isWantedBy(target) || this.outcomeOf(target) !== "lost") return false;
		const [somebody, at] = [seenOf(target), middleOf(this.node)];
		const isOnIt = [at, ...allRound(at, EDGE)].some((place) => isSeenAt(somebody, place));
		return !isOnIt && (isAlive(somebody) || !liesAt(somebody, at));
	}

	/** The item lies on somebody, and not just at his edge. */
	private isWithin(somebody: Node): boolean {
		return allRound(middleOf(this.node), EDGE).every((place) => isSeenAt(somebody, place));
	}

	private canBeHit(target: Node): boolean {
		const triggers = target.getAll(Triggers);
		if (triggers.length === 1) return !triggers[0].isDisenable && !triggers[0].isTriggered;
		return triggers.length > 1;
	}

	private hits(target: Node): boolean {
		const box = target.worldBox();
		const isMet = this.BoundingBox ? meets(this.node.worldBox(), box) : holds(box, this.node.toWorld());
		return isMet || isSeenAt(target, middleOf(this.node));
	}

	/** Whoever is nearest of those who were missed by a little, and to whom it does good. */
	private justMissed(targets: readonly Node[]): Node[] {
		if (this.isLarge) return [];
		const { x, y, width, height } = this.node.worldBox();
		const reach = { x: x - BESIDE, y: y - BESIDE, width: width + 2 * BESIDE, height: height + 2 * BESIDE };
		const isNear = (target: Node) => {
			const box = seenOf(target).ownWorldBox();
			return meets(reach, box) && isInView(box);
		};
		const helps = (target: Node) => this.isWantedBy(target) && this.outcomeOf(target) === "safe";
		return this.byNearness(targets.filter((target) => isNear(target) && helps(target))).slice(0, 1);
	}

	private outcomeOf(target: Node) {
		return TriggerManager.Instance?.outcomeOf(this.brushType, target);
	}

	private isWantedBy(target: Node): boolean {
		return target.getAll(Triggers).some((trigger) => trigger.wants(this.brushType));
	}

	private drop(target: Node, carrier?: Carrier): void {
		const { node, brushType } = this;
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
