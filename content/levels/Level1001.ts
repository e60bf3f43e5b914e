import { Level1001 } from "../../game/subLevelCode1/findSpotLevels";
import { brim } from "../kit/brim";
import { change, doll, greet, inStance, pictureOf, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { rope } from "../kit/things";
import { otherWay } from "../kit/turned";
import { written } from "../kit/written";
import { level } from "../level";
import { carrying, folk, foreground, inDepth, wearer } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { flock } from "../scene/flock";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1001, () => {
	/** What dances wears an apron of red silk, with white fur all round. */
	const apron = picture("apron of a dancing lion", 260, 330, () => {
		const edge = times(17, (i) => {
			const turn = (i * Math.PI) / 16;
			return disc(130 + 74 * Math.cos(turn), 200 + 84 * Math.sin(turn) ** 0.8, 17, "#fff8ec");
		});
		return (
			edge +
			[0, 1, 2, 3]
				.map(
					(i) =>
						disc(98 - i * 14, 108 + i * 26, 17, "#fff8ec") + disc(162 + i * 14, 108 + i * 26, 17, "#fff8ec"),
				)
				.join("") +
			shape("M96 84H164Q170 150 202 186V200Q200 278 130 282Q60 278 58 200V186Q90 150 96 84z", "#e03434") +
			line("M108 96Q104 156 72 194Q74 262 130 266Q186 262 188 194Q156 156 152 96", "#ffd257", 6) +
			disc(130, 184, 40, "#ffd257") +
			written("福", 130, 184, 56, "#c42a2a")
		);
	});

	/** They sit there with their noses to the right. */
	const mouse = otherWay(icon("mouse", 70));

	/** It has its chin and both paws on the edge of the drum. */
	const peeps = picture(
		"mouse over an edge",
		84,
		76,
		() =>
			hang(icon("mouse-face", 76), 42, 36) +
			[14, 70]
				.map((x) => oval(x, 66, 11, 8, "#c9a392") + line(`M${x - 4} 66v6M${x + 3} 66v6`, "#8f6b5c", 2))
				.join(""),
	);

	/** It runs on its hind legs, and has seen who is behind it. */
	const runner = pictureOf(
		"mouse on the run",
		inStance(
			doll("man", {
				animal: "mouse-face",
				build: "small",
				clothes: "fur",
				top: "#c9becc",
				trim: "#efe6f0",
				shoes: "none",
				shadow: false,
			}),
			{
				face: "shocked",
				handL: [110, 190],
				handR: [96, 200],
				lean: 12,
				head: 6,
				legL: -34,
				legR: 30,
			},
			1,
			1,
		),
		300,
		370,
	);

	return {
		row: {
			configId: 1001,
			levelName: "舞狮大会",
			title: "狮子采青，老鼠偷看\n找出10只老鼠",
			time: 120,
			tipType: "D",
		},
		card: { at: [-10, 50], width: 660 },
		scene: findScene({
			place: oldStreet(),
			// The mask is off.
			afterwards: {
				who: [
					person("", "woman-blonde-hair", { top: "mint", clothes: "frock" }, { idle: shock }).at(-264, -190),
					person("", "old-man", { top: "purple", clothes: "tunic" }, { idle: shock }).at(282, -190),
					person(
						"lion",
						"man",
						{ animal: "cat-face", clothes: "tunic", top: "red", skin: "orange" },
						{ idle: greet() },
					)
						.at(-16, -310)
						.scaled(1.15),
					thing("mask", icon("lion", 180)).at(292, -306).turned(-24),
					...flock("mouse", 10, { x: -70 }),
				],
				lastWord: ["lion", "不装了，我是猫！", "monster"],
			},
			things: [
				put("cat", -262, 364, 90),
				hid(1, "mouse", -196, 356, 76),
				hid(3, mouse, 250, 354, 76),
				thing("string", rope({ width: 12, height: 146, knots: false })).at(-6, 394),
				put("leafy-green", 0, 306, 140),
				hid(2, mouse, 30, 386, 72),
				put("red-envelope", 4, 270, 54, 12),
				inDepth(
					folk(
						"woman-blonde-hair",
						-284,
						-140,
						{ top: "mint", clothes: "frock" },
						posing(
							{ handL: [66, 168], handR: [66, 168], lean: 6 },
							{ watches: "down right", face: "shocked" },
						),
					),
					carrying(
						folk(
							"old-man",
							286,
							-150,
							{ top: "purple", clothes: "tunic" },
							posing(
								{ handL: [120, 150], handR: [72, 42], lean: 4 },
								{ watches: "left", face: "laughing", carries: true },
							),
						),
						{
							head: hid(5, "mouse", 2, -4, 76),
						},
					),
					// What he is after is no cabbage.
					wearer(
						folk(
							"man",
							70,
							-450,
							{
								animal: "lion",
								clothes: "robe",
								top: "gold",
								bottom: "gold",
								trim: "red",
								shoes: "orange",
								skin: "orange",
								wears: apron,
							},
							posing(
								{ handL: [172, 136], handR: [128, 236], lean: 17, head: -6, legL: -26, legR: 22, crouch: 10 },
								{ watches: "down left", face: "alarmed", carries: true },
							),
							change({ look: { animal: "cat-face" } }),
						).scaled(1.55),
						hid(10, mouse, 0, 212, 80),
					),
					hid(4, runner, -256, -368, 236),
					[put("long-drum", 290, -376, 190), hid(6, peeps, 290, -268, 88)],
					[
						hid(9, mouse, 124, -434, 80),
						put("tangerine", 186, -418, 66),
						put("cheese-wedge", 212, -416, 90),
						hid(8, "mouse", 248, -428, 80),
						put(brim(icon("basket", 170), "#e3bb62"), 192, -460, 170),
					],
					[hid(7, mouse, -60, -486, 84), put("cheese-wedge", -4, -500, 80)],
				),
				foreground("drum", "wrapped-gift", "firecracker", "red-paper-lantern", "tangerine"),
			],
		}),
	};
});
