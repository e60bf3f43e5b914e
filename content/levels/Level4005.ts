/*
 * Sets out a level about a door with ten locks, which open for things whose names sound like New
 * Year wishes. One function draws the door for a given number of solved locks, and small pictures
 * supply the things to be found. Two helpers give solved things their place, on the red paper
 * beside the door or, for the five signs of luck, above it. The returned object joins this by
 * name: what is in the room, what may be done with it, and the wishes the door calls out.
 */
import { Level4005 } from "../../game/subLevelCode4/Level4005";
import { eat, handsOn, laugh, portrait, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import {
	at,
	box,
	cutTo,
	disc,
	drawing,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { cupboard, door, fridge, plant } from "../kit/things";
import { officialHat } from "../kit/things/court";
import { carp, goldfish } from "../kit/things/goldfish";
import { luckySign, written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

/**
 * Locks and places on the paper count differently. Nine wishes take one thing each and use
 * `onPaper`; the fifth takes five and uses `overDoor`, so fourteen things open ten locks. After it
 * the places lag behind: the sixth wish has place 4 and the ninth place 7. The last has 9, which
 * leaves place 8, low on the left, empty.
 */
export default level(Level4005, () => {
	// Spread into `door` with the open state added, so each stage has the same size and colour.
	// `gate` repeats 250 by 420 for its picture, and the chains are drawn for that width; another
	// size needs all of these changed.
	const red = { width: 250, height: 420, color: "#d8433a" };
	// A thin light stroke on a thick dark one, 4 shorter at both ends, which leaves a dark rim all
	// round. `gate` hangs them at 36, 102 and 168, each 10 above the middle of its row of locks.
	const chain = (y: number) => line(`M14 ${y}H236`, "#8b93a3", 9) + line(`M18 ${y}H232`, "#dfe5ee", 4);
	/** A lock less for each lucky word, from the top: people stand before its lower half. */
	const gate = (found: number) =>
		picture(
			`gate ${found}`,
			250,
			420,
			() =>
				markup(door({ ...red, open: found === 10 })) +
				// The locks hang on chains from side to side.
				times(3, (i) => (Math.min(i * 4 + 4, 10) > found ? chain(36 + i * 66) : "")) +
				times(10 - found, (i) => {
					// Counts on from the locks already gone, so the top ones vanish first and the
					// others keep their places. With `found` at 5 the loop runs five times, for
					// places 5 to 9. The chains follow the same count: their rows end at 4, 8 and
					// 10, so by then the first chain has gone and two still hang.
					const place = i + found;
					// Four to a row: the remainder picks the column, the whole part the row. Place
					// 5 is at 62 + 51 = 113 and 46 + 66 = 112. Places 8 and 9 are alone in the
					// third row.
					return hang(icon("locked", 54), 62 + (place % 4) * 51, 46 + Math.floor(place / 4) * 66);
				}) +
				// Whoever can't wait pulls at it.
				(found < 10 ? disc(104, 262, 15, "#b8791f") + line("M104 264a30 30 0 1 0 1 0z", "#ffc64a", 11) : ""),
		);
	// Both looks have one size, so the tank breaks on the spot. In the whole one the water's
	// surface is painted last, inside the rim; in the broken one the puddle goes first, to lie
	// under the glass.
	const tank = (whole: boolean) =>
		picture(`tank ${whole}`, 190, 150, () =>
			whole
				? shape("M6 26Q-6 100 44 148H146Q196 100 184 26z", "#f4f7fb") +
					shape("M14 88Q56 70 95 90T176 88Q168 120 150 136H40Q20 118 14 88z", "#3d78b8") +
					line("M40 104q14 -16 28 0t28 0t28 0t28 0M52 122q12 -12 24 0t24 0t24 0", "#bfdcf2", 5) +
					line("M12 54Q95 78 178 54", "#3d78b8", 6) +
					oval(95, 26, 92, 20, "#dbe5f0") +
					oval(95, 28, 80, 15, "#5fb8e0") +
					oval(80, 25, 40, 5, "#a5e0f5")
				: oval(95, 138, 94, 12, "#8fd8f0") +
					shape("M8 146L20 96L50 130L80 104L110 138L150 100L182 146z", "#e3ecf5") +
					line("M24 118L46 138M150 118L164 138", "#3d78b8", 7),
		);
	// The look of `ran_liao>yu_gang`, 92 square like a cell of the tray. Two targets accept it,
	// the tank and the area above it, since paint is tipped in from above.
	const paint = picture(
		"gold paint",
		92,
		92,
		() =>
			line("M16 34Q46 -18 76 34", "#8d97a6", 6) +
			shape("M10 30H82L75 88H17z", "#c3cad4") +
			oval(46, 30, 36, 11, "#ffb01f") +
			shape("M22 34H50V56Q43 66 38 54Q30 76 24 54z", "#ffb01f"),
	);
	// The look of `sui_pian`, which lies at -200, -245, close to the tank at -270, -215. It is
	// drawn apart from the broken tank so that it can be carried off while the wreck stays.
	const shards = picture(
		"shards",
		92,
		92,
		() =>
			shape("M8 84L24 30L44 70z", "#9fdcf2") +
			shape("M40 86L56 14L74 78z", "#bfe8f8") +
			shape("M68 86L80 46L90 84z", "#7fcdea"),
	);
	// The open flesh is painted on the ball, and the seeds on the flesh. Each pair in the list is
	// the middle of a seed and also places its gleam, 2 to the left and 2 up: the seed at 36, 48
	// shines at 34, 46.
	const pomegranate = picture(
		"pomegranate",
		92,
		92,
		() =>
			line("M46 24Q44 10 52 2", "#7a5230", 6) +
			shape("M50 12Q64 -2 80 10Q66 22 50 12z", "#5f9a48") +
			shape("M36 91l10 -8l10 8l3 -14H33z", "#c2342c") +
			disc(46, 52, 32, "#e2503f") +
			shape("M24 46Q48 26 74 44Q70 76 40 80Q22 66 24 46z", "#ffe3d3") +
			[
				[36, 48],
				[49, 42],
				[62, 47],
				[32, 60],
				[45, 56],
				[58, 60],
				[41, 70],
				[53, 71],
			]
				.map(([x, y]) => disc(x, y, 6, "#b8183c") + disc(x - 2, y - 2, 2, "#ff8aa0"))
				.join(""),
	);
	/** It bends down under its fruit. */
	const twig = picture(
		"twig of the pomegranate",
		110,
		150,
		() =>
			line("M98 146Q104 60 66 26Q42 10 22 34", "#7a5230", 8) +
			[
				[80, 42, 40],
				[97, 84, 100],
				[50, 16, -20],
			]
				.map(([x, y, turn]) => at(x, y, shape("M0 0Q14 -18 34 -4Q18 12 0 0z", "#7cb55c"), 1, turn))
				.join(""),
	);
	/** He has leapt that high, and it still drips. */
	const splash = picture(
		"splash of a leap",
		110,
		50,
		() =>
			oval(55, 38, 50, 11, "#bfeaf8") +
			oval(55, 39, 36, 6, "#5fb8e0") +
			shape("M22 36Q14 18 4 12Q26 12 34 34zM88 36Q96 18 106 12Q84 12 76 34z", "#dff5fc") +
			disc(30, 8, 5, "#dff5fc") +
			disc(82, 6, 5, "#dff5fc"),
	);
	/** The word for joy, twice: it hangs at weddings. */
	const doubleJoy = picture(
		"double joy",
		92,
		92,
		() =>
			box(2, 8, 88, 76, "#e23b3b", 8) +
			written("喜", 30, 46, 46, "#ffe9a8") +
			written("喜", 64, 46, 46, "#ffe9a8") +
			line("M28 44H66", "#ffe9a8", 4),
	);
	// A picture of its own, because it leaves the head: an upward stroke on the grandmother brings
	// it down, as its hint says. Her outfit `cap` has the woolly hat for afterwards.
	const hairBun = picture(
		"bun of grey hair",
		92,
		92,
		() =>
			disc(46, 52, 34, "#a9a5ac") +
			line("M20 50Q46 26 72 50M22 64Q46 42 70 64M46 20Q34 50 46 84", "#87838c", 6) +
			// A red ribbon: it is seen on a grey head, too.
			line("M16 74Q46 92 76 74", "#e23b3b", 10) +
			shape("M46 82L22 70V96zM46 82L70 70V96z", "#e23b3b") +
			line("M4 30L88 66", "#f5b730", 8) +
			disc(8, 31, 10, "#e23b3b"),
	);
	/** For a head without its bun. */
	const woollyHat = picture(
		"woolly hat",
		170,
		130,
		() =>
			disc(85, 22, 21, "#ffe9a8") +
			shape("M12 112Q8 32 85 30Q162 32 158 112z", "#e23b3b") +
			line("M48 44Q36 74 38 100M85 36V100M122 44Q134 74 132 100", "#c92f2f", 6) +
			box(4, 96, 162, 32, "#ffe9a8", 15) +
			times(9, (i) => line(`M${20 + i * 16} 102V122`, "#f0cf7d", 4)),
	);
	/** Red paper beside the door, for the lucky things that have been found. */
	const strip = picture(
		"red paper",
		74,
		320,
		() => box(0, 0, 74, 320, "#e23b3b", 6) + box(7, 7, 60, 306, "#c92f2f", 4),
	);
	/** Where the thing for a lock stays: on the paper, from the top down. The five signs of luck hang over the door. */
	const onPaper = (place: number) => ({
		at: [place % 2 ? 166 : -166, 268 - 41 * Math.floor(place / 2)] as const,
		size: 46,
	});
	// Places 0 to 4 give -112, -56, 0, 56 and 112, evenly about the door's middle; at 62 wide,
	// neighbours overlap by 6. `onPaper` has two columns instead, even places left and odd ones
	// right, each pair 41 lower than the last: place 5 is at 166 and 268 - 82 = 186.
	const overDoor = (place: number) => ({ at: [-112 + 56 * place, 328] as const, size: 62 });

	/** Over the door is a window, as in old flats. */
	const transom = picture("window over the door", 350, 190, () =>
		[box(0, 0, 350, 190, "#8f2a20", 8), box(14, 14, 322, 158, "#43264a", 4)].join(""),
	);
	/** He looks out of it to see who will let him out. */
	const peeping = picture(
		"god of wealth behind the window",
		350,
		190,
		() =>
			cutTo(
				14,
				14,
				322,
				158,
				hang(portrait("man-beard", 176, { face: "scared" }), 161, 146) + hang(officialHat, 161, 72, 1.05),
			) + [44, 60, 76, 274, 290, 306].map((x) => box(x - 8, 160, 15, 28, "#f8c8a4", 8)).join(""),
	);
	/** Each of the five has the word for luck on it. */
	const blessed = (name: string, size: number, body: () => string, y = 50) =>
		drawing({ name: `${name} ${size}`, tells: true }, size, size, () =>
			at(0, 0, body() + written("福", 46, y, 42, "#ffe9a8"), size / 92),
		);
	// A function, because the coat is needed at two sizes: 84 on the dog and 92 as the thing
	// carried away. Bodies are drawn on a grid of 92 and `blessed` scales them by size / 92, about
	// 0.91 for the dog, so shape and word shrink together.
	const dogCoat = (size: number) =>
		blessed(
			"little coat",
			size,
			() =>
				shape("M20 14Q46 26 72 14L90 34L78 48L80 84Q46 94 12 84L14 48L2 34z", "#e23b3b") +
				line("M20 15Q46 27 72 15M13 82Q46 92 79 82", "#ffd35c", 6),
		);
	// The word sits at 62 instead of the usual 50, since the tied neck takes the upper part and
	// the belly lies low.
	const luckyBag = blessed(
		"lucky bag",
		92,
		() =>
			shape("M28 26Q-4 58 14 86H78Q96 58 64 26L74 6L58 12L46 4L34 12L18 6z", "#c2342c") +
			line("M26 27Q46 35 66 27M62 30L76 46M66 28L84 38", "#ffd35c", 6),
		62,
	);
	// At 49 the word is next to the sweet's middle, which is at 48. `blessed` adds it after the
	// body, so it lies on top of whatever the body paints.
	const sweet = blessed(
		"lucky sweet",
		92,
		() =>
			shape("M24 46L0 24L4 48L0 74zM68 46L92 24L88 48L92 74z", "#ff9db8") +
			oval(46, 48, 32, 29, "#e2648c") +
			oval(38, 34, 14, 6, "#f7a9c2"),
		49,
	);

	// The cabbage has two uses, as food for the rooster under `bai_cai>ji` and as the answer to
	// the ninth wish. The goldfish come before the shards, and the girl warns against pushing the
	// tank while fish are still in it. Each of the five signs of luck has a sentence that
	// announces the whole set. In `lines`, keys 21 to 30 are the door's calls for locks one to
	// ten, in that order; the others are remarks by whoever is named.
	return {
		row: {
			configId: 4005,
			levelName: "新年第一道门",
			title: "新年的大门有十道锁！\n谐音对了才开",
			time: 240,
			tipType: "E",
		},
		...itemScene(Level4005, {
			lifts: true,
			place: livingRoom({ only: ["carpet"], time: "dusk", plain: true }),
			// What hangs on the red paper keeps its place there.
			isFixed: true,
			// The door is one thing with stages, from `gate(0)` with all its locks to `gate(10)`,
			// which stands open. The dragon and the god of wealth with his money bag are in the
			// list from the start, but hidden, so they have their places before they are seen. The
			// dog's outfit has the same name as the item `gou_yifu`, which ties the coat it wears
			// to the coat that can be given away.
			things: () => [
				nearer(thing("", transom).at(0, 450), 1.2, 330),
				nearer(thing("tou_kan", peeping).at(0, 450), 1.2, 330).inSight(),
				stages("men", 10, gate).at(0, -130),
				// Words may stand there once the door is open.
				area("locks", 0, 80, 400, 420).inSight(),
				[-166, 166].map((x) => thing("", strip).at(x, 134)),
				[-260, 260].map((x) => thing("", icon("red-paper-lantern", 130)).at(x, 272)),
				twoLooks(
					"bing_xiang",
					fridge({ width: 160, height: 300 }),
					fridge({ width: 160, height: 300, open: true }),
				).at(-290, -30),
				thing("", plant({ width: 150, height: 260 })).at(300, -50),
				thing("", twig).at(290, 20),
				twoLooks("yu_gang", tank(true), tank(false)).at(-270, -215),
				group("blue fish", thing("", splash).at(-286, -140), thing("", icon("fish", 54)).at(-222, -156)),
				twoLooks(
					"cha_ji",
					cupboard({ width: 170, height: 110, drawers: true, doors: 1 }),
					cupboard({ width: 170, height: 110, drawers: true, doors: 1, open: true }),
				).at(290, -215),
				thing("cha_hu", icon("teapot", 78)).at(318, -128),
				animal("ji", "rooster", { size: 130 }, { "4005_4": eat }).at(-290, -400),
				animal("gou", "dog", { size: 140 }, {}, { gou_yifu: { wears: dogCoat(84) } }).at(245, -404),
				person(
					"nai_nai",
					"old-woman",
					{ clothes: "tunic", top: "purple" },
					{
						// She pushes, and the girl pulls.
						idle: handsOn(
							posing(
								{ lean: 7, head: -6, legL: -4, legR: 24, crouch: 8 },
								{ face: "straining", watches: "left", carries: true },
							),
							{ left: [64, -66], right: [70, -24], flat: true },
						),
						laughs: laugh,
					},
					{ cap: { hat: woollyHat } },
				)
					.at(186, -214)
					.scaled(0.8),
				person(
					"girl",
					"girl",
					{ clothes: "tunic", top: "yellow", trim: "red" },
					{
						// She pulls with all her weight.
						idle: handsOn(
							posing(
								{ lean: 24, head: -10, legL: 6, legR: 42, crouch: 12 },
								{ watches: "right", face: "straining", carries: true },
							),
							{ left: [-38, -22], right: [-4, -20] },
						),
						// Grandmother stands at her other hand.
						"4005_2": posing({ handL: [118, 236], handR: [30, 96], lean: 3 }, { face: "laughing" }),
					},
				)
					.at(-78, -366)
					.scaled(1.12),
				// Whatever is poured in from above is meant for the water, and not for her who leans over it.
				area("at yu_gang", -268, -120, 200, 130),
				thing("long", icon("dragon", 300)).at(0, -20).hidden(),
				person(
					"cai_shen_2",
					"man-beard",
					{
						clothes: "robe",
						top: "red",
						trim: "gold",
						holds: icon("money-bag", 130),
						holdsIn: "left",
						hat: officialHat,
					},
					{
						// Three days.
						idle: posing(
							{ handR: [22, 30], lean: -4, head: -3, legL: -9, legR: -9, crouch: 12 },
							{ face: "straining" },
						),
					},
				)
					.at(95, -365)
					.scaled(0.98)
					.hidden(),
			],
			tray: { columns: 6, cell: 92 },
			onto: ["girl", "men"],
			speaker: "girl",
			items: {
				yu_1: {
					lands: onPaper(0),
					look: carp(92),
					// Clear of her hair: whatever lies on somebody is given to him by any pull.
					at: [-288, -104],
					hint: "鱼缸上跳着的红鲤鱼拖给门，跃过去",
					says: "鲤鱼跃龙门！它说门槛有点高。",
				},
				yu_2: {
					lands: onPaper(1),
					look: goldfish(92),
					at: [-300, -134],
					hint: "金色颜料倒进鱼缸，再把金鱼拖给门",
					says: "金鱼满塘，金玉满堂！",
				},
				ji_xiang: {
					lands: onPaper(2),
					look: "pile-of-poo",
					at: [-35, -350],
					hint: "点开冰箱，白菜喂鸡，再把鸡留下的那坨给女孩",
					says: "鸡……翔？吉祥！别闻，心意到了。",
				},
				sui_pian: {
					lands: onPaper(3),
					look: shards,
					at: [-200, -245],
					hint: "鱼缸往下一推，再把碎片给女孩",
					says: "碎碎平安，岁岁平安！",
				},
				gou_yifu: {
					lands: overDoor(0),
					look: dogCoat(92),
					says: "五个福，五福临门！狗狗也算一个！",
				},
				fudai: {
					lands: overDoor(1),
					look: luckyBag,
					at: [290, -220],
					hint: "点开茶几。福袋、小狗的福衣、下面三样带福字的，都给女孩",
					says: "五福临门，齐了！门都挤不下！",
				},
				xu_fu_ji: { lands: overDoor(2), look: sweet, says: "五福临门，齐啦！" },
				fu_1: { lands: overDoor(3), look: luckySign(92, "#d9503a"), says: "五福临门，一个不少！" },
				fu_2: { lands: overDoor(4), look: luckySign(92, "#e8702a"), says: "五福到齐，门口有点堵！" },
				gao_dian: {
					lands: onPaper(4),
					look: "shortcake",
					hint: "蛋糕给女孩，咬一口",
					says: "步步糕升！我先升一口。",
				},
				shiliu: {
					lands: onPaper(5),
					look: pomegranate,
					at: [260, 16],
					hint: "盆栽上的红石榴给女孩，籽最多",
					says: "多子多福！……吐籽吐到明年。",
				},
				nainaiTu: {
					lands: onPaper(6),
					look: hairBun,
					at: [128, 138],
					hint: "在奶奶身上往上划，再把掉下的发髻给女孩",
					says: [["nai_nai", "发财！……头有点凉。"]],
				},
				bai_cai: {
					lands: onPaper(7),
					look: "leafy-green",
					at: [-300, -25],
					hint: "冰箱里的白菜给女孩，很值钱",
					says: "白菜，百财！一斤两块，财不贵。",
				},
				xi: {
					lands: onPaper(9),
					look: doubleJoy,
					at: [300, 0],
					hint: "盆栽上的红双喜给女孩，开门！",
					says: "双喜临门！门开啦！",
				},
				"ran_liao>yu_gang": { look: paint, onto: ["yu_gang", "at yu_gang"] },
				ji: { by: "tap", says: [["ji", "咯！空着肚子，什么都没有！"]] },
				"bai_cai>ji": {},
				yu_gang: { by: "down" },
				cha_ji: { by: "tap" },
				bing_xiang: { by: "tap" },
				men: { by: "tap" },
				cha_hu: { by: "tap" },
				girl: { by: "tap" },
				nai_nai: { by: "up", says: [["nai_nai", "哎哟！别动，我的“发”！"]] },
			},
			voices: {
				girl: "girl",
				men: "monster",
				nai_nai: "oldWoman",
				cai_shen_2: "oldMan",
				tou_kan: "oldMan",
				ji: "animal",
			},
			lines: {
				1: ["nai_nai", "财神住在门里！怎么才开门？"],
				13: ["cai_shen_2", "可算开了！我被锁了三天，厕所在哪儿？"],
				14: ["girl", "不对不对。点点大门，问它要哪一句！"],
				15: ["girl", "鱼还在里面呢，别推！"],
				16: ["nai_nai", "还没轮到我，我先嗑会儿瓜子。"],
				17: ["girl", "……财神，先给红包再上厕所！"],
				32: ["tou_kan", "别给我，先给门！我出不去呀！"],
				33: ["girl", "菜是有了，“发”呢？菜留给下一道！"],
				34: ["ji", "咯！不吃！盆栽也不吃，塑料的！"],
				36: ["nai_nai", "我的宝贝茶壶！要碎，碎个大的！"],
				35: ["girl", "别揪我的！我还没“发”呢！"],
				21: ["men", "第一道：鱼跃龙门！"],
				22: ["men", "第二道：金玉满堂！"],
				23: ["men", "第三道：吉祥如意！"],
				24: ["men", "第四道：岁岁平安！"],
				25: ["men", "第五道：五福临门！"],
				26: ["men", "第六道：步步高升！"],
				27: ["men", "第七道：多子多福！"],
				28: ["men", "第八道：恭喜发财！"],
				29: ["men", "第九道：百财聚来！"],
				30: ["men", "最后一道：双喜临门！"],
			},
		}),
	};
});
