/*
 * Builds the picture of a sleeping cat from path constants that share one small grid, about 32 by
 * 18. They are painted one over another in a fixed order, lit as a whole and then enlarged 7.5
 * times to fill 240 by 134. Fur and stripe colours can be chosen; shade, gleam and muzzle are
 * derived from the fur.
 */
import type { Picture } from "../../../engine/assets/picture";
import { inLight } from "../gradients";
import { at, dark, drawing, light, line, shape } from "../shapes";

/** A cat that sleeps, curled up: no icon of the set does. In units of an icon. */
const BODY =
	"M9.6 8.4C11.4 3 16 .9 20.6 1.1C27 1.4 31 6.4 31 11.4C31 15 29 17.4 25.4 17.4H10C7.6 15.4 8 11.4 9.6 8.4z";
/**
 * Its lower edge retraces that of BODY, so the two must be changed together. The second part is
 * mostly covered by THIGH, and the rim left over sets the thigh off from the flank.
 */
const SHADE =
	"M13.6 3.4C16 7 15 12 12.2 14.2C18 15.4 27.4 16.6 31 10.6C31.2 14.6 29.2 17.4 25.4 17.4H10C7.6 15.4 8 11.4 9.6 8.4C10.4 6.2 11.8 4.6 13.6 3.4zM19.2 13.4C18.2 9 21 5.6 24.6 5.6L25 14z";
const GLEAM = "M16.4 2.9C20 1.5 24.6 2.1 27 5C24 3.7 20 3.7 16.4 2.9z";
const THIGH =
	"M20 13.4C19.4 9.6 22.2 6.2 25.4 6.6C29 7.2 30.6 11 29.8 14.4L21.6 15.6C20.8 14.9 20.2 14.2 20 13.4z";
const STRIPES =
	"M15.8 2.2L17.6 1.6C18 3.6 17.8 5.6 17 7.2C16.8 5.4 16.4 3.8 15.8 2.2zM20 1.1L21.9 1.2C22.4 3 22.2 4.4 21.4 5.8C21.2 4.2 20.7 2.6 20 1.1zM25 2.3L26.7 3.3C26.9 4.3 26.7 5.3 26.1 6.2C26 4.6 25.6 3.4 25 2.3zM30.5 8.4L31 10.6L27.8 10.4z";
const TAIL =
	"M30 12.8C30.8 15 29.4 17.9 26.4 17.9H15.4C13.4 17.9 13.2 15 15.2 14.7C18.2 14.3 23.6 15.3 26 13.5C27.2 12.5 29.4 11.4 30 12.8z";
/**
 * Lies on TAIL and shares its left end and lower edge.
 */
const RINGS =
	"M15.4 17.9C13.4 17.9 13.2 15 15.2 14.7L17.2 14.6L17 17.9zM19.6 14.7L21.6 14.7L21.4 17.9H19.6zM24.2 14.4L25.9 13.6L27 17.8L25 17.9z";
const HEAD =
	"M2.2 2.2c2.1 2 5 3.9 7.9 2.3 1.2-.7 2.2-1.9 3.1-2.9.4 1.9.7 3.9 1 5.8.4 2.4.6 4-.7 6.2-2.6 4-10.7 3.3-12.4-1.3-.4-1 .3-2.1.4-3.1.3-2.3.5-4.7.7-7z";
const CHIN =
	"M14.6 9.3c.1 1 0 1.8-.4 2.7-1.7 4.5-7 5.2-10.8 2.9 1.4.1 2.9.5 4.3.3 1.7-.2 3.8-1.3 4.9-2.7.8-.9 1.3-2.1 2-3.2z";
const MUZZLE =
	"M6.6 11.2c.8 0 2.2 0 2.8.6 1.7 1.7-1.2 3-2.6 3-.9 0-2.2-.3-2.9-1-.5-.5-.3-1.8.3-2.2.7-.4 1.6-.4 2.4-.4z";

export const curledCat = ({ fur = "#f3ad61", stripes = "#b96f2e" } = {}): Picture => ({
	...drawing(`curled cat ${fur}`, 240, 134, () => {
		const [shade, pale] = [dark(fur, 0.24), light(fur, 0.6)];
		// The order matters: the thigh hides part of the shade, the tail lies over the body, and
		// the head covers both before it gets its features.
		const body = [
			shape(BODY, fur),
			shape(SHADE, shade),
			shape(GLEAM, light(fur, 0.35)),
			shape(THIGH, fur),
			shape(STRIPES, stripes),
			shape(TAIL, fur),
			shape(RINGS, stripes),
			shape(HEAD, fur),
			shape(CHIN, shade),
			shape("M3 4.2l1.8 1.5-2 1.7zM12.3 3.7l.9 3.6-2.4-1.8z", "#e58f6a"),
			shape("M5.3 4.6h.8l.1 2zM7 4.8h1.3l-.5 2.8zM9.2 4.6h.8l-.9 2.1z", stripes),
			shape(MUZZLE, pale),
			shape("M5.6 11h2.1c0 .6-.5 1-1 1.2c-.6-.2-1.1-.6-1.1-1.2z", "#e8646b"),
			line("M2.9 9.3q1.2 1.1 2.4 0M8.6 9.3q1.4 1.2 2.8 0", "#4b2a20", 0.6),
			line("M6.7 12.2v.6M5.2 13.1c.6.5 1.3.3 1.5-.3c.3.6 1 .8 1.7.2", "#4b2a20", 0.35),
		].join("");
		return at(0, 0, inLight(body, 32, 18), 7.5);
	}),
	face: { x: -116, y: -50, width: 100, height: 100 },
});
