/*
 * Offers a man who is to live alone for thirty days a choice of things, of which the title allows
 * four. One name ties a choice together: it finds the picture in `LOOKS`, the caption in `THINGS`
 * and a possible partner in `TOGETHER`, and it goes along to Level4196 with the tap or drag. Eight
 * choices stand on two shelves, the bed is in the man's hands, and the two that come from joining
 * a pair wait hidden. The outcome is shown on a television which starts hidden and holds small
 * scenes of its own, while the presenter speaks the lines.
 */
import type { Picture } from "../../engine";
import { Level4196, THINGS } from "../../game/subLevelCode4/Level4196";
import { combined } from "../kit/combined";
import { breathe, cry, doll, type HeadName, halfOf, handsOn, type Look, phone, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { studio } from "../kit/places";
import {
	at,
	box,
	cutTo,
	dark,
	disc,
	faint,
	hang,
	light,
	line,
	markup,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { softLight } from "../kit/shining";
import { airConditioner, bed, board, television } from "../kit/things";
import { dialogue, level } from "../level";
import { banner } from "../scene/banner";
import { fingersOver } from "../scene/landing";
import { person } from "../scene/people";
import { stage } from "../scene/stage";
import { tell } from "../scene/steps";
import { textButton } from "../scene/textButton";
import { thing } from "../scene/thing";
import { accepts, dragOrTap, taps } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * Some pieces made in here serve twice. `carrier` is placed in the scene and also handed to
 * `fingersOver`, which has to get the same person, and `supplies` is both a choice and part of an
 * ending on the television, so redrawing it changes both.
 */
export default level(Level4196, () => {
	/** Somebody to take along: his photo stands there like everything else on offer. */
	const friend = (head: HeadName, look: Look) =>
		picture(
			`friend ${head}`,
			140,
			150,
			() =>
				box(0, 0, 140, 150, "#a8703f", 8) +
				box(10, 10, 120, 130, "#cfe8f5", 3) +
				cutTo(10, 10, 120, 130, hang(halfOf(`half ${head}`, doll(head, look)), 60, 74, 0.5)),
		);

	// The look of `shejiao`, which comes from joining `shouji` and `wifi`. The phone is drawn at
	// 140 here, but `LOOKS` shrinks the whole by 0.84, to about 118.
	const online = combined(icon("mobile-phone", 140), [icon("wireless", 76), 40, 40]);
	/** A box out of which everything looks that one eats and drinks. */
	const supplies = picture("box of food and drink", 130, 130, () => {
		// The crate's rim and flaps are mixed from this colour too, so another wood needs a change
		// in this place alone.
		const wood = "#d9a066";
		// The order makes the depth: mug and ice cream come first and the crate's front, from y =
		// 66 down, covers their lower ends. The mug starts at 14 with a size of 66, so its last 14
		// units sink into the crate.
		return (
			at(2, 14, markup(icon("beer-mug", 66))) +
			at(58, 0, markup(icon("soft-ice-cream", 72))) +
			box(8, 66, 114, 60, wood, 6) +
			box(8, 66, 114, 12, light(wood, 0.3), 4) +
			shape("M8 78L0 94H22L30 78zM122 78L130 94H108L100 78z", dark(wood, 0.15))
		);
	});

	/** It sends in all directions. */
	const router = picture("router", 170, 130, () =>
		[
			line("M34 84L20 22M136 84L150 22", "#3a4358", 9),
			line("M64 50Q85 32 106 50M50 34Q85 4 120 34", "#5cc8ff", 8),
			disc(85, 64, 7, "#5cc8ff"),
			box(10, 80, 150, 42, "#c9d3e2", 12),
			box(10, 80, 150, 32, "#f4f7fb", 12),
			times(4, (i) => disc(36 + i * 18, 97, 5, i < 3 ? "#48c46a" : "#ffb02e")),
			box(24, 120, 22, 8, "#5a6478", 3),
			box(124, 120, 22, 8, "#5a6478", 3),
		].join(""),
	);

	// Each name given to `choice` needs an entry here and one in `THINGS`; without either,
	// building the scene throws. The height counts as well as the drawing, since the caption and
	// the place on the shelf are worked out from it. Sizes are those before the scaling by 0.68 on
	// the shelves.
	const LOOKS: Readonly<Record<string, Picture>> = {
		chuang: bed({ width: 560, height: 290 }),
		kongtiao: airConditioner({ width: 152 }),
		diannao: icon("laptop", 134),
		shouji: icon("mobile-phone", 102),
		wifi: resized(router, 0.84),
		pj: icon("beer-mug", 110),
		bjl: icon("soft-ice-cream", 114),
		nanyou: resized(friend("man-beard", { top: "green", face: "loving" }), 0.78),
		nvyou: resized(friend("woman-curly-hair", { clothes: "frock", top: "red", face: "shy" }), 0.78),
		shejiao: resized(online, 0.84),
		shiwu: resized(supplies, 0.84),
	};
	/** What stands on the boards stands in it. */
	const cabinet = picture(
		"cabinet",
		750,
		430,
		() =>
			box(0, 40, 750, 390, "#8f5f3c", 10) +
			box(22, 62, 706, 350, "#7a3048", 4) +
			times(7, (i) => box(22 + i * 101, 62, 4, 350, "#662439")) +
			// The boards throw their shade on what is below them.
			[62, 200]
				.map(
					(y) =>
						faint(0.22, box(22, y, 706, 40, "#4a2412")) + faint(0.14, box(22, y + 40, 706, 34, "#4a2412")),
				)
				.join("") +
			faint(0.2, box(22, 62, 30, 350, "#4a2412")) +
			box(-10, 18, 770, 40, "#a8703f", 12) +
			box(0, 0, 750, 24, "#c48d56", 10) +
			// As in every show, there are more lamps than needed.
			[
				...Array.from({ length: 15 }, (_, i) => [25 + i * 50, 39]),
				...Array.from({ length: 14 }, (_, i) => [i % 2 ? 11 : 739, 92 + Math.floor(i / 2) * 50]),
			]
				.map(
					([x = 0, y = 0], i) =>
						faint(0.35, disc(x, y, 15, "#ffe28a")) + disc(x, y, 8, i % 2 ? "#ffe28a" : "#fffbe0"),
				)
				.join(""),
	);
	/** The screen stands on it. */
	const plinth = picture(
		"plinth of the screen",
		300,
		90,
		() => box(0, 0, 300, 90, "#4b4f5c", 8) + box(0, 0, 300, 16, "#717b8b", 6),
	);
	/** The best of all lies in the spotlight. */
	const prize = softLight("spotlight on the bed", 880, 540, "#ffe2a0", 0.75);
	/** The upper sides of the two boards. */
	const SHELVES = [436, 310];
	// The order is the arrangement: the first four go on the board at 436, the others on the one
	// at 310, with x at -225, -75, 75 and 225. So `pj`, at index 5, stands second on the lower
	// board. Adding 0.68 * (height / 2 - 4) puts the foot of a thing 2.72 below the board's line
	// whatever its height, so tall and low things stand level. A ninth name would need a third
	// shelf.
	const PLACES = ["shouji", "nanyou", "diannao", "bjl", "wifi", "pj", "nvyou", "kongtiao"];
	/** What becomes one with what. */
	const TOGETHER: Readonly<Record<string, readonly [other: string, made: string]>> = {
		shouji: ["wifi", "shejiao"],
		wifi: ["shouji", "shejiao"],
		pj: ["bjl", "shiwu"],
		bjl: ["pj", "shiwu"],
	};
	// The box grows with the letters and keeps its width: size 34 gives 230 by 51, size 40 gives
	// 230 by 60.
	const label = (name: string, size: number, color: number) =>
		words("", size, [230, size * 1.5], color, name);
	// Starts hidden on its choice. The label inside is called `place` in every mark, so only the
	// name of the mark itself, such as `wifi mark`, tells them apart.
	const mark = (name: string) =>
		thing(
			`${name} mark`,
			picture({ name: "mark", flat: true }, 52, 52, () => disc(26, 26, 26, "#f0464d")),
		)
			.at(46, 46)
			.holding(label("place", 34, 0xffffff))
			.hidden();
	/** Its name hangs below the shelf on which it stands, unless it is somewhere else. */
	const choice = (name: string, named?: readonly [x: number, y: number]) => {
		// Positions count from the middle of a thing, so half the height leads to its lower edge
		// and 34 more to the caption: a look 110 high gets it at -89. The bed passes its own
		// position instead, which puts the caption on the bed itself.
		const { height } = LOOKS[name];
		// Caption and mark are held by the thing, so they move, turn and shrink with it. On a
		// shelf the caption's 214 become about 146, which just fits the step of 150 between
		// neighbours; a wider box would run into the next one.
		const one = thing(name, LOOKS[name]).holding(
			words(THINGS[name].name.trim(), 40, [214, 50], 0xfff0cf).at(...(named ?? [0, -height / 2 - 34])),
			mark(name),
		);
		// Undefined for a name without a partner, and the check further down relies on that.
		const together = TOGETHER[name];
		// He carries the bed already.
		if (name === "chuang") return taps(one, Level4196, "clickCall", name);
		// From here on a choice can be tapped as well as dragged. The method names are plain
		// strings, so they have to be spelled exactly as Level4196 knows them.
		const loose = dragOrTap(one, name, [tell(Level4196, "DargCall", name)]);
		// Things without a partner are finished here and accept nothing dropped on them.
		if (!together) return loose;
		// `TOGETHER` lists a pair from both sides, so it doesn't matter which is dragged onto
		// which: `wifi` accepts `shouji`, `shouji` accepts `wifi`, and both report `shejiao`. A
		// new pair needs both entries with the same result, or it works in one direction only.
		const [other, made] = together;
		return accepts(loose, other, [tell(Level4196, "TriggerCall", made)]);
	};

	/** He has made up his mind about the largest of them. */
	const carrier = person(
		"ying_zhan",
		"man-curly-hair",
		{ clothes: "tshirt", top: "green" },
		{
			idle: handsOn(posing({ crouch: 58, lean: -5, legL: -24, legR: 24 }, { face: "straining" }), {
				left: [-52, 22],
				right: [232, 62],
			}),
		},
	)
		.at(150, -425)
		.scaled(1.36);

	// The order of the things matters: the man, then the bed, then his fingers, so that they close
	// over its edge, and the cabinet before its boards and goods. The presenter's 17 keeps her in
	// front of the television's 16, so she can comment on what it shows. Its four labels, `name1`
	// to `name4`, lie in two rows, at x = -140 and 140 and y = 268 and 212. `only bed`, `ta` and
	// `chuang2` are hidden inside a hidden parent, so showing one of them takes showing the
	// television as well.
	return {
		row: {
			configId: 4196,
			levelName: "一个人住三十天",
			title: "只能带四样！点一下就选上，\n有的东西要拖到一起才有用",
			time: 120,
			tipType: "E",
		},
		card: { at: [10, 10], width: 740 },
		...stage({
			place: studio({ only: ["lights", "beams"], wall: "#4fb3c4" }),
			things: [
				thing("", prize).at(70, -60).scaled(1.2),
				person(
					"zhuchi",
					"woman-blonde-hair",
					{ clothes: "suit", top: "rosy" },
					{
						// It comes down on her side.
						idle: posing(
							{ handL: [44, 120], handR: [104, 286], lean: 7, head: 8, crouch: 34, legL: -14, legR: 10 },
							{ face: "fearful", thing: icon("microphone", 96), side: "left", watches: "up right" },
						),
						marvels: posing(
							{ handL: [44, 120], handR: [136, 236], lean: 8 },
							{ face: "shocked", thing: icon("microphone", 96), side: "left", watches: "up" },
						),
					},
				)
					.at(-218, -425)
					.scaled(1.04)
					.above(17),
				carrier,
				choice("chuang", [40, -34]).at(60, 128).scaled(1.02).turned(7).inSight(),
				fingersOver(carrier),
				banner("独居三十天", 0, 690),
				thing("", cabinet).at(0, 404).scaled(0.84, 0.72),
				SHELVES.map((y) => thing("", board({ width: 630, height: 14 })).at(0, y - 5)),
				PLACES.map((name, i) =>
					choice(name)
						.at((i % 4) * 150 - 225, SHELVES[Math.floor(i / 4)] + 0.68 * (LOOKS[name].height / 2 - 4))
						.scaled(0.68),
				),
				choice("shejiao").scaled(0.68).hidden(),
				choice("shiwu").scaled(0.68).hidden(),
				taps(textButton("over", "就这四样", 270, "green"), Level4196, "over").at(0, -486),
				thing("dianshi", television({ width: 720, height: 680, on: true }))
					.at(0, 236)
					.scaled(0.96)
					.above(16)
					.holding(
						thing("", plinth).at(0, -385),
						[0, 1, 2, 3].map((i) =>
							label(`name${i + 1}`, 40, 0x4a2c18).at((i % 2) * 280 - 140, 268 - Math.floor(i / 2) * 56),
						),
						thing("only bed", bed({ width: 440, height: 210 }))
							.at(-30, -110)
							.hidden(),
						person(
							"ta",
							"man-curly-hair",
							{ clothes: "tshirt", top: "green" },
							{ idle: breathe(), enjoys: phone({ face: "laughing" }), regrets: cry() },
							{ pj: { holds: icon("beer-mug", 120) }, bjl: { holds: icon("soft-ice-cream", 120) } },
						)
							.at(-30, -210)
							.scaled(0.8)
							.hidden(),
						thing("chuang2", bed({ width: 440, height: 210 }))
							.at(-30, -130)
							.holding(
								thing("", airConditioner({ width: 200 })).at(170, 240),
								thing("", supplies).at(275, -40),
							)
							.hidden(),
					)
					.hidden(),
			],
			bubbles: ["zhuchi"],
		}),
		speech: dialogue(
			{ zhuchi: "woman" },
			["zhuchi", "住三十天，\n只能带\n四样！"],
			["zhuchi", "三十天到了！他怎么不肯出来？"],
			["zhuchi", "“有床有网有吃的，再来三十天！”"],
			["zhuchi", "第二天，他的肚子先投降了。"],
			["zhuchi", "第三天，他开始跟墙聊天了。"],
			["zhuchi", "睡了一夜地板，他的腰先退出了。"],
			["zhuchi", "屋里四十度！他化在床上了。"],
			["zhuchi", "说好一个人住！带人，算犯规。"],
			["zhuchi", "电脑太沉，床上搁不下！"],
			["zhuchi", "这两样凑一块儿，变不出新东西！"],
		),
		hints: [
			"点一下空调，带上不怕热",
			"点一下大床，带上好睡觉",
			"把啤酒拖到冰淇淋上，再点一下补给箱",
			"把wifi拖到手机上，再点一下带上",
		],
	};
});
