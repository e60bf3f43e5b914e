import { Level6008 } from "../../game/subLevelCode6/wrongCharLevels";
import { breathe, cry, eat, hop, posing, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom, farm } from "../kit/places";
import { line, picture } from "../kit/shapes";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/** The pig went out through the boards, and in again over the homework. */
const brokenSty = picture(
	"broken sty",
	300,
	170,
	() =>
		line("M22 168V30M278 168V20", "#7a4a2a", 16) +
		line("M14 62L96 54M206 50L288 58M14 112L74 120M226 116L288 108", "#a9713f", 18) +
		line("M96 54l14 -12M96 54l16 8M206 50l-14 -10M206 50l-16 10M74 120l14 -10M226 116l-12 -12", "#c98f5c", 7),
);

export default level(Level6008, () => ({
	row: {
		configId: 6008,
		levelName: "找错别字4",
		title: "这张请假条，老师看了三遍！\n圈出12个错别字",
		time: 120,
		tipType: "D",
	},
	card: { at: [0, -440], width: 480 },
	...textGrid({
		place: farm(),
		heading: "《请假条》 阿牛",
		text: "我清架一天。今早我本来已经出门丢学校子，可困为我家地小猪跟来了，我只好赶紧送它回嫁，守看它。它布服气，又撞刀枪上。结果墙没事，猪圈踏了。我的作业就在里面！",
		below: [
			person(
				"",
				"child",
				{ clothes: "overalls", top: "sky", build: "small" },
				{
					idle: posing(
						{ handL: [74, 190], handR: [164, 140], lean: -6 },
						{ looks: "right", face: "wailing" },
					),
					marvels: hop({ face: "happy" }),
				},
			)
				.at(-134, -525)
				.scaled(0.67),
			thing("", brokenSty).at(84, -456).scaled(0.84),
			animal("", "pig", { size: 218 }, { idle: breathe({ face: "happy" }), marvels: hop }).at(98, -520),
			thing("", icon("notebook", 70)).at(8, -468).turned(64),
			...[
				[-42, -410, 44, -24],
				[-12, -372, 34, 18],
				[-32, -506, 42, 40],
			].map(([x = 0, y = 0, size = 0, turn = 0]) =>
				thing("", icon("page-facing-up", size)).at(x, y).turned(turn),
			),
		],
		afterwards: {
			place: classroom(),
			who: [
				person("teacher", "woman", { clothes: "shirt", top: "teal" }, { idle: talk({ face: "cross" }) })
					.at(-170, -220)
					.scaled(1.1),
				person("", "child", { build: "small", clothes: "overalls", top: "sky" }, { idle: cry })
					.at(15, -300)
					.scaled(1.1),
				animal(
					"",
					"pig",
					{ size: 280, hand: [-0.52, -0.12] },
					{ idle: eat({ thing: icon("page-facing-up", 90) }) },
				).at(175, -420),
			],
			lastWord: ["teacher", "那它现在吃的是什么？", "woman"],
		},
	}),
}));
