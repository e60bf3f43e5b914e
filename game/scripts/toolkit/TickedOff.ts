import { Component, type Node, type Picture, Sprite } from "../../../engine";

/** The place of a thing that the player may take: it shows that the thing has been given. */
export class TickedOff extends Component {
	other: Node | null = null;
	/** How the place looks without the thing. */
	without: Picture | null = null;
	private usual: Picture | null = null;

	override update(): void {
		const sprite = this.node.get(Sprite);
		if (!sprite || !this.other?.valid) return;
		if (this.other.active) {
			// Before it has come for the first time, nothing has been given.
			if (this.usual) sprite.picture = this.usual;
			else this.usual = sprite.picture;
		} else if (this.usual) sprite.picture = this.without;
	}
}
