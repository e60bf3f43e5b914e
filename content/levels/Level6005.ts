import { Level6005 } from "../../game/subLevelCode6/wrongCharLevels";
import { cheer, eat, hop, point, posing, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { line, picture, shape } from "../kit/shapes";
import { desk } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/** Under his pencil. */
const letter = picture(
	"letter",
	54,
	12,
	() => shape("M8 0H50L54 12H0z", "#fffdf5") + line("M12 4H44M10 8H40", "#9fb4c8", 1.4),
);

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
		place: diningRoom({ without: ["lamp", "table"] }),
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
			thing("", desk({ width: 150, height: 66 })).at(-72, -522),
			thing("", letter).at(-62, -489),
			thing("", flat(icon("bone", 54))).at(26, -522),
			animal("", "dog", { size: 120 }, { idle: eat({ thing: null }), marvels: hop }).at(84, -528),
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
