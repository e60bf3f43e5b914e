import { Level7009 } from "../../game/subLevelCode7/lineLevels";
import { breathe, cheer, hop, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { dais, table } from "../kit/things";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level7009, () => ({
	row: {
		configId: 7009,
		levelName: "猜谜大会",
		title: "十一个谜语！\n谜底站错了队，连回去",
		time: 120,
		tipType: "D",
	},
	...lineMatch(7009, oldStreet({ time: "night" }), {
		plate: "riddle",
		watches: animal("", "dog", {}, { marvels: hop }),
		who: [
			person("host", "old-man", { clothes: "robe", top: "red" }, { idle: talk({ face: "shocked" }) })
				.at(-200, -260)
				.scaled(1.1),
			person("", "girl", { build: "small", clothes: "frock", top: "pink" }, { idle: cheer }).at(270, -250),
			thing("seat", dais({ width: 260, height: 110 })).at(80, -430),
			animal("", "dog", { size: 260, mirrored: false }, { idle: breathe }).at(80, -375),
			thing("", icon("trophy", 130)).at(-60, -450),
		],
		lastWord: ["host", "十一个谜语，全让狗猜中了？", "oldMan"],
		right: [
			"droplet",
			table(),
			"teapot",
			"trophy",
			"tear-off-calendar",
			"identification-card",
			"hourglass-done",
			"star",
			"wastebasket",
			"dog-face",
			"feather",
		],
	}),
}));
