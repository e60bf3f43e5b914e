import { Component, type Node } from "../../../../engine";

/** On the place of something that has to be found. */
export class StandsFor extends Component {
	/** The thing itself, or who has it on him, as it is seen. */
	thing: Node | null = null;
	/** Only that part is meant over which the place lies. */
	isPart = false;
}
