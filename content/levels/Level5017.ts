import { Level5017 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, carry, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { disc, hang, line, markup, oval, picture, times } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import {
	bench,
	bladelessFan,
	earbuds,
	handFan,
	hoverboard,
	mosquitoBat,
	sweeper,
	table,
	television,
	tub,
	vrGoggles,
} from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, carrying, laid, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { fingersOver } from "../scene/landing";
import { onlooker, person } from "../scene/people";
import { thing } from "../scene/thing";

/** Drones with lamps, which draw the rabbit of the moon. */
const lightShow = picture("light show", 150, 130, () => {
	const ring = (count: number, x: number, y: number, wide: number, high: number, fill: string) =>
		times(count, (i) => {
			const way = (i / count) * 2 * Math.PI;
			return disc(x + wide * Math.cos(way), y + high * Math.sin(way), 3.6, fill);
		});
	return [
		ring(12, 56, 30, 10, 27, "#ff8ad8"),
		ring(12, 94, 30, 10, 27, "#ff8ad8"),
		ring(22, 75, 88, 46, 36, "#7df3ff"),
		disc(60, 82, 5, "#fff27d") + disc(90, 82, 5, "#fff27d") + disc(75, 98, 5, "#ff8ad8"),
	].join("");
});

/** It leans over the wall from next door. */
const bough = picture(
	"bough over the yard",
	250,
	90,
	() =>
		line("M0 66Q90 40 232 26M96 44Q140 66 176 70", "#6a4636", 13) +
		[
			[232, 22],
			[196, 14],
			[182, 74],
			[150, 20],
			[110, 66],
			[70, 30],
		]
			.map(([x, y], i) => oval(x, y, 21, 12, i % 2 ? "#4f8f55" : "#68a862"))
			.join(""),
);
/** Holds the lantern in the tree. */
const cord = picture("cord", 8, 150, () => line("M4 0V150", "#e8b25e", 5));

/** The new one shows a monkey king, larger than the old one could. */
const show = picture("show on a large television", 300, 240, () => {
	const set = television({ on: true, width: 300, height: 240 });
	return markup(set) + hang(icon("monkey", 130), 150, 96);
});

const grandpa = person(
	"grandpa",
	"old-man",
	{ clothes: "sporty", top: "white", bottom: "navy", pose: "sits", shadow: false },
	{ idle: posing({ handL: [66, 66], handR: [66, 66], lean: -3, head: -14 }, { face: "asleep" }) },
)
	.at(-268, -214)
	.scaled(0.76);

export default level(Level5017, () => ({
	row: {
		configId: 5017,
		levelName: "怀旧乘凉",
		title: "1985年的夏夜，谁穿越了？找出12样后来才有的东西",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [0, 10], width: 750 },
	...clickScene(Level5017, {
		lastWord: ["grandma", "还是我的扇子好，不用充电！", "oldWoman"],
		place: courtyard({ time: "night", without: ["jar", "rocks"], ownSun: true }),
		things: [
			sought("空中灯光秀", lightShow, 110, 470, 150),
			put("full-moon", 300, 440, 110),
			put("black-cat", -110, 412, 84),
			put(bough, -290, 272, 250),
			put(cord, -212, 234, 8),
			put("red-paper-lantern", -212, 126, 84),
			// The new one stands on the old one.
			laid(
				table({ width: 500, height: 110 }),
				20,
				-96,
				put("television", -150, 0, 124),
				sought("液晶电视", shining(show, SCREEN), 54, 0, 320),
			),
			// It stands on the old one.
			sought("无叶风扇", bladelessFan("#f4f7fa"), -132, 140, 56),
			carrying(
				onlooker("father", "man", { clothes: "sporty", top: "white", trim: "sky" }, carry())
					.at(296, -84)
					.scaled(0.7),
				{
					left: sought("电蚊拍", mosquitoBat(), -10, 40, 76, 16),
					head: sought("VR打蚊子", vrGoggles(), 0, -85, 126),
				},
			),
			put("bat", 150, 300, 60),
			// Grandpa has fallen asleep over his work, on the bamboo bench.
			thing("bed", table({ width: 330, height: 80, color: "#d9b26a" })).at(-200, -190),
			grandpa,
			sought("笔记本", "laptop", -268, -116, 104),
			fingersOver(grandpa, "L"),
			fingersOver(grandpa, "R"),
			carrying(
				onlooker(
					"boy",
					"boy",
					{ build: "small", top: "green", pose: "sits" },
					carry({ back: true }),
					carry({ face: "happy" }),
				)
					.at(-44, -262)
					.scaled(0.94),
				{ right: sought("无线手柄", "video-game", -4, 8, 84, -10) },
			),
			// We see him from behind: it hides his legs.
			thing("stool", table({ width: 104, height: 100, color: "#d9b26a" })).at(-44, -250),
			thing("bench", bench({ width: 250, height: 110 })).at(250, -318),
			onlooker(
				"grandma",
				"old-woman",
				{
					clothes: "frock",
					top: "purple",
					pose: "sits",
					holds: icon("folding-hand-fan", 120),
					holdsIn: "left",
				},
				posing(
					{ handL: [124, 150], handR: [54, 20], head: 9, lean: 4 },
					{ mouth: "smile", watches: "up left" },
				),
				// Her fan stays below what she says about it.
				breathe({ face: "happy" }),
			)
				.at(270, -400)
				.scaled(1.06),
			[
				put(tub({ height: 200 }), 20, -340, 190),
				put("watermelon", -20, -308, 76),
				sought("冰镇奶茶", "bubble-tea", 58, -300, 78),
			],
			carrying(
				onlooker("girl", "girl", { build: "small", top: "orange" }, carry({ face: "happy" }))
					.at(-182, -390)
					.scaled(0.96),
				{ right: sought("小风扇", handFan(), 0, 20, 60, 12) },
			),
			sought("猫的专车", sweeper(), -310, -268, 110),
			put("cat", -310, -222, 78),
			under(put("basket", -310, -350, 100), sought("蓝牙耳机", earbuds(), -310, -326, 66)),
			[sought("青蛙平衡车", hoverboard(), 118, -378, 100), beast("frog", 118, -366, 60, breathe())],
			nearest("potted-plant", "dog", "peanuts", "teapot"),
		],
	}),
}));
