import { Level4278 } from "../../game/subLevelCode4/Level4278";
import {
	beHit,
	greet,
	handsOn,
	hit,
	laugh,
	posing,
	pull,
	rage,
	shake,
	shiver,
	shock,
	sleep,
	sulk,
	talk,
	wave,
} from "../kit/figures";
import { onHead } from "../kit/headgear";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { box, disc, drawing, faint, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bars, bundleOfRope, goldChain, spade, stockings } from "../kit/things";
import { coiledWhip } from "../kit/things/coiledWhip";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { higher } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

export default level(Level4278, () => {
	const DOORWAY = picture(
		"doorway without a door",
		310,
		500,
		() =>
			box(0, 0, 310, 500, "#7a5236", 8) +
			box(20, 20, 270, 480, "#57445c") +
			box(20, 400, 270, 100, "#43344a") +
			line("M60 60V360M120 40V380M190 40V380M250 60V360", "#4d3c53", 8),
	);
	/** Two boards on ropes: whatever lies on them would like to come down. */
	const BOARDS = picture(
		"boards above the door",
		660,
		630,
		() =>
			line("M10 0V622M650 0V622", "#d9b57a", 8) +
			[504, 604].map((y) => box(0, y, 660, 20, "#b9774a", 6) + box(0, y, 660, 8, "#d99a62", 4)).join(""),
	);
	/** Only its rust still holds it. */
	const LOOSE_BAR = picture("loose iron bar", 96, 226, () =>
		[
			box(38, 0, 20, 226, "#8a4a2c", 5),
			box(41, 3, 6, 220, "#d98a55", 3),
			line("M52 34v26M52 96v14M52 150v34", "#5f2f1a", 5),
		].join(""),
	);
	const STICK = picture("stick", 110, 110, () =>
		[
			line("M14 98L92 16", "#7d4f2e", 17),
			line("M16 94L90 18", "#b97c48", 8),
			disc(93, 15, 12, "#9a6238"),
		].join(""),
	);
	const CUFFS = picture(
		"handcuffs",
		120,
		80,
		() =>
			[28, 92]
				.map((x) => disc(x, 46, 26, "#59657a") + disc(x, 44, 25, "#c3cddb") + disc(x, 45, 15, "#6f7a8e"))
				.join("") + line("M46 26q14 -16 28 0", "#59657a", 8),
	);
	const BLINDFOLD = picture(
		"blindfold",
		120,
		70,
		() =>
			line("M4 24Q60 4 116 24", "#4a2f6b", 7) +
			shape("M10 22Q60 6 110 22Q116 58 84 60Q66 60 60 44Q54 60 36 60Q4 58 10 22z", "#7d55b8") +
			line("M26 38q10 10 22 0M72 38q10 10 22 0", "#efe3ff", 5),
	);
	/** Pushed up, so that she sees what he does. */
	const ON_HER_HEAD = onHead("blindfold pushed up", 10, 80, () =>
		[
			line("M-84 56Q0 10 84 56", "#4a2f6b", 12),
			shape("M-66 26Q0 4 66 26L62 56Q28 66 6 50Q0 46 -6 50Q-28 66 -62 56z", "#7d55b8"),
			line("M-48 38q12 9 26 0M22 38q12 9 26 0", "#efe3ff", 6),
		].join(""),
	);
	/** Her cry for help, ready to take off. */
	const PLANE = picture(
		"paper plane",
		124,
		100,
		() =>
			shape("M2 30L122 6L52 66z", "#5f7ea8") +
			shape("M52 66L122 6L66 96z", "#5f7ea8") +
			shape("M8 32L112 11L50 60z", "#ffffff") +
			shape("M50 60L112 11L40 78z", "#8fb4de") +
			shape("M56 64L114 13L67 88z", "#cfe3f7") +
			line("M40 33L78 25M46 43L74 34", "#e0463f", 5),
	);
	const BRAID = picture("braid", 50, 170, () =>
		[
			times(5, (i) => oval(25, 20 + i * 27, 21 - i * 1.5, 18, i % 2 ? "#3a2b33" : "#4b3842")),
			box(14, 138, 22, 10, "#ff5f7d", 4),
			shape("M16 146H34L40 168L25 160L10 168z", "#3a2b33"),
		].join(""),
	);
	const TIED = picture("rope round her", 130, 60, () =>
		times(3, (i) =>
			line(
				`M${24 - i * 7} ${6 + i * 17}Q65 ${32 + i * 17} ${106 + i * 7} ${6 + i * 17}`,
				i % 2 ? "#c99a52" : "#e3bb72",
				12,
			),
		),
	);
	/** Over his head, with the feet hanging down like ears. */
	const MASK = drawing(
		{ name: "stockings over his head", flies: true },
		260,
		230,
		() =>
			faint(0.42, shape("M44 190Q4 40 130 26Q256 40 216 190Q196 230 130 230T44 190z", "#8a55b8")) +
			shape("M112 48Q60 -18 22 36Q-4 76 14 130Q30 146 40 124Q34 70 60 50Q90 36 124 62z", "#8a55b8") +
			shape("M148 48Q200 -18 238 36Q264 76 246 130Q230 146 220 124Q226 70 200 50Q170 36 136 62z", "#6f3f9c"),
	);
	/** He has locked her up, and holds the bars himself now. */
	const HOLDS = handsOn(posing({ lean: 2 }, { face: "sly", mouth: "grin" }), {
		left: [130, 10],
		right: [262, 10],
	});

	const hook = picture(
		{ name: "hook for a coat", furnishes: true },
		70,
		44,
		() => box(2, 0, 66, 18, "#8a5a35", 7) + line("M35 10V38", "#5b3a2a", 9),
	);

	return {
		row: {
			configId: 4278,
			levelName: "强盗的小黑屋",
			title: "被强盗关起来了！\n门上的架子堆满，等他进来",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4278, {
			place: room({ only: [], plain: true, time: "dusk", freeCorners: true }),
			things: (acts) => [
				motto("一碰就醒", "old", -150),
				thing("", hook).at(-318, 252),
				thing("", DOORWAY).at(196, 20),
				wearing(
					person(
						"daitu",
						"man-beard",
						{ clothes: "shirt", top: "black", pattern: "stripes", build: "fat" },
						{
							idle: sleep(),
							wakes: rage(),
							looksUp: posing({ head: 3 }, { face: "startled", looks: "up" }),
							beaten: beHit(),
							caught: posing({ handL: [96, 150], handR: [96, 150] }, { face: "content", talks: true }),
						},
					)
						.at(200, -225)
						.scaled(0.85),
					thing("lian", goldChain()).at(0, 196).hidden(),
					thing("wa", MASK).at(0, 346).hidden(),
				),
				person("nv2", "woman", { clothes: "frock", top: "pink" }, { idle: HOLDS }).at(196, -225).hidden(),
				thing("zhalan", bars({ width: 274, height: 480, broken: 2 })).at(196, 20),
				thing("fei_ji", PLANE).at(0, 436).turned(-48).hidden(),
				higher(thing("jia", BOARDS).at(0, 636).inSight(), 80),
				// What is heaped up may be put there as well.
				higher(area("mending", 0, 440, 720, 230), 80),
				area("menkuang", 196, 290, 330, 90),
				higher(
					group(
						"dui",
						Array.from({ length: 11 }, (_, i) =>
							slotAt(-262 + (i % 6) * 105 + (i > 5 ? 52 : 0), i < 6 ? 488 : 388, 88),
						),
					),
					80,
				),
				wearing(
					person(
						"nv",
						"woman",
						{ clothes: "frock", top: "pink" },
						{
							...acts("nv"),
							idle: posing(
								{ handL: [40, 60], handR: [60, 180], lean: -2 },
								{ face: "sly", watches: "right" },
							),
							blinks: shock({ face: "happy" }),
						},
						{
							yanzhao: { hat: ON_HER_HEAD },
							xianglian: { wears: goldChain() },
							siwa: { stockings: "purple" },
						},
					)
						.at(-190, -256)
						.scaled(1.2),
					thing("bian", BRAID).at(-66, 236),
					thing("kun", TIED).at(0, 130),
					thing("snip", icon("scissors", 130)).at(60, 124).hidden(),
				),
			],
			isFixed: true,
			tray: { columns: 8, cell: 86 },
			speaker: "nv",
			onto: ["nv", "mending", "menkuang"],
			items: {
				tielian: {
					look: "chains",
					plays: shake(),
					hint: "铁链拖到上面的架子上",
					says: "拴狗的铁链！轻点放……嘘，没响！",
				},
				gunzi: {
					look: STICK,
					plays: hit({ face: "happy" }),
					hint: "棍子拖到上面的架子上",
					says: "棍子！他打人用的，今天换他挨。",
				},
				tiechan: { look: spade(), plays: pull, hint: "铁铲拖到上面的架子上", says: "铁铲！掉下来特别响。" },
				shoukao: {
					look: CUFFS,
					plays: greet,
					hint: "手铐拖到上面的架子上",
					says: "手铐！自动上锁，包他满意。",
				},
				yifu: {
					look: "coat",
					at: [-318, 200],
					plays: talk(),
					hint: "墙上的黄大衣拖到架子上",
					says: "拿他的大衣盖上，他就看不见了。",
				},
				bianzi: {
					look: coiledWhip(),
					plays: wave({ face: "happy" }),
					hint: "卷着的鞭子拖到架子上",
					says: "赶驴的鞭子。今天赶他！",
				},
				yanzhao: {
					look: BLINDFOLD,
					hint: "她头顶的紫眼罩拖到架子上",
					says: "蒙我眼睛的，还给他！……哇，这屋真丑。",
				},
				jiandao: { look: "scissors", onto: "nv" },
				shenzi: {
					look: bundleOfRope(),
					at: [-60, -300],
					plays: pull,
					hint: "剪刀给她，再把掉下的绳子拖到架子上",
					says: "绳子一起还！捆得我腿都麻了。",
				},
				toufa: {
					look: "scissors",
					onto: "nv",
					worn: BRAID,
					plays: shock({ face: "happy" }),
					hint: "剪刀给她两次：先剪绳子，再剪辫子",
					says: "咔嚓！头发撒下来，痒死他！",
				},
				xianglian: {
					look: goldChain(),
					plays: sulk(),
					hint: "她脖子上的金项链拖到架子上",
					says: "他想要项链？给他！……从上面给。",
				},
				siwa: {
					look: stockings("purple"),
					plays: laugh(),
					hint: "她腿上的紫丝袜拖到架子上",
					says: "丝袜也给他！强盗不都套头上吗？",
				},
				// They wake him from where everything else is heaped up, too.
				langan: { look: LOOSE_BAR, onto: ["nv", "mending", "menkuang"], at: [230, -102] },
				zhi: {
					onto: ["nv", "mending", "menkuang"],
					look: PLANE,
					plays: shiver({ thing: null }),
					says: "求救的纸飞机，自己先逃了！",
				},
			},
			voices: { nv: "woman", daitu: "man", nv2: "woman" },
			lines: {
				1: ["nv", "他睡着了！东西堆上架子，等他进来！"],
				2: ["daitu", "谁？！敢吵我睡觉！"],
				15: ["nv", "好了！喂——开饭啦！"],
				16: ["daitu", "丝袜套头上……我终于像个强盗了！"],
				18: ["nv2", "真像！门我帮你锁好了！"],
				17: effect("tear", "4278_cut"),
				20: ["nv", "别吵醒他！放到上头的架子！"],
				23: ["nv", "别拔栏杆！门一晃，他准醒！"],
				24: ["nv", "我身上捆的、戴的、穿的，全堆上去！"],
				25: ["nv", "剪刀别放！先给我松绑！"],
				26: ["nv", "剪刀先留着！我这儿还有得剪！"],
				27: ["nv", "还差一样……强盗头上，都套什么来着？"],
				28: ["nv", "就剩鞋了！鞋得留着，我还要跑路！"],
				22: ["nv", "纸飞机？一飞出去，准砸他头上！"],
			},
		}),
	};
});
