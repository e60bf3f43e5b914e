import { Level7008 } from "../../game/subLevelCode7/lineLevels";
import { aside, cheer, posing, shiver, talk, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { graveyard } from "../kit/places";
import { at, disc, faint, hang, line, picture } from "../kit/shapes";
import { LAMPLIGHT, shining, unlit } from "../kit/shining";
import { gravestone } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** It is full tonight, and somebody is out already. */
const moon = unlit(
	picture("moon and bats", 250, 420, () =>
		[
			faint(0.14, disc(125, 110, 108, "#fff3c0")),
			faint(0.2, disc(125, 110, 94, "#fff3c0")),
			disc(125, 110, 80, "#ffeeb0"),
			disc(98, 84, 15, "#f0d68a") + disc(150, 130, 21, "#f0d68a") + disc(104, 146, 10, "#f0d68a"),
			at(150, 104, hang(icon("bat", 96), 0, 0), 1, -12),
			at(66, 262, hang(icon("bat", 62), 0, 0), 1, 16),
			at(176, 330, hang(icon("bat", 46), 0, 0), 1, -8),
		].join(""),
	),
);
/** It hangs from a stick; her hand is round the other end. */
const lantern = shining(
	picture("lantern on a stick", 300, 300, () =>
		[
			line("M158 158L28 92", "#8a5530", 11),
			line("M156 154L30 90", "#c98a52", 4),
			line("M34 94V128", "#5a3a2a", 4),
			hang(icon("red-paper-lantern", 130), 36, 184),
		].join(""),
	),
	{ ...LAMPLIGHT, reach: 760, strength: 1 },
);

export default level(Level7008, () => ({
	row: {
		configId: 7008,
		levelName: "最怕什么",
		title: "天不怕地不怕，\n就怕遇见它！",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7008, graveyard({ without: ["pumpkin"] }), {
		plate: "fright",
		aloft: thing("", moon).at(0, 330),
		watches: person(
			"",
			"old-woman",
			{ clothes: "apron", top: "purple", holds: lantern, holdsIn: "left" },
			{
				idle: aside(
					78,
					posing(
						{ handL: [112, 186], handR: [72, 42], lean: 13, head: 8 },
						{ face: "cross", watches: "down left" },
					),
				),
				marvels: aside(64, cheer({ thing: icon("dumpling", 130) })),
			},
		).holding(animal("", "ghost", { size: 224 }, { idle: shiver }).at(-96, 0)),
		who: [
			animal("", wholePerson("man-vampire", 380), { size: 380 }, { idle: shiver }).at(-170, -345),
			thing("", gravestone({ width: 330, height: 190 })).at(-170, -330),
			thing("", icon("garlic", 90)).at(20, -430),
			thing("", icon("jack-o-lantern", 130)).at(275, -425),
			person(
				"granny",
				"old-woman",
				{ clothes: "apron", top: "purple", holds: icon("dumpling", 130), holdsIn: "left" },
				{ idle: talk },
			)
				.at(170, -290)
				.scaled(1.15),
		],
		lastWord: ["granny", "瞧你这脸白的！多吃点蒜！", "oldWoman"],
		right: [
			"tulip",
			"cactus",
			"wind-face",
			"clapping-hands-light",
			"garlic",
			"low-battery",
			"broom",
			"dog-face",
			"pot-of-food",
			"speaker-high-volume",
		],
	}),
}));
