/*
 * Sets up a karaoke puzzle: a man sings to a woman, words are missing from his song, and the
 * player finds something in the room whose name sounds like the missing word. `SONG` is the thread
 * through it all, as it feeds both the text shown in the scene and the lines he sings. The things
 * that answer it stand under their names in `things` and again in `items`, where their hints
 * explain the pun. Some have to be brought about first: the chestnut must be cut and the tears
 * drawn out with three drinks.
 */
import { Level4032 } from "../../game/subLevelCode4/Level4032";
import { combined } from "../kit/combined";
import { cry, drink, fret, keeping, laugh, type Motion, posing } from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, cutTo, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { LAMPLIGHT, SCREEN, shining } from "../kit/shining";
import { board, sofa, table } from "../kit/things";
import { banknotes } from "../kit/things/banknote";
import { featherDuster } from "../kit/things/cleaners";
import { rag } from "../kit/things/rag";
import { turned } from "../kit/turned";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { lyrics, sungBy } from "../scene/lyrics";
import { person } from "../scene/people";
import { bubble } from "../scene/stage";
import { area, thing } from "../scene/thing";

/**
 * The room is dark, so the niche and the screen are passed through `shining`. On the screen the
 * seaside scene is cut to 706 by 132, which leaves a frame of 12 all round within 730 by 156. In
 * `couplet` the last stroke of a sign depends on `(row + i) % 2`: the first strip starts with the
 * bent stroke and the second with the straight one, so the two do not look like copies.
 */
export default level(Level4032, () => {
	/** A lit shelf: what stands there can be seen in the dark room. */
	const niche = shining(
		picture(
			"lit niche",
			240,
			150,
			() =>
				box(0, 0, 240, 150, "#5e4468", 16) +
				box(9, 9, 222, 141, "#74567a", 10) +
				// A row of bottles far back, so that it never stands empty.
				times(
					5,
					(i) => box(27 + i * 41, 78, 24, 72, "#6c4f72", 7) + box(34 + i * 41, 50, 10, 34, "#6c4f72", 4),
				),
		),
		{ ...LAMPLIGHT, reach: 260 },
	);
	/** The song runs over it. */
	const screen = shining(
		picture(
			{ name: "wide screen", tells: true },
			730,
			156,
			() =>
				box(0, 0, 730, 156, "#2b2440", 16) +
				// Two by the sea, as with every love song.
				cutTo(
					12,
					12,
					706,
					132,
					fading(
						[
							[0, "#7a5fb8"],
							[0.7, "#f0909a"],
							[1, "#ffcf94"],
						],
						(fill) => box(0, 0, 706, 92, fill),
					) +
						disc(470, 84, 40, "#ffe6a8") +
						box(0, 90, 706, 42, "#5a5aa8") +
						line("M420 102H520M436 114H504M452 126H488", "#ffd9a0", 5) +
						shape("M0 132Q150 92 330 132z", "#3a2c58") +
						line("M96 118Q90 70 116 34", "#3a2c58", 9) +
						line(
							"M116 34Q84 18 58 38M116 34Q92 42 80 64M116 34Q146 14 172 34M116 34Q140 42 148 66",
							"#3a2c58",
							8,
						) +
						disc(222, 66, 12, "#3a2c58") +
						disc(248, 70, 12, "#3a2c58") +
						shape("M208 118Q206 78 222 78T238 92Q240 82 250 82T264 118z", "#3a2c58") +
						line("M590 40q10 -10 20 0q10 -10 20 0M640 24q8 -8 16 0q8 -8 16 0", "#5a3f78", 4),
				),
		),
		SCREEN,
	);
	/** Two strips of red paper, as they hang beside a door: they rhyme. */
	const couplet = picture("pair of couplets", 110, 120, () =>
		[4, 62]
			.map(
				(x, i) =>
					box(x, 0, 44, 120, "#d8323c", 5) +
					box(x + 5, 5, 34, 110, "#f0565a", 3) +
					times(4, (row) =>
						line(
							`M${x + 13} ${20 + row * 26}h18M${x + 22} ${13 + row * 26}v17M${x + 14} ${30 + row * 26}${(row + i) % 2 ? "h16" : "l8 -5l8 5"}`,
							"#ffd45e",
							4,
						),
					),
			)
			.join(""),
	);
	/** So it has to be opened. */
	const opened = picture(
		"opened chestnut",
		140,
		110,
		() =>
			shape("M6 52Q8 18 44 16Q66 18 66 54Q62 92 36 94Q8 90 6 52z", "#7a3f22") +
			shape("M74 52Q78 18 106 16Q134 22 134 54Q130 90 104 94Q76 90 74 52z", "#7a3f22") +
			oval(38, 56, 25, 30, "#ffe08a") +
			oval(104, 56, 25, 30, "#ffe08a") +
			line("M30 44q8 10 2 24M98 44q8 10 2 24", "#e0b04e", 4),
	);
	/** What it is made of hangs on its side. */
	const juice = combined(icon("wine-glass", 100), [
		picture(
			"half a red onion",
			64,
			70,
			() =>
				line("M26 12L20 0M32 12V0M38 12L46 2", "#6fae4a", 5) +
				shape("M32 8Q38 18 52 26Q66 40 56 56Q46 70 32 70T8 56Q-2 40 12 26Q26 18 32 8z", "#8e2f74") +
				shape("M32 16Q38 24 48 31Q58 42 50 54Q42 64 32 64T14 54Q6 42 16 31Q26 24 32 16z", "#fff3fa") +
				line("M32 27Q42 36 42 45T32 55T22 45T32 27M32 38v8", "#b95a9f", 4),
		),
		14,
		-16,
	]);
	/** As it hangs beside doors in early summer: tied with a red string, and a paper says what it is. */
	const mugwort = picture(
		"bundle of mugwort",
		124,
		128,
		() =>
			[-30, 32, 2].map((angle) => at(60, 104, hang(icon("herb", 92), 4, -44), 1, angle - 24)).join("") +
			box(46, 84, 30, 11, "#e0323c", 5) +
			line("M72 90Q86 92 88 96", "#e0323c", 4) +
			box(70, 88, 40, 38, "#fff3d6", 4) +
			written("艾", 90, 107, 34, "#b5252f"),
	);
	/** Its head comes up to his mouth. */
	const mic = icon("microphone", 120);
	// The base of his three motions. `sing` spreads it and sets `head` to -2 afterwards, so that
	// value wins over the 10 here, while the hands stay where they are and the microphone does not
	// jump. The three motions also go through `onHisKnees`; one added without it would lack the
	// kneeling seat.
	const SERENADE = { handL: [66, 124], handR: [26, 66], lean: -10, head: 10 } as const;
	/** So one asks for a heart. */
	const onHisKnees = (sings: Motion) => keeping(sings, { seat: "kneels", crouch: 50 });
	// The brackets mark what is missing, in the order of singing. Seven lines hold eight gaps,
	// since the last has two, and that is why there are two rags, `bu` and `bu2`. The match is by
	// sound: 号 for 好, 栗子 for 例子, 掸子 for 胆子, 布 for 不. Whoever changes a word in brackets needs a
	// thing that sounds like it, and a new hint. `lyrics` and `sungBy` get this same array, so
	// text and voice cannot drift apart.
	const SONG = [
		"遇见你真[好]，天天都想笑",
		"你和我才[对]，换谁都不妙",
		"我[爱]你三个字，一唱就跑调",
		"追你追成[例子]，老师拿来教",
		"今天壮起[胆子]，话筒别想跑",
		"别流[眼泪]，妆都花掉了",
		"我们[不]见[不]散，下首接着闹",
	];

	return {
		row: {
			configId: 4032,
			levelName: "KTV表白",
			title: "歌词里少了字！\n找个听着像的东西，点一下",
			time: 0,
			tipType: "E",
		},
		...itemScene(Level4032, {
			place: livingRoom({ only: [], wall: "#5b4a8a", floor: "#3d3363", time: "night", ownLamp: true }),
			// The three niches and their boards use the same x values, -247, 0 and 247, so they
			// have to be moved together. Radio and trophy have no name and no entry in `items`:
			// they are there to fill the middle shelf. `lizi2` lies hidden on the exact spot of
			// `lizi`, ready to take its place once it is cut. `yanlei`, the money and the
			// neighbour start hidden as well. The table is listed before chestnut and money, so
			// that they lie on top of it.
			things: () => [
				thing("", icon("mirror-ball", 150)).at(0, 610),
				[-247, 0, 247].map((x) => thing("", niche).at(x, 272)),
				[-247, 0, 247].map((x) => thing("", board({ width: 250 })).at(x, 190)),
				thing("", icon("radio", 104)).at(-44, 250),
				thing("", icon("trophy", 84)).at(60, 244),
				thing("", sofa({ width: 480, height: 300, color: "#b8456e" })).at(86, -180),
				thing("hao", icon("trumpet", 110)).at(-300, 252),
				thing("dui", couplet).at(-186, 258).inSight(),
				thing("ai", mugwort).at(188, 258),
				thing("danzi", turned(featherDuster(), 20)).at(300, 256).scaled(0.9),
				person(
					"nv1",
					"woman-curly-hair",
					{ clothes: "frock", top: "pink", pose: "sits" },
					{
						idle: posing(
							{ handL: [74, 196], handR: [74, 196], lean: -5, head: -8 },
							{ face: "fearful", watches: "left" },
						),
						"4032_7_1": drink({ thing: icon("wine-glass") }),
						stings: posing(
							{ handL: [74, 196], handR: [74, 196], lean: -5, head: 8 },
							{ face: "sad", watches: "left" },
						),
						"4032_7_2": cry(),
						"4032_9": keeping(laugh(), { handR: [34, 62] }),
					},
				)
					.at(104, -364)
					.scaled(1),
				person(
					"nan1",
					"man-blonde-hair",
					{ clothes: "suit", top: "navy", holds: mic, holdsIn: "left" },
					{
						idle: onHisKnees(posing(SERENADE, { face: "laughing", carries: true })),
						sing: onHisKnees(posing({ ...SERENADE, head: -2 }, { looks: "right", talks: true })),
						hopes: onHisKnees(posing(SERENADE, { face: "loving" })),
					},
				)
					.at(-196, -356)
					.scaled(1.16),
				person("neighbour", "man-beard", { clothes: "tshirt", top: "teal" }, { idle: fret })
					.at(318, -306)
					.scaled(0.9)
					.hidden(),
				// Wherever on her face one touches them.
				area("yanlei", 80, -50, 210, 190)
					.holding(thing("", icon("droplet", 80)).at(64, 48))
					.hidden(),
				thing("", table({ width: 230, height: 150 })).at(262, -258),
				thing("money", banknotes()).at(325, -126).scaled(0.7).hidden(),
				thing("lizi", icon("chestnut", 120)).at(262, -150),
				thing("lizi2", opened).at(262, -150).hidden(),
				thing("bu", rag()).at(-50, -346),
				thing("bu2", rag("#f2a65a", "#ffd3a0")).mirrored().at(252, -346),
				// What is as wide as the room would count as its wall, and lie in the dark.
				thing("", screen).at(0, 440),
				area("screen", 0, 440, 600, 140),
				lyrics(SONG),
			],
			// Between the shelf and their heads.
			bubbles: [bubble("nan1", -150, 108)],
			tray: { columns: 4, cell: 104 },
			items: {
				hao: { by: "tap", hint: "点一下架子上的小号，“号”像“好”" },
				dui: { by: "tap", hint: "点一下架子上的红对联，要的就是“对”" },
				ai: { by: "tap", hint: "点一下架子上的艾草，它读“爱”" },
				dao: { look: "kitchen-knife", onto: "lizi" },
				lizi: { by: "tap", says: [["nan1", "壳这么硬，我怎么唱得出口？"]] },
				lizi2: { by: "tap", hint: "刀给栗子，再点一下切开的栗子" },
				danzi: { by: "tap", hint: "点一下架子上的鸡毛掸子，“掸子”像“胆子”" },
				jiubei1: { look: juice, onto: "nv1", takesPress: true },
				jiubei2: { look: juice, onto: "nv1", takesPress: true },
				jiubei3: { look: juice, onto: "nv1", takesPress: true },
				yanlei: { by: "tap", hint: "三杯饮料都给她，再点一下她的眼泪" },
				bu: { by: "tap", hint: "地上两块布，都点一下：“不”“不”" },
				bu2: { by: "tap" },
				nv1: { by: "tap" },
				screen: { by: "tap" },
			},
			voices: { nan1: "man", nv1: "woman", neighbour: "man" },
			lines: {
				...sungBy(Level4032, "nan1", SONG),
				21: ["nan1", "送你一首歌……词呢？！"],
				22: ["nv1", "呜呜……三杯全是洋葱汁？！"],
				28: ["nv1", "好冲！眼睛有点酸……"],
				29: ["nv1", "还有？眼泪在打转了……"],
				30: ["nv1", "先听歌，待会儿再喝。"],
				31: ["nv1", "我哪儿哭了？"],
				33: ["nv1", "唱歌归唱歌，把刀放下！"],
				34: ["nv1", "（第一次听人边唱边找词）"],
				35: ["nan1", "洋葱汁？！我还得留着嗓子！"],
				36: ["nan1", "电视里没有，词都藏在屋里！"],
				23: ["nv1", "跑调了……再唱一遍！"],
				25: ["nan1", "别急，这个词待会儿才唱到！"],
				27: ["nan1", "一个“不”，不够唱！"],
				24: ["neighbour", "隔壁凑了钱，求换一首！"],
			},
		}),
	};
});
