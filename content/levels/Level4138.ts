/*
 * Builds a journey in an open car, where one passenger claims to be content with anything and has
 * ten wishes all the same. The car is made of separate layers, so that people sit between its
 * seats and its doors. `WISHES` gives each wish a sign to think of, and `items` has an entry under
 * the same key that tells how the wish is met: by a tap, a pull or something dragged to her. The
 * two women can also be dragged onto each other to change seats. `itemScene` takes all of it,
 * along with voices and lines, and its result is spread into the returned object.
 */
import type { Picture } from "../../engine";
import { Level4138 } from "../../game/subLevelCode4/Level4138";
import { breathe, drink, eat, FOLDED_ARMS, posing, shake, still, work } from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { at, box, disc, faint, hang, line, picture, shape, stand, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crate, tree } from "../kit/things";
import { silkScarf } from "../kit/things/silkScarf";
import { thought } from "../kit/thought";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { moving, person } from "../scene/people";
import { country, roadside } from "../scene/roadside";
import { twoLooks } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { group, type Thing, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * Seats, wheel, body and windscreen are pictures of their own because somebody or something has to
 * fit between them. Most of them are placed by plain numbers that were matched to each other, so
 * moving one part of the car means moving its neighbours by the same amount.
 */
export default level(Level4138, () => {
	// The sun is drawn before the water: it reaches down to 560 + 120 = 680, the water begins at
	// 640, and the lowest 40 are hidden as it sets. The nine waves form a single path, 180 apart,
	// and take turns at the heights 720, 790 and 860. The picture is as wide as the country it
	// covers and stays hidden at first.
	const sea = picture(
		"sea view",
		1500,
		1000,
		() =>
			box(0, 0, 1500, 1000, "#ffd9a0") +
			disc(620, 560, 120, "#ff9f6b") +
			box(0, 640, 1500, 360, "#5fb9de") +
			line(
				times(9, (i) => `M${i * 180} ${720 + (i % 3) * 70}q30 -18 60 0t60 0`),
				"#d9f2fb",
				8,
			) +
			stand(tree({ style: "palm", height: 520, width: 360 }), 1150, 1000),
	);
	// The front is on the left. It is placed at -133, -330, which puts the top of the doors near
	// -227, while the three people start at about -420 and have no legs; so the paint hides where
	// they end. In each wheel the arch comes first, then tyre, rim, spokes and hub, each covering
	// the middle of the one before. Five spokes at steps of 72 degrees close the circle.
	const body = picture(
		"open car",
		744,
		254,
		() =>
			glow(372, 232, 372, 22, "#2f2a3a", 0.8) +
			box(60, 150, 620, 62, "#4a2b30", 14) +
			// The bonnet slopes down to the lamp; the doors are higher, and the boot is round.
			fading(
				[
					[0, "#ff9d7c"],
					[0.45, "#f4694a"],
					[1, "#b93f30"],
				],
				(paint) =>
					shape(
						"M2 132Q2 84 50 74L88 64Q106 58 114 38Q122 24 140 24H684Q742 28 742 92V152Q740 190 704 190H34Q4 190 2 160z",
						paint,
					),
			) +
			shape(
				"M52 76L90 66Q108 60 116 42Q122 32 140 32H684Q716 34 728 56Q700 44 660 44H150Q132 46 124 66Q116 82 96 86L44 98Q24 100 14 112Q22 84 52 76z",
				"#ffd0bd",
			) +
			// The road is seen in the paint.
			faint(0.3, shape("M6 134Q180 126 372 130T738 126V142Q560 148 372 146T6 150z", "#ffffff")) +
			line("M200 56V178Q290 184 372 178V56M372 178Q470 184 548 150V56", "#a83a2c", 4) +
			[326, 500].map((x) => box(x, 76, 36, 11, "#fff3e4", 5) + box(x, 84, 36, 4, "#c7b3a8", 2)).join("") +
			disc(28, 112, 25, "#8d97a8") +
			disc(26, 112, 20, "#fff0b0") +
			disc(20, 106, 8, "#ffffff") +
			box(718, 88, 22, 38, "#c9303c", 8) +
			box(-2, 160, 74, 22, "#dfe4ea", 10) +
			box(2, 162, 66, 7, "#ffffff", 3) +
			box(682, 160, 62, 22, "#dfe4ea", 10) +
			[150, 620]
				.map(
					(x) =>
						shape(`M${x - 76} 192Q${x - 74} 104 ${x} 104T${x + 76} 192z`, "#8f3327") +
						shape(`M${x - 66} 194Q${x - 64} 114 ${x} 114T${x + 66} 194z`, "#2a1d26") +
						disc(x, 184, 54, "#37313f") +
						disc(x, 184, 46, "#4f4858") +
						disc(x, 184, 33, "#dfe4ea") +
						times(5, (i) => at(x, 184, box(-4, -28, 8, 24, "#a9b2c0", 3), 1, i * 72)) +
						disc(x, 184, 10, "#8d97a8"),
				)
				.join(""),
	);
	// Three seats of 180, with gaps of 8 and 6 between them. Each headrest is drawn before its
	// backrest and reaches 16 below the upper edge of it, so that no gap shows.
	const seats = picture("seats of the car", 560, 240, () =>
		[0, 188, 374]
			.map(
				(x) =>
					box(x + 48, 0, 84, 52, "#a8603c", 20) +
					box(x, 36, 180, 204, "#a8603c", 34) +
					box(x + 12, 48, 156, 192, "#c97f52", 26) +
					line(`M${x + 60} 56V236M${x + 120} 56V236`, "#a8603c", 4),
			)
			.join(""),
	);
	// It lies in front of the driver, and his own hands are behind it, which is why fingers are
	// part of this drawing. They sit 61 to either side of the middle, on the rim of radius 62, at
	// the heights 56, 67, 78 and 89. The rim has no filling, so he can be seen through it. If his
	// hands in `drives` move, these fingers must move with them.
	const steering = picture(
		"steering wheel",
		150,
		150,
		() =>
			line("M75 75V146M75 75L22 66M75 75L128 66", "#5d6675", 11) +
			`<ellipse cx="75" cy="72" rx="62" ry="54" fill="none" stroke="#3a3340" stroke-width="13"/>` +
			disc(75, 76, 15, "#8d97a8") +
			// His fingers lie round it.
			[-1, 1]
				.map((side) =>
					times(4, (i) =>
						at(
							75 + side * 61,
							56 + i * 11,
							box(-13, -6, 26, 12, "#c98a63", 6) + box(-12, -5, 24, 10, "#f2b58f", 5),
							1,
							side * (i * 5 - 8),
						),
					),
				)
				.join(""),
	);
	/** With both hands at the wheel, whatever he says; the elbow beside the windscreen is low, so that it stays in the car. */
	const drives = (talks = false, face: "worried" | "plain" = "worried") =>
		posing(
			{ handL: [54, 4], handR: [72, 92], lean: 5, head: -4 },
			{ face, looks: "right", carries: true, talks },
		);

	/** What somebody takes along who needs nothing. */
	const luggage = picture(
		"mountain of luggage",
		250,
		270,
		() =>
			hang(icon("guitar", 130), 190, 78) +
			hang(icon("teddy-bear", 96), 116, 62) +
			hang(icon("potted-plant", 92), 56, 82) +
			box(24, 124, 196, 66, "#8f6fd0", 12) +
			box(24, 150, 196, 8, "#7555b6") +
			box(104, 112, 40, 16, "#5d4694", 6) +
			box(4, 188, 242, 80, "#e0a04c", 12) +
			[52, 186].map((x) => box(x, 188, 14, 80, "#a8703a")).join("") +
			line("M30 262L122 116L224 262", "#7a4f3a", 5),
	);
	// One line makes the front post, the roof and the rear post. At its place on the scene the
	// roof lies at -60 + 195 - 14 = 121 and the rear post near x = 221. The blind, 110 high and
	// centred at 66, has its upper edge at 121 too, and the belt hangs beside the rear post.
	const frame = picture(
		"windscreen and roof",
		640,
		390,
		() =>
			faint(0.35, shape("M72 366L116 20L134 24L98 368z", "#d5f1fb")) +
			line("M62 382L106 14H610V384", "#5d6675", 14),
	);
	// The window spans about 260 to 590 across and -20 to -170 in height once the caravan stands
	// at 405, -180. Hat, burger and cooler are placed within it by numbers of their own, and the
	// fan and the camera by the roof, near 20. They aren't held by the caravan, so they don't
	// follow when it is moved.
	const caravan = picture(
		"caravan",
		470,
		420,
		() =>
			box(0, 190, 60, 14, "#5d6675") +
			box(50, 10, 410, 320, "#fff3dc", 50) +
			box(50, 210, 410, 60, "#7fd8be") +
			box(90, 50, 330, 150, "#c9e9f5", 20) +
			box(80, 196, 350, 14, "#c98752", 4) +
			[190, 350].map((x) => disc(x, 330, 46, "#4b4455") + disc(x, 330, 24, "#dfe4ea")).join(""),
	);
	/** A sunblind that hangs so far from the roof. */
	const blind = (down: number) =>
		picture(
			`blind ${down}`,
			170,
			110,
			() =>
				times(5, (i) => box(i * 34, 0, 34, down - 12, i % 2 ? "#fff6e0" : "#5087ff")) +
				times(5, (i) => disc(i * 34 + 17, down - 16, 17, i % 2 ? "#fff6e0" : "#5087ff")) +
				box(0, 0, 170, 12, "#5d6675", 5),
		);
	/** An aeroplane pulls it. */
	const banner = picture(
		"banner behind an aeroplane",
		270,
		84,
		() => line("M230 42H270", "#8d97a8", 5) + shape("M2 6H234V78H2L20 42z", "#fff6e0"),
	);
	/** It hangs at the rear post, until somebody wears it. */
	const rolledUp = picture(
		"belt at its post",
		40,
		170,
		() =>
			box(8, 0, 24, 26, "#5d6675", 6) +
			line("M20 20V130", "#4b4455", 14) +
			box(4, 122, 32, 40, "#d8323c", 7) +
			box(12, 132, 16, 10, "#fff6e0", 3),
	);
	/** What she thinks of while she says that anything is fine. */
	const WISHES: Readonly<Record<string, IconName | Picture>> = {
		hat: "sun",
		burger: "fork-and-knife",
		fan: "hot-face",
		lemon: "nauseated-face",
		scarf: "cold-face",
		shade: "sun-behind-small-cloud",
		radio: "muted-speaker",
		nv2: "seat",
		belt: "collision",
		camera: "framed-picture",
	};
	// The belt as it is worn, whereas `rolledUp` is the one at the post. It is held by the blonde
	// passenger and therefore goes along when she changes seats. There it is scaled by -1 across,
	// so it runs from her other shoulder, and it stays hidden until she is belted.
	const strap = picture(
		"belt",
		130,
		190,
		() => line("M14 10L116 180", "#4b4455", 16) + box(94, 150, 34, 34, "#d8323c", 6),
	);

	/** She leans over to them, with her hands on the door. */
	const leans = (talks = false) =>
		posing(
			{ handR: [40, 112], handL: [66, 106], lean: -1, head: 7 },
			{ face: "happy", looks: "left", carries: true, talks },
		);
	// Her two states differ only in whether she talks, so her hands stay on the door while she
	// speaks. `atTheDoor` takes her as one thing and uses it twice: first herself, then the car's
	// body, then her fingers over it. Calling this function a second time instead would give
	// fingers that belong to another figure.
	const companion = () =>
		draggable(
			person(
				"nv2",
				"woman",
				{ clothes: "shirt", top: "yellow", legs: false },
				{
					idle: leans(),
					speaks: leans(true),
				},
			),
			"nv2",
		)
			.at(138, -420)
			.scaled(1.12);

	/** Somebody has her fingers on the car's door. */
	const atTheDoor = (who: Thing) => [who, thing("car", body).at(-133, -330), ...fingersOver(who)];

	// `nv` and `nv2` each name the other in `onto`, so the change of seats can start from either
	// woman. `nv` and `cooler` are items without a wish: the first is the other half of that swap,
	// the second holds the lemon, which lies at nearly the same place. The scarf has no `at`,
	// because it is taken from the driver's neck. The numbers of `lines` are keys and not an order
	// of telling, so entry 22 may stand last; 21 is a sound and not a sentence.
	return {
		row: {
			configId: 4138,
			levelName: "旅游搭子",
			title: "她说“我都行”，上车就不行！\n照顾好她的10件小事",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4138, {
			place: country(1500),
			opensAt: [-128, 0],
			// All three sit below the roof of their car.
			isFixed: true,
			// Later entries lie over earlier ones. Aeroplane, banner and its words are three
			// things with the same 110 in `higher`, or they would drift apart. `acts("nv")` is
			// spread before `idle` and `tired`, so those two win over states of the same name. The
			// luggage is anchored at its lower edge and set at 117, just at the roof line, so
			// scaling it doesn't lift it off. The signs of all wishes share one place and start
			// hidden.
			things: (acts) => [
				roadside("rolls"),
				thing("sea", sea).at(0, 350).hidden(),
				higher(thing("", icon("small-airplane", 190)).turned(-34).at(120, 478).scaled(0.62), 110),
				higher(thing("", banner).at(-44, 473), 110),
				higher(words("去哪儿都行", 40, [210, 76], 0x4a2c18).at(-56, 473), 110),
				thing("caravan", caravan)
					.at(405, -180)
					.holding(words("随便旅行社", 48, [360, 56], 0x1f6f5c).at(20, -30)),
				thing("", seats).at(-85, -170),
				person(
					"driver",
					"man-beard",
					{ clothes: "shirt", top: "green", legs: false },
					{
						later: drives(false, "plain"),
						idle: drives(),
						speaks: drives(true),
					},
					{ scarf: { wears: silkScarf } },
				)
					.at(-276, -420)
					.scaled(1.14),
				draggable(
					person(
						"nv",
						"woman-blonde-hair",
						{ clothes: "tshirt", top: "rosy", legs: false },
						{
							...acts("nv"),
							idle: posing({ ...FOLDED_ARMS, head: 1 }, { face: "cross", looks: "left" }),
							tired: posing({ ...FOLDED_ARMS, head: 7 }, { face: "tired" }),
						},
						{ hat: { hat: icon("womans-hat", 170) }, scarf: { wears: silkScarf } },
					),
					"nv",
				)
					.at(-60, -424)
					.scaled(1.18)
					.holding(thing("belted", strap).at(6, 158).scaled(-1, 1).hidden()),
				moving("radio", icon("radio", 72), { idle: shake(), off: still() })
					.at(-346, -216)
					.holding(thing("notes", icon("musical-notes", 66)).at(-92, 110)),
				thing("", steering).at(-268, -222),
				atTheDoor(companion()),
				nearer(thing("", luggage).anchor(0.5, 0).at(70, 117).scaled(1.16), 1.26),
				// Who sits behind the windscreen can be pressed through it.
				thing("", frame).at(-104, -60).scaled(1.12, 1).faded(250),
				twoLooks("shade", blind(34), blind(104)).at(-75, 66).inSight(),
				thing("camera", icon("camera", 90)).at(488, 60),
				thing("belt", rolledUp).at(205, -115),
				group(
					"wishes",
					Object.entries(WISHES).map(([key, sign]) => thing(key, thought(sign)).hidden()),
				).at(-90, 215),
				twoLooks(
					"cooler",
					crate({ width: 120, height: 100, color: "#6cc4f5" }),
					crate({ width: 120, height: 100, color: "#6cc4f5", open: true }),
				).at(318, -70),
			],
			speaker: "nv",
			items: {
				radio: {
					by: "tap",
					hint: "点一下车头的收音机，让它歇会儿",
					says: [
						["nv", "我都行！就是这首歌有点旧。"],
						["driver", "这是导航……"],
					],
				},
				hat: {
					look: icon("womans-hat", 110),
					at: [398, -75],
					plays: breathe({ face: "happy" }),
					hint: "右边房车里的草帽，给金发姑娘",
					says: [
						["nv", "我都行！就是帽子把发型压扁了。"],
						["nv2", "你今天没梳头啊。"],
					],
				},
				burger: {
					look: icon("hamburger", 100),
					at: [488, -75],
					plays: eat,
					hint: "右边房车里的汉堡，给金发姑娘",
					says: [
						["nv", "我都行！就是不吃葱、肉和面包。"],
						["nv2", "那你吃空气吧。"],
					],
				},
				fan: {
					look: turned(icon("folding-hand-fan", 100), 60),
					at: [385, 25],
					plays: work,
					lands: { look: "folding-hand-fan", at: [4, 172], size: 92, on: "nv" },
					hint: "右边房车顶上的扇子，给金发姑娘",
					says: "我都行！就是左边冷，右边热。",
				},
				shade: { by: "down", hint: "金发姑娘头顶的遮阳布，往下拉", says: "我都行！就是不晒了，又看不见云。" },
				lemon: {
					look: icon("lemon", 90),
					at: [318, -60],
					plays: drink({ sound: null }),
					hint: "点开右边的蓝箱子，把柠檬给金发姑娘",
					says: "我都行！就是路有点弯……呕。",
				},
				scarf: {
					look: silkScarf,
					plays: breathe({ face: "content" }),
					hint: "司机脖子上的丝巾，拖给金发姑娘",
					says: [
						["nv", "我都行！就是他的丝巾更软。"],
						["driver", "……我冷。"],
					],
				},
				nv2: {
					onto: "nv",
					hint: "把金发姑娘拖给黑发姑娘，换座",
					says: [
						["nv", "我都行！就是后面看不见前面。"],
						["nv2", "我就知道。"],
					],
				},
				nv: { onto: "nv2" },
				belt: {
					by: "tap",
					hint: "换好座位，点一下车边的红扣安全带",
					says: [["driver", "这个不能随便！系上！"]],
				},
				camera: {
					by: "tap",
					hint: "换好座位，点一下右边房车顶上的相机",
					// With her elbows in: she sits beside somebody.
					plays: posing(
						{ handL: [60, 40], handR: [80, 178] },
						{ face: "winking", thing: icon("camera", 90) },
					),
					says: "我都行！拍三百张，我挑一张。",
				},
				cooler: { by: "tap" },
			},
			voices: { nv: "girl", nv2: "woman", driver: "man" },
			lines: {
				1: ["nv2", "咱们去哪儿玩？"],
				2: ["nv", "我都行！随便！"],
				18: ["nv", "哇，大海！我都行……"],
				19: ["nv", "就是，有点想家了。"],
				20: ["nv", "等等！这个座位，我坐不惯！"],
				30: ["nv", "等等！头发都吹成鸡窝了！"],
				31: ["nv", "等等！我肚子还叫着呢！"],
				32: ["nv", "等等！车上好闷，没点风！"],
				33: ["nv", "等等！我的脸还晒着呢！"],
				34: ["nv", "等等！路太弯，我想吐！"],
				35: ["nv", "等等！我脖子还凉着呢！"],
				36: ["nv", "等等！这歌吵得我头疼！"],
				21: effect("camera", "4138_photo"),
				23: ["nv", "我都行！就是……想坐后面。"],
				24: ["nv2", "我不晒！你看她，头顶都冒烟了。"],
				25: ["nv2", "我是真的都行！先顾着她。"],
				22: ["driver", "八百公里，终于到了！"],
			},
		}),
	};
});
