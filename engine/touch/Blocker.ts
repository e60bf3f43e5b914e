import { Component } from "../core/component";

/** Keeps every touch that starts in its node's rectangle or on a child: nothing beneath and no parent hears it. */
export class Blocker extends Component {
	override onEnable(): void {
		this.node.on("touchstart", keep, this);
	}

	override onDisable(): void {
		this.node.off("touchstart", keep, this);
	}
}

/** A node that listens gets touches. */
function keep(): void {}
