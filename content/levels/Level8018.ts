/*
 * Builds a conversation level in which a cat on a sofa interviews somebody who wants to be her
 * servant. It draws a few props, then returns the table row, the card and the scene from
 * replyScene, with ten rounds of one question and three replies. Things that belong to single
 * questions, such as the carton, the keyboard and the meals, are placed at once but hidden. What
 * befalls the applicant shows through named looks that add scratches, a plaster or a bell.
 */
import { Label } from "../../engine";
import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level8018 } from "../../game/subLevelCode8/Level8018";
import { adore, comeIn, cry, dance, hit, kneel, nod, posing, rage, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { study } from "../kit/places";
import { at, box, disc, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { signboard, sofa } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { talkCounter } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { higher, nearer } from "../scene/tall";
import { group, Thing, thing } from "../scene/thing";

export default level(Level8018, () => {
	// Scratches and plaster use sheets of the same size, 150 by 170, and so share their
	// coordinates over the head. The scratches run from 26 to 72, left of the middle at 75, and
	// the plaster from 94 to 128, right of it. Both looks put their picture into the same hat
	// entry.
	const scratches = overHead(
		picture("scratches", 150, 170, () => times(3, (i) => line(`M${26 + i * 16} 104l14 38`, "#e2342d", 6))),
	);

	/** He has been bitten, which was his fault. */
	const plaster = overHead(
		picture("plaster", 150, 170, () => line("M94 132l34 -14M104 108l14 34", "#e9a76c", 13)),
	);
	/** Where the boss thinks. */
	const catTree = picture("cat tree", 300, 520, () => {
		// Winds a cord round the post, one turn every 14, rising 6 across the width. Rounding down
		// keeps the last turn on the post: from 120 to 490 there are floor(370 / 14) = 26 turns,
		// the last starting at 120 + 10 + 350 = 480. A post shorter than 14 gets none. y grows
		// downwards, so top must be the smaller number.
		const post = (x: number, top: number, bottom: number) =>
			box(x, top, 34, bottom - top, "#d8b98a", 6) +
			line(
				times(Math.floor((bottom - top) / 14), (i) => `M${x} ${top + 10 + i * 14}l34 -6`),
				"#b8925f",
				4,
			);
		// y is the upper edge. The dark box starts 6 lower and is 2 taller, so 8 of it show below
		// the light one as the thickness of the board. The shine is inset by 12 at both ends, so
		// width must be more than 24.
		const board = (x: number, y: number, width: number) =>
			box(x, y + 6, width, 30, "#4f7f86", 14) +
			box(x, y, width, 28, "#6fa8ae", 14) +
			box(x + 12, y + 4, width - 24, 6, "#9fcbd0", 3);
		// Later shapes cover earlier ones, so the posts go first: the boards hide their upper ends
		// at 40 and 250, and the foot, which starts at 480, hides the lower ends at 490. The two
		// posts at 70 meet at 120 and look like one. The cord of the toy starts at 270, just
		// inside the lower edge of its board at 236 + 36 = 272.
		return (
			post(70, 120, 490) +
			post(204, 250, 490) +
			post(70, 40, 120) +
			board(24, 24, 150) +
			board(120, 236, 170) +
			// Her den has a door, and a toy hangs before it.
			box(38, 330, 124, 130, "#4f7f86", 22) +
			box(34, 326, 124, 130, "#6fa8ae", 22) +
			disc(96, 396, 38, "#2f4f57") +
			line("M236 270V334", "#8a6a4a", 4) +
			disc(236, 346, 18, "#ff8f6a") +
			disc(230, 340, 5, "#ffc9b0") +
			box(6, 484, 288, 34, "#4f7f86", 14) +
			box(6, 480, 288, 30, "#6fa8ae", 14)
		);
	});
	/** Her favourite bed: what the expensive one was packed in. */
	const carton = picture(
		"carton",
		290,
		120,
		() =>
			shape("M20 22L0 60H40L50 22zM270 22L290 60H250L240 22z", "#b98450") +
			box(20, 20, 250, 100, "#d9a468", 6) +
			box(126, 20, 38, 100, "#e9c48f"),
	);

	/** Of whoever has the say here. */
	const boss = picture({ name: "portrait of the boss", hangs: "on a nail" }, 210, 230, () =>
		[
			box(0, 0, 210, 230, "#a86a2c", 14),
			box(8, 8, 194, 214, "#ffc95a", 10),
			box(22, 22, 166, 186, "#8c3b4a", 6),
			at(30, 66, markup(icon("cat-face", 150))),
			at(66, 26, markup(icon("crown", 78))),
		].join(""),
	);

	// The carton and the keyboard share the cat's 190 across but come later in the list, which
	// puts them in front of her; the keyboard is squeezed to 0.6 of its height so that it seems to
	// lie flat. The three meals are 78 apart, at -190, -112 and -34. The sign holds a Thing with
	// its own Label instead of ready-made words. The keys of lines are whole numbers, so a loop
	// over them runs 41, 42, 43, 1001, although 43 is written before 42.
	return {
		row: {
			configId: 8018,
			orderId: 9902,
			levelName: "猫咪招聘",
			title: "小猫招一个仆人\n记住，猫永远是对的！",
			time: 0,
			tipType: "E",
			state: 2,
		},
		card: { at: [10, 45], width: 690 },
		...replyScene(Level8018, {
			place: study({ without: ["desk"] }),
			things: [
				higher(
					thing("8018_1", signboard({ width: 330, height: 110, style: "plaque" }))
						.at(-205, 412)
						.holding(
							new Thing("").size(300, 80).tinted(0xffffff).with(Label, { text: "招聘仆人", size: 54 }),
						),
					80,
				),
				thing("", boss).at(256, 640).scaled(0.9).with(TallOnly),
				thing("", catTree).at(-205, 40),
				thing("", sofa({ width: 420, height: 310, color: "#d9433f", cushion: "#f9c74a" })).at(170, -65),
				animal("dog", "dog-face", { size: 100, shadow: false }, { weeps: cry }).at(-259, 262).hidden(),
				// She sits there as on a throne.
				person(
					"mao",
					"man",
					{
						animal: "cat-face",
						clothes: "robe",
						top: "purple",
						trim: "gold",
						skin: "orange",
						pose: "sits",
						build: "fat",
					},
					{
						idle: posing(
							{ handL: [60, 60], handR: [70, 46], lean: 4, head: 6 },
							{ face: "sly", watches: "down left" },
						),
						say: talk,
						right: nod({ length: 1.2 }),
						wrong: rage,
						"8018_32": hit({ length: 1 }),
					},
				)
					.at(190, -170)
					.scaled(1.25),
				thing("notes", icon("musical-notes", 120)).at(0, 120).hidden(),
				nearer(
					person(
						"8018_2",
						"person",
						{ clothes: "suit", top: "navy" },
						{
							walk: comeIn({ side: "left", length: 1.4 }),
							say: talk,
							idle: posing(
								{ handL: [12, 96], handR: [12, 92], lean: -3, head: -3 },
								{ looks: "right", mouth: "wavy" },
							),
							nods: nod({ length: 1.6 }),
							drums: dance({ length: 2.4 }),
							idle2: adore,
							"8018_31": kneel({ face: "happy" }),
							idle3: cry,
						},
						{ scratched: { hat: scratches }, bitten: { hat: plaster }, hired: { wears: icon("bell", 84) } },
					)
						.at(-225, -215)
						.scaled(1.16),
					1.1,
				),
				thing("box", carton).at(190, -92).hidden(),
				thing("keys", icon("keyboard", 210)).at(190, -40).scaled(1, 0.6).hidden(),
				talkCounter("#b5704a", [icon("fish", 100), 290], [icon("page-facing-up", 90), -300]),
				group(
					"meals",
					[0, 1, 2].map((i) => thing("", icon("fish", 88)).at(-190 + i * 78, -165)),
				).hidden(),
				thing("cup", icon("teacup-without-handle", 84)).at(40, -170),
			],
			voices: { "8018_2": "man", mao: "animal" },
			asks: "mao",
			replies: "8018_2",
			rounds: [
				{
					ask: "喵。这个家里，谁说了算？",
					replies: [
						["我交房租，我算", "房租是我交的，当然我说了算！"],
						["您说了算", "您说了算！我负责点头。"],
						["猜拳决定", "猜拳！反正您只会出石头。"],
					],
					smile: "喵喵有理",
				},
				{
					ask: "桌上的杯子，我想推下去。怪谁？",
					replies: [
						["怪杯子站太近", "怪杯子！谁让它站在您旁边！"],
						["怪您的爪子", "怪您的爪子，证据确凿！"],
						["谁推的谁赔", "谁推的谁赔，二十块！"],
					],
					smile: "杯子认错了",
				},
				{
					ask: "凌晨三点，我要唱歌。",
					replies: [
						["请戴上耳机", "请您戴上耳机唱，谢谢。"],
						["我报警了", "三点唱歌？我报警了！"],
						["我给您打拍子", "好听！我起来给您打拍子！"],
					],
					smile: "邻居也醒了",
				},
				{
					ask: "新猫窝买回来了。我睡哪儿？",
					replies: [
						["睡装猫窝的纸箱", "睡装猫窝的那个纸箱！"],
						["当然睡猫窝", "当然睡猫窝，三百块呢！"],
						["睡阳台", "阳台凉快，您睡阳台。"],
					],
					smile: "新窝留给您",
				},
				{
					ask: "我坐在你的键盘上。你呢？",
					replies: [
						["今天不上班了", "那是老天让我休息！不上班了！"],
						["把您抱开", "把您抱开。您这叫妨碍公务。"],
						["写信投诉您", "我写信投诉您……键盘还我！"],
					],
					smile: "猫比老板大",
				},
				{
					ask: "开门！我要出去！……门开了呢？",
					replies: [
						["您就快出去呀", "那您倒是出去呀！"],
						["收您开门费", "开一次两块，月底一起算。"],
						["您又不想去了", "门一开，您就不想出去了！"],
					],
					smile: "门很无辜",
				},
				{
					ask: "你摸我的肚子，会怎么样？",
					replies: [
						["您会打呼噜", "您会舒服得打呼噜！我试试？"],
						["摸三下，挨一口", "第三下，您咬我。是我数错了。"],
						["肚子会变大", "越摸越大！……是不是该减肥了？"],
					],
					smile: "第四下快跑",
				},
				{
					ask: "一天，喂几顿？",
					replies: [
						["您叫几声就几顿", "您叫几声，我就喂几顿！"],
						["三顿，我也三顿", "三顿。我也才三顿呢！"],
						["您先减两斤", "您先减两斤，我们再谈吃的。"],
					],
					smile: "越叫越圆",
				},
				{
					ask: "狗好，还是猫好？",
					replies: [
						["狗？狗是什么？", "狗？狗是什么？没听说过。"],
						["狗会捡球", "狗会捡球，还会看门呢！"],
						["一样好", "手心手背都是肉，一样好！"],
					],
					smile: "没听说过",
				},
				{
					ask: "最后一题。工资，你要多少？",
					replies: [
						["我给您发工资", "我给您发工资！一个月一箱鱼！"],
						["一个月三千", "一个月三千，包吃包住就行。"],
						["周末要双休", "钱好说，周末得双休。"],
					],
					smile: "用罐头结账",
				},
			],
			lines: {
				41: ["mao", "录用了。明天把你的床让给我。"],
				43: ["8018_2", "遵命，老板！……我睡纸箱？"],
				42: ["mao", "喵！下一个！"],
				1001: effect("glass", "8018_glass"),
			},
		}),
	};
});
