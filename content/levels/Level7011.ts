import type { Picture } from "../../engine";
import { Level7011 } from "../../game/subLevelCode7/lineLevels";
import { byHandle } from "../kit/byHandle";
import { cheer, cry, portrait, posing, talk } from "../kit/figures";
import { framed } from "../kit/framed";
import { icon } from "../kit/icons";
import { schoolYard, study } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, resized, shape } from "../kit/shapes";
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

/** He has gone through all of it. */
const album = picture("album and photographs on the floor", 860, 340, () => {
	const loose = (x: number, y: number, turn: number, of: Picture) =>
		// It lies flat on the floor, and is seen from before it.
		`<g transform="translate(${x} ${y})scale(1 .5)">${at(
			0,
			0,
			faint(0.3, box(-31, -15, 66, 46, "#3a1c10", 3)) +
				box(-33, -23, 66, 46, "#fffaf0", 3) +
				box(-28, -18, 56, 36, "#bfe3f2", 2) +
				hang(of, 0, 0),
			2.1,
			turn,
		)}</g>`;
	const open = [
		faint(0.3, oval(130, 82, 128, 12, "#3a1c10")),
		shape("M10 30L124 44L236 30L256 76L130 90L0 76z", "#8a4a3a"),
		shape("M20 26Q76 22 126 40Q180 22 228 26L246 70Q180 66 128 82Q70 66 12 70z", "#fff3dc"),
		line("M126 42L128 80", "#d9bf98", 4),
		...[44, 150].map((x) => box(x, 36, 56, 26, "#bfe3f2", 2) + hang(icon("baby", 26), x + 28, 49)),
	].join("");
	return (
		loose(170, 96, -24, portrait("boy", 32)) +
		loose(238, 168, 16, icon("baby", 28)) +
		loose(700, 84, 20, icon("baby", 28)) +
		loose(640, 160, -14, portrait("boy", 32)) +
		at(452, 262, open, 0.86)
	);
});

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
					{ x: -76, handL: [-40, 96], handR: [96, 150], lean: -6, head: -14 },
					{ face: "tearful", watches: "down right" },
				),
				marvels: cheer(),
			},
		),
		seat: album,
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
