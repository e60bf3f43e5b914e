import { Component } from "../../../engine";

/** Hides the lower half of people: whoever touches it means none of them, and moves the map. */
export class Cover extends Component {
	onLoad(): void {
		// Whoever listens gets the touches, in place of what lies beneath.
		this.node.on("touchstart", () => {}, this);
	}

	onDestroy(): void {
		this.node.off("touchstart", undefined, this);
	}
}
