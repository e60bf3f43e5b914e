/*
 * Builds a spotting scene round an overloaded sedan chair with fifteen riders to be tapped. The
 * riders stand in three lists by depth: behind the chair, in its window and before it. The same
 * tuples give both the pictures in the scene and the words told about each rider. The bearers have
 * straining poses that fit a bent pole and raised ones that fit a straight pole. Later things
 * cover earlier ones, so the order of the scene's list makes the window work.
 */
import { Level4285 } from "../../game/subLevelCode4/Level4285";
import { cheer, type Face, type HeadName, handsOn, type Motions, posing, shake } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, disc, drawing, hang, oval, picture, shape, line as stroke, times } from "../kit/shapes";
import { bush } from "../kit/things";
import { level, line } from "../level";
import { banner } from "../scene/banner";
import { clickScene, sought, under } from "../scene/clickScene";
import { put } from "../scene/findScene";
import { fingersOver } from "../scene/landing";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { inFront } from "../scene/tall";
import { group, thing } from "../scene/thing";

/**
 * The order of the fields matters: ride reads the first five, and the texts skip four with bare
 * commas to reach says.
 */
type Rider = readonly [name: string, look: IconName, x: number, y: number, size: number, says: string];

export default level(Level4285, () => {
	// The front is 200 wider, so with equal centres its x values are the chair's plus 100: the
	// window from 140 to 420 lies at 240 to 520 there, between the curtains' outer edges at 236
	// and 524. Both need the same place and scale.
	const chair = picture(
		"sedan chair",
		560,
		640,
		() =>
			// Its eaves turn up, so that nobody slips off; where the elephant sits, they don't any more.
			shape(
				"M280 14Q330 92 486 100Q522 100 544 68Q552 134 492 150H68Q-2 150 0 84Q20 126 76 138Q206 142 232 92Q264 56 280 14z",
				"#f2b632",
			) +
			stroke("M280 40Q266 96 214 136M280 40Q298 96 384 136M280 44V138", "#cf8f1c", 6) +
			stroke("M4 92Q24 130 78 142Q208 146 236 96Q266 62 280 22Q330 98 486 106Q522 104 542 74", "#ffe08a", 6) +
			disc(280, 22, 22, "#e8343c") +
			box(58, 138, 444, 26, "#b5252b", 12) +
			box(96, 163, 368, 403, "#dd3b3f") +
			box(140, 200, 280, 250, "#5a1620", 18) +
			[96, 452].map((x) => box(x, 160, 14, 420, "#f2b632")).join("") +
			times(7, (i) => disc(120 + i * 54, 172, 12, "#f7cf5a")) +
			box(84, 556, 392, 30, "#b5252b", 10),
	);
	/** What hides half of those inside: the curtains and the wall below the window; and the pole on which it is carried. */
	const front = picture(
		"front of the sedan chair",
		760,
		640,
		() =>
			["M236 196H276Q274 330 242 452H236z", "M524 196H484Q486 330 518 452H524z"]
				.map((drape) => shape(drape, "#f0646a"))
				.join("") +
			box(210, 444, 340, 112, "#dd3b3f") +
			box(226, 440, 308, 16, "#f2b632", 8),
	);

	/** He has let himself down into the window. */
	const ninja = picture(
		"ninja on his rope",
		92,
		112,
		() => stroke("M46 0V50", "#d9b98a", 6) + hang(icon("ninja", 92), 46, 66),
	);

	const legs = picture("legs below the sedan chair", 110, 96, () =>
		[18, 70].map((x) => box(x, 0, 20, 76, "#ffd3b0", 6) + box(x - 10, 70, 36, 24, "#e8343c", 10)).join(""),
	);

	/** The firecrackers have been let off already. */
	const scraps = drawing("scraps of firecrackers", 620, 230, () =>
		times(46, (i) => {
			// The remainders scatter the scraps without chance, alike at each drawing. For i = 5,
			// 685 % 580 gives x 125 and 355 % 200 gives y 171; x stays below 600 and y below 216,
			// inside the picture.
			const [x, y] = [20 + ((i * 137) % 580), 16 + ((i * 71) % 200)];
			const color = (["#e0343c", "#f0656a", "#f2b632"] as const)[i % 3] ?? "#e0343c";
			return at(x, y, oval(0, 0, 5 + y * 0.035, 2.4 + y * 0.016, color), 1, (i * 47) % 90);
		}),
	);
	const pole = (bend: string) =>
		picture(
			{ name: `pole ${bend}`, furnishes: true },
			780,
			110,
			() => stroke(bend, "#6f3a20", 34) + stroke(bend, "#9a5a34", 26) + at(0, -6, stroke(bend, "#c8854f", 6)),
		);
	/** It bends under the weight of them all. */
	const bentPole = pole("M16 24Q120 18 220 52Q390 102 560 52Q660 18 764 24");
	// Its ends lie only 2 units lower than the bent one's, while the middle goes from y 77 up to
	// 26.
	const straightPole = pole("M16 26H764");
	/** He has the pole at his shoulders, a hand on each side, and doesn't get up with it. */
	const bears = (x: number, face: Face, { crouch = 30, up = 0, sag = 28 } = {}) => {
		// The sign tells which hand is the outer one. For x = -254 the left hand is at -346, -180,
		// and the right one reaches inwards to -144 and 28 lower, to -208, where the pole sags.
		// For 254 it is mirrored.
		const out = Math.sign(x);
		return handsOn(
			posing({ crouch, lean: -3 * out, head: 5 * out, legL: -20, legR: 20 }, { face, carries: true }),
			{
				left: [x - (out < 0 ? 92 : 110), -180 + up - (out < 0 ? 0 : sag)],
				right: [x + (out < 0 ? 110 : 92), -180 + up - (out < 0 ? sag : 0)],
			},
		);
	};
	// Without the sag both hands are at one height, -180 + 30 = -150, as the straight pole needs.
	const LIFTED = { crouch: 0, up: 30, sag: 0 };
	// The poses need the same x as the place, because the hands are given in the scene's
	// coordinates.
	const bearer = (name: string, head: HeadName, x: number, more: Motions = {}) =>
		person(
			name,
			head,
			{ clothes: "tunic", top: "blue" },
			{ idle: bears(x, "straining"), lifts: bears(x, "happy", LIFTED), ...more },
		)
			.at(x, -392)
			.scaled(1.04);
	// The list is used twice: the men come before the pole, their fingers again after it, so that
	// the hands close round the wood.
	const bearers = [
		bearer("jiaofu", "man-bald", -254),
		bearer("jiaofu2", "man-beard", 254, { stares: bears(254, "shocked", LIFTED) }),
	];
	/** Rolled out for her as far as the bridegroom's house. */
	const carpet = picture(
		{ name: "red carpet", flat: true },
		920,
		620,
		() =>
			shape("M324 0H596L912 620H8z", "#a32540") +
			stroke("M346 0L60 620M574 0L860 620", "#ffc95a", 9) +
			[70, 190, 340, 520]
				.map((y, i) => {
					const [wide, high] = [42 + i * 16, 22 + i * 8];
					return shape(`M460 ${y - high}L${460 + wide} ${y}L460 ${y + high}L${460 - wide} ${y}z`, "#ffc95a");
				})
				.join(""),
	);
	const BEHIND: readonly Rider[] = [
		["公鸡", "rooster", -92, 400, 96, "我负责喊：“起——轿——”"],
		["自行车", "bicycle", 70, 322, 132, "万一你们抬累了，骑我。"],
		["猪", "pig", -116, -290, 136, "我是聘礼，顺便回趟娘家。"],
		["电子琴", "musical-keyboard", 16, -299, 128, "没有我，婚礼多安静。"],
		["石头", "rock", 134, -295, 110, "压轿子用的，怕风。"],
		["大象", "elephant", -106, 296, 244, "我就坐个边儿。"],
		["猫", "cat", 138, 266, 100, "我是陪嫁。"],
		["鹅", "goose", -258, 250, 104, "迎亲要带一只鹅，你们忘了。"],
	];
	const INSIDE: readonly Rider[] = [
		["雪人", "snowman", -90, -17, 123, "里面凉快。……我化了几斤？"],
		["忍者", "ninja", -86, 88, 92, "你看不见我。"],
		["青蛙", "frog", 81, -116, 84, "我是王子，顺路找个人亲一下。"],
		["电视机", "television", 88, -31, 114, "听说婆家的太小。"],
	];
	const OUTSIDE: readonly Rider[] = [
		["外卖车", "motor-scooter", 226, 244, 124, "新娘点的奶茶，超时了！"],
		["猴子", "monkey", 184, 62, 124, "我是乐队。全部的乐队。"],
		["西瓜", "watermelon", -88, -116, 92, "我是路上解渴的。"],
	];
	// 8 + 4 + 3 make the 15 of the title. Names must differ, since the texts are keyed by them and
	// a second one would replace the first.
	const RIDERS = [BEHIND, INSIDE, OUTSIDE].flat();
	const ride = (riders: readonly Rider[]) =>
		riders.map(([name, look, x, y, size]) => {
			// He is recognised by his name: renamed in the list alone, he would be a plain icon
			// without rope and basket.
			if (name === "忍者") return under(put("basket", x, y - 6, 104), sought(name, ninja, x, y + 10, size));
			return sought(name, look, x, y, size);
		});

	return {
		row: {
			configId: 4285,
			levelName: "花轿太重了",
			title: "轿子怎么抬不动？\n点出15位搭便车的",
			time: 150,
			tipType: "D",
		},
		card: { at: [0, 40], width: 700 },
		...clickScene(Level4285, {
			marker: true,
			place: villageRoad({ only: ["road", "houses", "tree"] }),
			things: [
				banner("超载必究", 0, 612, "#7a4fa8"),
				thing("", carpet).at(0, -610),
				ride(BEHIND),
				moving("tui", legs, { runs: shake({ length: 0.5 }) })
					.at(0, -324)
					.scaled(1.4)
					.hidden(),
				thing("", scraps).at(20, -530),
				thing("jiaozi", chair).at(0, -2).scaled(1.01),
				ride(INSIDE),
				group(
					"qianmian",
					person("xinniang", "woman-with-veil", { clothes: "gown", top: "red" }, { lifted: cheer() })
						.at(0, -228)
						.scaled(0.6),
					thing("", front).at(0, -2).scaled(1.01),
				),
				ride(OUTSIDE),
				...bearers,
				twoLooks("pole", bentPole, straightPole).at(0, -206),
				bearers.flatMap((who) => fingersOver(who)),
				inFront(thing("", bush({ width: 230, height: 130, flowers: "#ff9db8" })).at(-262, -466)),
				inFront(thing("", bush({ width: 190, height: 110, flowers: "#fff0a8" })).at(284, -476)),
			],
			tells: Object.fromEntries(
				RIDERS.map(([name, , , , , says]) => [name, [`轿子上有一位：${name}`, says] as const]),
			),
			speech: [
				line(1, "jiaofu", "起！……您又吃了？", "man"),
				line(20, "jiaofu2", "轻了！……新娘怎么在自己走？", "man"),
			],
			bubbles: ["jiaofu", "jiaofu2"],
		}),
	};
});
