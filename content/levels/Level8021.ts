/*
 * Puts together a level in which a man questions a woman about his missing birthday cake while she
 * tries not to give herself away. The list of things goes to stage, and the speech array of a
 * fresh Level8021 goes to conversation with the voices, eight rounds and three further lines; the
 * returned object merges both results. The two speakers are linked by the names "nan" and "girl",
 * which come back in the bubbles, the voices, the roles and the lines. The rest is drawing: the
 * remains of the cake, the clues that point to her and the birthday flags.
 */
import { Level8021 } from "../../game/subLevelCode8/Level8021";
import {
	adore,
	breathe,
	creature,
	eat,
	hop,
	keeping,
	land,
	nod,
	posing,
	prop,
	shiver,
	shock,
	skeleton,
	sleep,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { kitchen } from "../kit/places";
import { box, disc, line, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { conversation, largeBubbles, listening, replyButtons, talkCounter } from "../scene/replies";
import { stage } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { figure, group, thing } from "../scene/thing";
import { veil } from "../scene/veil";
import { words } from "../scene/words";

/**
 * The order of the parts matters in these drawings, since each is painted over the ones before it.
 * In the crumbs the plate comes first, then the sponge with its layer of cream, the icing and the
 * candle; in the lens the dark rim of radius 102 is covered by a disc of 88, which leaves a ring
 * of 14. In the trail each blob is drawn twice, the darker copy 3 lower as its shade. The 8 added
 * to x keeps the first blob inside the picture: it spans 3 to 33, where without it the left end
 * would be at -5.
 */
export default level(Level8021, () => {
	/** What is left of the cake. */
	const crumbs = picture(
		"crumbs",
		330,
		210,
		() =>
			oval(165, 178, 164, 30, "#b9c6d4") +
			oval(165, 171, 158, 27, "#ffffff") +
			oval(165, 171, 126, 19, "#e6edf3") +
			// A last piece, with the marks of teeth where the others were.
			shape("M70 96V164Q120 182 172 172Q164 158 176 148Q164 136 178 124Q168 110 184 98z", "#f7c56a") +
			shape("M70 122V138Q120 154 169 142Q166 134 172 128Q120 138 70 122z", "#fff6ec") +
			shape(
				"M66 92Q96 66 150 72Q196 76 186 100Q176 112 178 120Q164 128 160 116Q152 108 146 120Q140 136 128 122Q120 108 112 118Q104 130 94 116Q74 116 66 92z",
				"#f58fa8",
			) +
			disc(96, 80, 15, "#e2343f") +
			box(136, 26, 11, 56, "#6cc4f5", 4) +
			line("M136 44l11 -8M136 62l11 -8", "#ffffff", 4) +
			shape("M141 0Q153 14 141 24Q130 14 141 0z", "#ffb03b") +
			disc(214, 168, 9, "#f7c56a") +
			disc(236, 176, 6, "#f58fa8") +
			disc(252, 164, 7, "#f7c56a") +
			disc(200, 180, 5, "#f7c56a"),
	);

	/** What he sees through his glass: a large mouth, and cream round it. */
	const lens = picture(
		"lens",
		250,
		300,
		() =>
			line("M160 176L216 272", "#7a4a30", 26) +
			disc(108, 108, 102, "#4a3a5c") +
			disc(108, 108, 88, "#ffd6b0") +
			shape("M58 112Q108 100 158 112Q148 160 108 160Q68 160 58 112z", "#a8352c") +
			oval(108, 148, 26, 12, "#f28b74") +
			disc(152, 84, 22, "#ffffff") +
			disc(170, 110, 16, "#ffffff") +
			disc(60, 86, 15, "#ffffff") +
			disc(126, 176, 13, "#ffffff") +
			line("M44 84Q58 50 92 40", "#fffaf0", 9),
	);
	// The sheet is blank here because its writing is added where the note is placed. The words get
	// 150 by 60 of its 180 by 84, which leaves 15 at each side and 12 above and below, so a
	// smaller sheet needs a smaller room for them. The seventh round quotes the same words in the
	// man's question, and the two texts have to stay alike.
	const note = picture({ name: "note", flat: true }, 180, 84, () => box(0, 0, 180, 84, "#fffdf5", 8));
	/** What gives her away: cream at her mouth, and a fork in her hand. */
	const cream = overHead(
		picture(
			"cream",
			120,
			160,
			() => disc(92, 134, 9, "#ffffff") + disc(102, 126, 6, "#ffffff") + disc(86, 146, 5, "#ffffff"),
		),
	);
	/** The hand holds it in the middle of the picture: by the end of its handle. */
	const fork = picture("fork", 40, 210, () =>
		line("M20 48V120M6 6V34Q6 48 20 48Q34 48 34 34V6M20 6V46", "#7d8797", 7),
	);

	/** It is his birthday, and the cake was his. */
	const flags = [...`生日快乐`].map((one, i) =>
		thing(
			"",
			picture(`flag ${i}`, 108, 118, () =>
				shape("M4 4H104L90 114L54 88L18 114z", ["#f0676b", "#f5b83d", "#4fb38a", "#5a9be0"][i] ?? ""),
			),
		)
			.at(i * 166 - 249, i % 3 ? -20 : -10)
			.turned([-5, -2, 2, 5][i] ?? 0)
			.holding(words(one, 58, [90, 80], 0xffffff).at(0, 10)),
	);
	// The flags are held by the string, so they move with it. Their places, i * 166 - 249, are
	// -249, -83, 83 and 249, even about the middle for exactly four characters. The string sags
	// about 38 at the outer two and 49 at the inner two, and so i % 3 hangs the inner ones 10
	// lower: it is 0 for 0 and 3, but not for 1 and 2. A fifth character would break the balance
	// and find no colour and no turn in the lists, getting an empty fill and 0.
	const bunting = higher(
		thing(
			"",
			picture("string of flags", 1000, 96, () => line("M0 0Q500 100 1000 0", "#fff6e4", 7)),
		)
			.at(0, 506)
			.holding(flags),
		130,
	);

	/** It leads straight to her. */
	const trail = picture("trail of cream", 260, 60, () =>
		[
			[10, 30, 15],
			[62, 40, 11],
			[110, 26, 17],
			[166, 38, 12],
			[216, 28, 18],
		]
			.map(
				([x = 0, y = 0, size = 0]) =>
					oval(x + 8, y + 3, size, size * 0.5, "#d9cfc0") + oval(x + 8, y, size, size * 0.5, "#ffffff"),
			)
			.join(""),
	);

	// The order of the spreads decides which value stays when two parts give the same key: clips
	// written here replaces clips from stage, and whatever conversation returns replaces both.
	// Level8021 is also created here, without arguments, just to read jsonArr, so its constructor
	// has to work that way. All eight rounds have three replies, a short text and a longer one,
	// and no field tells which is right; keep their order when editing the wording. The dog, the
	// note, the lens, the eating dog and the night with its clock all start hidden.
	return {
		row: {
			configId: 8021,
			levelName: "谁动了蛋糕",
			title: "蛋糕是她吃的，别说漏嘴",
			time: 0,
			tipType: "E",
		},
		...stage({
			place: kitchen({ time: "dusk", wall: "#cfe0ee", without: ["cupboards", "hood"] }),
			things: [
				bunting,
				nearer(
					person(
						"nan",
						"man-detective",
						{ clothes: "shirt", top: "sky" },
						{
							idle: posing(
								{ handL: [72, 60], handR: [124, 66], lean: -3, head: -4 },
								{ face: "cross", watches: "down right", talks: true },
							),
							idle2: posing(
								{ handL: [72, 60], handR: [124, 62], lean: -3, head: -4 },
								{ face: "sly", watches: "right" },
							),
							loves: adore,
							sleep,
							...listening,
							// He doesn't lean in behind her hair.
							right: keeping(nod({ length: 1.2 }), { lean: 3, sway: 0 }),
						},
					)
						.at(-190, -215)
						.scaled(1.2),
					1.14,
				),
				nearer(
					person(
						"girl",
						"woman",
						{ clothes: "tunic", top: "pink", young: true, hat: cream, holds: fork },
						{
							idle1: breathe,
							idle2: talk,
							brushes: talk({ thing: icon("toothbrush", 100), length: 2.4 }),
							// She has it in her hand already.
							combs: talk({ length: 2.4 }),
							loves: adore({ length: 2.4 }),
							feasts: talk({ thing: icon("shortcake", 110), face: "happy", side: "left" }),
							winks: breathe({ face: "winking" }),
							caught: shiver,
						},
					)
						.at(204, -215)
						.scaled(1.2),
					1.14,
				),
				animal("dog", "dog-face", { size: 130, shadow: false }, { idle: hop({ speed: 0.7 }) })
					.at(222, -200)
					.hidden(),
				talkCounter("#c98752", [crumbs, -10]),
				thing("", trail).at(160, -178),
				thing("note", note)
					.at(-225, -150)
					.turned(4)
					.holding(words("真好吃！", 40, [150, 60], 0xe2342d))
					.hidden(),
				nearer(
					figure("8021_42", skeleton("8021_42", prop(lens), { idle: land }))
						.at(202, -104)
						.scaled(0.72)
						.hidden(),
					1.14,
					-215,
				),
				figure(
					"8021_43",
					skeleton("8021_43", creature("dog", { size: 200 }), {
						animation: eat(),
						wronged: shock(),
					}),
				)
					.at(40, -192)
					.hidden(),
				group(
					"12",
					veil("", "#141b4d", 184),
					thing("", icon("twelve-oclock", 170)).at(0, 400).inSight(),
				).hidden(),
			],
			bubbles: ["nan", "girl"],
			bubbleLook: largeBubbles,
			beside: [replyButtons(Level8021)],
		}),
		clips: [effect("eat", "8021_45")],
		...conversation(new Level8021().jsonArr, {
			voices: { nan: "man", girl: "woman" },
			asks: "nan",
			replies: "girl",
			rounds: [
				{
					ask: "冰箱里的东西，怎么少了一样？",
					replies: [
						["草莓蛋糕？没见过", "草莓蛋糕？没见过！……啊。"],
						["少了什么呀？", "少了什么呀？我帮你找！"],
						["不是我吃的！", "不是我吃的！……你说的是吃的吧？"],
					],
					smile: "眼睛别眨",
				},
				{
					ask: "我的生日蛋糕！昨天半夜，你在哪儿？",
					replies: [
						["在床上睡觉", "在床上睡觉，还梦见你过生日呢！"],
						["在冰箱前散步", "在冰箱前……散步！"],
						["在陪蛋糕", "在陪蛋糕，我怕它一个人孤单……"],
					],
					smile: "梦里也在床上",
				},
				{
					ask: "那你嘴边白白的，是什么？",
					replies: [
						["奶油牌面霜", "奶油牌面霜！草莓味的，特别好吃！"],
						["我再尝尝", "我再尝尝……嗯，是奶油！"],
						["牙膏", "牙膏呀！我一天刷八次牙。"],
					],
					smile: "奶油味的",
				},
				{
					ask: "刷牙……为什么要拿叉子？",
					replies: [
						["这是梳子", "这是梳子！今年流行三个齿的。"],
						["不用，我用手抓", "用什么叉子，我是用手抓的！"],
						["从蛋糕上拔的", "它插在蛋糕上，我顺手就拔了……"],
					],
					smile: "齿少了点",
				},
				{
					ask: "小狗为什么老舔你的袖子？",
					replies: [
						["它爱我", "因为它爱我！你也可以学学它。"],
						["袖子上有果酱", "袖子上有果酱，擦不干净嘛！"],
						["它没分到", "昨晚没分给它，它记仇了！"],
					],
					smile: "袖子真甜",
				},
				{
					ask: "体重秤说，你一夜重了两斤？",
					replies: [
						["跟蛋糕一样重", "跟蛋糕一样重，真巧啊！"],
						["都怪蜡烛", "都怪蜡烛，太难消化了！"],
						["秤坏了", "秤坏了！它还说小狗有三百斤呢。"],
					],
					smile: "秤很委屈",
				},
				{
					ask: "蛋糕盒里有张纸条：“真好吃！”",
					replies: [
						["我用左手写的", "我用左手写的，你也认得出来？"],
						["这字真丑", "这字真丑！小偷一定没上过学。"],
						["背面还有呢", "背面还有呢：“明天再来一个！”"],
					],
					smile: "笔都没擦",
				},
				{
					ask: "好吧，那我去看监控！",
					replies: [
						["别看！我没梳头", "别看！我昨晚没梳头！"],
						["咱家没有监控", "去吧！咱家哪儿来的监控？"],
						["先删掉三点的", "等等，我先把半夜三点的删掉！"],
					],
					smile: "幸好没装",
				},
			],
			lines: {
				33: ["nan", "说漏嘴了吧！蛋糕是你吃的！"],
				34: ["girl", "他睡了……冰箱里还有最后一块！"],
				35: ["nan", "原来是狗！亲爱的，我错怪你了！"],
			},
		}),
	};
});
