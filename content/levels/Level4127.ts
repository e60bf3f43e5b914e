import { Level4127 } from "../../game/subLevelCode4/Level4127";
import { breathe, shiver } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, disc, faint, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { house } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { type DoorPairs, doorStage } from "../scene/doorScene";
import { shadowUnder } from "../scene/groundShadows";
import { animal } from "../scene/people";
import { group, thing } from "../scene/thing";
import { veil } from "../scene/veil";

/** Held so high that the beak stays free. */
const umbrella = picture("umbrella over a chick", 140, 200, () => hang(icon("umbrella", 140), 70, 70));

/** What it has found on the way: under its wings, and before its belly. */
const finds = (...found: readonly IconName[]) =>
	picture(`finds ${found}`, 300, 170, () =>
		found
			.map((what, i) => at([0, 206, 108][i], [30, 30, 84][i], markup(icon(what, [94, 94, 84][i]))))
			.join(""),
	);

/** Only three feathers are left. */
const bald = toned(icon("front-facing-baby-chick", 230), "#f7b9a4", 0.65);

const ROADSIDE: DoorPairs = [
	["worm", "fox", "虫子！路上的零食。"],
	["ear-of-corn", "kitchen-knife", "玉米！一粒一粒数着吃。"],
	["umbrella-with-rain-drops", "cloud-with-lightning-and-rain", "有伞！我的毛可是刚吹的。"],
	["duck", "wolf", "鸭大哥，借过借过！"],
	["ladder", "hole", "有梯子！我翅膀还没到货呢。"],
	["hatching-chick", "poultry-leg", "弟弟，你才出门？快跟上！"],
	["sunflower", "crocodile", "向日葵点头了，就走这边！"],
	["broom", "snake", "扫得真干净，一看就是好人家。"],
	["flashlight", "bear", "有手电筒，天黑也不怕……不太怕。"],
	["empty-nest", "pot-of-food", "窝和锅，差半个字，差一条命！"],
	["house-with-garden", "derelict-house", "到村口了！闻到爸爸的唠叨了。"],
	["rooster", "eagle"],
];

/** It stands behind the hedge, and the last light is behind it. */
const looming = picture(
	"wolf behind the hedge",
	720,
	560,
	() =>
		faint(
			1,
			shape("M90 560Q110 400 230 350H490Q610 400 630 560z", "#5d3a63") +
				shape(
					"M150 20L286 122Q360 104 434 122L570 20L546 204L612 286L520 312Q494 380 410 416Q360 448 310 416Q226 380 200 312L108 286L174 204z",
					"#573359",
				) +
				shape("M180 76L262 138Q212 160 194 196zM540 76L458 138Q508 160 526 196z", "#7a4b6c") +
				shape(
					"M200 304Q282 288 332 334Q360 356 388 334Q438 288 520 304Q494 374 410 412Q360 442 310 412Q226 374 200 304z",
					"#8f6a88",
				) +
				// Its fur stands up.
				line("M196 400L176 430M240 420L226 456M524 400L544 430M480 420L494 456", "#44284a", 8),
		) +
		[264, 456]
			.map(
				(x, i) =>
					shape(
						`M${x - 46} ${i ? 248 : 220}Q${x} 198 ${x + 46} ${i ? 220 : 248}Q${x} 272 ${x - 46} ${i ? 248 : 220}z`,
						"#ffd45e",
					) + oval(x, 234, 8, 18, "#3a1f2c"),
			)
			.join("") +
		shape("M330 342Q360 328 390 342Q380 372 360 374Q340 372 330 342z", "#2b1428") +
		line("M360 374V390Q324 414 292 388M360 390Q396 414 428 388", "#2b1428", 7),
);
/** They hide the rest of whoever comes. */
const hedge = picture(
	"hedge",
	620,
	170,
	() =>
		[
			[70, 104, 62],
			[160, 84, 74],
			[262, 96, 68],
			[356, 80, 76],
			[456, 92, 70],
			[548, 106, 60],
		]
			.map(
				([x, y, r]) =>
					disc(x, y, r, "#6f9a5c") +
					line(`M${x - r * 0.5} ${y - r * 0.5}q${r * 0.3} -${r * 0.3} ${r * 0.7} -${r * 0.1}`, "#9cc27f", 7),
			)
			.join("") + shape("M10 120Q310 90 610 120Q600 168 310 166Q20 168 10 120z", "#5c8750"),
);
/** Good to hide behind. */
const hay = picture(
	"heap of hay",
	270,
	170,
	() =>
		shape("M6 160Q2 92 52 66Q70 16 130 14Q196 14 214 62Q266 88 264 160Q135 182 6 160z", "#d9a441") +
		shape("M30 120Q60 60 130 52Q190 54 214 92Q150 76 30 120z", "#f0c668") +
		line(
			"M40 140L74 96M88 150L112 92M140 154L150 88M190 150L184 98M226 138L208 104M112 40L132 24M164 34L176 52",
			"#b98428",
			6,
		) +
		line("M14 104L-4 92M66 52L52 34M206 56L226 40M258 112L276 102", "#d9a441", 6),
);

export default level(Level4127, () => ({
	row: {
		configId: 4127,
		levelName: "小鸡回家",
		title: "小鸡要回家！左边还是右边？\n挑安全的走",
		time: 180,
		tipType: "F",
		lists: ["绝处逢生"],
	},
	...doorStage(Level4127, {
		place: farm({ only: ["tree"], time: "dusk" }),
		hero: animal(
			"nv",
			"front-facing-baby-chick",
			{ size: 250, face: true },
			{ idle: shiver({ face: "fearful", length: 1.2 }), idle2: shiver() },
			{
				plucked: { what: bald },
				right1: { wears: finds("ear-of-corn") },
				right2: { hat: umbrella },
				right6: { wears: finds("ear-of-corn", "sunflower") },
				right8: { wears: finds("ear-of-corn", "sunflower", "flashlight") },
			},
		).scaled(1.75),
		things: [
			group(
				"fox",
				thing("", looming).at(-20, 300),
				thing("", hedge).at(-20, 70),
				// Somebody else is out late.
				thing("", icon("fox", 200)).at(-268, -92),
			),
			thing("barn", house({ style: "farm", width: 360, height: 400, color: "#f0876a", roof: "#c9553f" }))
				.at(-200, 50)
				.hidden(),
			shadowUnder(-285, -292, 270),
			thing("", hay).at(-285, -215),
			veil("evening", "#3a2458", 0),
		],
		way: "#e9c899",
		seconds: 5,
		before: [
			animal(
				"ji_ma",
				"rooster",
				{ size: 370, hand: [-0.12, 0.12] },
				{ idle: breathe({ thing: icon("memo", 110) }) },
			)
				.at(190, -195)
				.hidden(),
		],
		bubbles: { nv: "follows", ji_ma: "follows" },
		pairs: ROADSIDE,
		speaker: "nv",
		voices: { nv: "baby", ji_ma: "man" },
		lines: [
			["nv", "出门玩太久，天要黑了！快帮我选路！"],
			["nv", "叽！吓掉三根毛。再错我就秃了！"],
			["nv", "真秃了……爸爸还认得我吗？"],
			["ji_ma", "回来啦？作业写了吗？"],
			["nv", "……我再出去走走。"],
		],
	}),
	card: { at: [-30, 45], width: 830, after: 1 },
}));
