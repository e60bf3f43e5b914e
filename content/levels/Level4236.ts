import { Level4236 } from "../../game/subLevelCode4/Level4236";
import { dance, sleep, sneak, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { at, markup, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, door, longArm, windowFrame } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";

export default level(Level4236, () => ({
	row: {
		configId: 4236,
		levelName: "溜去看灯会",
		title: "布置得像她在睡觉，再翻窗，最后锁门",
		time: 180,
		tipType: "E",
	},
	...spotScene(Level4236, {
		place: oldRoom({ only: [], wall: "#e3c7a3", time: "dusk" }),
		things: [
			thing("", board({ width: 300 })).at(80, 275),
			thing("", board({ width: 170 })).at(60, 412),
			improves(
				"chuang_hu",
				windowFrame({ width: 210, height: 230, time: "night" }),
				picture(
					"open to the lanterns",
					210,
					230,
					() =>
						markup(windowFrame({ width: 210, height: 230, time: "night" })) +
						at(20, 20, markup(icon("red-paper-lantern", 70))) +
						at(110, 90, markup(icon("knot", 90))),
				),
			).at(-250, 275),
			exchanged("deng", "candle", "crescent-moon", 10, 288, 100),
			exchanged("fancai", "cooked-rice", "bowl-with-spoon", 140, 288, 100),
			exchanged("qiang", "parrot", "zzz", 60, 425, 100),
			improves(
				"men",
				door({ width: 190, height: 400 }),
				picture(
					"shut and locked",
					190,
					400,
					() => markup(door({ width: 190, height: 400 })) + at(50, 120, markup(icon("locked", 90))),
				),
			).at(275, -170),
			exchanged("chuang", "bed", "person-in-bed", -275, -150, 190),
			exchanged("di_ban", "running-shoe", "thong-sandal", -308, -255, 90),
			exchanged("chuang_tou_gui", "books", "alarm-clock", -200, -255, 84),
			person(
				"nv2",
				"girl",
				{ clothes: "tunic", top: "mint" },
				{ idle: wave(), "4236_8": dance(), "4236_9": sleep() },
				{ yi_fu2: { clothes: "gown", top: "pink", trim: "gold" } },
			)
				.at(140, -250)
				.scaled(0.8),
			person("nv1", "woman", { clothes: "gown", top: "purple", trim: "gold" }, { idle: sneak() })
				.at(-42, -250)
				.scaled(0.82),
			grabber(longArm("#f8c8a4", "smooth", "#7a4a21")),
		],
		tray: { columns: 5 },
		speaker: "nv1",
		spots: {
			1: { look: "teddy-bear", onto: "chuang", hint: "床上得有个“人”", says: "小熊盖好被子，露一撮毛就行。" },
			2: { look: "wind-face", onto: "deng", hint: "睡着的人不点灯", says: "呼——吹灭了。我真困，哈哈。" },
			3: {
				look: "fork-and-knife",
				onto: "fancai",
				hint: "晚饭没动过，会有人来问",
				says: "饭吃光！不吃饱怎么逛灯会？",
			},
			4: {
				look: "thong-sandal",
				onto: "di_ban",
				hint: "床边该摆的是拖鞋",
				says: "拖鞋摆整齐。平时我可不这样。",
			},
			5: { look: "zzz", onto: "qiang", hint: "教鹦鹉学一种睡觉的声音", says: "鹦鹉，学打呼噜！“呼——噜——”" },
			6: {
				look: "alarm-clock",
				onto: "chuang_tou_gui",
				hint: "床头放个睡觉的人才用的东西",
				says: "放个闹钟。爹会感动哭的。",
			},
			7: {
				look: "dress",
				onto: "nv2",
				hint: "让丫鬟穿上小姐的衣服",
				says: "今晚你是小姐！……你坐下就不像了。",
			},
			8: { look: "bubbles", onto: "nv2", hint: "她还得会打瞌睡", says: "流点口水，对，跟我一模一样。" },
			9: {
				look: "knot",
				onto: "chuang_hu",
				hint: "屋里都像了，再放绳子",
				says: "绳子放好！外面糖葫芦在叫我！",
			},
			10: { look: "key", onto: "men", hint: "窗户好了，最后锁上门", says: "锁门！谁也别来“叫醒”我！" },
		},
		voices: { nv1: "woman", nv2: "girl", lao_ye: "oldMan" },
		bubbles: [bubble("lao_ye", 270, 250)],
		lines: {
			1: ["nv1", "今晚灯会！可爹让我早睡。"],
			2: ["nv2", "小姐，老爷半夜会来查房的！"],
			3: ["nv1", "那就让他看见，我睡得可香了！"],
			14: ["lao_ye", "（敲门）女儿！爹买了两张灯会的票！"],
			15: ["lao_ye", "屋里灯还亮着？你爬窗户干什么？！"],
			16: ["lao_ye", "锁什么门？……咦，你穿着鞋睡觉？"],
			17: effect("knock", "4236_knock"),
			18: effect("door", "4236_door"),
			19: ["nv2", "呼——噜——（老爷，我该醒吗？）"],
		},
	}),
}));
