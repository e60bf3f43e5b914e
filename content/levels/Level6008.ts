import { Level6008 } from "../../game/subLevelCode6/wrongCharLevels";
import { cry, dance, eat, hop, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom, farm } from "../kit/places";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";

export default level(Level6008, () => ({
	row: {
		configId: 6008,
		levelName: "找错别字4",
		title: "这张请假条，老师看了三遍！\n圈出12个错别字",
		time: 120,
		tipType: "D",
	},
	card: { at: [10, -452], width: 520 },
	...textGrid({
		place: farm(),
		heading: "《请假条》 阿牛",
		text: "我清架一天。今早我本来已经出门丢学校子，可困为我家地小猪跟来了，我只好赶紧送它回嫁，守看它。它布服气，又撞刀枪上。结果墙没事，猪圈踏了。我的作业就在里面！",
		below: [
			person(
				"",
				"child",
				{ clothes: "overalls", top: "sky", build: "small" },
				{ idle: cry, marvels: hop({ face: "happy" }) },
			)
				.at(-118, -524)
				.scaled(0.58),
			animal("", "pig", { size: 200 }, { idle: dance, marvels: hop }).at(82, -528),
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
