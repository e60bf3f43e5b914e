/*
 * Builds a level in which an emperor looks for one woman among nine by trying things from a tray.
 * The nine figures come from a single list of names, and their index decides robe, flower, place
 * and size, so they differ in looks but share one set of motions. The pictures drawn first are
 * used as items, and some also as something worn or held by the figures. Everything is then handed
 * to itemScene, where names tie figures, targets, voices and lines together.
 */
import { Level4273 } from "../../game/subLevelCode4/Level4273";
import { adore, breathe, cheer, dance, motion, posing, shock, swing, think, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import { box, disc, line, picture, shape, times } from "../kit/shapes";
import { emperorHat } from "../kit/things/court";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * In swings, the shift sideways and the lean are multiples of the same swing value, so body and
 * tilt turn back at the same instant. Changing the period in one of them would pull the two apart.
 */
export default level(Level4273, () => {
	// Gives nv0 to nv8. The same list builds the figures and fills onto, so all of them can
	// receive an item without being named twice.
	const LADIES = Array.from({ length: 9 }, (_, i) => `nv${i}`);
	// Read by index without a fallback, so there must be at least as many robes as ladies; a tenth
	// lady would have no colour.
	const ROBES = ["pink", "sky", "green", "purple", "orange", "red", "blue", "yellow", "white"] as const;
	// Shared out by i % 5, so nv5 to nv8 wear the same flowers as nv0 to nv3. The two groups stand
	// in separate rows, and no flower repeats within a row. The 5 is written out where it is used
	// and has to change with the length of this list.
	const FLOWERS = ["hibiscus", "tulip", "rose", "cherry-blossom", "blossom"] as const;

	// The lower wall starts at y 226 and overlaps the upper one, which ends at 240, so its ledge
	// hides the seam. The red carpet is painted after both and runs the full height, covering the
	// panels behind it. Its 200 units from x 350 put it in the middle of the 900.
	const terrace = picture(
		"steps of the palace",
		900,
		540,
		() =>
			box(40, 0, 820, 240, "#d8cbb6") +
			box(30, 0, 840, 22, "#f7efe0", 6) +
			times(8, (i) => box(70 + i * 98, 46, 74, 150, "#c9b99f", 8)) +
			box(0, 226, 900, 314, "#cfc0a8") +
			box(-6, 226, 912, 24, "#f7efe0", 6) +
			times(9, (i) => box(16 + i * 98, 276, 74, 150, "#bfae92", 8)) +
			box(350, 0, 200, 540, "#d23c3c") +
			line("M362 0V540M538 0V540", "#f3cf6a", 7) +
			line("M350 22H550M350 250H550", "#a82a2e", 6),
	);
	// The ropes run down to y 118 and the seat begins at 112, so the seat, painted later, hides
	// their ends.
	const SWING = picture(
		"swing",
		130,
		150,
		() =>
			line("M24 0V118M106 0V118", "#c99a5a", 8) +
			box(8, 112, 114, 22, "#a5683c", 7) +
			disc(24, 30, 13, "#ff7f9a") +
			disc(106, 56, 13, "#ff7f9a"),
	);
	/** False ones, as ladies of the court wear them. */
	const NAILS = picture(
		"long red nails in their box",
		130,
		140,
		() =>
			box(2, 4, 126, 132, "#a5683c", 14) +
			box(12, 14, 106, 112, "#fff0d0", 8) +
			[
				[28, 66, 9],
				[53, 56, 10],
				[79, 56, 10],
				[103, 68, 9],
			]
				.map(
					([x, y, half]) =>
						shape(
							`M${x - half} ${y + 40}V${y - 4}Q${x - half + 2} ${y - 32} ${x} ${y - 36}Q${x + half - 2} ${y - 32} ${x + half} ${y - 4}V${y + 40}Q${x} ${y + 48} ${x - half} ${y + 40}z`,
							"#e2264a",
						) + line(`M${x - 3} ${y - 16}V${y + 26}`, "#ff9db4", 4),
				)
				.join(""),
	);
	// One closed outline makes shoulders, sleeves and skirt, mirrored about x 65. The belt runs
	// from 38 to 92, about the width of the skirt at that height, so moving it lower would mean
	// widening it.
	const DRESS = picture(
		"dress of last night",
		130,
		150,
		() =>
			shape("M46 6H84L124 60L104 74L90 54L96 144H34L40 54L26 74L6 60z", "#7fd0c4") +
			line("M50 8L66 40L80 8", "#f3cf6a", 7) +
			box(38, 74, 54, 12, "#f3cf6a", 4),
	);
	/** Tied up at its neck, and one sees how it smells. */
	const SCENT = picture(
		"scent bag",
		130,
		150,
		() =>
			line("M22 34q-9 -8 0 -16t0 -16M108 34q-9 -8 0 -16t0 -16", "#c48ad8", 5) +
			shape("M44 34L34 10L50 18L65 6L80 18L96 10L86 34z", "#c978d6") +
			shape("M46 40Q8 58 14 96Q22 126 65 126T116 96Q122 58 84 40z", "#b05fc0") +
			box(40, 30, 50, 12, "#f3cf6a", 6) +
			line("M42 40Q30 52 28 64M88 40Q100 52 102 64", "#f3cf6a", 4) +
			times(5, (i) => {
				// A fifth of a full circle per petal, in radians, because that is what Math.sin
				// and Math.cos take.
				const turn = (Math.PI * 2 * i) / 5;
				// Sine for x and minus cosine for y put the first petal straight up, at 65, 69,
				// and lead the others round clockwise. Neighbours are about 17.6 apart and 20
				// wide, so they overlap; the yellow disc painted afterwards covers the middle.
				return disc(65 + 15 * Math.sin(turn), 84 - 15 * Math.cos(turn), 10, "#ffc2d4");
			}) +
			disc(65, 84, 7, "#f3cf6a") +
			line("M56 126V148M65 126V150M74 126V148", "#e2a53a", 5),
	);
	// Serves as the look of the item shoupa and as the thing held in the ladies' waves and
	// sneezes, so a change here shows in all three.
	const KERCHIEF = picture(
		"silk handkerchief with a flower",
		110,
		100,
		() =>
			shape("M8 10L102 4L106 84L56 98L4 88z", "#fff4f7") +
			line("M16 18L94 12L98 78L56 90L12 80z", "#f2a0b4", 5) +
			disc(72, 62, 11, "#f2557a") +
			line("M60 74L72 62", "#5fb24e", 5),
	);
	/** Long, beige, with a belt and two rows of buttons: the same for everybody. */
	const TRENCH = picture(
		"trench coat over everything",
		210,
		230,
		() =>
			shape("M48 4Q105 34 162 4L184 104L200 214Q105 240 10 214L26 104z", "#dcae6e") +
			shape("M48 4L105 76L162 4L140 0L105 40L70 0z", "#c08c4a") +
			line("M105 76V228", "#b98544", 5) +
			box(24, 104, 162, 20, "#a8713a", 5) +
			box(92, 99, 28, 30, "#f3cf6a", 5) +
			[84, 150, 186].map((y) => disc(82, y, 6, "#7a4f26") + disc(128, y, 6, "#7a4f26")).join(""),
	);
	/** To and fro, as on a swing. */
	const swings = motion(2, { face: "happy" }, (share, _, length) => ({
		x: 16 * swing(share, length, 2),
		lean: 9 * swing(share, length, 2),
		handL: [74, 190],
		handR: [74, 190],
	}));

	return {
		row: {
			configId: 4273,
			levelName: "昨晚那位美人",
			title: "九位美人，哪位是皇上要找的？\n一样一样试",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4273, {
			place: palace({ only: [], seed: 11 }),
			// The first five stand at -272 + i * 136, which runs from -272 to 272. The other four
			// take their x from a list read with i - 5 and leave the middle free between -186 and
			// 186. That list has no fifth entry, so more ladies need more places. The coat is a
			// second outfit called waitao, the same for all nine, which covers the coloured robes
			// that tell them apart.
			things: (acts) => [
				thing("", terrace).at(0, -30),
				LADIES.map((name, i) =>
					nearer(
						person(
							name,
							"woman",
							{ clothes: "robe", top: ROBES[i], trim: "gold", young: true, hat: icon(FLOWERS[i % 5], 80) },
							{
								idle: breathe({ face: "friendly" }),
								fears: shock(),
								sings: posing({ handL: [30, 150], handR: [120, 190] }, { face: "happy", talks: true }),
								swings,
								dizzy: posing({ lean: 10, head: 14, handR: [80, 230] }, { face: "dazed" }),
								scratches: posing({ handL: [90, 220], handR: [90, 220] }, { face: "sly" }),
								hides: posing({ handL: [20, 40], handR: [20, 40] }, { face: "shy" }),
								turns: cheer(),
								squeezes: posing({ handL: [40, 80], handR: [40, 80], crouch: 8 }, { face: "straining" }),
								dances: dance(),
								trips: posing(
									{ lean: 16, handL: [130, 190], handR: [130, 190], legR: 30 },
									{ face: "startled" },
								),
								adores: adore(),
								waves: wave({ thing: KERCHIEF }),
								sneezes: posing(
									{ handL: [70, 44], handR: [14, 196], head: 8 },
									{ face: "crying", thing: KERCHIEF },
								),
								asks: posing(
									{ handL: [60, 60], handR: [120, 130] },
									{ face: "cross", talks: true, looks: "left" },
								),
							},
							{ waitao: { clothes: "tunic", top: "#d9a866", trim: "brown", wears: TRENCH } },
						)
							.at(i > 4 ? [-298, -186, 186, 298][i - 5] : -272 + i * 136, i > 4 ? 2 : 228)
							.scaled(i > 4 ? 0.66 : 0.56),
						i > 4 ? 1.04 : 1.12,
					),
				),
				animal("cat", "black-cat", { size: 150 }, { idle: breathe() }).at(230, -270).hidden(),
				nearer(
					person(
						"nan",
						"man-beard",
						{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
						{
							...acts("nan"),
							idle: think(),
							"4273_10": cheer(),
							shocked: shock(),
						},
					)
						.at(0, -300)
						.scaled(1.05),
					1.02,
				),
			],
			tray: { columns: 5, mix: 2 },
			speaker: "nan",
			onto: ["nan", ...LADIES],
			bubbles: [bubble("mei_ren", 130, 250)],
			items: {
				mao: {
					look: "black-cat",
					plays: cheer({ thing: null }),
					hint: "黑猫给皇上，看谁害怕",
					says: "怕猫的请回！昨晚那位，猫见了她都跑。",
				},
				bailing: {
					look: toned(icon("blackbird", 96), "#e0a060", 0.62),
					hint: "百灵鸟给皇上，看谁不张嘴",
					says: "都会唱，就你不开口？请回！",
				},
				qiuqian: { look: SWING, hint: "秋千给皇上，看谁会晕", says: "秋千才荡三下就晕了？请回！" },
				zhijia: { look: NAILS, hint: "指甲给皇上，看谁藏着手", says: "指甲啃光了，藏起来？请回！" },
				yifu: {
					look: DRESS,
					hint: "先把外套给皇上，再给他昨晚的衣裳",
					says: "昨晚落下的衣裳！……吸气也没用，请回！",
				},
				dizi: { look: "flute", hint: "笛子给皇上，看谁跳错", says: "笛子一响就摔跤？请回，慢点走！" },
				xiangnang: { look: SCENT, hint: "香囊给皇上，看谁闻不到", says: "这么香都没反应？鼻子塞了，请回！" },
				shoupa: {
					look: KERCHIEF,
					plays: cheer({ thing: null }),
					hint: "试过昨晚的衣裳，再把手帕给皇上",
					says: "拿朕的手帕擤鼻涕？！送你了，请回！",
				},
				waitao: { look: "coat", says: "都披上外套……这下全一样了！" },
			},
			voices: { nan: "man", mei_ren: "woman" },
			lines: {
				1: ["nan", "昨晚朕在街上吃馄饨，撞见一位美人！"],
				10: ["nan", "是你！朕找了你一整夜！"],
				11: ["mei_ren", "我也找您！两碗馄饨，还没给钱呢！"],
				14: ["nan", "都裹得严严实实，什么也看不出来！"],
			},
		}),
	};
});
