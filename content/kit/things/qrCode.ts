/*
 * Draws a square white paper with a scatter of dark fields and three ringed eyes in its corners,
 * everything scaled from one size.
 */
import type { Picture } from "../../../engine";
import { box, boxes, drawing, randomFrom } from "../shapes";

/** Fields along an edge of the code. */
const FIELDS = 13;

/** A paper with a code to be read by a phone; it says nothing. */
export function qrCode(size = 90): Picture {
	const field = (size * 0.84) / FIELDS;
	const edge = size * 0.08;
	// Keeps four by four fields free at three corners, since an eye is 3.6 fields wide; the lower
	// right corner is filled like the rest.
	const corner = (x: number, y: number) =>
		x < 4 && (y < 4 || y > FIELDS - 5) ? true : x > FIELDS - 5 && y < 4;
	return drawing("qrCode", size, size, () => {
		// Made inside the callback, so that a repeated drawing starts again from 7.
		const random = randomFrom(7);
		const fields: [number, number, number, number][] = [];
		for (let x = 0; x < FIELDS; x++)
			for (let y = 0; y < FIELDS; y++)
				if (!corner(x, y) && random() < 0.5) fields.push([edge + x * field, edge + y * field, field, field]);
		const eye = (x: number, y: number) =>
			box(edge + x * field, edge + y * field, 3.6 * field, 3.6 * field, "#2b2b33") +
			box(edge + (x + 0.6) * field, edge + (y + 0.6) * field, 2.4 * field, 2.4 * field, "#ffffff") +
			box(edge + (x + 1.1) * field, edge + (y + 1.1) * field, 1.4 * field, 1.4 * field, "#2b2b33");
		return (
			box(0, 0, size, size, "#ffffff", size * 0.07) +
			boxes("#2b2b33", fields) +
			eye(0, 0) +
			eye(FIELDS - 3.6, 0) +
			eye(0, FIELDS - 3.6)
		);
	});
}
