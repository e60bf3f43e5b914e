import { Level6006 } from "../../game/subLevelCode6/wrongCharLevels";
import { cheer, hop, posing, sweat, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom, snowLand } from "../kit/places";
import { at, drawing, hang, markup, picture, repainted } from "../kit/shapes";
import { puddle } from "../kit/things";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/** In red, as all pupils are: this one is somebody from the class. */
const pupil = drawing("snowman in red", 134, 134, () =>
	repainted(markup(icon("snowman-without-snow", 134)), {
		"#005f9e": "#b3222f",
		"#0084ce": "#e5383b",
		"#3fb0ea": "#ff8a80",
	}),
);
/** It stands beside him, and hasn't swept anything. */
const upright = picture("broom on the ground", 110, 300, () =>
	at(55, 150, hang(icon("broom", 270), 0, 0), 1, -45),
);
/** He has eyes only for what has been built. */
const admires = posing(
	{ handL: [128, 84], handR: [112, 176], lean: -5, head: -6 },
	{ watches: "right", mouth: "grin" },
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
			animal("", pupil, { size: 134 }, { marvels: hop }).at(72, -528),
			animal("", "snowman-without-snow", { size: 78 }, { marvels: hop }).at(-2, -532),
			person(
				"",
				"child",
				{ build: "fat", clothes: "shirt", top: "red", holds: upright, holdsIn: "left" },
				{ idle: admires, marvels: cheer() },
			)
				.at(-84, -528)
				.scaled(0.3),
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
