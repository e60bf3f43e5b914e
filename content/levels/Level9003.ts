import { Level9003 } from "../../game/subLevelCode9/Level9003";
import { talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { disc, faint, line, picture } from "../kit/shapes";
import { level, line as says } from "../level";
import { person } from "../scene/people";
import { ball, solid } from "../scene/physics";
import { pourStage, tally } from "../scene/pour";
import { thing } from "../scene/thing";

const bean = (name: string, dark: string, light: string) =>
	picture(
		name,
		23,
		23,
		() => disc(11.5, 11.5, 11.5, dark) + disc(11.5, 10.5, 9.7, light) + faint(0.5, disc(8, 7, 3, "#ffffff")),
	);
/** The pot's left one; the other one is turned. */
const handle = picture("pot handle", 44, 110, () =>
	line("M40 12H22q-12 0 -12 12V86q0 12 12 12H40", "#6b7686", 16),
);
const chick = (number: number, x: number) =>
	solid(thing(`box${number}`, icon("baby-chick", 76)).at(x, -368), { shapes: [{ circle: 30 }] });

export default level(Level9003, () => ({
	row: {
		configId: 9003,
		levelName: "红豆绿豆",
		title: "红豆绿豆下锅煮粥！\n三个一样的连成线，给豆子让路",
		time: 240,
		tipType: "D",
	},
	card: { at: [150, -540], width: 430 },
	settings: {
		ball1: ball("red bean", bean("red bean", "#7f2230", "#b0384a")),
		ball2: ball("green bean", bean("green bean", "#4c7a35", "#7fb054")),
	},
	...pourStage({
		vessel: "pot",
		place: kitchen({ only: [] }),
		tiles: ["cooked-rice", "peanuts", "honey-pot"],
		cell: 56,
		fluid: "#f3e3c3",
		into: { boxContainer1: [-150, 470], boxContainer2: [150, 470] },
		inside: [tally(100, -318), chick(13, -255), chick(14, 255)],
		before: [
			thing("", handle).at(-346, -150),
			thing("", handle).at(346, -150).turned(180),
			person(
				"nai_nai",
				"old-woman",
				{ clothes: "apron", top: "purple" },
				{ idle: talk(), idle2: talk({ thing: icon("bowl-with-spoon", 90) }) },
			)
				.at(292, -655)
				.scaled(0.66),
		],
		bubbles: ["nai_nai"],
	}),
	speech: [
		says(1, "nai_nai", "红豆绿豆倒一起了！算了，一锅煮。", "oldWoman"),
		says(2, "nai_nai", "锅里怎么站着两只小鸡？……好像饿了。", "oldWoman"),
		says(3, "nai_nai", "粥呢？……哦，在小鸡肚子里。", "oldWoman"),
	],
}));
