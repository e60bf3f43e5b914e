import { type ItemTableEntry, right } from "./itemTable";
import { MapStepFrame } from "./MapStepFrame";

/** A thing that a token turns into another one, which stays. */
export const turned = (line?: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right(line, ["turns", "idle2"], more);

/**
 * Equal tokens are brought to the things of a scene, which have a row each by their names, and stay as the tokens have
 * changed them.
 */
export abstract class TokenTrayFrame extends MapStepFrame {
	protected keeps = true;
}
