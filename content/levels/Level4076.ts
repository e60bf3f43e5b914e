/*
 * Builds a flooded bathroom that has to be repaired and cleaned before a woman can take her bath.
 * The hints lead from the phone to the plumber with his wrench, then to gloves, rubbish, towels,
 * floor, toilet and basin, and at last to the tap and the tub; many of the numbered lines are her
 * objections to a step taken too soon. The first half draws the pictures, mostly in pairs for
 * before and after. Water, foam and mud are scattered by remainders of the index instead of random
 * numbers, so they look irregular but come out the same each time. The second half places the
 * pictures and ties them by name to gestures, targets and speech.
 */
import { Level4076 } from "../../game/subLevelCode4/Level4076";
import { cry, dance, portrait, posing, run, still, think, work } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { box, dark, disc, faint, hang, light, line, oval, picture, shape, times } from "../kit/shapes";
import { mud as soiled } from "../kit/soiled";
import { basin, bathtub, board, mirror, toilet } from "../kit/things";
import { bananaPeel } from "../kit/things/bananaPeel";
import { rag } from "../kit/things/rag";
import { turned } from "../kit/turned";
import { worn } from "../kit/worn";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { view } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/**
 * The drawing helpers are fitted to the room. One wave is 82 + 83 = 165 wide, so ten of them span
 * the 1650 of the flood; another width needs another count. The `t` mirrors the first arch, which
 * gives crest and trough in turn. A negative height turns the wave over: with -30 the arch starts
 * downwards, so neighbouring layers do not run parallel.
 */
export default level(Level4076, () => {
	/** Waves that run from edge to edge, so many units high. */
	const waves = (y: number, high: number) =>
		`M0 ${y}${"q41 -1 82 0t83 0".replaceAll("-1", `${-high}`).repeat(10)}`;
	/** Foam round what stands in it. */
	const foamRound = (x: number, y: number, half: number) =>
		oval(x, y, half, half * 0.24, "#f4fcff") +
		times(9, (i) => {
			// Nine equal steps round the circle, in radians: for i = 3 it is a third of a turn,
			// 120 degrees.
			const turn = (i / 9) * 2 * Math.PI;
			// The factor 0.22 flattens the circle almost as much as the oval beneath, so the blobs
			// sit on its rim. Their radius runs from 8 to 14: i = 1 gives 13, i = 2 gives 11. The
			// water-coloured oval is drawn afterwards and leaves only a ring of foam.
			return disc(x + half * Math.cos(turn), y + half * 0.22 * Math.sin(turn), 8 + ((i * 5) % 7), "#f4fcff");
		}) +
		oval(x, y + 2, half * 0.7, half * 0.13, "#8fd0ec");
	/** It has come as far as the wall in waves, and foams wherever something falls in or stands. */
	const flood = picture(
		"flood",
		1650,
		620,
		() =>
			shape(`${waves(34, 26)}V620H0z`, "#e9f9ff") +
			shape(`${waves(44, 26)}V620H0z`, "#9bd8f0") +
			shape(`${waves(92, -30)}V620H0z`, "#7cc6e8") +
			shape(`${waves(160, 34)}V620H0z`, "#5fb2da") +
			faint(0.7, line(`${waves(94, -30)}${waves(162, 34)}`, "#d3f1fc", 4)) +
			foamRound(945, 92, 84) +
			foamRound(824, 66, 60) +
			[400, 1180, 1420]
				.map((x, i) =>
					[86, 52, 22]
						.map(
							(r) =>
								`<ellipse cx="${x}" cy="${112 + (i % 2) * 16}" rx="${r}" ry="${r * 0.2}" fill="none" stroke="#eefaff" stroke-width="4"/>`,
						)
						.join(""),
				)
				.join(""),
	);
	/** Thin streaks from the crack, each with a way of its own, that fall apart towards the end. */
	const spray = (count: number, over: number, top: number, x: number, y: number, spread: number) =>
		times(count, (i) => {
			// Spreads the ends evenly over `spread`, in shuffled order. With 15 streaks and a
			// spread of 62, i = 0, 1 and 2 give -31, 0 and 31. Each streak gets its own place only
			// while the count is no multiple of 7: with 14, the remainders would be just 0 and 7.
			// A count of 1 would divide zero by zero.
			const aside = (((i * 7) % count) / (count - 1) - 0.5) * spread;
			// A curve from the crack at (165, 158), with its bend pulled towards `over` and `top`
			// and its end near (x, y). In the first group, i = 2 bends at (94, 6) and ends at (67,
			// 274). The bend takes only 0.7 of the sideways shift, so the streaks stay closer
			// together on the way than at the end.
			const way = `M165 158Q${over + Math.round(aside * 0.7)} ${top + ((i * 23) % 60)} ${x + Math.round(aside)} ${y - ((i * 31) % 46)}`;
			// Three kinds take turns: broad, blue and faint (15 wide, 0.5), a middle one (10,
			// 0.66), and narrow, white and strong (5, 0.82). The narrow ones read as glints on the
			// broad ones.
			return faint(
				0.5 + (i % 3) * 0.16,
				line(way, ["#7fcdef", "#c4ebf9", "#ffffff"][i % 3], 15 - (i % 3) * 5),
			);
		});
	/** From the crack up to the left and right: into the basin, and into the flood. */
	const jet = picture(
		"jet",
		330,
		580,
		() =>
			spray(15, 72, -40, 36, 290, 62) +
			spray(26, 256, -150, 284, 562, 74) +
			spray(9, 168, 90, 170, 66, 170) +
			// The pipe has burst open.
			shape(
				"M150 128L162 140L172 122L178 146L190 152L178 164L184 184L168 174L156 190L154 168L140 160L152 150z",
				"#4a5968",
			) +
			shape("M158 142L168 138L174 152L170 168L160 170L156 156z", "#ffffff") +
			// It breaks up into drops.
			times(26, (i) => {
				// Steps of 97 and 61, wrapped at 306 and 170, scatter the drops over x from 12 to
				// 317 and y from 4 to 173.
				const [x, y] = [12 + ((i * 97) % 306), 4 + ((i * 61) % 170)];
				// The further a drop is from the middle, the lower it goes, so the cloud follows
				// the arch of the water. The first, at x 12, moves from y 4 down to about 63. One
				// drop in three is white.
				return faint(
					0.85,
					disc(x, y + Math.abs(x - 160) * 0.4, 3 + ((i * 7) % 6), i % 3 ? "#bfe9f8" : "#ffffff"),
				);
			}) +
			// And foams where it falls in.
			times(8, (i) =>
				oval(8 + i * 9, 292 - ((i * 13) % 16), 13 + ((i * 5) % 6), 9, i % 2 ? "#d9f2fb" : "#f8fdff"),
			) +
			times(8, (i) =>
				oval(250 + i * 11, 560 - ((i * 17) % 20), 16 + ((i * 7) % 8), 10, i % 2 ? "#d9f2fb" : "#f8fdff"),
			),
	);
	// Its height and that of `fromAbove` fit their places: 444 around 88 reaches up to 310, and
	// 560 around 590 reaches down to 310, so the two meet as one pipe. Changing a height means
	// moving the piece as well. The jet has the same x, and its crack lies at 165, half its width,
	// so the water leaves from this pipe.
	const pipes = picture(
		"water pipe",
		60,
		444,
		() => box(18, 0, 24, 444, "#a5b0bc") + box(8, 190, 44, 34, "#7e8a97", 6) + box(22, 0, 7, 444, "#c9d1d9"),
	);
	/** It floats on its back, and is still on. */
	const adrift = picture(
		"phone adrift",
		150,
		90,
		() =>
			oval(75, 50, 74, 30, "#e9f9ff") +
			oval(75, 53, 66, 25, "#7cc6e8") +
			hang(flat(icon("mobile-phone", 130), 62), 75, 44),
	);
	/** It comes out of the ceiling. */
	const fromAbove = picture(
		"pipe from the ceiling",
		60,
		560,
		() =>
			box(18, 0, 24, 560, "#a5b0bc") +
			box(22, 0, 7, 560, "#c9d1d9") +
			[150, 350].map((y) => box(8, y, 44, 26, "#7e8a97", 6)).join(""),
	);
	// The pale disc over the red one leaves the rim. The spokes run across both, and the yellow
	// hub comes last to cover their crossing.
	const wheel = picture(
		"tap wheel",
		110,
		110,
		() =>
			disc(55, 55, 52, "#d8323c") +
			disc(55, 55, 36, "#cfeef2") +
			line("M55 12V98M18 33L92 77M18 77L92 33", "#d8323c", 13) +
			disc(55, 55, 15, "#ffcf4a"),
	);
	// The shades for the fringe, the end of the roll and its spiral are derived from the one
	// colour, so a new towel needs nothing else.
	const cloth = (color: string) =>
		picture(
			`rolled towel ${color}`,
			110,
			76,
			() =>
				line("M6 18V64M12 20V66M18 20V66", light(color, 0.5), 4) +
				shape("M14 12H82V68H14z", color) +
				line("M30 12V68M40 12V68", "#ffffff", 5) +
				oval(82, 40, 22, 28, light(color, 0.35)) +
				line("M82 40Q90 38 89 47Q82 55 75 46Q70 30 84 25Q99 26 97 46Q92 62 80 61", dark(color, 0.25), 4),
		);
	// What a rolled towel becomes on the rack. The three colours are written out again where these
	// are placed, in the order red, blue, green, and have to match those given to `cloth`. They
	// hang at x -40, 60 and 160, centred on the rack at 60.
	const hung = (color: string) =>
		picture(
			`hung towel ${color}`,
			84,
			150,
			() => box(4, 0, 76, 146, color, 6) + box(4, 116, 76, 10, "#ffffff"),
		);
	// The footprints alternate between y 46 and 72, like left and right feet. Each is a sole with
	// a small heel 28 to its right, so the steps lead to the left.
	const dirt = picture(
		"dirt",
		330,
		110,
		() =>
			shape(
				"M10 66Q4 40 50 42Q70 10 130 22Q180 2 220 26Q290 20 306 52Q330 84 270 88Q220 112 170 96Q110 112 76 92Q20 96 10 66z",
				"#8f6d4e",
			) +
			shape("M40 62Q60 40 120 44Q90 60 60 70z", "#b8977a") +
			// Somebody has walked through it.
			[70, 140, 210, 270]
				.map(
					(x, i) =>
						oval(x, 46 + (i % 2) * 26, 20, 9, "#6b4f36") + oval(x + 28, 46 + (i % 2) * 26, 8, 7, "#6b4f36"),
				)
				.join(""),
	);
	// Each row is x, y and radius of one splash. It starts hidden and stands behind nearly
	// everything else in the list of things, so once shown it covers the room and the people
	// alike.
	const mud = picture("mud everywhere", 750, 700, () =>
		[
			[80, 90, 40],
			[230, 300, 56],
			[420, 120, 36],
			[668, 236, 54],
			[340, 480, 44],
			[650, 540, 50],
			[120, 560, 48],
		]
			.map(
				([x, y, r]) =>
					disc(x, y, r * 0.75, "#8a5a35") +
					times(9, (i) => {
						// The radius also serves as the starting angle, so splashes of different
						// size are turned differently. Blobs 1, 4 and 7 fly out to 1.25 of the
						// radius; the other six stay at 0.8.
						const [turn, far] = [i * 0.7 + r, r * (i % 3 === 1 ? 1.25 : 0.8)];
						// For radius 40 the near blobs, 10.4 at a distance of 32, melt into the
						// centre of 30, while the far ones, 5.6 at a distance of 50, stand free as
						// spatters.
						return disc(
							x + far * Math.cos(turn),
							y + far * Math.sin(turn),
							r * (i % 3 === 1 ? 0.14 : 0.26),
							"#8a5a35",
						);
					}),
			)
			.join(""),
	);
	// One mop with two tasks, "mop>floor" and "mop>foam". Only the first entry names this picture.
	const mop = picture(
		"mop",
		120,
		190,
		() =>
			line("M60 8V130", "#c98752", 12) +
			shape("M14 180Q20 126 60 122T106 180L88 172L74 186L60 172L44 186L30 172z", "#9db4cc"),
	);
	// The bristles run from x 18 to 92 and are drawn before the head, which covers 28 to 82, so
	// just their tips stick out on both sides.
	const toiletBrush = picture(
		"toilet brush",
		110,
		170,
		() =>
			line("M55 10V100", "#4f93cf", 15) +
			times(7, (i) => line(`M18 ${92 + i * 11}H92`, "#7fb7e3", 7)) +
			box(28, 84, 54, 82, "#e8f4fc", 24) +
			times(5, (i) => line(`M36 ${100 + i * 13}L74 ${94 + i * 13}`, "#9cc8ea", 5)),
	);
	// The page that `view` shows with the order button, whose name "xia_dan" is also the item that
	// is tapped.
	const advert = picture(
		"plumber to order",
		280,
		240,
		() =>
			box(0, 0, 280, 240, "#eaf4fb", 16) +
			hang(portrait("man-construction-worker", 130), 90, 90) +
			hang(icon("wrench", 100), 205, 100) +
			line("M40 188H240M40 214H180", "#8fa9c2", 12),
	);
	/** It runs out of the toilet and over the floor: nobody takes it for the sparkle of something clean. */
	const overflow = picture("foam from the toilet", 340, 250, () => {
		// A heap that falls over the rim, and spreads below.
		const suds = Array.from({ length: 36 }, (_, i) => {
			// Six rows of six bubbles: the row number divided by 5 goes from 0 at the rim to 1 on
			// the floor.
			const down = Math.floor(i / 6) / 5;
			// Even rows shift left by 0.3 and odd ones right, like bricks, so the bubbles do not
			// stand in columns. The largest value before dividing is 2.5 + 0.3 = 2.8, which keeps
			// the result between -1 and 1.
			const aside = ((i % 6) - 2.5 + (Math.floor(i / 6) % 2 ? 0.3 : -0.3)) / 2.8;
			// Half the width grows with the square of the depth, from 60 to 136, so the heap stays
			// narrow at first and then flares. The first bubble lands at (110, 35), the last at
			// (306, 221). The remainder moves each one up or down by at most 9.
			const [x, y] = [170 + aside * (60 + 76 * down * down), 44 + down * 168 + ((i * 5) % 4) * 6 - 9];
			// Radii from 22 to 42 in steps of 5.
			return [x, y, 22 + ((i * 7) % 5) * 5] as const;
		});
		// All the dark discs come before the first pale one. Drawn bubble by bubble, every bubble
		// would keep its rim; this way the rims inside the heap are mostly buried, and the outline
		// stands out.
		return (
			oval(170, 226, 166, 22, "#8fc4e6") +
			suds.map(([x, y, r]) => disc(x, y, r + 4, "#7fb4da")).join("") +
			suds
				.map(([x, y, r]) => disc(x, y, r, "#d3ecfa") + disc(x - r * 0.2, y - r * 0.24, r * 0.66, "#ffffff"))
				.join("")
		);
	});
	// The clean toilet. The scene starts with a stained version made from it, and `idle2` shows
	// this one, so both have the same shape.
	const bowl = toilet({ width: 170, height: 250 });
	const sink = basin({ width: 200, height: 260 });
	// Without foam at first; the full one is built in the list with the same 400 by 220, and the
	// two sizes have to stay equal.
	const tub = bathtub({ width: 400, height: 220, foam: false });
	/** Both hands are up: one sees the gloves. */
	const ready = posing({ handL: [84, 136], handR: [96, 164], lean: -3 }, { face: "happy" });
	// Happy when she gets in, calm as her `idle2`.
	const bather = (face: "happy" | "calm") => portrait("woman-curly-hair", 170, { face });

	// Seven tools have a look but no place of their own (wrench, gloves, three towels, mop and
	// brush), which fills the seven columns of the tray. The bottle has two pictures: it lies
	// tilted on the floor, and `held` names the upright icon. Where `onto` lists two names, either
	// will do: the tap answers on the wheel and on the spout.
	return {
		row: {
			configId: 4076,
			levelName: "浴室发大水",
			title: "水管爆了！\n收拾干净，才能舒服泡个澡",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4076, {
			place: bathroom({ width: 1650, only: [] }),
			// From back to front: the bather before the tub that hides her lower half, and the
			// flood after the floor, the furniture and the people, so that they stand in it. The
			// dog waits at x -900, beyond the left edge of a room that ends at -825. The area "at
			// foam" gives the mop a target over the toilet besides the foam itself. The idles
			// written after `acts(...)` replace entries of the same name.
			things: (acts) => [
				motto("节约用水", "blue", 95),
				thing("mirror", mirror({ round: true, width: 190, height: 230 })).at(-250, 290),
				moving("basin", worn(sink, "stained"), { idle2: still({ shows: sink }) }).at(-250, -150),
				moving("toilet", worn(bowl, "stained"), { idle2: still({ shows: bowl }) }).at(-470, -150),
				thing("foam", overflow).at(-470, -152).hidden(),
				area("at foam", -470, 1, 190, 210),
				thing("rack", board({ width: 330, hooks: 3 })).at(60, 430),
				...["red", "blue", "green"].map((name, i) =>
					thing(`${name} on the rack`, hung(["#f28b74", "#7fb0e8", "#84c7a5"][i]))
						.at(-40 + i * 100, 345)
						.hidden(),
				),
				thing("", fromAbove).at(-118, 590),
				thing("", pipes).at(-118, 88),
				thing("pipe", jet).at(-118, -10),
				moving("bather", bather("happy"), { idle2: still({ shows: bather("calm") }) })
					.at(440, 8)
					.hidden(),
				moving("bath", tub, { idle2: still({ shows: bathtub({ width: 400, height: 220, foam: true }) }) }).at(
					520,
					-190,
				),
				thing(
					"spout",
					picture("spout", 120, 130, () => line("M100 120V40Q100 14 60 14T24 50", "#a5b0bc", 18)),
				).at(610, 60),
				thing("tap", wheel).at(600, 200),
				thing("floor", dirt).at(-150, -320),
				moving("ljt", icon("wastebasket", 160)).at(298, -300),
				person(
					"shi_fu",
					"man-construction-worker",
					{ clothes: "overalls", top: "yellow", build: "fat" },
					{ ...acts("shi_fu"), idle: think },
				)
					.at(-215, -345)
					.scaled(0.85)
					.hidden(),
				draggable(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "tunic", top: "rosy" },
						{ ...acts("nv"), idle: cry, idle2: ready },
						{ gloves: { gloves: "purple" } },
					),
					"nv",
				)
					.at(120, -335)
					.scaled(1.2),
				animal("dog", "dog", { size: 260, mirrored: true, wears: soiled(3) }, { idle: run, idle2: dance })
					.at(-900, -420)
					.scaled(1.35)
					.hidden(),
				thing("water", flood).at(0, -560).faded(190),
				thing("phone", adrift).at(238, -364),
				thing("mud", mud).at(330, 100).hidden(),
				view("sjPop", "xia_dan", advert, "下单"),
			],
			tray: { columns: 7, cell: 96 },
			items: {
				wrench: {
					look: "wrench",
					onto: ["shi_fu", "pipe"],
					plays: work,
					hint: "点地上的手机，按“下单”，扳手给来的师傅",
					says: [["shi_fu", "拧好了！就拧一下，三百块。"]],
				},
				gloves: {
					look: "gloves",
					hint: "紫手套给哭的姑娘，擦泪开工",
					says: [["nv", "戴上手套，哭完开干！"]],
				},
				bottle: {
					look: turned(icon("bottle-with-popping-cork", 90), -46, 118, 60),
					held: "bottle-with-popping-cork",
					at: [-325, -345],
				},
				peel: { look: bananaPeel(), at: [310, -345] },
				can: { look: "canned-food", at: [-235, -355] },
				sock: {
					look: "socks",
					at: [-130, -350],
					hint: "瓶子、香蕉皮、罐头、袜子，全拖进垃圾桶",
					says: [["nv", "这双袜子……我找了半年！"]],
				},
				red: { look: cloth("#f28b74") },
				blue: { look: cloth("#7fb0e8") },
				green: {
					look: cloth("#84c7a5"),
					hint: "三条卷毛巾都拖到墙上的木架",
					says: [["nv", "红的洗脸，蓝的擦脚……还是反的？"]],
				},
				"mop>floor": { look: mop, hint: "拖把拖到地上的脏脚印", says: [["nv", "原来地砖是这个颜色！"]] },
				brush: {
					look: toiletBrush,
					hint: "蓝色马桶刷拖到马桶上",
					says: [["nv", "刷完了！泡沫怎么比我的澡还多？"]],
				},
				"mop>foam": {
					onto: ["foam", "at foam"],
					hint: "刷过马桶，再把拖把拖到泡沫上",
					says: [["nv", "泡沫没了，马桶能照镜子了。"]],
				},
				rag: {
					look: rag(),
					at: [-322, -200],
					hint: "抹布拖到花洗手池上",
					says: [["nv", "洗手池终于也洗了手。"]],
				},
				tap: {
					by: "tap",
					onto: ["tap", "spout"],
					hint: "点浴缸上方的红阀门，放水",
					says: [["nv", "热水！泡泡！我来啦！"]],
				},
				nv: { onto: "bath", hint: "全收拾好了，把姑娘拖进浴缸", says: [["bather", "啊……活过来了。"]] },
				flush: { by: "tap", onto: ["toilet", "foam"] },
				phone: { by: "tap" },
				xia_dan: { by: "tap" },
			},
			voices: { nv: "woman", shi_fu: "man", bather: "woman", dog: "animal" },
			lines: {
				1: ["nv", "我就想泡个澡，怎么先泡了地板！"],
				12: ["shi_fu", "修水管的来了！扳手给我！"],
				13: ["dog", "汪！（我刚从泥坑回来！抱抱！）"],
				14: ["bather", "……我闭上眼睛，什么也没看见。"],
				20: ["nv", "等等！这么脏，我的手怎么办？"],
				25: ["nv", "师傅来了！先让他把水停了！"],
				26: ["nv", "这个只管浴缸！爆的是那根管子！"],
				28: ["nv", "地上还有垃圾，我才不进去！"],
				29: ["nv", "毛巾还没挂好，洗完拿什么擦？"],
				30: ["nv", "这一地脚印，我才不进去！"],
				31: ["nv", "等等，马桶还没刷呢！"],
				32: ["nv", "马桶还在冒泡！它先泡，还是我先泡？"],
				33: ["nv", "洗手池还花着呢！"],
				34: ["nv", "浴缸里一滴水都没有！"],
				35: ["nv", "马桶刷？我还要在这儿洗脸呢！"],
				23: ["nv", "水还在喷呢！戴手套有什么用！"],
				24: ["nv", "我不会修！这得找师傅！"],
				36: ["nv", "水管爆了，先找人来修！"],
				37: ["nv", "还没收拾完，我才不进去！"],
				38: ["nv", "冲不走！越冲，泡沫越多！"],
				22: ["nv", "给我干嘛？我又不脏！"],
			},
		}),
	};
});
