import { Level4038 } from "../../game/subLevelCode4/Level4038";
import { climb, laugh, posing, shock } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { disc, drawing, faint, line, picture, shape } from "../kit/shapes";
import { bench, brickWall, crate, door } from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";

export default level(Level4038, () => {
	/** The long things, and by how much each must be turned to lie flat. */
	const LONG: Readonly<Record<string, readonly [IconName, number]>> = {
		pencil: ["pencil", -45],
		guitar: ["guitar", -45],
		baguette: ["baguette-bread", -45],
		umbrella: ["closed-umbrella", 45],
		flute: ["flute", -45],
		broom: ["broom", -35],
		crutch: ["crutch", -45],
		she: ["crocodile", 90],
		carrot: ["carrot", -45],
		skateboard: ["skateboard", -45],
	};
	/** Seen from above he lies across. */
	const flat = turned(icon("crocodile", 180), 90);
	/** They lean against the wall. */
	const umbrella = turned(icon("closed-umbrella", 170), 30, 150, 190);
	const carrot = turned(icon("carrot", 170), -22, 150, 190);
	const rails = picture(
		"ladder without rungs",
		190,
		630,
		() => line("M14 8V622M176 8V622", "#9a6238", 20) + line("M10 8V622M172 8V622", "#c98752", 9),
	);
	/** They lean: at the top their shadow meets them, at the foot of the wall it is farthest away. */
	const shadow = drawing({ name: "shadow of a ladder", shines: null }, 280, 640, () =>
		faint(0.28, line("M14 70L88 410L20 622M176 70L250 410L182 622", "#3a2030", 18)),
	);
	const shed = { style: "plain", width: 170, height: 300 } as const;
	const bin = crate({ width: 150, height: 140, color: "#5fa777" });
	const seen = picture(
		"what he sees",
		520,
		520,
		() =>
			disc(260, 260, 256, "#3a3340") +
			disc(260, 260, 236, "#9bdcff") +
			shape("M36 330Q260 260 484 330Q440 496 260 496T36 330z", "#a5db8a"),
	);

	/** A telescope that is pointed at us, with his eye behind it. */
	const spyglass = picture(
		"telescope from the front",
		220,
		380,
		() =>
			line("M110 120L40 370M110 120V370M110 120L180 370", "#6d58a3", 14) +
			disc(110, 70, 68, "#4f3590") +
			disc(110, 70, 56, "#cfeaff") +
			disc(110, 70, 48, "#ffffff") +
			disc(110, 74, 27, "#8a5532") +
			disc(110, 74, 15, "#241c2c") +
			disc(120, 62, 7, "#ffffff"),
	);

	return {
		row: {
			configId: 4038,
			levelName: "他在看什么",
			title: "他在看什么？我也要看！\n梯子缺十根横档，找长的来凑",
			time: 120,
			tipType: "E",
		},
		card: { at: [190, 350], width: 590 },
		...itemScene(Level4038, {
			place: park({ width: 1650, only: ["trees"] }),
			things: () => [
				// He stands on something behind the wall, with his eye at the glass.
				person(
					"he",
					"man-detective",
					{ clothes: "suit", top: "brown" },
					{ idle: posing({ handL: [72, 60], handR: [96, 190], lean: -9 }, { back: true }) },
				)
					.at(150, 100)
					.scaled(1),
				thing("wall", brickWall({ width: 1650, height: 335 })).at(0, 32),
				twoLooks("men", door(shed), door({ ...shed, open: true })).at(-560, 20),
				thing("scope", icon("telescope", 220)).at(276, 352).mirrored(),
				thing("", icon("backpack", 180)).at(-292, -250).above(1),
				thing("", icon("basket", 200)).at(-210, -440).above(1),
				thing("", icon("bucket", 170)).at(514, -128).above(1),
				thing("", bench({ width: 300, height: 150 })).at(500, -330),
				thing("", shadow).at(52, -55).scaled(1.25, 1),
				thing("ti_zi", rails).at(0, -55).scaled(1.3, 1).inSight(),
				Object.entries(LONG).map(([key, [what, turn]]) =>
					thing(`rung ${key}`, icon(what, 210)).turned(turn).hidden(),
				),
				person(
					"nv",
					"boy",
					{ build: "small", clothes: "tshirt", top: "yellow" },
					{
						climb,
						// Where is the first rung?
						idle: posing(
							{ handL: [82, 124], handR: [82, 150], head: -8, up: 6, legR: 34 },
							{ face: "alarmed", looks: "up", carries: true },
						),
						// Up there the rails have come to an end, so he keeps his balance.
						balances: posing(
							{ handL: [132, 184], handR: [132, 176], lean: -4 },
							{ face: "alarmed", looks: "right" },
						),
						stares: shock(),
						laughs: laugh(),
					},
				)
					.at(0, -440)
					.scaled(1.9),
				twoLooks("la_ji_tong", bin, crate({ width: 150, height: 140, color: "#5fa777", open: true })).at(
					290,
					-130,
				),
				group(
					"padPop",
					thing("", seen),
					person("twin", "man-beard", { clothes: "suit", top: "green" }).at(0, -190).scaled(0.95),
					thing("", spyglass).at(34, -5),
				)
					.at(0, -110)
					.above(18)
					.hidden(),
			],
			onto: "ti_zi",
			speaker: "nv",
			items: {
				pencil: {
					look: icon("pencil", 150),
					at: [-262, -118],
					hint: "左边书包里插着支大铅笔",
					says: "铅笔先借我，作业不急。",
				},
				guitar: {
					look: icon("guitar", 150),
					at: [-560, -30],
					hint: "左边的小门里有把吉他",
					says: "踩一下响一声，还是哆来咪！",
				},
				baguette: {
					look: icon("baguette-bread", 150),
					at: [-214, -366],
					hint: "法棍够长，也够硬",
					says: "法棍！比木头还结实。",
				},
				umbrella: {
					look: umbrella,
					at: [476, -30],
					hint: "雨伞收起来就是一根棍",
					says: "今天不下雨，伞先上班。",
				},
				flute: {
					look: icon("flute", 150),
					at: [490, -320],
					hint: "右边有支笛子",
					says: "笛子别响，他在专心看呢。",
				},
				broom: {
					look: icon("broom", 150),
					at: [-420, -130],
					hint: "扫帚不扫地，也能垫脚",
					says: "扫帚没飞起来，那就踩着走。",
				},
				crutch: {
					look: icon("crutch", 150),
					at: [290, -100],
					hint: "绿箱子往上一掀",
					says: "谁的拐杖？用完马上还！",
				},
				she: {
					look: flat,
					at: [660, -360],
					hint: "最右边那位又长又平",
					says: "鳄鱼先生，趴好，别翻身！",
				},
				carrot: {
					look: carrot,
					at: [550, -34],
					hint: "胡萝卜也算长的",
					says: "踩完还能吃，别告诉兔子。",
				},
				skateboard: {
					look: icon("skateboard", 150),
					at: [-680, -340],
					hint: "最左边有块滑板",
					says: "滑板？哎哟，站稳站稳！",
				},
				men: { by: "tap" },
				la_ji_tong: { by: "up" },
			},
			voices: { nv: "boy", he: "man", twin: "man" },
			lines: {
				1: ["nv", "他都看三天了！墙那边有什么？"],
				8: ["nv", "到顶啦！让我看看……"],
				9: ["twin", "墙那边的人，到底在看什么？"],
				14: ["he", "嘘！他也看了我三天了。"],
			},
		}),
	};
});
