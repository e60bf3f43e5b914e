/*
 * Describes a scene in which an old man drops his key into the sea and has to talk his way past
 * five sea dwellers to the turtle that holds it. Reefs are stacked downward at equal distances,
 * each with one creature whose name carries the reef's number, and the rounds follow the same
 * numbers from s1 to s6. Water, sky, reefs and sea bottom share the group bg1, while the man, the
 * boat and the things he gets later stand outside it. The drawings are made first and the returned
 * object joins them with the dialogue through replyScene.
 */
import type { Picture } from "../../engine";
import { Level8024 } from "../../game/subLevelCode8/Level8024";
import { cheer, fly, hop, jump, keeping, type Motion, posing, rage, shock, swim, talk } from "../kit/figures";
import { fading } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bareWall, sea } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	line,
	markup,
	mix,
	oval,
	picture,
	recolored,
	shape,
	times,
} from "../kit/shapes";
import { boat, cloud } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { veil } from "../scene/veil";
import { words } from "../scene/words";

/**
 * Depth is counted in steps of 800, with y growing upward. Reef 3 therefore has its middle at
 * -2390, its creature at -2600 and its sign at -2696. The turtle floats lower in its reef, at
 * -4800 - 275 = -5075. The sea bottom and the bicycle have fixed heights that fit six reefs, so
 * adding or removing one means moving both. Sky, man and boat each add RISEN and must keep doing
 * so together, or the waterline comes apart; what the boat holds is placed relative to the boat
 * and needs no such addition.
 */
export default level(Level8024, () => {
	/** So much higher is the water before he dives: below it one sees who waits there. */
	const RISEN = 130;

	/** A ledge of rock: light from above still reaches its top. */
	const ledge = (outline: string) =>
		fading(
			[
				[0, "#8b9bd0"],
				[0.3, "#5b6a9c"],
				[1, "#3a4775"],
			],
			(fill) => shape(outline, fill),
		);
	/** Corals of each reef have their own colour. */
	const CORALS = ["#ff8f6b", "#ffc05e", "#c79bff"] as const;
	// Each colour of the icon is mixed with the tint rather than replaced by it, so light and dark
	// parts remain distinct. The remainder picks the tint: reef 1 has the second one on its left
	// coral, and its right coral, called with i + 1, has the third. The two corals of a reef
	// therefore never share a tint. The fallback to the own colour is there for the type, as the
	// index stays between 0 and 2.
	const coral = (i: number, size: number) =>
		recolored(markup(icon("coral", size)), (own) => mix(own, CORALS[i % 3] ?? own, 0.6));
	/** Kelp sways as high as that. */
	const kelp = (x: number, y: number, high: number) =>
		line(`M${x} ${y}q-34 -${high / 4} 0 -${high / 2}t0 -${high / 2}`, "#3f9a80", 18) +
		line(`M${x + 24} ${y}q26 -${high / 6} 0 -${high / 3}t0 -${high / 3}`, "#5fc09a", 12);
	/** Rocks on both sides, with what grows on them, and bubbles. */
	const reef = (i: number) =>
		picture(`reef ${i}`, 940, 760, () =>
			at(
				90,
				0,
				at(6, 486, coral(i, 128 + (i % 2) * 22)) +
					ledge("M-90 596Q-20 560 60 586Q150 596 146 650Q140 690 60 704Q20 750 -90 760z") +
					kelp(716, 560, 210 + (i % 3) * 50) +
					at(640, 486, coral(i + 1, 96)) +
					ledge("M850 540Q760 530 716 552Q640 566 646 606Q660 650 740 652Q800 690 850 690z") +
					times(8, (j) =>
						disc(
							150 + ((j * 211 + i * 97) % 460),
							40 + ((j * 131 + i * 59) % 640),
							8 + (j % 3) * 6,
							"#ffffff55",
						),
					),
			),
		);
	// Each ray leans to the left and widens from 90 at the top to 130 at the foot. The first
	// starts at x 40 and leaves the picture on the left; the fifth starts at 960, outside the
	// right edge, and comes in lower down, so that corner isn't left empty. The rays stand outside
	// bg1 and before the veil, so they don't move with the reefs and the veil lies over them.
	const rays = picture("rays", 900, 1700, () =>
		times(6, (i) => shape(`M${i * 230 + 40} 0h90l-260 1700h-130z`, "#ffffff26")),
	);
	// Its top edge comes to lie at y -4960, while the sixth reef reaches down to -5170, so the two
	// overlap. It is listed before the turtle's reef for that reason: the rocks then stand in
	// front of the sand instead of being buried by it. The bicycle follows after both.
	const bottom = picture(
		"sea bottom",
		900,
		900,
		() =>
			shape("M0 30Q220 -10 450 20T900 24V900H0z", "#f0d9a5") +
			times(7, (i) => disc(60 + i * 130, 90 + (i % 3) * 60, 9, "#dcc288")),
	);
	// The view of the sea is cut off straight at 972, and a row of flat ovals hides that cut. They
	// are 100 wide and 90 apart, so neighbours overlap by 10 and the row reaches from -5 to 905,
	// past both sides. Without them the sky would end in a hard line against the water below.
	const sky = picture(
		"sky above the sea",
		900,
		980,
		() =>
			cutTo(0, 0, 900, 972, markup(sea({ only: [] }))) +
			times(10, (i) => oval(45 + i * 90, 970, 50, 10, "#a5e2f4")),
	);
	/** It still shines on its way down. */
	const keyLight = drawing({ name: "light of the key", shines: null, flies: true }, 300, 300, () =>
		times(5, (i) => disc(150, 150, 146 - i * 24, "#ffe9a026")),
	);
	// The key lies in the lower part and the bubbles rise above it, which makes it look as if it
	// were going down. Each bubble is a pale disc with a darker one of 0.6 its radius on top, so
	// the first has a rim from 6.6 to 11. In the scene it shares the group sinks with the glow,
	// which is listed first and so stays behind it.
	const sinkingKey = picture(
		{ name: "sinking key", tells: true },
		220,
		250,
		() =>
			at(42, 92, markup(icon("key", 136)), 1, 0) +
			[
				[128, 66, 11],
				[104, 40, 8],
				[136, 20, 12],
				[86, 78, 6],
				[112, 4, 5],
			]
				.map(([x, y, size]) => disc(x, y, size, "#e9f9ff") + disc(x, y, size * 0.6, "#8fd3ea"))
				.join(""),
	);
	/** Below the waterline the hull itself is seen through the sea, and nothing beside it. */
	const waterline = drawing(
		"water round the hull",
		600,
		230,
		() =>
			shape(
				"M38 136Q58 126 78 136T118 136T158 136T198 136T238 136T278 136T318 136T358 136T398 136T438 136T478 136T518 136L562 138Q535 212 484 222H116Q65 212 38 136z",
				"#2f86b2",
			) +
			line(
				"M4 142Q20 130 38 136T78 136T118 136T158 136T198 136T238 136T278 136T318 136T358 136T398 136T438 136T478 136T518 136T558 136T598 142",
				"#e4f7ff",
				7,
			),
	);
	/** The sea in front of the boat: the deeper, the darker. */
	const inFront = picture(
		"sea in front",
		1200,
		600,
		() =>
			fading(
				[
					[0, "#1f79b0", 0.3],
					[0.3, "#15568f", 0.62],
					[1, "#15568f", 0],
				],
				(fill) => shape(`M0 16${"q20 -14 40 0t40 0".repeat(15)}V600H0z`, fill),
			) + line(`M0 16${"q20 -14 40 0t40 0".repeat(15)}`, "#e4f7ff", 6),
	);
	/** His eyes look out of them. */
	const goggles = overHead(
		picture(
			"goggles",
			190,
			170,
			() =>
				line("M168 118V40Q168 22 184 22", "#f2603c", 12) +
				line("M120 146Q168 160 168 112", "#f2603c", 12) +
				line("M12 104H30M160 104H178", "#3a3340", 12) +
				box(32, 72, 126, 62, "#bfe9ff77", 28) +
				line("M60 72H130Q158 72 158 103Q158 134 130 134H60Q32 134 32 103Q32 72 60 72Z", "#f2603c", 9),
		),
	);
	/** Whatever they do, they do it as high as they hover: else they would rise into their own bubbles. */
	const afloat = (doing: Motion): Motion => ({
		...doing,
		ways: undefined,
		// Asks the wrapped motion for the same time, so its rhythm stays as it was and the height
		// alone changes. It replaces the at that the spread has just copied, and so has to stand
		// after it.
		at: (time) => {
			// Called on doing, not on the new object, whose at is this very function and would
			// call itself without end.
			const moment = doing.at(time);
			// The copy leaves the wrapped motion's own result untouched. The new height comes
			// after the spread, or the old one would overwrite it. A moment without a height
			// counts as 0 and gives 90; one that is 40 up, as in a hop, gives 130, so the movement
			// is added to the hovering instead of replacing it.
			return { ...moment, up: 90 + (moment.up ?? 0) };
		},
	});
	/** Somebody who lives there, in the middle of his reef. */
	const dweller = (i: number, what: IconName, size: number, held?: Picture, y = -200) => [
		thing("", reef(i)).at(0, -800 * i + 10),
		nearer(
			animal(
				`s${i}`,
				what,
				{ size, shadow: false, hand: [-0.5, -0.27] },
				{
					idle: fly({ speed: 0.5, thing: held }),
					say: afloat(talk({ thing: held })),
					gives: fly({ speed: 0.5, thing: null }),
					right: afloat(hop({ length: 0.8, thing: held })),
					wrong: afloat(rage()),
					happy: afloat(cheer({ length: 1, thing: held })),
				},
			).at(188, -800 * i + y),
		),
	];

	/** Two buoys hold it up. Below one reef, it is read from the next. */
	const sign = (i: number, text: string) =>
		thing(
			"",
			picture(
				"sunken sign",
				340,
				140,
				() =>
					line("M50 24V70M290 24V70", "#d8c9a0", 6) +
					[50, 290].map((x) => disc(x, 26, 25, "#f2603c") + box(x - 25, 20, 50, 12, "#fff4e2", 3)).join("") +
					box(0, 60, 340, 80, "#8a5a35", 12) +
					box(8, 67, 324, 66, "#c98f58", 8),
			),
		)
			.at(10, -800 * i - 296)
			.holding(words(text, 46, [310, 62], 0x4a2c18).at(0, -30));

	// The man is listed before the boat so that the hull covers his lower half. Two things wait
	// hidden outside the group: a large bicycle named ridden, besides the small one on the sand,
	// and a key, besides the one in the turtle's hand. The turtle shows its key in idle, say,
	// right and happy, while gives passes null and leaves the hand empty. Each reply holds the
	// short choice, what the man says and what the creature answers. The speaker in by has to
	// match a creature's name, because its reef is built from the same number.
	return {
		row: {
			configId: 8024,
			levelName: "下海找钥匙",
			title: "钥匙掉进海里了！\n见什么鱼，说什么话",
			time: 0,
			tipType: "E",
			isAi: 1,
		},
		card: { at: [0, 102], width: 900, after: 1 },
		...replyScene(Level8024, {
			place: bareWall({ wall: "#4fb6d6" }),
			things: [
				thing("", rays),
				veil("deep", "#0d2a5c", 0),
				group(
					"bg1",
					thing("", sky).at(0, 378 + RISEN),
					thing("", cloud({ width: 340, height: 150 })).at(225, 510),

					dweller(1, "tropical-fish", 250),
					dweller(2, "jellyfish", 280),
					dweller(3, "blowfish", 280),
					dweller(4, "octopus", 320),
					dweller(5, "shark", 330),
					sign(1, "禁止尿尿"),
					sign(2, "鱼多路滑"),
					sign(3, "请靠右游"),
					sign(4, "先洗手再吃人"),
					sign(5, "钥匙招领处"),
					thing("", bottom).at(0, -5410),
					// Low enough that what it says leaves his face free.
					dweller(6, "turtle", 320, icon("key", 90), -275),
					thing("bicycle", icon("bicycle", 270)).at(60, -5095).turned(-12),
				),
				nearer(
					person(
						"laowang",
						"man-white-hair",
						{
							clothes: "trunks",
							bottom: "red",
							build: "fat",
							shoes: "none",
							shadow: false,
							hair: "grey",
							hat: goggles,
						},
						{
							// With one hand: the other one keeps off what the fishes say.
							idle: keeping(swim(), { handR: [84, 132] }),
							say: talk,
							panics: posing(
								{ handL: [112, 186], handR: [190, 112], lean: -20, head: 4 },
								{ face: "shocked", talks: true, watches: "down right" },
							),
							"8024_1": jump({ length: 1 }),
							dives: swim({ speed: 2 }),
							"8024_19": cheer,
							doubts: talk({ thing: icon("key", 90), face: "pondering" }),
							"8024_27": cheer({ thing: icon("key", 90) }),
							flees: shock,
						},
					)
						.at(-134, -172 + RISEN)
						.scaled(1.07),
					1.15,
				),
				thing("boat", boat({ width: 560, height: 190, sail: null }))
					.at(-130, -72 + RISEN)
					.holding(
						thing("", waterline).at(0, -20),
						thing("", inFront).at(130, -336),
						// Somebody is there before him.
						thing("", toned(icon("shark", 370), "#123563", 0.56)).at(318, -196),
						group("sinks", thing("", keyLight).at(96, -120), thing("", sinkingKey).at(96, -150)),
					),
				nearer(thing("ridden", icon("bicycle", 420)).at(-115, -102).hidden(), 1.15, -200),
				thing("key", icon("key", 90)).at(20, -180).hidden(),
			],
			voices: {
				laowang: "oldMan",
				s1: "girl",
				s2: "ghost",
				s3: "man",
				s4: "man",
				s5: "monster",
				s6: "oldMan",
			},
			replies: "laowang",
			rounds: [
				{
					by: "s1",
					ask: "我只记得七秒！你是谁？",
					replies: [
						["你最好的朋友", "我是你最好的朋友，你又忘了？", "啊！好朋友！快进来……你是谁？"],
						["来钓鱼的", "我是来钓鱼的，鱼在哪儿？", "救命啊！……我喊什么来着？"],
						["收水费的", "收水费的。一整片海，挺贵的。", "没钱！没钱！快走！"],
					],
					smile: "七秒后再说",
				},
				{
					by: "s2",
					ask: "从来没有人抱过我……你抱吗？",
					replies: [
						["来，大大抱一个", "来，大大地抱一个！", "滋——！我忘了说，我带电。"],
						["在心里抱你", "我在心里抱你，抱两下！", "呜呜……好暖，还不漏电！"],
						["你太凉了", "你太凉了，我怕感冒。", "嫌我凉？给你来点电！"],
					],
					smile: "离远一点抱",
				},
				{
					by: "s3",
					ask: "我一生气就鼓！说，我胖不胖？",
					replies: [
						["这叫有气质", "这不是胖，这叫有“气”质！", "哈哈！有道理，我气消了！"],
						["像个足球", "圆圆的，像个足球！能踢吗？", "你说什么？！噗——！"],
						["比鲸鱼瘦一点", "不胖！比鲸鱼还瘦一点。", "你拿我跟鲸鱼比？！"],
					],
					smile: "气质圆圆的",
				},
				{
					by: "s4",
					ask: "我们来掰手腕！赢了就让你过去！",
					replies: [
						["来就来，谁怕谁", "来就来，谁怕谁！", "八比一，你输了八次。"],
						["我有两只手", "我有两只手呢！", "巧了，我有八只。"],
						["认输！八个打一个", "认输！八个打一个，佩服！", "懂事！请过，别踩我的脚，有八只。"],
					],
					smile: "手不够用",
				},
				{
					by: "s5",
					ask: "好香啊……你是什么味的？",
					replies: [
						["草莓味的", "草莓味的，还加了奶油！", "甜品？我最爱甜品！"],
						["你猜", "你猜？猜对有奖！", "不用猜，我尝一口。"],
						["三天没洗脚味", "三天没洗脚的味！你闻！", "呕！快走快走，别停下！"],
					],
					smile: "保证没胃口",
				},
				{
					by: "s6",
					ask: "我等了三百年，等人猜我多大。",
					replies: [
						["三百岁！", "您等了三百年？那三百岁！", "……钥匙，我吞了。"],
						["看壳，六百岁", "看您的壳，少说六百岁！", "哼！再等三百年！"],
						["十八，不能再多", "十八！不能再多了！", "嘴真甜！钥匙拿去！"],
					],
					smile: "嘴要甜",
				},
			],
			lines: {
				1: ["laowang", "糟了！家里的钥匙掉海里了！"],
				2: ["laowang", "深呼吸……我下去找！"],
				45: ["laowang", "咕噜咕噜……我先上去喘口气！"],
				46: ["laowang", "拿到了！终于能回家了！"],
				47: ["laowang", "……等等，这是自行车的钥匙。"],
				48: ["laowang", "咦？自行车也在这儿！"],
				49: ["laowang", "骑回家去！海里不堵车！"],
			},
		}),
	};
});
