/*
 * Sets the stage for a puzzle in which a motorbike won't climb a slope until its wheels are decked
 * out and helpers join in. The pictures and the poses shared by the riders come first, then the
 * returned object places them and describes the items. Most items go to mo_tuo, which carries nine
 * slots on each wheel; the woman and the dog are figures that can be dragged themselves, each to a
 * place of their own. Their names are used both on the stage and in items, and have to agree.
 */
import { Level4009 } from "../../game/subLevelCode4/Level4009";
import {
	cheer,
	handsOn,
	keeping,
	laugh,
	type Motion,
	posing,
	pull,
	push,
	shake,
	shock,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import { at, box, disc, faint, line, markup, mirrored, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { branch, rock, tree } from "../kit/things";
import { coiledWhip } from "../kit/things/coiledWhip";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { towed } from "../scene/towed";

/**
 * The poses below are meant in pairs. AT_THE_WHEEL serves the man both when idle and when he
 * pushes, so his hands don't shift between the two; rides and ON_THE_BIKE are shared by him and
 * the woman.
 */
export default level(Level4009, () => {
	/** From his collar to the handlebars. */
	const leash = picture("leash", 190, 80, () => line("M6 66Q84 76 166 34", "#8a4b2c", 7));
	// The edges of the grass and the road and the white line all climb 480 over 900, which is
	// about 28 degrees. The stone and the tuft before it are turned by 28 to lie on that slope,
	// and the motorbike by 26, so a steeper hill needs new turns there. The road is 158 high at
	// any point, and the line runs 10 above its lower edge.
	const hill = picture(
		"hill",
		900,
		1100,
		() =>
			shape("M0 560L900 80V1100H0z", "#9ccf7f") +
			shape("M0 584L900 104V262L0 742z", "#c9b79a") +
			line("M0 732L900 252", "#fff8e8", 8),
	);
	/** It grows out of the trunk, and bears a nest. */
	const bough = picture(
		"bough",
		150,
		90,
		() =>
			line("M146 78Q96 70 66 44Q40 34 10 36M66 44Q52 24 34 12", "#8a5a3c", 17) +
			shape("M10 36Q-8 20 4 8Q22 14 10 36zM34 12Q30 -8 50 -2Q54 12 34 12z", "#6fae55"),
	);
	/** At the foot of the tree. */
	const tuft = picture("tuft", 150, 50, () =>
		shape(
			"M0 46Q14 24 24 40Q28 6 44 32Q52 -2 68 28Q80 -4 92 30Q108 8 114 36Q130 20 150 46Q76 58 0 46z",
			"#7fb765",
		),
	);
	// The two blades meet at x 46, where their ovals just touch. The hub is drawn last and covers
	// both that point and the top of the shaft.
	const copter = picture(
		"bamboo copter",
		92,
		92,
		() =>
			box(42, 30, 9, 56, "#c98752", 4) +
			oval(24, 28, 22, 8, "#ffcb45") +
			oval(68, 28, 22, 8, "#ffb52e") +
			disc(46, 28, 7, "#8a5230"),
	);
	// Each nail is drawn upright around (0, 0), and only then moved and turned, so one drawing
	// does for all three. Every row has its three numbers, so the fallback of 0 doesn't come into
	// play. The head is two ovals, the darker one 2 lower as its rim.
	const nails = picture("nails", 100, 100, () =>
		[
			[30, 54, -24],
			[72, 50, 18],
			[50, 56, -2],
		]
			.map(([x, y, turn]) =>
				at(
					x ?? 0,
					y ?? 0,
					shape("M-6 -30H6L5 22L0 38L-5 22z", "#8fa1b3") +
						box(-2, -28, 4, 50, "#d5dfe8") +
						oval(0, -32, 16, 6, "#6d7f92") +
						oval(0, -34, 16, 6, "#b9c7d4"),
					1,
					turn,
				),
			)
			.join(""),
	);
	/** Things hang round the hub of a wheel; when there is no room any more, nearer to it. */
	const onWheel = (first: "top" | "bottom") =>
		Array.from({ length: 9 }, (_, i) => {
			// The first five slots form a ring 36 from the hub, and the last four a smaller one at
			// 15 with smaller slots. That makes nine, as many as the items with a look, so one
			// wheel could hold them all.
			const [count, away, size] = i < 5 ? [5, 36, 46] : [4, 15, 38];
			// Turns are in radians and y points up. From "top", i = 0 gives (0, 36) and i = 1
			// about (-34, 11); from "bottom", i = 0 gives (0, -36). The inner ring goes on
			// counting from 5 instead of 0, which is no trouble: 5 to 8 quarter turns still reach
			// four different places, the first at (-15, 0).
			const turn = (2 * Math.PI * i) / count + (first === "top" ? 1 : -1) * (Math.PI / 2);
			return slotAt(away * Math.cos(turn), away * Math.sin(turn), size);
		});
	/** Where he pushes, whatever else happens. */
	const AT_THE_WHEEL = { left: [-68, -100], right: [-44, -52], flat: true } as const;
	/** On the motorbike, once it moves. */
	const ON_THE_BIKE = { shadow: false };
	// Adds the same seat to whatever the rider is doing: the man cheers and the woman laughs. The
	// dog's own rides is a plain laugh without it.
	const rides = (doing: Motion) => keeping(doing, { seat: "sits" });
	/** Behind the saddle. */
	const luggage = (open: boolean) =>
		picture(
			`luggage case ${open}`,
			110,
			120,
			() =>
				(open
					? at(6, 62, box(0, -24, 98, 26, "#3f6f9f", 8), 1, -32)
					: box(5, 40, 100, 26, "#3f6f9f", 8) + box(46, 58, 18, 14, "#f5b730", 3)) +
				box(8, 62, 94, 54, "#5b8fc4", 8) +
				box(8, 84, 94, 8, "#3f6f9f") +
				(open ? box(14, 60, 82, 10, "#263f5a", 4) : ""),
		);
	/** Its front looks up the hill. */
	const bike = picture(
		"bike",
		380,
		380,
		() =>
			// Below both wheels, on the slope.
			faint(0.34, oval(74, 352, 70, 12, "#2b1f2c") + oval(300, 352, 70, 12, "#2b1f2c")) +
			mirrored(380, markup(icon("motorcycle", 380))),
	);
	/** At last it smokes. */
	const roaring = picture(
		"roaring bike",
		380,
		380,
		() => markup(bike) + oval(20, 236, 24, 18, "#e9edf0") + oval(44, 252, 17, 13, "#cfd6dc"),
	);

	// The onto given for the whole scene is mo_tuo, and the items nv and gou name other targets of
	// their own. The upward push that opens the luggage case is entered under mo_tuo as well, not
	// under case, because the motorbike holds the case.
	return {
		row: {
			configId: 4009,
			levelName: "摩托上坡",
			title: "摩托车爬不上坡！\n给轮子加点料，再叫上帮手",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, -110], width: 740 },
		clips: [effect("car", "4009_4")],
		...itemScene(Level4009, {
			place: mountain({ only: [] }),
			// The case and both wheel groups are held by the motorbike and placed from its middle,
			// the wheels at x 113 and -113, so a new bike picture means new numbers for them. Read
			// as centre and size, the two areas share a border at x 105: hou_mian covers -315 to
			// 105 and qian_mian 105 to 375. Widening one would make it overlap the other. For the
			// dog and the woman, draggable repeats the name of the figure inside it.
			things: () => [
				towed("修车请上坡", -84),
				thing("", hill).at(0, -250),
				thing("", tree({ width: 300, height: 480 })).at(268, 345),
				thing("", bough).at(204, 198),
				thing("", tuft).at(270, 108),
				// Half in the ground: the wheel has run against it.
				thing("shi_tou", rock({ width: 120, height: 76 }))
					.at(288, 37)
					.turned(28),
				thing("", tuft).at(306, 15).turned(28).scaled(0.8, 0.6),
				moving("mo_tuo", bike, { "4009_14": shake({ shows: roaring }) })
					.at(120, -117)
					.turned(26)
					.scaled(1.08)
					.holding(
						twoLooks("case", luggage(false), luggage(true)).at(-66, 258).scaled(0.9),
						group("front wheel", onWheel("top")).at(113, 78),
						// His hands are over the upper half.
						group("rear wheel", onWheel("bottom")).at(-113, 78),
					),
				// Each with its half of the motorbike: there somebody pushes, and here somebody pulls.
				area("hou_mian", -105, -65, 420, 520),
				area("qian_mian", 240, 30, 270, 310),
				draggable(
					animal(
						"gou",
						"dog",
						{ size: 140, mirrored: true, hand: [0.5, 0] },
						{ idle: posing({ turn: -1 }, { watches: "up" }), idle2: pull({ thing: leash }), rides: laugh },
					),
					"gou",
				).at(84, -404),
				person(
					"nan",
					"man-beard",
					{ clothes: "sporty", top: "red", knees: "right" },
					{
						idle: handsOn(
							posing({ lean: -15, head: 10, legL: -34, legR: -12 }, { watches: "right", face: "straining" }),
							AT_THE_WHEEL,
						),
						pushes: handsOn(push(), AT_THE_WHEEL),
						slaps: shock,
						rides: rides(cheer({ thing: null })),
					},
					{ seated: ON_THE_BIKE },
				)
					.at(-236, -310)
					.scaled(1.08),
				draggable(
					person(
						"nv",
						"woman-red-hair",
						{ clothes: "overalls", top: "purple", holdsIn: "left", knees: "right" },
						{
							idle: posing(
								{ handL: [146, 196], handR: [72, 42], lean: 11 },
								{ watches: "left", face: "alarmed" },
							),
							// With one hand only, so that her face is seen.
							idle3: handsOn(
								posing(
									{ handL: [72, 42], lean: -9, head: 4, legL: -30, legR: -8, crouch: 16 },
									{ face: "straining" },
								),
								{ right: [-34, -138], flat: true },
							),
							rides: rides(laugh()),
						},
						{ xie: { holds: icon("running-shoe", 110) }, seated: ON_THE_BIKE },
					),
					"nv",
				)
					.at(276, -404)
					.scaled(0.8),
			],
			tray: { columns: 6, cell: 92 },
			onto: "mo_tuo",
			speaker: "nan",
			items: {
				zhu_qing_ting: {
					look: copter,
					hint: "黄色竹蜻蜓拖到摩托车的轮子上",
					says: "竹蜻蜓！轮子想飞，车不答应。",
				},
				qi_zi: {
					look: "triangular-flag",
					hint: "红旗拖到摩托车上，先壮胆",
					says: "插面旗，气势上去了，车没上去。",
				},
				tie_lian: { look: "chains", hint: "铁链拖到摩托车的轮子上，防滑", says: "铁链防滑，跟雪地学的。" },
				xie: {
					look: "running-shoe",
					hint: "红发姑娘手里的鞋，拖到轮子上",
					says: [["nv", "给轮子穿鞋？我的限量版！"]],
				},
				shu_zhi: { look: branch(), hint: "绿树枝拖到摩托车的轮子上", says: "树枝一绑，顺便把路扫干净了。" },
				shou_biao: { look: "watch", hint: "手表拖到摩托车上，催催它", says: "让它看看表：快迟到啦！" },
				ding_zi: { look: nails, hint: "钉子拖到摩托车的轮子上", says: "钉子防滑！轮胎，你忍一忍。" },
				bian_zi: {
					look: coiledWhip(),
					at: [-24, 116],
					hint: "摩托车后面的蓝箱子往上掀，鞭子拖到轮子上",
					says: "鞭子！驾！……这车有几匹马力来着？",
				},
				niao_wo: {
					look: icon("nest-with-eggs", 112),
					at: [166, 242],
					hint: "树上的鸟窝拖到摩托车上",
					says: "鸟妈妈说：开慢点，车上有蛋。",
				},
				nv: {
					onto: ["hou_mian", "nan"],
					hint: "铁链装上后，把红发姑娘拖到大胡子身边，一起推",
					says: [["nv", "我推！你负责喊加油！"]],
				},
				gou: {
					onto: "qian_mian",
					hint: "小狗拖到前轮前面，让它拉车",
					says: "狗狗在前面拉，这叫一狗力！",
				},
				shi_tou: {
					by: "tap",
					hint: "点一下前轮前面的石头",
					says: "前面有块石头？！怎么没人说！",
				},
				mo_tuo: { by: "up" },
			},
			voices: { nan: "man", nv: "woman" },
			lines: {
				1: ["nan", "油门拧到底，人下来推，它还在往后退！"],
				3: ["nan", "动了动了！冲——啊——"],
				16: ["nv", "先给轮子戴上铁链，不然滑到我脚上！"],
				17: ["nv", "我只出力气！东西给车装上！"],
				15: ["nan", "上去了！……等等，骑车的是狗？！"],
			},
		}),
	};
});
