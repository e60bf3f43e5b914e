import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level4133 } from "../../game/subLevelCode4/Level4133";
import {
	adore,
	breathe,
	cheer,
	dance,
	eat,
	type HeadName,
	holding,
	keeping,
	type Look,
	laugh,
	type Motion,
	phone,
	posing,
	shock,
	sleep,
	sulk,
	wave,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { weddingHall } from "../kit/places";
import { box, disc, faint, line, oval, picture, shape, times } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { level } from "../level";
import { dimmed } from "../scene/dimmed";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { bubble } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

type Pair = readonly [him: HeadName, her: HeadName, look: Look, waits: Motion, wakes: Motion];

export default level(Level4133, () => {
	/** That was her foot. */
	const hops = posing(
		{ handL: [96, 92], handR: [104, 238], lean: -10, head: -6, legL: -10, legR: 40 },
		{ face: "wailing", watches: "down left" },
	);
	const PAIRS: readonly Pair[] = [
		["man-cook", "woman-cook", { clothes: "apron", top: "white" }, hops, wave()],
		["man-astronaut", "woman-astronaut", { clothes: "spacesuit", top: "sky" }, sleep(), cheer()],
		["man-farmer", "woman-farmer", { clothes: "overalls", top: "green" }, wave(), wave()],
		["man-firefighter", "woman-firefighter", { clothes: "uniform", top: "red" }, phone(), wave()],
		["man-pilot", "woman-pilot", { clothes: "suit", top: "navy" }, breathe({ back: true }), wave()],
		[
			"man-mage",
			"woman-mage",
			{ clothes: "robe", top: "purple" },
			sulk(),
			keeping(laugh(), { handL: [24, 176] }),
		],
	];
	/** Each of the men finds out in his own way that this isn't his partner; the first one sees his own with somebody else. */
	const ASTRAY = [
		posing(
			{ handL: [112, 206], handR: [92, 88], lean: 4, head: 2, legR: 34 },
			{ face: "alarmed", watches: "down right" },
		),
		posing(
			{ handL: [66, 44], handR: [96, 130], lean: 5, head: -3 },
			{ face: "angry", watches: "down right" },
		),
		posing(
			{ handL: [124, 190], handR: [92, 88], lean: 4, head: 2, legR: 34 },
			{ face: "desperate", watches: "down right" },
		),
		posing(
			{ handL: [20, 168], handR: [46, 52], lean: 4, head: 4, legR: 32 },
			{ face: "shy", watches: "down right" },
		),
	];
	/** Two of them have something better to do. */
	const BUSY: Readonly<Record<number, Motion>> = {
		3: eat({ thing: icon("ear-of-corn") }),
		4: holding(
			icon("folding-hand-fan", 140),
			posing({ handR: [74, 140], handL: [70, 42], lean: 3 }, { face: "tired" }),
		),
	};
	/** Where each couple stands, and how large: in each half of the hall one dances right in front, and two on the stage. */
	const PLACES: readonly (readonly [x: number, y: number, size: number])[] = [
		[-375 - 116, -490, 1.34],
		[-375 - 286, 90, 0.72],
		[375 - 286, 90, 0.72],
		[-375 + 146, 90, 0.72],
		[375 + 146, 90, 0.72],
		[375 - 116, -490, 1.34],
	];
	const HALVES = [-375, 375];
	const BESIDE = 186;
	/** From the back to the front. */
	const COUPLES = [2, 4, 3, 5, 1, 6] as const;
	const stage = picture(
		"stage",
		900,
		190,
		() =>
			box(0, 0, 900, 190, "#5c4694") +
			box(0, 0, 900, 44, "#a38bd6") +
			times(18, (i) => disc(25 + i * 50, 76, 9, i % 2 ? "#ffd86b" : "#ff9ec4")),
	);
	/** Carnival masks on a cord, all along the hall. */
	const masks = picture({ name: "masks on a cord", furnishes: true }, 1650, 210, () =>
		times(8, (i) => {
			const x = 103 + i * 206;
			const color = ["#ff7aa5", "#ffcf4a", "#57c7c0", "#ff9a5c"][i % 4];
			return (
				line(`M${x - 103} 12Q${x} 92 ${x + 103} 12M${x - 58} 40V104M${x + 58} 40V104`, "#ffe0a0", 5) +
				[-66, 66].map((aside) => shape(`M${x + aside - 17} 28l34 0l-17 44z`, "#b6a0ee")).join("") +
				// A feather on one side, then the mask with its two holes.
				shape(`M${x + 40} 116Q${x + 44} 60 ${x + 86} 40Q${x + 92} 88 ${x + 58} 124z`, "#fff3dc") +
				shape(
					`M${x - 76} 104Q${x - 40} 76 ${x} 100Q${x + 40} 76 ${x + 76} 104Q${x + 74} 166 ${x + 34} 164Q${x + 12} 162 ${x} 140Q${x - 12} 162 ${x - 34} 164Q${x - 74} 166 ${x - 76} 104z`,
					color,
				) +
				[-36, 36].map((aside) => oval(x + aside, 126, 21, 13, "#4a3a78")).join("") +
				disc(x, 108, 7, "#fff3dc")
			);
		}),
	);
	/** What a ball of mirrors throws on the walls. */
	const flecks = picture("flecks of light", 900, 1000, () =>
		[0, 1, 2]
			.map((color) =>
				faint(
					0.42,
					times(13, (i) => {
						const n = i * 3 + color;
						return oval(
							(n * 211) % 880,
							(n * 137) % 980,
							13 + (n % 3) * 3,
							8 + (n % 2) * 3,
							["#ffd0ec", "#bfe4ff", "#fff0b4"][color],
						);
					}),
				),
			)
			.join(""),
	);
	/** What the mirror ball throws through the room. */
	const beams = picture("beams", 900, 560, () =>
		[
			"M450 20L-40 330L90 470z",
			"M450 20L210 560L370 560z",
			"M450 20L560 560L720 560z",
			"M450 20L850 450L960 300z",
		]
			.map((path, i) => faint(0.16, shape(path, ["#ff9ec4", "#8fd0ff", "#ffe08a", "#b6f0c0"][i])))
			.join(""),
	);
	/** Where the ball of mirrors shines on the floor, there one dances. */
	const pool = picture(
		{ name: "light on the floor", shines: null, flies: true },
		760,
		300,
		() => glow(380, 150, 380, 150, "#ffe9b8", 0.75) + faint(0.3, oval(380, 150, 250, 84, "#fff3d0")),
	);
	/** It comes from the kitchen. */
	const smoke = picture({ name: "smoke", flies: true }, 900, 900, () =>
		times(26, (i) => {
			const [x, y, r] = [90 + ((i * 211) % 720), 110 + ((i * 137) % 680), 74 + ((i * 31) % 50)];
			return times(9, (ring) => faint(0.03, disc(x, y, r * (1.1 - ring * 0.1), "#e9e6ee")));
		}),
	);

	return {
		row: {
			configId: 4133,
			levelName: "初恋回忆",
			title: "初恋当年约好，长大干同一行！\n把他送到她左边，点醒走神的",
			time: 150,
			tipType: "E",
		},
		card: { at: [-375, -110], width: 660 },
		...itemScene(Level4133, {
			place: weddingHall({
				width: 1650,
				ownLamp: true,
				only: [],
				freeCorners: true,
				wall: "#7a62b8",
				floor: "#c9a0d8",
			}),
			opensAt: [-375, 0],
			things: (acts) => [
				thing("", masks).at(0, 700).with(TallOnly),
				HALVES.flatMap((x, half) => [
					thing("", beams).at(x, 190),
					thing("", flecks).at(x, 290),
					thing("", stage).at(x, 14),
					thing("", unlit(icon("mirror-ball", 200))).at(x, 440),
					// It glitters.
					thing("", unlit(icon("sparkles", 90))).at(x - 96, 500),
					thing("", unlit(icon("sparkles", 70))).at(x + 100, 400),
					// The light is on those who dance in front.
					thing(`floor ${half}`, pool).at(x, -470),
				]),
				dimmed(-200, 440, 1650),
				COUPLES.map((couple) => {
					const [x, y, size] = PLACES[couple - 1];
					return area(`at nan${couple}`, x, y, 190 * size, 420 * size).anchor(0.5, 0);
				}),
				COUPLES.flatMap((couple) => {
					const [him, her, look, idle, idle2] = PAIRS[couple - 1];
					const [x, y, size] = PLACES[couple - 1];
					const dress = ["uniform", "overalls", "spacesuit"].includes(look.clothes ?? "")
						? look
						: { ...look, clothes: "frock" as const };
					const name = `nan${couple}`;
					const both = { idlebixin: adore(), dances: dance(), shocked: shock() };
					const man = person(name, him, look, {
						...acts(name),
						idle: BUSY[couple] ?? ASTRAY[couple % ASTRAY.length],
						idle2: ASTRAY[couple % ASTRAY.length],
						...both,
						// His partner is close beside him.
						dances: keeping(dance(), { handR: [56, 70] }),
					});
					const at = x + BESIDE * size;
					return [
						person(`nv${couple}`, her, dress, { idle, idle2, ...both })
							.at(at, y)
							.scaled(size),
						draggable(man.at(x, y).scaled(size), name),
					];
				}),
				thing("smoke", smoke).at(-1225, 60).hidden(),
				thing("dui", icon("check-mark-button", 130)).above(30).hidden(),
				thing("cuo", icon("cross-mark", 130)).above(30).hidden(),
			],
			bubbles: [bubble("nv1", -237, 66, { width: 340 })],
			items: {
				...Object.fromEntries(
					COUPLES.map((couple) => [
						`nan${couple}`,
						{ onto: [`at nan${couple}`, `nv${couple}`], plays: cheer() },
					]),
				),
				nv2: { by: "tap" },
				corn: { by: "tap", onto: "nan3" },
				nv4: { by: "tap" },
				fan: { by: "tap", onto: "nan4" },
				nv5: { by: "tap" },
				nv6: { by: "tap" },
			},
			voices: {
				nv1: "woman",
				nv2: "woman",
				nv4: "woman",
				nv5: "woman",
				nv6: "woman",
				nan1: "man",
				nan3: "man",
				nan4: "man",
			},
			lines: {
				1: ["nv1", "三十年了！我的初恋，在哪儿呢？"],
				2: ["nv2", "啊？……做梦还在跟他数星星呢。"],
				3: ["nan3", "当年她塞给我一根玉米，真甜！"],
				4: ["nv4", "先挂了！……没着火，是初恋来了！"],
				5: ["nan4", "不扇了！一想起她，越扇越烫。"],
				6: ["nv5", "当年他一表白，我就这么转身跑了。"],
				7: ["nv6", "他迟到了三十年！变青蛙！……算了。"],
				8: ["nan1", "音乐！灯光！……怎么一股糊味？"],
				9: ["nv1", "糟了！跟当年一样，光顾着聊，锅糊了！"],
				10: ["nan4", "消防员……也在想初恋。"],
			},
		}),
		hints: [
			"把男厨师拖到女厨师左边，别踩脚",
			"点醒女宇航员，再把男宇航员拖到她左边",
			"点一下吃玉米的农夫，再把他拖到农妇左边",
			"两位消防员各点一下，再把他拖到她左边",
			"点一下女飞行员，再把男飞行员拖到她左边",
			"点一下女巫师，再把男巫师拖到她左边",
		],
	};
});
