import { Level7010 } from "../../game/subLevelCode7/lineLevels";
import { cheer, cry, portrait, posing, shadowPicture, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { market } from "../kit/places";
import { box, line, oval, picture } from "../kit/shapes";
import { car } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

const melon = (x: number, y: number, r: number) =>
	oval(x, y, r * 1.14, r, "#3f9a4c") +
	[-0.72, -0.26, 0.26, 0.72]
		.map((share) =>
			line(
				`M${x + share * r * 0.5} ${y - r * 0.93}Q${x + share * r * 1.6} ${y} ${x + share * r * 0.5} ${y + r * 0.93}`,
				"#23652f",
				7,
			),
		)
		.join("") +
	line(`M${x} ${y - r}q4 -12 14 -10`, "#7a5a34", 5);
/** He sells them by the heap. */
const stall = picture(
	"stall with melons",
	560,
	340,
	() =>
		melon(84, 86, 44) +
		melon(474, 86, 44) +
		melon(40, 112, 38) +
		melon(130, 116, 38) +
		melon(430, 116, 38) +
		melon(520, 112, 38) +
		box(0, 140, 560, 22, "#d99a5c", 6) +
		box(14, 160, 532, 180, "#b5713f") +
		[0, 1, 2, 3, 4].map((i) => box(26 + i * 104, 172, 92, 156, "#c6834c", 5)).join(""),
);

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
		).holding(thing("", stall).at(0, 48)),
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
