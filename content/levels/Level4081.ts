/*
 * Builds a night scene in which a ghost has come out of the television and a woman tries ten
 * pranks on her. The ghost's hair is drawn by one function in two lengths and two colours, and the
 * looks of her figure pick among the results. Hair on the floor exists in a dark and a pink copy
 * at the same spot, so that it can match her head. The woman's motions are generated from a table,
 * whose entries stand in the same order as the items.
 */
import type { Picture } from "../../engine";
import { Level4081 } from "../../game/subLevelCode4/Level4081";
import {
	adore,
	breathe,
	cry,
	dance,
	give,
	greet,
	laugh,
	point,
	posing,
	pulledDown,
	shakeHead,
	shock,
	wave,
	work,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { disc, line, markup, oval, picture, repainted, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { electricFan, fanBlades, remoteControl } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * Dyeing works on finished drawings: pink swaps colours in the markup, and both hair and inPink
 * rely on it. What is to turn pink must therefore be painted in exactly the shades that pink
 * lists.
 */
export default level(Level4081, () => {
	// This is a fill in the drawings and also the key that pink looks for, so both change together
	// when it is changed here.
	const HAIR = "#2b2430";
	/** Down to the floor. */
	const LONG = 446;
	// Four dark shades are exchanged for four pink ones, and other colours stay as they are. Her
	// pupils are #3a2a38, which is near the hair colour but not in the list, so dyeing leaves her
	// eyes alone.
	const pink = (body: string) =>
		repainted(body, { [HAIR]: "#e0568f", "#55466c": "#f48fb8", "#8373a0": "#ffc2d8", "#5b4f64": "#b83a70" });
	/** Hair before a face, down to here. */
	const hair = (end: number, dyed = false) => {
		// Long hair falls over her front, between her arms.
		const long = end > 300;
		// Extra pieces of outline for long hair, which narrows to between x 40 and x 180 at y 272
		// and leaves room for the arms. With an end of 446 the straight part begins at 446 - 90 =
		// 356. Short hair gets no right piece and goes straight up to 4 130 on the left.
		const [right, left] = long
			? [`Q214 240 180 272Q168 340 184 ${end - 90}`, `L36 ${end - 90}Q52 340 40 272Q6 240 4 130`]
			: ["", "L4 130"];
		// Where the locks bend, measured from the left edge. The right side uses 220 minus the
		// value, 220 being the width of the picture: 54 on the left becomes 166 on the right. Long
		// hair bends further in, to stay inside its narrower outline.
		const [outer, inner] = long ? [54, 48] : [30, 26];
		// Later strokes cover earlier ones, so the mass of hair comes first, then the highlights,
		// then the gaps with her eyes and nose, and the parting and thin strands last. It is a
		// function so that pink can take the same markup as the plain version.
		const strands = () =>
			shape(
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
			);
		// Length and dye are both part of the picture's name, so the four variants used below have
		// four different names, from "hair down to 446 false" to "hair down to 215 true".
		return pulledDown(
			picture(`hair down to ${end} ${dyed}`, 220, 470, () => (dyed ? pink(strands()) : strands())),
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
	// Its fill is written out but equals HAIR, and its lines use another shade from the list in
	// pink. Otherwise the pink copy would keep dark patches.
	const HEAP = picture(
		"heap of hair",
		190,
		80,
		() =>
			shape("M4 76Q10 40 50 38Q70 4 104 20Q150 14 154 46Q186 50 186 76z", "#2b2430") +
			line("M30 66Q60 36 96 60M84 40Q120 26 140 56M110 68Q140 50 166 68", "#5b4f64", 5),
	);

	// The copy keeps the width and height of the original, so both can be placed at the same
	// coordinates and one shown in place of the other.
	const inPink = (look: Picture) =>
		picture(`pink ${look.name}`, look.width, look.height, () => pink(markup(look)));

	/** What pranks she plays, and with what. */
	const WORK: Readonly<Record<string, readonly [does: typeof work, thing?: IconName]>> = {
		"4081_2": [work, "paintbrush"],
		"4081_3": [wave, "garlic"],
		"4081_4": [point],
		"4081_5": [work, "hair-pick"],
		"4081_6": [work, "lotion-bottle"],
		"4081_7": [give],
		"4081_8": [shock],
		"4081_9": [work, "scissors"],
		"4081_10": [laugh],
		"4081_11": [wave, "mobile-phone"],
	};

	// A cut and a dye can come in either order, so the looks hold every combination: toufa is long
	// and dark, short is cut, dyed is long and pink, both is cut and pink. A hat is a whole
	// picture, which is why short and dyed cannot simply be added up.
	return {
		row: {
			configId: 4081,
			levelName: "恶搞女鬼",
			title: "电视里爬出个女鬼，她却不怕！\n十样东西，都拿来逗逗鬼",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4081, {
			place: livingRoom({ only: [], time: "night" }),
			// Both pink copies and the dark heap start hidden, while the dark coil is there from
			// the start. The blades are a thing apart from the fan, so they can be moved without
			// it.
			things: (acts) => [
				thing("", icon("television", 430)).at(120, 40),
				thing("dian_shan", electricFan()).at(305, -120),
				thing("blades", fanBlades()).at(305, -70),
				thing("heap", HEAP).at(-40, -250).hidden(),
				thing("pink heap", inPink(HEAP)).at(-40, -250).hidden(),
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
							dyed: { hat: hair(LONG, true) },
							both: { hat: hair(215, true), hair: "#e0568f" },
							heels: { shoes: "red", heels: true },
							meinv: { hat: icon("ribbon", 90), hair: "#e0568f", top: "rosy" },
						},
					)
						.at(128, -290)
						.scaled(1.05),
					1.18,
				),
				thing("coil", COIL).at(134, -266),
				thing("pink coil", inPink(COIL)).at(134, -266).hidden(),
				nearer(
					person(
						"nv",
						"woman-red-hair",
						{ clothes: "tshirt", top: "yellow" },
						{
							// Somewhere in there must be a face.
							idle: posing(
								{ handL: [74, 238], handR: [150, 176], lean: -7, head: -5 },
								{ watches: "right", mouth: "talk", thing: icon("magnifying-glass-tilted-left", 130) },
							),
							...Object.fromEntries(
								Object.entries(WORK).flatMap(([name, [does, tool]]) => {
									// Entries without a tool, such as 4081_4, leave this
									// undefined. Each entry yields two motions: 4081_2 works with
									// the paintbrush, and "4081_2 done" merely breathes with the
									// same brush still in hand. The ten entries thus give twenty
									// motions, and none of their names clashes with idle or
									// 4081_12.
									const thing = tool && icon(tool, 130);
									return [
										[name, does({ thing })],
										[`${name} done`, breathe({ thing })],
									];
								}),
							),
							"4081_12": shock({ thing: null }),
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
				ranfa: {
					look: "paintbrush",
					plays: shock({ thing: null }),
					hint: "画笔给女鬼，换个发色",
					says: "粉的？！我是恶鬼！……好看吗？",
				},
				garlic: {
					look: "garlic",
					plays: shakeHead({ thing: null }),
					hint: "大蒜给女鬼，熏熏她",
					says: "大蒜？拿开！我刚刷的牙！",
				},
				yaokongqi: {
					look: remoteControl(),
					plays: point({ thing: null }),
					hint: "白色遥控器给女鬼，管管她",
					says: "别按快进！……倒、倒带也不行！",
				},
				comb: {
					look: "hair-pick",
					plays: cry({ thing: null }),
					hint: "紫色梳子给女鬼，先梳通",
					says: "轻点！这个结打了两百年！",
				},
				lotion: {
					look: "lotion-bottle",
					plays: laugh({ thing: null }),
					hint: "粉色瓶子给女鬼，洗香香",
					says: "哈哈哈，好痒！……我好久没笑了。",
				},
				television: {
					look: "television",
					plays: shock({ thing: null }),
					lands: { at: [232, 226], size: 96 },
					hint: "小电视给女鬼，看她怎么钻",
					says: "这么小？我胖了，只钻得进一只手！",
				},
				dian_shan: { by: "tap", hint: "点一下右边的电风扇", says: "头发吹到你嘴里了？对不起对不起。" },
				scissors: {
					look: "scissors",
					plays: shock({ thing: null }),
					hint: "剪刀给女鬼，该剪了",
					says: "等等！……剪一点点，一点点！",
				},
				heels: {
					look: "high-heeled-shoe",
					plays: dance({ thing: null }),
					hint: "高跟鞋给女鬼，走两步",
					says: "我平时用飘的……哎哟，哎哟！",
				},
				phone: {
					look: "mobile-phone",
					plays: greet({ thing: null }),
					hint: "手机给女鬼，拍张照留念",
					says: "三、二、一——照片上这把拖把是谁？",
				},
			},
			voices: { you_ling: "ghost", nv: "woman" },
			lines: {
				1: ["you_ling", "还……我……命……来……"],
				2: ["nv", "太好了！我正无聊呢！"],
				3: ["you_ling", "……你不怕我？"],
				4: ["nv", "怕？坐下，陪我玩！"],
				9: ["you_ling", "我不当鬼了！我要去拍洗发水广告！"],
				10: ["nv", "别走呀！……我还有二十样没试呢！"],
				19: ["you_ling", "三、二、一——照片上这位是谁？……是我？！"],
				1002: effect("whoosh", "4081_tape"),
				1004: effect("wind", "4081_fan"),
			},
		}),
	};
});
