/*
 * Sets up a puzzle in which childhood pictures have to be joined to what they grew into, in a
 * study. Among the onlookers a bald man hugs a photograph of a baby, behind a table strewn with
 * more prints and crumpled tissues. In the who cast a boy in the same yellow stands before a
 * framed school yard and asks him where the hair has gone. The man is built before the scene is
 * put together, because his fingers are taken from him and laid over the photograph separately.
 */
import { Level7011 } from "../../game/subLevelCode7/lineLevels";
import { cry, type HeadName, handsOn, portrait, posing, talk } from "../kit/figures";
import { framed } from "../kit/framed";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { schoolYard, study } from "../kit/places";
import { at, box, disc, hang, line, picture, shape } from "../kit/shapes";
import { toned } from "../kit/toned";
import { level } from "../level";
import { fingersOver } from "../scene/landing";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Prints and tissues are drawn around 0,0, so that they turn around their own middle before the
 * album moves them into place.
 */
export default level(Level7011, () => {
	// The tail begins at 24,32, inside the round body, and is painted first, so that no seam shows
	// where they meet.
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
	const photo = picture("photograph", 280, 300, () =>
		[
			box(0, 0, 280, 300, "#a8794f", 12),
			box(11, 11, 258, 278, "#fff8e8", 6),
			box(25, 25, 230, 250, "#ffd98a", 5),
			hang(portrait("baby", 220, { face: "toothless" }), 140, 152),
		].join(""),
	);
	/** He has it in both arms, whatever he feels. */
	const embraces = (face: "crying" | "happy") =>
		handsOn(posing({ lean: -7, head: -12 }, { face, watches: "right", carries: true }), {
			left: [64, -420],
			right: [76, -320],
		});
	// Crying or happy, he keeps the same grip, since both poses come from embraces and differ only
	// in the face. Its two points, 64,-420 and 76,-320, lie near the left edge of the photograph,
	// which is 280 wide around x 206. If the photograph moves, they have to move with it.
	const owner = () =>
		person(
			"watcher",
			"man-bald",
			{ clothes: "shirt", top: "yellow" },
			{ idle: embraces("crying"), marvels: embraces("happy") },
		)
			.at(-178, -800)
			.scaled(1.7);
	/** A photograph that lies on the table. */
	const print = (head: HeadName, color: string, turn: number) =>
		at(
			0,
			0,
			box(-52, -62, 104, 124, "#fff8e8", 5) +
				box(-43, -53, 86, 90, color, 3) +
				hang(portrait(head, 78), 0, -8),
			1,
			turn,
		);
	// The creases share two inner points, -12,2 and 14,-4, and run from there to corners of the
	// outline; a corner that moves has to be moved in both paths.
	const tissue =
		shape("M-40 14L-34 -10L-16 -14L-8 -30L8 -20L26 -27L34 -8L46 2L36 18L12 24L-14 20L-32 26z", "#ffffff") +
		line("M-34 -10L-12 2L-14 20M-16 -14L-12 2L14 -4L8 -20M14 -4L12 24M14 -4L34 -8M14 -4L36 18", "#b7c3d6", 3);
	/** He has gone through all of them. */
	const album = picture("table with photographs", 1100, 460, () =>
		[
			fading(
				[
					[0, "#e8b27a"],
					[1, "#b97444"],
				],
				(fill) => box(0, 0, 1100, 460, fill),
			),
			box(0, 0, 1100, 10, "#f3cc9a"),
			at(390, 112, print("baby", "#a9dbe8", -16), 1),
			at(716, 104, print("baby", "#ffc0cb", 14), 1),
			at(560, 128, tissue, 1.1),
			at(628, 160, tissue, 0.8, 30),
			at(476, 170, tissue, 0.8, -20),
		].join(""),
	);

	// The beans icon, tinted yellow and kept at 60, is the seventh picture on the right.
	const yellowBeans = toned(icon("beans", 60), "#f6c544", 0.8);

	// Kept in a constant because the scene needs the same figure twice, once as himself and once
	// for his fingers. A second call of owner would build another man.
	const him = owner();
	// The photograph has to stand between him and his fingers in the list: it covers his body, and
	// the fingers then close over its edge.
	return {
		row: {
			configId: 7011,
			levelName: "小时候的它",
			title: "小时候的照片混了！\n谁是谁，连一连",
			time: 120,
			tipType: "D",
			lists: [],
		},
		...lineMatch(7011, study(), {
			plate: "photo",
			onlookers: [
				him,
				thing("", photo).at(206, -334).turned(-5),
				...fingersOver(him),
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
	};
});
