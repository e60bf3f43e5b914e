import { Level7011 } from "../../game/subLevelCode7/lineLevels";
import { byHandle } from "../kit/byHandle";
import { cheer, cry, portrait, posing, talk } from "../kit/figures";
import { framed } from "../kit/framed";
import { icon } from "../kit/icons";
import { schoolYard, study } from "../kit/places";
import { box, disc, hang, line, picture, resized } from "../kit/shapes";
import { toned } from "../kit/toned";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

const tadpole = picture(
	"tadpole",
	60,
	60,
	() =>
		line("M24 32Q36 46 42 34T56 32", "#3b3f4a", 7) +
		disc(19, 28, 16, "#3b3f4a") +
		disc(12, 24, 5, "#ffffff") +
		disc(11, 24, 2.5, "#000000"),
);

/** Himself, with hair. */
const photo = picture(
	"photograph",
	140,
	230,
	() =>
		box(0, 0, 140, 230, "#a8794f", 10) +
		box(10, 10, 120, 210, "#fff8e8", 4) +
		box(18, 18, 104, 118, "#bfe3f2", 3) +
		hang(portrait("boy", 100), 70, 80),
);

const yellowBeans = toned(icon("beans", 60), "#f6c544", 0.8);

export default level(Level7011, () => ({
	row: {
		configId: 7011,
		levelName: "小时候的它",
		title: "小时候的照片混了！\n谁是谁，连一连",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7011, study(), {
		plate: "photo",
		watches: person(
			"",
			"man-bald",
			{ clothes: "shirt", top: "yellow", holds: byHandle(resized(photo, 0.74), -0.42, 0.2) },
			{
				idle: posing(
					{ handL: [66, 226], handR: [84, 96], lean: -4, head: -9 },
					{ face: "tearful", watches: "down right" },
				),
				marvels: cheer(),
			},
		),
		who: [
			thing("", framed(schoolYard(), 300, 460, { frame: "#a8794f" })).at(-98, -90),
			person(
				"boy",
				"boy",
				{ build: "small", clothes: "tshirt", top: "yellow", shadow: false },
				{ idle: talk({ face: "shocked" }) },
			)
				.at(-98, -250)
				.scaled(1.05),
			person("", "man-bald", { clothes: "shirt", top: "yellow" }, { idle: cry }).at(225, -300).scaled(1.15),
		],
		lastWord: ["boy", "你是长大的我？头发呢？", "boy"],
		right: [
			"ear-of-corn",
			"grapes",
			"bug",
			tadpole,
			"potato",
			"ewe",
			yellowBeans,
			"fish",
			portrait("boy", 60),
			portrait("girl", 60),
		],
	}),
}));
