/*
 * Builds a food shop in which twelve green foods hide among everything a doctor would forbid. The
 * shelves are stocked first and then passed through a local step that varies the sizes, so that
 * rows of equal goods look less regular. The finds on the shelves go through the same step, and so
 * keep in line with their neighbours. The finds 1 to 12 are spread over the shelves, the doctor's
 * hand, the cart, the floor and the counter, and their number has to match the title.
 */
import { Level1009 } from "../../game/subLevelCode1/findSpotLevels";
import { ail, change, eat, posing, shock, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { shop } from "../kit/places";
import { box, hang, line, picture } from "../kit/shapes";
import { counter } from "../kit/things";
import { level } from "../level";
import { beast, carrying, filled, folk, inDepth, laid, stocked } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The drumstick hangs at the right end of the board, at 426 of 500, so the words that the scene
 * puts on it are moved 30 to the left to leave it room.
 */
export default level(Level1009, () => {
	/** It hangs over his head, and in his way. */
	const offer = picture(
		"chicken at half price",
		500,
		170,
		() =>
			line("M70 0V52M430 0V52", "#8a6a4a", 6) +
			box(6, 54, 488, 112, "#a92f28", 20) +
			box(0, 46, 500, 112, "#e0463f", 20) +
			line("M22 62H478V142H22z", "#ffd98a", 5) +
			hang(icon("poultry-leg", 130), 426, 96),
	);

	/** In a shop no two things are equally large. */
	const SIZES = [1.16, 0.86, 1.08, 0.94, 0.84, 1.2];
	// Takes the list that stocked returns and gives back a new one of the same length and order.
	// The index runs across all shelves of one call and starts again at 0 for the next, so both
	// racks follow the same pattern of sizes.
	const uneven = (things: ReturnType<typeof stocked>) =>
		things.map((one, i) => {
			// This has to come first: an entry without what has no size to vary, and the check
			// lets the compiler accept size and y below. Such an entry still uses up an index.
			if (!("what" in one)) return one.faded(150);
			// The remainder keeps the index within 0 to 5, so entry 7 gets 0.86 again. The 1
			// satisfies the type checker, and would leave sizes as they are if the list were
			// emptied.
			const times = SIZES[i % SIZES.length] ?? 1;
			// Growing about the middle would push a thing through its shelf, so it is raised as
			// well. At size 100 and factor 1.2 it becomes 120 and rises by 9.2; the point 46 below
			// its old middle stays put, as 9.2 - 0.46 * 120 = -46. A factor below 1 lowers it in
			// the same way.
			return { ...one, size: one.size * times, y: one.y + 0.46 * one.size * (times - 1) };
		});

	// What lies on the counter is placed from the counter's own middle: the bell pepper at -128
	// stands at 194 - 128 = 66 in the scene. The leafy green and the olive are listed before the
	// cart so that they seem to lie in it, as do the broccoli and the cucumber afterwards.
	return {
		row: {
			configId: 1009,
			levelName: "绿色食物",
			title: "医生说多吃绿的：\n找出12种绿色食物",
			time: 120,
			tipType: "D",
		},
		scene: findScene({
			place: shop({ only: [], wall: "#bfe3dc" }),
			// He has eaten up all twelve.
			afterwards: {
				who: [
					// What is left is all that he was forbidden.
					...filled(
						-190,
						-165,
						360,
						104,
						["bread", "cheese-wedge"],
						["pizza", "doughnut"],
						["carrot", "tomato", "potato"],
					),
					...filled(
						190,
						-165,
						360,
						104,
						["birthday-cake"],
						["cupcake", "strawberry"],
						["banana", "peach", "grapes"],
					),
					person(
						"",
						"man",
						{ clothes: "suit", top: "white", wears: icon("stethoscope", 84), holds: icon("clipboard", 100) },
						{ idle: shock },
					)
						.at(-200, -260)
						.scaled(1.1),
					person("man-bald", "man-bald", { build: "fat", top: "orange", skin: "green" }, { idle: ail() })
						.at(100, -320)
						.scaled(1.25),
					thing("", icon("broccoli", 110)).at(-206, -372),
					thing("", icon("cucumber", 110)).at(-140, -378),
					thing("", icon("shopping-cart", 230)).at(-170, -440),
				],
				lastWord: ["man-bald", "医生，我脸都吃绿了……", "man"],
			},
			things: [
				uneven(
					stocked(
						-190,
						-165,
						360,
						82,
						["honey-pot", "hamburger", "hamburger", "pie"],
						["bread", "cheese-wedge", hid(3, "pea-pod"), hid(1, "broccoli")],
						["bread", "pizza", "doughnut", "doughnut"],
						["canned-food", "canned-food", "canned-food", "canned-food"],
					),
				),
				uneven(
					stocked(
						190,
						-165,
						360,
						82,
						["cut-of-meat", "cut-of-meat", hid(6, "avocado"), "shortcake"],
						["birthday-cake", hid(4, "kiwi-fruit"), hid(5, "pear")],
						["cupcake", "cupcake", "strawberry", "strawberry"],
						["canned-food", "canned-food", "canned-food", "canned-food"],
					),
				),
				higher(
					thing("", offer)
						.at(0, 486)
						.scaled(0.76)
						.holding(words("炸鸡半价", 66, [290, 80], 0xffffff).at(-30, -24)),
					126,
				),
				inDepth(
					folk(
						"man-bald",
						172,
						-440,
						{ build: "fat", top: "orange" },
						// It smells better than anything green.
						posing(
							{ handL: [58, 150], handR: [78, 176], lean: -8, head: -8 },
							{ face: "scared", watches: "up left", carries: true },
						),
						change({ look: { skin: "green", holds: icon("leafy-green", 90) }, face: "sick" }),
					).scaled(1.36),
					// He takes it away from him, and has something better.
					carrying(
						folk(
							"man",
							-196,
							-450,
							{
								clothes: "suit",
								top: "white",
								wears: icon("stethoscope", 84),
							},
							posing(
								{ handL: [84, 236], handR: [122, 172], lean: -6, head: -4 },
								{ watches: "right", face: "cross", carries: true },
							),
							talk(),
						).scaled(1.3),
						{ left: put("poultry-leg", 92, 386, 190, 161), right: hid(2, "cucumber", 96, 200, 170, -12) },
					),
					[
						put("popcorn", -272, -414, 80),
						hid(7, "leafy-green", -232, -382, 84),
						hid(12, "olive", -172, -388, 64),
						put("shopping-cart", -230, -450, 190),
					],
					[hid(9, "lime", -122, -496, 62)],
					laid(
						counter({ width: 340, height: 120 }),
						194,
						-536,
						hid(8, "bell-pepper", -128, 0, 74),
						put("jack-o-lantern", -44, 0, 84),
						hid(11, "melon", 44, 0, 78),
						hid(10, "green-apple", 126, 0, 70),
					),
					[beast("rabbit", -30, -530, 130, eat())],
				),
			],
		}),
	};
});
