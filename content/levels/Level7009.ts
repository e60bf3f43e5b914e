import { Level7009 } from "../../game/subLevelCode7/lineLevels";
import { breathe, cheer, hop, posing, talk } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { at, box, disc, drawing, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { dais, table } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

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

/** A lit lantern on a stick, which he holds by its middle. */
const carried = shining(
	picture(
		"lantern on a stick",
		240,
		440,
		() =>
			line("M120 250V44Q122 16 150 20L164 34", "#5b3424", 10) +
			line("M120 250V44Q122 16 150 20L164 34", "#b4713f", 4) +
			line("M164 34V58", "#f3d9a4", 4) +
			oval(164, 112, 54, 50, "#f0503c") +
			oval(164, 112, 36, 50, "#ff8a4c") +
			oval(164, 112, 16, 50, "#ffe89a") +
			box(138, 56, 52, 13, "#f2b63c", 4) +
			box(138, 156, 52, 13, "#f2b63c", 4) +
			line("M154 169V200M164 169V210M174 169V200", "#f7c95a", 4),
	),
	{ ...LAMPLIGHT, reach: 620, from: 0.85 },
);

/** The one riddle that he can't guess stands before his nose, in the light of his lantern. */
const hardest = drawing(
	"riddle of the paw",
	560,
	420,
	() =>
		glow(300, 396, 250, 34, "#ffb55e", 0.8) +
		oval(124, 398, 40, 8, "#2a1630") +
		line("M124 330V396", "#5b3424", 16) +
		line("M122 330V394", "#b4713f", 7) +
		at(
			130,
			188,
			box(-50, 0, 104, 176, "#5a1c28", 8) +
				box(-54, -4, 104, 176, "#f0503c", 8) +
				box(-45, 5, 86, 158, "#fff0cf", 5) +
				hang(icon("paw-prints", 78), -2, 52) +
				line("M-18 112Q-16 94 0 94T16 112Q14 124 0 128V136", "#d93a2f", 9) +
				disc(0, 152, 5.5, "#d93a2f"),
			0.84,
			5,
		),
);

export default level(Level7009, () => ({
	row: {
		configId: 7009,
		levelName: "猜谜大会",
		title: "十一个谜语！\n谜底站错了队，连回去",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7009, oldStreet({ time: "night" }), {
		plate: "riddle",
		watches: person(
			"",
			"boy",
			{ animal: "dog-face", build: "small", clothes: "tunic", top: "red", holds: carried },
			{
				idle: posing(
					{ handR: [116, 84], handL: [120, 150], lean: 6, head: 10 },
					{ mouth: "round", watches: "left" },
				),
				marvels: hop,
			},
		),
		seat: hardest,
		card: { at: [0, -50], width: 740 },
		who: [
			person("host", "old-man", { clothes: "robe", top: "red" }, { idle: talk({ face: "shocked" }) })
				.at(-200, -260)
				.scaled(1.1),
			person("", "girl", { build: "small", clothes: "frock", top: "pink" }, { idle: cheer }).at(240, -240),
			thing("seat", dais({ width: 260, height: 110 })).at(80, -430),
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
			).at(80, -375),
			thing("", icon("trophy", 130)).at(-110, -455),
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
}));
