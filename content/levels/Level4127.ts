import { Level4127 } from "../../game/subLevelCode4/Level4127";
import { animalEye } from "../kit/animalEye";
import { breathe, posing, shiver } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { farm } from "../kit/places";
import { at, cutTo, disc, hang, line, type Markup, markup, oval, picture, shape } from "../kit/shapes";
import { house } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { type DoorPairs, doorStage } from "../scene/doorScene";
import { shadowUnder } from "../scene/groundShadows";
import { animal } from "../scene/people";
import { group, thing } from "../scene/thing";
import { veil } from "../scene/veil";

export default level(Level4127, () => {
	/**
	 * What it has found on the way, as it carries it: under the tips of its wings, over its head, and on a cord round its neck.
	 * The tips are those of the chick itself, once more.
	 */
	const CARRIED = {
		"ear-of-corn": () => at(108, 192, hang(icon("ear-of-corn", 124), 0, 0), 1, -20),
		sunflower: () => at(50, 178, hang(icon("sunflower", 124), 0, 0), 1, -30),
		umbrella: () => at(286, 98, hang(icon("umbrella", 268), 0, 0), 1, -12),
		flashlight: () =>
			line("M160 178Q168 236 208 262Q250 236 260 178", "#8a5a35", 5) + hang(icon("flashlight", 78), 210, 272),
	} satisfies Partial<Record<IconName, () => Markup>>;
	const finds = (...found: readonly (keyof typeof CARRIED)[]) =>
		picture(`finds ${found}`, 420, 440, () => {
			const chick = at(85, 70, markup(icon("front-facing-baby-chick", 250)));
			return (
				found.map((what) => CARRIED[what]()).join("") +
				cutTo(85, 190, 54, 60, chick) +
				(found.includes("umbrella") ? cutTo(282, 204, 54, 60, chick) : "")
			);
		});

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

	/** It leans over the hedge, and has only eyes for what goes by below. */
	const looming = picture(
		"wolf behind the hedge",
		560,
		560,
		() =>
			shape("M70 560Q74 400 190 350H370Q486 400 490 560z", "#6a5566") +
			shape("M176 372Q280 440 384 372Q420 470 400 560H160Q140 470 176 372z", "#b9a3a8") +
			// Ears, head, and the thick fur of its cheeks.
			shape("M120 214Q92 90 120 14Q190 46 242 130zM440 214Q468 90 440 14Q370 46 318 130z", "#5a4659") +
			shape("M136 180Q118 100 134 52Q180 84 212 140zM424 180Q442 100 426 52Q380 84 348 140z", "#c98f93") +
			shape(
				"M280 92Q390 92 430 190Q444 240 500 286L446 296L474 344L408 338Q360 410 280 410T152 338L86 344L114 296L60 286Q116 240 130 190Q170 92 280 92z",
				"#7b6476",
			) +
			shape("M280 92Q330 94 360 112Q310 150 300 226H260Q250 150 200 112Q230 94 280 92z", "#5f4a5e") +
			shape(
				"M130 276Q190 240 238 262Q280 236 322 262Q370 240 430 276Q404 388 280 400Q156 388 130 276z",
				"#d8c6c6",
			) +
			shape("M222 262Q280 232 338 262Q360 318 334 350Q280 380 226 350Q200 318 222 262z", "#efe2de") +
			// They look down.
			[196, 364]
				.map(
					(x, i) =>
						animalEye(x, 226, 34, { looks: [i ? -0.5 : 0.5, 1], iris: "#f0a81c" }) +
						shape(
							i
								? `M${x - 50} 222L${x + 44} 186V170L${x - 40} 190z`
								: `M${x + 50} 222L${x - 44} 186V170L${x + 40} 190z`,
							"#45334a",
						),
				)
				.join("") +
			shape("M246 272Q280 256 314 272Q308 304 280 308Q252 304 246 272z", "#2b1428") +
			oval(272, 276, 11, 5, "#7d6a7c") +
			shape("M206 334Q280 372 354 334Q346 384 280 388Q214 384 206 334z", "#7a2436") +
			shape("M222 342L232 364L246 350zM338 342L328 364L314 350z", "#ffffff") +
			shape("M252 372Q280 356 308 372Q300 410 278 410Q256 406 252 372z", "#f08a94"),
	);
	/** It holds on to the hedge. */
	const paw = picture(
		"paw on the hedge",
		120,
		90,
		() =>
			shape("M8 60Q4 10 60 8Q116 10 112 60Q108 84 60 84Q12 84 8 60z", "#7b6476") +
			line("M42 48V80M78 48V80", "#4f3b50", 5) +
			shape("M16 72l8 16l8 -14zM52 76l8 14l8 -14zM88 74l8 14l8 -16z", "#f6eee2"),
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
						line(
							`M${x - r * 0.5} ${y - r * 0.5}q${r * 0.3} -${r * 0.3} ${r * 0.7} -${r * 0.1}`,
							"#9cc27f",
							7,
						),
				)
				.join("") + shape("M10 120Q310 90 610 120Q600 168 310 166Q20 168 10 120z", "#5c8750"),
	);

	return {
		row: {
			configId: 4127,
			levelName: "小鸡回家",
			title: "小鸡要回家！左边还是右边？\n挑安全的走",
			time: 260,
			tipType: "F",
			lists: ["绝处逢生"],
			isAi: 1,
		},
		...doorStage(Level4127, {
			place: farm({ only: ["tree"], time: "dusk" }),
			hero: animal(
				"nv",
				"front-facing-baby-chick",
				{ size: 250, face: true },
				{ idle: posing({ lean: 4, squash: -0.04 }, { face: "fearful", watches: "up" }), idle2: shiver() },
				{
					plucked: { what: bald },
					right1: { wears: finds("ear-of-corn") },
					right2: { wears: finds("ear-of-corn", "umbrella") },
					right6: { wears: finds("sunflower", "ear-of-corn", "umbrella") },
					right8: { wears: finds("sunflower", "ear-of-corn", "umbrella", "flashlight") },
				},
			).scaled(1.75),
			things: [
				group(
					"fox",
					thing("", looming).at(-20, 296).scaled(0.88),
					shadowUnder(-20, -6, 600),
					thing("", hedge).at(-20, 70),
					[-150, 110].map((x) => thing("", paw).at(x, 132)),
				),
				thing("barn", house({ style: "farm", width: 360, height: 400, color: "#f0876a", roof: "#c9553f" }))
					.at(-200, 50)
					.hidden(),
				veil("evening", "#3a2458", 0),
			],
			way: "#e9c899",
			seconds: 5,
			before: [
				animal(
					"ji_ma",
					"rooster",
					{ size: 370, hand: [-0.56, 0.1] },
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
	};
});
