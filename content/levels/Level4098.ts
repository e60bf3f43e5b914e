/*
 * Stages a Chinese exam in which things are given to the foreigner lao_wai and his answers play on
 * words with several meanings. The host, a child and two laughing listeners are in view from the
 * start, while seven passers-by wait hidden at one shared spot. An item may change what lao_wai
 * wears or holds, or come to rest in the scene or on his body. Keys and names link the items to
 * his looks, and the people to their voices and lines.
 */
import { Level4098 } from "../../game/subLevelCode4/Level4098";
import { byHandle } from "../kit/byHandle";
import {
	cheer,
	comeIn,
	cry,
	give,
	type HeadName,
	type Look,
	type Motions,
	portrait,
	posing,
	type Stance,
	shock,
	talk,
	think,
	walkOff,
} from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { stage } from "../kit/places";
import { at, box, cutTo, faint, hang, line, picture, resized, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { meter, person } from "../scene/people";
import { higher } from "../scene/tall";

/**
 * The certificate is turned by 180 degrees about its middle. The inner shift of -145 and -105 is
 * half of 290 by 210 and puts that middle at the origin; the outer one moves it back. The corner
 * 0, 0 goes to -145, -105, turns to 145, 105 and ends at 290, 210, still within the picture.
 * Without the inner shift the sheet would swing out of its frame. The neon light strokes one path
 * twice, 11 wide in colour and 4 wide nearly white, which gives the tube its bright core.
 */
export default level(Level4098, () => {
	/** It has come off a bank: one character that is read in two ways. */
	const neonLight = picture(
		{ name: "neon light", shines: null },
		150,
		140,
		() =>
			box(2, 2, 146, 136, "#2b2750", 18) +
			line("M14 14H136V126H14z", "#ff5fa8", 6) +
			line("M54 30L34 50M58 52L32 80M46 68V112M74 40H116M68 66H122M98 66V104Q98 112 84 108", "#38e6e0", 11) +
			line("M54 30L34 50M58 52L32 80M46 68V112M74 40H116M68 66H122M98 66V104Q98 112 84 108", "#e8ffff", 4),
	);
	/** One of the opera's weapons, with a tassel. */
	const trident = picture(
		{ name: "trident", held: grip(0, 0.12) },
		90,
		230,
		() =>
			line("M45 70V226", "#a5512e", 11) +
			line("M16 22V50Q18 74 45 74T74 50V22", "#c99212", 12) +
			line("M16 22V50Q18 74 45 74T74 50V22", "#ffcf4a", 7) +
			shape("M45 0L56 28H50V74H40V28H34zM16 4L26 30H6zM74 4L84 30H64z", "#ffcf4a") +
			shape("M34 80H56L64 122L50 112L45 126L39 112L26 122z", "#e5484d"),
	);

	/** He shows everybody that he has passed, and holds it upside down. */
	const certificate = picture("certificate upside down", 290, 210, () =>
		at(
			145,
			105,
			at(
				-145,
				-105,
				box(0, 0, 290, 210, "#c9912f", 10) +
					box(8, 8, 274, 194, "#fff6dc", 6) +
					line("M20 20H270V190H20z", "#e2574c", 5) +
					hang(portrait("man-blonde-hair", 104, { face: "happy" }), 76, 84) +
					// 中文, and all the points that there are.
					line("M142 54H190V84H142zM166 36V112", "#3a3340", 9) +
					line("M228 34L234 46M204 54H262M216 58Q228 92 262 110M250 58Q238 92 204 110", "#3a3340", 9) +
					line(
						"M150 134V174M182 134A12 20 0 0 1 182 174A12 20 0 0 1 182 134M222 134A12 20 0 0 1 222 174A12 20 0 0 1 222 134",
						"#e2574c",
						10,
					) +
					line("M40 154H112M40 172H96", "#d9c49a", 7),
			),
			1,
			180,
		),
	);

	/** He wears it like a medal. */
	const neonOnCord = picture(
		{ name: "neon light on a cord", shines: null },
		150,
		230,
		() => line("M40 70Q44 130 52 156M110 70Q106 130 98 156", "#ff5fa8", 5) + hang(neonLight, 75, 180, 0.62),
	);

	// The given motions are spread first, so the entrance and the exit here replace any come or
	// back among them, and the people who use this helper move in and out at the same length of
	// 1.1. They share one position and start hidden; two of them shown together would stand in
	// each other's place. The name has to agree with the key in voices, and with the speaker where
	// a line names one, as the trident does with yuan_hua.
	const passer = (name: string, head: HeadName, look: Look, motions: Motions) =>
		person(name, head, look, { ...motions, come: comeIn({ length: 1.1 }), back: walkOff({ length: 1.1 }) })
			.at(188, -262)
			.hidden();

	// The name is made from x alone, so the two listeners become listener 276 and listener 180. A
	// third one with an x already in use would get the same name, whatever its y. The caller gives
	// the stance, and the laughing face and the look to the left are fixed here, since lao_wai
	// stands to the left of both. No item, voice or line refers to these names, so moving a
	// listener needs no change elsewhere.
	const listener = (head: HeadName, x: number, y: number, look: Look, stance: Stance) =>
		person(`listener ${x}`, head, look, {
			idle: posing(stance, { face: "laughing", watches: "left", carries: true }),
		})
			.at(x, y)
			.scaled(0.74);
	/** It looks out of his breast pocket. */
	const pocketed = picture(
		"red envelope in a breast pocket",
		92,
		68,
		() =>
			cutTo(0, 0, 92, 58, at(46, 46, hang(icon("red-envelope", 84), 0, 0), 1, 8)) +
			faint(0.45, box(4, 54, 84, 13, "#5b2f14", 5)),
	);

	// The keys coat, pingPong and neonLight are also the names of lao_wai's extra looks, so
	// renaming one means renaming both. Bicycle, redEnvelope, balloon and shoppingBags have a
	// lands entry instead. Three of those give a place in the scene, but the envelope is put on
	// the body of lao_wai with a picture of its own, already cut off by the pocket. A plain string
	// is enough for most answers; the trident needs pairs of speaker and text because yuan_hua
	// sings before lao_wai replies.
	return {
		row: {
			configId: 4098,
			levelName: "中文十级",
			title: "他说中文没问题！\n把东西给他，听听嘉宾怎么说",
			time: 0,
			tipType: "E",
		},
		card: { at: [-70, 90], width: 620 },
		...itemScene(Level4098, {
			place: stage({ only: ["valance"] }),
			// The order of a spread decides who wins. For tal_mor the acts come last and would
			// replace her idle or 4098_1 if they held the same keys; a passer's come and back are
			// added after the acts and win instead. The child's looks scj and mhd show the trident
			// and the neon light, which the hints tell the player to drag from there. In lao_wai's
			// hand the certificate is scaled by 0.62, from 290 by 210 to about 180 by 130.
			things: (acts) => [
				// On a tall phone below the masks of the stage.
				higher(meter("ProgressBar", 8, "hundred-points", { empties: true }).at(0, 445), 50),
				// The audience can't stay in its seats.
				listener(
					"older-person",
					276,
					-142,
					{ clothes: "jacket", top: "grey" },
					{ handL: [40, 76], handR: [30, 70], lean: -12, head: -8, crouch: 30, legL: -12, legR: 8 },
				),
				listener(
					"woman-curly-hair",
					180,
					-236,
					{ clothes: "frock", top: "rosy" },
					{ handL: [30, 84], handR: [34, 70], lean: -16, head: -12, crouch: 34, legL: -10, legR: 10 },
				),
				person(
					"guan_zhong3",
					"child",
					{ clothes: "tshirt", top: "yellow", build: "small" },
					{
						idle: posing({ handL: [68, 112], handR: [62, 20], lean: 3 }, { face: "happy", watches: "left" }),
						asks: posing(
							{ handL: [84, 120], handR: [62, 20], lean: 4 },
							{ face: "happy", watches: "left", thing: icon("pen", 90), side: "left" },
						),
					},
					{ scj: { holds: trident, holdsIn: "left" }, mhd: { wears: neonOnCord } },
				)
					.at(316, -350)
					.scaled(0.8),
				person(
					"tal_mor",
					"woman",
					{ clothes: "tunic", top: "teal" },
					{
						idle: posing({ handL: [70, 30], handR: [100, 92], lean: 3, head: 4 }, { looks: "right" }),
						"4098_1": talk(),
						...acts("tal_mor"),
					},
				)
					.at(-306, -176)
					.scaled(0.86),
				person(
					"lao_wai",
					"man-blonde-hair",
					{ clothes: "shirt", top: "sky", trim: "white" },
					{
						// Nobody can tell him anything.
						idle: posing(
							{ handL: [76, 44], handR: [112, 246], lean: 5, head: 6, legL: -8, legR: 10 },
							{ face: "happy", thing: byHandle(resized(certificate, 0.62), 0, 0.42) },
						),
						idle2: think(),
						"4098_10": shock({ length: 1.6, face: "dazed" }),
						"4098_11": cry(),
					},
					{
						coat: { clothes: "suit", top: "#e0a04e" },
						pingPong: { holds: icon("ping-pong", 104), holdsIn: "left" },
						neonLight: { wears: neonOnCord },
					},
				)
					.at(-40, -318)
					.scaled(1.24),
				passer(
					"tav_rin",
					"old-woman",
					{ clothes: "tunic", top: "purple", pattern: "flowers" },
					acts("tav_rin"),
				),
				passer("si_lang", "boy", { clothes: "sporty", top: "red", build: "small" }, acts("si_lang")),
				passer("sol_mek", "man-bald", { clothes: "shirt", top: "orange" }, acts("sol_mek")),
				passer(
					"pur_dix",
					"man-curly-hair",
					{ clothes: "overalls", top: "green", holds: icon("balloon", 130) },
					acts("pur_dix"),
				),
				passer("ma_dong_mei", "old-man", { clothes: "tshirt", top: "beige" }, acts("ma_dong_mei")),
				passer(
					"yuan_hua",
					"man-beard",
					{
						clothes: "robe",
						top: "red",
						trim: "gold",
						hat: icon("crown", 120),
						holds: resized(trident, 0.72),
						holdsIn: "left",
					},
					acts("yuan_hua"),
				),
				passer(
					"gem_vol",
					"woman-curly-hair",
					{ clothes: "suit", top: "navy", hat: icon("top-hat", 130) },
					acts("gem_vol"),
				),
			],
			tray: { columns: 6 },
			onto: "lao_wai",
			items: {
				coat: {
					look: "coat",
					plays: talk(),
					hint: "外套给拿奖状的老外，别着凉",
					says: "冬天能穿多少穿多少，夏天能穿多少穿多少！",
				},
				pingPong: {
					look: "ping-pong",
					plays: cheer,
					hint: "乒乓球拍给老外，聊聊国球",
					says: "乒乓球，谁也赢不了！足球……谁也赢不了。",
				},
				bicycle: {
					look: "bicycle",
					lands: { at: [66, -279], size: 230 },
					plays: talk(),
					hint: "自行车给老外，扶稳了",
					says: "车把歪了，幸亏我一把把把把住了！",
				},
				redEnvelope: {
					look: "red-envelope",
					lands: { look: pocketed, at: [38, 182], size: 58, on: "lao_wai", part: "body" },
					plays: give,
					hint: "红包给老外，小意思",
					says: "没什么意思，就是意思意思，别不好意思。",
				},
				balloon: {
					look: "balloon",
					lands: { at: [-322, 440], size: 120 },
					plays: cry(),
					hint: "气球给老外，别吹破",
					says: "别提了，女朋友也吹了！",
				},
				shoppingBags: {
					look: "shopping-bags",
					lands: { at: [-170, -312], size: 110 },
					plays: talk,
					hint: "购物袋给老外，聊聊买菜",
					says: "我去买东西。……南北？南北没得买！",
				},
				trident: {
					look: trident,
					plays: talk(),
					hint: "右边小孩手里的叉子，拖给老外",
					says: [
						["yuan_hua", "咿——呀——啊——啊——啊——咿呀——！"],
						["lao_wai", "这句我懂！……他是踩到脚了吗？"],
					],
				},
				neonLight: {
					look: neonLight,
					plays: talk(),
					hint: "右边小孩脖子上的灯牌，拖给老外",
					says: "干一行行一行，一行行，行行行！",
				},
			},
			voices: {
				tal_mor: "woman",
				lao_wai: "man",
				tav_rin: "oldWoman",
				si_lang: "boy",
				sol_mek: "man",
				pur_dix: "man",
				ma_dong_mei: "oldMan",
				yuan_hua: "singer",
				gem_vol: "woman",
			},
			lines: {
				1: ["tal_mor", "中文十级，现场就考！"],
				13: ["lao_wai", "没问题！我学了八年，满分！"],
				6: ["tal_mor", "他气球吹得大，牛吹得更大！"],
				7: ["lao_wai", "他能吹……牛？牛在哪儿？"],
				11: ["lao_wai", "我……我还是回去学数学吧。"],
				14: ["tal_mor", "别走呀！下午还考方言呢！"],
				1002: effect("gasp", "4098_lost"),
			},
		}),
	};
});
