import { Level4117 } from "../../game/subLevelCode4/Level4117";
import { adore, breathe, cheer, give, jump, type Look, nod, rage, shiver, shock, sulk } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bareWall, beach, forest, hauntedRoom, underwater } from "../kit/places";
import { at, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { curtain, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { IN_LIFT, IN_ROOM, storeys } from "../scene/storeys";

const dinner = icon("takeout-box", 110);
type Skins = Readonly<Record<string, Look>>;
const courier = (floor: number, skins: Skins) =>
	person(
		`ren${floor}`,
		"man",
		{ clothes: "tshirt", top: "yellow", hat: icon("billed-cap", 150), holds: dinner },
		{
			idle: breathe({ thing: dinner }),
			"4117_16": cheer({ thing: dinner }),
			"4117_10": jump({ thing: dinner }),
			"4117_17_1": shock({ thing: dinner }),
			"4117_17_2": give({ thing: dinner }),
			caught: shiver({ thing: dinner }),
		},
		skins,
	)
		.at(IN_ROOM.x, IN_ROOM.y)
		.scaled(1.05);

const scales = picture("scales", 150, 130, () =>
	times(5, (row) =>
		times(row % 2 ? 4 : 5, (i) =>
			oval(19 + i * 28 + (row % 2) * 14, 112 - row * 23, 17, 19, row % 2 ? "#ffd166" : "#7fe0c4"),
		),
	),
);
const cape = picture(
	"cape",
	210,
	200,
	() =>
		shape("M24 0L105 54L186 0L208 196H2z", "#2b2230") +
		shape("M66 28L105 54L144 28L134 196H76z", "#ffffff") +
		shape("M78 44L105 58L132 44V80L105 66L78 80z", "#e2342d"),
);

const dark1 = picture("curtain before the moon", 200, 240, () =>
	markup(curtain({ width: 200, height: 240, color: "#5a3a6b" })),
);
const moon = picture(
	"moon",
	200,
	240,
	() =>
		at(10, 16, markup(windowFrame({ width: 180, height: 210, time: "night" }))) +
		at(58, 50, markup(icon("full-moon", 84))),
);

export default level(Level4117, () => ({
	row: {
		configId: 4117,
		levelName: "幸存挑战",
		title: "把炸鸡送到怪物公寓四楼！\n每层都要装成那里的怪物",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4117, {
		place: bareWall({ wall: "#6b4a38" }),
		things: () => [
			storeys([
				[
					underwater(),
					courier(1, { chu_jiao: { hat: icon("octopus", 190) }, yan: { skin: "blue", top: "purple" } }),
				],
				[
					beach({ only: ["boat"] }),
					courier(2, {
						wei_ba: { clothes: "gown", top: "teal", hat: icon("fish", 150) },
						lin_pian: { wears: scales },
					}),
				],
				[
					forest({ time: "dusk" }),
					courier(3, {
						shu_gan: { hat: icon("deciduous-tree", 200), top: "brown" },
						teng_man: { clothes: "robe", top: "green", trim: "pink", pattern: "flowers" },
					}),
				],
				[
					hauntedRoom({ only: ["cracks", "web", "candles"] }),
					twoLooks("yueliang", dark1, moon).at(165, 330),
					courier(4, {
						yan_jiang1: { skin: "grey", trim: "red" },
						yan_jiang2: { wears: cape, hat: icon("bat", 150) },
					}),
				],
			]),
			person(
				"huai_ren",
				"man-bald",
				{ clothes: "uniform", top: "red", build: "fat", hat: overHead(icon("ogre", 210)) },
				{ idle: sulk(), passes: nod(), catches: rage(), "4117_17": adore() },
			).at(IN_LIFT.x, IN_LIFT.y),
		],
		tray: { columns: 4 },
		items: {
			fa_gu_2: { look: "octopus", says: "章鱼大哥，去我头上坐一会儿！" },
			mo_shui: { look: "fountain-pen", says: "墨水抹脸上……这个洗得掉吧？" },
			men1: {
				by: "tap",
				hint: "一楼住章鱼：顶一只，再抹点墨水",
				says: [["huai_ren", "一股墨水味。章鱼先生，请！"]],
			},
			yu: { look: "fish", says: "尾巴穿好了……有点腥。" },
			yan_liao: { look: "artist-palette", says: "鳞片自己画！一片，两片……" },
			men2: {
				by: "tap",
				hint: "二楼住人鱼：一条鱼，再画上鳞片",
				says: [["huai_ren", "美人鱼小姐，胡子该刮了。请！"]],
			},
			shu_zhi: { look: "leafy-green", says: "头上长树了！妈妈总说我像木头。" },
			shui_hu: { look: "bucket", says: "浇点水……哇，我开花了！" },
			men3: {
				by: "tap",
				hint: "三楼住树精：先插树枝，再浇水",
				says: [["huai_ren", "树爷爷，叶子别掉电梯里。请！"]],
			},
			shiliu: { look: "tomato", says: "番茄汁抹嘴上。吸血鬼嘛，懂的。" },
			yueliang: { by: "tap", says: "月亮！我的牙……突然好痒！" },
			men4: {
				by: "tap",
				hint: "四楼住吸血鬼：抹番茄汁，拉开窗帘看月亮",
				says: [["huai_ren", "伯爵大人！您请，您请！"]],
			},
		},
		voices: { huai_ren: "monster", ren1: "man", ren2: "man", ren3: "man", ren4: "man" },
		lines: {
			1: ["huai_ren", "怪物公寓！只许怪物进！"],
			2: ["ren1", "一楼是章鱼？那我就是章鱼！"],
			3: ["ren2", "二楼是人鱼？我会狗刨！"],
			4: ["ren3", "三楼全是树精？我先站着不动。"],
			5: ["ren4", "四楼是吸血鬼……炸鸡，别凉啊！"],
			8: ["ren4", "四零四！谁点的炸鸡？"],
			9: ["huai_ren", "我点的！……你怎么不早说？！"],
			21: ["huai_ren", "章鱼怎么穿着球鞋？抓住！"],
			22: ["huai_ren", "人鱼还送外卖？抓住！"],
			23: ["huai_ren", "树怎么会出汗？抓住！"],
			24: ["huai_ren", "吸血鬼脸这么红？抓住！"],
			39: ["ren3", "还没有树枝，浇了也只是洗头。"],
			2001: effect("pour", "4117_water"),
		},
	}),
}));
