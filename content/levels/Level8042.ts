import type { Picture } from "../../engine";
import { Level8042 } from "../../game/subLevelCode8/Level8042";
import { breathe, nod, shakeHead, talk, turnAround, wave } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { heaven } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { news } from "../scene/duel";
import { animal, person } from "../scene/people";
import { choosePanel, conversation, largeBubbles } from "../scene/replies";
import { bubble, mapScene } from "../scene/stage";
import { group, type Thing, thing } from "../scene/thing";

const ways = {
	obeys: nod({ length: 1 }),
	wonders: shakeHead({ length: 1.2 }),
	turns: turnAround,
	back: breathe({ back: true }),
};
const staff = picture(
	"staff",
	30,
	420,
	() =>
		box(4, 0, 22, 420, "#f0464d", 10) + box(0, 0, 30, 50, "#f5b730", 8) + box(0, 370, 30, 50, "#f5b730", 8),
);
/** What they bring along goes where they go. */
const brings = (what: IconName | Picture, size: number, x: number, y: number) =>
	thing("", typeof what === "string" ? icon(what, size) : what).at(x, y);

const passengers: readonly (readonly [god: Thing, ...things: Thing[]])[] = [
	[
		person("shen", "child", { clothes: "sporty", top: "red" }, ways),
		brings("fire", 100, -40, -205),
		brings("fire", 100, 40, -205),
	],
	[animal("shen", "monkey", { size: 330 }, ways), brings(staff, 0, 150, 0)],
	[
		person("shen", "man-beard", { clothes: "robe", top: "gold" }, ways),
		brings("japanese-castle", 180, 90, -20),
	],
	[person("shen", "woman", { clothes: "robe", top: "rosy" }, ways), brings("rabbit", 140, 20, -80)],
	[animal("shen", "pig", { size: 380 }, ways), brings("luggage", 110, 20, -50)],
	[
		person("shen", "man-bald", { clothes: "robe", top: "navy", skin: "blue", build: "fat" }, ways),
		brings("high-voltage", 130, 125, 120),
		brings("drum", 150, 0, -90),
	],
	[person("shen", "old-man", { clothes: "robe", top: "green" }, ways), brings("monkey-face", 130, 0, -60)],
	[person("shen", "man-white-hair", { clothes: "robe", top: "red" }, ways), brings("yarn", 140, 50, -90)],
];
const [stowaway] = passengers[6].slice(1);
stowaway.name = "houzi";
stowaway.hidden();

export default level(Level8042, () => ({
	row: {
		configId: 8042,
		levelName: "天庭安检",
		title: "神仙坐飞机，也要过安检！\n看清楚他们带了什么",
		time: 0,
		tipType: "E",
		lists: "none",
	},
	thumb: cover("airplane", { beside: "fire" }),
	scene: mapScene({
		place: heaven(),
		things: [
			passengers.map(([god, ...things], i) =>
				group(`zhiwu0${i + 1}`, god.at(0, -210), things)
					.at(150 + i * 150, 90)
					.scaled(0.5),
			),
			person("man", "woman-police-officer", { clothes: "uniform", top: "blue" }, { talk, "8042_27": wave })
				.at(-215, -215)
				.scaled(0.95),
		],
		bubbles: [bubble("anjian", -215, 190, largeBubbles)],
		beside: [choosePanel(Level8042), news("天庭早报", "飞机掉头！机上什么都有！", "airplane")],
	}),
	...conversation(new Level8042().ansArr, {
		voices: { anjian: "woman" },
		replies: "anjian",
		rounds: [
			{ replies: ["请把脚下的火灭了", "请把棍子变成牙签", "请脱掉袜子"], hint: "低头看看，他踩着什么？" },
			{
				replies: ["请把尾巴寄存一下", "请把棍子变成牙签", "请把吞下去的吐出来"],
				hint: "太长的东西，上不了飞机",
			},
			{
				replies: ["请把楼拆了再来", "请先交物业费", "请楼里的人先出来"],
				hint: "楼里住的人，也得一个个过安检",
			},
			{ replies: ["兔子要单独买票", "兔子请先红烧", "请把吞下去的吐出来"], hint: "两位乘客，一张票？" },
			{
				replies: ["请把棍子变成牙签", "请把吞下去的吐出来", "请减三十斤再来"],
				hint: "行李不见了，肚子却有点方",
			},
			{ replies: ["请打个雷听听", "请调成静音", "请插上插座"], hint: "飞机上有人要睡觉" },
			{
				replies: ["请把吞下去的吐出来", "请笑一个，拍照", "请转过身去"],
				hint: "他背后有动静。转过来，再往下一拉",
			},
			{
				replies: ["请收好线，别绑机长", "请把吞下去的吐出来", "请把棍子变成牙签"],
				hint: "他的红线，见谁就绑谁",
			},
		],
		lines: {
			1: ["anjian", "各位神仙，排好队，一个一个来！"],
			2: ["anjian", "下一位！您这是……"],
			20: ["anjian", "咦？就这么让他上去了？"],
			21: ["", "天庭早报：飞机掉头！机上什么都有！"],
			22: ["anjian", "谢谢配合！请滚……请往前走！"],
		},
	}),
}));
