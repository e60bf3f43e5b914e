import { Level7007 } from "../../game/subLevelCode7/lineLevels";
import { aside, hop, posing, rage, sweat, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";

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
			{ clothes: "suit", holds: icon("bouquet", 150) },
			{
				idle: aside(
					-146,
					posing(
						{ handL: [64, 52], handR: [104, 128], lean: -7, head: -4 },
						{ face: "worried", watches: "right" },
					),
				),
				marvels: aside(-146, hop()),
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
			).at(134, 0),
		),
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
