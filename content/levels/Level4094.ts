/*
 * Sets up a level about one woman as two figures, tired nv_zuo by day and lively nv_you by night,
 * who are given nine things. The factory first makes its pictures, then returns the level's text
 * row, its card and a scene built around Level4094. Items are keyed as thing and receiver, so a
 * thing has one entry for the woman it suits and one for the other. The night half of the room and
 * nv_you start hidden, and the opening view has nv_zuo alone in the middle.
 */
import { Level4094 } from "../../game/subLevelCode4/Level4094";
import {
	breathe,
	cheer,
	cry,
	dance,
	drink,
	eat,
	laugh,
	posing,
	shake,
	shakeHead,
	shock,
	sleep,
	sweat,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { onCord } from "../kit/onCord";
import { bedroom } from "../kit/places";
import { box, drawing, hang, line, picture, shape, times } from "../kit/shapes";
import { bed, desk, fridge, mirror, wardrobe, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * The pictures are constants in this callback, so the scene below can use one picture in several
 * places. Both women share self and differ in clothes, idle pose and the looks they can change to,
 * so a change to self changes the two together.
 */
export default level(Level4094, () => {
	/** Both are the same woman. */
	const self = { head: "woman", look: { young: true }, name: "nv_zuo", isDisguised: false } as const;
	/** The same room at night: it begins in the middle of the picture. */
	const NIGHT = drawing(
		"the room at night",
		700,
		2340,
		() =>
			box(0, 0, 700, 1300, "#454a70") +
			times(12, (i) => box(26 + i * 60, 0, 24, 1300, "#4c5178")) +
			box(0, 1274, 700, 30, "#33375a") +
			box(0, 1304, 700, 1036, "#544e6c") +
			times(7, (i) => line(`M0 ${1370 + i * 110}H700`, "#474260", 5)) +
			box(0, 0, 10, 2340, "#fff3d6"),
	);
	// Serves twice, as the clean mirror and as the ground of PAINTED. Both looks are 120 by 190
	// and the glass hangs at 60, 95, the middle of that box, so the mirror stays put when one look
	// replaces the other. A new size has to be changed in all these places.
	const GLASS = mirror({ width: 120, height: 190 });
	/** She has painted it instead of herself. */
	const PAINTED = picture("mirror with lipstick on it", 120, 190, () =>
		[hang(GLASS, 60, 95), hang(icon("kiss-mark", 84), 60, 100)].join(""),
	);
	// A ring of 14 wedges around the middle of the box, 210, 300. A wedge runs from y 6 to y 92,
	// which leaves a hollow with a radius of 208 inside the ring. The count is even so that the
	// two colours still alternate where the ring closes: the last wedge, 13, is yellow and the
	// first, 0, is orange.
	const RAYS = picture({ name: "full of energy", flies: true }, 420, 600, () =>
		times(14, (i) => {
			// Degrees for an even spread: wedge 1 is turned by about 25.7, wedge 7 by exactly 180,
			// and wedge 13 by about 334.3, one step short of the first.
			const turned = (i * 360) / 14;
			return `<g transform="rotate(${turned} 210 300)">${shape("M198 6H222L214 92H206z", i % 2 ? "#ffd84a" : "#ff9f45")}</g>`;
		}),
	);
	// The name goes into the picture's name too, which keeps the two signs apart. The words get
	// 130 by 60 inside a plate of 150 by 70, so a margin remains around them. The height is fixed
	// at 480, so both signs hang level, and their x of 215 and -215 puts them above the two
	// windows.
	const sign = (name: string, text: string, x: number, color: string) =>
		thing(
			name,
			picture(`sign ${name}`, 150, 70, () => box(0, 0, 150, 70, color, 20)),
		)
			.at(x, 480)
			.holding(words(text, 46, [130, 60]));

	// The number nine is written in several places that must agree: the title, card.after, the
	// hint of nv_zuo and the things in items. Four suit nv_zuo (coffee, salad, glasses, lipstick)
	// and five suit nv_you (phone, microphone, chicken, ball, broom). The suitable entry carries
	// the look and the hint, while the other one has just a reaction and sometimes a landing
	// place.
	return {
		row: {
			configId: 4094,
			levelName: "白天的我，晚上的我",
			title: "白天的我，晚上的我！\n九样东西，各归各的",
			time: 120,
			tipType: "E",
		},
		card: { at: [0, -50], width: 760, after: 9 },
		...itemScene(Level4094, {
			place: bedroom({ only: [], plain: true, freeCorners: true, width: 1250 }),
			// NIGHT stands first in its group because it is an opaque sheet that the window, bed
			// and fridge must show against. Both signs belong to this group, so the sign for day
			// stays hidden until the night half appears. In the two women, acts is spread before
			// idle, so the idle written here wins over one of the same name from acts.
			things: (acts) => [
				thing("", windowFrame({ width: 200, height: 220, time: "day" })).at(-215, 320),
				thing("", desk({ width: 250, height: 170 })).at(-250, -150),
				thing("", wardrobe({ width: 180, height: 410 })).at(-530, -25),
				group(
					"night",
					thing("", NIGHT).at(350, 0),
					thing("", windowFrame({ width: 200, height: 220, time: "night" })).at(215, 320),
					thing("", bed({ width: 330, height: 230 })).at(230, -140),
					// By night she is hungry.
					thing("", fridge({ width: 160, height: 400, open: true })).at(540, -45),
					sign("晚上", "晚上", 215, "#6a5bc0"),
					sign("白天", "白天", -215, "#f08a3c"),
				).hidden(),
				twoLooks("jing_zi", GLASS, PAINTED).at(-66, 150),
				thing("yuan_qi", RAYS).at(195, -60).hidden(),
				draggable(
					person(
						"nv_zuo",
						"woman",
						{ clothes: "shirt", top: "white", bottom: "navy", young: true, self },
						{
							...acts("nv_zuo"),
							idle: posing({ handL: [40, 30], handR: [40, 30], head: 7 }, { face: "tired" }),
							sleeps: sleep(),
						},
					),
					"nv_zuo",
				)
					.at(0, -345)
					.scaled(1.22),
				draggable(
					person(
						"nv_you",
						"woman",
						{ clothes: "tunic", top: "pink", pattern: "dots", young: true, self },
						{ ...acts("nv_you"), idle: breathe({ face: "happy" }), works: cheer() },
						{ fat: { build: "fat" }, thin: { build: "thin" } },
					),
					"nv_you",
				)
					.at(195, -345)
					.scaled(1.22)
					.hidden(),
			],
			items: {
				"coffee>nv_zuo": {
					look: icon("hot-beverage", 130),
					at: [0, -440],
					lands: { at: [-320, -60], size: 80 },
					plays: drink({ thing: icon("hot-beverage", 120) }),
					hint: "咖啡给左边白天的她，提提神",
					says: "第五杯了……只有手是醒的。",
				},
				"coffee>nv_you": { plays: shake, says: "我够精神了！再喝要上房顶了！" },
				"phone>nv_you": {
					look: icon("mobile-phone", 130),
					at: [0, -440],
					hint: "手机给右边晚上的她，她不睡",
					plays: laugh,
					says: "再刷五分钟就睡！",
				},
				"phone>nv_zuo": {
					lands: { at: [-320, -420], size: 84, look: "mobile-phone" },
					plays: sleep,
					says: "眼皮太重，屏幕看不见……",
				},
				"microphone>nv_you": {
					look: icon("microphone", 130),
					at: [0, -440],
					plays: dance,
					hint: "话筒给右边晚上的她，开唱",
					says: "半夜两点，再来一首！",
				},
				"microphone>nv_zuo": { plays: sleep, says: "开着会呢，唱什么？……摇篮曲？" },
				"salad>nv_zuo": {
					look: icon("green-salad", 130),
					at: [0, -440],
					plays: eat,
					hint: "沙拉给左边白天的她，她减肥",
					says: "中午吃草。我是办公室的羊。",
				},
				"salad>nv_you": { plays: shakeHead, says: "这是配菜吧？主菜呢？" },
				"chicken>nv_you": {
					look: icon("poultry-leg", 130),
					at: [0, -440],
					plays: eat,
					hint: "鸡腿给右边晚上的她，她饿了",
					says: "晚上吃的，不算！",
				},
				"chicken>nv_zuo": {
					lands: { at: [-320, -500], size: 84, look: "poultry-leg" },
					plays: cry,
					says: "我减肥！……让我闻一下就好。",
				},
				"ball>nv_you": {
					look: icon("mirror-ball", 130),
					at: [0, -440],
					lands: { at: [70, 740], size: 720, look: onCord(icon("mirror-ball", 120), 720) },
					plays: dance,
					hint: "彩灯球给右边晚上的她，蹦起来",
					says: "关灯！蹦起来！",
				},
				"ball>nv_zuo": {
					lands: { at: [-66, 740], size: 720, look: onCord(icon("mirror-ball", 120), 720) },
					plays: sleep,
					says: "别转了……越看越困。",
				},
				"glasses>nv_zuo": {
					look: icon("sunglasses", 130),
					at: [0, -440],
					lands: { at: [4, 334], size: 124, on: "nv_zuo" },
					plays: sleep,
					hint: "墨镜给左边白天的她，挡挡困意",
					says: "戴上它，老板不知道我闭着眼。",
				},
				"glasses>nv_you": { plays: shock, says: "大半夜的，我撞墙了！" },
				"lipstick>nv_zuo": {
					look: icon("lipstick", 130),
					at: [0, -440],
					plays: posing({ handR: [110, 200] }, { face: "calm", thing: icon("lipstick", 110) }),
					hint: "口红给左边白天的她，上班用",
					says: "涂好了！……咦，涂镜子上了。",
				},
				"lipstick>nv_you": { plays: laugh, says: "半夜化妆，给月亮看？" },
				"broom>nv_you": {
					look: icon("broom", 150),
					at: [0, -440],
					plays: work,
					hint: "扫帚给右边晚上的她，她有劲",
					says: "凌晨三点，大扫除！",
				},
				"broom>nv_zuo": {
					lands: { at: [-330, -280], size: 230, look: "broom" },
					plays: sweat,
					says: "地？明天再扫。明天说明天的。",
				},
				nv_zuo: { onto: "nv_you", hint: "九样都给完，再把左边的她拖给右边的她，换个班" },
				nv_you: { onto: "nv_zuo" },
			},
			voices: { nv_zuo: "woman", nv_you: "woman" },
			lines: {
				1: ["nv_zuo", "白天的我，又困，又要减肥……"],
				2: ["nv_zuo", "可是一到晚上——"],
				28: ["nv_you", "不困了！饿了！"],
				24: ["nv_you", "……三小时了。元气满满！"],
				8: ["nv_you", "听！邻居敲墙，给我打拍子！"],
				21: ["nv_you", "天都亮了，我还不困！咱俩是不是过反了？"],
				22: ["nv_zuo", "东西分错了，换了也是白换！"],
				23: ["nv_you", "早！今天的活儿，我全包了！"],
				27: ["nv_zuo", "晚安……站着睡，也睡对了时候。"],
				26: ["nv_zuo", "东西还没分完呢！"],
				29: ["nv_zuo", "我也想过过晚上……你那边，让我站站？"],
			},
		}),
	};
});
