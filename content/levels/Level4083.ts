/*
 * Builds a hospital room where a woman practises first aid on a man who would rather slip away. He
 * is drawn as three figures: nan1 sits in bed and is treated, nan2 can be dragged, and nanF runs
 * off; the last two start hidden. All three share the same clothes, and the two that leave the bed
 * already wear the bandage and the sock. A robot at the side can be taped up to take his place.
 */
import { Level4083 } from "../../game/subLevelCode4/Level4083";
import {
	eat,
	keeping,
	lowHat,
	type Motions,
	phone,
	posing,
	rage,
	run,
	shakeHead,
	shiver,
	sneak,
	work,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import { inTwoHands } from "../kit/handle";
import { icon } from "../kit/icons";
import { hospital } from "../kit/places";
import { at, box, disc, hang, line, picture, shape } from "../kit/shapes";
import { bedHead, coverlet, tape } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { wearing } from "../scene/landing";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/**
 * The motions doubts, swoons and aside all turn to the left side, and they spread held first so
 * that their own settings win. With a candy in held, aside(eat) calls eat with that candy and side
 * set to "left". These are functions, not finished motions, because what he holds differs from
 * item to item.
 */
export default level(Level4083, () => {
	/** Three times round the head, and one end hangs down. */
	const bandage = lowHat(
		66,
		picture(
			"bandage",
			180,
			150,
			() =>
				box(10, 66, 158, 60, "#f4f1ea", 26) +
				line("M20 84Q90 104 160 82M18 104Q90 122 162 102", "#cfc8ba", 5) +
				shape("M150 96L176 104V148L162 138L150 148z", "#e6e0d3"),
		),
	);
	// The first two strips cross right of the middle, near x 160 and y 58, and the third runs
	// below them. The robot wears the picture only in its look called taped.
	const strips = picture("strips of tape", 250, 170, () =>
		line("M6 30L244 74M6 92L244 40M6 118L244 146", "#f0c04a", 24),
	);
	/** Tied round his head. */
	const sock = icon("socks", 84);
	/** Its needle points up, and the first drop is out. */
	const syringe = picture(
		"raised syringe",
		100,
		330,
		() =>
			at(50, 176, hang(icon("syringe", 240), 0, 0), 1, -45) +
			shape("M50 0Q62 18 50 22Q38 18 50 0z", "#4fb4ee"),
	);
	// The x of the bed. Headboard, wheels and coverlet stand on it, and the two figures in bed at
	// 32 to its left, which is -114. Changing it moves them together, but not the woman, the robot
	// or the areas at either side, which have numbers of their own.
	const BED = -82;
	// Used for the sheet he holds and for the coverlet on the bed, so the two look like one piece
	// of cloth. The folds and the pale hem in the sheet have fixed colours and would have to be
	// matched by hand.
	const SHEET = "#5fb5a3";
	/** He has pulled it up to his chin. */
	const cover = inTwoHands(
		picture("sheet up to the chin", 300, 220, () => {
			// The wavy hem is used twice: as the start of the filled outline and again as the pale
			// line on top. It must stay open and end at 286 40, because the outline goes on from
			// there down the right side and closes at 14 40. Each T mirrors the bend before it:
			// the first control point 44 12 turned about 84 26 gives 124 40, so the wave swings
			// the other way.
			const edge = "M14 40Q44 12 84 26T154 22T222 26T286 40";
			return (
				lit(SHEET, (fill) => shape(`${edge}Q304 130 296 214H4Q-4 130 14 40z`, fill)) +
				line(
					"M62 44Q104 110 92 206M238 44Q196 110 208 206M126 44Q142 90 138 150M176 44Q160 90 164 150",
					"#468f80",
					7,
				) +
				line(edge, "#d6f4ea", 20)
			);
		}),
		0.3,
		-0.45,
	);
	/** It can be rolled away, him and all. */
	const wheels = picture(
		"wheels of a bed",
		420,
		70,
		() =>
			box(6, 0, 408, 40, "#5f7f8a", 8) +
			[40, 380].map((x) => disc(x, 48, 20, "#4a5160") + disc(x, 48, 9, "#c9d3de")).join(""),
	);
	/** She bends over his other side: what he does with a thing is seen on this one. */
	const aside =
		(act: typeof eat): typeof eat =>
		(held) =>
			act({ ...held, side: "left" });
	/** He holds up what she has come with. */
	const doubts: typeof eat = (held) =>
		posing({ handL: [62, 150], lean: 7 }, { ...held, face: "fearful", side: "left" });
	/** His nose is not what it was. */
	const swoons: typeof eat = (held) =>
		posing({ handL: [62, 60], lean: 9, head: 12 }, { ...held, face: "dazed", side: "left" });
	// Spread into all three figures, so that he is recognisably the same man whichever one is
	// shown. The figure in bed adds no legs and no shadow, while escapes adds the bandage, which
	// the man in bed only gets with the look called paperRoll.
	const patient = { clothes: "tshirt", top: "yellow" } as const;
	/** He has everything on him that she has tried out. */
	const escapes = (name: string, motions: Motions) =>
		wearing(person(name, "man-bald", { ...patient, hat: bandage }, motions), thing("", sock).at(52, 426));

	// Items go to the man in bed or to the woman unless they name their own target, as the tape
	// does with the robot and the saw with nan1. The item nan2 has no look, because what is
	// dragged is the figure already in the scene, which carries that same id. Lines that someone
	// other than nan1 speaks on an item name their speaker, as with nanF.
	return {
		row: {
			configId: 4083,
			levelName: "急救练习",
			title: "她要考急救，他来当病人！\n撑过八样，再找机会溜",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4083, {
			place: hospital({ only: ["window", "curtain"] }),
			// The figures nan1 and nan2 stand at the same place in the same size, so one can
			// replace the other without a jump; keep the two pairs of numbers equal. The one who
			// flees has a width of -1.2, which mirrors him to face left while his height stays at
			// 1.2. The areas beside the bed start hidden like nan2, whose targets they are.
			things: (acts) => [
				motto("药到病除"),
				// Anywhere but in bed.
				area("window side", -330, -60, 130, 700).hidden(),
				area("door side", 255, -60, 250, 700).hidden(),
				thing("", bedHead({ width: 384, height: 320, color: "#b9c7d3" })).at(BED, 10),
				animal(
					"robot",
					"robot",
					{ size: 180 },
					{ idle: posing({}, { thing: icon("adhesive-bandage", 90) }) },
					{ taped: { wears: strips } },
				).at(-320, -236),
				person(
					"nan1",
					"man-bald",
					{ ...patient, legs: false, shadow: false },
					{
						...acts("nan1"),
						idle: posing(
							// What he has been given stays with him in bed.
							{ handL: [50, 16], handR: [0, 40], lean: 3, head: 4 },
							{ face: "fearful", watches: "right", thing: cover },
						),
					},
					{ paperRoll: { hat: bandage } },
				)
					.at(BED - 32, -262)
					.scaled(1.2),
				draggable(
					escapes("nan2", {
						idle: posing(
							{ handL: [70, 150], handR: [66, 150], lean: 4 },
							{ face: "alarmed", watches: "right" },
						),
					}),
					"nan2",
				)
					.at(BED - 32, -262)
					.scaled(1.2)
					.hidden(),
				thing("", wheels).at(BED, -342),
				thing("", coverlet({ width: 420, height: 290, color: SHEET })).at(BED, -200),
				escapes("nanF", { idle: sneak(), runs: run() })
					// He flees to the left.
					.at(-198, -390)
					.scaled(-1.2, 1.2)
					.hidden(),
				person(
					"nv",
					"woman-blonde-hair",
					{ clothes: "uniform", top: "white" },
					{
						idle: posing(
							{ handL: [80, 200], handR: [72, 42], lean: 6, head: 5 },
							{ watches: "left", mouth: "grin", thing: syringe, side: "left" },
						),
						works: work({ thing: icon("stethoscope", 130), side: "left" }),
						calls: phone(),
						// Her other fist is on her hip: there is no room beside her.
						idle4083_12: keeping(rage(), { handR: [58, 56] }),
					},
				)
					.at(252, -330)
					.scaled(1.36),
			],
			tray: { columns: 5, cell: 102 },
			onto: ["nan1", "nv"],
			speaker: "nan1",
			items: {
				paperRoll: {
					look: "roll-of-paper",
					plays: shakeHead,
					hint: "卫生纸给光头病人，包一包",
					says: "包了三圈……这是厕所的纸！",
				},
				tiwenji: {
					look: "thermometer",
					plays: doubts,
					hint: "温度计给光头病人，发烧没？",
					says: "这是量烤鸡的！我七十度了？",
				},
				binkuai: {
					look: "ice",
					plays: aside(shiver),
					hint: "冰块给光头病人，降降温",
					says: "冷冷冷！我没发烧，是你吓的！",
				},
				wazi: {
					look: "socks",
					plays: swoons,
					lands: { at: [56, 402], size: 73, on: "nan1", look: sock },
					hint: "袜子给光头病人，别嫌弃",
					says: "这袜子……穿过几天了……",
				},
				zhentong: {
					look: "candy",
					plays: aside(eat),
					hint: "糖给光头病人，当药吃",
					says: "咦，甜的？……原来是你的午饭。",
				},
				lajiao: {
					look: "hot-pepper",
					plays: aside(rage),
					hint: "辣椒给光头病人，醒醒神",
					says: "我没晕！……现在要晕了，好辣！",
				},
				broom: {
					look: "broom",
					plays: aside(work),
					hint: "扫把给光头病人，当拐杖",
					says: "拐杖？这不是扫把吗？……我顺便扫个地。",
				},
				tingzhen: {
					look: "stethoscope",
					plays: doubts,
					hint: "听诊器给光头病人，听心跳",
					says: "你拿反了！你听的是你自己！",
				},
				jiaodai: {
					look: tape(),
					onto: "robot",
					hint: "她一走开，就把胶带拖给左边的机器人",
					says: [["nanF", "兄弟，替我一会儿……不，一下午！"]],
				},
				nan2: {
					onto: ["window side", "door side", "robot"],
					says: [["nanF", "我下来了！可床空着，她一眼就看见！"]],
				},
				robot: { by: "tap", anyhow: true },
				saw: { look: "carpentry-saw", onto: "nan1", plays: doubts, says: "等等！骨头没断！我说没断！！" },
			},
			voices: { nan1: "man", nan2: "man", nv: "woman", nanF: "man" },
			lines: {
				26: ["nan1", "锯、锯子？！我骨头没断！"],
				29: ["nan2", "锯子留下！先逃命！"],
				1: ["nv", "明天考急救，你当病人。坐好，别乱动！"],
				3: ["nv", "考官又不会来摸！"],
				6: ["nv", "看错了，那是烤箱的！躺好！"],
				8: ["nv", "脸都白了，降温成功！"],
				11: ["nv", "吐出来！我还没吃呢！"],
				13: ["nv", "会喊了！病人救活了！"],
				15: ["nv", "好得真快！床底下也扫扫！"],
				17: ["nv", "怪不得，跳得这么激动！"],
				18: ["nv", "喂？妈……我在救人呢！你等会儿！"],
				20: ["nv", "咦，病人不动了，体温二十度……治好了！"],
				21: ["nv", "想跑？还有八十道题没练呢！"],
				22: ["nanF", "考试加油！我……我去报名当观众！"],
				24: ["nan2", "快！她马上回来！床上不能没人呀！"],
				27: ["nan1", "它一躺就滚下床，才轮到我当病人！"],
				30: ["nan2", "它太滑，一躺就滚下床！"],
				25: ["nan2", "别粘我！粘住了，我还怎么溜？"],
				23: ["nv", "病人情绪激动，再来一遍！"],
			},
		}),
	};
});
