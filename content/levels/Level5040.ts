/*
 * Builds a dining room in which the player finds ten hidden sums of money for a forgetful
 * grandmother. Some lie open among other things, and the rest are put under covers, which can be
 * nested or need another object dragged to them. clickScene receives the things, the hints and the
 * speech, and its result joins the row and the card. Labels hold it together: the name given to
 * sought is also the key of its hint in tells, so a sum that is renamed or added needs the same
 * change there.
 */
import { Level5040 } from "../../game/subLevelCode5/Level5040";
import { cheer, handsOn, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { at, box, disc, faint, line, oval, picture, shape, times } from "../kit/shapes";
import { cupboard, fridge } from "../kit/things";
import { dialogue, level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { inDepth, nearest, onBoard, onHooks } from "../scene/crowd";
import { put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Three of the grandmother's poses come from one function with the same lean, head and crouch. Her
 * headcloth is a separate thing with a fixed place, so a change to these numbers would part it
 * from her head. The hands are held to fixed points at the dresser, and lifting her foot changes
 * legR alone. The spot under that foot is almost invisible, at 0.01, and serves as the cover of
 * the money there.
 */
export default level(Level5040, () => {
	/** Her savings are all in yuan. */
	const yuan = (x: number, y: number, size: number, color: string) =>
		at(x, y, line("M-10 -14L0 -2L10 -14M0 -2V14M-9 1H9M-9 8H9", color, 4), size);

	// Neck and belly are two shapes that end at y 28 and begin at 30. The cord, 8 thick round y
	// 30, is painted after them and closes the gap.
	const moneyBag = picture(
		"money bag",
		100,
		100,
		() =>
			shape("M34 6Q50 14 66 6L60 28H40z", "#d9a15a") +
			shape("M40 30H60Q92 54 88 80Q84 96 50 96T12 80Q8 54 40 30z", "#e8b56c") +
			line("M37 30H63", "#a8643c", 8) +
			yuan(50, 64, 1.3, "#8a4b20"),
	);

	// The wings mirror each other about x 65, so the x values of matching points add up to 130,
	// such as 40 and 90. The note is drawn round 0, 0 to be tilted by -6 about its middle, and it
	// covers the inner ends of the wings.
	const flyingMoney = picture(
		"flying money",
		130,
		90,
		() =>
			shape(
				"M40 40Q10 44 2 12Q22 22 26 10Q40 18 52 30zM90 40Q120 44 128 12Q108 22 104 10Q90 18 78 30z",
				"#8fc4ee",
			) +
			at(65, 50, box(-38, -22, 76, 44, "#5fae6f", 5) + box(-31, -16, 62, 32, "#c9ecc2", 3), 1, -6) +
			yuan(65, 50, 0.9, "#2f7a45"),
	);

	/** Something stands out of the cloth round her head; all but she can see it. */
	const fullCloth = picture("headcloth", 300, 300, () => {
		// Five petals, each drawn 10 above the middle and turned by a further 72, close the circle
		// at 360. The yellow disc comes last and covers the place where they meet.
		const blossom = (x: number, y: number) =>
			times(5, (i) => at(x, y, disc(0, -10, 7, "#ffffff"), 1, i * 72)) + disc(x, y, 6, "#ffd23c");
		// The lighter cloth lies inside the darker one, which leaves a blue hem. The knot is
		// painted last, over the place where the loose ends leave the cloth.
		return (
			// Its ends are knotted on one side.
			shape("M236 214Q284 196 292 232Q270 236 262 252Q280 268 260 290Q236 268 228 232z", "#2f78b4") +
			shape("M34 222Q22 84 150 76Q278 84 266 222Q150 168 34 222z", "#2f78b4") +
			shape("M44 206Q38 96 150 88Q262 96 256 206Q150 154 44 206z", "#4f9fdc") +
			[
				[92, 152],
				[150, 122],
				[208, 152],
			]
				.map(([x, y]) => blossom(x, y))
				.join("") +
			disc(244, 222, 15, "#3f8fd0")
		);
	});

	/** Turned over, nobody sees what is in it. */
	const bowl = (size: "large" | "small") =>
		picture(
			`${size} bowl turned over`,
			120,
			70,
			() =>
				shape("M42 8H78V2H42z", "#cfd9e6") +
				shape("M4 66Q8 8 60 8T116 66z", "#ffffff") +
				shape("M4 66Q5 52 10 42H110Q115 52 116 66z", size === "large" ? "#4f9fdc" : "#e5686d") +
				box(0, 60, 120, 10, "#dfe7f0", 5) +
				line("M30 30Q36 18 50 16", "#eef3f8", 5),
		);
	/** It has the form of the freezer that it grew in. */
	const frost = picture(
		"block of frost",
		100,
		90,
		() =>
			faint(0.82, shape("M8 84L4 30L20 10L44 16L60 4L90 14L96 44L92 84z", "#bfe6fa")) +
			shape("M20 10L44 16L60 4L90 14L74 28L40 32L14 28z", "#ffffff") +
			line("M22 46L34 70M62 40L50 60L64 76", "#ffffff", 5),
	);
	/** For tomorrow's noodles. */
	const dough = picture(
		"ball of dough",
		110,
		80,
		() =>
			oval(55, 70, 54, 9, "#fff8ea") +
			shape("M10 66Q2 24 44 14Q84 4 98 36Q108 62 92 70H22z", "#f7e6c4") +
			shape("M20 56Q16 30 46 22Q74 16 86 36Q62 26 46 34Q26 40 20 56z", "#fffaf0") +
			line("M66 50Q78 54 88 48", "#e0c596", 4),
	);

	/** Her foot is part of herself: this is only what the finger finds there. */
	const underfoot = picture("place of a foot", 96, 56, () => faint(0.01, box(0, 0, 96, 56, "#3a2a20", 20)));
	/** The upper edge of the dresser. */
	const TOP = -66;
	/** Stooped over the drawer, with both hands in it: the hat stays where it is. */
	const rummaging = (
		looks: Parameters<typeof posing>[1],
		legs: Pick<Parameters<typeof posing>[0], "legR"> = {},
	) =>
		handsOn(posing({ lean: 11, head: 4, crouch: 10, ...legs }, looks), {
			left: [-158, -140],
			right: [-120, -150],
		});

	// The closed fridge covers the open one at the same spot, and the egg beneath it covers the
	// coin in turn. The dresser is placed by its middle, so TOP - 135, half its height of 270,
	// puts its upper edge at TOP; a new height needs a new half. The small bowl appears twice: as
	// a cover 84 wide, and as the bowl below at scale 0.7, which is the same size, since 0.7 * 120
	// is 84. In tells, the first text says what to do and the second is the grandmother's remark.
	return {
		row: {
			configId: 5040,
			levelName: "藏钱高手",
			title: "奶奶忘了养老钱藏在哪儿\n帮她找齐10份",
			time: 120,
			tipType: "E",
		},
		card: { at: [-20, 84], width: 740 },
		...clickScene(Level5040, {
			place: diningRoom({ without: ["cabinet", "table", "window"], wall: "#bfdccb" }),
			things: [
				sought("飞钱", flyingMoney, 110, 400, 84),
				onHooks(-356, -96, 262, 66, "socks", sought("洗过的钱", "yen-banknote"), "scarf"),
				onBoard(200, 372, 250, 62, "blue-book", sought("书签", "yen-banknote"), "green-book"),
				put(fridge({ open: true }), 296, 28, 150),
				under(put(frost, 322, -28, 92), sought("冻钱", moneyBag, 322, -32, 66), put("hammer", 326, -350, 92)),
				thing("blow", icon("hammer", 110)).at(334, 22).hidden(),
				under(
					put(fridge(), 296, 28, 150),
					under(put("egg", 322, 62, 62), sought("金蛋", "coin", 322, 58, 50)),
				),
				// She turns out the drawer, and doesn't think of what is on her head.
				thing("dresser", cupboard({ width: 290, height: 270, drawers: true, open: true })).at(
					-226,
					TOP - 135,
				),
				put("scarf", -290, -206, 100),
				put("socks", -196, -210, 84),
				// The coin lies on the smaller one.
				under(put(bowl("small"), -286, TOP + 21, 84), sought("碗中钱", "yen-banknote", -286, TOP + 18, 56)),
				thing("bowl below", bowl("small"))
					.at(-286, TOP + 21)
					.scaled(0.7),
				under(put(bowl("large"), -286, TOP + 40, 148), sought("碗底钱", "coin", -286, TOP + 58, 50)),
				put("dumpling", -176, TOP + 28, 68),
				under(put(underfoot, 66, -346, 96), sought("脚底钱", "yen-banknote", 66, -350, 92)),
				inDepth(
					person(
						"popo",
						"old-woman",
						{ clothes: "tunic", top: "purple" },
						{
							idle: rummaging({ mouth: "wavy", watches: "down left" }),
							happy: rummaging({ mouth: "grin", watches: "down left" }),
							lifts: rummaging({ mouth: "wavy", watches: "down left" }, { legR: 44 }),
							cheers: cheer,
						},
					)
						.at(10, -366)
						.scaled(1.3),
					person(
						"xifu",
						"woman",
						{ clothes: "apron", top: "pink" },
						{
							idle: posing(
								{ handL: [150, 216], handR: [30, 150], lean: -4, head: -4 },
								{ face: "shocked", watches: "left" },
							),
							amazed: shock,
						},
					)
						.at(164, -318)
						.scaled(1.06),
				),
				under(put(fullCloth, -92, 106, 290, -11), sought("红包", "red-envelope", -50, 132, 110, -10), "up"),
				under(
					put("mouse", -306, -316, 100),
					sought("利息", "yen-banknote", -306, -318, 60),
					put(dough, -166, -338, 92),
				),
				nearest("potted-plant", "teddy-bear", "yarn"),
			],
			tells: {
				红包: ["奶奶的蓝头巾往上掀，再点红包", "我说怎么总觉得压力大！"],
				碗底钱: ["点开柜子上的大碗，再点金币", "扣在碗里，谁也想不到！……我也没想到。"],
				碗中钱: ["点开柜子上的大碗，再点开小碗，点里面的钱", "一碗扣一碗，银行都没我严！"],
				飞钱: ["点挂钟旁边长翅膀的钱", "怪不得我存不住，它会飞！"],
				金蛋: ["点开冰箱，点开鸡蛋，再点金币", "我说这鸡怎么不肯下蛋，原来下的是金蛋！"],
				脚底钱: ["点奶奶踩着钱的那只脚，再点钱", "这可是我脚踏实地攒的！……有点味儿。"],
				冻钱: ["点开冰箱，锤子拖到冰霜上，再点钱袋", "听说钱要冻结，我就冻上了。"],
				洗过的钱: ["点袜子旁边挂着的钞票", "只是洗了洗，可不能叫洗钱啊！"],
				书签: ["点两本书中间的钞票", "我说那本书怎么越看越有钱途！"],
				利息: ["面团拖给老鼠，再点它身后的钱", "原来它是我的理财经理！还涨了利息。"],
			},
			teller: ["popo", "oldWoman"],
			speech: dialogue(
				{ popo: "oldWoman" },
				["popo", "我的钱藏得可好了……好到我也找不着。"],
				["popo", "都齐了！明天换个地方，\n你们再来陪我找！"],
				["popo", "轻点敲！冰箱比里面的钱还贵！"],
			),
		}),
	};
});
