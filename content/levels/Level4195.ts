import type { Picture } from "../../engine";
import { Level4195 } from "../../game/subLevelCode4/Level4195";
import {
	breathe,
	cheer,
	type HeadName,
	type Look,
	nod,
	pulledDown,
	shock,
	sulk,
	think,
	walk,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { office } from "../kit/places";
import { box, line, markup, mix, picture, recolored, shape, times } from "../kit/shapes";
import { counter, shelf, signboard } from "../kit/things";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

/** The snowman before his nose is found. */
const noseless = picture(
	"snowman without a nose",
	330,
	330,
	() => markup(icon("snowman", 330)) + box(149, 105, 64, 28, "#ffffff"),
);

const dentures = picture(
	"dentures",
	120,
	110,
	() =>
		shape("M8 44Q10 4 60 4T112 44L104 50H16z", "#f0718a") +
		shape("M8 62Q10 106 60 106T112 62L104 58H16z", "#f0718a") +
		times(6, (i) => {
			const bend = Math.abs(i - 2.5) * 3;
			return (
				box(17 + i * 15, 24 + bend, 13, 28 - bend, "#ffffff", 4) +
				box(17 + i * 15, 57, 13, 26 - bend, "#fffaf0", 4)
			);
		}),
);
const glassSlipper = picture(
	"glass slipper",
	120,
	120,
	() =>
		recolored(markup(icon("high-heeled-shoe", 120)), (own) => mix(own, "#a9e3fb", 0.82)) +
		line("M92 14v24M80 26h24M24 56v16M16 64h16", "#ffffff", 5),
);

type Customer = readonly [
	head: HeadName | null,
	look: Look,
	asks: string,
	thanks: string,
	lost: IconName | Picture,
	/** How he wears it, if he doesn't hold it. */
	got?: Look,
];
const CUSTOMERS: readonly Customer[] = [
	[
		"old-man",
		{ clothes: "tunic", top: "brown" },
		"我说话漏风……昨天吃年糕，粘走了。",
		"年糕店老板真好，还给洗了。",
		dentures,
	],
	[null, {}, "我打了个喷嚏，鼻子就没了。", "鼻子回来了！……兔子咬过？", "carrot"],
	[
		"santa-claus",
		{ clothes: "suit", top: "red" },
		"我停在路边，回来就不见了。会飞的。",
		"又超速啦？罚单我来交。",
		"deer",
	],
	[
		"woman-mage",
		{ clothes: "robe", top: "purple" },
		"细细的，一挥就灵。你可别乱挥！",
		"谁挥过？我家猫变成三只了！",
		"magic-wand",
	],
	[
		"princess",
		{ clothes: "gown", top: "sky" },
		"十二点跑得急，只剩左边那只。",
		"就是它！王子呢？算了，鞋在就行。",
		glassSlipper,
	],
	[
		"ninja",
		{ clothes: "robe", top: "black" },
		"白天出门，眼睛好刺。你看不见我吧？",
		"现在更看不见我了。咚！……谁放的墙？",
		"sunglasses",
		{ hat: pulledDown(icon("sunglasses", 110), 165) },
	],
	[
		"boy",
		{ clothes: "uniform", top: "green", build: "small" },
		"老师问我要，我说丢了。真丢了！",
		"……你们怎么真找到了？！",
		"memo",
	],
	[
		"man-bald",
		{
			clothes: "shirt",
			top: "white",
			bottom: "white",
			skin: "grey",
			build: "fat",
			shoes: "grey",
			animal: "polar-bear",
		},
		"我家化了一大块，你们捡到没有？",
		"小了点。没事，全家站着睡。",
		"ice",
	],
	[
		"woman-astronaut",
		{ clothes: "uniform", top: "white" },
		"圆的，带一圈。我就眨了下眼睛。",
		"放口袋里，这次拉好拉链。",
		"ringed-planet",
	],
	[
		"old-woman",
		{ clothes: "frock", top: "pink" },
		"我丢了……丢了……我来干什么的？",
		"想起来了！我锅里还炖着汤！",
		"brain",
	],
];

export default level(Level4195, () => ({
	row: {
		configId: 4195,
		levelName: "谁丢了东西",
		title: "他们都丢了东西！\n听听是什么，猜错三次就关门",
		time: 180,
		tipType: "D",
	},
	...barScene(Level4195, {
		place: office({ only: [] }),
		things: [
			thing("", shelf({ width: 640, height: 230, rows: 2, goods: "binders" })).at(0, 265),
			thing("", signboard({ style: "plaque", width: 300, height: 96 }))
				.at(0, 438)
				.holding(words("失物招领", 46, [260, 60]).at(0, 4)),
			person(
				"guan",
				"man-white-hair",
				{ clothes: "uniform", top: "teal" },
				{ idle: nod(), misses: shock(), closes: sulk() },
			)
				.at(-255, -235)
				.scaled(0.95),
			CUSTOMERS.map(([head, look, , , lost, got], i) => {
				const motions = { idle: think(), idle2: cheer(), go: walk() };
				const name = `ma_tong_${i + 1}`;
				const one = head
					? person(name, head, look, motions, {
							got: got ?? { holds: typeof lost === "string" ? icon(lost, 120) : lost },
						}).scaled(1.05)
					: animal(name, noseless, { size: 330 }, motions, { got: { what: "snowman" } });
				return one.at(90, -215).hidden();
			}),
			thing("", counter({ width: 330, height: 200 })).at(-220, -185),
			thing("", icon("bellhop-bell", 80)).at(-150, -50),
			thing("che", icon("bicycle", 330))
				.at(620, -380)
				.holding(
					person(
						"qi",
						"old-woman",
						{ clothes: "frock", top: "pink", pose: "sits" },
						{ idle: breathe({ face: "happy" }) },
					)
						.at(20, -35)
						.scaled(0.85),
				),
		],
		items: Object.fromEntries(
			CUSTOMERS.map(([, , asks, says, lost], i) => [
				`p${i + 1}`,
				{ look: lost, onto: `ma_tong_${i + 1}`, hint: asks, says: [[`ma_tong_${i + 1}`, says]] as const },
			]),
		),
		voices: {
			guan: "man",
			qi: "oldWoman",
			ma_tong_1: "oldMan",
			ma_tong_2: "boy",
			ma_tong_3: "oldMan",
			ma_tong_4: "woman",
			ma_tong_5: "girl",
			ma_tong_6: "man",
			ma_tong_7: "boy",
			ma_tong_8: "monster",
			ma_tong_9: "woman",
			ma_tong_10: "oldWoman",
		},
		lines: {
			...Object.fromEntries(CUSTOMERS.map(([, , asks], i) => [i + 1, [`ma_tong_${i + 1}`, asks] as const])),
			31: ["guan", "下班了！……咦，我的自行车呢？"],
			32: ["qi", "我想起来了！我是骑车来的！"],
			33: ["guan", "奶奶！那是我的车——！"],
			34: ["guan", "三次都不对！不猜了，关门！"],
		},
	}),
}));
