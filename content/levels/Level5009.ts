import { Level5009, SLICES } from "../../game/subLevelCode5/Level5009";
import { dance, keeping, posing, pulledDown, sulk } from "../kit/figures";
import { lit } from "../kit/gradients";
import { overHead } from "../kit/overHead";
import { bathroom } from "../kit/places";
import { box, disc, faint, line, oval, picture, at as put, shape, times } from "../kit/shapes";
import { cucumberSlice } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { sliceScene } from "../scene/sliceScene";
import { nearer } from "../scene/tall";

export default level(Level5009, () => {
	const cucumber = picture(
		"long cucumber",
		1350,
		300,
		() =>
			`<g transform="scale(${1350 / 1050} 1)">` +
			shape(
				"M8 158Q14 70 130 56Q520 30 920 58Q1036 72 1040 154Q1036 232 920 244Q520 270 130 246Q14 236 8 158z",
				"#4f8f3c",
			) +
			shape(
				"M8 158Q14 236 130 246Q520 270 920 244Q1036 232 1040 154Q1000 206 900 212Q520 232 150 212Q40 204 8 158z",
				"#3c7030",
			) +
			shape(
				"M60 112Q90 78 170 72Q520 50 880 74Q960 80 990 112Q940 100 880 98Q520 78 170 98Q110 100 60 112z",
				"#93d06c",
			) +
			line("M120 140Q520 118 930 140M150 184Q520 200 900 182", "#66a84c", 9) +
			times(22, (i) => {
				const [x, y] = [84 + i * 41, 124 + ((i * 53) % 90)];
				return disc(x, y, 9, "#3c7030") + disc(x - 2, y - 3, 5, "#b5e08e");
			}) +
			line("M1034 146Q1050 136 1046 106", "#8a9a3c", 16) +
			"</g>",
	);
	/** A towel round her hair, and what the cucumbers are for. */
	const TURBAN =
		shape("M-6 58Q-34 -20 16 -66Q70 -104 138 -78Q212 -50 196 58Q170 8 95 6Q22 8 -6 58z", "#e77fa4") +
		shape("M-6 58Q-30 -14 22 -58Q96 -62 196 58Q170 8 95 6Q22 8 -6 58z", "#ffb3cb") +
		shape("M60 -40Q92 -84 138 -60Q158 -36 128 -18Q86 -6 60 -40z", "#ffd0de") +
		line("M14 10Q40 -30 84 -34M118 -12Q160 4 180 34M76 -46Q100 -64 126 -50", "#e77fa4", 4);
	const WRINKLES = line("M58 134Q50 146 54 158M132 134Q140 146 136 158", "#d98f68", 2.6);
	/** So many slices on her face, of which the first is there from the beginning; all of them leave only the mouth free. */
	const slices = (count: number) =>
		pulledDown(
			overHead(
				picture(`${count} slices on a face`, 260, 190, () =>
					put(
						35,
						0,
						WRINKLES +
							put(14, 44, TURBAN, 0.86) +
							[
								[65, 89, 28],
								[36, 122, 19],
								[154, 122, 19],
								[95, 62, 16],
								[128, 58, 16],
								[62, 57, 15],
								[26, 90, 14],
								[164, 90, 14],
								[124, 87, 25],
								[95, 110, 14],
								[58, 146, 15],
								[132, 146, 15],
							]
								.slice(0, count)
								.map(([x, y, size]) => disc(x, y, size, "#4f8f3c") + disc(x, y, size * 0.8, "#cdeeb0"))
								.join(""),
					),
				),
			),
			12,
		);
	/** What else she puts on her face, seen from above as the board is. */
	const cream = picture("cream and towels", 220, 170, () =>
		[
			faint(0.3, box(8, 34, 140, 128, "#2f4a5c", 16)),
			lit("#ff9db8", (fill) => box(2, 24, 138, 128, fill, 16)),
			line("M4 58H138M4 72H138", "#ffe3ea", 7),
			line("M4 128H138", "#e0708f", 4),
			faint(0.3, disc(160, 98, 54, "#2f4a5c")),
			disc(154, 88, 54, "#f7a83e"),
			disc(154, 88, 46, "#fff8ee"),
			line("M130 94Q128 64 154 64Q182 66 178 92Q172 112 152 108Q140 102 148 88Q156 80 162 88", "#ecd9c4", 7),
		].join(""),
	);
	/** The first slices are ready. */
	const bowl = picture("bowl of slices", 200, 170, () =>
		[
			faint(0.3, oval(106, 96, 92, 78, "#2f4a5c")),
			oval(100, 84, 92, 80, "#c9bce6"),
			oval(100, 82, 88, 76, "#f7f3ff"),
			oval(100, 84, 72, 61, "#cfc3e8"),
			...[
				[62, 70],
				[134, 66],
				[98, 50],
				[76, 112],
				[128, 108],
				[100, 84],
			].map(
				([x, y]) =>
					disc(x, y + 3, 29, "#8fa07c") +
					disc(x, y, 29, "#4f8f3c") +
					disc(x, y, 24, "#d6f0b8") +
					disc(x, y, 12, "#b5dc90") +
					times(6, (i) => disc(x + 14 * Math.cos(i * 1.05), y + 14 * Math.sin(i * 1.05), 2, "#f6fbe4")),
			),
		].join(""),
	);

	return {
		row: {
			configId: 5009,
			levelName: "黄瓜切片",
			title: "奶奶要用黄瓜敷脸！\n脸有点大，快点出120片",
			time: 0,
			tipType: "D",
		},
		card: { at: [0, 265], width: 740 },
		...sliceScene(Level5009, {
			place: bathroom({ only: [] }),
			cuts: cucumber,
			table: "#7fa3b8",
			beside: [cream, bowl],
			counts: 90,
			guest: nearer(
				person(
					"ke_ren",
					"old-woman",
					{ clothes: "towel", top: "pink", features: false, hat: slices(1) },
					{
						// There is a lot of it, on both sides.
						idle: posing(
							{ handL: [60, 10], handR: [84, 160], head: 5, lean: 3 },
							{ face: "alarmed", watches: "right", thing: cucumberSlice() },
						),
						// Both hands stay in the picture.
						idle2: keeping(dance({ look: { hat: slices(SLICES + 1) } }), {
							handL: [96, 168],
							handR: [96, 168],
							x: 0,
						}),
						idle3: sulk(),
					},
					Object.fromEntries(
						Array.from({ length: SLICES }, (_, i) => [`slices${i + 1}`, { hat: slices(i + 2) }]),
					),
				),
				1.12,
			),
			stands: [16, -646, 2.75],
		}),
	};
});
