/*
 * Builds a bedtime scene in which a girl in bed asks ten questions and an old man beside her has
 * three replies to choose from each time. The builder draws its pictures first, places them as
 * named things, and hands the scene and the talk together to duel(). The two halves meet through
 * names: asks, replies, voices and bubbles name the persons, while the leaves of a round names
 * things to show or hide. Several right replies bring in something that has itself fallen asleep,
 * and the tenth question turns on the patch from the shelf.
 */
import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level8006 } from "../../game/subLevelCode8/Level8006";
import {
	breathe,
	dance,
	type HeadName,
	inTwoHands,
	type Look,
	posing,
	pulledDown,
	sleep,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { bedHead, coverlet, lamp, shelf } from "../kit/things";
import { level } from "../level";
import { duel, hearts } from "../scene/duel";
import { animal, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { group, type Thing, thing } from "../scene/thing";

export default level(Level8006, () => {
	// One drawing serves three places: on the shelf, as the hat of role2's tuiretie look, and on
	// the sleeping girl in the shuijiao group. On the shelf it rests edge to edge: 466 less half
	// of 70 is 431, and the shelf's top is 420 plus half of 24, or 432.
	const patch = picture(
		{ name: "cooling patch", flat: true },
		120,
		70,
		() =>
			box(0, 0, 120, 70, "#4f9fe0", 20) +
			box(6, 6, 108, 58, "#a9dcff", 16) +
			at(35, 10, markup(icon("snowflake", 50))),
	);
	// The common x of the bed head, quilt, hem, feet, corner and tucked sleepers. The girl sits at
	// BED + 34 = 130. The animals on the bed have x values of their own, so they don't follow a
	// change here.
	const BED = 96;
	/** It turns over her bed, and has never sent her to sleep either. */
	const mobile = picture(
		{ name: "mobile over a bed", hangs: "on a cord" },
		420,
		470,
		() =>
			line("M210 0V190M50 208V330M130 190V394M290 190V356M370 208V262", "#c9b8ea", 4) +
			line("M40 208Q210 168 380 208", "#e0a25e", 13) +
			disc(210, 186, 15, "#ffcf6a") +
			at(4, 262, markup(icon("crescent-moon", 92))) +
			at(82, 342, markup(icon("sauropod", 100))) +
			at(240, 322, markup(icon("ewe", 100))) +
			at(326, 256, markup(icon("star", 88))),
	);
	// A function, because the quilt is placed three times, once in the open scene and once in each
	// hidden group, and each place gets a thing of its own.
	const quilt = () => thing("", coverlet({ width: 500, height: 270, color: "#7fa4ea" })).at(BED, -150);
	/** It ends too early: her feet look out from under it. */
	const hem = picture("hem of the quilt", 500, 200, () => {
		// The path is left open so that it can be both filled and stroked. It mirrors about x 250:
		// T reflects the control point 156 to 344, so the arch runs evenly from 138 to 362 and
		// leaves room for the feet.
		const edge = "M-4 62Q70 34 138 66Q156 18 250 18T362 66Q430 34 504 62";
		// Later shapes paint over earlier ones, so the edge comes last and covers the seams of
		// sheet and hollow. The hollow repeats the arch from 138 to 362 by hand and must change
		// along with edge.
		return (
			shape(`${edge}V200H-4z`, "#eef1fb") +
			line("M70 92Q80 130 72 198M430 92Q420 130 428 198", "#cdd5ee", 5) +
			// It is dark in there.
			shape("M138 66Q156 18 250 18T362 66Q330 96 250 92T138 66z", "#8b9ac9") +
			line(edge, "#5f82c8", 26) +
			at(0, -5, line(edge, "#a9c5f8", 17))
		);
	});
	/** A corner of it, over the feet. */
	const corner = picture(
		"corner of the quilt",
		190,
		96,
		() =>
			shape("M2 90Q0 30 44 18Q70 6 96 24Q122 6 148 18Q190 30 188 90Q96 102 2 90z", "#9dbcf4") +
			line("M96 26Q92 60 96 90M46 34Q34 56 38 84M146 34Q158 56 152 84", "#6f95dc", 5),
	);
	/** She points at the night outside. */
	const ASKS = { handL: [34, 96], handR: [156, 184], head: 5 } as const;
	/** They look out of the bed, and want to dance. */
	const feet = picture("bare feet", 110, 84, () =>
		[28, 82]
			.map(
				(x, foot) =>
					oval(x, 56, 21, 29, "#d99b74") +
					oval(x, 54, 19, 28, "#f6c8a4") +
					oval(x, 42, 14, 10, "#f0b08c") +
					// The big toes are on the inside.
					times(5, (i) => {
						// Toe 0 is the big one, with radius 9; the others shrink from 6 to 4.5.
						// The sign flips with the foot, so the big toes land at 28 + 19 = 47 and
						// 82 - 19 = 63, facing each other. Here at is a number and hides the
						// imported function.
						const [at, size] = [x + (foot ? i - 2 : 2 - i) * 9.5, i ? 6.5 - i * 0.5 : 9];
						// The darker disc is 1.5 larger and sits 1 lower, which leaves a rim of
						// 2.5 below and 0.5 above. Each toe further out lies 2 lower.
						return disc(at, 18 + i * 2, size + 1.5, "#d99b74") + disc(at, 17 + i * 2, size, "#f6c8a4");
					}),
			)
			.join(""),
	);

	const BOOK = inTwoHands(icon("open-book", 150), 0.42, 0.2);
	// Idle and talk share these joints and the same BOOK, so hands and book stay put when he
	// starts to speak and the face does the changing.
	const READS = { handR: [66, 92], lean: -4, head: -9 } as const;

	/** Whoever has fallen asleep in it. */
	const tucked = (head: HeadName, look: Look): Thing =>
		person(
			"",
			head,
			{ clothes: "tshirt", ...look, legs: false, shadow: false },
			{ idle: posing({ handL: [30, 100], handR: [30, 100], head: 12 }, { face: "asleep" }) },
		)
			.at(BED, -330)
			.scaled(1.16);

	/** Whoever the talk is about falls asleep before she does. */
	const sleeper = (name: string, who: IconName, size: number, x: number, y: number): Thing =>
		animal(name, who, { size }, { idle: sleep }).at(x, y).hidden();

	/** All that he has read to her this evening. */
	const readAlready = picture("storybooks that have been read", 220, 330, () =>
		times(9, (i) => {
			// Stepping by 3 through five colours gives 0, 3, 1, 4, 2, so neighbouring books
			// differ. The index stays within 0 to 4, and the fallback is never reached.
			const colors = ["#e8604c", "#f0b43f", "#4f9fe0", "#5fae6c", "#b06ad0"];
			// Plain arithmetic makes the pile look untidy yet the same on each drawing. Books are
			// 34 high and 34 apart, from y 290 up to 18. The furthest right is i = 3: 53 + 157 =
			// 210, inside the width of 220.
			const [x, y, wide] = [10 + ((i * 29) % 44), 290 - i * 34, 128 + ((i * 23) % 40)];
			const turn = ((i * 5) % 7) - 3;
			// The group turns cover, pages and label together about the middle of the book's top
			// edge, by -3 to 3 degrees.
			return `<g transform="rotate(${turn} ${x + wide / 2} ${y})">${
				box(x, y, wide, 34, colors[(i * 3) % 5] ?? "", 7) +
				box(x + wide - 30, y + 6, 28, 22, "#fff6e0", 2) +
				line(`M${x + wide - 28} ${y + 13}h24M${x + wide - 28} ${y + 20}h24`, "#d9c7a4", 2) +
				box(x + 14, y + 9, 46, 6, "#fff6e0", 2)
			}</g>`;
		}),
	);

	// In the first nine rounds right counts the replies from 1. The tenth has 0, since none of its
	// three is right, and gives a hint to drag the patch to her forehead instead. Names under
	// leaves must match the things above letter for letter; round nine swaps the bare feet for the
	// quilt's corner. The groups shuijiao and swapped start hidden and no round names them.
	return {
		row: {
			configId: 8006,
			levelName: "睡前十问",
			title: "她睁着眼睛问个不停！\n哄睡她，爷爷可别先睡着",
			time: 0,
			tipType: "C",
			lists: "none",
		},
		clips: [effect("sigh", "8006_44")],
		...duel(
			Level8006,
			{
				place: bedroom({ time: "night", only: ["window", "carpet"], ownLamp: true }),
				things: [
					thing("", mobile).at(140, 560).with(TallOnly),
					thing("", shelf({ width: 220, height: 24 })).at(-245, 420),
					thing("tuiretie", patch).at(-205, 466),
					sleeper("snowman", "snowman", 130, 238, 156),
					thing("", readAlready).anchor(0.5, 0).at(-330, -214),
					thing("", icon("teddy-bear", 100)).at(-326, 142),
					sleeper("kettle", "teapot", 84, -306, 431),
					thing("", shining(lamp({ height: 520, color: "#ffdf94" }), { ...LAMPLIGHT, reach: 1100 })).at(
						-72,
						36,
					),
					thing("", bedHead({ width: 440, height: 340 })).at(BED, 40),
					person(
						"role2",
						"girl",
						{ clothes: "tshirt", top: "pink", legs: false, shadow: false },
						{
							talk: posing(ASKS, { face: "startled", talks: true, watches: "left" }),
							idle: posing(ASKS, { face: "startled", watches: "left" }),
							idle2: sleep({ length: 1.8 }),
							idle_4: breathe({ face: "shocked" }),
							idle3: sleep({ length: 2.4 }),
						},
						{ tuiretie: { hat: pulledDown(patch, 52) } },
					)
						.at(BED + 34, -214)
						.scaled(1.16),
					quilt(),
					thing("", hem).at(BED, -166).scaled(0.95, 1),
					thing("feet", feet).at(BED, -178).scaled(1.3),
					thing("quilt on her feet", corner).at(BED, -182).hidden(),
					nearer(
						person(
							"role1",
							"old-man",
							{ clothes: "shirt", top: "teal", pattern: "stripes" },
							{
								idle: posing(READS, { face: "tired", watches: "down right", thing: BOOK }),
								talk: posing(READS, { face: "tired", talks: true, thing: BOOK }),
								idle2: sleep({ length: 2 }),
							},
						)
							.at(-228, -290)
							.scaled(1.2),
						1.1,
					),
					group(
						"shuijiao",
						tucked("girl", { top: "pink", hat: pulledDown(patch, 52) }),
						quilt(),
						person("", "old-man", { clothes: "shirt", top: "teal", pattern: "stripes" }, { idle: sleep })
							.at(-228, -290)
							.scaled(1.2),
					).hidden(),
					group(
						"swapped",
						tucked("old-man", { top: "teal" }),
						quilt(),
						person("", "girl", { clothes: "tshirt", top: "pink" }, { idle: dance({ close: true }) })
							.at(-206, -230)
							.scaled(0.94),
					).hidden(),
					// They lie on her bed, one after the other.
					sleeper("dinosaur", "sauropod", 116, 236, -150),
					sleeper("sheep", "ewe", 116, 296, -232),
					sleeper("monster", "alien-monster", 104, -36, -226),
				],
				bubbles: ["role1", "role2"],
				beside: [hearts()],
			},
			{
				voices: { role1: "oldMan", role2: "girl" },
				asks: "role2",
				replies: "role1",
				rounds: [
					{
						ask: "爷爷，星星怎么还不睡觉？",
						replies: ["走，上房顶问问！", "它们在等你先睡", "谁没关灯？我去关"],
						right: 2,
						smile: "星星很有礼貌",
					},
					{
						ask: "我口渴！我要喝水！",
						replies: ["小声点，水壶睡了", "来一大桶，干杯！", "汽水行吗？加冰！"],
						right: 1,
						smile: "它睡得很沉",
						leaves: { shows: ["kettle"] },
					},
					{
						ask: "床底下有怪兽！",
						replies: ["真的？爷爷先跑！", "拿扫帚！开战！", "它七点就睡了，嘘"],
						right: 3,
						smile: "怪兽作息真好",
						leaves: { shows: ["monster"] },
					},
					{
						ask: "那你再讲一个故事！",
						replies: ["讲鬼故事，呜——", "有只羊睡着了。完", "好！三国打了百年"],
						right: 2,
						smile: "超短篇",
						leaves: { shows: ["sheep"] },
					},
					{
						ask: "恐龙晚上也刷牙吗？",
						replies: ["刷完躺了一亿年", "嗷！我是霸王龙！", "明天买一只问问"],
						right: 1,
						smile: "刷得真干净",
						leaves: { shows: ["dinosaur"] },
					},
					{
						ask: "羊数到一百了，我还醒着！",
						replies: ["一百只？烤了吃！", "再数牛，数到一万", "换羊来数你吧"],
						right: 3,
						smile: "羊也累了",
					},
					{
						ask: "我现在就想堆雪人！",
						replies: ["走！拿上铲子！", "雪人也下班了", "冰箱里有雪！"],
						right: 2,
						smile: "明早八点上班",
						leaves: { shows: ["snowman"] },
					},
					{
						ask: "爷爷，你打呼噜为什么那么响？",
						replies: ["那是你的催眠曲", "打一个你听：呼！", "那是隔壁的猪"],
						right: 1,
						smile: "免费循环播放",
					},
					{
						ask: "可是我的脚还想跳舞！",
						replies: ["爷爷陪它跳！", "放音乐，一二三！", "给脚也盖上被子"],
						right: 3,
						smile: "两只都盖",
						leaves: { shows: ["quilt on her feet"], hides: ["feet"] },
					},
					{
						ask: "脑袋热烘烘的，十只小羊在里面开会！",
						replies: ["大声点，我也听听", "几楼？爷爷也去", "散会！都给我散会！"],
						right: 0,
						hint: "架子上的蓝盒子，拖到她额头上",
					},
				],
				lines: {
					43: ["role1", "会议室贴上封条，小羊都回家咯！"],
					44: ["role1", "呼……差点先睡着！先给会议室降降温。"],
				},
			},
		),
	};
});
