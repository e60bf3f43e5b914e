import { Level5008 } from "../../game/subLevelCode5/Level5008";
import { drink, posing, sulk } from "../kit/figures";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { at, box, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { level } from "../level";
import { person } from "../scene/people";
import { sliceScene } from "../scene/sliceScene";

const lemons = picture("lemons", 1050, 420, () =>
	[175, 525, 875].map((x, i) => at(x, 210, hang(icon("lemon", 350), 0, 0), 1, [0, 24, -16][i])).join(""),
);

/** His mouth waters already, and it is sour. */
const craves = posing({ lean: -5, head: -9, handL: [112, 150], handR: [60, 70] }, { face: "straining" });

const lemonade = picture(
	"glass of lemonade",
	90,
	120,
	() =>
		shape("M4 8H78L70 118H12z", "#e8f6fa") +
		shape("M8 34H74L68 110H14z", "#ffe14d") +
		line("M48 96L66 2", "#5aa86a", 7) +
		disc(72, 26, 18, "#f2b81f") +
		disc(72, 26, 14, "#fff3a8") +
		line("M72 14V38M60 26H84", "#f2c93a", 3),
);

/** It is still empty, but for the ice. */
const jug = picture(
	"jug with ice",
	190,
	190,
	() =>
		line("M142 62Q186 62 180 108Q174 146 136 144", "#c9e6f0", 15) +
		shape("M18 14H134L144 6L146 22L136 178Q80 188 28 178z", "#e3f3f8") +
		shape("M24 92H141L135 174Q80 184 31 174z", "#c0e4f2") +
		[
			[38, 96, 12],
			[84, 84, -14],
			[66, 128, 24],
			[98, 134, -6],
		]
			.map(([x, y, turn]) =>
				at(x, y, box(0, 0, 34, 34, "#f4fcff", 6) + box(5, 5, 10, 22, "#d4eef8", 4), 1, turn),
			)
			.join("") +
		line("M36 30L42 150", "#ffffff", 8),
);
/** Those two have been squeezed. */
const halves = picture("lemon halves", 220, 150, () =>
	[
		[66, 92, -12],
		[152, 74, 16],
	]
		.map(([x, y, turn]) =>
			at(
				x,
				y,
				disc(0, 4, 56, "#e0a81c") +
					disc(0, 0, 54, "#ffd83a") +
					disc(0, 0, 45, "#fff6c4") +
					times(8, (i) => at(0, 0, shape("M0 -6L13 -34Q0 -46 -13 -34z", "#ffe25a"), 1, i * 45)),
				1,
				turn,
			),
		)
		.join(""),
);

export default level(Level5008, () => ({
	row: {
		configId: 5008,
		levelName: "柠檬切片",
		title: "客人要最酸的柠檬水！\n刀走到头前，点出120片",
		time: 0,
		tipType: "D",
	},
	card: { at: [0, 265], width: 740 },
	...sliceScene(Level5008, {
		place: cafe({ only: ["lamps", "menu"] }),
		cuts: lemons,
		table: "#9a6142",
		beside: [jug, halves],
		guest: person(
			"ke_ren",
			"man-beard",
			{ clothes: "suit", top: "teal", holds: lemonade, holdsIn: "left" },
			{
				idle: craves,
				idle2: drink({ thing: lemonade, face: "straining" }),
				idle3: sulk(),
			},
		),
	}),
}));
