/*
 * Stages a palace courtyard at dusk, where a lady has to lose her hiccups before a feast. The
 * pictures and the hiccup movement are prepared first, then selectScene receives them together
 * with eight questions of three choices each. The remedies of the first seven questions have
 * hidden doubles on a low table, named tried1 to tried7 in the order of the questions. The eighth
 * breaks the pattern: its remedy is the hand in the maid's thought bubble, not one of the choices.
 */
import { Level8048 } from "../../game/subLevelCode8/Level8048";
import {
	adore,
	ail,
	breathe,
	comeIn,
	cry,
	drink,
	hit,
	jump,
	laugh,
	motion,
	posing,
	shiver,
	shock,
	through,
} from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, resized, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { handBack, table } from "../kit/things";
import { thought } from "../kit/thought";
import { level } from "../level";
import { person, uneasy } from "../scene/people";
import { listening } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

/**
 * The constants build on one another: the hiccup movement takes the thrown flower as her hat, and
 * the figures take the movement. Each has to be declared before the one that reads it.
 */
export default level(Level8048, () => {
	/** What she wears in her hair flies up with every one. */
	const thrown = picture(
		"hibiscus in the air",
		130,
		330,
		() =>
			hang(icon("hibiscus", 118), 65, 62) +
			line("M22 132Q14 146 20 164M65 130V158M108 132Q116 146 110 164", "#fff6dd", 6),
	);
	// Each of the six keyframes spreads this pose first and then adds its own height, squash or
	// head, so her limbs hold still while the body moves. She is 48 up at 0 and 0.3, on the ground
	// and squashed at 0.52 and 0.62, and stretched on the way up at 0.85. The frame at 1 repeats
	// the one at 0, so the movement can start again without a jerk.
	const ALOFT = { handL: [112, 120], handR: [26, 150], legL: -14, legR: 16, lean: 6 } as const;
	/** It never leaves her alone, nor on the ground. */
	const hiccup = motion(
		1.2,
		{},
		through(
			[0, { ...ALOFT, up: 48 }],
			[0.3, { ...ALOFT, up: 48, head: 5 }],
			[0.52, { ...ALOFT, squash: 0.06 }],
			[0.62, { ...ALOFT, squash: 0.04 }],
			[0.85, { ...ALOFT, up: 48, squash: -0.03 }],
			[1, { ...ALOFT, up: 48 }],
		),
		{ face: "stuffed", look: { hat: thrown } },
	);
	/** Her maid is at a loss, and leaves in sight who comes through the gate. */
	const AT_A_LOSS = { handL: [150, 250], handR: [40, 60], lean: 6, head: -4 } as const;
	// Worn by two figures that are the same woman: the tiny one in the distance at scale 0.2 and
	// the hidden one nearby at 0.98. Sharing the look keeps them from drifting apart.
	const EMPRESS = { clothes: "robe", top: "gold", trim: "red" } as const;
	/** An open hand, as it pats. */
	const open = picture(
		"patting hand",
		200,
		130,
		() =>
			at(34, 126, at(0, 0, markup(handBack("#ffc9a3")), 120 / handBack().width), 1, -90) +
			disc(180, 67, 16.5, "#ffc9a3") +
			line("M20 26Q2 64 20 104M38 38Q26 64 38 92", "#f0803c", 9),
	);
	// The remedies stand on this in two rows, so its measures and their places belong together. It
	// is 130 high and centred at y -150, which puts the top at -85 and the shelf, drawn at 74, at
	// -159. The remedies stand at -87 and -161, two units lower, so that they don't seem to float.
	// Moving the shelf means changing the second of these numbers.
	const stand = picture(
		"low table",
		214,
		130,
		() =>
			box(14, 12, 12, 118, "#7a3b2e", 4) +
			box(188, 12, 12, 118, "#7a3b2e", 4) +
			box(8, 74, 198, 10, "#8f4a38", 4) +
			box(0, 0, 214, 16, "#a85a44", 6),
	);

	/** Seen from above, as far as the dishes stand. */
	const tableTop = picture(
		"top of the long table",
		860,
		92,
		() => shape("M46 0H814L860 92H0z", "#e8665c") + shape("M60 10H800L824 60H36z", "#f08a7c"),
	);
	// The lowest oval is a shadow in a darker red of the cloth. The plate grows with its dish, by
	// size / 100: the leg of 130 gets a plate about 177 wide, a dumpling of 84 one of about 114. A
	// dish's lower edge comes 6 below the middle of its plate, so it seems to lie in it.
	const plate = picture(
		"plate on the long table",
		136,
		40,
		() => oval(68, 22, 68, 18, "#c9544d") + oval(68, 18, 66, 17, "#ffffff") + oval(68, 17, 48, 11, "#e6ecf2"),
	);
	/** Everything is ready for the feast, but for her. */
	const lanterns = picture("lanterns for the feast", 1200, 240, () =>
		[
			line("M0 1L220 54Q600 146 980 54L1200 1", "#8a5a38", 6),
			...[120, 262, 404, 546, 668].map((x) =>
				hang(icon("red-paper-lantern", 104), x + 220, 106 + 40 * Math.sin((x / 760) * Math.PI)),
			),
		].join(""),
	);

	/** Through the round gate one sees a golden parasol and a sedan chair come up the hill. */
	const arrival = unlit(
		picture("evening behind the gate", 372, 372, () => {
			// One carrier in outline, centred on x: for 128 the hem runs from 116 to 140 and the
			// shoulders from 119 to 137. The colour is that of the pole, so that the two melt into
			// one silhouette.
			const bearer = (x: number) =>
				disc(x, 214, 10, "#5a3054") + shape(`M${x - 12} 272L${x - 9} 228H${x + 9}L${x + 12} 272z`, "#5a3054");
			// The circle cuts the square landscape to the shape of the gate, with 2 units to spare
			// on each side. The id moongate and the url that refers to it have to change together,
			// or the cut is lost. The parts are listed from back to front: sky, glow, hills,
			// carriers, sedan chair, parasol. The pole comes before the canopy, which hides its
			// upper end.
			return `<svg width="372" height="372" viewBox="0 0 372 372"><clipPath id="moongate"><circle cx="186" cy="186" r="184"/></clipPath><g clip-path="url(#moongate)">${[
				fading(
					[
						[0, "#8f6fb4"],
						[0.45, "#f08f86"],
						[0.75, "#ffd08a"],
					],
					(fill) => box(0, 0, 372, 372, fill),
				),
				glow(186, 210, 150, 110, "#fff0b0", 0.8),
				shape("M0 250Q70 170 150 236Q250 160 372 240V372H0z", "#d98a86"),
				shape("M0 290Q186 236 372 290V372H0z", "#a8688a"),
				bearer(128),
				bearer(256),
				line("M112 226H272", "#5a3054", 7),
				box(152, 186, 68, 66, "#d9433f", 4),
				box(164, 198, 44, 42, "#ffe08a", 3),
				shape("M140 190Q168 180 186 158Q204 180 232 190z", "#f2b632"),
				line("M96 270V132", "#5a3054", 6),
				shape("M46 146Q54 98 96 92Q138 98 146 146Q96 132 46 146z", "#f2b632"),
			].join("")}</g></svg>`;
		}),
	);

	/** What has helped for a moment stands on a table between them. */
	const TRIED: readonly IconName[] = [
		"teacup-without-handle",
		"feather",
		"lemon",
		"honey-pot",
		"ogre",
		"ice",
		"socks",
	];

	// The last question has no choice that helps; its hint tells the player to drag the hand from
	// the bubble onto the lady, and found names her and the maid as targets. Among the lines, 13
	// and 15 are sounds and not speech. Their order in the text has no effect, since whole-number
	// keys are sorted by value.
	return {
		row: {
			configId: 8048,
			levelName: "娘娘打嗝了",
			title: "宴会马上开始！\n让娘娘别再打嗝",
			time: 0,
			tipType: "E",
			lists: [],
		},
		...selectScene(Level8048, {
			place: courtyard({ time: "dusk" }),
			// The order is from back to front: gate, distant empress, lanterns, figures, and last
			// the feast, which has to cover the figures' feet. Four remedies stand on the table
			// top at x -72, -25, 22 and 69, the other three on the shelf at -54, 0 and 54. What
			// acts returns is spread first among the lady's movements, so a movement named below
			// it wins if both have the same key. The look "bare" takes the flower from her hair,
			// and a hidden "flower" exists as a thing of its own.
			things: (acts) => [
				thing("", arrival).at(0, 80),
				// She has left her chair, and comes nearer with each question.
				person("niang_niang2", "princess", EMPRESS, { idle: breathe }).at(28, -22).scaled(0.2),
				higher(thing("", lanterns).at(18, 455), 230),
				nearer(
					person("niang_niang1", "princess", EMPRESS, {
						comes: comeIn({ length: 1 }),
						hiccups: jump({ length: 0.8, face: "shocked" }),
						laughs: laugh,
					})
						.at(-4, -130)
						.scaled(0.98)
						.hidden(),
					1.12,
					-190,
				),
				group(
					"remedies",
					thing("", stand).at(2, -150),
					TRIED.map((what, i) =>
						thing(`tried${i + 1}`, icon(what, 54))
							.anchor(0.5, 0)
							.at(i < 4 ? i * 47 - 72 : i * 54 - 270, i < 4 ? -87 : -161)
							.hidden(),
					),
				),
				nearer(
					uneasy(
						person(
							"ya_huan",
							"girl",
							{ clothes: "robe", top: "mint", trim: "white" },
							{
								upright: breathe({ face: "friendly" }),
								idle: posing(AT_A_LOSS, { watches: "up left" }),
								say: posing(AT_A_LOSS, { face: "alarmed", talks: true }),
								...listening,
								wrong: breathe({ face: "scared" }),
								pats: hit({ length: 0.9, side: "left" }),
								"8048_34": shiver,
							},
						),
					)
						.at(244, -190)
						.scaled(1.2),
					1.12,
				),
				nearer(
					person(
						"huan_huan2",
						"woman",
						{ clothes: "robe", top: "pink", trim: "gold", hat: icon("hibiscus", 90) },
						{
							...acts("huan_huan2"),
							idle: hiccup,
							cured: breathe,
							hiccups: jump({ length: 0.8, face: "shocked" }),
							"8048_33": shock({ length: 1 }),
							laughs: laugh,
						},
						{ bare: { hat: undefined } },
					)
						.at(-152, -190)
						.scaled(1.26),
					1.12,
				),
				// Above her maid, who thinks of it at last.
				nearer(thing("shou", resized(thought(resized(open, 0.44)), 1.6)).at(176, 410), 1.12, -190),
				// The feast waits before them.
				thing("", table({ width: 860, height: 250, cloth: "#d9433f" })).at(0, -445),
				thing("", tableTop).at(0, -282),
				(
					[
						["poultry-leg", 130, -220, 16],
						["pot-of-food", 150, 10, 20],
						["teapot", 116, 288, 30],
						["dumpling", 84, 190, -4],
						["dumpling", 84, 250, -10],
					] as const
				).flatMap(([dish, size, x, up]) => [
					thing("", plate)
						.scaled(size / 100)
						.at(x, up - 330),
					thing("", icon(dish, size)).at(x, size / 2 - 336 + up),
				]),
				nearer(thing("flower", icon("hibiscus", 88)).at(-154, 398).hidden(), 1.12, -190),
			],
			speaker: "huan_huan2",
			questions: [
				{
					asks: "嗝！快想办法！",
					hint: "选茶杯，别选汽水",
					choices: [
						{
							look: "teacup-without-handle",
							plays: drink({ thing: icon("teacup-without-handle", 90) }),
							says: "咕嘟咕嘟……好了！……嗝！",
						},
						{ look: "hot-pepper", says: "嗝——火！嗝——火！" },
						{ look: "cup-with-straw", says: "汽水？嗝嗝嗝！全是气！" },
					],
				},
				{
					asks: "嗝！听说打个喷嚏就好！",
					hint: "选羽毛，挠挠鼻子",
					choices: [
						{ look: "balloon", says: "吹气球？嗝！它飞了！" },
						{ look: "beans", says: "嗝……噗！上下一起来了！" },
						{ look: "feather", plays: laugh, says: "阿……阿嚏！停了！……嗝！" },
					],
				},
				{
					asks: "嗝！来个酸的，酸到忘了！",
					hint: "选柠檬，酸到皱眉",
					choices: [
						{ look: "lemon", plays: shiver, says: "酸——！忘了打……嗝！" },
						{ look: "onion", plays: cry(), says: "嗝！呜呜！嗝！呜呜！" },
						{ look: "garlic", says: "嗝！……客人都跑了！" },
					],
				},
				{
					asks: "嗝！皇后走过来了！润润嗓子！",
					hint: "选蜂蜜罐，润润嗓子",
					choices: [
						{ look: "alarm-clock", says: "滴答，嗝。滴答，嗝。真准！" },
						{ look: "honey-pot", plays: adore, says: "好甜呀……甜住了！……嗝！" },
						{ look: "drum", says: "咚，嗝！咚，嗝！成乐队了！" },
					],
				},
				{
					asks: "嗝！吓我！狠狠地吓我！",
					hint: "选红脸妖怪，吓她一跳",
					choices: [
						{ look: "mirror", says: "嗝！谁呀？……是本宫。" },
						{ look: "frog", says: "呱！嗝！呱！嗝！聊上了！" },
						{ look: "ogre", plays: (held) => shock({ ...held, side: "left" }), says: "妈呀！……吓好了！" },
					],
				},
				{
					asks: "嗝！她进花园了！冰冰脖子！",
					hint: "选冰块，冰冰脖子",
					choices: [
						{ look: "steaming-bowl", says: "嗝！烫！嗝！烫！" },
						{ look: "ice", plays: shiver, says: "冰！……好像停了！" },
						{ look: "watermelon", says: "嗝！籽飞出去了！" },
					],
				},
				{
					asks: "嗝！憋气管用！怎么憋？",
					hint: "选臭袜子，不憋都不行",
					choices: [
						{ look: "socks", plays: ail, says: "臭！憋住！憋……住了！" },
						{ look: "bouquet", says: "好香！吸——嗝！" },
						{ look: "fish", says: "鱼：嗝！……它也会了！" },
					],
				},
				{
					asks: "嗝！她在门外了！怎么办？",
					hint: "气泡里的手，拖到娘娘身上拍拍",
					// Her maid, who has the idea, does the patting.
					found: { onto: ["huan_huan2", "ya_huan"], isAlsoPressed: true },
					choices: [
						{ look: "pill", says: "太医的药？太医自己……也打嗝！" },
						{ look: "trumpet", says: "嘟——嗝！嘟——嗝！" },
						{ look: "crown", says: "戴上凤冠……嗝！掉了！" },
					],
				},
			],
			voices: { huan_huan2: "woman", ya_huan: "girl", niang_niang1: "woman" },
			lines: {
				9: ["huan_huan2", "嗝！皇后马上……嗝！到了！"],
				10: ["huan_huan2", "……好了？真的好了！"],
				11: ["niang_niang1", "妹妹，本宫来……嗝！"],
				12: ["ya_huan", "娘娘，您也拍一下？"],
				16: ["niang_niang1", "大胆！……咦？好了！重赏！"],
				14: ["ya_huan", "完了！鼓楼都以为打雷了！"],
				13: effect("spring", "8048_hiccup"),
				15: effect("slap", "8048_pat"),
			},
		}),
	};
});
