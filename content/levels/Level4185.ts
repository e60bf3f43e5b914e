/*
 * Sets up a quiz in which a patient answers eight riddles by walking to one of two doors, under
 * the eyes of a doctor. One table of riddles supplies the questions, both replies and the hints,
 * and a parallel list supplies the picture card for each. `doorStage` receives the stage, the
 * people and the lines, and the hints are added to its result.
 */
import { Level4185 } from "../../game/subLevelCode4/Level4185";
import { breathe, cheer, cry, inTwoHands, keeping, nod, posing, shakeHead, shock } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { hospital } from "../kit/places";
import { at, box, disc, hang, oval, picture, resized, shape } from "../kit/shapes";
import { level } from "../level";
import { doorStage } from "../scene/doorScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4185, () => {
	/** What does she see in it? */
	const blot = picture("ink blot", 208, 240, () => {
		// Only the left half is drawn. Its inner edge runs to x = 134, 4 past the middle of a
		// 260-wide frame, so the two halves overlap and leave no seam. The light ovals have the
		// colour of the paper and look like holes.
		const half =
			shape(
				"M134 58Q108 30 92 52Q60 22 46 66Q20 92 48 118Q22 148 56 164Q40 206 78 200Q86 236 112 214Q120 244 134 238z",
				"#3f3a5c",
			) +
			oval(50, 214, 13, 9, "#3f3a5c") +
			disc(32, 92, 6, "#3f3a5c") +
			oval(104, 112, 12, 17, "#fffaf0") +
			disc(84, 172, 9, "#fffaf0");
		// The mirrored half turns x into 260 - x: the edge at 134 lands on 126, and the spot at 50
		// on 210. Frame and paper come first, or they would cover the blot. All is laid out at 260
		// by 300, and the final 0.8 brings it to the declared 208 by 240.
		return at(
			0,
			0,
			box(0, 0, 260, 300, "#a8703f", 12) +
				box(14, 14, 232, 272, "#fffaf0", 4) +
				half +
				at(260, 0, `<g transform="scale(-1 1)">${half}</g>`),
			0.8,
		);
	});

	/** The one that she holds out to her. */
	const shown = resized(blot, 0.625);
	// The same size as the full ink blot. The paper is inset by 11 on each side, which leaves the
	// frame showing.
	const poster = picture(
		"poster of a brain",
		208,
		240,
		() =>
			box(0, 0, 208, 240, "#d9b48a", 10) +
			box(11, 11, 186, 218, "#fffaf0", 4) +
			hang(icon("brain", 150), 104, 120),
	);

	// The four fields are all strings, so the compiler won't notice if two are swapped; the labels
	// in the type are the guide. Below, riddle i puts its question at 10 + i, the right reply at
	// 20 + i and the wrong one at 30 + i: riddle 0 uses 10, 20 and 30, riddle 7 uses 17, 27 and
	// 37. There is room for ten; an eleventh question would take key 20 and replace the first
	// right reply.
	const RIDDLES: readonly (readonly [question: string, right: string, wrong: string, hint: string])[] = [
		["什么水，人人都嫌少？", "薪水！一个月，就滴一滴。", "水费单子，我倒嫌多。", "走到“薪水”那边，越多越好"],
		[
			"十六只羊排成一队，一共几队？",
			"一队！最后那只羊还在玩手机。",
			"十六队？羊自己都数晕了。",
			"走到“一”那边，只有一队",
		],
		[
			"三个苹果，你拿走两个，你有几个？",
			"拿了两个，当然有两个！谁咬过？",
			"三个？医生，我没偷吃你那个。",
			"走到“两个”那边，在你手里",
		],
		[
			"老牛头朝北站着，尾巴朝哪？",
			"朝下！尾巴又不是指南针。",
			"朝北？那它就是两个头了。",
			"走到“朝下”那边，尾巴垂着",
		],
		[
			"学生最喜欢上什么课？",
			"下课！铃一响，人就没影了。",
			"体育课？体育老师又“生病”了。",
			"走到“下课”那边，铃响了",
		],
		[
			"桌上十支蜡烛，吹灭三支，还有几支？",
			"十支！灭了也是蜡烛，别不认它。",
			"七支？那三支长腿跑了？",
			"走到“十支”那边，灭了也算",
		],
		[
			"什么蛋摔不碎，一夸就红？",
			"脸蛋！您别盯着看，又红了。",
			"金蛋？那是会让别人眼红。",
			"走到“脸蛋”那边，不是金蛋",
		],
		[
			"哪个月有二十八天？",
			"每个月都有！多的那几天是赠品。",
			"只有二月？别的月都是空的？",
			"走到“每个月”那边，都有28天",
		],
	];

	// One picture per riddle, in the order of `RIDDLES`; the index makes the names "riddle0" to
	// "riddle7". The cards share one spot and start hidden, so two shown at once would cover each
	// other.
	const ABOUT = ["droplet", "ewe", "red-apple", "cow", "backpack", "candle", "egg", "calendar"] as const;
	// The icon's name is part of the picture's name, which keeps the eight cards distinct.
	const card = (what: IconName) =>
		picture(
			`card ${what}`,
			180,
			172,
			() => box(0, 0, 180, 172, "#fffaf0", 10) + hang(icon(what, 130), 90, 86),
		);

	// Worn in three motions: `idle2`, `stays` and `n2`. `n3` puts the dizzy icon in its place, and
	// `idle3` sets no hat.
	const graduate = { hat: icon("graduation-cap", 150) };

	/** Both hands keep it before her eyes. */
	const SHOWS = { handL: [64, 58], handR: [64, 58] } as const;

	/** Where the doctor sits over everybody who wants to go home. */
	const desk = picture(
		"examiner's desk",
		300,
		360,
		() =>
			box(24, 30, 252, 330, "#c98752") +
			box(14, 336, 272, 24, "#a8683c", 6) +
			box(48, 62, 204, 246, "#b5713f", 10) +
			hang(icon("brain", 110), 150, 160) +
			box(0, 0, 300, 36, "#e0a56c", 10),
	);

	// `lines` is a list counted by position, whereas `said` is keyed by the numbers worked out
	// from the riddles. The hints skip three fields of each riddle and take the fourth, so they
	// follow the table by themselves.
	return {
		row: {
			configId: 4185,
			levelName: "出院测试",
			title: "八道怪题，全答对才能回家！\n走到正确答案那边",
			time: 300,
			tipType: "E",
		},
		...doorStage(Level4185, {
			place: hospital({ only: ["curtain"], plain: true, seed: 14 }),
			hero: person(
				"n3",
				"woman-curly-hair",
				{ clothes: "tshirt", top: "sky", bottom: "sky", pattern: "stripes", shoes: "white" },
				{
					idle: posing(
						{ handL: [8, 108], handR: [8, 108], lean: 12, head: -4, crouch: 14 },
						{ face: "worried", watches: "up right" },
					),
					idle2: cheer({ look: graduate }),
					stays: shock({ look: graduate }),
					idle3: cry(),
					n2: breathe({ face: "happy", look: graduate }),
					n3: breathe({ face: "dazed", look: { hat: icon("dizzy", 110) } }),
				},
			).scaled(1.28),
			way: "#e4f3ee",
			indoors: true,
			seconds: 7,
			leaves: "texts",
			things: [
				// Beside the button that slows the doors.
				motto("脑子带了吗", "blue", 110),
				thing("", poster).at(-170, 290).scaled(1.1).inSight(),
				// Later she sits so high that the door never hides her.
				person(
					"yi_sheng",
					"woman-white-hair",
					{ clothes: "suit", top: "white", hair: "grey" },
					{
						idle: posing(
							{ handL: [46, 48], lean: 3, head: 6 },
							{ face: "sly", watches: "left", side: "left", thing: inTwoHands(shown, 0.3, 0.4) },
						),
						nods: keeping(nod(), SHOWS),
						sighs: keeping(shakeHead(), SHOWS),
					},
				)
					.at(250, -452)
					.scaled(1.4),
				thing("desk", desk).at(620, -40).scaled(1.15),
				...ABOUT.map((what, i) => thing(`riddle${i}`, card(what)).at(274, -10).hidden()),
			],
			bubbles: { n3: "follows", yi_sheng: "follows" },
			speaker: "n3",
			voices: { n3: "woman", yi_sheng: "oldWoman" },
			lines: [
				["n3", "我早好了！让我回家！"],
				["yi_sheng", "先答八道题。脑子也要检查。"],
				["yi_sheng", "嗯，再住两天。伙食不错的。"],
				["yi_sheng", "全对！你可以出院了。"],
				["n3", "太好了！……医生，门朝哪边开？"],
				["yi_sheng", "……要不，再住两天？"],
			],
			said: Object.fromEntries(
				RIDDLES.flatMap(([question, right, wrong], i) => [
					[10 + i, ["yi_sheng", question]],
					[20 + i, ["n3", right]],
					[30 + i, ["n3", wrong]],
				]),
			),
		}),
		hints: RIDDLES.map(([, , , hint]) => hint),
	};
});
