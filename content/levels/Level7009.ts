import { Level7009 } from "../../game/subLevelCode7/lineLevels";
import { breathe, cheer, hop, posing, talk } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { at, box, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { dais, table } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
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

/** The dog has it by its handle, in his mouth. */
const carried = shining(
	picture("carried lantern", 460, 300, () =>
		[
			glow(80, 146, 96, 96, "#ffd27a", 0.8),
			line("M172 112L76 88", "#7a4f32", 8),
			line("M82 88V104", "#4a2f3a", 4),
			hang(icon("red-paper-lantern", 100), 82, 146),
			glow(82, 146, 42, 44, "#fff0a8", 0.95),
		].join(""),
	),
	{ ...LAMPLIGHT, reach: 320 },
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
		watches: animal(
			"",
			"dog",
			{ wears: carried },
			{ idle: posing({}, { watches: "up", face: "pondering" }), marvels: hop },
		),
		card: { at: [0, -50], width: 740 },
		who: [
			person("host", "old-man", { clothes: "robe", top: "red" }, { idle: talk({ face: "shocked" }) })
				.at(-200, -260)
				.scaled(1.1),
			person("", "girl", { build: "small", clothes: "frock", top: "pink" }, { idle: cheer }).at(240, -240),
			thing("seat", dais({ width: 260, height: 110 })).at(80, -430),
			animal("", "dog", { size: 300, head: -0.24, hat: icon("graduation-cap", 110) }, { idle: breathe }).at(
				80,
				-375,
			),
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
