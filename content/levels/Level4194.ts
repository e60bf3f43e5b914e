import { Level4194 } from "../../game/subLevelCode4/Level4194";
import {
	adore,
	cheer,
	cry,
	eat,
	jump,
	laugh,
	nod,
	point,
	rage,
	run,
	sulk,
	walk,
	watching,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { beach, villageRoad } from "../kit/places";
import { at, box, disc, line, oval, picture, shape, times } from "../kit/shapes";
import { bush, fridge, signboard } from "../kit/things";
import { thought } from "../kit/thought";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { animal, person } from "../scene/people";
import { pricksEars } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4194, () => {
	/** Only its front is seen, below his scarf: he is in the middle of it. */
	const roundHisWaist = picture("swimming ring round him", 320, 290, () =>
		at(
			20,
			60,
			// Its ends turn up and go round behind him.
			shape(
				"M26 112Q-20 110 -20 154Q-14 196 44 212Q175 256 306 212Q364 196 370 154Q370 110 324 112Q316 152 175 162Q34 152 26 112z",
				"#e8505b",
			) +
				shape("M70 149Q96 157 126 160L119 233Q88 228 54 215z", "#ffffff") +
				shape("M280 149Q254 157 224 160L231 233Q262 228 296 215z", "#ffffff") +
				line("M0 146Q30 178 175 186Q320 178 350 146", "#ffb3b7", 6) +
				// He has begun to drip.
				[
					[36, 226, 1],
					[140, 246, 1.25],
					[262, 232, 0.9],
				]
					.map(([x, y, size]) => at(x!, y!, shape("M0 0Q17 24 0 34Q-17 24 0 0z", "#6cc3ee"), size))
					.join(""),
			0.8,
		),
	);
	/** He holds on to its post, and it points on. */
	const signpost = picture(
		{ name: "signpost to the sea", tells: true },
		370,
		610,
		() =>
			box(30, 0, 30, 610, "#9a6238", 8) +
			box(30, 0, 10, 610, "#b97a48", 5) +
			shape("M6 34H280L362 98L280 162H6z", "#8a5530") +
			shape("M6 28H280L362 92L280 154H6z", "#e2a667") +
			line("M26 58H250M40 126H270", "#c98a4d", 5) +
			disc(45, 46, 6, "#7a4a2a") +
			disc(45, 138, 6, "#7a4a2a"),
	);

	/** All the way to the sea. */
	const footpath = picture(
		"footpath",
		1800,
		170,
		() =>
			shape(
				"M0 40Q200 0 420 30T860 26T1300 34T1800 20V130Q1600 160 1340 138T900 146T440 140T0 150z",
				"#ecd9a8",
			) +
			shape(
				"M0 62Q200 26 420 54T860 50T1300 58T1800 44V112Q1600 138 1340 118T900 124T440 118T0 128z",
				"#f5e7c0",
			),
	);

	/** What is left of him. */
	const puddle = picture(
		"puddle of a snowman",
		330,
		70,
		() => oval(165, 35, 165, 35, "#8fd0f0") + oval(140, 28, 90, 14, "#c9ebfa"),
	);

	/** Who is small enough for a free ticket? It stands before the sea. */
	const gauge = picture(
		"height gauge",
		90,
		354,
		() =>
			box(8, 336, 74, 18, "#8a5a3b", 8) +
			box(24, 0, 42, 340, "#ffd54a", 8) +
			times(20, (i) => box(24, 14 + i * 16, i % 2 ? 12 : 22, 5, "#8a5a3b")) +
			// He is well below it.
			box(14, 24, 62, 10, "#e8413c", 3),
	);

	/** An umbrella over hat and face. Its stick is behind him. */
	const canopy = picture(
		"canopy",
		300,
		250,
		() =>
			box(144, 0, 12, 40, "#6d4534", 6) +
			shape(
				"M0 150A150 132 0 0 1 300 150Q263 120 225 150Q187 120 150 150Q113 120 75 150Q37 120 0 150z",
				"#8d65c5",
			) +
			shape("M150 18Q92 70 75 150Q113 120 150 150Q187 120 225 150Q208 70 150 18z", "#a883dc"),
	);

	return {
		row: {
			configId: 4194,
			orderId: 9914,
			levelName: "雪人去看海",
			title: "雪人想看大海！\n一路上越来越小，快帮他",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [5, 85], width: 740 },
		...selectScene(Level4194, {
			place: beach({ only: ["palm", "boat"] }),
			things: (acts) => [
				// So wide that its sun stays outside: the one that he meets is enough.
				thing("lu", villageRoad({ seed: 8, only: ["tree"], width: 1800, ownSun: true }))
					.at(450, 0)
					.holding(
						thing("", footpath).at(0, -262),
						[-650, 160, 850].flatMap((x) => [
							shadowUnder(x, -482, 190),
							thing("", bush({ width: 190, height: 110, flowers: "#ff9db8" })).at(x, -430),
						]),
						shadowUnder(-434, -238, 90),
						thing("", signpost)
							.at(-236, 67)
							.holding(words("大海", 92, [230, 110], "#5a3a1c").at(-14, 213)),
						thing("", puddle).at(-606, -240).scaled(1.15),
						shadowUnder(560, -462, 90),
						thing("", signboard({ style: "arrow", width: 300, height: 230 }))
							.at(560, -348)
							.holding(words("大海", 58, [180, 80], "#5a3a1c").at(-14, 58)),
					),
				higher(thing("dream", thought("beach-with-umbrella")).scaled(2.1).at(-190, 420), 130),
				thing("gui", fridge({ width: 250, height: 440, color: "#9fd3f2", open: true }))
					.at(240, -5)
					.hidden(),
				thing("qiche", icon("delivery-truck", 360)).at(720, -60),
				thing("puddle", puddle).at(-162, -237).hidden(),
				animal(
					"nan2",
					"snowman-without-snow",
					{ size: 360, wears: roundHisWaist },
					{
						idle: watching("right", walk({ face: "happy" })),
						...pricksEars,
						"4194_26": cheer(),
						"4194_28": cry(),
					},
					{ san: { hat: canopy } },
				)
					.at(-162, -237)
					.scaled(1.22),
				animal("ke1", "sun-with-face", { size: 300 }, { ...acts("ke1"), idle: laugh() })
					.at(620, 60)
					.hidden(),
				animal("ke2", "rabbit", { size: 280 }, { ...acts("ke2"), idle: adore() })
					.at(620, -215)
					.hidden(),
				animal("ke3", "dog", { size: 280 }, { ...acts("ke3"), idle: jump() })
					.at(620, -215)
					.hidden(),
				person("ke4", "man-beard", { clothes: "uniform", top: "blue" }, { ...acts("ke4"), idle: wave() })
					.at(620, -215)
					.hidden(),
				person(
					"ke5",
					"boy",
					{ clothes: "overalls", top: "red", build: "small" },
					{ ...acts("ke5"), idle: cheer({ thing: icon("snowflake") }) },
				)
					.at(620, -215)
					.scaled(1.3)
					.hidden(),
				person(
					"ke6",
					"woman-curly-hair",
					{ clothes: "uniform", top: "teal" },
					{ ...acts("ke6"), idle: point() },
				)
					.at(620, -215)
					.hidden(),
				person(
					"nainai",
					"old-woman",
					{ clothes: "apron", top: "sky" },
					{ idle: wave({ thing: icon("ice-cream") }) },
				)
					.at(-10, -215)
					.hidden(),
			],
			questions: [
				{
					asks: "哟，雪人！出来晒太阳啊？",
					hint: "挡住它的热情",
					choices: [
						{ look: "umbrella", plays: sulk(), says: "哼，打伞！不跟你玩了。" },
						{ look: "lotion-bottle", says: "抹了防晒？抹得越匀，化得越快！" },
						{ look: "teacup-without-handle", says: "请你喝热茶！……哎呀，你洒了？" },
					],
				},
				{
					asks: "你的鼻子……能借我咬一口吗？",
					hint: "给它一根别的",
					choices: [
						{ look: "carrot", plays: eat, says: "谢谢！你真好，还带了备用的。" },
						{
							look: "hot-pepper",
							plays: rage({ thing: icon("fire", 150) }),
							says: "啊——！喷火了！离我远点！",
						},
						{ look: "clown-face", says: "换红鼻子？我先帮你把旧的……收着。" },
					],
				},
				{
					asks: "汪！你手上有树枝！扔！扔！",
					hint: "它只是想玩",
					choices: [
						{ look: "cat", says: "汪汪汪！……追进你肚子里了！" },
						{ look: "megaphone", says: "汪！（叫来了二十个朋友）" },
						{ look: "tennis", plays: run(), says: "球！！！（跑出两公里）" },
					],
				},
				{
					asks: "上车吧！车里暖和，三十度！",
					hint: "车上总有个凉快的地方",
					choices: [
						{ look: "coat", says: "还穿大衣？那我把暖气再开大点！" },
						{ look: "fire", says: "冷？后排有火锅！" },
						{ look: "ice", plays: nod(), says: "坐装冰棍的那格？行，别偷吃。" },
					],
				},
				{
					asks: "雪人！打雪仗！我先扔！",
					hint: "让他的嘴和手都忙起来",
					choices: [
						{ look: "soft-ice-cream", plays: eat, says: "冰淇淋！……你先走，我忙着呢。" },
						{ look: "gloves", says: "谢谢手套！现在扔得更准了！" },
						{ look: "camera", says: "大家快来合影！挤一挤，暖和！" },
					],
				},
				{
					asks: "一米二以下免票！别的，给什么都不行！",
					hint: "你已经不高了，量一量",
					found: { look: gauge, at: [-28, -40], onto: "nan2", isAlsoPressed: true },
					choices: [
						{ look: "money-with-wings", says: "说了不收钱。你到底多高？" },
						{ look: "carrot", says: "给鼻子也不行。你到底多高？" },
						{ look: "scarf", says: "围巾也不行。你到底多高？" },
					],
				},
			],
			voices: {
				nan2: "boy",
				ke1: "man",
				ke2: "girl",
				ke3: "animal",
				ke4: "man",
				ke5: "boy",
				ke6: "woman",
				nainai: "oldWoman",
			},
			lines: {
				1: ["nan2", "我这辈子，就想看一次海！"],
				2: ["nan2", "一米一！我化小了，免票！"],
				3: ["ke6", "……儿童免票。小朋友，家长呢？"],
				4: ["nan2", "大海！……原来你也是水，亲戚啊！"],
				5: ["nainai", "小伙子，我的冰柜里还有空位，带海景的！"],
				6: ["nan2", "哇！海景房！还有冰棍！"],
				8: ["nan2", "还没量……我就化完了……"],
				7: ["nan2", "没事……化成水，也能流到大海。"],
			},
		}),
	};
});
