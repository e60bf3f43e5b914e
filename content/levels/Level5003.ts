import { Level5003 } from "../../game/subLevelCode5/findCollectLevels";
import { kneel, open, sleep, still, sweat, vanish } from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { crate, curtain, door, windowFrame } from "../kit/things";
import { level, line } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { beast, carrying, folk, inDepth, onBoard, onHooks, row } from "../scene/crowd";
import { later, put } from "../scene/findScene";
import { moving, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { group, thing, touchable } from "../scene/thing";

const bareWindow = windowFrame({ width: 220, height: 250 });
const curtained = curtain({ width: 220, height: 250 });

export default level(Level5003, () => ({
	row: {
		configId: 5003,
		levelName: "新搬来的邻居",
		title: "新家还没收拾好\n帮她找齐12样东西",
		time: 120,
		tipType: "E",
	},
	speech: [
		line(1, "nvTalk", "咦，我背后贴着个风筝？怪不得邻居都在笑！", "woman"),
		line(2, "doorTalk", "您的快递！里面好像……在动。", "man"),
		line(3, "nvTalk", "房东说墙上有点小问题，原来是小老鼠！", "woman"),
		line(4, "nvTalk", "外星人都搬来了，房租能平摊吗？", "woman"),
		line(5, "nvTalk", "画挂歪了，山也跟着歪了。", "woman"),
	],
	...collectScene({
		place: room(),
		icons: "tex/F",
		over: [
			group(
				"talk",
				bubble("nvTalk", 0, 40, { label: "word" }),
				bubble("doorTalk", 240, 250, { label: "word" }),
			),
		],
		things: [
			onHooks(
				-366,
				-70,
				532,
				74,
				"balloon",
				wanted(2, "灯泡", "一串气球里，有一个会发光", "light-bulb"),
				"balloon",
				"wind-chime",
			),
			wanted(9, "风景画", "谁把画挂歪了", "framed-picture", 60, 440, 100, 14),
			put("framed-picture", -40, 440, 80),
			onBoard(150, 370, 300, 70, "trophy", "mantelpiece-clock", "radio"),
			onHooks(150, 370, 500, 70, "top-hat", "umbrella", "handbag"),
			touchable(
				moving("chuanghu", curtained, {
					"5003_3": open({ length: 0.8, shows: bareWindow }),
					"5003_3_idle2": still({ shows: bareWindow }),
				}).at(-230, 150),
			),
			later(wanted(3, "小鸟", "把窗帘往右拉开", "bird", -230, 226, 84)),
			touchable(
				moving("door", door({ width: 190, height: 360 }), {
					"5003_6": open({ shows: door({ width: 190, height: 360, open: true }) }),
				}).at(250, -130),
			),
			later(wanted(6, "快递", "敲敲门，快递到了", "package", 270, -88, 90)),
			touchable(
				moving("rili", icon("tear-off-calendar", 130), { "5003_8": vanish({ length: 0.6 }) }).at(10, 200),
			),
			later(wanted(8, "小老鼠", "把日历往上掀", "mouse-face", 10, 262, 84)),
			onHooks(
				-90,
				130,
				170,
				70,
				"hammer",
				wanted(10, "扫帚", "一排工具里，有一件女巫也爱用", "broom"),
				"screwdriver",
			),
			inDepth(
				carrying(folk("man-construction-worker", -220, -250, { clothes: "overalls", top: "blue" }, sweat()), {
					head: put("couch-and-lamp", 0, 0, 190),
				}),
				touchable(
					person("nv", "woman", { top: "pink", clothes: "frock" }, { "5003_11": kneel })
						.at(0, -262)
						.scaled(0.66),
				),
				carrying(folk("man-red-hair", 130, -262, { top: "green" }, sleep()), {
					right: wanted(1, "吉他", "谁抱着吉他睡着了？", "guitar", -30, 10, 100),
				}),
				[
					thing("box1", crate({ open: true, width: 130, height: 96 })).at(-310, -310),
					wanted(12, "外星人手办", "有位新邻居，是装在箱子里来的", "alien", -310, -244, 68),
				],
				[
					thing("box2", crate({ width: 130, height: 80 })).at(310, -266),
					wanted(5, "仙人掌", "谁戴着帽子，还不让摸头？", "cactus", 310, -190, 84),
					put("top-hat", 310, -134, 60),
				],
				[
					thing("box3", crate({ width: 150, height: 66 })).at(200, -336),
					...row(
						130,
						270,
						-306,
						60,
						"pizza",
						wanted(4, "闹钟", "披萨旁边那个，不能吃，只会叫", "alarm-clock"),
					),
				],
				beast("cat", -190, -350, 96, sleep()),
				wanted(7, "相机", "猫咪睡着了，有人在偷拍它", "camera", -104, -330, 74),
				put("teddy-bear", 76, -330, 84),
				put("socks", -20, -346, 60),
				put("toolbox", 336, -346, 66),
			),
			later(wanted(11, "风筝", "让她蹲下来，看看背后", "kite", 0, 26, 84)),
			row(-370, 370, -510, 110, "wastebasket", "newspaper", "potted-plant", "basketball", "yo-yo"),
		],
	}),
}));
