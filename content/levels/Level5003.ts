import { Level5003 } from "../../game/subLevelCode5";
import { kneel, open, still, vanish } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { curtain, door, windowFrame } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level, line } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { later, put, strew } from "../scene/findScene";
import { moving, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { group, touchable } from "../scene/thing";

const bareWindow = windowFrame({ width: 220, height: 250 });
const curtained = curtain({ width: 220, height: 250 });

export default level(Level5003, {
	row: {
		configId: 5003,
		levelName: "新搬来的邻居",
		title: "新家还没收拾好\n帮她找齐12样东西",
		time: 120,
		tipType: "E",
	},
	thumb: cover("house", { beside: "package" }),
	speech: [
		line(1, "nvTalk", "咦，我背后贴着个风筝？怪不得邻居都在笑！", "woman"),
		line(2, "doorTalk", "您的快递！里面好像……在动。", "man"),
		line(3, "nvTalk", "房东说墙上有点小问题，原来是小老鼠！", "woman"),
		line(4, "nvTalk", "外星人都搬来了，房租能平摊吗？", "woman"),
		line(5, "nvTalk", "照片歪了，笑得也歪了。", "woman"),
	],
	...collectScene({
		place: livingRoom({ only: [] }),
		icons: "tex/F",
		over: [
			group(
				"talk",
				bubble("nvTalk", 10, 120, { label: "word" }),
				bubble("doorTalk", 240, 250, { label: "word" }),
			),
		],
		things: [
			touchable(
				moving("chuanghu", curtained, {
					"5003_3": open({ length: 0.8, shows: bareWindow }),
					"5003_3_idle2": still({ shows: bareWindow }),
				}).at(-230, 130),
			),
			later(wanted(3, "小鸟", "把窗帘往右拉开", "bird", -230, 250, 76)),
			touchable(
				moving("door", door({ width: 190, height: 360 }), {
					"5003_6": open({ shows: door({ width: 190, height: 360, open: true }) }),
				}).at(250, -130),
			),
			later(wanted(6, "快递", "敲敲门，快递到了", "package", 250, -60, 90)),
			touchable(
				moving("rili", icon("tear-off-calendar", 130), { "5003_8": vanish({ length: 0.6 }) }).at(60, 190),
			),
			later(wanted(8, "墙洞里的老鼠", "把日历往上掀", "mouse-face", 60, 250, 76)),
			touchable(
				person("nv", "woman", { top: "pink", clothes: "frock" }, { "5003_11": kneel })
					.at(0, -230)
					.scaled(0.78),
			),
			later(wanted(11, "风筝", "让她蹲下来，看看背后", "kite", 0, 90, 84)),
			wanted(1, "吉他", "吉他靠在沙发边", "guitar", -345, -60, 96),
			put("couch-and-lamp", -250, -90, 160),
			wanted(2, "台灯", "灯泡混在气球里", "light-bulb", 330, 420, 66),
			put("balloon", 270, 430, 74),
			put("balloon", 350, 350, 74),
			wanted(4, "闹钟", "闹钟在披萨盒旁边", "alarm-clock", 140, -330, 70),
			put("pizza", 210, -335, 78),
			wanted(5, "仙人掌", "仙人掌戴上了帽子", "cactus", 340, -210, 84),
			put("top-hat", 340, -148, 66),
			wanted(7, "相机", "相机在猫咪旁边偷拍", "camera", -150, -330, 70),
			put("cat", -215, -325, 96),
			wanted(9, "婚纱照", "谁把照片挂歪了", "framed-picture", -60, 420, 90, 14),
			wanted(10, "拖把", "拖把躲进扫帚里", "broom", 150, 60, 96, -20),
			wanted(12, "外星人手办", "箱子堆里有个外星人", "alien", -330, -250, 70),
			put("package", -345, -310, 90),
			strew([-360, 470, 360, 530], 50, 3, "spider", "wind-chime", "fly", "musical-note"),
			strew([-140, -300, 300, -250], 50, 5, "hammer", "socks", "mobile-phone", "teddy-bear", "screwdriver"),
			strew([-330, -378, 360, -352], 50, 6, "newspaper", "cookie", "toolbox", "banana", "yo-yo", "coin"),
			strew([-120, 300, 240, 360], 46, 7, "mantelpiece-clock", "butterfly", "mirror"),
		],
	}),
});
