import { Level4021 } from "../../game/subLevelCode4/Level4021";
import {
	adore,
	breathe,
	cry,
	dance,
	drink,
	eat,
	nod,
	phone,
	pulledDown,
	rage,
	shock,
	sweat,
	think,
	wig,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { lift } from "../kit/places";
import { box, disc, oval, picture } from "../kit/shapes";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person, stages } from "../scene/people";

const floors = (found: number) =>
	picture(
		`floor ${found}`,
		330,
		100,
		() =>
			box(0, 0, 330, 100, "#3a3f52", 20) +
			Array.from({ length: 9 }, (_, i) => disc(37 + i * 32, 50, 12, i <= found ? "#ffcb4a" : "#6a7086")).join(
				"",
			),
	);
const TOUPEE = picture(
	"toupee",
	100,
	70,
	() => oval(50, 40, 48, 28, "#3a2a2a") + [20, 40, 60, 80].map((x) => disc(x, 24, 17, "#3a2a2a")).join(""),
);
const HEADPHONES = pulledDown(icon("headphone", 290), 66);
const PATTY = picture(
	"patty",
	150,
	60,
	() => oval(75, 30, 74, 28, "#7a4526") + oval(75, 22, 70, 20, "#94582f"),
);

export default level(Level4021, () => ({
	row: {
		configId: 4021,
		levelName: "和老板坐电梯",
		title: "电梯里只有你和老板！\n找点事做，撑到九楼",
		time: 120,
		tipType: "E",
	},
	thumb: cover("elevator", { beside: "briefcase" }),
	...itemScene(Level4021, {
		place: lift({ only: ["walls", "lights", "door"] }),
		things: (acts) => [
			stages("dian_ti_an_niu", 8, floors).at(0, 440),
			person(
				"nan",
				"man-bald",
				{ clothes: "suit", top: "navy", build: "fat" },
				{ ...acts("nan"), idle: breathe(), "4021_14": rage(), "4021_15": cry() },
				{
					er_ji: { hat: HEADPHONES },
					matongsai: { hat: icon("plunger", 170) },
					roubing: { hat: PATTY },
					tou_fa: { hat: wig("man-curly-hair") },
					ling_dai: { wears: icon("necktie", 100) },
				},
			)
				.at(170, -290)
				.scaled(1.2),
			person(
				"nv",
				"woman",
				{ clothes: "shirt", top: "sky" },
				{ ...acts("nv"), idle: sweat(), "4021_15": shock() },
				{ er_ji: { hat: HEADPHONES } },
			)
				.at(-160, -290)
				.scaled(1.15),
		],
		tray: { columns: 5, cell: 102 },
		speaker: "nan",
		items: {
			shouji: {
				look: "telephone-receiver",
				plays: phone,
				hint: "假装有人找你",
				says: [
					["nv", "喂？……嗯，嗯！很重要！"],
					["nan", "你拿的是听筒，线呢？"],
				],
			},
			erji: {
				look: "headphone",
				at: [-160, 170],
				plays: dance,
				hint: "你自己的耳机，给他听听",
				says: "这歌不错！动次打次！",
			},
			shuibei: {
				look: "hot-beverage",
				plays: drink,
				hint: "嘴里有东西，就不用说话",
				says: [
					["nan", "谢谢。……这是我自己的杯子。"],
					["nv", "我……我帮您洗过了。"],
				],
			},
			jiafa: {
				look: TOUPEE,
				plays: adore,
				hint: "他好像少了点什么",
				says: [
					["nan", "你从哪里捡到的？！"],
					["nv", "它在食堂的面里……"],
				],
			},
			baozhi: {
				look: "newspaper",
				plays: think,
				hint: "挡住脸，就看不见了",
				says: [
					["nan", "嗯，这新闻有意思。"],
					["nv", "（报纸拿倒了，别说，别说）"],
				],
			},
			lajidai: {
				look: "wastebasket",
				plays: work,
				hint: "显得你很忙",
				says: [
					["nv", "我下去倒垃圾！"],
					["nan", "电梯在往上走。"],
				],
			},
			lingdai: {
				look: "necktie",
				plays: nod,
				hint: "九楼要开会，帮他打扮一下",
				says: [
					["nan", "这领带和我儿子画的一样。"],
					["nv", "就是您儿子画的。"],
				],
			},
			xiangshui: {
				look: "lotion-bottle",
				plays: adore,
				hint: "空气有点闷",
				says: "好香！……有点饿了，是红烧肉味的？",
			},
			matongsai: { look: "plunger", plays: shock, says: [["nv", "我带了这个……啊，吸住您的头了！"]] },
			hanbao: { look: "hamburger", plays: eat, says: [["nv", "啊呜——肉饼飞出去了！飞到他……"]] },
		},
		voices: { nan: "man", nv: "woman" },
		lines: {
			1: ["nv", "（糟了，是老板！说什么？说什么？）"],
			20: ["nan", "九楼到了。那个……你知道面试在哪间吗？"],
			21: ["nan", "你，下一层就下去！"],
			24: ["nv", "你不是老板？！我憋了九层楼！"],
		},
	}),
}));
