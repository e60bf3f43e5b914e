/*
 * Puts together what is seen and said in a level where twelve pairs of meals are chosen between
 * and a woman's figure and clothes follow the choices. The drawings are made first, then hung up
 * in the room or given to somebody to hold. The woman and her mirror image are two separate people
 * whose states share names and clothes, so that both change alike. `doorScene` takes the people
 * and things, `doorPictures` takes the meals, and the returned object joins both with the row and
 * the spoken lines.
 */
import { Mask } from "../../engine";
import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4136, MEALS_4136 } from "../../game/subLevelCode4/Level4136";
import { byHandle } from "../kit/byHandle";
import { breathe, dance, garment, handsOn, posing, rage, sweat, walkOff, wave, wider } from "../kit/figures";
import { flat } from "../kit/flat";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, box, cutTo, disc, hang, line, markup, picture, resized, shape } from "../kit/shapes";
import { drape, mirror, table, windowFrame } from "../kit/things";
import { dialogue, level } from "../level";
import { doorPictures, doorScene } from "../scene/doorScene";
import { person } from "../scene/people";
import { bubble, stage } from "../scene/stage";
import { Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * Inside a drawing, coordinates start at the top left corner and y runs down. On the scene y runs
 * up, so a height can't be carried from one to the other unchanged.
 */
export default level(Level4136, () => {
	// Shared by the curtain and by the small curtains on the label, so that the two match. The
	// torn edge, the dark outlines and the dress have colours of their own and don't follow a
	// change made here.
	const RED = "#f0464d";
	// She carries it in her hand while she wears something else. The states in which she wears the
	// tight frock pass `thing: null`, or she would hold one dress and wear another. It hangs at
	// 95, 88, the middle of 190 by 176.
	const dress = picture("dress for the ball", 190, 176, () =>
		hang(garment({ clothes: "gown", top: "red", trim: "gold" }), 95, 88, 0.65),
	);
	/** Somebody has cut off most of one curtain, and not with a ruler. */
	const halfBare = picture(
		{ name: "window with one curtain", window: "bright", furnishes: true },
		330,
		350,
		() =>
			hang(windowFrame({ width: 230, height: 270 }), 165, 190) +
			at(8, 26, markup(drape({ width: 116, height: 310, color: RED }))) +
			cutTo(206, 26, 116, 70, markup(drape({ width: 116, height: 310, color: RED }))) +
			shape("M206 94V118L222 100L236 126L252 98L270 130L288 102L304 122L322 98V94z", "#d93a42") +
			line("M206 118L222 100L236 126L252 98L270 130L288 102L304 122L322 98", "#a81f2b", 4) +
			line("M4 22H326", "#9c6d45", 14),
	);

	/** What the dress was before, and how it may be washed. */
	const label = picture(
		"label of a curtain",
		120,
		150,
		() =>
			line("M60 22V2", "#a81f2b", 5) +
			box(4, 16, 112, 130, "#d9c9ae", 10) +
			box(8, 20, 104, 122, "#fffaf0", 8) +
			line("M20 34H100", "#9c6d45", 7) +
			shape("M26 36H58Q56 66 30 86H26zM94 36H62Q64 66 90 86H94z", RED) +
			line("M30 102L37 130H83L90 102M31 110Q40 102 48 110T65 110T89 108", "#3f7fc0", 6),
	);

	/** However much she draws it in, her vest looks out at the back, and a button has had enough. */
	const gap = picture(
		"dress that gapes at the back",
		300,
		260,
		() =>
			lit("#fff6e6", (fill) => shape("M104 20Q150 34 196 20Q214 110 150 214Q86 110 104 20z", fill)) +
			line("M126 40Q126 90 146 150M150 44V160M174 40Q174 90 154 150", "#8fc0ea", 10) +
			line("M104 20Q86 110 150 214Q214 110 196 20", "#a81f2b", 9) +
			[
				[94, 66],
				[100, 112],
				[122, 160],
			]
				.map(([x, y]) => disc(x, y, 10, "#ffd45e"))
				.join(""),
	);
	/** What should close the dress: it is laced up from behind. */
	const laces = picture(
		"laces",
		230,
		70,
		() =>
			line("M4 20Q110 8 212 26M4 52Q110 34 214 34", "#a81f2b", 10) +
			line("M4 19Q110 7 212 25M4 51Q110 33 214 33", "#ffd45e", 6),
	);
	/** A foot against the carpet, and it is still half a hand too narrow. */
	const helper = () =>
		person(
			"gou",
			"man",
			{ animal: "dog-face", build: "small" },
			{
				idle: handsOn(
					posing(
						{ lean: -13, head: -4, crouch: 14, legL: -26, legR: 8 },
						{ face: "straining", carries: true },
					),
					{ left: [176, -222], right: [192, -236] },
				),
				goes: walkOff({ length: 1 }),
			},
		)
			.at(262, -440)
			.scaled(1.12);

	/** It has shot off. */
	const button = picture(
		"flying button",
		130,
		90,
		() =>
			line("M6 84L48 58M20 52L52 42M34 90L62 68", "#ffffff", 7) +
			disc(86, 36, 33, "#c98a1e") +
			disc(86, 34, 30, "#ffd45e") +
			disc(86, 34, 21, "#f2b632") +
			disc(78, 34, 5, "#7a4a10") +
			disc(94, 34, 5, "#7a4a10"),
	);

	/** What she sees behind her. */
	/** It has hung there since she bought the dress. */
	const invitation = picture(
		{ name: "invitation", furnishes: true },
		390,
		170,
		() =>
			box(0, 12, 390, 158, "#f3c34f", 14) +
			box(10, 22, 370, 138, "#fff6e4", 8) +
			hang(icon("mirror-ball", 96), 62, 92) +
			hang(icon("musical-notes", 44), 360, 50) +
			disc(195, 16, 11, "#e5484d"),
	);
	// The room as the mirror shows it, at half size behind her reflection. It has the same seed as
	// the place of the stage and differs only in its window; change both seeds together, or the
	// mirror shows another room.
	const room = bedroom({ only: ["window"], seed: 4 });
	// Worn by the woman and by her reflection in the states `idle` and `fat_2`, and by her alone
	// in `alone`. `as const` keeps the exact words as types instead of widening them to plain
	// strings.
	const TIGHT = { clothes: "frock", top: "red", bottom: "red", trim: "gold" } as const;

	// What both figures wear where a state names no look, as in `fat_1`. The reflection takes it
	// as it is, while `eater` adds the dress to hold. The look of `thin_4` therefore names
	// `pattern` and `holds` as undefined, to drop the dots and that dress.
	const DAILY = { clothes: "tunic", top: "pink", pattern: "dots" } as const;
	/** What fits her after every third meal. */
	const LOOKS = {
		thin_1: { top: "orange" },
		thin_2: { clothes: "tshirt", top: "mint" },
		thin_3: { clothes: "sporty", top: "sky" },
	} as const;

	// The amounts given to `wider` tell the story of her weight: 0.06, 0.03, none and -0.06 from
	// `thin_1` to `thin_4`, against 0.2 and 0.32 for the two fat states. A new state that the
	// mirror should show as well needs its twin in `reflection`.
	const eater = () =>
		person(
			"nv",
			"woman-curly-hair",
			{ ...DAILY, holds: byHandle(dress, 0, -0.34) },
			{
				// It was sewn for somebody who has skipped a few meals.
				idle: wider(
					0.05,
					handsOn(
						posing(
							{ lean: 10, head: -4, headUp: 8, crouch: 8, legL: -22, legR: 16 },
							{ face: "straining", carries: true, thing: null, look: TIGHT },
						),
						{ left: [-238, -140], right: [-176, -148] },
					),
				),
				alone: wider(
					0.05,
					posing(
						{
							handL: [30, 112, "behind"],
							handR: [24, 84, "behind"],
							lean: -5,
							head: -6,
							headUp: 9,
							crouch: 6,
						},
						{ face: "straining", carries: true, thing: null, look: TIGHT },
					),
				),
				thin_1: wider(0.06, breathe({ look: LOOKS.thin_1 })),
				thin_2: wider(0.03, wave({ look: LOOKS.thin_2 })),
				// Any taller, and she would hide the meals.
				thin_3: dance({ look: LOOKS.thin_3 }),
				thin_4: wider(
					-0.06,
					posing(
						{ handL: [44, 34], handR: [138, 104], lean: -3, head: -4 },
						{
							watches: "down right",
							thing: byHandle(resized(label, 0.8), -0.3, -0.42),
							side: "right",
							look: { clothes: "gown", top: "red", trim: "gold", pattern: undefined, holds: undefined },
						},
					),
				),
				fat_1: wider(0.2, sweat()),
				// She has tried it on all the same.
				fat_2: wider(0.32, rage({ thing: null, look: TIGHT })),
			},
		).scaled(1.36);

	/** Her back in the mirror, in whatever she wears by then. */
	const reflection = () =>
		person("reflection", "woman-curly-hair", DAILY, {
			idle: posing(
				{ handL: [34, 118], handR: [34, 96], lean: 0, head: -7, crouch: 8 },
				{ back: true, look: TIGHT },
			),
			thin_1: wider(0.06, breathe({ back: true, look: LOOKS.thin_1 })),
			thin_2: breathe({ back: true, look: LOOKS.thin_2 }),
			thin_3: wider(-0.06, breathe({ back: true, look: LOOKS.thin_3 })),
			fat_1: wider(0.2, breathe({ back: true })),
			fat_2: wider(0.32, breathe({ back: true, look: TIGHT })),
		});

	// Several places here depend on each other. The masked opening of 256 by 552 shares its centre
	// with the mirror of 300 by 600, which leaves a rim of 22 at the sides and 24 above and below.
	// The laces, centred at 92, -226, end near 190, -220, which is where the helper's two hands
	// are set. In each pair of meals the wholesome one comes first.
	return {
		row: {
			configId: 4136,
			levelName: "十二顿饭",
			title: "离舞会还有十二顿饭！\n左边还是右边？挑健康的",
			time: 180,
			tipType: "F",
			lists: ["变身改造"],
			isAi: 1,
		},
		card: { at: [0, -90], width: 720, after: 1 },
		...stage({
			place: bedroom({ only: [], seed: 4 }),
			things: doorScene(Level4136, {
				hero: eater(),
				seconds: 5,
				way: "#6fa9ad",
				indoors: true,
				things: [
					thing("", invitation)
						.at(110, 690)
						.turned(-3)
						.with(TallOnly)
						.holding(words("四天后 舞会", 50, [236, 64], 0xc0392b).at(24, -12)),
					thing("", mirror({ width: 300, height: 600 })).at(-228, 150),
					new Thing("")
						.size(256, 552)
						.at(-228, 150)
						.with(Mask)
						.holding(
							thing("", room).scaled(0.5),
							reflection().at(-8, -252).scaled(1.02),
							thing("gap", gap).at(-8, -66).scaled(0.7),
						),
					thing("button", button).at(-40, 240),
					thing("", halfBare).at(240, 232),
					// Somebody has sewn here until late.
					thing("", table({ width: 280, height: 170 })).at(262, -85),
					thing("", icon("thread", 100)).at(300, 46),
					thing("", flat(icon("scissors", 96))).at(196, 14),
					helper(),
					thing("laces", laces).at(92, -226),
				],
			}),
			bubbles: [bubble("nv", 150, 150)],
		}),
		pictures: doorPictures("Img/food", MEALS_4136, [
			[icon("broccoli"), icon("hamburger")],
			[icon("red-apple"), icon("doughnut")],
			[icon("carrot"), icon("french-fries")],
			[icon("green-salad"), icon("pizza")],
			[icon("glass-of-milk"), icon("bubble-tea")],
			[icon("fish"), icon("hot-dog")],
			[icon("pear"), icon("cupcake")],
			[icon("shrimp"), icon("fried-shrimp")],
			[icon("cucumber"), icon("honey-pot")],
			[icon("tomato"), icon("soft-ice-cream")],
			[icon("egg"), icon("bacon")],
			[icon("ear-of-corn"), icon("birthday-cake")],
		]),
		speech: dialogue(
			{ nv: "woman" },
			["nv", "礼服拉不上！\n帮我挑健康的！"],
			["nv", "“嘣！”扣子飞了，隔壁的锣响了……"],
			["nv", "拉上啦！咦，标签上写着：“窗帘，可机洗”。"],
		),
	};
});
