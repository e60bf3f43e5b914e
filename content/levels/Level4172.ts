import { Level4172 } from "../../game/subLevelCode4/Level4172";
import { breathe, run, shake } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { dormitory } from "../kit/places";
import { hang, line, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crate, cupboard, plant, shelf } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { swiped } from "../scene/toolkit";

const kept = (key: string, what: IconName, size: number, x: number, y: number, angle = 0) =>
	thing(key, icon(what, size)).at(x, y).turned(angle).hidden();
const boots = picture("two shoes", 150, 70, () =>
	[40, 110].map((x) => hang(icon("running-shoe", 72), x, 36)).join(""),
);
const cushion = picture("cushion", 110, 90, () => line("M24 74Q4 14 55 14T86 74", "#7fd8be", 30));
const opened = (name: string, color: string) =>
	twoLooks(
		name,
		crate({ width: 130, height: 110, color }),
		crate({ width: 130, height: 110, color, open: true }),
	);
const board = () => shelf({ width: 250, height: 120, rows: 1, goods: "none" });

export default level(Level4172, () => ({
	row: {
		configId: 4172,
		levelName: "旅游特种兵",
		title: "三天八座城！前面挂，后面背\n左右一划，他就转身",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4172, {
		place: dormitory({ only: [] }),
		things: () => [
			thing("", board()).at(-235, 330),
			thing("", board()).at(235, 330),
			moving("train", icon("high-speed-train", 150), { calls: shake() }).at(0, 270),
			thing("body", icon("camera", 90)).at(-295, 324),
			thing("cup", icon("bowl-with-spoon", 90)).at(-180, 324),
			thing("paper", icon("world-map", 90)).at(180, 324),
			thing("cushion", cushion).at(295, 322),
			moving("tree", plant({ width: 130, height: 190 }), { shakes: shake() }).at(-295, -130),
			twoLooks(
				"cupboard",
				cupboard({ width: 150, height: 120 }),
				shelf({ width: 150, height: 120, rows: 1, goods: "none" }),
			).at(-285, 165),
			twoLooks(
				"drawer",
				cupboard({ width: 150, height: 120, drawers: true }),
				crate({ width: 150, height: 120, open: true }),
			).at(285, 165),
			opened("toolbox", "#f0464d").at(-290, -215),
			opened("box", "#b5763f").at(285, -60),
			opened("suitcase", "#5087ff").at(285, -215),
			swiped(
				person(
					"nz",
					"man-red-hair",
					{ clothes: "sporty", top: "orange", bottom: "navy", hair: "black" },
					{ idle: breathe({ face: "happy" }), idle2: breathe({ back: true }), runs: run({ side: "left" }) },
				)
					.at(0, -335)
					.holding(
						group(
							"front",
							thing("pillow", cushion).at(0, 214).scaled(1.3).hidden(),
							kept("camera", "camera", 90, 0, 160),
							kept("map", "world-map", 90, 0, 90),
							kept("noodles", "steaming-bowl", 90, -110, 120),
							kept("phone", "selfie-light", 120, 112, 130),
							kept("sunglasses", "sunglasses", 130, 0, 328),
							thing("shoes", boots).at(0, 22).hidden(),
						),
						group(
							"back",
							kept("raincoat", "coat", 150, 0, 150),
							kept("tent", "tent", 150, 0, 235),
							kept("umbrella", "closed-umbrella", 130, -90, 200, 30),
							kept("pot", "shallow-pan-of-food", 110, 80, 110),
							kept("stool", "chair", 120, 0, 90),
						).hidden(),
					),
				"right",
				Level4172,
				"TouchInputHandlerCall",
			),
			thing("towel", icon("kimono", 120)).at(-200, -340).above(1),
		],
		tray: { columns: 4, cell: 100 },
		items: {
			camera: {
				look: icon("camera-with-flash", 90),
				at: [-295, 324],
				hint: "相机没电了，装上电池",
				says: "八座城，拍八百张，修八天！",
			},
			noodles: {
				look: icon("steaming-bowl", 90),
				at: [-180, 324],
				hint: "布底下有热水，泡面",
				says: "吃饭三分钟，省下两小时！",
			},
			pillow: {
				look: cushion,
				at: [295, 322],
				hint: "纸箱里有带子，系在枕头上",
				says: "睡觉？站着睡，扫码时睡。",
			},
			map: {
				look: icon("world-map", 90),
				at: [180, 324],
				hint: "抽屉里有图钉，标好路线",
				says: "二十四个景点，跑着看！",
			},
			sunglasses: {
				look: "sunglasses",
				at: [235, -195],
				hint: "蓝箱子里有墨镜",
				says: "墨镜一戴，看不见黑眼圈。",
			},
			shoes: { look: boots, at: [320, -290], hint: "蓝箱子里有跑鞋", says: "日行五万步，鞋比我先报废！" },
			phone: { look: "selfie-light", hint: "自拍神器，挂前面", says: "到此一游！下一个！" },
			nz: { by: "left", hint: "左右划一下，让他转过身" },
			stool: {
				look: icon("chair", 100),
				at: [-295, -60],
				hint: "工具箱里有锯子，花架变板凳",
				says: "排队神器：自己锯的板凳！",
			},
			umbrella: { look: "closed-umbrella", hint: "转过身，背上雨伞", says: "三座城下雨，五座城还在下。" },
			tent: { look: "tent", hint: "转过身，背上帐篷", says: "酒店？帐篷！省三百！" },
			raincoat: {
				look: icon("coat", 90),
				at: [335, -195],
				hint: "蓝箱子里有雨衣，背上",
				says: "有伞也带雨衣，我是专业的。",
			},
			pot: {
				look: icon("shallow-pan-of-food", 90),
				at: [-285, 165],
				hint: "左边柜子里有口锅",
				says: "背锅？我天天背，习惯了。",
			},
			battery: { look: "battery", onto: "body" },
			towel: { by: "right" },
			thermos: { look: icon("teapot", 90), at: [-200, -340], onto: "cup" },
			ribbon: { look: icon("ribbon", 80), at: [285, -60], onto: "cushion" },
			pin: { look: icon("round-pushpin", 80), at: [285, 165], onto: "paper" },
			saw: { look: icon("carpentry-saw", 90), at: [-290, -215], onto: "tree" },
			box: { by: "tap" },
			drawer: { by: "tap" },
			suitcase: { by: "tap" },
			toolbox: { by: "tap" },
			cupboard: { by: "tap" },
			train: { by: "tap", says: "出发！……等等，我请假了吗？" },
		},
		voices: { nz: "man" },
		lines: {
			1: ["nz", "三天，八座城，一双腿！帮我收拾！"],
			14: ["nz", "还没背齐，火车不等我，我等！"],
			18: ["nz", "齐了！点火车，出发！"],
			16: effect("saw", "4172_saw"),
			17: effect("whistle", "4172_train"),
		},
	}),
}));
