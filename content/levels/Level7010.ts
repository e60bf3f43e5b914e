import { Level7010 } from "../../game/subLevelCode7/lineLevels";
import { cheer, cry, portrait, posing, shadowPicture, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { market } from "../kit/places";
import { car } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level7010, () => ({
	row: {
		configId: 7010,
		levelName: "口头禅",
		title: "这句话，\n谁一天要说八百遍？",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7010, market(), {
		plate: "shout",
		watches: person(
			"",
			"man-farmer",
			{ clothes: "apron", top: "green", holds: icon("watermelon", 130) },
			{
				idle: posing({ handL: [52, 178], handR: [116, 196], lean: 3, head: -5 }, { face: "happy" }),
				marvels: cheer({ thing: icon("watermelon", 130) }),
			},
		),
		who: [
			person(
				"boss",
				"man-farmer",
				{ clothes: "apron", top: "green", holds: icon("watermelon", 130) },
				{ idle: talk({ face: "happy" }) },
			).at(-215, -210),
			person("", "man-mechanic", { clothes: "shirt", top: "blue" }, { idle: cry }).at(175, -195),
			thing("", shadowPicture).at(135, -462).scaled(2.5),
			thing("", car({ left: true }))
				.at(135, -352)
				.scaled(1.2),
			thing("", icon("collision", 190)).at(-140, -350).turned(8),
			thing("", icon("watermelon", 150)).at(-215, -465),
			thing("", icon("watermelon", 120)).at(-50, -500),
		],
		lastWord: ["boss", "撞开验过了！不甜不要钱！", "man"],
		right: [
			"scissors",
			"tooth",
			"clapper-board",
			"oncoming-bus",
			"heart-with-arrow",
			portrait("old-woman", 60),
			"clipboard",
			"watermelon",
			"television",
			"automobile",
		],
	}),
}));
