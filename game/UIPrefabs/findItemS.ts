import { Component, type Node, type Picture, type Sprite, tween } from "../../engine";

/** A picture before a light that turns for ever. */
export class findItemS extends Component {
	icon!: Sprite;
	/** The light. */
	ani!: Node;

	setIcon(picture: Picture): void {
		this.icon.picture = picture;
		tween(this.ani)
			.forever(tween().by(5, { angle: -360 }))
			.start();
	}
}
