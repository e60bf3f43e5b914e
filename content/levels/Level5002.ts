import { Level5002 } from "../../game/subLevelCode5";
import {
	adore,
	appear,
	breathe,
	cheer,
	creature,
	doll,
	eat,
	point,
	shake,
	shock,
	skeleton,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import { house } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level, line } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { later, put, strew } from "../scene/findScene";
import { moving, person } from "../scene/people";
import { bubble, caption } from "../scene/stage";
import { figure, group, thing, touchable } from "../scene/thing";

export default level(Level5002, {
	row: {
		configId: 5002,
		levelName: "西游寻宝",
		title: "唐僧师徒丢了一路宝贝\n帮他们找齐",
		time: 120,
		tipType: "E",
	},
	thumb: cover("pig-face", { beside: "lotus" }),
	speech: [line(1, "tangTalk", "八戒！那包子是给师父留的！", "man")],
	...collectScene({
		place: mountain(),
		icons: "tex/f",
		rows: [1, 2, 8, 10, 11, 3, 3, 5, 6, 4, 7, 9],
		over: [group("talk", bubble("tangTalk", -30, 130, { label: "word" })), caption()],
		things: [
			touchable(thing("fangjian", house({ width: 230, style: "chinese" })).at(255, 60)),
			touchable(
				person(
					"tang",
					"man-bald",
					{ clothes: "robe", top: "red", hat: icon("lotus", 90) },
					{
						"5002_3": shock({ length: 1.2 }),
						"5002_5": point({ length: 1 }),
					},
				)
					.at(-40, -190)
					.scaled(0.72),
			),
			touchable(thing("tangsengfazhang", icon("crutch", 150)).at(70, -90).turned(8)),
			figure(
				"zhu",
				skeleton("zhu", creature("pig-face", { size: 190, legs: "#ffb0a8" }), {
					idle: breathe,
					"5002_3": eat,
				}),
				"idle",
			).at(-215, -215),
			person("ljf", "woman-blonde-hair", { clothes: "robe", top: "pink" }, { idle2: adore })
				.at(170, -150)
				.scaled(0.6),
			touchable(
				person(
					"boy",
					"boy",
					{ clothes: "robe", build: "small", top: "green" },
					{ "5002_5a": appear, "5002_5b": cheer },
				)
					.at(-130, -330)
					.scaled(0.7)
					.hidden(),
			),
			figure(
				"baby",
				skeleton("baby", doll("baby", { build: "tiny", top: "yellow" }), { idle: breathe, "5002_4": appear }),
				"idle",
			)
				.at(320, -160)
				.hidden(),
			touchable(thing("huolongguopos", icon("cactus", 140)).at(-325, 10)),
			touchable(thing("xianrenz", icon("seedling", 96)).at(330, -300)),
			thing("xianrenz2", icon("seedling", 96)).at(-325, 90).hidden(),
			touchable(
				moving("shuilongt", icon("shower", 120), { "5002_9": shake({ length: 1.5 }), idle2: shake }).at(
					-215,
					50,
				),
			),
			wanted(1, "紧箍", "紧箍在猴子头上", "ring", -62, 330, 64),
			put("monkey", -60, 270, 110),
			wanted(2, "经书", "经书压在乌龟背上", "scroll", 60, -292, 70),
			put("turtle", 60, -335, 100),
			later(wanted(3, "猪八戒的包子", "点一点唐僧，看看谁在偷吃", "dumpling", -215, -60, 74)),
			later(wanted(4, "红盖头", "法杖往上一挥，来了个娃", "ribbon", 170, 124, 60)),
			later(wanted(5, "奶瓶", "把小男孩送进新房", "baby-bottle", 262, -150, 66)),
			wanted(6, "左靴子", "一双靴子分开放了", "womans-boot", -345, -290, 66),
			wanted(7, "右靴子", "一双靴子分开放了", "womans-boot", 345, 360, 66),
			wanted(8, "金钵", "金钵里装着桃子", "bowl-with-spoon", -240, -335, 70),
			later(wanted(9, "火龙果", "小苗种到山坡，再往右拧开水龙头", "strawberry", -325, 30, 84)),
			wanted(10, "袈裟", "袈裟晾在松树上", "kimono", 215, 290, 80, 8),
			put("evergreen-tree", 290, 270, 130),
			wanted(11, "月牙铲", "铲子插在云里", "pick", -250, 420, 84),
			put("cloud", -180, 430, 110),
			wanted(12, "通关文牒", "通行证被小鸟叼走了", "ticket", 100, 452, 66),
			put("bird", 150, 470, 70),
			strew([-360, 150, 120, 240], 54, 3, "butterfly", "owl", "eagle", "sparkles", "bat"),
			strew([-180, -300, 360, -235], 50, 5, "mushroom", "tiger-face", "peach", "snake"),
			strew(
				[-360, -378, 360, -350],
				50,
				6,
				"grapes",
				"tropical-fish",
				"crab",
				"banana",
				"frog",
				"candle",
				"watermelon",
			),
		],
	}),
});
