import { Level4242 } from "../../game/subLevelCode4/Level4242";
import { cheer, dance, fly, point, shake, shock, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { hauntedRoom } from "../kit/places";
import { board, door } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";

export default level(Level4242, () => ({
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
			thing("", board({ width: 580 })).at(-65, 288),
			thing("", board({ width: 430 })).at(-125, 412),
			exchanged("qiang", "skull-and-crossbones", "framed-picture", -290, 425, 100),
			exchanged("zhu_wang", "spider-web", "wind-chime", -120, 425, 100),
			exchanged("deng", "candle", "light-bulb", 40, 425, 100),
			exchanged("xue", "drop-of-blood", "tomato", -300, 288, 100),
			exchanged("gu_tou", "skull", "teddy-bear", -180, 288, 110),
			exchanged("hua", "wilted-flower", "bouquet", -60, 288, 110),
			exchanged("bian_fu", "bat", "parrot", 310, 425, 100),
			improves(
				"men",
				door({ width: 200, height: 410, color: "#5b4b5a" }),
				door({ width: 200, height: 410, color: "#5b4b5a", open: true }),
			).at(265, -170),
			person("ke_ren", "man-student", { top: "orange" }, { idle: wave(), "4242_14": shock() })
				.at(248, -190)
				.scaled(0.82)
				.hidden(),
			exchanged("guan_cai", "coffin", "couch-and-lamp", -285, -150, 170),
			exchanged("chuang_hu", "full-moon", "sun-with-face", 150, 288, 90),
			exchanged("tai_shi", "headstone", "potted-plant", -190, -255, 100),
			animal(
				"gui",
				"ghost",
				{ size: 230 },
				{ idle: fly({ face: "plain" }), idle3: shake(), "4242_12": dance(), "4242_13": cheer() },
				{ yi_fu: { wears: icon("ribbon", 90) }, cha: { hat: icon("teapot", 90) } },
			).at(90, -250),
			person("nv1", "woman-blonde-hair", { clothes: "suit", top: "red" }, { idle: point() })
				.at(-60, -250)
				.scaled(0.85),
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
			3: { look: "wind-chime", onto: "zhu_wang", hint: "角落里挂点好听的", says: "蜘蛛搬走了，风铃搬来了。" },
			4: {
				look: "teddy-bear",
				onto: "gu_tou",
				hint: "架子上那位，瘦过头了",
				says: "小熊坐这儿。骷髅先生，请让一让。",
			},
			5: {
				look: "sun-with-face",
				onto: "chuang_hu",
				hint: "外面永远是半夜？",
				says: "贴个太阳，采光就好了！",
			},
			6: { look: "parrot", onto: "bian_fu", hint: "换一位会说话的", says: "鹦鹉好，蝙蝠只会倒着聊天。" },
			7: {
				look: "couch-and-lamp",
				onto: "guan_cai",
				hint: "这张“床”盖子太重",
				says: "加个坐垫，这叫复古沙发。",
			},
			8: { look: "tomato", onto: "xue", hint: "红的那滴，就说是……", says: "这是番茄汁！厨房朝南。" },
			9: { look: "bouquet", onto: "hua", hint: "花早就放弃打扮了", says: "鲜花！房租加两百。" },
			10: {
				look: "potted-plant",
				onto: "tai_shi",
				hint: "屋里立块石头，像话吗？",
				says: "石头上摆盆绿萝，名字就看不见了。",
			},
			11: { look: "ribbon", onto: "gui", hint: "原来的住户，也打扮一下", says: "戴上领结，你就是管家。" },
			12: { look: "teapot", onto: "gui", hint: "先穿戴好，再端茶", says: "给客人倒茶，不许穿过客人！" },
			13: { look: "key", onto: "men", hint: "都弄好了，再开门", says: "欢迎看房！安静，有邻居……没邻居。" },
		},
		voices: { nv1: "woman", ke_ren: "man", gui: "ghost" },
		lines: {
			1: ["nv1", "这房子三年没人租，只有一点点小问题。"],
			2: ["gui", "我就是那个小问题……"],
			16: ["ke_ren", "这么便宜？！……行，鬼也得交一半房租！"],
			17: ["nv1", "没戴领结就端茶？茶壶自己在飞啊！"],
			18: ["ke_ren", "妈呀——！我还是睡公园吧！"],
		},
	}),
}));
