import { Level6005 } from "../../game/subLevelCode6/wrongCharLevels";
import { cheer, eat, hop, point, posing, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { at, hang, picture } from "../kit/shapes";
import { desk } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/** Between his teeth. */
const lyingBone = picture("lying bone", 60, 60, () => at(30, 30, hang(icon("bone", 50), 0, 0), 1, 45));

export default level(Level6005, () => ({
	row: {
		configId: 6005,
		levelName: "找错别字",
		title: "小胖给老师写了一封信！\n圈出10个错别字",
		time: 120,
		tipType: "D",
	},
	card: { at: [0, -474], width: 344 },
	...textGrid({
		place: diningRoom({ without: ["lamp"] }),
		heading: "《考试以后》 小胖",
		text: "老师您好呀，金天的烤式我烤了八分。刚一会到家，奶奶就心疼地爸鸡腿全给了我。我抵炕了三秒，就吃光了。爸爸气坏了，他要观电视。奶奶护着我，大声对我爸爸税：“孩子先吃贩！你当年才三分！”",
		below: [
			person(
				"",
				"child",
				{ build: "fat", clothes: "tshirt", top: "red", holds: icon("pencil", 130) },
				{
					idle: posing({ handL: [60, 70], handR: [80, 96], head: -6 }, { looks: "right", face: "shy" }),
					marvels: cheer(),
				},
			)
				.at(-72, -528)
				.scaled(0.31),
			thing("", desk({ width: 118, height: 46 })).at(-72, -508),
			animal("", "dog", { size: 120 }, { idle: eat({ thing: lyingBone }), marvels: hop }).at(84, -528),
		],
		afterwards: {
			who: [
				person(
					"",
					"child",
					{ build: "fat", clothes: "tshirt", top: "red", holds: icon("poultry-leg", 140) },
					{ idle: eat },
				)
					.at(205, -310)
					.scaled(0.76),
				person(
					"",
					"old-woman",
					{ clothes: "tunic", top: "purple" },
					{ idle: point({ side: "left", face: "cross" }) },
				)
					.at(50, -250)
					.scaled(1.1),
				person("dad", "man", { clothes: "shirt", top: "blue", face: "shy" }, { idle: talk({ face: "shy" }) })
					.at(-165, -270)
					.scaled(1.1),
				animal("", "dog", { size: 170 }, { idle: eat({ thing: icon("bone", 80) }) }).at(60, -430),
			],
			lastWord: ["dad", "妈，三分的事，说好不提的！", "man"],
		},
	}),
}));
