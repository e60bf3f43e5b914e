import { Level4081 } from "../../game/subLevelCode4/Level4081";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	cry,
	dance,
	eat,
	give,
	greet,
	keeping,
	laugh,
	point,
	portrait,
	posing,
	pulledDown,
	shakeHead,
	shock,
	wave,
	work,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { dressingRoom } from "../kit/places";
import { box, cutTo, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, electricFan, fanBlades, mirror } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4081, () => {
	const HAIR = "#2b2430";
	/** Down to the floor. */
	const LONG = 446;
	/** Hair before a face, down to here; parted, it lets him out who is behind it. */
	const hair = (end: number, parted = false) => {
		// Long hair falls over her front, between her arms.
		const long = end > 300;
		const [right, left] = long
			? [`Q214 240 180 272Q168 340 184 ${end - 90}`, `L36 ${end - 90}Q52 340 40 272Q6 240 4 130`]
			: ["", "L4 130"];
		const [outer, inner] = long ? [54, 48] : [30, 26];
		return pulledDown(
			picture(`hair down to ${end} ${parted}`, 220, 470, () =>
				parted
					? shape(
							`M110 0Q218 6 216 130${right}L${long ? 186 : 210} ${end}H162Q206 90 110 44Q14 90 58 ${end}H${long ? 34 : 10}${left}Q2 6 110 0z`,
							HAIR,
						) +
						line(`M${outer} 190L${outer} ${end - 20}M${220 - outer} 190V${end - 20}`, "#463c4d", 5) +
						hang(icon("ribbon", 84), 110, 30)
					: shape(
							`M110 0Q218 6 216 130${right}L${long ? 190 : 212} ${end - 10}Q176 ${end - 30} 166 ${end - 2}Q144 ${end - 30} 124 ${end}Q106 ${end - 30} 86 ${end - 2}Q66 ${end - 30} 48 ${end - 4}Q30 ${end - 30} ${long ? 30 : 8} ${end - 12}${left}Q2 6 110 0z`,
							HAIR,
						) +
						shape(
							`M58 34Q${inner} ${end / 2} 54 ${end - 50}Q72 ${end / 2} 84 24zM150 26Q${220 - inner} ${end / 2} 166 ${end - 50}Q150 ${end / 2} 128 18z`,
							"#55466c",
						) +
						line(
							`M66 40Q48 ${end / 2} 58 ${end - 40}M110 20V${end - 30}M154 40Q172 ${end / 2} 162 ${end - 40}`,
							"#8373a0",
							5,
						) +
						// She looks out between them, nose first.
						[76, 144]
							.map(
								(x) =>
									shape(`M${x} 92Q${x + 24} 122 ${x} 152Q${x - 24} 122 ${x} 92z`, "#f3ded2") +
									disc(x, 122, 11, "#ffffff") +
									disc(x - 3, 123, 6, "#3a2a38"),
							)
							.join("") +
						oval(110, 158, 15, 19, "#e9bfae") +
						oval(106, 152, 5, 6, "#fbe6dc") +
						// Her parting.
						line("M110 4Q104 40 110 96", "#c9a8a0", 5) +
						line(
							`M40 60Q${outer} ${end / 2} ${outer} ${end - 50}M88 26Q78 ${end / 2} 84 ${end - 60}M132 26Q142 ${end / 2} 136 ${end - 60}M180 60Q${220 - outer} ${end / 2} ${220 - outer} ${end - 50}`,
							"#5b4f64",
							3,
						),
			),
			195,
		);
	};
	/** What lies on the floor of it. */
	const COIL = picture(
		"coil of hair",
		250,
		70,
		() =>
			shape(
				"M4 34Q20 10 64 16Q120 0 176 14Q228 10 246 34Q240 48 250 62Q226 62 214 54Q196 70 168 60Q146 74 120 62Q96 74 74 60Q48 70 36 54Q18 62 2 58Q10 46 4 34z",
				HAIR,
			) +
			line(
				"M36 50Q30 30 70 26M76 56Q66 34 104 26M122 58Q126 36 140 24M166 56Q184 40 176 24M212 50Q226 36 204 24",
				"#5b4f64",
				4,
			),
	);
	const POLE = picture({ name: "barber's pole", furnishes: true }, 60, 190, () => {
		const stripes = ["#f0464d", "#ffffff", "#4f7fd9", "#ffffff"];
		return (
			cutTo(
				10,
				22,
				40,
				146,
				box(0, 0, 40, 146, "#ffffff") +
					times(12, (i) =>
						shape(`M0 ${i * 18 - 20}L40 ${i * 18 - 46}V${i * 18 - 28}L0 ${i * 18 - 2}z`, stripes[i % 4]),
					),
			) +
			box(4, 8, 52, 18, "#c9d1d9", 8) +
			box(4, 164, 52, 18, "#c9d1d9", 8) +
			disc(30, 8, 8, "#e8edf2")
		);
	});
	const bottles = picture({ name: "bottles of a hairdresser", furnishes: true }, 210, 96, () =>
		(
			[
				[24, 78, "#f2a03d"],
				[70, 58, "#4fb3a5"],
				[116, 88, "#e8607a"],
				[166, 64, "#7d8fe0"],
			] as const
		)
			.map(
				([x, high, color]) =>
					box(x - 18, 96 - high, 36, high, color, 9) +
					box(x - 8, 84 - high, 16, 16, "#f5efe6", 3) +
					box(x - 18, 96 - high * 0.64, 36, high * 0.34, "#fff6e4"),
			)
			.join(""),
	);
	const HEAP = picture(
		"heap of hair",
		190,
		80,
		() =>
			shape("M4 76Q10 40 50 38Q70 4 104 20Q150 14 154 46Q186 50 186 76z", "#2b2430") +
			line("M30 66Q60 36 96 60M84 40Q120 26 140 56M110 68Q140 50 166 68", "#5b4f64", 5),
	);

	/** What the hairdresser does, and with what. */
	const WORK: Readonly<Record<string, readonly [does: typeof work, thing?: IconName]>> = {
		"4081_2": [work, "paintbrush"],
		"4081_3": [wave, "triangular-ruler"],
		"4081_4": [point],
		"4081_5": [work, "hair-pick"],
		"4081_6": [work, "lotion-bottle"],
		"4081_7": [give],
		"4081_8": [shock],
		"4081_9": [work, "scissors"],
		"4081_10": [work],
		"4081_11": [wave, "mobile-phone"],
	};

	return {
		row: {
			configId: 4081,
			levelName: "长发女鬼剪头发",
			title: "理发店来了位特别的客人！\n十样东西，都给她试试",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4081, {
			place: dressingRoom({ only: [] }),
			things: (acts) => [
				motto("从头开始", "blue"),
				thing("", mirror({ width: 190, height: 290 })).at(275, 235),
				thing("reflection", combined(portrait("woman", 150, { face: "loving" }), [icon("ribbon", 66), 0, 62]))
					.at(275, 215)
					.hidden(),
				thing("", POLE).at(-20, 300),
				thing("", board({ width: 200 })).at(-235, 310),
				thing("", icon("potted-plant", 90)).at(-285, 368),
				thing("", board({ width: 240 })).at(70, 424),
				thing("", bottles).at(70, 482),
				thing("dian_shan", electricFan()).at(305, -120),
				thing("blades", fanBlades()).at(305, -70),
				thing("heap", HEAP).at(-40, -250).hidden(),
				nearer(
					person(
						"you_ling",
						"woman",
						{ clothes: "robe", top: "white", skin: "light" },
						{
							...acts("you_ling"),
							idle: posing({ handL: [120, 60], handR: [128, 160] }),
							"4081_12": adore(),
						},
						{
							toufa: { hat: hair(LONG) },
							short: { hat: hair(215) },
							parted: { hat: hair(LONG, true) },
							both: { hat: hair(215, true) },
							meinv: { hat: icon("ribbon", 90), top: "rosy" },
						},
					)
						.at(128, -290)
						.scaled(1.05),
					1.18,
				),
				thing("coil", COIL).at(134, -266),
				nearer(
					person(
						"nv",
						"woman-red-hair",
						{ clothes: "apron", top: "teal" },
						{
							// Somewhere in there must be a face.
							idle: posing(
								{ handL: [74, 238], handR: [150, 176], lean: -7, head: -5 },
								{ watches: "right", mouth: "talk", thing: icon("magnifying-glass-tilted-left", 130) },
							),
							...Object.fromEntries(
								Object.entries(WORK).flatMap(([name, [does, tool]]) => {
									const thing = tool && icon(tool, 130);
									return [
										[name, does({ thing })],
										[`${name} done`, breathe({ thing })],
									];
								}),
							),
							// Held low, the broom leaves the beauty's face free.
							"4081_12": keeping(shock({ thing: icon("broom", 190) }), { handR: [76, 36] }),
						},
					)
						.at(-264, -290)
						.scaled(1.05),
					1.18,
				),
			],
			tray: { columns: 5, cell: 100 },
			onto: ["you_ling", "nv"],
			speaker: "you_ling",
			items: {
				paintbrush: {
					look: "paintbrush",
					plays: shock({ thing: null }),
					hint: "染个颜色？",
					says: "染成白的？我身上已经够白了。",
				},
				ruler: {
					look: "triangular-ruler",
					plays: shakeHead({ thing: null }),
					hint: "先量量有多长",
					says: "两米三。每次坐地铁都被门夹。",
				},
				television: {
					look: "television",
					plays: point({ thing: null }),
					lands: { at: [-190, 372], size: 110 },
					hint: "看会儿电视，别紧张",
					says: "这电视我熟，我常从里面出来。",
				},
				comb: {
					look: "hair-pick",
					plays: cry({ thing: null }),
					hint: "梳子，先梳通",
					says: "轻点！这个结打了两百年！",
				},
				lotion: {
					look: "lotion-bottle",
					plays: laugh({ thing: null }),
					hint: "洗一洗，香香的",
					says: "哈哈哈，好痒！……我好久没笑了。",
				},
				bread: {
					look: "bread",
					plays: eat,
					hint: "客人饿了，怎么吃东西呢",
					says: "面包呢？……掉头发里了，找不到。",
				},
				dian_shan: { by: "tap", hint: "那边有个会转的，点它", says: "头发吹到你嘴里了？对不起对不起。" },
				scissors: {
					look: "scissors",
					plays: shock({ thing: null }),
					hint: "该剪了吧？",
					says: "等等！……剪一点点，一点点！",
				},
				ribbon: {
					look: "ribbon",
					plays: dance({ thing: null }),
					hint: "前面的，扎起来",
					says: "咦？前面亮了！原来有人在！",
				},
				phone: {
					look: "mobile-phone",
					plays: greet({ thing: null }),
					hint: "拍张照留念",
					says: "三、二、一——照片上这把拖把是谁？",
				},
			},
			voices: { you_ling: "ghost", nv: "woman" },
			lines: {
				1: ["nv", "欢迎光临！您……哪边是脸？"],
				2: ["you_ling", "我也不知道……两百年没剪了……"],
				3: ["nv", "包在我身上！先付……啊，您连口袋都没有。"],
				9: ["you_ling", "我不吓人了！我要去拍洗发水广告！"],
				10: ["nv", "那……这两米三的头发，谁来扫？！"],
				17: ["you_ling", "半米！地铁门再也夹不到我了！"],
				18: ["you_ling", "原来面包是咸的！以前全是头发味。"],
				19: ["you_ling", "三、二、一——照片上这位是谁？……是我？！"],
				1002: effect("whoosh", "4081_tape"),
				1004: effect("wind", "4081_fan"),
			},
		}),
	};
});
