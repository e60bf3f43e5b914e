import { Level4225 } from "../../game/subLevelCode4/Level4225";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	cheer,
	comeIn,
	cry,
	drink,
	eat,
	type Face,
	FOLDED_ARMS,
	faint,
	laugh,
	lowHat,
	motion,
	nod,
	posing,
	pulledDown,
	shake,
	shiver,
	still,
	swing,
	think,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, television } from "../kit/things";
import { drinkingStraw } from "../kit/things/drinkingStraw";
import { toned } from "../kit/toned";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4225, () => {
	const remote = picture(
		"remote control",
		100,
		100,
		() =>
			box(32, 4, 36, 92, "#33415c", 12) +
			box(42, 14, 16, 12, "#f0464d", 4) +
			[38, 54, 70].map((y) => box(40, y, 8, 8, "#ffffff", 3) + box(52, y, 8, 8, "#ffffff", 3)).join(""),
	);
	const mint = toned(icon("candy", 100), "#3fc4a0", 0.66);
	const pole = picture(
		"bamboo pole",
		100,
		100,
		() => line("M14 88L88 12", "#7fc16b", 11) + line("M34 64l8 8M56 42l8 8M74 22l8 8", "#4f8f4a", 6),
	);

	/** What comes out of her shoe. */
	const stink = picture(
		"smell of feet",
		90,
		90,
		() =>
			line("M14 84q-14 -18 0 -36t0 -38M44 84q-14 -18 0 -36t0 -38M74 84q-14 -18 0 -36t0 -38", "#5d8f3a", 13) +
			line("M14 82q-13 -17 0 -34t0 -36M44 82q-13 -17 0 -34t0 -36M74 82q-13 -17 0 -34t0 -36", "#b5d957", 6),
	);

	/** Frost on his eyebrows. */
	const frost = picture(
		"frost",
		150,
		44,
		() => at(0, 0, markup(icon("snowflake", 44))) + at(106, 0, markup(icon("snowflake", 44))),
	);

	/** Nobody can look at it for long. */
	const funnyFace = pulledDown(
		lowHat(
			100,
			picture(
				"glasses with a nose and a moustache",
				250,
				290,
				() =>
					// The tongue is her own.
					shape("M108 232Q125 224 142 232V258Q142 276 125 276T108 258z", "#f0647c") +
					line("M125 236V256", "#c9425e", 4) +
					shape(
						"M125 208Q100 196 78 214Q62 226 46 214Q54 246 92 242Q116 240 125 226Q134 240 158 242Q196 246 204 214Q188 226 172 214Q150 196 125 208z",
						"#3a2a2e",
					) +
					[78, 172].map((x) => disc(x, 152, 36, "#3a2a2e") + disc(x, 152, 27, "#ffffff")).join("") +
					disc(92, 156, 14, "#2b211c") +
					disc(158, 156, 14, "#2b211c") +
					disc(88, 150, 5, "#ffffff") +
					disc(154, 150, 5, "#ffffff") +
					line("M40 108Q74 84 108 112M142 112Q176 84 210 108", "#3a2a2e", 15) +
					line("M112 148Q125 140 138 148", "#3a2a2e", 9) +
					disc(125, 188, 27, "#e0483e") +
					disc(116, 179, 8, "#ffb3a8"),
			),
		),
		92,
	);
	/** So that she is as tall as he is. */
	const stool = picture(
		{ name: "stool", stands: "on legs" },
		190,
		120,
		() =>
			line("M36 20L20 114M154 20L170 114", "#8a5530", 15) +
			line("M30 74H160", "#a56a3c", 9) +
			box(0, 0, 190, 26, "#d9814a", 12) +
			box(8, 3, 174, 8, "#f0a368", 4),
	);

	/** What the bet was about: a leaning pile of bowls, with chopsticks in the uppermost. */
	const dishes = picture(
		"dirty dishes",
		140,
		260,
		() =>
			line("M74 50L98 4M84 50L116 10", "#b5743f", 6) +
			times(6, (i) =>
				at(
					(i % 2) * 10,
					44 + i * 31,
					shape("M4 6H126Q122 58 86 60H44Q8 58 4 6Z", i % 2 ? "#e3edf5" : "#ffffff") +
						box(0, 0, 130, 12, "#4a86c5", 6) +
						oval(36 + i * 9, 26, 9, 6, "#b5743f"),
				),
			),
	);

	const set = television({ width: 230, height: 180 });
	const lit = television({ width: 230, height: 180, on: true });

	/** His toes tremble, and nothing else. */
	const toes = motion(1.2, { face: "cross" }, (share, _, length) => ({
		legL: swing(share, length, 0.15) * 9,
	}));

	/** It wants to come out at all sides. */
	const holdsIt = motion(0.5, { face: "sour" }, (share, _, length) => ({
		...FOLDED_ARMS,
		x: 3 * swing(share, length, 0.1),
		lean: -6,
		head: -5,
		legL: -8,
		legR: 8,
		free: { glance: "left", fixed: true },
	}));

	/** He never unfolds his arms, and never leans towards her. */
	const keepsStill = (face: Face) =>
		posing({ ...FOLDED_ARMS, lean: -4, head: -4 }, { face, watches: "left" });

	/** How little of it shows on his face, from the first tool to the last. */
	const faces: readonly Face[] = [
		"cross",
		"cross",
		"cross",
		"tired",
		"shocked",
		"pondering",
		"pondering",
		"sly",
		"straining",
		"sly",
		"happy",
	];

	return {
		row: {
			configId: 4225,
			levelName: "不许笑挑战",
			title: "他说谁也逗不笑他！听女孩的，一样样来",
			time: 240,
			tipType: "E",
		},
		...barScene(Level4225, {
			place: livingRoom({ seed: 3, without: ["carpet", "window"] }),
			things: (acts) => [
				motto("笑口常开", "old"),
				higher(thing("", board({ width: 270 })).at(10, 312)),
				higher(
					improves(
						"dian_shi",
						set,
						combined(lit, [icon("cloud-with-rain", 96), 0, 14]),
						combined(lit, [icon("clown-face", 100), 0, 14]),
					).at(10, 320),
				),
				nearer(
					person(
						"nainai",
						"old-woman",
						{ clothes: "robe", top: "purple" },
						{
							...acts("nainai"),
							idle: posing(
								{ handL: [16, 92], handR: [18, 66], lean: -9 },
								{ face: "happy", watches: "left" },
							),
							tells: laugh(),
							comes: comeIn({ length: 1 }),
						},
					)
						.at(36, -200)
						.scaled(0.84)
						.hidden(),
				),
				thing("", stool).at(-236, -250),
				nearer(
					person(
						"nv",
						"girl",
						{ clothes: "overalls", top: "yellow", build: "small", hat: funnyFace },
						{
							idle: posing(
								{ handL: [112, 222], handR: [26, 66], lean: -12, crouch: 10, legL: -10, legR: 10 },
								{ face: "sly", looks: "right" },
							),
							idle_zhengjing: wave,
							loses: cry(),
							wins: cheer(),
						},
					)
						.at(-252, -200)
						.scaled(1.44),
					1.06,
				),
				nearer(
					person(
						"nan",
						"man-curly-hair",
						{ top: "green", bottom: "grey", face: "cross" },
						{
							...acts("nan"),
							...Object.fromEntries(faces.map((face, i) => [`idle4225_${i + 2}`, keepsStill(face)])),
							idle: holdsIt,
							"4225_12": faint({ face: "laughing" }),
							wins: still({ face: "sly" }),
						},
						{ hot: { skin: "red" } },
					)
						.at(234, -280)
						.scaled(1.32),
					1.04,
				),
				// From her shoes: that is what she begins with.
				thing("smelly", stink).at(-304, -146).scaled(0.62),
				thing("dishes", dishes).at(-75, -225).hidden(),
				nearer(animal("gou", "dog", { size: 230 }, { idle: adore() }).at(-65, -315).scaled(-1, 1).hidden()),
			],
			onto: "nan",
			speaker: "nv",
			items: {
				1: {
					look: "foot",
					lands: { at: [-92, 262], size: 64, on: "nan", part: "head", look: stink },
					plays: () => toes,
					hint: "光脚丫给男人，熏一熏",
				},
				2: {
					look: "feather",
					lands: { at: [78, 361], size: 91, on: "nan", part: "head" },
					plays: shake({ length: 1.2 }),
					hint: "羽毛给男人，挠痒痒",
					says: "羽毛都笑弯了，他还没弯。",
				},
				3: {
					look: pole,
					lands: { at: [-114, 96], size: 182, turned: 24, on: "nan", part: "body" },
					plays: nod({ face: "cross" }),
					hint: "长竹竿给男人，挠胳肢窝",
					says: "够着胳肢窝了！……他在背乘法表。",
				},
				4: {
					look: mint,
					lands: { at: [-18, 371], size: 83, on: "nan", part: "head", look: frost },
					plays: breathe({ face: "shocked" }),
					hint: "薄荷糖给男人，凉一凉",
					says: "凉到头顶！眉毛都结霜了，嘴没动。",
				},
				5: {
					look: "battery",
					onto: ["dian_shi", "nv"],
					plays: think(),
					hint: "电池拖到电视上",
					says: "亮了！……天气预报？他听得津津有味。",
				},
				6: {
					look: remote,
					onto: ["dian_shi", "nan", "nv"],
					plays: shake({ length: 1.4 }),
					hint: "遥控器拖到电视上，换个台",
					says: "相声来了！奶奶都笑着跑来了，他在数瓜子。",
				},
				7: {
					look: "roasted-sweet-potato",
					onto: ["nainai", "nv"],
					plays: eat,
					hint: "烤红薯给奶奶，她会讲故事",
					says: [["nainai", "他三岁那年，抱着猪喊妈妈！"]],
				},
				8: {
					look: "hot-pepper",
					plays: shiver({ length: 1.4 }),
					hint: "红辣椒给男人，加点火",
					says: "脸红了！嘴角动了一毫米！",
				},
				9: {
					look: drinkingStraw,
					lands: { at: [-41, 265], size: 83, on: "nan", part: "head", look: "bubbles" },
					plays: drink,
					hint: "吸管给男人，吹泡泡",
					says: "咕噜噜噜！泡泡从鼻子里出来了！",
				},
				10: {
					look: "dog",
					plays: shake({ length: 1.4 }),
					hint: "小狗给男人，它爱舔脸",
					says: "狗子，上！",
				},
			},
			voices: { nv: "girl", nan: "man", nainai: "oldWoman" },
			lines: {
				1: ["nan", "谁先笑，谁洗一个月的碗！\n来，先熏我试试！"],
				2: ["nv", "先上臭脚丫！……他脚趾在发抖，脸没动？"],
				21: ["nv", "先来味道最冲的！"],
				3: ["nv", "熏不倒？那就挠痒痒，越轻越痒！"],
				4: ["nv", "他往后躲！够不着，要长一点的。"],
				5: ["nv", "他打哈欠了！来点凉的提提神。"],
				6: ["nv", "该放相声了！可是电视没电了。"],
				7: ["nv", "谁看天气预报会笑？换点好笑的！"],
				8: ["nv", "请奶奶讲他小时候！奶奶要吃点热乎的。"],
				9: ["nv", "嘴角动了一下！再加点火！"],
				10: ["nv", "辣得他想喝水！怎么喝才好笑？"],
				11: ["nv", "最后一招……谁最爱舔人的脸？"],
				12: effect("whoosh", "4225_feather"),
				13: effect("pop", "4225_pole"),
				14: effect("ding", "4225_mint"),
				15: effect("clap", "4225_tv"),
				16: effect("click", "4225_battery"),
				17: effect("eat", "4225_potato"),
				18: effect("fire", "4225_hot"),
				19: effect("bubble", "4225_bubbles"),
				20: effect("bark", "4225_dog"),
				31: ["nan", "哈哈哈哈别舔了！我洗！我洗碗！"],
				33: ["nan", "就这？我脸都没动。"],
				34: ["nan", "不好笑。下一位！"],
				35: ["nan", "我在想晚饭吃什么。"],
				32: ["nan", "八招都不灵！碗在这儿，这是昨天的。"],
			},
		}),
	};
});
