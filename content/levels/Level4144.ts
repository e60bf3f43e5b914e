/*
 * Lays out a level in which two quarrelling neighbours are dressed for an evening out, and each
 * thing suits just one of them. First come the drawn pieces, the largest being a quilt with a
 * man's head in it, then the clothes and acts used in several places, then the scene. An item's
 * key names the thing and who gets it, and the looks of both people use the thing's name, with
 * "bad-" before it where it is the wrong choice. The old woman upstairs has an item and a look of
 * her own, which end her shouting.
 */
import { Level4144 } from "../../game/subLevelCode4/Level4144";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	ail,
	BEHIND,
	breathe,
	dance,
	doll,
	drink,
	eat,
	greet,
	halfOf,
	inStance,
	keeping,
	lowHat,
	nod,
	posing,
	pulledDown,
	rage,
	shiver,
	shock,
	sulk,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { corridor } from "../kit/places";
import { at, box, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { carpet, door, tie } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { bubble, twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

/**
 * The pieces build on one another: peers gives the head that the quilt is drawn around, and the
 * horn is a hat which the look hushed takes off again by setting hat to undefined. In the landing,
 * 26 posts stand 50 apart; the last starts at 14 + 25 * 50 = 1264 and ends at 1286, so 14 is left
 * free at both ends of 1300.
 */
export default level(Level4144, () => {
	/** Who looks out of his quilt, at her. */
	const peers = () =>
		halfOf(
			"man under a quilt",
			inStance(doll("man-beard", { face: "cross", features: false }), {
				head: -8,
				lean: -4,
			}),
		);
	/** He has wound it round himself, up to his chin, and over his head lies a pillow: its ends hang down over his ears. */
	const quilt = picture("quilt", 390, 520, () => {
		// The outline starts at the left shoulder, runs down and along the hem to the right
		// shoulder, and closes with a neckline that dips to y 300 in the middle. That dip lets the
		// head drawn before it look out. In the hem, t mirrors the control point before it, so the
		// waves go up and down by turns without a kink; changing the first q changes all the waves
		// after it.
		const cloak =
			"M66 196Q18 262 14 350Q16 440 50 498q20 14 40 2t42 6t44 -2t42 6t42 -4t40 2t38 -12Q372 440 374 350Q366 250 318 196Q260 300 192 300Q116 290 66 196z";
		// The order makes the layers: hood, head, cloak, bands, folds, turned edge, fists and at
		// last the pillow. The head must come after the hood and before the cloak, or it would
		// vanish or lie on top of the quilt. The dashed white path repeats the edges of the two
		// bands point for point, so it has to be changed along with them. The fill #4f7fb488 ends
		// in an alpha of 88, about 53 percent, and so the bands still show through the overlapping
		// half.
		return (
			// Its hood is behind him.
			lit("#5f93c9", (fill) =>
				shape("M52 250Q24 60 194 46Q360 60 334 250Q270 330 192 330Q104 330 52 250z", fill),
			) +
			hang(peers(), 194, 206, 1.14) +
			lit("#7fb6e8", (fill) => shape(cloak, fill)) +
			// What it is sewn of.
			shape("M30 296Q100 372 196 376Q292 372 360 290L367 352Q300 432 200 436Q92 432 20 356z", "#ffe0a0") +
			shape(
				"M34 458Q80 486 196 488Q310 486 358 452L338 496q-20 12 -38 0t-40 -2t-42 4t-42 -6t-44 2t-42 -6t-40 8z",
				"#ffe0a0",
			) +
			`<path d="M30 296Q100 372 196 376Q292 372 360 290M20 356Q92 432 200 436Q300 432 367 352M34 458Q80 486 196 488Q310 486 358 452" fill="none" stroke="#ffffff" stroke-width="4" stroke-dasharray="10 9" stroke-linecap="round"/>` +
			// One half lies over the other, and falls in folds from his fists.
			shape("M216 296Q262 372 276 502L246 500Q236 392 206 300z", "#4f7fb488") +
			line("M176 304Q128 380 112 496M120 274Q76 350 62 490M276 270Q326 350 334 490", "#4f86bd", 6) +
			// Its thick edge is turned over below his chin.
			line("M62 190Q104 292 192 298Q272 296 322 190", "#5f98cf", 34) +
			line("M62 187Q104 288 192 294Q272 292 322 187", "#b9dbf6", 26) +
			line(
				"M84 226l14 -10M116 262l11 -12M154 284l6 -14M236 282l-6 -14M274 258l-11 -12M304 222l-14 -10",
				"#7fb0dc",
				4,
			) +
			[176, 222]
				.map(
					(x) =>
						oval(x, 300, 25, 21, "#c98a66") +
						oval(x, 298, 23, 19, "#f8c8a4") +
						line(`M${x - 9} 300v14M${x} 301v15M${x + 9} 300v14`, "#d99a78", 3),
				)
				.join("") +
			// The pillow sags on both sides.
			shape(
				"M28 150Q10 176 22 190Q66 186 92 136Q140 92 200 92T304 130Q330 178 372 180Q382 164 362 142Q350 60 290 28Q196 -10 104 30Q44 64 28 150z",
				"#aebbd8",
			) +
			lit("#ffffff", (fill) =>
				shape(
					"M34 146Q18 172 28 182Q62 176 86 128Q138 82 200 82T308 122Q332 168 366 172Q372 162 354 138Q344 64 288 34Q196 -4 106 36Q50 66 34 146z",
					fill,
				),
			) +
			line(
				"M120 54Q160 66 196 50M258 44Q284 66 312 74M60 120Q76 116 88 100M330 112Q320 108 312 96M172 30Q186 40 204 34",
				"#b9c6e0",
				5,
			)
		);
	});
	/** Whoever lives upstairs leans over its rail. */
	const landing = picture("landing with a rail", 1300, 128, () =>
		[
			box(0, 12, 1300, 84, "#8a5a44"),
			times(
				26,
				(i) => box(14 + i * 50, 20, 22, 70, "#e0b88a", 8) + box(14 + i * 50, 20, 7, 70, "#f3d6ae", 4),
			),
			box(0, 0, 1300, 22, "#c98a5c", 8),
			box(0, 3, 1300, 6, "#efbf90", 3),
			box(0, 88, 1300, 32, "#a86e48", 4),
			box(0, 114, 1300, 14, "#6b4130", 4),
		].join(""),
	);
	/** Worn as a hat, so that it stays at her lips however she shakes her head; its wide end is at the ears of those below. */
	const horn = lowHat(
		466,
		picture("brass horn", 460, 660, () =>
			at(
				8,
				14,
				shape("M226 482L240 504L112 626Q50 602 34 520z", "#c9821f") +
					shape("M226 482L233 493L76 580Q44 558 34 520z", "#f7cd5a") +
					at(70, 576, oval(0, 0, 68, 32, "#f2bc45") + oval(0, 3, 56, 23, "#6b3a1a"), 1, 54) +
					line("M225 479L241 504", "#f7dc8a", 14),
			),
		),
	);
	/** Where the brows were. */
	const plasters = pulledDown(
		picture(
			"plasters",
			170,
			60,
			() => hang(icon("adhesive-bandage", 58), 46, 30) + hang(icon("adhesive-bandage", 58), 124, 30),
		),
		76,
	);
	// Used three times: for his look suit, for her look bad-suit and for the item as it lies on
	// the floor. One object keeps what is picked up and what is worn the same. The red of the tie
	// has no such constant and is written out in three places, which must be changed together.
	const SUIT = { clothes: "suit", top: "navy", bottom: "navy" } as const;
	// Serves her look dress and the item laid out on the floor. His looks have no entry for the
	// dress: when he is given it, the item "dress>nan" has just an act and some words.
	const GOWN = { clothes: "gown", top: "red", bottom: "red", trim: "gold" } as const;
	// Both people spread these in after their own acts, so these win where a name is the same. He
	// keeps the idle from here and simply breathes. She sets another idle after the spread, an
	// angry pose that replaces this one, and has plain breathing again under the name later.
	const quarrels = { quarrels: rage(), loves: adore(), idle: breathe() };

	// Of each pair of keys such as "razor>nan" and "razor>nv", the right one carries the look, the
	// place and the hint, while the wrong one has just an act and words. He is the right one for
	// razor, tie, hat and suit, she for comb, heels, lipstick and dress. In these entries says is
	// a plain string, as the key already names the person; quilt and lollipop name the speaker
	// themselves. The numbers in lines are keys, so the order in which they are written has no
	// effect on looking them up.
	return {
		row: {
			configId: 4144,
			levelName: "冤家奇缘",
			title: "楼上楼下是冤家，今晚要约会！\n一件都不能给错",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [0, -60], width: 740, appears: ["nv"] },
		...itemScene(Level4144, {
			place: corridor({ only: ["lamps"], time: "dusk", wall: "#7fa8b8" }),
			// Drawn from back to front. The old woman comes before the landing, so its rail hides
			// her lower part and she seems to lean over it. The quilt comes last and is raised by
			// one, since it has to cover the man, who is already standing behind it as a person of
			// his own; the face seen in it belongs to the picture. The two looks of her door
			// differ only in open, so nothing shifts when it changes. The young woman starts
			// hidden, and until then her lines can come from the bubble at her door.
			things: (acts) => [
				// Whoever lives here can hear them.
				thing("", door({ width: 190, height: 330, color: "#b8453f" })).at(-258, 36),
				twoLooks(
					"her door",
					door({ width: 190, height: 330, color: "#3f8f86" }),
					door({ width: 190, height: 330, color: "#3f8f86", open: true }),
				).at(258, 36),
				thing("", carpet({ width: 700, height: 190, color: "#b8604e" })).at(10, -392),
				person(
					"dazui",
					"old-woman",
					{ clothes: "robe", top: "orange", hat: horn, shadow: false },
					{
						...acts("dazui"),
						idle: posing(
							{ handL: BEHIND, handR: [4, 140], lean: 5, head: 8 },
							{ face: "angry", watches: "down left", carries: true },
						),
						shouts: posing(
							{ handL: BEHIND, handR: [4, 140], lean: 5, head: 8 },
							{ face: "angry", watches: "down left", carries: true },
						),
						hears: shock(),
					},
					{ hushed: { hat: undefined } },
				)
					.at(34, 92)
					.scaled(1.06),
				thing("", landing).at(0, 146),
				// Behind their heads, which it is about.
				thing("tx3", icon("collision", 560)).at(16, -40).hidden(),
				person(
					"nan",
					"man-beard",
					{ clothes: "tshirt", top: "grey", bottom: "brown", face: "cross" },
					{
						...acts("nan"),
						...quarrels,
						// Its mouthpiece is at his lips.
						blows: keeping(drink({ thing: byHandle(icon("trumpet", 150), 0.3, -0.24, 98) }), {
							handR: [52, 194],
							swing: 40,
						}),
					},
					{
						razor: { head: "man", face: "content" },
						"bad-comb": { hair: "red" },
						"bad-heels": { shoes: "red", heels: true },
						tie: { wears: tie("#f0464d") },
						"bad-lipstick": { face: "shy" },
						hat: { hat: icon("top-hat", 205) },
						suit: SUIT,
					},
				)
					.at(-186, -380)
					.scaled(1.16),
				person(
					"nv",
					"woman-curly-hair",
					{ clothes: "tunic", top: "purple", face: "cross" },
					{
						...acts("nv"),
						...quarrels,
						idle: posing(
							{ handL: [70, 44], handR: [84, 214], lean: -8, head: 10 },
							{ face: "angry", watches: "up left" },
						),
						later: breathe(),
						// Her other hand would reach his trumpet.
						dances: keeping(dance({ close: true }), { handL: [62, 44] }),
					},
					{
						"bad-razor": { face: "sad", hat: plasters },
						comb: { head: "woman" },
						heels: { shoes: "red", heels: true },
						"bad-tie": { wears: tie("#f0464d") },
						lipstick: { face: "happy" },
						"bad-hat": { hat: icon("top-hat", 205) },
						"bad-suit": SUIT,
						dress: GOWN,
					},
				)
					.at(216, -380)
					.scaled(1.16)
					.hidden(),
				thing("quilt", unlit(quilt)).scaled(0.94).at(-184, -88).above(1),
			],
			bubbles: [bubble("her door", 236, 40)],
			items: {
				quilt: { by: "up", hint: "把大叔裹着的被子往上掀", says: [["nan", "谁掀我的隔音被？！"]] },
				lollipop: {
					look: flat(icon("lollipop", 120)),
					at: [20, -440],
					plays: eat,
					hint: "地上的棒棒糖给楼上的奶奶，堵住喇叭",
					says: [["dazui", "唔……甜。唔唔唔。（走了）"]],
				},
				"razor>nan": {
					look: icon("razor", 130),
					at: [0, -440],
					hint: "剃须刀给大叔，别给错",
					plays: greet,
					says: "下巴！三年没见了！",
				},
				"razor>nv": { plays: shock, says: "我的眉毛！我的眉毛呢？！" },
				"comb>nan": { plays: shock, says: "梳出火星了！头发着……着色了？" },
				"comb>nv": {
					look: icon("hair-pick", 130),
					at: [20, -440],
					hint: "梳子给姑娘，顺顺气",
					plays: nod({ face: "happy" }),
					says: "梳顺了！里面掉出来一只鞋。",
				},
				"heels>nan": { plays: shiver, says: "哎哟！脚趾头在里面打架！" },
				"heels>nv": {
					look: icon("high-heeled-shoe", 130),
					at: [140, -440],
					hint: "高跟鞋给姑娘，垫一垫",
					// She stands still in them.
					plays: adore({ thing: null }),
					says: "上面的空气，真新鲜！",
				},
				"tie>nan": {
					look: tie("#f0464d"),
					at: [-60, -330],
					hint: "红领带给大叔，系紧点",
					plays: nod({ face: "happy" }),
					says: "系上它，像个有工作的人。",
				},
				"tie>nv": { plays: ail, says: "勒、勒、勒住了！" },
				"lipstick>nan": { plays: shock, says: "我刚吃完火锅吗？！" },
				"lipstick>nv": {
					look: icon("lipstick", 130),
					at: [70, -320],
					hint: "口红给姑娘，大叔别抢",
					plays: adore,
					says: "抹一抹，吵架都好看！",
				},
				"hat>nan": {
					look: icon("top-hat", 130),
					at: [-285, -440],
					hint: "高礼帽给大叔，装绅士",
					plays: greet,
					says: "这位小姐，你好吵……你好！",
				},
				"hat>nv": { plays: sulk, says: "我像一盏台灯。" },
				"suit>nan": {
					look: laidOut(SUIT),
					at: [10, -440],
					hint: "西装给大叔，快换上",
					plays: dance,
					says: "合身！口袋里还有条鱼干。",
				},
				"suit>nv": { plays: sulk, says: "这肩膀，能停直升机。" },
				"dress>nan": { plays: shock, says: "吸气……收腹……崩了！" },
				"dress>nv": {
					look: laidOut(GOWN),
					at: [50, -430],
					hint: "红裙子给姑娘，转一圈",
					plays: dance,
					says: "楼下的，怎么不说话了？",
				},
			},
			voices: { dazui: "oldWoman", nan: "man", nv: "woman", "her door": "woman" },
			lines: {
				35: ["nv", "裙子也救不了我俩！谁弄成这样的？！"],
				34: ["nv", "就我俩现在这样？……再照照镜子吧。"],
				33: ["nan", "裙子？我这肚子，拉链会哭的！"],
				1: ["dazui", "楼上跳舞！楼下吹号！天天吵！"],
				2: ["dazui", "我看，你俩今晚就去约会！"],
				3: ["her door", "（门里）我？跟他？！"],
				4: ["nan", "（被子里）我？跟她？！"],
				23: ["nv", "就你这样，还约会？"],
				24: ["nan", "你那样，也没好到哪去！"],
				25: ["nan", "以后你跳舞，我……给你伴奏。"],
				26: ["nv", "好！半夜十二点，准时！"],
				31: ["nv", "最后一件了！今晚，成不成就看它！"],
				32: ["nv", "最后一件了！……我俩怎么越看越怪？"],
				30: ["dazui", "先把被子掀了，看看里面是谁！"],
				28: ["dazui", "现在是一起吵！我图什么呀？！"],
				29: effect("horn", "4144_trumpet"),
				27: effect("boom", "4144_boom"),
			},
		}),
	};
});
