import { call, Mask, type Picture, refTo } from "../../engine";
import { DragOrClick } from "../../game/scripts";
import { Level4147 } from "../../game/subLevelCode4/Level4147";
import {
	adore,
	breathe,
	cheer,
	comeIn,
	type HeadName,
	type Look,
	open,
	portrait,
	posing,
	shake,
	shock,
	sleep,
	walkOff,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { doorFront, oldRoom } from "../kit/places";
import { at, box, cutTo, disc, drawing, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { board, crate, door, jar, table } from "../kit/things";
import { toned } from "../kit/toned";
import { turned } from "../kit/turned";
import { slot } from "../kit/ui";
import { level } from "../level";
import { drawerTray } from "../scene/drawer";
import { moving, person } from "../scene/people";
import { stage as scene } from "../scene/stage";
import { chain, tell } from "../scene/steps";
import { type Said, spoken } from "../scene/story";
import { higher } from "../scene/tall";
import { area, group, nearestLast, Thing, thing } from "../scene/thing";
import { accepts, draggable, swiped, taps } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4147, () => {
	/** The telephone of the street, below its hood. */
	const phoneStand = picture(
		"public telephone",
		170,
		320,
		() =>
			box(74, 176, 22, 140, "#4f6f8c", 4) +
			box(44, 304, 82, 16, "#3d5870", 6) +
			shape("M6 40Q8 4 85 4T164 40V180H6z", "#3f86b8") +
			shape("M20 48Q24 22 85 22T150 48V180H20z", "#27506f") +
			line("M60 13H110", "#fff3dc", 7) +
			box(0, 170, 170, 18, "#68a8d4", 6),
	);
	/** It rings, and lights nothing up. */
	const ringing = picture("red phone", 124, 124, () => markup(icon("telephone", 124)));
	const thimble = picture(
		"thimble",
		52,
		56,
		() =>
			shape("M8 50Q10 4 26 4T44 50z", "#c8ced8") +
			box(3, 44, 46, 10, "#9aa3b2", 5) +
			[
				[20, 18],
				[32, 18],
				[16, 30],
				[26, 30],
				[36, 30],
			]
				.map(([x, y]) => disc(x, y, 2.5, "#8d97a8"))
				.join(""),
	);
	/** What the shop has thrown away, what it really is, and what he says of it. */
	const JUNK: Readonly<
		Record<string, readonly [IconName | Picture, IconName, x: number, y: number, says: string]>
	> = {
		3: ["bowl-with-spoon", "crown", -290, -350, "狗的饭碗下面，是一顶皇冠！"],
		4: ["brick", "gem-stone", 286, -326, "垫过门的这块砖，是蓝宝石！"],
		5: ["potted-plant", "amphora", -300, 130, "花盆是古罗马的！花是昨天的。"],
		6: ["newspaper", "framed-picture", 225, 320, "糊墙的报纸下面，有幅名画！"],
		7: ["rock", "moai", 40, -262, "压咸菜的石头，是三千年的老祖宗！"],
		8: [thimble, "ring", 22, -26, "抽屉里的顶针，是公主的戒指！"],
		9: ["bucket", "trophy", -130, -210, "洗拖把的桶，是皇上的金杯！"],
		10: [turned(icon("broom", 110), -38), "dagger", -325, -95, "扫把的棍子里，藏着一把宝剑！"],
	};
	const rows = Object.entries(JUNK);
	/** One of them lies in the drawer of the table. */
	const inDrawer = (key: string, one: Thing) => (key === "8" ? one.hidden() : one);
	const lens = picture(
		"magnifying glass",
		240,
		240,
		() =>
			line("M156 156L222 222", "#8a5a35", 30) +
			line("M156 156L222 222", "#c98752", 16) +
			`<circle cx="98" cy="98" r="84" fill="#ffffff" fill-opacity="0.08" stroke="#5d6675" stroke-width="16"/>`,
	);
	/** Whoever steps into it is elsewhere; the sisters travel no other way. */
	const portal = picture(
		"magic door",
		190,
		170,
		() =>
			box(8, 150, 174, 20, "#4b3a8f", 6) +
			oval(95, 86, 86, 78, "#6b4fc9") +
			oval(95, 86, 70, 64, "#2b1f66") +
			oval(95, 86, 62, 56, "#3fa9f5") +
			line("M95 86q22 -20 34 4t-24 34t-52 -18t14 -58t70 8", "#c9f0ff", 9) +
			[
				[28, 44],
				[162, 44],
				[14, 100],
				[176, 100],
			]
				.map(([x, y]) => disc(x, y, 7, "#ffd95e"))
				.join(""),
	);
	/** The name of the shop: "the eye that sees". */
	const plaque = picture(
		"plaque of the shop",
		460,
		120,
		() => box(0, 0, 460, 120, "#5b3324", 14) + box(12, 12, 436, 96, "#7a3f2b", 8),
	);
	/** It rattles when the glass comes over it: something is in there. */
	const shut = picture(
		"shut drawer",
		112,
		46,
		() => box(0, 0, 112, 46, "#8a4f30", 6) + box(6, 6, 100, 34, "#a8643f", 4) + disc(56, 23, 9, "#ffcf4a"),
	);
	/** It is pulled out: one looks into it from above. */
	const pulledOut = picture(
		"open drawer",
		130,
		92,
		() =>
			shape("M20 4H110L122 54H8z", "#4a2a1c") +
			box(2, 50, 126, 40, "#a0633f", 6) +
			disc(65, 70, 7, "#ffcf4a"),
	);
	/** Nobody had time to pack properly: it comes out at the top, and hangs down in front. */
	const luggage = drawing("suitcase with underpants", 210, 250, () =>
		[
			at(48, 8, markup(icon("t-shirt", 112)), 1, -10),
			at(10, 50, markup(icon("luggage", 190))),
			at(44, 92, markup(icon("briefs", 92)), 1, 8),
		].join(""),
	);
	/** What the shop shows in the evening. */
	const shopWindow = shining(
		picture("shop window with antiques", 300, 330, () =>
			[
				box(0, 8, 300, 322, "#5b3324", 10),
				fading(
					[
						[0, "#ffe9a8"],
						[1, "#f7b765"],
					],
					(fill) => box(18, 26, 264, 276, fill, 4),
				),
				box(18, 152, 264, 12, "#9a5f38"),
				hang(icon("mantelpiece-clock", 92), 78, 108),
				hang(icon("teapot", 84), 158, 116),
				hang(icon("nesting-dolls", 76), 230, 118),
				hang(icon("amphora", 124), 96, 240),
				hang(icon("crown", 90), 206, 262),
				box(-6, 302, 312, 28, "#7a4630", 6),
				box(-6, 302, 312, 9, "#b0714a", 4),
			].join(""),
		),
		{ ...LAMPLIGHT, reach: 420 },
	);
	/** The whole house enjoys it, behind its windows: tall phones show them. */
	const NEIGHBOURS = [
		portrait("old-woman", 132, { face: "laughing" }),
		portrait("man-bald", 132, { face: "shocked" }),
	].map((one) =>
		drawing(`${one.name} at a window`, 132, 108, () =>
			cutTo(0, 0, 132, 108, markup(toned(one, "#a7b4c4", 0.22))),
		),
	);
	const sister = (n: number, head: HeadName, look: Look) =>
		person(`nv${n}`, head, look, { come: comeIn({ length: 0.9 }), idle: breathe({ face: "happy" }) })
			// Two rows, so that all faces are seen; who speaks when all are there stands behind, with the wall above her.
			.at([312, 250, 85, 165][n - 1], n === 1 || n === 4 ? -120 : -285)
			.scaled(0.9)
			.hidden();
	const SISTERS: readonly (readonly [HeadName, Look])[] = [
		["woman", { clothes: "gown", top: "red", bottom: "red" }],
		["woman-blonde-hair", { clothes: "suit", top: "white", bottom: "white" }],
		["woman-red-hair", { clothes: "frock", top: "green", bottom: "green" }],
		["woman-curly-hair", { clothes: "gown", top: "purple", bottom: "purple" }],
	];
	/** What the sisters have cooked for him. */
	const DISHES: readonly IconName[] = ["dumpling", "pot-of-food", "shortcake", "steaming-bowl"];
	const him = () =>
		person(
			"nan1",
			"man",
			{ clothes: "tshirt", top: "grey", bottom: "brown", face: "tearful" },
			{
				happy: cheer(),
				idle: posing(
					{ handL: [150, 214], handR: [140, 176], lean: 24, head: -8, legL: -10, legR: 46 },
					{ face: "shocked", watches: "left", carries: true },
				),
				sobs: posing(
					{ handL: [72, 192], handR: [18, 116], lean: 8, head: 6 },
					{ face: "wailing", looks: "left" },
				),
			},
		);
	const glass = () => {
		const steps = chain([tell(Level4147, "TriggerCall", "")]);
		return thing("fdj", lens)
			.at(30, 280)
			.above(2)
			.with(DragOrClick, {
				isStartPos: false,
				clickBack: refTo(steps[0]),
				onTouchStartCallback: call("", Level4147, "touches"),
				onTouchMoveCallback: call("", Level4147, "looks"),
				onTouchEndCallback: call("", Level4147, "lets"),
			})
			.carrying(...steps)
			.hidden();
	};
	/** Pressed, lifted or pulled: whoever touches it means it. */
	const opens = (place: Thing): Thing =>
		swiped(
			taps(place, Level4147, "clickCall", place.name),
			["up", "down", "left", "right"],
			Level4147,
			"TouchInputHandlerCall",
		);
	const VOICES = {
		nan1: "man",
		nan3: "man",
		boss: "oldMan",
		ba_ba: "oldMan",
		dianhua: "woman",
		nv1: "woman",
		nv2: "woman",
		nv3: "girl",
		nv4: "girl",
	} as const;

	/** What the sisters have brought looks out of it. */
	const unpacked = picture(
		"chest with a magnifying glass",
		150,
		310,
		() =>
			hang(icon("magnifying-glass-tilted-left", 120), 75, 62) +
			at(0, 100, markup(crate({ width: 150, height: 110, style: "wood", open: true }))),
	);

	return {
		row: {
			configId: 4147,
			levelName: "被弃赘婿",
			title: "岳父说他没眼光，赶他出门！\n帮他把面子找回来",
			time: 240,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [10, 0], width: 740 },
		...scene({
			place: doorFront({ only: [], wall: "#f0cfa4" }),
			things: [
				group(
					"scene",
					NEIGHBOURS.map((one, i) => thing("", one).at([-292, 12][i] ?? 0, 775)),
					thing("", shopWindow).at(-236, 190),
					thing("", door({ width: 300, height: 520, color: "#d9634a", open: true })).at(200, 130),
					thing("", plaque)
						.at(-52, 470)
						.holding(words("慧眼古玩店", 64, [380, 80], 0xffd98a)),
					// He has the last word, and the last kick.
					person(
						"father",
						"old-man",
						{ clothes: "jacket", top: "brown", bottom: "black", shadow: "near" },
						{
							idle: posing(
								{ handL: [120, 190], handR: [104, 130], lean: -15, head: 10, legL: -78, legR: 6 },
								{ face: "angry", watches: "left" },
							),
						},
					)
						.at(206, -290)
						.scaled(1.28),
					thing("", phoneStand).at(-292, -352),
					moving("phone", ringing, { rings: shake() }).at(-292, -376),
					nearestLast(SISTERS.map(([head, look], i) => sister(i + 1, head, look))),
				),
				thing("luggage", luggage).at(186, -442).turned(-90),
				opens(area("dianhua", -292, -314, 160, 150)),
				opens(area("xz", 235, -215, 190, 150).hidden()),
				accepts(
					moving("chuan_song", portal, { waits: shake() })
						.at(935, -450)
						.scaled(1.3)
						.holding(
							// The sisters have brought it along.
							moving("xiang_zi", crate({ width: 150, height: 110, style: "wood" }), {
								opens: open({ shows: unpacked }),
							})
								.at(0, 184)
								.scaled(0.66)
								.hidden(),
						),
					"nan1",
					[tell(Level4147, "TriggerCall")],
					{ onlyOnce: false },
				),
				opens(area("men", 235, -325, 250, 310).hidden()),
				draggable(him().at(-42, -400).scaled(1.28), "nan1"),
				group(
					"scene2",
					thing("", oldRoom({ only: [] })),
					higher(
						thing("", plaque)
							.at(20, 480)
							.holding(words("慧眼古玩店", 64, [380, 80], 0xffd98a)),
						40,
					),
					// The father of the one who has the last word: he has kept the books for fifty years, mostly asleep.
					person(
						"ba_ba",
						"man-white-hair",
						{ clothes: "jacket", top: "navy" },
						{ idle: sleep(), shocked: shock(), come: comeIn({ length: 0.9 }), go: walkOff({ length: 1 }) },
					)
						.at(26, -72)
						.scaled(0.76),
					thing("", table({ width: 260, height: 160 })).at(60, -60),
					thing("shut", shut).at(22, -26),
					thing("", board({ width: 170 })).at(-300, 66),
					thing("", jar({ width: 110, height: 110 })).at(40, -352),
					thing("drawer", pulledOut).at(22, -50).hidden(),
					rows.map(([key, [junk, , x, y]]) =>
						inDrawer(key, thing(`junk${key}`, typeof junk === "string" ? icon(junk, 110) : junk).at(x, y)),
					),
					// They stand behind the two whom it is about, and hold up what they have cooked.
					group(
						"sisters",
						// Whoever stands farther back comes first.
						[1, 3, 0, 2].map((i) =>
							person(`nv${i + 5}`, ...SISTERS[i], {
								idle: posing(
									{ handL: [64, 40], handR: [66, 292] },
									{ face: "laughing", thing: icon(DISHES[i], 120), carries: true },
								),
							})
								.at(-84 + i * 133, -180 + (i % 2) * 62)
								.scaled(0.88),
						),
					).hidden(),
					person(
						"boss",
						"old-man",
						{ clothes: "robe", top: "brown", bottom: "black" },
						{
							idle: breathe({ face: "cross" }),
							shocked: shock(),
							adores: adore(),
							come: comeIn({ length: 0.9 }),
							go: walkOff({ length: 1 }),
						},
					)
						.at(232, -196)
						.scaled(1),
					// Where the two drink their tea, the old man behind it.
					group(
						"cha_ji",
						thing("", table({ width: 190, height: 84 })).at(256, -190),
						thing("", icon("teapot", 84)).at(232, -112),
						thing("", icon("teacup-without-handle", 46)).at(302, -130),
					),
					person("nan3", "man", { clothes: "tshirt", top: "grey", bottom: "brown" }, { finds: cheer() })
						.at(-178, -176)
						.scaled(1),
				).hidden(),
				opens(area("zhuo_zi", 22, -34, 134, 76).hidden()),
				new Thing("fmask")
					.size(168, 168)
					.above(1)
					.with(Mask, { circles: [{ x: 0, y: 0, radius: 78 }] })
					.holding(
						thing(
							"",
							picture("light", 170, 170, () => disc(85, 85, 84, "#fff3c8")),
						),
						group(
							"inside",
							// Whoever searches the drawer sees that it is shut.
							thing("shut", shut).at(22, -26),
							thing("drawer", pulledOut).at(22, -50).hidden(),
							rows.map(([key, [, real, x, y]]) => inDrawer(key, thing(key, icon(real, 110)).at(x, y))),
						),
					)
					.hidden(),
				drawerTray("scroll", 710, 112)
					.at(0, -470)
					.above(3)
					.holding(
						rows.map((_, i) => thing("", slot(78, 78)).at((i - 3.5) * 84, 0)),
						rows.map(([key, [, real]]) => thing(key, icon(real, 72)).hidden()),
					)
					.hidden(),
				glass(),
			],
			bubbles: [...Object.keys(VOICES), "nv5"],
		}),
		speech: spoken(
			{ ...VOICES, nv5: "woman" },
			new Map<number, Said>([
				[1, ["nan1", "喂？我是……刚被岳父赶出门的女婿。"]],
				[2, ["dianhua", "弟弟！四个姐姐找了你三十年！"]],
				[3, ["nan1", "我有姐姐？四个？！"]],
				[4, ["dianhua", "站着别动！我们这就传送过来！"]],
				[5, ["nv1", "大姐来了！弟弟，你瘦了！"]],
				[6, ["nv2", "二姐来了！弟弟，你胖了！"]],
				[7, ["nv3", "三姐来了！弟弟……哪个是弟弟？"]],
				[8, ["nan1", "等等，让我先哭一会儿。"]],
				[9, ["nv4", "四姐来了！带着咱家的传家宝！"]],
				[10, ["nv4", "就在这个箱子里！"]],
				[11, ["nan1", "是金子吗？"]],
				[12, ["nv1", "比金子厉害！你点开看看！"]],
				[13, ["nan1", "一把……放大镜？"]],
				[14, ["nv4", "它只照真宝贝！走，杀回去！"]],
				[15, ["boss", "你怎么又回来了？"]],
				[16, ["nan3", "爸，这屋里的破烂，能给我吗？"]],
				[17, ["boss", "都是我扔的垃圾，找到就归你！"]],
				[18, ["nan3", "一言为定！"]],
				...rows.map(([key, [, , , , says]]): [number, Said] => [16 + Number(key), ["nan3", says]]),
				[27, ["boss", "我的破烂……全是国宝？！"]],
				[39, ["ba_ba", "儿子！五十年前我就说，别乱扔！"]],
				[28, ["nan3", "爸，您说的，找到就归我。"]],
				[29, ["boss", "女婿！我最有眼光的好女婿！"]],
				[30, ["nv5", "弟弟，走，回家吃饭！"]],
				[31, ["nan3", "宝贝，我都捐给博物馆了。"]],
				[32, ["boss", "那我呢？！"]],
				[33, ["nan3", "您买门票，半价。"]],
				[38, ["nan3", "光用眼看是破烂，得拿放大镜照！"]],
				[34, effect("phone", "4147_rings")],
				[35, effect("magic", "4147_portal")],
				[36, effect("door", "4147_drawer")],
				[37, effect("magic", "4147_found")],
			]),
		),
		hints: [
			"点一下左边响着的电话",
			"点开木箱，再把小伙拖进蓝色旋涡",
			"放大镜拖到左下角的碗上，再点镜片",
			"放大镜拖到右下角的红砖上，再点镜片",
			"放大镜拖到左边的花盆上，再点镜片",
			"放大镜拖到墙上的报纸上，再点镜片",
			"放大镜拖到坛子的石头上，再点镜片",
			"点开桌子的抽屉，放大镜拖过去，再点镜片",
			"放大镜拖到蓝水桶上，再点镜片",
			"放大镜拖到左边的扫把上，再点镜片",
		],
	};
});
