import { Level4085 } from "../../game/subLevelCode4/Level4085";
import {
	BEHIND,
	beHit,
	cry,
	drink,
	eat,
	hit,
	laugh,
	posing,
	pulledDown,
	shock,
	still,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { market } from "../kit/places";
import { at, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { hairpin, table } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { moving, person, stages } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4085, () => {
	/** Where each lies, the lowest first: a heap gets smaller from its top. */
	const PILE = [
		[52, 88, 70],
		[248, 88, -80],
		[100, 94, 100],
		[200, 94, -110],
		[150, 92, 84],
		[82, 56, 40],
		[218, 56, -50],
		[126, 52, 120],
		[176, 48, -70],
		[150, 14, 24],
	] as const;
	const plate = (eaten: number) =>
		picture(
			`crayfish plate ${eaten}`,
			300,
			150,
			() =>
				oval(150, 112, 148, 36, "#d8dde8") +
				oval(150, 104, 130, 28, "#ffffff") +
				PILE.slice(0, 10 - eaten)
					.map(([x, y, turn]) => at(x, y, at(-42, -42, markup(icon("lobster", 84))), 1, turn))
					.join(""),
		);
	/** Wherever one takes hold of the heap, one has a crayfish in the hand. */
	const heap = picture("anywhere on the heap", 300, 170, () => "");
	/** What is left of those that somebody else has eaten meanwhile. */
	const shells = picture("heap of shells", 170, 100, () =>
		[
			[30, 84],
			[70, 88],
			[112, 86],
			[144, 84],
			[50, 58],
			[92, 56],
			[126, 60],
			[74, 30],
			[104, 32],
		]
			.map(([x, y], i) =>
				at(
					x,
					y,
					shape("M-24 8Q-20 -18 4 -18T26 8Q2 -4 -24 8z", "#e8323c") +
						line("M-8 -14L-6 0M8 -16L8 -1", "#a81f30", 4),
					1,
					((i * 47) % 60) - 30,
				),
			)
			.join(""),
	);
	/** The crayfish in the beer, up to its chest. */
	const bathed = picture(
		"crayfish in a mug",
		100,
		190,
		() => hang(icon("lobster", 80), 38, 44) + at(0, 45, markup(icon("beer-mug", 100))),
	);
	/** Lanterns across the street; above her, the words have the sky. */
	const STRING = shining(
		picture(
			"string of lanterns",
			1000,
			190,
			() =>
				line("M0 4Q500 64 1000 4", "#5a2c3c", 7) +
				[
					[192, 84],
					[362, 98],
				]
					.map(
						([x = 0, y = 0]) =>
							line(`M${x} ${y - 64}v20`, "#5a2c3c", 5) + hang(icon("red-paper-lantern", 130), x, y),
					)
					.join(""),
		),
		{ ...LAMPLIGHT, reach: 760 },
	);

	/** The first one that he has taken tries him. */
	const PINCHING = pulledDown(icon("lobster", 132), 186);

	/** She has seen where it sits. */
	const POINTS = { handL: [88, 96], handR: BEHIND, lean: 2, head: 3 } as const;

	return {
		row: {
			configId: 4085,
			levelName: "小龙虾怎么吃",
			title: "他没吃过小龙虾！\n十种吃法，他都要试试",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4085, {
			place: market({ only: [], time: "night" }),
			things: (acts) => [
				thing("", STRING).at(0, 450),
				nearer(
					person(
						"nan",
						"man-blonde-hair",
						{ clothes: "suit", top: "grey" },
						{
							...acts("nan"),
							idle: posing(
								{ handL: [120, 178], handR: [74, 128], lean: 4, head: 5 },
								{ face: "fearful", watches: "down", look: { hat: PINCHING } },
							),
							"4085_13_2": cry(),
						},
					)
						.at(-188, -225)
						.scaled(1.24),
					1.12,
				),
				nearer(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "tshirt", top: "teal" },
						{
							...acts("nv"),
							idle: posing(POINTS, { face: "laughing", watches: "left" }),
							speak: posing(POINTS, { talks: true, watches: "left" }),
							"4085_13_1": laugh({ thing: icon("lobster") }),
						},
						{ fa_zan: { hat: hairpin() } },
					)
						.at(196, -225)
						.scaled(1.24),
					1.12,
				),
				thing("", table({ width: 680, height: 190, cloth: "#fff0d8" })).at(0, -215),
				stages("pan_zi", 10, plate).at(0, -150).scaled(1.2),
				draggable(
					moving("yin_liao", icon("beer-mug", 100), { idle2: still({ shows: bathed }) }),
					"yin_liao",
				).at(265, -140),
				thing("shells", shells).at(150, -95).hidden(),
				// The glow of the stall lies behind it.
				banner("不剥不散", 0, 690),
			],
			tray: { columns: 5, cell: 100 },
			onto: ["nan", "pan_zi"],
			speaker: "nan",
			items: {
				"xia>nan": {
					look: heap,
					held: "lobster",
					at: [0, -130],
					onto: "nan",
					hint: "小龙虾给金发男，直接咬",
					plays: shock,
					says: "咔！……碎的是我的牙。",
				},
				"xia>yin_liao": {
					hint: "小龙虾拖进啤酒杯，洗洗",
					plays: shock({ thing: null }),
					says: "先泡个澡……它喝醉了，要跟我划拳！",
				},
				"yin_liao>nan": {
					onto: ["nan", "pan_zi"],
					plays: drink({ thing: icon("beer-mug", 100) }),
					hint: "右边的啤酒拖给金发男，润润喉",
					says: "喝口壮壮胆！……咦，怎么有两盘虾？",
				},
				"xia>nv": { says: [["nv", "我自己会剥！你慢慢研究。"]] },
				chuizi: {
					look: "hammer",
					plays: hit,
					hint: "锤子给金发男，敲壳",
					says: "嘭！虾呢？……在隔壁桌汤里。",
				},
				jiandao: { look: "scissors", plays: work, hint: "剪刀给金发男，剪壳", says: "我给它剪了个新发型。" },
				xiguan: {
					look: "cup-with-straw",
					// Nothing comes up.
					plays: { ...drink(), usesUp: false },
					hint: "带吸管的杯子给金发男，吸！",
					says: "吸不动！它在里面吸回去！",
				},
				fork: {
					look: "fork-and-knife",
					plays: eat,
					hint: "刀叉给金发男，文明点",
					says: "切了十分钟，吃到一根胡子。",
				},
				mianbao: {
					look: "bread",
					plays: eat,
					hint: "面包给金发男，夹着吃",
					says: "整只夹进去！它夹住了我的舌头！",
				},
				firecracker: {
					look: "firecracker",
					plays: shock,
					hint: "鞭炮给金发男，离远点",
					says: "“油炸”不是这个“炸”啊？！",
				},
				hairpin: {
					look: hairpin(),
					plays: beHit,
					hint: "拔下姑娘头上的发簪，拖给金发男",
					says: "扎中了！……扎的是我的手指。",
				},
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				1: ["nv", "第一次吃小龙虾？很简单，你自己来！"],
				5: ["nv", "一拧，一拉，吃！你看，两秒钟。"],
				16: ["nan", "你早说啊！……盘子怎么空了？！"],
				17: ["nv", "我有手，用不着这个。"],
				18: ["nan", "硬咬不行！换个吃法！"],
				1003: effect("firecrackers", "4085_bang"),
			},
		}),
	};
});
