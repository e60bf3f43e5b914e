import { Level6009 } from "../../game/subLevelCode6/wrongCharLevels";
import { cheer, posing, sweat, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { faint, line, picture } from "../kit/shapes";
import { bench, table } from "../kit/things";
import { level } from "../level";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

/** He writes it between two bites. */
const slip = icon("page-facing-up", 112);
/** It is hot. */
const steam = picture("steam", 190, 120, () =>
	faint(
		0.7,
		line("M40 116Q16 88 40 62T40 8M96 110Q72 82 96 56T96 2M150 116Q126 88 150 62T150 8", "#ffffff", 12),
	),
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
							{ handL: [124, 96], handR: [128, 126], lean: -9, head: -6 },
							{ face: "stuffed", watches: "right" },
						),
						marvels: cheer(),
					},
				)
					.at(-116, -525)
					.scaled(0.86),
				1.4,
			),
			nearer(thing("", table({ width: 270, height: 90 })).at(222, -480), 1.4, -525),
			nearer(thing("", icon("pot-of-food", 164)).at(222, -365), 1.4, -525),
			nearer(thing("", steam).at(222, -262).scaled(0.72), 1.4, -525),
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
