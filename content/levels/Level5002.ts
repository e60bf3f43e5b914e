import { Level5002 } from "../../game/subLevelCode5/findCollectLevels";
import {
	adore,
	appear,
	breathe,
	cheer,
	eat,
	inTwoHands,
	laugh,
	point,
	portrait,
	posing,
	pulledDown,
	shake,
	shock,
	still,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, resized, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cloud, heap, house, tree } from "../kit/things";
import { toned } from "../kit/toned";
import { level, line as spoken } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { carrying, nearest, wearer } from "../scene/crowd";
import { later, put } from "../scene/findScene";
import { animal, moving, person } from "../scene/people";
import { bubble, caption } from "../scene/stage";
import { group, thing, touchable, unseen } from "../scene/thing";

export default level(Level5002, () => {
	/** The pilgrims' treasures. */
	const circlet = picture("circlet", 90, 84, () =>
		at(
			0,
			20,
			// His head hides the other half.
			line("M7 32Q45 8 83 32", "#c98a1c", 11) +
				line("M7 30Q45 6 83 30", "#ffd23c", 7) +
				disc(37, 19, 8, "#ffd23c") +
				disc(53, 19, 8, "#ffd23c"),
		),
	);
	const passport = picture(
		"travel pass",
		90,
		70,
		() =>
			box(0, 4, 90, 62, "#e0b04a", 6) +
			box(10, 10, 70, 50, "#fff3d2", 3) +
			line("M20 22H52M20 34H46M20 46H50", "#8a6a3a", 4) +
			box(56, 30, 20, 22, "#d8402f", 3),
	);
	const cassock = picture("cassock round a pine", 220, 150, () =>
		// The pine has put it on: the sleeves dangle on both sides.
		at(
			30,
			0,
			shape("M24 14L-28 66L-8 98L34 62zM136 14L188 66L168 98L126 62z", "#b81f2a") +
				line("M-26 68L-8 96M186 68L168 96", "#ffd23c", 7) +
				shape(
					"M18 18Q80 -6 142 18L134 136Q120 146 108 136Q94 148 80 138Q66 148 52 136Q40 146 26 136z",
					"#e0303c",
				) +
				shape("M52 10L50 136Q40 146 26 136L18 18zM108 10L110 136Q94 148 92 138L88 6z", "#c9242f") +
				line(
					"M21 50Q80 34 139 50M23 84Q80 70 137 84M25 114Q80 102 135 114M52 12V134M80 6V136M108 12V134",
					"#ffd23c",
					4,
				) +
				line("M18 18Q80 -6 142 18", "#ffd23c", 7),
		),
	);
	const rake = picture(
		"rake",
		100,
		110,
		() =>
			line("M50 22V108", "#8a5a35", 9) +
			box(6, 14, 88, 13, "#7d8797", 5) +
			times(9, (i) => line(`M${11 + i * 9.7} 24V46`, "#a3adba", 5)),
	);
	const staff = picture(
		"staff",
		64,
		210,
		() =>
			line("M32 56V206", "#b8772f", 9) +
			line("M32 8A22 22 0 0 0 32 52A22 22 0 0 0 32 8", "#ffcf4a", 9) +
			line("M14 44V60M50 44V60", "#ffcf4a", 6) +
			disc(32, 30, 7, "#e0566f"),
	);
	/** Turned over, it gives nothing but a moth. */
	const bag = picture(
		"empty bag",
		190,
		210,
		() =>
			shape(
				"M24 16Q95 -8 166 16Q196 60 176 96Q156 120 122 132L150 168Q95 186 40 168L68 132Q34 120 14 96Q-6 60 24 16z",
				"#4f7fc4",
			) +
			shape("M24 16Q95 -8 166 16Q180 36 180 56Q96 78 10 56Q10 36 24 16z", "#7aa8e4") +
			oval(95, 168, 52, 11, "#27406e") +
			line("M66 132Q95 142 124 132", "#ffd23c", 10) +
			line("M124 134q22 6 18 30", "#ffd23c", 6) +
			at(
				95,
				88,
				box(-20, -17, 40, 34, "#f2c063", 5) + line("M-14 -11L14 11M14 -11L-14 11", "#b9792e", 4),
				1,
				9,
			) +
			at(
				96,
				198,
				oval(-11, -4, 13, 8, "#fff3d8") + oval(11, -4, 13, 8, "#fff3d8") + oval(0, 0, 4, 9, "#8a6a3a"),
			),
	);
	const emptyBag = inTwoHands(resized(bag, 0.62), 0.36, 0.02);
	const veil = picture(
		"red veil",
		180,
		190,
		() =>
			shape(
				"M90 4Q158 4 164 76L176 180H134Q146 130 136 92Q124 52 90 52Q56 52 44 92Q34 130 46 180H4L16 76Q22 4 90 4z",
				"#e0303c",
			) +
			line("M134 180Q146 130 136 92Q124 52 90 52Q56 52 44 92Q34 130 46 180", "#ffcf4a", 6) +
			times(4, (i) => line(`M${9 + i * 10} 180v10M${141 + i * 10} 180v10`, "#ffcf4a", 5)) +
			disc(90, 28, 13, "#ffcf4a") +
			disc(90, 28, 6, "#e0303c"),
	);
	const bun = picture(
		"bitten bun",
		90,
		70,
		() =>
			shape(
				"M4 54Q2 14 45 8Q62 10 70 16Q58 22 66 32Q62 42 76 44Q78 54 86 56Q82 66 45 66Q6 66 4 54z",
				"#fff6e6",
			) +
			shape("M70 16Q58 22 66 32Q62 42 76 44L68 46Q52 42 56 32Q50 22 70 16z", "#b9753f") +
			line("M45 12Q30 20 26 34M45 12V34", "#e3c9a0", 4),
	);
	/** They fly from his full cheeks. */
	const crumbs = picture("crumbs of a bun", 80, 40, () =>
		[
			[12, 30, 6],
			[28, 24, 8],
			[46, 28, 6],
			[62, 32, 5],
			[38, 12, 4],
		]
			.map(([x, y, size]) => disc(x, y + 2, size, "#d9b78c") + disc(x, y, size, "#fff6e6"))
			.join(""),
	);
	const almsBowl = picture(
		"alms bowl",
		90,
		60,
		() =>
			shape("M3 12H87Q84 58 45 58T3 12z", "#6f4a35") +
			oval(45, 12, 42, 9, "#ffcf4a") +
			oval(45, 12, 34, 6, "#4a2f22"),
	);
	const dragonFruit = picture(
		"dragon fruit",
		80,
		96,
		() =>
			oval(40, 56, 34, 38, "#f0408a") +
			[
				[40, 4, 40, 34],
				[14, 14, 26, 42],
				[66, 14, 54, 42],
				[2, 48, 20, 62],
				[78, 48, 60, 62],
				[40, 40, 40, 66],
			]
				.map(([x, y, toX, toY]) => line(`M${x} ${y}L${toX} ${toY}`, "#8fd04a", 9))
				.join(""),
	);
	/** In the heap: something could be planted there. */
	const hole = picture(
		"hole in the heap",
		90,
		36,
		() => oval(45, 18, 44, 17, "#5c3a22") + oval(45, 22, 36, 12, "#3f2716"),
	);
	/** Turned on, it waters what grows on the left. */
	const tap = (runs: boolean) =>
		picture(
			`tap ${runs}`,
			110,
			190,
			() =>
				(runs
					? line("M18 78Q12 120 16 186", "#5bb4ec", 12)
					: shape("M17 92Q32 114 17 122Q2 114 17 92z", "#5bb4ec")) +
				box(64, 50, 18, 140, "#8fa0b3", 5) +
				line("M74 56H34Q18 56 18 76", "#8fa0b3", 17) +
				box(66, 24, 14, 28, "#6a7a8d", 4) +
				box(44, 12, 58, 15, "#e0566f", 7),
		);

	/** Five golden leaves round his head. */
	const crown = resized(
		picture(
			"crown of five leaves",
			200,
			110,
			() =>
				[
					[14, 44, -22],
					[186, 44, 22],
					[54, 24, -10],
					[146, 24, 10],
					[100, 14, 0],
				]
					.map(([x, y, turn]) =>
						at(
							x,
							y,
							shape("M0 -14Q34 22 24 66H-24Q-34 22 0 -14z", "#e0a92e") +
								shape("M0 2Q22 28 15 60H-15Q-22 28 0 2z", "#d8402f") +
								disc(0, 36, 7, "#ffe08a"),
							0.84,
							turn,
						),
					)
					.join("") + line("M14 92Q100 116 186 92", "#ffd04a", 14),
		),
		0.76,
	);

	/** Whom the bride thinks of. */
	const dream = picture(
		"dream of a groom",
		130,
		130,
		() =>
			disc(22, 116, 7, "#ffffff") +
			disc(34, 98, 11, "#ffffff") +
			[
				[36, 58, 28],
				[66, 40, 34],
				[98, 58, 28],
				[66, 70, 32],
			]
				.map(([x, y, size]) => disc(x, y, size, "#ffffff"))
				.join("") +
			hang(portrait("man", 74), 66, 54),
	);

	/** It wasn't him. He only looks the other way, with full cheeks. */
	const chews = posing(
		{ lean: -3, head: 4, handL: [20, 70], handR: [110, 130] },
		{ face: "stuffed", watches: "up left", carries: true },
	);
	const dreams = posing({ lean: -3, head: 7, handL: [24, 150], handR: [8, 70] }, { face: "content" });

	const monk = person(
		"tang",
		"man-bald",
		{
			clothes: "robe",
			top: "orange",
			hat: pulledDown(crown, 34),
			holds: emptyBag,
			pose: "sits",
			features: false,
		},
		{
			// He would never think of the pig.
			idle: posing({ lean: 4, head: 8 }, { face: "crying" }),
			"5002_3": shock({ length: 1.2 }),
			"5002_5": point({ length: 1, thing: staff, side: "left" }),
		},
	)
		.at(0, -364)
		.scaled(1.36);
	const groom = person("boy", "man", { clothes: "robe", top: "red" }, { "5002_5a": appear, "5002_5b": cheer })
		.at(296, -362)
		.scaled(0.66)
		.hidden();

	return {
		row: {
			configId: 5002,
			levelName: "西游寻宝",
			title: "唐僧师徒丢了一路宝贝\n帮他们找齐",
			time: 120,
			tipType: "E",
		},
		card: { at: [-10, 76], width: 740 },
		clips: [
			effect("eat", "5002_3"),
			effect("magic", "5002_2"),
			effect("splash", "5002_5"),
			effect("ding", "5002_4"),
		],
		speech: [
			spoken(1, "tangTalk", "八戒！那包子是给师父留的！", "man"),
			spoken(2, "tangTalk", "法杖没丢！它能变出新郎官！", "man"),
			spoken(3, "boyTalk", "娘子！这红盖头，路上捡的吧？", "man"),
			spoken(14, "boyTalk", "新房在哪儿？快送我进去！", "man"),
			spoken(4, "tangTalk", "光浇水？坑还空着，得种棵带刺的！", "man"),
			spoken(5, "tangTalk", "种上了！……它怎么还不结果？", "man"),
			spoken(6, "tangTalk", "新娘还缺新郎？看我的法杖！", "man"),
			spoken(7, "tangTalk", "我的包子呢？八戒，张嘴！", "man"),
			spoken(9, "tangTalk", "哎哟，扎手！种这儿可活不了！", "man"),
			spoken(10, "tangTalk", "轻点！这可不是拐杖！", "man"),
			spoken(11, "tangTalk", "火龙果，是仙人掌结的！坑都挖好了。", "man"),
			spoken(12, "tangTalk", "一只靴子，只算半件！", "man"),
			spoken(13, "tangTalk", "两只凑成一双，算一件！", "man"),
			spoken(8, "tangTalk", "布袋空了！袋里的红盖头，新娘先戴上了！", "man"),
		],
		...collectScene({
			place: mountain({ only: [] }),
			icons: "tex/f",
			afterwards: {
				who: [
					person(
						"monkey",
						"man",
						{ animal: "monkey-face", clothes: "tunic", top: "gold", bottom: "red", hat: circlet },
						{ idle: breathe({ face: "happy" }) },
					)
						.at(-285, -195)
						.scaled(0.86),
					person(
						"bride",
						"woman",
						{ clothes: "robe", top: "red", hat: pulledDown(veil, 56) },
						{ idle: breathe({ face: "happy" }) },
					).at(265, -210),
					person("groom", "man", { clothes: "robe", top: "red" }, { idle: laugh() }).at(85, -210),
					person(
						"monk",
						"man-bald",
						{ clothes: "robe", top: "orange", hat: pulledDown(crown, 34), holds: staff, features: false },
						{ idle: shock({ thing: staff }) },
					).at(-110, -230),
					animal("piggy", "pig-face", { size: 300 }, { idle: eat({ thing: bun }) }).at(-275, -400),
					person("newborn", "baby", { build: "tiny", top: "yellow" }, { idle: cheer() })
						.at(165, -420)
						.scaled(1.15),
				],
				lastWord: ["monk", "宝贝都齐了……\n怎么还多了个娃？", "man"],
			},
			rows: [1, 2, 8, 10, 11, 3, 3, 5, 6, 4, 7, 9],
			over: [
				group(
					"talk",
					bubble("tangTalk", 0, 50, { label: "word" }, monk),
					bubble("boyTalk", 296, -100, { label: "word" }, groom),
				),
				caption(),
			],
			things: [
				put("dove", 92, 452, 120),
				wanted(12, "通关文牒", "点天上鸽子带着的文牒", passport, 38, 408, 84),
				put(cloud({ width: 200, height: 100 }), 290, 380, 260),
				thing("pine", toned(tree({ style: "pine", height: 400, width: 230 }), "#bcd6cf", 0.08)).at(-262, 112),
				wanted(10, "袈裟", "点松树上穿着的袈裟", cassock, -262, 186, 164),
				thing("pine2", toned(tree({ style: "pine", height: 250, width: 150 }), "#bcd6cf", 0.4)).at(90, 20),
				touchable(thing("fangjian", house({ width: 230, height: 250, style: "chinese" })).at(255, 10)),
				wanted(7, "右脚靴子", "点地上的靴子，再点房顶上的", "womans-boot", 204, 150, 66),
				thing("field", heap({ width: 330, height: 124, color: "#b98257" })).at(-288, -17),
				put(hole, -300, -6, 84),
				touchable(unseen("huolongguopos", icon("cactus", 130)).at(-302, 54)),
				thing("xianrenz2", icon("cactus", 80)).at(-302, 32).hidden(),
				touchable(
					moving("shuilongt", tap(false), {
						"5002_9": shake({ length: 1.5, shows: tap(true) }),
						idle2: still({ shows: tap(true) }),
					})
						.at(-258, -38)
						.scaled(0.78),
				),
				later(wanted(9, "火龙果", "仙人掌拖到土堆上，水龙头往右拧，再点火龙果", dragonFruit, -302, 60, 72)),
				wanted(11, "钉耙", "点猪八戒身后的钉耙", rake, -338, -206, 150, 8),
				wearer(
					person("ljf", "woman", { clothes: "robe", top: "pink" }, { idle: dreams, idle2: adore })
						.at(329, -112)
						.scaled(0.48),
					later(wanted(4, "红盖头", "法杖往上提，等新郎来了，点新娘头上的红布", veil, 329, 44, 96)),
				),
				touchable(thing("tangsengfazhang", staff).at(-150, -100).scaled(1.44)),
				thing("seat", icon("rock", 410)).at(0, -232),
				touchable(monk),
				person(
					"monkey king",
					"man",
					{ animal: "monkey-face", clothes: "tunic", top: "gold", bottom: "red" },
					{
						idle: posing(
							{ handL: [134, 158], handR: [70, 42], lean: 3, head: 2 },
							{ watches: "left", carries: true },
						),
					},
				)
					.at(220, -306)
					.scaled(0.92),
				wanted(1, "紧箍", "点猴子头上的金圈", circlet, 194, 45, 148, 6),
				thing("baozi", crumbs).at(-226, -168),
				thing("meng", dream).at(322, 128).scaled(0.74),
				animal("zhu", "pig-face", { size: 246 }, { idle: chews, "5002_3": eat }).at(-226, -350),
				later(wanted(3, "猪八戒的包子", "点一下唐僧，再点猪八戒手边的包子", bun, -170, -184, 70)),
				touchable(groom),
				carrying(
					person("baby", "baby", { build: "tiny", top: "yellow" }, { "5002_4": appear })
						.at(300, -362)
						.scaled(0.7)
						.hidden(),
					{
						left: later(
							wanted(5, "奶瓶", "法杖往上提，把新郎拖进新娘旁边的房子，再点奶瓶", "baby-bottle", 0, 0, 66),
						),
					},
				),
				touchable(thing("xianrenz", icon("cactus", 96)).at(196, -322)),
				put("turtle", 100, -344, 104),
				wanted(2, "经书", "点乌龟背上的经书", "scroll", 100, -302, 66),
				wanted(6, "左脚靴子", "点地上的靴子，再点房顶上的", "womans-boot", -336, -336, 66),
				put("frog", -100, -316, 54),
				wanted(8, "饭钵", "点青蛙坐着的饭钵", almsBowl, -100, -350, 76),
				nearest("rock", "rock", "mushroom", "snail", "mushroom"),
			],
		}),
	};
});
