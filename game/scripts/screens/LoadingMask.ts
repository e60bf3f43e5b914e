import { Component, type Node, tween } from "../../../engine";

/** Shorter waits show nothing, so that screens change without a flash. */
const PATIENCE = 0.35;

/** Closes the screen to touches at once, and says why when it takes longer. */
export class LoadingMask extends Component {
	/** What the player sees of it. */
	view!: Node;

	override onEnable(): void {
		this.view.active = false;
		this.after(PATIENCE, () => {
			this.view.active = true;
			this.view.opacity = 0;
			tween(this.view).to(0.15, { opacity: 255 }).start();
		});
	}
}
