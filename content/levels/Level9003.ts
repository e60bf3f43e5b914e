import { Level9003 } from "../../game/subLevelCode9/Level9003";
import { posing, talk } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { at, disc, faint, hang, oval, picture, shape, times } from "../kit/shapes";
import { level, line as says } from "../level";
import { person } from "../scene/people";
import { ball, solid } from "../scene/physics";
import { pourStage, tally } from "../scene/pour";
import { thing } from "../scene/thing";

export default level(Level9003, () => {
	const bean = (name: string, dark: string, light: string) =>
		picture(
			name,
			23,
			23,
			() =>
				disc(11.5, 11.5, 11.5, dark) + disc(11.5, 10.5, 9.7, light) + faint(0.5, disc(8, 7, 3, "#ffffff")),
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
	/** It thinks that this is a bath. */
	const bathing = (look: IconName) =>
		picture(`${look} in its ring`, 170, 150, () => {
			const ring = (from: number, to: number) =>
				times(to - from, (i) => {
					const turn = ((from + i) * Math.PI) / 6;
					return oval(
						50 + 27 * Math.cos(turn),
						66 + 10 * Math.sin(turn),
						11,
						9,
						i % 2 ? "#ffffff" : "#f0575f",
					);
				});
			return at(0, 0, ring(6, 13) + hang(icon(look, 74), 50, 40) + ring(0, 7), 1.7);
		});
	const chick = (number: number, x: number, look: IconName) =>
		solid(thing(`box${number}`, bathing(look)).at(x, -326), { shapes: [{ circle: 52 }] }).inSight();

	return {
		row: {
			configId: 9003,
			levelName: "红豆绿豆",
			title: "红豆绿豆下锅煮粥！\n三个一样的连成线，给豆子让路",
			time: 240,
			tipType: "D",
			isAi: 1,
		},
		card: { at: [40, -400], width: 640 },
		settings: {
			ball1: ball("red bean", bean("red bean", "#7f2230", "#b0384a")),
			ball2: ball("green bean", bean("green bean", "#4c7a35", "#7fb054")),
		},
		...pourStage({
			vessel: "casserole",
			place: kitchen({ only: [], floor: "#d9a878", wall: "#d5e9f2", ownLamp: true }),
			tiles: ["cooked-rice", "peanuts", "honey-pot"],
			cell: 56,
			fluid: "#f3e3c3",
			into: { boxContainer1: [-150, 470], boxContainer2: [150, 470] },
			inside: [
				tally(100, -222, -150).inSight(),
				chick(13, -222, "front-facing-baby-chick"),
				chick(14, -62, "baby-chick"),
			],
			before: [
				thing("", flames).at(-20, -455),
				person(
					"nai_nai",
					"old-woman",
					{ clothes: "apron", top: "purple" },
					{
						idle: posing(
							{ handL: [104, 196], handR: [62, 168], lean: -6, head: 8 },
							{
								watches: "up left",
								talks: true,
								face: "startled",
								thing: icon("spoon", 150),
								side: "left",
							},
						),
						idle2: talk({ thing: icon("bowl-with-spoon", 90) }),
					},
				)
					.at(215, -900)
					.scaled(1.26),
			],
			bubbles: ["nai_nai"],
		}),
		speech: [
			says(1, "nai_nai", "红豆绿豆倒一起了！算了，一锅煮。", "oldWoman"),
			says(2, "nai_nai", "锅里怎么站着两只小鸡？……好像饿了。", "oldWoman"),
			says(3, "nai_nai", "粥呢？……哦，在小鸡肚子里。", "oldWoman"),
		],
	};
});
