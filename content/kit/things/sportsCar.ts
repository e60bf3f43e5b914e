import { lit } from "../gradients";
import { box, disc, drawing, line, shape } from "../shapes";

/** Low, with a broad rim. */
const wheel = (x: number, r: number) =>
	disc(x, 200 - r, r, "#2f3140") +
	disc(x, 200 - r, r * 0.62, "#c9cfdd") +
	disc(x, 200 - r, r * 0.42, "#7d8498") +
	disc(x, 200 - r, r * 0.16, "#f4f6fb");

/** A sports car, driving to the left: open above, so that one sees who drives. */
export const sportsCar = drawing(
	"sports car",
	460,
	200,
	() =>
		// The wing behind, and the seat's back.
		box(404, 46, 12, 70, "#8f1f26") +
		box(372, 28, 84, 24, "#d8343f", 8) +
		lit("#e0353f", (fill) =>
			shape("M6 150Q20 112 110 100L150 78Q166 88 178 94H330Q344 70 366 72Q430 78 446 116L440 168H14z", fill),
		) +
		shape("M110 100L150 78Q166 88 178 94L166 106z", "#ff8a7f") +
		shape("M8 146Q120 124 236 132T444 124L442 144Q330 148 236 150T12 164z", "#fff3df") +
		disc(236, 140, 27, "#fff3df") +
		line("M229 130L238 126V156", "#d8343f", 7) +
		box(4, 162, 440, 14, "#3a3d4f", 7) +
		disc(34, 134, 10, "#ffe48a") +
		wheel(98, 44) +
		wheel(370, 48),
);
