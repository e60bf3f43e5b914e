import { Level6009 } from "../../game/subLevelCode6/wrongCharLevels";
import { sweat } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { level } from "../level";
import { person } from "../scene/people";
import { cha, textGrid } from "../scene/textGrid";
import { thing } from "../scene/thing";

export default level(Level6009, () => ({
	row: {
		configId: 6009,
		levelName: "找错别字5",
		title: "七十岁的王爷爷，也要写请假条！圈出11个错别字",
		time: 120,
		tipType: "D",
	},
	card: { at: [0, -268], width: 740 },
	settings: { cha },
	scene: textGrid({
		place: park(),
		heading: "老年大学 王爷爷",
		text: "这是我的假跳。遵敬的老狮：因为昨天中牛吃了三吨火锅，我荤身舞力，嗓子好像发盐，所以下舞的跳舞棵，特请您劈准！火锅还剩一顿。",
		below: [
			person("", "old-man", { clothes: "sporty", top: "red", build: "fat" }, { idle: sweat })
				.at(-160, -520)
				.scaled(0.85),
			thing("", icon("pot-of-food", 230)).at(130, -430),
		],
	}),
}));
