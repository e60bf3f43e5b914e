/*
 * Defines a proofreading level: a diary entry with wrong characters over a scene of frogs in a
 * tub, and a bathroom scene with a closing line for afterwards. The function handed to level
 * builds its pictures first, then returns one object: row and card are written out, the rest comes
 * from textGrid. The tub is used twice, whole and as a front cut from it, so that the frogs sit
 * between the two.
 */
import { Level6007 } from "../../game/subLevelCode6/wrongCharLevels";
import { breathe, posing, rage, shock, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { bathroom, river } from "../kit/places";
import { at, cutTo, line, markup, oval, picture, shape } from "../kit/shapes";
import { toilet, tub } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

export default level(Level6007, () => {
	/** All below its water line hides their legs. */
	const WIDTH = 730;
	const HIGH = 260;
	// Kept in a constant because it is needed twice: as the thing behind the frogs, and as the
	// markup that the front is cut from.
	const bath = tub({ width: WIDTH, height: HIGH });
	// The cut begins at 80 and is HIGH - 80 = 180 high, while the markup is moved by -80; the
	// three change together. It has the size of the whole tub and stands at the same (0, -490), so
	// the two line up.
	const front = picture("front of the frogs' tub", WIDTH, HIGH, () =>
		cutTo(0, 80, WIDTH, HIGH - 80, at(0, -80, markup(bath))),
	);

	/** They come from whoever sits in the tub. */
	const rings = picture(
		"rings in the water",
		360,
		64,
		() => oval(180, 32, 172, 20, "#7fc8ea") + line("M8 30Q180 84 352 30M44 20Q180 62 316 20", "#d4effc", 5),
	);

	/** Its mouth is larger than his. */
	const bigMouth = picture("frog that answers back", 420, 420, () =>
		at(
			0,
			0,
			markup(icon("frog", 420)) +
				shape("M96 268Q210 322 324 268Q334 376 210 380Q86 376 96 268z", "#7a1f2b") +
				oval(210, 352, 66, 24, "#f2607d"),
		),
	);

	// The spread comes last, so a key that textGrid returns wins over one of the same name above
	// it. The order in below is tub, boy, frogs, front, rings, so that the front covers the frogs.
	// The bathroom leaves out its own toilet, as one of a chosen size is set at x -30, under the
	// frog. The name "frog" in lastWord must stay that of an actor in who.
	return {
		row: {
			configId: 6007,
			levelName: "找错别字3",
			title: "大嘴的日记，青蛙都看不懂！\n点出11个错别字",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -330], width: 720 },
		...textGrid({
			place: river({ without: ["stones"] }),
			heading: "《星期天》 大嘴",
			text: "星期天我写玩作业，和巴巴去钓鱼。鱼没钓到，拎回一捅小田机。晚上它们嫌水里太胀，进侧所玩。妈妈妈了池半天，地说已径给它们起好名字了！嘴巴最大的那只，跟我同名。",
			below: [
				person(
					"",
					"boy",
					{ clothes: "tshirt", top: "yellow", build: "small" },
					{
						// Nose to nose: whose mouth is the larger one?
						idle: posing(
							{ handL: [84, 60], handR: [70, 40], lean: -4, head: -8 },
							{ face: "wailing", watches: "right", carries: true },
						),
						marvels: shock,
					},
				)
					.at(-190, -590)
					.scaled(1.9),
				thing("", bath).at(0, -490),

				animal(
					"",
					bigMouth,
					{ size: 390, shadow: false },
					{ idle: talk(), marvels: breathe({ face: "startled" }) },
				).at(164, -470),
				animal("", "frog", { size: 130, shadow: false }, { idle: breathe({ face: "startled" }) }).at(
					-60,
					-500,
				),
				thing("", front).at(0, -490),
				thing("", rings).at(164, -444),
			],
			afterwards: {
				place: bathroom({ without: ["toilet", "mat"] }),
				who: [
					person("", "woman", { clothes: "apron", top: "pink" }, { idle: rage }).at(180, -220).scaled(1.05),
					person("", "boy", { build: "small", clothes: "tshirt", top: "yellow" }, { idle: shock })
						.at(-205, -280)
						.scaled(1.15),
					thing("", toilet({ width: 230, height: 330 })).at(-30, -270),
					animal("frog", "frog", { size: 230, shadow: false }, { idle: talk }).at(-30, -230),
				],
				lastWord: ["frog", "“大嘴”是喊我，还是喊他？", "animal"],
			},
		}),
	};
});
