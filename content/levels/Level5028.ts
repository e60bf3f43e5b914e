/*
 * Builds a spot-the-difference puzzle in a bathhouse, where two nearly equal pictures hide twelve
 * changes. Drawn parts such as the grime, the mud and the near half of the tub are made first,
 * because the list of things at the end places them. The order of that list matters: the tub comes
 * before the old man and its near half after him, so he sits inside it. Ids given to people there,
 * such as guest and master, are the ones that lastWord, alsoSeen and endings refer to.
 */
import { Level5028 } from "../../game/subLevelCode5/clickFindLevels";
import { posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { leftOnFloor, pair } from "../kit/pair";
import { bathroom } from "../kit/places";
import { at, box, cutTo, disc, faint, markup, oval, picture } from "../kit/shapes";
import { heap, towel, tub } from "../kit/things";
import { level } from "../level";
import { differs, instead, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { thing } from "../scene/thing";

export default level(Level5028, () => {
	/** The towels hang from it. */
	const rail = picture(
		"towel rail",
		190,
		20,
		() => box(0, 4, 190, 10, "#8fa3b3", 5) + disc(9, 9, 9, "#6f8494") + disc(181, 9, 9, "#6f8494"),
	);
	/** Three years of it, in smudges from the shoulders to the belly. */
	const grime = picture("grime", 190, 170, () => {
		// Wide and high are half-sizes. The oval is drawn round 0, 0 and moved afterwards, so it
		// tilts about its own middle: [98, 62, 22, 11, 8] reaches from 76 to 120 across before its
		// turn of 8. Without the join, commas would end up in the markup.
		const smudges = (
			color: string,
			all: readonly (readonly [x: number, y: number, wide: number, high: number, turn: number])[],
		) => all.map(([x, y, wide, high, turn]) => at(x, y, oval(0, 0, wide, high, color), 1, turn)).join("");
		// The darker patches come second to lie on the paler ones: the one at 46, 100 falls within
		// the smudge at 40, 96, so the two have to be moved together.
		return (
			faint(
				0.42,
				smudges("#6b5038", [
					[98, 62, 22, 11, 8],
					[40, 96, 26, 17, 16],
					[146, 92, 30, 18, -14],
					[92, 122, 34, 17, 4],
					[46, 142, 18, 10, -10],
					[144, 140, 20, 11, 14],
				]),
			) +
			faint(
				0.6,
				smudges("#4b3625", [
					[46, 100, 11, 7, 16],
					[136, 96, 13, 7, -14],
					[102, 126, 15, 7, 4],
				]),
			)
		);
	});
	// Shared by the loose water and the near half of the tub, so that both show the same brown
	// where they meet.
	const mud = oval(120, 19, 120, 19, "#a5825f");
	const muddy = picture("muddy water", 240, 38, () => mud);
	// The near half drops the upper 29 of the height of 130, which leaves the 101 it is cut to. At
	// a width of 270 the tub is 135 high and ends at -116 - 67.5 = -183.5; the near half, scaled
	// by 1.04, ends at -131 - 52.5 = -183.5 as well. Move or resize both, or a seam shows.
	const bath = tub({ width: 260, height: 130 });
	/** The half of the tub that is before whoever sits in it. */
	const nearHalf = (isMuddy: boolean) =>
		picture(`near half of the tub ${isMuddy}`, 260, 101, () =>
			cutTo(0, 0, 260, 101, at(0, -29, markup(bath) + (isMuddy ? at(10, 12, mud) : ""))),
		);
	/** What cupping leaves on the skin. */
	const marks = picture("cupping marks", 70, 60, () =>
		[15, 35, 55].map((x) => disc(x, 14, 9, "#b0486a") + disc(x, 42, 9, "#b0486a")).join(""),
	);

	// The labelled changes have to add up to the twelve in the title, and master brings two of
	// them. The swap of the near halves has no label, since it belongs to the muddy water.
	return {
		row: {
			configId: 5028,
			levelName: "搓澡师傅",
			title: "三年没搓澡的他，今天来了！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [110, -150], width: 480 },
		...pairScene(Level5028, {
			place: bathroom({ width: 1100, only: [], wall: "#b9dde6" }),
			ground: bathroom({ only: [], wall: "#b9dde6" }),
			floor: 0.52,
			lastWord: ["guest", "瘦了十斤，全是泥！", "man"],
			alsoSeen: "uncle",
			endings: {
				master: posing(
					{ handL: [96, 70], handR: [28, 172], lean: 6, head: 8 },
					{ face: "tired", carries: true },
				),
				friend: shock(),
			},
			things: [
				sign("涨价了", "money-with-wings", ["搓澡二十元", "搓澡二百元"], -178, 182, { size: 30 }),
				put(rail, 266, 200, 190),
				differs("毛巾黑了", towel("#ffffff"), towel("#9a8f86"), 306, 164, 70),
				put(towel("#ffffff"), 226, 164, 70),
				somebody(
					"uncle",
					"man-curly-hair",
					-178,
					-60,
					{ shoes: "none", clothes: "trunks", bottom: "orange", skin: "warm", face: "puffing" },
					posing({ handL: [72, 42], handR: [28, 168], lean: 17, head: 4 }),
					{
						拔罐印: ["chest", { wears: marks }, marks, [-204, 44]],
					},
				),
				put(bath, -256, -116, 270),
				differs("水浑了", null, muddy, -256, -81, 250),
				somebody(
					"grandpa",
					"old-man",
					-296,
					-166,
					{ shoes: "none", clothes: "trunks", face: "fearful" },
					posing({ handL: [118, 84], handR: [60, 150], lean: 15, head: 6 }, { looks: "right" }),
					{
						泡睡着了: ["face", { face: "asleep" }, "sleeping-face"],
					},
				),
				instead(
					thing("", nearHalf(false)).at(-256, -131).scaled(1.04),
					thing("", nearHalf(true)).at(-256, -131).scaled(1.04),
				),
				differs("鸭子下水", null, "duck", -214, -44, 80),
				somebody(
					"friend",
					"man",
					316,
					-70,
					{ face: "puffing", shoes: "none", clothes: "towel" },
					posing({ handL: [26, 168], handR: [60, 34], lean: -6, head: -4 }),
					{
						不敢认了: ["face", { face: "shocked" }, "flushed-face"],
					},
				),
				somebody(
					"master",
					"man-beard",
					178,
					-140,
					{
						shoes: "none",
						clothes: "towel",
						top: "sky",
						skin: "tan",
						holds: icon("soap", 110),
						holdsIn: "left",
					},
					posing(
						{ handL: [120, 150], handR: [-20, 92], lean: 9, head: 4, legL: 8, legR: 16 },
						{ watches: "left", carries: true },
					),
					{
						师傅累了: ["face", { face: "tired" }, "downcast-face-with-sweat", [127, 88]],
						肥皂搓没: ["hand", { holds: icon("bubbles", 110) }, "bubbles"],
					},
					1.22,
				),
				somebody(
					"guest",
					"man-bald",
					-34,
					-262,
					{ face: "happy", build: "fat", shoes: "none", clothes: "trunks", bottom: "blue", wears: grime },
					posing(
						{ handL: [104, 236], handR: [72, 42], lean: 3, head: 5, legL: -8, legR: 8 },
						{ carries: true },
					),
					{
						搓瘦了: ["all", { build: "thin", wears: undefined }, "balance-scale"],
					},
					1.4,
				),
				differs("泥成堆", null, heap({ width: 240, height: 190, color: "#7d6656" }), 232, -132, 270),
				differs("穿错鞋", leftOnFloor("thong-sandal"), pair("high-heeled-shoe"), -236, -190, 160),
			],
		}),
	};
});
