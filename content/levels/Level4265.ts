import { Level4265 } from "../../game/subLevelCode4/Level4265";
import {
	cheer,
	comeIn,
	give,
	hop,
	type Look,
	laugh,
	motion,
	point,
	posing,
	push,
	run,
	shock,
	sneak,
	still,
	swing,
	talk,
	watching,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { box, line, picture, shape } from "../kit/shapes";
import { braid, tape } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4265, () => {
	/** He and his likeness, from head to foot. */
	const STONE = "#8f95a3";
	const stony: Look = {
		clothes: "robe",
		top: "#a9adb8",
		bottom: "#a9adb8",
		trim: STONE,
		skin: "grey",
		hair: STONE,
		shoes: STONE,
	};
	const burst = picture(
		"burst balloon",
		90,
		110,
		() =>
			line("M44 40Q30 74 50 108", "#8a7a6a", 4) +
			shape("M8 22L30 26L34 4L48 24L72 8L64 32L86 44L58 46L46 62L36 44L10 48L24 34z", "#e63b45"),
	);

	/** Eye to eye: did he blink? */
	const inspects = watching(
		"up left",
		motion(3, { face: "alarmed" }, (share, _, length) => ({
			lean: 6 + 2 * swing(share, length, 3),
			head: 9,
			handL: [112, 196],
			handR: [62, 44],
			legR: 12,
			up: 4,
		})),
	);
	const wonders = posing(
		{ lean: 4, head: 6, handL: [16, 150], handR: [10, 64] },
		{ face: "startled", looks: "left" },
	);
	const mocks = posing({ lean: 5, head: 5, handL: [158, 128], handR: [14, 62] }, { face: "laughing" });

	return {
		row: {
			configId: 4265,
			levelName: "街头雕像",
			title: "听说这是真人扮的！让他动一动",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4265, {
			place: park(),
			things: (acts) => [
				banner("请勿触摸", 0, 680, "#3f8a62"),
				// They have been betting on it since noon.
				person(
					"doubter",
					"old-man",
					{ clothes: "tunic", top: "blue" },
					{ idle: mocks, flees: run({ face: "shocked" }) },
				)
					.at(318, -150)
					.scaled(0.66),
				person(
					"believer",
					"old-woman",
					{ clothes: "frock", top: "yellow" },
					{ idle: wonders, flees: run({ face: "shocked" }) },
				)
					.at(226, -140)
					.scaled(0.62),
				thing(
					"",
					picture(
						"pedestal",
						230,
						90,
						() => box(0, 0, 230, 30, "#c9c2b0", 8) + box(20, 26, 190, 64, "#b4ac98"),
					),
				).at(-186, -242),
				person(
					"nan1",
					"man-beard",
					{ ...stony, skin: "stone", shadow: "near" },
					{ idle: still({ face: "plain" }) },
				)
					.at(-186, -205)
					.scaled(1.3),
				person(
					"nan2",
					"man-beard",
					{ ...stony, holds: icon("sandwich", 100) },
					{ idle: talk(), come: comeIn() },
				)
					.at(262, -262)
					.scaled(1.2)
					.hidden(),
				person(
					"nv",
					"boy",
					{
						top: "orange",
						build: "small",
						holds: icon("magnifying-glass-tilted-left", 110),
						holdsIn: "left",
					},
					{ ...acts("nv"), idle: inspects, "4265_13": shock() },
				)
					.at(124, -262)
					.scaled(1.3),
			],
			tray: { columns: 5 },
			speaker: "nv",
			onto: "nan1",
			items: {
				fancai: {
					look: "hamburger",
					lands: { at: [88, 136], size: 71, on: "nan1" },
					plays: give(),
					hint: "汉堡给雕像",
					says: [
						["nv", "汉堡！香不香？"],
						["nv", "眼睛都不眨！……你先拿着。"],
					],
				},
				jiu: {
					look: "sake",
					lands: { at: [-94, 136], size: 77, on: "nan1" },
					plays: give(),
					hint: "米酒给雕像",
					says: [
						["nv", "爷爷的米酒，闻一闻？"],
						["nv", "给他拿着了，一滴没少。"],
					],
				},
				tang: {
					look: "lollipop",
					lands: { at: [30, 262], size: 65, turned: 150, on: "nan1", part: "head" },
					plays: hop(),
					hint: "棒棒糖给雕像",
					says: [
						["nv", "棒棒糖！草莓味的！"],
						["nv", "粘在他胡子上了……"],
					],
				},
				jiaodai: {
					look: tape(),
					lands: { at: [-54, 300], size: 66, on: "nan1", part: "head" },
					plays: laugh(),
					hint: "胶带粘他的胡子，撕一下",
					says: [
						["nv", "胶带粘胡子，撕——！"],
						["nv", "撕下来一层……石头粉？"],
					],
				},
				niao: {
					look: "dove",
					lands: { at: [0, 450], size: 74, on: "nan1" },
					plays: cheer(),
					hint: "鸽子放到他头上",
					says: [
						["nv", "鸽子，上！"],
						["nv", "它……它想在他头上搭窝。"],
					],
				},
				zhizhuwang: {
					look: "spider",
					lands: { at: [-62, 218], size: 55, on: "nan1" },
					plays: sneak(),
					hint: "蜘蛛放到他脖子上",
					says: [
						["nv", "蜘蛛爬脖子啦！"],
						["nv", "蜘蛛说，他好凉。"],
					],
				},
				laoshu: {
					look: "rat",
					lands: { at: [-118, -196], size: 88 },
					plays: point(),
					hint: "老鼠放到他脚边",
					says: [
						["nv", "老鼠钻裤腿！"],
						["nv", "老鼠出来了，说里面是实心的。"],
					],
				},
				saozhou: {
					look: "broom",
					lands: { at: [96, 170], size: 150, on: "nan1" },
					plays: laugh(),
					hint: "扫帚挠他咯吱窝",
					says: [
						["nv", "扫帚挠咯吱窝！挠挠挠！"],
						["nv", "我自己先笑了，哈哈哈！"],
					],
				},
				qiqiu: {
					look: "balloon",
					lands: { look: burst, at: [-80, 316], size: 65, on: "nan1" },
					plays: shock(),
					hint: "气球在他耳边弄破",
					says: [
						["nv", "三，二，一……啪！"],
						["nv", "我吓得蹦起来，他没动！"],
					],
				},
				bianzi: {
					look: braid(),
					lands: { at: [86, 360], size: 120, turned: 16, on: "nan1", part: "head" },
					plays: push(),
					hint: "给他接一条辫子",
					says: [
						["nv", "给你扎条小辫子！"],
						["nv", "这么丑都不生气？！他太厉害了！"],
					],
				},
			},
			voices: { nv: "boy", nan2: "man" },
			lines: {
				1: ["nv", "他是真人扮的！我一定要让他动！"],
				22: ["nan2", "我吃饭回来了。你在跟我的道具聊什么？"],
				23: ["nv", "道……道具？！"],
			},
		}),
	};
});
