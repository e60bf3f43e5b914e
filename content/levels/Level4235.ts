/*
 * Describes a night level in which a prince climbs down from a tower on a rope tied together from
 * odd things. The callback draws the tower, the stall below, his clothes and the things to tie on,
 * and gives each sleeping parent a second, wakeful look. Ten of the eleven items share the pose
 * hangs, as many as the rope has places; the eleventh, the bone with meat on it, plays shock
 * instead. All of it goes through itemScene, whose result is spread into the returned object
 * beside the row and the card.
 */
import { Level4235 } from "../../game/subLevelCode4/Level4235";
import { combined } from "../kit/combined";
import {
	cheer,
	climb,
	cling,
	doll,
	eat,
	halfOf,
	jump,
	keeping,
	lowHat,
	posing,
	rage,
	shock,
	sleep,
	watching,
} from "../kit/figures";
import { across, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { meadow } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { effect } from "../kit/sounds";
import { balcony, lantern, signboard } from "../kit/things";
import { consortHat, emperorHat } from "../kit/things/court";
import { foldedQuilt } from "../kit/things/quilt";
import { vine } from "../kit/things/vine";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { way } from "../scene/way";

/**
 * The tower's strings run from back to front: room, roof, stone shaft, then the ledge and the back
 * door over the stones. The two posts are spread into the array because map returns an array of
 * its own, and join would turn a nested one into text with a comma in it.
 */
export default level(Level4235, () => {
	/** A tower with an open pavilion on it: there he stands, and the rope hangs from its eaves. */
	const tower = picture("tower", 500, 960, () =>
		[
			// The lit room behind him, and its open door.
			box(66, 150, 300, 350, "#6b4030"),
			box(78, 176, 124, 324, "#f0b860", 4),
			line("M120 176V500M162 176V500M78 232H202M78 420H202M120 290H162M120 356H162", "#9a5b3f", 7),
			box(214, 176, 140, 324, "#7a4a3a", 4),
			lit("#ffe2a0", (fill) => box(224, 188, 120, 312, fill)),
			shape("M224 188L252 204V486L224 500z", "#b5703f"),
			...[50, 350].map((x) => box(x, 130, 26, 370, "#a8442f", 6) + box(x + 4, 134, 6, 362, "#d96a4a", 3)),
			// Roof with turned-up eaves; in the shade of it hangs a beam.
			box(40, 134, 440, 20, "#5f3a2e", 6),
			lit("#b5533f", (fill) =>
				shape("M-4 112Q90 98 170 14H290Q370 98 498 106Q500 136 470 142H26Q-4 138 -4 112z", fill),
			),
			line("M96 136Q166 76 198 20M232 136V20M372 136Q300 76 264 20", "#8f3c33", 6),
			box(162, 2, 140, 22, "#8f3c33", 10),
			across(
				[
					[0, "#a48d78"],
					[0.24, "#e2d0b4"],
					[0.55, "#b9a38b"],
					[1, "#66565a"],
				],
				(fill) => box(40, 510, 340, 450, fill),
			),
			// Its courses go round, and so do the joints between the stones.
			faint(
				0.5,
				line(
					times(7, (row) => {
						// Seven courses, 60 apart, from 546 down to 906. The first is mostly
						// hidden by the dark band painted later under the ledge, and the foot of
						// the last row by the plinth, which begins at 922.
						const y = 546 + row * 60;
						// Seven places round the visible half of the shaft, with 0 in the middle.
						// Odd rows are moved on by half a place, so that a joint doesn't stand
						// right above the one in the next course.
						const joints = [-3, -2, -1, 0, 1, 2, 3].map((i) => {
							// The sine sets equal steps of 0.44 radians round a cylinder, seen
							// from the front: on an even row the joints right of the middle stand
							// at x = 282, 341 and 375, with gaps of 72, 59 and 34, closing up
							// towards the edge. Inside this callback the name hides the imported
							// gradient helper across, which can't be called here.
							const across = Math.sin((i + (row % 2) / 2) * 0.44);
							// Joints too near the edge are left out. On even rows the outermost
							// reach about 0.969 and just stay; on odd rows the last one, at 3.5 *
							// 0.44, reaches 0.9995 and goes, which leaves six, evenly placed about
							// the middle. Raising the step even slightly would drop the outer pair
							// of the even rows too.
							return Math.abs(across) > 0.97
								? ""
								: `M${Math.round(210 + 170 * across)} ${Math.round(y + 12 * (1 - across ** 2))}v58`;
						});
						// This curve sags by half its control offset, 12 in the middle, and at a
						// joint by 12 * (1 - across ** 2). The joints use that same formula for
						// their upper end, so they begin exactly on the course. Change the 24 here
						// and the 12 there together.
						return `M40 ${y}Q210 ${y + 24} 380 ${y}${joints.join("")}`;
					}),
					"#7d6a5c",
					5,
				),
			),
			shape("M40 520H380L372 560Q210 580 48 560z", "#4b3a40"),
			times(6, (i) => shape(`M${44 + i * 62} 520h24v30l-24 -10z`, "#8a5a44")),
			box(8, 496, 424, 28, "#8a5a44", 6),
			box(8, 496, 424, 9, "#c08a66", 4),
			box(26, 922, 368, 38, "#7d6c60", 8),
			line(
				"M26 958q-8 -26 -18 -32M44 960q0 -24 8 -34M62 960q4 -16 14 -22M372 960q0 -26 12 -36M390 958q10 -20 22 -26",
				"#3f7a68",
				8,
			),
			// The back door, by which his father goes out.
			shape("M150 960V820q0 -66 66 -66t66 66V960z", "#d8c4a6"),
			shape("M164 960V822q0 -54 52 -54t52 54V960z", "#33221f"),
			across(
				[
					[0, "#4f2f1c"],
					[1, "#9a6236"],
				],
				(fill) => shape("M174 960V826q0 -46 42 -46t42 46V960z", fill),
			),
			line("M202 784V960M230 784V960", "#4f2f1c", 4),
			line("M176 842H256M176 916H256", "#33221f", 9),
			disc(244, 882, 6, "#e9c06b"),
		].join(""),
	);

	/** His hair, tied up with gold. */
	const topknot = picture(
		"topknot",
		150,
		110,
		() =>
			oval(75, 40, 34, 32, "#2f2a3a") +
			box(44, 58, 62, 24, "#f2b940", 9) +
			line("M22 70H128", "#f2b940", 7) +
			disc(75, 70, 8, "#e0463f"),
	);
	/** His sash, taken off. */
	const belt = picture(
		"sash taken off",
		92,
		92,
		() =>
			line("M20 14Q74 12 66 36T24 52T58 76", "#a81f36", 20) +
			line("M20 14Q74 12 66 36T24 52T58 76", "#e2455c", 13) +
			line("M12 6V24M6 8V22M62 70L52 86M70 76L60 90", "#f5c04a", 6),
	);
	// The leaves sit at the ends of the two twigs, near (70, 22) and (20, 46). Each is drawn a
	// little off its own origin, so the turn of 30 degrees swings it about the twig's end; signs
	// are mirrored for the left one.
	const branch = picture(
		"branch",
		92,
		92,
		() =>
			line("M48 2Q38 46 48 90M44 40L70 22M44 62L20 46", "#7a5a3a", 10) +
			at(70, 20, oval(8, -4, 17, 10, "#5fae55"), 1, -30) +
			at(20, 44, oval(-8, -4, 17, 10, "#7ac06a"), 1, 30),
	);

	// The same path is drawn twice, 17 wide in dark and 11 wide in light, which leaves a dark rim
	// of 3 on both sides. The sash above gets its rim the same way. The wide stroke has to come
	// first or it would cover the narrow one.
	const stick = picture(
		"stick",
		92,
		92,
		() =>
			line("M14 80L78 12", "#8a5328", 17) +
			line("M14 80L78 12", "#c98f52", 11) +
			line("M28 60L34 66M50 40L56 44", "#8a5328", 4),
	);
	/** It has hung over his door. */
	const plaque = combined(signboard({ style: "plaque", width: 110, height: 66, color: "#8f2f2a" }), [
		picture("four golden characters", 80, 24, () =>
			times(4, (i) =>
				line(`M${i * 21 + 2} 5h13M${i * 21 + 8} 2v20M${i * 21 + 2} 13h13M${i * 21 + 2} 21h13`, "#ffd873", 3),
			),
		),
		0,
		3,
	]);

	/** It goes round his waist, below the middle of his chest. */
	const sash = picture(
		"red sash",
		150,
		190,
		() => shape("M22 142q53 13 106 0v17q-53 14 -106 0z", "#d8324a") + hang(icon("ribbon", 58), 75, 160),
	);

	/** His hair grows as long as the emperor's anger. */
	const braid = (length: number) =>
		times(length, (i) =>
			shape(`M${8 + (i % 2) * 4} ${i * 20}q14 -8 28 0l-4 22q-10 8 -20 0z`, i % 2 ? "#2f2a3a" : "#463f55"),
		) +
		line(`M14 ${length * 20 + 4}h20`, "#e0463f", 9) +
		shape(`M14 ${length * 20 + 6}h20l4 22q-14 8 -28 0z`, "#2f2a3a");
	// A braid of 8 ends at 8 * 20 + 6 + 22 = 188, and its rounded tip 4 lower. Moved down by 6
	// that makes 198 of the 200 in height; one more piece needs 20 more.
	const plait = picture("plait", 60, 200, () => at(6, 6, braid(8)));
	// The plait has six pieces here, ending at 152; set at 178 it reaches 330, the full height of
	// the picture. The topknot is 150 wide, so 50 from the left centres it in 250.
	const plaited = lowHat(
		120,
		picture("topknot with a plait", 250, 330, () => at(50, 126, markup(topknot)) + at(176, 178, braid(6))),
	);
	// The cord starts at (46, 62), exactly where the handle stops, and is painted after it, so the
	// joint stays closed.
	const whip = picture(
		"riding whip",
		110,
		110,
		() =>
			line("M14 98L46 62", "#7a4a21", 13) +
			line("M46 62Q96 18 92 60T58 92T100 100", "#4a2f24", 6) +
			line("M20 92L26 98M28 82L34 88", "#d9a05c", 4),
	);

	/** It is before him, and behind him once he has climbed over it. */
	const railing = balcony({ width: 420, height: 92, color: "#b5653f" });
	// The stall cuts him to a window 148 by 142, which ends at y = 202. The counter is painted
	// later from y = 198 on and hides the cut edge.
	const cook = halfOf("cook", doll("man-cook", { clothes: "apron", top: "white", face: "happy" }));
	/** One stall of the night market: what is cooked there can be smelt at the top of the tower. */
	const stall = shining(
		picture("stall with lanterns", 200, 330, () =>
			[
				box(16, 50, 10, 280, "#7a4a21"),
				box(174, 50, 10, 280, "#7a4a21"),
				box(26, 60, 148, 144, "#ffe28a"),
				cutTo(26, 60, 148, 142, hang(cook, 74, 82, 0.62)),
				times(5, (i) => box(i * 40, 16, 40, 46, i % 2 ? "#fff4e0" : "#f0464d", 8)),
				box(8, 198, 184, 128, "#b9773c", 8),
				box(8, 198, 184, 14, "#d9985a", 6),
				line("M54 220V318M100 220V318M146 220V318", "#9a5f2e", 5),
				at(16, 146, markup(icon("steaming-bowl", 62))),
				at(124, 144, markup(icon("dango", 60))),
				// Its lanterns can be seen from the top of the tower.
				at(-10, 58, markup(lantern()), 0.42),
				at(168, 58, markup(lantern()), 0.42),
			].join(""),
		),
		{ ...LAMPLIGHT, reach: 620, from: 0.5 },
	);
	/** It finds its way up to whoever is hungry. */
	const smell = drawing("smell of noodles", 220, 330, () =>
		faint(
			0.5,
			line("M196 320Q130 270 170 220T130 130T70 40", "#fff0d0", 20) +
				line("M150 316Q100 270 130 224T90 150T34 80", "#fff0d0", 11),
		),
	);

	// One set of clothes for the father awake, asleep and later at the stall, so he stays the same
	// man in all three. With as const the words keep their literal types instead of widening to
	// string.
	const FATHER = { clothes: "robe", top: "gold", trim: "red", hat: emperorHat } as const;
	// Only the face differs from dozing; the shared 50 keeps both cut alike, so nothing but the
	// face changes when one replaces the other. In the scene dozing is handed over first, being
	// the look he starts with.
	const father = halfOf("father", doll("man-beard", { ...FATHER, face: "angry" }), 50);
	/** He was to watch his son learn. */
	const dozing = halfOf("father asleep", doll("man-beard", { ...FATHER, face: "asleep" }), 50);
	// The clothes stay fixed and mother adds the face, which also goes into the picture's name and
	// so keeps the two looks apart by name.
	const MOTHER = { clothes: "robe", top: "red", trim: "gold", hair: "black", hat: consortHat } as const;
	const mother = (face: "asleep" | "shocked") =>
		halfOf(`${face} mother`, doll("woman", { ...MOTHER, face }), 60);

	/** It is tied round the eaves. */
	const knot = picture(
		"end of the rope",
		40,
		190,
		() =>
			line("M20 6V186", "#d8b27a", 10) +
			box(4, 0, 32, 34, "#d8b27a", 9) +
			line("M6 12H34M6 23H34", "#a97f4c", 4),
	);

	/** He has a hand at the rope, whatever is tied to it. */
	const hangs = watching("down right", keeping(cling(), { handR: [160, 206], lean: -5 }));

	// Sash and plait are worn by the prince himself, so their items go onto the way, and his last
	// argument has entries under the same keys, yaodai and bianzi. Rename an item and its entry
	// there together. The bone with meat may be dropped on him or on the way.
	return {
		row: {
			configId: 4235,
			levelName: "王爷下楼",
			title: "王爷被锁在塔顶！什么都能接成绳子",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [40, 330], width: 560 },
		...itemScene(Level4235, {
			place: meadow({ time: "night", only: [] }),
			// Later entries stand in front: the unnamed railing is listed before the prince and
			// the named one after him, at the same spot. The rope shares x = 130 with its knot;
			// ten places from 335 in steps of -50 end at -115. At a size of 78 neighbours overlap
			// by 28, which lets separate things read as one rope.
			things: (acts) => [
				shadowUnder(-124, -318, 470),
				thing("", tower).at(-90, 160),
				twoLooks("mu_hou", mother("asleep"), mother("shocked")).at(-146, 267).scaled(0.56),
				twoLooks("fu_wang", dozing, father).at(-240, 273).scaled(0.68),
				thing("tan_zi", stall).at(256, -44).scaled(1.16),
				thing("xiang_wei", smell).at(206, 226),
				thing("", knot).at(130, 424),
				way(10, [130, 335], [0, -50], { size: 78, by: "knots" }),
				area("her face", -146, 246, 150, 140).inSight(),
				thing("", railing).at(-118, 178),
				person(
					"wangye1",
					"man",
					{ clothes: "robe", top: "purple", trim: "gold", young: true, hat: topknot, shadow: false },
					{
						...acts("wangye1"),
						idle: posing(
							{ handL: [78, 66], handR: [112, 78], lean: -20, head: -14, legL: -8 },
							{ watches: "down right", mouth: "wavy", carries: true },
						),
						hangs,
						climb: climb(),
						"4235_13": cheer(),
						"4235_14": shock(),
					},
					{ yaodai: { wears: sash }, bianzi: { hat: plaited } },
				)
					.at(-42, 146)
					.scaled(0.9),
				thing("railing", railing).at(-118, 178),
				person("fu_wang2", "man-beard", FATHER, { idle: eat({ thing: icon("dango", 130) }) })
					.at(-150, -352)
					.scaled(0.86)
					.hidden(),
				animal("gou", "dog", { size: 150 }, { idle: sleep(), "4235_12": rage(), "4235_13": jump() }).at(
					252,
					-290,
				),
			],
			tray: { columns: 6, cell: 100 },
			speaker: "wangye1",
			items: {
				paibian: {
					plays: hangs,
					look: plaque,
					hint: "牌匾给王爷，接成绳子",
					says: "“禁止外出”？拆了当绳头！",
				},
				saoba: { plays: hangs, look: "broom", hint: "扫把给王爷，接在绳子上", says: "扫把！一路扫着下去。" },
				tengman: {
					plays: hangs,
					look: vine,
					hint: "藤条给王爷，接在绳子上",
					says: "藤条！还带叶子，有机的。",
				},
				mugun: {
					plays: hangs,
					look: stick,
					hint: "木棍给王爷，接在绳子上",
					says: "木棍也接上。结实，就是硌手。",
				},
				gutou: {
					plays: hangs,
					look: "bone",
					hint: "光骨头给王爷，别拿带肉的",
					says: "昨晚的排骨。幸好没吃完。",
				},
				shuzhi: {
					plays: hangs,
					look: branch,
					hint: "树枝给王爷，接在绳子上",
					says: "树枝一根……鸟跟着来了。",
				},
				beizi: {
					plays: hangs,
					look: foldedQuilt("#5b8fe0"),
					hint: "蓝被子给王爷，接在绳子上",
					says: "被子也接上！今晚反正不回来睡。",
				},
				yaodai: {
					plays: hangs,
					look: belt,
					onto: "way",
					hint: "王爷腰上的红腰带，拖到绳子上",
					says: "腰带也接上！……裤子，你要争气。",
				},
				bianzi: {
					plays: hangs,
					look: plait,
					onto: "way",
					hint: "王爷脑后的长辫子，拖到绳子上",
					says: "辫子也接上！……头好轻，有点冷。",
				},
				pibian: {
					plays: hangs,
					look: whip,
					hint: "皮鞭给王爷，接在绳子上",
					says: "皮鞭！父皇骑马用的，今晚归我。",
				},
				gutouLose: {
					look: "meat-on-bone",
					onto: ["wangye1", "way"],
					plays: shock,
					says: "这截真香……糟了，狗也闻见了！",
				},
			},
			voices: { wangye1: "man", fu_wang: "oldMan", fu_wang2: "oldMan" },
			lines: {
				1: ["wangye1", "父皇看我背书，自己睡着了！塔下有夜市！"],
				18: ["wangye1", "这截还有肉！狗一闻就醒！"],
				19: ["wangye1", "还够不着地！我身上还有什么？"],
				21: ["wangye1", "就差一截！……今晚脸面先不要了！"],
				22: ["wangye1", "就差一截！……头怎么这么沉？"],
				13: ["wangye1", "到啦！老板，来十串！"],
				23: ["wangye1", "面条也够长……可我够不着啊！"],
				20: ["wangye1", "嘘！别逗它，它一醒就叫！"],
				16: ["fu_wang2", "嘘——！别告诉你母后！"],
				15: ["fu_wang", "书背完了吗？！"],
				14: effect("bark", "4235_dog"),
			},
		}),
	};
});
