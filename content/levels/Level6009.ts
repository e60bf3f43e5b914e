import { Level6009 } from "../../game/subLevelCode6/wrongCharLevels";
import { cheer, posing, sweat, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { faint, hang, line, picture } from "../kit/shapes";
import { bench, table } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/** He writes it between two bites. */
const slip = icon("page-facing-up", 112);
/** It is hot. */
const steaming = picture(
	"steaming pot",
	180,
	250,
	() =>
		faint(
			0.8,
			line("M50 92Q32 70 50 48T50 6M90 88Q72 66 90 44T90 2M130 92Q112 70 130 48T130 6", "#ffffff", 10),
		) + hang(icon("pot-of-food", 180), 90, 160),
);

export default level(Level6009, () => ({
	row: {
		configId: 6009,
		levelName: "找错别字5",
		title: "王爷爷七十岁，也写请假条！\n圈出11个错别字",
		time: 120,
		tipType: "D",
	},
	card: { at: [0, -268], width: 740 },
	...textGrid({
		place: park({ without: ["lamp", "bench", "path"] }),
		heading: "老年大学 王爷爷",
		text: "这是我的假跳。遵敬的老狮：因为昨天中牛吃了三吨火锅，我荤身舞力，嗓子好像发盐，所以下舞的跳舞棵请假，望劈准！火锅还剩一顿。",
		below: [
			nearer(
				person(
					"",
					"old-man",
					{ clothes: "sporty", top: "red", build: "fat", holds: slip, holdsIn: "left" },
					{
						idle: posing(
							{ handL: [112, 60], handR: [140, 100], lean: -12, head: -8 },
							{ face: "stuffed", watches: "down right" },
						),
						marvels: cheer(),
					},
				)
					.at(-96, -525)
					.scaled(0.86),
				1.4,
			),
			nearer(thing("", table({ width: 270, height: 90 })).at(196, -480), 1.4, -525),
			nearer(thing("", steaming).at(196, -325), 1.4, -525),
		],
		afterwards: {
			place: park({ without: ["lamp", "bench"] }),
			who: [
				person(
					"teacher",
					"woman-curly-hair",
					{ clothes: "gown", top: "purple", holds: icon("chopsticks", 130) },
					{ idle: talk({ face: "happy" }) },
				)
					.at(-140, -230)
					.scaled(1.1),
				person("", "old-man", { clothes: "sporty", top: "red", build: "fat" }, { idle: sweat })
					.at(145, -230)
					.scaled(1.1),
				thing("", bench({ width: 300, height: 150 })).at(0, -310),
				thing("", icon("pot-of-food", 210)).at(0, -238),
			],
			lastWord: ["teacher", "假条批了！那一顿归我！", "woman"],
		},
	}),
}));
