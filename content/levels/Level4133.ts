import { Level4133 } from "../../game/subLevelCode4/Level4133";
import {
	adore,
	breathe,
	cheer,
	dance,
	eat,
	type HeadName,
	type Look,
	laugh,
	type Motion,
	phone,
	shock,
	sleep,
	sulk,
	think,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { weddingHall } from "../kit/places";
import { box, disc, faint, picture, times } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

type Pair = readonly [him: HeadName, her: HeadName, look: Look, waits: Motion, wakes: Motion];
const PAIRS: readonly Pair[] = [
	["man-cook", "woman-cook", { clothes: "apron", top: "white" }, wave(), wave()],
	["man-astronaut", "woman-astronaut", { clothes: "uniform", top: "white" }, sleep(), cheer()],
	[
		"man-farmer",
		"woman-farmer",
		{ clothes: "overalls", top: "green" },
		eat({ thing: icon("ear-of-corn") }),
		wave(),
	],
	["man-firefighter", "woman-firefighter", { clothes: "uniform", top: "red" }, phone(), wave()],
	["man-pilot", "woman-pilot", { clothes: "suit", top: "navy" }, breathe({ back: true }), wave()],
	["man-mage", "woman-mage", { clothes: "robe", top: "purple" }, sulk(), laugh()],
];
/** Two couples a row, each row a step higher than the one before it. */
const placeOf = (couple: number) =>
	[couple % 2 ? -270 : 105, 145 - Math.floor((couple - 1) / 2) * 315] as const;
const BESIDE = 165;
const SIZE = 0.67;
const step = picture("step", 900, 315, () => box(0, 0, 900, 315, "#6f58a3") + box(0, 0, 900, 34, "#a38bd6"));
/** It comes from the kitchen. */
const smoke = picture("smoke", 900, 900, () =>
	times(26, (i) => {
		const [x, y, r] = [90 + ((i * 211) % 720), 110 + ((i * 137) % 680), 74 + ((i * 31) % 50)];
		return times(9, (ring) => faint(0.03, disc(x, y, r * (1.1 - ring * 0.1), "#e9e6ee")));
	}),
);
const COUPLES = [1, 2, 3, 4, 5, 6] as const;

export default level(Level4133, () => ({
	row: {
		configId: 4133,
		levelName: "化装舞会",
		title: "化装舞会，同行配同行！\n男士送到舞伴左边，点醒走神的",
		time: 150,
		tipType: "E",
	},
	...itemScene(Level4133, {
		place: weddingHall({ only: [], wall: "#5a4a86", floor: "#8b6fb3" }),
		things: (acts) => [
			thing("", icon("mirror-ball", 130)).at(0, 485),
			[8, -307].map((y) => thing("", step).at(0, y)),
			COUPLES.map((couple) => area(`at nan${couple}`, ...placeOf(couple), 140, 290).anchor(0.5, 0)),
			COUPLES.map((couple) => {
				const [, head, look, idle, idle2] = PAIRS[couple - 1];
				const [x, y] = placeOf(couple);
				const dress =
					look.clothes === "uniform" || look.clothes === "overalls"
						? look
						: { ...look, clothes: "frock" as const };
				return person(`nv${couple}`, head, dress, {
					idle,
					idle2,
					idlebixin: adore(),
					dances: dance(),
					shocked: shock(),
				})
					.at(x + BESIDE, y)
					.scaled(SIZE);
			}),
			thing("shanzi4", icon("folding-hand-fan", 130)).at(placeOf(4)[0] + BESIDE, placeOf(4)[1] + 200),
			COUPLES.map((couple) => {
				const name = `nan${couple}`;
				const [head, , look] = PAIRS[couple - 1];
				const one = person(name, head, look, {
					...acts(name),
					idle: think(),
					idlebixin: adore(),
					dances: dance(),
					shocked: shock(),
				});
				return draggable(one.at(...placeOf(couple)).scaled(SIZE), name);
			}),
			thing("smoke", smoke).at(-850, 60).hidden(),
		],
		items: {
			...Object.fromEntries(
				COUPLES.map((couple) => [`nan${couple}`, { onto: `at nan${couple}`, plays: cheer() }]),
			),
			nv2: { by: "tap" },
			nv3: { by: "tap" },
			nv4: { by: "tap" },
			shanzi4: { by: "up" },
			nv5: { by: "tap" },
			nv6: { by: "tap" },
		},
		voices: {
			nv1: "woman",
			nv2: "woman",
			nv3: "woman",
			nv4: "woman",
			nv5: "woman",
			nv6: "woman",
			nan1: "man",
			nan4: "man",
		},
		lines: {
			1: ["nv1", "舞会开始！同行找同行，别站错了！"],
			2: ["nv2", "啊？到火星了？……哦，是舞会。"],
			3: ["nv3", "玉米自己种的，你也来一根？"],
			4: ["nv4", "先挂了！……没着火，是要跳舞！"],
			5: ["nv4", "扇子拿开，我就是觉得热，职业病。"],
			6: ["nv5", "我在后退？对不起，倒车习惯了。"],
			7: ["nv6", "刚把舞伴变成了青蛙，等一下就好。"],
			8: ["nan1", "音乐！灯光！……怎么一股糊味？"],
			9: ["nv1", "糟了！厨师都在跳舞，谁在看锅？！"],
			10: ["nan4", "消防员……也都在跳舞。"],
		},
	}),
	hints: [
		"戴高帽子的找戴高帽子的",
		"宇航员睡着了，点醒她",
		"农夫找农妇，先让她放下玉米",
		"消防员：电话和扇子都要放下",
		"飞行员背对着大家，点一下",
		"巫师在生气，点一下就笑",
	],
}));
