import type { Picture } from "../../engine";
import { Level4193 } from "../../game/subLevelCode4/Level4193";
import { combined } from "../kit/combined";
import {
	adore,
	doll,
	type HeadName,
	inStance,
	keeping,
	type Look,
	laugh,
	pictureOf,
	posing,
	type Stance,
	shock,
	wave,
} from "../kit/figures";
import { portrait } from "../kit/figures/portrait";
import { fading, glow, lit } from "../kit/gradients";
import { divingMask } from "../kit/headgear";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { overHead } from "../kit/overHead";
import { dressingRoom } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	faint,
	hang,
	line,
	markup,
	mix,
	picture,
	recolored,
	shape,
} from "../kit/shapes";
import { compact } from "../kit/things/cosmetics";
import { level } from "../level";
import { doorStage } from "../scene/doorScene";
import { ridesOn, wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";

type Choice = readonly [
	right: IconName | Picture,
	wrong: IconName | Picture,
	ofRight: string,
	ofWrong: string,
	worn: Look & { head?: HeadName },
	silly: Look,
];

export default level(Level4193, () => {
	/** Hearts in the eyes would show behind the glasses. */
	const inLove = adore({ face: "happy" });
	/** Where her handbag hangs, whatever the other hand does. */
	const BAG: Stance = { handL: [76, 34] };
	const redShoe = picture("red shoe", 150, 150, () =>
		at(
			-8,
			-50,
			recolored(markup(icon("flat-shoe", 166)), (own) => mix(own, "#ff3b46", 0.76)),
		),
	);
	/** One hand at the hair, the other on the hip. */
	const POSES: Stance = { handL: [72, 42], handR: [66, 214], sway: 10, lean: 6, head: -9 };
	const youngSelf = pictureOf(
		"young self",
		inStance(doll("girl", { clothes: "tunic", top: "red", build: "tall", face: "winking" }), POSES, -1, -1),
		400,
		560,
	);
	/** She sees herself as he remembers her: the glass does whatever she does. The class photograph is tucked into its frame. */
	const inTheMirror = picture("girl in the mirror", 390, 470, () =>
		[
			lit("#e2a63d", (fill) => box(0, 0, 390, 470, fill, 60)),
			box(16, 16, 358, 438, "#8a5a26", 48),
			cutTo(
				24,
				24,
				342,
				422,
				fading(
					[
						[0, "#d9f1fb"],
						[1, "#8fc4de"],
					],
					(fill) => box(0, 0, 342, 422, fill, 42),
				) +
					faint(0.5, shape("M0 226L226 0H306L0 306z", "#ffffff")) +
					at(-52, -88, markup(youngSelf), 1.2),
			),
			faint(0.35, shape("M290 446L366 370V400L320 446z", "#ffffff")),
			...[0, 1, 2, 3, 4].flatMap((i) => [
				glow(10, 70 + i * 82, 30, 30, "#fff3b8", 0.8) + disc(10, 70 + i * 82, 12, "#fffbe0"),
				glow(380, 70 + i * 82, 30, 30, "#fff3b8", 0.8) + disc(380, 70 + i * 82, 12, "#fffbe0"),
			]),
			at(
				262,
				382,
				box(0, 0, 120, 84, "#fffaf0", 4) +
					box(8, 8, 104, 62, "#e9d3a4", 2) +
					at(8, 14, markup(portrait("girl", 54))) +
					at(58, 14, markup(portrait("boy", 54))),
				1,
				7,
			),
		].join(""),
	);
	/** Below her glasses it is still seen. */
	const rouge = picture("rouge", 230, 230, () =>
		[70, 160].map((x) => glow(x, 150, 27, 24, "#ff3f6c", 0.75)).join(""),
	);
	const dance = { clothes: "frock", top: "red", bottom: "red", trim: "gold" } as const;
	const swim = { clothes: "swimsuit", top: "sky" } as const;
	const pendant = picture(
		"gem on a chain",
		120,
		130,
		() => line("M28 2Q34 50 60 62Q86 50 92 2", "#e0982a", 5) + hang(icon("gem-stone", 70), 60, 88),
	);
	const CHOICES: readonly Choice[] = [
		[
			compact("#ff7f98"),
			"artist-palette",
			"腮红一扑，年轻十岁！",
			"用颜料？我是化妆，又不是刷墙。",
			{ hat: overHead(rouge) },
			{ complexion: "blue" },
		],
		[
			"glasses",
			"diving-mask",
			"戴上眼镜，看谁欠我钱。",
			"潜水镜？同学会在水里开？",
			{ hat: overHead(combined(rouge, [icon("glasses", 100), 0, 0])) },
			{ hat: divingMask() },
		],
		[laidOut(dance), laidOut(swim), "红裙子！腰？在我心里。", "泳衣？外面零下两度！", dance, swim],
		[
			"gem-stone",
			"chains",
			"戴上宝石，脖子都不酸了。",
			"铁链子？我又不是自行车。",
			{ wears: pendant },
			{ wears: icon("chains", 110) },
		],
		[
			redShoe,
			"thong-sandal",
			"小皮鞋，走路哒哒响。",
			"穿拖鞋？鞋比我先到。",
			{ shoes: "red" },
			{ shoes: "sky" },
		],
		["handbag", "leafy-green", "小包一拎，全是降压药。", "拎棵白菜？顺路买的。", {}, {}],
		[
			"folding-hand-fan",
			"megaphone",
			"扇子一开，挡住皱纹。",
			"拿喇叭？老同学耳背。",
			{ holds: icon("folding-hand-fan", 110) },
			{ holds: icon("megaphone", 110) },
		],
		["love-letter", "receipt", "带上那封信，六十年没敢送。", "带欠条？他当年借我半块橡皮！", {}, {}],
	];

	const grandmother = wearing(
		person(
			"nainai1",
			"old-woman",
			{ clothes: "tunic", top: "mint" },
			{
				idle: posing(POSES, { face: "winking", looks: "up right" }),
				idle2: keeping(inLove, BAG),
				idle3: keeping(shock(), BAG),
			},
			{
				...Object.fromEntries(
					CHOICES.flatMap(([, , , , worn, silly], turn) => [
						[`right${turn}`, worn],
						[`wrong${turn}`, silly],
					]),
				),
				// In her hair, for her hands are full.
				rose: { hat: overHead(combined(rouge, [icon("rose", 84), 58, 70])) },
			},
		).scaled(1.22),
		thing("letter", icon("love-letter", 72)).turned(-12).at(34, 148).hidden(),
		thing("receipt", icon("receipt", 72)).turned(-12).at(30, 134).hidden(),
	);
	/** It stays with her, whatever her other hand takes. */
	const inHerLeft = (name: string, what: IconName) =>
		ridesOn(thing(name, icon(what, 130)).at(-76, 88).hidden(), grandmother, "handL");

	return {
		row: {
			configId: 4193,
			levelName: "奶奶的同学会",
			title: "六十年没见的老同学要来！\n帮奶奶挑漂亮的",
			time: 300,
			tipType: "C",
			lists: ["变身改造"],
			isAi: 1,
		},
		...doorStage(Level4193, {
			place: dressingRoom({ seed: 3, wall: "#f8d9b4", only: ["wardrobe", "table"] }),
			hero: nearer(grandmother),
			way: "#f7b7c2",
			indoors: true,
			seconds: 5,
			things: [
				// Beside the button that slows the doors.
				motto("女大八十变", "neon", 110),
				higher(thing("", inTheMirror).at(120, 282).inSight(), 60),
				thing("", icon("womans-hat", 130)).at(-255, 372),
			],
			before: [
				inHerLeft("bag", "handbag"),
				inHerLeft("cabbage", "leafy-green"),
				person(
					"tong_xue",
					"old-man",
					{ clothes: "suit", top: "brown", holds: icon("rose", 90) },
					{ idle: wave(), laughs: laugh(), knows: inLove },
					{ glasses: { hat: overHead(icon("glasses", 100)) }, letter: { holds: icon("love-letter", 100) } },
				)
					.at(196, -475)
					.scaled(1.1)
					.hidden(),
			],
			bubbles: { nainai1: "follows", tong_xue: "follows" },
			pairs: CHOICES,
			speaker: "nainai1",
			voices: { nainai1: "oldWoman", tong_xue: "oldMan" },
			lines: [
				["nainai1", "六十年没见了！我得打扮打扮。"],
				["tong_xue", "你一点没变！……你是哪位？"],
				["nainai1", "眼镜借你。看清了再说！"],
				["tong_xue", "六十年了，你还是这么会打扮！哈哈哈！"],
				["nainai1", "……六十年了，你还是这么会说话。"],
				["tong_xue", "是你！你借我的半块橡皮，我还留着！"],
				["nainai1", "那这封信，现在送还来得及吗？"],
				["tong_xue", "来得及！这朵花，六十年没敢送。"],
				["nainai1", "空着手去？……也好，多带点菜回来。"],
			],
		}),
		card: { at: [30, 10], width: 600, without: ["men"] },
		hints: [
			"走到腮红那边，别选颜料",
			"走到眼镜那边，别选潜水镜",
			"走到红裙子那边，别选泳衣",
			"走到宝石那边，别选铁链",
			"走到红皮鞋那边，别选拖鞋",
			"走到小包那边，别选白菜",
			"走到扇子那边，别选喇叭",
			"走到信那边，六十年没送出去",
		],
	};
});
