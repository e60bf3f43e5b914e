import { Level5008 } from "../../game/subLevelCode5/Level5008";
import { drink, sulk, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { disc, hang, line, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { person } from "../scene/people";
import { sliceScene } from "../scene/sliceScene";

const lemons = picture("lemons", 1050, 420, () =>
	[175, 525, 875].map((x) => hang(icon("lemon", 350), x, 210)).join(""),
);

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

export default level(Level5008, () => ({
	row: {
		configId: 5008,
		levelName: "柠檬切片",
		title: "客人要最酸的柠檬水！\n刀走到头前，点出120片",
		time: 0,
		tipType: "D",
	},
	card: { at: [0, 190], width: 740 },
	...sliceScene(Level5008, {
		place: cafe({ only: ["lamps", "menu"] }),
		cuts: lemons,
		table: "#9a6142",
		guest: person(
			"ke_ren",
			"man-beard",
			{ clothes: "suit", top: "teal" },
			{
				idle: talk(),
				idle2: drink({ thing: lemonade, face: "straining" }),
				idle3: sulk(),
			},
		),
	}),
}));
