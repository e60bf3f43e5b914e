/*
 * Builds a search puzzle in a single picture of a farm, where twelve luxuries of the pigs are to
 * be found. What counts as a find is wrapped in sought, while put and thing add scenery that
 * doesn't count. Groups settle what covers what: inDepth takes the pool, the piano and the bath
 * with their pigs, wearer and carrying tie finds to a body or a hand, and under stacks a find on
 * its support. The pigs at the piano and in the bath are made beforehand because they are named
 * twice, once to be drawn and once as part of their find.
 */
import { Level5030 } from "../../game/subLevelCode5/clickFindLevels";
import { posing } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { cucumberSlice, fence, house, sofa, table } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { clickScene, refined, sought, under } from "../scene/clickScene";
import { beast, carrying, inDepth, nearest, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5030, () => {
	// The mask is measured from this slice, so another size needs no new numbers. With middles at
	// 0.5 and 1.6 widths the slices cover 0 to 1 and 1.1 to 2.1, which leaves a gap of a tenth and
	// explains the total of 2.1.
	const slice = cucumberSlice();
	/** One on each eye. */
	const mask = drawing("cucumber mask", 2.1 * slice.width, slice.height, () =>
		[0.5, 1.6].map((across) => hang(slice, across * slice.width, slice.height / 2)).join(""),
	);

	/** The way from the barn to the guests, and grass beside it. */
	const meadow = picture("meadow with a path", 750, 900, () =>
		[
			shape(
				"M120 40Q190 60 210 130T420 300T560 520T420 900H640Q700 640 640 480T470 260T262 120T170 30z",
				"#d8c68a",
			),
			shape(
				"M128 40Q200 60 222 130T432 300T574 520T440 900H620Q682 640 624 480T458 262T250 122T164 32z",
				"#eadba6",
			),
			times(34, (i) => {
				// Multiplying by a large step and taking the remainder scatters the tufts, yet
				// gives the same meadow on each drawing. For i = 4, 788 % 710 = 78 puts x at 98,
				// and y is 60 + 452 = 512. The remainders keep x within 20 to 729 and y within 60
				// to 859, so the blades stay inside 750 by 900.
				const [x, y] = [20 + ((i * 197) % 710), 60 + ((i * 113) % 800)];
				// Starts are absolute and blades relative, so a tuft moves as a whole with x and
				// y.
				return line(
					`M${x} ${y}l-8 -16M${x + 4} ${y}v-22M${x + 8} ${y}l8 -15`,
					i % 2 ? "#7fb04c" : "#8fbe58",
					5,
				);
			}),
			times(12, (i) => {
				// Other steps than for the grass, so that the flowers don't follow the tufts.
				const [x, y] = [50 + ((i * 263) % 650), 90 + ((i * 179) % 760)];
				// The yellow heart has to come after the white disc, which would cover it.
				return disc(x, y, 7, "#fffdf2") + disc(x, y, 3, "#f2b632");
			}),
		].join(""),
	);

	/** A pig under three balloons. */
	const flying = picture("flying pig", 150, 190, () =>
		[
			line("M34 60L76 140M76 50V140M116 60L76 140", "#ffffff", 3),
			hang(icon("balloon", 84), 34, 46),
			hang(icon("balloon", 84), 116, 46),
			hang(icon("balloon", 90), 76, 40),
			at(26, 96, markup(icon("pig", 100))),
		].join(""),
	);

	/** A pig in its pool. */
	const pool = picture("pool", 240, 130, () =>
		[
			oval(120, 84, 120, 46, "#f3ead8"),
			oval(120, 80, 104, 36, "#5cc3ea"),
			hang(icon("pig-face", 96), 120, 50),
			oval(120, 98, 74, 18, "#7bd2f2"),
		].join(""),
	);

	/** A toothbrush that looks to the right, where the pig's mouth is. */
	const brush = otherWay(icon("toothbrush", 80));

	/** Low enough for a pig, on legs of its own. */
	const piano = picture(
		"piano for a pig",
		130,
		96,
		() =>
			line("M30 50L22 92M100 50L108 92", "#5b3a2a", 11) +
			box(4, 8, 122, 50, "#3a2f3c", 8) +
			box(4, 8, 122, 12, "#5c4b60", 6) +
			times(9, (i) => box(11 + i * 12, 26, 11, 26, "#fffaf0", 2)) +
			times(8, (i) => (i % 4 === 2 ? "" : box(19 + i * 12, 26, 7, 15, "#2b2230", 2))),
	);

	// Whoever presses one of them means what it enjoys.
	const bather = thing("bather", icon("pig-face", 92)).at(-306, 250);
	// Stands at the same -94 across as the piano and is listed before it, so the keys hide the
	// lower part of the pig. Move both together.
	const pianist = beast("pig-face", -94, 132, 100, posing({ handL: [40, 94], handR: [40, 94] }));

	// The face is set in the pose, as the entry for this guest gives clothes and build but no
	// face.
	const lounges = posing({ handL: [40, 60], handR: [150, 96], head: 4 }, { face: "happy", carries: true });
	/** He reaches up to its teeth. */
	const brushes = posing(
		{ handL: [70, 42], handR: [126, 196], lean: -8 },
		{ face: "puffing", watches: "right", carries: true },
	);

	// The title asks for twelve, which is the number of sought entries. The ring for the sofa is
	// moved to 316, -96, which is 200 to the right of its middle and 100 above it, clear of the
	// pig that sits there.
	return {
		row: {
			configId: 5030,
			levelName: "良心猪场",
			title: "老板说他的猪天天享福！找出12样猪的享受",
			time: 120,
			tipType: "D",
		},
		card: { at: [-10, -10], width: 740 },
		...clickScene(Level5030, {
			lastWord: ["farmer", "老板，还招猪吗？", "man"],
			marker: true,
			place: farm({ time: "day", only: [] }),
			things: [
				hillside("#a5cf6a", [236]),
				thing("", meadow).at(0, -281).scaled(1, 1.1),
				sought("飞天猪", flying, -20, 410, 170),
				put("dove", 150, 400, 60),
				put(house({ style: "farm", width: 250, height: 270 }), -240, 296, 230),
				under(put("hut", -104, 262, 140), sought("猪的别墅", "house-with-garden", -78, 296, 150)),
				put("deciduous-tree", 310, 270, 150),
				put("evergreen-tree", 210, 262, 90),
				put(fence({ style: "rail", width: 500, height: 80 }), 124, 184, 500),
				inDepth(
					sought("游泳池", pool, 290, 170, 170),
					[pianist, refined(sought("猪的钢琴", piano, -94, 146, 148), { also: pianist })],
					[bather, refined(sought("猪的浴缸", "bathtub", -286, 196, 130), { also: bather })],
				),
				// The guest of honour has its teeth brushed.
				refined(sought("猪的沙发", sofa({ width: 360, height: 210 }), 116, -196, 600), {
					// The pig sits on its middle.
					rung: { x: 316, y: -96, size: 120 },
				}),
				wearer(
					onlooker(
						"pig",
						"man-bald",
						{ clothes: "tshirt", top: "rosy", animal: "pig-face", build: "fat", pose: "sits" },
						lounges,
					)
						.at(124, -420)
						.scaled(1.34),
					sought("猪的王冠", "crown", 124, 164, 156),
					sought("猪的面膜", mask, 116, 18, 170),
				),
				// High enough that no strip hides what it sits on.
				under(
					put("goose", -62, -306, 156),
					sought("猪的领结", flat(icon("ribbon", 100)), -72, -350, 96),
					put("worm", -158, -346, 58),
				),
				carrying(
					onlooker("farmer", "man-farmer", { clothes: "overalls", top: "green" }, brushes)
						.at(-250, -436)
						.scaled(1.1),
					{ right: sought("猪的牙刷", brush, 134, 186, 170, -42) },
				),
				thing("", table({ width: 210, height: 110 })).at(282, -410),
				under(put("wrapped-gift", 238, -306, 116), sought("猪的蛋糕", "birthday-cake", 238, -320, 84)),
				sought("猪的小说", "open-book", 330, -326, 92),
				nearest("basket", "bucket"),
			],
		}),
	};
});
