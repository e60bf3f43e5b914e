import { Level9003 } from "../../game/subLevelCode9/Level9003";
import { posing, talk } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { disc, faint, line, picture, shape, times } from "../kit/shapes";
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
/** Long enough for such a pot. */
const ladle = picture(
	"long ladle",
	110,
	330,
	() =>
		line("M58 300V70", "#8f5b3c", 13) +
		line("M54 290V80", "#c08a5a", 5) +
		shape("M14 20H100Q100 74 57 74T14 20z", "#8f5b3c") +
		shape("M20 20H94Q90 34 57 34T20 20z", "#c08a5a"),
);
/** They lick at the pot from below. */
const flames = picture("flames under the pot", 480, 84, () =>
	times(12, (i) => {
		const [x, high] = [20 + i * 40, [58, 76, 50, 70][i % 4] ?? 0];
		const tongue = (wide: number, tall: number, color: string) =>
			shape(
				`M${x - wide} 84Q${x - wide - 4} ${84 - tall * 0.45} ${x + 4} ${84 - tall}Q${x + wide + 8} ${84 - tall * 0.4} ${x + wide} 84z`,
				color,
			);
		return (
			tongue(20, high, "#ff7a2e") + tongue(13, high * 0.68, "#ffb53c") + tongue(7, high * 0.38, "#fff0a8")
		);
	}),
);
const chick = (number: number, x: number, look: IconName) =>
	solid(thing(`box${number}`, icon(look, 76)).at(x, -368), { shapes: [{ circle: 30 }] }).inSight();

export default level(Level9003, () => ({
	row: {
		configId: 9003,
		levelName: "红豆绿豆",
		title: "红豆绿豆下锅煮粥！\n三个一样的连成线，给豆子让路",
		time: 240,
		tipType: "D",
	},
	card: { at: [80, -430], width: 480 },
	settings: {
		ball1: ball("red bean", bean("red bean", "#7f2230", "#b0384a")),
		ball2: ball("green bean", bean("green bean", "#4c7a35", "#7fb054")),
	},
	...pourStage({
		vessel: "casserole",
		place: kitchen({ only: [], floor: "#d9a878" }),
		tiles: ["cooked-rice", "peanuts", "honey-pot"],
		cell: 56,
		fluid: "#f3e3c3",
		into: { boxContainer1: [-150, 470], boxContainer2: [150, 470] },
		inside: [
			tally(100, -262, -150).inSight(),
			chick(13, -255, "front-facing-baby-chick"),
			chick(14, -165, "baby-chick"),
		],
		before: [
			thing("", flames).at(-20, -455),
			person(
				"nai_nai",
				"old-woman",
				{ clothes: "apron", top: "purple", holds: ladle, holdsIn: "left" },
				{
					idle: posing(
						{ handL: [128, 122], handR: [46, 40], lean: 7, head: 8 },
						{ watches: "up left", talks: true },
					),
					idle2: talk({ thing: icon("bowl-with-spoon", 90) }),
				},
			)
				.at(238, -650)
				.scaled(0.96),
		],
		bubbles: ["nai_nai"],
	}),
	speech: [
		says(1, "nai_nai", "红豆绿豆倒一起了！算了，一锅煮。", "oldWoman"),
		says(2, "nai_nai", "锅里怎么站着两只小鸡？……好像饿了。", "oldWoman"),
		says(3, "nai_nai", "粥呢？……哦，在小鸡肚子里。", "oldWoman"),
	],
}));
