/*
 * Stages a street scene in which an old woman lies on the ground making ten false complaints, and
 * a girl has three replies to choose from for each. Pictures and poses are built first, then
 * placed as things and persons, and duel() ties them to the rounds. Most of the props pass from
 * round to round: one right reply shows an object, the next round's right reply speaks of it, and
 * then it is hidden. The order of the rounds therefore matters as much as the names that link them
 * to the scene.
 */
import { Level8009 } from "../../game/subLevelCode8/Level8009";
import { breathe, cheer, doll, halfOf, jump, laugh, posing, shiver, talk } from "../kit/figures";
import { aslant } from "../kit/gradients";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { street } from "../kit/places";
import { at, box, cutTo, disc, drawing, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cloud, signboard } from "../kit/things";
import { level } from "../level";
import { duel, hearts } from "../scene/duel";
import { person, uneasy } from "../scene/people";
import { largeBubbles } from "../scene/replies";
import { bubble } from "../scene/stage";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The old woman exists as two persons, role1 lying down and up on her feet, in the same red
 * jacket. Each needs its own entry in voices and bubbles, and up starts hidden. The eggs are
 * likewise drawn once and used twice, beside the sign and in the hands of up, so that it is
 * plainly the same basket.
 */
export default level(Level8009, () => {
	// Both lightning strikes use this picture. Its point is at x 50, which is 50 left of the
	// middle, so the thing stands to the right of its target: for role2, -205 - 50 = -255, and she
	// is at -256. Moving either person means moving her bolt as well.
	const bolt = picture(
		"bolt",
		200,
		440,
		() =>
			shape("M120 0L30 220H92L50 440L180 180H112L160 0z", "#ffd23f") +
			shape("M122 20L60 200H112L80 360L150 196H96L140 20z", "#fff6c9"),
	);
	/** Dark below, where the thunder is; the sun still shines on its top. */
	const storm = picture("storm", 560, 260, () =>
		[
			hang(cloud({ width: 520, height: 220, color: "#b9bed0" }), 272, 108),
			hang(cloud({ width: 500, height: 200, color: "#878da6" }), 282, 126),
			hang(cloud({ width: 440, height: 150, color: "#5c6280" }), 290, 160),
			line("M170 206L152 240M250 214L232 250M340 214L322 250M420 204L402 238", "#8fb4dc", 6),
		].join(""),
	);
	/** On a bracket at the lamp post: it sees who has fallen, and who hasn't. */
	const camera = picture(
		"camera above the street",
		150,
		96,
		() =>
			box(0, 8, 18, 56, "#5f6b7c", 5) +
			line("M12 46H44L62 34", "#5f6b7c", 11) +
			at(
				74,
				40,
				box(-46, -24, 96, 44, "#f4f7fb", 10) +
					box(-54, -32, 104, 12, "#c3cfdb", 6) +
					box(38, -22, 22, 40, "#2f3a4a", 8) +
					disc(50, -2, 12, "#6fc3f2") +
					disc(46, -6, 4, "#ffffff") +
					disc(-30, 4, 6, "#f0464d"),
				1,
				24,
			),
	);
	// The street is built without its own lamp, and this post comes with the camera in one hidden
	// group. The camera is 150 wide at scale 1.2, so its wall plate begins at -100 - 90 = -190,
	// within the post's -193 to -179. If one of them is moved alone, the bracket hangs in the air.
	const lampPost = picture(
		"lamp post with a bracket",
		70,
		640,
		() =>
			box(28, 40, 14, 600, "#5f6b7c", 4) +
			shape("M14 44L20 10H50L56 44z", "#ffe9a8") +
			shape("M10 12L35 0L60 12z", "#5f6b7c") +
			box(12, 42, 46, 8, "#5f6b7c", 3),
	);
	/** It comes from the window. */
	const cry = picture(
		"cry from the window",
		166,
		70,
		() => shape("M30 34L0 68L54 54z", "#ffffff") + box(18, 2, 146, 56, "#ffffff", 28),
	);
	/** All that she gets for lying there. */
	const fiver = picture(
		"five yuan",
		120,
		62,
		() => box(0, 0, 120, 62, "#7c5fa8", 6) + box(5, 5, 110, 52, "#cdb8ea", 4) + disc(30, 31, 16, "#a98fd0"),
	);
	/** What is given away on the corner. */
	const eggs = picture(
		{ name: "basket of eggs", held: hung(0.36) },
		130,
		130,
		() =>
			line("M16 74Q18 8 65 8Q112 8 114 74", "#a8743f", 9) +
			[30, 65, 100].map((x) => oval(x, 68, 18, 23, "#fffaf0")).join("") +
			[47, 83].map((x) => oval(x, 62, 18, 23, "#ffffff")).join("") +
			shape("M6 74H124L108 126H22z", "#d99a5b") +
			line("M12 90H118M17 107H113", "#b5763f", 5),
	);
	/** Her son calls from his window. */
	const son = halfOf(
		"calling son",
		doll("man-curly-hair", { clothes: "tshirt", top: "green", face: "shocked" }),
		14,
	);
	// The order makes the depth: frame, dark opening, son, shutters, sill. The son is cut to the
	// same 108 by 138 rectangle as the opening, so the two sets of numbers must stay equal or he
	// would spill over the frame. Six slats per shutter run from y 26 to 131 and are joined into
	// one path.
	const openWindow = picture(
		"open window",
		240,
		170,
		() =>
			box(56, 0, 128, 156, "#ffffff", 4) +
			box(66, 10, 108, 138, "#6d5a66") +
			cutTo(66, 10, 108, 138, hang(son, 54, 81, 0.46)) +
			// Its shutters stand open.
			[4, 186]
				.map(
					(x) =>
						box(x, 4, 50, 148, "#4f8f86", 4) +
						line(
							times(6, (i) => `M${x + 9} ${26 + i * 21}h32`),
							"#3c746d",
							6,
						),
				)
				.join("") +
			box(44, 150, 152, 16, "#f3ead9", 4),
	);
	/** It juts out over the shops. */
	const attic = picture(
		"attic",
		290,
		230,
		() =>
			box(16, 40, 258, 170, "#f3cfa0") +
			shape("M0 52L60 0H230L290 52z", "#c9603f") +
			shape("M28 210H262L232 230H58z", "#d9a877") +
			box(4, 200, 282, 14, "#c9603f", 4),
	);
	/** Nobody who is hurt lies like this: her head on her hand, one leg over the other. */
	const AT_EASE = { handL: [116, 176], handR: [62, 26], lean: -8, head: -60, legR: 4, legL: 2 } as const;
	// The resting, talking and struck poses all start from AT_EASE, so she never shifts on the
	// ground; only her face and gaze differ between them.
	const LOUNGING = posing(AT_EASE, { face: "sly", watches: "up left" });
	// The legs are not part of this pose. The person is made with legs: false and holds curledLegs
	// as a separate thing, which the soot colours of her hei look don't cover. That is why a
	// second, tinted copy waits hidden at the same 152, 98: whoever blackens her has to swap the
	// legs too.
	const LOUNGING_TALK = posing(AT_EASE, { face: "wailing", talks: true });
	/** One knee is up, as on a sofa; the other leg lies on the ground. */
	const curledLegs = drawing(
		"curled legs",
		220,
		240,
		() =>
			// Where she touches the ground it is dark.
			oval(110, 190, 108, 10, "#2a202c55") +
			shape("M50 116Q110 130 176 152L170 188Q110 190 50 186z", "#26243a") +
			aslant(
				[
					[0, "#5d597c"],
					[0.5, "#423f5c"],
					[1, "#2d2a42"],
				],
				(fill) =>
					shape(
						"M34 78C70 58 92 20 116 8Q146 -4 154 30L170 148Q150 160 128 154L116 84Q108 116 98 140Q84 184 46 188Q20 184 14 160Q10 110 34 78z",
						fill,
					),
			) +
			line("M36 80Q16 112 20 160Q24 178 46 184", "#1f1c30", 7) +
			line("M118 40Q116 60 116 84M106 34Q96 40 90 50M140 60L150 126", "#2d2a42", 4) +
			line("M64 72Q88 56 104 30", "#7d799c", 5) +
			shape("M132 153Q150 159 167 150L170 168H134z", "#f2c3a0") +
			shape("M130 164H172Q198 170 202 184Q202 191 194 191H130z", "#2b2430") +
			line("M134 189H196", "#6b5a66", 5),
	);
	/** What the lightning leaves. */
	const soot = { skin: "grey", top: "black", bottom: "black" } as const;

	// All ten rounds have a right reply, counted from 1. The cockroach is shown by round one and
	// hidden by round two; the dumpling, son, banknote and free eggs are handed on in the same
	// way. The camera comes in round eight, is spoken of in round nine and is not hidden again. If
	// a round is moved, its shows and hides must move so that the object is in sight when the
	// reply mentions it. The group millions stacks three bags at x 160, 240 and 320 with a fourth
	// 75 higher over the middle one.
	return {
		row: {
			configId: 8009,
			levelName: "无赖婆婆",
			title: "婆婆躺下就不起来！\n谁说瞎话，雷就劈谁",
			time: 0,
			tipType: "C",
		},
		card: { at: [0, 22], width: 750 },
		clips: [effect("thunder", "8006_44")],
		...duel(
			Level8009,
			{
				place: street({ without: ["tree", "lamp"] }),
				things: [
					thing("cloud", storm).at(70, 540).scaled(1.34),
					// Its lamp post stands behind her.
					group(
						"camera",
						thing("", lampPost).at(-186, 100),
						thing("", camera).at(-100, 352).scaled(1.2),
					).hidden(),
					higher(
						group(
							"son",
							thing("", attic).at(10, 312),
							thing("", openWindow).at(10, 300).inSight(),
							thing("", cry)
								.at(170, 374)
								.holding(words("妈——！", 32, [130, 44], 0x4a2c18).at(8, 4)),
						),
						50,
					).hidden(),
					// What she hears at once.
					group(
						"free eggs",
						thing("", signboard({ width: 250, height: 74, style: "wall" })).holding(
							words("鸡蛋免费领", 40, [220, 56], 0x4a2c18),
						),
						thing("", eggs).at(0, 92).scaled(0.9),
					)
						.at(236, 92)
						.hidden(),
					thing("banknote", fiver)
						.at(150, -212)
						.turned(-5)
						.scaled(1.1, 0.72)
						.hidden()
						.holding(words("5", 46, [50, 50], 0x4a2f7a).at(-10, -4)),
					uneasy(
						person(
							"role2",
							"girl",
							{ clothes: "frock", top: "mint" },
							{
								talk: talk({ side: "left" }),
								beidian: shiver({ face: "shocked", length: 0.4 }),
								wins: cheer,
								dazed: breathe({ face: "dazed" }),
							},
							{ hei: soot },
						),
					)
						.at(-256, -218)
						.scaled(1.2),
					person(
						"role1",
						"old-woman",
						{ clothes: "jacket", top: "red", pose: "lies", face: "sly", legs: false, shadow: false },
						{
							idle: LOUNGING,
							talk: LOUNGING_TALK,
							beidian: posing(AT_EASE, { face: "shocked" }),
						},
						{ hei: soot },
					)
						.at(66, -252)
						.scaled(1.28)
						.holding(
							thing("", curledLegs).at(152, 98),
							thing("burnt legs", curledLegs).tinted(0x4a4650).at(152, 98).hidden(),
						),
					person(
						"up",
						"old-woman",
						{ clothes: "jacket", top: "red", holds: eggs },
						{ idle: jump, talk: cheer, runs: laugh },
					)
						.at(208, -215)
						.scaled(1.25)
						.hidden(),
					group(
						"millions",
						[160, 240, 320].map((x) => thing("", icon("money-bag", 100)).at(x, -180)),
						thing("", icon("money-bag", 100)).at(240, -105),
					).hidden(),
					// Somebody has dropped her lunch.
					thing("dumpling", icon("dumpling", 76)).at(-332, -190).hidden(),
					thing("cockroach", icon("cockroach", 64)).at(-116, -96).turned(70).hidden(),
					thing("role1 lei", bolt).at(90, 170).above(15).hidden(),
					thing("role2 lei", bolt).at(-205, 200).above(15).hidden(),
				],
				bubbles: [bubble("role1", 150, 100, largeBubbles), "role2", "up"],
				beside: [hearts()],
			},
			{
				voices: { role1: "oldWoman", role2: "girl", up: "oldWoman" },
				asks: "role1",
				replies: "role2",
				rounds: [
					{
						ask: "哎哟！你的车撞到我了！",
						replies: ["是我超速了……", "我是走路来的呀", "我的飞机撞的"],
						right: 2,
						smile: "两条腿的车",
						leaves: { shows: ["cockroach"] },
					},
					{
						ask: "我的腿断了！一步也动不了！",
						replies: ["我的腿昨天也断了", "我背您飞去月亮", "您头边有只蟑螂！"],
						right: 3,
						smile: "看它爬得多快",
						leaves: { hides: ["cockroach"] },
					},
					{
						ask: "赔我一百万！不，两百万！",
						replies: ["刚才还是一百万呢", "行，我家有座金矿", "我给您三百万！"],
						right: 1,
						smile: "涨价真快",
						leaves: { shows: ["dumpling"] },
					},
					{
						ask: "我三天没吃一口饭了！",
						replies: ["我三年没吃了！", "您掉了个饺子", "我从来不吃饭！"],
						right: 2,
						smile: "还是热的",
						leaves: { hides: ["dumpling"], shows: ["son"] },
					},
					{
						ask: "我一个人，没儿没女，好可怜！",
						replies: ["妈！我就是您女儿！", "我是石头里蹦的", "有人喊您回家吃饭"],
						right: 3,
						smile: "饭都凉了",
						leaves: { hides: ["son"] },
					},
					{
						ask: "我都一百二十岁了！",
						replies: ["可您跳舞像十八岁", "我一百三，叫姐姐", "咱俩是小学同学！"],
						right: 1,
						smile: "腰比我好",
						leaves: { shows: ["banknote"] },
					},
					{
						ask: "我眼睛也撞瞎了，什么都看不见！",
						replies: ["我也瞎了，谁说话？", "您压着一张五块钱", "我吹口仙气就好"],
						right: 2,
						smile: "这下看见了",
						leaves: { hides: ["banknote"], shows: ["free eggs"] },
					},
					{
						ask: "我耳朵也聋了，听不见了！",
						replies: ["什么？我也聋了！", "我会读心，不用说", "（小声）鸡蛋免费领"],
						right: 3,
						smile: "跑得真快",
						leaves: { hides: ["free eggs"], shows: ["camera"] },
					},
					{
						ask: "满街的人都看见了！都是证人！",
						replies: ["路灯上的摄像头也是", "我有一万个证人！", "街上的人都是我舅"],
						right: 1,
						smile: "它从不眨眼",
					},
					{
						ask: "那……那你扶我起来，总行吧？",
						replies: ["我一根手指就能扶", "说句真话，我就扶", "我天生没有手"],
						right: 2,
						smile: "真话不要钱",
					},
				],
				lines: { 44: ["up", "真话就是：地上好凉！鸡蛋还有吗？"] },
			},
		),
	};
});
