/*
 * Builds the content of a reply level in which a young man must answer well on a first date, or
 * his future son fades away. The function first makes the drawings as local constants, then
 * returns one record: the row, the card, and whatever replyScene makes of the stage and the talk.
 * Strings tie the parts together: a person called "nan", "nv", "hai" or "mei" on the stage is
 * named again in voices and lines, and two of them in asks and replies. At the start the bedroom
 * group is shown, while the restaurant and the family of four are hidden groups.
 */
import { Level8034 } from "../../game/subLevelCode8/Level8034";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	breathe,
	cheer,
	doll,
	halfOf,
	type Look,
	laugh,
	pictureOf,
	posing,
	runOff,
	shock,
	talk,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { bedroom, restaurant, street } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { unlit } from "../kit/shining";
import { effect } from "../kit/sounds";
import { windowFrame } from "../kit/things";
import { level } from "../level";
import { moods, person, replyProps } from "../scene/people";
import { listening } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The drawings below belong to one run of this function and are shared inside it: grip() marks the
 * umbrella that the man holds, and boy dresses both the vanishing legs and the body above them.
 * Renaming a thing here means renaming it wherever its string is repeated further down.
 */
export default level(Level8034, () => {
	// It needs two reveals. The whole clock is hidden where it is placed, and the red "years"
	// plate inside it is hidden by itself, so showing the clock shows only the date. The plate is
	// a child at -68, so it moves with the clock. Both texts are narrower than their plates: 330
	// in 360, and 170 in 190.
	const clock = () =>
		thing(
			"time",
			picture(
				{ name: "clock", tells: true },
				360,
				84,
				() => box(0, 0, 360, 84, "#2b2833", 18) + box(8, 8, 344, 68, "#3a3648", 12),
			),
		)
			.at(0, 492)
			.holding(
				words("6月13日 20:00", 42, [330, 60], 0xffd24a, "text"),
				// The day is the same, but not the year.
				thing(
					"years",
					picture({ name: "years ago", tells: true }, 190, 58, () => box(0, 0, 190, 58, "#d8453c", 14)),
				)
					.at(0, -68)
					.holding(words("十五年前", 36, [170, 46], 0xfff4e2))
					.hidden(),
			);
	// The drops are scattered by remainders and not by chance, so the rain looks the same each
	// time it is drawn. Drop 7 starts at x = 959 % 900 = 59 and y = 623. A start is never lower
	// than 859 and a drop falls 40, so it ends by 899, inside the height of 900.
	const downpour = picture("rain", 900, 900, () =>
		times(40, (i) => line(`M${(i * 137) % 900} ${(i * 89) % 860}l-14 40`, "#bfe3f5", 6)),
	);
	// The order of the pieces is their stacking: the legs come first so that the cloth covers
	// their tops, and the bowls come last. The bowls are 70 wide and start at 30 and 232, which
	// leaves x 100 to 232 open. A bowl moved inwards would cover the face that looks out there.
	const table2 = picture(
		"small table",
		330,
		230,
		() =>
			// Dinner for two, with a place left free for his face.
			box(112, 150, 16, 76, "#7a4a35", 4) +
			box(202, 150, 16, 76, "#7a4a35", 4) +
			shape(
				"M22 66H308L324 168Q304 190 284 172Q264 192 244 174Q224 194 204 175Q184 194 165 175Q146 194 126 175Q106 194 86 174Q66 192 46 172Q26 190 6 168z",
				"#e2583f",
			) +
			oval(165, 66, 146, 22, "#fff4e2") +
			oval(165, 62, 146, 20, "#fffaf0") +
			at(30, 4, markup(icon("steaming-bowl", 70))) +
			at(232, 4, markup(icon("steaming-bowl", 70))),
	);
	/** Wide enough for two; the hand is in its middle. */
	const umbrella = picture(
		{ name: "umbrella for two", held: grip() },
		520,
		960,
		() =>
			line("M260 60V500q0 24 -24 24", "#7a4a35", 13) +
			shape(
				"M10 190Q30 20 260 20Q490 20 510 190Q470 150 427 190Q385 150 343 190Q300 150 260 190Q218 150 177 190Q135 150 93 190Q50 150 10 190z",
				"#7a55c7",
			) +
			shape("M177 190Q180 60 260 20Q340 60 343 190Q300 150 260 190Q218 150 177 190z", "#a583e8"),
	);
	/** The moon shines through him, and his feet are already on their way. */
	const dust = picture(
		"moonlight round somebody who vanishes",
		620,
		760,
		() =>
			glow(310, 330, 300, 330, "#bfe0ff", 0.62) +
			times(34, (i) => {
				// Remainders spread the dust over x 150 to 469 and y 520 to 739, below the glow.
				// Speck 5 lands at 150 + 485 % 320 = 315 and 520 + 305 % 220 = 605.
				const [x, y] = [150 + ((i * 97) % 320), 520 + ((i * 61) % 220)];
				// The radius runs through 3, 5, 7 and 9, so even the lowest speck stays inside the
				// height of 760. Specks whose number divides by 3 are gold: speck 6 is, speck 5 is
				// pale blue.
				return disc(x, y, 3 + (i % 4) * 2, i % 3 ? "#e6f4ff" : "#ffe9a0");
			}),
	);
	/** The picture of the family, with so many children. */
	const family = (second = false) =>
		picture(
			second ? "four of them" : "fading photograph",
			330,
			260,
			() =>
				box(0, 0, 330, 260, "#b9805a", 10) +
				box(16, 16, 298, 228, "#fff4e2") +
				cutTo(
					16,
					16,
					298,
					228,
					hang(halfOf("father", doll("man", { clothes: "suit", top: "brown" })), 96, 134, 0.78) +
						hang(halfOf("mother", doll("woman", { clothes: "frock", top: "red" })), 232, 138, 0.78) +
						// Where he stands the photograph grows pale.
						faint(
							second ? 1 : 0.3,
							hang(
								halfOf("son", doll("boy", { clothes: "tshirt", top: "gold" })),
								second ? 122 : 164,
								194,
								0.56,
							),
						) +
						(second
							? hang(halfOf("daughter", doll("girl", { clothes: "frock", top: "purple" })), 206, 196, 0.56)
							: ""),
				),
		);
	/** All that is left of his parents and him. */
	const photograph = byHandle(resized(family(), 0.45), 0.46, 0.14, -6);
	// One look for two pictures that must match. The legs are cut out of a full figure by moving
	// it -106, -366 under an 88 by 84 window, while "hai" spreads the same look with legs: false.
	// Both are scaled by 2.05, so change that in both places. A new build or pose would also need
	// a new window. The state "whole" lifts the legs: false again, and "past" takes the photograph
	// out of his hand. The son in the photograph repeats the gold shirt by hand.
	const boy: Look = { clothes: "tshirt", top: "gold", bottom: "navy", build: "small", shadow: false };
	/** They are nearly gone. */
	const legs = drawing("vanishing legs", 88, 84, () =>
		cutTo(0, 0, 88, 84, at(-106, -366, markup(pictureOf("vanishing boy", doll("boy", boy))))),
	);
	/** He looks at it, and can't believe it. */
	const clutches = posing(
		{ handL: [62, 92], handR: [44, 176], lean: -3, head: 5 },
		{ face: "wailing", talks: true, watches: "left" },
	);

	/** What he promises is in his hand, well before the edge of the picture. */
	const offers = posing({ handL: [62, 92] }, { talks: true, carries: true });

	/** Between the two heads, where his hand is seen. */
	const shelters = posing({ handR: [92, 128] }, { face: "happy", carries: true });

	// The keys 2 to 9 in replyProps follow the rounds counted from one, with the empty telescope
	// round as the first: 4 is the toolbox, and the fourth round is about mending things. Adding
	// or removing a round shifts that match. The rounds don't mark which reply is right. The last
	// one hints at dragging the umbrella instead, which is the hidden "Darg" item aimed at "nv".
	// Lines are found by number, and the order they are written in means nothing, since integer
	// keys of an object are listed in rising order anyway.
	return {
		row: {
			configId: 8034,
			levelName: "爸妈的第一次约会",
			title: "约会搞砸，你就消失了！\n帮年轻的爸爸好好说话",
			time: 0,
			tipType: "E",
		},
		card: { at: [10, 60], width: 720 },
		...replyScene(Level8034, {
			place: bedroom({ time: "dusk", without: ["picture", "window", "curtain"] }),
			things: [
				group(
					"8034",
					thing("", windowFrame({ time: "dusk", width: 200, height: 330 })).at(248, 260),
					thing("", unlit(dust)).at(-20, -120),
					thing("", legs).anchor(0.5, 0).at(0, -530).scaled(2.05).faded(110),
				),
				group(
					"8034_44-bj",
					thing("", restaurant({ time: "dusk" })),
					thing("outside", street({ time: "dusk" })).hidden(),
					person(
						"nan",
						"man",
						{ clothes: "suit", top: "brown", wears: icon("rose", 70) },
						{ idle: breathe, say: offers, smiles: breathe({ face: "happy" }), shelters },
						{
							// The boy is at his other side.
							...replyProps(
								{
									2: "camera",
									3: "fork-and-knife",
									4: "toolbox",
									5: "cooking",
									6: "closed-umbrella",
									7: "magnet",
									8: "beans",
									9: "spiral-calendar",
								},
								"left",
							),
							shelter: { holds: umbrella },
						},
					)
						.at(-198, -215)
						.scaled(1.25),
					person(
						"nv",
						"woman",
						{ clothes: "frock", top: "red", pattern: "dots", hair: "black", hat: icon("ribbon", 90) },
						{
							idle: breathe,
							say: talk,
							...listening,
							smiles: laugh({ length: 1.2 }),
							loves: adore,
							leaves: runOff({ face: "angry", length: 1.1 }),
						},
						moods("angry"),
					)
						.at(205, -215)
						.scaled(1.25),
					thing("rain", downpour).at(0, 200).hidden(),
				).hidden(),
				group(
					"8034_42-bj",
					higher(thing("", family(true)).at(-150, 455).inSight(), -50),
					person(
						"mei",
						"girl",
						{ clothes: "frock", top: "purple", build: "small" },
						{ idle: laugh, say: talk },
					)
						.at(170, -215)
						.scaled(1.05),
				).hidden(),
				thing("wangyanjing", icon("telescope", 270)).at(266, -180).mirrored(),
				person(
					"hai",
					"boy",
					{ ...boy, legs: false, holds: photograph, holdsIn: "left" },
					{
						// Upright, he hides nobody's mouth.
						idle: posing({ lean: 0, head: 0 }),
						say: clutches,
						looks: cheer({ length: 0.9 }),
						shocked: shock,
					},
					{ past: { holds: undefined }, whole: { legs: undefined } },
				)
					.at(0, -495)
					.scaled(2.05),
				// He looks over it, between the two.
				thing("table", table2).at(0, -150).hidden(),
				higher(clock(), 120).hidden(),
			],
			uses: {
				wangyanjing: {},
				Darg: { look: icon("closed-umbrella", 170), at: [-118, -70], onto: "nv", hidden: true },
			},
			voices: { hai: "boy", nan: "man", nv: "woman", mei: "girl" },
			asks: "nv",
			replies: "nan",
			rounds: [
				{ replies: [], hint: "点一下窗边的望远镜" },
				{
					ask: "你就是小王？跟照片不太一样。",
					replies: [
						["照片是我哥", "照片是我哥，他比较上镜。"],
						["你也不一样", "彼此彼此，你也不太一样！"],
						["看见你，紧张的", "照片上的我，还没见到你，不紧张。"],
					],
					smile: "照片不紧张",
				},
				{
					ask: "面有了，再点个什么菜？",
					replies: [
						["点你爱吃的", "点你爱吃的，我都爱吃！"],
						["我带了馒头", "不用点，我自己带了馒头！"],
						["什么最便宜？", "服务员！什么最便宜？来两份！"],
					],
					smile: "别点最贵的",
				},
				{
					ask: "你平时喜欢干什么？",
					replies: [
						["睡觉", "睡觉。醒了，就接着睡。"],
						["数工资", "数工资，一下就数完了。"],
						["修东西，你家有吗？", "修东西！你家有什么坏了？"],
					],
					smile: "心也会修",
				},
				{
					ask: "先说好，我做饭很难吃。",
					replies: [
						["那再见", "那……再见？"],
						["我做，你来夸", "我来做，你负责夸！"],
						["我妈做得好吃", "没事，我妈做得比你好吃！"],
					],
					smile: "夸得要大声",
				},
				{
					ask: "我妈让我问，你有房子吗？",
					replies: [
						["先有把伞给你撑", "还在攒。不过有把伞，先给你撑着！"],
						["有，蜗牛那种", "有！蜗牛那种，背着就走。"],
						["能住你家吗？", "你妈家，还有空房间吗？"],
					],
					smile: "伞不用贷款",
				},
				{
					ask: "我脾气不好，爱生气。",
					replies: [
						["我比你还凶", "巧了，我比你还凶！"],
						["我脸皮厚，赶不走", "没关系，我脸皮厚，赶不走！"],
						["多大了还生气？", "多大岁数了，还生气？"],
					],
					smile: "厚得防水",
				},
				{
					ask: "以后有了孩子，叫什么好呢？",
					replies: [
						["王富贵", "王富贵！一听就有钱！"],
						["小豆", "叫小豆！我也不知道为什么。"],
						["叫我爸的名字", "叫我爸的名字，省得再想！"],
					],
				},
				{
					ask: ["时间不早了……", "你……没有别的话要说？"],
					replies: [
						["各付各的", "有！咱们各付各的！"],
						["明天还能见你吗？", "有……明天，还能见到你吗？"],
						["没了，再见", "没了呀。再见！"],
					],
					smile: "今天还没完",
				},
				{
					ask: ["呀，下雨了！", "我没带伞……"],
					replies: [
						["那跑快点", "那你跑快点！预备，跑！"],
						["多喝热水", "回去记得多喝热水！"],
						["我先走了", "我也没带，我先走了！"],
					],
					hint: "他手里的雨伞，拖给姑娘",
				},
			],
			lines: {
				46: ["hai", "爸妈的第一次约会搞砸了？要是能看看从前……"],
				39: ["hai", "我是小豆。咦？我怎么变透明了？"],
				41: ["hai", "到了！爸爸，你可得好好说话！"],
				43: ["nan", "我说过，有伞，先给你撑着！"],
				44: ["hai", "我回来啦！……等等，这个妹妹是谁？"],
				47: ["mei", "谁让爸爸的嘴那么甜！"],
				45: ["nv", "我觉得，我们不合适！"],
				48: ["nan", "她怎么走了？我说得挺好呀！"],
				1001: effect("magic", "8034_back"),
				1002: effect("pop", "8034_umbrella"),
				1003: effect("whoosh", "8034_gone"),
			},
		}),
	};
});
