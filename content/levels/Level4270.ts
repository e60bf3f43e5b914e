import { Level4270 } from "../../game/subLevelCode4/Level4270";
import { ail, beHit, breathe, cry, eat, handsOn, posing, shiver, shock, sweat, walk } from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { fridge, perfume, wallClock } from "../kit/things";
import { vacuumCleaner } from "../kit/things/cleaners";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4270, () => {
	const runningShoes = picture("running shoes", 130, 116, () =>
		[
			[4, 0],
			[18, 48],
		]
			.map(([x, y]) =>
				at(
					x,
					y,
					shape("M4 12Q16 20 34 4L64 24Q98 30 104 46V54H2z", "#e8434f") +
						shape("M34 4L64 24L52 34L28 18z", "#b32a38") +
						line("M46 26L56 16M60 32L69 23M74 36L81 28", "#ffffff", 5) +
						box(0, 48, 108, 15, "#ffffff", 7) +
						box(0, 57, 108, 7, "#c9d3de", 3),
				),
			)
			.join(""),
	);

	/** With a ribbon at each side to tie it on. */
	const mask = picture("mask of a goblin", 132, 116, () =>
		[
			line("M26 62Q4 60 8 84T4 112M106 62Q128 60 124 84T128 112", "#f2b940", 6),
			hang(icon("goblin", 104), 66, 52),
		].join(""),
	);

	const yogaBall = picture(
		"yoga ball",
		130,
		130,
		() =>
			disc(65, 65, 63, "#d9577a") +
			disc(60, 58, 54, "#f2809f") +
			line("M10 46Q65 84 120 46M6 74Q65 112 124 74", "#d9577a", 5) +
			oval(44, 34, 16, 9, "#ffd9e2"),
	);
	const pottedCactus = picture(
		"potted cactus",
		100,
		130,
		() =>
			hang(icon("cactus", 92), 50, 46) +
			shape("M20 92H80L72 130H28z", "#c9683f") +
			box(14, 80, 72, 18, "#e0835a", 5),
	);
	const durian = picture(
		"durian",
		130,
		140,
		() =>
			line("M65 26V4", "#8a6a3a", 12) +
			times(16, (i) => {
				const turn = (Math.PI * i) / 8;
				const [x, y] = [65 + 52 * Math.cos(turn), 80 + 50 * Math.sin(turn)];
				const [dx, dy] = [Math.cos(turn), Math.sin(turn)];
				return shape(
					`M${(x - 9 * dy).toFixed(1)} ${(y + 9 * dx).toFixed(1)}L${(x + 13 * dx).toFixed(1)} ${(y + 13 * dy).toFixed(1)}L${(x + 9 * dy).toFixed(1)} ${(y - 9 * dx).toFixed(1)}z`,
					"#8f9a2f",
				);
			}) +
			oval(65, 80, 54, 52, "#b3bf42") +
			[
				[44, 58],
				[82, 52],
				[64, 82],
				[36, 94],
				[92, 92],
				[66, 112],
			]
				.map(([x, y]) => shape(`M${x - 9} ${y + 7}L${x} ${y - 11}L${x + 9} ${y + 7}z`, "#8f9a2f"))
				.join(""),
	);

	/** One leg on its way to the mouth, and the other hand at all the rest. */
	const reaches = posing(
		{ lean: 3, head: -5, handL: [18, 96], handR: [122, 104], swing: 112 },
		{ face: "loving", watches: "right", carries: true },
	);

	const sighs = posing(
		{ lean: 6, head: 8, handL: [18, 96], handR: [62, 168] },
		{ face: "sad", watches: "left" },
	);

	const pulls = (legR: number) =>
		handsOn(posing({ lean: 20, head: 8, legL: -4, legR }, { face: "desperate", watches: "right" }), {
			left: [14, -118],
			right: [24, -84],
		});

	return {
		row: {
			configId: 4270,
			levelName: "减肥监督员",
			title: "他又想吃夜宵！让他一口也吃不下",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4270, {
			place: kitchen({ time: "night", only: ["window"], ownLamp: true }),
			things: (acts) => [
				motto("管住嘴，迈开腿", "blue"),
				thing("", wallClock({ size: 120 })).at(245, 455),
				// All the light there is comes out of it.
				thing(
					"fridge",
					shining(fridge({ width: 210, height: 430, open: true }), {
						...LAMPLIGHT,
						reach: 1500,
						strength: 0.9,
					}),
				).at(245, 80),
				person(
					"nan",
					"man",
					{ clothes: "tunic", top: "sky", build: "fat", holds: icon("poultry-leg", 120) },
					{
						...acts("nan"),
						idle: reaches,
						// By then he has lost half of his appetite.
						later: sighs,
						leaves: walk({ face: "sad" }),
						peeps: breathe({ face: "sad" }),
						full: breathe({ face: "happy" }),
					},
					{ zhen_tou: { holds: icon("teddy-bear", 130) } },
				)
					.at(120, -250)
					.scaled(1.22),
				area("his shoes", 120, -232, 190, 60),
				thing("shui", icon("sweat-droplets", 170)).at(80, 238).above(1).hidden(),
				person(
					"nv",
					"woman-red-hair",
					{ clothes: "tunic", top: "mint", shoes: "none" },
					{
						idle: pulls(26),
						"holds out a foot": pulls(70),
						"4270_13": eat({ thing: icon("hamburger", 110) }),
						// He is to be seen, too.
						caught: posing(
							{ lean: 6, head: 5, handL: [62, 190], handR: [116, 96] },
							{ face: "shocked", thing: icon("hamburger", 110), side: "left" },
						),
					},
					{ wazi: { socks: "yellow" }, xie: { shoes: "red" } },
				)
					.at(-140, -250)
					.scaled(1.22),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				huapen: {
					look: pottedCactus,
					lands: { at: [312, 324], size: 96 },
					plays: shock,
					hint: "仙人掌花盆给他，看他咬不咬",
					says: "凉拌仙人掌？……我喝水吧。",
				},
				mianju: {
					look: mask,
					// From there it watches the fridge.
					lands: { at: [-28, 246], size: 88, on: "fridge" },
					plays: shock,
					hint: "鬼脸面具给他看",
					says: "鬼啊！……它盯着我，我不敢吃！",
				},
				qiu: {
					look: yogaBall,
					lands: { at: [318, -200], size: 130 },
					plays: sweat(),
					hint: "粉色大球给他，先练一会儿",
					says: "坐球上才能吃？……我坐稳了再说饿。",
				},
				xie: {
					look: runningShoes,
					held: runningShoes,
					// To whomever they are given: she puts them on.
					onto: ["nv", "nan"],
					plays: sweat(),
					hint: "红跑鞋给红头发的她，拉他去跑步",
					says: "跑鞋？你穿，我看家！……我也得去？！",
				},
				wazi: {
					look: "socks",
					held: "socks",
					onto: ["nv", "nan"],
					plays: shiver(),
					hint: "袜子给红头发的她，跑步不磨脚",
					says: "袜子？没味儿，你穿！……真要去跑步？！",
				},
				shuitong: {
					look: "bucket",
					lands: { at: [-18, -206], size: 84 },
					plays: shiver(),
					hint: "水桶给他，泼醒他",
					says: "哗——！醒了，醒了！",
				},
				xcq: {
					look: vacuumCleaner(170, true),
					lands: { at: [-50, -214], size: 120 },
					plays: beHit(),
					hint: "吸尘器给他，吸走香味",
					says: "吸尘器把香味吸走了！那还吃什么？",
				},
				liulian: {
					look: durian,
					lands: { at: [238, -205], size: 96 },
					plays: shock,
					hint: "榴莲给他闻",
					says: "榴莲？……这味儿，我闻饱了。",
				},
				xiangshui: {
					look: perfume(),
					lands: { at: [-322, -122], size: 90 },
					plays: ail(),
					hint: "粉色的香水瓶给他，喷鸡腿",
					says: "茉莉花味的鸡腿……我吐了。",
				},
				laji: {
					look: "wastebasket",
					lands: { at: [56, -216], size: 96 },
					plays: cry(),
					hint: "垃圾桶给他，闻一闻",
					says: "垃圾桶？里面全是我昨天的夜宵？！",
				},
				fridge: { by: "tap" },
				"his shoes": { by: "tap" },
				hanbao: { look: "hamburger", plays: eat, says: "就看看，就看看……啊呜！" },
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				26: ["nan", "汉堡？……你是来帮谁的？"],
				1: ["nan", "就吃一口夜宵，明天再减肥……"],
				13: ["nan", "我不吃了，我去睡觉！"],
				14: effect("pop", "4270_try"),
				15: effect("eat", "4270_bite"),
				16: effect("clap", "4270_won"),
				17: ["nv", "他睡了！……跑去冰箱，也算跑步！"],
				19: ["nan", "……给我留一口！"],
				18: ["nv", "一口？你连盒子都吃了！"],
				22: ["nv", "不想吃，就得动！可我没鞋……"],
				23: ["nv", "关门、抢走都没用！得让他不想吃！"],
				24: ["nv", "鞋有了，可是磨脚……"],
				25: ["nan", "我的鞋？新的，我从来不走路。"],
				27: ["nv", "塞冰箱没用，给他！"],
				21: ["nv", "给他！减肥的又不是我。"],
				20: ["nv", "给我？……我才不饿。（咕噜——）"],
			},
		}),
	};
});
