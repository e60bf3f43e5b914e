/*
 * Sets up a puzzle about what people say and what they really mean, in a café. A couple appears in
 * both casts in the same clothes: as onlookers they sit in a booth behind a laid table, she
 * smiling over a crushed bouquet, and in the who cast she rages while he sweats. The booth, the
 * table and the bouquet are drawn here, and lineMatch receives them along with the figures and the
 * pictures for the right side.
 */
import { Level7007 } from "../../game/subLevelCode7/lineLevels";
import { hop, posing, rage, sweat, wholePerson } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The bouquet is flattened by a group of its own, because it needs different scales across and
 * down: 190 becomes about 218 wide and 148 high. It hangs at 0,0 inside that group, so it shrinks
 * around its middle, and only then is it tilted and moved into place.
 */
export default level(Level7007, () => {
	/** They sit in one booth, and as far from each other as it allows. */
	const booth = picture("booth for two", 640, 330, () => {
		// The names follow the order of the colours. The deep tone serves as the shell behind the
		// leather, as the seams and as the buttons, so changing it alters all three at once.
		const [leather, deep, shine] = ["#2f6f68", "#1f4f4c", "#4b938a"];
		return (
			box(0, 30, 640, 300, deep, 40) +
			box(10, 34, 620, 290, leather, 34) +
			[90, 205, 320, 435, 550].map((x) => line(`M${x} 62Q${x - 8} 130 ${x} 210`, deep, 6)).join("") +
			[148, 262, 378, 492].map((x) => disc(x, 120, 8, deep) + disc(x - 2, 117, 4, shine)).join("") +
			line("M40 46H600", shine, 9)
		);
	});

	/** Its cloth hangs down to the floor before them. */
	const laidTable = picture("table laid for two", 840, 560, () => {
		// Everything is measured from x, the middle of the stem. For glass(110) the bowl runs from
		// 88 to 132 and the wine from 90 to 130, which leaves a thin wall of glass on both sides.
		// The T in each path mirrors the curve before it, so the left half follows the right one
		// by itself.
		const glass = (x: number) =>
			oval(x, 89, 24, 6, "#d8c3a8") +
			line(`M${x} 50V86M${x - 14} 87H${x + 14}`, "#dcecf2", 6) +
			shape(`M${x - 22} -10H${x + 22}Q${x + 22} 54 ${x} 54T${x - 22} -10z`, "#eaf6fa") +
			shape(`M${x - 20} 16H${x + 20}Q${x + 15} 50 ${x} 50T${x - 20} 16z`, "#b5304a");
		// The cloth and its folds come first, then the table top in two ovals, the darker one 8
		// lower so that it shows as an edge. The glasses come last, since their feet at y 89 stand
		// on the top.
		return (
			shape("M14 80H826L840 560H0z", "#ead9c0") +
			line("M110 116L94 560M276 124L268 560M564 124L572 560M730 116L746 560", "#d0b997", 9) +
			oval(420, 82, 408, 38, "#d9c6ab") +
			oval(420, 74, 408, 38, "#fffaf0") +
			glass(110) +
			glass(330)
		);
	});

	/** She has said that she isn't angry. */
	const crushed = picture({ name: "crushed bouquet", held: grip(0.2, 0.08) }, 220, 220, () =>
		[
			at(110, 96, `<g transform="scale(1.15 .78)">${hang(icon("bouquet", 190), 0, 0)}</g>`, 1, -14),
			[
				[196, 70, -30],
				[24, 168, 60],
				[186, 186, 10],
			]
				.map(([x, y, turn]) => at(x, y, oval(0, 0, 13, 8, "#f06a86"), 1, turn))
				.join(""),
		].join(""),
	);

	// The order of the onlookers is the order in depth: booth, the two people, the anger mark, and
	// the table last, so that its cloth hides their legs. He watches to the right and she to the
	// left, which fits only while he stands at -180 and she at 170. Her name in who, lady, is what
	// lastWord refers to.
	return {
		row: {
			configId: 7007,
			levelName: "话里有话",
			title: "嘴上这么说，\n心里是怎么想的？",
			time: 120,
			tipType: "D",
			lists: [],
		},
		...lineMatch(7007, cafe({ only: [] }), {
			plate: "thought",
			onlookers: [
				thing("", booth).at(0, -340),
				person(
					"watcher",
					"man",
					{ clothes: "suit" },
					{
						idle: posing(
							{ handL: [64, 52], handR: [30, 120], lean: 6, head: 6 },
							{ face: "worried", watches: "right" },
						),
						marvels: hop(),
					},
				)
					.at(-180, -790)
					.scaled(1.6),
				person(
					"",
					"woman-red-hair",
					{ clothes: "frock", top: "red" },
					{
						idle: posing(
							{ handL: [14, 88], handR: [14, 106], lean: 4, head: 6 },
							{ face: "happy", watches: "left", thing: crushed, side: "left" },
						),
					},
				)
					.at(170, -790)
					.scaled(1.6),
				thing("", icon("anger-symbol", 90)).at(228, -172),
				thing("", laidTable).anchor(0.5, 1).at(0, -462),
			],
			who: [
				person("", "man", { clothes: "suit", holds: icon("bouquet", 130) }, { idle: sweat })
					.at(-170, -290)
					.scaled(1.2),
				person("lady", "woman-red-hair", { clothes: "frock", top: "red", face: "angry" }, { idle: rage })
					.at(160, -290)
					.scaled(1.2),
			],
			lastWord: ["lady", "我说了！我！没！生！气！", "woman"],
			right: [
				wholePerson("person-in-bed", 60),
				"purse",
				"fork-and-knife",
				"jeans",
				"pencil",
				"joystick",
				"face-with-steam-from-nose",
				"palms-up-together-light",
				"angry-face",
				"money-with-wings",
			],
		}),
	};
});
