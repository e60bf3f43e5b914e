import { Level6005 } from "../../game/subLevelCode6/wrongCharLevels";
import { breathe, cheer, eat, hop, point, posing, talk, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { box, disc, line, oval, picture, shape } from "../kit/shapes";
import { lamp } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

/** He writes on it; what he writes about is on it, too. */
const tabletop = picture(
	"his table",
	760,
	92,
	() =>
		shape("M40 0H720L760 62H0z", "#d9a066") +
		line("M120 14H520M60 44H300M420 40H690", "#c98d55", 4) +
		box(0, 62, 760, 30, "#a86d3b", 5) +
		shape("M268 8H420L438 50H250z", "#fffdf5") +
		line("M280 18H408M276 27H412M272 36H360", "#9fb4c8", 3),
);
/** There was a drumstick on it, for three seconds; somebody else has got the bone. */
const emptyPlate = picture(
	"empty plate",
	150,
	74,
	() =>
		oval(75, 44, 74, 26, "#cfd8e2") +
		oval(75, 40, 74, 25, "#ffffff") +
		oval(75, 40, 50, 15, "#e6ecf2") +
		oval(66, 42, 20, 5, "#d9a05f") +
		disc(98, 38, 4, "#c98545") +
		disc(88, 46, 3, "#c98545"),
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
		lineHeight: 69,
		below: [
			thing("", exam)
				.at(298, -312)
				.turned(6)
				.holding(words("8分", 46, [100, 56], 0xe0323c).at(-2, 20)),
			thing("", lamp({ height: 190, style: "table" })).at(-306, -420),
			thing("", icon("books", 124)).at(-226, -464),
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
				.at(-62, -574)
				.scaled(0.77),
			animal(
				"",
				"dog",
				{ size: 300, shadow: false, hand: [-0.36, 0.02] },
				{
					idle: watching("left", breathe({ thing: icon("bone", 92) })),
					marvels: hop({ thing: icon("bone", 92) }),
				},
			).at(200, -580),
			thing("", tabletop).at(0, -514),
			thing("", emptyPlate).at(214, -508),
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
