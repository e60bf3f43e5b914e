import { type Node, report, Skeleton, tween } from "../../../engine";
import { Triggers } from "../toolkit/Triggers";
import { type TouchLike, touchedNode } from "../toolkit/touchLike";
import { StageFrame } from "./StageFrame";

/** How a cover comes and goes: the node, and the seconds in, still, and out. */
export interface CoverForm {
	node: "bai" | "write" | "hei";
	/** The cover lies in the scene, or over everything. */
	under: "map" | "level";
	in: number;
	hold: number;
	/** 0: it stays. */
	out: number;
	/** Input is closed meanwhile. */
	mask?: boolean;
}

/** A stage whose taps, drags and drops are wired in its scene; they call the level's methods. */
export abstract class ToolkitFrame extends StageFrame {
	/** Every figure of the level, parents before children. */
	skeletonComponents: Skeleton[] = [];
	protected cover: CoverForm = { node: "bai", under: "map", in: 1, hold: 0.5, out: 1 };

	/** The level's one answer to everything that the scene reports. */
	locigCommon(_dragged: Node | null, _target: Node | null, _key: string, _data?: string): void {}

	/** A tap: the key is the text of the scene's wiring, or the name of what was tapped. */
	clickCall(event: TouchLike, key?: string): void {
		const tapped = touchedNode(event);
		this.locigCommon(null, tapped, key || (tapped?.name ?? ""), "");
	}

	/** A step of a chain that reports to the level. */
	eventCall(dragged: Node, target: Node, key: string, data?: string): void {
		this.locigCommon(dragged, target, key, data);
	}

	/** A drop, as a chain reports it. */
	TriggerCall(dragged: Node, target: Node, key: string, data?: string): void {
		this.locigCommon(dragged, target, key, data);
	}

	/** A drop, as the dragged item reports it. */
	DargCall(dragged: Node, target: Node, key: string, data?: string): void {
		this.locigCommon(dragged, target, key, data);
	}

	/** A swipe over a node. */
	TouchInputHandlerCall(swiped: Node, data?: string): void {
		this.locigCommon(null, null, swiped.name, data);
	}

	/**
	 * An item has been picked up (its wiring says "0") or let go: its first child, shown meanwhile, is how it looks in
	 * the hand. Tells whether it is held.
	 */
	protected showHeld(event: TouchLike, data: string): boolean {
		const isHeld = data === "0";
		const look = touchedNode(event)?.children[0];
		if (look) look.active = isHeld;
		return isHeld;
	}

	/** Lets the targets of a key accept drops again. */
	setTrigger(node: Node | null, key: string): void {
		const trigger = node?.getAll(Triggers).find((one) => one.brushType === key);
		if (trigger) trigger.isDisenable = false;
	}

	/** Lists the figures beneath a node. */
	getAllSkeletonComponents(node: Node): void {
		for (const one of [node, ...node.descendants()]) {
			const skeleton = one.get(Skeleton);
			if (skeleton) this.skeletonComponents.push(skeleton);
		}
	}

	/** The figure on the node of that name, anywhere in the level. */
	findSkeletonComponentByName(name: string): Skeleton | undefined {
		if (!this.skeletonComponents.length) this.getAllSkeletonComponents(this.node);
		return this.skeletonComponents.find((skeleton) => skeleton.node.name === name);
	}

	/** A figure by its name, anywhere in the level, or by its path on the map. */
	protected figure(path: string): Skeleton | null {
		return this.findSkeletonComponentByName(path) ?? super.figure(path);
	}

	/** Covers the scene; `covered` changes it unseen, `done` is called when it can be seen again. */
	showBai(covered?: () => void, done?: () => void): void {
		this.coverWith(this.cover, covered, done);
	}

	/** The same with the black cover, while input is closed. */
	showHei(covered?: () => void, done?: () => void): void {
		this.coverWith({ node: "hei", under: "level", in: 1, hold: 0.5, out: 1, mask: true }, covered, done);
	}

	protected coverWith(form: CoverForm, covered?: () => void, done?: () => void): void {
		const cover = (form.under === "map" ? this.mapNode : this.node).child(form.node);
		if (!cover) {
			report(`${this.node.name} has no cover "${form.node}"`);
			covered?.();
			done?.();
			return;
		}
		if (form.mask) this.showMask();
		cover.active = true;
		cover.opacity = 0;
		const fade = tween(cover)
			.to(form.in, { opacity: 255 })
			.call(() => covered?.())
			.wait(form.hold);
		if (form.out)
			fade.to(form.out, { opacity: 0 }).call(() => {
				cover.active = false;
			});
		fade
			.call(() => {
				if (form.mask) this.hideMask();
				done?.();
			})
			.start();
	}

	/** A whole number between two others, both included. */
	getRandomNumber(a: number, b: number): number {
		const low = Math.min(a, b);
		return low + Math.floor(Math.random() * (Math.abs(a - b) + 1));
	}

	/** The first whole number in a text. */
	extractNumberFromString(text: string): number | null {
		const digits = /\d+/.exec(text);
		return digits ? Number(digits[0]) : null;
	}
}
