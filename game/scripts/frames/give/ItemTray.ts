import { Node, type Point, Sprite, stopTweens, type TouchEvent, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { Collision } from "../../toolkit/Collision";
import { returnRefused } from "../../toolkit/gestures";
import { mayMove } from "../../toolkit/mayMove";
import { PointConvert } from "../../utils/PointConvert";
import type { LevelBase } from "../shared/LevelBase";
import { showRing } from "../shared/ring";
import { fillSlot, SlotRow } from "../shared/SlotRow";

/** An item that waits in a tray. */
export interface TrayItem {
	/** The key of the targets that take it. */
	readonly key: string;
	/** The path of its picture in the level's bundle. */
	readonly icon: string;
	/** The words under it. */
	readonly caption: string;
	/** It stays in the tray when it has been taken. */
	readonly stays?: boolean;
}

/** A slot with its item, as it looks in the hand. */
interface Filled<T> {
	readonly slot: Node;
	readonly item: T;
	readonly hand: Node;
}

/** How far up or down an item must be pulled to come out. */
const PULLED = 30;
/** Items in the hand lie over everything but the closed input. */
const IN_HAND = 999;
/** Seconds that it takes an item to return to its slot. */
const RETURN = 0.25;

/**
 * A tray of items along the lower edge: a finger that goes sideways scrolls it, one that goes up or down pulls an item
 * out and takes it to the targets of the scene. An item that was taken leaves the tray.
 */
export class ItemTray<T extends TrayItem = TrayItem> extends SlotRow {
	private filled: Filled<T>[] = [];
	private start: Point = { x: 0, y: 0 };
	private isOut = false;
	/** The slot of an item that has lost the level: it looks empty until the move is taken back. */
	private lost?: Node;
	/** It shows its first items again when one has been taken out for good. */
	scrollsBack = false;
	/** The touch came while items may be moved. */
	private isTaken = false;

	constructor(
		private readonly level: LevelBase,
		/** Hears of each release that no target has taken; `hit` tells whether there was one. */
		private readonly missed: (item: T, hit: boolean) => void,
		number?: 2,
	) {
		super(level.node, number);
	}

	/** Lays the items into the tray, in their order. */
	fill(items: readonly T[]): void {
		for (const [i, slot] of this.build(items.length).entries()) {
			const item = items[i];
			fillSlot(slot, null, item.caption);
			GameApp.assetsManager.loadSpriteFrame2(this.level.node.name, item.icon, (found) => {
				if (!slot.valid) return;
				const picture = found ?? null;
				fillSlot(slot, picture, item.caption);
				const hand = new Node(item.key);
				hand.active = false;
				hand.add(Sprite).picture = picture;
				hand.add(Collision).brushType = item.key;
				this.level.node.addChild(hand, IN_HAND);
				this.arm({ slot, item, hand });
			});
		}
	}

	/** The item that has lost the level lies here again. */
	takeBack(): void {
		if (this.lost?.valid) this.lost.opacity = 255;
		this.lost = undefined;
	}

	/** Takes an item that stays out of the tray for a while, or lays it there again. */
	lay(key: string, isThere: boolean): void {
		for (const { slot, item } of this.filled) if (item.key === key) slot.active = isThere;
	}

	/** Takes the whole tray away. */
	hide(): void {
		if (this.view) this.view.active = false;
	}

	private arm(one: Filled<T>): void {
		const { slot, hand } = one;
		this.filled.push(one);
		slot.on("touchstart", (event: TouchEvent) => {
			GameApp.eventManager.emit("isStartEvent");
			this.isTaken = mayMove(event);
			// An item that is still flying back must not be used on what lies on its way.
			stopTweens(hand);
			hand.active = false;
			this.start = event.location;
			this.isOut = false;
		});
		slot.on("touchmove", (event: TouchEvent) => {
			if (this.isTaken) this.pull(one, event.location);
		});
		slot.on("touchend", (event: TouchEvent) => this.release(one, event, true));
		slot.on("touchcancel", (event: TouchEvent) => this.release(one, event, false));
	}

	private pull({ hand }: Filled<T>, finger: Point): void {
		const [across, up] = [Math.abs(finger.x - this.start.x), Math.abs(finger.y - this.start.y)];
		this.isOut ||= (up > across && up > PULLED) || !this.isAsHigh(finger);
		if (!this.isOut) return;
		// From here on the gesture is the item's, not the tray's.
		if (this.scroll) this.scroll.enabled = false;
		stopTweens(hand);
		hand.position = PointConvert.worldConvertLocalPointAR(this.level.node, finger);
		hand.active = true;
		hand.get(Collision)?.heldOver();
	}

	/** Whether a finger is as high as the tray: one that scrolls it may go past its end. */
	private isAsHigh({ y }: Point): boolean {
		const tray = this.view?.ownWorldBox();
		return !!tray && y >= tray.y && y <= tray.y + tray.height;
	}

	/** The finger has let go: over the slot, or anywhere else. */
	private release(one: Filled<T>, event: TouchEvent, overSlot: boolean): void {
		this.isOut = false;
		if (this.isTaken && mayMove(event)) this.drop(one, overSlot);
		else if (one.hand.active) this.sendBack(one);
		if (this.scroll) this.scroll.enabled = true;
	}

	private drop(one: Filled<T>, counts: boolean): void {
		const { slot, item, hand } = one;
		const collision = hand.get(Collision);
		if (!collision) return;
		const wasOut = hand.active;
		const hit = collision.IsCollision();
		hand.active = false;
		if (collision.isTriggerSuccess) {
			collision.isTriggerSuccess = false;
			if (item.stays) return;
			if (this.level.isDecided && !this.level.isWon) {
				slot.opacity = 0;
				this.lost = slot;
				return;
			}
			this.filled = this.filled.filter((other) => other !== one);
			slot.destroy();
			hand.destroy();
			if (this.scrollsBack) this.scroll?.scrollTo(0, 0);
			if (!this.filled.length) this.hide();
			return;
		}
		const refused = collision.isRefused ? (slot.child("icon") ?? slot) : null;
		if (wasOut) this.sendBack(one, () => refused && returnRefused(refused));
		// What is put back into the tray has been tried on nobody; a tap has.
		if (hit || (counts && !wasOut)) this.missed(item, hit);
	}

	/** An item that no target has taken flies back, so that one sees it is still there. */
	private sendBack({ slot, hand }: Filled<T>, isBack = () => {}): void {
		hand.active = true;
		tween(hand)
			.to(RETURN, PointConvert.convetOtherNodeSpaceAR(slot, this.level.node), "quadOut")
			.call(() => {
				hand.active = false;
				isBack();
			})
			.start();
	}

	/** Brings the item of a key into sight and rings it. */
	ring(key: string): void {
		const slot = this.filled.find(({ item }) => item.key === key)?.slot;
		if (!slot || !this.list) return;
		this.scroll?.scrollTo(slot.x / this.list.width, 0, 0.1);
		showRing(slot, "green");
	}

	/** Automatic play: takes any item to a place of the level, and tells when it has been dropped. */
	dropAny(place: Point, done: () => void): void {
		const { filled, list } = this;
		const one = filled[Math.floor(Math.random() * filled.length)];
		if (!one || !list) return;
		const scrolling = 1 + Math.floor(Math.random() * 3);
		const moving = Math.random() < 2 / 3 ? 1 : 2;
		this.scroll?.scrollTo(one.slot.x / list.width, 0, scrolling);
		this.level.after(scrolling + 0.3, () => {
			one.hand.position = PointConvert.convetOtherNodeSpaceAR(one.slot, this.level.node);
			one.hand.active = true;
			tween(one.hand).to(moving, place).start();
			this.level.after(moving, () => {
				this.drop(one, true);
				this.level.after(scrolling, done);
			});
		});
	}
}
