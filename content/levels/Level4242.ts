/*
 * Builds a puzzle in which a woman alone at night turns her living room into a haunted house to
 * scare off a burglar. Each homely object is paired with an eerie one under a name, and a numbered
 * spot brings the item that goes there. nv1 is a target as well, and what she is given changes her
 * outfit. The hints ask for the white robe before the bat, and for the key at the door once the
 * rest is done. The burglar and the ghost wait hidden in the same scene, with poses and lines of
 * their own.
 */
import { Level4242 } from "../../game/subLevelCode4/Level4242";
import { combined } from "../kit/combined";
import { fly, posing, run, shock, sneak } from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { bulb, onCord } from "../kit/onCord";
import { livingRoom } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, SCREEN, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import {
	board,
	cord,
	cupboard,
	curtain,
	door,
	gravestone,
	painting,
	wardrobe,
	windowFrame,
} from "../kit/things";
import { vase } from "../kit/things/vase";
import { toned } from "../kit/toned";
import { level } from "../level";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * portrait, torn and stone are used both as the item and as the result in the room. The other
 * swaps name an icon in the spot and build it again at its own size in the room, such as the owl
 * at 120 or the skull at 96, so replacing one of those icons means changing it in both places.
 */
export default level(Level4242, () => {
	// As large as the painting it replaces, 150 by 170, so the frame on the wall keeps its outline
	// when the two are swapped. The lighter field leaves a rim of 14 on all sides: 14 + 122 + 14 =
	// 150 and 14 + 142 + 14 = 170. The icon is centred across, 20 + 55 = 75.
	const portrait = picture(
		{ name: "portrait of a skull", tells: true },
		150,
		170,
		() =>
			box(0, 0, 150, 170, "#6b4a3a", 8) +
			box(14, 14, 122, 142, "#b9aec4", 4) +
			at(20, 26, markup(icon("skull-and-crossbones", 110))),
	);
	// One window serves both states of chuang_hu, so the night outside stays as it is and just the
	// curtains laid over it change. Its width of 190 is also that of both pairs of curtains; a
	// change here has to be carried over to them.
	const night = windowFrame({ width: 190, height: 220, time: "night" });
	// The curtains of the starting state. They have the same 190 by 210 as torn, so both hang
	// alike at the offset 0, 0, and they are open so that the dark window shows between them.
	const gay = curtain({ width: 190, height: 210, color: "#ff8fae", open: true });
	/** Moths, and a hundred years. */
	const torn = picture("torn curtains", 190, 210, () =>
		[
			box(0, 0, 190, 10, "#5b4b5a", 5),
			shape("M4 8H66L58 74L70 96L46 130L58 168L34 150L22 204L12 160L2 190z", "#8f88a3"),
			shape("M186 8H120L132 60L116 92L140 124L126 150L150 158L160 206L172 170L188 184z", "#7d7693"),
			disc(36, 92, 9, "#4a4560"),
			disc(156, 104, 11, "#4a4560"),
		].join(""),
	);
	/** A tomato that has burst on somebody. */
	const sauce = picture("splash of tomato", 130, 200, () =>
		at(
			0,
			70,
			[
				shape(
					"M38 34Q50 22 62 32Q78 18 90 34Q108 36 102 54Q112 66 98 76V98Q92 110 86 98V84Q76 92 68 86V116Q61 128 54 116V84Q40 88 34 76Q18 68 28 54Q22 40 38 34z",
					"#c9202f",
				),
				disc(16, 40, 7, "#c9202f"),
				disc(112, 24, 6, "#c9202f"),
				disc(116, 88, 6, "#c9202f"),
				disc(20, 92, 5, "#c9202f"),
				disc(52, 50, 5, "#ffd98a"),
				disc(76, 58, 5, "#ffd98a"),
				disc(62, 70, 4, "#ffd98a"),
			].join(""),
		),
	);
	/** With the bulb gone, the whole room is gloomier, and the flame burns cold. */
	const electric = shining(onCord(bulb), { ...LAMPLIGHT, reach: 1200 });
	/** On a dish that hangs by two chains: the cord is well above the flame. */
	const hungCandle = picture(
		"candle on a hanging dish",
		100,
		150,
		() =>
			line("M50 2L20 138M50 2L80 138", "#8a7a6a", 4) +
			hang(icon("candle", 90), 50, 90) +
			box(15, 134, 70, 12, "#6b4a3a", 6),
	);
	// The reach falls from 1200 with the bulb to 620 here, so the swap at deng takes light out of
	// the room as well as changing the lamp. reach has to stand after the spread, because the
	// later key wins and a reach in the preset would otherwise replace it. Both lamps go through
	// onCord and hang at the same point, in line with the bare cord at x 75.
	const candlelight = shining(onCord(hungCandle), { ...SCREEN, reach: 620 });
	// Made once for the item of spot 10 and for the finished state of pen_zai. Its height of 130
	// equals the size of the potted plant, so the swap in the corner keeps its scale.
	const stone = gravestone({ width: 110, height: 130 });
	// hang puts the middle of the icon on 0, 0, and at then turns it by 40 degrees and moves it to
	// 90, 128. In that order it turns about its own middle; drawn from its corner it would swing
	// out of the picture. The width of 180 matches the wardrobe it replaces, while the tray shows
	// the icon unturned.
	const coffin = picture("coffin on its end", 180, 250, () =>
		at(90, 128, hang(icon("coffin", 250), 0, 0), 1, 40),
	);
	/** The sheet of her own bed. */
	const GHOST = { clothes: "robe", top: "white", trim: "white", pattern: undefined } as const;

	// The bat is the one item with a place of its own, at 304, 410, up in the right corner of the
	// room. Its outfit bian_fu repeats GHOST and adds the bat, so she keeps the sheet on when she
	// takes it; with the bat alone there, nothing in that outfit would name the robe. Spot 13
	// gives says as a list with a speaker, because the burglar talks there and not nv1, the
	// default speaker. A name used in onto, voices or lines has to match a thing above.
	return {
		row: {
			configId: 4242,
			levelName: "吓跑小偷",
			title: "小偷在撬门！把家变成鬼屋，最后放他进来",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [60, -40], width: 700 },
		...spotScene(Level4242, {
			place: livingRoom({ only: [], time: "night", ownLamp: true }),
			things: [
				thing("", cord()).anchor(0.5, 0).at(75, 532),
				motto("平平安安", "wood"),
				improves("feng_ling", icon("wind-chime", 130), toned(icon("spider-web", 130), "#f0eaf6", 0.7)).at(
					-300,
					395,
				),
				improves("qiang", painting({ motif: "hills", width: 150, height: 170 }), portrait).at(-290, 190),
				improves("chuang_hu", combined(night, [gay, 0, 0]), combined(night, [torn, 0, 0])).at(-95, 215),
				improves("deng", electric, candlelight).at(75, 340),
				thing("", board({ width: 170 })).at(200, 333),
				improves("zhong", icon("mantelpiece-clock", 120), icon("owl", 120)).at(200, 345),
				improves(
					"men",
					door({ width: 190, height: 400, color: "#8a6a4c" }),
					door({ width: 190, height: 400, color: "#8a6a4c", open: true }),
				).at(275, -130),
				improves("yi_gui", wardrobe({ width: 180, height: 300 }), coffin).at(-272, -150),
				thing("", cupboard({ width: 240, height: 200 })).at(-65, -40),
				improves("zhuo", icon("teddy-bear", 110), icon("skull", 96)).at(-125, 54),
				improves("hua", vase("bouquet"), vase("wilted-flower")).at(-38, 54),
				person(
					"huai_ren",
					"man-beard",
					{
						clothes: "shirt",
						top: "black",
						pattern: "stripes",
						hat: billedCap(),
						holds: icon("hammer", 120),
					},
					{
						idle: sneak({ side: "left" }),
						idle2: shock({ thing: null }),
						idle3: posing({ handL: [92, 52], handR: [92, 140] }, { face: "laughing", watches: "left" }),
						flees: run({ face: "scared", thing: null }),
					},
				)
					.at(262, -190)
					.scaled(0.76)
					.hidden(),
				improves("pen_zai", icon("potted-plant", 130), stone).at(-312, -268),
				animal("gui", "ghost", { size: 250 }, { idle: fly({ face: "happy" }) })
					.at(190, -250)
					.hidden(),
				nearer(
					person(
						"nv1",
						"woman",
						{ clothes: "tunic", top: "yellow", pattern: "dots", hair: "black" },
						{
							idle: posing(
								{ handL: [112, 262], handR: [128, 196], lean: 5, head: -5 },
								{ face: "scared", watches: "right" },
							),
							idle2: posing(
								{ handL: [132, 190], handR: [132, 190], sway: 6 },
								{ face: "sly", watches: "right" },
							),
							idle3: posing({ handL: [132, 190], handR: [150, 150] }, { face: "laughing", watches: "right" }),
							idle4: shock(),
						},
						{ fan_qie: { wears: sauce }, yi_fu: GHOST, bian_fu: { ...GHOST, holds: icon("bat", 130) } },
					)
						.at(140, -272)
						.scaled(1.06),
					1.1,
				),
			],
			tray: { columns: 7, cell: 96 },
			speaker: "nv1",
			spots: {
				1: {
					look: portrait,
					onto: "qiang",
					hint: "骷髅画拖到左边墙上的风景画",
					says: "骷髅像！它的眼睛，会跟着小偷转。",
				},
				2: {
					look: "candle",
					onto: "deng",
					hint: "蜡烛拖到吊着的灯泡上，省电",
					says: "换蜡烛！又吓人，又省电费。",
				},
				3: {
					look: "spider-web",
					onto: "feng_ling",
					hint: "蜘蛛网拖到左上角的风铃",
					says: "蜘蛛网！都怪我勤快，平时舍不得留。",
				},
				4: {
					look: "skull",
					onto: "zhuo",
					hint: "骷髅头拖到柜子上的小熊",
					says: "骷髅坐这儿！小熊，你先捂上眼睛。",
				},
				5: {
					look: torn,
					onto: "chuang_hu",
					hint: "破窗帘拖到窗户上",
					says: "破窗帘！风一吹，像有人招手。",
				},
				6: {
					look: "owl",
					onto: "zhong",
					hint: "猫头鹰拖到墙上的钟，夜班",
					says: "猫头鹰报时！一叫，就是午夜。",
				},
				7: {
					look: "coffin",
					onto: "yi_gui",
					hint: "棺材拖到左边的衣柜",
					says: "衣柜换棺材！……衣服放哪儿？",
				},
				8: {
					look: "tomato",
					onto: "nv1",
					hint: "番茄给姑娘，假装流血",
					says: "番茄一抹，像血！……还挺甜。",
				},
				9: {
					look: "wilted-flower",
					onto: "hua",
					hint: "枯花拖到柜子上的花瓶",
					says: "枯花！养了这么久，就等今天。",
				},
				10: {
					look: stone,
					onto: "pen_zai",
					hint: "墓碑拖到左下角的盆栽",
					says: "石碑！上面写：上一个小偷。",
				},
				11: {
					look: laidOut(GHOST),
					onto: "nv1",
					hint: "白袍给姑娘，扮鬼",
					says: "披上白袍！……我先别照镜子。",
				},
				12: {
					look: "bat",
					at: [304, 410],
					onto: "nv1",
					hint: "先给姑娘穿白袍，再把右上角的蝙蝠拖给她",
					says: "蝙蝠停好！别抖……抖的是我。",
				},
				13: {
					look: "key",
					onto: "men",
					hint: "其他都换完了，再把钥匙拖到门上",
					says: [["huai_ren", "嘿嘿，这家……怎么有点凉？"]],
				},
			},
			voices: { nv1: "woman", huai_ren: "man", gui: "ghost" },
			lines: {
				1: ["nv1", "有人在砸锁！家里就我一个人！"],
				2: ["nv1", "把这儿变成鬼屋，吓跑他！"],
				16: ["huai_ren", "鬼……鬼呀——！我这就去自首！"],
				17: ["nv1", "我还没扮鬼呢……先被它吓晕了！"],
				18: ["huai_ren", "哟，主人在家？正好，帮我搬电视！"],
				21: ["nv1", "活的蝙蝠？！我这样子，是它吓我！"],
				22: ["nv1", "吓人是吓人，放错地方啦！"],
				23: ["nv1", "别让它盯着我，盯着小偷！"],
				24: ["nv1", "我还活着呢！不用躺！"],
				25: ["nv1", "还不够吓人！他进来就不走了！"],
				27: ["nv1", "番茄当假血！抹那儿可不吓人。"],
				28: ["nv1", "别放那儿！有鬼的地方才有蝙蝠。"],
				29: ["nv1", "光穿白袍，还少个会飞的同伴！"],
				26: ["gui", "演得真好！我住这儿三年，没人怕我。"],
				19: effect("hit", "4242_hammer"),
				20: effect("scream", "4242_bat"),
			},
		}),
	};
});
