import { Level7008 } from "../../game/subLevelCode7/lineLevels";
import { aside, cheer, posing, shiver, talk, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { graveyard } from "../kit/places";
import { gravestone } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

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
		watches: person(
			"",
			"old-woman",
			{ clothes: "apron", top: "purple", holds: icon("red-paper-lantern", 150) },
			{
				idle: aside(
					64,
					posing({ handL: [128, 104], handR: [104, 40], lean: 5, head: 5 }, { face: "cross", looks: "left" }),
				),
				marvels: aside(64, cheer({ thing: icon("dumpling", 130) })),
			},
		).holding(animal("", "ghost", { size: 170 }, { idle: shiver }).at(-100, 0)),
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
