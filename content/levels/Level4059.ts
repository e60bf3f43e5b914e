import { Level4059 } from "../../game/subLevelCode4/Level4059";
import {
	breathe,
	cheer,
	doll,
	garment,
	halfOf,
	inStance,
	keeping,
	laugh,
	nod,
	posing,
	rage,
	shock,
	think,
	walk,
	wig,
} from "../kit/figures";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { office, waitingHall } from "../kit/places";
import { box, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { signboard, table, wardrobe } from "../kit/things";
import { eyeShadows } from "../kit/things/cosmetics";
import { hairTonic } from "../kit/things/hairTonic";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { laden } from "../scene/shelved";
import { twoLooks, view } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { textButton } from "../scene/textButton";
import { group, thing } from "../scene/thing";

export default level(Level4059, () => {
	/** What thirty years of meetings leave under the eyes. */
	const rings = (low: number) =>
		picture(`rings under the eyes ${low}`, 130, 130, () =>
			[34, 96].map((x) => line(`M${x - 18} ${low}Q${x} ${low + 20} ${x + 18} ${low}`, "#8a6a94", 8)).join(""),
		);
	const DIRECTOR = { hair: "grey", clothes: "suit", top: "navy", build: "fat", face: "cross" } as const;
	const PORTRAIT = picture(
		"director's portrait",
		300,
		330,
		() =>
			box(0, 0, 300, 330, "#cfe6f5", 14) +
			hang(
				halfOf("director", doll("person-curly-hair", { ...DIRECTOR, hat: overHead(rings(84)) }), 20),
				150,
				185,
			),
	);
	/** On the wall he looks down at whoever stands below. */
	const STERN = picture(
		"director on the wall",
		300,
		330,
		() =>
			box(0, 0, 300, 330, "#cfe6f5", 14) +
			hang(
				halfOf(
					"director who looks down",
					inStance(
						doll("person-curly-hair", { ...DIRECTOR, hat: overHead(rings(84)) }),
						{ face: "cross" },
						-0.4,
						-1,
					),
					20,
				),
				150,
				185,
			),
	);
	const BAG = picture(
		"open bag",
		130,
		130,
		() =>
			box(12, 6, 106, 70, "#7a4f3a", 10) +
			box(22, 16, 86, 56, "#d9b48a", 6) +
			hang(icon("briefcase", 120), 65, 84),
	);

	/** The one that the director wears. */
	const SUIT = picture({ name: "suit", held: hung() }, 120, 130, () =>
		hang(garment({ clothes: "suit", top: "navy" }), 60, 84, 0.72),
	);
	/** It lets nothing through but air. */
	const SHAPER = picture({ name: "shaping suit", held: hung() }, 110, 130, () =>
		[
			shape(
				"M30 4L40 40Q55 52 70 40L80 4L96 12L90 52Q76 70 92 104L96 126H62L55 108L48 126H14L18 104Q34 70 20 52L14 12z",
				"#e8b79a",
			) +
				line("M30 70H80M34 80H76M30 90H80", "#c98d6c", 4) +
				line("M55 46V104", "#c98d6c", 5),
		].join(""),
	);
	/** So much is still to be done today. */
	const FILES = picture(
		"heap of files",
		130,
		100,
		() =>
			times(4, (i) =>
				box(6 + (i % 2) * 8, 76 - i * 23, 112, 22, ["#f7d060", "#8ccbe8", "#f2a0a0", "#a5d6a0"][i], 4),
			) + times(4, (i) => box(20 + (i % 2) * 8, 82 - i * 23, 50, 9, "#ffffff", 3)),
	);
	const POLE = picture(
		"barrier",
		470,
		40,
		() =>
			box(0, 6, 470, 28, "#ffffff", 12) +
			times(6, (i) => shape(`M${30 + i * 76} 6h38l-16 28h-38z`, "#e5484d")),
	);
	const POST = picture(
		"post of a barrier",
		80,
		170,
		() =>
			box(6, 0, 68, 170, "#f7b733", 10) +
			box(6, 0, 18, 170, "#ffd36e", 10) +
			disc(40, 36, 14, "#e5484d") +
			box(0, 154, 80, 16, "#8a6a3a", 4),
	);

	return {
		row: {
			configId: 4059,
			levelName: "伪装者",
			title: "想早下班？只有董事长能走！\n照着画像，把他扮成董事长",
			time: 150,
			tipType: "E",
		},
		card: { at: [30, 190], width: 690 },
		...itemScene(Level4059, {
			place: office({ only: [], plain: true, freeCorners: true }),
			things: (acts) => [
				motto("加班光荣", "old"),
				group(
					"bangongshi",
					higher(
						thing("haibao", signboard({ width: 400, height: 420, style: "wall" }))
							.at(158, 326)
							.holding(thing("", STERN).scaled(1.02))
							.inSight(),
						60,
					),
					laden(
						thing("", table({ width: 330, height: 190 })).at(-215, -70),
						[thing("", FILES), -65],
						[thing("", icon("desktop-computer", 130)), 65],
					),
					twoLooks(
						"gui_zi",
						wardrobe({ width: 190, height: 250 }),
						wardrobe({ width: 190, height: 250, open: true }),
					).at(268, -30),
					shadowUnder(-300, -322, 110),
					twoLooks("bao", icon("briefcase", 120), BAG).at(-300, -270),
				),
				group(
					"damen",
					thing("", waitingHall({ only: [] })),
					person(
						"ba",
						"person-curly-hair",
						{ ...DIRECTOR, clothes: "tshirt", top: "yellow", holds: icon("takeout-box", 110) },
						{ idle: walk(), "4059_13": breathe({ face: "sly" }) },
					)
						.at(600, -165)
						.hidden(),
					person(
						"baoan",
						"man-police-officer",
						{ clothes: "uniform", top: "blue" },
						{ idle: breathe({ face: "cross" }), "4059_11": rage(), "4059_12": nod({ face: "happy" }) },
					)
						.at(-215, -270)
						.scaled(0.95),
					thing("", POST).at(-325, -252),
					thing("langan", POLE).at(-100, -197),
				).hidden(),
				nearer(
					person(
						"nan",
						"man-bald",
						{ clothes: "tshirt", top: "sky" },
						{
							...acts("nan"),
							// It was to be his evening.
							idle: posing(
								{ handR: [84, 60], handL: [84, 60], lean: 3, head: 4 },
								{ face: "desperate", watches: "up right" },
							),
							later: breathe(),
							// His elbows leave the guard's face free.
							"4059_12": keeping(shock(), { handL: [14, 104], handR: [34, 150] }),
						},
						{
							toufa: { hat: wig("person-curly-hair", "black") },
							toufa2: { hair: "grey", hat: wig("person-curly-hair", "grey") },
							// The director never grins like that.
							lian: { face: "happy" },
							lian2: { face: "cross" },
							zhengjian: { wears: icon("identification-card", 80) },
							xiyao: { build: "thin", top: "#e8b79a" },
							duzi: { build: "fat", top: "#e8b79a" },
							yifu: { clothes: "suit", top: "navy" },
						},
					)
						.at(-70, -345)
						.scaled(1.5),
					1.14,
				),
				higher(textButton("ok", "下班去！", 260).at(-195, 410).hidden(), 60),
				view("zhaopian", "haibao2", PORTRAIT),
			],
			tray: { columns: 5, cell: 98 },
			speaker: "nan",
			items: {
				haibao: { by: "tap" },
				haibao2: { by: "tap" },
				sheng_fa_ji: {
					look: hairTonic(),
					plays: shock,
					hint: "绿瓶生发水给男人，先有头发",
					says: "长了！十年没见的头发，都回来上班了！",
				},
				hua_zhuang_pin: {
					look: eyeShadows(),
					plays: nod,
					lands: { at: [0, 348], size: 96, on: "nan", part: "face", look: rings(96) },
					hint: "眼影盒给男人，画上黑眼圈",
					says: "黑眼圈？这个……本来画一半就够了。",
				},
				lian: {
					by: "tap",
					onto: "nan",
					plays: think,
					hint: "画好黑眼圈，点一下他的脸，别笑",
					says: "董事长的表情：“这个月，没有奖金。”",
				},
				bi: {
					look: "paintbrush",
					plays: nod,
					hint: "长出头发后，画笔给男人，染白",
					says: "白了！这几根，是替公司急的。",
				},
				bao: { by: "tap" },
				shen_fen_zheng: {
					look: "identification-card",
					at: [-270, -270],
					plays: cheer,
					hint: "点开地上的公文包，证件给男人",
					says: "姓名：钱多多。……怪不得是他当董事长。",
				},
				su_shen_yi: {
					look: SHAPER,
					plays: shock,
					hint: "塑身衣给男人，吸气！",
					says: "吸——气！……今天别跟我说笑话。",
				},
				qiqiu: {
					look: "balloon",
					plays: laugh({ thing: null }),
					hint: "穿好塑身衣，气球给男人当肚子",
					says: "将军肚！别人吃了三十年，我吹了三口。",
				},
				gui_zi: { by: "right" },
				yifu: {
					look: SUIT,
					at: [268, -30],
					plays: nod({ face: "cross" }),
					hint: "往右划开衣柜，西装给男人，再按“下班去！”",
					says: "咳咳。小王啊，今晚你加个班。……小王是我。",
				},
				ok: { by: "tap" },
			},
			voices: { nan: "man", baoan: "man", ba: "man" },
			lines: {
				1: ["nan", "完了，又要加班！五点能走的，只有他！"],
				9: ["nan", "西装好大，肚子那儿是空的。"],
				12: ["baoan", "没有证件？董事长，请回去加班！"],
				22: ["baoan", "董事长的头发是卷的，你的呢？"],
				23: ["baoan", "董事长哪有这么好的气色！"],
				24: ["baoan", "董事长从来不笑。发奖金那天，最不笑！"],
				25: ["baoan", "当董事长的，一根白头发都没有？"],
				26: ["baoan", "董事长进门，肚子先到。你的呢？"],
				27: ["baoan", "董事长一个中午，瘦成这样？"],
				28: ["baoan", "董事长穿西装。你这是……秋衣？"],
				13: ["baoan", "站住！才五点，谁敢下班？"],
				14: ["nan", "咳。我，董事长。"],
				15: ["baoan", "董事长慢走！……外卖也慢走！"],
				16: ["nan", "……董、董事长？！"],
				21: ["ba", "嘘。我扮成送外卖的，才溜得出来。"],
				29: ["nan", "除了这张笑脸，哪儿都像了！"],
				30: ["nan", "样子像了。可保安要是不信呢？"],
				31: ["nan", "头是董事长的，衣服还是我的！"],
				32: ["nan", "光摸脸可不像，这张脸太年轻！"],
				17: ["baoan", "请出示证件。"],
				18: ["nan", "它……它先下班了。"],
				19: ["nan", "头发都没有，染哪儿？"],
				20: ["nan", "气球塞不住，一松手就飞了！"],
			},
		}),
	};
});
