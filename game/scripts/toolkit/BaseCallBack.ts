import { Component, type Node } from "../../../engine";

/**
 * A step of a chain that a scene wires together. Each step gets the acting node, the target node and the key
 * of the drop, does its one thing and hands the same three values on.
 */
export abstract class BaseCallBack extends Component {
	/** The step that follows. */
	finishCallback: BaseCallBack | null = null;

	/** Runs the step. */
	abstract Receive(acting: Node | null, target: Node | null, key: string | null): void;
}
