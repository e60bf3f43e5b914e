/*
 * Sets out a level in which thirteen things are heaped on a freezing man, cardboard first. The
 * first part draws them, with second pictures for what looks different once it is worn, cut or
 * opened. A list of slots fixes where the layers lie on him, and the returned object places the
 * figures and gives the layers their hints and words. Some layers are had only after a step such
 * as cutting or turning a page, and these steps are entries of their own beside the layers.
 */
import { Label } from "../../engine";
import { Level4006 } from "../../game/subLevelCode4/Level4006";
import { animalEye } from "../kit/animalEye";
import { combined } from "../kit/combined";
import { cheer, handsOn, hop, posing, shakeHead, shiver, shock, watching } from "../kit/figures";
import { flat } from "../kit/flat";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { snowLand } from "../kit/places";
import {
	at,
	box,
	disc,
	dots,
	drawing,
	faint,
	hang,
	light,
	line,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { crate, tree } from "../kit/things";
import { toned } from "../kit/toned";
import { panel } from "../kit/ui";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { on } from "../scene/landing";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, Thing, thing } from "../scene/thing";

/**
 * Thirteen is written down twice: `LAYERS` has thirteen slots, and `items` has thirteen layers,
 * from `xiangzi2` to `xiangzi1`. One more layer needs both, and the title names the number too.
 * Slots count sideways from the man, so the first, at 0, -222, belongs at 136, -222.
 */
export default level(Level4006, () => {
	// Drawn on a grid 110 wide and scaled by width / 110. The height of 0.7 is 77 on that grid,
	// just enough for the lowest corner at 76. The halves of the cut box are this one shape at 130
	// and at 84, and size alone tells them apart.
	const card = (width: number) =>
		picture(`cardboard ${width}`, width, width * 0.7, () =>
			at(
				0,
				0,
				shape("M4 20L90 6L106 60L18 76z", "#d9a468") + line("M30 30L84 20", "#b8834a", 5),
				width / 110,
			),
		);
	// The tufts look scattered, yet are the same at each drawing, as the remainders depend on `i`
	// alone. For i = 3, 69 % 64 = 5 gives x 21, and 51 % 40 = 11 gives y 35. Odd tufts have the
	// plain colour and even ones a lighter one, or the overlapping ovals would melt into one blot.
	const fur = (name: string, color: string) =>
		picture(`fur ${name}`, 92, 80, () =>
			times(7, (i) =>
				oval(16 + ((i * 23) % 64), 24 + ((i * 17) % 40), 18, 13, i % 2 ? color : light(color, 0.3)),
			),
		);
	// The round end of the roll is painted last, from 2 to 30 across, and so covers the left edge
	// of the box, which starts at 14.
	const carpet = picture(
		"rolled carpet",
		100,
		70,
		() =>
			box(14, 12, 82, 46, "#c8402f", 12) +
			line("M46 14V56M66 14V56M86 16V54", "#f5b730", 6) +
			oval(16, 35, 14, 23, "#8f2a20") +
			oval(16, 35, 8, 14, "#e8836f"),
	);
	// The fringe comes first, so that the cloth covers its upper ends. The lower edge is arched to
	// leave the face free; the last slot of `LAYERS` is the one on the head.
	const towel = picture(
		"towel",
		100,
		80,
		() =>
			// As it lies on a head.
			line("M9 62v10M17 58v10M83 58v10M91 62v10", "#8fd3c6", 4) +
			shape("M4 66Q6 12 50 12Q94 12 96 66L74 58Q70 42 50 42Q30 42 26 58z", "#8fd3c6") +
			shape("M8 48Q14 16 50 16Q86 16 92 48L74 46Q68 34 50 34Q32 34 26 46z", "#b6e6dc") +
			line("M16 38Q24 23 50 23Q76 23 84 38", "#ffffff", 5),
	);
	// This is what is carried to the man. On the girl the jacket is her outfit `hongYiFu`, a red
	// uniform drawn separately, so another colour has to be set in both.
	const jacket = picture(
		"red jacket",
		100,
		96,
		() =>
			shape("M30 8H70L98 30L88 60L76 54V92H24V54L12 60L2 30z", "#e23b3b") +
			shape("M36 8Q50 26 64 8z", "#fff1dc") +
			line("M50 26V90", "#a8252c", 4) +
			disc(58, 46, 4, "#ffe08a") +
			disc(58, 66, 4, "#ffe08a"),
	);
	// Listed from the bottom of the heap to its top, three, two and one, since later stones lie
	// over earlier ones. Each gleam is painted together with its stone, so the next stone can
	// cover it.
	const pebbles = picture("pebbles", 96, 80, () =>
		[
			[22, 58],
			[50, 62],
			[78, 56],
			[36, 40],
			[64, 38],
			[50, 20],
		]
			.map(
				([x, y], i) =>
					oval(x, y, 17, 13, i % 2 ? "#8791a0" : "#c3cad4") + oval(x - 5, y - 4, 5, 3, "#eef2f6"),
			)
			.join(""),
	);
	/** The dog's own quilt, with a bone on it: on its back, and when it lies on him. */
	const quilt = picture(
		"dog's quilt",
		100,
		76,
		() =>
			box(4, 6, 92, 64, "#c8323c", 14) +
			box(4, 6, 92, 20, "#ffffff", 10) +
			line("M34 48H66", "#ffe3b0", 9) +
			dots("#ffe3b0", 7, [
				[32, 43],
				[32, 53],
				[68, 43],
				[68, 53],
			]),
	);
	// The quilt as the dog wears it, slanted along its back. The canvas is 170, the same size the
	// dog is given below, so these numbers are places on the dog's body.
	const dogQuilt = drawing(
		"quilt on a dog",
		170,
		170,
		() =>
			shape("M66 76Q100 66 134 78L138 122Q102 134 64 120z", "#c8323c") +
			shape("M66 76Q100 66 134 78L135 90Q100 78 65 88z", "#ffffff") +
			line("M88 106H112", "#ffe3b0", 7) +
			dots("#ffe3b0", 5.5, [
				[86, 102],
				[86, 110],
				[114, 102],
				[114, 110],
			]),
	);
	/** Somebody in the book has slept under it: blue, with moons, and rolled up. */
	const bookQuilt = picture(
		"quilt out of a book",
		110,
		84,
		() =>
			shape("M6 30Q10 10 34 10H84Q106 12 106 34V58Q104 78 82 78H28Q6 76 6 56z", "#5b7fd8") +
			shape("M6 56Q30 44 56 52T106 48V58Q104 78 82 78H28Q6 76 6 56z", "#86a5ee") +
			line("M8 54Q30 43 56 51T105 47", "#ffffff", 6) +
			dots("#ffe28a", 6, [
				[30, 28],
				[56, 36],
				[82, 26],
				[34, 66],
				[64, 68],
				[90, 62],
			]),
	);
	/** The book's first page tells of a sheep; beneath the next one somebody sleeps. */
	const page = (look: IconName | null) =>
		picture(
			`page with ${look}`,
			170,
			150,
			() => hang(icon("open-book", 170), 85, 75) + (look ? hang(icon(look, 62), 122, 62) : ""),
		);
	/** She has brought it all along on this. */
	const sled = picture(
		"sled",
		390,
		76,
		() =>
			line("M16 20Q4 44 38 47H374", "#c8402f", 9) +
			line("M86 22V44M200 22V44M314 22V44", "#8a5230", 10) +
			box(14, 8, 366, 18, "#c98752", 7) +
			line("M30 15H360", "#e3ac78", 4),
	);
	/** From his feet up to his chin, until nothing of him but his face is seen, and one on his head. */
	const LAYERS = [
		[0, -222],
		[-66, -206],
		[66, -206],
		[0, -166],
		[-56, -136],
		[56, -136],
		[0, -98],
		[40, -70],
		[-50, -70],
		[0, -44],
		[-6, -14],
		[-46, -12],
		[-38, 184],
	] as const;
	/** Pink, with a cold all over: only the tail has kept its pride. */
	const plucked = picture(
		"plucked goose",
		130,
		130,
		() =>
			line("M62 96L58 122M78 98L80 122", "#f08a3c", 6) +
			line("M50 124H64M72 124H88", "#f08a3c", 5) +
			shape("M102 62Q118 46 126 50Q120 60 124 66Q114 72 106 76z", "#8a6a58") +
			shape("M30 62Q34 50 52 52Q88 46 108 68Q108 98 76 102Q38 104 30 78z", "#f6b9a4") +
			line("M42 72Q32 50 40 28", "#f6b9a4", 18) +
			disc(40, 24, 15, "#f9c9b6") +
			shape("M28 18L6 27L28 32z", "#f08a3c") +
			line("M62 70Q80 64 90 78Q78 88 64 82", "#dd9484", 5) +
			dots("#dd9484", 3.5, [
				[48, 66],
				[54, 90],
				[72, 94],
				[96, 88],
				[98, 70],
				[40, 50],
				[70, 58],
			]) +
			animalEye(35, 21, 7),
	);
	/** Where he stands. */
	const MAN = { x: 136, y: -264 };
	/** It goes on and on. */
	const snowfall = drawing("snowfall", 900, 900, () =>
		times(54, (i) => {
			// Fixed sums instead of chance keep the snow the same each time. For i = 8, x is 1384
			// % 890 = 494, y is (776 + 61) % 890 = 837 and the size is 4 + 40 % 7 = 9. The part
			// with `i % 7` breaks up the slanting rows that two plain multiples would form. Places
			// end at 889 and sizes at 10, so no flake passes the right or lower edge.
			const [x, y, size] = [(i * 173) % 890, (i * 97 + (i % 7) * 61) % 890, 4 + ((i * 5) % 7)];
			// Sizes go from 4 to 10. Flakes of 8 and more are nearly solid and seem close; the
			// smaller ones are fainter and seem further off.
			return faint(size > 7 ? 0.95 : 0.7, disc(x, y, size, "#ffffff"));
		}),
	);
	/** The frost has come before its leaves had fallen. */
	const snowyTree = combined(toned(tree({ width: 260, height: 420 }), "#d9772f", 0.52), [
		picture(
			"snow on the leaves",
			260,
			150,
			() =>
				shape(
					"M14 112Q6 70 44 56Q58 14 112 12Q160 -6 196 30Q246 44 248 104Q250 126 236 124Q222 122 222 104Q204 84 186 98Q184 128 168 128Q152 126 150 100Q128 80 106 96Q104 140 88 140Q72 138 74 108Q52 92 38 112Q34 132 24 130Q14 126 14 112z",
					"#ffffff",
				) + line("M60 66Q84 34 124 32M160 32Q196 44 208 66", "#d3e4f2", 8),
		),
		0,
		134,
	]);
	// The tree once its leaves are cut off. It is as large as the snowy one, so it stays put when
	// `twoLooks` changes between them.
	const bare = tree({ style: "bare", width: 260, height: 420 });

	// Keys with `jiandao>` say what the scissors can be brought to; their picture is given in the
	// first of them alone. The entries are not in playing order: `xiangzi1`, the large half, is
	// written last of the layers but has to lie undermost, as several of the girl's `lines`
	// insist. Pulling the whole box brings only her remark that it must be cut first. In the same
	// way the dog's quilt comes off before its hair is cut.
	return {
		row: {
			configId: 4006,
			levelName: "盖上十三层",
			title: "路边有人冻得发青！盖上13层，\n纸箱垫在最底下",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4006, {
			lifts: true,
			place: snowLand({ only: [] }),
			// The slots form one group, tied to the man by `on`. The temperature lies over the
			// panel listed before it, 300 by 80 on 330 by 100, and begins at -100°C. What the
			// scissors change has its second look ready here: the goose has `plucked`, the girl
			// has `short`, and the tree its bare twin. The trophy is in place from the start, but
			// hidden.
			things: () => [
				twoLooks("tree", snowyTree, bare).at(-260, 100),
				area("fir", -230, 725, 360, 230),
				thing("", snowfall).at(0, 420),
				thing("", panel(330, 100)).at(180, 430),
				new Thing("heatLabel")
					.size(300, 80)
					.at(180, 433)
					.tinted(0x3f8fd0)
					.with(Label, { text: "温度：-100°C", size: 40 }),
				person(
					"man",
					"man",
					{ clothes: "trunks", top: "red", skin: "blue" },
					{ idle: watching("left", shiver()), shivers: shakeHead },
				)
					.at(MAN.x, MAN.y)
					.scaled(1.12),
				on(
					"man",
					group(
						"prop",
						LAYERS.map(([x, y]) => slotAt(x, y, 150)),
					).at(MAN.x, 0),
				),
				animal("dayan", "goose", { size: 130 }, { wins: hop() }, { plucked: { what: plucked } }).at(94, -390),
				thing("jiangbei", icon("trophy", 90)).at(30, -330).hidden(),
				animal("gou", "dog", { size: 170 }, {}, { goubeizi: { wears: dogQuilt } }).at(282, -385),
				person(
					"girl",
					"girl",
					{ clothes: "frock", top: "sky" },
					{
						// She pulls his scarf tight: his cheek is quite cold.
						idle: handsOn(posing({ lean: -5, head: -3 }, { watches: "right", mouth: "wail" }), {
							left: [46, -150],
							right: [36, -104],
							flat: true,
						}),
						shock,
						glad: cheer({ thing: null }),
					},
					{ hongYiFu: { clothes: "uniform", top: "red" }, short: { head: "boy", hair: "#57301f" } },
				)
					.at(-178, -286)
					.scaled(1.36),
				thing("tong", icon("bucket", 104)).at(-12, -272),
				thing("sled", sled).at(-170, -376),
				thing("xiangzi", crate({ width: 140, height: 120 })).at(-290, -286),
				thing("book", flat(icon("blue-book", 128), -70)).at(-70, -322),
				twoLooks("ye", page("ewe"), page(null)).at(-80, -289),
			],
			tray: { columns: 5, cell: 92 },
			speaker: "man",
			items: {
				xiangzi2: {
					look: card(84),
					at: [-200, -325],
					hint: "剪开的纸箱，小的那半也给叔叔",
					says: "再来半个纸箱？真的不用……",
				},
				eluanshi: {
					look: pebbles,
					at: [-12, -228],
					hint: "桶里的灰石子给叔叔，压风",
					says: "石头？小朋友，这叫埋，不叫盖……",
				},
				diTan: { look: carpet, hint: "红地毯给叔叔，包边", says: "小朋友，我真的不冷……" },
				goubeizi: { look: quilt, hint: "小狗身上的红被子，拖给叔叔", says: "谢谢狗狗……我在冒汗了。" },
				goumao: {
					look: fur("dog", "#e0a060"),
					at: [272, -405],
					hint: "拿下小狗的被子，用剪刀剪它，狗毛给叔叔",
					says: "狗毛真暖和……太暖和了！",
				},
				yumao: {
					look: "feather",
					at: [93, -344],
					hint: "用剪刀剪大鹅，羽毛给叔叔",
					says: "鹅毛真软……大鹅，那你不冷吗？",
				},
				bookbeizi: {
					look: bookQuilt,
					at: [-65, -315],
					hint: "点开书，书页往左翻，里面的蓝被子给叔叔",
					says: "书里也有被子？知识真烫人。",
				},
				nandayi: { look: "coat", hint: "黄色长大衣给叔叔", says: "大衣！千万别让裁判看见……" },
				yezi: {
					look: "fallen-leaf",
					at: [-270, 190],
					hint: "用剪刀剪女孩身后的树，叶子给叔叔",
					says: "树叶……我现在像棵大白菜。",
				},
				hongYiFu: { look: jacket, hint: "女孩身上的红外套，拖给叔叔", says: "你自己穿！我求求你！" },
				touFa: {
					look: fur("hair", "#57301f"),
					at: [-186, 36],
					hint: "用剪刀剪女孩的头发，头发也给叔叔",
					says: "头发都剪了？！我好感动……也好热。",
				},
				maojin: { look: towel, hint: "浅绿毛巾给叔叔，顺便擦汗", says: "对，给我擦擦汗……别盖上！" },
				xiangzi1: {
					look: card(130),
					at: [-300, -308],
					hint: "剪刀剪开纸箱，大的那半先给叔叔垫底",
					says: "小朋友，你好。我站这儿挺好的。",
				},
				xiangzi: { by: ["up", "right"], says: [["girl", "整个箱子太大了，先剪开！"]] },
				"jiandao>xiangzi": { look: "scissors" },
				"jiandao>gou": {},
				"jiandao>dayan": {},
				"jiandao>tree": {},
				"jiandao>girl": {},
				book: { by: "tap", says: [["girl", "第一页画着一只羊……下一页呢？"]] },
				ye: { by: ["left", "up", "right", "down"] },
				"jiandao>ye": {},
			},
			voices: { girl: "girl", man: "oldMan" },
			lines: {
				1: ["girl", "叔叔，你怎么冻得这么青？！"],
				15: ["man", "三十度了……小朋友，我在参加耐寒大赛。"],
				16: ["girl", "啊？那现在谁赢了？"],
				17: ["man", "谁身上最光，谁就是冠军……"],
				18: ["girl", "冠军是……被我剪光毛的大鹅！"],
				22: ["girl", "先垫大的那半个，小的盖上面！"],
				27: ["girl", "松针扎人！我身后的树叶才软！"],
				25: ["girl", "这只羊是画的，没有毛！"],
				30: ["girl", "别管我，先给叔叔盖！"],
				29: ["girl", "等等！底下还没垫纸箱呢！"],
				31: ["girl", "晚了！底下没垫纸箱，背还是凉的！"],
				32: ["girl", "晚了，塞不进去啦！只能从头再来……"],
				28: ["girl", "书剪坏了，爸爸会生气的！"],
				20: ["girl", "先把狗狗的被子拿下来。"],
				21: ["girl", "剪吧！头发会长，叔叔不会！"],
			},
		}),
	};
});
