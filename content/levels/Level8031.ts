/*
 * Sets up a talk in which an old woman asks her husband about their life while a living rubber
 * tries to talk him out of remembering. `mapScene` supplies what is seen and `conversation` what
 * is said; both results are spread into one object. They meet in the names of the speech bubbles,
 * which the questions, voices and lines use as speakers, while the figures themselves have other
 * names. Eight photographs on a line match the eight rounds in order. The last round gives a hint
 * instead of a smile: the slice of melon has to be dragged to the old man.
 */
import { Level8031 } from "../../game/subLevelCode8/Level8031";
import { adore, cheer, cry, eat, laugh, posing, runOff, shakeHead, talk, think } from "../kit/figures";
import { littleArm } from "../kit/figures/littleLimbs";
import { type IconName, icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { level } from "../level";
import { animal, person, uneasy } from "../scene/people";
import { choosePanel, conversation } from "../scene/replies";
import { bubble, mapScene } from "../scene/stage";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { BELOW_BAR, tugBar } from "../scene/tugBar";

/**
 * `MEMORIES` and `rounds` are tied by position alone: the money bag belongs to the first question,
 * the house with a garden to the last. Whoever moves, adds or removes a round must do the same
 * with its picture, or a photograph will show the wrong memory.
 */
export default level(Level8031, () => {
	// Painted from back to front: the darker side first, 10 to the right and 4 down, then the
	// face, then the cardboard sleeve over the lower half. The pupils sit 6 left of the middle of
	// the eyes, so it looks towards the couple, who stand to its left. The figure at work reuses
	// this markup, moved by -81 and -198, so that the middle of its foot is the point about which
	// it tilts. Of its two arms, one is drawn before the body and is partly behind it, the other
	// after it and in front.
	const rubber = picture(
		"rubber",
		170,
		200,
		() =>
			// It has a side, a worn corner, and a sleeve of cardboard.
			box(10, 4, 160, 196, "#d96f88", 30) +
			box(0, 0, 162, 196, "#ff9fb4", 30) +
			shape("M118 0H132Q162 2 162 30V44Q150 18 118 0z", "#ffc9d4") +
			faint(0.5, line("M16 20q8 -10 22 -12M14 34q4 -6 10 -10", "#8a7f94", 6)) +
			shape("M0 96H170V170Q170 200 140 200H30Q0 200 0 170z", "#3f6fc9") +
			shape("M0 92H162V166Q162 196 132 196H30Q0 196 0 166z", "#5b8fe8") +
			box(0, 88, 166, 14, "#ffffff") +
			box(0, 108, 162, 8, "#ffd34e") +
			line("M34 146H128M48 164H114", "#cfe0ff", 8) +
			[54, 116].map((x) => oval(x, 46, 17, 20, "#ffffff") + disc(x - 6, 49, 9, "#3d2417")).join("") +
			line("M34 20L68 30M136 20L102 30", "#a8405c", 8) +
			shape("M64 74Q85 98 106 74z", "#7a1f35"),
	);

	/** It leans over, and rubs. */
	const rubbing = picture("rubber at work", 330, 236, () =>
		at(
			165,
			236,
			[
				littleArm(
					[
						[70, -96],
						[112, -60],
						[76, -30],
					],
					{ color: "#d96f88", thick: 13 },
				),
				at(-81, -198, markup(rubber)),
				littleArm(
					[
						[-72, -108],
						[-112, -104],
						[-128, -172],
					],
					{ color: "#ff9fb4", thick: 14 },
				),
			].join(""),
			1,
			-5,
		),
	);
	// The same drawing made small for the bar. The size follows from the scale: 170 × 0.42 is
	// about 71 and 200 × 0.42 is 84, so 72 by 84 just holds it. If the rubber grows, these numbers
	// have to follow.
	const sign = picture({ name: "rubber sign", tells: true }, 72, 84, () => at(0, 0, markup(rubber), 0.42));

	/** What he remembers, in the order of the questions. */
	const MEMORIES: readonly IconName[] = [
		"money-bag",
		"watermelon",
		"wedding",
		"baby",
		"cooking",
		"foot",
		"man-running-facing-right",
		"house-with-garden",
	];
	/** A photograph on the line; rubbed out, it shows nothing but a trace. */
	const photo = (what: IconName, isRubbedOut = false) =>
		unlit(
			picture(
				{ name: `photograph of ${what} ${isRubbedOut}`, tells: true },
				84,
				104,
				() =>
					box(0, 8, 84, 96, "#ffffff", 6) +
					box(8, 16, 68, 66, isRubbedOut ? "#e4e8ee" : "#ffe9b8") +
					(isRubbedOut
						? faint(0.34, hang(icon(what, 58), 42, 49)) + line("M18 60L40 30M44 68L66 38", "#f4f6f9", 9)
						: hang(icon(what, 58), 42, 49)) +
					box(36, 0, 12, 22, "#c98752", 4),
			),
		);
	// Every memory puts two things in the same spot: the rubbed-out trace, which stays visible,
	// and over it the full photograph, which starts hidden. Showing `photo3` covers its trace, and
	// hiding it again brings the trace back, so the trace needs no name and no switching. This
	// works because both have the same size and the trace is listed first. The numbers start at 1
	// though the index starts at 0. The line comes before them all, so the pegs lie over it.
	const photos = group(
		"photos",
		thing(
			"",
			picture("line", 800, 30, () => line("M0 6Q400 40 800 6", "#8a5a35", 5)),
		).at(0, 52),
		MEMORIES.flatMap((what, i) => {
			// The 3.5 is the middle of the indexes 0 to 7, so the row is centred: the first
			// photograph is at -315 and the last at 315. A step of 90 leaves 6 between pictures 84
			// wide. The height falls towards the middle to follow the sagging line: 6 at both
			// ends, -6 for the two in the centre. With another number of memories, 3.5 must become
			// half of one less than that number.
			const [x, y] = [(i - 3.5) * 90, -8 + Math.abs(i - 3.5) * 4];
			return [
				thing("", photo(what, true)).at(x, y),
				thing(`photo${i + 1}`, photo(what))
					.at(x, y)
					.hidden(),
			];
		}),
	);

	/** A slice of melon, under his nose. */
	const OFFERING = { handL: [72, 42], handR: [112, 128], lean: -3, head: -3 } as const;
	// Her resting and talking poses share the same limbs, so her arm stays still under the melon
	// when she begins to speak. The melon is a separate thing, `cyb`, and not part of her figure;
	// a change to these hands or to his means placing it anew.
	const OFFERS = posing(OFFERING, { looks: "right" });
	/** His hand is on it already, also while he speaks. */
	const TAKING = { handL: [104, 84], handR: [70, 26], lean: 5, head: 4 } as const;

	return {
		row: {
			configId: 8031,
			levelName: "阿斯海默",
			title: "橡皮怪在擦爷爷的记忆！\n答错一句，就全没了",
			time: 0,
			tipType: "E",
		},
		scene: mapScene({
			place: villageRoad({ time: "dusk", lowSky: BELOW_BAR, without: ["houses"], seed: 4 }),
			things: [
				tugBar(sign, { right: icon("red-heart", 74), growsFromRight: true }),
				higher(photos.at(0, 395), 120),
				uneasy(
					person(
						"nai",
						"old-woman",
						{ clothes: "tunic", top: "purple", pattern: "flowers" },
						{
							idle: OFFERS,
							talk: posing(OFFERING, { looks: "right", talks: true }),
							happy: adore,
							glad: laugh({ length: 1.6 }),
							sad: cry({ length: 1.6 }),
						},
					),
				)
					.at(-252, -215)
					.scaled(1.08),
				person(
					"nan",
					"old-man",
					{ clothes: "shirt", top: "teal" },
					{
						// He has eyes for nothing but the melon.
						idle: posing(TAKING, { watches: "left", carries: true }),
						talk: posing(TAKING, { watches: "left", carries: true, talks: true }),
						eats: eat({ length: 2.4, thing: icon("watermelon", 90) }),
						puzzled: think,
					},
				)
					.at(-4, -215)
					.scaled(1.08),
				animal(
					"ca",
					rubbing,
					{ legs: "#3a3340" },
					{
						idle: posing({ lean: 4 }),
						talk,
						gloats: cheer({ length: 2 }),
						winces: shakeHead({ length: 1.2 }),
						flees: runOff({ length: 1.4 }),
					},
				)
					.at(238, -215)
					.scaled(1.4),
				thing("cyb", icon("watermelon", 104)).at(-150, 14),
			],
			bubbles: [
				"nai",
				bubble("nainai", -240, 250, { width: 350 }),
				bubble("yeye", -30, 250, { width: 400 }),
				bubble("xiangpi", 225, 235, { width: 336 }),
			],
			beside: [choosePanel(Level8031)],
		}),
		...conversation(new Level8031().ansArr, {
			voices: { nainai: "oldWoman", nai: "oldWoman", yeye: "oldMan", xiangpi: "monster" },
			replies: "yeye",
			rounds: [
				{
					ask: [
						["nainai", "老头子，我是谁呀？"],
						["xiangpi", "别想啦，多累呀！"],
					],
					replies: [
						["楼下卖葱的", "楼下卖葱的？给我来两根。"],
						["管我钱的人", "管了我五十年钱的人！"],
						["是我妈吧", "妈！我饿了！"],
					],
					smile: "一分没少",
				},
				{
					ask: [
						["nainai", "咱俩是在哪儿认识的？"],
						["xiangpi", "这个我早擦干净了！"],
					],
					replies: [
						["在你家瓜地里", "你家瓜地里！我正偷瓜呢！"],
						["在派出所", "派出所？我犯什么事了？"],
						["刚刚认识的", "刚刚呀。你好你好！"],
					],
					smile: "瓜熟人也熟",
				},
				{
					ask: [
						["nainai", "我抓住你，你说了啥？"],
						["xiangpi", "你说了“再见”！"],
					],
					replies: [
						["我说再见", "我说：再见，不送！"],
						["我说要下雨了", "我说：要下雨了，收衣服！"],
						["瓜赔你，人也赔你", "瓜赔给你，人也赔给你！"],
					],
					smile: "赔得很值",
				},
				{
					ask: [
						["nainai", "咱孙女的小名叫什么？"],
						["xiangpi", "叫橡皮！快说叫橡皮！"],
					],
					replies: [
						["叫橡皮", "橡皮！真是个好名字！"],
						["小西瓜", "小西瓜！我给起的！"],
						["她叫你奶奶", "她？她叫你奶奶呀。"],
					],
					smile: "又圆又甜",
				},
				{
					ask: [
						["nainai", "这辈子，你最怕的是什么？"],
						["xiangpi", "怕费脑子！"],
					],
					replies: [
						["怕老虎", "怕老虎！……咦，你属什么？"],
						["怕你不做饭", "怕你一生气，不给我做饭！"],
						["怕橡皮", "怕他！别擦我！"],
					],
					smile: "这句最真",
				},
				{
					ask: [
						["nainai", "每天晚上，你都帮我干什么？"],
						["xiangpi", "打呼噜呗！"],
					],
					replies: [
						["打呼噜", "打呼噜！左右声道的！"],
						["抢你的被子", "抢被子！你抢不过我！"],
						["打洗脚水", "打洗脚水！不烫也不凉！"],
					],
					smile: "水温正好",
				},
				{
					ask: [
						["nainai", "那下辈子，你还娶我吗？"],
						["xiangpi", "别答应！先看看别家！"],
					],
					replies: [
						["先看看别家的", "我先看看别家的……瓜。"],
						["下辈子是几点？", "下辈子是几点？我先睡会儿。"],
						["还去偷你家瓜", "娶！我还去偷你家的瓜！"],
					],
					smile: "先练练跑步",
				},
				{
					ask: [
						["nainai", "瓜切好了。回家的路还记得吗？"],
						["xiangpi", "他说啥，我擦啥！"],
					],
					replies: [
						["往左？往右？", "往左？往右？往上？"],
						["不走了，住树上", "不走了，今晚住树上！"],
						["坐火箭回去", "坐火箭，两站就到！"],
					],
					hint: "奶奶手里的西瓜，拖给老头子尝一口",
				},
			],
			lines: {
				41: ["yeye", "这么甜！是你家地里的瓜！"],
				42: ["nainai", "想起来啦？走，回家！"],
				44: ["yeye", "等等，我的私房钱藏哪儿了？"],
				45: ["nai", "这个，不用想起来。"],
				43: ["xiangpi", "全擦干净了！……咦，我是来干嘛的？"],
				47: ["xiangpi", "早告诉你了：说啥，擦啥！"],
				46: ["xiangpi", "别给我！橡皮一沾汁就花了！"],
			},
		}),
	};
});
