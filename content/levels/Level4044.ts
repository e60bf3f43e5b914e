import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4044 } from "../../game/subLevelCode4/Level4044";
import {
	cheer,
	eat,
	laugh,
	motion,
	nod,
	phone,
	posing,
	rage,
	shiver,
	shock,
	sulk,
	swing,
	think,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { at, box, disc, dots, hang, line, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bathtub, board, door, windowFrame } from "../kit/things";
import { pyjamas } from "../kit/things/pyjamas";
import { squeakyChicken } from "../kit/things/squeakyChicken";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4044, () => {
	/** Heats the water, or has been turned off. */
	const heater = (shows: IconName) =>
		picture(
			`heater with ${shows}`,
			150,
			106,
			() =>
				box(0, 0, 150, 106, "#c9d3dc", 26) +
				box(0, 0, 150, 98, "#ffffff", 26) +
				disc(75, 50, 36, "#e3eef6") +
				hang(icon(shows, 56), 75, 49) +
				disc(128, 80, 7, "#8fa5b5"),
		);
	const router = (isOn: boolean) =>
		picture(
			`router ${isOn}`,
			150,
			100,
			() =>
				line("M24 66V8M126 66V8", "#3d4452", 9) +
				box(0, 58, 150, 42, "#4b5568", 12) +
				dots(isOn ? "#7BF0A8" : "#F0464D", 6, [
					[28, 79],
					[54, 79],
					[80, 79],
				]),
		);
	const tap = (isOpen: boolean) =>
		picture(
			`tap ${isOpen}`,
			130,
			160,
			() =>
				(isOpen ? line("M104 88V156", "#7cc8f2", 18) + line("M100 96V150", "#d5f1ff", 5) : "") +
				line("M6 52H76Q104 52 104 92", "#9fb0bd", 26) +
				line("M10 46H72", "#dfe8ee", 6) +
				box(46, 16, 12, 28, "#8195a3") +
				box(isOpen ? 22 : 42, 4, isOpen ? 60 : 20, 18, "#e0463f", 9),
		);
	/** It hangs over the edge of the tub; the plug is somewhere in the foam. */
	const chain = picture(
		"chain in the foam",
		90,
		100,
		() =>
			line("M64 86V36Q64 18 46 18Q30 18 28 40", "#7d8b98", 5) +
			dots("#b9c5cf", 7, [
				[64, 70],
				[64, 54],
				[64, 38],
				[54, 22],
				[38, 21],
				[29, 36],
			]) +
			disc(64, 88, 10, "#e0463f") +
			disc(24, 46, 17, "#f6fcff") +
			disc(44, 50, 13, "#e4f6ff"),
	);
	const plug = picture(
		"plug on the floor",
		150,
		50,
		() =>
			line("M50 32Q70 6 88 28T138 30", "#7d8b98", 5) +
			dots("#b9c5cf", 7, [
				[62, 20],
				[78, 18],
				[92, 32],
				[108, 38],
				[124, 31],
			]) +
			box(24, 12, 20, 36, "#2f3742", 7) +
			box(6, 16, 22, 28, "#4b5568", 6),
	);
	/** Dry as a rule; whoever touches it turns it upwards, and it sprays him. */
	const shower = (sprays: boolean) =>
		// Nothing of it hangs down to the tap.
		picture(`shower ${sprays}`, 250, 122, () => {
			const head =
				shape("M-32 32Q-30 -2 0 -2Q30 -2 32 32z", "#b9c8d3") +
				shape("M-32 32Q-30 -2 0 -2Q-14 4 -16 32z", "#dfe8ee") +
				box(-37, 28, 74, 13, "#8fa5b5", 6);
			const water = line("M150 62Q196 26 244 40M146 46Q180 4 226 4M152 80Q200 56 246 84", "#7cc8f2", 9);
			return (
				(sprays ? water : "") +
				line("M4 40H60Q90 40 92 66", "#9fb0bd", 15) +
				box(0, 20, 12, 40, "#8195a3", 4) +
				at(94, 72, head, 1, sprays ? -112 : 0)
			);
		});

	/** What he sings about: the sea, and a great deal of it. */
	const SONG = picture({ name: "song of the sea", flies: true }, 290, 250, () => {
		const wave = (y: number) => `M6 ${y}Q42 ${y - 50} 78 ${y - 18}T150 ${y - 18}T222 ${y - 18}T284 ${y - 40}`;
		const note = (x: number, y: number, color: string) =>
			line(`M${x + 14} ${y}V${y - 58}Q${x + 20} ${y - 40} ${x + 38} ${y - 34}`, color, 8) +
			oval(x, y, 18, 14, color);
		return (
			hang(icon("sailboat", 104), 150, 66) +
			[118, 146, 174, 202].map((y) => line(wave(y), "#e9fbff", 6)).join("") +
			note(44, 146, "#ff8a5c") +
			note(122, 190, "#ffd24a") +
			note(204, 158, "#ff6f9c")
		);
	});

	/** Somebody else can't wait, either. */
	const knocked = motion(3, {}, (share, _, length) => ({
		tilt: share < 0.2 ? 1.5 * swing(share, length, 0.2) : 0,
	}));

	/** She can't wait any longer: the knees together, the hands on her ears. */
	const holdsOut = motion(0.8, { face: "straining" }, (share, _, length) => {
		const step = swing(share, length, 0.4);
		return {
			x: 5 * step,
			lean: 7 + 2 * step,
			crouch: 14,
			legL: 13,
			legR: -13,
			handL: [92, 220],
			handR: [78, 224],
		};
	});

	return {
		row: {
			configId: 4044,
			levelName: "男友洗澡",
			title: "男友洗澡，唱了两小时！\n十个办法，请他出来",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4044, {
			place: bathroom({ only: [] }),
			things: (acts) => [
				twoLooks(
					"chuang",
					windowFrame({ width: 200, height: 190 }),
					windowFrame({ width: 200, height: 190, time: "night" }),
				).at(-262, 300),
				moving("men", door({ width: 180, height: 400, color: "#f2d3a2" }), { idle: knocked }).at(286, -190),
				thing("ji", squeakyChicken()).at(-292, 262).hidden(),
				area("chuanghu", -262, 300, 200, 190),
				thing("", SONG).at(-226, 560).with(TallOnly),
				thing("reshuiqi", heater("fire")).at(25, 492),
				thing("xueren", heater("snowflake")).at(25, 492).hidden(),
				thing("", board({ width: 400 })).at(120, 428),
				twoLooks("wifi", router(true), router(false)).at(215, 482),
				twoLooks("pentou", tap(true), tap(false)).at(-305, -20),
				nearer(
					person(
						"nanSpine",
						"man-curly-hair",
						{ clothes: "trunks", top: "sky" },
						{
							...acts("nanSpine"),
							idle: posing(
								{ handL: [140, 200], handR: [30, 176], lean: 5, head: 8 },
								{ face: "happy", talks: true, thing: icon("microphone", 110) },
							),
							"4044_14": nod(),
						},
					)
						.at(-126, -248)
						.scaled(1.08),
					1.14,
					// The water reaches up to his waist.
					-80,
				),
				// His arm lies over it, and still it is the tap.
				area("valve", -315, -12, 136, 190),
				area("huatong", -36, -30, 120, 150),
				area("yifu", 180, 625, 330, 190).with(TallOnly),
				twoLooks("huasa", shower(false), shower(true)).at(-250, 142),
				// His face is no part of it.
				area("huasa_tou", -312, 140, 126, 124),
				twoLooks(
					"yugang",
					bathtub({ width: 430, height: 210 }),
					bathtub({ width: 430, height: 210, foam: false }),
				).at(-130, -190),
				twoLooks("tielian", chain, plug).at(34, -108),
				nearer(
					person(
						"nv1",
						"woman",
						{ clothes: "tshirt", top: "rosy" },
						{ ...acts("nv1"), idle: holdsOut, "4044_15": rage() },
						{
							shuiyi: { clothes: "shirt", top: "#7cc0ee", bottom: "#5aa6dc", pattern: "dots" },
							gun: { holds: icon("water-pistol", 110), holdsIn: "left" },
						},
					)
						.at(244, -290)
						.scaled(0.96),
					1.14,
				),
			],
			tray: { columns: 5, cell: 104 },
			speaker: "nanSpine",
			items: {
				yashua: {
					look: "toothbrush",
					plays: eat,
					hint: "牙刷给唱歌的男友，堵住嘴",
					says: "咕噜咕噜……刷牙版《大海》，更好听！",
				},
				zishuiqiang: {
					look: "water-pistol",
					onto: ["nanSpine", "nv1"],
					plays: laugh({ thing: null }),
					hint: "水枪给男友，滋他",
					says: "哇！还有下雨的伴奏！",
				},
				reshuiqi: {
					by: "tap",
					plays: shiver(),
					hint: "点一下架子上带火苗的热水器",
					says: "冷冷冷！……咦，高音上去了！",
				},
				jianjiaoji: {
					look: squeakyChicken(),
					onto: "chuanghu",
					plays: cheer({ thing: null }),
					hint: "黄色尖叫鸡拖到窗户上",
					says: "窗外有人鼓掌！……哦，是在关窗。",
				},
				pentou: {
					by: "tap",
					onto: "valve",
					plays: think(),
					hint: "点一下浴缸左边的水龙头",
					says: "水声没了？清唱！清唱才见功夫！",
				},
				tielian: {
					by: "tap",
					plays: shock(),
					hint: "点一下浴缸边上的链子，拔塞子",
					says: "我的大海！……流走了！",
				},
				huasa: {
					by: "tap",
					onto: "huasa_tou",
					plays: laugh(),
					hint: "点一下左边墙上的花洒",
					says: "噗！正中鼻孔！哈哈哈，痒！",
				},
				shuiyi: {
					look: pyjamas("#7cc0ee", "#5aa6dc"),
					plays: sulk,
					hint: "蓝睡衣给姑娘，天黑了",
					says: [["nv1", "睡衣都换好了，天都黑了。"]],
				},
				shouji: {
					look: "mobile-phone",
					plays: phone({ thing: icon("mobile-phone", 90) }),
					hint: "姑娘换好睡衣，把手机给她",
					says: [
						["nv1", "喂，楼下吗？你们也听见了？"],
						["nv1", "……他们说，想点一首歌。"],
					],
				},
				ta: { by: "tap", onto: "nanSpine", says: "别碰我！越碰，我越抱紧浴缸！" },
				men: { by: "tap", says: [["nv1", "别敲啦，妈！我也还没轮上！"]] },
				yifu: { by: "tap", says: [["nv1", "不给！他一擦干，又能接着唱。"]] },
				huatong: { by: "tap", says: "话筒？长手上了，拔不下来！" },
				chuanghu: { by: "tap", says: [["nv1", "窗外好安静……就他吵！"]] },
				wifi: {
					by: "tap",
					plays: rage(),
					hint: "点一下架子上的黑色路由器，断网",
					says: "伴奏呢？！谁动了我的网？！",
				},
			},
			voices: { nanSpine: "man", nv1: "woman" },
			lines: {
				1: ["nanSpine", "大海啊～～全是水～～～"],
				2: ["nv1", "两个小时了！我要上厕所！"],
				14: ["nanSpine", "好啦好啦，我出来了。"],
				15: ["nv1", "终于！！……你怎么又进去了？"],
				16: ["nv1", "等等，他今晚出不来了，我先换睡衣。"],
				17: ["nanSpine", "别碰塞子！我盯着呢！"],
				18: effect("spray", "4044_shower"),
				19: ["nanSpine", "我忘了洗头。"],
				24: ["nanSpine", "它想跟我比嗓门？没门！"],
				25: ["nanSpine", "我还没泡够！谁困了谁换。"],
				26: ["nanSpine", "找我？让她接，我正唱高潮呢！"],
				28: ["nanSpine", "听！这哗哗的水声，就是我的乐队！"],
				27: ["nv1", "我早就刷过牙了！"],
			},
		}),
	};
});
