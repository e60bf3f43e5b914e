import { Level4090 } from "../../game/subLevelCode4/Level4090";
import { combined } from "../kit/combined";
import {
	breathe,
	give,
	handsOn,
	kneel,
	phone,
	point,
	posing,
	rage,
	shakeHead,
	still,
	talk,
	think,
	work,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { apron, board, cupboard, giftBox, painting, sofa, table, wardrobe } from "../kit/things";
import { compact } from "../kit/things/cosmetics";
import { kettle } from "../kit/things/utensils";
import { otherWay } from "../kit/turned";
import { closeButton } from "../kit/ui";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { paperMotto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { twoLooks, view } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4090, () => {
	/** So much of it that the whole room sees it. */
	const rouge = picture(
		"rouge on both cheeks",
		150,
		44,
		() => disc(22, 22, 21, "#ff5a6e") + disc(128, 22, 21, "#ff5a6e"),
	);
	const scale = picture(
		"bathroom scale",
		120,
		80,
		() =>
			box(4, 12, 112, 62, "#a9c7e8", 14) +
			box(38, 20, 44, 24, "#ffffff", 6) +
			line("M60 40L70 26", "#d8323c", 5),
	);
	const notes = picture(
		"hidden money",
		110,
		70,
		() => box(8, 14, 92, 46, "#8fc58b", 5) + box(2, 6, 92, 46, "#f28b9c", 5) + disc(48, 29, 14, "#ffffff"),
	);
	/** His shirt pocket, and how far a letter looks out of it; 0 is not at all. */
	const pocket = (letter: number) =>
		picture(
			`pocket ${letter}`,
			70,
			90,
			() =>
				(letter ? hang(icon("love-letter", 74), 35, 68 - letter) : "") +
				box(4, 38, 62, 50, "#3f9fd6", 10) +
				box(4, 38, 62, 9, "#2f86ba", 4),
		);
	const potted = (flower: IconName) =>
		picture(
			`potted ${flower}`,
			130,
			170,
			() =>
				hang(icon(flower, 116), 65, 62) +
				shape("M22 112H108L94 168H36z", "#c8743f") +
				box(16, 100, 98, 22, "#dc8a50", 6),
		);
	/** Nobody has opened it yet. */
	const coconut = picture(
		"whole coconut",
		110,
		110,
		() =>
			disc(55, 55, 50, "#8a5a35") +
			line("M14 44Q55 18 96 44M10 62Q55 40 100 62M20 84Q55 66 90 84", "#a8734a", 5) +
			disc(42, 34, 6, "#4a2c18") +
			disc(66, 34, 6, "#4a2c18") +
			disc(54, 50, 6, "#4a2c18"),
	);
	/** The same one, with its top cut off. */
	const drink = picture(
		"coconut with a straw",
		110,
		130,
		() =>
			line("M66 40L84 4L104 8", "#f0464d", 8) +
			disc(55, 76, 50, "#8a5a35") +
			line("M12 92Q55 112 98 92M20 108Q55 124 90 108", "#a8734a", 5) +
			shape("M8 58A50 50 0 0 1 102 58Q55 82 8 58z", "#e5ecec") +
			oval(55, 50, 38, 13, "#ffffff") +
			oval(55, 52, 30, 9, "#cfeef2") +
			line("M66 52L70 32", "#f0464d", 8),
	);
	/** What he orders from. */
	const ORDERING = picture(
		"cake on the screen of a phone",
		250,
		350,
		() =>
			box(0, 0, 250, 350, "#2b2f3e", 34) +
			box(12, 14, 226, 322, "#fff4e0", 24) +
			shape("M12 70V38Q12 14 36 14H214Q238 14 238 38V70z", "#ff9db0") +
			box(95, 24, 60, 10, "#2b2f3e", 5) +
			line("M40 52H120", "#ffffff", 9) +
			hang(icon("birthday-cake", 190), 125, 180) +
			line("M60 300H190", "#e0c7a4", 10),
	);
	const wide = { width: 210, height: 370 };
	const set = icon("television", 220);
	const card = picture(
		{ name: "calendar page", tells: true },
		120,
		140,
		() =>
			box(4, 4, 112, 132, "#ffffff", 6) +
			box(4, 4, 112, 30, "#f0464d", 6) +
			hang(icon("growing-heart", 70), 60, 84),
	);

	return {
		row: {
			configId: 4090,
			levelName: "哄奶奶",
			title: "爷爷忘了结婚纪念日！\n十样心意，哄奶奶消气",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4090, {
			place: livingRoom({ width: 1650, only: ["carpet"], wall: "#cfe0c8" }),
			things: (acts) => [
				paperMotto("老伴第一", -50),
				thing("date", card).at(-86, 330),
				thing("photo", painting({ motif: "heart", width: 170, height: 190 })).at(78, 372),
				twoLooks("yi_gui", wardrobe(wide), wardrobe({ ...wide, open: true })).at(-620, 30),
				thing("sofa", sofa({ width: 400, height: 220, color: "#b5763f" })).at(-330, -70),
				thing("money", notes).at(-390, -75),
				thing(
					"hsz",
					picture("red cushion", 120, 110, () => box(4, 4, 112, 102, "#e8504c", 22)),
				).at(-390, -65),
				thing("stand", cupboard({ width: 260, height: 110 })).at(430, -85),
				moving("tv", set, { idle2: still({ shows: combined(set, [icon("soccer-ball", 84), -14, -18]) }) }).at(
					430,
					-35,
				),
				thing("", icon("soccer-ball", 64)).at(488, 168),
				moving("pen", potted("wilted-flower"), { idle2: still({ shows: potted("seedling") }) }).at(650, -200),
				thing("side table", table({ width: 170, height: 110 })).at(-300, -250),
				thing("coconut", coconut).at(560, -290),
				thing("order", icon("mobile-phone", 110)).at(-190, 146),
				thing("phone shelf", board({ width: 150 })).at(-190, 84),
				person(
					"gz",
					"old-woman",
					{ build: "fat", clothes: "tunic", top: "purple", pattern: "flowers" },
					{
						...acts("gz"),
						idle: handsOn(posing({ handR: [72, 42], lean: 5, head: 6 }, { face: "cross" }), {
							left: [-60, 6],
						}),
						// What she has been given is seen in her hands.
						idle2: posing({ handL: [22, 64], handR: [96, 76], lean: 3 }, { face: "shy" }),
						milder: posing({ handL: [22, 64], handR: [96, 76], lean: 3 }, { face: "sly" }),
						"heng idle": shakeHead({ face: "cross" }),
						"heng milder": shakeHead({ face: "sly" }),
						"heng idle2": shakeHead({ face: "shy" }),
						furious: rage,
					},
				)
					.at(140, -330)
					.scaled(1.1),
				person(
					"nz",
					"old-man",
					{ clothes: "shirt", top: "sky", wears: pocket(28) },
					{
						...acts("nz"),
						idle: posing(
							{ handL: [72, 246], handR: [20, 96], lean: 7, crouch: 8, head: 5 },
							{ face: "worried" },
						),
						idle2: think,
						speak: phone({ thing: icon("mobile-phone", 110) }),
						"4090_3": kneel({ face: "tearful" }),
						"4090_15": give({ thing: notes }),
					},
					{
						apron: { clothes: "apron", top: "sky", trim: "pink" },
						letter: { wears: pocket(52) },
						emptied: { wears: pocket(0) },
					},
				)
					.at(-144, -340)
					.scaled(1.08),
				on("nz", area("koudai", -144, -150, 120, 140)),
				draggable(thing("lihe", giftBox({ width: 130, height: 130 })), "lihe").at(-306, -296),
				view("menu", "xiadan", ORDERING, "订一个", thing("hangUp", closeButton(90)).at(150, 180)),
			],
			tray: { columns: 6 },
			items: {
				hzp: {
					look: compact(),
					at: [-306, -300],
					plays: breathe({ face: "shy" }),
					lands: { at: [-28, 297], size: 104, on: "gz", look: rouge },
					hint: "点开左下角的礼物盒，把里面的化妆品给奶奶",
					says: [["nz", "我给你化妆！……手抖了一下。"]],
				},
				jian_pan: {
					look: "keyboard",
					onto: "nz",
					lands: { at: [-182, -330], size: 126 },
					hint: "键盘给爷爷，他知道怎么跪",
					says: [["nz", "我先跪键盘！……跪出一行乱码。"]],
				},
				apron: {
					look: apron(),
					at: [-620, 30],
					onto: "nz",
					hint: "点开最左边的衣柜，把围裙给爷爷",
					says: [["nz", "从今天起，饭我做！能吃就行。"]],
				},
				order: { by: "tap" },
				hangUp: { by: "tap" },
				xiadan: {
					by: "tap",
					lands: { at: [-300, -150], size: 130, look: "birthday-cake" },
					hint: "点一下墙边架子上的手机，再按“订一个”",
					says: [["nz", "喂，订个蛋糕！写……写“我错了”。"]],
				},
				money: {
					by: "tap",
					lands: { at: [153, 102], size: 98, on: "gz", part: "handR", look: notes },
					hint: "沙发上的红靠垫往右一拨，再点底下的钱",
					says: [["nz", "私房钱……全部上交！"]],
				},
				milk: {
					look: drink,
					at: [560, -290],
					plays: breathe({ face: "shy" }),
					lands: { at: [-128, 176], size: 109, on: "gz", part: "handL" },
					hint: "锤子给右边的椰子，敲开了给奶奶喝",
					says: [["nz", "椰子汁！你当年就爱这一口。"]],
				},
				broom: {
					look: "broom",
					onto: "nz",
					plays: work({ thing: icon("broom", 170) }),
					lands: { at: [-470, -200], size: 200, turned: -20 },
					hint: "扫帚给爷爷，他来扫地",
					says: [["nz", "地我来扫！灰也是爱你的形状。"]],
				},
				letter: {
					look: "love-letter",
					onto: ["gz", "nz"],
					plays: talk({ thing: icon("love-letter", 140) }),
					lands: { at: [268, 248], size: 84, turned: 12 },
					hint: "爷爷的口袋往上一拨，再把情书拖给奶奶",
					says: [["nz", "五十年前写的情书，今天才敢寄。"]],
				},
				flower: {
					look: "tulip",
					at: [660, -100],
					plays: breathe({ face: "shy" }),
					lands: { at: [-40, 388], size: 80, turned: 24, on: "gz" },
					hint: "水壶拖给最右边的枯花，开了再给奶奶",
					says: [["nz", "花开了！没你好看。"]],
				},
				map: {
					look: "world-map",
					onto: ["nz", "gz"],
					plays: point({ thing: icon("world-map", 150) }),
					lands: { at: [-420, 270], size: 190 },
					hint: "地图给爷爷，他认路吗？",
					says: [["nz", "明天带你去看海！……海在哪边？"]],
				},
				scale: {
					look: scale,
					lands: { at: [130, -345], size: 130 },
					says: [["gz", "体重秤？！你什么意思？！"]],
				},
				tv: { by: "tap", says: [["gz", "这时候看球？！你跟球过吧！"]] },
				lihe: { onto: "gz", says: [["gz", "拆都不拆？又是青蛙吧！"]] },
				ribbon: { by: "tap", onto: "lihe", anyhow: false },
				yi_gui: { by: "tap" },
				koudai: { by: ["up", "right", "left"] },
				frog: { look: icon("frog", 100), at: [-580, 250], onto: ["gz", "nz"] },
				date: { by: "tap" },
				hsz: { by: "right" },
				chuizi: { look: "hammer", onto: "coconut" },
				shuihu: { look: otherWay(kettle("#5f9ccc")), at: [500, -210], onto: "pen" },
			},
			voices: { gz: "oldWoman", nz: "oldMan" },
			lines: {
				45: ["nz", "看球？去年就为这个吵的！"],
				44: ["nz", "体重秤？去年说她胖，她记到今天！"],
				1: ["gz", "你说，今天是什么日子？"],
				21: ["gz", "去年叫我自己拆盒子，蹦出青蛙！还说我胖！还看球！"],
				50: ["nz", "我还给她买了东西……放哪儿了来着？"],
				51: ["gz", "锤子？！忘了日子，还想砸家？"],
				22: ["nz", "画着颗红心……我画它干什么来着？"],
				23: ["gz", "又是盒子？先打开，我看看是不是青蛙！"],
				14: ["gz", "行了行了。晚上想吃什么？"],
				18: effect("hit", "4090_16"),
				19: ["nz", "太好了！……所以今天是什么日子？"],
				20: ["gz", "哼！！！"],
				47: ["gz", "去年就是它！让它离我远点！"],
				48: ["nz", "嘘！快藏好，别让她看见！"],
				49: ["nz", "哎，别抽！这封信……我还没敢念呢！"],
				46: ["nz", "别给我！我自己包的，我怕！"],
				41: ["gz", "给我干什么？叫他来！"],
				42: ["gz", "这活儿该谁干？问他！"],
				43: ["gz", "茶叶呢？谁喝凉水！"],
				31: ["gz", "哼！"],
				32: ["gz", "哼。"],
				33: ["gz", "……哼。"],
				34: ["gz", "哼，就这？"],
				35: ["gz", "哼哼。"],
				36: ["gz", "哼……还行。"],
				37: ["gz", "哼～"],
				38: ["gz", "哼，谁笑了？我没笑。"],
				39: ["gz", "哼哼哼～（她在唱歌）"],
				40: ["gz", "……哼不动了。"],
			},
		}),
	};
});
