import { Component, type Node } from "../../../../engine";

/** On the place of something that has to be found. */
export class StandsFor extends Component {
	/** The thing itself, or who has it on him, as it is seen. */
	thing: Node | null = null;
	/** Only that part is meant over which the place lies. */
	isPart = false;
	/** What else is pressed by whoever means it: what belongs to it, or who holds it, and then only his arm. */
	also: Node | null = null;
	arm = "";
}
