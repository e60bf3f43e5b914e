import { Label } from "../../engine";
import { Level4119 } from "../../game/subLevelCode4/Level4119";
import { appear, breathe, laugh, type Motions, shake } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { zoo } from "../kit/places";
import { box, disc, line, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { door } from "../kit/things";
import { cover } from "../kit/thumbs";
import { card, pill } from "../kit/ui";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { moving } from "../scene/people";
import { type Choice, selectScene } from "../scene/selectScene";
import { tell } from "../scene/steps";
import { group, Thing, thing } from "../scene/thing";
import { accepts, draggable, taps } from "../scene/toolkit";

/** As what they come, who they are, two traces of that, and what can be tried on them. */
const GUESTS: readonly (readonly [
	as: IconName,
	is: IconName,
	traces: readonly IconName[],
	asks: string,
	hint: string,
	...tries: Choice[],
])[] = [
	[
		"rabbit",
		"wolf",
		["paw-prints", "bone"],
		"我是小白兔，最爱吃……小白兔。",
		"兔子见了肉，会流口水吗？",
		{ look: "meat-on-bone", says: "肉！……我是说，好香的胡萝卜！嗷呜！" },
		{ look: "carrot", says: "胡萝卜……（假装嚼）嗯，好吃。" },
		{ look: "leafy-green", says: "菜叶？我……我减肥。" },
	],
	[
		"elephant",
		"cat",
		["yarn", "fish"],
		"我是大象，就是最近瘦了点。",
		"大象会追老鼠吗？",
		{ look: "banana", says: "香蕉？我用鼻子……够不着。" },
		{ look: "mouse", says: "老鼠！别跑！喵——！" },
		{ look: "bucket", says: "喝水？我回家慢慢舔。" },
	],
	[
		"lion",
		"dog",
		["bone", "tennis"],
		"我是狮子！汪……哈——欠！",
		"扔个飞盘，看他捡不捡",
		{ look: "crown", says: "王冠？戴着正好，不摘了。" },
		{ look: "razor", says: "大胆！本王的头发谁敢碰？" },
		{ look: "flying-disc", says: "飞盘！我去捡！我去捡！" },
	],
	[
		"panda",
		"bear",
		["honey-pot", "snowflake"],
		"我是国宝。黑眼圈？熬夜熬的。",
		"熊猫不爱吃甜的，谁爱吃？",
		{ look: "honey-pot", says: "蜂蜜！……糟了，口水把黑眼圈冲掉了。" },
		{ look: "cooked-rice", says: "米饭也行。我什么都……只吃竹子！" },
		{ look: "teacup-without-handle", says: "喝茶？我怕晚上……哦，我冬天不醒。" },
	],
	[
		"kangaroo",
		"raccoon",
		["flashlight", "money-bag"],
		"我是袋鼠妈妈，蹦一个给你看！咚。",
		"袋鼠妈妈少了谁？门后面找找",
		{ look: "boxing-glove", says: "打拳？我今天……手疼。" },
		{ look: "baby-bottle", says: "奶瓶？给我吧，我帮你保管。" },
		{ look: "running-shoe", says: "鞋？能卖多少钱……我是说，真好看。" },
	],
];

const look = (name: IconName) => icon(name, 300);
const shows: Motions = Object.fromEntries(
	GUESTS.flatMap(([as, is], i) => [
		[`comes${i}`, appear({ shows: look(as) })],
		[`stays${i}`, breathe({ shows: look(as) })],
		[`is${i}`, shake({ shows: look(is) })],
	]),
);
const wins: Motions = Object.fromEntries(GUESTS.map(([, is], i) => [`wins${i}`, laugh({ shows: look(is) })]));

const button = (name: "pass" | "clear", text: string, x: number) =>
	taps(thing(name, pill(170, 90, name === "pass" ? "green" : "primary")), Level4119, name)
		.at(x, -90)
		.holding(new Thing("text").size(150, 60).tinted(0xffffff).with(Label, { text, size: 38 }));

const glass = picture(
	"glass",
	420,
	440,
	() => box(0, 0, 420, 440, "#d8f0fb", 12) + line("M60 120L160 30M90 190L260 40", "#ffffff", 10),
);
const cracks = picture("cracks", 300, 300, () =>
	line("M150 150L20 40M150 150L280 60M150 150L60 280M150 150L250 270", "#6d87a0", 7),
);
const smoke = picture(
	"smoke",
	360,
	300,
	() => disc(110, 160, 90, "#c9e8b8") + disc(220, 130, 110, "#b9dfa6") + disc(270, 210, 80, "#d6efc9"),
);

export default level(Level4119, () => ({
	row: {
		configId: 4119,
		levelName: "冒牌动物",
		title: "谁是冒牌的？先试一试，再决定放不放",
		time: 240,
		tipType: "E",
	},
	thumb: cover("lion", { beside: "magnifying-glass-tilted-left" }),
	...selectScene(Level4119, {
		place: zoo(),
		things: () => [
			taps(thing("door", door({ width: 130, height: 250 })), Level4119, "openDoor").at(305, 70),
			accepts(moving("ren", look("rabbit"), shows).at(0, -90).hidden(), "37", [tell(Level4119, "dropped")]),
			thing("boli", glass).at(0, 60).faded(120),
			thing("qiaoboli", icon("oncoming-fist", 100)).at(150, 160).hidden(),
			thing("poboli", cracks).at(0, 60).hidden(),
			moving("duqi", smoke, { "4119_38": appear() }).at(0, -90).hidden(),
			moving("lose", look("wolf"), wins).at(0, -90).hidden(),
			grabber(icon("paw-prints", 400)),
			group(
				"node_btn",
				GUESTS.map(([, , traces], i) =>
					group(
						`${i}`,
						traces.map((what, j) =>
							thing("trace", card(150, 150))
								.at(j ? 285 : -285, 390)
								.holding(thing("", icon(what, 100))),
						),
					).hidden(),
				),
			),
			button("pass", "放行", -280),
			button("clear", "赶走", 280),
			draggable(thing("37", icon("baby", 110)).at(305, 70).hidden(), "37", { drag: { isSuccessHide: true } }),
		],
		speaker: "ren",
		questions: GUESTS.map(([, , , asks, hint, ...choices]) => ({ asks, hint, choices })),
		voices: { ren: "monster" },
		lines: {
			1: ["", "今晚，有冒牌货想混进动物园！"],
			2: ["", "墙上是他们留下的线索。先试探，再放行或赶走。"],
			7: ["ren", "谢谢！兔子窝在哪边？我饿了。"],
			8: ["ren", "没有证据就赶我？我要投诉！"],
			9: ["ren", "嗷呜——耳朵是借来的，还得还。"],
			14: ["ren", "谢谢！鱼池……不，象池在哪儿？"],
			15: ["ren", "大象生气了！后果……你自己想。"],
			16: ["ren", "喵！鼻子还你，是根水管。"],
			20: ["ren", "本王这就进去……看门。"],
			21: ["ren", "大胆！本王也要面子的！"],
			22: ["ren", "好吧……那飞盘能带走吗？汪！"],
			26: ["ren", "太好了！我先睡一个冬天。"],
			27: ["ren", "你敢赶国宝？全国人民都看着呢！"],
			28: ["ren", "这黑眼圈，我画了两小时呢！"],
			33: ["ren", "谢谢！我进去看看，有什么值钱的。"],
			34: ["ren", "凭什么？袋鼠就不能戴眼罩吗？"],
			35: ["ren", "我的宝宝！来，进口袋……哎呀，袋子破了！"],
			36: ["ren", "塑料袋怎么了？能装就行！"],
			37: effect("spray", "4119_37"),
			38: effect("lose", "4119_38"),
			39: effect("ding", "4119_39"),
		},
	}),
}));
