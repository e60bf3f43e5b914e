import { Level7011 } from "../../game/subLevelCode7/lineLevels";
import { cheer, cry, portrait, posing, talk } from "../kit/figures";
import { framed } from "../kit/framed";
import { icon } from "../kit/icons";
import { schoolYard, study } from "../kit/places";
import { box, disc, hang, line, picture } from "../kit/shapes";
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
const photo = picture("photograph", 330, 400, () =>
	[
		box(0, 0, 330, 400, "#a8794f", 14),
		box(14, 14, 302, 372, "#fff8e8", 6),
		box(32, 32, 266, 300, "#ffd98a", 5),
		hang(portrait("baby", 250, { face: "toothless" }), 165, 200),
	].join(""),
);
/** He has gone through all of them. */
const album = picture("table with photographs", 1100, 460, () =>
	[box(0, 30, 1100, 430, "#a8683c"), box(0, 0, 1100, 40, "#d69a62", 8)].join(""),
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
		onlookers: [
			thing("", photo).at(185, -320).turned(-6),
			person(
				"watcher",
				"man-bald",
				{ clothes: "shirt", top: "yellow" },
				{
					idle: posing(
						{ handL: [30, 130], handR: [98, 98], lean: -8, head: -14 },
						{ face: "crying", watches: "right", carries: true },
					),
					marvels: cheer(),
				},
			)
				.at(-160, -780)
				.scaled(1.6),
			thing("", album).anchor(0.5, 1).at(0, -480),
		],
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
