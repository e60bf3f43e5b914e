import type { Picture } from "../../engine";
import { Level4211 } from "../../game/subLevelCode4/Level4211";
import {
	adore,
	keeping,
	kneel,
	laugh,
	motion,
	posing,
	pull,
	push,
	shake,
	shiver,
	shock,
	sneak,
	still,
	sweat,
	swing,
	think,
} from "../kit/figures";
import { across, glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { bareWall } from "../kit/places";
import { at, box, disc, dots, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bottleOfWater, perfume } from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { moving, person, stages } from "../scene/people";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level4211, () => {
	/** A lamp for each floor: the lift sinks by one from answer to answer. */
	const floors = (found: number): Picture =>
		picture(
			`floors ${found}`,
			90,
			420,
			() =>
				box(0, 0, 90, 420, "#5b6b82", 16) +
				box(7, 7, 76, 406, "#e3e8f0", 11) +
				shape(found === 10 ? "M30 38L45 16L60 38z" : "M30 18H60L45 40z", "#f0464d") +
				times(11, (i) => {
					const y = 64 + i * 33;
					return (
						disc(45, y, 14, "#8b95a8") +
						disc(45, y, 11, i === found ? "#ffa31a" : "#ffffff") +
						(i === found ? glow(45, y, 30, 30, "#ffc95c", 0.7) : "")
					);
				}),
		);
	/** A rail along the wall, with straps for what has been caught. */
	const rail = picture(
		"rail",
		640,
		110,
		() =>
			line("M10 84H630", "#7f6a4a", 20) +
			line("M10 80H630", "#e2b964", 12) +
			[24, 616].map((x) => box(x - 9, 66, 18, 40, "#a98442", 6)).join(""),
	);
	/** Holds one of them. */
	const strap = (x: number) => line(`M${x - 30} 84Q${x} 52 ${x + 30} 84`, "#f0685a", 9);
	const straps = picture("straps", 640, 110, () => times(8, (i) => strap(52 + i * 76)));
	/** The lamp, without its bulb, on a rod: on a tall phone the ceiling is further up. */
	const socket = picture(
		"socket",
		110,
		180,
		() =>
			box(49, 0, 12, 136, "#a9b3c6") +
			box(0, 130, 110, 22, "#8b95a8", 8) +
			box(30, 148, 50, 30, "#5b6b82", 6),
	);
	/** A shelf with a strap, which holds what stands on it. */
	const shelf = picture(
		{ name: "shelf", stands: "firmly", carries: "on boards", furnishes: true },
		150,
		24,
		() => box(0, 0, 150, 24, "#8b95a8", 8) + box(8, 4, 134, 6, "#c3cbd8", 3),
	);
	/** Its bulb, as it hangs there. */
	const lamp = picture("bulb in its socket", 90, 90, () =>
		at(90, 90, markup(icon("light-bulb", 90)), 1, 180),
	);
	/** Panels of wood between strips of steel, and a mirror. */
	const cabin = picture(
		"cabin",
		1100,
		1700,
		() =>
			box(0, 0, 1100, 1700, "#d9c3a0") +
			[175, 365, 555, 745]
				.map((x) =>
					across(
						[
							[0, "#eddcbd"],
							[1, "#d8bd92"],
						],
						(fill) => box(x + 6, -10, 178, 1240, fill, 10),
					),
				)
				.join("") +
			[175, 365, 555, 745, 935].map((x) => box(x - 5, 0, 10, 1240, "#b9c0cc")).join("") +
			box(0, 1226, 1100, 44, "#8b95a8") +
			box(0, 1270, 1100, 430, "#a8876a") +
			times(7, (i) => line(`M${-60 + i * 200} 1700L${150 + i * 133} 1272`, "#96765a", 6)),
	);
	/** He walks on it. */
	const ceiling = picture(
		"ceiling",
		1100,
		420,
		() =>
			box(0, 0, 1100, 420, "#c3ccd9") +
			box(0, 396, 1100, 24, "#8b95a8") +
			times(5, (i) => box(90 + i * 200, 340, 120, 20, "#fff3cf", 8)),
	);
	/** A hole in the wall, and what is seen in it, or before it. */
	const hatch = (name: string, what: () => string) =>
		picture(
			name,
			210,
			120,
			() => box(0, 0, 150, 120, "#8b95a8", 10) + box(12, 12, 126, 96, "#2b3350", 8) + what(),
		);
	const shutHatch = hatch(
		"shut hatch",
		() => box(12, 12, 126, 96, "#a9b3c6", 8) + line("M50 60H100", "#5b6b82", 10),
	);
	/** Somebody's noodles get out of it: they float, too. */
	const hatchAjar = hatch(
		"hatch ajar",
		() =>
			line("M132 40Q146 14 160 28T180 20T200 30M140 52Q158 32 172 46T192 44T206 56", "#ffd76a", 7) +
			at(132, 72, hang(icon("steaming-bowl", 74), 0, 0), 1, 24) +
			shape("M6 4L98 16V106L6 116z", "#c3cbd8") +
			shape("M98 16L106 20V102L98 106z", "#6f7890") +
			line("M58 61L84 61", "#5b6b82", 10),
	);
	const openHatch = hatch("open hatch", () => at(38, 24, markup(icon("steaming-bowl", 74))));

	/** Nothing says which way is up. */
	const adrift = (name: IconName, angle: number, size = 100) =>
		picture(
			`${name} adrift`,
			size,
			size,
			() =>
				`<g transform="rotate(${angle} ${size / 2} ${size / 2})">${at(6, 6, markup(icon(name, size - 12)))}</g>`,
		);

	/** It stands where it belongs, and a strap on the wall holds it. */
	const tiedDown = picture(
		"scent tied to the wall",
		130,
		100,
		() =>
			at(28, -6, markup(perfume()), 0.84) +
			line("M8 60H122", "#f28b74", 11) +
			[8, 122].map((x) => disc(x, 60, 8, "#5b6b82")).join(""),
	);

	/** To and fro along the ceiling, on the telephone: he hasn't noticed. */
	const pacesAloft = motion(
		8,
		{ face: "friendly" },
		(share, _, length) => {
			const step = swing(share, length, 0.8);
			return {
				x: 130 * swing(share, length, 8),
				tilt: 180,
				legL: 20 * step,
				legR: 20 * step,
				handL: [92 - 12 * step, 18 + 8 * Math.abs(step)],
				handR: [96, 192],
				talking: swing(share, length, 0.32) > 0,
			};
		},
		{ thing: icon("mobile-phone", 70) },
	);
	/** So much higher all this is on a tall phone: below it there is room for words. */
	const UP = 80;
	const caught = (name: string, look: Picture, place: number) =>
		thing(name, look)
			.scaled(74 / look.height)
			.at(-292 + place * 76, 126)
			.hidden();

	/** She has the straps, and everybody sees where they are. */
	const TO_TIE = ["nv2", "straps"];

	const yogaTrousers = picture(
		"yoga trousers",
		110,
		130,
		() =>
			shape("M20 4H90L104 126H72L57 50H53L38 126H6z", "#8a5cc9") +
			box(18, 0, 74, 18, "#6b3fa8", 6) +
			line("M26 30L18 112M84 30L92 112", "#c9a8f2", 6),
	);
	/** Round her neck, and nothing keeps their legs down: they wave above her shoulder. */
	const dancing = picture("yoga trousers that dance", 340, 400, () =>
		at(
			20,
			0,
			line("M190 150Q258 152 262 84T246 10", "#6b3fa8", 30) +
				line("M196 156Q316 172 324 44", "#8a5cc9", 30) +
				line("M246 22L247 10M324 56V44", "#c9a8f2", 32) +
				shape("M87 118Q150 150 213 118Q223 132 219 148Q150 188 81 148Q77 132 87 118z", "#8a5cc9") +
				shape("M87 118Q150 150 213 118L216 125Q150 158 84 125z", "#6b3fa8"),
		),
	);
	/** Every lift has one: it praises the lift. */
	const poster = picture(
		"poster of a rocket",
		96,
		120,
		() =>
			shape("M4 6L92 0L96 112Q84 120 72 113L0 118z", "#ffd23f") +
			shape("M10 13L86 8L89 82L8 86z", "#3f6fd0") +
			hang(icon("rocket", 66), 48, 48) +
			line("M14 97H80M22 107H62", "#d9453b", 6) +
			[
				[8, 6, -38],
				[90, 4, 40],
			]
				.map(([x, y, turn]) => at(x, y, box(-12, -5, 24, 10, "#f4ecd8", 2), 1, turn))
				.join(""),
	);
	const towel = picture(
		"towel",
		110,
		100,
		() =>
			shape("M8 24Q34 2 58 16T104 10Q94 50 104 84Q78 98 54 86T10 92Q18 56 8 24z", "#5fc4c9") +
			line("M20 30Q40 16 58 28T94 24M20 78Q40 68 56 76T94 74", "#ffffff", 7),
	);
	/** A pocketful of chewing gum, which gets out by itself. */
	const pocket = picture(
		"pocket of gum",
		120,
		130,
		() =>
			dots("#ff8fc0", 14, [
				[40, 34],
				[76, 18],
				[92, 46],
			]) +
			dots("#ffd1e6", 5, [
				[36, 29],
				[72, 13],
				[88, 41],
			]) +
			shape("M14 56H98V108Q98 126 80 126H32Q14 126 14 108z", "#4a7fc9") +
			box(10, 50, 92, 16, "#3a68ad", 6) +
			line("M24 76V106Q24 116 34 116H78Q88 116 88 106V76", "#ffd76a", 4),
	);

	return {
		row: {
			configId: 4211,
			levelName: "全飘起来了",
			title: "电梯太快，什么都飘起来了！\n飘着的，都交给橙衣姑娘绑好",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [0, 50], width: 900 },
		...itemScene(Level4211, {
			place: bareWall({ wall: "#dbe2ee", floor: "#9aa6ba" }),
			things: (acts) => [
				thing("", cabin),
				thing("", socket).at(305, 551),
				higher(thing("", ceiling).at(0, 690), UP),
				thing("", shelf).at(300, 26),
				thing("", rail).at(-24, 115),
				thing("straps", straps).at(-24, 115),
				stages("dian_ti_an_niu", 10, floors).at(325, -440),
				moving("jian_xiu_kou", hatchAjar, {
					idle2: shake({ shows: openHatch }),
					shut: still({ shows: shutHatch }),
				})
					.at(-255, 395)
					.inSight(),
				caught("piao_lajidai", icon("wastebasket", 74), 0),
				caught("zhi_wu", icon("potted-plant", 74), 1),
				caught("piao_hai_bao", poster, 2),
				caught("mao_jing_2", towel, 3),
				caught("piao_paopaot", pocket, 4),
				caught("piao_ku_zi", yogaTrousers, 5),
				caught("piao_mao_zi", icon("top-hat", 74), 6),
				caught("piao_ping_zi", bottleOfWater(), 7),
				higher(
					person(
						"nan",
						"man-beard",
						{ clothes: "suit", top: "navy", shadow: false },
						{
							idle: pacesAloft,
							"4211_12": kneel({ face: "shocked", look: { shadow: true } }),
							"4211_13": keeping(shock(), { tilt: 180 }),
						},
					)
						.at(0, 375)
						.scaled(0.8)
						.inSight(),
					UP,
				),
				person(
					"nv1",
					"woman-curly-hair",
					{ clothes: "sporty", top: "sky", bottom: "navy" },
					{
						idle: posing(
							{ handL: [72, 42], handR: [150, 128], lean: -7, head: -6 },
							{ face: "alarmed", watches: "up right" },
						),
					},
					{ ku_zi: { wears: dancing }, mao_zi: { hat: icon("top-hat", 130) } },
				)
					.at(-200, -440)
					.scaled(1.05),
				person(
					"nv2",
					"woman-blonde-hair",
					{ clothes: "jacket", top: "orange" },
					{
						idle: posing(
							{ handL: [70, 290], handR: [96, 60], lean: 4 },
							{ face: "startled", watches: "up left" },
						),
						...acts("nv2"),
					},
				)
					.at(196, -440)
					.scaled(1.16),
				veil("4211_14", "#10142e", 217).above(17).hidden(),
				grabber(icon("dashing-away", 420)),
			],
			speaker: "nv2",
			items: {
				lajitong: {
					onto: TO_TIE,
					look: adrift("wastebasket", 38, 128),
					held: "wastebasket",
					at: [44, -84],
					plays: pull(),
					hint: "垃圾桶给橙衣姑娘",
					says: "垃圾在天上飘，叫“人造卫星”。",
				},
				zhiwu: {
					onto: TO_TIE,
					look: adrift("potted-plant", -24, 142),
					held: "potted-plant",
					at: [-20, -210],
					plays: adore(),
					hint: "盆栽给橙衣姑娘，系好",
					says: "它不知道哪边是上，长成了蝴蝶结。",
				},
				jianxiukou: {
					by: "tap",
					onto: "jian_xiu_kou",
					hint: "点左上角没关好的小门",
					says: "检修口没关！谁藏的方便面？",
				},
				haibao: {
					onto: TO_TIE,
					look: turned(poster, 22, 136, 148),
					held: poster,
					at: [310, 200],
					plays: think(),
					hint: "飘着的海报给橙衣姑娘",
					says: "上下都不分了，怎么挂都不歪！",
				},
				maojin: {
					onto: TO_TIE,
					look: turned(towel, -24, 142, 136),
					held: towel,
					at: [-310, 214],
					plays: sweat(),
					hint: "青色毛巾给橙衣姑娘",
					says: "擦汗？汗早飞到经理脸上了。",
				},
				koudai: {
					onto: TO_TIE,
					look: turned(pocket, 20, 156, 164),
					held: pocket,
					at: [312, 318],
					plays: adore(),
					hint: "蓝口袋给橙衣姑娘，别漏糖",
					says: "一口袋泡泡糖，还没吹就成泡泡了！",
				},
				yujiaku: {
					onto: TO_TIE,
					look: yogaTrousers,
					plays: push(),
					hint: "同事脖子上的紫裤子，给橙衣姑娘",
					says: "你的瑜伽裤，自己在练瑜伽！绑了！",
				},
				baobao: {
					onto: TO_TIE,
					look: adrift("backpack", 28, 130),
					held: "backpack",
					at: [-20, -330],
					plays: laugh(),
					hint: "红背包给橙衣姑娘",
					says: "好重……不对，这里什么都不重！",
				},
				maozi: {
					onto: TO_TIE,
					look: "top-hat",
					plays: shock,
					hint: "同事头上的高帽，给橙衣姑娘",
					says: "帽子也绑！不然它比你先到一楼。",
				},
				shuiping: {
					onto: TO_TIE,
					look: turned(bottleOfWater(), -48, 112, 110),
					held: bottleOfWater(),
					at: [-316, 330],
					plays: sneak(),
					hint: "水瓶给橙衣姑娘，别洒",
					says: "轻轻地……水洒了，得一颗一颗捞！",
				},
				xiangshui: {
					look: tiedDown,
					held: perfume(),
					at: [300, 88],
					plays: shiver({ thing: perfume(), face: "straining" }),
					says: "谁的香水？阿……阿……",
				},
				dengpan: { look: lamp, at: [305, 430], plays: shock },
				nan: { by: "tap" },
			},
			voices: { nv1: "woman", nv2: "girl", nan: "man" },
			lines: {
				28: ["nv1", "那是灯！拆了就全黑了！"],
				1: ["nv1", "一百层，十秒到！飘着的快绑好！"],
				2: ["nv2", "嘘——经理在打电话，还没发现。"],
				6: ["nv1", "那是备用燃料……我的燃料。"],
				12: ["nv1", "里面没有零食！……嚼嚼嚼。"],
				15: ["nan", "（咚！）喂？一楼了？……我怎么坐地上了？"],
				16: ["nv2", "什么都绑好了……就是没敢绑您！"],
				18: ["nv1", "别打喷嚏！你会飞上去的！"],
				19: ["nan", "谁干的？！又得从顶楼重来！"],
				23: ["nv1", "我在看楼层！给橙衣服的她！"],
				25: ["nv2", "经理可不敢绑！打断他，要扣工资！"],
				26: ["nv2", "它早绑好了，没飘！我一闻香水就阿……阿……"],
				27: ["nv2", "别往经理身上挂！给我！"],
				20: effect("spray", "4211_scent"),
				21: effect("electric", "4211_light"),
				22: effect("whoosh", "4211_away"),
			},
		}),
	};
});
