/*
 * Builds a fair at dusk where ten dropped ice creams are to be found. All ten use one drawn cone,
 * placed at different sizes and angles, so a change to that picture shows in each of them. The
 * roller coaster is drawn here too, and serves both the searched scene and the one for afterwards.
 * Note that faint is here something a figure does, taken from the figures and not from the shapes.
 */
import { Level1011 } from "../../game/subLevelCode1/findSpotLevels";
import { ail, breathe, cheer, dance, eat, faint, handsOn, posing, sneak } from "../kit/figures";
import { icon } from "../kit/icons";
import { playground } from "../kit/places";
import { at, disc, line, oval, picture, resized, shape } from "../kit/shapes";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Three pictures are shared by the whole scene: the coaster, the cone and the strings. The cone is
 * drawn at 100 by 100, which the scaling afterwards relies on: resized by 110 / 100 it becomes 110
 * wide.
 */
export default level(Level1011, () => {
	/** It comes down from beyond the picture and rolls out over the fair. */
	const coaster = picture("roller coaster", 440, 470, () => {
		// It starts at x 450, beyond the picture's width of 440, so no end of the rails shows on
		// the right, and it runs out at x 0 on the left. Each S mirrors the control point before
		// it: at 280,230 the 330,150 becomes 230,310, which keeps the bend smooth. Moving one
		// point thus bends its neighbour too.
		const track = "M450 60C350 40 330 150 280 230S170 360 100 300S70 170 130 176S190 290 90 352L0 380";
		// The tops of the supports, read off the track by hand; nothing ties them to the curve, so
		// they have to follow when it changes. The last, 30,372, lies on the straight piece from
		// 90,352 to 0,380. Marked const, each entry stays a pair, and x and y are known to be
		// numbers.
		const posts = [
			[436, 62],
			[330, 130],
			[270, 246],
			[196, 322],
			[116, 312],
			[30, 372],
		] as const;
		// Painted from back to front: supports, braces, track, cars. Each support spreads from 8
		// wide at the top to 32 at the foot. The track is the same path twice, 20 wide in dark red
		// and 11 in bright, which leaves an edge of 4.5 on either side. The cars are drawn upright
		// about their own floor and then moved and turned: the first stands at 334,112 turned by
		// -58, the third at 282,216 turned by -64, a little steeper with each step down the slope.
		// They too are set by hand to fit the track.
		return (
			posts
				.map(([x, y]) => line(`M${x - 4} ${y}L${x - 16} 466M${x + 4} ${y}L${x + 16} 466`, "#efe6f7", 7))
				.join("") +
			line("M424 200L346 300M340 200L428 300M330 320L424 420M262 380L330 460", "#efe6f7", 5) +
			line(track, "#8c2f3f", 20) +
			line(track, "#f2575a", 11) +
			[0, 1, 2]
				.map((i) =>
					at(
						334 - i * 26,
						112 + i * 52,
						// They throw up their arms.
						line("M-12 -46L-24 -76M12 -46L24 -76", "#f2b48a", 7) +
							disc(0, -60, 15, "#f8c8a4") +
							shape(
								"M-16 -60Q-16 -80 0 -78T16 -60Q0 -70 -16 -60z",
								["#4a2c18", "#e0a030", "#2b2430"][i] ?? "",
							) +
							disc(0, -52, 4, "#8c2f3f") +
							shape(
								"M-30 -44H30Q38 -20 28 0H-28Q-38 -20 -30 -44z",
								["#ffb53c", "#4fb3e8", "#ffb53c"][i] ?? "",
							) +
							line("M-26 -34H26", "#fff0c2", 6) +
							disc(-16, 2, 8, "#3a3350") +
							disc(16, 2, 8, "#3a3350"),
						1,
						-58 - i * 3,
					),
				)
				.join("")
		);
	});

	/** Strawberry: vanilla would be lost in the sand. */
	const cone = picture(
		"strawberry ice cream",
		100,
		100,
		() =>
			shape("M27 50H73L54 96Q50 100 46 96z", "#c9782f") +
			line("M36 56L57 84M50 54L62 70M64 56L43 84M50 54L38 70", "#9c5620", 3) +
			oval(50, 48, 30, 12, "#e8407f") +
			oval(50, 44, 29, 12, "#ff78ab") +
			oval(51, 30, 21, 10, "#e8407f") +
			oval(51, 27, 20, 10, "#ff94bd") +
			shape("M37 18Q40 6 58 2Q54 8 64 16Q58 24 46 23Q38 22 37 18z", "#ffabcb") +
			line("M32 42Q40 48 50 48M38 26Q44 30 50 30", "#ffd3e3", 4),
	);
	/** What carries the monkey, by its tail. */
	const strings = picture("strings of balloons", 64, 62, () =>
		line("M6 2Q16 42 59 54Q64 28 58 6", "#fff3e0", 3),
	);

	// The strings hang at x 4, midway between the balloons at -22 and 30, with the monkey below at
	// 2, so these four move together. Cones 7 and 9 are listed before the wastebasket and the
	// teddy bear that partly cover them. Cone 6 is placed from the ninja's head and goes where he
	// goes. Afterwards four cones are strewn by index: the heights alternate between -430 and
	// -490, and the angles run 150, 170, 190, 210, so that no two lie alike. The old man is the
	// one who needs a name there, since lastWord refers to it.
	return {
		row: {
			configId: 1011,
			levelName: "游乐园",
			title: "疯玩一天，找出10支\n掉下来的冰淇淋",
			time: 120,
			tipType: "D",
		},
		card: { at: [20, -140], width: 740 },
		scene: findScene({
			place: playground({ only: [], time: "dusk" }),
			// After the ride.
			afterwards: {
				who: [
					// She has forgotten hers.
					person(
						"",
						"girl",
						{ build: "small", top: "pink", clothes: "frock", hair: "black" },
						{ idle: dance() },
					)
						.at(-150, -490)
						.scaled(1.36)
						.above(1),
					thing("", icon("ferris-wheel", 410)).at(-146, 400),
					thing("", coaster).at(246, 380).scaled(0.92),
					person("", "woman-curly-hair", { top: "teal", clothes: "frock", hair: "brown" }, { idle: ail() })
						.at(-190, -200)
						.scaled(1.24),
					person("", "man-curly-hair", { top: "orange" }, { idle: ail() }).at(264, -200).scaled(1.24),
					person("old-man", "old-man", { clothes: "suit", top: "brown" }, { idle: cheer() })
						.at(60, -500)
						.scaled(1.36),
					thing("", resized(cone, 110 / 100))
						.at(-125, 330)
						.turned(160),
					thing("", resized(cone, 110 / 100))
						.at(264, 330)
						.turned(200),
					...[-320, -40, 210, 310].map((x, i) =>
						thing("", resized(cone, 100 / 100))
							.at(x, -430 - (i % 2) * 60)
							.turned(150 + i * 20),
					),
				],
				lastWord: ["old-man", "全甩飞了！再坐十圈！", "oldMan"],
			},
			things: [
				put("ferris-wheel", -205, 200, 380),
				put(coaster, 180, 160, 430),
				hid(1, cone, -83, 246, 64),
				hid(2, cone, 226, 300, 64, 40),
				put("balloon", -22, 452, 84),
				put("balloon", 30, 448, 84),
				put(strings, 4, 406, 64),
				put("monkey", 2, 366, 84),
				put("dove", 100, 440, 56),
				inDepth(
					put("circus-tent", 116, 10, 250),
					hid(3, cone, 114, 154, 70),
					put("carousel-horse", 300, -20, 170),
					hid(4, cone, 350, 28, 64),
					folk("man-juggling", -318, -150, { clothes: "tunic", top: "purple", pattern: "dots" }, dance()),
					hid(5, cone, -262, 122, 66, -20),
					folk(
						"woman-curly-hair",
						-290,
						-262,
						{ top: "teal", clothes: "frock", hair: "brown" },
						ail(),
						faint({ side: "left" }),
					),
					carrying(
						folk(
							"ninja",
							262,
							-170,
							{ top: "black", clothes: "sporty" },
							sneak(),
							breathe({ face: "happy" }),
						),
						{
							head: hid(6, cone, 0, 4, 66),
						},
					),
					[hid(7, cone, -306, -372, 76, 8), put("wastebasket", -306, -440, 120)],
					// It was hers a moment ago.
					folk(
						"girl",
						-118,
						-486,
						{ build: "small", top: "pink", clothes: "frock", hair: "black" },
						handsOn(
							posing({ lean: -4, head: 6, legL: -14, legR: 10 }, { face: "crying", watches: "down right" }),
							{ left: [36, -300], right: [44, -350] },
						),
					).scaled(1.5),
					[beast("dog", 254, -480, 330, eat()), hid(10, cone, 322, -440, 76, 90)],
					{ ...hid(8, cone, 96, -332, 116, -62), held: true },
					[hid(9, cone, -214, -470, 66), put("teddy-bear", -226, -512, 96)],
				),
				foreground("teddy-bear", "popcorn", "soccer-ball", "cup-with-straw", "parrot"),
			],
		}),
	};
});
