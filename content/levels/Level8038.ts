/*
 * Stages an office scene in which a woman is caught gossiping about her boss and has to finish
 * each half-spoken sentence in a harmless way. The pictures and the two wigs are prepared first,
 * then handed to replyScene together with the people, the rounds and the extra lines. She both
 * asks and replies: each short reply begins with dots because it carries on from her own
 * unfinished words. Things that swap during play share a position and start hidden, so showing one
 * and hiding the other looks like a change in place. The last round turns from talk to dragging
 * the fallen hair.
 */
import { Level8038 } from "../../game/subLevelCode8/Level8038";
import { breathe, cheer, dance, nod, posing, rage, shock, talk, wig } from "../kit/figures";
import { icon } from "../kit/icons";
import { office } from "../kit/places";
import { at, box, cutTo, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { door, plant, sackOfRice } from "../kit/things";
import { level } from "../level";
import { motto } from "../scene/motto";
import { moods, person } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { thing } from "../scene/thing";

/**
 * The heap is a dark blob with nine strands fanned over it from one point at 95, 16. Strand i ends
 * at x = 8 + 22 * i, and its y drops by 5 for each step away from the middle: strand 0 ends at 8,
 * 80, strand 4 at 96, 100 and strand 8 at 184, 80. That rounds the lower edge, and the alternating
 * colours keep the strands apart. It becomes the hidden Drag item, which can be dropped on the
 * boss or on the closed door.
 */
export default level(Level8038, () => {
	/** Long, black, and a little damp: on the floor, and on his head. */
	const heap = picture(
		"heap of hair",
		190,
		110,
		() =>
			shape("M95 8Q150 8 176 70Q184 100 150 96H40Q6 100 14 70Q40 8 95 8z", "#2b2225") +
			times(9, (i) =>
				line(
					`M95 16Q${20 + i * 19} 20 ${8 + i * 22} ${100 - Math.abs(i - 4) * 5}`,
					i % 2 ? "#2b2225" : "#4a3b3d",
					17,
				),
			) +
			line("M58 34Q78 20 96 24", "#8d7a7c", 6),
	);
	// A hat he wears in the skin called wig, in a different cut from the man's wig of his basic
	// look. The skin bald sets hat to undefined on purpose: leaving the key out would state no
	// change, and the basic wig could stay on.
	const mop = wig("woman", "#3b2f31");
	/** Where his own hair has got to. */
	const cat = icon("cat", 130);
	// Same 130 by 130 frame as the plain cat, and both are placed at 300, 338, so one can replace
	// the other without a jump. The wig is the same kind the boss starts out with, shrunk to 0.28
	// to sit on the cat's head.
	const catInHair = picture("cat in his hair", 130, 130, () => markup(cat) + hang(wig("man"), 38, 30, 0.28));
	// Shared by the closed door1 and the open door2, which stand on the same spot; with separate
	// sizes or colours the door would change shape as it opens. Just door1 holds the figure behind
	// the glass. His hair is a separate thing with the same 170 by 230 frame and the same offset
	// of 0, 85, which is what makes it land on his head and lets it be taken away without
	// redrawing him.
	const leaf = { width: 250, height: 470, color: "#5f9fd0" };

	/** The boss as they see him: an egg that shouts. */
	const caricature = picture("caricature of the boss", 270, 230, () =>
		// He holds it by its left edge.
		at(
			96,
			14,
			box(0, 0, 180, 200, "#ffffff", 6) +
				shape("M90 20C140 20 150 90 146 118Q138 150 90 150Q42 150 34 118C30 90 40 20 90 20z", "#ffd9a8") +
				line("M52 62L82 78M128 62L98 78", "#3a2b26", 8) +
				disc(70, 88, 7, "#3a2b26") +
				disc(110, 88, 7, "#3a2b26") +
				shape("M60 108H120L110 138H70z", "#c22f2b") +
				line("M90 20Q84 4 98 2", "#3a2b26", 5) +
				shape("M90 152l14 14l-10 30h-8l-10 -30z", "#c22f2b") +
				line("M22 40L8 28M26 70H4M158 40L172 28M154 70H176", "#e8433f", 6),
		),
	);

	/** He stands behind the glass already, with one ear against it. */
	const listener = picture(
		"listener behind the glass",
		170,
		230,
		() =>
			box(0, 0, 170, 230, "#34618c", 10) +
			cutTo(
				9,
				9,
				152,
				212,
				box(9, 9, 152, 212, "#d6ecf8") +
					shape("M22 230Q20 150 84 146Q156 150 158 230z", "#4a5f7a") +
					shape("M84 44Q134 44 134 100Q134 156 84 156Q34 156 34 100Q34 44 84 44z", "#5b7089") +
					oval(30, 104, 13, 20, "#5b7089") +
					[62, 104].map((x) => oval(x, 96, 14, 12, "#ffffff") + disc(x - 6, 98, 6, "#22303f")).join("") +
					line("M44 76L76 86M122 76L92 86", "#34485e", 9),
			),
	);

	/** He has his hair there, too, until it comes off. */
	const hair = picture("hair behind the glass", 170, 230, () =>
		shape("M32 98Q24 34 84 34Q144 34 136 98Q128 66 84 66Q40 66 32 98z", "#2b3c50"),
	);

	// The boss starts hidden at x 235, the same x as both doors, so he appears in the doorway. The
	// first woman's drawing of him belongs to her basic look, and her skin innocent clears it with
	// holds undefined. Each reply is a pair: the short text to choose from, then the full sentence
	// she speaks. The first six rounds end in a smile text, the seventh in a hint for the drag.
	// Among the lines, 1001 and 1002 are door sounds rather than speech, so they name no speaker.
	return {
		row: {
			configId: 8038,
			levelName: "把话圆回来",
			title: "正说老板坏话，他推门了！\n赶紧把后半句圆回来",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8038, {
			place: office({ only: ["windows"] }),
			things: [
				motto("背后莫说人", "red", -50),
				thing("door1", door(leaf))
					.at(235, 45)
					.holding(thing("", listener).at(0, 85), thing("hair", hair).at(0, 85)),
				thing("door2", door({ ...leaf, open: true }))
					.at(235, 45)
					.hidden(),
				thing("cat", cat).at(300, 338).hidden(),
				thing("thief", catInHair).at(300, 338).hidden(),
				thing("airing", plant({ height: 320 }))
					.at(46, 267)
					.scaled(0.38)
					.hidden(),
				thing("plant", plant({ height: 320 })).at(86, -10),
				person(
					"nan",
					"man-bald",
					{ clothes: "suit", top: "black", build: "fat", hat: wig("man") },
					{
						idle: breathe,
						say: talk,
						right: breathe({ face: "pondering", length: 2 }),
						wrong: breathe({ face: "cross" }),
						nods: nod({ length: 1, face: "friendly" }),
						"8038_22_1": shock({ length: 1.2 }),
						"8038_22_2": dance({ close: true }),
						"8038_24": rage,
					},
					{
						star: { holds: icon("studio-microphone", 100), holdsIn: "left" },
						bald: { hat: undefined },
						wig: { hat: mop },
						...moods("angry", "cross"),
					},
				)
					.at(235, -205)
					.scaled(1.12)
					.hidden(),
				person(
					"nv2",
					"woman-red-hair",
					{ clothes: "shirt", top: "mint", hair: "#5b3a2e" },
					{
						idle: breathe,
						say: talk,
						xiao: posing(
							{ handL: [18, 70], handR: [20, 120], lean: -2, head: 3 },
							{ face: "laughing", length: 1.2 },
						),
						// She hardly starts back: the edge of the screen is near.
						jingxia: posing(
							{ handL: [30, 176], handR: [30, 176], lean: 3, head: 4 },
							{ face: "shocked", length: 1.2 },
						),
					},
				)
					.at(-284, -215)
					.scaled(1.12),
				person(
					"nv1",
					"woman",
					{ clothes: "suit", top: "pink", holds: caricature },
					{
						idle: breathe,
						shuohua: talk,
						// Upright, both of them: so their faces have room beside each other.
						xiao: posing(
							{ handL: [18, 70], handR: [77, 60], lean: -3, head: -5 },
							{ face: "laughing", length: 1.2 },
						),
						jingxia: shock,
						"8038_22": cheer,
					},
					{ innocent: { holds: undefined }, ...moods("laughing") },
				)
					.at(-88, -225)
					.scaled(1.18),
				thing("rice", sackOfRice()).at(-182, -175).hidden(),
				thing("bonus", sackOfRice()).at(-182, -60).hidden(),
			],
			uses: { Drag: { look: heap, at: [82, -172], onto: ["nan", "door1"], hidden: true } },
			voices: { nv1: "woman", nv2: "girl", nan: "man" },
			asks: "nv1",
			replies: "nv1",
			rounds: [
				{
					ask: "老板那头发，一看就是假的……",
					replies: [
						["……这话我不信！", "谁说的？我第一个不信！"],
						["……胶水都化了", "天一热，胶水都化了！"],
						["……风吹就转圈", "风一吹，前后就换个儿！"],
					],
					smile: "说得真诚",
				},
				{
					ask: "他一开会，我就能睡着……",
					replies: [
						["……昨天睡了八个", "昨天一共睡着了八个！"],
						["……失眠都治好了", "他的声音，把我失眠都治好了！"],
						["……他自己也睡了", "讲着讲着，他自己也睡了！"],
					],
					smile: "开会治百病",
				},
				{
					ask: "那个胖子，又偷吃我的饼干……",
					replies: [
						["……连盒子都舔了", "连盒子都舔得干干净净！"],
						["……说楼下的猫呢", "我说的是楼下那只胖猫！"],
						["……胡子上有渣", "你看，他嘴边还有渣呢！"],
					],
					smile: "猫也冤枉",
				},
				{
					ask: "小气鬼！奖金就发一袋大米……",
					replies: [
						["……还是碎的", "还是碎的，拌着沙子！"],
						["……我上一个老板", "我说的是上一个老板！"],
						["……米里有根头发", "米里还有一根假头发！"],
					],
					smile: "幸好还有前任",
				},
				{
					ask: "他唱歌，就像杀……",
					replies: [
						["……杀鸡", "杀鸡！鸡都报警了！"],
						["……沙滩上的歌星", "沙、沙滩上的大歌星！"],
						["……杀两只鸡", "杀两只鸡！合唱！"],
					],
					smile: "浪花都鼓掌",
				},
				{
					ask: "真想把他从窗户扔出去……",
					replies: [
						["……你抬头我抬脚", "你抬头，我抬脚，一二三！"],
						["……这盆花晒太阳", "把这盆花放出去，晒晒太阳！"],
						["……才三楼，没事", "才三楼，摔不坏的！"],
					],
					smile: "花谢谢您",
				},
				{
					ask: "快看地上！他的假发掉了！哈……",
					replies: [
						["……哈哈哈哈！", "哈哈哈哈！我停不下来！"],
						["……噗！噗噗！", "噗……对、对不起！噗！"],
						["……嘎嘎嘎嘎！", "嘎嘎嘎！我的肚子！"],
					],
					hint: "地上的假发，拖给老板",
				},
			],
			lines: {
				29: ["nan", "咳……好像变多了！奖金加倍！"],
				33: ["nv1", "加倍……两袋大米？"],
				30: ["nan", "你们两个，今晚加班！"],
				31: ["nv2", "嘘……那是拖把头。真的在猫头上！"],
				34: ["nan", "笑什么笑！我的头发呢？"],
				35: ["nan", "先把话说完！把谁扔出去？"],
				32: ["nv1", "老板，您的……帽子！"],
				1001: effect("door", "8038_opens"),
				1002: effect("door", "8038_closes"),
			},
		}),
	};
});
