import { Level7007 } from "../../game/subLevelCode7/lineLevels";
import { aside, hop, posing, rage, sweat, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { line, oval, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";

/** For two, and nobody has sat down yet. */
const laidTable = picture("table laid for two", 620, 300, () => {
	const glass = (x: number) =>
		line(`M${x} 70V104M${x - 14} 104H${x + 14}`, "#dcecf2", 5) +
		shape(`M${x - 20} 24H${x + 20}Q${x + 20} 72 ${x} 72T${x - 20} 24z`, "#eaf6fa") +
		shape(`M${x - 18} 44H${x + 18}Q${x + 14} 70 ${x} 70T${x - 18} 44z`, "#b5304a");
	return (
		oval(310, 286, 250, 14, "#5b3526") +
		shape("M30 112H590L614 276Q570 292 536 276T450 276T364 276T278 276T192 276T106 276T6 276z", "#f3e6d2") +
		line("M90 128L74 268M200 128L190 268M420 128L430 268M530 128L546 268", "#d9c6ab", 6) +
		oval(310, 112, 282, 24, "#fffaf0") +
		glass(56) +
		glass(566)
	);
});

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
		fills: 0.93,
		watches: person(
			"",
			"man",
			{ clothes: "suit", holds: icon("bouquet", 136) },
			{
				idle: aside(
					-142,
					posing(
						{ handL: [64, 52], handR: [100, 176], lean: -4, head: 4 },
						{ face: "worried", watches: "right" },
					),
				),
				marvels: aside(-142, hop()),
			},
		).holding(
			person(
				"",
				"woman-red-hair",
				{ clothes: "frock", top: "red" },
				{
					idle: posing(
						{ handL: [-18, 88], handR: [-22, 76], lean: -6, head: -10 },
						{ face: "cross", watches: "down left" },
					),
				},
			).at(124, 0),
		),
		seat: laidTable,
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
