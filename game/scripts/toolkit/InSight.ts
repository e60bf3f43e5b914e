import { Component } from "../../../engine";

/** The level is about this thing: speech bubbles keep off it as off a picture with a face. */
export class InSight extends Component {
	/** How bad it were to hide a part of it: 1 is a face, 3 is what has to be read. */
	worth = 0.8;
}
