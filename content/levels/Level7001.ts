/*
 * Defines a matching level about who belongs to whom, set in a wedding hall. The function draws a
 * few small pictures, some for the figures to wear or share and some as answers in the right
 * column, then hands everything to lineMatch along with the onlookers, the closing scene and its
 * last word. Pictures and plain icon names are mixed freely in that column.
 */
import { Level7001 } from "../../game/subLevelCode7/lineLevels";
import { adore, portrait, posing, pulledDown, talk, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { weddingHall } from "../kit/places";
import { at, disc, hang, line, picture, shape } from "../kit/shapes";
import { dais } from "../kit/things";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level7001, () => {
	// The two halves meet at (35, 20), and the disc painted after them hides the point where they
	// touch.
	const bowTie = picture(
		"bow tie",
		70,
		40,
		() => shape("M35 20L4 4V36zM35 20L66 4V36z", "#e2556f") + disc(35, 20, 8, "#b93a54"),
	);

	// The flowers follow the stem: its curve is at about y 38 for x 60 and 130 and at y 30 for x
	// 95, which is what the odd and even test gives. A new curve needs new heights.
	const wreath = picture(
		"bride's flowers",
		190,
		76,
		() =>
			line("M42 50Q95 10 148 50", "#6fb56a", 9) +
			[60, 95, 130]
				.map((x, i) => disc(x, i % 2 ? 30 : 38, 15, "#ff8fb0") + disc(x, i % 2 ? 30 : 38, 6, "#fff0c0"))
				.join(""),
	);

	/** What they share as others share a ring. */
	const theirCheese = picture("cheese with a heart", 170, 200, () =>
		[hang(icon("cheese-wedge", 170), 85, 110), hang(icon("red-heart", 62), 96, 34)].join(""),
	);

	/** Four behind, three in front, each under a cap of his own. */
	const sevenDwarfs = picture("seven dwarfs", 60, 60, () =>
		["#e5484d", "#3f9d6b", "#4d86e8", "#f0a32f", "#9a6be0", "#2fa7a0", "#e8638f"]
			.map((cap, i) => {
				// The back row stands at x 8, 22.6, 37.2 and 51.8, the front row at 14, 30 and 46.
				// With 8 to either side, they reach from 0 to 59.8 and just fit the width of 60.
				const [x, y] = i < 4 ? [8 + i * 14.6, 20] : [14 + (i - 4) * 16, 42];
				// Beard, face, cap, eyes, in that order: the face covers the top of the beard, and
				// the cap covers the face above y, so the eyes at y + 3 stay clear. The front row
				// is painted last, and its cap tips at 24 overlap the beards behind.
				return (
					shape(`M${x - 8} ${y + 2}Q${x} ${y + 24} ${x + 8} ${y + 2}z`, "#ffffff") +
					disc(x, y + 2, 6, "#f8c8a4") +
					shape(`M${x - 8} ${y}L${x + 1} ${y - 18}L${x + 8} ${y}z`, cap) +
					disc(x - 2.4, y + 3, 1, "#3a2a2a") +
					disc(x + 2.4, y + 3, 1, "#3a2a2a")
				);
			})
			.join(""),
	);

	/** The fan that puts out mountains: a banana leaf with a handle. */
	const leafFan = picture("banana leaf fan", 60, 60, () =>
		at(
			30,
			30,
			line("M0 14V34", "#c98a3c", 5) +
				shape(
					"M0 -32C16 -26 27 -10 24 6C22 16 10 20 0 18C-10 20 -22 16 -24 6C-27 -10 -16 -26 0 -32z",
					"#3fa35c",
				) +
				line("M0 -26V16M0 14L13 -18M0 14L-13 -18M0 14L21 -4M0 14L-21 -4", "#b5e39b", 2.2),
			0.9,
			40,
		),
	);

	// The number given to lineMatch repeats configId, so both change together. Cat and mouse lean
	// towards each other from x -186 and 186, and the cheese at x 4 comes last, in front of their
	// hands. In the closing scene shadow, dais and cat share x 60 and have to move as one. The
	// name "cat" in lastWord is the actor's, not the icon's.
	return {
		row: {
			configId: 7001,
			orderId: 9911,
			levelName: "人物关系",
			title: "谁是谁的谁？\n连一连，别乱点鸳鸯谱",
			time: 120,
			tipType: "D",
		},
		...lineMatch(7001, weddingHall({ seed: 3, only: ["drapes", "aisle"], plain: true }), {
			plate: "hearts",
			// Not a match that anybody would make; the old priest least of all.
			onlookers: [
				person(
					"",
					"old-man",
					{ clothes: "robe", top: "purple" },
					{ idle: posing({ handL: [100, 190], handR: [100, 190], headUp: 6 }, { face: "shocked" }) },
				)
					.at(0, -390)
					.scaled(0.86),
				animal(
					"watcher",
					"cat-face",
					{ size: 425, wears: bowTie },
					{
						idle: posing(
							{ handR: [110, 92], handL: [70, 30], head: -6, lean: -5 },
							{ face: "loving", watches: "right", carries: true },
						),
					},
				).at(-186, -664),
				animal(
					"",
					"mouse-face",
					{ size: 370, hat: pulledDown(wreath, 62) },
					{
						idle: posing(
							{ handL: [110, 100], handR: [16, 100], head: 8, lean: 5 },
							{ face: "loving", watches: "left", carries: true },
						),
					},
				).at(186, -650),
				thing("", theirCheese).at(4, -470),
			],
			who: [
				person("", "man", { clothes: "suit", holds: icon("broom", 170) }, { idle: adore }).at(-262, -215),
				person(
					"",
					"old-man",
					{ clothes: "robe", top: "brown", holds: icon("fish", 120), holdsIn: "left" },
					{ idle: adore },
				).at(262, -215),
				person("", "woman", { clothes: "gown", top: "pink", holds: icon("purse", 90) }, { idle: adore }).at(
					-75,
					-170,
				),
				shadowUnder(60, -585, 440),
				thing("seat", dais({ width: 420, height: 120, color: "#e8b84a" })).at(60, -525),
				animal("cat", "cat", { size: 400, head: -0.27, hat: icon("crown", 120) }, { idle: talk }).at(
					60,
					-494,
				),
			],
			lastWord: ["cat", "都是我的员工！", "animal"],
			right: [
				portrait("old-man", 60),
				portrait("man", 60),
				"purse",
				portrait("man-bald", 60),
				"sewing-needle",
				leafFan,
				sevenDwarfs,
				"cat",
				wholePerson("person-in-bed", 60),
				"1st-place-medal",
			],
		}),
	};
});
