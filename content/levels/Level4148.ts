/*
 * Builds a dressing-up contest in which six questions turn a woman in armour into the likeness of
 * a grey photograph beside her. Helpers draw the pictures in code, and some serve twice: `skirt`
 * feeds the photograph, the clothes she can put on and the answers to the last question. The
 * photograph shows the answers from the second question on, namely braids, flowers, glasses, shoes
 * round the neck and a skirt whose red the grey hides. The returned object joins a table row with
 * what `selectScene` makes of the imported `Level4148`, the list of things, the questions, the
 * voices and the lines.
 */
import type { Picture } from "../../engine";
import { Level4148 } from "../../game/subLevelCode4/Level4148";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	comeIn,
	doll,
	type Face,
	greet,
	type HeadName,
	keeping,
	type Look,
	motion,
	pictureOf,
	posing,
	pulledDown,
	swing,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { pair } from "../kit/pair";
import { courtyard } from "../kit/places";
import {
	at,
	box,
	cutTo,
	dark,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	mirrored,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { dais, drape } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { fingersOver } from "../scene/landing";
import { person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { twoLooks } from "../scene/stage";
import { group, type Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The helpers are constants, so each must stand above the point where it is first run. The
 * questions take `oilCan` and call `skirt` at once while the returned object is being built,
 * whereas `things` is a function that runs only when it is handed `acts`. A helper moved below the
 * return would never be set.
 */
export default level(Level4148, () => {
	// Despite its name it starts hidden. What she may get later, such as the puddle, the three
	// skirts, the shoes or the hammer, is in place from the start and waits under its key. She
	// holds these things, so x and y count from her and grow or shrink with her scale of 1.24. The
	// helmet is made without this helper because it is on her head from the beginning.
	const shown = (key: string, what: Picture, x: number, y: number) => thing(key, what).at(x, y).hidden();
	/** Too good for the road: she carried them round her neck. Both are seen from the side, and an edge parts them from her dress. */
	const roundNeck = (name: string, shoe: Picture, edge: string) =>
		picture(name, 260, 190, () => {
			// Eight copies of the shoe in the edge colour lie on a circle of radius 4, one every
			// 45 degrees: i = 0 shifts by (4, 0), i = 1 by about (2.8, 2.8), i = 2 by (0, 4).
			// Together they make a rim about 4 wide that follows the outline of the shoe.
			const around = times(8, (i) =>
				hang(toned(shoe, edge, 1), 4 * Math.cos((i * Math.PI) / 4), 4 * Math.sin((i * Math.PI) / 4)),
			);
			// The rim goes in before the shoe, which then covers its middle; the other way round
			// only a blot in the edge colour would be seen. Both share the point (192, 104), so
			// the rim stays even. The string starts at x = 130, half of the 260, so that the
			// mirrored half meets it at the neck, and the second shoe comes to x = 68.
			const one = line("M130 2Q196 40 190 130", "#5b3a22", 7) + at(192, 104, around + hang(shoe, 0, 0));
			return one + mirrored(260, one);
		});
	// This pair keeps its colour and has a white edge, since she wears it on the living figure.
	// The pair below goes into the photograph only. Its edge #1d1d1d is a grey already, so
	// `greyed` leaves it as it is.
	const hung = roundNeck("shoes round the neck", icon("flat-shoe", 112), "#ffffff");
	/** Without their colour they would be as dark as the dress. */
	const hungThen = roundNeck(
		"pale shoes round the neck",
		toned(icon("flat-shoe", 112), "#ffffff", 0.36),
		"#1d1d1d",
	);
	/** They won't see the road either. */
	const prize = picture(
		"new shoes round the neck",
		210,
		190,
		() =>
			line("M34 140Q105 -130 176 140", "#c99a2e", 7) +
			hang(icon("running-shoe", 84), 42, 140) +
			hang(icon("running-shoe", 84), 168, 140),
	);
	// One drawing for each skirt in the level, the one in the photograph included. Folds and
	// waistband are darkened from the given colour, while the hem stays cream. The colours
	// #cfd8e6, #f0464d and #ffb3c7 are written twice, once for the skirts she puts on and once for
	// the answers, so change both places together, or she will wear something else than what was
	// picked.
	const skirt = (color: string) =>
		picture(
			`skirt ${color}`,
			190,
			130,
			() =>
				shape("M46 8H144L188 112Q95 142 2 112z", color) +
				line("M66 30L44 118M86 30L78 124M104 30L112 124M124 30L146 118", dark(color, 0.16), 5) +
				box(44, 2, 102, 20, dark(color, 0.2), 6) +
				line("M12 106Q95 132 178 106", "#fffaf0", 5),
		);
	/** Bulbs along the edge of the stage, over a cloth in festoons. */
	const stageLights = shining(
		picture(
			"lights of the stage",
			900,
			90,
			() =>
				times(9, (i) =>
					shape(`M${i * 100} 10Q${i * 100 + 50} 124 ${i * 100 + 100} 10z`, i % 2 ? "#e8a93c" : "#f2c25c"),
				) +
				box(0, 0, 900, 18, "#8a3a2c", 6) +
				times(18, (i) => disc(25 + i * 50, 16, 12, "#c97b2c") + disc(25 + i * 50, 14, 9, "#fff3c4")),
		),
		{ ...LAMPLIGHT, reach: 560, strength: 0.7 },
	);
	/** What the contest is called, on the front of the stage. */
	const nameplate = picture(
		"banner of the contest",
		640,
		130,
		() =>
			shape("M0 24H640L604 77L640 130H0L36 77z", "#e8a83c") +
			box(70, 4, 500, 122, "#fff3d4", 14) +
			[40, 600].map((x) => disc(x, 77, 12, "#fff3d4")).join(""),
	);
	/** It carries the old photograph. */
	const easel = drawing(
		"easel",
		330,
		330,
		() =>
			faint(0.28, oval(165, 314, 150, 13, "#3a1d1a")) +
			line("M165 20V296", "#6d4428", 13) +
			line("M66 20L26 312M264 20L304 312", "#8a5836", 16) +
			line("M62 20L22 308M260 20L300 308", "#b57a4c", 5) +
			box(18, 212, 294, 20, "#8a5836", 6) +
			box(18, 212, 294, 6, "#c08a5a", 3),
	);
	/** As it comes out on an old photograph. */
	const greyed = (what: Picture): Picture =>
		picture(`${what.name} in grey`, what.width, what.height, () =>
			markup(what).replace(/#[0-9a-f]{6}\b/gi, (color) => {
				// The offsets 1, 3 and 5 skip the # and take two digits each: #d8202c gives 216,
				// 32 and 44. Inside this callback `at` is such an offset and hides the imported
				// helper of the same name. The pattern matches six digits only, so a colour
				// written as #fff or by its name would stay coloured in the photograph.
				const [r, g, b] = [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));
				// The weights add up to 1, so white stays ff and no sum needs more than two
				// digits. The red skirt #d8202c gives 64.8 + 19.2 + 4.4, rounded to 88, which is
				// 58 in hex, and so #585858. The padding matters below 16: a 10 would be a single
				// a, and repeated three times it would read #aaa, a light grey instead of a near
				// black.
				const grey = Math.round(0.3 * r + 0.6 * g + 0.1 * b)
					.toString(16)
					.padStart(2, "0");
				return `#${grey.repeat(3)}`;
			}),
		);
	// Glasses take the place of a hat in her look, only pulled down much further than a real one:
	// 112 here against 10 for the hats of the public. A look has one `hat`, so she can't have a
	// hat and glasses this way at once, which is one reason to keep the helmet a thing of its own.
	const eyewear = (name: "glasses" | "sunglasses" | "goggles") => ({ hat: pulledDown(icon(name, 130), 112) });
	// What the photograph shows under glasses, skirt and shoes. It must agree with the right
	// answers: the flowered tunic is the look `flowers`, and the figure is a `girl`, the same head
	// that `braids` gives her. Bare feet belong to the joke that the shoes hang round the neck.
	// The face is left out because `photo` adds it, once content and once laughing.
	const old: Look = {
		clothes: "tunic",
		top: "#8f8a80",
		bottom: "#8f8a80",
		trim: "#f6f2e8",
		pattern: "flowers",
		skin: "grey",
		hair: "black",
		shoes: "none",
	};

	/** Grandmother at eighteen: what she has on decides everything. */
	const photo = (face: Face) =>
		greyed(
			combined(
				pictureOf(`grandmother at eighteen, ${face}`, doll("girl", { ...old, face }), 300, 480),
				[icon("glasses", 130), 0, 99],
				[skirt("#d8202c"), 0, -151, 0.9],
				[hungThen, 0, -97, 0.98],
			),
		);

	/** A knight's, with a plume: one sees her face in it, and that it won't come off. */
	const rustyHelmet = picture(
		"rusty helmet",
		240,
		310,
		() =>
			shape("M116 92Q96 30 150 8Q232 -6 236 62Q240 96 214 112Q214 66 176 58Q140 56 136 96z", "#e2474c") +
			line("M128 86Q124 44 164 28Q206 20 220 60", "#ff8a7c", 9) +
			at(
				8,
				84,
				shape(
					"M112 4Q214 8 216 118Q216 206 160 220H64Q8 206 8 118Q10 8 112 4zM44 104Q36 186 74 194H150Q188 186 180 104Q178 82 112 82T44 104z",
					"#b4c2d0",
				) +
					line("M44 104Q36 186 74 194H150Q188 186 180 104Q178 82 112 82T44 104z", "#6f8093", 8) +
					line("M40 60Q62 26 104 20", "#eef4fa", 11) +
					[
						[30, 150, 10],
						[190, 70, 12],
						[196, 160, 9],
						[140, 44, 10],
						[70, 206, 8],
					]
						.map(([x, y, size]) => disc(x, y, size, "#b5673a"))
						.join("") +
					// The visor is stuck, too.
					shape("M20 94Q112 44 204 94L196 48Q112 4 28 48z", "#8c9db0") +
					line("M52 58L56 74M82 46L84 62M112 42V58M142 46L140 62M172 58L168 74", "#4b5868", 7) +
					[22, 202].map((x) => disc(x, 84, 10, "#e8b84a")).join(""),
			),
	);
	/** For machines: its spout is as long as the can. */
	const oilCan = picture(
		"can of lubricating oil",
		128,
		128,
		() =>
			line("M66 52L104 14", "#8d5a1c", 11) +
			line("M66 50L103 13", "#f5c451", 5) +
			shape("M34 62Q66 30 98 62z", "#e0a02f") +
			shape("M28 60H104L110 118Q66 128 22 118z", "#2f7a6b") +
			shape("M34 64H50L48 116L30 114z", "#5fb09c") +
			line("M24 72Q-2 84 24 106", "#1f5a4e", 8) +
			shape("M72 72Q90 94 72 106Q54 94 72 72z", "#ffd45e") +
			shape("M112 18Q122 32 112 38Q102 32 112 18z", "#e8a01f"),
	);
	/** She stands in it, and won't for long. */
	const oily = picture(
		"puddle of oil",
		250,
		60,
		() =>
			faint(
				0.85,
				shape(
					"M12 34Q10 12 60 14Q96 0 140 8Q196 2 214 18Q250 24 236 42Q196 60 120 54Q40 62 12 34z",
					"#e0a02f",
				),
			) + faint(0.9, line("M40 30Q66 18 100 20M176 44Q210 42 220 32", "#fff1b8", 7)),
	);
	/** What the jury thinks of it. */
	const zero = picture(
		"no points",
		130,
		170,
		() =>
			box(57, 100, 16, 70, "#a8703a", 5) +
			disc(65, 62, 62, "#e2474c") +
			disc(65, 62, 52, "#fff6e0") +
			`<ellipse cx="65" cy="62" rx="19" ry="29" fill="none" stroke="#e2474c" stroke-width="12"/>`,
	);

	/** It shines: somebody has polished it for the contest. */
	const breastplate = picture(
		"breastplate",
		136,
		124,
		() =>
			shape("M12 6Q68 22 124 6Q138 60 112 104Q68 130 24 104Q-2 60 12 6z", "#66788c") +
			shape("M18 12Q68 26 118 12Q130 58 106 98Q68 120 30 98Q6 58 18 12z", "#c9d6e3") +
			shape("M68 22Q96 20 118 12Q130 58 106 98Q88 110 68 111z", "#9db0c4") +
			line("M34 28Q22 58 40 88", "#ffffff", 10) +
			line("M68 24V108", "#7d90a5", 4) +
			[
				[26, 22],
				[110, 22],
				[40, 98],
				[96, 98],
			]
				.map(([x, y]) => disc(x, y, 5, "#e8b84a"))
				.join(""),
	);
	/** Other clothes don't go over it. */
	const unarmed = { wears: undefined } as const;
	/** Both hands lie on what sits on her head, and pull. */
	const pulling = (who: Thing) => [who, group("grip", fingersOver(who))];

	/** It has been on her head since yesterday. */
	const tugs = motion(1.2, { face: "desperate" }, (share, _, length) => {
		// One number drives both hands, so they go up and down together. It is multiplied by 6
		// below: at 1 the hands stand at 178, at 0 at 172 and at -1 at 166.
		const pull = swing(share, length, 0.6);
		// Only the height of the hands changes from moment to moment; the crouch, the lean and the
		// spread legs are fixed, so that she seems to brace herself. The hands have to stay at the
		// helmet, because `pulling` adds the fingers after her and thus in front of what she holds
		// on her head.
		return {
			handL: [112, 172 + 6 * pull],
			handR: [112, 172 + 6 * pull],
			crouch: 10,
			x: 22,
			lean: 5,
			sway: 10,
			legL: -6,
			legR: 20,
			clings: true,
			free: { glance: "up", fixed: true },
		};
	});

	/** Those in the first rows, of whom one sees the hair. */
	const PUBLIC: readonly (readonly [HeadName, Look])[] = [
		["woman-red-hair", { top: "teal", hat: pulledDown(icon("womans-hat", 190), 10) }],
		["man", { top: "orange" }],
		["woman-blonde-hair", { top: "pink" }],
		["man-curly-hair", { top: "sky", hat: pulledDown(icon("top-hat", 150), 10) }],
	];
	// One motion serves the whole public. The guests are spaced by their index, 194 apart from
	// -290 on, which gives -290, -96, 98 and 292, and those with an odd index stand 12 lower so
	// that the row isn't too straight.
	const watches = keeping(breathe(), { back: true });

	// No answer is marked as the right one here; only the hint names it, for instance the butter,
	// which stands third. Whoever reorders or swaps choices must therefore see to it that hint,
	// reply and the looks on stage still belong together. An answer's `look` is either the name of
	// an icon or a picture drawn above, such as `oilCan`. The numbers of the lines have gaps, so
	// they are keys and not places in a list.
	return {
		row: {
			configId: 4148,
			levelName: "变装大赛",
			title: "比赛题目：像不像奶奶年轻时？\n照着老照片打扮",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		...selectScene(Level4148, {
			place: courtyard({ without: ["tree", "jar"] }),
			// Later things cover earlier ones. The frame comes before the photograph, which at
			// 0.74 measures 222 by 355 and so fits into the 256 by 372 of the frame. The curtain
			// is listed before the banner to fall behind it; its lower edge waits at 1050, and it
			// is hidden as well. The grandmother is hidden too, at nearly the same spot as the
			// jury. The public is last, as it sits nearest to us.
			things: (acts) => [
				thing("", dais({ width: 1500, height: 560, color: "#b8503f" })).at(0, -440),
				thing("", stageLights).at(0, -258),
				thing("", easel).at(-235, -62),
				thing(
					"frame",
					picture(
						{ name: "old photograph", tells: true },
						256,
						372,
						() =>
							box(0, 0, 256, 372, "#6b4a35", 8) +
							box(12, 12, 232, 348, "#f4ead2", 4) +
							// The photographer's painted garden.
							cutTo(
								24,
								24,
								208,
								324,
								box(0, 0, 208, 324, "#cfc6b4") +
									faint(0.6, disc(166, 60, 30, "#efe8d8")) +
									shape("M0 190Q50 130 104 176T208 160V324H0z", "#b3a994") +
									shape("M0 264H208V324H0z", "#8f846f") +
									shape("M0 0H44Q40 130 10 210H0z", "#7d725f"),
							),
					),
				).at(-235, 82),
				// She is glad to have been recognised.
				twoLooks("photo", photo("content"), photo("laughing")).at(-235, 77).scaled(0.74),
				pulling(
					person(
						"nv",
						"woman",
						{
							clothes: "uniform",
							top: "#b7c6d6",
							bottom: "#8fa1b5",
							trim: "#e8b84a",
							shoes: "grey",
							wears: breastplate,
						},
						{
							...acts("nv"),
							idle: breathe(),
							tugs,
							dizzy: breathe({ face: "dazed" }),
							wins: keeping(greet(), { handL: [108, 246], handR: [66, 44] }),
						},
						{
							braids: { head: "girl" },
							blonde: { head: "woman-blonde-hair" },
							curls: { head: "woman-curly-hair" },
							suit: { ...unarmed, clothes: "suit", top: "navy", bottom: "navy" },
							flowers: {
								...unarmed,
								clothes: "tunic",
								top: "green",
								bottom: "green",
								trim: "pink",
								pattern: "flowers",
							},
							glasses: eyewear("glasses"),
							sunglasses: eyewear("sunglasses"),
							goggles: eyewear("goggles"),
							barefoot: { shoes: "none" },
							swims: { ...unarmed, clothes: "swimsuit", top: "sky" },
						},
					)
						.at(16, -215)
						.scaled(1.24)
						.holding(
							shown("oil", oily, 0, 16).scaled(0.86),
							shown("heels", pair("high-heeled-shoe"), 0, 22),
							shown("white", skirt("#cfd8e6"), 0, 74).scaled(1.24, 1.04),
							shown("red", skirt("#f0464d"), 0, 74).scaled(1.34, 1.04),
							shown("pink", skirt("#ffb3c7"), 0, 74).scaled(1.24, 1.04),
							shown("shoes", hung, 0, 150),
							shown("prize", prize, 0, 150),
							thing("helmet", rustyHelmet).at(0, 367),
							shown("hammer", icon("hammer", 170), 62, 420),
							shown("magnet", icon("magnet", 150), 95, 350),
						),
				),
				person(
					"jury",
					"man-beard",
					{ clothes: "suit", top: "purple", bottom: "purple" },
					{
						idle: posing(
							{ handL: [24, 84], handR: [52, 252], lean: 6, head: 8, crouch: 16 },
							{ face: "laughing", thing: byHandle(resized(zero, 0.8), 0, 0.4) },
						),
						wonders: posing({ handL: [24, 84], handR: [50, 190], lean: 4 }, { watches: "left" }),
					},
				)
					.at(284, -196)
					.scaled(0.86),
				person(
					"ren",
					"old-woman",
					{ clothes: "robe", top: "purple" },
					{ comes: comeIn({ length: 0.9 }), cries: adore(), puzzled: think() },
				)
					.at(272, -205)
					.scaled(1.02)
					.hidden(),
				// It comes from above, behind the banner.
				thing("curtain", drape({ width: 284, height: 1130, color: "#c9374a" }))
					.anchor(0.5, 0)
					.at(24, 1050)
					.hidden(),
				banner("奶奶模仿大赛", 0, 690),
				thing("", nameplate)
					.at(0, -348)
					.scaled(0.8)
					.holding(words("变装大赛", 70, [400, 90], 0xb8403a)),
				...PUBLIC.map(([head, look], i) =>
					person(`guest${i}`, head, look, { idle: watches })
						.at(-290 + i * 194, -904 - (i % 2) * 12)
						.scaled(1.18),
				),
			],
			speaker: "nv",
			questions: [
				{
					asks: "先救我！头盔生锈，摘不下来！",
					caption: "怎么摘掉生锈的头盔？",
					hint: "选黄油，抹一抹就滑了",
					choices: [
						{ look: "hammer", says: "咚！……我听见了奶奶的声音！" },
						{ look: "magnet", says: "吸住了！连头盔带我！" },
						{ look: "butter", says: "黄油一抹，滑出来了！还有点香。" },
					],
				},
				{
					asks: "看照片！奶奶的头发是……",
					hint: "选红蝴蝶结，扎小辫子",
					choices: [
						{ look: "ribbon", says: "两条小辫子，一甩一个响！" },
						{ look: "lemon", says: "染黄了。奶奶以前是外国人？" },
						{ look: "cyclone", says: "烫卷了！像刚被雷劈过。" },
					],
				},
				{
					asks: "衣服呢？照片上好多花！",
					hint: "选那朵花，衣服也开花",
					choices: [
						{ look: "hibiscus", says: "大花袄！蝴蝶都跟着我走！" },
						{ look: "necktie", says: "西装？奶奶不是去面试。" },
						{ look: "one-piece-swimsuit", says: "泳衣？村里那时只有水缸。" },
					],
				},
				{
					asks: "奶奶的脸上，还有一样东西。",
					hint: "选透明的眼镜，不是墨镜",
					choices: [
						{ look: "glasses", says: "眼镜！借来的，戴上谁都看不清。" },
						{ look: "sunglasses", says: "墨镜？奶奶没当过明星。" },
						{ look: "goggles", says: "泳镜？还是为了那个水缸？" },
					],
				},
				{
					asks: "鞋呢？咦，怎么挂在她脖子上？",
					hint: "选蓝色平底鞋，挂着走",
					choices: [
						{ look: oilCan, says: "润滑油抹脚底！奶奶，等等我——！" },
						{ look: "flat-shoe", says: "新鞋舍不得穿，带它看看风景！" },
						{ look: "high-heeled-shoe", says: "高跟鞋下地？拔不出来了！" },
					],
				},
				{
					asks: "照片是黑白的！奶奶说，裙子像熟了的番茄。",
					caption: "裙子的颜色，像熟了的番茄",
					hint: "选红裙子，番茄同款",
					choices: [
						{ look: skirt("#cfd8e6"), says: "灰白的……番茄没熟，还是没洗？" },
						{ look: skirt("#f0464d"), says: "红的！全村第一条红裙子！" },
						{ look: skirt("#ffb3c7"), says: "粉的……番茄害羞了？" },
					],
				},
			],
			voices: { nv: "girl", ren: "oldWoman" },
			lines: {
				1: ["nv", "变装大赛！今年比谁最像奶奶年轻时！"],
				2: ["nv", "这是我奶奶十八岁的照片！"],
				9: ["", "评委到！正是奶奶本人！"],
				10: ["ren", "我先偷看一眼……这是谁？"],
				11: ["ren", "哦！是当年跟我抢你爷爷的小翠！"],
				13: ["ren", "是我！连舍不得穿鞋，都一样！"],
				15: effect("cheer", "4148_wins"),
				16: ["", "第一名的奖品：一双新鞋！"],
				17: ["nv", "……更舍不得穿了。"],
				18: ["ren", "全都像我！就这裙子……番茄还没熟呢？"],
				19: ["ren", "全都像我！就这裙子……是洗掉色了吧？"],
			},
		}),
	};
});
