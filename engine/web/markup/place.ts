/*
 * Changes a pen's coordinates, and for a window its clip too, without saving them first: the
 * caller must save before and restore after.
 */
import { type Attributes, number } from "../../markup/read";
import type { Pen } from "./draw";

const STEPS = /(\w+)\(([^)]*)\)/g;

/** Moves a pen as an element's `transform` says. */
export function move(pen: Pen, transform: string): void {
	for (const [, step, text] of transform.matchAll(STEPS)) {
		// `b` stays undefined when absent, since translate then takes 0 but scale repeats `a`.
		const [a = 0, b, c = 0, d = 0, e = 0, f = 0] = text.trim().split(/[ ,]+/).map(Number);
		if (step === "translate") pen.translate(a, b ?? 0);
		else if (step === "scale") pen.scale(a, b ?? a);
		else if (step === "matrix") pen.transform(a, b ?? 0, c, d, e, f);
		else if (step === "rotate") {
			// Steps apply last to first on a point, so the given centre stays where it is.
			pen.translate(b ?? 0, c);
			pen.rotate((a * Math.PI) / 180);
			pen.translate(-(b ?? 0), -c);
		} else throw new Error(`unknown: ${step}`);
	}
}

/** Lets a pen draw in a window of its own, as a nested `<svg>` opens one. */
export function enterWindow(pen: Pen, is: Attributes): void {
	const [width, height] = [number(is, "width", Number.NaN), number(is, "height", Number.NaN)];
	pen.translate(number(is, "x"), number(is, "y"));
	pen.beginPath();
	pen.rect(0, 0, width, height);
	pen.clip();
	if (!is["viewBox"]) return;
	const [x, y, across, down] = is["viewBox"].split(/[ ,]+/).map(Number);
	const [wide, high] = [width / across, height / down];
	if (is["preserveAspectRatio"] === "none") pen.scale(wide, high);
	else {
		// The smaller ratio fits all in: 200 by 100 showing 50 by 50 gives scale 2, and 50 free on
		// either side.
		const scale = Math.min(wide, high);
		pen.translate((width - across * scale) / 2, (height - down * scale) / 2);
		pen.scale(scale, scale);
	}
	pen.translate(-x, -y);
}
