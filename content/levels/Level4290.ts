import { Level4290 } from "../../game/subLevelCode4/Level4290";
import { combined } from "../kit/combined";
import {
	adore,
	cheer,
	dance,
	drink,
	eat,
	faint,
	keeping,
	posing,
	push,
	rage,
	shake,
	still,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { restaurant } from "../kit/places";
import { box, disc, hang, line, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { hotPot, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, moving, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4290, () => {
	/** What he breathes: a tongue of fire that gets shorter with each answer. */
	const tongue = picture(
		"tongue of fire",
		320,
		170,
		() =>
			shape(
				"M316 82Q250 14 96 14Q128 36 62 36Q92 60 2 84Q86 96 54 122Q116 112 100 154Q250 150 316 92z",
				"#ff6723",
			) +
			shape("M314 83Q244 40 134 42Q156 60 108 66Q130 82 72 90Q132 98 118 116Q244 126 314 91z", "#ffb02e") +
			shape("M316 82Q250 66 176 72Q190 84 150 90Q250 104 316 90z", "#fff1a8"),
	);
	const flames = (found: number) => {
		const scale = found < 12 ? 0.88 - found * 0.055 : 0.01;
		const look = picture({ name: `flames ${found}`, flies: true }, 320, 170, () =>
			hang(tongue, 320 - 160 * scale, 85, scale),
		);
		return shining(look, { ...LAMPLIGHT, reach: 1150 * scale });
	};

	/** What he has eaten from: it boils over a fire, and less with everything that cools it. */
	const POT = {
		hot: hotPot({ soup: "#d9261c", bubbles: 7 }),
		warm: hotPot({ soup: "#e2693a", bubbles: 3 }),
		mild: hotPot({ soup: "#f3c88f" }),
	};

	/** What the extinguisher leaves under his chin. */
	const FOAM = picture("beard of foam", 150, 110, () =>
		[
			[30, 34, 26],
			[72, 26, 26],
			[116, 34, 28],
			[50, 62, 28],
			[96, 64, 28],
			[74, 86, 22],
		]
			.map(([x, y, size]) => disc(x, y + 3, size, "#d3e2ee") + disc(x, y, size - 2, "#ffffff"))
			.join(""),
	);

	/** He has come to eat. */
	const BIB = picture(
		"napkin round the neck",
		150,
		130,
		() =>
			shape("M8 6Q75 34 142 6L128 84Q75 150 22 84z", "#fffaf0") +
			line("M28 34Q75 54 122 34", "#f0868a", 6) +
			hang(icon("hot-pepper", 46), 75, 78),
	);

	/** Where it always hangs, and where it is missed. */
	const BRACKET = picture(
		"bracket for an extinguisher",
		104,
		146,
		() =>
			box(0, 0, 104, 146, "#fff3df", 12) +
			box(8, 8, 88, 130, "#e9645a", 8) +
			box(16, 84, 72, 12, "#8c3a34", 5),
	);

	const shut = { style: "lattice", view: "town", time: "night", width: 210, height: 230 } as const;

	/** She bends out of its way. */
	const dodges = posing(
		{ handL: [104, 212], handR: [60, 214], lean: 17, head: 8, legR: 16 },
		{ face: "shocked", watches: "right" },
	);
	/** His throat burns. */
	const chokes = keeping(shake({ length: 0.5 }), { handL: [22, 172], handR: [26, 160] });

	return {
		row: {
			configId: 4290,
			levelName: "喷火的客人",
			title: "龙点了“变态辣”！快帮他灭火",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-10, 12], width: 730 },
		...itemScene(Level4290, {
			place: restaurant({ only: ["lanterns"], time: "night" }),
			things: (acts) => [
				motto("辣哭免单", "old"),
				twoLooks(
					"chuang",
					windowFrame(shut),
					// The shop across the street.
					combined(windowFrame({ ...shut, style: "plain", frame: "#a8583a" }), [icon("fire", 84), -42, -34]),
				).at(-155, 330),
				thing("", BRACKET).at(18, 206),
				person(
					"nv",
					"woman-cook",
					{ clothes: "apron", top: "white" },
					{ ...acts("nv"), idle: dodges, "4290_14": faint() },
				)
					.at(-205, -250)
					.scaled(0.95),
				animal(
					"nan",
					"dragon-face",
					{ size: 400, wears: BIB },
					{ ...acts("nan"), idle: chokes, "4290_14": dance() },
				).at(200, -250),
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
				stages("huo", 12, flames).at(-28, -2),
				thing("blaze", tongue).at(-190, 40).scaled(2).hidden(),
				group(
					"closed",
					thing(
						"",
						picture(
							{ name: "closed sign", tells: true },
							230,
							96,
							() => box(0, 0, 230, 96, "#8a5427", 14) + box(8, 8, 214, 80, "#c8402f", 10),
						),
					),
					words("打烊了", 54, [200, 70]),
				)
					.at(-155, 150)
					.scaled(0.9)
					.hidden(),
			],
			tray: { columns: 5 },
			speaker: "nan",
			items: {
				kele: {
					look: "cup-with-straw",
					plays: drink,
					hint: "先来杯冰的",
					says: "咕嘟……嗝！……刚才那是火嗝。",
				},
				loushao: {
					look: "spoon",
					onto: ["guo", "nan"],
					plays: eat,
					hint: "汤里红红的，先请它出来",
					says: "辣椒捞出来了……我又吃回去了。",
				},
				"bin>nan": { look: "ice", plays: eat, hint: "含一块冷的", says: "含冰块！滋——变成桑拿了。" },
				"bin>guo": {
					plays: think({ thing: null }),
					hint: "冰块有两块，还有谁在冒泡？",
					says: "冰块下锅！……它不冒泡了，我还冒烟。",
				},
				extinguisher: {
					look: "fire-extinguisher",
					at: [18, 210],
					onto: ["nv", "nan"],
					plays: push(),
					lands: { at: [-64, 244], size: 116, on: "nan", part: "head", look: FOAM },
					hint: "厨师，墙上那个红瓶子",
					says: [["nv", "对准嘴巴，喷！"]],
				},
				wind: {
					by: "tap",
					onto: "chuang",
					plays: shake(),
					hint: "透透气",
					says: "开窗吹吹……把对面的店点着了？",
				},
				niunai: { look: "glass-of-milk", plays: drink, hint: "解辣，喝它最管用", says: "牛奶！舌头回来了！" },
				rice: {
					look: "cooked-rice",
					onto: ["guo", "nan"],
					plays: eat,
					hint: "汤里加点白白的，就淡了",
					says: "米饭拌进汤，不辣了吧？……辣粥！",
				},
				bathtub: {
					look: "bathtub",
					plays: adore(),
					lands: { at: [8, 45], size: 330, on: "nan", part: "body" },
					hint: "泡进去试试",
					says: "泡澡！水呢？……开了。",
				},
				hua: {
					look: "hibiscus",
					plays: adore(),
					lands: { at: [100, 422], size: 130, on: "nan", part: "body", look: "wilted-flower" },
					hint: "闻点香的，消消火气",
					says: "好香！……对不起，烤干了。",
				},
				rainCloud: {
					look: "cloud-with-rain",
					plays: cheer,
					lands: { at: [-4, 664], size: 250, on: "nan", part: "body" },
					hint: "请天上帮帮忙",
					says: "下雨吧！只下我一个人头上！",
				},
				xigua: {
					look: "watermelon",
					plays: eat,
					hint: "最后来个大的，又甜又凉",
					says: "一大块西瓜！籽也不吐了！",
				},
				pepper: {
					look: "hot-pepper",
					onto: ["guo", "nan"],
					plays: rage(),
					says: "以毒攻毒，再来一根……轰——！",
				},
			},
			voices: { nan: "monster", nv: "woman" },
			lines: {
				25: ["nv", "他都喷火了，还加辣？"],
				1: ["nan", "我说“变态辣”，你怎么真给啊！呼——！"],
				4: ["nan", "不辣了！……老板，再来一份！"],
				8: effect("splash", "4290_scoop"),
				23: ["nv", "别管我，先管他的嘴！"],
				24: ["nan", "我含过啦！锅还在冒泡，给它！"],
				22: ["nv", "打烊了！打烊了！"],
			},
		}),
	};
});
