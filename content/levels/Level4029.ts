import { Level4029 } from "../../game/subLevelCode4/Level4029";
import { combined } from "../kit/combined";
import {
	breathe,
	dance,
	doll,
	halfOf,
	portrait,
	shake,
	shock,
	sneak,
	still,
	talk,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { temple } from "../kit/places";
import { at, box, disc, dots, hang, line, mix, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { swaddled } from "../kit/swaddled";
import { brickWall, door, jar, painting, wardrobe, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { area, thing } from "../scene/thing";

/** A shaved head with its six dots. */
const shaved = (size: number) =>
	picture(`little monk ${size}`, size, size, () =>
		at(
			0,
			0,
			hang(portrait("baby", 100, { hair: "#ffdcbf" }), 50, 50) +
				dots(
					"#d08e60",
					2.6,
					[42, 50, 58].flatMap((x) => [15, 23].map((y) => [x, y] as const)),
				),
			size / 100,
		),
	);
const monk = shaved(84);
const bundle = swaddled("#f5a95c", shaved(104));
const minds = breathe({ thing: bundle });
const twins = picture("twins", 230, 190, () => hang(bundle, 65, 95) + hang(bundle, 165, 95));
const sheet = painting({ width: 200, height: 250, color: "#8a5a35", ground: "#f6e7c1", motif: "free" });
const master = portrait("man-beard", 120);
const pane = windowFrame({ style: "round", width: 210, height: 210 });
const nun = halfOf("nun", doll("woman-with-headscarf", { clothes: "robe", top: "orange" }));
const body = picture(
	"robe of the founder",
	130,
	90,
	() => shape("M10 90Q14 12 65 8Q116 12 120 90z", "#e0812f") + line("M40 16L65 50L90 16", "#fff3da", 8),
);
const arms = picture("drawn arms", 170, 90, () =>
	line("M20 10Q0 60 60 70M150 10Q170 60 110 70", "#3a3340", 9),
);
const image = combined(sheet, [body, 0, -62], [master, 0, 34]);
const armed = combined(image, [arms, 0, -56]);
const held = combined(armed, [bundle, 0, -70, 0.62]);
/** With hands again he reaches for what he has missed for three hundred years. */
const gong = picture(
	"gong and stick",
	150,
	110,
	() =>
		disc(104, 48, 44, "#b9822a") +
		disc(104, 48, 35, "#f0b93f") +
		disc(104, 48, 12, "#ffe08a") +
		line("M20 98L72 60", "#9a6238", 9) +
		disc(72, 60, 13, "#d8323c"),
);
const washing = picture(
	"washing",
	200,
	300,
	() => line("M20 300V20H180V300", "#9a6238", 12) + hang(icon("kimono", 170), 100, 120),
);
const bowl = jar({ width: 180, height: 170, water: true });
const white = icon("horse", 220);
const cat = icon("black-cat", 150);
const stone = picture(
	"stone lion",
	170,
	230,
	() =>
		box(10, 160, 150, 70, "#a9adb8", 8) +
		hang(icon("lion", 170), 85, 85).replace(/#[0-9a-f]{6}/gi, (own) =>
			mix(own.toLowerCase(), "#a9adb8", 0.72),
		),
);
const scrolls = { width: 190, height: 330 };
const entrance = { style: "palace", width: 210, height: 370 } as const;

export default level(Level4029, () => ({
	row: {
		configId: 4029,
		levelName: "带娃大师",
		title: "12个小和尚全醒了！\n大师们都躲哪儿去了？",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4029, {
		place: temple({ width: 1650, only: ["trees"] }),
		things: () => [
			thing("wall", brickWall({ width: 1500, height: 430, color: "#e8c48a", joint: "#e0b878" })).at(0, 85),
			moving("gate", door(entrance), { idle2: still({ shows: door({ ...entrance, open: true }) }) }).at(
				-560,
				-130,
			),
			thing("pane", pane).at(-330, 120),
			improves(
				"nun",
				combined(pane, [nun, 0, 2, 0.58]),
				combined(pane, [nun, -14, 2, 0.58], [bundle, 34, -36, 0.5]),
			)
				.at(-330, 15)
				.hidden(),
			thing("shutter", door({ style: "plain", width: 220, height: 220, color: "#a8583a" })).at(-330, 120),
			moving("founder", image, {
				idle2: still({ shows: armed }),
				idle3: still({ shows: held }),
				rings: shake({ shows: combined(held, [gong, 68, -64]) }),
			}).at(-80, 60),
			moving("cabinet", wardrobe(scrolls), {
				idle2: still({ shows: wardrobe({ ...scrolls, open: true, coats: false }) }),
			}).at(280, -130),
			improves("robe", washing, combined(washing, [monk, -62, 8, 0.8])).at(620, -180),
			person(
				"abbot",
				"man-bald",
				{ clothes: "robe", top: "red", trim: "gold" },
				{ idle: sneak, idle2: minds },
			)
				.at(-560, -190)
				.scaled(0.75)
				.hidden(),
			person(
				"elder",
				"old-man",
				{ clothes: "robe", top: "beige" },
				{ idle: still({ face: "calm" }), idle2: breathe({ thing: bundle, face: "tearful" }) },
			)
				.at(280, -180)
				.scaled(0.72)
				.hidden(),
			improves("lion", stone, combined(stone, [bundle, 44, -22, 0.6])).at(-380, -300),
			person(
				"cook",
				"woman-cook",
				{ clothes: "apron", top: "orange", build: "fat" },
				{
					idle: talk,
					idle2: breathe({ thing: bundle, face: "happy" }),
					idle3: dance({ thing: twins }),
					starts: shock({ thing: twins }),
				},
			)
				.at(40, -345)
				.scaled(0.8),
			area("cook_2", 40, -200, 150, 280),
			improves("horse", white, combined(white, [bundle, 26, 44, 0.66])).at(470, -330),
			person(
				"sweeper",
				"man-white-hair",
				{ clothes: "robe", top: "grey", holds: icon("broom", 190) },
				{ idle: work({ thing: icon("broom", 190) }), idle2: breathe({ thing: bundle, face: "happy" }) },
			)
				.at(-215, -350)
				.scaled(0.75),
			improves("jar", bowl, combined(bowl, [monk, 0, 74])).at(245, -385),
			improves("cat", cat, combined(cat, [bundle, 20, 26, 0.54])).at(-600, -380),
		],
		tokens: tokens("monk", monk, 12),
		items: {
			cook: { hint: "炒菜的阿姨力气大", says: [["cook", "一手抱娃，一手炒菜！"]] },
			lion: { hint: "石狮子最有耐心", says: [["lion", "吼……嘘，他睡着了。"]] },
			cat: { hint: "左边的黑猫也吃素", says: [["cat", "喵弥陀佛。"]] },
			robe: { hint: "右边晾着的袍子，袖子好大", says: [["robe", "袖子这么大，装个娃正好。"]] },
			jar: { hint: "大水缸边上能玩水", says: [["jar", "呱。（这只青蛙，头真亮。）"]] },
			founder: { hint: "画上的祖师没有手，用毛笔画上", says: [["founder", "三百岁了，重新上岗！"]] },
			abbot: { hint: "最左边的红门里有动静", says: [["abbot", "我在闭关！……唉，关不住了。"]] },
			cook_2: { hint: "炒菜的阿姨还能再带一个", says: [["cook", "再来一个？那就用头颠勺！"]] },
			horse: { hint: "右边那匹马，背上空着", says: [["horse", "我驮过经书，没驮过尿布。"]] },
			nun: { hint: "圆窗户的木板，往左一拨", says: [["nun", "我就看看……好吧，来一个。"]] },
			elder: { hint: "打开经书柜，里面有位老师父", says: [["elder", "打坐三十年，躲的就是这个！"]] },
			sweeper: { hint: "扫地的那位，才是高手", says: [["sweeper", "扫地可以，哄睡更是绝招。"]] },
			bi: {
				look: "paintbrush",
				at: [90, 210],
				onto: "founder",
				says: [["founder", "有手了！墨还没干，等等。"]],
			},
			gate: { by: "tap" },
			shutter: { by: "left" },
			cabinet: { by: "tap" },
		},
		voices: {
			cook: "woman",
			lion: "monster",
			cat: "animal",
			robe: "ghost",
			jar: "animal",
			founder: "oldMan",
			abbot: "man",
			horse: "animal",
			nun: "woman",
			elder: "oldMan",
			sweeper: "oldMan",
		},
		lines: {
			1: ["cook", "大师们，该带娃了！……人呢？"],
			10: ["cook", "全睡着了。谁也别出声……"],
			11: ["cook", "谁敲的锣？！"],
			21: ["founder", "有手了，忍不住。"],
			15: ["founder", "我也想抱，可是没人给我画手！"],
			18: effect("door", "4029_11"),
			19: effect("whoosh", "4029_12"),
			20: effect("gong", "4029_20"),
		},
	}),
}));
