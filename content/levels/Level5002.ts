import { Level5002 } from "../../game/subLevelCode5/findCollectLevels";
import { adore, appear, cheer, eat, point, shake, shock, sneak } from "../kit/figures";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import { effect } from "../kit/sounds";
import { heap, house, rock, tree } from "../kit/things";
import { level, line } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { beast, inDepth, row } from "../scene/crowd";
import { later, put } from "../scene/findScene";
import { animal, moving, person } from "../scene/people";
import { bubble, caption } from "../scene/stage";
import { group, thing, touchable, unseen } from "../scene/thing";

export default level(Level5002, () => ({
	row: {
		configId: 5002,
		levelName: "西游寻宝",
		title: "唐僧师徒丢了一路宝贝\n帮他们找齐",
		time: 120,
		tipType: "E",
	},
	clips: [
		effect("eat", "5002_3"),
		effect("magic", "5002_2"),
		effect("splash", "5002_5"),
		effect("ding", "5002_4"),
	],
	speech: [line(1, "tangTalk", "八戒！那包子是给师父留的！", "man")],
	...collectScene({
		place: mountain({ only: [] }),
		icons: "tex/f",
		rows: [1, 2, 8, 10, 11, 3, 3, 5, 6, 4, 7, 9],
		over: [group("talk", bubble("tangTalk", 0, 50, { label: "word" })), caption()],
		things: [
			put("cloud", -70, 350, 190),
			put("monkey", -70, 420, 120),
			wanted(1, "紧箍", "谁一听念经就头疼？看他头上", "ring", -78, 484, 60),
			put("dove", 140, 440, 84),
			wanted(12, "通关文牒", "天上那位，正替他们过关呢", "ticket", 86, 420, 64),
			put("dragon", 300, 400, 150),
			put("eagle", -290, 330, 90),
			put("goat", 10, 196, 80),
			thing("pine", tree({ style: "pine", height: 330, width: 180 })).at(-150, 40),
			put("owl", -150, 216, 64),
			wanted(10, "袈裟", "师父的衣服，松树先穿上了", "kimono", -130, 70, 84, 8),
			thing("pine2", tree({ style: "pine", height: 250, width: 150 })).at(90, 20),
			put("spider-web", 90, 60, 70),
			put("spider", 90, 4, 50),
			touchable(thing("fangjian", house({ width: 230, height: 250, style: "chinese" })).at(255, 10)),
			wanted(7, "右靴子", "靴子吵架了：一只上了房，一只在地上", "womans-boot", 200, 158, 66),
			put("cat", 300, 160, 76),
			thing("field", heap({ width: 230, height: 90, color: "#b98257" })).at(-285, -120),
			touchable(unseen("huolongguopos", icon("cactus", 130)).at(-290, -30)),
			thing("xianrenz2", icon("seedling", 96)).at(-290, -52).hidden(),
			touchable(
				moving("shuilongt", icon("shower", 120), { "5002_9": shake({ length: 1.5 }), idle2: shake }).at(
					-212,
					24,
				),
			),
			later(wanted(9, "火龙果", "小苗种到土堆上，再往右拧开水龙头", "strawberry", -290, -40, 84)),
			inDepth(
				beast("ogre", -350, -262, 100, sneak(), "#7a4a21"),
				person("ljf", "woman-blonde-hair", { clothes: "robe", top: "pink" }, { idle2: adore })
					.at(150, -232)
					.scaled(0.6),
				touchable(
					person(
						"tang",
						"man-bald",
						{ clothes: "robe", top: "red", hat: icon("lotus", 90) },
						{ "5002_3": shock({ length: 1.2 }), "5002_5": point({ length: 1 }) },
					)
						.at(-10, -250)
						.scaled(0.66),
				),
				put("horse", 266, -200, 150),
			),
			touchable(thing("tangsengfazhang", icon("crutch", 150)).at(66, -180).turned(8)),
			animal("zhu", "pig-face", { size: 150, legs: "#ffb0a8" }, { "5002_3": eat }).at(-170, -300),
			later(wanted(3, "猪八戒的包子", "点一点唐僧，看看谁在偷吃", "dumpling", -170, -206, 62)),
			wanted(11, "钉耙", "八戒下地干活，肩上扛什么？", "pick", -84, -150, 90),
			touchable(
				person("boy", "man", { clothes: "robe", top: "red" }, { "5002_5a": appear, "5002_5b": cheer })
					.at(-96, -340)
					.scaled(0.66)
					.hidden(),
			),
			later(wanted(4, "红盖头", "新娘在等谁？师父的法杖能变出来", "ribbon", 150, 26, 64)),
			person("baby", "baby", { build: "tiny", top: "yellow" }, { "5002_4": appear })
				.at(318, -230)
				.scaled(0.62)
				.hidden(),
			later(wanted(5, "奶瓶", "新郎官来了，该往哪儿送？", "baby-bottle", 250, -180, 66)),
			thing("rock", rock({ width: 150, height: 90, moss: true })).at(320, -290),
			put("snake", 330, -226, 80),
			touchable(thing("xianrenz", icon("seedling", 96)).at(216, -324)),
			put("turtle", 110, -334, 104),
			wanted(2, "经书", "有人在背书，背得很慢很慢", "scroll", 110, -292, 66),
			wanted(6, "左靴子", "靴子吵架了：一只上了房，一只在地上", "womans-boot", -340, -330, 66),
			put("peach", 20, -306, 54),
			wanted(8, "饭钵", "桃子下面，是师父吃饭的家伙", "bowl-with-spoon", 20, -338, 72),
			put("mushroom", -270, -350, 52),
			put("butterfly", 330, 40, 60),
			row(-370, 370, -510, 110, "frog", "leafy-green", "crab", "watermelon", "mushroom"),
		],
	}),
}));
