import type { Picture } from "../../../engine";
import { at, disc, drawing, line, mirrored, shape, times } from "../shapes";

/** A crocodile that lies in the water, its jaws to the right or to the `left`: only its back, eyes and snout look out. */
export function swimmingCrocodile(width = 280, side: "left" | "right" = "right"): Picture {
	const size = width / 280;
	return drawing(`swimming crocodile ${width} ${side}`, width, 120 * size, () => {
		const ridges = times(6, (i) => {
			const [x, y] = [62 + i * 17, [74, 66, 60, 57, 56, 58][i] as number];
			return shape(`M${x} ${y + 5}L${x + 8} ${y - 11}L${x + 18} ${y + 3}z`, "#f5c542");
		});
		const teeth = times(4, (i) => shape(`M${204 + i * 16} 87h10l-5 11z`, "#ffffff"));
		const body =
			ridges +
			shape(
				"M3 44Q22 82 62 74Q108 48 160 60Q166 34 186 36Q204 38 210 58Q244 62 256 58Q276 60 276 78Q276 104 250 106H70Q16 104 3 44z",
				"#2cb863",
			) +
			shape("M14 66Q34 90 76 88Q130 78 186 94Q230 104 268 94Q262 106 250 106H70Q32 104 14 66z", "#1c8f4c") +
			disc(186, 54, 13, "#fff6d8") +
			disc(190, 55, 7, "#2b1a24") +
			disc(192, 52, 2.5, "#ffffff") +
			line("M172 44L200 46", "#12693a", 6) +
			line("M196 88Q232 82 270 86", "#12693a", 4) +
			teeth +
			disc(262, 66, 3, "#12693a") +
			[100, 126, 148].map((x, i) => disc(x, 72 + (i % 2) * 6, 5, "#1c8f4c")).join("");
		return at(0, 0, side === "left" ? mirrored(280, body) : body, size);
	});
}

/** It has raised its head out of the water, and looks up to the left with open jaws. */
export const hungryCrocodile = drawing("hungry crocodile", 420, 260, () =>
	[
		// The tail and the back, as far as they look out of the water.
		shape("M250 236Q300 168 352 196Q372 206 388 168Q398 146 412 138Q424 196 396 236z", "#1c8f4c"),
		shape("M110 240Q128 150 214 146Q300 142 352 236z", "#2cb863"),
		times(5, (i) => {
			const [x, y] = [218 + i * 26, 147 + i * i * 3.4];
			return shape(`M${x} ${y + 8}L${x + 18} ${y - 16}L${x + 27} ${y + 14}z`, "#f5c542");
		}),
		// The lower jaw, the tongue, and the upper jaw that points at whoever stands above.
		shape("M196 172Q120 204 44 164Q22 152 32 136Q44 126 64 136Q122 160 180 120z", "#1c8f4c"),
		shape("M52 142Q116 170 186 130L170 96L60 66z", "#a8263c"),
		shape("M84 148Q124 132 172 134Q146 158 110 157z", "#ff8d93"),
		times(5, (i) =>
			shape(`M${56 + i * 23} ${140 + i * 3 - (i > 2 ? (i - 2) * 5 : 0)}l18 5l-6 -22z`, "#ffffff"),
		),
		shape(
			"M212 176Q164 158 162 116Q104 104 50 70Q20 50 34 28Q50 8 80 24Q116 42 148 46Q154 10 186 12Q212 14 218 44Q256 76 250 130Q246 170 212 176z",
			"#2cb863",
		),
		times(5, (i) => shape(`M${58 + i * 22} ${74 + i * 8}l20 7l-15 16z`, "#ffffff")),
		line("M52 44Q100 74 150 76", "#5fd58a", 7),
		disc(52, 30, 5, "#12693a"),
		disc(70, 26, 4, "#12693a"),
		disc(184, 42, 25, "#fff6d8"),
		disc(175, 34, 13, "#2b1a24"),
		disc(171, 29, 4.5, "#ffffff"),
		line("M160 24Q184 4 210 28", "#12693a", 8),
		[
			[222, 98],
			[206, 122],
			[232, 128],
		]
			.map(([x, y]) => disc(x as number, y as number, 7, "#1c8f4c"))
			.join(""),
		shape("M96 236Q150 214 220 228T400 230Q410 252 250 254T96 236z", "#62b4d4"),
		line("M92 236Q150 216 220 230T408 230", "#d6f2fb", 6),
	].join(""),
);
