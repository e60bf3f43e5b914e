/*
 * Sets the stage for a puzzle in which a firefighter clings to a tree and is handed ten things
 * that can be knotted into a rope. The pictures come first, put together as strings of SVG in
 * which a later part paints over an earlier one. The returned object then holds the settings row,
 * the card and whatever itemScene makes of the stage, the items and the spoken lines. Names hold
 * it together: fang_zi, yi_fu or ren1 must read the same in things, outfits, items and voices. The
 * class Level4007 is only passed on here.
 */
import { Level4007 } from "../../game/subLevelCode4/Level4007";
import { breathe, cheer, climb, handsOn, posing, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { laidOut } from "../kit/laidOut";
import { facade } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { stockings } from "../kit/things";
import { paperWad } from "../kit/things/crumpled";
import { dogCollar } from "../kit/things/dogCollar";
import { roofSky } from "../kit/things/roofSky";
import { toned } from "../kit/toned";
import { written } from "../kit/written";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { way } from "../scene/way";

/**
 * A constant may name another that stands further down, as long as it does so inside a function.
 * The drawing in shutters uses searched, which is declared below it; this works because shutters
 * is first called from things, when the body has run as far as the return. Called higher up, it
 * could meet a constant that has no value yet.
 */
export default level(Level4007, () => {
	// The ribs spread on their way down: they are 58 apart at the ridge and 63 at the eaves. The
	// first runs from x 70 to 40 and the last (i = 13) from 824 to 859, so they stay inside the
	// trapezoid.
	const roof = picture(
		"tiled roof",
		900,
		170,
		() =>
			shape("M40 30H860L900 150H0z", "#8fc4bd") +
			box(0, 146, 900, 22, "#5f938f", 8) +
			times(14, (i) => line(`M${70 + i * 58} 34L${40 + i * 63} 146`, "#a9d6cf", 8)),
	);
	/** As old as the house: one bough carries her, the rope hangs from the one above. */
	const oldTree = picture("old tree", 760, 1330, () => {
		const [bark, deep, bright] = ["#8a5a3c", "#6b4230", "#a97450"];
		// One set of discs serves for three layers of leaves. Each layer moves up by `up`, left by
		// half of that, and loses `less` from every radius, so the darker layer shows as a rim
		// below and to the right. The first disc (40, 170, radius 150) becomes (33, 156, radius
		// 116) with 14 and 34.
		const leaves = (color: string, up: number, less: number) =>
			[
				[40, 170, 150],
				[190, 151, 150],
				[350, 140, 130],
				[490, 110, 110],
				[90, 290, 110],
				[620, 90, 84],
				[430, 215, 74],
				[650, 166, 88],
				[688, 262, 60],
			]
				.map(([x, y, r]) => disc(x - up * 0.5, y - up, r - less, color))
				.join("");
		// The order makes the depth. The dark leaves lie behind the wood, then come the upper
		// bough, the trunk with the lower bough, and its shade and cracks. The two lighter layers
		// of leaves come last and hide where the boughs run into the crown.
		return (
			leaves("#4f8f5a", 0, 0) +
			shape("M100 480Q240 300 420 262Q520 244 590 180Q560 280 440 306Q290 340 170 560z", deep) +
			shape(
				"M60 140Q96 420 66 700Q50 980 8 1200Q90 1180 120 1212Q170 1180 262 1206Q206 1000 196 800Q260 742 350 732Q430 730 492 690Q440 694 400 678Q280 674 190 702Q178 480 210 140z",
				bark,
			) +
			shape("M66 700Q50 980 8 1200Q60 1184 84 1196Q118 960 104 700Q120 400 100 140H60Q96 420 66 700z", deep) +
			line("M206 712Q290 686 396 690", bright, 9) +
			line("M150 560Q140 700 152 820M168 940Q172 1060 200 1150M132 980Q132 1080 120 1150", deep, 7) +
			leaves("#66a968", 14, 34) +
			leaves("#86c07a", 34, 74)
		);
	});
	/** Two scrolls that belong together, each on its nail. */
	const couplet = picture("couplet", 148, 238, () =>
		(
			[
				["步", "步", "高", "升"],
				["岁", "岁", "平", "安"],
			] as const
		)
			.map((scroll, side) =>
				at(
					78 * side,
					0,
					line("M12 18L35 2L58 18", "#7d4d33", 4) +
						box(4, 18, 62, 218, "#e23b3b", 3) +
						box(0, 14, 70, 10, "#8a4b2a", 5) +
						box(0, 228, 70, 10, "#8a4b2a", 5) +
						scroll.map((one, i) => written(one, 35, 50 + i * 50, 47, "#3a2a20")).join(""),
				),
			)
			.join(""),
	);
	/** What is seen of it between two knots. */
	const knotted = picture(
		"knotted couplet",
		92,
		92,
		() =>
			box(26, 0, 40, 92, "#e23b3b", 4) +
			written("高", 46, 25, 36, "#3a2a20") +
			written("升", 46, 66, 36, "#3a2a20"),
	);
	/** A blind that goes up. */
	const shutters = (open: boolean) =>
		picture(
			`roller blind ${open}`,
			400,
			240,
			() =>
				box(20, 0, 360, 240, "#8b5a3c", 8) +
				// A cupboard in the wall: all stands on its boards.
				box(34, 14, 332, 212, "#8a6a5c") +
				box(34, 14, 332, 26, "#5b4a4f") +
				box(34, 40, 332, 10, "#6f5850") +
				box(34, 112, 332, 10, "#c08a64") +
				box(34, 122, 332, 9, "#6f5850") +
				box(34, 216, 332, 10, "#c08a64") +
				(open
					? ""
					: times(8, (i) => box(34, 26 + i * 24, 332, 22, i % 2 ? "#7fb6a8" : "#8fc6b8", 3)) +
						box(34, 212, 332, 14, "#5b9082", 5) +
						at(150, 62, markup(searched), 0.96, -4) +
						line("M200 224V236", "#fff1dc", 6) +
						disc(200, 232, 8, "#f5b730")) +
				box(10, -4, 380, open ? 44 : 30, "#5b9082", 12) +
				box(10, 4, 380, 8, "#a5d8ca", 4),
		);
	// The body is the same in both looks, so that only the lid seems to move. Shut, it lies across
	// the top with its handle; open, it stands on end at the right and a dark strip shows the
	// mouth. The flag goes into the picture's name too, which keeps the two apart.
	const bin = (open: boolean) =>
		picture(
			`bin ${open}`,
			150,
			200,
			() =>
				shape("M20 66H130L118 196H32z", "#5fa58a") +
				line("M50 84l6 96M75 84v96M100 84l-6 96", "#4b8a72", 7) +
				(open
					? at(128, 6, box(0, 0, 20, 62, "#4b8a72", 6)) + box(24, 58, 102, 16, "#2f4f45", 6)
					: box(10, 46, 130, 22, "#4b8a72", 8) + box(58, 34, 34, 14, "#4b8a72", 5)),
		);
	/** She had been looking for it before it came down by itself. */
	const searched = picture(
		"poster of a lost cat",
		112,
		130,
		() =>
			box(0, 0, 112, 130, "#fff8e8", 4) +
			hang(toned(icon("cat-face", 84), "#7a6a9c", 0.72), 56, 50) +
			hang(icon("red-question-mark", 32), 30, 110) +
			hang(icon("telephone-receiver", 32), 78, 110) +
			box(38, -6, 36, 14, "#ffd98a", 2),
	);
	// The icon is hung after the line, so it covers the part of the cable that runs behind it.
	const cable = picture(
		"cable",
		96,
		92,
		() => line("M12 70q20 -60 40 -20t36 -34", "#4b4455", 9) + hang(icon("video-game", 66), 58, 58),
	);
	// The red tips are strokes only 0.1 long but 14 wide. They start at the very points where the
	// two blue strokes begin and end: (12, 20), (80, 78), (20, 74) and (60, 22). Whoever moves a
	// lace has to move its tips as well.
	const laces = picture(
		"laces",
		92,
		92,
		() =>
			line("M12 20Q80 20 46 46T80 78M20 74Q20 30 60 22", "#2f7fd0", 9) +
			line("M12 20h.1M80 78h.1M20 74h.1M60 22h.1", "#e23b3b", 14),
	);
	// The ring is written out as a circle with no fill, to leave its middle open. Its stroke
	// reaches 39 from the centre, down to y 83, and the tag begins at 66, so the two overlap and
	// the tag seems to hang. On the dog itself another picture is used, dogCollar, made for the
	// dog's size of 230.
	const collar = picture(
		"collar",
		92,
		92,
		() =>
			`<circle cx="46" cy="44" r="32" fill="none" stroke="#e23b3b" stroke-width="14"/>` +
			disc(46, 78, 12, "#ffcb45"),
	);

	// The thong and the handle both start at (30, 84), which joins them without a gap.
	const whip = picture(
		"leather whip",
		110,
		110,
		() =>
			line("M30 84Q14 40 52 34T92 52T60 66T84 96", "#6b4526", 7) +
			line("M30 84L8 106", "#8a3a2c", 14) +
			line("M26 88L12 102", "#e0a04a", 4),
	);

	/** What shines on the coat of a firefighter. */
	const bands = picture("bands of a firefighter's coat", 170, 240, () =>
		[
			[37, 138],
			[42, 174],
		]
			.map(([x, y]) => {
				// The right end is 170 - x, so each band is even about the middle of the coat at
				// 85: the first goes from 37 to 133 and sags by 6 there. The same path is stroked
				// twice, 17 wide and then 8, which leaves 4.5 of orange along both sides of the
				// pale stripe.
				const path = `M${x} ${y}Q85 ${y + 12} ${170 - x} ${y}`;
				return line(path, "#f0653a", 17) + line(path, "#f4f7fa", 8);
			})
			.join(""),
	);

	// Shared by what she wears and by the laid out coat that is the item's look, so the two can't
	// come to differ in cut or color.
	const COAT = { clothes: "tunic", top: "yellow" } as const;

	/** Her knees shake, and she won't let go of the trunk. */
	const perched = handsOn(
		posing(
			{ crouch: 26, legL: 44, legR: 12, lean: 12, head: -12 },
			{ watches: "down right", face: "fearful" },
		),
		{ left: [-318, 250], right: [-296, 176] },
	);

	// itemScene is spread last, so a key it had in common with row or card would replace the one
	// written here. The items without a look, fang_zi and la_ji_tong, only say which way a thing
	// on the stage is pushed.
	return {
		row: {
			configId: 4007,
			levelName: "救猫记",
			title: "猫自己下来了，消防员下不来！\n能打成结的都递给她",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-135, 310], width: 480 },
		...itemScene(Level4007, {
			place: facade({ only: [], time: "dusk", wall: "#f6e2c4", floor: "#cdbfae" }),
			// Several numbers here go in pairs. The 10 given to way equals the number of items
			// that carry a hint. The shutters stand at (176, 90), and the five items in the
			// cupboard lie at x 66 to 266 in two rows, y 140 and 38; the whip at (76, -175)
			// belongs to the bin at (76, -165). Move a container and its contents together. The
			// hidden shadow "landing" has the same x as the firefighter, -168, which puts it
			// straight below her.
			things: () => [
				thing("", roofSky(420)).at(0, 782),
				thing("", roof).at(0, 522),
				twoLooks("fang_zi", shutters(false), shutters(true)).at(176, 90),
				twoLooks("la_ji_tong", bin(false), bin(true)).at(76, -165),
				thing("", oldTree).at(-30, 60),
				way(10, [-22, 394], [0, -50], { size: 76, by: "knots" }),
				animal(
					"gou",
					"dog",
					{ size: 230 },
					{ idle: watching("up left", breathe()) },
					{ xiang_quan: { wears: dogCollar(230) } },
				).at(268, -290),
				// It is down again, and finds her very funny up there.
				animal("mao", "black-cat", { size: 230 }, { idle: watching("up left", breathe()) }).at(60, -490),
				group("landing", shadowUnder(-168, -506, 190)).hidden(),
				person(
					"ren1",
					"woman-firefighter",
					{ clothes: "sporty", top: "red", bottom: "navy", shoes: "black", shadow: "near" },
					{
						idle: perched,
						climb,
						// Her fist is round the rope.
						hangs: posing({ handR: [106, 214], legL: -8, legR: 8 }, { face: "scared", carries: true }),
						"4007_14": cheer,
						shock: posing(
							{ handL: [66, 176], handR: [66, 176], head: -6 },
							{ face: "shocked", watches: "up right" },
						),
					},
					{
						si_wa: { stockings: "purple" },
						yi_fu: { ...COAT, wears: bands },
					},
				)
					.at(-168, 36)
					.scaled(1.12),
			],
			speaker: "ren1",
			onto: "ren1",
			items: {
				wa_zi: {
					look: "socks",
					at: [66, 140],
					hint: "绿色卷帘往上推，袜子给消防员",
					says: "袜子！……这味道，能吊住大象。",
				},
				xie_dai: {
					look: laces,
					at: [166, 140],
					hint: "绿色卷帘往上推，蓝鞋带给消防员",
					says: "鞋带！打个蝴蝶结，体面。",
				},
				zhi_tuan: {
					look: paperWad,
					at: [266, 140],
					hint: "绿色卷帘往上推，纸团给消防员",
					says: "纸团！卫生纸的，千万别下雨。",
				},
				shou_bing_xian: {
					look: cable,
					at: [116, 38],
					hint: "绿色卷帘往上推，游戏手柄给消防员",
					says: "手柄线！游戏暂停，先救人。",
				},
				si_wa: {
					look: stockings("purple"),
					hint: "脱下消防员的紫丝袜，拖到她手里",
					says: "丝袜！别告诉队长，冬天出警真冷。",
				},
				yi_fu: {
					look: laidOut(COAT),
					hint: "脱下消防员的黄外套，拖到她手里",
					says: "消防服！防火，不防丢人。",
				},
				xiang_quan: {
					look: collar,
					hint: "推开卷帘，狗的红项圈给消防员",
					says: "狗狗的项圈！它说早想摘了。",
				},
				dui_lian: {
					look: couplet,
					worn: knotted,
					at: [-268, -120],
					hint: "树上的红对联给消防员",
					says: "对联写着“步步高升”。我要下去！",
				},
				pi_bian: {
					look: whip,
					at: [76, -175],
					hint: "垃圾桶盖往上掀，里面的鞭子给消防员",
					says: "皮鞭！马戏团搬家落下的？",
				},
				ku_cha: {
					look: "briefs",
					at: [216, 38],
					hint: "绿色卷帘往上推，蓝内裤给消防员",
					says: "这条……我闭着眼睛系上。",
				},
				fang_zi: { by: "up" },
				la_ji_tong: { by: "up" },
			},
			voices: { ren1: "woman" },
			lines: {
				1: ["ren1", "咪咪别怕，我来……咦，你怎么下去了？"],
				12: ["ren1", "安全着陆！咪咪呢？"],
				13: ["ren1", "……你怎么又上去了？！"],
				14: ["ren1", "它还不认识我！先看看窗户里有什么。"],
			},
		}),
	};
});
