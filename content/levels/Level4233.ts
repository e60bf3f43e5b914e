/*
 * Describes a torn balloon with two friends in its basket, and the things with which it can be
 * lightened, mended or filled. The balloon is one drawing function of a number: as the number
 * grows from 0 to 7 the cloth widens, its sunken side comes out and the folds fade. The scene
 * takes eight such stages from it and puts hole, people, fan and basket into the same group. The
 * items name those parts as their targets and as the places where they land, so names and
 * coordinates on both sides have to stay in step. A burst cloth and a landing on a cloud wait
 * hidden for the bad end.
 */
import { Level4233 } from "../../game/subLevelCode4/Level4233";
import { combined } from "../kit/combined";
import { adore, cheer, doll, eat, halfOf, posing, pull, push, shake, shock, think } from "../kit/figures";
import { lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { openSky } from "../kit/places";
import { at, box, disc, faint, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { tape } from "../kit/things";
import { ironNail } from "../kit/things/ironNail";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

/**
 * Drawings that appear in two states are built from one source: the fan at work contains the fan,
 * the bottle on cords contains the bottle, and the friends on the cloud wear the clothes they have
 * in the basket.
 */
export default level(Level4233, () => {
	// From the outer colour of the balloon to the innermost. The envelope picks its four by index,
	// while the burst cloth makes one shred for each entry, so a fifth colour would show up in the
	// shreds alone.
	const STRIPES = ["#f0464d", "#ffcf4a", "#5087ff", "#4fb66a"];
	/** Where the cloth is torn, from the left of its picture. */
	const tear = 480;
	/** The air comes out there until something is put over it. */
	const hole = picture(
		{ name: "hole in the balloon", flies: true },
		180,
		150,
		() =>
			at(46, 4, markup(icon("dashing-away", 118)), 1, -4) +
			shape("M12 46L34 36L46 50L68 42L76 72L64 100L46 94L32 108L22 86L6 78z", "#4a1626") +
			shape("M22 86L32 108L46 94L44 140L16 128z", "#ff7d7d"),
	);
	/** From an old pair of trousers, with the thread still in it. */
	const patch = picture(
		"patch to sew on",
		130,
		130,
		() =>
			shape("M10 16L64 8L120 14L124 66L118 120L62 124L12 118L6 64z", "#4f7fd0") +
			line("M34 12V120M65 10V122M96 12V118M10 40H121M8 72H122M12 100H119", "#7aa4e8", 6) +
			times(5, (i) => line(`M${22 + i * 22} 10v14M${22 + i * 22} 108v14`, "#fff4d8", 5)) +
			times(4, (i) => line(`M4 ${34 + i * 21}h14M112 ${34 + i * 21}h14`, "#fff4d8", 5)),
	);
	/** It fills again: at first the side with the tear hangs in. */
	const envelope = (found: number) => {
		// Half the width and the height above the widest part. Each step adds 6 and 4: from 250
		// and 250 at found 0 to 292 and 278 at found 7.
		const [wide, high] = [250 + found * 6, 250 + found * 4];
		// The cloth grows away from the level y 300: the top rises from 50 to 22, and the mouth
		// sinks from 510 to about 534. The ropes end at 812, the height of the picture, in all
		// stages, so they keep meeting the basket.
		const [top, foot, lower] = [300 - high, 300 + high * 0.84, 812];
		// The share of air still lacking: 1 at found 0, about 0.43 at found 4 and 0 at found 7.
		// Math.max keeps it from going below 0 beyond that, which would make the torn side bulge.
		const missing = Math.max(0, 1 - found / 7);
		/** How far the cloth reaches to the right where it is torn. */
		const torn = 1 - missing * 0.12;
		/** A strip of cloth from the top down to the mouth, so wide on each side. */
		const strip = (share: number) => {
			// Both measures shrink by the same share, so a narrow strip keeps the outline of the
			// whole: at found 0 the full strip is 250 to each side and 52 at the mouth, the one of
			// 0.14 is 35 and about 7.
			const [side, mouth] = [wide * share, 52 * share];
			// The reach to the right alone. At found 0 a full strip gets 250 * 0.88 = 220 there,
			// against 250 on the left.
			const sunk = side * torn;
			// The outline goes from the top down the right side to the mouth, straight across it,
			// and up the left side, round the middle line x 310. Only the right side uses sunk and
			// missing. At found 0 it ends at x 530 while the left reaches x 60; at found 7 both
			// are 292 from the middle and the sides nearly mirror each other.
			return `M310 ${top}C${310 + side * 0.62} ${top} ${310 + side * 1.02} ${top + 90} ${310 + sunk} 262C${310 + sunk - side * missing * 0.04} 330 ${310 + side * (0.86 + missing * 0.12)} ${390} ${310 + mouth} ${foot}H${310 - mouth}C${310 - side * 0.86} 400 ${310 - side} 330 ${310 - side} 262C${310 - side} ${top + 90} ${310 - side * 0.62} ${top} 310 ${top}z`;
		};
		// Each entry has the x and y of a ring on the cloth and the x at which its rope ends
		// below. The outer two move out with the cloth, the inner two stay beside the mouth and
		// follow its height. The lower ends are fixed in pairs about the middle, 62 with 558 and
		// 150 with 470, so the basket need not move when the balloon grows.
		const knots = [
			[310 - wide * 0.8, 372, 62],
			[310 + wide * 0.8, 372, 558],
			[262, foot, 150],
			[358, foot, 470],
		];
		// The strips are laid from the widest to the narrowest, so that of each wider one a band
		// remains on either side. The ropes come after them and the rings after the ropes, to
		// cover the knots. When nothing is missing the folds give an empty text, which adds
		// nothing to the drawing. The stage is part of the name, so every stage has its own.
		return picture(`envelope ${found}`, 620, 812, () =>
			[
				lit(STRIPES[0], (fill) => shape(strip(1), fill)),
				lit(STRIPES[1], (fill) => shape(strip(0.72), fill)),
				lit(STRIPES[2], (fill) => shape(strip(0.42), fill)),
				lit(STRIPES[3], (fill) => shape(strip(0.14), fill)),
				// Each rope is tied to a ring on the cloth.
				knots.map(([x, y, end]) => line(`M${x} ${y}L${end} ${lower}`, "#9a6238", 8)).join(""),
				knots.map(([x, y]) => disc(x, y, 13, "#7a4a2c") + disc(x, y, 6, "#e3b273")).join(""),
				box(256, foot - 14, 108, 22, "#8a5a35", 8),
				// It has been mended before.
				at(
					310 - wide * 0.5,
					200,
					box(-32, -28, 64, 56, "#ff9db8", 8) + line("M-24 -20H24M-24 20H24", "#ffffff", 4),
					1,
					-12,
				),
				// The folds run to where air is missing.
				missing
					? faint(
							0.2 * missing,
							line(
								`M${tear - 34} 240Q${tear - 70} 226 ${tear - 92} 196M${tear - 38} 262Q${tear - 76} 264 ${tear - 112} 252M${tear - 32} 288Q${tear - 58} 312 ${tear - 76} 350M${tear + 16} 300Q${tear + 12} 336 ${tear - 4} 372`,
								"#5a2438",
								7,
							),
						)
					: "",
			].join(""),
		);
	};
	/** What the nail leaves of it. */
	const rag = picture(
		"burst envelope",
		620,
		640,
		() =>
			line("M250 470L220 640M370 470L400 640", "#9a6238", 7) +
			STRIPES.map((color, i) => {
				// Shreds start 52 apart, at x 205, 257, 309 and 361, but are wider than that, so
				// each overlaps the one before. The remainders by 2 lift and lower their tips in
				// turn, which keeps the edge ragged.
				const x = 205 + i * 52;
				return shape(
					`M${x} 480Q${x - 40} ${410 - (i % 2) * 40} ${x + 16} ${356 + (i % 2) * 26}Q${x + 70} ${330 + i * 10} ${x + 62} 420T${x + 44} 490L${x + 26} 466z`,
					color,
				);
			}).join(""),
	);
	/** As on any parcel. */
	const strips = picture(
		"cross of tape",
		200,
		170,
		() =>
			shape("M82 4l9 6l9 -6l9 6l9 -6V166l-9 -6l-9 6l-9 -6l-9 6z", "#e2a94a") +
			shape("M4 62l6 9l-6 9l6 9l-6 9H196l-6 -9l6 -9l-6 -9l6 -9z", "#efbd62") +
			line("M16 70H184", "#ffe1a0", 5),
	);
	// Rows of 13 and 12 pieces take turns, the shorter ones moved in by 18, half the step of 36,
	// as in a woven wall. They stay inside the slanting sides: the first row runs from x 30 to
	// 492, the second from 48 to 474. The rim ends at y 30, just where the first row begins.
	const basket = picture(
		"basket for two",
		520,
		170,
		() =>
			shape("M6 12H514L490 150Q488 170 466 170H54Q32 170 30 150z", "#d29a58") +
			times(6, (row) =>
				times(13 - (row % 2), (i) =>
					box(30 + i * 36 + (row % 2) * 18, 30 + row * 24, 30, 15, row % 2 ? "#b97c40" : "#e3b273", 6),
				),
			) +
			box(0, 0, 520, 30, "#8a5a35", 15) +
			times(17, (i) => line(`M${18 + i * 30} 4l12 22`, "#b97c40", 6)),
	);

	/** A round grille on a foot, with its cable hanging loose. */
	const fan = picture(
		"blower",
		100,
		130,
		() =>
			line("M50 96V122", "#5b6b82", 12) +
			disc(50, 50, 48, "#33415c") +
			disc(50, 50, 40, "#d9f1f5") +
			times(3, (i) => at(50, 50, oval(0, -18, 11, 18, "#4fc3b5"), 1, i * 120)) +
			line("M50 10V90M10 50H90M22 22L78 78M78 22L22 78", "#5b6b82", 3) +
			disc(50, 50, 9, "#33415c"),
	);
	// The fan itself, moved down by 60 to make room for three strokes of wind above it, hence 190
	// high instead of 130. The shaking of "gu_feng_ji" shows it in place of the fan at rest.
	const blowing = picture(
		"blower at work",
		100,
		190,
		() => at(0, 60, markup(fan)) + line("M26 54V36M50 50V28M74 54V36", "#ffffff", 8),
	);

	/** What has gone overboard is all right: it sits on a cloud. */
	const pump = picture(
		"air pump",
		110,
		130,
		() =>
			box(24, 2, 56, 13, "#e0463f", 6) +
			line("M52 14V52", "#aab4c2", 8) +
			box(38, 44, 28, 70, "#3f7fb8", 8) +
			box(42, 48, 7, 60, "#8fc4ee", 3) +
			box(22, 112, 60, 13, "#2f3a4c", 6) +
			line("M66 104Q100 108 96 70T104 36", "#2f3a4c", 7),
	);
	// Drawn upright and used in two ways. To lie in the hatch it is turned by 90 degrees, with 150
	// and 76 given as the new width and height. On the cords it starts at y 24, so its body begins
	// at y 44 and hides the ends of the cords at y 50.
	const oxygen = picture(
		"bottle of oxygen",
		76,
		150,
		() =>
			box(30, 2, 16, 20, "#8d97a6", 4) +
			box(18, 8, 40, 9, "#e0463f", 4) +
			box(12, 20, 52, 126, "#4fa3d8", 24) +
			box(20, 34, 9, 94, "#b5def5", 4) +
			disc(42, 84, 15, "#ffffff") +
			line("M37 84a5 6 0 1 0 10 0a5 6 0 1 0 -10 0", "#2f6fa8", 5),
	);
	/** What nobody has thought of lies under the floor. */
	const hatch = picture(
		"hatch of the basket",
		150,
		72,
		() =>
			box(0, 0, 150, 72, "#6f4526", 10) +
			times(3, (i) => box(7 + i * 46, 7, 44, 58, i % 2 ? "#a8643a" : "#96552f", 5)) +
			line("M52 36H98", "#5b6b82", 13) +
			line("M54 34H96", "#e8edf3", 5),
	);

	/** Its lid hangs down: there is room for a bottle that lies. */
	const opened = picture(
		"open hatch of the basket",
		176,
		236,
		() =>
			shape("M8 154H168L160 232H16z", "#96552f") +
			line("M58 158L56 230M118 158L120 230", "#6f4526", 5) +
			box(0, 74, 176, 88, "#6f4526", 10) +
			box(9, 83, 158, 70, "#3a2116", 6),
	);
	/** It hangs below the mouth, into which it blows. */
	const hanging = picture(
		"bottle of oxygen on cords",
		76,
		174,
		() => line("M18 0V50M58 0V50", "#9a6238", 6) + at(0, 24, markup(oxygen)),
	);

	// The cloud goes first and the thing after it, moved by 50, so that it sits on top. The plant
	// and the placard take this look once they have landed.
	const saved = (what: IconName) => combined(icon("cloud", 170), [icon(what, 92), 0, 50]);

	/** Either of them throws it out, and so does the player. */
	const OVERBOARD = ["nv1", "nv2", "wai_zuo", "wai_you"];

	// The first entry is "nv1", the second "nv2". The picture of both on a cloud adds a face to a
	// copy of each, so the clothes match those in the basket. Without as const, TypeScript would
	// widen the words to plain strings, and they might no longer fit the looks that are asked for.
	const FRIENDS = [
		{ clothes: "overalls", top: "yellow" },
		{ clothes: "overalls", top: "pink" },
	] as const;
	/** And so are they. */
	const landed = picture(
		"both on a cloud",
		320,
		340,
		() =>
			at(
				8,
				38,
				markup(halfOf("friend who had a nail", doll("woman", { ...FRIENDS[0], face: "dazed" }))),
				0.5,
			) +
			at(
				162,
				0,
				markup(halfOf("her friend", doll("woman-blonde-hair", { ...FRIENDS[1], face: "angry" }))),
				0.5,
			) +
			at(0, 42, markup(icon("cloud", 320))),
	);

	// Where an item lands is given relative to the part named by on, if there is one. The patch
	// lands at x 170 on "qiu", which is the tear at 480 less 310, half the width of the envelope:
	// if the tear moves, that number and the place of the hole must move with it. A plain text in
	// says belongs to the speaker "nv1"; the plug and the tape name "nv2" themselves. The bottle
	// starts at x -130, the same as the hatch in which it lies.
	return {
		row: {
			configId: 4233,
			levelName: "热气球漏气了",
			title: "气球漏气了！扔的扔，补的补，别掉下去",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4233, {
			place: openSky({ seed: 21 }),
			// The two areas beside the basket are the targets for throwing something overboard.
			// Within the group the order is from back to front: the friends come before the
			// basket, which hides their legs, and the hatch after it, since it is on its front.
			// The hole is a thing of its own and no part of the envelope, so it can be a target
			// and vanish apart from it. The picture of the landing stays outside the group and
			// starts hidden, like the burst cloth and the hatch.
			things: (acts) => [
				area("wai_zuo", -325, 330, 100, 1340),
				area("wai_you", 325, 330, 100, 1340),
				nearer(
					group(
						"lan_zi",
						stages("qiu", 8, envelope).at(0, -222),
						thing("dong", hole).at(218, 325),
						thing("rag", rag).at(0, 230).hidden(),
						person("nv1", "woman", FRIENDS[0], {
							...acts("nv1"),
							later: posing({ handL: [34, 72], handR: [46, 60] }),
							idle: posing(
								{ handL: [104, 196], handR: [84, 96], lean: 4, head: -4, headUp: 4 },
								{ face: "alarmed", watches: "up right", carries: true },
							),
							cheers: cheer({ thing: null }),
						})
							.at(-146, -335)
							.scaled(0.98),
						person("nv2", "woman-blonde-hair", FRIENDS[1], {
							...acts("nv2"),
							idle: posing(
								{ handL: [60, 168], handR: [98, 236], lean: -5, head: -4 },
								{ face: "fearful", watches: "up right" },
							),
							cheers: cheer({ thing: null }),
							helps: cheer({ thing: ironNail }),
						})
							.at(146, -335)
							.scaled(0.98),
						moving("gu_feng_ji", fan, { idle2: shake({ shows: blowing, length: 0.4 }) }).at(0, -208),
						thing("kuang", basket).at(0, -290),
						twoLooks("diban", hatch, opened).at(-130, -262).hidden(),
					),
					1.2,
					-400,
				),
				thing("below", landed).at(0, -140).scaled(1.9).hidden(),
			],
			tray: { columns: 5, cell: 100 },
			speaker: "nv1",
			items: {
				penzai: {
					look: "potted-plant",
					onto: OVERBOARD,
					lands: { at: [-285, -60], size: 170, look: saved("potted-plant") },
					plays: push(),
					hint: "盆栽给黄衣服的女孩，扔下去",
					says: "小绿，对不起！……你落地要微笑。",
				},
				guanggaopai: {
					look: "placard",
					onto: OVERBOARD,
					lands: { at: [296, -215], size: 160, look: saved("placard") },
					plays: push(),
					hint: "牌子给黄衣服的女孩，也扔掉",
					says: "广告牌也扔！广告费不退！",
				},
				buding: {
					look: patch,
					lands: { at: [170, 550], size: 140, on: "qiu" },
					onto: ["qiu", "dong", "nv1", "nv2"],
					plays: adore(),
					hint: "蓝格子补丁拖到气球的破洞上",
					says: "打个补丁。乖，不疼了。",
				},
				daqitong: {
					look: pump,
					onto: ["qiu", "dong", "nv1", "nv2"],
					lands: { at: [120, 124], size: 124, on: "kuang" },
					plays: cheer,
					hint: "打气筒拖到气球上，使点劲",
					says: "打气！呼哧……我自己先漏气了。",
				},
				chatou: {
					look: "electric-plug",
					onto: ["gu_feng_ji", "nv1", "nv2"],
					plays: think(),
					hint: "插头拖到篮子里的风扇上",
					says: [["nv2", "天上怎么会有插座？……别问，插！"]],
				},
				jiaodai: {
					look: tape(),
					onto: ["qiu", "dong", "nv1", "nv2"],
					lands: { at: [0, 412], size: 190, on: "qiu", look: strips },
					plays: pull(),
					hint: "胶带拖到气球上，再贴一层",
					says: [["nv2", "胶带贴个十字！现在它是个快递了。"]],
				},
				hongshu: {
					look: "roasted-sweet-potato",
					onto: ["nv1", "nv2"],
					plays: eat,
					hint: "烤红薯给黄衣服的女孩，等一会儿",
					says: "吃三个红薯……别问，马上就有气了。",
				},
				diban: { by: "tap" },
				yangqiping: {
					look: turned(oxygen, 90, 150, 76),
					onto: ["qiu", "nv1", "nv2"],
					at: [-130, -250],
					lands: { at: [-26, 222], size: 134, on: "qiu", look: hanging },
					plays: cheer,
					hint: "点开篮子上带把手的木盖，氧气瓶拖到气球上",
					says: "氧气瓶！你一口，我一口，它喝一桶。",
				},
				dingzi: { look: ironNail, plays: shock, says: "挂张照片吧，我带了钉子……噗——" },
			},
			voices: { nv1: "woman", nv2: "girl", below: "girl" },
			lines: {
				1: ["nv2", "你听，什么声音？嘶——"],
				2: ["nv1", "不是蛇，是我们的球！快想办法！"],
				12: ["nv1", "飞起来啦！……谁知道怎么下去？"],
				17: ["nv2", "我知道！我有钉子！"],
				27: ["nv1", "是块盖板！底下还藏着一瓶！"],
				20: ["nv2", "别往下扔！会扎到别人的！"],
				18: ["below", "……下次，挂你的照片！"],
				19: ["nv2", "钉子？！拿远点，越远越好！"],
				21: ["nv2", "这个别扔！一会儿用得上！"],
				26: ["nv2", "篮子里，什么东西在滚？"],
				23: ["nv1", "球没长嘴！我长了！"],
				24: ["nv1", "还往球上挂？嫌它不够重？"],
				25: ["nv2", "球上哪来的插座？"],
				28: ["nv1", "它只吹风，又不收垃圾！"],
				13: effect("electric", "4233_plug"),
				14: effect("whoosh", "4233_pump"),
				15: effect("fart", "4233_gas"),
				16: effect("pop", "4233_pop"),
			},
		}),
	};
});
