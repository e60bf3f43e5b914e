/*
 * Describes a café level for pourStage: swapping fruit tiles into rows of three lets pearls fall
 * into a glass of milk tea, where a cat clings to a shelf. This code supplies the pictures, the
 * woman looking on and her three spoken lines, while pourStage provides the play itself. The cat
 * is drawn in two states, a frightened one hung on a shelf piece and a contented one used as the
 * prize. Note that stroke is the drawing kit's line under another name, because line here makes a
 * spoken line.
 */
import { Level9001 } from "../../game/subLevelCode9/ballLevels";
import { animalEye } from "../kit/animalEye";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { cafe } from "../kit/places";
import { at, disc, faint, markup, oval, picture, shape, line as stroke } from "../kit/shapes";
import { level, line } from "../level";
import { person } from "../scene/people";
import { ball } from "../scene/physics";
import { onShelf, pourStage, tally } from "../scene/pour";
import { thing } from "../scene/thing";

/**
 * Both cat pictures measure 400 by 560 and set the face at 96, 172 with size 208. Laid at the same
 * place, the happy face therefore falls exactly on the frightened one. Move or resize it in one
 * picture and it must change in the other too, or the old face shows at the edge.
 */
export default level(Level9001, () => {
	// The lighter disc is 2 smaller in radius and sits 1 higher than the dark one, so the rim is 1
	// thick at the top and 3 at the bottom, which makes the pearl look round.
	const pearl = picture(
		"pearl",
		28,
		28,
		() =>
			disc(14, 14, 14, "#4b2a1c") + disc(14, 13, 12, "#5d3625") + faint(0.6, disc(10, 8.5, 3.4, "#ffffff")),
	);

	/** It clings to the edge, or holds something. */
	const paw = (x: number) =>
		oval(x, 326, 30, 23, "#c97a35") +
		oval(x, 323, 27, 20, "#ffd9a0") +
		stroke(`M${x - 9} 328v11M${x + 9} 328v11`, "#c97a35", 4);

	/** Its face is pressed up under the board; what is in the tea has its colour, and is seen a little aside. */
	const frightened = picture("clinging cat", 400, 560, () => {
		// The same path is stroked twice, first 8 wider in the edge colour and then in the fill,
		// which leaves an outline of 4 on both sides. A width of 30 is drawn at 38 and then at 30.
		const fur = (way: string, width: number, edge = "#cf9560", fill = "#e6ac72") =>
			stroke(way, edge, width + 8) + stroke(way, fill, width);
		// The order builds the cat from back to front: tail, legs, body, arms, a film of tea, then
		// face and paws. Fur below the surface uses the default dull colours, while the short arm
		// pieces above it, from y 350 to 330, get the bright ones. Left and right mirror each
		// other about x 200, as with 163 and 237 for the eyes. The mapped pieces are joined with
		// an empty string because an array added to text would bring commas into the markup.
		return (
			fur("M240 470Q304 512 324 462Q336 424 310 420", 20) +
			fur("M190 474Q150 494 138 530", 30) +
			fur("M236 468Q274 486 266 528", 30) +
			shape("M158 360H262Q290 500 212 502T158 360z", "#cf9560") +
			shape("M164 356H256Q282 496 212 496T164 356z", "#e6ac72") +
			oval(212, 440, 32, 42, "#efcaa0") +
			fur("M168 396Q90 404 70 352M252 396Q322 404 338 352", 32) +
			[68, 332].map((x) => fur(`M${x} 350V330`, 32, "#c97a35", "#f0a04e")).join("") +
			faint(0.8, oval(200, 362, 112, 17, "#f6dcc0")) +
			at(96, 172, markup(icon("cat-face", 208))) +
			[163, 237]
				.map(
					(x) =>
						disc(x, 282, 31, "#c97a35") +
						animalEye(x, 282, 29, { looks: [0, -0.9], iris: "#6f9a2c", open: 1.2 }),
				)
				.join("") +
			oval(200, 342, 16, 18, "#7a1f2b") +
			oval(200, 351, 10, 6, "#f2607d") +
			stroke("M96 366Q200 398 304 366M40 366Q68 378 96 366M304 366Q332 378 360 366", "#fff0dc", 5) +
			paw(66) +
			paw(334)
		);
	});
	/** Saved, and served: it covers the frightened face. */
	const contented = picture(
		"contented cat",
		400,
		560,
		() => at(96, 172, markup(icon("cat-face", 208))) + at(2, 214, markup(icon("bubble-tea", 128))) + paw(66),
	);
	/** What rests on the shelf, and can be pushed off: the cat itself hangs from there. */
	const weight = picture("weight on the shelf", 72, 78, () => "");
	/** The tea laps at the shelf. */
	const ripples = picture(
		"ripples round the shelf",
		400,
		60,
		() =>
			stroke("M14 8Q40 34 110 36H290Q360 34 386 8", "#f6dcc0", 5) +
			faint(0.6, stroke("M70 52Q200 60 330 52", "#f6dcc0", 4)),
	);

	/** It swims: most of it is below the surface. */
	const ice = picture(
		"ice cube in the tea",
		130,
		120,
		() =>
			faint(0.5, shape("M8 30L92 22L122 42V98L40 112L12 96z", "#eef8ff")) +
			faint(0.5, shape("M8 30L92 22L122 42L38 52z", "#ffffff")) +
			stroke("M8 30L92 22L122 42L38 52zM38 52L40 112", "#ffffff", 4) +
			stroke("M56 66L100 60M58 80L80 77", "#ffffff", 5),
	);

	// The weight draws nothing but still has a size of 72 by 78, so it can take up room on the
	// shelf unseen. Of the things onShelf returns, only the one named box7 is given the frightened
	// cat to hold; the others pass through as they are. If that name changed, the cat would be
	// missing without any error. The first two poses of the woman are alike, so she looks just as
	// alarmed in both, and only the third has her laughing with a cup held out.
	return {
		row: {
			configId: 9001,
			levelName: "珍珠奶茶",
			title: "放下珍珠，别挤走猫咪",
			time: 180,
			tipType: "D",
			lists: ["主编推荐"],
			isAi: 1,
		},
		card: { at: [0, -150], width: 560 },
		settings: { vacancy: ball("pearl", pearl) },
		...pourStage({
			props: [
				["bubble-tea", -278, 150],
				["bubble-tea", -155, 170],
				["cookie", -44, 90],
			],
			place: cafe({ only: [], wall: "#c4dfe6", floor: "#a9b8b4" }),
			fluid: "#dfb48a",
			tiles: ["strawberry", "lemon", "grapes", "kiwi-fruit"],
			into: { box: [0, 370] },
			inside: [
				tally(100, -46, -226).scaled(0.7),
				thing("", ripples).at(0, -152),
				...onShelf(weight, thing("prize", contented).above(1)).map((one) =>
					one.name === "box7" ? one.holding(thing("hangs", frightened).inSight()) : one,
				),
				thing("", ice).at(-262, -146).turned(-9),
				thing("", ice).at(284, -136).turned(14).scaled(0.8),
			],
			before: [
				person(
					"nv1",
					"woman",
					{ top: "teal" },
					{
						idle: posing(
							{ handL: [96, 262], handR: [104, 236], lean: 5, head: 9 },
							{ face: "alarmed", watches: "up left" },
						),
						idle2: posing(
							{ handL: [96, 262], handR: [104, 236], lean: 5, head: 9 },
							{ face: "alarmed", watches: "up left" },
						),
						// She holds it out to the cat.
						idle3: posing(
							{ handL: [72, 42], handR: [100, 190], lean: 3, head: 6 },
							{ face: "laughing", thing: icon("bubble-tea", 96), side: "right" },
						),
					},
				)
					.at(228, -905)
					.scaled(1.4),
			],
			bubbles: ["nv1"],
		}),
		speech: [
			line(2, "nv1", "换一换，三个一样的连成线，珍珠就掉下去啦！", "woman"),
			line(3, "nv1", "猫掉进去了！……新品：喵喵奶茶？", "woman"),
			line(4, "nv1", "齐了！猫咪也来一杯？", "woman"),
		],
	};
});
