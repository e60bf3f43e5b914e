import { Level4228 } from "../../game/subLevelCode4/Level4228";
import {
	cheer,
	eat,
	type Face,
	fret,
	type HeadName,
	type Look,
	motion,
	portrait,
	posing,
	push,
	rage,
	shake,
	shock,
	sneak,
	sulk,
	sweat,
	wave,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { pool } from "../kit/places";
import { at, box, line, markup, mirrored, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { lollyOf } from "../kit/things/iceLolly";
import { turned } from "../kit/turned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4228, () => {
	/** Who waits, from the foot of the stairs to the top. */
	const QUEUE: readonly (readonly [head: HeadName & IconName, look: Look])[] = [
		["girl", { clothes: "swimsuit", top: "yellow", build: "small" }],
		// He would have glasses, but not while he is frightened.
		["boy", { clothes: "trunks", bottom: "green", build: "small", features: false }],
		["old-woman", { clothes: "swimsuit", top: "purple" }],
		["woman-blonde-hair", { clothes: "swimsuit", top: "pink" }],
		["man-bald", { clothes: "trunks", bottom: "purple" }],
		["man-beard", { clothes: "trunks", bottom: "orange" }],
		["old-man", { clothes: "trunks", bottom: "navy" }],
		["woman", { clothes: "swimsuit", top: "teal" }],
	];

	/** Where somebody stands on the stairs: each has a step of his own. */
	const stepAt = (i: number) => [-326 + 70 * i, -258 + 46 * i] as const;
	const TOP = [214, 70] as const;
	/** Those below are nearer to us. */
	const SIZES = [0.74, 0.72, 0.66, 0.6];

	const stairs = () =>
		line("M60 700V560M260 700V460M440 700V350M560 230V700M690 230V700", "#8b8fa0", 16) +
		shape("M20 640L540 200H700V226H596L80 700z", "#c97a32") +
		times(7, (i) => {
			const [x, y] = stepAt(i);
			return box(x + 358, 270 - y, 84, 60, "#e8a04a") + box(x + 354, 262 - y, 92, 18, "#ffd08a", 5);
		}) +
		box(540, 190, 164, 38, "#ef9f3f", 8) +
		box(536, 184, 172, 18, "#ffd98f", 7);

	/** The stairs go up from the left; the slide turns back below them. */
	const slide = picture(
		"water slide",
		920,
		860,
		() =>
			line("M690 208C850 210 810 350 690 400S480 520 540 860", "#f28b3a", 128) +
			line("M690 202C840 206 800 346 684 392S472 516 536 860", "#7fd3f7", 86) +
			line("M700 184C810 206 780 322 670 366S446 500 508 820", "#d9f4ff", 8) +
			stairs(),
	);

	/** The shower comes down from the ceiling, on the side where it hides no face. */
	const pipe = picture("shower on its pipe", 130, 920, () =>
		mirrored(130, line("M104 0V816", "#a9adb8", 14) + at(0, 790, markup(icon("shower", 130)))),
	);

	/** Somebody has to begin. */
	const nudges = posing(
		{ handL: [-60, 150], handR: [128, 168], lean: -9, legL: -10 },
		{ face: "straining", watches: "right" },
	);

	/** The others would rather hold on to somebody. */
	const clings = posing(
		{ handL: [-58, 128], handR: [112, 150], lean: -2 },
		{ face: "scared", watches: "up right" },
	);

	/** Two lean back to the next one, so that their faces are seen beside the one below. */
	const shrinksBack = posing(
		{ handL: [34, 168], handR: [34, 168], lean: -9, head: -6 },
		{ face: "scared", watches: "up right" },
	);

	/** And so are they when everybody is angry. */
	const threatens = posing(
		{ handL: [44, 140], handR: [112, 176], lean: -12, head: -6 },
		{ face: "angry", watches: "up right" },
	);

	/** Down the slide, feet first, round its bend, and out of sight in the water. */
	const slides = motion(1.5, { face: "laughing" }, (share) => ({
		x: 170 * Math.sin(4.4 * share),
		up: -460 * share ** 1.3,
		tilt: -46 * Math.min(1, share * 3),
		seen: share > 0.97 ? 0 : 1,
	}));

	/** Somebody's head above the water. */
	const bathing = (head: HeadName & IconName, face: Face, features?: false) =>
		picture(
			`${head} in the water`,
			132,
			124,
			() => at(11, 0, markup(portrait(head, 110, { face, features }))) + oval(66, 108, 66, 13, "#b5ecf9"),
		);
	/** Where they are in the water, the near ones larger; the middle of the front is for whoever comes last. */
	const PLACES = [
		[6, 4, 0.98],
		[150, 16, 0.98],
		[292, 0, 0.98],
		[468, 0, 0.98],
		[604, 10, 0.98],
		[14, 112, 1.26],
		[176, 134, 1.26],
		[568, 116, 1.26],
	] as const;
	/** The stairs end in it. */
	const water = picture(
		"water below the slide",
		870,
		520,
		() =>
			shape(
				"M-30 44Q15 24 60 44T150 44T240 44T330 44T420 44T510 44T600 44T690 44T780 44T900 44V520H-30z",
				"#8edbe9",
			) + line("M100 92H250M390 84H530M620 108H760M310 262H440M100 250H190", "#c4f0f6", 7),
	);
	/** Of a hand that comes out of the water. */
	const fingers = box(100, 95, 24, 19, "#f6c39c", 8) + line("M103 101.5H119M103 107.5H119", "#dd9f78", 2);
	/** All eight of them in the water, each with his ice lolly. */
	const swimmers = picture("swimmers", 750, 300, () =>
		QUEUE.map(([head, { features }], i) => {
			const [x, y, size] = PLACES[i];
			const color = ["#ff7f9c", "#ffb545", "#7ac74f"][i % 3];
			return at(
				x,
				y,
				markup(bathing(head, "laughing", features)) + at(108, 42, lollyOf(color), 0.28, 12) + fingers,
				size,
			);
		}).join(""),
	);

	/** Whoever stands at the top has it done, or it is done to the slide itself. */
	const SLIDE = ["nv1", "slide"];

	/** Somebody with eight arms has helped him. */
	const shoved = motion(1.1, { face: "scared" }, (share) => ({
		x: -260 * share,
		up: 160 * share - 900 * share ** 2,
		tilt: 160 * share,
		handL: [-110, -60],
		handR: [110, -60],
		seen: share > 0.97 ? 0 : 1,
	}));

	return {
		row: {
			configId: 4228,
			levelName: "滑梯堵住了",
			title: "八个人都不敢滑！一个一个送下去",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [90, 250], width: 600 },
		...itemScene(Level4228, {
			place: pool(),
			things: (acts) => [
				banner("全城最高", -150, 690, "#2f7fb8"),
				thing("", slide).at(60, -170),
				thing("", water).at(0, -535),
				thing("swimmers", swimmers).at(0, -425).hidden(),
				thing("soaked", bathing("man-blonde-hair", "dazed")).at(64, -446).scaled(1.65).hidden(),
				QUEUE.map(([head, look], i) =>
					person(`ren${i + 1}`, head, look, {
						idle: i === 6 ? nudges : i === 3 || i === 5 ? shrinksBack : i % 2 ? fret() : clings,
						idle2: i === 3 || i > 4 ? threatens : rage(),
					})
						.at(...(i < 7 ? stepAt(i) : TOP))
						.scaled(SIZES[i] ?? 0.56),
				).reverse(),
				// Where it can be made more slippery.
				area("slide", 200, -100, 350, 380),
				// Whoever slides comes past before him.
				person(
					"nan",
					"man-blonde-hair",
					{ clothes: "trunks", bottom: "red", wears: icon("sports-medal", 110) },
					{ idle: wave({ side: "left" }), idle2: cheer({ face: "shocked" }), shoved },
				)
					.at(290, -262)
					.scaled(0.78),
				person(
					"nv1",
					"woman",
					{ clothes: "swimsuit" },
					{
						...acts("nv1"),
						idle: posing(
							{ handL: [74, 190], handR: [74, 190], lean: -7, head: -8, crouch: 22 },
							{ face: "shocked" },
						),
						hua: slides,
					},
					// Whoever slides keeps his own face.
					Object.fromEntries(
						QUEUE.map(([head, look], i) => [`ren${i + 1}`, { head, ...look, self: { head, look } }]),
					),
				)
					.at(...TOP)
					.scaled(0.74)
					.hidden(),
				area("her legs", TOP[0], TOP[1] + 60, 170, 130).inSight(),
			],
			tray: { columns: 5 },
			speaker: "nv1",
			items: {
				feizao: {
					onto: SLIDE,
					look: "soap",
					lands: { at: [168, -232], size: 60 },
					plays: shock,
					hint: "肥皂拖到滑梯上，抹滑一点",
					says: "抹上肥皂？等一下，我还没——",
				},
				huasa: {
					onto: SLIDE,
					look: "shower",
					lands: { at: [84, 760], size: 920, look: pipe },
					plays: sweat(),
					hint: "花洒拖到滑梯上，水开大点",
					says: "下雨了？不对，是滑梯在下雨！",
				},
				matongsai: {
					onto: SLIDE,
					look: "plunger",
					lands: { at: [-62, -222], size: 84, look: turned(icon("plunger", 84), -45) },
					plays: push(),
					hint: "马桶吸拖到滑梯上，通一通",
					says: "我又不是马桶！……谢谢推我一把！",
				},
				muyulu: {
					onto: SLIDE,
					look: "lotion-bottle",
					lands: { at: [112, -226], size: 66 },
					plays: sneak(),
					hint: "沐浴露拖到滑梯上，越滑越好",
					says: "好香！我先洗个头……哎哎哎！",
				},
				laoshu: {
					look: "rat",
					lands: { at: [-10, -236], size: 62 },
					plays: cheer({ face: "scared" }),
					hint: "老鼠给滑梯顶上的人",
					says: "老鼠！！滑梯算什么！",
				},
				chongshui: {
					onto: SLIDE,
					look: "toilet",
					lands: { at: [50, -196], size: 124 },
					plays: shake({ face: "scared" }),
					hint: "马桶拖到滑梯上，一冲到底",
					says: "哗啦——！别冲我，我又不是厕纸！",
				},
				zhangyu: {
					look: "octopus",
					lands: { at: [92, 54], size: 84 },
					plays: shake({ face: "cross" }),
					hint: "章鱼给滑梯顶上的人，它手多",
					says: "八只手推我一个？不公平！",
				},
				wazi: {
					look: "socks",
					lands: { at: [136, 42], size: 62 },
					plays: sulk,
					hint: "袜子给滑梯顶上的人，熏一熏",
					says: "谁的袜子？我宁可跳下去！",
				},
				hongshu: { look: "roasted-sweet-potato", plays: eat, says: "先吃饱再滑……嗯，我不走了。" },
				shitou: {
					look: "rock",
					plays: posing({ handL: [30, 96], handR: [30, 96], lean: -3, crouch: 16 }, { face: "straining" }),
					says: "抱块石头，滑得快……卡死了！",
				},
			},
			voices: { nv1: "woman", nan: "man" },
			cast: {
				nv1: {
					ren1: "girl",
					ren2: "boy",
					ren3: "oldWoman",
					ren4: "woman",
					ren5: "man",
					ren6: "man",
					ren7: "oldMan",
					ren8: "woman",
				},
			},
			lines: {
				1: ["nan", "一个一个来！滑下去就有冰棍！"],
				2: ["nv1", "这么高？！我……我看看风景。"],
				3: ["nan", "后面的等半天了！谁来送他们一程？"],
				4: ["nan", "下一位！别看风景了！"],
				13: ["nan", "全堵住了！今天谁也别想吃冰棍！"],
				14: ["nan", "都滑完了！……什么？让我也滑？我看看风景。"],
				15: ["nan", "欢迎来到全城最高的滑梯！"],
				25: ["nv1", "红薯？吃饱了我就更不想动了！"],
				26: ["nv1", "抱着石头，会卡在半路上吧？"],
				17: effect("splash", "4228_shower"),
				18: effect("scream", "4228_rat"),
				19: effect("pour", "4228_flush"),
				23: effect("hit", "4228_rock"),
				22: effect("splash", "4228_splash"),
				24: effect("eat", "4228_potato"),
			},
		}),
	};
});
