/*
 * Builds an underwater find-the-difference level in which a mermaid's glamorous live stream turns
 * shabby in the second state. The mermaid is put together from two entries: a seated upper body
 * made by somebody, and a separate tail picture listed after the ledge, so that it can hang over
 * the edge. Her face, crown and necklace change as part of her, while the goods on the ledge and
 * the things around it are entries of their own. All of them pass through pairScene, whose result
 * joins the row and the card in the returned object.
 */
import { Level5036 } from "../../game/subLevelCode5/clickFindLevels";
import { posing } from "../kit/figures";
import { flat } from "../kit/flat";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { underwater } from "../kit/places";
import { box, faint, hang, line, oval, picture, shape } from "../kit/shapes";
import { rock } from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, differsAt, instead, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal, person } from "../scene/people";

/**
 * The necklace comes from one function for both states, so the chain stays the same and only the
 * pendant changes, from a gem of size 58 to garlic of size 62. The tail is a list of parts joined
 * in painting order: shade, body, darker fold, belt, then scales and fin lines on top.
 */
export default level(Level5036, () => {
	/** It hangs over the edge of the rock on which she sits. */
	const tail = picture("tail", 230, 170, () =>
		[
			// She sits: it lies on the rock, and from its knee on it hangs down.
			faint(0.3, shape("M2 66Q40 92 96 92L150 96L142 140L192 150L186 84L60 70z", "#22384a")),
			lit("#3fb8a5", (fill) =>
				shape(
					"M17 4Q50 -4 86 4Q116 16 148 22Q190 32 184 80Q182 104 172 122Q192 136 222 134Q214 156 190 160Q172 164 160 150Q150 170 126 170Q106 168 98 148Q128 148 142 122Q144 96 132 86Q104 80 64 82Q2 78 2 40Q4 16 17 4z",
					fill,
				),
			),
			shape(
				"M96 30Q148 30 160 62Q164 90 154 118L142 122Q146 96 132 86Q118 82 96 82Q130 62 96 30z",
				"#2f9f90",
			),
			line("M17 8Q50 22 86 8", "#f6c544", 9),
			line(
				"M24 40q11 11 22 0q11 11 22 0M40 60q11 11 22 0q11 11 22 0M112 40q10 10 20 2M148 50q8 12 22 8M152 78q10 10 22 4M150 102q8 8 18 4M152 132L134 158M164 132L196 148",
				"#1f7f74",
				4,
			),
		].join(""),
	);
	// The turn of 36 belongs to this icon, which is drawn aslant; it makes the bottle stand
	// upright like the cup that takes its place. Another icon here would need a turn of its own.
	const uprightBottle = turned(icon("bottle-with-popping-cork", 96), 36, 96, 116);
	// The bouquet is painted before the shell, so that its stems vanish in it. At size 88 round y
	// 44 it reaches down to 88, and the shell begins at 64, which hides the lowest 24. The pale
	// rim at 65 comes last and covers the seam.
	const inVase = picture(
		"bouquet in a shell",
		100,
		110,
		() =>
			hang(icon("bouquet", 88), 50, 44) +
			shape("M30 64H70Q86 84 66 108H34Q14 84 30 64z", "#f6a5a0") +
			line("M50 66V104M40 66Q30 84 41 104M60 66Q70 84 59 104", "#d9756f", 4) +
			line("M31 65H69", "#ffe0d8", 6),
	);
	/** It has no vase, and stands by itself. */
	const standing = picture("broccoli that stands", 116, 118, () => hang(icon("broccoli", 110), 61, 70));
	/** A jewel hangs from her neck. */
	const onChain = (what: "gem-stone" | "garlic", size: number) =>
		picture(`${what} on a chain`, 110, 150, () =>
			[line("M30 14Q36 44 55 62Q74 44 80 14", "#f6c544", 5), hang(icon(what, size), 55, 80)].join(""),
		);
	/** As broad as a counter: all that she sells finds room on it. */
	/** What the board stands on. */
	const post = picture("post", 14, 290, () => box(0, 0, 14, 290, "#a5713f", 5));
	// The whole stone is painted dark, then its top once more in a lighter tone along the same
	// upper edge, which leaves the dark part as its front. Each pair below is the middle and the
	// width of a shade: 106 and 96 give an oval from 58 to 154. The shades belong to the drawing
	// and serve both states, so they don't follow the goods when those are moved. The defaults of
	// 0 never apply, as each pair is complete.
	const ledge = picture("ledge", 470, 110, () =>
		[
			shape(
				"M10 16Q40 2 120 6Q250 -2 380 6Q446 4 462 20Q474 60 452 96Q400 110 330 102T190 108T70 102T18 94Q-4 62 10 16z",
				"#6f8798",
			),
			shape(
				"M10 16Q40 2 120 6Q250 -2 380 6Q446 4 462 20Q430 52 330 46Q200 56 110 46Q36 50 10 16z",
				"#a9c0cc",
			),
			// What lies on it throws its shade.
			[
				[106, 96],
				[354, 70],
				[408, 70],
			]
				.map(([x = 0, wide = 0]) => oval(x, 29, wide / 2, 8, "#7f99a8"))
				.join(""),
			line("M96 60L82 80L94 98M398 62L410 84", "#566c7c", 5),
		].join(""),
	);

	/** Into her phone, as long as somebody still looks. */
	const explains = posing(
		{ handL: [136, 176], handR: [104, 84], lean: 3, head: -5 },
		{ face: "tired", looks: "left", talks: true, carries: true },
	);

	// Tail and body are placed apart, at 65, -136 and 0, -186, and have to be moved together; so
	// have the post and the sign, which share x -184. The pose during the stream and the one at
	// the end both keep handL at 136, 176, so the phone in that hand stays put while the other
	// hand moves. Prince and frog share the name "prince", by which the differsAt after them
	// refers to either.
	return {
		row: {
			configId: 5036,
			levelName: "美人鱼直播",
			title: "美人鱼正在直播，美颜突然关了！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [90, -150], width: 500 },
		...pairScene(Level5036, {
			place: underwater({ width: 1100, only: ["weeds", "bubbles"] }),
			ground: underwater({ only: [] }),
			floor: 0.6,
			lastWord: ["mermaid", "家人们，听我解释！", "woman"],
			endings: { mermaid: explains },
			things: [
				put(post, -184, 20, 14),
				put(rock({ width: 190, height: 110 }), -280, -62, 190),
				differs("危房", "castle", "derelict-house", -280, 44, 140),
				differs("是条河豚", "whale", "blowfish", 140, 160, 88),
				sign("三个粉丝", "busts-in-silhouette", ["粉丝一百万", "粉丝三个"], -184, 170, { size: 30 }),
				put(rock({ width: 130, height: 60 }), 276, -110, 150),
				instead(
					person(
						"prince",
						"prince",
						{ top: "blue" },
						{
							// Whoever has so many followers gets a rose.
							idle: posing(
								{ handL: [158, 190], handR: [30, 150], lean: 9, legR: -8 },
								{ face: "loving", thing: icon("rose", 150), side: "left" },
							),
						},
					)
						.at(262, -104)
						.scaled(0.6),
					animal("prince", "frog", { size: 150 }).at(266, -98),
				),
				differsAt("青蛙王子", "frog", 266, 24, 140, 260, "prince"),
				somebody(
					"mermaid",
					"woman-red-hair",
					0,
					-186,
					{
						clothes: "swimsuit",
						top: "purple",
						shadow: false,
						face: "happy",
						features: false,
						holds: icon("mobile-phone", 120),
						holdsIn: "left",
						hat: icon("crown", 110),
						wears: onChain("gem-stone", 58),
					},
					posing({ handL: [136, 176], handR: [72, 52], lean: 5, head: -7 }, { looks: "left" }),
					{
						黑眼圈: ["face", { face: "tired" }, "tired-face"],
						螃蟹王冠: ["hat", { hat: icon("crab", 130) }, "crab"],
						大蒜宝石: ["chest", { wears: onChain("garlic", 62) }, "garlic"],
					},
					1.36,
				),
				laid(
					ledge,
					10,
					-204,
					differs("是西兰花", inVase, standing, -140, -22, 96),
					differs("是杯可乐", uprightBottle, "cup-with-straw", 142, -14, 80),
					differs("小虾米", flat(icon("lobster", 96)), flat(icon("shrimp", 90)), 200, -12, 92),
				),
				put(tail, 65, -136, 225),
				differs("马桶吸", "coral", "plunger", 326, -130, 74),
				differs("乒乓球", "oyster", "ping-pong", -268, -150, 110),
			],
		}),
	};
});
