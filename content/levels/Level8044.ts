/*
 * Lets the player reword a lonely-hearts notice sentence by sentence, in a talk between two men at
 * a café. Two sheets hang over them, built by one helper that gives each sentence a number, and
 * that number is the bond between the sheets and the rounds: sentence 1 belongs to the first
 * round, sentence 9 to the ninth. The second sheet starts out hidden. A tenth round offers no
 * replies and is settled with the phone lying on the counter. Whoever adds or removes a sentence
 * has to renumber the second sheet and move the rounds along with it.
 */
import { Level8044 } from "../../game/subLevelCode8/Level8044";
import { byHandle } from "../kit/byHandle";
import { cheer, comeIn, cry, laugh, nod, posing, shock, talk, turnedAway } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { cafe } from "../kit/places";
import { at, box, disc, faint, hang, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cord, counter, lamp } from "../kit/things";
import { vase } from "../kit/things/vase";
import { level } from "../level";
import { moods, person } from "../scene/people";
import { listening } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * The pictures come first, then page, which uses sheet and ring, then what the bald man wears and
 * holds. The comb has its six teeth at x 52 to 102, ten apart, under a back that is 112 wide, so
 * the left part stays free of teeth for his hand. Coordinates inside a picture grow downwards,
 * while those given to at in the scene grow upwards; keep this in mind when moving a line on a
 * sheet.
 */
export default level(Level8044, () => {
	// The pink strip at the top is made of two boxes: the first has rounded corners, and the
	// second, without rounding, squares off its lower edge at y 40 to 50. The brown box lies 6
	// lower than the paper and shows as its shadow. Hearts stand at x 36 and 504, at heights 88,
	// 148 and 208, and the pins at 22 and 518, so both sides mirror each other within the width of
	// 540. Change the width and these numbers must change too.
	const sheet = picture(
		"sheet",
		540,
		264,
		() =>
			box(0, 6, 540, 258, "#c9a27a", 12) +
			box(0, 0, 540, 256, "#fff6e0", 12) +
			box(0, 0, 540, 50, "#ff9fb4", 12) +
			box(0, 40, 540, 10, "#ff9fb4") +
			// Hearts along its edge, and a pin at each corner.
			times(2, (i) =>
				times(3, (row) => faint(0.5, hang(icon("pink-heart", 44), 36 + i * 468, 88 + row * 60))),
			) +
			[22, 518].map((x) => disc(x, 24, 13, "#c9363c") + disc(x - 4, 20, 4, "#ffffff")).join(""),
	);
	/** On it he writes what is better. */
	const pad = picture("pad of paper", 110, 170, () =>
		at(
			0,
			50,
			// It hangs round his neck.
			line("M22 12L42 -22M88 12L68 -22", "#5d4a7a", 6) +
				box(8, 6, 94, 112, "#a8683f", 8) +
				box(15, 16, 80, 95, "#fffdf5", 4) +
				box(36, 0, 38, 18, "#8d95a8", 6) +
				line("M26 40H84M26 58H84M26 76H62", "#b9c3d6", 5),
		),
	);
	/** She who runs this place believes in it. */
	const loveWall = picture(
		"heart painted on the wall",
		740,
		560,
		() =>
			shape(
				"M370 520C90 350 40 200 96 96C150 10 310 20 370 140C430 20 590 10 644 96C700 200 650 350 370 520z",
				"#f8b9bd",
			) +
			shape(
				"M370 486C120 330 78 200 124 112C172 40 312 50 370 176C428 50 568 40 616 112C662 200 620 330 370 486z",
				"#fbcdcb",
			),
	);
	// The corner radius is half the height, 21 of 42, which makes the ends fully round. The pale
	// box is set in by 4 on every side with a radius of 17, so the red border is equally thick all
	// the way round. At 500 it stays inside the sheet, which is 540 wide. Each line gets its own
	// marker from this one picture.
	const ring = picture(
		"marked line",
		500,
		42,
		() => box(0, 0, 500, 42, "#ff6f7d", 21) + box(4, 4, 492, 34, "#fff0b8", 17),
	);
	/** A sheet with a line for each question from `first` on, and a sign of what it will say. */
	const page = (
		name: string,
		title: string,
		first: number,
		lines: readonly (readonly [string, IconName])[],
	) => {
		// Shares a band 204 high, starting at 487, equally among the lines and returns the middle
		// of slot i. Five lines get 40.8 each and lie from 466.6 down to 303.4; four get 51 each,
		// from 461.5 down to 308.5. More lines therefore move closer together rather than run off
		// the sheet. With an empty list the division is never reached, as lineAt is only called
		// for a line.
		const lineAt = (i: number) => 487 - (i + 0.5) * (204 / lines.length);
		// Each line becomes three things with one number: quan for the marker, zi for the words
		// and got for the sign. With first = 6 the second sheet has quan6 to quan9, following
		// straight on from the five of the first. The marker is listed before the words so that
		// they stay readable on top of it; marker and sign both start hidden. Sheets are called
		// zi_1 and zi_2, with an underscore, which keeps them apart from the words zi1 and zi2.
		const written = group(
			name,
			[-200, 200].map((x) => thing("", cord()).at(x, 775)),
			// Only one line is marked at a time, so a tap anywhere on the sheet means it.
			taps(thing("", sheet).inSight(), Level8044, "tapLine")
				.at(0, 408)
				.holding(words(title, 38, [600, 46], 0x9a3a55).at(0, 108)),
			lines.flatMap(([text, sign], i) => [
				thing(`quan${first + i}`, ring)
					.at(0, lineAt(i))
					.hidden(),
				words(text, 36, [600, 44], 0x4a2c18, `zi${first + i}`).at(0, lineAt(i)),
				thing(`got${first + i}`, icon(sign, 44))
					.at(174, lineAt(i))
					.hidden(),
			]),
		);
		// The group is raised as a whole, so cords, sheet, markers, words and signs keep their
		// places to one another. The caller goes on to hide the second sheet through what is
		// returned here.
		return higher(written, 170);
	};

	/** So long that they have to be combed far out. */
	const threeHairs = overHead(
		picture("three long hairs", 480, 190, () =>
			line(
				"M222 28C206 -8 158 -8 146 60Q138 118 146 176M238 22C216 -28 138 -28 122 56Q112 118 120 182M254 24C226 -50 116 -50 98 54Q88 118 96 176",
				"#3a2a2a",
				6,
			),
		),
	);
	/** Its teeth go through each of the three; he has it by one end. */
	const comb = byHandle(
		picture(
			"long comb",
			116,
			70,
			() =>
				times(6, (i) => box(52 + i * 10, 20, 5, 46, "#6a3fa8", 2)) +
				box(2, 4, 112, 26, "#6a3fa8", 12) +
				box(4, 4, 108, 17, "#9a6ee0", 8),
		),
		-0.31,
		-0.25,
	);

	// A reply is a pair: the short text to choose and the sentence that is spoken for it. For the
	// first nine rounds there are three each, and their order follows the numbers on the sheets.
	// The tenth has an empty list and a hint instead, and depends on the entry for shouji in uses,
	// which must keep the name of the phone in things. The bald man's idle and say repeat the same
	// pose and differ only in talks; change them together, or he will jerk each time he opens his
	// mouth.
	return {
		row: {
			configId: 8044,
			levelName: "征婚启事",
			title: "点一点画圈的那句\n改成好听的真话，别吹牛",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8044, {
			place: cafe({ only: [], wall: "#f8ebe0" }),
			things: [
				thing("", loveWall).at(128, 66).scaled(0.94),
				thing("", counter({ width: 700, height: 220, color: "#5d9a94" })).at(0, -60),
				thing("", lamp({ style: "table", color: "#ff9a7a", height: 190 })).at(-318, 140),
				thing("", vase("rose", "#e8738a")).at(334, 110),
				page("zi_1", "关于我", 1, [
					["我没有钱", "purse"],
					["头发不多了", "light-bulb"],
					["天天睡懒觉", "sleeping-face"],
					["只会煮方便面", "steaming-bowl"],
					["长得很一般", "glasses"],
				]),
				page("zi_2", "关于她", 6, [
					["要年轻漂亮", "sparkles"],
					["要会做满汉全席", "sponge"],
					["要听我的话", "handshake"],
					["想找我？没门儿", "telephone-receiver"],
				]).hidden(),
				nearer(
					person(
						"nan2",
						"man-bald",
						{
							clothes: "shirt",
							top: "sky",
							build: "fat",
							hat: threeHairs,
						},
						{
							// Each of the three has to lie well.
							idle: posing(
								{ handL: [104, 300], handR: [62, 62], lean: -7, head: 12 },
								{ face: "content", watches: "up left", thing: comb, side: "left" },
							),
							// He is proud of what hangs up there.
							say: posing(
								{ handL: [104, 300], handR: [62, 62], lean: -7, head: 12 },
								{ face: "content", watches: "up left", thing: comb, side: "left", talks: true },
							),
							nods: nod({ length: 0.9 }),
							idle2: cry,
							// Away from her: she stands before him.
							shocked: turnedAway(shock({ length: 1.4 })),
						},
						{ ...moods("sad"), reads: { holds: icon("mobile-phone", 90) } },
					)
						.at(150, -345)
						.scaled(1.32),
					1.1,
				),
				nearer(
					person(
						"nan1",
						"man",
						{ clothes: "shirt", top: "green", holds: icon("pencil", 84), wears: pad },
						{
							idle: posing(
								{ handL: [40, 62], handR: [52, 92], lean: 7, head: 12 },
								{ face: "startled", watches: "up right" },
							),
							say: talk,
							cheers: cheer({ length: 1 }),
							laughs: laugh,
							...listening,
						},
					)
						.at(-186, -345)
						.scaled(1.04),
					1.1,
				),
				thing("shouji", icon("mobile-phone", 110)).at(-30, 100),
				nearer(
					person(
						"ma",
						"old-woman",
						{ clothes: "tunic", top: "red", pattern: "flowers", holds: icon("bouquet", 110) },
						{
							// The flowers are for whoever wrote that.
							idle: posing(
								{ handL: [14, 74], handR: [88, 100], head: 4 },
								{ face: "friendly", looks: "right", thing: icon("bouquet", 120) },
							),
							say: talk,
							comes: comeIn({ length: 1 }),
						},
					)
						.at(-52, -392)
						.scaled(1.04)
						.hidden(),
					1.02,
				),
			],
			bubbleLook: { width: 500, text: 32 },
			uses: { shouji: { hidden: true } },
			voices: { nan1: "man", nan2: "oldMan", ma: "oldWoman" },
			asks: "nan1",
			replies: "nan2",
			rounds: [
				{
					ask: "“我没有钱”？换个说法！",
					replies: [
						["我家有十座金矿", "我家有十座金矿！"],
						["穷得叮当响", "穷得叮当响，还挺好听！"],
						["从来不乱花钱", "从来不乱花钱！想花也没有。"],
					],
					smile: "钱包也没得花",
				},
				{
					ask: "“头发不多了”，这句呢？",
					replies: [
						["聪明“绝顶”", "聪明“绝顶”！哈哈！"],
						["一头金色长发", "一头金色长发，到腰！"],
						["还剩三根，都有名字", "还剩三根，大毛、二毛、三毛！"],
					],
					smile: "一语双关",
				},
				{
					ask: "“天天睡懒觉”，太老实了！",
					replies: [
						["每天四点跑步", "每天四点跑步，跑三十里！"],
						["睡眠特别好", "睡眠特别好，从来不失眠！"],
						["放炮都叫不醒", "放炮都叫不醒，试过了。"],
					],
					smile: "梦里很努力",
				},
				{
					ask: "“只会煮方便面”……改！",
					replies: [
						["五星级大厨", "五星级大厨，会雕萝卜！"],
						["三分钟做好一道菜", "三分钟，就能做好一道菜！"],
						["面也煮糊过", "其实面也煮糊过……两口锅。"],
					],
					smile: "水开就成",
				},
				{
					ask: "“长得很一般”，怎么写？",
					replies: [
						["比明星还帅", "比电影明星还帅！别见面就行。"],
						["看久了，挺顺眼", "看久了，挺顺眼！"],
						["小狗见了都摇头", "小狗见了都摇头，不是摇尾巴。"],
					],
					smile: "先看三年",
				},
				{
					ask: "“要年轻漂亮”？你先照照镜子。",
					replies: [
						["必须是选美冠军", "必须是选美冠军！"],
						["谁来，谁最漂亮", "谁肯来，谁就最漂亮！"],
						["是人就行", "是人就行……不是也能商量。"],
					],
					smile: "镜子也同意",
				},
				{
					ask: "“满汉全席”？谁做给谁吃？",
					replies: [
						["一天做三桌", "一天三桌，不许重样！"],
						["她做饭，我洗碗", "她做饭，我洗碗，锅也归我！"],
						["饿不死我就行", "别饿死我，就行。"],
					],
					smile: "碗最怕他",
				},
				{
					ask: "“要听我的话”？你确定？",
					replies: [
						["我们有话好好说", "我们……有话好好说！"],
						["叫往东，不许往西", "叫往东，不许往西！"],
						["会点头就行", "会点头就行，娃娃也可以。"],
					],
					smile: "好话不用大声",
				},
				{
					ask: "最后一句。人家想找你，怎么办？",
					replies: [
						["晚上托梦给我", "晚上托梦给我，十点以后。"],
						["请打这个电话", "请打这个电话！"],
						["让她慢慢猜", "让她慢慢猜，十一个数字而已。"],
					],
					smile: "全天有人接",
				},
				{ ask: "完美！快发出去！", replies: [], hint: "点一下手机，征婚启事就发出去了" },
			],
			lines: {
				1: ["nan2", "我想结婚，写了张征婚启事。"],
				2: ["nan1", "……你是想吓走谁？我帮你改！"],
				8: ["nan1", "好多了！下一张，你的要求。"],
				14: ["nan2", "有人回信了！说这小伙子不错！"],
				15: ["nan2", "呜……三天了，只有骗子找我。"],
				43: ["nan2", "……妈？！"],
				45: ["ma", "小伙子，几点见面？……儿子？"],
				1001: effect("brush", "8044_pen"),
				1002: effect("ding", "8044_ding"),
			},
		}),
	};
});
