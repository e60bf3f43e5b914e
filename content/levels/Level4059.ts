import { Level4059 } from "../../game/subLevelCode4/Level4059";
import {
	breathe,
	cheer,
	doll,
	garment,
	halfOf,
	hop,
	inTwoHands,
	laugh,
	nod,
	posing,
	rage,
	shakeHead,
	shock,
	sit,
	think,
	wig,
} from "../kit/figures";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bedroom, classroom } from "../kit/places";
import { box, disc, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { bed, blackboard, chair, signboard, table, wardrobe } from "../kit/things";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { shod } from "../scene/landing";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { twoLooks, view } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { textButton } from "../scene/textButton";
import { group, thing } from "../scene/thing";

export default level(Level4059, () => {
	/** What three years of overtime leave under the eyes. */
	const rings = (low: number) =>
		picture(`rings under the eyes ${low}`, 130, 130, () =>
			[34, 96].map((x) => line(`M${x - 18} ${low}Q${x} ${low + 20} ${x + 18} ${low}`, "#8a6a94", 8)).join(""),
		);
	const FATHER = { hair: "grey", clothes: "suit", top: "navy", build: "fat", face: "cross" } as const;
	const DAD = picture(
		"father's photograph",
		300,
		330,
		() =>
			box(0, 0, 300, 330, "#cfe6f5", 14) +
			hang(halfOf("father", doll("person-curly-hair", { ...FATHER, hat: overHead(rings(74)) })), 150, 195),
	);
	const lookingDown = picture(
		"eyes that look down",
		130,
		130,
		() =>
			[34, 96]
				.map(
					(x) =>
						oval(x, 58, 15, 13, "#ffffff") +
						disc(x - 4, 64, 7, "#3a2a2c") +
						shape(`M${x - 17} 56Q${x} 40 ${x + 17} 56Q${x} 50 ${x - 17} 56z`, "#e9b48e"),
				)
				.join("") + markup(rings(74)),
	);
	/** On the wall he looks down at whoever stands below. */
	const STERN = picture(
		"father on the wall",
		300,
		330,
		() =>
			box(0, 0, 300, 330, "#cfe6f5", 14) +
			hang(
				halfOf("father who looks down", doll("person-curly-hair", { ...FATHER, hat: overHead(lookingDown) })),
				150,
				195,
			),
	);
	/** What the evening is about. */
	const EIGHT = picture("eight in chalk", 110, 170, () =>
		line("M55 82Q20 70 24 42T55 14T86 42T55 82Q14 98 18 124T55 156T92 124T55 82", "#ffffff", 9),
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

	/** The one that his father wears. */
	const SUIT = picture({ name: "suit", held: hung() }, 120, 130, () =>
		hang(garment({ clothes: "suit", top: "navy" }), 60, 84, 0.72),
	);
	const skate = (name: string) => thing(name, icon("roller-skate", 52)).at(4, 8).hidden();

	/** Eight of a hundred. */
	const TEST = picture(
		"test with an eight",
		150,
		190,
		() =>
			box(0, 0, 150, 190, "#fffdf4", 6) +
			line("M18 104H132M18 126H132M18 148H100", "#b9c6d6", 5) +
			line(
				"M75 50Q50 38 60 24Q75 10 90 24Q100 38 75 50Q44 64 58 82Q75 96 92 82Q106 64 75 50M40 98H112",
				"#e5283c",
				8,
			) +
			line("M108 116L134 158M134 116L108 158", "#e5283c", 6),
	);

	return {
		row: {
			configId: 4059,
			levelName: "儿子开家长会",
			title: "考了8分，不敢叫爸爸来！\n把自己扮成爸爸",
			time: 150,
			tipType: "E",
		},
		card: { at: [30, 22], width: 690 },
		...itemScene(Level4059, {
			place: bedroom({ only: [], plain: true, freeCorners: true }),
			things: (acts) => [
				motto("望子成龙", "old"),
				group(
					"jia",
					thing("", bed({ width: 400, height: 220 })).at(-190, -50),
					higher(
						thing("haibao", signboard({ width: 400, height: 420, style: "wall" }))
							.at(158, 326)
							.holding(thing("", STERN).scaled(1.02))
							.inSight(),
						60,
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
					"xuexiao",
					thing("", classroom({ only: [] })),
					thing("", blackboard({ width: 480, height: 230 }))
						.at(0, 330)
						.holding(thing("", EIGHT)),
					thing("", chair({ width: 200, height: 330 })).at(262, -95),
					person(
						"ba",
						"person-curly-hair",
						{ ...FATHER, hat: overHead(rings(74)) },
						{ idle: breathe(), "4059_13": nod({ face: "cross" }), "4059_14": sit({ face: "cross" }) },
					)
						.at(265, -265)
						.hidden(),
					person(
						"laoshi",
						"woman",
						{ clothes: "suit", top: "green" },
						{ idle: breathe(), "4059_11": rage(), "4059_12": shakeHead() },
					)
						.at(-255, -270)
						.scaled(0.95),
					thing("", table({ width: 250, height: 130 })).at(-250, -255),
				).hidden(),
				nearer(
					shod(
						person(
							"nan",
							"boy",
							{ clothes: "tshirt", top: "yellow", build: "small" },
							{
								...acts("nan"),
								// He has it still in his hand.
								idle: posing(
									{ handR: [74, 52], lean: 6, head: 4 },
									{ thing: inTwoHands(TEST, 0.44, 0.1), face: "desperate", watches: "up right" },
								),
								later: breathe(),
								"4059_12": shock(),
							},
							{
								toufa: { hat: wig("person-curly-hair", "black") },
								toufa2: { hair: "grey", hat: wig("person-curly-hair", "grey") },
								// Whoever gets an eight for it should not grin like that.
								lian: { face: "happy" },
								lian2: { face: "cross" },
								zhengjian: { wears: icon("identification-card", 80) },
								xie: { shoes: "red" },
								duzi: { build: "fat" },
								necktie: { clothes: "suit", top: "navy" },
							},
						)
							.at(-70, -345)
							.scaled(1.86),
						skate("skateL"),
						skate("skateR"),
					),
					1.14,
				),
				higher(textButton("ok", "开家长会去！", 320).at(-195, 410), 60),
				view("zhaopian", "haibao2", DAD),
			],
			tray: { columns: 5, cell: 98 },
			speaker: "nan",
			items: {
				haibao: { by: "tap" },
				haibao2: { by: "tap" },
				sheng_fa_ji: {
					look: "lotion-bottle",
					plays: shock,
					hint: "爸爸的头发又卷又多",
					says: "生发水好灵！就是有点痒。",
				},
				hua_zhuang_pin: {
					look: "artist-palette",
					plays: nod,
					lands: { at: [0, 238], size: 96, on: "nan", look: rings(96) },
					hint: "画上加班三年的黑眼圈",
					says: "眼圈画好了，像没放过暑假。可我还在笑！",
				},
				lian: {
					by: "tap",
					onto: "nan",
					plays: think,
					hint: "画完再点点他，把表情调一调",
					says: "爸爸的表情：“这次又考几分？”",
				},
				bi: {
					look: "paintbrush",
					plays: nod,
					hint: "头发长出来，再染几根操心的",
					says: "白了！这几根是替我妹妹急的。",
				},
				bao: { by: "tap" },
				shen_fen_zheng: {
					look: "identification-card",
					at: [-270, -270],
					plays: cheer,
					hint: "老师要是问“你是谁”呢？翻翻爸爸的包",
					says: "姓名：王大壮。年龄：……四十三！我八岁！",
				},
				rollerSkate: {
					look: "roller-skate",
					plays: hop(),
					hint: "个子差得有点远",
					says: "轮滑鞋！一下高了十厘米，还会自己跑。",
				},
				qiqiu: {
					look: "balloon",
					plays: laugh({ thing: null }),
					hint: "长高了，还缺一个肚子",
					says: "肚子有了。走路要先到肚子，再到人。",
				},
				gui_zi: { by: "right" },
				necktie: {
					look: SUIT,
					at: [268, -30],
					plays: nod,
					hint: "有了肚子，衣柜里的西装才撑得起来",
					says: "咳咳。老王，久仰久仰！",
				},
				ok: { by: "tap" },
			},
			voices: { nan: "boy", laoshi: "woman", ba: "man" },
			lines: {
				33: ["nan", "等等！现在这样，像爸爸吗？"],
				1: ["nan", "这是我爸。像他，我就得救了！"],
				9: ["nan", "西装太大，里面还能再装一个我。"],
				12: ["laoshi", "小明，请叫一位……大一点的爸爸来。"],
				22: ["laoshi", "小明爸爸的头发，不是卷的吗？"],
				23: ["laoshi", "气色这么好？当爸的哪有睡饱的！"],
				24: ["laoshi", "才考8分，您还笑得出来？不是亲爸！"],
				25: ["laoshi", "养小明这样的，一根白头发都没有？"],
				26: ["laoshi", "您得踮着脚签字吧？换个高的来！"],
				27: ["laoshi", "小明爸爸进门，肚子先到。您的呢？"],
				28: ["laoshi", "小明爸爸天天穿西装。您是哪位？"],
				13: ["laoshi", "您是哪位家长？"],
				14: ["nan", "咳……我是小明的爸爸。"],
				15: ["laoshi", "奇怪。小明的爸爸刚坐下。"],
				16: ["nan", "……那我是小明的爷爷。"],
				21: ["ba", "……爸，您请坐。"],
				29: ["nan", "除了这张笑脸，我哪儿都像爸爸！"],
				30: ["nan", "样子像了。可老师要是不信呢？"],
				31: ["nan", "头是爸爸的，衣服还是我的！"],
				32: ["nan", "光摸脸没用，先给我化妆！"],
				17: ["laoshi", "请出示一下身份证。"],
				18: ["nan", "它……它还没长出来。"],
				19: ["nan", "先把头发变卷！爸爸是大卷毛。"],
				20: ["nan", "矮个子大肚子？那是不倒翁。先长高！"],
			},
		}),
	};
});
