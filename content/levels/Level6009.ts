/*
 * Defines a proofreading level: an old man's request for leave, with wrong characters, over a
 * table in the park where he eats, watched by two dancers. Hand-drawn pictures supply the bite,
 * the noodles and the steam, and a small helper makes both dancers from one description.
 * Afterwards the teacher sits with him over the pot. All of it is returned as one object, with
 * textGrid filling in what row and card don't.
 */
import { Level6009 } from "../../game/subLevelCode6/wrongCharLevels";
import { type Color, cheer, type HeadName, posing, sweat, talk } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { faint, hang, line, picture, shape } from "../kit/shapes";
import { bench, table } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/**
 * For a dancer, watches settles the pose as well as the gaze. The one at x -268 watches right, so
 * her fan is in the left hand and that hand gets [56, 104], while the other gets [70, 34];
 * watching left swaps both. The choice of hand and the pair of positions must change together.
 * Each noodle is drawn twice, 11 wide and then 7 wide, which leaves a darker edge of 2 on either
 * side. In the steaming pot the steam is painted first, so the pot covers its foot.
 */
export default level(Level6009, () => {
	/** He writes it between two bites. */
	const slip = icon("page-facing-up", 112);
	/** One more can't do any harm. */
	const BITE = picture(
		{ name: "chopsticks with a slice of meat", held: grip(-0.01, -0.01) },
		220,
		220,
		() =>
			shape("M164 140Q186 128 196 146Q206 170 190 186Q176 192 172 172Q158 160 164 140z", "#e0705c") +
			line("M178 146Q186 156 184 176", "#ffd9c9", 6) +
			line("M84 84L190 152M92 74L196 142", "#8a4a2c", 7),
	);
	/** They have waited for him, and now they see why. */
	const dancer = (who: HeadName, color: Color, x: number, watches: "left" | "right") =>
		person(
			"",
			who,
			{
				clothes: "tunic",
				top: color,
				holds: icon("folding-hand-fan", 130),
				holdsIn: watches === "left" ? "right" : "left",
			},
			{
				idle: posing(
					watches === "left" ? { handL: [70, 34], handR: [56, 104] } : { handL: [56, 104], handR: [70, 34] },
					{ face: "cross", watches, carries: true },
				),
				marvels: cheer(),
			},
		)
			.at(x, -440)
			.scaled(1.1);
	/** They reach from the pot into his mouth. */
	const noodles = picture("long noodles", 230, 170, () =>
		["M18 42Q80 200 220 110", "M22 39Q104 170 226 90", "M26 42Q84 134 208 126"]
			.map((way) => line(way, "#d9a03c", 11) + line(way, "#ffe08a", 7))
			.join(""),
	);
	/** It is hot. */
	const steaming = picture(
		"steaming pot",
		180,
		250,
		() =>
			faint(
				0.8,
				line("M50 92Q32 70 50 48T50 6M90 88Q72 66 90 44T90 2M130 92Q112 70 130 48T130 6", "#ffffff", 10),
			) + hang(icon("pot-of-food", 180), 90, 160),
	);

	// The table comes after the three people and so hides their legs; noodles and pot come after
	// the table. The noodles are placed to run between the pot at x 232 and the man at x -30, so
	// moving either means moving them too. Both parks leave out their own bench, and the second
	// scene sets one at (0, -310) with the pot above it. The name "teacher" in lastWord is that of
	// the woman in who.
	return {
		row: {
			configId: 6009,
			levelName: "找错别字5",
			title: "王爷爷七十岁，也写请假条！\n点出11个错别字",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -225], width: 750 },
		...textGrid({
			place: park({ without: ["lamp", "bench", "path"] }),
			heading: "老年大学 王爷爷",
			text: "这是我的假跳。遵敬的老狮：因为昨天中牛吃了三吨火锅，我荤身舞力，嗓子好像发盐，所以下舞的跳舞棵请假，望劈准！火锅还剩一顿。",
			below: [
				dancer("woman-curly-hair", "purple", -268, "right"),
				dancer("old-woman", "rosy", 262, "left"),
				person(
					"",
					"old-man",
					{ clothes: "sporty", top: "red", build: "fat", holds: slip, holdsIn: "left" },
					{
						idle: posing(
							{ handL: [104, 110], handR: [44, 186], lean: -4, head: -6 },
							{ face: "stuffed", watches: "down", thing: BITE, carries: true },
						),
					},
				)
					.at(-30, -720)
					.scaled(1.6),
				thing("", table({ width: 740, height: 220, cloth: "#fff3dc" })).at(0, -560),
				thing("", noodles).at(97, -325),
				thing("", steaming).at(232, -347).scaled(1.05),
			],
			afterwards: {
				place: park({ without: ["lamp", "bench"] }),
				who: [
					person(
						"teacher",
						"woman-curly-hair",
						{ clothes: "tunic", top: "purple", holds: icon("chopsticks", 130) },
						{ idle: talk({ face: "happy" }) },
					)
						.at(-172, -230)
						.scaled(1.1),
					person("", "old-man", { clothes: "sporty", top: "red", build: "fat" }, { idle: sweat })
						.at(145, -230)
						.scaled(1.1),
					thing("", bench({ width: 300, height: 150 })).at(0, -310),
					thing("", icon("pot-of-food", 210)).at(0, -238),
				],
				lastWord: ["teacher", "假条批了！那一顿归我！", "woman"],
			},
		}),
	};
});
