import { Level4242 } from "../../game/subLevelCode4/Level4242";
import { combined } from "../kit/combined";
import { dance, fly, holding, posing, shake, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { bulb, onCord } from "../kit/onCord";
import { hauntedRoom } from "../kit/places";
import { at, box, disc, hang, markup, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { cupboard, curtain, door, gravestone, painting, wardrobe, windowFrame } from "../kit/things";
import { vase } from "../kit/things/vase";
import { toned } from "../kit/toned";
import { level } from "../level";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4242, () => {
	const portrait = picture(
		{ name: "portrait of a skull", tells: true },
		150,
		170,
		() =>
			box(0, 0, 150, 170, "#6b4a3a", 8) +
			box(14, 14, 122, 142, "#b9aec4", 4) +
			at(20, 26, markup(icon("skull-and-crossbones", 110))),
	);
	const night = windowFrame({ width: 190, height: 220, time: "night", frame: "#8d7f98" });
	/** Cheerful on both sides, so that night can still be seen between them. */
	const curtains = combined(
		curtain({ width: 190, height: 210, color: "#ff8fae", open: true }),
		...[-75, 75].flatMap((x) => [70, 0, -70].map((y) => [icon("blossom", 30), x, y] as const)),
	);
	const cuckoo = combined(icon("mantelpiece-clock", 130), [icon("bird", 62), 0, 48]);
	const bow = picture("low bow", 80, 150, () => at(0, 70, markup(icon("ribbon", 80))));
	const blood = picture(
		{ name: "red drips", flat: true },
		130,
		130,
		() =>
			shape(
				"M6 8Q60 -6 124 8Q128 30 116 32T110 78Q102 92 94 78T88 40T72 44T66 108Q58 124 50 108T44 46T28 40T24 62Q16 72 10 60T6 8z",
				"#c22a35",
			) + disc(58, 122, 7, "#c22a35"),
	);
	/** With it the whole room looks friendlier. */
	const electric = shining(onCord(bulb), { ...LAMPLIGHT, reach: 1300, from: 0.2, strength: 0.2 });
	const stone = gravestone({ width: 110, height: 130 });
	/** It leans on the wall until it becomes a wardrobe. */
	const coffin = picture("coffin on its end", 180, 250, () =>
		at(90, 128, hang(icon("coffin", 250), 0, 0), 1, 40),
	);

	/** Nothing to see behind her hand. */
	const praises = posing(
		{ lean: -4, head: -6, handL: [96, 44], handR: [128, 186], legL: -9 },
		{ face: "happy" },
	);

	return {
		row: {
			configId: 4242,
			levelName: "鬼屋出租",
			title: "鬼屋要租出去！弄温馨一点，最后再开门",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		...spotScene(Level4242, {
			place: hauntedRoom({ only: [] }),
			things: [
				motto("拎包入住", "neon"),
				improves("zhu_wang", toned(icon("spider-web", 130), "#f0eaf6", 0.7), icon("wind-chime", 130)).at(
					-300,
					395,
				),
				improves("qiang", portrait, painting({ motif: "hills", width: 150, height: 170 })).at(-290, 190),
				improves("chuang_hu", night, combined(night, [curtains, 0, 0])).at(-95, 215),
				improves("deng", onCord(icon("candle", 100)), electric).at(75, 340),
				improves("xue", blood, combined(blood, [icon("tomato", 104), 0, 22])).at(75, 190),
				improves("bian_fu", icon("bat", 120), cuckoo).at(285, 345),
				improves(
					"men",
					door({ width: 190, height: 400, color: "#5b4b5a" }),
					door({ width: 190, height: 400, color: "#5b4b5a", open: true }),
				).at(275, -130),
				improves("guan_cai", coffin, wardrobe({ width: 180, height: 300 })).at(-272, -150),
				thing("", cupboard({ width: 240, height: 200, color: "#7a6478" })).at(-65, -40),
				improves("gu_tou", icon("skull", 96), icon("teddy-bear", 110)).at(-125, 54),
				improves("hua", vase("wilted-flower", "#7c6a8c"), vase("bouquet", "#7c6a8c")).at(-10, 54),
				person(
					"ke_ren",
					"man-student",
					{ top: "orange" },
					{ "4242_14": shock() },
					{ xing_li: { holds: icon("guitar", 170) } },
				)
					.at(250, -190)
					.scaled(0.76)
					.hidden(),
				improves("tai_shi", stone, combined(stone, [icon("potted-plant", 110), 0, -4])).at(-312, -268),
				nearer(
					animal(
						"gui",
						"ghost",
						{ size: 270 },
						{
							idle: fly({ face: "plain" }),
							idle3: shake({ thing: icon("teapot", 100) }),
							"4242_12": dance(),
							"4242_13": holding(icon("teapot", 100), fly({ face: "happy" })),
						},
						{ yi_fu: { wears: bow } },
					).at(-122, -262),
					1.14,
				),
				nearer(
					person(
						"nv1",
						"woman-blonde-hair",
						{ clothes: "suit", top: "red" },
						{ idle: praises, idle3: shock() },
					)
						.at(176, -266)
						.scaled(1.1),
					1.14,
				),
			],
			tray: { columns: 7, cell: 96 },
			speaker: "nv1",
			spots: {
				1: {
					look: "framed-picture",
					onto: "qiang",
					hint: "墙上挂的，太不吉利",
					says: "换张风景画，眼睛不会跟着人转。",
				},
				2: {
					look: "light-bulb",
					onto: "deng",
					hint: "蜡烛自己会灭，换一个",
					says: "装个电灯，别再自己吹灭了。",
				},
				3: {
					look: "wind-chime",
					onto: "zhu_wang",
					hint: "角落里挂点好听的",
					says: "蜘蛛搬走了，风铃搬来了。",
				},
				4: {
					look: "teddy-bear",
					onto: "gu_tou",
					hint: "架子上那位，瘦过头了",
					says: "小熊坐这儿。骷髅先生，请让一让。",
				},
				5: {
					look: curtain({ width: 90, height: 96, color: "#ff8fae", open: true }),
					onto: "chuang_hu",
					hint: "外面永远是半夜？遮一遮",
					says: "挂上花窗帘！半夜，也像春天。",
				},
				6: {
					look: cuckoo,
					onto: "bian_fu",
					hint: "换一位到点才叫的",
					says: "布谷钟到点才叫，蝙蝠是半夜乱叫。",
				},
				7: {
					look: wardrobe({ width: 60, height: 96 }),
					onto: "guan_cai",
					hint: "角落那个“柜子”，里面有人住",
					says: "换个衣柜！里面那位，请出来一下。",
				},
				8: { look: "tomato", onto: "xue", hint: "墙上红红的，就说是……", says: "这是番茄汁！厨房朝南。" },
				9: { look: "bouquet", onto: "hua", hint: "花早就放弃打扮了", says: "鲜花！房租加两百。" },
				10: {
					look: "potted-plant",
					onto: "tai_shi",
					hint: "屋里立块石头，像话吗？",
					says: "石头上摆个盆栽，名字就看不见了。",
				},
				11: { look: "ribbon", onto: "gui", hint: "原来的住户，也打扮一下", says: "戴上领结，你就是管家。" },
				12: { look: "teapot", onto: "gui", hint: "先穿戴好，再端茶", says: "给客人倒茶，不许穿过客人！" },
				13: { look: "key", onto: "men", hint: "都弄好了，再开门", says: "欢迎看房！安静，有邻居……没邻居。" },
			},
			voices: { nv1: "woman", ke_ren: "man", gui: "ghost" },
			lines: {
				21: ["nv1", "他还没打扮好，会吓跑客人的！"],
				22: ["nv1", "瓶里得插鲜花！盆栽去挡那块石头！"],
				23: ["nv1", "蝙蝠会跟着它摇！挂那边墙角吧。"],
				24: ["nv1", "墙角看不清几点！先换掉乱叫的那位！"],
				25: ["nv1", "给石碑献花？那更像了！插瓶里！"],
				26: ["nv1", "这是挂钟！墙上那位半夜乱叫的，换成它！"],
				27: ["nv1", "茶壶别摆着，得有人端给客人！"],
				1: ["nv1", "这房子三年没人租，只有一点点小问题。"],
				2: ["gui", "我就是那个小问题……客人还看不见我。"],
				16: ["ke_ren", "这么便宜？！……行，鬼也得交一半房租！"],
				19: ["gui", "我……死的时候\n没带钱包。"],
				17: ["nv1", "没戴领结，客人只看见茶壶在飞啊！"],
				18: ["ke_ren", "妈呀——！我还是睡公园吧！"],
			},
		}),
	};
});
