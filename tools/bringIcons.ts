import { addIcons } from "../content/kit/icons";
import { iconBody } from "./icons";

/** Makes icons known that no module names, for tests and tools. */
export function bringIcons(names: readonly string[]): void {
	for (const name of names) addIcons([name], () => ({ [name]: iconBody(name) ?? "" }));
}
