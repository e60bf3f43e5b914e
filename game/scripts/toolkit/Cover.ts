import { Component } from "../../../engine";

/** Hides the lower half of figures: a touch on it means none of them, and moves the map. */
export class Cover extends Component {
	override onLoad(): void {
		// A node that listens gets the touches, in place of what lies beneath.
		this.node.on("touchstart", () => {}, this);
	}

	override onDestroy(): void {
		this.node.off("touchstart", undefined, this);
	}
}
