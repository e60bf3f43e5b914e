/*
 * Lays out a living room in which a father is loaded with twelve things, from an iron bar to the
 * dog. The function handed to level draws its own pictures first, then returns the table row, two
 * sound clips and what itemScene makes of the scene. There, things lists what stands in the room,
 * and items what the player moves. The two meet through names: an item's onto repeats the name of
 * a thing or an area, so a renamed thing must be renamed there too.
 */
import type { Picture } from "../../engine";
import { Level4065 } from "../../game/subLevelCode4/Level4065";
import { cheer, handsOn, laugh, motion, posing, shake, shiver, still, swing, walk } from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { barbell, board, curtain, door, dumbbell, electricFan, tyre } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { area, thing } from "../scene/thing";

/**
 * The pictures come before the return because the scene needs some of them twice: SHOES and MACE
 * are both the look of an item and a load on the man. A bar must be wider than 16, as its
 * highlight is inset by 8 at either end: bar(720) gets one of 704.
 */
export default level(Level4065, () => {
	const bar = (width: number) =>
		picture(
			`iron bar ${width}`,
			width,
			22,
			() => box(0, 0, width, 22, "#6b7686", 11) + box(8, 4, width - 16, 5, "#aeb8c6", 3),
		);
	/** As it lies in the tray. */
	const ROD = picture(
		"iron rod",
		110,
		110,
		() => line("M12 98L98 12", "#6b7686", 18) + line("M14 92L92 14", "#aeb8c6", 5),
	);
	// The order of the parts matters, since later ones cover earlier ones. The chain ends at
	// 56,56, about 25 from the ball's centre, so the ball of radius 28 hides its loose end.
	const MACE = picture(
		"spiked ball on a chain",
		110,
		120,
		() =>
			line("M96 8Q70 4 66 26T56 56", "#8d97a6", 9) +
			times(8, (i) => {
				// Eight steps of an eighth of a turn make a full circle, so the spikes are evenly
				// spread.
				const turn = (i * Math.PI) / 4;
				// A spike runs from the centre out to 38. The ball covers the first 28, which
				// leaves 10 showing. With y growing downwards, a quarter turn ends at 50,118, just
				// inside the height of 120.
				return line(`M50 80L${50 + 38 * Math.cos(turn)} ${80 + 38 * Math.sin(turn)}`, "#4b5160", 10);
			}) +
			disc(50, 80, 28, "#6b7686") +
			disc(42, 71, 8, "#aeb8c6"),
	);
	/** One can smell them from here. */
	const SHOES = picture("smelly shoes", 120, 110, () =>
		[
			hang(icon("running-shoe", 78), 42, 66),
			hang(icon("running-shoe", 78), 78, 76),
			line("M30 30q-9 -10 0 -20M58 26q-9 -11 0 -22M88 34q-9 -10 0 -20", "#8fb53c", 6),
		].join(""),
	);
	// The droplet is what tells it from the empty bucket in the same tray, and the hint relies on
	// it.
	const WATER = picture("bucket of water", 110, 110, () =>
		[hang(icon("bucket", 100), 55, 60), hang(icon("droplet", 44), 55, 66)].join(""),
	);
	// The bucket is drawn last, so that it covers the top of the stream and the water seems to
	// come out of it.
	const POUR = picture(
		{ name: "water that is poured", flies: true },
		120,
		170,
		() =>
			shape("M64 60Q40 70 44 168H64Q62 96 84 74z", "#6cc4f5") +
			line("M56 84Q50 110 54 160", "#d8f1ff", 5) +
			hang(icon("bucket", 84), 78, 46),
	);

	/** It hangs from the bar by a rope. */
	const onRope = (what: Picture, size: number) => {
		// The longer side decides, so nothing gets wider than size or loses its proportions.
		// Something 200 by 100 at size 130 is scaled by 0.65.
		const scale = size / Math.max(what.width, what.height);
		// In that example it is 65, so a flat thing gets a low picture without empty space below
		// it.
		const height = what.height * scale;
		// The upper 34 are bare rope. The rope goes on to the middle of the thing, which is drawn
		// over it, so no gap shows where the thing is narrow at the top.
		return picture(
			`${what.name} on a rope`,
			size,
			height + 34,
			() =>
				line(`M${size / 2} 0V${34 + height / 2}`, "#b98a52", 6) +
				hang(what, size / 2, 34 + height / 2, scale),
		);
	};
	/** It is tied round his waist. */
	const onBelt = (what: Picture, x: number) =>
		picture(
			`${what.name} on a belt`,
			196,
			what.height + 16,
			() => line("M6 8Q98 30 190 8", "#b98a52", 9) + hang(what, x, what.height / 2 + 14),
		);
	// With its 34 of rope the bucket comes to 110 by 144. FULL has these numbers written out, so
	// both must change together.
	const BUCKET = onRope(icon("bucket", 110), 110);
	// Same box as BUCKET, with BUCKET in its middle at 55,72: when the states of 3tietong that end
	// in _2 show this one instead, the bucket stays where it was.
	const FULL = picture("full bucket on a rope", 110, 144, () =>
		[hang(BUCKET, 55, 72), hang(icon("droplet", 46), 55, 96), hang(icon("droplet", 26), 16, 60)].join(""),
	);
	/** It hangs still at first, and sways with him later. */
	const load = (name: string, what: Picture, x: number, y: number) =>
		moving(name, what, { idle2: shake({ length: 1.2 }), idle3: shake() })
			.at(x, y)
			.hidden();

	// These are places in the room, not on his body: y is that of the bar 2tiegan, and x is
	// equally far to both sides. Three of his poses share them, so if the bar moves, these must
	// follow.
	const HANDS = { left: [-166, -22], right: [166, -22] } as const;
	/** She has him above her with both hands. */
	const lifts = motion(2, { face: "friendly" }, (share, _, length) => ({
		handL: [60, 276 + 4 * swing(share, length, 1)],
		handR: [60, 276 + 4 * swing(share, length, 1)],
		// Straight below him.
		crouch: 4,
	}));

	// The title's twelve are the items that end up on him; the curtain, the two tangerines and the
	// two melons are steps on the way. What itemScene returns is spread last, so it would win over
	// a row or clips of its own.
	return {
		row: {
			configId: 4065,
			levelName: "健身达人",
			title: "爸爸说他力气最大！\n12样，全放到他身上",
			time: 120,
			tipType: "E",
		},
		clips: [effect("pour", "4065_7"), effect("door", "4028_12")],
		...itemScene(Level4065, {
			place: livingRoom({ only: [], time: "day" }),
			// weiA, weiB and weiC are the three places of the fruit. The tangerine at -318 goes
			// onto weiB, where the other one lies, or that one goes onto weiA; the melons do the
			// same one place further on, and the watermelon lies at weiC. An item that starts in
			// the room must keep the x and y of its area.
			things: () => [
				motto("今天练，明天也练", "red"),
				area("weiA", -318, -362, 80, 80),
				area("weiB", -228, -362, 80, 80),
				area("weiC", -136, -362, 80, 80),
				thing("", board({ width: 190 })).at(-270, 72),
				thing("chuanlian", curtain({ width: 190, height: 260 })).at(-270, 190),
				thing("bg2", livingRoom({ only: [], seed: 2, plain: true })).hidden(),
				thing("door1", door({ height: 470, width: 230 }))
					.at(250, 105)
					.hidden(),
				thing("door2", door({ height: 470, width: 230, open: true }))
					.at(250, 105)
					.hidden(),
				thing("2tiegan", bar(720)).at(0, -22).hidden(),
				person(
					"nan",
					"man-beard",
					{ clothes: "sporty", top: "red", build: "tall" },
					{
						idle: posing({ handL: [122, 190], handR: [122, 190] }, { face: "sly" }),
						idle_jutie1: handsOn(posing({}, { face: "happy" }), HANDS),
						idle_jutie2: handsOn(posing({ crouch: 6 }, { face: "straining" }), HANDS),
						idle_jutie3: handsOn(shiver({ face: "desperate" }), HANDS),
						gapes: handsOn(posing({}, { face: "shocked" }), {
							left: [-166, 192],
							right: [166, 192],
						}),
					},
				)
					.at(0, -300)
					.scaled(1.15),
				moving("3tietong", BUCKET, {
					idle2: shake({ length: 1.2 }),
					idle3: shake(),
					idle_2: still({ shows: FULL }),
					idle2_2: shake({ length: 1.2, shows: FULL }),
					idle3_2: shake({ shows: FULL }),
				})
					.at(-300, -164)
					.hidden(),
				load("5luntai", onRope(tyre(), 104), -214, -158),
				load("4gangling", onRope(barbell(), 124), 216, -128),
				load("6dianshan", onRope(electricFan(), 130), 318, -184),
				load("8xie", SHOES, -112, -30),
				load("9liuxngchui", MACE, 114, -36),
				load("12xigua", icon("watermelon", 110), 218, -32),
				load("10shitou", onBelt(icon("rock", 96), 54), 0, -196),
				load("11yaling", onBelt(dumbbell(), 142), 0, -176),
				load("13gou", icon("dog", 140), 0, 190),
				thing("7daoshui", POUR).at(-276, 50).hidden(),
				person(
					"nan2",
					"man",
					{ clothes: "uniform", top: "yellow", hat: billedCap(), holds: icon("package", 100) },
					{ idle: posing({ handL: [70, 42], handR: [70, 110] }, { face: "friendly" }) },
				)
					.at(258, -480)
					.hidden(),
				person(
					"boy",
					"boy",
					{ clothes: "tshirt", top: "yellow", build: "small" },
					{
						idle: posing({ handL: [96, 150], handR: [96, 150] }, { face: "happy", looks: "up left" }),
						cheers: cheer(),
					},
				)
					.at(250, -384)
					.scaled(0.86),
				person(
					"nv",
					"woman-curly-hair",
					{ clothes: "apron", top: "sky", build: "thin" },
					{ idle: walk(), lifts, laughs: laugh() },
				)
					.at(560, -500)
					.scaled(1.05)
					.hidden(),
			],
			isFixed: true,
			onto: ["nan", "2tiegan", "3tietong"],
			tray: { columns: 9, cell: 77 },
			items: {
				tiegan: { look: ROD, hint: "铁棍给爸爸，先扛上肩", says: [["boy", "哇！……这不是晾衣杆吗？"]] },
				tietong: {
					look: "bucket",
					hint: "空铁桶给爸爸，挂在铁棍上",
					says: [["nan", "一只桶？我还以为是耳环。"]],
				},
				ganglin: { look: barbell(), hint: "蓝色的长杠铃给爸爸", says: [["boy", "爸爸，你脸上下雨了！"]] },
				luntai: { look: tyre(), hint: "轮胎给爸爸", says: [["boy", "轮胎！……那咱家的车呢？"]] },
				dianshan: {
					look: electricFan(),
					hint: "电扇给爸爸，吹吹汗",
					says: [["nan", "来得正好！……谁去插个电？"]],
				},
				shuitong: {
					look: WATER,
					hint: "先挂空铁桶，再把带水滴的桶拖给它",
					says: [["boy", "桶满了！爸爸，你也在滴水！"]],
				},
				chouxie: {
					look: SHOES,
					hint: "臭鞋给爸爸，捏住鼻子",
					says: [["boy", "爸爸，别憋气！这是你自己的鞋！"]],
				},
				liuxingchui: {
					look: MACE,
					hint: "带刺的铁球给爸爸，轻点",
					says: [["boy", "这个是妈妈捶背用的！"]],
				},
				chuanlian: { by: "right" },
				shitou: {
					look: "rock",
					at: [-318, 126],
					hint: "左边的窗帘往右拉，石头给爸爸",
					says: [["boy", "压咸菜的石头！妈妈一只手就搬了！"]],
				},
				yaling: {
					look: dumbbell(),
					hint: "灰色的短哑铃给爸爸",
					says: [["nan", "哑铃……两公斤……轻……轻点放……"]],
				},
				chengzi1: { look: "tangerine", at: [-318, -362], onto: "weiB" },
				chengzi: { look: "tangerine", at: [-228, -362], onto: "weiA" },
				hamigua: { look: "melon", at: [-136, -362], onto: ["weiA", "weiB"] },
				hamigua2: { look: "melon", at: [-228, -362], onto: "weiC" },
				xigua: {
					look: "watermelon",
					at: [-136, -362],
					hint: "橙子拖到橙子上，瓜拖到瓜上，西瓜给爸爸",
					says: [["boy", "水果越变越大，爸爸越变越矮！"]],
				},
				gou: {
					look: "dog",
					at: [-232, 128],
					hint: "左边的窗帘往右拉，狗给爸爸",
					says: [["boy", "旺财说，上面风景好！"]],
				},
			},
			voices: { nan: "man", boy: "boy", nan2: "man", nv: "woman" },
			lines: {
				1: ["nan", "儿子看好了！这个家，爸爸一个人扛！"],
				4: ["boy", "全扛住了！爸爸是健身达人！"],
				5: ["nan2", "您好，快递！就两斤，您拿一下？"],
				6: ["nan", "两斤？！太重了……叫你妈来！"],
				7: ["nv", "喊三遍了，吃饭！"],
				8: ["boy", "……原来达人\n是妈妈！"],
				21: ["nan", "挂哪儿？我肩上还空空的！"],
				22: ["nan", "倒我头上？我又不是桶！"],
				25: ["nan", "就这么一点大？瞧不起谁呢！"],
				27: ["boy", "一大一小，凑不成一对！"],
				26: ["boy", "都给爸爸！他说他扛得动！"],
				23: ["boy", "它还小，得先有个伴儿。"],
			},
		}),
	};
});
