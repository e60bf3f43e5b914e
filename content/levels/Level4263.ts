import { Level4263 } from "../../game/subLevelCode4/Level4263";
import { breathe, cheer, greet, inTwoHands, posing, pull, push, shock, talk } from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	hang,
	line,
	type Markup,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { fence } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4263, () => {
	/** The colour of what lies behind, where the mist is wiped off. */
	const DRAWN = "#8fb899";
	/** Somebody has waited here before, with a finger on the wet pane: who is drawn on which patch. */
	const DRAWINGS: Readonly<Record<number, () => Markup>> = {
		3: () =>
			at(28, 50, line("M55 92Q6 56 18 28Q36 8 55 38Q74 8 92 28Q104 56 55 92zM55 96V124", DRAWN, 12), 0.8),
		7: () =>
			at(
				10,
				12,
				line("M110 30Q190 30 192 102Q190 172 110 174Q30 172 28 102Q30 30 110 30z", DRAWN, 12) +
					line("M50 50Q18 38 28 16Q50 -2 76 34M170 50Q202 38 192 16Q170 -2 144 34", DRAWN, 12) +
					oval(78, 94, 19, 25, DRAWN) +
					oval(142, 94, 19, 25, DRAWN) +
					line("M86 134Q110 158 134 134M110 118v8", DRAWN, 10) +
					line("M40 150V184M176 150V196", DRAWN, 5),
				0.92,
			),
		4: () => at(26, 50, line("M16 38Q18 8 46 10Q76 14 70 42Q64 58 46 66V86M46 108v3M70 50V84", DRAWN, 10)),
	};
	/** How much of what is behind a patch can't be seen: something large and black and white shows through the lower ones. */
	const [DENSE, THIN] = [0.97, 0.5];
	/** How far each patch runs into its neighbour. */
	const RUNS = 26;
	/** Two that overlap like that are together as dense as one. */
	const gone = (thick: number, share: number) => 1 - (1 - thick) ** share;
	/** A patch without an edge: beside it the mist goes on. The upper ones have run down in drops. */
	const mist = (width: number, number: number) =>
		drawing({ name: `mist ${number}`, flies: true }, width, number > 2 ? 240 : 200, () => {
			const thick = number > 2 ? DENSE : THIN;
			const edge = (2 * RUNS) / width;
			const rim = [0, 0.25, 0.5, 0.75, 1].map((share) => [share, gone(thick, share)] as const);
			const drops = times(
				Math.floor(width / 30),
				(i) => `q-5 ${6 + ((i * 17 + number * 11) % 4) * 5} -15 6t-15 -6`,
			);
			return (
				across(
					[
						...rim.map(([share, opacity]) => [edge * share, "#d3e3e4", opacity] as const),
						...rim.map(([share, opacity]) => [1 - edge * share, "#d3e3e4", opacity] as const).reverse(),
					],
					(fill) =>
						number > 2 ? shape(`M0 0H${width}V224${drops}L0 224z`, fill) : box(0, 0, width, 200, fill),
				) + (DRAWINGS[number]?.() ?? "")
			);
		});
	/** It hides where the mist ends. */
	const frame = drawing({ name: "frame of the pane", furnishes: true }, 600, 400, () =>
		line("M10 10H590V390H10z", "#7a4a21", 20),
	);
	const bamboo = (x: number) =>
		box(x, 16, 22, 368, "#6fb04f", 4) + times(5, (i) => box(x - 3, 40 + i * 76, 28, 7, "#4d8f3a", 3));
	const pane = picture(
		"pane",
		600,
		400,
		() =>
			box(0, 0, 600, 400, "#7a4a21", 16) +
			box(16, 16, 568, 368, "#d6f0c8", 8) +
			[50, 96, 490, 536].map(bamboo).join("") +
			box(16, 350, 568, 34, "#9ccb7e", 8),
	);

	const BLACK = "#433b6b";
	const panda = (name: string, head: () => string, front: boolean) =>
		picture(
			`panda ${name}`,
			260,
			320,
			() =>
				disc(62, 278, 38, BLACK) +
				disc(198, 278, 38, BLACK) +
				oval(130, 226, 92, 84, "#ffffff") +
				(front
					? disc(62, 284, 18, "#8a8494") + disc(198, 284, 18, "#8a8494")
					: oval(130, 186, 90, 34, BLACK) + disc(130, 288, 19, "#e4e0ea")) +
				oval(44, 214, 27, 54, BLACK) +
				oval(216, 214, 27, 54, BLACK) +
				head(),
		);
	const fromBehind = panda(
		"from behind",
		() => disc(62, 40, 30, BLACK) + disc(198, 40, 30, BLACK) + oval(130, 104, 92, 82, "#f4f1f7"),
		false,
	);
	const photo = picture(
		"photo of its back",
		150,
		170,
		() =>
			box(0, 0, 150, 170, "#ffffff", 8) +
			box(10, 10, 130, 124, "#9ccb7e", 4) +
			hang(fromBehind, 75, 74, 0.36),
	);
	/** Two below, over the whole width, and five above. None hides behind the visitors. */
	const PATCHES = [
		[-142, 234, 337],
		[142, 234, 337],
		[-235, 389, 152],
		[235, 389, 152],
		[-135, 389, 152],
		[135, 389, 152],
		[0, 389, 222],
	] as const;

	/** Ten hours by train, and now a white pane. */
	const longs = posing(
		{ lean: -6, head: -6, handL: [20, 112], handR: [124, 176] },
		{ face: "tearful", watches: "up right" },
	);
	/** Something black and white is up there. */
	const wonders = posing(
		{ handL: [70, 190], handR: [70, 190], lean: -4, head: 8 },
		{ face: "startled", watches: "up" },
	);
	const peers = posing(
		{ lean: 0, head: 5, handL: [104, 262], handR: [72, 42] },
		{ face: "pondering", watches: "up left" },
	);

	return {
		row: {
			configId: 4263,
			levelName: "看不见的熊猫",
			title: "玻璃全是雾！想办法看一眼熊猫宝宝",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 225], width: 750 },
		...itemScene(Level4263, {
			place: room({ wall: "#e3edd0", floor: "#c99f6c", only: [], seed: 5 }),
			things: (acts) => [
				motto("国宝在此"),
				thing("bo_li", pane).at(0, 325),
				animal(
					"xiong_mao",
					panda("in front", () => at(30, -2, markup(icon("panda", 200))), true),
					{ size: 260 },
					{ idle: breathe(), "4263_14": breathe({ shows: fromBehind }) },
				)
					.at(0, 149)
					.inSight(),
				area("glass", 0, 250, 600, 420),
				thing(
					"lian_zi",
					picture(
						"blind",
						560,
						212,
						() =>
							box(0, 0, 560, 212, "#ffb545", 6) +
							line(
								times(6, (i) => `M0 ${20 + i * 34}H560`),
								"#e0982a",
								6,
							),
					),
				).at(0, 399),
				PATCHES.map(([x, y, width], i) => thing(`wu_${i + 1}`, mist(width, i + 1)).at(x, y)),
				thing("", frame).at(0, 325),
				thing("", fence({ width: 760, height: 150, style: "rail" })).at(0, -70),
				person(
					"nan3",
					"old-woman",
					{ clothes: "frock", top: "purple" },
					{
						idle: longs,
						glad: posing({ handL: [84, 208], handR: [84, 208], lean: 4, head: 6 }, { face: "loving" }),
						"4263_16": posing(
							{ handR: [4, 58], lean: 4, head: 8 },
							{ face: "loving", thing: inTwoHands(photo, 0.44, 0.3) },
						),
					},
				)
					.at(-246, -268)
					.scaled(1.16),
				person(
					"nan2",
					"girl",
					{ clothes: "overalls", top: "yellow", build: "small", shadow: "near" },
					{
						idle: wonders,
						later: posing({ handL: [154, 176], handR: [70, 42] }, { face: "startled" }),
						"4263_18": cheer(),
					},
				)
					.at(-16, -300)
					.scaled(1.2),
				person(
					"nan1",
					"man-curly-hair",
					{ clothes: "tshirt", top: "green" },
					{
						...acts("nan1"),
						idle: peers,
						"4263_17": posing(
							{ handL: [24, 92], handR: [104, 168], lean: 3, head: -4 },
							{ face: "laughing", thing: icon("mobile-phone", 100), side: "right" },
						),
					},
				)
					.at(236, -268)
					.scaled(1.2),
			],
			tray: { columns: 6 },
			speaker: "nan1",
			onto: ["nan1", "bo_li", "xiong_mao"],
			items: {
				sponge: { look: "sponge", plays: push, hint: "擦玻璃用什么？", says: "擦！……擦下来一只苍蝇。" },
				wind: { look: "wind-face", plays: greet(), hint: "有人特别能吹", says: "吹！……是你的口水吗？" },
				fengshan: {
					look: "folding-hand-fan",
					plays: greet,
					hint: "轻轻扇一扇",
					says: "扇开一块！胳膊先酸了。",
				},
				lotion: {
					look: "lotion-bottle",
					plays: push,
					hint: "喷一点，不起雾",
					says: "洗洁精一喷，又亮了一块！",
				},
				toothbrush: {
					look: "toothbrush",
					plays: push,
					hint: "每天早晚各刷一次",
					says: "牙刷刷得真亮！……等等，谁的牙刷？",
				},
				sun: {
					look: "sun-with-face",
					plays: greet,
					hint: "请天上那位帮忙",
					says: "太阳出来了！雾害羞了。",
				},
				nan: {
					look: "face-exhaling",
					plays: talk(),
					hint: "擦眼镜时，先做什么？",
					says: "哈——！……对不起，我早上吃了蒜。",
				},
				speech: {
					look: "speech-balloon",
					plays: talk(),
					hint: "叫一叫它的名字",
					says: "团团！……它挠了挠肚皮。",
				},
				hook: {
					look: "hook",
					plays: pull,
					hint: "上面还有个帘子，钩开它",
					says: "帘子钩开！头在这儿呢！",
				},
				selfie: {
					look: "mobile-phone",
					plays: greet(),
					hint: "看见了，拍一张",
					says: "来，一起拍！三，二，一！",
				},
				lian_zi: { by: "tap" },
				glass: { by: ["left", "right", "up", "down"] },
				rainCloud: {
					look: "cloud-with-rain",
					lands: { at: [-10, 330], size: 190 },
					plays: shock,
					says: "洒点水洗洗……雾更大了，它也走了！",
				},
			},
			voices: { nan1: "man", nan2: "girl", nan3: "oldWoman" },
			lines: {
				1: ["nan3", "我坐了十小时火车来看熊猫宝宝！"],
				2: ["nan2", "我只看见白白的……是熊猫的白吗？"],
				18: ["nan2", "我够不着，给叔叔！"],
				19: ["nan3", "我眼神不好，给小伙子！"],
				14: ["nan2", "咔嚓！……它转过去了！"],
				16: ["nan3", "背影也可爱！明年再来拍正面！"],
				17: ["nan3", "雾没了！……熊猫没头？！"],
				22: ["nan1", "帘子太高，我够不着！"],
				23: ["nan1", "手越抹越花！得用点什么！"],
				21: ["nan1", "慢着！一下雨，雾不就全回来了？"],
				24: ["nan3", "擦眼镜前，先哈口气！"],
			},
		}),
	};
});
