import { Component, distance, engine, type Point, topmost } from "../../../../engine";
import { isControl, seenAt } from "../../toolkit/stir";
import { SLIP } from "../../toolkit/touchLike";
import { sayMissed } from "../shared/passingWord";

/** On the root of a level in which things are pressed that are sought: every other press is answered, too. */
export class MissedPress extends Component {
	/** Whether a press counts now. */
	isOpen = () => true;
	/** Whether what lies at a place has been found. */
	isFoundAt = (_at: Point) => false;
	/** Hears of each such press. */
	inVain = () => {};
	/** Where a finger came down on something that waits for none. */
	private pressed: Point | null = null;

	override onEnable(): void {
		engine.scene.on("fingerdown", this.down, this);
		engine.scene.on("fingerup", this.up, this);
	}

	override onDisable(): void {
		engine.scene.off("fingerdown", undefined, this);
		engine.scene.off("fingerup", undefined, this);
	}

	private down(at: Point): void {
		const scene = this.node.find("mask/map");
		const touched = topmost(engine.scene, at);
		const isFree = !touched || touched === scene || (!!scene && touched.holdsNode(scene));
		const there = scene && seenAt(scene, at);
		this.pressed = isFree && this.isOpen() && !(there && isControl(there)) ? at : null;
	}

	/** The finger does something else. */
	forget(): void {
		this.pressed = null;
	}

	private up(at: Point | null): void {
		const { pressed } = this;
		this.pressed = null;
		if (!pressed || !at || distance(pressed, at) >= SLIP || !this.isOpen()) return;
		this.inVain();
		sayMissed(this.node, at, this.isFoundAt(at));
	}
}
