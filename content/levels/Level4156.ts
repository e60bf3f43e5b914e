import { Level4156 } from "../../game/subLevelCode4/Level4156";
import { breathe, cheer, cry, eat, keeping, type Look, type Motion, posing, wider } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { restaurant } from "../kit/places";
import { disc, light, line, oval, picture, shape, times } from "../kit/shapes";
import { table } from "../kit/things";
import { countPill, ui } from "../kit/ui";
import { level } from "../level";
import { doorStage } from "../scene/doorScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4156, () => {
	/** What falls: sport on the one hand, food on the other, never two beside each other. */
	const FALLING: readonly IconName[] = [
		"boxing-glove",
		"hamburger",
		"running-shoe",
		"pizza",
		"basketball",
		"doughnut",
		"skateboard",
		"birthday-cake",
	];
	/** The things fall clear of her as long as she stands in the middle. */
	const FALLS = { left: -285, right: 235 };
	const SPORT = ["boxing-glove", "running-shoe", "basketball", "skateboard"];

	/** A tower of plates that she has emptied. */
	const emptied = (plates: number) =>
		picture(`${plates} plates`, 110, 16 + plates * 16, () =>
			times(
				plates,
				(i) =>
					oval(55 + (i % 3) * 3 - 3, 8 + (plates - i) * 16, 50, 13, "#b9c3d2") +
					oval(55 + (i % 3) * 3 - 3, 4 + (plates - i) * 16, 50, 12, "#f7f9fc"),
			),
		);

	/** All that she has tasted, under the apron, and a second chin. */
	const belly = picture(
		"belly",
		250,
		330,
		() =>
			// The white jacket from the shoulders down.
			shape(
				"M84 66Q40 74 34 112Q-2 152 2 212Q8 306 125 308T248 212Q252 152 216 112Q210 74 166 66z",
				"#f3eee9",
			) +
			oval(125, 66, 44, 15, "#f4bd98") +
			line("M90 66Q125 88 160 66", "#d99a78", 5) +
			// The apron lies over it, and hardly meets behind.
			line("M84 70L78 128M166 70L172 128", "#b8283a", 9) +
			shape(
				"M72 118Q125 104 178 118Q184 146 224 164Q238 280 125 304Q12 280 26 164Q66 146 72 118z",
				"#e0404e",
			) +
			shape("M226 180Q234 282 125 304Q60 294 36 252Q130 300 226 180z", "#c42f40") +
			oval(96, 166, 34, 20, "#ee6b72") +
			shape("M82 214Q125 204 168 214V250Q125 276 82 250z", "#c93244") +
			line("M82 214Q125 204 168 214", "#ffd7c2", 5),
	);
	/** What she cooks with hangs over her head. */
	const pans = picture(
		"rail with pans",
		430,
		190,
		() =>
			line("M8 14H422", "#8a5a38", 12) +
			line("M8 11H422", "#c08a5a", 4) +
			[
				[62, 46, "#b8683a"],
				[176, 38, "#5d6470"],
				[276, 30, "#b8683a"],
			]
				.map(([x, r, color]) => {
					const y = 128 - Number(r) * 0.2;
					return (
						line(`M${x} 18V${y - Number(r) + 4}`, "#4a3a34", 9) +
						disc(Number(x), y, Number(r), String(color)) +
						disc(Number(x) - 3, y - 3, Number(r) - 8, light(String(color), 0.3))
					);
				})
				.join("") +
			line("M344 18V120M396 18V104", "#9aa6b4", 7) +
			shape("M322 116H366Q364 146 344 146T322 116z", "#b9c3ce") +
			shape("M378 100H414L410 152H382z", "#b9c3ce") +
			line("M390 108V144M402 108V144", "#8e9bab", 5),
	);
	const FULL: Look = { wears: belly, clothes: "shirt", trim: "white" };

	/** Somebody who is so much larger all over, and keeps her arms to herself: what falls beside her is none of her business. */
	const grown = (size: number, motion: Motion): Motion => ({ ...keeping(motion, { size }), idles: false });

	return {
		row: {
			configId: 4156,
			levelName: "燃烧卡路里",
			title: "厨师长试菜，试到五百斤！\n接运动，躲美食，算好再走",
			time: 300,
			tipType: "E",
			lists: ["变身改造"],
		},
		...doorStage(Level4156, {
			place: restaurant({ only: ["window", "picture"] }),
			hero: person(
				"people",
				"woman-cook",
				{ clothes: "apron", top: "white", trim: "red", build: "fat", holds: icon("spoon", 120) },
				{
					idle: grown(
						1.06,
						posing(
							{ handL: [66, 70], handR: [46, 150], lean: 4, head: 3, crouch: 30 },
							{ face: "worried", watches: "right", look: FULL },
						),
					),
					huge: grown(1.08, breathe({ face: "dazed", look: FULL })),
					idle2: grown(0.82, wider(0.1, breathe())),
					idle3: grown(0.7, wider(-0.15, cheer())),
					eats: grown(0.7, wider(-0.15, eat({ thing: icon("hamburger", 120) }))),
					idle4: grown(1.09, cry({ look: FULL })),
				},
			).scaled(1.3),
			indoors: true,
			way: "#e8a08a",
			seconds: 5,
			// On the paper in the middle of the window.
			things: [
				motto("光盘行动", "blue", 196),
				thing("", pans).at(-180, 652).scaled(0.92),
				words("福", 96, [110, 110], 0xd8403a).at(-150, 255),
				// What she has only tasted.
				thing("", table({ width: 250, height: 130, cloth: "#f4f7fa" })).at(-270, -70),
				thing("", emptied(9)).at(-330, 60),
				thing("", emptied(6)).at(-225, 36),
				thing("", table({ width: 250, height: 130, cloth: "#f4f7fa" })).at(280, -70),
				thing("", emptied(12)).at(250, 84),
				thing("", icon("pot-of-food", 130)).at(345, 42),
				// Behind the arrows that the player taps.
				group(
					"Item",
					FALLING.map((name, i) =>
						thing(SPORT.includes(name) ? "quantao" : "shiwu", icon(name, 120)).at(
							i % 2 ? FALLS.right : FALLS.left,
							i * 190,
						),
					),
				).at(0, 900),
			],
			leaves: "texts",
			before: [
				words(`+5`, 84, [160, 100], 0xe5484d, "heavier").hidden(),
				words(`−5`, 84, [160, 100], 0x2f9e58, "lighter").hidden(),
				thing("", countPill(240, 76)).at(235, 480),
				words("500 斤", 40, [220, 60], ui.text, "text").at(235, 482),
				words("瘦到130斤以下！", 36, [290, 56], 0xffffff).at(235, 418),
				words("还剩8道门", 36, [290, 56], 0xffffff, "doors").at(235, 372),
			],
			bubbles: { people: "follows" },
			speaker: "people",
			voices: { people: "woman" },
			lines: [
				["people", "我只是尝尝咸淡……尝到五百斤了！"],
				["people", "门太窄，我决定住在厨房里。"],
				["people", "瘦到底了！连秤都不肯再往下走！"],
				["people", "庆祝一下，开饭！……就一口。"],
			],
		}),
		hints: [
			"走“-60”那边，别翻倍",
			"走“+50”那边，好过翻倍",
			"走“-100”那边，减得多",
			"走“-80”那边，躲开乘法",
			"走“-40”那边，少吃点",
			"走“-30”那边，别嘴馋",
			"走“-50”那边，快跑",
			"走“÷2”那边，只剩一半",
		],
		card: { at: [0, 20], width: 900, after: 13.4 },
	};
});
