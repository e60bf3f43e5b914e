/*
 * Sets up a beach walk in six questions, each with its own page of scenery. The builder first
 * draws the pictures the icon set is not used for, then hands selectScene the place, a list of
 * named things and the question table. Figures and table are tied by name: the speaker, the voices
 * and the targets of the ring all use "nz" and "nan", the names given to the two people. The
 * obstacles s1 to s6 stand in the order of the questions, so a change to one list needs the same
 * change in the other.
 */
import type { Picture } from "../../engine";
import { Level8043 } from "../../game/subLevelCode8/Level8043";
import { faced } from "../kit/faced";
import {
	adore,
	appear,
	breathe,
	give,
	hop,
	keeping,
	kneel,
	motion,
	posing,
	rage,
	runOff,
	shock,
	talk,
	walk,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	mirrored,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { animal, moods, person, uneasy } from "../scene/people";
import { listening } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { group, thing } from "../scene/thing";
import { towed } from "../scene/towed";

/**
 * Everything drawn in this builder is a constant that the object at the end refers to. For sand
 * and wave the identity matters: waits compares its picture with these two constants to leave out
 * the shadow, so a fresh drawing passed in their place would get one. Height decides too: the crab
 * at -216 has a shadow, the eagle at 190 has none.
 */
export default level(Level8043, () => {
	/** Low enough for her to be seen behind it. */
	const gives: typeof give = (options) => keeping(give(options), { handR: [84, 44] });
	// Four tongues of heat rise from a red glow, starting 84 apart at x 30, 114, 198 and 282. The
	// remainder of i by 2 sets both height and colour: even ones climb from 122 over 72 to 32, odd
	// ones 16 further, to 16, which still lies within the upper edge at 0. The glow comes first so
	// that the tongues are painted over it.
	const sand = drawing(
		"hot sand",
		340,
		150,
		() =>
			glow(170, 118, 170, 32, "#ff4a1f", 0.85) +
			faint(
				0.8,
				times(4, (i) =>
					shape(
						`M${30 + i * 84} 122q-22 -24 -4 -50t-4 -${40 + (i % 2) * 16}q30 26 16 52t4 48z`,
						i % 2 ? "#fff4dc" : "#ffc48f",
					),
				),
			),
	);
	// The outline runs over the crest to x 350, turns back to 250 under the lip and then out to
	// 420, which leaves the hollow of a breaking wave. The strokes for foam and the light streak
	// have to follow the blue body, since later markup is painted over earlier; put first, they
	// would vanish beneath it.
	const wave = picture(
		{ name: "wave", flat: true },
		420,
		300,
		() =>
			shape(
				"M0 270V180Q60 30 210 20Q340 20 350 120Q300 80 250 120Q220 170 290 220T420 284Q350 304 290 286T150 288T0 270z",
				"#4fb0e0",
			) +
			line("M6 274Q80 300 150 286T290 286T414 286", "#ffffff", 10) +
			line("M70 130Q140 50 240 56", "#ffffff", 14) +
			line("M40 240Q120 180 200 230", "#9fdcff", 12),
	);
	// The three canopy pieces lie on one another, red, cream and red, each narrower than the last,
	// and all meet at 120, 12. The outer two share the scallop points 62, 104 and 178, 104, so
	// moving a point in one means moving it in the other. The pole comes before them, which hides
	// its upper end, and the knob comes last.
	const parasol = picture(
		"parasol",
		240,
		290,
		() =>
			box(115, 30, 10, 256, "#a8724a", 5) +
			shape(
				"M6 116Q16 14 120 12Q224 14 234 116Q206 92 178 104Q150 92 120 108Q90 92 62 104Q34 92 6 116z",
				"#f0464d",
			) +
			shape("M62 104Q70 26 120 12Q170 26 178 104Q150 92 120 108Q90 92 62 104z", "#fff4e2") +
			shape("M98 99Q100 36 120 12Q140 36 142 99Q130 100 120 108Q110 100 98 99z", "#f0464d") +
			box(114, 2, 12, 16, "#a8724a", 5),
	);
	/** Their sunglasses suit it. */
	const castle = picture(
		"sand castle",
		340,
		300,
		() =>
			shape("M0 292Q40 236 100 240H250Q310 236 340 292z", "#d9a860") +
			[
				[40, 130, 84],
				[216, 130, 84],
				[118, 70, 104],
			]
				.map(
					([x, y, w]) =>
						box(x, y, w, 270 - y, "#eec27c", 6) +
						box(x + w * 0.7, y, w * 0.3, 270 - y, "#d9a860", 6) +
						times(3, (i) => box(x - 4 + (i * (w - 16)) / 2, y - 20, 24, 32, "#f6d397", 5)),
				)
				.join("") +
			shape("M146 272V216Q170 184 194 216V272z", "#8f6236") +
			line("M170 54V4", "#8a5a35", 6) +
			shape("M172 4L222 18L172 34z", "#f0464d") +
			hang(icon("spiral-shell", 44), 82, 190) +
			hang(icon("spiral-shell", 44), 258, 190) +
			hang(icon("sunglasses", 116), 170, 136),
	);
	/** Word gets round among birds. */
	const FLOCK = [
		[-310, 470, 120],
		[-190, 520, 100],
		[-80, 440, 130],
		[40, 510, 110],
		[150, 430, 130],
		[270, 500, 120],
		[320, 390, 110],
		[-330, 350, 100],
		[230, 330, 100],
	] as const;
	/** The hermit crab looks out of its new home. */
	const housed = picture(
		"housed shrimp",
		200,
		180,
		() =>
			at(0, 58, markup(icon("shrimp", 120))) + at(50, 20, mirrored(150, markup(icon("spiral-shell", 150)))),
	);
	/** Her legs hang down over his shoulders, while he carries her. */
	const herLegs = picture("legs over his shoulders", 210, 170, () =>
		[-1, 1]
			.map((side) =>
				at(
					105 + side * 62,
					0,
					// From behind his neck, with the knees over his shoulders.
					line(
						`M${-side * 36} 30Q${side * 10} 6 ${side * 6} 54Q${side * 5} 92 ${-side * 2} 128`,
						"#dba27c",
						34,
					) +
						line(
							`M${-side * 36} 30Q${side * 10} 6 ${side * 6} 54Q${side * 5} 92 ${-side * 2} 128`,
							"#f8cdab",
							30,
						) +
						oval(side * 4, 140, 24, 19, "#dba27c") +
						oval(side * 4, 138, 22, 17, "#f8cdab") +
						[-12, -2, 7, 15, 22]
							.map((toe, i) => {
								// Multiplying by side mirrors the foot, so both big toes point
								// inwards. Toes shrink and move up along the row: the first has y
								// 156 and radius 8, the fifth, with i = 4, has y 149.6 and radius
								// 4.8.
								const [x, y, r] = [side * toe, 156 - i * 1.6, 8 - i * 0.8];
								// The lighter disc is 1.5 smaller and sits 1.5 higher, so the two
								// touch at the top and a dark edge 3 deep is left at the bottom.
								// It must come second or the darker one would cover it.
								return disc(x, y, r, "#c98a63") + disc(x, y - 1.5, r - 1.5, "#f8cdab");
							})
							.join(""),
				),
			)
			.join(""),
	);
	/** What awaits them on each page of the beach. */
	const waits = (i: number, what: IconName | Picture, size: number, y = -150) =>
		animal(
			`s${i}`,
			what,
			{ size, marks: true, shadow: what !== sand && what !== wave && y < 0 },
			{ "8043_1": appear({ length: 0.7 }), "8043_gone": runOff({ length: 0.8 }), idle: hop({ speed: 0.7 }) },
			{ housed: { what: housed } },
		).at(254 - 720 * (i - 1), y);

	// Questions are in walking order: hot sand, crab, eagle, wave, shrimp, and last the shrimp in
	// its shell. In each of the first five, one choice plays gives, the one its hint points to.
	// The sixth has no such choice; it has a ring to be found, which may be dropped on either
	// person. The result of selectScene is spread last, so a key of its own called row or card
	// would replace the one above.
	return {
		row: {
			configId: 8043,
			levelName: "惊险沙滩",
			title: "沙滩散步，一步一个意外！\n选对东西，走到最后",
			time: 130,
			tipType: "E",
		},
		card: { at: [-40, 92], width: 660 },
		...selectScene(Level8043, {
			place: beach({ only: [], ownSun: true }),
			// A larger man would have his arm before her face.
			isFixed: true,
			// Order in this list is depth: the woman comes before the man, which is what puts her
			// behind his head when he carries her. Scenery repeats every 720 to the left, the same
			// step that waits uses, so s2 stands at -466 and s6 at -3346, each with a parasol or
			// palm in its own stretch. In his moves acts("nan") is spread first, so the idle
			// written after it wins over one of the same name.
			things: (acts) => [
				towed("今日无意外", 70),
				thing("", faced(icon("sun", 270), "sly", 0, 4, 7, 0, -1))
					.at(246, 452)
					.scaled(0.9),
				group(
					"scene",
					Array.from({ length: 6 }, (_, i) =>
						thing("", i % 2 ? icon("palm-tree", 260) : parasol)
							.at(-330 - 720 * i, i % 2 ? -12 : i ? 8 : 96)
							.scaled(i ? 1 : 1.6),
					),
					thing("", castle).at(110, -430).scaled(1.3),
					waits(1, sand, 520, -180).at(-66, -300),
					waits(2, "crab", 176, -216),
					waits(3, "eagle", 230, 190),
					waits(4, wave, 360, -170),
					waits(5, "shrimp", 170),
					waits(6, housed, 170),
				),
				uneasy(
					person(
						"nz",
						"woman",
						{
							clothes: "swimsuit",
							top: "red",
							shoes: "none",
							hat: icon("womans-hat", 186),
							holds: icon("french-fries", 90),
						},
						{
							idle: breathe,
							// He is the only thing here that isn't hot.
							burns: motion(0.7, { face: "wailing", look: { shadow: false } }, (share) => {
								// A full cosine turn gives 1 at share 0, -1 at one half and 1
								// again at the end, so the motion can repeat without a jump.
								const step = Math.cos(2 * Math.PI * share);
								// With step going from 1 to -1 she moves between 210 and 182 up,
								// and her lean swings from -3 to 3. The shift of -92 brings her
								// towards him, while his own hops shifts him 170 the other way.
								return {
									// She rides on his shoulders, behind his head.
									x: -92,
									up: 196 + 14 * step,
									lean: -3 * step,
									// Her own are behind him: those that hang over his shoulders are his to hold.
									legL: 0,
									legR: 0,
									handL: [80, 232],
									handR: [122, 176 + 8 * step],
								};
							}),
							say: talk,
							walk,
							...listening,
							happy: adore,
							"8043_27": rage,
						},
						{ shod: { flipFlops: "sky" }, robbed: { holds: icon("ring", 70) } },
					),
				)
					.at(86, -215)
					.scaled(1.14),
				person(
					"nan",
					"man-curly-hair",
					{ clothes: "trunks", bottom: "sky", shoes: "none" },
					{
						...acts("nan"),
						idle: posing(
							{ handL: [92, 206], handR: [112, 60], lean: 9, head: -6, legL: -14 },
							{ face: "alarmed", watches: "down right" },
						),
						// One foot cools while he stands on the other.
						hops: motion(0.7, { face: "straining", look: { wears: herLegs } }, (share) => {
							// The same curve and the same length of 0.7 as in her burns, so that
							// the two go up and down together. Change the length in both or she
							// will drift off his shoulders.
							const step = Math.cos(2 * Math.PI * share);
							// He moves between -14 and -46, around a middle of -30. Only legL is
							// lifted. Both hands keep one fixed place because herLegs is worn by
							// him and so moves along with him; the picture belongs to this motion
							// alone, as her own legs are set to 0 in burns.
							return {
								x: 170,
								up: -30 + 16 * step,
								legL: -46,
								// By her ankles.
								handL: [66, 70],
								handR: [66, 70],
							};
						}),
						blushes: posing({ handL: [8, 44], handR: [8, 50], head: -4 }),
						walk,
						"8043_25": kneel({ thing: icon("ring", 80) }),
						"8043_26": kneel({ thing: null }),
					},
					{ shod: { flipFlops: "sky" }, ...moods("shy") },
				)
					.at(-212, -205)
					.scaled(1.2),
				thing("blown", icon("umbrella", 150)).at(-130, 110).hidden(),
				group(
					"flock",
					FLOCK.map(([x, y, size]) => thing("", icon("eagle", size)).at(x, y)),
				)
					.at(760, 0)
					.hidden(),
				group(
					"thief",
					thing("", icon("eagle", 230)),
					thing("loot", icon("french-fries", 90)).at(-40, -80).hidden(),
				)
					.at(560, 420)
					.hidden(),
			],
			speaker: "nz",
			questions: [
				{
					asks: [["nan", "哎哟！烫脚！"]],
					hint: "选拖鞋，脚底降降温",
					choices: [
						{ look: "thong-sandal", plays: gives, says: "穿上拖鞋！脚底不冒烟了！" },
						{ look: "ice-cream", says: "脚甜甜的……蚂蚁来了！" },
						{ look: "cooking", says: "煎蛋！五分熟，脚也是！" },
					],
				},
				{
					asks: "螃蟹拦路！它要猜拳！",
					hint: "选石头，螃蟹没有布",
					choices: [
						{ look: "scissors", says: "剪刀？它有两把！" },
						{ look: "raised-hand", says: "布！咔嚓，输了！" },
						{ look: "rock", plays: gives, says: "石头！它只会出剪刀！" },
					],
				},
				{
					asks: "大鸟抢薯条！得让它再也不敢来！",
					hint: "选辣椒，让它抢个够",
					choices: [
						{ look: "french-fries", says: "再给点……来了八十只！" },
						{ look: "hot-pepper", plays: gives, says: "特辣味的！它喝海水去了！" },
						{ look: "fish", plays: shock(), says: "它吃完鱼，又要薯条！" },
					],
				},
				{
					asks: "大浪来了！怎么办？",
					hint: "选救生圈，浪来就漂",
					choices: [
						{ look: "bucket", says: "舀！舀！……太平洋舀不完！" },
						{ look: "umbrella", plays: shock(), says: "伞！……伞先走了！" },
						{ look: "ring-buoy", plays: gives, says: "套上！大浪给我们当电梯！" },
					],
				},
				{
					asks: "好可怜！小虾的房子漂走了！",
					hint: "选海螺，带门的小房子",
					choices: [
						{ look: "shopping-bags", says: "它漏出来了！" },
						{ look: "house", says: "太大了，背不动！" },
						{ look: "spiral-shell", plays: gives, says: "搬家啦！咦，它送我们什么？" },
					],
				},
				{
					asks: "你脸红什么？吃的穿的抹的，我可都有了！",
					hint: "沙滩上的戒指，拖给她",
					found: { look: icon("ring", 100), at: [300, -138], onto: ["nz", "nan"] },
					choices: [
						{ look: "lobster", says: "这个……送给你！晚上蒸着吃！" },
						{ look: "lotion-bottle", says: "晒、晒的！帮我抹抹背？" },
						{ look: "socks", says: "这双袜子……配你！" },
					],
				},
			],
			voices: { nan: "man", nz: "woman" },
			lines: {
				36: ["nan", "嫁给我吧！"],
				37: ["nz", "我愿意！……薯条也分你一半！"],
				39: ["nz", "我的薯条——！"],
				5: effect("gasp", "8043_gasp"),
				38: effect("cheer", "8043_cheer"),
			},
		}),
	};
});
