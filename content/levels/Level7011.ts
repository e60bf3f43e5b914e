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

/** He has gone through all of it: they have slid out of the album, one over the other. */
const album = picture("album and photographs on the floor", 860, 340, () => {
	const loose = (x: number, y: number, turn: number, of: Picture, ground = "#bfe3f2") =>
		// It lies on the floor, and is seen from above.
		`<g transform="translate(${x} ${y})scale(1 .8)">${at(
			0,
			0,
			faint(0.3, box(-50, -50, 108, 116, "#3a1c10", 4)) +
				box(-54, -58, 108, 116, "#fffaf0", 4) +
				box(-46, -50, 92, 88, ground, 3) +
				hang(of, 0, -2),
			1,
			turn,
		)}</g>`;
	const open = [
		faint(0.3, oval(150, 138, 152, 16, "#3a1c10")),
		shape("M22 26L146 40L272 26L300 128L150 142L0 128z", "#8a4a3a"),
		shape("M34 20Q90 14 146 34Q204 14 260 20L286 118Q210 112 150 132Q90 112 14 118z", "#fff3dc"),
		line("M146 36L150 128", "#d9bf98", 5),
		box(46, 40, 76, 62, "#bfe3f2", 3) + hang(portrait("baby", 62), 84, 70),
		box(176, 40, 76, 62, "#e0c9a4", 3),
	].join("");
	return (
		at(30, 60, open, 1.02) +
		loose(262, 78, 14, portrait("boy", 78, { face: "laughing" }), "#ffd9a0") +
		loose(232, 218, -16, portrait("baby", 78, { face: "crying" }), "#f7c6cf") +
		loose(680, 120, 12, portrait("boy", 78, { face: "sobbing" })) +
		loose(630, 240, -10, portrait("child", 78, { face: "toothless" }), "#cfe3b4")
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
					{ face: "tearful", watches: "right" },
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
