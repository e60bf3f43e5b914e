import { Component, type Node } from "../../../engine";

/** Can't be seen before something else is there: the place of a thing that comes later. */
export class ComesWith extends Component {
	other: Node | null = null;

	override onLoad(): void {
		this.node.opacity = 0;
	}

	override update(): void {
		if (!this.other?.active) return;
		this.node.opacity = 255;
		this.enabled = false;
	}
}
