/*
 * Builds a level in which memory cards turn the things of a modern living room into those of the
 * grandfather's childhood. The pictures and poses made first serve as the old shapes of things, or
 * as what the two people hold. In the scene, turning pairs a thing's present look with its old one
 * under one name, and the entry of that name among the items gives the hint and the remark for it.
 * Level4113 is handed to itemScene along with all this, so names have to agree between things,
 * items and lines.
 */
import type { Picture } from "../../engine";
import { Triggers } from "../../game/scripts/toolkit/Triggers";
import { Level4113 } from "../../game/subLevelCode4/Level4113";
import {
	breathe,
	cheer,
	doll,
	give,
	hug,
	inStance,
	inTwoHands,
	motion,
	phone,
	pictureOf,
	posing,
	still,
	swing,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, drawing, hang, line, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { airConditioner, cupboard, desk, sofa, table, television } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { motto } from "../scene/motto";
import { person, turning } from "../scene/people";
import { tokens } from "../scene/stage";
import { area, thing } from "../scene/thing";

/**
 * The helpers are local because they serve this one room. Whatever is held in two hands is wrapped
 * by inTwoHands, with two fractions that are set for each picture, so redrawing the router or the
 * album in another shape means trying those numbers again.
 */
export default level(Level4113, () => {
	/** It blinks red, however much one shakes it. */
	const router = picture(
		"router without a net",
		170,
		210,
		() =>
			line("M34 136L14 44M136 136L156 44", "#3b4458", 11) +
			box(10, 126, 150, 54, "#4a566e", 14) +
			box(10, 126, 150, 42, "#f4f7fb", 14) +
			disc(36, 148, 7, "#ff3b30") +
			disc(58, 148, 7, "#c3ccd8") +
			disc(80, 148, 7, "#c3ccd8") +
			line("M48 68Q85 34 122 68M64 86Q85 66 106 86", "#f0503c", 10) +
			disc(85, 104, 8, "#f0503c") +
			line("M52 108L120 36", "#f0503c", 10),
	);
	// A doll fixed in one stance and made into a picture, so that it can be hung like an icon.
	// Only the right hand is placed here. The album shrinks it to 0.26 for its right page, so fine
	// detail would be lost.
	const flyer = pictureOf(
		"boy with a kite",
		inStance(doll("boy", { clothes: "tshirt", top: "white", build: "small", face: "happy" }), {
			handR: [120, 170],
		}),
	);
	/** His whole youth, on two pages. */
	const album = inTwoHands(
		drawing("open album", 250, 160, () => {
			// Draws the print around 0, 0, so that the angle turns it about its own middle, and
			// moves it into place afterwards. The white card is 100 by 116; the brown field runs
			// from -50 to 34 in height, so its middle is at -8, and that is where the portrait
			// hangs. This leaves a border of 8 on three sides and 24 below.
			const photo = (x: number, y: number, what: Picture, angle: number) =>
				at(
					x,
					y,
					box(-50, -58, 100, 116, "#ffffff", 4) + box(-42, -50, 84, 84, "#e8cf9c", 3) + hang(what, 0, -8),
					1,
					angle,
				);
			// The book is laid out 300 wide and then scaled by 0.82 to 246, to fit the drawing's
			// width of 250. Move things in the large measure, not the small one. The pages mirror
			// each other about 150: the photos are at 78 and 222, tilted by 5 and -5, and the
			// spine covers the gap of 4 between the pages.
			return at(
				0,
				0,
				box(0, 6, 300, 194, "#9a3f36", 12) +
					box(10, 0, 138, 188, "#f4e3bd", 8) +
					box(152, 0, 138, 188, "#f4e3bd", 8) +
					line("M150 4V190", "#c9a878", 6) +
					photo(78, 92, icon("boy-light", 78), 5) +
					photo(222, 92, resized(flyer, 0.26), -5),
				0.82,
			);
		}),
		0.44,
		0.05,
	);
	/** As if the net could fall out of it. */
	const shaking = motion(
		0.4,
		{ face: "wailing", thing: inTwoHands(router, 0.44, 0.27) },
		(share, _, length) => {
			// One number moves both body and hand, so they stay in step: at 1 she leans -4 with
			// the hand at 68, 98, at -1 she leans 4 with the hand at 56, 70. Crouch and head don't
			// change. The 0.4 is the same as the one given to motion above; change both together,
			// or the shake no longer fits its loop.
			const shake = swing(share, length, 0.4);
			return {
				crouch: 8,
				lean: -4 * shake,
				head: 8,
				handR: [62 + 6 * shake, 84 + 14 * shake],
				free: { glance: "down", fixed: true },
			};
		},
	);
	/** An old photograph of a boy. */
	const card = picture(
		"memory card",
		74,
		92,
		() =>
			box(0, 0, 74, 92, "#c98a4a", 8) +
			box(4, 4, 66, 84, "#fff3dc", 6) +
			box(11, 12, 52, 50, "#e8cf9c", 4) +
			hang(icon("boy-light", 50), 37, 38),
	);
	/** The old telephone while she has its receiver. */
	const offHook = picture(
		"telephone without its receiver",
		130,
		130,
		() =>
			box(43, 48, 9, 18, "#b81f4d", 2) +
			box(78, 48, 9, 18, "#b81f4d", 2) +
			shape("M38 58H92L119 116H11z", "#f8416b") +
			box(12, 116, 107, 11, "#a0122c", 4) +
			shape("M42 74H88L96 109H34z", "#b3284a") +
			times(9, (i) => box(44 + (i % 3) * 15, 78 + Math.floor(i / 3) * 10, 11, 7, "#fff6ee", 1)),
	);
	/** Of a palm leaf, on its nail: what everybody had in summer. */
	const leafFan = picture(
		"leaf fan",
		170,
		220,
		() =>
			line("M85 96V212", "#a8703a", 13) +
			shape("M85 8Q168 8 162 84Q150 140 85 146Q20 140 8 84Q2 8 85 8z", "#d9a95c") +
			shape("M85 18Q158 18 152 82Q140 130 85 136Q30 130 18 82Q12 18 85 18z", "#f0cf8a") +
			line(
				"M85 136V20M85 136L48 26M85 136L122 26M85 136L22 62M85 136L148 62M85 136L28 100M85 136L142 100",
				"#d9a95c",
				4,
			),
	);
	/** A plank on four legs, as low as the seat of the sofa: whoever sits at one end needs somebody at the other. */
	const plank = picture(
		"long bench",
		430,
		240,
		() =>
			line("M62 184L44 232M84 184L96 232M346 184L334 232M368 184L386 232", "#8a5a35", 15) +
			box(0, 166, 430, 26, "#c98a4a", 6) +
			box(0, 166, 430, 8, "#e0a868", 4),
	);
	/** It has stuck ever since the desk was bought. */
	const drawer = picture(
		"drawer",
		170,
		58,
		() => box(0, 0, 170, 58, "#9a6238", 7) + box(7, 7, 156, 44, "#d99a58", 5) + disc(85, 29, 10, "#f5d58a"),
	);
	// Narrower at the far edge, 146 against 170 in front, so that it seems to run back into the
	// desk. The front edge is as wide as the drawer, and both stand at the same x in the scene.
	const inside = picture("inside of a drawer", 170, 64, () => shape("M12 0H158L170 64H0z", "#5e3820"));
	// Joins several pictures into one, because turning takes a single picture for the old look.
	// Each part comes with the point for its middle, and later ones lie over earlier ones: the
	// kite covers the edge of the yo-yo. Parts are not scaled to the given width and height, so
	// the caller has to choose sizes that fit.
	const set = (
		name: string,
		width: number,
		height: number,
		...parts: readonly (readonly [Picture, number, number])[]
	) => picture(name, width, height, () => parts.map(([one, x, y]) => hang(one, x, y)).join(""));

	// Ten cards are dealt for the ten items that have a hint. The other two cost no card: the
	// drawer is pulled down, and the ring is a tap on the telephone. Another thing to change
	// therefore needs one more card in tokens. An item without onto is aimed at the thing of its
	// own name; the coat also accepts a drop on the girl herself.
	return {
		row: {
			configId: 4113,
			levelName: "爷爷的回忆卡",
			title: "断网了，好无聊！把回忆卡\n放到东西上，看看从前",
			time: 150,
			tipType: "E",
			lists: ["八十年代"],
		},
		card: { at: [-20, 0], width: 690 },
		...itemScene(Level4113, {
			place: livingRoom({ plain: true, freeCorners: true, width: 1650, only: ["window"] }),
			things: () => [
				motto("信号满格", "neon", -146),
				thing("", cupboard({ width: 280, height: 130 })).at(-580, -90),
				turning("tv", television({ width: 260, height: 180 }), icon("radio", 190)).at(-580, -30),
				turning("fan", airConditioner({ width: 230, height: 80 }), leafFan).at(-56, 410),
				turning("sofa", sofa({ width: 450, height: 270 }), plank).at(-200, -290),
				turning("zhuo", desk({ width: 280, height: 170 }), table({ width: 290, height: 160 })).at(400, -190),
				thing("inside", inside).at(430, -82).hidden(),
				turning(
					"ct",
					icon("joystick", 100),
					set("marbles", 150, 120, [icon("yo-yo", 84), 44, 70], [icon("kite", 84), 108, 50]),
				)
					.at(430, -102)
					.hidden(),
				thing("drawer", drawer).at(430, -88),
				turning("shou_ji", icon("mobile-phone", 110), icon("telephone", 130), {
					lifted: still({ shows: offHook }),
				}).at(400, -25),
				turning("car", icon("motor-scooter", 190), icon("bicycle", 200)).at(660, -240),
				area("window", 191, 176, 230, 260).with(Triggers),
				area("window", -720, 176, 230, 260).with(Triggers),
				person(
					"nz",
					"woman-blonde-hair",
					{ clothes: "sporty", top: "black", bottom: "grey", face: "tired" },
					{
						later: breathe({ face: "content" }),
						idle: shaking,
						delighted: cheer(),
						phones: phone({ thing: icon("telephone-receiver", 90) }),
					},
					{
						tou_fa: { head: "girl", hair: "#f2dc7c" },
						jacket: { clothes: "tunic", top: "red", pattern: "flowers", trim: "yellow" },
					},
				)
					.at(160, -350)
					.scaled(1.4),
				on("nz", area("tou", 128, 110, 250, 268)),
				on("nz", area("router", 258, -235, 226, 120).with(Triggers)),
				on("nz", area("st", 150, -170, 240, 340)),
				person(
					"lao_yeye",
					"old-man",
					{ clothes: "shirt", top: "navy", bottom: "brown", pose: "sits" },
					{
						idle: posing({ handR: [26, 46], lean: 3, head: -6 }, { face: "happy", thing: album }),
						shows: give({ thing: card }),
						plays: hug({ thing: icon("mobile-phone", 110), face: "straining" }),
					},
				)
					.at(-206, -340)
					.scaled(1.32),
				// It hangs in the room that a tall screen has more.
				area("lamp", 223, 682, 110, 110),
				thing("", table({ width: 210, height: 90 })).at(-45, -355),
				area("tea table", -45, -350, 210, 100).with(Triggers).hidden(),
				turning("cola", icon("bubble-tea", 92), icon("teacup-without-handle", 84)).at(-45, -318),
			],
			tokens: tokens("card", card, 10),
			speaker: "nz",
			items: {
				tv: { hint: "回忆卡给左边的电视，换个台", says: "没有画面？用耳朵看！" },
				fan: { hint: "回忆卡给墙上的空调，省点电", says: "空调变扇子，手动挡！" },
				sofa: { hint: "回忆卡给爷爷坐的沙发，爷爷不用起来", says: "长板凳！一头站起来，另一头……哎哟！" },
				zhuo: { hint: "回忆卡给右边的电脑桌", says: "饭桌、书桌、乒乓球桌，一张全包！" },
				shou_ji: { hint: "回忆卡给右边桌上的手机", says: "这手机怎么有尾巴？……响了！点点看！" },
				ct: { hint: "桌子变旧后，往下拉开抽屉，回忆卡给里面的游戏手柄", says: "不用充电，也能玩一整天？！" },
				cola: { hint: "回忆卡给茶几上的奶茶，去冰", says: "奶茶变大碗茶！珍珠，自己想象。" },
				tou: { hint: "回忆卡给姑娘的头发，不用排队烫", says: "两条小辫子！我成我奶奶了！" },
				st: { onto: ["st", "nz"], hint: "回忆卡给姑娘的黑衣服", says: "大花袄！全村最亮的崽！" },
				car: { hint: "回忆卡给最右边的电动车", says: "自行车！充电靠吃饭！" },
				drawer: { by: "down" },
				ring: { by: "tap", onto: "shou_ji", says: [["nz", "喂？……村口放电影？五十年前的？！"]] },
			},
			voices: { nz: "girl", lao_yeye: "oldMan" },
			lines: {
				1: ["nz", "断网了！手机成砖头了，怎么活啊！"],
				2: ["lao_yeye", "我小时候啥都没有，天天玩到天黑！"],
				13: effect("bell", "4113_ring"),
				16: ["nz", "抽屉卡住了！先把这张桌子变回去！"],
				17: ["nz", "没有手机也好玩！爷爷，您说呢？"],
				18: ["lao_yeye", "嘘！来网了，我马上通关！"],
				32: ["lao_yeye", "灯别变！一停电，我就撞门框。"],
				33: ["nz", "我全身都变完啦！找找别的！"],
				35: ["lao_yeye", "窗户从前就这样！放新东西上。"],
				34: ["lao_yeye", "这盒子？从前没有！放别的东西上。"],
				36: ["lao_yeye", "茶几从前就这样！放新东西上。"],
				19: ["nz", "袄子有了……可这头发，还是新潮的！"],
				20: ["nz", "辫子有了……可这衣服，还是新潮的！"],
				31: ["lao_yeye", "我本来就是老的！放到新东西上。"],
			},
		}),
	};
});
