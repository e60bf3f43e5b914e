import { Level1014 } from "../../game/subLevelCode1/findSpotLevels";
import {
	doll,
	eat,
	type HeadName,
	inStance,
	laugh,
	type Moment,
	pictureOf,
	posing,
	rage,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import { hang, line, picture, shape } from "../kit/shapes";
import { tent } from "../kit/things";
import { level } from "../level";
import { carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1014, () => {
	/** The path winds up to the summit, and gets narrower on the way. */
	const path = picture("mountain with a path", 750, 640, () =>
		[
			// A crag beside it, for whoever climbs better than they do.
			shape("M20 470L84 300L112 196L136 112L160 104L182 112L204 190L252 320L300 470z", "#a9bac8"),
			shape("M160 104L182 112L204 190L252 320L300 470H200L176 330L190 220z", "#8fa1b5"),
			shape("M136 112L160 104L182 112L194 154L178 140L166 162L150 138L124 156z", "#ffffff"),
			fading(
				[
					[0, "#c3cede"],
					[0.7, "#a9bac8"],
					[1, "#a9c8a4", 0],
				],
				(fill) =>
					shape(
						"M425 26L470 74L500 130L560 190L590 262L660 330L750 470H60L130 380L190 330L226 250L300 190L340 110L386 80z",
						fill,
					),
			),
			fading(
				[
					[0, "#93a3b8"],
					[0.7, "#93a8b8"],
					[1, "#93b89c", 0],
				],
				(fill) =>
					shape(
						"M425 26L470 74L500 130L560 190L590 262L660 330L750 470H520L470 400L500 330L430 260L470 190L420 130z",
						fill,
					),
			),
			shape("M425 26L470 74L492 116L462 104L444 132L424 100L398 124L376 108L352 104L386 80z", "#ffffff"),
			shape("M425 26L470 74L492 116L462 104L444 132L424 100z", "#dfe8f4"),
			line("M780 600L700 590Q560 560 330 540T180 450", "#d9c9a0", 60),
			line("M180 450Q190 400 330 390T520 320", "#d9c9a0", 40),
			line("M520 320Q530 270 440 250T350 190", "#d9c9a0", 26),
			line("M350 190Q350 150 400 130T425 60", "#d9c9a0", 16),
		].join(""),
	);
	const cable = picture("cable", 340, 70, () => line("M4 60Q180 20 336 6", "#5f6f86", 4));
	/** They are on their way up, the smaller the higher they are. */
	const walker = (
		head: HeadName,
		top: "red" | "sky" | "yellow" | "purple" | "orange",
		x: number,
		y: number,
		size: number,
		lean = 5,
	) =>
		put(
			pictureOf(
				`${head} on the way up ${lean}`,
				inStance(doll(head, { top, shadow: false }), {
					back: true,
					legL: -2 * Math.abs(lean) - 6,
					legR: lean > 0 ? 18 : 6,
					handL: lean > 0 ? [84, 120] : [74, 36],
					handR: lean > 0 ? [74, 40] : [96, 190],
					lean,
				}),
				240,
				450,
			),
			x,
			y,
			size,
		);
	/** One of them that holds on to an edge, and looks over it. */
	const peeping = picture("monkey with its paws on an edge", 110, 100, () =>
		[
			hang(icon("monkey-face", 96), 55, 48),
			line("M16 82V92M26 84V94M84 84V94M94 82V92", "#7a4a34", 13),
			line("M16 84V90M26 86V92M84 86V92M94 84V90", "#b07a5a", 7),
		].join(""),
	);

	/** One of them that has put on somebody's clothes. */
	const sly = (
		clothes: "robe" | "frock",
		top: "purple" | "pink",
		hands: Pick<Moment, "handL" | "handR" | "lean" | "head" | "face">,
	) =>
		pictureOf(
			`monkey in a ${clothes}`,
			inStance(doll("man", { animal: "monkey-face", clothes, top, shoes: "none", shadow: false }), hands, 1),
			520,
		);

	return {
		row: {
			configId: 1014,
			levelName: "排队上山",
			title: "猴子也混上山了！\n找出10只猴子",
			time: 120,
			tipType: "D",
		},
		card: { at: [60, -120], width: 620 },
		scene: findScene({
			place: mountain({ without: ["tent"] }),
			// Where the others are.
			afterwards: {
				who: [
					person("", "old-man", { clothes: "jacket", top: "red" }, { idle: laugh() }).at(250, -200),
					person("woman-red-hair", "woman-red-hair", { top: "teal" }, { idle: rage() })
						.at(-160, -290)
						.scaled(1.15),
					thing("", icon("basket", 190)).at(-170, -430),
					thing("", icon("banana", 90)).at(-262, -478),
					thing("", icon("banana", 90)).at(-82, -480).turned(-30),
					...[50, 180, 300].map((x, i) =>
						animal("", "monkey-face", { size: 260 }, { idle: eat({ thing: icon("banana", 90) }) }).at(
							x,
							-420 - (i % 2) * 60,
						),
					),
				],
				lastWord: ["woman-red-hair", "难怪我一筐香蕉\n只剩两根了！", "woman"],
			},
			things: [
				thing("path", path).at(0, 130),
				put("triangular-flag", 84, 462, 100),
				hid(1, "monkey", 92, 378, 66),
				thing("", cable).at(220, 476),
				put("mountain-cableway", 250, 430, 120),
				hid(2, peeping, 250, 416, 60),
				// It has found somebody who flies.
				put("eagle", -104, 424, 166),
				hid(3, "monkey", -104, 484, 76),
				put("goat", -222, 379, 84),
				walker("man", "sky", 26, 350, 26),
				walker("woman", "purple", 0, 278, 32, 12),
				walker("man-curly-hair", "orange", 66, 224, 36, -10),
				walker("woman-red-hair", "yellow", 138, 172, 42),
				walker("man-bald", "red", 70, 106, 48, -12),
				hid(4, "monkey", -186, 92, 76),
				walker("woman-blonde-hair", "sky", -90, 90, 52),
				inDepth(
					carrying(
						folk(
							"woman-red-hair",
							304,
							-150,
							{ top: "teal" },
							posing(
								{ handL: [66, 168], handR: [66, 168], lean: 5 },
								{ watches: "down left", face: "shocked" },
							),
							rage(),
						),
						{ head: hid(8, "monkey", 0, 0, 80) },
					),
					hid(
						6,
						sly("frock", "pink", { handL: [96, 214], handR: [70, 40], lean: 4, face: "happy" }),
						-276,
						-70,
						290,
					),
					[
						folk(
							"man-bald",
							134,
							-470,
							{ build: "fat", top: "yellow" },
							posing(
								{ handL: [70, 40], handR: [92, 200], lean: -9, head: -5 },
								{ watches: "left", face: "shocked" },
							),
						).scaled(1.32),
						// It won't let go of him.
						hid(
							5,
							sly("robe", "purple", {
								handL: [-70, 196],
								handR: [168, 120],
								lean: -9,
								head: -6,
								face: "loving",
							}),
							-146,
							-234,
							600,
						),
					],
					[
						thing("tent", tent({ width: 200, height: 130, color: "#5fb84a" })).at(290, -450),
						hid(7, peeping, 290, -476, 66),
					],
					[
						put("banana", -310, -450, 80),
						put("banana", -270, -444, 80, 40),
						put("basket", -280, -490, 150),
						hid(9, peeping, -280, -456, 80),
					],
					[put("rock", 60, -500, 120), hid(10, peeping, 54, -442, 80)],
				),
				foreground("backpack", "mushroom", "compass", "hedgehog", "hiking-boot"),
			],
		}),
	};
});
