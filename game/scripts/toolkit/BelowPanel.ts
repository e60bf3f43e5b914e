import { Component, engine } from "../../../engine";
import { PANEL } from "./freeScreen";

/** How far below the panel the middle of its node is. */
const GAP = 41;

/** Keeps its node in the middle and close below the panel, however tall the screen is and wherever the scene has gone. */
export class BelowPanel extends Component {
	override update(): void {
		const { parent } = this.node;
		const { x, y, width, height } = engine.view;
		if (parent) this.node.position = parent.toLocal({ x: x + width / 2, y: y + height - PANEL.top - GAP });
	}
}
