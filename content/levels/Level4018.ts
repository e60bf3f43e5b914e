import { Level4018 } from "../../game/subLevelCode4/Level4018";
import { adore, cheer, hug, portrait, run, shock, think, walk, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { box, disc, hang, oval, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { queue } from "../scene/queue";
import { area, thing } from "../scene/thing";

const motions = { out: shock, glad: cheer, goes: run, walks: walk };
const stocking = picture(
	"stocking",
	170,
	190,
	() =>
		shape("M20 180Q0 60 40 30Q85 -10 130 30Q170 60 150 180z", "#6b5a66") +
		box(60, 0, 50, 40, "#6b5a66", 16) +
		oval(58, 110, 18, 12, "#fff8e8") +
		oval(112, 110, 18, 12, "#fff8e8") +
		disc(58, 110, 7, "#3a3340") +
		disc(112, 110, 7, "#3a3340"),
);
const photo = picture(
	"family photo",
	92,
	92,
	() =>
		box(4, 4, 84, 84, "#fff8e8", 6) +
		hang(portrait("old-woman", 46), 32, 40) +
		hang(portrait("baby", 38), 64, 56),
);

export default level(Level4018, () => ({
	row: {
		configId: 4018,
		levelName: "相亲大会",
		title: "十个人，十句大话！\n把他们一个个戳破",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4018, {
		place: park({ only: [] }),
		things: () => [
			thing("", icon("two-hearts", 150)).at(0, 400),
			queue(
				"paidui",
				[
					person("paidui1", "man", { clothes: "shirt", top: "black" }, motions, { siwa: { hat: stocking } }),
					["man-bald", { clothes: "suit", top: "teal" }],
					["man-beard", { top: "green" }],
					["man-white-hair", { clothes: "suit", top: "grey" }],
					["man-curly-hair", { clothes: "sporty", top: "orange", holds: icon("mobile-phone", 110) }],
					person("paidui6", "man-blonde-hair", { clothes: "shirt", top: "pink", skin: "light" }, motions, {
						idle4018_7: { skin: "soot", face: "sad" },
					}),
					["man-red-hair", { clothes: "overalls", top: "red", build: "fat" }],
					person("paidui8", "man-artist", { clothes: "shirt", top: "purple" }, motions, {
						idle4018_9: { head: "man-bald" },
					}),
					["boy", { clothes: "frock", top: "sky", build: "tall" }],
					person("xizhuangnan", "man-detective", { clothes: "suit", top: "navy" }, motions),
				],
				{ at: [30, -225], step: [35, 17], size: 0.76, motions },
			),
			area("qian", 30, 95, 20, 20),
			person(
				"meipo",
				"old-woman",
				{ clothes: "tunic", top: "red", holds: icon("folding-hand-fan", 120) },
				{ idle: wave },
			)
				.at(-290, -225)
				.scaled(0.7),
			animal("mao", "cat", { size: 170 }, { idle: adore }).at(30, -270).hidden(),
			person("nvzhu", "woman", { clothes: "frock", top: "rosy" }, { idle: think, glad: hug })
				.at(-160, -262)
				.scaled(0.8),
		],
		tray: { columns: 7, cell: 92 },
		speaker: "qian",
		items: {
			"2siwa": {
				look: stocking,
				at: [30, 30],
				onto: "nvzhu",
				hint: "蒙着脸的是谁？请姑娘认一认",
				says: [["nvzhu", "……前男友？！怎么又是你！"]],
			},
			"3shouzhi": { look: "ring", hint: "说单身的人，手上少了什么？", says: "我的戒指！老婆，你听我解释！" },
			"4jiu": { look: "beer-mug", hint: "滴酒不沾？给他闻一闻", says: "就一口……就一杯……来一箱！" },
			"5haibao": { look: "framed-picture", hint: "说不追星？拿海报试试", says: "啊啊啊！签名会在哪儿？！" },
			"6shouji": {
				by: "tap",
				onto: "paidui5",
				hint: "点点他，看看他的手机",
				says: [["nvzhu", "“宝贝晚安”……群发八十八人？"]],
			},
			paidui6: { by: "down", hint: "在他脸上往下抹一把", says: [["nvzhu", "怎么抹了我一手粉？"]] },
			"8hefan": { look: "bento-box", hint: "只谈感情的人，饿不饿？", says: "红烧肉？！感情先放一放！" },
			"9shuipen": { look: "bucket", hint: "头发是真的？泼点水看看", says: "别泼！……我的头发！漂走了！" },
			"10zhaopian": { look: photo, hint: "说自己独立？看看合影", says: "妈！她拿了咱俩的照片！妈——" },
			"12gongzitiao": {
				look: "receipt",
				hint: "年薪百万，工资条怎么写的？",
				says: [["nvzhu", "年薪一百万……欢乐豆？"]],
			},
		},
		voices: { qian: "man", meipo: "oldWoman", nvzhu: "woman", mao: "baby" },
		lines: {
			1: ["meipo", "姑娘，十位青年才俊，个个老实！"],
			13: ["meipo", "别走！还剩最后一位，话不多，人老实。"],
			14: ["mao", "喵。"],
			15: ["nvzhu", "就它了！"],
			16: ["nvzhu", "先听听他吹的是哪一句。"],
			21: ["qian", "我太帅，怕你晕倒，先蒙着脸。"],
			22: ["qian", "我单身三十年，手都没牵过！"],
			23: ["qian", "我这个人，滴酒不沾。"],
			24: ["qian", "我成熟稳重，从不追星。"],
			25: ["qian", "我的手机，随便看！"],
			26: ["qian", "我天生皮肤好，从不化妆。"],
			27: ["qian", "我只谈感情，不谈吃的。"],
			28: ["qian", "我的头发，根根是真的！"],
			29: ["qian", "我从小就特别独立。"],
			30: ["qian", "本人，年薪百万。"],
		},
	}),
}));
