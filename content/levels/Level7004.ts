/*
 * Defines a matching level that pairs songs of childhood with the moments they belong to, set in a
 * classroom. Two boys with animal heads sit behind a shared desk, one of them singing, and the
 * closing scene is about homework that has been chewed. The chewed sheet and the cap are made once
 * and used in both scenes, so a change to either shows in both. The desk is drawn as a flat front
 * with shelves, books and a lit top, and lineMatch receives the whole arrangement.
 */
import { Level7004 } from "../../game/subLevelCode7/lineLevels";
import { lowHat, point, posing, rage, talk } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { classroom } from "../kit/places";
import { at, box, line, markup, picture, shape } from "../kit/shapes";
import { toned } from "../kit/toned";
import { level } from "../level";
import { lineMatch } from "../scene/lineMatch";
import { person } from "../scene/people";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * The books rest on the shelf because the numbers add up: the lowest on the left starts at 178 and
 * is 26 high, which ends at 204, where the ledge begins, and the next one at 152 ends at 178. A
 * book that changes height moves all those above it. The openings at x 196 and 566 have to agree
 * with the ledges. Each row mixes numbers with a color, so TypeScript sees either type in every
 * place; the plus signs and the template string turn them back.
 */
export default level(Level7004, () => {
	/** Whose teeth were these? */
	const chewed = picture(
		{ name: "chewed homework", flat: true },
		190,
		110,
		() =>
			shape("M30 18L132 6L138 28Q122 30 126 44Q108 44 112 60Q96 62 104 80L18 92z", "#fffdf4") +
			line("M44 34L112 26M42 50L102 43M38 66L92 60", "#9db8dc", 4) +
			shape("M146 62L172 56L166 78L150 82zM128 92L144 90L140 102z", "#fffdf4"),
	);

	/** They share it, and what they should be reading. */
	const desk = picture("school desk for two", 1100, 560, () =>
		[
			box(60, 50, 980, 510, "#a96f42"),
			box(60, 50, 980, 34, "#7d4d2b"),
			// Below its top is room for books.
			[196, 566].map((x) => box(x, 92, 340, 118, "#6b4026", 10) + box(x, 92, 340, 16, "#4f2d1a", 8)).join(""),
			[
				[214, 178, 150, 26, "#4f8fc9"],
				[222, 152, 130, 26, "#e8b74a"],
				[216, 128, 140, 24, "#d8604e"],
				[604, 180, 170, 24, "#5fa777"],
				[612, 154, 146, 26, "#f1e3c6"],
			]
				.map(
					([x, y, w, h, color]) =>
						box(+x, +y, +w, +h, `${color}`, 4) + box(+x + 12, +y + 5, 8, +h - 10, "#fff6e0"),
				)
				.join(""),
			box(196, 204, 340, 12, "#c98a52", 4),
			box(566, 204, 340, 12, "#c98a52", 4),
			lit("#dba066", (fill) => shape("M40 0H1060L1100 36H0z", fill)),
			box(0, 34, 1100, 22, "#c98a52", 7),
			line("M0 37H1100", "#f6cd98", 5),
		].join(""),
	);

	/** Pulled down to the ears. */
	const cap = lowHat(
		62,
		picture("cap", 210, 210, () => at(14, 32, markup(icon("billed-cap", 180)))),
	);

	// Each onlooker passes through higher with 125, so the positions written here are those before
	// the lift, and a new one in the list is lifted with the rest. The closing scene's figures are
	// not. The desk follows the boys and hides them from below, and sheet and books follow the
	// desk to lie on it. Songs and answers run in step, bell with school first and cut with
	// scissors seventh, so both lists have to be reordered alike. The name "dog" in lastWord
	// belongs to the boy with the cap.
	return {
		row: {
			configId: 7004,
			levelName: "我曾的歌",
			title: "小时候的歌，\n都是什么时候唱的？",
			time: 0,
			tipType: "D",
		},
		...lineMatch(7004, classroom({ only: ["board"] }), {
			plate: "page",
			onlookers: [
				// Whoever sits beside him in class has heard them all.
				person(
					"",
					"boy",
					{ animal: "cat-face", build: "small", clothes: "tshirt", top: "sky", bottom: "brown" },
					{
						idle: posing(
							{ handL: [78, 206], handR: [112, 128], lean: -5, head: 12 },
							{ face: "happy", watches: "right" },
						),
					},
				)
					.at(-172, -700)
					.scaled(1.8),
				// With all his heart, and beside every note.
				person(
					"watcher",
					"boy",
					{ animal: "dog-face", build: "small", clothes: "tshirt", top: "yellow", hat: cap },
					{
						idle: posing(
							{ handR: [100, 200], handL: [96, 116], lean: -6, head: -16 },
							{ face: "wailing", thing: icon("microphone", 120), side: "left" },
						),
						// Not higher: the list ends above his cap.
						marvels: posing(
							{ handR: [116, 236], handL: [96, 116], lean: -3, head: -12 },
							{ face: "laughing", thing: icon("microphone", 120), side: "left" },
						),
					},
				)
					.at(165, -700)
					.scaled(1.95),
				thing("", toned(icon("musical-notes", 110), "#e0434d", 0.75))
					.at(-10, -112)
					.turned(18),
				thing("", desk).anchor(0.5, 1).at(0, -478),
				thing("", chewed).at(-90, -488),
				thing("", icon("books", 130)).at(-300, -432),
			].map((one) => higher(one, 125)),
			who: [
				person("", "woman", { clothes: "shirt", top: "teal" }, { idle: rage }).at(-232, -205).scaled(1.36),
				person(
					"",
					"boy",
					{ build: "small", clothes: "tshirt", top: "yellow" },
					{ idle: point({ side: "right" }) },
				)
					.at(-40, -360)
					.scaled(1.5),
				thing("", chewed).at(60, -480).scaled(1, 0.7),
				person(
					"dog",
					"boy",
					{ animal: "dog-face", build: "small", clothes: "tshirt", top: "yellow", hat: cap },
					{ idle: talk({ face: "shocked" }) },
				)
					.at(226, -430)
					.scaled(1.35),
			],
			lastWord: ["dog", "作业没带，\n怎么又赖我？", "animal"],
			songs: [
				["school", "box", "bell"],
				["happy", "flute", "whistle"],
				["fate", "strings", "glass"],
				["donkey", "pluck", "coin"],
				["tigers", "box", "snore", 0.7],
				["cancan", "marimba", "fire"],
				["bullfighter", "pluck", "cut"],
				["creeping", "marimba", "door"],
				["star", "flute", "wind"],
				["funeral", "reed", "cry"],
			],
			right: [
				"school",
				"tooth",
				"soccer-ball",
				"convenience-store",
				"sleepy-face",
				"cooking",
				"scissors",
				"television",
				"deciduous-tree",
				"hospital",
			],
		}),
	};
});
