import { Component, engine } from "../../../engine";
import { moreRoom } from "./TallRoom";

/** Is seen where the screen is so tall that the title doesn't cut it off. */
export class TallOnly extends Component {
	/** So much higher than usual the screen has to be. */
	needs = 200;

	onEnable(): void {
		engine.scene.on("resize", this.fit, this);
		this.fit();
	}

	onDisable(): void {
		engine.scene.off("resize", this.fit, this);
	}

	private fit(): void {
		this.node.opacity = moreRoom() >= this.needs ? 255 : 0;
	}
}
