import { Level4265 } from "../../game/subLevelCode4/Level4265";
import {
	adore,
	ail,
	cheer,
	cry,
	dance,
	drink,
	jump,
	type Look,
	laugh,
	motion,
	posing,
	shake,
	shakeHead,
	shock,
	still,
	swing,
	walk,
	watching,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { box, line, picture, shape } from "../kit/shapes";
import { tape } from "../kit/things";
import { braid } from "../kit/things/braids";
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

	/** A strip of it, as it sticks to his beard. */
	const torn = picture("torn tape", 130, 36, () =>
		[
			shape("M4 2L10 8L4 14L10 20L4 26L10 34H120L126 28L120 22L126 14L120 8L126 2z", "#f5c95c"),
			line("M16 9H114", "#ffe9ae", 5),
			line("M16 28H114", "#dba63c", 3),
		].join(""),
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
	/** As he was hewn: one arm hangs, the other one lies on his chest. */
	const stands = still({ face: "plain" });
	const pedestal = picture(
		"pedestal",
		230,
		90,
		() => box(0, 0, 230, 30, "#c9c2b0", 8) + box(20, 26, 190, 64, "#b4ac98"),
	);

	return {
		row: {
			configId: 4265,
			levelName: "街头雕像",
			title: "真人扮的雕像，说自己从来不动！\n用十样东西逗他",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4265, {
			place: park(),
			things: (acts) => [
				banner("请勿触摸", 0, 680, "#3f8a62"),
				thing("", pedestal).at(262, -176).scaled(0.72),
				// Nobody looks at him twice, until he climbs down.
				person(
					"nan2",
					"man-bald",
					{ ...stony, skin: "stone", shadow: "near" },
					{ idle: stands, go: walk(), wins: laugh() },
				)
					.at(262, -150)
					.scaled(0.8),
				thing("", pedestal).at(-186, -242).scaled(1.3, 1),
				person(
					"nan1",
					"man-beard",
					{ ...stony, skin: "stone", shadow: "near" },
					{
						...acts("nan1"),
						idle: stands,
						"4265_13": posing({ handR: [112, 236], lean: -2, head: 4 }, { face: "angry", watches: "right" }),
					},
				)
					.at(-186, -205)
					.scaled(1.3),
				person(
					"nv",
					"boy",
					{
						top: "orange",
						build: "small",
						holds: icon("magnifying-glass-tilted-left", 110),
						holdsIn: "left",
					},
					{ idle: inspects, sees: cheer(), "4265_13": shock() },
				)
					.at(124, -262)
					.scaled(1.3),
			],
			tray: { columns: 5 },
			speaker: "nan1",
			onto: "nan1",
			items: {
				fancai: {
					look: "curry-rice",
					lands: { at: [-200, -182], size: 84 },
					plays: ail({ face: "loving" }),
					hint: "盖饭给大胡子雕像，他站饿了",
					says: [
						["nan1", "（肚子）咕噜噜噜——"],
						["nan1", "咳……是石头在唱歌。"],
					],
				},
				jiu: {
					look: "sake",
					lands: { at: [-102, 112], size: 77, on: "nan1", part: "handL" },
					plays: drink(),
					hint: "米酒给大胡子雕像，他口渴",
					says: [
						["nan1", "吸溜——好米酒！"],
						["nan1", "石头吸水，很正常。"],
					],
				},
				tang: {
					look: "lollipop",
					lands: { at: [62, 276], size: 65, on: "nan1", part: "head" },
					plays: adore(),
					hint: "棒棒糖给大胡子雕像，看他舔不舔",
					says: [
						["nan1", "就舔一口……草莓味的！"],
						["nan1", "我没舔。是它自己化了。"],
					],
				},
				jiaodai: {
					look: tape(),
					lands: { at: [14, 296], size: 84, turned: 34, on: "nan1", part: "head", look: torn },
					plays: cry(),
					hint: "胶带给大胡子雕像，粘一下再撕",
					says: [
						["nan1", "嗷——！我的胡子！"],
						["nan1", "……刚才是猫叫。"],
					],
				},
				niao: {
					look: "dove",
					lands: { at: [-76, 254], size: 78, on: "nan1" },
					plays: shakeHead({ face: "alarmed" }),
					hint: "鸽子给大胡子雕像，站肩膀上",
					says: [
						["nan1", "走开！别在我肩上搭窝！"],
						["nan1", "有鸟站着，才像真雕像。"],
					],
				},
				zhizhuwang: {
					look: "spider-web",
					lands: { at: [14, 330], size: 140, on: "nan1", part: "head" },
					plays: shake({ face: "sour" }),
					hint: "蜘蛛网给大胡子雕像，鼻子痒痒",
					says: [
						["nan1", "阿……阿……阿嚏！"],
						["nan1", "石头也会感冒。"],
					],
				},
				laoshu: {
					look: "rat",
					lands: { at: [-118, -196], size: 88 },
					plays: jump({ face: "scared" }),
					hint: "老鼠给大胡子雕像，放脚边",
					says: [
						["nan1", "妈呀！它钻我裤腿！"],
						["nan1", "雕像不怕老鼠……它走了吗？"],
					],
				},
				saozhou: {
					look: "broom",
					lands: { at: [-264, -120], size: 150, turned: 22 },
					plays: laugh(),
					hint: "扫帚给大胡子雕像，挠咯吱窝",
					says: [
						["nan1", "哈哈哈！别挠！别挠！"],
						["nan1", "风吹过石头，就这声音。"],
					],
				},
				qiqiu: {
					look: "balloon",
					lands: { look: burst, at: [-262, -206], size: 65 },
					plays: shock(),
					hint: "气球给大胡子雕像，吓他一跳",
					says: [
						["nan1", "啪！——救命啊！"],
						["nan1", "地震而已。你们没感觉？"],
					],
				},
				bianzi: {
					look: braid(),
					lands: { at: [86, 360], size: 120, turned: 16, on: "nan1", part: "head" },
					plays: dance(),
					hint: "辫子给大胡子雕像，他爱美",
					says: [
						["nan1", "辫子！我好看吗？"],
						["nan1", "我没说话。是辫子说的。"],
					],
				},
			},
			voices: { nv: "boy", nan1: "man", nan2: "man" },
			lines: {
				1: ["nan1", "我是雕像。雕像不动，也不说话。"],
				22: ["nan2", "你动了十次！说好的，谁先动谁请客！"],
				23: ["nan1", "你都走过来了！你也动了！"],
			},
		}),
	};
});
