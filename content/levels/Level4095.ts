/*
 * Sets up a level in which the player gathers ten pieces of evidence that a panda lives in a
 * woman's flat. The factory draws pairs of pictures, an innocent look and a telling one, and the
 * scene places them so that a tap, a pull or a dragged hammer can bring out the second. Some finds
 * take two steps: the curtain before the swing, the hammer for the box. The panda and the
 * policeman are in the room from the start, but hidden.
 */
import { Level4095 } from "../../game/subLevelCode4/Level4095";
import { cry, doll, eat, inStance, pictureOf, posing, shake, still, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, cutTo, disc, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import {
	carpet,
	curtain,
	fridge,
	lamp,
	pliers,
	sofa,
	table,
	tree,
	wardrobe,
	windowFrame,
} from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { ridesOn } from "../scene/landing";
import { paperMotto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { type Thing, thing } from "../scene/thing";

/**
 * Pictures that replace each other are mostly drawn in boxes of one size, since they share one
 * place in the scene. The wardrobe, for example, is 240 by 420 in its ajar, open and empty looks,
 * so it doesn't jump when it changes.
 */
export default level(Level4095, () => {
	/** Whoever has such nails needs more than scissors. */
	const nails = picture(
		"cut claws beside pliers",
		180,
		62,
		() =>
			at(52, 34, at(-50, -50, markup(pliers())), 1, 52) +
			[
				[112, 50, 0],
				[138, 46, 24],
				[160, 52, -14],
			]
				.map(([x, y, turn]) =>
					at(
						x,
						y,
						shape("M-13 5Q-8 -15 13 -9Q3 -5 0 7Q-7 10 -13 5z", "#2b2531") +
							line("M-8 0Q-4 -7 4 -8", "#8a7f9c", 3),
						1,
						turn,
					),
				)
				.join(""),
	);
	// One drawing supplies the bamboo in the fridge, the bin and the crate. Its height of 220 is
	// also the divisor in bamboo below, so the two numbers must change together.
	const stalks = tree({ style: "bamboo", width: 150, height: 220 });
	// Scales the stalks to the height asked for and centres them in a square of that size. For 92
	// the scale is 92 / 220, about 0.42, which gives a bundle 92 high and about 63 wide.
	const bamboo = (size: number) => hang(stalks, size / 2, size / 2, size / 220);

	// Three bundles stand at y 27, 123 and 219; the step of 96 leaves 4 between bundles of 92.
	// Their x of 44 centres them, as (180 - 92) / 2 = 44.
	const full = picture(
		"fridge of bamboo",
		180,
		400,
		() =>
			markup(fridge({ width: 180, height: 400, open: true })) +
			times(3, (i) => at(44, 27 + i * 96, bamboo(92))),
	);

	/** He has slid against the door in his sleep. */
	const sleeper = pictureOf(
		"panda asleep",
		inStance(doll("man-bald", { animal: "panda", build: "fat" }), {
			face: "asleep",
			lean: -13,
			head: -14,
			handR: [100, 20],
		}),
	);
	/** It doesn't quite close over whoever sleeps in there. */
	const shutWardrobe = picture(
		"wardrobe that stands ajar",
		240,
		420,
		() =>
			markup(wardrobe({ width: 240, height: 420 })) +
			box(84, 34, 140, 350, "#2c1a14", 3) +
			cutTo(84, 34, 156, 350, hang(sleeper, 62, 158, 0.86)) +
			// A paw of his hangs out over the frame.
			line("M98 206Q78 214 70 236", "#2b2531", 30) +
			[60, 70, 80].map((x) => line(`M${x} 240v8`, "#6a5f78", 3)).join("") +
			// The door that he has pushed open, from its edge.
			shape("M214 34L238 18V402L214 384z", "#b97a4a") +
			shape("M214 34L219 31V387L214 384z", "#f0c795"),
	);

	// Uses the same sleeper as the ajar wardrobe, so a change to him shows in both. There he is
	// cut to the gap beside the door; here he is drawn whole over the open wardrobe.
	const husband = picture(
		"somebody in the wardrobe",
		240,
		420,
		() => markup(wardrobe({ width: 240, height: 420, open: true })) + hang(sleeper, 112, 206, 0.82),
	);

	// The bundles are placed at negative y so that they stick out of the bin: the first reaches
	// from -30 to 30, half of it above the box. Cutting this picture to its 120 by 120 would take
	// the tops off.
	const peelings = picture(
		"bin of peelings",
		120,
		120,
		() => markup(icon("wastebasket", 120)) + at(10, -30, bamboo(60)) + at(52, -36, bamboo(60)),
	);

	/** What she sees from her window. */
	const swing = picture(
		"tyre on a rope",
		96,
		170,
		() => line("M48 0V96", "#9a6238", 8) + at(0, 74, markup(icon("wheel", 96))),
	);
	// Has the size and colour of the pulled curtain below, because twoLooks puts the two in one
	// place and they must pass for one curtain.
	const drawn = picture("drawn curtain", 280, 270, () =>
		markup(curtain({ width: 280, height: 270, color: "#8fb0ea" })),
	);
	// Shared by the window in the room and the frame inside the pulled curtain, so both keep one
	// size. The curtain's copy is drawn without its pane, which lets the swing behind it be seen.
	const pane = { width: 240, height: 230 };
	/** The swing is behind them. */
	const pulled = picture(
		"pulled curtain",
		280,
		270,
		() =>
			at(20, 24, markup(windowFrame({ ...pane, pane: false }))) +
			markup(curtain({ width: 280, height: 270, color: "#8fb0ea", open: true })),
	);

	// The odd and even tufts differ in colour, giving three pale and two dark. Their strokes use
	// relative curves, so a pair of numbers moves the whole tuft: 36, 34 starts its three strokes
	// at 20, 38, then 24, 44 and 32, 48.
	const sheet = picture(
		"sheet with hairs",
		190,
		130,
		() =>
			shape("M10 8Q60 -4 112 6T182 10L188 112Q170 132 148 118T104 122T58 120T6 114z", "#f7f4ee") +
			line("M48 14Q40 66 54 108M98 10Q106 62 96 112M146 14Q138 64 150 108", "#d9d2c6", 6) +
			// Tufts of two colours.
			[
				[36, 34],
				[80, 62],
				[126, 36],
				[152, 84],
				[46, 90],
			]
				.map(([x, y], i) =>
					line(
						`M${x - 16} ${y + 4}q8 -16 24 -14M${x - 12} ${y + 10}q10 -14 28 -10M${x - 4} ${y + 14}q8 -10 22 -6`,
						i % 2 ? "#3a3340" : "#b9b4bd",
						5,
					),
				)
				.join(""),
	);
	/** Planks, and a nail at each end of them. */
	const nailed = (open: boolean) =>
		picture(
			`nailed box ${open}`,
			150,
			120,
			() =>
				(open ? box(8, 2, 134, 30, "#6a4226", 4) : "") +
				times(open ? 2 : 3, (i) => {
					// Planks are counted from the bottom: y is 80, then 42, then 4. A plank is 36
					// high, so 2 remain between neighbours. The open box leaves out the one at 4,
					// and the dark strip from y 2 to 32 shows in its place.
					const y = 118 - (i + 1) * 38;
					return (
						box(4, y, 142, 36, i % 2 ? "#c98f52" : "#d9a266", 4) +
						line(`M34 ${y + 12}H112M50 ${y + 24}H124`, "#b57c42", 3) +
						[16, 134].map((x) => disc(x, y + 18, 7, "#59657a") + disc(x - 2, y + 16, 3, "#dfe6ee")).join("")
					);
				}),
		);
	/** She holds it behind her back, as far as that goes. */
	const withGlass = (owner: Thing) => [
		owner,
		ridesOn(thing("glass", icon("glass-of-milk", 84)).at(238, -128), owner, "handR"),
	];
	// The x goes 52, 148, 244 while y goes 0, 26, 0, which makes the prints step from side to
	// side. The picture has to stay smaller than the carpet of 400 by 118 that lies over it at the
	// same point.
	const prints = picture("prints", 390, 110, () =>
		times(3, (i) => at(52 + i * 96, (i % 2) * 26, markup(icon("paw-prints", 86)))),
	);

	// Ten items have a hint, matching the ten in the title. The other three, xiangzi, lianzi and
	// glass, are the objects through which a find is made, and the hints of chuizi, chuanglian and
	// shou lead to them. An eleventh find would need the title changed as well.
	return {
		row: {
			configId: 4095,
			levelName: "指证犯人",
			title: "动物园丢了熊猫！\n在她家找出10个证据",
			time: 120,
			tipType: "E",
		},
		...itemScene(Level4095, {
			place: room({ time: "night", ownLamp: true, plain: true, wall: "#e4ecd2" }),
			// The order matters where things overlap. The swing comes after the window and before
			// the curtain, the prints before the carpet, and the baby bottle before the table, so
			// that each cover lies over what it hides. withGlass returns the woman and her glass
			// as two things, the glass riding on her right hand, which lets it be tapped by
			// itself.
			things: () => [
				paperMotto("本屋没有熊猫"),
				thing("", lamp({ style: "hanging", height: 180, on: true })).at(322, 440),
				thing("", windowFrame({ ...pane, time: "night" }))
					.at(138, 364)
					.scaled(0.85),
				moving("chuanglian", swing, { idle2: shake() }).at(114, 298).scaled(0.85),
				twoLooks("lianzi", drawn, pulled).at(138, 360).scaled(0.85),
				moving("guizi", shutWardrobe, {
					idle2: still({ shows: husband }),
					empty: still({ shows: wardrobe({ width: 240, height: 420 }) }),
				})
					.at(-178, -250)
					.scaled(1.52)
					.inSight(),
				moving("bingxiang", fridge({ width: 180, height: 400 }), { idle2: still({ shows: full }) }).at(
					286,
					-130,
				),
				thing("snore", icon("zzz", 84)).at(-214, 288),
				thing("zhijia", nails).at(-262, 402),
				thing("shafa", sofa({ width: 280, height: 170, color: "#e8a06c" })).at(96, -70),
				thing("", prints).at(20, -440),
				thing("ditan", carpet({ width: 400, height: 118, color: "#7fb7a0" })).at(20, -440),
				thing("", icon("baby-bottle", 100)).at(246, -468),
				thing("chaji", table({ width: 260, height: 140, cloth: "#ffb3a0" })).at(246, -458),
				thing("", sofa({ width: 330, height: 220, color: "#e8a06c" })).at(-282, -412),
				thing("chuangdan", sheet).at(-262, -372).scaled(1.1),
				moving("lajitong", icon("wastebasket", 104), { idle2: still({ shows: peelings }) }).at(-70, -312),
				twoLooks(
					"xiangzi",
					nailed(false),
					picture("crate of shoots", 150, 120, () => markup(nailed(true)) + at(30, -40, bamboo(90))),
				).at(290, -240),
				withGlass(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "tunic", top: "yellow" },
						{
							idle: posing(
								{ handL: [128, 176], handR: [66, 40], lean: 14, head: -4, legL: -4, legR: 22 },
								{ mouth: "teeth", watches: "down right" },
							),
							shuohua: talk({ face: "scared" }),
							idle4095_12: cry(),
						},
						{ shou: { holds: icon("glass-of-milk", 90) } },
					)
						.at(126, -350)
						.scaled(1.4),
				),
				person(
					"xiongmao",
					"man-bald",
					{
						pose: "sits",
						animal: "panda",
						holds: icon("popcorn", 90),
					},
					{ idle: eat({ thing: icon("popcorn", 90) }) },
				)
					.at(108, -258)
					.scaled(1.28)
					.hidden(),
				person(
					"jingcha",
					"man-police-officer",
					{ clothes: "uniform", top: "blue" },
					{ idle: posing({ handL: [122, 92], handR: [122, 96], lean: -4, head: -4 }, { face: "desperate" }) },
				)
					.at(-200, -312)
					.scaled(1.12)
					.hidden(),
			],
			speaker: "nv",
			items: {
				zhijia: {
					by: "tap",
					hint: "点一下衣柜顶上的黑指甲和红钳子",
					says: "这是我剪的指甲！我……指甲比较厚。",
				},
				lajitong: { by: "tap", hint: "点一下垃圾桶，翻翻看", says: "一桶竹子皮？我减肥，吃素。" },
				chuizi: {
					look: flat(icon("hammer", 110)),
					at: [300, -388],
					onto: "xiangzi",
					hint: "右边的锤子，拖给钉死的木箱",
					says: "一箱竹笋！凑单才便宜嘛。",
				},
				xiangzi: { by: "tap", says: "快递！钉死的，谁也打不开！" },
				chuangdan: {
					by: "tap",
					hint: "点一下左边小沙发上的床单",
					says: "黑白的毛？我染头发，染了一半。",
				},
				bingxiang: { by: "tap", hint: "点一下右边的冰箱，饿了吗？", says: "一天四十斤竹子，我胃口好！" },
				ditan: { by: "left", hint: "按住中间的蓝地毯，往左拉", says: "脚印？我光脚走的。我脚……有点圆。" },
				lianzi: { by: ["right", "left"] },
				chuanglian: {
					by: "tap",
					hint: "先把蓝窗帘往右拉，再点一下窗外的木轮",
					says: "窗外的木轮秋千？我自己玩的！",
				},
				chaji: { by: "right", hint: "按住右下角的茶几，往右推", says: "奶瓶？我睡前也要喝奶的！" },
				shou: {
					by: "tap",
					onto: "nv",
					hint: "点一下她背后那杯牛奶",
					says: "手里？一盆牛奶……一杯！一杯牛奶！",
				},
				glass: { by: "tap" },
				guizi: { by: "tap", hint: "点一下打呼噜的衣柜", says: "那是我老公！他……天天熬夜！" },
			},
			voices: { nv: "woman", jingcha: "man" },
			lines: {
				13: ["nv", "熊猫？我家没有熊猫！随便看！"],
				11: ["nv", "好吧……可是，是它自己按的门铃！"],
				12: ["jingcha", "它说，看完这集再走。"],
				14: effect("siren", "4095_police"),
			},
		}),
	};
});
