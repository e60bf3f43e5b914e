import { Component, type Node, type Point, type TouchEvent } from "../../../../engine";
import { bringAloft } from "../../toolkit/aloft";
import { mayMove } from "../../toolkit/mayMove";
import { TriggerManager } from "../../toolkit/TriggerManager";

/** On a place of a panel: its picture, the child "img", can also be pulled out, and brought to whoever asks for it. */
export class PulledOut extends Component {
	/** Whether somebody takes the picture there. */
	isTakenAt = (_at: Point) => false;
	/** He has got it. */
	taken = () => {};
	/** The picture that the finger has, and what puts it back. */
	private held: { readonly picture: Node; readonly putBack: () => void } | null = null;

	override onLoad(): void {
		this.node.on("touchmove", this.move, this);
		this.node.on("touchend", this.putBack, this);
		this.node.on("touchcancel", this.letGo, this);
	}

	override onDestroy(): void {
		for (const type of ["touchmove", "touchend", "touchcancel"]) this.node.off(type, undefined, this);
	}

	private move(event: TouchEvent): void {
		if (!mayMove(event)) return;
		const picture = this.node.child("img");
		// Within its place the finger only presses.
		if (!this.held && picture && !this.node.holdsPoint(event.location)) {
			const home = picture.position;
			const lower = bringAloft(picture, TriggerManager.Instance?.map);
			const putBack = () => {
				lower();
				picture.position = home;
			};
			this.held = { picture, putBack };
		}
		const { picture: seen } = this.held ?? {};
		if (seen?.parent) seen.position = seen.parent.toLocal(event.location);
	}

	private putBack(): void {
		this.held?.putBack();
		this.held = null;
	}

	private letGo(event: TouchEvent): void {
		const wasPulled = !!this.held;
		this.putBack();
		if (wasPulled && mayMove(event) && this.isTakenAt(event.location)) this.taken();
	}
}
