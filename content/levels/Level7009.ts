/*
 * Sets up a contest of eleven riddles whose answers have to be joined to the right ones, in an old
 * street at night. The onlookers are a boy with a dog's face, who holds up a riddle with a paw
 * print on it, and another boy who can't solve it, both behind a stall. In the who cast the dog
 * wears a graduation cap on a dais beside a trophy, a girl cheers, and the shocked host has the
 * last word.
 */
import { Level7009 } from "../../game/subLevelCode7/lineLevels";
import { byHandle } from "../kit/byHandle";
import { breathe, cheer, posing, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { softLight, unlit } from "../kit/shining";
import { dais, table } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Each feather of the shuttlecock takes its colour and its angle from two lists by the same index:
 * the third is green and stands upright at 0 degrees. Whoever adds a feather has to lengthen both
 * lists and raise the 5. All are turned around the point 30,44, where the stem then covers their
 * ends. The pennants of the stall are 80 wide, and fourteen of them make 1120, so the last one
 * runs 20 past the edge instead of leaving a gap.
 */
export default level(Level7009, () => {
	/** As it is kicked: bright feathers on a coin. */
	const shuttlecock = picture(
		"shuttlecock",
		60,
		60,
		() =>
			times(5, (i) =>
				at(
					30,
					44,
					shape("M0 0Q-12 -24 0 -42Q12 -24 0 0z", ["#e8433f", "#f7b53c", "#3fa66b", "#f7b53c", "#e8433f"][i]),
					1,
					[-44, 44, 0, -22, 22][i],
				),
			) +
			box(26, 38, 8, 10, "#7a4a30", 3) +
			oval(30, 50, 15, 6, "#b8862a") +
			oval(30, 48, 15, 5, "#f5cf5e"),
	);

	/** The one riddle that he can't guess. */
	const hardest = picture("riddle of the paw", 150, 240, () =>
		[
			box(3, 5, 144, 234, "#5a1c28", 10),
			box(0, 0, 144, 234, "#f0503c", 10),
			box(11, 11, 122, 212, "#fff0cf", 6),
			hang(icon("paw-prints", 104), 72, 64),
			line("M48 142Q50 118 72 118T94 142Q92 156 72 162V172", "#d93a2f", 12),
			disc(72, 190, 7.5, "#d93a2f"),
		].join(""),
	);
	/** Those who guess well get sweets from it. */
	const stall = picture("stall of the riddles", 1100, 460, () =>
		[
			box(0, 20, 1100, 440, "#a8322c"),
			times(14, (i) => shape(`M${i * 80} 20h80L${i * 80 + 40} 90z`, "#f2b63c")),
			box(0, 0, 1100, 26, "#c98a52", 6),
		].join(""),
	);

	// The number eleven stands in the title, in the host's last words and in the length of right,
	// so an answer can't be added or dropped without changing both texts. The dog's two poses
	// share the same hands, which keeps the riddle in place while he jumps by 24 and laughs. In
	// who the dais comes before the dog, at the same x of 66, so that he is painted over it. The
	// stall is the last of the onlookers and covers the boys' legs.
	return {
		row: {
			configId: 7009,
			levelName: "猜谜大会",
			title: "十一个谜语！\n谜底站错了队，连回去",
			time: 120,
			tipType: "D",
			lists: [],
		},
		...lineMatch(7009, oldStreet({ time: "night" }), {
			plate: "riddle",
			onlookers: [
				thing("", softLight("light of the lanterns", 900, 520, "#fff0b8", 0.95)).at(0, -300),
				person(
					"watcher",
					"boy",
					{
						animal: "dog-face",
						build: "small",
						clothes: "tunic",
						top: "red",
						holds: byHandle(unlit(hardest), 0, 0.44),
						holdsIn: "left",
					},
					{
						idle: posing(
							{ handR: [66, 60], handL: [116, 74], lean: -3, head: 8 },
							{ face: "worried", watches: "left" },
						),
						marvels: posing(
							{ handR: [66, 60], handL: [116, 74], lean: -3, head: -6, up: 24 },
							{ face: "laughing", watches: "left" },
						),
					},
				)
					.at(204, -580)
					.scaled(1.55),
				// He hasn't guessed it either, though the answer holds it up for him.
				person(
					"",
					"boy",
					{ build: "small", clothes: "tshirt", top: "sky" },
					{
						idle: posing(
							{ handL: [66, 60], handR: [116, 104], lean: -4, head: -6 },
							{ face: "alarmed", watches: "right" },
						),
					},
				)
					.at(-198, -580)
					.scaled(1.5),
				thing("", unlit(stall)).anchor(0.5, 1).at(0, -440),
			],
			who: [
				person("host", "old-man", { clothes: "robe", top: "red" }, { idle: talk({ face: "shocked" }) })
					.at(-200, -260)
					.scaled(1.1),
				person("", "girl", { build: "small", clothes: "frock", top: "pink" }, { idle: cheer }).at(258, -200),
				thing("seat", dais({ width: 290, height: 110 })).at(66, -430),
				person(
					"",
					"boy",
					{
						animal: "dog-face",
						build: "small",
						clothes: "tunic",
						top: "red",
						hat: icon("graduation-cap", 170),
					},
					{ idle: breathe },
				)
					.at(66, -380)
					.scaled(1.28),
				thing("", icon("trophy", 130)).at(-136, -440),
			],
			lastWord: ["host", "十一个谜语，全让狗猜中了？", "oldMan"],
			right: [
				"droplet",
				table(),
				"teapot",
				"trophy",
				"tear-off-calendar",
				"identification-card",
				"hourglass-done",
				"star",
				"wastebasket",
				"dog-face",
				shuttlecock,
			],
		}),
	};
});
