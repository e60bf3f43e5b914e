import {
	Component,
	inkOf,
	isShownAt,
	middleShown,
	type Node,
	type Point,
	type PosedSlot,
	Skeleton,
	TouchEvent,
	topmost,
} from "../../../engine";
import { CarriedThing } from "./CarriedThing";
import { Collision } from "./Collision";
import { Drag } from "./drags";
import { isPartDrawnAt } from "./drawnAt";
import { isOthersAt, lidOf } from "./felt";
import { mayMove } from "./mayMove";
import { allRound, coverAt, isBefore, isSeenAt } from "./reach";
import type { TouchLike } from "./touchLike";

/** A finger that comes down so near to something means it, in the figure's own measure; and it needs so much room. */
const [NEAR, LEAST] = [12, 84];
/** Seconds for which something that was only touched, or has been refused, is off its owner. */
const LOOSE = 0.6;

/** How near to a part of a figure a finger means it. */
function nearTo({ picture }: PosedSlot): number {
	const { width, height } = inkOf(picture);
	return Math.max(NEAR, (LEAST - Math.min(width, height)) / 2);
}

/** Whether a part is drawn there, or so near to it: what is held aslant has empty corners. */
const isFeltAt = (part: PosedSlot, at: Point, near: number): boolean =>
	near
		? isShownAt(part, at, near) &&
			[at, ...allRound(at, LEAST / 4), ...allRound(at, LEAST / 2)].some((place) => isPartDrawnAt(part, place))
		: isPartDrawnAt(part, at);

/** Whose things no finger feels just now. */
let bare: Node | null = null;

/** A touch on something that a figure has: what of the figure itself lies beneath it, and the finger's way. */
export interface OwnersTouch {
	readonly touched: Node;
	readonly from: Point;
	readonly to: Point;
}

/** On an item that a figure wears or holds until the player takes it: a finger feels it wherever the figure shows it. */
export class WornThing extends Component {
	/** The figure that has it. */
	owner: Node | null = null;
	/** The slots of the figure that show it, the one first that is looked for. */
	parts: readonly string[] = [];
	private from: Point | null = null;
	private to: Point | null = null;
	/** Its owner has answered to the touch himself. */
	private isPassedOn = false;

	override onLoad(): void {
		this.node.shape = (point, isInside) =>
			(!bare || bare !== this.owner) && (this.shown.length ? this.isMeant(point) : isInside);
		this.node.on("touchstart", this.begin, this);
		this.node.on("touchmove", this.follow, this);
		this.node.on("touchend", this.loosen, this);
	}

	override onDestroy(): void {
		this.node.off("touchstart", this.begin, this);
		this.node.off("touchmove", this.follow, this);
		this.node.off("touchend", this.loosen, this);
	}

	private begin({ location }: TouchEvent): void {
		this.from = location;
		this.to = location;
		this.isPassedOn = false;
	}

	private follow({ location }: TouchEvent): void {
		this.to = location;
	}

	/** The last touch on it, if it began and ended on its owner. */
	get ownersTouch(): OwnersTouch | null {
		const { owner, from, to } = this;
		if (!owner?.parent || !from || !to) return null;
		if (![to, ...allRound(to, LEAST / 2)].some((place) => isSeenAt(owner, place))) return null;
		bare = owner;
		const touched = topmost(owner.parent, from);
		bare = null;
		return touched && this.isPartOfOwner(touched) ? { touched, from, to } : null;
	}

	/** It is the owner, or an unseen place that goes along with him. */
	private isPartOfOwner(one: Node): boolean {
		const goesAlong = one.get(CarriedThing)?.owner;
		return one === this.owner || (!!goesAlong && !!this.owner?.holdsNode(goesAlong));
	}

	/** Gives that touch to its owner. */
	passOn({ touched, from, to }: OwnersTouch): void {
		this.isPassedOn = true;
		const item = this.node.get(Collision);
		if (item) item.isRefused = false;
		const delta = { x: 0, y: 0 };
		touched.emit("touchstart", new TouchEvent(touched, from, delta, []));
		touched.emit("touchend", new TouchEvent(touched, to, delta, []));
	}

	override updateLate(): void {
		const { node, owner, shown } = this;
		if (shown.length && owner && node.parent)
			node.position = node.parent.toLocal(owner.toWorld(middleShown(shown[0])));
	}

	/** What is seen of it, unless the finger has it. */
	get shown(): readonly PosedSlot[] {
		const { node, owner, parts } = this;
		if (!owner?.inPlay || node.get(Drag)?.isHeld) return [];
		const posed = owner.get(Skeleton)?.posed() ?? [];
		return parts.flatMap((part) => posed.find(({ name }) => name === part) ?? []);
	}

	/** A touch shows that it can be taken, and who has refused it that it's back: it comes off for a moment. */
	private loosen(event: TouchLike): void {
		const drag = this.node.get(Drag);
		if (!drag || this.isPassedOn || !this.node.inPlay || !mayMove(event)) return;
		if (drag.hasMoved && !this.node.get(Collision)?.isRefused) return;
		drag.onTouchStartCallback?.call(this.node);
		this.after(LOOSE, () => {
			if (this.node.inPlay && !drag.isHeld) drag.onTouchEndCallback?.call(this.node);
		});
	}

	private isMeant(point: Point): boolean {
		const own = this.heightAt(point);
		if (own < 0 || !this.owner) return false;
		const lid = lidOf(this.owner, point);
		// What a figure before him hides isn't known so well: arms and tails bend.
		const covers = [coverAt(this.owner, point, this.node), lid?.get(Skeleton) ? null : lid];
		if (covers.some((one) => one && !this.node.holdsNode(one) && !this.isPartOfOwner(one))) return false;
		// What is only near is no reason to take a neighbour's place.
		if (this.heightAt(point, false) < 0 && isOthersAt(this.node, point, this.owner)) return false;
		const others =
			this.node.parent?.children.flatMap((one) => (one.inPlay && one.get(WornThing)) || []) ?? [];
		return !others.some((other) => other !== this && other.heightAt(point) >= 0 && other.isOver(this, point));
	}

	/**
	 * Of several things that lie one over the other it is the uppermost one that is seen there, not one that is only near; of two
	 * in one place the smaller one.
	 */
	private isOver(other: WornThing, point: Point): boolean {
		const [one, two] = [this.owner, other.owner];
		if (!one || !two) return false;
		if (one !== two) return isBefore(one, two);
		const [mine, its] = [this, other].map((thing) => thing.heightAt(point, false));
		// What is near counts only where neither is seen.
		const higher = mine - its || (mine < 0 ? this.heightAt(point) - other.heightAt(point) : 0);
		return higher ? higher > 0 : this.parts.length < other.parts.length;
	}

	/** Which slot of its figure shows it at a place, or near to it; -1: none. */
	private heightAt(point: Point, orNear = true): number {
		const at = this.owner?.toLocal(point);
		const there = at ? this.shown.filter((slot) => isFeltAt(slot, at, orNear ? nearTo(slot) : 0)) : [];
		return Math.max(-1, ...there.map(({ index }) => index));
	}
}
