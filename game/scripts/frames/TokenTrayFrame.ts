import { MapStepFrame } from "./MapStepFrame";

/**
 * Equal tokens are brought to the things of a scene, which have a row each by their names, and stay as the tokens have
 * changed them.
 */
export abstract class TokenTrayFrame extends MapStepFrame {
	protected keeps = true;
}
