import { Level6005 } from "../../game/subLevelCode6/wrongCharLevels";
import { breathe, cheer, eat, hop, point, posing, talk, watching } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { box, disc, line, oval, picture, shape } from "../kit/shapes";
import { lamp } from "../kit/things";
import { thought } from "../kit/thought";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/** He writes on it; what he writes about is on it, too. */
const tabletop = picture(
	"his table",
	900,
	92,
	() =>
		shape("M0 0H900V62H0z", "#d9a066") +
		line("M90 14H590M30 44H370M490 40H860", "#c98d55", 4) +
		box(0, 62, 900, 30, "#a86d3b", 5) +
		shape("M338 8H490L508 50H320z", "#fffdf5") +
		line("M350 18H478M346 27H482M342 36H430", "#9fb4c8", 3),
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
	card: { at: [30, -398], width: 490 },
	...textGrid({
		place: diningRoom({ without: ["lamp", "table"] }),
		heading: "《考试以后》 小胖",
		text: "老师您好呀，金天的烤式我烤了八分。刚一会到家，奶奶就心疼地爸鸡腿全给了我。我抵炕了三秒，就吃光了。爸爸气坏了，他要观电视。奶奶护着我，大声对我爸爸税：“孩子先吃贩！你当年才三分！”",
		lineHeight: 69,
		below: [
			thing("", exam)
				.at(236, -302)
				.turned(6)
				.holding(words("8分", 46, [100, 56], 0xe0323c).at(-2, 20)),
			// On short screens it floats behind the sheet.
			group("", thing("", thought(icon("poultry-leg", 66))).scaled(1.62)).at(0, -146),
			thing("", lamp({ height: 140, style: "table" })).at(-236, -372),
			thing("", icon("books", 124)).at(-236, -462),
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
				{ size: 256, shadow: false, hand: [-0.4, -0.07] },
				{
					idle: watching("left", breathe({ thing: icon("bone", 84) })),
					marvels: hop({ thing: icon("bone", 84) }),
				},
			).at(168, -560),
			// It is wider than any screen.
			group("", thing("", tabletop)).at(0, -514),
			thing("", emptyPlate).at(196, -508),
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
