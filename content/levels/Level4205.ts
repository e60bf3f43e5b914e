import { Level4205 } from "../../game/subLevelCode4/Level4205";
import {
	adore,
	cheer,
	cry,
	dance,
	drink,
	headphones,
	nod,
	phone,
	point,
	rage,
	shake,
	shock,
	sleep,
	talk,
	think,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom } from "../kit/places";
import { box, disc, picture, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { desk } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";

const lightSwitch = picture(
	"light switch",
	84,
	84,
	() =>
		box(0, 0, 84, 84, "#ffffff", 14) + box(24, 14, 36, 56, "#dfe6ee", 8) + box(24, 14, 36, 28, "#ffcf4a", 8),
);
const curtain = (isDrawn: boolean) =>
	picture(
		`curtain ${isDrawn}`,
		190,
		220,
		() =>
			times(isDrawn ? 7 : 2, (i) =>
				box(i * (isDrawn ? 26 : 26), 10, 28, 208, i % 2 ? "#5fb86a" : "#7cd07c", 8),
			) + box(0, 0, 190, 14, "#9a6238", 6),
	);
const puddle = picture("splash", 150, 60, () =>
	times(7, (i) => disc(14 + i * 20, 30 + (i % 2) * 14, 12, "#6cc4f5")),
);

/** A pupil behind a desk. */
const DESK = desk({ width: 170, height: 84 });
const seat = (x: number, y: number) => thing("", DESK).at(x, y + 40);

export default level(Level4205, () => ({
	row: {
		configId: 4205,
		levelName: "上课铃响了",
		title: "上课了，没人抬头！\n让开小差的同学都回神",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4205, {
		place: classroom({ only: ["board"] }),
		things: (acts) => [
			thing("2chuanlian2", curtain(true)).at(-280, 330).hidden(),
			thing("2chuanlian1", curtain(false)).at(-280, 330),
			thing(
				"cl",
				picture("window place", 190, 220, () => ""),
			).at(-280, 330),
			thing("kg", lightSwitch).at(325, 250),
			moving("xiakeling", icon("bell", 90), { "4205_1": shake({ length: 0.5 }) }).at(325, 340),
			person(
				"laoshi",
				"man-white-hair",
				{ clothes: "suit", top: "brown" },
				{ ...acts("laoshi"), idle: sleep, idle2_nu: rage },
			)
				.at(108, 60)
				.scaled(0.66),
			person(
				"2jingzi",
				"woman-blonde-hair",
				{ top: "pink" },
				{ ...acts("2jingzi"), idle: adore({ thing: icon("mirror", 90) }), idle4205_2: nod },
			)
				.at(-262, -60)
				.scaled(0.6),
			seat(-262, -70),
			person(
				"3shouji",
				"man-curly-hair",
				{ top: "green" },
				{
					...acts("3shouji"),
					idle: phone({ thing: icon("mobile-phone", 70) }),
					idle4205_3_2: work({ thing: icon("pencil", 70) }),
				},
			)
				.at(-20, -60)
				.scaled(0.6),
			seat(-20, -70),
			person(
				"5erji",
				"woman-curly-hair",
				{ top: "purple" },
				{ ...acts("5erji"), idle: dance({ look: { hat: headphones() } }), idle4205_5_2: nod },
			)
				.at(225, -60)
				.scaled(0.6),
			seat(225, -70),
			person("4shuijiao", "boy", { top: "red" }, { ...acts("4shuijiao"), idle: sleep, idle4205_4_2: think })
				.at(-235, -330)
				.scaled(0.84),
			thing("8shui2", puddle).at(-235, -20).hidden(),
			seat(-235, -345),
			person(
				"6manhua",
				"man-red-hair",
				{ top: "sky" },
				{
					...acts("6manhua"),
					idle: talk({ thing: icon("orange-book", 90) }),
					idle4205_6_2: work({ thing: icon("blue-book", 90) }),
				},
			)
				.at(10, -330)
				.scaled(0.84),
			seat(10, -345),
			person(
				"nvzhu",
				"girl",
				{ clothes: "frock", top: "navy", wears: icon("star", 50) },
				{ idle: point, idle4205_8: cry },
			)
				.at(265, -370)
				.scaled(0.95),
			veil("3guandeng1", "#1d1826", 158).above(10).hidden(),
		],
		tray: {},
		items: {
			cl: { by: "tap", plays: shock, hint: "没有光，镜子就没用了", says: "窗帘一拉，镜子里只剩黑板了。" },
			kg: {
				by: "tap",
				plays: shock,
				hint: "关了灯，看谁的脸在发光",
				says: "怎么全班都看我？……哦，我在发光。",
			},
			sj: {
				look: "bucket",
				plays: shock,
				hint: "睡着的同学，需要一点点水",
				says: "下雨了！收衣服！……哎，我妈呢？",
			},
			nsdt: {
				look: "radio",
				plays: shake({ face: "shocked" }),
				hint: "给耳机换个频道",
				says: "怎么变成《九九乘法歌》了？！",
			},
			jzds: {
				look: "blue-book",
				plays: think,
				hint: "漫画换成课本，他也许看不出来",
				says: "这集没有打架？……咦，方程挺好看。",
			},
			sz: {
				look: "megaphone",
				plays: cheer,
				hint: "最后一位还在打呼噜，在讲台上",
				says: "啊？下课了？……上课！上课！",
			},
			sb: { look: "drum", plays: drink({ face: "shocked" }), says: "咚咚咚！地震啦？快钻桌子！" },
		},
		voices: {
			laoshi: "oldMan",
			"2jingzi": "woman",
			"3shouji": "man",
			"4shuijiao": "boy",
			"5erji": "girl",
			"6manhua": "man",
			nvzhu: "girl",
		},
		lines: {
			1: ["nvzhu", "上课啦！……有人听见吗？"],
			2: ["nvzhu", "我是班长，今天第一天上任……"],
			8: ["nvzhu", "五个都回神啦！咦，谁还在打呼噜？"],
			10: ["laoshi", "谁在敲鼓！班长，把检讨写成歌！"],
			12: effect("whistle", "4205_whistle"),
			14: effect("drum", "4205_drum"),
		},
	}),
}));
