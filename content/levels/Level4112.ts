/*
 * Builds a detective level about a melted snowman: pictures and small builders come first, then
 * the tables of talk and voices, and the returned object joins them into a scene, a set of named
 * pictures, the spoken lines and the hints. The room by day, the room by night, the board and the
 * snowy ending are groups of one scene, with the first shown at the start and the other three
 * hidden. Taps, chosen questions and dropped clues go to Level4112 by method name with a key or an
 * index, so those strings bind the scene to the game code.
 */
import { Align, Button, call, Label, type Picture } from "../../engine";
import { CLUES_4112, Level4112 } from "../../game/subLevelCode4/Level4112";
import { cheer, drink, fly, posing, shiver } from "../kit/figures";
import { flat } from "../kit/flat";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { livingRoom, partOf, snowLand } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { blackboard, table } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { pill, roundButton, slot } from "../kit/ui";
import { level } from "../level";
import { slotAt } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { propStrip } from "../scene/propStrip";
import { caption, stage as scene } from "../scene/stage";
import { tell } from "../scene/steps";
import { type Said, spoken } from "../scene/story";
import { group, Thing, thing } from "../scene/thing";
import { accepts, draggable, taps } from "../scene/toolkit";
import { buttonWords } from "../scene/words";

/**
 * Pictures come before the builders and tables that use them, since these are constants and can't
 * be read before their own line has run. The builders are functions, so a call such as sideTable()
 * makes a fresh thing for the group it goes into.
 */
export default level(Level4112, () => {
	// The pipes are drawn first, so the ribs cover them and they show only in the gaps. Ribs are
	// 15 wide at steps of 18: the last runs from 83 to 98, and the red knob, from 95 to 109, is
	// drawn over its edge and still fits the width of 110.
	const radiator = picture(
		"radiator",
		110,
		110,
		() =>
			line("M26 24q-8 -9 0 -20M55 24q-8 -9 0 -20M84 24q-8 -9 0 -20", "#ff7a4a", 6) +
			line("M8 44H102M8 90H102", "#9fb0c2", 8) +
			times(
				5,
				(i) => box(11 + i * 18, 34, 15, 68, "#c3cfdc", 7) + box(13 + i * 18, 36, 9, 62, "#ffffff", 5),
			) +
			disc(102, 90, 7, "#e0463f"),
	);
	// A value is either the name of an icon or a finished picture. The returned pictures tell them
	// apart by typeof: a name becomes an icon of 110, a picture goes in as it is. The key turns
	// into the path, so "nose" is found as "img/nose".
	const LOOKS: Readonly<Record<string, IconName | Picture>> = {
		cold: "cold-face",
		rabbit: "rabbit",
		nose: "carrot",
		sun: "sun",
		boy: "boy-light",
		scarf: scarf("blue"),
		heating: radiator,
		cat: "black-cat",
		himself: "snowman",
		diet: "balance-scale",
	};
	// The same cup stands on the day table, three times in the row of cups, on the board's table
	// and under "img/water", so a change here shows in all of them. The handle comes before the
	// body, which hides its two ends. The snowman on the front is what the boy speaks of in TALK.
	const hot = picture(
		"cup of hot water",
		110,
		120,
		() =>
			line("M36 30q-9 -13 0 -26M58 30q-9 -13 0 -26M80 30q-9 -13 0 -26", "#b9cbd6", 6) +
			line("M92 62Q112 62 106 82Q102 94 88 92", "#d9573f", 10) +
			shape("M14 44H98L90 112H22z", "#f0765a") +
			oval(56, 46, 42, 10, "#9fdcf2") +
			oval(56, 82, 27, 26, "#fff3dc") +
			hang(icon("snowman", 44), 56, 81),
	);
	// Gives bare markup, so that puddle can join it to its other strings. The radii are half
	// sizes: 224 with 196 runs from 28 to 420. Without a fill only the outline shows, in dashes of
	// 22 with gaps of 10.
	const chalk = (x: number, y: number, rx: number, ry: number) =>
		`<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="none" stroke="#fffdf6" stroke-width="6" stroke-dasharray="22 10"/>`;
	/** It has rolled off his head, and lies on its side. */
	const fallenHat = picture(
		"hat on its side",
		120,
		90,
		() =>
			shape("M26 14L92 4Q108 10 108 42T94 78L26 72z", "#4a3f63") +
			shape("M26 14L46 11Q54 42 46 74L26 72z", "#2c7fb4") +
			oval(24, 43, 21, 43, "#5d5079") +
			oval(22, 43, 14, 31, "#2b2440"),
	);
	// Order is depth here: chalk, water, then what floats in it. The darker water goes first and
	// the lighter shape lies a little inside it, which leaves a rim. He lies with his head to the
	// right, so the eyes share x 524 and differ in y, while the buttons run along x, each 4 lower
	// than the one before: 128, 132, 136. The faint shadows must stay before scarf, carrot and
	// hat, or they would darken them.
	const puddle = drawing(
		"what is left",
		690,
		270,
		() =>
			// The chalk shows how he lay: hat, nose and scarf are where they belong.
			chalk(224, 134, 196, 112) +
			chalk(478, 126, 100, 76) +
			// Two heaps have run into each other, and on all sides into the cracks of the floor.
			shape(
				"M36 140Q30 96 84 76Q92 44 130 56Q190 24 260 42Q330 46 366 92Q384 104 398 92Q420 50 486 54Q520 40 540 64Q590 78 584 124Q600 150 560 166Q520 202 450 186Q410 184 394 164Q380 160 366 176Q340 214 268 214Q240 240 206 222Q130 232 88 196Q40 186 36 140z",
				"#6fb3d3",
			) +
			shape(
				"M46 136Q42 104 94 84Q104 56 134 66Q192 34 258 52Q322 56 356 100Q384 118 408 98Q428 62 486 64Q516 52 532 72Q576 86 572 124Q586 146 552 158Q514 190 452 176Q416 174 398 152Q378 148 356 170Q332 202 262 202Q238 226 208 210Q134 220 96 186Q50 176 46 136z",
				"#b5e2f5",
			) +
			line("M84 122Q96 92 140 82M440 76Q470 64 500 70M250 186Q300 184 326 160", "#f4fcff", 7) +
			// His arms, his buttons and his eyes.
			line(
				"M214 70L196 14M203 36L180 24M200 28L214 8M226 206L214 250M219 232L196 246M217 240L234 256",
				"#7a4f32",
				9,
			) +
			[130, 196, 262]
				.map((x, i) => oval(x, 128 + i * 4, 15, 9, "#3a3340") + oval(x - 4, 125 + i * 4, 5, 3, "#7d7488"))
				.join("") +
			oval(524, 92, 11, 7, "#3a3340") +
			oval(524, 152, 11, 7, "#3a3340") +
			faint(
				0.28,
				oval(352, 138, 86, 18, "#245a78") +
					oval(484, 132, 56, 14, "#245a78") +
					oval(620, 146, 58, 16, "#2c1710"),
			) +
			hang(flat(scarf("blue"), 74), 350, 118, 1.7) +
			hang(flat(icon("carrot", 128), -30), 486, 116) +
			at(584, 128, markup(fallenHat), 1, 8),
	);
	// The tail starts at 236, well above the lower edge of the snowman, so no gap opens between
	// them. Both are see-through in different degrees; the halo is left solid and comes last, in
	// front of him. All three are centred near 125, half the width.
	const ghost = picture(
		"snowman in heaven",
		250,
		510,
		() =>
			faint(
				0.55,
				shape("M52 236Q60 330 122 372Q160 410 96 506Q208 440 186 364Q172 320 200 236z", "#dff2fb"),
			) +
			faint(0.72, hang(icon("snowman", 240), 125, 165)) +
			`<ellipse cx="125" cy="24" rx="62" ry="16" fill="none" stroke="#ffd45e" stroke-width="11"/>`,
	);
	// The wrapper has the number, the figure inside keeps its own name, and hiding is done on the
	// wrapper. So a witness can be switched by number while speech still finds "rabbit", "boy" or
	// "snow". The numbers follow the order of the witnesses in TALK.
	const witness = (n: number, one: Thing) => group(`round${n}`, one);
	/** A place of the board: what it asks for, and what lies there. */
	const place = (n: number, asks: string) => {
		// Places count from 1 with the second in the middle: 1, 2 and 3 give x of -215, 0 and 215.
		// At a width of 170 that leaves 45 between neighbours. The question is held by the slot,
		// so it moves along with it.
		const made = thing(`xuanxiang${n}`, slot(170, 170))
			.at((n - 2) * 215, 230)
			.holding(
				slotAt(0, 0, 120),
				new Thing("").size(170, 50).at(0, 118).tinted(0xffffff).with(Label, { text: asks, size: 38 }),
			);
		// Each place takes each clue, and the cup of water besides, so a wrong answer can be laid
		// down too; judging it is left to TriggerCall. With onlyOnce off, a place can be used
		// again after a first try.
		for (const key of [...Object.keys(CLUES_4112), "water"])
			accepts(made, key, [tell(Level4112, "TriggerCall")], { onlyOnce: false });
		// What accepts returns is not used above; the rules were put on this same thing.
		return made;
	};
	// The index runs from the top down: 0, 1 and 2 stand at 92, 0 and -92, which leaves 10 between
	// pills 82 high. The handler gets that index as a string, so it learns the position of the
	// button and not which question stood on it. The group is hidden as a whole.
	const options = () =>
		group(
			"options",
			[0, 1, 2].map((i) =>
				thing(`btn${i}`, pill(680, 82, "reply"))
					.at(0, (1 - i) * 92)
					.with(Button, { handlers: [call("", Level4112, "onClickOpt", `${i}`)] })
					.holding(buttonWords("", 38, [640, 60], "reply").at(0, 5)),
			),
		)
			.at(0, -392)
			.hidden();
	// The key serves twice, as the name of the thing and as what clickCall receives. The cup and
	// the button for the truth report to the same method, so a new key must differ from "cup" and
	// "sub" as well.
	const sign = (key: string, what: IconName, x: number) =>
		taps(
			thing(key, roundButton(100, "none", "amber"))
				.at(x, 488)
				.holding(thing("", icon(what, 64)))
				.hidden(),
			Level4112,
			"clickCall",
			key,
		);
	// Day and night share the seed and all other options, so it is the same room and only the
	// light differs. The night one is laid inside its group, over the day room that is the place
	// of the scene.
	const lounge = (time: "day" | "night") => livingRoom({ seed: 2, only: ["window"], time, plain: true });
	/** Where he made himself something to drink. */
	const sideTable = () => thing("", table({ width: 190, height: 150 })).at(272, -120);
	/** What he asks, and what he hears. */
	const TALK: readonly (readonly [asked: string, name: string, answer: string])[] = [
		["你吃了他的鼻子？", "rabbit", "就舔了一口！他还说痒。"],
		["他昨晚说了什么？", "rabbit", "一直喊冷，还想借我的被子。"],
		["你会烧水吗？", "rabbit", "不会。倒是他，问我怎么烧。"],
		["你们吵过架吗？", "rabbit", "吵过。他嫌我的毛衣太暖和。"],
		["兔子怎么会说话？", "rabbit", "雪人也会啊。你怎么不问他？"],
		["你为什么堆他？", "boy", "作业写完了呀。……差一点写完。"],
		["他的围巾呢？", "boy", "围着呢！围了还喊冷，想再要三条。"],
		["你开暖气了？", "boy", "没有！妈妈说，家里有雪人不能开。"],
		["那杯子是谁的？", "boy", "他的！他还在上面画了自己。"],
		["你恨他吗？", "boy", "他是我第二好的朋友！第一是我妈。"],
		["你有仇人吗？", "snow", "有。春天。"],
		["你在烧什么？", "snow", "热水呀。天这么冷，您不喝点？"],
		["有人逼你喝吗？", "snow", "没有，我自己倒的。三大杯！"],
		["你想减肥吗？", "snow", "我这是雪，不是肉！"],
		["你知道自己会化吗？", "snow", "化？什么叫化？……我有点晕。"],
	];
	// The keys must be names of figures in the scene: they are also the list of who gets a bubble,
	// and the speakers in the lines below. Ghost, snow and again are one snowman at three moments,
	// hence one voice. A new speaker needs an entry here.
	const VOICES = {
		tan: "man",
		ghost: "baby",
		snow: "baby",
		again: "baby",
		rabbit: "girl",
		boy: "boy",
	} as const;

	// TALK fills two runs of line numbers: row i is asked as 11 + i and answered as 61 + i, so row
	// 5, the boy's first, has 16 and 66. Its fifteen rows end at 25 and 75. A sixteenth would take
	// 26 and, coming later in the Map, replace the line already there. The detective stands
	// outside the groups, so he stays when the rooms change.
	return {
		row: {
			configId: 4112,
			levelName: "雪人疑案",
			title: "雪人化了！回到昨天晚上\n每人问三句，找出真相",
			time: 300,
			tipType: "E",
		},
		card: { at: [35, -372], width: 690 },
		...scene({
			place: lounge("day"),
			things: [
				group(
					"bj1",
					thing("body", puddle).at(-2, -380),
					// He isn't gone for good.
					moving("ghost", ghost, { idle: fly({ length: 3 }) }).at(140, -350),
					sideTable(),
					taps(thing("cup", hot).at(272, 8), Level4112, "clickCall", "cup", { anyhow: true }),
				),
				group(
					"bj2",
					thing("", partOf(lounge("night"), 0, 0, 900, 1700)),
					sideTable(),
					thing("", icon("teapot", 120)).at(290, 6),
					group(
						"witness",
						witness(1, animal("rabbit", "rabbit", { size: 250 }).at(248, -190)),
						witness(
							2,
							person("boy", "boy", { build: "small", clothes: "tunic", top: "orange" }).at(222, -190),
						).hidden(),
						witness(3, animal("snow", "snowman", { size: 300 }, { idle: shiver() }).at(212, -190)).hidden(),
					),
					group(
						"cups",
						[-50, 50, 150].map((x) => thing("", hot).at(x, -275)),
					).hidden(),
				).hidden(),
				group(
					"tan_chuangEnd",
					thing("", snowLand({ only: ["trees", "hut"] })),
					animal(
						"again",
						"snowman",
						{ size: 330, hand: [0.38, 0.08] },
						{ idle: drink({ thing: icon("cup-with-straw", 110) }) },
					).at(95, -250),
					animal("rabbit2", "rabbit", { size: 180 }, { idle: cheer() }).at(262, -285),
				).hidden(),
				person(
					"tan",
					"man-detective",
					{
						clothes: "suit",
						top: "brown",
						bottom: "brown",
						holds: icon("magnifying-glass-tilted-left", 110),
					},
					{
						idle: posing(
							{ handR: [150, 74], handL: [72, 42], lean: -13, head: -11, legR: 6 },
							{ watches: "down right", mouth: "round" },
						),
					},
				)
					.at(-205, -210)
					.scaled(1.3),
				group(
					"bj3",
					thing("", blackboard({ width: 700, height: 440 })).at(0, 260),
					place(1, "谁干的？"),
					place(2, "为什么？"),
					place(3, "用什么？"),
					thing("", table({ width: 190, height: 120 })).at(240, -320),
					draggable(thing("water", hot).at(240, -208), "water"),
					taps(
						thing("subBtn", pill(250, 96))
							.at(190, 82)
							.holding(buttonWords("真相是……", 40, [220, 60]).at(0, 5))
							.hidden(),
						Level4112,
						"clickCall",
						"sub",
					),
				).hidden(),
				sign("now", "house", -310),
				sign("then", "hourglass-done", -195),
				new Thing("msg")
					.size(120, 50)
					.at(290, -222)
					.tinted(0xffffff)
					.with(Label, { text: "1/3", size: 40 })
					.hidden(),
				options(),
				caption().at(0, 440).above(3).with(Align, { top: 156 }),
			],
			bubbles: Object.keys(VOICES),
			beside: propStrip(1),
		}),
		pictures: {
			...Object.fromEntries(
				Object.entries(LOOKS).map(([key, what]) => [
					`img/${key}`,
					typeof what === "string" ? icon(what, 110) : what,
				]),
			),
			"img/water": hot,
		},
		speech: spoken(
			VOICES,
			new Map<number, Said>([
				[1, ["tan", "雪人觉得冷，自己喝了三杯热水。"]],
				[2, ["again", "又下雪啦！我又来了。这次，喝冰的！"]],
				[10, ["ghost", "怎么化的？我自己也不记得了！"]],
				[26, ["tan", "光看他看不出什么。屋里还留下了什么？"]],
				[27, ["tan", "屋里都看过了。回昨晚，接着问！"]],
				[31, ["tan", "杯子上只有死者的指纹……那是谁干的？"]],
				[32, ["tan", "他昨晚一直喊什么？我怎么给忘了！"]],
				[33, ["tan", "桌上那杯还冒着热气……我怎么没看见！"]],
				[4, effect("keyboard", "4112_types")],
				[5, effect("gong", "4112_truth")],
				[6, ["tan", "三个空格，三条线索！"]],
				[7, effect("tick", "4112_clue")],
				[8, ["tan", "雪人家里，怎么会有杯子？"]],
				[9, ["tan", "别光看卡片！屋里的东西也是线索。"]],
				[80, ["rabbit", "我是邻居兔子。他的鼻子，我只看了一眼！"]],
				[81, ["boy", "他是我堆的！我昨晚来看过他。"]],
				[82, ["snow", "您好……阿嚏！我挺好的，找我有事？"]],
				...TALK.flatMap(([asked, name, answer], i): [number, Said][] => [
					[11 + i, ["tan", asked]],
					[61 + i, [name, answer]],
				]),
			]),
		),
		hints: [
			"点一下桌上的杯子",
			"每人问三句，点哪句都行",
			"三格依次放“雪人自己”“太冷了”和桌上的热水杯，再按“真相是……”",
		],
	};
});
