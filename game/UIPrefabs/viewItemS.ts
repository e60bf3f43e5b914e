/*
 * Puts a name and a picture on screen; each call replaces both.
 */
import { Component, type Label, type Picture, type Sprite } from "../../engine";

/** A picture with its name. */
export class viewItemS extends Component {
	nameL!: Label;
	icon!: Sprite;

	init(name: string, picture: Picture): void {
		this.nameL.text = name;
		this.icon.picture = picture;
	}
}
