import { Component, type Label, stopTweens, tween } from "../../../engine";
import { GameApp } from "../app/GameApp";

/** The time that a mistake has cost; it rises, fades and goes back to its pool. */
export class errorTime extends Component {
	label: Label | null = null;

	init(): void {
		stopTweens(this.node);
		if (this.label) this.label.text = `-${GameApp.appConst.errorTime}s`;
		this.node.opacity = 255;
		tween(this.node)
			.by(0.5, { y: 50 })
			.wait(0.2)
			.to(0.2, { opacity: 0 })
			.call(() => GameApp.pool.putNode(this.node))
			.start();
	}
}
