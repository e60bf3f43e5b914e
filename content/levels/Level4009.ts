import { Level4009 } from "../../game/subLevelCode4/Level4009";
import { laugh, pull, push, shake, shock, sweat } from "../kit/figures";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import { box, disc, line, markup, mirrored, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { rock, tree } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { group, thing } from "../scene/thing";

const hill = picture(
	"hill",
	900,
	1100,
	() =>
		shape("M0 560L900 80V1100H0z", "#9ccf7f") +
		shape("M0 600L900 120V210L0 690z", "#c9b79a") +
		line("M20 640L880 182", "#fff8e8", 8),
);
const copter = picture(
	"bamboo copter",
	92,
	92,
	() =>
		box(42, 30, 9, 56, "#c98752", 4) +
		oval(24, 28, 22, 8, "#ffcb45") +
		oval(68, 28, 22, 8, "#ffb52e") +
		disc(46, 28, 7, "#8a5230"),
);
const braid = icon("firecracker", 92);
const wheels = [
	[-102, 54],
	[102, 54],
] as const;
/** Its front looks up the hill. */
const bike = picture("bike", 380, 380, () => mirrored(380, markup(icon("motorcycle", 380))));

export default level(Level4009, () => ({
	row: {
		configId: 4009,
		levelName: "摩托上坡",
		title: "摩托车爬不上坡！\n给轮子加点料",
		time: 150,
		tipType: "E",
	},
	card: { at: [0, -110], width: 740 },
	clips: [effect("car", "4009_4")],
	...itemScene(Level4009, {
		place: mountain({ only: [] }),
		things: () => [
			thing("", hill).at(0, -330),
			thing("", tree({ width: 300, height: 480 })).at(260, 250),
			moving("mo_tuo", bike, { idle2: shake, "4009_14": shake })
				.at(40, -225)
				.turned(26)
				.holding(
					group(
						"lun",
						Array.from({ length: 12 }, (_, i) =>
							slotAt(wheels[i % 2][0] + (((i >> 1) % 3) - 1) * 34, wheels[i % 2][1] + (i > 5 ? 30 : -4), 58),
						),
					),
				),
			thing("shi_tou", rock({ width: 110, height: 70 })).at(222, -112),
			animal("gou", "dog", { size: 140, mirrored: true }, { idle2: pull, rides: laugh }).at(90, -378),
			person(
				"nan",
				"man-beard",
				{ clothes: "sporty", top: "red" },
				{ idle: sweat, pushes: push, slaps: shock, shock },
			)
				.at(-285, -285)
				.scaled(0.78),
			person(
				"nv",
				"woman-red-hair",
				{ clothes: "overalls", top: "purple", holdsIn: "left" },
				{ idle3: push, shock },
				{ xie: { holds: icon("running-shoe", 110) } },
			)
				.at(285, -392)
				.scaled(0.7),
		],
		tray: { columns: 6, cell: 92 },
		onto: "mo_tuo",
		speaker: "nan",
		items: {
			zhu_qing_ting: { look: copter, hint: "会转，说不定会飞", says: "竹蜻蜓！轮子想飞，车不答应。" },
			qi_zi: { look: "triangular-flag", hint: "先把气势做足", says: "插面旗，气势上去了，车没上去。" },
			tie_lian: { look: "chains", hint: "下雪天轮子也戴它", says: "铁链防滑，跟雪地学的。" },
			xie: {
				look: "running-shoe",
				hint: "她手里提着一只鞋",
				says: [["nv", "给轮子穿鞋？我的限量版！"]],
			},
			shu_zhi: { look: "herb", hint: "随手折一枝", says: "树枝一绑，顺便把路扫干净了。" },
			shou_biao: { look: "watch", hint: "让轮子知道几点了", says: "让它看看表：快迟到啦！" },
			ding_zi: { look: "nut-and-bolt", hint: "小小的，很抓地", says: "螺丝防滑！轮胎，你忍一忍。" },
			bian_zi: { look: braid, at: [-20, -60], hint: "把后备箱往上掀", says: "鞭炮！火箭推进器，捂好耳朵！" },
			niao_wo: {
				look: icon("nest-with-eggs", 130),
				at: [250, 300],
				hint: "树上有个窝",
				says: "鸟妈妈说：开慢点，车上有蛋。",
			},
			nv: {
				by: "left",
				worn: icon("dashing-away", 92),
				hint: "把她往左拨，到后面去推",
				says: [["nv", "我推！你踩油门！"]],
			},
			gou: {
				by: ["right", "up"],
				worn: icon("bone", 92),
				hint: "把狗狗往右拨，到前面去拉",
				says: "狗狗在前面拉，这叫一狗力！",
			},
			shi_tou: {
				by: "tap",
				worn: icon("sparkles", 92),
				hint: "轮子前面是不是有什么？",
				says: "前面有块石头？！怎么没人说！",
			},
			mo_tuo: { by: "up" },
		},
		voices: { nan: "man", nv: "woman" },
		lines: {
			1: ["nan", "油门踩到底了，它还在往后退！"],
			3: ["nan", "动了动了！冲——啊——"],
			16: ["nv", "先给轮子戴上铁链，不然滑到我脚上！"],
			15: ["nan", "上去了！……等等，骑车的是狗？！"],
		},
	}),
}));
