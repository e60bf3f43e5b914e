import { Level4212 } from "../../game/subLevelCode4/Level4212";
import { breathe, phone, shake, shiver, shock, sweat, talk, work } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { box, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { drape } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { country, roadside } from "../scene/roadside";
import { area, thing } from "../scene/thing";
import { draggable, tells } from "../scene/toolkit";
import { words } from "../scene/words";

const truck = picture(
	"truck",
	700,
	400,
	() =>
		box(390, 4, 304, 296, "#fff3dc", 16) +
		box(390, 200, 304, 40, "#f0464d") +
		shape("M10 300V180Q10 150 40 120L90 40Q100 20 130 20H400V300z", "#5087ff") +
		shape("M44 160L104 52Q110 42 124 42H380V160z", "#d5f1fb") +
		box(6, 290, 688, 44, "#3f4656", 12) +
		box(0, 240, 30, 36, "#fff0b0", 10) +
		[120, 480, 610].map((x) => disc(x, 336, 54, "#3a3340") + disc(x, 336, 28, "#dfe4ea")).join(""),
);
/** What hides the legs of those who sit in the truck. */
const cabSide = picture(
	"cab door",
	390,
	124,
	() =>
		box(0, 0, 390, 124, "#5087ff") +
		line("M204 4V120", "#3d63c9", 5) +
		box(150, 20, 42, 12, "#3d63c9", 6) +
		box(222, 20, 42, 12, "#3d63c9", 6),
);
const chute = picture(
	"parachute",
	150,
	150,
	() =>
		shape("M6 70Q75 -50 144 70Q110 52 75 70Q40 52 6 70z", "#ff7aa5") +
		line("M8 70L75 146L142 70M75 70V146", "#8a5a35", 4),
);
const mast = picture(
	"coat on a mast",
	180,
	220,
	() => line("M90 10V220M24 46H156", "#8a5a35", 12) + hang(icon("coat", 170), 90, 110),
);
const bonnet = picture(
	"engine door",
	70,
	60,
	() => box(0, 0, 70, 60, "#3d63c9", 8) + box(26, 24, 20, 10, "#ffffff", 4),
);
const dash = picture(
	"speed",
	420,
	90,
	() => box(0, 0, 420, 90, "#3f4656", 24) + box(8, 8, 404, 74, "#2b303c", 20),
);
const chained = picture(
	"anchor on its chain",
	120,
	190,
	() =>
		times(5, (i) => disc(60, 12 + i * 18, 10, i % 2 ? "#5d6675" : "#8b94a3")) +
		hang(icon("anchor", 110), 60, 135),
);
const stick = picture(
	"hand brake",
	40,
	90,
	() => line("M20 84V24", "#5d6675", 14) + disc(20, 20, 18, "#f0464d"),
);
const couple = picture(
	"two birds",
	130,
	110,
	() =>
		hang(icon("blackbird", 84), 42, 60) +
		hang(icon("parrot", 84), 92, 56) +
		hang(icon("red-heart", 34), 66, 16),
);
const bird = (name: string, what: IconName, x: number, y: number, skins = {}) =>
	draggable(animal(name, what, { size: 100, shadow: false }, {}, skins).at(x, y), name, {
		drag: tells(Level4212, "holdCall"),
	});

/** Whatever stops the truck can be given to it, or to those who sit in it. */
const TRUCK = ["che", "cab", "nz", "girl"];

export default level(Level4212, () => ({
	row: {
		configId: 4212,
		levelName: "卡车危机",
		title: "考驾照，刹车坏了！\n用10个办法，把车停下来",
		time: 150,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	...itemScene(Level4212, {
		place: country(),
		things: (acts) => [
			roadside("rolls", 10),
			thing("", dash)
				.at(0, 440)
				.holding(words("当前车速：100", 44, [390, 70], 0xffffff, "lb_speed")),
			thing("chute", chute).at(250, 66).scaled(1.3).hidden(),
			thing("sail", mast).at(110, 96).hidden(),
			thing("che", truck).at(10, -190),
			person(
				"nz",
				"man-student",
				{ clothes: "shirt", top: "green" },
				{
					...acts("nz"),
					idle: shiver(),
					idle2: breathe({ face: "scared" }),
					faints: breathe({ face: "dazed" }),
				},
			)
				.at(-185, -265)
				.scaled(0.62),
			person(
				"girl",
				"woman-police-officer",
				{ clothes: "uniform", top: "navy", holds: icon("clipboard", 100) },
				{
					...acts("girl"),
					sneezes: sweat(),
					idle: breathe({ face: "calm" }),
					speaks: talk(),
					shocked: shock(),
				},
			)
				.at(-25, -265)
				.scaled(0.62),
			thing("lever", stick).at(-105, -122),
			thing("cab", cabSide).at(-135, -212),
			thing(
				"blindfold",
				picture("blindfold", 110, 44, () => box(0, 4, 110, 36, "#3a3340", 18)),
			).at(-185, -62),
			thing("phone", icon("mobile-phone", 80)).at(-215, -215).hidden(),
			thing("glovebox", bonnet).at(-215, -215),
			thing("shade", drape({ width: 170, height: 50, color: "#ff9db8" })).at(-95, 16),
			area("wiper", -255, -60, 110, 160),
			thing("pair", couple).at(-290, -40).hidden(),
			moving("red pecks", icon("parrot", 100), { idle: shake() }).at(-280, -95).hidden(),
			moving("blue pecks", icon("blackbird", 100), { idle: shake() }).at(-280, -95).hidden(),
			area("road", -20, -365, 740, 120),
			thing("leak", icon("sweat-droplets", 80)).at(70, -360).hidden(),
			thing("dropped", chained).at(316, -330).hidden(),
			thing("sticky", icon("honey-pot", 100)).at(-290, -370).hidden(),
			bird("blue", "blackbird", -290, 190),
			bird("red", "parrot", 290, 280, { pair: { what: couple } }),
		],
		tray: { columns: 7, cell: 88 },
		speaker: "nz",
		items: {
			bucket: {
				look: "bucket",
				onto: TRUCK,
				hint: "没有油，就跑不快：用桶接走",
				says: "油放掉一点！……鞋湿了。",
			},
			phone: {
				by: "tap",
				plays: phone(),
				hint: "车门上的小盖子往上推，打电话",
				says: [
					["nz", "喂？救命！……什么？您是外卖？"],
					["girl", "给我加双筷子。"],
				],
			},
			blindfold: { by: "right", hint: "他不敢看路！把眼罩往右拉开", says: "我睁眼了！……还不如闭着！" },
			coat: { look: "coat", onto: TRUCK, hint: "挂件大衣，迎风刹车", says: "大衣兜住风了！我好冷！" },
			anchor: { look: "anchor", onto: TRUCK, hint: "船能用，车也能用", says: "抛锚了！这回是真抛锚！" },
			honey: {
				look: "honey-pot",
				onto: ["road", "che"],
				hint: "倒在路上，把轮子粘住",
				says: "蜂蜜粘轮子！后面跟了一群熊。",
			},
			"honey>cab": { says: "油门粘住了！！松不开！！" },
			shade: {
				by: "down",
				hint: "把天窗的布帘往下拉，灌点风",
			},
			"red>wiper": {
				hint: "两只鸟先凑成一对，再请它们顶住车头",
				says: [["nz", "两只鸟顶住了！爱情的力量！"]],
			},
			lever: { by: "down", hint: "两人中间那根红把手是什么？" },
			yarn: {
				look: "yarn",
				plays: work,
				says: [["girl", "毛线？正好，我会织降落伞。……好了。"]],
			},
			parachute: {
				look: chute,
				onto: TRUCK,
				hint: "前面九样都用了，再把毛线给考官：她会织东西",
				says: "纯手工降落伞！兜住风了！",
			},
			tea: {
				look: "hot-beverage",
				plays: talk,
				hint: "车停了，给考官压压惊",
				says: [["girl", "停车，满分。"]],
			},
			glovebox: { by: "up" },
			"blue>red": {},
			"red>blue": {},
			"blue>wiper": { says: [["nz", "一只鸟顶不住！它啄我的雨刷！"]] },
		},
		voices: { nz: "boy", girl: "woman" },
		lines: {
			10: ["girl", "阿嚏！风阻不错，继续。"],
			12: ["girl", "手刹。我还以为你忘了它。"],
			27: ["nz", "别倒我身上！轮子，粘轮子！"],
			1: ["nz", "考官！刹车……刹车坏了！！"],
			2: ["girl", "嗯。请继续你的表演。"],
			13: ["girl", "车这么快，我没法数针。先慢下来。"],
			17: ["nz", "停……停住了！咦，我的脚……踩的是油门？"],
			19: effect("hit", "4212_anchor"),
			20: effect("car", "4212_stuck"),
			21: effect("bubble", "4212_honey"),
			22: effect("brake", "4212_crash"),
			24: ["girl", "等车停稳，再喝。"],
			25: ["girl", "很好。现在，倒回起点。"],
		},
	}),
}));
