import { Level4189 } from "../../game/subLevelCode4/Level4189";
import {
	adore,
	cheer,
	doll,
	type HeadName,
	inStance,
	type Look,
	type Moment,
	nod,
	phone,
	pictureOf,
	posing,
	shiver,
	shock,
	sneak,
} from "../kit/figures";
import { portrait } from "../kit/figures/portrait";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape } from "../kit/shapes";
import { desk, lookingIn, wardrobe } from "../kit/things";
import { toned } from "../kit/toned";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4189, () => {
	const WINDOW = { width: 320, height: 300 };
	const FRIEND: readonly [HeadName, Look] = ["man-red-hair", { clothes: "sporty", top: "yellow" }];
	const GIRL: readonly [HeadName, Look] = ["woman", { clothes: "frock", top: "pink" }];
	const outside = (name: string, [head, look]: typeof GIRL, stance: Moment, ...more: readonly string[]) =>
		picture(`${name} outside`, 320, 460, () =>
			[
				at(0, 0, markup(pictureOf(name, inStance(doll(head, { ...look, shadow: false }), stance), 320, 460))),
				...more,
			].join(""),
		);
	const UP = { handL: [104, 196], handR: [104, 196] } as const;
	const friend = lookingIn(WINDOW, [outside("friend", FRIEND, { ...UP, face: "happy" }), 0, -70, 0.9]);
	/** He waves, and is gone in a moment. */
	const leaving = lookingIn(WINDOW, [
		outside("friend leaving", FRIEND, { handL: [60, 60], handR: [120, 250], lean: 12, face: "winking" }),
		-66,
		-124,
		0.9,
	]);
	/** It has hit her. */
	const hit = lookingIn(WINDOW, [
		outside(
			"girl with a bump",
			GIRL,
			{ handL: [60, 236], handR: [104, 190], face: "angry" },
			hang(icon("dizzy", 90), 160, 44),
		),
		0,
		-84,
		0.9,
	]);
	const album = picture(
		"photo album",
		120,
		96,
		() =>
			box(0, 4, 120, 92, "#a8503f", 8) +
			box(8, 0, 50, 86, "#fff6dc", 4) +
			box(62, 0, 50, 86, "#fff6dc", 4) +
			at(12, 18, markup(portrait("baby", 42))) +
			at(66, 18, markup(portrait("baby", 42, { face: "crying" }))),
	);
	const poster = picture(
		"poster of a star",
		150,
		210,
		() =>
			box(0, 0, 150, 210, "#5a3fa0", 4) +
			disc(75, 92, 66, "#ff8fc0") +
			at(13, 30, markup(portrait("woman-blonde-hair", 124))) +
			at(14, 160, markup(icon("glowing-star", 38))) +
			at(56, 164, markup(icon("microphone", 38))) +
			at(98, 160, markup(icon("glowing-star", 38))),
	);
	const bottle = picture(
		"empty bottle",
		50,
		130,
		() =>
			shape("M18 4H32V40Q46 50 46 70V120Q46 128 38 128H12Q4 128 4 120V70Q4 50 18 40z", "#4fa56a") +
			box(15, 0, 20, 12, "#3c8252", 3) +
			box(4, 74, 42, 32, "#fff1c4") +
			line("M13 58V66", "#b8e8c0", 6),
	);
	const ball = picture("ball of paper", 70, 66, () =>
		[
			shape("M8 20L24 4L44 8L62 20L66 42L50 60L26 62L6 48z", "#fbf7ec"),
			shape("M66 42L50 60L26 62L38 44z", "#d9d2c0"),
			line("M24 4L32 24L8 20M32 24L62 20M32 24L38 44L6 48", "#cfc7b4", 4),
		].join(""),
	);
	/** Whatever he has worn since she was here last; one smells it. */
	const laundry = picture("dirty laundry", 220, 134, () =>
		[
			line("M58 26q-7 -6 0 -12t0 -12M116 24q-7 -6 0 -12t0 -10M172 28q-7 -6 0 -12t0 -12", "#7f9a2f", 7),
			hang(turned(icon("jeans", 118), 70), 62, 80),
			hang(turned(toned(icon("t-shirt", 116), "#d9793f", 0.85), -14), 146, 76),
			hang(turned(icon("briefs", 68), 12), 94, 52),
			hang(icon("socks", 68), 186, 98),
			[
				[128, 74],
				[160, 92],
				[54, 88],
			]
				.map(([x, y]) => disc(x, y, 7, "#8a6d4a"))
				.join(""),
		].join(""),
	);
	const hanger = picture(
		"clean shirt on a hanger",
		150,
		170,
		() =>
			line("M75 34Q75 20 84 14Q82 2 72 6M75 32L24 56M75 32L126 56", "#8b7a66", 6) +
			// The nail.
			disc(77, 11, 6, "#5f5346") +
			at(5, 14, markup(icon("t-shirt", 140))),
	);
	const popUp = picture(
		"pop-up",
		190,
		120,
		() =>
			box(0, 0, 190, 120, "#e8413c", 10) +
			box(6, 30, 178, 84, "#ffe27a", 6) +
			box(156, 4, 28, 24, "#ffffff", 5) +
			line("M163 10L177 22M177 10L163 22", "#e8413c", 5),
	);
	/** All that he has been handed. */
	const loot = lookingIn(WINDOW, [
		outside(
			"friend with everything",
			FRIEND,
			{ handL: [70, 110], handR: [70, 110], face: "laughing" },
			hang(poster, 268, 152, 0.72),
			hang(bottle, 60, 180, 0.9),
			hang(icon("package", 140), 176, 262),
			hang(album, 70, 250, 0.8),
		),
		0,
		-70,
		0.9,
	]);

	return {
		row: {
			configId: 4189,
			levelName: "女友来了",
			title: "女友马上到，快收拾屋子！\n怕她看见的，递给窗外的朋友",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4189, {
			place: bedroom({ only: [], plain: true }),
			things: (acts) => [
				higher(thing("", lookingIn(WINDOW)).at(-190, 330), 70),
				higher(thing("steps", icon("footprints", 90)).at(-190, 280).hidden(), 70),
				higher(thing("watcher", friend).at(-190, 330).hidden(), 70),
				higher(thing("leaving", leaving).at(-190, 330).hidden(), 70),
				higher(thing("xia", hit).at(-190, 330).hidden(), 70),
				higher(thing("bao", loot).at(-190, 330).hidden(), 70),
				higher(area("chuang", -190, 330, 330, 310), 70),
				twoLooks(
					"gui",
					wardrobe({ width: 230, height: 400, open: true }),
					wardrobe({ width: 230, height: 400 }),
				).at(252, 30),
				thing("zhuo", desk({ width: 270, height: 150 })).at(-228, -130),
				thing("", icon("desktop-computer", 220)).at(-228, 50),
				thing("clear", popUp)
					.at(-224, 76)
					.holding(words("恭喜中奖！", 34, [170, 60], "#c0392b").at(0, -12)),
				thing("zhang", icon("cockroach", 76)).at(118, 130),
				thing("lou", icon("wastebasket", 130)).at(300, -262),
				person(
					"nan",
					"man-curly-hair",
					{ clothes: "tshirt", top: "brown" },
					{
						...acts("nan"),
						idle: posing({ handL: [60, 100], handR: [60, 100] }, { face: "worried" }),
						caught: shock(),
					},
					{ kuaidi: { holds: icon("package", 130) }, gjyg: { clothes: "tshirt", top: "green" } },
				)
					.at(6, -330)
					.scaled(1.06),
				person("nv", "woman", { clothes: "frock", top: "pink" }, { idle: adore(), "4189_13": cheer() })
					.at(232, -340)
					.scaled(1.06)
					.hidden(),
			],
			speaker: "nan",
			items: {
				jiuping1: {
					look: bottle,
					at: [-320, -330],
					onto: "chuang",
					hint: "等朋友在窗口，把三个空酒瓶拖给他",
					says: "酒瓶没了！她一直以为我只喝牛奶。",
				},
				jiuping2: { look: bottle, at: [-250, -380], onto: "chuang" },
				jiuping3: { look: bottle, at: [-160, -330], onto: "chuang" },
				zhi1: {
					look: ball,
					at: [-60, -420],
					onto: "lou",
					hint: "地上三个纸团，都拖进纸篓",
					says: "三封情书，都只写了“亲爱的”。",
				},
				zhi2: { look: ball, at: [128, -385], onto: "lou" },
				zhi3: { look: ball, at: [90, -460], onto: "lou" },
				haibao: {
					look: poster,
					at: [60, 418],
					onto: "chuang",
					plays: adore({ thing: null }),
					hint: "等朋友在窗口，把墙上的海报拖给他",
					says: "姐姐，委屈你去他家住两天。",
				},
				clear: {
					by: "tap",
					plays: nod(),
					hint: "点一下电脑上的弹窗，关掉它",
					says: "又中奖？上次中的是病毒。",
				},
				zyifu: {
					look: laundry,
					at: [250, -430],
					onto: "gui",
					plays: shiver({ face: "straining" }),
					hint: "地上的脏衣服，拖进衣柜",
					says: "全塞进去了！柜门，求你别开！",
				},
				tuoxie: {
					look: flat(icon("thong-sandal", 110), 50),
					at: [-70, -350],
					onto: "zhang",
					plays: sneak({ thing: null }),
					hint: "拖鞋拖到墙上的蟑螂，啪！",
					says: "啪！她怕蟑螂，我怕她。",
				},
				xiezhen: {
					look: album,
					at: [-200, -226],
					onto: "chuang",
					plays: posing({ handL: [74, 176], handR: [74, 176] }, { face: "shy" }),
					hint: "等朋友在窗口，把桌前的相册拖给他",
					says: "相册里的我，都没穿裤子！",
				},
				kuaidi: {
					look: "package",
					onto: "chuang",
					plays: posing({ handL: [60, 60], handR: [104, 180] }, { face: "alarmed" }),
					hint: "等朋友在窗口，把屋主抱着的快递拖给他",
					says: "新游戏机，先放你家。别拆！",
				},
				gjyg: {
					look: hanger,
					at: [240, 340],
					plays: cheer({ thing: null }),
					hint: "墙上挂着的干净衣服，拖给屋主换上",
					says: "干净衣服！吊牌别剪，明天还要退。",
				},
				shouji: {
					look: "mobile-phone",
					at: [120, -300],
					takesPress: true,
					plays: phone(),
					hint: "换好衣服、送走快递，再把响了的手机给屋主",
					says: "喂？我？我在看书！你上来吧！",
				},
			},
			voices: { nan: "man", watcher: "man", nv: "woman", xia: "woman", bao: "man" },
			lines: {
				1: ["nan", "她五分钟就到！哥们儿，快来窗口接东西！"],
				14: ["watcher", "……第一关真难。"],
				17: ["nan", "纸篓太小，会露出来！她一眼就看见！"],
				18: ["nan", "柜子她一定会打开看！"],
				24: ["nan", "抽屉？她第一个翻的就是抽屉！"],
				20: ["nan", "干净的不用藏！藏了我穿什么？"],
				21: ["nan", "脏衣服扔了？明天我穿什么！"],
				22: ["nan", "脏衣服也送他？我还想要朋友！"],
				23: ["nan", "刚脱下来，别让我再穿！"],
				19: ["nan", "这个也送人？我还要过日子！"],
				16: ["nan", "等他来接！不然掉下去了！"],
				2: ["xia", "哎哟！谁往我头上扔东西？！"],
				13: ["nv", "哇，真干净！你变了！"],
				15: ["bao", "哥们儿，还有要扔的吗？"],
			},
		}),
	};
});
