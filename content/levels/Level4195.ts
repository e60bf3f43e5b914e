import type { Picture } from "../../engine";
import { Level4195 } from "../../game/subLevelCode4/Level4195";
import {
	breathe,
	cheer,
	type HeadName,
	type Look,
	posing,
	pulledDown,
	shock,
	sleep,
	walk,
} from "../kit/figures";
import { heaped } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import {
	at,
	box,
	disc,
	hang,
	line,
	markup,
	mix,
	oval,
	picture,
	recolored,
	shape,
	times,
} from "../kit/shapes";
import { dentures } from "../kit/things";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { animal, person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";

type Customer = readonly [
	head: HeadName | null,
	look: Look,
	asks: string,
	thanks: string,
	lost: IconName | Picture,
	/** How he wears it, if he doesn't hold it. */
	got?: Look,
];

export default level(Level4195, () => {
	/** The snowman before his nose is found. */
	const noseless = picture(
		"snowman without a nose",
		330,
		330,
		() => markup(icon("snowman", 330)) + box(148, 102, 73, 31, "#ffffff", 6),
	);

	const glassSlipper = picture(
		"glass slipper",
		120,
		120,
		() =>
			recolored(markup(icon("high-heeled-shoe", 120)), (own) => mix(own, "#a9e3fb", 0.82)) +
			line("M92 14v24M80 26h24M24 56v16M16 64h16", "#ffffff", 5),
	);

	/** So much higher than any screen, since the view goes up when one looks the owl in the eyes. */
	const CROWN = 440;
	/** It stands at the edge of the town, and keeps what the wind brings. */
	const oldTree = picture("old tree", 960, 1160 + CROWN, () => {
		const [bark, shadow] = ["#a5714a", "#8a5a3b"];
		return at(
			50,
			CROWN,
			shape(
				"M-40 1110Q80 1030 70 800Q60 560 40 400H230Q210 600 226 760Q234 1020 330 1104Q240 1120 190 1096Q150 1160 90 1106Q20 1140 -40 1110z",
				bark,
			) +
				shape("M196 640Q300 716 416 706Q428 716 416 730Q300 748 214 826z", bark) +
				shape("M226 756Q234 1020 330 1104Q240 1120 190 1096Q206 960 196 800z", shadow) +
				line("M96 560Q110 760 104 900M150 620Q160 700 154 780M176 880Q190 1000 220 1080", shadow, 9) +
				heaped(
					[
						[0.1, "#5f9f5c"],
						[0.9, "#3f7f62"],
					],
					[
						[30, 330, 110],
						[170, 372, 92],
						[300, 352, 96],
						[430, 360, 90],
						[560, 338, 100],
						[690, 348, 96],
						[820, 330, 110],
					],
				) +
				box(-50, -CROWN, 960, CROWN + 60, "#79b86c") +
				heaped(
					[
						[0.1, "#a9d98c"],
						[0.5, "#79b86c"],
						[1, "#5a9a5e"],
					],
					[
						...Array.from(
							{ length: 18 },
							(_, i) =>
								[(i % 6) * 180 - (i < 6 || i > 11 ? 50 : 0), Math.floor(i / 6) * 130 - 400, 150] as const,
						),
						[760, 250, 120],
						[100, 270, 120],
						[240, 250, 112],
						[520, 262, 118],
						[380, 240, 128],
						[640, 220, 126],
						[840, 150, 130],
						[20, 150, 140],
						[180, 120, 140],
						[340, 90, 150],
						[520, 100, 150],
						[700, 80, 150],
						[80, 20, 140],
						[440, 0, 140],
						[820, 10, 140],
					],
				) +
				line(
					"M40 232q13 -20 30 -5M196 196q13 -20 30 -5M330 214q13 -20 30 -5M470 214q13 -20 30 -5M590 168q13 -20 30 -5M720 204q13 -20 30 -5M300 60q13 -20 30 -5M110 92q13 -20 30 -5M660 60q13 -20 30 -5M500 66q13 -20 30 -5M800 110q13 -20 30 -5",
					"#c4e8a8",
					7,
				),
		);
	});
	/** What the gale has left: the grass lies flat, and the leaves still roll. */
	const afterGale = picture("grass after the gale", 760, 170, () =>
		[
			times(15, (i) => {
				const [x, y] = [12 + i * 50, 118 + ((i * 37) % 5) * 11];
				return shape(
					`M${x} ${y}Q${x + 4} ${y - 30} ${x + 54} ${y - 40}Q${x + 24} ${y - 20} ${x + 16} ${y}M${x + 12} ${y}Q${x + 26} ${y - 22} ${x + 66} ${y - 20}Q${x + 38} ${y - 8} ${x + 30} ${y}z`,
					i % 2 ? "#5f9f5c" : "#74b368",
				);
			}),
			(
				[
					[70, 60, 50],
					[262, 96, 44],
					[318, 50, 34],
					[640, 84, 52],
					[470, 126, 40],
				] as const
			).map(([x, y, size], i) =>
				at(x, y, hang(icon(i % 2 ? "fallen-leaf" : "maple-leaf", size), 0, 0), 1, i * 67),
			),
		]
			.flat()
			.join(""),
	);
	/** A twig on which something hangs. */
	const caught = picture(
		"twig",
		230,
		110,
		() =>
			line("M30 34Q110 36 214 84", "#8a5a3b", 14) +
			line("M100 40Q120 14 146 14M160 60Q170 84 160 102", "#8a5a3b", 9) +
			oval(152, 14, 22, 12, "#8cc878") +
			oval(208, 90, 22, 13, "#8cc878") +
			// It comes out of the leaves.
			disc(22, 34, 22, "#6fae66") +
			disc(44, 20, 19, "#82be74") +
			disc(46, 48, 17, "#79b86c"),
	);
	/** What nobody has asked for yet: where it hangs, how large, and how it is turned. */
	const BLOWN: readonly (readonly [what: IconName, x: number, y: number, size: number, turned: number])[] = [
		["briefs", 10, 424, 176, 12],
		["kite", 286, 400, 210, -14],
		["umbrella", -186, 438, 206, 150],
		["socks", 136, 464, 150, -20],
	];
	const CUSTOMERS: readonly Customer[] = [
		[
			"old-man",
			{ clothes: "tunic", top: "brown" },
			"我喊“好大的风”……现在说话漏风了。",
			"找到了！……哪只鸟戴过？有虫子味。",
			dentures(),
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
			"白天出门，太刺眼了。你看不见我吧？",
			"现在更看不见我了。咚！……谁种的树？",
			"sunglasses",
			{ hat: pulledDown(icon("sunglasses", 110), 165) },
		],
		[
			"boy",
			{ clothes: "uniform", top: "green", build: "small" },
			"老师问我要，我说刮跑了。真的！",
			"……你怎么真找到了？！",
			"memo",
		],
		[
			"man-bald",
			{ build: "fat", animal: "polar-bear" },
			"我家化了一大块，你捡到没有？",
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

	return {
		row: {
			configId: 4195,
			levelName: "大风过后",
			title: "大风把东西都刮到树上了！\n听听谁丢了什么，别错三次",
			time: 180,
			tipType: "D",
		},
		card: { at: [20, 122], width: 700 },
		...barScene(Level4195, {
			place: villageRoad({ only: ["houses"], ownSun: true }),
			things: [
				thing("", oldTree).at(40, 330 + CROWN / 2),
				BLOWN.map(([what, x, y, size, turned], i) =>
					higher(
						thing("", caught)
							.at(x, y + 20)
							.holding(thing("", icon(what, size)).at(0, -20).turned(turned)),
						[150, 190, 110, 190][i],
					),
				),
				thing("wo", icon("nest-with-eggs", 110)).at(-18, 226),
				animal(
					"guan",
					"owl",
					{ size: 250 },
					{
						idle: posing({ lean: -6, head: -8 }, { face: "worried", watches: "down right" }),
						misses: shock(),
						closes: sleep(),
					},
				).at(-165, 188),
				thing("", afterGale).at(0, -262),
				CUSTOMERS.map(([head, look, , , lost, got], i) => {
					const motions = {
						idle: posing(
							{ handL: [138, 150], handR: [72, 200], lean: -6, head: 10, headUp: 4 },
							{ face: "wailing", watches: "up left" },
						),
						idle2: cheer(),
						go: walk(),
					};
					const name = `ma_tong_${i + 1}`;
					const one = head
						? person(name, head, look, motions, {
								got: got ?? { holds: typeof lost === "string" ? icon(lost, 120) : lost },
							}).scaled(1.16)
						: animal(name, noseless, { size: 350 }, motions, { got: { what: "snowman" } });
					nearer(one.at(178, -275), 1.25);
					// The first one is there already.
					return i ? one.hidden() : one;
				}),
				person(
					"qi",
					"old-woman",
					{ clothes: "frock", top: "pink", hat: icon("nest-with-eggs", 150) },
					{ idle: breathe({ face: "happy" }) },
				)
					.at(620, -215)
					.scaled(1.05)
					.hidden(),
			],
			items: Object.fromEntries(
				CUSTOMERS.map(([, , asks, says, lost], i) => [
					`p${i + 1}`,
					{ look: lost, onto: `ma_tong_${i + 1}`, hint: asks, says: [[`ma_tong_${i + 1}`, says]] as const },
				]),
			),
			voices: {
				guan: "oldMan",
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
				31: ["guan", "都领完了！睡觉去。……咦，我的窝呢？"],
				32: ["qi", "我想起来了！我丢的是帽子！"],
				33: ["guan", "奶奶！那是我的窝——！"],
				34: ["guan", "三次都不对！天亮了，我先睡了。"],
			},
		}),
	};
});
