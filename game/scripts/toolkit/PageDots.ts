import { Component, type PageView } from "../../../engine";

/** Dots that tell how many pages there are, and which one is in sight: one child for each. */
export class PageDots extends Component {
	view: PageView | null = null;

	override update(): void {
		for (const [i, dot] of this.node.children.entries()) dot.opacity = i === this.view?.current ? 255 : 90;
	}
}
