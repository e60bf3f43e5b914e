import { Level4269 } from "../../game/subLevelCode4/Level4269";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import {
	eat,
	hop,
	jump,
	type Look,
	type Motion,
	motion,
	posing,
	rage,
	type Stance,
	shake,
	shock,
	swing,
	watching,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { room } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { curtain, table, windowFrame } from "../kit/things";
import { level } from "../level";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";

export default level(Level4269, () => {
	/** His clothes, what is sewn on his quilt because he thinks of nothing else, and how he wakes. */
	const DWARFS: readonly (readonly [Look, IconName, Motion])[] = [
		[{ top: "red" }, "gem-stone", hop()],
		[{ top: "orange" }, "nose", shake({ face: "laughing" })],
		[{ top: "yellow" }, "fork-and-knife", jump({ face: "happy" })],
		[{ top: "green" }, "money-bag", jump({ face: "shocked" })],
		[{ top: "sky" }, "barber-pole", shock()],
		[{ top: "purple" }, "shopping-cart", jump({ face: "scared" })],
		[{ top: "pink" }, "microphone", rage()],
	];
	/** One snores at the ceiling, the next one into his neighbour's ear. */
	const SLEEPS: readonly Stance[] = [
		{ head: 16, lean: 4 },
		{ head: -3, handL: [30, 120], handR: [30, 120] },
		{ head: 14, lean: 6 },
		{},
		{ head: 20, lean: 6, handR: [60, 186] },
		{ head: -12, headUp: -4 },
		{ head: -22, lean: -5, handL: [60, 186] },
	];
	const BEARDS = ["white", "brown", "red", "black", "grey", "yellow", "black"] as const;
	const cap = (color: string) =>
		picture(
			`night cap ${color}`,
			170,
			130,
			() =>
				shape("M20 130Q30 20 150 10Q120 60 150 130z", color) +
				disc(152, 14, 15, "#ffffff") +
				box(14, 112, 144, 22, "#ffffff", 10),
		);
	const CAPS = ["#f0464d", "#ff8a3d", "#ffcf4a", "#4fb66a", "#6cc4f5", "#9a6be0", "#ff7aa5"];

	/** The upper beds stand on it. */
	const loft = picture(
		"loft",
		900,
		150,
		() => box(0, 0, 900, 30, "#c48a55") + box(0, 30, 900, 120, "#8d5a36"),
	);

	const applePie = combined(icon("pie", 120), [icon("red-apple", 62), 0, 14]);

	/** Seven breakfasts on one table, most of them in heaps. */
	const BOWLS = [
		[-240, -330],
		[-290, -396],
		[-190, -396],
		[248, -334],
		[200, -400],
		[298, -396],
		[-70, -412],
	] as const;

	const headboard = picture(
		"headboard",
		176,
		170,
		() =>
			box(0, 0, 176, 170, "#9a6238", 26) +
			box(14, 14, 148, 156, "#b97f4e", 18) +
			box(20, 52, 136, 70, "#fff6e6", 22),
	);
	const quilt = (color: string, sign: IconName) =>
		picture(
			`quilt ${color}`,
			182,
			112,
			() =>
				box(0, 0, 182, 112, color, 22) +
				box(0, 0, 182, 22, "#fff6e6", 11) +
				disc(91, 66, 41, "#fff6e6") +
				hang(icon(sign, 62), 91, 66),
		);

	/** Three sleep on the loft, and four before it. */
	const inBed = (i: number) => {
		const [look, sign, wakes] = DWARFS[i];
		const [x, y] = i < 3 ? [-310 + i * 126, 20] : [-282 + (i - 3) * 188, -240];
		return [
			thing("", headboard).at(x, y + 90),
			person(
				`nv${i + 1}`,
				"man-beard",
				{ ...look, hair: BEARDS[i], clothes: "tunic", build: "tiny", hat: cap(CAPS[i]), shadow: false },
				{ idle: posing(SLEEPS[i], { face: i % 3 === 1 ? "calm" : "asleep" }), idle2: wakes },
			)
				.at(x, y + 8)
				.scaled(0.95),
			thing("", quilt(CAPS[i], sign)).at(x, y + 20),
		];
	};

	/** For the third time this morning, over the nearest sleeper. */
	const drums = motion(
		0.8,
		{
			face: "angry",
			thing: byHandle(icon("cooking", 110), 0.36, 0.3, 52),
		},
		(share, _, length) => ({
			// Towards the beds.
			x: -8,
			lean: 1,
			head: 3 * swing(share, length, 0.8),
			handR: [70, 42],
			handL: [116, 318 + 14 * swing(share, length, 0.4)],
		}),
		{ thingSide: "left" },
	);

	return {
		row: {
			configId: 4269,
			levelName: "七个小矮人赖床",
			title: "早饭凉了！\n用他们的心头好叫醒他们",
			time: 180,
			tipType: "E",
		},
		...spotScene(Level4269, {
			place: room({ wall: "#9fd0c2", floor: "#a8703f", only: [] }),
			things: [
				motto("一日之计在于晨"),
				taps(
					improves(
						"chuang_hu",
						curtain({ width: 210, height: 230, lit: true }),
						windowFrame({ width: 210, height: 230 }),
					).at(-220, 290),
					Level4269,
					"clickCall",
					"4",
					{ anyhow: true },
				),
				thing("", loft).at(0, -55),
				[0, 1, 2].flatMap(inBed),
				person(
					"nv",
					"woman",
					{ clothes: "gown", top: "yellow", bottom: "blue" },
					{ idle: watching("left", drums) },
				)
					.at(254, -232)
					.scaled(1.5),
				[3, 4, 5, 6].flatMap(inBed),
				thing(
					"bei_zi",
					picture(
						"quilt over his head",
						190,
						232,
						() =>
							// It was on his bed like all the others, until he drew it up. Only the tip of his cap looks out.
							shape("M4 214V74Q6 30 95 26T186 74V214Q186 230 170 230H20Q4 230 4 214z", "#4fb66a") +
							shape("M0 78Q4 26 95 22T190 78Q188 90 178 86Q150 52 95 50T12 86Q2 90 0 78z", "#fff6e6") +
							line(
								"M40 84Q54 120 44 170M150 84Q136 120 146 170M74 66Q80 84 76 104M116 66Q110 84 114 104",
								"#3b9455",
								6,
							) +
							disc(95, 168, 41, "#fff6e6") +
							hang(icon("money-bag", 62), 95, 168) +
							[30, 128]
								.flatMap((x) =>
									[0, 11, 22, 33].map((more) => [x + more, 58 - (x < 95 ? more : 33 - more) * 0.42]),
								)
								.map(([x, y]) => oval(x, y, 6.5, 13, "#d99a72") + oval(x, y - 1, 5.5, 12, "#f3c09a"))
								.join(""),
					),
				)
					.scaled(1.03, 1.16)
					.at(-282, -142),
				group(
					"feast",
					person(
						"eater",
						"woman",
						{ clothes: "gown", top: "yellow", bottom: "blue", shadow: false },
						{ idle: eat({ thing: applePie }) },
					)
						.at(0, -690)
						.scaled(1.4),
					thing("", table({ width: 700, height: 400, cloth: "#fff6e6" })).at(0, -610),
					BOWLS.map(([x, y]) => thing("", icon("bowl-with-spoon", 112)).at(x, y)),
				)
					.above(2)
					.hidden(),
			],
			tray: { columns: 4, cell: 100 },
			speaker: "nv1",
			spots: {
				1: {
					look: "pick",
					lands: { at: [82, 86], size: 95, on: "nv1" },
					onto: "nv1",
					hint: "第一个爱挖矿",
					says: "矿里发现金子了？我的镐！",
				},
				2: {
					look: "bouquet",
					lands: { at: [-126, 62], size: 80 },
					onto: "nv2",
					hint: "第二个一闻花粉就……",
					says: [["nv2", "阿——阿——阿嚏！我醒了！"]],
				},
				3: {
					look: applePie,
					lands: { at: [-8, 62], size: 76 },
					onto: "nv3",
					hint: "第三个梦里都在吃",
					says: [["nv3", "苹果派！先让我检查有没有毒！"]],
				},
				4: {
					look: "sun-with-face",
					onto: "chuang_hu",
					hint: "屋里太黑，请太阳进来",
					says: [["nv", "太阳晒屁股啦！"]],
				},
				5: {
					look: "coin",
					lands: { at: [-215, -150], size: 66 },
					onto: "nv4",
					hint: "第四个蒙着头，先往上掀被子；他只听得见钱响",
					says: [["nv4", "谁的钱掉了？！我的！我的！"]],
				},
				6: {
					look: "mirror",
					lands: { at: [-20, -140], size: 84 },
					onto: "nv5",
					hint: "第五个爱漂亮",
					says: [["nv5", "我的胡子睡歪了！！"]],
				},
				7: {
					look: "mobile-phone",
					lands: { at: [165, -145], size: 74 },
					onto: "nv6",
					hint: "第六个怕错过打折",
					says: [["nv6", "最后一分钟打折？！起来了！"]],
				},
				8: {
					look: "rooster",
					lands: { at: [330, -20], size: 96 },
					onto: "nv7",
					hint: "第七个，只服一种声音",
					says: [["nv7", "我叫得比它响！"]],
				},
				bei_zi: { by: "up" },
			},
			voices: {
				nv: "woman",
				eater: "woman",
				nv1: "man",
				nv2: "man",
				nv3: "man",
				nv4: "man",
				nv5: "man",
				nv6: "man",
				nv7: "man",
			},
			lines: {
				8: ["nv", "七位先生！早饭都热了三遍！"],
				10: ["nv4", "（被子里）听不见……听不见……"],
				11: ["nv", "都起来了？先叠被子，再扫地！"],
				12: ["nv1", "呼——————"],
				13: ["eater", "……那七份早饭，都归我！"],
				20: ["nv", "别给我，我早起了！叫他们！"],
				21: ["nv1", "金子……哪儿有金子？"],
				22: ["nv2", "鼻子痒痒的……"],
				23: ["nv3", "开饭了没有？"],
				24: ["nv4", "钱呢？我的钱呢？"],
				25: ["nv5", "我的胡子帅不帅？"],
				26: ["nv6", "这个打几折？"],
				27: ["nv7", "没我嗓门大！"],
			},
		}),
	};
});
