/*
 * Lays out a haunted guesthouse where the player spends twelve magnifying glasses on twelve odd
 * things. Drawings made at the top of the callback are placed in `things` under names, and `items`
 * uses the same names to say what is found there, who tells it and which hint leads to it. Several
 * finds consist of two things at one spot with the second hidden, so both states exist from the
 * start and are told apart by name. A name changed in one of the two lists has to be changed in
 * the other, and `Level4039`, given to both `level` and `itemScene`, is the class the scene is
 * built for.
 */
import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4039 } from "../../game/subLevelCode4/Level4039";
import { cheer, greet, keeping, lowHat, open, phone, posing, run, shake, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { hauntedRoom } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, stand } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import {
	bed,
	board,
	crate,
	curtain,
	door,
	painting,
	cover as sheet,
	signboard,
	windowFrame,
} from "../kit/things";
import { toned } from "../kit/toned";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { tokens } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * One name can tie several places together. `tou_fa` is the key of an extra look of the girl with
 * the antenna as her hat, the name of a bare `Thing` of 150 by 130 above her, and an entry in
 * `items`; the girl herself is a separate find. `found` marks its pair of speaker and line `as
 * const`, because otherwise it would widen to an array of strings and lose the fixed order of
 * speaker first, text second.
 */
export default level(Level4039, () => {
	/** Hair that nobody has cut for three months: it hangs over the eyes, so the upper part stays empty. */
	const fringe = lowHat(
		106,
		picture("fringe", 190, 350, () =>
			at(
				0,
				100,
				shape(
					"M95 6Q190 6 182 130V236Q160 250 146 236L132 244L116 232L98 246L80 232L62 244L46 234Q30 250 8 236V130Q0 6 95 6",
					"#2f2838",
				) + line("M60 60V226M98 40V232M136 60V226", "#463c54", 5),
			),
		),
	);

	/** A painting whose eyes are somebody else's. */
	const eyes = (open: boolean) =>
		picture("watching", 170, 200, () => {
			// Inside `eyes` the name `open` is the flag and hides the imported `open` that the
			// `moving` things use further down. The argument is the middle of one eye: at 55 the
			// white reaches from 38 to 72, and the shut lid is an arc from 40 to 70. The calls
			// with 55 and 115 lie 30 to either side of 85, the middle of the 170 wide picture.
			const eye = (x: number) =>
				open
					? oval(x, 96, 17, 13, "#ffffff") + disc(x + 4, 97, 8, "#2f2838")
					: line(`M${x - 15} 96q15 12 30 0`, "#2f2838", 5);
			// Markup is painted in the order in which it is joined, so the painting has to come
			// first or it would cover the eyes. The mouth, from 62 to 108, is the same in both
			// looks, so a blink changes nothing but the eyes.
			return (
				stand(painting({ motif: "free", color: "#6d4a60", ground: "#c5b3c9" }), 85, 200) +
				eye(55) +
				eye(115) +
				line("M62 140q23 16 46 0", "#2f2838", 5)
			);
		});

	/** How a candle flies: on a fishing line. */
	const hung = picture(
		{ name: "candle on a line", flies: true },
		120,
		250,
		() =>
			line("M60 56V128", "#e8e2f4", 4) +
			line("M60 120q-14 0 -14 14t14 14q12 0 12 -10", "#aeb4c8", 5) +
			hang(icon("candle", 120), 60, 186),
	);

	// Both door plates come from here, "404" and the hidden one that takes the same spot, so they
	// can't differ in size. The text box of 130 by 60 leaves 10 at each side and 8 above and below
	// on the plaque of 150 by 76; a longer text has to fit that box.
	const plate = (name: string, text: string) =>
		thing(name, signboard({ style: "plaque", width: 150, height: 76 })).holding(
			words(text, 36, [130, 60], 0xffffff, "text"),
		);

	/** Red letters on a card, not to be read from here. */
	const card = picture(
		"card with red letters",
		110,
		76,
		() =>
			shape("M8 10L104 2L108 66L4 74z", "#b9a6a8") +
			shape("M6 6L102 0L106 62L2 70z", "#fff3ea") +
			line("M18 20l20 10M30 14v24M52 16h38M58 28h28M20 52h24M54 44l26 14M82 40l-14 20", "#d8232f", 6),
	);

	/** It is torn out of one. */
	const newspaper = picture(
		"newspaper",
		190,
		200,
		() =>
			box(4, 6, 186, 194, "#b9a6a8", 4) +
			box(0, 0, 186, 194, "#fffaf2", 4) +
			line("M14 16H172", "#6a6275", 6) +
			box(14, 126, 70, 54, "#d9cfd6", 3) +
			line("M96 132H172M96 148H172M96 164H172M96 180H150", "#a79fb0", 5),
	);

	// Shared by the shut and the open bathroom door, which stand at the same point and must have
	// the same size to pass for one door. The open one spreads this first and then sets `style` to
	// "panel"; the other way round, "glass" would win. `as const` keeps the style a literal, where
	// a plain object would widen it to any string.
	const bathDoor = { style: "glass", width: 190, height: 400, color: "#6d6a9a" } as const;

	/** Well below its plate: whoever looks into the number hasn't opened it. */
	const mainDoor = { width: 230, height: 430, color: "#7a4a5c" } as const;

	/** What is found out about a thing, as a rule by the two guests. */
	const found = (who: "spine_nv" | "spine_nan" | "girl", line: string, hint: string) => ({
		says: [[who, line] as const],
		hint,
	});

	/** It floats in the air. */
	const floating = shining(icon("candle", 130), SCREEN);

	// The number twelve is kept in three places that have to agree: the title, the count given to
	// `tokens`, and the entries of `items` made with `found`. The last of those is `men`, which
	// adds `onto` so that the free part of the door counts as well as the door. `chuang_dan` is no
	// find: it is a swipe up that clears the way to two of them, and costs no entry in the twelve.
	return {
		row: {
			configId: 4039,
			levelName: "惊魂民宿",
			title: "这家民宿，怪事真多！\n用放大镜查明12件",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4039, {
			place: hauntedRoom({ only: ["cracks", "web"], width: 1650 }),
			opensAt: [375, 0],
			// List order is drawing order, back to front. The candle's line comes before the board
			// that hides its end, and the chest and coffin come before the sheet that hangs over
			// them: the sheet spans x -700 to -240, the chest -635 to -485. The area `at men`
			// reaches from 152 to 280, and 280 is the top of a door 430 high that stands on -150.
			// Cracks, webs and sofa are named areas without an entry in `items`, so no finding is
			// defined for them; the two cracks share one name, as do the two webs.
			things: () => [
				motto("宾至如鬼", "old", 232),
				area("sign", 232, 690, 338, 120).with(TallOnly),
				thing("window", windowFrame({ time: "night", width: 240, height: 280, frame: "#6a5a80" })).at(
					-560,
					270,
				),
				thing("chuang_lian_1", curtain({ width: 310, height: 350, color: "#a8506c" })).at(-560, 255),
				thing("chuang_lian_2", curtain({ width: 310, height: 350, color: "#a8506c", open: true }))
					.at(-560, 255)
					.holding(thing("raincoat", icon("coat", 150)).at(0, -30))
					.hidden(),
				moving("hua", eyes(true), { idle2: open({ shows: eyes(false) }) }).at(-270, 210),
				// Its line comes from behind the board.
				thing("la_zhu_2", hung).at(70, 268).hidden(),
				thing("", board({ width: 180 })).at(62, 336),
				moving("xiang_ji", icon("camera", 130), {
					idle2: open({ shows: icon("camera-with-flash", 130) }),
				}).at(62, 344),
				plate("fang_jian_1", "404").at(570, 375),
				plate("fang_jian_2", "没网").at(570, 375).hidden(),
				moving("men", door(mainDoor), {
					idle2: shake,
					open2: open({ shows: door({ ...mainDoor, open: true }) }),
				}).at(570, -150),
				thing("wei_sheng_jian_1", door(bathDoor))
					.at(256, 50)
					.holding(
						thing("shadow", toned(icon("duck", 122), "#1d1826", 1))
							.at(-6, 74)
							.scaled(-1, 1)
							.faded(170),
					)
					.inSight(),
				thing("wei_sheng_jian_2", door({ ...bathDoor, style: "panel", open: true }))
					.at(256, 50)
					.holding(
						thing("duck", icon("duck", 100)).at(40, -66),
						thing("bathtub", icon("bathtub", 150)).at(40, -132),
					)
					.hidden(),
				thing("la_zhu_1", floating).at(70, 244),
				moving("chuang", bed({ width: 470, height: 270, color: "#6d4a60" }), {
					idle2: shake,
					idle3: shake,
					idle4: shake,
				}).at(-470, -230),
				thing("xiang_zi", crate({ style: "wood", width: 150, height: 120 }))
					.at(-560, -250)
					.hidden(),
				thing("guan_cai", turned(icon("coffin", 150), 40))
					.at(-390, -250)
					.hidden(),
				thing("chuang_dan", sheet({ width: 460, height: 190, color: "#cbbfe0" })).at(-470, -230),
				nearer(
					person(
						"spine_nv",
						"woman-red-hair",
						{ top: "pink" },
						{
							idle: posing(
								{ handL: [66, 30], handR: [104, 92], lean: -5, head: -4, legL: -8 },
								{ face: "fearful", watches: "left", carries: true },
							),
							// Not in his face.
							"4039_14": keeping(cheer(), { handR: [40, 96] }),
							"4039_15": shock,
						},
					)
						.at(372, -355)
						.scaled(1.06),
					1.18,
				),
				nearer(
					person(
						"spine_nan",
						"man",
						{ top: "blue" },
						{
							idle: posing(
								{ handL: [70, 60], handR: [60, 178], lean: -4, head: 2 },
								{ face: "fearful", watches: "left", carries: true },
							),
							"4039_14": cheer,
							"4039_15": shock,
						},
					)
						.at(604, -355)
						.scaled(1.06),
					1.18,
				),
				// Her hand lies on whoever stands before her.
				person(
					"girl",
					"woman",
					{ clothes: "gown", top: "white", skin: "light", hair: "black", hat: fringe },
					{
						idle: posing({ handR: [176, 158], handL: [77, 3], head: -6 }, { carries: true }),
						idle2: phone,
						walks: run,
						gives: greet({ side: "left" }),
					},
					// Why does she stand there with that on her head?
					{ tou_fa: { hat: icon("satellite-antenna", 130) } },
				)
					.at(98, -345)
					.scaled(1.08),
				// Of the door, what he leaves free.
				area("at men", 570, 216, 230, 128),
				// What is old isn't strange.
				area("lie_feng", -618, 34, 70, 110),
				area("lie_feng", -7, 405, 56, 120),
				area("zhu_wang", -303, 448, 110, 100),
				area("zhu_wang", 580, 466, 120, 100),
				area("sha_fa", 750, -330, 150, 200),
				new Thing("tou_fa").size(150, 130).at(98, 50),
				thing("bao_zhi", newspaper)
					// It lies on the floor.
					.at(82, -370)
					.scaled(0.9, 0.52)
					.holding(
						words("番茄酱", 44, [170, 50], 0xd8232f).at(0, 44),
						words("大减价！", 40, [170, 46], 0xd8232f).at(0, -2),
					)
					.hidden(),
				thing("ka_pian", card).at(70, -350),
			],
			tokens: tokens("lens", icon("magnifying-glass-tilted-left", 88), 12),
			items: {
				tou_fa: found("girl", "我是前台！刘海没空剪。头上这个？你猜！", "放大镜给白裙姑娘的长头发"),
				ka_pian: found("spine_nv", "红字是报纸头条：“番茄酱大减价！”", "放大镜给地上写红字的卡片"),
				la_zhu_1: found("spine_nan", "蜡烛会飞？鱼线吊着的！还是充电的。", "放大镜给半空中的蜡烛"),
				girl: found("girl", "站墙角、顶天线——全屋就这儿有信号！", "再给白裙姑娘一个放大镜，看她头顶"),
				xiang_zi: found(
					"spine_nv",
					"床底的箱子里，还有一口……棺材？！",
					"左边的床单往上划开，放大镜给床底的箱子",
				),
				guan_cai: found("girl", "那是被子收纳盒，打三折，造型别致吧？", "放大镜给床底的“棺材”，胆子大点"),
				hua: found("spine_nan", "画里的眼睛会眨！隔壁大爷，回去睡觉！", "放大镜给左边墙上的画，跟它对视"),
				xiang_ji: found("spine_nv", "半夜自己拍照？定时自拍忘了关，我还闭眼了！", "放大镜给架子上的相机"),
				wei_sheng_jian_1: found("spine_nan", "浴室的黑影……是一只正在泡澡的鸭子。", "放大镜给有黑影的玻璃门"),
				chuang_lian_1: found("spine_nv", "窗帘后面没有人，晾着一件大衣。", "放大镜给左边的红窗帘"),
				fang_jian_1: found("spine_nan", "404号房！难怪网络一直“找不到”。", "放大镜给门牌“404”"),
				men: {
					...found("spine_nan", "全都查清了，开门！", "最后一个放大镜给大门"),
					onto: ["men", "at men"],
				},
				chuang_dan: { by: "up" },
			},
			voices: { spine_nv: "woman", spine_nan: "man", girl: "girl" },
			lines: {
				28: ["spine_nan", "别急！还有怪事没查清！"],
				1: ["spine_nv", "99块一晚，怎么阴森森的……"],
				2: ["spine_nan", "别怕！用放大镜照一照，哪有那么多鬼。"],
				15: ["girl", "恭喜通关！本店其实是密室逃脱。"],
				16: ["spine_nv", "早说嘛！那99块……包早餐吗？"],
				17: ["spine_nv", "还没查清就开门？外面好黑啊啊啊——"],
				18: ["spine_nan", "床单上照不出什么怪事。"],
				19: ["spine_nv", "照我干吗？我是活人！"],
				20: ["spine_nan", "我只是长得吓人。"],
				22: ["spine_nan", "这儿不怪了，照照别的！"],
				23: ["girl", "裂缝不算！老房子也有皱纹。"],
				24: ["girl", "蜘蛛网不算！蜘蛛也是房客。"],
				25: ["spine_nan", "沙发不怪，只是有点丑。"],
				26: ["spine_nv", "床上没人，床单也没怪。"],
				27: ["spine_nan", "先别照门！还没查完呢。"],
				21: ["girl", "招牌没写错，本店就叫这个！"],
			},
		}),
	};
});
