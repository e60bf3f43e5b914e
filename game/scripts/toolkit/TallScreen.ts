import { Component, engine } from "../../../engine";

/** Shows its node on tall screens only: on others the panel would leave slivers of it between its buttons. */
export class TallScreen extends Component {
	/** The least height of a screen that shows some ground between the scene and the panel's buttons. */
	least = 1560;

	override onLoad(): void {
		engine.scene.on("resize", this.look, this);
		this.look();
	}

	override onDestroy(): void {
		engine.scene.off("resize", this.look, this);
	}

	private look(): void {
		this.node.opacity = engine.view.height >= this.least ? 255 : 0;
	}
}
