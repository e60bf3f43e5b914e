import { Level6006 } from "../../game/subLevelCode6/wrongCharLevels";
import { cheer, hop, posing, sweat, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom, snowLand } from "../kit/places";
import { oval, picture, shape } from "../kit/shapes";
import { puddle } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/** As all pupils wear it: this one is somebody from the class. */
const kerchief = picture(
	"red kerchief and round cheeks",
	90,
	110,
	() =>
		shape("M12 50Q45 66 78 50L82 60Q45 78 8 60z", "#e5383b") +
		shape("M40 62L24 102L44 90zM50 62L66 102L46 90z", "#c92a2e") +
		oval(45, 65, 8, 8, "#ff6b6b"),
);
/** His broom is at the little one's feet, and his eyes are on it. */
const sweeps = posing(
	{ handR: [126, 96], handL: [20, 70], lean: -8, head: -8 },
	{ looks: "right", mouth: "grin" },
);
export default level(Level6006, () => ({
	row: {
		configId: 6006,
		levelName: "找错别字2",
		title: "小胖同学作文又写错字了！\n圈出12个错别字",
		time: 120,
		tipType: "D",
	},
	card: { at: [0, -474], width: 344 },
	...textGrid({
		place: snowLand({ only: [] }),
		heading: "《下大雪》 三班 小胖",
		text: "好大血呀！从作天早上一直下雷到令天，我的鼻涕都冶成了冰棍。操场白得像个大馒头，同学们全陪来扫血，由较张组识。结果没人扫，全堆雷人！校长气坏了，也堆了个胖的，送给三年极。明天下吗？",
		below: [
			animal("", "snowman-without-snow", { size: 84 }, { marvels: hop }).at(12, -516),
			animal("", "snowman-without-snow", { size: 134, wears: kerchief }, { marvels: hop })
				.at(92, -528)
				.scaled(1.14, 1),
			person(
				"",
				"child",
				{ build: "fat", clothes: "shirt", top: "red", holds: icon("broom", 190) },
				{ idle: sweeps, marvels: cheer() },
			)
				.at(-84, -528)
				.scaled(0.31),
		],
		afterwards: {
			place: classroom(),
			who: [
				thing("", puddle({ width: 440 })).at(170, -330),
				animal("", "snowman-without-snow", { size: 400 }, { idle: sweat }).at(170, -330).scaled(1.05, 0.72),
				person(
					"boy",
					"child",
					{ build: "fat", clothes: "tshirt", top: "red" },
					{ idle: talk({ face: "shocked" }) },
				)
					.at(-125, -340)
					.scaled(0.95),
			],
			lastWord: ["boy", "老师，新同学化了！", "boy"],
		},
	}),
}));
