import { Component, Skeleton } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { Tools } from "../utils/Tools";

/** The mark of a touch; it goes back to its pool when it has been seen. */
export class tap extends Component {
	showUI(): void {
		const skeleton = this.node.get(Skeleton);
		if (skeleton) Tools.playAni(skeleton, "animation", () => GameApp.pool.putNode(this.node));
	}
}
