import { Level5008 } from "../../game/subLevelCode5/Level5008";
import { drink, sulk, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { hang, picture } from "../kit/shapes";
import { level } from "../level";
import { person } from "../scene/people";
import { sliceScene } from "../scene/sliceScene";

const lemons = picture("lemons", 1050, 420, () =>
	[175, 525, 875].map((x) => hang(icon("lemon", 350), x, 210)).join(""),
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
		guest: person(
			"ke_ren",
			"man-beard",
			{ clothes: "suit", top: "teal" },
			{
				idle: talk(),
				idle2: drink({ thing: icon("cup-with-straw", 110), face: "straining" }),
				idle3: sulk(),
			},
		),
	}),
}));
