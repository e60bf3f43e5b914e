import { Level4227 } from "../../game/subLevelCode4/Level4227";
import { byHandle } from "../kit/byHandle";
import {
	beHit,
	breathe,
	eat,
	FOLDED_ARMS,
	give,
	motion,
	posing,
	rage,
	runOff,
	shake,
	shiver,
	shock,
	sneak,
	sweat,
	swing,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { onCord } from "../kit/onCord";
import { hospital } from "../kit/places";
import { box, disc, hang, line, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { medicine } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { higher, nearer } from "../scene/tall";
import { area, thing } from "../scene/thing";

export default level(Level4227, () => {
	const chair = picture(
		"dentist's chair",
		230,
		330,
		() =>
			box(96, 200, 30, 110, "#8b8fa0", 6) +
			box(50, 300, 124, 22, "#5b6b82", 10) +
			shape("M150 30Q200 20 206 70L190 210H40Q20 210 20 186Q22 168 44 168H136z", "#4fc3b5") +
			line("M30 230V60Q30 24 66 24H96", "#a9adb8", 10) +
			shape("M84 10h50l-12 40h-26z", "#ffe28a"),
	);
	const drill = byHandle(
		picture(
			"drill",
			170,
			170,
			() =>
				line("M112 116Q150 120 142 170", "#5b6b82", 11) +
				line("M118 122L44 48", "#8b94a3", 27) +
				line("M114 112L44 42", "#e8edf3", 13) +
				line("M98 116L114 100M86 104L102 88", "#5b6b82", 5) +
				line("M46 50L22 40", "#8b94a3", 24) +
				line("M20 42L10 70", "#4fc3b5", 9) +
				line("M10 70L5 86", "#33415c", 5),
		),
		0.2,
		0.22,
	);

	/** What she likes lures her from there, too. */
	const BAIT = ["nv1", "nan2", "yi_zi"];
	/** Where something lies in her way, or hangs over it. */
	const [UNDERFOOT, ABOVE] = [
		["nv1", "floor"],
		["nv1", "air"],
	];

	/** The sign of the house. */
	const plate = picture(
		"plate with a tooth",
		210,
		210,
		() => disc(105, 105, 104, "#ffffff") + disc(105, 105, 90, "#4fc3b5") + hang(icon("tooth", 136), 105, 108),
	);

	/** He has more reason than she has to be there. */
	const aching = motion(2, { face: "scared" }, (share, _, length) => ({
		handR: [74, 190],
		head: 6 + 3 * swing(share, length, 1),
	}));

	return {
		row: {
			configId: 4227,
			levelName: "死活不看牙",
			title: "离牙医只有八步！想办法让她自己走过去",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4227, {
			place: hospital({ only: ["window"], wall: "#d7ecf7" }),
			things: (acts) => [
				motto("笑不露齿", "red", -160),
				higher(thing("", onCord(plate, 700)).at(140, 690), 190),
				area("floor", -85, -235, 330, 90),
				area("air", -130, 330, 300, 180),
				nearer(
					person("ba_ba", "man", { clothes: "shirt", top: "green", pose: "kneels" }, { idle: aching })
						.at(-186, -262)
						.hidden(),
				),
				thing("yi_zi", chair).at(82, -80).scaled(1.1),
				nearer(
					person(
						"nan2",
						"man-scientist",
						{ clothes: "suit", top: "white", trim: "sky" },
						{
							idle: posing(
								{ handL: [70, 44], handR: [30, 92], lean: 2, head: 6 },
								{ face: "happy", thing: drill },
							),
							"4227_12": shock(),
							drills: shake({ thing: drill, face: "happy" }),
							ready: posing(
								{ x: 34, handL: [60, 40], handR: [44, 92], lean: -4 },
								{ face: "happy", thing: drill },
							),
						},
					)
						.at(252, -232)
						.scaled(1.25),
				),
				nearer(
					person(
						"nv2",
						"girl",
						{ clothes: "overalls", top: "red", build: "small", pose: "sits" },
						{
							idle: breathe({ face: "shocked" }),
							points: posing({ handL: [88, 112], head: 4 }, { face: "sly", looks: "left" }),
						},
					)
						.at(62, -146)
						.scaled(1.02)
						.hidden(),
				),
				nearer(
					person(
						"nv1",
						"girl",
						{ clothes: "overalls", top: "red", build: "small" },
						{
							...acts("nv1"),
							idle: posing({ ...FOLDED_ARMS, lean: 8, head: 8 }, { face: "cross" }),
							idle4: runOff({ side: "left" }),
						},
					)
						.at(-244, -268)
						.scaled(1.2),
				),
			],
			tray: { columns: 5 },
			speaker: "nv1",
			items: {
				feng: {
					onto: ABOVE,
					look: "wind-face",
					lands: { at: [-168, 292], size: 110 },
					plays: beHit({ side: "left", face: "shocked" }),
					hint: "吹风的蓝脸给小女孩，推一把",
					says: "风推的！不是我自己走的！",
				},
				yun: {
					onto: ABOVE,
					look: "cloud-with-rain",
					lands: { at: [-70, 372], size: 94 },
					plays: sneak(),
					hint: "下雨的云给小女孩，躲雨去",
					says: "下雨了……我就躲一步，就一步。",
				},
				she: {
					onto: UNDERFOOT,
					look: "snake",
					lands: { at: [-310, -222], size: 96 },
					plays: shock({ face: "scared" }),
					hint: "蛇给小女孩，放她背后",
					says: "蛇！……哼，毛绒的。",
				},
				lajiao: {
					look: "hot-pepper",
					plays: rage(),
					hint: "红辣椒给小女孩，她会找水",
					says: "辣！水在哪边？那边？",
				},
				hongshu: {
					look: "roasted-sweet-potato",
					onto: BAIT,
					plays: eat(),
					hint: "烤红薯给小女孩，跟着香味走",
					says: "好香……是鼻子要过去，不是我。",
				},
				douzi: {
					onto: UNDERFOOT,
					look: "beans",
					lands: { at: [-80, -238], size: 64 },
					plays: sweat(),
					hint: "豆子给小女孩，撒在脚下",
					says: "地上谁撒了豆子？哎哎哎——",
				},
				bingkuai: {
					onto: UNDERFOOT,
					look: "ice",
					lands: { at: [-225, -245], size: 80 },
					plays: shiver(),
					hint: "冰块给小女孩，脚下一滑",
					says: "冰！我没走，我是滑过来的！",
				},
				luobo: {
					look: "carrot",
					onto: BAIT,
					plays: give,
					hint: "胡萝卜给小女孩，去喂兔子",
					says: "喂小兔子？那好吧……兔子呢？",
				},
				rou: { look: "meat-on-bone", plays: eat, says: "啊呜……吃饱了，回家睡觉！" },
				xieyao: {
					look: medicine("#8a6a3a"),
					plays: shiver({ face: "shocked" }),
					says: "泻药？！咕噜噜……厕所在哪儿？再见！",
				},
			},
			voices: { nv1: "girl", nan2: "man", nv2: "girl" },
			lines: {
				1: ["nan2", "小朋友，过来呀！一点也不疼！"],
				2: ["nv1", "不去！我的脚长在地上了！"],
				13: ["nan2", "别走呀！我先给你听听这个声音……"],
				14: ["nan2", "啊——咦？牙好好的呀！"],
				20: ["nan2", "大块肉？上回她啃饱了，扭头就回家！"],
				21: ["nan2", "泻药？她准往厕所跑，跑得比我还快！"],
				15: effect("wind", "4227_wind"),
				16: effect("steps", "4227_step"),
				17: effect("drill", "4227_drill"),
				18: effect("eat", "4227_bite"),
				19: ["nv2", "是我爸牙疼。他躲在我后面呢。"],
			},
		}),
	};
});
