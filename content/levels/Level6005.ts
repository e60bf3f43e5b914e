import { Level6005 } from "../../game/subLevelCode6/wrongCharLevels";
import { breathe, cheer, eat, hop, point, posing, talk, watching } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { box, disc, line, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

/** He writes on it, and one sees nothing but its near edge. */
const tabletop = picture(
	"edge of his table",
	470,
	46,
	() =>
		shape("M24 0H446L470 24H0z", "#d9a066") +
		box(0, 22, 470, 24, "#b87b45", 5) +
		shape("M150 3H262L272 20H138z", "#fffdf5") +
		line("M160 8H250M156 14H236", "#9fb4c8", 2),
);

/** What he writes about. On short screens it hangs behind the sheet. */
const exam = picture(
	"examination paper",
	120,
	112,
	() =>
		box(4, 6, 114, 106, "#8a5a3c", 4) +
		box(0, 0, 114, 106, "#fffdf5", 4) +
		line("M12 66H100M12 80H88M12 94H96", "#9fb4c8", 3) +
		disc(57, 6, 7, "#e0323c"),
);

export default level(Level6005, () => ({
	row: {
		configId: 6005,
		levelName: "找错别字",
		title: "小胖给老师写了一封信！\n圈出10个错别字",
		time: 120,
		tipType: "D",
	},
	card: { at: [20, -424], width: 440 },
	...textGrid({
		place: diningRoom({ without: ["lamp", "table"] }),
		heading: "《考试以后》 小胖",
		text: "老师您好呀，金天的烤式我烤了八分。刚一会到家，奶奶就心疼地爸鸡腿全给了我。我抵炕了三秒，就吃光了。爸爸气坏了，他要观电视。奶奶护着我，大声对我爸爸税：“孩子先吃贩！你当年才三分！”",
		lineHeight: 75,
		below: [
			thing("", exam)
				.at(-176, -236)
				.turned(6)
				.holding(words("8分", 46, [100, 56], 0xe0323c).at(-2, 20)),
			person(
				"",
				"child",
				{ build: "fat", clothes: "tshirt", top: "red", holds: icon("pencil", 100) },
				{
					// Is it long enough now?
					idle: posing(
						{ handL: [84, 60], handR: [84, 122], lean: -3, head: -7 },
						{ watches: "down right", mouth: "smirk" },
					),
					marvels: cheer(),
				},
			)
				.at(-70, -622)
				.scaled(0.68),
			animal("", "dog", { size: 240, shadow: false }, { idle: watching("down", breathe()), marvels: hop }).at(
				172,
				-580,
			),
			thing("", tabletop).at(0, -522).scaled(1.16, 1),
			thing("", flat(icon("bone", 100))).at(80, -508),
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
