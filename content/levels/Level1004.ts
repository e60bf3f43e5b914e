/*
 * Builds a fruit shop in which ten worms are to be found. Local helpers join markup strings into
 * pictures, and the returned object pairs the level's table row with a scene that sets those
 * pictures among stock icons. The scene has two halves: things holds what is searched, and
 * afterwards holds a second group of figures with a closing line. Whatever counts as a find passes
 * through hid with its own number, and those numbers have to agree with the count in the title.
 */
import { Level1004 } from "../../game/subLevelCode1/findSpotLevels";
import { animalEye } from "../kit/animalEye";
import { byHandle } from "../kit/byHandle";
import { eat, hop, laugh, posing, rage, shock } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { shop } from "../kit/places";
import { disc, faint, hang, line, mirrored, oval, picture, shape } from "../kit/shapes";
import { board, counter, signboard, television } from "../kit/things";
import { level } from "../level";
import { beast, carrying, filled, folk, foreground, inDepth, laid, stocked } from "../scene/crowd";
import { before, findScene, hid, later, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { thing, unseen } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The ten finds come from three sources: gnawing draws five of them (lemon, melon, red apple,
 * peach and mango), the plain bug icon serves for four, and big is the last. The numbers 1 to 10
 * are used once each, but don't follow the order of the list: the left shelf holds 3, 1 and 4. To
 * add or drop a worm, change the numbers and the title together.
 */
export default level(Level1004, () => {
	/** It has eaten its way out of a fruit, and looks round. */
	const gnawing = (fruit: IconName, mirror = false) =>
		picture(`caterpillar in ${fruit}`, 120, 120, () => {
			// The rim is what the second disc leaves uncovered. It is 2 smaller in radius and
			// shifted by -1 and -2, so the rim is uneven, like shade from below. For the head,
			// radius 17 at y 54, both discs reach up to 37, but the dark one goes down to 71 and
			// the light one only to 67.
			const ring = (x: number, y: number, size: number, color: string) =>
				disc(x, y, size, "#2c7a45") + disc(x - 1, y - 2, size - 2, color);
			// The nearer to its head, the further it is out, and the larger.
			const body =
				oval(56, 78, 21, 17, "#fff0c4") +
				oval(56, 79, 17, 13, "#3c1c0e") +
				ring(57, 79, 9, "#2f8a4e") +
				ring(65, 74, 11, "#3fa557") +
				ring(76, 68, 12, "#55bf62") +
				line("M86 42Q84 30 76 27M98 42Q102 31 110 30", "#2c7a45", 3) +
				disc(76, 27, 4, "#f2703c") +
				disc(110, 30, 4, "#f2703c") +
				ring(91, 54, 17, "#74d36c") +
				disc(85, 50, 6, "#ffffff") +
				disc(98, 50, 6, "#ffffff") +
				disc(86, 51, 3, "#2b2040") +
				disc(99, 51, 3, "#2b2040") +
				line("M85 61Q92 68 99 61", "#2c5a34", 3);
			// Later markup is painted over earlier, so the fruit has to come first and the worm
			// with its bitten hole after it. Only the body is mirrored, within the picture's width
			// of 120; the fruit keeps its usual side.
			return hang(icon(fruit, 116), 60, 62) + (mirror ? mirrored(120, body) : body);
		});

	/** Below what lies on the counter. */
	const contact = picture("shadow on the counter", 90, 14, () => faint(0.3, oval(45, 7, 44, 6, "#5a3018")));

	/** The largest of all has lived on roses. */
	const big = picture("worm out of a bouquet", 300, 300, () => {
		// The same two discs as in the small worm, with a broader rim to suit a picture of 300:
		// the fill is 4 smaller and moved by -2 and -3. At the head, radius 62 at y 112, that
		// leaves 7 of dark green at the bottom and 1 at the top.
		const ring = (x: number, y: number, size: number, color: string) =>
			disc(x, y, size, "#2c7a45") + disc(x - 2, y - 3, size - 4, color);
		// Painted from tail to head, so that every segment overlaps the one before it. The feelers
		// come before the head because their roots, at 176,62 and 214,56, lie within its radius of
		// 62 and must vanish under it. Eyes, cheeks and mouth follow, since the head would cover
		// them.
		return (
			ring(60, 262, 34, "#2f8a4e") +
			ring(78, 222, 37, "#3fa557") +
			ring(104, 184, 41, "#55bf62") +
			ring(142, 150, 46, "#63c968") +
			line("M176 62Q166 30 144 24M214 56Q216 24 240 16", "#2c7a45", 7) +
			disc(142, 24, 10, "#f2703c") +
			disc(242, 16, 10, "#f2703c") +
			ring(196, 112, 62, "#7fdc74") +
			animalEye(175, 98, 21, { looks: [0.9, -0.2] }) +
			animalEye(224, 92, 23, { looks: [0.9, -0.2] }) +
			oval(160, 126, 10, 7, "#ff9fa8") +
			oval(246, 118, 9, 7, "#ff9fa8") +
			shape("M178 128Q206 142 234 122Q232 156 208 158Q184 156 178 128z", "#7a1a2e") +
			oval(208, 150, 12, 7, "#f2607d")
		);
	});
	/** Its blossoms towards her. */
	const offered = byHandle(icon("bouquet", 170), 0.24, 0.24, 50);

	// Some places are tied together. The set that is off and the unseen one that is on share
	// 288,270 and a width of 146, so move or resize both. The two contact shadows are listed
	// before the strawberry and the peach to lie beneath them. The shop leaves out its own shelves
	// and sign because the level brings others. The first entry of lastWord repeats the name given
	// to one of the people in who, which is how the speaker is told from the rest.
	return {
		row: {
			configId: 1004,
			levelName: "美女水果店",
			title: "水果里有虫！\n一共10条，一条都别放过",
			time: 120,
			tipType: "D",
		},
		scene: findScene({
			place: shop({ without: ["shelves", "fridge", "sign"], seed: 2 }),
			// Some came for something else.
			afterwards: {
				who: [
					...filled(
						-216,
						-165,
						306,
						98,
						["pineapple", "pear", "melon"],
						["banana", "tangerine", "cherries"],
						["grapes", "peach", "mango"],
					),
					...filled(
						110,
						-165,
						306,
						98,
						["watermelon", "lemon", "kiwi-fruit"],
						["strawberry", "pear", "red-apple"],
						["blueberries", "avocado", "peach"],
					),
					person("", "woman", { top: "pink", clothes: "apron", hair: "black" }, { idle: laugh() }).at(
						-30,
						-160,
					),
					person(
						"",
						"man-bald",
						{ top: "green", holds: icon("bouquet", 130), holdsIn: "left", face: "scared" },
						{},
					)
						.at(-180, -310)
						.scaled(1.15),
					person("woman-red-hair", "woman-red-hair", { top: "purple", clothes: "frock" }, { idle: rage() })
						.at(170, -310)
						.scaled(1.15),
					thing("", counter({ width: 460, height: 140 })).at(0, -470),
					thing("", icon("red-apple", 130)).at(-112, -348),
					thing("", icon("red-apple", 130)).at(108, -348),
					animal("", "bug", { size: 120 }, { idle: hop() }).at(0, -404),
				],
				lastWord: ["woman-red-hair", "你是来看水果的？", "woman"],
			},
			things: [
				thing("", signboard({ width: 430, height: 116, style: "plaque" }))
					.at(0, 606)
					.holding(words("美女水果店", 66, [380, 90])),
				stocked(
					-216,
					-165,
					306,
					98,
					["coconut", hid(3, gnawing("lemon")), "grapes"],
					["pineapple", hid(1, gnawing("melon", true)), "strawberry"],
					["banana", hid(4, "bug", 0, 0, 0, 24), before(put("tangerine", 0, 0))],
					[],
				),
				stocked(
					76,
					-165,
					250,
					98,
					["banana", before(put("tangerine", 0, 0)), "kiwi-fruit"],
					["watermelon", hid(2, gnawing("red-apple", true))],
					// She stands before it.
					[],
					[],
				),
				thing("tvset", television({ width: 146 })).at(288, 270),
				put("potted-plant", 320, 422, 78),
				unseen("tv", television({ width: 146, on: true })).at(288, 270),
				// Not under the finger that turns it on.
				later(hid(9, "bug", 320, 334, 62)),
				thing("bracket", board({ width: 166 })).at(288, 146),
				inDepth(
					carrying(
						folk(
							"woman",
							190,
							-330,
							{ top: "pink", clothes: "apron", hair: "black" },
							posing(
								{ handL: [70, 196], handR: [70, 192], lean: -12, head: -8 },
								{ watches: "left", face: "shocked", carries: true },
							),
						).scaled(1.26),
						{ head: put("blossom", 40, -24, 60) },
					),
					laid(
						counter({ width: 560, height: 180 }),
						104,
						-456,
						put(contact, 24, -20, 88),
						put(contact, 132, -20, 92),
						put("strawberry", 24, -15, 76),
						hid(8, gnawing("peach"), 128, -15, 92),
					),
					folk(
						"man-bald",
						-190,
						-478,
						{ top: "green", face: "loving", holds: offered },
						// He holds it out to her, the other hand on his heart.
						posing(
							{ handR: [92, 62], handL: [14, 96], lean: -6, head: -5 },
							{ face: "loving", watches: "right", carries: true },
						),
						shock(),
					).scaled(1.16),
					[hid(7, gnawing("mango"), 302, -494, 92)],
					[
						put("basket", 104, -482, 140),
						put("peach", 134, -450, 66),
						put("tangerine", 96, -454, 62),
						hid(6, "bug", 50, -430, 78),
					],
					[beast("monkey", 206, -528, 120, eat())],
					[hid(10, "bug", 26, -500, 76), put("banana", -32, -502, 84, 40)],
				),
				{ ...hid(5, big, 148, -110, 200), held: true },
				foreground("pineapple", "melon", "watermelon", "coconut", "pineapple"),
			],
		}),
	};
});
