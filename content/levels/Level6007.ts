import { Level6007 } from "../../game/subLevelCode6/wrongCharLevels";
import { breathe, hop, posing, rage, shock, talk } from "../kit/figures";
import { bathroom, river } from "../kit/places";
import { at, cutTo, line, markup, picture, shape } from "../kit/shapes";
import { toilet, tub } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/** All below its water line hides their legs. */
const WIDTH = 400;
const HIGH = 150;
const bath = tub({ width: WIDTH, height: HIGH });
const front = picture("front of the frogs' tub", WIDTH, HIGH, () =>
	cutTo(0, 38, WIDTH, HIGH - 38, at(0, -38, markup(bath))),
);
/** They sit in it: it lies before them. */
const water = picture(
	"water before the frogs",
	364,
	30,
	() =>
		// It lies round each of them, and rings go out from there.
		shape("M0 0H42Q74 19 106 0H140Q182 28 224 0H258Q290 19 322 0H364A182 29 0 0 1 0 0z", "#7fc8ea") +
		line("M34 1Q74 26 114 1M130 1Q182 36 234 1M250 1Q290 26 330 1", "#d4effc", 4),
);

export default level(Level6007, () => ({
	row: {
		configId: 6007,
		levelName: "找错别字3",
		title: "大嘴的日记，青蛙都看不懂！\n圈出11个错别字",
		time: 120,
		tipType: "D",
	},
	card: { at: [5, -385], width: 720 },
	...textGrid({
		place: river(),
		lineHeight: 66,
		heading: "《星期天》 大嘴",
		text: "星期天我写玩作业，和巴巴去钓鱼。鱼没钓到，拎回一捅小田机。晚上它们嫌水里太胀，进侧所玩。妈妈妈了池半天，地说已径给它们起好名字了！嘴巴最大的那只，跟我同名。",
		below: [
			person(
				"",
				"boy",
				{ clothes: "tshirt", top: "yellow", build: "small" },
				{
					idle: posing(
						{ handL: [64, 60], handR: [172, 150], lean: -8, head: -4 },
						{ face: "alarmed", watches: "right" },
					),
					marvels: shock,
				},
			)
				.at(-214, -526)
				.scaled(1.16),
			thing("", bath).at(130, -470),
			// The largest one stands up, and has the word.
			animal("", "frog", { size: 200, shadow: false }, { idle: talk, marvels: hop }).at(130, -486),
			// One has fallen asleep over it, the other one wants to see who writes such things.
			animal("", "frog", { size: 118, shadow: false }, { idle: breathe({ face: "asleep" }) }).at(22, -478),
			animal("", "frog", { size: 118, shadow: false }, { idle: breathe({ face: "startled" }) }).at(238, -478),
			thing("", front).at(130, -470),
			thing("", water).at(130, -448),
		],
		afterwards: {
			place: bathroom({ without: ["toilet", "mat"] }),
			who: [
				person("", "woman", { clothes: "apron", top: "pink" }, { idle: rage }).at(180, -220).scaled(1.05),
				person("", "boy", { build: "small", clothes: "tshirt", top: "yellow" }, { idle: shock })
					.at(-205, -280)
					.scaled(1.15),
				thing("", toilet({ width: 230, height: 330 })).at(-30, -270),
				animal("frog", "frog", { size: 230, shadow: false }, { idle: talk }).at(-30, -210),
			],
			lastWord: ["frog", "“大嘴”是喊我，还是喊他？", "animal"],
		},
	}),
}));
