import type { Picture } from "../../engine";
import { drawing, hang, markup } from "./shapes";

/** A thing and what lies on it: each from the thing's middle, y upwards, and perhaps smaller or larger than usual. */
export function combined(
	base: Picture,
	...parts: readonly (readonly [what: Picture, x: number, y: number, scale?: number])[]
): Picture {
	const { width, height } = base;
	const all = [base, ...parts.map(([what]) => what)];
	const name = all.map((one) => one.name).join(" + ");
	// A frame tells what is in it.
	const tells = all.find(({ is }) => is?.tells)?.is?.tells;
	const drawn = drawing(
		{ ...base.is, name, tells },
		width,
		height,
		() =>
			markup(base) +
			parts.map(([what, x, y, scale]) => hang(what, width / 2 + x, height / 2 - y, scale)).join(""),
	);
	return base.face ? { ...drawn, face: base.face } : drawn;
}
