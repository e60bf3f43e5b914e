import { Level7007 } from "../../game/subLevelCode7/lineLevels";
import { aside, FOLDED_ARMS, hop, type Motion, posing, rage, sweat, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { at, box, disc, line, oval, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** They sit in one booth, and as far from each other as it allows. */
const booth = picture("booth for two", 640, 330, () => {
	const [leather, deep, shine] = ["#2f6f68", "#1f4f4c", "#4b938a"];
	return (
		box(0, 30, 640, 300, deep, 40) +
		box(10, 34, 620, 290, leather, 34) +
		[90, 205, 320, 435, 550].map((x) => line(`M${x} 62Q${x - 8} 130 ${x} 210`, deep, 6)).join("") +
		[148, 262, 378, 492].map((x) => disc(x, 120, 8, deep) + disc(x - 2, 117, 4, shine)).join("") +
		line("M40 46H600", shine, 9)
	);
});

/** Its cloth hangs down to the floor before them. */
const laidTable = picture("table laid for two", 640, 230, () => {
	const glass = (x: number) =>
		oval(x, 45, 20, 5, "#d8c3a8") +
		line(`M${x} 14V42M${x - 12} 43H${x + 12}`, "#dcecf2", 5) +
		shape(`M${x - 18} -36H${x + 18}Q${x + 18} 16 ${x} 16T${x - 18} -36z`, "#eaf6fa") +
		shape(`M${x - 17} -16H${x + 17}Q${x + 13} 13 ${x} 13T${x - 17} -16z`, "#b5304a");
	return at(
		0,
		44,
		shape("M24 30H616L640 186H0z", "#ead9c0") +
			line("M96 56L80 186M214 62L206 186M426 62L434 186M544 56L560 186", "#d0b997", 7) +
			oval(320, 34, 298, 30, "#d9c6ab") +
			oval(320, 28, 298, 30, "#fffaf0") +
			glass(190) +
			glass(440),
	);
});
/** It is meant to be a tender evening. */
const candle = shining(icon("candle", 100), LAMPLIGHT);

/** At his side of the table, which is as high as this. */
const atTable = (doing: Motion): Motion => {
	const beside = aside(-142, doing);
	return {
		...beside,
		at: (time) => {
			const moment = beside.at(time);
			return { ...moment, up: (moment.up ?? 0) - 54 };
		},
	};
};

export default level(Level7007, () => ({
	row: {
		configId: 7007,
		levelName: "话里有话",
		title: "嘴上这么说，\n心里是怎么想的？",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7007, cafe({ only: [] }), {
		plate: "thought",
		fills: 1.15,
		watches: person(
			"",
			"man",
			{ clothes: "suit", pose: "sits", holds: icon("bouquet", 136) },
			{
				idle: atTable(
					posing(
						{ handL: [64, 52], handR: [100, 176], lean: -4, head: 4 },
						{ face: "worried", watches: "right" },
					),
				),
				marvels: atTable(hop()),
			},
		).holding(
			person(
				"",
				"woman-red-hair",
				{ clothes: "frock", top: "red", pose: "sits" },
				{
					idle: posing({ ...FOLDED_ARMS, lean: -6, head: -10 }, { face: "cross", watches: "down left" }),
				},
			).at(140, -54),
			thing("", laidTable).at(0, 8),
			thing("", candle).at(20, 104),
		),
		seat: booth,
		who: [
			person("", "man", { clothes: "suit", holds: icon("bouquet", 130) }, { idle: sweat })
				.at(-170, -290)
				.scaled(1.2),
			person("lady", "woman-red-hair", { clothes: "frock", top: "red", face: "angry" }, { idle: rage })
				.at(160, -290)
				.scaled(1.2),
		],
		lastWord: ["lady", "我说了！我！没！生！气！", "woman"],
		right: [
			wholePerson("person-in-bed", 60),
			"purse",
			"fork-and-knife",
			"jeans",
			"pencil",
			"joystick",
			"face-with-steam-from-nose",
			"palms-up-together-light",
			"angry-face",
			"money-with-wings",
		],
	}),
}));
