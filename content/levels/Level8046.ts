/*
 * Plays out a guessing game in which a wife asks for "that one" and her husband has to work out
 * what she means from eight riddles. Each thing she wanted has a hidden copy on a long shelf over
 * the room, numbered got1 to got8. Shelf, copies and riddles are three separate lists that share
 * one order, mirror first and husband last, so they have to be changed together. Poses for the
 * pair and a heap of wrong things complete the scene that goes to selectScene.
 */
import { Level8046 } from "../../game/subLevelCode8/Level8046";
import { adore, cheer, portrait, posing, rage, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, faint, line, markup, oval, picture, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { mirror, wardrobe } from "../kit/things";
import { level } from "../level";
import { motto } from "../scene/motto";
import { person, uneasy } from "../scene/people";
import { listening } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * The order of wanted is the order of the answers: mirror, umbrella, teapot, chair, phone, pencil,
 * alarm clock and the framed husband. The six in the middle are plain icons, while the first and
 * last are drawn here because they also appear among the choices at a larger size. POINTS is
 * shared by the wife's idle and say, so her arm stays put when she starts to talk.
 */
export default level(Level8046, () => {
	// Tags hang 88 apart, from x 52 to 668, and the things above use the same step from -308 to
	// 308. Counted from the middle of the board at 360 these are the same places, since 360 - 308
	// = 52, so each tag hangs right under its thing. The stroke on a tag is a question mark; its
	// last piece, only 0.1 long, makes the dot. Every other tag is tilted the other way and has
	// the other colour.
	const board = picture(
		"long shelf",
		720,
		76,
		() =>
			box(60, 10, 20, 30, "#8b5a3c", 4) +
			box(640, 10, 20, 30, "#8b5a3c", 4) +
			box(0, 0, 720, 20, "#b6805a", 8) +
			// A tag for each thing that she will ask for.
			times(8, (i) =>
				at(
					52 + i * 88,
					18,
					line("M0 -4V8", "#8b5a3c", 3) +
						box(-19, 6, 38, 42, i % 2 ? "#fff4dc" : "#ffe2b0", 6) +
						line("M-7 21Q-6 14 0 14Q8 15 6 22Q4 26 0 28V32M0 39V39.1", "#c4563e", 5),
					1,
					i % 2 ? 4 : -4,
				),
			),
	);
	// Serves two sizes: at 92 it is the last thing on the shelf, and scaled by 150 / 92 it is the
	// photograph among the choices of the last riddle. A change to the frame or the portrait shows
	// in both.
	const framed = picture(
		"framed husband",
		92,
		92,
		() =>
			box(0, 0, 92, 92, "#f5b730", 10) +
			box(9, 9, 74, 74, "#fff4e2", 4) +
			at(10, 12, markup(portrait("man", 70))),
	);
	/** He holds up his photograph, not his head. */
	const husband = picture("photograph of the husband", 150, 150, () => at(0, 0, markup(framed), 150 / 92));
	// The choice in the first riddle uses this mirror at its full 150, and the shelf uses the same
	// markup scaled by 76 / 150, about half. That way the one she gets is the one that was picked.
	const glass = mirror({ width: 150, height: 150, round: true, frame: "#e98fb0" });
	/** All that she has asked for stands on the shelf in the end. */
	const wanted = [
		picture("small round mirror", 76, 76, () => at(0, 0, markup(glass), 76 / 150)),
		...(["umbrella", "teapot", "chair", "mobile-phone", "pencil", "alarm-clock"] as const).map((name) =>
			icon(name, 76),
		),
		framed,
	];

	/** This one, perhaps? */
	const offers = posing(
		{ handL: [78, 208], handR: [106, 186], lean: 7, head: 8 },
		{ face: "desperate", watches: "right", thing: icon("cactus", 130) },
	);
	/** That one! */
	const POINTS = { handL: [160, 100], handR: [72, 42], lean: 2, head: 3 } as const;

	/** The wrong things, as they fell out of the wardrobe. */
	const pulledOut = picture(
		"pulled out of the wardrobe",
		540,
		250,
		() =>
			faint(0.3, oval(276, 236, 262, 12, "#2a2030")) +
			(
				[
					["guitar", 200, 190, -6, 24],
					["boxing-glove", 110, 76, 78, -14],
					["trumpet", 130, 360, 84, 18],
					["bowling", 120, 140, 122, 0],
					["hiking-boot", 110, 430, 134, 8],
					["teddy-bear", 136, 266, 108, 6],
					["top-hat", 88, 290, 42, 6],
					["running-shoe", 96, 16, 152, -8],
				] as const
			)
				.map(([what, size, x, y, turn]) => at(x, y, markup(icon(what, size)), 1, turn))
				.join(""),
	);

	// Eight riddles with four choices each. The place of the fitting choice varies, third in the
	// first riddle and second in the next, so it can't be guessed by position. When a riddle is
	// moved, its entry in wanted has to move along, or the shelf would show a different thing from
	// the one just found.
	return {
		row: {
			configId: 8046,
			levelName: "那个是哪个",
			title: "老婆说：把那个给我！\n那个，到底是哪个？",
			time: 0,
			tipType: "D",
			lists: [],
		},
		card: { at: [-5, 90], width: 620, after: 1.5 },
		...selectScene(Level8046, {
			place: livingRoom({ without: ["carpet", "lamp", "picture", "window", "plant"] }),
			// The board is listed before the things so that they stand in front of it, and the
			// heap comes last, before the feet of both people. Anchoring at 0.5, 0 puts the bottom
			// of each thing at 440, whatever its height, just at the top of the board. Board and
			// things are raised by the same 90; with different values they would float or sink.
			// For the husband, idle and idle3 follow acts("nan") and so replace any moves of the
			// same name from it.
			things: (acts) => [
				motto("心有灵犀", "old"),
				higher(thing("", board).at(0, 404), 90),
				wanted.map((look, i) =>
					higher(
						thing(`got${i + 1}`, look)
							.anchor(0.5, 0)
							.at(i * 88 - 308, 440)
							.hidden(),
						90,
					),
				),
				thing("", wardrobe({ width: 350, height: 540, open: true, color: "#c98a5c" })).at(-205, 118),
				thing("prize", icon("red-heart", 110)).at(0, 150).hidden(),
				nearer(
					uneasy(
						person(
							"nan",
							"man",
							{ clothes: "sporty", top: "green" },
							{ ...acts("nan"), idle: offers, idle3: cheer },
						),
					)
						.at(-208, -300)
						.scaled(1.22),
					1.12,
				),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "tunic", top: "red", hair: "brown" },
						{
							idle: posing(POINTS, { face: "cross" }),
							say: posing(POINTS, { face: "cross", talks: true }),
							...listening,
							idle3: adore,
							idle1: rage,
						},
					)
						.at(214, -300)
						.scaled(1.22),
					1.12,
				),
				thing("pulledOut", pulledOut).at(0, -330).scaled(1.2).hidden(),
			],
			speaker: "nv",
			low: true,
			questions: [
				{
					asks: "把那个给我！圆的，里面有我的那个！",
					choices: [
						{ look: "cookie", says: "饼干里面……有你？" },
						{ look: "coin", says: "你印到钱上去了？" },
						{ look: glass, says: "镜子！里面果然有你！" },
						{ look: "basketball", says: "你钻进球里去了？" },
					],
				},
				{
					asks: "那个呢？出门打开，进门合上的！",
					choices: [
						{ look: "light-bulb", says: "出门开灯？浪费电！" },
						{ look: "umbrella", says: "雨伞！今天真要下雨。" },
						{ look: "wrapped-gift", says: "你都是在路上拆的？" },
						{ look: "canned-food", says: "罐头合不上啊……" },
					],
				},
				{
					asks: "还有那个！有嘴不说话，一肚子水的！",
					choices: [
						{ look: "fish", says: "鱼：咕噜，我说了呀。" },
						{ look: "teapot", says: "茶壶！水开了！" },
						{ look: "frog", says: "呱！它话可多了！" },
						{ look: "parrot", says: "鹦鹉：那个！那个！" },
					],
				},
				{
					asks: "那个四条腿，不走路，天天让我坐的！",
					choices: [
						{ look: "chair", says: "椅子！您请坐！" },
						{ look: "horse", says: "马不走路？它生气了！" },
						{ look: "dog", says: "汪！不许坐我！" },
						{ look: "turtle", says: "它走了！走了……一厘米。" },
					],
				},
				{
					asks: "那个！我天天看它，它天天没电的！",
					choices: [
						{ look: "mobile-phone", says: "手机！还剩百分之一！" },
						{ look: "candle", says: "蜡烛不用充电吧？" },
						{ look: "framed-picture", says: "画也要插电了？" },
						{ look: "tropical-fish", says: "鱼缸里可不能有电！" },
					],
				},
				{
					asks: "快，那个！越用越短，后面有橡皮的！",
					choices: [
						{ look: "scissors", says: "剪刀越用越短？你剪什么了？" },
						{ look: "pencil", says: "铅笔！写购物单？" },
						{ look: "socks", says: "袜子后面……有个洞。" },
						{ look: "banana", says: "香蕉是越吃越短！" },
					],
				},
				{
					asks: "那个会叫的！早上我最想扔的那个！",
					choices: [
						{ look: wholePerson("baby", 140), says: "哇——！这个不能扔！" },
						{ look: "cat", says: "喵？！你要扔谁？" },
						{ look: "guitar", says: "那是我的！不许扔！" },
						{ look: "alarm-clock", says: "闹钟！它已经修过八次了。" },
					],
				},
				{
					asks: "最后那个！会打呼噜，会修水管的！",
					choices: [
						{ look: "pig", says: "它修水管？它只会拱！" },
						{ look: husband, says: "……那个，就是我呀！" },
						{ look: "toolbox", says: "工具箱会打呼噜？" },
						{ look: "bear", says: "它睡醒了！快跑！" },
					],
				},
			],
			voices: { nan: "man", nv: "woman" },
			lines: {
				9: ["nv", "不是这个，是那个！！你睡沙发！"],
				10: ["nv", "对！就是那个！"],
				43: effect("sigh", "8046_sigh"),
				45: ["nv", "那个……一辈子都不换！"],
			},
		}),
	};
});
