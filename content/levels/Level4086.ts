import type { Picture } from "../../engine";
import { Level4086 } from "../../game/subLevelCode4/Level4086";
import { kneel, posing, talk } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, resized, shape } from "../kit/shapes";
import { board, signboard } from "../kit/things";
import { robot } from "../kit/things/robot";
import { toned } from "../kit/toned";
import { luckySign } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { exchanged, improves } from "../scene/spotScene";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4086, () => {
	/** Nobody had blue ones then. */
	const straw = toned(icon("thong-sandal", 100), "#ecb95a", 0.66);
	/** The same on his foot, seen from the side. */
	const strawOnFoot = picture(
		"foot in a straw sandal",
		110,
		64,
		() =>
			shape("M66 0H104V40Q104 52 92 52H16Q2 50 8 38Q16 28 40 26Q60 22 66 0z", "#f2c39a") +
			line("M14 40Q18 34 24 38M26 37Q30 32 36 36", "#c98e62", 3) +
			box(2, 48, 106, 14, "#d9a441", 7) +
			line("M16 50V60M32 50V60M48 50V60M64 50V60M80 50V60M96 50V60", "#a87a28", 3) +
			line("M34 50Q44 26 60 26L86 50M66 14H104", "#c08a2e", 7),
	);
	/** For wine, or for whoever hides in it. */
	const jar = picture(
		"earthen jar",
		150,
		160,
		() =>
			shape("M48 26H102Q152 48 138 104Q130 156 102 156H48Q20 156 12 104Q-2 48 48 26z", "#9a5f35") +
			shape("M34 44Q16 66 26 104Q34 84 46 44z", "#b97a4a") +
			box(38, 6, 74, 26, "#6b4526", 10) +
			hang(luckySign(78), 78, 94),
	);

	/** It serves the guests, in the cap that all waiters of the inn have. */
	const waiter = picture("robot as a waiter", 400, 440, () =>
		[
			at(0, 40, markup(robot(400))),
			shape("M124 78Q128 14 200 10Q272 14 276 78Q200 60 124 78z", "#3f4f86"),
			shape("M116 92Q112 70 130 68Q200 50 270 68Q288 70 284 92Q200 74 116 92z", "#2c3a68"),
			disc(200, 12, 12, "#e8504c"),
			// So that nobody knows what it is.
			shape(
				"M200 188Q174 174 156 192Q144 204 128 192Q134 222 162 218Q188 216 200 200Q212 216 238 218Q266 222 272 192Q256 204 244 192Q226 174 200 188z",
				"#6b3a1c",
			),
			// A cloth over its shoulder.
			shape("M138 246L176 240L168 344L126 340z", "#fffaf0"),
			line("M129 322L169 326", "#e8504c", 6),
		].join(""),
	);
	/** All the inn's treasures have their place in it. */
	const cupboard = picture({ name: "cupboard of an inn", furnishes: true }, 280, 520, () => {
		const [wood, dim, gold] = ["#a04e36", "#6b2f24", "#e0b056"];
		return (
			shape("M0 26Q30 20 46 0H234Q250 20 280 26V42H0z", dim) +
			box(10, 38, 260, 470, wood, 5) +
			box(24, 52, 232, 426, "#4f2620", 3) +
			[196, 338]
				.map((y) => box(18, y, 244, 16, "#c77450", 3) + box(24, y + 16, 232, 14, "#3c1c18"))
				.join("") +
			box(24, 52, 232, 14, "#3c1c18") +
			line("M24 78Q24 52 50 52M256 78Q256 52 230 52", gold, 6) +
			box(18, 496, 34, 24, dim, 3) +
			box(228, 496, 34, 24, dim, 3)
		);
	});

	const plaque = signboard({ style: "plaque", width: 170, height: 84, color: "#7a3f2c" });
	/** It stands on its foot, and its cord goes to the socket beside it. */
	const deskLamp = picture(
		"desk lamp",
		100,
		100,
		() =>
			line("M40 92L22 54L56 26", "#3f9fb5", 8) +
			disc(22, 54, 7, "#2b7487") +
			shape("M44 10L70 30L88 62Q60 60 34 34z", "#5cc3d8") +
			oval(72, 52, 14, 10, "#fff3b0") +
			box(14, 88, 54, 12, "#2b7487", 6) +
			line("M66 94Q84 84 100 94", "#3a3340", 4),
	);
	const socket = picture(
		"plugged in",
		100,
		100,
		() =>
			line("M0 94Q14 100 22 84T44 66", "#3a3340", 5) +
			box(14, 20, 80, 80, "#cfd6df", 12) +
			box(14, 16, 80, 80, "#ffffff", 12) +
			line("M74 40V54M66 70L60 78M82 70L88 78", "#7a8494", 5) +
			box(28, 38, 32, 40, "#3a3340", 8) +
			disc(44, 68, 5, "#f0464d"),
	);
	/** What either of two things can replace. */
	const lights = (name: string, modern: Picture, x: number) =>
		improves(name, modern, icon("candle", 92), icon("diya-lamp", 84)).at(x, 42);
	const drinks = (name: string, modern: IconName, x: number) =>
		improves(name, icon(modern, 100), icon("teapot", 105), icon("sake", 105)).at(x, 220);

	return {
		row: {
			configId: 4086,
			levelName: "古装片穿帮了",
			title: "这是一千年前的客栈！\n把现代的东西全换掉",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [0, 70], width: 640 },
		...itemScene(Level4086, {
			place: oldRoom({ wall: "#a3c8c4", time: "day", only: [], ownLamp: true }),
			things: () => [
				thing("", signboard({ style: "plaque", width: 300, height: 104, color: "#7a3f2c" }))
					.at(0, 488)
					.holding(words("悦来客栈", 54, [250, 70], "#ffe9a8").at(0, 3)),
				[-270, 270].map((x) => thing("", icon("red-paper-lantern", 130)).at(x, 508)),
				improves("qiang", icon("no-smoking", 120), plaque).at(-262, 352),
				words("上等好房", 36, [140, 50], "#ffe9a8", "room name").at(-262, 393).hidden(),
				thing("", cupboard).at(236, 124),
				exchanged("dianshi", "television", "framed-picture", 236, 186, 138),
				lights("taideng", deskLamp, 200),
				lights("chatou", socket, 296),
				exchanged("zhong", "alarm-clock", "hourglass-done", 190, 384, 88),
				thing("", board({ width: 350 })).at(-200, 206),
				exchanged("shouji", "mobile-phone", "dove", -332, 220, 90),
				drinks("kafei", "hot-beverage", -246),
				drinks("pijiu", "cup-with-straw", -160),
				exchanged("bingxiang", "ice-cream", "watermelon", -76, 220, 86),
				nearer(
					person(
						"nan",
						"man-curly-hair",
						{ clothes: "robe", top: "yellow", trim: "red" },
						{
							idle: posing(
								{ handL: [50, 168], handR: [76, 10], lean: -9, head: -6 },
								{ face: "alarmed", watches: "left" },
							),
							later: posing({ handL: [72, 42], handR: [70, 24], lean: 2 }, { face: "tired" }),
							"4086_1": kneel({ face: "crying" }),
						},
					)
						.at(48, -310)
						.scaled(1.36),
					1.02,
				),
				improves("diban", waiter, resized(jar, 1.5)).at(-206, -300).scaled(1.12),
				improves("qiche", icon("motor-scooter", 270), icon("horse", 270)).at(242, -310),
				improves("xie", icon("running-shoe", 96), strawOnFoot).at(-30, -296),
				person(
					"nv",
					"woman-artist",
					{ clothes: "suit", top: "black" },
					{ idle: talk({ thing: icon("megaphone"), side: "left" }) },
				)
					.at(-150, -325)
					.scaled(1.05)
					.hidden(),
			],
			tray: { columns: 6, cell: 104 },
			speaker: "nan",
			items: {
				dianshi: {
					look: "framed-picture",
					onto: "dianshi",
					hint: "那时候的人看什么？",
					says: "电视换成画。也好，没有广告。",
				},
				bingxiang: {
					look: "watermelon",
					onto: "bingxiang",
					hint: "柜子里的冰淇淋哪来的？",
					says: "古人夏天吃西瓜，井水里泡的。",
				},
				"candle>taideng": {
					look: "candle",
					hint: "先把灯换掉，那时候没有电",
					says: "不插电的灯！……旁边怎么还有个插座？！",
				},
				"candle>chatou": { hint: "换了灯，插座就没用了", says: "插座换掉，再也不怕停电。" },
				"lamp>taideng": { look: "diya-lamp" },
				"lamp>chatou": {},
				"tea>kafei": {
					look: "teapot",
					hint: "大侠进了客栈，喝点什么？",
					says: "“小二，来杯拿铁！”……好险，差点穿帮。",
				},
				"tea>pijiu": { hint: "先处理冰的，再处理喝的", says: "大侠喝奶茶，还加珍珠？换掉！" },
				"wine>kafei": { look: "sake" },
				"wine>pijiu": {},
				shouji: {
					look: "dove",
					onto: "shouji",
					hint: "怎么寄信？用飞的",
					says: "飞鸽传书。缺点：它会在信上拉屎。",
				},
				qiche: {
					look: "horse",
					onto: "qiche",
					hint: "客人骑什么来的？",
					says: "电动车换马！……马也要充电？哦，吃草。",
				},
				zhong: {
					look: "hourglass-done",
					onto: "zhong",
					hint: "时间怎么看？",
					says: "沙漏！导演再也不能说“还有五分钟”。",
				},
				xie: { look: straw, onto: "xie", hint: "大侠不穿跑鞋", says: "换草鞋，跑起来才像轻功。" },
				diban: {
					look: jar,
					onto: "diban",
					hint: "地上站着谁？！",
					says: "机器人小二，你先去一千年后等我。",
				},
				qiang: {
					look: "scroll",
					onto: "qiang",
					hint: "墙上的牌子，古人看不懂",
					says: "“禁止吸烟”换成“上等好房”。",
				},
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				1: ["nan", "导演一分钟后到！今天拍古装片！"],
				2: ["nan", "谁把我家客厅搬进一千年前了？！"],
				3: ["nan", "……好像是我自己。快换！"],
				18: ["nan", "灯还插在上面呢，先换灯！"],
				19: ["nan", "等等，冰淇淋要化了，先换那个！"],
				20: ["nan", "这么大一坛，谁喝得完？换个大块头！"],
				16: ["nv", "咦？今天改拍科幻片了，没人告诉你？"],
				17: ["nan", "……我的机器人呢？！回来！！"],
			},
		}),
	};
});
