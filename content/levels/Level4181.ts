/*
 * Sets up a police-station scene in which tray items are handed to a row of ten look-alike girls
 * while a detective and a dog stand by. The callback first prepares poses and drawings, then
 * returns the level's row together with what `itemScene` makes of the stage, the items and the
 * spoken lines. Things, items, voices and lines find each other by plain string names, so a name
 * has to be changed in every place at once. Eight item names, such as "hat" and "brush", are also
 * the names of hidden parts on the board, which shows a pencil outline at first.
 */
import { Level4181 } from "../../game/subLevelCode4/Level4181";
import {
	BEHIND,
	cheer,
	doll,
	eat,
	halfOf,
	hop,
	type Look,
	type Motions,
	posing,
	pulledDown,
	type Stance,
	walk,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { policeStation } from "../kit/places";
import { box, disc, hang, line, oval, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { tie } from "../kit/things";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { higher } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

export default level(Level4181, () => {
	// The names run from "nv2" (i = 0) to "nv11" (i = 9). The same list names the girls on the
	// stage and serves as the scene's `onto`, so both stay in step. Plain "nv" is not in it: that
	// name belongs to the small area, the speaker and a voice.
	const SISTERS = Array.from({ length: 10 }, (_, i) => `nv${i + 2}`);
	/** Ten sisters, as like as ten peas. */
	const SISTER: Look = { build: "small", clothes: "frock", top: "sky", bottom: "blue", hair: "black" };
	// Nine faces against seven poses, so the two lists drift apart as i grows. Index 0 takes
	// `stares` instead, and i = 1 to 9 picks each face once, with i = 9 wrapping round to "plain".
	const FACES = [
		"plain",
		"shy",
		"startled",
		"pondering",
		"happy",
		"scared",
		"winking",
		"sly",
		"content",
	] as const;
	/** How each of them waits: with her hands behind her, at her cheek, on her hips. */
	const POSES: readonly Stance[] = [
		{ handL: [14, 60], handR: [14, 60] },
		{ handL: [70, 42], handR: [30, 160], lean: 4 },
		{ handL: [60, 190], handR: [70, 42] },
		{ handL: [8, 150], handR: [8, 150] },
		{ handL: BEHIND, handR: BEHIND, lean: -4 },
		{ handL: [20, 90], handR: [110, 200] },
		{ handL: [26, 168], handR: [8, 70], lean: 5 },
	];
	// The remainders keep both indexes inside their lists, and `head` is written after the spread
	// pose, so the tilt is 5 for odd i and -5 for even i. For i = 8 this gives the pose at 8 % 7 =
	// 1 (lean 4), a head of -5 and the face "content"; i = 1 has the same pose, but looks "shy"
	// and tilts the other way.
	const waiting = (i: number) =>
		posing(
			{ ...POSES[i % POSES.length], head: i % 2 ? 5 : -5 },
			{ face: FACES[i % FACES.length], watches: "up right" },
		);
	/** She needn't look any further. */
	const stares = posing(
		{ handL: [74, 30], handR: [74, 30], lean: 5, head: 4 },
		{ face: "shocked", watches: "up right" },
	);
	/** They come in from the left: three are at the easel already, and the others wait outside. */
	const NEAR = [
		[-42, -386, 1.2],
		[-226, -330, 0.96],
		[-330, -144, 0.72],
	] as const;
	// Beyond the three near places `NEAR[i]` is undefined, and `??` falls through to the queue. It
	// starts at x = -490 for i = 3 and goes 30 further left per girl, to x = -670 for i = 9, at
	// one height and one scale.
	const place = (i: number) => NEAR[i] ?? ([-400 - i * 30, -300, 0.86] as const);
	/** Everybody sees it but himself. */
	const cream = picture(
		"cream on the nose",
		250,
		270,
		() =>
			disc(125, 176, 15, "#ff9fc8") +
			disc(120, 170, 5, "#ffe3f0") +
			oval(172, 214, 15, 10, "#ff9fc8") +
			disc(184, 204, 6, "#ff9fc8"),
	);
	// Both the portrait "he" on the board and the person "tan" are drawn from this look, so a
	// change here keeps the likeness. The tie's colour is written out again for the board's
	// "necktie" and for the tray item; change the three together.
	const DETECTIVE: Look = {
		clothes: "suit",
		top: "brown",
		bottom: "brown",
		wears: tie("#3f5fb0"),
		hat: pulledDown(cream, 92),
	};
	/** She holds it up on her free side: behind her stand the others. */
	const holdsUp: typeof cheer = (options) => cheer({ ...options, side: "left" });
	/** Parts of the drawing, on a head without a face. */
	const seen = (key: string, what: IconName, size: number, x: number, y: number) =>
		thing(key, icon(what, size)).at(x, y).hidden();
	// The board part made from this is called "brush", like the tray item that looks like a broom.
	// The two share the name, not the drawing.
	const brows = picture("brows", 120, 40, () => line("M8 30Q26 4 50 20M70 20Q94 4 112 30", "#4a3226", 15));
	/** As full as they can be, and what fell off. */
	const cheeks = picture(
		"full cheeks",
		230,
		110,
		() =>
			[58, 172].map((x) => disc(x, 50, 34, "#ffcfae") + disc(x, 54, 17, "#ff9d86")).join("") +
			[
				[84, 78],
				[104, 92],
				[130, 84],
				[150, 96],
				[70, 98],
			]
				.map(([x, y]) => disc(x, y, 5, "#b9793f"))
				.join(""),
	);
	// This stands at (312, -342), the same point the "photo" item has as its `at`. The folder and
	// the "key" item share (190, -350) in the same way, so move each pair together.
	const safe = picture(
		"safe",
		130,
		130,
		() =>
			box(0, 0, 130, 130, "#7d8798", 12) +
			box(12, 12, 106, 106, "#a9b3c2", 8) +
			disc(65, 65, 30, "#5d6675") +
			hang(icon("locked", 46), 65, 62),
	);

	// The paper's centre is at (165, 154) in a drawing whose middle is (165, 292), so it lies 138
	// higher, or 172.5 at the scale of 1.25. Added to the easel's y of 124 that makes 296.5, close
	// to the 300 where the board group sits. Moving or scaling the easel therefore means moving
	// the board too.
	const easel = picture(
		"easel",
		330,
		584,
		() =>
			line("M35 580L80 20M295 580L250 20", "#8a5a35", 14) +
			box(20, 16, 290, 276, "#c98752", 8) +
			box(34, 30, 262, 248, "#fffaf0", 4),
	);

	// Items without an `onto` of their own rely on the scene's list of sisters; the sock names the
	// dog and the key names the safe. A `says` given as pairs names who speaks, while a plain
	// string names nobody. The numbers in `lines` are keys, not positions, so gaps and the order
	// of writing do no harm; 19 and 20 hold sounds instead of words.
	return {
		row: {
			configId: 4181,
			levelName: "目击证人",
			title: "谁偷吃了蛋糕？\n十个妹妹，每人只记得一样",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4181, {
			place: policeStation({ only: [], plain: true }),
			// `walks` is added after the spread, so it replaces a motion of that name from `acts`.
			// Easel and board are separate things and get the same 80 from `higher`; giving them
			// different values would treat the paper and the drawing on it differently.
			things: (acts) => {
				const motions: Motions = { ...acts(""), walks: walk() };
				return [
					motto("坦白从宽", "blue"),
					higher(thing("easel", easel).at(-180, 124).scaled(1.25), 80),
					higher(
						group(
							"board",
							thing(
								"nobody",
								picture(
									"nobody",
									170,
									190,
									() =>
										// So far there is only a pencil's outline.
										line(
											"M85 18Q150 18 150 92T85 164T20 92T85 18M60 160V186M110 160V186M8 186H162",
											"#b9a793",
											5,
										) +
										line("M30 50Q8 96 34 150M140 50Q162 96 138 150", "#d9cbb8", 4) +
										line("M66 76Q66 52 86 52T106 74Q106 88 86 98V112", "#c0392f", 10) +
										disc(86, 132, 6, "#c0392f"),
								),
							).at(0, 0),
							thing("he", halfOf("drawn detective", doll("man-detective", DETECTIVE)))
								.at(0, -12)
								.scaled(0.92)
								.hidden(),
							thing("necktie", tie("#3f5fb0")).at(0, -96).scaled(0.7).hidden(),
							thing("scarf", scarf()).at(0, -84).scaled(0.85).hidden(),
							thing("cupcake", cheeks).at(0, -26).hidden(),
							thing("brush", brows).at(0, 44).hidden(),
							seen("nose", "nose-medium", 60, 0, -8),
							seen("glasses", "glasses", 120, 0, 18),
							seen("hat", "top-hat", 100, 0, 104),
							seen("lens", "magnifying-glass-tilted-left", 80, 100, -50),
						)
							.at(-180, 300)
							.inSight(),
						80,
					),
					person(
						"tan",
						"man-detective",
						{
							...DETECTIVE,
							holds: icon("magnifying-glass-tilted-left", 120),
							holdsIn: "left",
						},
						{
							idle: posing(
								// He looks for the thief wherever there is none.
								{ handL: [124, 104], handR: [72, 42], lean: 5, head: 12, crouch: 10 },
								{ watches: "down left", mouth: "pucker" },
							),
							sweats: posing(
								{ handL: [112, 84], handR: [60, 280], lean: -10, head: -6 },
								{ face: "desperate", watches: "left" },
							),
						},
					)
						.at(222, -280)
						.scaled(1.42),
					SISTERS.map((name, i) => {
						// The scale comes with the place: 1.2 for the first girl, 0.96 and 0.72
						// for the next two, and 0.86 for those in the queue.
						const [x, y, scale] = place(i);
						// Index 0 is falsy, so "nv2" gets `stares` and the others get
						// `waiting(i)`. `idle` must follow the spread, or one from `motions` would
						// win. `reverse()` runs after the mapping: i still counts from "nv2", but
						// she ends up last in the list.
						return person(name, "girl", SISTER, { ...motions, idle: i ? waiting(i) : stares })
							.at(x, y)
							.scaled(scale);
					}).reverse(),
					animal(
						"fei",
						"dog",
						{ size: 170, mirrored: true },
						{ sniffs: eat({ sound: null }), points: hop(), barks: hop({ speed: 2 }) },
					).at(76, -404),
					thing("safe", safe).at(312, -342),
					thing("folder", icon("file-folder", 120)).at(190, -350).above(1),
					area("nv", -60, -20, 20, 20),
				];
			},
			tray: { columns: 9, cell: 76 },
			speaker: "nv",
			onto: SISTERS,
			items: {
				hat: {
					look: "top-hat",
					plays: holdsUp,
					hint: "礼帽给排头的妹妹，她会想起来",
					says: "他戴着帽子，这么高！",
				},
				glasses: {
					look: "glasses",
					plays: holdsUp,
					hint: "眼镜给排头的妹妹，问一问",
					says: [
						["nv", "戴眼镜！眼镜上有奶油！"],
						["tan", "咳，奶油很常见。"],
					],
				},
				scarf: {
					look: "scarf",
					plays: holdsUp,
					hint: "围巾给排头的妹妹，也是线索",
					says: "围着红围巾，上面掉满了渣。",
				},
				brush: {
					look: "broom",
					plays: holdsUp,
					hint: "扫帚给排头的妹妹，问问眉毛",
					says: "眉毛像两把扫帚，一挑就是一块！",
				},
				nose: {
					look: "nose-medium",
					plays: holdsUp,
					hint: "鼻子给排头的妹妹",
					says: [
						["nv", "鼻子特别灵，隔三条街都闻得到！"],
						["tan", "鼻子灵……是职业需要。"],
					],
				},
				necktie: {
					look: tie("#3f5fb0"),
					plays: holdsUp,
					hint: "先把眼镜、再把领带给排头的妹妹",
					says: [
						["nv", "打着领带，拿它擦嘴！"],
						["tan", "看我干嘛？很多人打领带！"],
					],
				},
				sock: {
					look: "socks",
					onto: "fei",
					lands: { at: [56, -392], size: 74 },
					hint: "袜子给警犬，闻一闻",
					says: [["nv", "小飞，闻一闻！是谁的袜子？"]],
				},
				lens: {
					look: "magnifying-glass-tilted-left",
					plays: holdsUp,
					hint: "放大镜给排头的妹妹",
					says: "他用放大镜看蛋糕，越看越大口！",
				},
				cupcake: {
					look: "cupcake",
					plays: holdsUp,
					hint: "纸杯蛋糕给排头的妹妹",
					says: [
						["nv", "他吃成这样！两边都鼓起来！"],
						["tan", "我这是……牙疼。"],
					],
				},
				photo: {
					look: icon("camera", 90),
					plays: holdsUp,
					at: [312, -342],
					hint: "文件夹往右划，钥匙开保险箱，相机给排头的妹妹",
					says: [
						["nv", "我还拍了照！你们看！"],
						["tan", "这张没拍好！删了吧？"],
					],
				},
				folder: { by: "right" },
				key: { look: icon("key", 90), at: [190, -350], onto: "safe" },
			},
			voices: { nv: "girl", tan: "man" },
			lines: {
				1: ["tan", "谁偷吃了局里的蛋糕？一个一个说！"],
				17: ["nv", "侦探叔叔，画上的人……是你呀！"],
				18: ["tan", "……案子破了！我真厉害！"],
				19: effect("door", "4181_safe"),
				20: effect("camera", "4181_photo"),
				21: ["tan", "别翻文件夹！先听她们说！"],
				23: ["nv", "好臭！拿远点！"],
				22: ["tan", "问我干什么？我……我什么都没吃！"],
			},
		}),
	};
});
