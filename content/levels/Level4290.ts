import { Level4290 } from "../../game/subLevelCode4/Level4290";
import { combined } from "../kit/combined";
import { adore, cheer, drink, eat, faint, garment, posing, rage, shake, still, think } from "../kit/figures";
import { hardHat } from "../kit/headgear";
import { icon } from "../kit/icons";
import { restaurant } from "../kit/places";
import { box, disc, drawing, hang, line, oval, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { chair, hotPot, ladle, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

export default level(Level4290, () => {
	/** What he breathes: a tongue of fire that gets shorter with each answer. */
	const tongue = picture(
		"tongue of fire",
		320,
		170,
		() =>
			shape(
				"M316 82Q262 46 96 14Q128 36 62 36Q92 60 2 84Q86 96 54 122Q116 112 100 154Q250 150 316 92z",
				"#ff6723",
			) +
			shape("M314 83Q244 58 134 42Q156 60 108 66Q130 82 72 90Q132 98 118 116Q244 126 314 91z", "#ffb02e") +
			shape("M316 82Q250 66 176 72Q190 84 150 90Q250 104 316 90z", "#fff1a8"),
	);
	const flames = (found: number) => {
		const scale = found < 12 ? 0.88 - found * 0.055 : 0.01;
		const look = picture({ name: `flames ${found}`, flies: true }, 520, 170, () =>
			hang(tongue, 320 - 160 * scale, 85, scale),
		);
		return shining(look, { ...LAMPLIGHT, reach: 1150 * scale });
	};

	/** What he has eaten from: it boils over a fire, and less with everything that cools it. */
	const POT = {
		hot: hotPot({ soup: "#d9261c", bubbles: 7 }),
		warm: hotPot({ soup: "#f08c4e", bubbles: 3 }),
		mild: hotPot({ soup: "#fff6e2" }),
	};

	const STRAINER = picture(
		"strainer",
		110,
		110,
		() =>
			line("M60 52L102 10", "#a9683a", 12) +
			disc(38, 72, 35, "#8b94a3") +
			disc(38, 72, 27, "#eef2f7") +
			line("M18 60H58M14 74H62M20 88H56M24 50V94M38 46V98M52 50V94", "#9aa5b5", 4),
	);
	const MEDICINE = picture(
		"bowl of herbal medicine",
		110,
		96,
		() =>
			line("M36 26q-10 -10 0 -20M58 24q-10 -10 0 -20M80 26q-10 -10 0 -20", "#b9a98f", 5) +
			shape("M4 40H106Q104 92 55 92T4 40z", "#e9dcc4") +
			oval(55, 40, 51, 14, "#c9b694") +
			oval(55, 41, 43, 10, "#3a2418") +
			hang(icon("ginger-root", 40), 40, 38) +
			hang(icon("herb", 40), 74, 36),
	);
	const WOOLLY = drawing(
		"woolly hat",
		170,
		110,
		() =>
			disc(85, 16, 16, "#ffffff") +
			shape("M14 92Q12 24 85 22T156 92z", "#e0463f") +
			line("M50 34Q40 60 40 88M85 26V88M120 34Q130 60 130 88", "#b5302b", 6) +
			box(6, 78, 158, 30, "#ffffff", 14),
	);
	const TROUSERS = { bottom: "navy", shoes: "#4a3228" } as const;
	const JACKET = { clothes: "suit", top: "#7a4a2c", trim: "yellow", ...TROUSERS } as const;

	/** Whatever cools him may as well be thrown at the fire that he breathes. */
	const HIM = ["nan", "huo"];
	/** Whatever he takes off is off, wherever it is let go. */
	const ANYWHERE = [...HIM, "off", "guo", "nv", "chuang"];

	const shut = { style: "lattice", view: "town", time: "night", width: 210, height: 230 } as const;

	/** She bends out of its way. */
	const dodges = posing(
		{ handL: [104, 212], handR: [60, 214], lean: 11, head: 6, legR: 12 },
		{ face: "shocked", watches: "right" },
	);
	/** It comes out by itself. */
	const burns = posing(
		{ handL: [30, 60], handR: [52, 92], lean: 2, head: 4 },
		{ face: "desperate", mouth: "roar", watches: "left" },
	);
	const fans = posing(
		{ handL: [40, 60], handR: [112, 150] },
		{ face: "calm", thing: icon("folding-hand-fan", 110) },
	);

	return {
		row: {
			configId: 4290,
			levelName: "火锅喷火了",
			title: "火锅太辣，他喷火了！\n快帮他降降温",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-5, 50], width: 740 },
		...itemScene(Level4290, {
			place: restaurant({ only: ["lanterns"], time: "night" }),
			// His mouth stays where the fire comes out.
			isFixed: true,
			things: (acts) => [
				area("off", 0, 0, 750, 1100),
				motto("辣哭免单", "old"),
				twoLooks(
					"chuang",
					windowFrame(shut),
					// The shop across the street.
					combined(windowFrame({ ...shut, style: "plain", frame: "#a8583a" }), [icon("fire", 84), -42, -34]),
				).at(-155, 330),
				person(
					"nv",
					"woman-red-hair",
					{ clothes: "tunic", top: "mint" },
					{ ...acts("nv"), idle: dodges, idle2: fans, "4290_14": faint() },
					{
						yifu: {
							clothes: "overalls",
							top: "orange",
							bottom: "orange",
							hat: hardHat(),
						},
					},
				)
					.at(-200, -250)
					.scaled(0.98),
				thing("", chair({ width: 190, height: 300, color: "#8a4a2c" })).at(205, -140),
				// For his jacket.
				thing("", chair({ width: 120, height: 230, color: "#8a4a2c" })).at(318, -192),
				thing("steam", icon("cloud", 150)).at(212, 272).inSight().hidden(),
				person(
					"nan",
					"man",
					{ clothes: "tshirt", top: "white", ...TROUSERS, pose: "sits", knees: "ahead" },
					{ ...acts("nan"), idle: burns, "4290_14": cheer() },
					{ wenyi: JACKET, maozi: { hat: WOOLLY } },
				)
					.at(205, -262)
					.scaled(1.2),
				moving("guo", POT.hot, { idle1: still({ shows: POT.warm }), idle2: still({ shows: POT.mild }) }).at(
					-60,
					-266,
				),
				group(
					"chillies",
					[-44, 0, 40].map((x, i) =>
						thing("", icon("hot-pepper", 46))
							.at(x - 60, -154 + (i % 2) * 8)
							.turned(i * 40),
					),
				),
				stages("huo", 12, flames).at(130, -8),
				thing("blaze", tongue).at(-190, 40).scaled(2).hidden(),
			],
			tray: { columns: 5 },
			speaker: "nan",
			items: {
				kele: {
					look: "cup-with-straw",
					onto: HIM,
					plays: drink,
					hint: "带吸管的冰可乐给喷火的男人",
					says: "咕嘟……嗝！……刚才那是火嗝。",
				},
				loushao: {
					look: STRAINER,
					onto: "guo",
					plays: eat({ thing: icon("hot-pepper", 90) }),
					hint: "带网眼的漏勺放进火锅，捞辣椒",
					says: "辣椒捞出来了……我又吃回去了。",
				},
				bin1: {
					look: "ice",
					onto: ["guo", ...HIM],
					plays: eat,
					hint: "冰块给喷火的男人，也可以放进火锅",
					says: "含冰块！滋——变成桑拿了。",
				},
				bin2: {
					look: "ice",
					onto: ["guo", ...HIM],
					plays: eat,
					hint: "两块冰：一块给喷火的男人，一块放进火锅",
					says: "冰块下锅！它不冒泡了，我还冒烟。",
				},
				yifu: {
					look: "safety-vest",
					hint: "橙色背心给红头发姑娘，防火",
					says: [["nv", "防火服穿好了！你接着喷。"]],
				},
				chuang: {
					by: "tap",
					onto: "chuang",
					plays: shake(),
					hint: "点一下窗户，透透气",
					says: "开窗吹吹……把对面的店点着了？",
				},
				niunai: {
					look: "glass-of-milk",
					onto: HIM,
					plays: drink,
					hint: "牛奶给喷火的男人，最解辣",
					says: "牛奶！舌头回来了！",
				},
				youshao: {
					look: ladle("#f2a53a"),
					onto: "guo",
					plays: think({ thing: null }),
					hint: "没有网眼的油勺放进火锅，撇掉红油",
					says: "红油撇掉了！锅不红了，我还红着。",
				},
				wenyi: {
					look: garment(JACKET),
					onto: ANYWHERE,
					takesPress: true,
					// Over the other chair, which throws the shadow.
					lands: { at: [322, -222], size: 280, look: { ...garment(JACKET), is: { flat: true } } },
					plays: shake(),
					hint: "点一下他的棕色外套，脱掉",
					says: "脱了外套！谁吃火锅穿西装？……我。",
				},
				hua: {
					look: "hibiscus",
					onto: HIM,
					plays: adore(),
					lands: { at: [-34, 190], size: 72, turned: 16, on: "nan", part: "body", look: "wilted-flower" },
					hint: "粉红色的花给喷火的男人闻闻",
					says: "好香！……对不起，烤干了。",
				},
				maozi: {
					look: WOOLLY,
					onto: ANYWHERE,
					takesPress: true,
					lands: { at: [322, -116], size: 104 },
					plays: adore(),
					hint: "点一下他头上的毛线帽，摘掉",
					says: "帽子一摘，头顶冒出一朵云！",
				},
				xigua: {
					look: "watermelon",
					onto: HIM,
					plays: eat,
					hint: "西瓜给喷火的男人，又甜又凉",
					says: "一大块西瓜！籽也不吐了！",
				},
				zhongyao: {
					look: MEDICINE,
					onto: "guo",
					plays: rage({ thing: null }),
					says: "中药火锅……又苦又辣！轰——！",
				},
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				25: ["nv", "中药下火锅？那还能吃吗？！"],
				1: ["nan", "我说“变态辣”，你怎么真给啊！呼——！"],
				4: ["nan", "不辣了！……老板，再来一锅！"],
				8: effect("splash", "4290_scoop"),
				23: ["nv", "别管我，先管他的嘴！"],
				26: ["nan", "漏勺？要捞我的舌头吗？"],
				27: ["nan", "还让我喝油？！"],
				28: ["nan", "满鼻子都是烟味！有香一点的吗？"],
				29: ["nv", "送我花？他一张嘴，全是糊味！"],
				24: ["nan", "中药？我不喝，苦！"],
				22: ["nv", "还来？！我的防火服都烤熟了！"],
			},
		}),
	};
});
