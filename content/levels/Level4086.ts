import { Level4086 } from "../../game/subLevelCode4/Level4086";
import { drink, laugh, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import {
	at,
	box,
	dark,
	disc,
	drawing,
	hang,
	light,
	line,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { board, table } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { person } from "../scene/people";
import { exchanged, improves } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4086, () => {
	/** Black and white, and blurred: one can see in it whatever one wants to see. */
	const scan = (width: number, height: number) =>
		box(0, 0, width, height, "#232833", 5) +
		shape(
			`M${width / 2} ${height * 0.08}L${width * 0.94} ${height * 0.86}Q${width / 2} ${height * 1.02} ${width * 0.06} ${height * 0.86}z`,
			"#59616f",
		) +
		oval(width * 0.5, height * 0.6, width * 0.22, height * 0.2, "#e9edf2") +
		disc(width * 0.4, height * 0.46, width * 0.11, "#e9edf2");
	const PHOTO = picture("photo from the hospital", 100, 96, () => scan(100, 96));
	const HUNG = picture(
		"photo in a frame",
		130,
		124,
		() => box(0, 0, 130, 124, "#d9a441", 8) + at(14, 13, scan(102, 98)),
	);
	const POSTER = picture(
		"football poster",
		130,
		124,
		() =>
			box(0, 0, 130, 124, "#3f8fd0", 6) +
			box(0, 84, 130, 40, "#5cb85c", 6) +
			hang(icon("soccer-ball", 74), 65, 62),
	);

	const PRAM = picture(
		"pram",
		230,
		210,
		() =>
			line("M186 96L226 40", "#6d7786", 9) +
			shape("M20 96Q24 22 104 18V96z", "#ff9db8") +
			line("M104 18V96M62 32L88 96", "#e8708f", 5) +
			shape("M14 92H196Q192 158 128 158H76Q20 158 14 92z", "#ffb7ca") +
			line("M16 96H194", "#ffffff", 9) +
			[62, 152].map((x) => disc(x, 180, 27, "#5d6673") + disc(x, 180, 12, "#f4f6f8")).join(""),
	);
	const SHOES = picture(
		"tiny shoes",
		100,
		60,
		() =>
			hang(toned(icon("running-shoe", 50), "#ff8fb0", 0.6), 26, 32) +
			hang(toned(icon("running-shoe", 50), "#ff8fb0", 0.6), 74, 32),
	);
	const MINT = "#7fd8be";
	/** It arrives everywhere before her. */
	const BELLY = picture("round belly", 190, 180, () =>
		[
			oval(95, 90, 92, 86, dark(MINT, 0.16)),
			oval(93, 86, 88, 81, MINT),
			oval(72, 56, 42, 30, light(MINT, 0.3)),
			[
				[40, 88],
				[74, 96],
				[112, 92],
				[148, 84],
				[56, 124],
				[94, 132],
				[132, 122],
				[100, 54],
				[138, 48],
			]
				.map(([x, y]) => disc(x, y, 6, light(MINT, 0.65)))
				.join(""),
			line("M88 112q6 5 12 0", dark(MINT, 0.3), 5),
		].join(""),
	);
	/** So soft that nobody hurts himself. */
	const MAT = picture(
		"play mat",
		400,
		76,
		() =>
			times(5, (i) =>
				shape(
					`M${30 + i * 70} 0H${96 + i * 70}L${86 + i * 78} 38H${16 + i * 75}z`,
					["#ffcf4a", "#7fd8be", "#ff9db8", "#8cc6f2", "#c5a5f0"][i],
				),
			) +
			times(5, (i) =>
				shape(
					`M${16 + i * 75} 38H${86 + i * 78}L${78 + i * 82} 76H${2 + i * 80}z`,
					["#8cc6f2", "#ff9db8", "#c5a5f0", "#ffcf4a", "#7fd8be"][i],
				),
			),
	);
	const BOARDS = picture(
		"hard floor boards",
		400,
		76,
		() =>
			shape("M30 0H370L398 76H2z", "#a56f45") +
			line("M22 20H378M14 44H386M120 0L100 76M250 0L262 76", "#7d4f2d", 5),
	);
	/** Where he once threw a dart, or a shoe. */
	const BARE = drawing(
		"patch of old wall",
		380,
		190,
		() =>
			shape("M12 8L120 0L250 12L372 4L380 96L366 184L236 178L110 190L6 180L0 90z", "#c9a98c") +
			line("M60 20L96 60L78 92L120 130M300 30L280 74L310 110", "#9a7a60", 5),
	);
	const CLOUDS = drawing(
		"clouds on the wall",
		380,
		190,
		() =>
			box(0, 0, 380, 190, "#a9dcf7", 24) +
			[
				[70, 60],
				[210, 110],
				[310, 52],
			]
				.map(
					([x, y]) =>
						disc(x - 24, y + 6, 20, "#ffffff") +
						disc(x, y - 6, 26, "#ffffff") +
						disc(x + 26, y + 6, 20, "#ffffff"),
				)
				.join("") +
			disc(150, 40, 16, "#ffd95e"),
	);

	return {
		row: {
			configId: 4086,
			levelName: "怀孕风波",
			title: "老婆肚子圆了，要当爸爸了！\n把客厅改成宝宝房",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [0, 10], width: 640 },
		...itemScene(Level4086, {
			place: livingRoom({ only: [], time: "day", wall: "#f0d9b8" }),
			things: () => [
				// All of the wall and all of the floor is meant, and not only where it is worst.
				area("wall", 0, 300, 760, 920),
				area("floor", 0, -310, 760, 300),
				improves("qiang", BARE, CLOUDS).at(-170, 330),
				improves("haibao", POSTER, HUNG).at(110, 392).inSight(),
				exchanged("feibiao", "bullseye", "balloon", 280, 392, 118),
				thing("", board({ width: 360 })).at(-182, 206),
				exchanged("pijiu", "beer-mug", "baby-bottle", -314, 220, 96),
				exchanged("huasheng", "peanuts", "bowl-with-spoon", -222, 220, 88),
				exchanged("kafei", "hot-beverage", "glass-of-milk", -132, 220, 92),
				exchanged("youxi", "video-game", "teddy-bear", -46, 220, 92),
				thing("", board({ width: 260 })).at(222, 206),
				exchanged("dianshi", "television", "open-book", 172, 220, 138),
				exchanged("jita", "guitar", "maracas", 294, 220, 116),
				twoLooks(
					"zhuozi",
					table({ width: 190, height: 130 }),
					table({ width: 190, height: 130, cloth: "#ffe08a" }),
				).at(286, -84),
				improves("motuo", icon("motorcycle", 230), PRAM).at(248, -240),
				improves("diban", BOARDS, MAT).at(-70, -320),
				wearing(
					person(
						"nv",
						"woman",
						{ clothes: "tunic", top: "mint", build: "fat" },
						{
							idle: posing(
								{ handL: [84, 74], handR: [104, 66], lean: -3 },
								{ face: "content", carries: true },
							),
							"4086_1": laugh(),
						},
						{ photo: { holds: PHOTO, holdsIn: "left" } },
					)
						.at(-170, -318)
						.scaled(1.16),
					thing("", resized(BELLY, 0.86)).at(-4, 118),
				),
				nearer(
					person(
						"nan",
						"man-curly-hair",
						{ clothes: "tshirt", top: "orange" },
						{
							idle: posing(
								{ handL: [14, 96], handR: [90, 150], lean: -4 },
								{ face: "laughing", watches: "left" },
							),
							"4086_1": drink({ thing: icon("baby-bottle", 100) }),
						},
					)
						.at(460, -312)
						.scaled(1.16)
						.hidden(),
					1.02,
				),
				improves("xie", icon("running-shoe", 104), SHOES).at(-322, -292),
			],
			tray: { columns: 6, cell: 100 },
			speaker: "nan",
			items: {
				zhen_xiang: {
					look: PHOTO,
					at: [-44, -162],
					onto: "haibao",
					hint: "她手边的黑白照片，拖给墙上的足球海报",
					says: "宝宝的第一张照片！黑乎乎的，像我。",
				},
				naiping: {
					look: "baby-bottle",
					onto: "pijiu",
					hint: "奶瓶拖给架子上的啤酒",
					says: "啤酒换奶瓶。来，干杯！",
				},
				gushi: {
					look: "open-book",
					onto: "dianshi",
					hint: "先用小熊换掉游戏手柄，再把书拖给电视",
					says: "电视换故事书。只有一个台，从不插广告。",
				},
				xiong: {
					look: "teddy-bear",
					onto: "youxi",
					hint: "小熊拖给架子上的游戏手柄",
					says: "游戏机换小熊。它从不让我连输十把。",
				},
				niunai: {
					look: "glass-of-milk",
					onto: "kafei",
					hint: "牛奶拖给架子上的咖啡",
					says: "咖啡换牛奶。三个人，一起长高。",
				},
				qiqiu: {
					look: "balloon",
					onto: "feibiao",
					hint: "气球拖给墙上的飞镖靶",
					says: "飞镖靶换气球。这两样，千万别一起挂。",
				},
				mihu: {
					look: "bowl-with-spoon",
					onto: "huasheng",
					hint: "先用奶瓶换掉啤酒，再把蓝碗拖给花生",
					says: "花生换米糊。我先尝……真没味道。",
				},
				tuiche: {
					look: PRAM,
					onto: "motuo",
					hint: "婴儿车拖给摩托车，换四个轮",
					says: "两个轮子换四个。……最高时速，五公里。",
				},
				yaoling: {
					look: "maracas",
					onto: "jita",
					hint: "两根沙锤拖给吉他",
					says: "吉他换摇铃。我的乐队，改唱《小星星》。",
				},
				xiaoxie: {
					look: SHOES,
					onto: "xie",
					hint: "粉色小鞋拖给地上的大球鞋",
					says: "这么小的鞋！只够我穿一根脚趾。",
				},
				dianzi: {
					look: MAT,
					onto: ["diban", "floor"],
					hint: "彩色垫子拖到地板上，摔不疼",
					says: "铺上爬爬垫。我先摔一下……嗯，软！",
				},
				yun: {
					look: "paintbrush",
					onto: ["qiang", "wall"],
					hint: "画笔拖到破墙上，画点蓝天",
					says: "墙上画云。画歪的，都是风吹的。",
				},
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				1: ["nv", "唉，肚子好大，腰都弯不下去……"],
				2: ["nv", "老公——扶我一下！"],
				3: ["nan", "肚子？！我要当爸爸了！马上布置！"],
				20: ["nan", "电视换小熊？它不会讲故事呀！"],
				21: ["nan", "游戏机换书？我想要手里能捏的！"],
				18: ["nan", "电视？上面还连着游戏呢！"],
				19: ["nan", "啤酒还在，花生可不能先走！"],
				16: ["nv", "宝宝？那是我的胃！医生说：吃撑了！"],
				17: ["nan", "……奶都冲好了。我喝。"],
			},
		}),
	};
});
