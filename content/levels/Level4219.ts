import type { Picture } from "../../engine";
import { Level4219 } from "../../game/subLevelCode4/Level4219";
import { combined } from "../kit/combined";
import {
	BEHIND,
	breathe,
	doll,
	type Face,
	fingersRound,
	halfOf,
	inStance,
	keeping,
	type Motion,
	motion,
	shock,
	sleep,
	still,
	swing,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, cutTo, disc, drawing, hang, line, markup, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { bed, cord, cupboard, curtain, television, windowFrame } from "../kit/things";
import { featherDuster } from "../kit/things/cleaners";
import { gong } from "../kit/things/gong";
import { pillowEdge, quilt } from "../kit/things/quilt";
import { squeakyChicken } from "../kit/things/squeakyChicken";
import { thought } from "../kit/thought";
import { worn } from "../kit/worn";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { paperMotto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { area, thing } from "../scene/thing";

export default level(Level4219, () => {
	/** Her arms are warm. */
	const underTheQuilt = (doing: Motion) => keeping(doing, { handL: BEHIND, handR: BEHIND });
	/** She turns over in her sleep, and something passes over her face. */
	const turns = (face: Face) => underTheQuilt(breathe({ length: 1.6, face }));
	const asleep = underTheQuilt(breathe({ face: "asleep" }));

	/** Not a sound! */
	const hushes = motion(2.4, { face: "worried" }, (share, _, length) => ({
		handL: [126 + 3 * swing(share, length, 0.6), 120],
		handR: [4, 160],
		lean: 7,
		head: 4 + 3 * swing(share, length, 2.4),
		free: { glance: "left", fixed: true },
	}));

	const peg = picture("clothes peg", 60, 90, () =>
		at(
			30,
			45,
			at(0, 0, box(-15, -42, 13, 84, "#2f9fd8", 5), 1, 9) +
				at(0, 0, box(2, -42, 13, 84, "#5fc4f5", 5), 1, -9) +
				disc(0, -2, 11, "#c9d3de") +
				disc(0, -2, 5, "#7d8ea0"),
			1,
			24,
		),
	);
	/** There is somebody in it. */
	const flowers = picture(
		"flowers with a bee",
		90,
		90,
		() => markup(icon("bouquet", 88)) + hang(icon("honeybee", 44), 62, 22),
	);
	/** Who looks out of the box once he is in it. */
	const IN_THE_BOX: Readonly<Record<string, Picture>> = {
		jianjiaoji: squeakyChicken(),
		shouji: icon("mobile-phone", 76),
		suliaojiazi: peg,
		hua: flowers,
		jimaodanzi: featherDuster(),
		zhongluo: gong(),
		naozhong: icon("alarm-clock", 76),
	};

	/** His fingers close round it from the side where his arm is. */
	const cakeInHand = picture(
		"cupcake in a hand",
		100,
		100,
		() => hang(icon("cupcake", 92), 46, 50) + at(96, 70, fingersRound(), 1.5, 80),
	);
	/** A box for toys, deep enough for whoever is noisy: its dark inside, and its front. */
	const inside = picture("inside of the box", 410, 50, () => box(0, 0, 410, 50, "#5a3826", 8));
	const chest = picture(
		"toy box",
		430,
		120,
		() =>
			box(0, 0, 430, 120, "#e0a45e", 10) +
			box(0, 0, 430, 20, "#f3c27f", 8) +
			box(185, 52, 60, 22, "#8a5a35", 11) +
			[40, 110, 320, 390].map((x, i) => disc(x, 68, 17, i % 2 ? "#5087ff" : "#f0464d")).join(""),
	);
	/** The sign of a noise, to either side of what makes it. */
	const waves = picture("noise", 100, 70, () =>
		line("M20 8Q6 35 20 62M6 20Q-2 35 6 50M80 8Q94 35 80 62M94 20Q102 35 94 50", "#f0464d", 6),
	);
	/** She is much too hot under it. */
	const heat = drawing(
		{ name: "heat", tells: true, shines: null, flies: true },
		130,
		70,
		() =>
			line("M14 66q-12 -9 0 -19t0 -19t0 -19M116 66q-12 -9 0 -19t0 -19t0 -19", "#f0464d", 7) +
			hang(icon("sweat-droplets", 54), 65, 34),
	);
	/** Of wool, and three fingers thick. */
	const blanket = drawing("thick blanket", 430, 170, () => {
		const cloth =
			"M10 60Q20 8 120 10Q230 -4 300 8Q400 10 418 60L424 150Q380 172 330 154T220 156T110 154T8 152z";
		return (
			shape(cloth, "#7a3f96") +
			line("M96 14Q84 90 92 150M210 4Q202 90 210 152M322 12Q334 90 324 150", "#b98aec", 15) +
			line("M12 74Q210 40 420 76M8 122Q210 92 424 124", "#f2b84a", 9) +
			line("M8 152T110 154T220 156T330 154T424 150", "#54286c", 6)
		);
	});
	const folded = picture(
		"folded blanket",
		110,
		64,
		() =>
			box(2, 34, 106, 28, "#7a3f96", 12) +
			box(5, 6, 100, 30, "#8f52ae", 13) +
			line("M28 8V60M78 8V60", "#f2b84a", 7),
	);
	/** It falls through the window, right on her face. */
	const sunbeam = drawing({ name: "sunbeam", shines: null, flies: true }, 330, 460, () =>
		fading(
			[
				[0, "#ffe680", 0.62],
				[1, "#fff0a0", 0.34],
			],
			(fill) => shape("M10 0H228L290 420H104z", fill),
		),
	);
	const SET = { width: 290, height: 240 } as const;
	/** He sings at the top of his voice, and there is nobody who listens. */
	const tenor = halfOf(
		"tenor",
		inStance(doll("man-beard", { clothes: "suit", top: "red", trim: "gold", face: "shocked" }), {
			handL: [110, 150],
			handR: [110, 150],
			face: "shocked",
		}),
	);
	const talking = picture(
		{ name: "television with its light on", shines: null },
		SET.width,
		SET.height,
		() => markup(television({ ...SET, on: true })) + cutTo(16, 16, 258, 174, hang(tenor, 145, 104, 0.92)),
	);
	/** It can be darkened. */
	const curtained = picture(
		"window with open curtains",
		230,
		250,
		() =>
			markup(windowFrame({ width: 230, height: 250 })) +
			markup(curtain({ width: 230, height: 250, open: true })),
	);
	const silentCupboard = worn(cupboard({ width: 340, height: 140 }));
	/** It gives its light only when it is dark. */
	const nightLamp = shining(
		picture(
			"night lamp",
			120,
			120,
			() =>
				shape("M74 6C30 2 4 34 8 68C12 102 52 122 88 104C56 100 40 78 42 54C44 32 56 14 74 6z", "#ffd76a") +
				line("M20 66q8 7 16 0", "#b5772a", 4) +
				line("M30 84q8 5 14 -1", "#b5772a", 4),
		),
		LAMPLIGHT,
	);
	/** What makes a noise, and what sleeps like her. */
	const noisy = (what: Picture) =>
		picture(`noisy ${what.name}`, 104, 92, () =>
			[
				hang(what, 52, 48, 76 / what.height),
				line("M10 28Q2 46 10 64M94 28Q102 46 94 64", "#f0464d", 5),
				line("M20 10L12 2M84 10L92 2", "#f0464d", 5),
			].join(""),
		);
	const silent = (what: Picture) =>
		picture(
			{ name: `silent ${what.name}`, tells: true },
			104,
			92,
			() => hang(what, 46, 52, 74 / what.height) + hang(icon("zzz", 42), 82, 20),
		);

	/** Where the toy box stands: at her feet. */
	const BOX = [-10, -244] as const;
	/** What looks out of it is in it, too. */
	const INTO_BOX = ["xiang_zi", "in the box"];

	return {
		row: {
			configId: 4219,
			levelName: "嘘！妈妈睡了",
			title: "妈妈刚睡着！别让她醒过来\n睡着的东西，也别吵醒",
			time: 180,
			tipType: "E",
		},
		card: { at: [-10, -60], width: 720 },
		...itemScene(Level4219, {
			place: livingRoom({ only: [], wall: "#cfe6dc", ownLamp: true, seed: 3 }),
			things: (acts) => [
				thing(
					"dim",
					livingRoom({ only: [], wall: "#cfe6dc", time: "night", ownLamp: true, seed: 3 }),
				).hidden(),
				paperMotto("静音模式"),
				thing("", cord("#a58a5e")).at(294, 740),
				thing("", nightLamp).at(290, 440),
				moving("chuang_hu", curtained, {
					idle2: still({ shows: curtain({ width: 230, height: 250 }) }),
				}).at(-236, 300),
				moving("dian_shi_gui", combined(silentCupboard, [waves, -50, 30]), {
					idle2: still({ shows: silentCupboard }),
				})
					.at(-16, 42)
					.inSight(),
				moving("dian_shi", talking, {
					idle2: still({ shows: television(SET) }),
				})
					.at(20, 160)
					.inSight(),
				thing("sunbeam", sunbeam).at(-190, 74),
				person(
					"hai_zi",
					"boy",
					{ build: "small", top: "green" },
					{ idle: hushes, sleeps: sleep(), startles: shock() },
				)
					.at(200, -176)
					.scaled(1.42),
				thing("chuang", bed({ width: 520, height: 240, color: "#c98a5a" }))
					.at(0, -170)
					.scaled(1.3, 0.9),
				person(
					"ma_ma",
					"woman",
					{ clothes: "shirt", top: "purple", pose: "lies", face: "asleep", legs: false, shadow: false },
					{ ...acts("ma_ma"), idle: asleep, "4219_12": turns("friendly") },
				)
					.at(-20, -192)
					.scaled(1),
				thing("sun on her", softLight("sun on her face", 230, 250, "#ffe27a", 0.62)).at(-156, -74),
				thing("", pillowEdge()).at(-200, -170).scaled(1.1),
				thing("bei_zi", quilt(480, 208, "#f0906c"))
					.at(128, -92)
					.inSight(),
				thing("tan_zi", blanket).at(146, -62).inSight(),
				thing("folded", folded).at(300, -246).hidden(),
				thing("heat", heat).at(-10, 24),
				thing("deep sleep", icon("zzz", 112)).at(-290, 40),
				thing("", inside)
					.at(BOX[0], BOX[1] + 32)
					.scaled(0.5),
				thing("", icon("teddy-bear", 66)).at(BOX[0] + 54, BOX[1] + 50),
				Object.entries(IN_THE_BOX).map(([key, look], i) =>
					thing(`${key} in the box`, look)
						.at(BOX[0] - 78 + (i % 5) * 39, BOX[1] + 40)
						.scaled(54 / look.height)
						.hidden(),
				),
				thing("xiang_zi", chest)
					.at(...BOX)
					.scaled(0.5),
				area("in the box", BOX[0], BOX[1] + 57, 215, 54),
				thing("hungry", thought("fork-and-knife-with-plate")).at(286, 222),
			],
			tray: { columns: 5 },
			// Over her pillow, not over her boy.
			bubbles: [bubble("ma_ma", -216, 128), bubble("hai_zi", 232, 134)],
			speaker: "ma_ma",
			items: {
				jianjiaoji: {
					look: noisy(IN_THE_BOX.jianjiaoji),
					onto: INTO_BOX,
					plays: turns("content"),
					hint: "黄色尖叫鸡拖进床边的箱子",
					says: "别叫……\n不吃鸡！\n呼……",
				},
				shouji: {
					look: noisy(IN_THE_BOX.shouji),
					onto: INTO_BOX,
					plays: turns("happy"),
					hint: "响着的手机拖进床边的箱子",
					says: "便宜九块九？……买十箱……呼……",
				},
				tanzi: {
					by: "tap",
					onto: "tan_zi",
					plays: turns("content"),
					hint: "点紫色厚毯子，掀掉它",
					says: "凉快……谁家孩子，这么懂事……",
				},
				suliaojiazi: {
					look: noisy(peg),
					onto: INTO_BOX,
					plays: turns("laughing"),
					hint: "蓝夹子拖进床边的箱子",
					says: "咔哒……鞋跟断了？……呼……",
				},
				milagao: {
					look: "cupcake",
					onto: "hai_zi",
					plays: turns("loving"),
					lands: { at: [-8, 172], size: 62, on: "hai_zi", part: "head", look: cakeInHand },
					hint: "纸杯蛋糕给男孩，他饿了",
					says: "给我留一口……呼……",
				},
				jimaodanzi: {
					look: noisy(IN_THE_BOX.jimaodanzi),
					onto: INTO_BOX,
					plays: turns("calm"),
					hint: "鸡毛掸子拖进床边的箱子",
					says: "阿……阿……呼……（好险）",
				},
				chuanglian: {
					by: "tap",
					onto: "chuang_hu",
					plays: turns("asleep"),
					hint: "点左边的窗户，拉上窗帘",
					says: "天黑了？……太好了，不用做饭……",
				},
				butter: {
					look: "butter",
					onto: "dian_shi_gui",
					plays: turns("calm"),
					lands: { at: [-150, 181], size: 52 },
					hint: "黄油拖到电视下面的柜子上",
					says: "老公……你的腰……该上油了……呼……",
				},
				hua: {
					look: noisy(flowers),
					onto: INTO_BOX,
					plays: turns("content"),
					hint: "藏着蜜蜂的花拖进床边的箱子",
					says: "好甜的梦……",
				},
				dianshi: {
					by: "tap",
					onto: "dian_shi",
					plays: turns("calm"),
					hint: "点一下电视，关掉",
					says: "别关……我在看呢……呼……",
				},
				zhongluo: { look: silent(IN_THE_BOX.zhongluo), onto: "xiang_zi", plays: turns("shocked") },
				naozhong: {
					look: silent(IN_THE_BOX.naozhong),
					onto: "xiang_zi",
					plays: turns("shocked"),
				},
				"zhongluo>ma_ma": { plays: turns("shocked") },
				"naozhong>ma_ma": { plays: turns("shocked") },
			},
			voices: { ma_ma: "woman", hai_zi: "boy" },
			lines: {
				48: ["hai_zi", "嘘！闹钟一碰就响！"],
				47: ["hai_zi", "嘘！锣一碰就响！"],
				1: ["hai_zi", "嘘……妈妈忙了一天，刚睡着！"],
				2: ["ma_ma", "睡得真香！……咦，屋子怎么也收拾好了？"],
				18: ["ma_ma", "嘘……他也睡着了。站着睡的！"],
				3: ["hai_zi", "它睡得好好的，我碰它干吗……哐！哐哐！"],
				4: ["hai_zi", "吵醒它了！……它的嘴在哪儿？"],
				5: ["hai_zi", "嘘！别往她身上放，会吵醒她！"],
				49: ["hai_zi", "毯子太重，挂不住！窗户有窗帘。"],
				43: ["hai_zi", "扔出去？全楼都得醒！"],
				44: ["hai_zi", "放我手里，它还是响！"],
				45: ["hai_zi", "这个不能空口吃！"],
				46: ["hai_zi", "嘘！它睡得好好的，别碰！"],
				8: effect("scream", "4219_chicken"),
				9: effect("phone", "4219_phone"),
				10: effect("eat", "4219_cake"),
				11: effect("door", "4219_creak"),
				12: effect("bee", "4219_bee"),
				13: effect("gong", "4219_gong"),
				14: effect("click", "4219_off"),
				15: effect("alarm", "4219_alarm"),
				16: effect("click", "4219_peg"),
				17: effect("gasp", "4219_awake"),
			},
		}),
	};
});
