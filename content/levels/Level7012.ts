import { Level7012 } from "../../game/subLevelCode7/lineLevels";
import { byHandle } from "../kit/byHandle";
import {
	aside,
	breathe,
	cheer,
	hop,
	portrait,
	posing,
	shock,
	talk,
	watching,
	wholePerson,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { space } from "../kit/places";
import { at, box, cutTo, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** Whoever waves it knows tomorrow's wind. */
const featherFan = picture(
	"fan of white feathers",
	60,
	60,
	() =>
		times(7, (i) =>
			at(
				30,
				44,
				shape("M0 0Q-11 -24 0 -42Q11 -24 0 0z", "#8fa3c4") +
					shape("M0 -4Q-8 -24 0 -38Q8 -24 0 -4z", "#f4f8ff") +
					line("M0 -6V-30", "#b9c6dd", 1.5),
				1,
				(i - 3) * 24,
			),
		) +
		box(27, 42, 6, 17, "#a8672f", 3) +
		disc(30, 43, 7, "#f0b23c"),
);

/** She reads what is on its other side. */
const phoneBack = picture(
	"back of a phone",
	84,
	124,
	() =>
		box(8, 2, 68, 120, "#3a3560", 14) +
		box(13, 7, 58, 110, "#f08ab0", 10) +
		box(19, 14, 30, 30, "#d96a94", 9) +
		disc(28, 23, 6, "#2b2445") +
		disc(40, 35, 6, "#2b2445") +
		disc(42, 82, 11, "#ffe6f0"),
);

const sky = space({ without: ["earth", "planet"] });
/** Home stands between the cards, and what has fallen lies on the ground. */
const moon = picture(
	"moon with fallen phones",
	sky.width,
	sky.height,
	() =>
		markup(sky) +
		hang(icon("globe-showing-asia-australia", 150), 450, 640) +
		// Each has struck a hollow of its own; the last one has stuck.
		(
			[
				[150, 1236, 30, 84],
				[236, 1372, -24, 128],
				[742, 1352, 62, 112],
			] as const
		)
			.map(
				([x, y, turn, size]) =>
					oval(x, y + 4, size * 0.78, size * 0.36, "#8f8ac0") +
					oval(x, y + 9, size * 0.7, size * 0.29, "#6f6aa4") +
					hang(flat(icon("mobile-phone", size), turn), x, y),
			)
			.join("") +
		oval(704, 1256, 62, 20, "#6f6aa4") +
		cutTo(640, 1130, 130, 126, at(64, 84, hang(icon("mobile-phone", 116), 0, 0), 1, 20)),
);

export default level(Level7012, () => ({
	row: {
		configId: 7012,
		levelName: "搜索记录",
		title: "手机掉了一地！\n看看搜过什么，是谁的？",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7012, moon, {
		plate: "phone",
		fills: 1.08,
		watches: person(
			"",
			"woman",
			{ clothes: "robe", top: "rosy", holds: byHandle(phoneBack, 0, 0.34) },
			{
				idle: aside(
					-46,
					posing(
						{ handL: [30, 150], handR: [118, 118], lean: -3, head: -8 },
						{ face: "shocked", watches: "right" },
					),
				),
				marvels: aside(-46, cheer()),
			},
		).holding(
			animal("", "rabbit", { size: 190, head: 0.1 }, { idle: watching("up left", breathe()) }).at(140, 0),
		),
		who: [
			person("", "woman", { clothes: "robe", top: "rosy" }, { idle: shock }).at(190, -325).scaled(1.1),
			animal("", "rabbit", { size: 180 }, { idle: hop }).at(70, -480),
			person(
				"courier",
				"man-mechanic",
				{ clothes: "sporty", top: "yellow", holds: icon("takeout-box", 100) },
				{ idle: talk },
			).at(-125, -290),
			thing("", icon("motor-scooter", 350)).at(-180, -410),
		],
		lastWord: ["courier", "月球的外卖！飞了三天，凉了！", "man"],
		left: [
			"monkey-face",
			portrait("princess", 60),
			"high-heeled-shoe",
			"sleeping-face",
			"pig-face",
			"fire",
			"full-moon",
			"cow-face",
			featherFan,
			wholePerson("woman-merpeople", 60),
		],
	}),
}));
