import { Level8002 } from "../../game/subLevelCode8/Level8002";
import { beHit, cheer, cry, laugh, posing, rage, sulk, turnedAway } from "../kit/figures";
import { icon } from "../kit/icons";
import { checkout } from "../kit/places";
import { at, box, disc, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { turned } from "../kit/turned";
import { level } from "../level";
import { duel, lifeBars, news } from "../scene/duel";
import { moods, person } from "../scene/people";
import { talkCounter } from "../scene/replies";
import { higher, nearer } from "../scene/tall";
import { type Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level8002, () => {
	const rail = picture("rail", 700, 14, () => box(0, 0, 700, 14, "#b5653f", 7));

	const staring = picture("staring", 70, 40, () =>
		times(2, (i) => disc(18 + i * 34, 20, 16, "#ffffff") + disc(21 + i * 34, 23, 7, "#2b2630")),
	);
	const hanger = picture("hanger", 110, 64, () => line("M55 0V28M12 58L55 28L98 58", "#8a6a52", 7));
	/** One is no use to anybody. */
	const sock = picture({ name: "one sock", lies: true }, 68, 78, () =>
		at(
			0,
			0,
			shape("M14 4H56V54Q58 64 72 70Q92 80 84 96Q80 102 70 102H38Q16 100 14 76z", "#ffb02e") +
				shape("M84 96Q80 102 70 102H56Q54 84 70 69Q92 80 84 96z", "#4f86f0") +
				box(10, 2, 50, 20, "#4f86f0", 7) +
				line("M15 36H55M15 50H55", "#fff1c9", 6),
			0.75,
		),
	);
	/** It wears what has been washed twice. */
	const dressedCat = picture(
		"dressed cat",
		130,
		130,
		() => markup(icon("cat", 130)) + at(32, 40, markup(icon("t-shirt", 72))),
	);
	const tag = (name: string, text: string, width = 190): Thing =>
		thing(
			name,
			picture(
				`tag ${width}`,
				width,
				62,
				() => box(0, 0, width, 62, "#e8433f", 12) + box(5, 5, width - 10, 52, "#fff3b8", 9),
			),
		).holding(words(text, 34, [width - 24, 44], 0xc22f2b));

	return {
		row: {
			configId: 8002,
			levelName: "老板娘的嘴",
			title: "老板娘有十句话，\n一句都别上当！",
			time: 0,
			tipType: "C",
		},
		card: { at: [0, 0], width: 740 },
		clips: [effect("coin", "8002_42"), effect("gong", "8002_43")],
		...duel(
			Level8002,
			{
				place: checkout({ only: [], wall: "#9fcfc6" }),
				things: [
					higher(thing("", rail).at(0, 440)),
					[-288, -172].map((x) => higher(thing("", hanger).at(x, 408))),
					[-288, -172].map((x, i) => higher(thing("", icon(i ? "coat" : "dress", 216)).at(x, 318))),
					higher(thing("eyes", staring).at(-288, 366)).hidden(),
					higher(tag("today", "今日 99", 150).at(-296, 310)),
					higher(tag("yesterday", "昨日 9.9", 150).at(-294, 312).turned(-6)).hidden(),
					higher(tag("label", "塑料", 100).at(-136, 310).scaled(0.8)),
					higher(tag("label that is read", "塑料", 100).at(-136, 314).scaled(1.15).turned(7)).hidden(),
					// Her helper has heard all this before.
					nearer(
						person(
							"nv2",
							"woman-red-hair",
							{ clothes: "apron", top: "green" },
							{
								idle: posing({ handL: [10, 60], handR: [34, 178], head: -2 }, { face: "shy" }),
								dengyan: sulk,
							},
						)
							.at(320, -176)
							.scaled(0.86),
						1.08,
					),
					// They look out of the boxes.
					[1, 2].map((i) =>
						thing(`more ${i}`, icon("dress", 110))
							.at(172 + i * 78, -32)
							.turned(i * 24 - 36)
							.hidden(),
					),
					thing("", icon("package", 150)).at(310, -98),
					thing("", icon("package", 120)).at(238, -120),
					nearer(
						person(
							"nv1",
							"woman-blonde-hair",
							{ clothes: "shirt", top: "white" },
							{
								idle: posing(
									{ handL: [64, 44], handR: [84, 206], lean: 13, head: -6 },
									{ face: "startled", looks: "right" },
								),
								hit: beHit,
								happy: cheer,
							},
							{ gift: { holds: icon("dress", 130), holdsIn: "left" } },
						)
							.at(-206, -332)
							.scaled(1.12),
						1.08,
					),
					nearer(
						person(
							"nv3",
							"woman-curly-hair",
							{ clothes: "frock", top: "pink" },
							{
								idle: posing(
									{ handL: [150, 130], handR: [70, 42], lean: 12, head: 4 },
									{ side: "left", face: "happy", looks: "left", thing: icon("dress", 230) },
								),
								angry: rage,
								happy: laugh,
								"gives in": turnedAway(cry()),
							},
							{
								...moods("tired"),
								measures: { holds: icon("straight-ruler", 100) },
								"empty-handed": { holds: undefined },
							},
						)
							.at(176, -250)
							.scaled(1.24),
						1.08,
					),
					talkCounter("#b98a5a", [turned(sock, 96), 250], [icon("handbag", 100), -316]),
					thing("cat", dressedCat).at(-205, -135).hidden(),
					thing("umbrella", icon("closed-umbrella", 110)).at(70, -160).turned(42).hidden(),
				],
				bubbles: ["nv1", "nv3"],
				beside: [
					...lifeBars("钱包", "老板娘"),
					news("逛街日报", "只信一句话，买走整家店！", "shopping-bags"),
				],
			},
			{
				voices: { nv1: "woman", nv3: "woman" },
				asks: "nv3",
				replies: "nv1",
				rounds: [
					{
						ask: "美女！这件是给你量身定做的！",
						replies: ["真的吗？快包起来", "您什么时候量过我？", "来三件，轮着穿"],
						right: 2,
						smile: "尺子呢",
						leaves: { wears: { nv3: "measures" } },
					},
					{
						ask: "原价九百九，今天只要九十九！",
						replies: ["省了八百多，买！", "太便宜，我给两百", "昨天才卖九块九呀"],
						right: 3,
						smile: "一夜涨十倍",
						leaves: { hides: ["today"], shows: ["yesterday"] },
					},
					{
						ask: "这可是纯羊毛的，你摸摸！",
						replies: ["标签上写着塑料呢", "咩！真的是羊", "羊真可怜，我买两件"],
						right: 1,
						smile: "羊没意见",
						leaves: { hides: ["label"], shows: ["label that is read"] },
					},
					{
						ask: "你穿上它，马上年轻十岁！",
						replies: ["来两件，年轻二十岁", "我十八，那不成八岁了", "给我奶奶来八件"],
						right: 2,
						smile: "刚上小学",
					},
					{
						ask: "最后一件了，不买就没有了！",
						replies: ["您身后那两箱是啥？", "快给我，别让人抢了", "我出双倍，留给我"],
						right: 1,
						smile: "存货真多",
						leaves: { shows: ["more 1", "more 2"] },
					},
					{
						ask: "有点大？没事，洗洗就缩水了！",
						replies: ["太好了，我天天洗", "先买下，慢慢等它缩", "洗两回就给猫穿了"],
						right: 3,
						smile: "猫挺满意",
						leaves: { shows: ["cat"] },
					},
					{
						ask: "有点小？没事，穿穿就撑大了！",
						replies: ["好，我回去多吃点", "又缩又长，它是活的？", "先让我爸穿三天"],
						right: 2,
						smile: "晚上别关灯",
						leaves: { shows: ["eyes"] },
					},
					{
						ask: "我这是赔本卖给你的呀！",
						replies: ["您真好，不用找钱了", "别哭，我再买十件", "那我不买，您别赔了"],
						right: 3,
						smile: "她一定舍不得",
						leaves: { wears: { nv3: "tired" } },
					},
					{
						ask: "买一送一！再送你一只袜子！",
						replies: ["一只？我又不是伞", "正好，我单脚跳回家", "那买两件，凑一双"],
						right: 1,
						smile: "另一只脚冷",
						leaves: { shows: ["umbrella"] },
					},
					{
						ask: "你都试半天了，好意思不买？",
						replies: ["不好意思，全包起来", "您夸半天，好意思收钱", "试过的我都要了"],
						right: 2,
						smile: "正好打平",
						leaves: { wears: { nv1: "gift" } },
					},
				],
				lines: {
					41: ["", "本台消息：买走整家店，还送了她一只袜子！"],
					44: ["nv3", "送你了！求求你，去隔壁逛逛吧！"],
				},
			},
		),
	};
});
