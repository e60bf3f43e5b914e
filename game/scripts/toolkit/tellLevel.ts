import type { Handler } from "../../../engine";

/**
 * Makes a call that a thing of the scene has wired. Its text always follows the values, be it empty; one that isn't comes
 * once more at the end.
 */
export function tellLevel(handler: Handler | null, ...values: unknown[]): void {
	handler?.call(...values, handler.data);
}
