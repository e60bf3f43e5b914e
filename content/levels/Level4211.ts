import type { Picture } from "../../engine";
import { Level4211 } from "../../game/subLevelCode4/Level4211";
import {
	adore,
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
import { across, glow, lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { bareWall } from "../kit/places";
import { at, box, disc, dots, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { itemScene } from "../scene/itemScene";
import { moving, person, stages } from "../scene/people";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level4211, () => {
	/** Of steel, with its bolts. */
	const rim = () =>
		lit("#aab2c4", (fill) => disc(110, 110, 109, fill)) +
		disc(110, 110, 90, "#6f7890") +
		times(10, (i) => disc(110 + 99 * Math.cos(i * 0.628), 110 + 99 * Math.sin(i * 0.628), 5, "#e6eaf2"));
	const porthole = picture(
		"porthole",
		220,
		220,
		() =>
			rim() +
			disc(110, 110, 84, "#1d2548") +
			dots("#ffffff", 2.4, [
				[62, 60],
				[92, 40],
				[150, 50],
				[172, 84],
				[50, 104],
				[176, 140],
				[120, 34],
			]) +
			glow(110, 128, 84, 84, "#7fc4ff", 0.5) +
			at(44, 62, markup(icon("globe-showing-asia-australia", 132))),
	);
	/** How near the ground is: the rocket sinks from answer to answer. */
	const height = (found: number): Picture =>
		picture(
			`height ${found}`,
			90,
			420,
			() =>
				box(0, 0, 90, 420, "#33415c", 20) +
				line("M45 30V390", "#7fd8be", 8) +
				line(
					times(11, (i) => `M30 ${34 + i * 35}h30`),
					"#7fd8be",
					5,
				) +
				at(15, 4 + found * 34, markup(icon("rocket", 60))),
		);
	/** Straps on the wall, which hold what has been caught. */
	const landed = picture(
		"porthole on the ground",
		220,
		220,
		() =>
			rim() +
			disc(110, 110, 84, "#a9e0ff") +
			shape("M24 130H196Q176 198 110 198Q44 198 24 130z", "#7cc96b") +
			at(62, 64, markup(icon("house-with-garden", 96))),
	);
	/** The lamp on the wall, without its bulb. */
	const socket = picture(
		"socket",
		110,
		50,
		() => box(0, 0, 110, 22, "#8b95a8", 8) + box(30, 18, 50, 30, "#5b6b82", 6),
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
	/** The ribs and the floor of the cabin. */
	const cabin = picture(
		"cabin",
		1100,
		1700,
		() =>
			// Padded, since here everybody bumps into everything.
			[0, 366, 746]
				.flatMap((x, column) =>
					[-20, 300, 620, 940].map((y) =>
						across(
							[
								[0, "#e9eef8"],
								[1, "#c3ccdf"],
							],
							(fill) => box(x + 8, y + 8, column === 1 ? 364 : 344, 304, fill, 34),
						),
					),
				)
				.join("") +
			// Whatever keeps them alive runs along the ceiling.
			line("M0 236Q180 300 330 232T640 240T1100 214", "#6f7890", 13) +
			line("M0 262Q200 330 350 256T660 268T1100 246", "#f0a24a", 9) +
			line("M0 214Q160 262 320 208T620 214T1100 186", "#58a7a0", 9) +
			[250, 560, 860]
				.map(
					(x) =>
						box(x, 196, 34, 84, "#8b95a8", 7) +
						disc(x + 17, 208, 5, "#e6eaf2") +
						disc(x + 17, 268, 5, "#e6eaf2"),
				)
				.join("") +
			box(360, 306, 190, 84, "#a9b3c6", 12) +
			times(6, (i) => box(378 + i * 27, 322, 13, 52, "#6f7890", 5)) +
			glow(776, 398, 460, 460, "#6fb4ff", 0.5) +
			line("M0 622H1100", "#9fabc4", 16) +
			line("M0 618H1100", "#eef2fa", 5) +
			[220, 480, 620, 900].map((x) => box(x, 604, 22, 40, "#7f8ca3", 6)).join("") +
			times(16, (i) => shape(`M${i * 80 - 20} 1262l24 -26h34l-24 26z`, "#f2b84a")) +
			box(0, 1270, 1100, 430, "#9aa6ba") +
			box(0, 1262, 1100, 16, "#7f8ca3") +
			times(5, (i) => box(80 + i * 210, 1330, 120, 14, "#8996ad", 7)),
	);
	const straps = picture(
		"straps",
		470,
		170,
		() =>
			box(0, 0, 470, 170, "#b4bccb", 16) +
			line("M10 50H460M10 120H460M90 0V170M200 0V170M310 0V170M410 0V170", "#f28b74", 10),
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
			at(15, 0, markup(icon("lotion-bottle", 100))) +
			line("M8 60H122", "#f28b74", 11) +
			[8, 122].map((x) => disc(x, 60, 8, "#5b6b82")).join(""),
	);

	/** Asleep, and nearly level. */
	const floats = motion(6, { face: "asleep" }, (share, _, length) => ({
		x: 16 * swing(share, length, 6),
		up: 40 + 14 * swing(share, length, 3),
		tilt: 58 + 7 * swing(share, length, 6, 0.25),
		handL: [116, 168],
		handR: [110, 196],
		legL: -20,
		legR: 16,
	}));
	/** So much higher all this is on a tall phone: below it there is room for words. */
	const UP = 80;
	const caught = (name: string, look: IconName, place: number) =>
		higher(
			thing(name, icon(look, 74))
				.at(-290 + (place % 4) * 106, 478 - Math.floor(place / 4) * 76)
				.hidden(),
			UP,
		);

	/** She has the straps, and everybody sees where they are. */
	const TO_TIE = ["nv2", "straps"];

	/** Nothing keeps its end down: it waves above her shoulder. */
	const dancing = picture("scarf that dances", 340, 400, () =>
		at(
			20,
			0,
			shape("M206 140Q282 164 300 108Q312 60 276 34L300 8Q352 48 338 112Q318 200 216 176z", "#b3202a") +
				shape("M200 132Q276 156 294 100Q306 52 270 26L294 0Q346 40 332 104Q312 192 208 168z", "#e8323c") +
				line("M270 26L262 18M280 14L272 6M292 4L286 -2", "#b3202a", 7) +
				shape("M87 118Q150 150 213 118Q223 132 219 148Q150 188 81 148Q77 132 87 118z", "#e8323c") +
				shape("M87 118Q150 150 213 118L216 125Q150 158 84 125z", "#b3202a"),
		),
	);

	return {
		row: {
			configId: 4211,
			levelName: "全飘起来了",
			title: "飞船马上落地！\n飘着的，都交给橙衣姑娘绑好",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4211, {
			place: bareWall({ wall: "#dbe2ee", floor: "#9aa6ba" }),
			things: (acts) => [
				thing("", cabin),
				higher(thing("", porthole).at(226, 452).scaled(1.3), UP),
				higher(thing("di_mian", landed).at(226, 452).scaled(1.3).hidden(), UP),
				thing("", socket).at(0, 128),
				thing("", shelf).at(300, 26),
				higher(thing("straps", straps).at(-150, 440), UP),
				stages("dian_ti_an_niu", 10, height).at(325, -440),
				moving("jian_xiu_kou", hatchAjar, {
					idle2: shake({ shows: openHatch }),
					shut: still({ shows: shutHatch }),
				})
					.at(-260, 50)
					.inSight(),
				caught("piao_lajidai", "wastebasket", 0),
				caught("zhi_wu", "potted-plant", 1),
				caught("piao_hai_bao", "framed-picture", 2),
				caught("mao_jing_2", "sponge", 3),
				caught("piao_paopaot", "bubbles", 4),
				caught("piao_ku_zi", "scarf", 5),
				caught("piao_mao_zi", "top-hat", 6),
				caught("piao_ping_zi", "cup-with-straw", 7),
				higher(
					person(
						"nan",
						"man-beard",
						{ clothes: "spacesuit", top: "white", shadow: false },
						{
							idle: floats,
							"4211_12": kneel({ face: "shocked" }),
							"4211_13": shock(),
						},
					)
						.at(70, 14)
						.scaled(1.22)
						.inSight(),
					UP,
				),
				person(
					"nv1",
					"woman-curly-hair",
					{ clothes: "spacesuit", top: "sky" },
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
					{ clothes: "spacesuit", top: "orange" },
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
					hint: "垃圾桶飘到天上了",
					says: "垃圾在天上飘，叫“人造卫星”。",
				},
				zhiwu: {
					onto: TO_TIE,
					look: adrift("potted-plant", -24, 142),
					held: "potted-plant",
					at: [-20, -210],
					plays: adore(),
					hint: "有位绿色乘客，没系安全带",
					says: "它不知道哪边是上，长成了蝴蝶结。",
				},
				jianxiukou: {
					by: "tap",
					onto: "jian_xiu_kou",
					hint: "墙上有个小门没关严",
					says: "检修口没关！谁藏的方便面？",
				},
				haibao: {
					onto: TO_TIE,
					look: adrift("framed-picture", 22, 126),
					held: "framed-picture",
					at: [310, 196],
					plays: think(),
					hint: "墙上掉下来的，不往下掉",
					says: "太空不分上下，怎么挂都不歪！",
				},
				maojin: {
					onto: TO_TIE,
					look: adrift("sponge", -34, 84),
					held: "sponge",
					at: [-326, 160],
					plays: sweat(),
					hint: "擦汗的东西在乱飞",
					says: "擦汗？汗早飞到队长脸上了。",
				},
				bubbles: {
					onto: TO_TIE,
					look: "bubbles",
					at: [300, 310],
					plays: adore(),
					hint: "水变成圆的了",
					says: "水珠装进口袋，像养了三条鱼。",
				},
				scarf: {
					onto: TO_TIE,
					look: "scarf",
					plays: push(),
					hint: "同事脖子上的，也会飘",
					says: "你的围巾自己在跳舞，绑了！",
				},
				baobao: {
					onto: TO_TIE,
					look: adrift("backpack", 28, 130),
					held: "backpack",
					at: [-20, -330],
					plays: laugh(),
					hint: "谁的背包？看着很沉",
					says: "好重……不对，这里什么都不重！",
				},
				maozi: {
					onto: TO_TIE,
					look: "top-hat",
					plays: shock,
					hint: "同事头上的，像个飞碟",
					says: "帽子也绑！昨晚它吓到了外星人。",
				},
				shuiping: {
					onto: TO_TIE,
					look: adrift("cup-with-straw", -48, 92),
					held: "cup-with-straw",
					at: [-310, 270],
					plays: sneak(),
					hint: "汽水千万别摇",
					says: "轻轻地……汽水一摇，我们就拐弯了。",
				},
				xiangshui: {
					look: tiedDown,
					held: "lotion-bottle",
					at: [300, 88],
					plays: shiver({ thing: icon("lotion-bottle", 120), face: "straining" }),
					says: "谁的香水？阿……阿……",
				},
				dengpan: { look: lamp, at: [0, 66], plays: shock },
				nan: { by: "tap" },
			},
			voices: { nv1: "woman", nv2: "girl", nan: "man" },
			lines: {
				28: ["nv1", "那是灯！拆了就全黑了！"],
				1: ["nv1", "磁力鞋踩稳！飘着的全要绑好！"],
				2: ["nv2", "嘘——队长睡着了，他也在飘。"],
				6: ["nv1", "那是备用燃料……我的燃料。"],
				12: ["nv1", "里面没有零食！……嚼嚼嚼。"],
				15: ["nan", "（咚！）到家了？……我怎么在地上？"],
				16: ["nv2", "什么都绑好了……就是没敢绑您！"],
				18: ["nv1", "别打喷嚏！你会飞出去的！"],
				19: ["nan", "谁干的？！又得多绕地球一圈！"],
				23: ["nv1", "我在看高度！给橙衣服的她！"],
				25: ["nv2", "队长可不敢绑！吵醒他，要扣工资！"],
				26: ["nv2", "它早绑好了，没飘！我一闻香水就阿……阿……"],
				27: ["nv2", "别往队长身上挂！给我！"],
				24: ["nv2", "灯泡没在飘啊……我拧它干嘛？"],
				20: effect("spray", "4211_scent"),
				21: effect("electric", "4211_light"),
				22: effect("whoosh", "4211_away"),
			},
		}),
	};
});
