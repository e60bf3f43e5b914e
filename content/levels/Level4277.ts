import { Level4277 } from "../../game/subLevelCode4/Level4277";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	drink,
	eat,
	handsOn,
	hit,
	hop,
	motion,
	posing,
	shake,
	shiver,
	shock,
	still,
	swing,
	wave,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	oval,
	picture,
	resized,
	shape,
	stand,
} from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import {
	betweenShutters,
	door,
	hotPot,
	kettle,
	ladle,
	lantern,
	shutters,
	stove,
	table,
	tofu,
	windowFrame,
} from "../kit/things";
import { consortHat, emperorHat } from "../kit/things/court";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

export default level(Level4277, () => {
	/** The embers below it light the whole room. */
	const hot = shining(resized(hotPot({ soup: "#d9261c", bubbles: 7 }), 1.15), { ...LAMPLIGHT, reach: 1150 });
	/** What the soup becomes with enough water in it. */
	const CLEAR = picture("clear soup", 166, 38, () => oval(83, 19, 83, 19, "#ffe9c2"));
	/** What he skims off. */
	const FAT = picture("fat on the soup", 166, 38, () =>
		[
			[40, 14, 17],
			[74, 27, 13],
			[86, 9, 10],
			[118, 22, 19],
			[28, 25, 8],
			[142, 13, 9],
		]
			.map(
				([x, y, r]) => oval(x, y, r, r * 0.42, "#ffc24a") + oval(x - 3, y - 1, r * 0.5, r * 0.2, "#fff0b8"),
			)
			.join(""),
	);
	/** Nobody drinks that. */
	const BILE = picture("bitter green soup", 166, 38, () => oval(83, 19, 83, 19, "#6f8f2a"));
	const gate = { style: "palace", width: 190, height: 370 } as const;
	/** Where it is even hotter. */
	const KITCHEN = combined(door({ ...gate, open: true }), [
		picture(
			"palace kitchen",
			126,
			340,
			() =>
				box(0, 0, 126, 340, "#f6c07a") +
				box(0, 292, 126, 48, "#b9784a") +
				stand(resized(stove({ color: "#c9a58a", lit: true }), 0.46), 63, 322) +
				stand(icon("pot-of-food", 92), 63, 222) +
				faint(0.75, disc(44, 112, 17, "#ffffff") + disc(70, 92, 23, "#ffffff") + disc(52, 60, 14, "#ffffff")),
		),
		0,
		-8,
	]);
	const snow = picture({ name: "handful of snow", flies: true }, 92, 70, () =>
		(
			[
				[24, 48],
				[68, 48],
				[46, 24],
			] as const
		)
			.map(([x, y]) => disc(x, y, 22, "#9cc3de") + disc(x - 1, y - 2, 20, "#ffffff"))
			.join(""),
	);
	const bowl = (name: string, soup: string, more: string) =>
		picture(
			name,
			110,
			84,
			() =>
				shape("M4 28H106Q104 80 55 80T4 28z", "#f4ead8") +
				oval(55, 28, 51, 14, "#d9c9ac") +
				oval(55, 29, 43, 10, soup) +
				more,
		);
	const PLUM_SOUP = bowl(
		"sour plum soup",
		"#7d2440",
		disc(42, 26, 8, "#b23a5c") + disc(62, 29, 8, "#b23a5c"),
	);
	/** It has stood in the snow. */
	const COLD_TEA = bowl(
		"cold herbal tea",
		"#5f4426",
		[
			[28, 10, -12],
			[56, 8, 9],
		]
			.map(([x = 0, y = 0, turn]) =>
				at(x, y, box(0, 0, 25, 23, "#a9dcf2", 5) + box(3, 3, 19, 8, "#f2fcff", 3), 1, turn),
			)
			.join(""),
	);
	/** What is in an ox before the ox has digested it: some put it into their pot. */
	const OX_BILE = bowl(
		"ox bile with herbs",
		"#6f8a2f",
		hang(icon("cow-face", 54), 55, 54) + hang(icon("herb", 34), 74, 20),
	);
	/** It has grown in through the window. */
	const branch = picture(
		"branch in bloom",
		120,
		90,
		() =>
			line("M4 84Q40 60 62 44T116 14M52 52Q60 30 56 12", "#7a4a32", 7) +
			hang(icon("cherry-blossom", 42), 56, 20) +
			hang(icon("cherry-blossom", 38), 96, 26) +
			hang(icon("cherry-blossom", 34), 30, 62),
	);
	/** What he wears below all the silk. */
	const cheerUp = picture(
		"words on a shirt",
		100,
		56,
		() => written("加", 27, 30, 46, "#e0463f") + written("油", 75, 30, 46, "#e0463f"),
	);

	/** It rises to the beams, and smells of pepper. */
	const fumes = drawing({ name: "fumes", flies: true, shines: null }, 420, 520, () =>
		[
			[150, 500, 46],
			[208, 440, 62],
			[140, 372, 70],
			[238, 300, 84],
			[130, 214, 92],
			[262, 132, 104],
			[130, 92, 84],
		]
			.map(([x, y, r]) => glow(x, y, 1.6 * r, 1.4 * r, "#fff1e0", 0.6))
			.join(""),
	);
	/** He can't stop eating, however hot he is. */
	const dips = handsOn(
		posing(
			{ handL: [56, 188], lean: -7, head: -6 },
			{ face: "tired", looks: "right", thing: byHandle(icon("chopsticks", 170), 0.12, -0.3) },
		),
		{ right: [172, 150] },
	);
	const fans = motion(0.6, { face: "tired" }, (share, _, length) => ({
		lean: 1,
		head: 2,
		handR: [138 + 12 * swing(share, length, 0.6), 150],
		handL: [70, 42],
		swing: 14 * swing(share, length, 0.6),
	}));

	return {
		row: {
			configId: 4277,
			levelName: "皇上涮火锅",
			title: "皇上快被自己涮熟了！给他降降温",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4277, {
			place: oldRoom({ only: [], time: "night", wall: "#7f9cb4" }),
			// Larger, her hat would hide his face.
			isFixed: true,
			things: (acts) => [
				motto("心静自然凉", "old"),
				thing("denglong", lantern()).at(300, 400),
				twoLooks(
					"chuanghu",
					shutters({ width: 190, height: 200, color: "#a8583a" }),
					betweenShutters(
						windowFrame({ time: "night", snow: true, width: 190, height: 200, frame: "#a8583a" }),
						"#a8583a",
					),
				).at(-220, 325),
				twoLooks("men", door(gate), KITCHEN).at(282, 55),
				person(
					"nan",
					"man-beard",
					{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
					{ ...acts("nan"), idle: dips, "4277_14": shiver() },
					{ bare: { hat: undefined }, shirt: { clothes: "tshirt", top: "white", wears: cheerUp } },
				)
					.at(34, -250)
					.scaled(1.2),
				on("nan", area("maozi", 126, 274, 264, 168)),
				// Beside the pot, which neither opens the door nor undresses him.
				area("menkou", 312, 55, 126, 370),
				area("over the pot", 230, 140, 40, 160),
				on("nan", area("yifu", -29, 16, 142, 170)),
				on("nan", area("sleeve", -88, 92, 104, 122)),
				on("nan", area("other sleeve", 164, 108, 108, 118)),
				on("nan", area("hem", -40, -212, 136, 44)),
				// She stands before his sleeve, so that her fan is seen, and felt.
				person(
					"nv",
					"woman",
					{
						clothes: "robe",
						top: "pink",
						trim: "gold",
						hat: consortHat,
						holds: icon("folding-hand-fan"),
					},
					{ idle: fans, idle2: wave({ thing: icon("folding-hand-fan") }), "4277_14": shiver() },
				)
					.at(-274, -262)
					.scaled(0.9),
				moving("zheng_qi", icon("cloud", 130), { idle: hop() }).at(-14, 270).hidden(),
				thing("qi", fumes).at(178, 250),
				thing("", table({ width: 430, height: 150, cloth: "#fff3df" })).at(40, -190),
				[108, 160, 212].map((x, i) => thing("", icon("fire", i % 2 ? 96 : 78)).at(x, -92)),
				area("flames", 160, -100, 170, 70),
				moving("huoguo", hot, {
					...acts("huoguo"),
					idle: breathe(),
					idle2: still(),
				})
					.at(160, -128)
					.scaled(1.3),
				thing("you_hua", FAT).at(160, 28).scaled(1.3),
				thing("qing_tang", CLEAR).at(160, 28).scaled(1.3).hidden(),
				thing("ku_tang", BILE).at(160, 28).scaled(1.3).hidden(),
				group(
					"li_doufu",
					[95, 157, 215].map((x, i) =>
						thing("", tofu())
							.scaled(0.42)
							.at(x, i === 1 ? 24 : 34),
					),
				).hidden(),
			],
			tray: { columns: 4 },
			speaker: "nan",
			items: {
				tang: {
					look: PLUM_SOUP,
					plays: drink,
					lands: { at: [-24, -122], size: 84 },
					hint: "红红的酸梅汤给皇上喝",
					says: "酸梅汤！酸得朕……忘了热！",
				},
				shaozi: {
					look: ladle(),
					onto: "huoguo",
					plays: shake(),
					hint: "汤勺拖进锅里，撇掉油花",
					says: "撇掉油花……哎！朕的肉也撇走了。",
				},
				doufu: {
					look: tofu(),
					onto: "huoguo",
					plays: hit(),
					hint: "白豆腐拖进锅里，去去火气",
					says: "嫩豆腐下锅！它也喊烫。",
				},
				nv: { by: "tap", hint: "点一下娘娘，她的扇子别闲着", says: [["nv", "扇扇子？一下一两银子哦。"]] },
				men: {
					by: "tap",
					onto: ["menkou", "over the pot"],
					hint: "点一下右边的门，打开",
					says: "开门！有风！……是厨房的热风。",
				},
				chuang: {
					by: "tap",
					onto: "chuanghu",
					hint: "点一下左边的窗，外面下雪呢",
					says: "外面下雪了？！那朕在热什么！",
				},
				shuihu: {
					look: kettle("#5f93c9"),
					onto: "huoguo",
					plays: shake(),
					hint: "蓝水壶拖到锅上，给辣汤兑水",
					says: "兑点水……清汤了。委屈朕了。",
				},
				maozi: { by: "tap", hint: "点一下皇冠，摘掉它", says: "摘掉皇冠！头顶冒出一朵云。" },
				yifu: {
					by: "tap",
					onto: ["yifu", "sleeve", "other sleeve", "hem"],
					hint: "点一下皇上的黄袍子，脱掉它",
					says: "脱掉龙袍！里面是……印着“加油”的汗衫。",
				},
				meihua: {
					look: resized(branch, 0.7),
					held: branch,
					at: [-266, 288],
					plays: adore(),
					hint: "先点开左边的窗，再把梅花拖给皇上",
					says: "望梅止渴，朕闻梅止汗！",
				},
				cha: {
					look: COLD_TEA,
					plays: drink,
					hint: "漂着冰块的凉茶给皇上喝",
					says: "凉茶！……苦得朕打了个冷战。",
				},
				xue: {
					look: snow,
					at: [-170, 268],
					plays: shock,
					hint: "先点开左边的窗，再把窗台上的雪拖给皇上",
					says: "哇！谁往朕脖子里塞雪！……舒服！",
				},
				flames: { by: "tap" },
				denglong: { by: "tap" },
				"shuihu>flames": {},
				niubie: {
					look: OX_BILE,
					onto: "huoguo",
					plays: eat({ thing: icon("fire", 150), face: "angry" }),
					says: "牛瘪下锅？！又苦又烫，朕要喷火啦！",
				},
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				1: ["nan", "好吃！可是……朕好像也熟了！"],
				5: ["nan", "好冷！谁脱了朕的龙袍？！"],
				7: effect("pour", "4277_pour"),
				23: ["nan", "火不能灭！朕还没吃饱呢！"],
				24: ["nan", "牛瘪？牛肚子里的草汁？！别放！"],
				25: ["nan", "朕想闻点凉的……窗外什么这么香？"],
				26: ["nan", "爱妃，你手里的扇子，是摆设吗？"],
				27: ["nan", "朕的头顶，怎么又沉又闷？"],
				28: ["nan", "朕……是不是穿多了？"],
				29: ["nan", "窗都开了，怎么没有穿堂风？"],
				30: ["nan", "别吹灯！黑灯瞎火，朕会夹到自己！"],
				20: ["nan", "往锅里招呼！锅凉了，朕才凉。"],
				21: ["nan", "别便宜了锅！往朕脖子里塞！"],
				22: ["nan", "这是给朕喝的！锅又不渴！"],
				18: ["nv", "……是您自己脱的。"],
			},
		}),
	};
});
