/*
 * Sets up a puzzle about pet phrases and who repeats them all day, at a market. Among the
 * onlookers a fruit seller holds out a slice of melon to a customer who finds it sour, between
 * crates behind them and a counter in front. In the who cast a car has run into his melons, its
 * driver weeps, and the seller turns the crash into his last word. The stand is drawn here piece
 * by piece, with helpers for what repeats: melons, stripes and crates.
 */
import { Level7010 } from "../../game/subLevelCode7/lineLevels";
import { cheer, cry, portrait, posing, shadowPicture, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { market } from "../kit/places";
import { box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { car } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level7010, () => {
	/** Somebody has tried it. */
	const slice = icon("watermelon", 120);
	// Each stripe bends outwards by its share of the radius, and the shares mirror each other
	// around 0. For melon(92, 60, 46) the share 0.72 starts and ends near x 109 and reaches about
	// 127 halfway down, well inside the edge at 144. On the counter y and r add up to 106 for all
	// three melons, so each sinks 8 behind the top board at y 98; keep that sum when one is
	// resized.
	const melon = (x: number, y: number, r: number) =>
		oval(x, y, r * 1.14, r, "#3f9a4c") +
		[-0.72, -0.26, 0.26, 0.72]
			.map((share) =>
				line(
					`M${x + share * r * 0.5} ${y - r * 0.93}Q${x + share * r * 1.6} ${y} ${x + share * r * 0.5} ${y + r * 0.93}`,
					"#23652f",
					7,
				),
			)
			.join("") +
		line(`M${x} ${y - r}q4 -12 14 -10`, "#7a5a34", 5);
	/** It stands before both of them, with what he has cut open. */
	const counter = picture(
		"counter with fruit",
		820,
		560,
		() =>
			melon(92, 60, 46) +
			melon(180, 68, 38) +
			melon(716, 66, 40) +
			box(0, 98, 820, 24, "#e0a466", 6) +
			box(0, 118, 820, 442, "#b5713f") +
			times(8, (i) => box(12 + i * 102, 130, 92, 420, "#c6834c", 5)),
	);
	/** Its cloth hangs over the whole street corner, and a scale with what somebody else has chosen hangs from it. */
	const awning = picture("awning with a scale", 900, 1400, () => {
		// Five stripes, each 90 wide with a gap of 90 after it: from 0 starts them at 0, 180 and
		// so on to 720, from 1 at 90 to 810. The two calls together fill the width of 900 exactly.
		// The arc at the end of each path gives the cloth its round hem, which hangs 40 lower, to
		// y 600.
		const stripes = (from: number, color: string) =>
			shape(
				times(5, (i) => `M${(i * 2 + from) * 90} 0h90v560a45 40 0 0 1 -90 0z`),
				color,
			);
		// The wide shadow comes before the cloth and shows only beneath the hem. On the scale the
		// dial hides the end of its hook, and the pan is painted after the banana and the apple,
		// so that they lie in it.
		return (
			faint(0.16, box(0, 560, 900, 74, "#4a2a3a")) +
			stripes(0, "#e4574c") +
			stripes(1, "#fff6e6") +
			faint(0.16, box(0, 500, 900, 16, "#5a2030")) +
			line("M450 590V742", "#6d5a52", 6) +
			disc(450, 764, 44, "#c9d2dc") +
			disc(450, 764, 35, "#fffdf6") +
			line("M450 764L470 742", "#e4574c", 6) +
			line("M450 808V826M450 826L380 900M450 826L520 900", "#6d5a52", 5) +
			hang(icon("banana", 96), 424, 872) +
			hang(icon("red-apple", 66), 480, 876) +
			shape("M366 894H534Q524 940 450 940T366 894z", "#aab6c4") +
			box(360, 888, 180, 12, "#d6dee8", 6)
		);
	});

	/** What he sells besides, in heaps behind him. */
	const crates = picture("crates of fruit", 820, 300, () =>
		(
			[
				["tangerine", 0],
				["red-apple", 1],
				["lemon", 2],
				["pear", 3],
			] as const
		)
			.map(([fruit, i]) => {
				// Four crates at 205 each fill the 820 of the picture. The pairs above need their
				// "as const": without it i would be typed as a string or a number, and this
				// product wouldn't compile.
				const x = i * 205;
				// Fruit 0 to 3 makes the back row at y 36, shifted by 12 to sit in the gaps, and 4
				// to 7 the front row at y 62. In the second crate, where x is 205, the first apple
				// hangs at 249,36 and the last at 375,62. The crate is painted afterwards and
				// hides the lower part of the front row.
				return (
					times(8, (n) => hang(icon(fruit, 66), x + 32 + (n % 4) * 46 + (n > 3 ? 0 : 12), n > 3 ? 62 : 36)) +
					box(x + 4, 76, 197, 224, "#a87448", 4) +
					times(4, (n) => box(x + 4, 80 + n * 56, 197, 44, "#cf9a66", 4))
				);
			})
			.join(""),
	);

	/** Not sweet at all. */
	const sour = posing(
		{ handL: [74, 20], handR: [72, 42], lean: -12, head: -8 },
		{ face: "sick", watches: "left" },
	);

	// Crates, awning, customer, seller, counter: the onlookers are listed from back to front. The
	// seller's handR reaches out to 172 on the side where the slice is, towards the customer, so
	// the two can't swap places without new poses. In who the shadow is a thing of its own and has
	// to stay before the car it belongs to.
	return {
		row: {
			configId: 7010,
			levelName: "口头禅",
			title: "这句话，\n谁一天要说八百遍？",
			time: 120,
			tipType: "D",
			lists: [],
		},
		...lineMatch(7010, market({ without: ["stalls", "lights"], freeCorners: true }), {
			plate: "shout",
			onlookers: [
				thing("", crates).at(0, -300),
				higher(thing("", awning).at(8, 300), 140),
				person("", "woman-curly-hair", { clothes: "tshirt", top: "purple" }, { idle: sour })
					.at(182, -714)
					.scaled(1.42),
				person(
					"watcher",
					"man-farmer",
					{ clothes: "apron", top: "green" },
					{
						idle: posing(
							{ handL: [72, 42], handR: [172, 138], lean: -7, head: 4 },
							{ face: "happy", watches: "right", thing: slice, side: "right" },
						),
						marvels: cheer({ thing: icon("watermelon", 110) }),
					},
				)
					.at(-200, -724)
					.scaled(1.55),
				thing("", counter).anchor(0.5, 1).at(0, -405),
			],
			who: [
				person(
					"boss",
					"man-farmer",
					{ clothes: "apron", top: "green", holds: icon("watermelon", 130) },
					{ idle: talk({ face: "happy" }) },
				).at(-215, -210),
				person("", "man-mechanic", { clothes: "shirt", top: "blue" }, { idle: cry }).at(175, -195),
				thing("", shadowPicture).at(135, -462).scaled(2.5),
				thing("", car({ left: true }))
					.at(135, -352)
					.scaled(1.2),
				thing("", icon("collision", 190)).at(-140, -350).turned(8),
				thing("", icon("watermelon", 150)).at(-255, -455),
				thing("", icon("watermelon", 120)).at(-135, -486),
			],
			lastWord: ["boss", "撞开验过了！不甜不要钱！", "man"],
			right: [
				"scissors",
				"tooth",
				"clapper-board",
				"oncoming-bus",
				"heart-with-arrow",
				portrait("old-woman", 60),
				"clipboard",
				"watermelon",
				"television",
				"automobile",
			],
		}),
	};
});
