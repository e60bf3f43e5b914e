/*
 * Builds an escape from a tower by a princess whose plait is too short, so that she ties other
 * things into a rope. The drawings come first, and several of them reuse the one plait: in her
 * hand, out of the window, lying cut off. The stage list then layers dragon, tower, princess and
 * the wall below her window so that each hides the right part of the next. Ten items share the
 * hanging pose, as many as the rope has places, while scissors, ivy and blind act differently.
 * Figures answer to named poses, and 4297_13 is held by both princess and prince.
 */
import { Level4297 } from "../../game/subLevelCode4/Level4297";
import { appear, cling, dangle, garment, posing, shadowPicture, shock, wave } from "../kit/figures";
import { across, lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { forest } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { branch } from "../kit/things";
import { vine } from "../kit/things/vine";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { moving, person } from "../scene/people";
import { area, group, thing } from "../scene/thing";
import { way } from "../scene/way";

/**
 * Heights count downwards inside a drawing and upwards on the stage. The tower is 400 by 900 and
 * stands at (60, 96), so its roof, about 70 from the top of the drawing, is found near 480 on the
 * stage. The areas for roof and ivy follow the drawing by such sums and must be moved along with
 * it.
 */
export default level(Level4297, () => {
	/** It has climbed up at the side, and some leaves hang over the stones. */
	const IVY =
		line("M372 800Q316 720 336 640T318 470", "#5d8a45", 7) +
		times(22, (i) => {
			// The remainder scatters the leaves without chance, so the ivy looks the same each
			// time. They climb 15 at a step, from 800 to 485. The first eight are pushed right, by
			// 32 at the root down to 4, because the stem starts out there on the wide foot: leaf 0
			// lies at 336, leaf 1 at 369 and leaf 5 at 317.
			const [x, y] = [330 + ((i * 37) % 46) - 26 + Math.max(0, 8 - i) * 4, 800 - i * 15];
			// Sizes go round through 17, 14 and 11, while the colours alternate in twos, so a pair
			// of size and colour returns after six leaves.
			const size = 17 - (i % 3) * 3;
			// The leaf is drawn for size 14, so dividing by that gives its scale: 17 is about 1.2
			// and 11 about 0.8. The turn stays between -45 and 44 degrees; leaf 1 gets 67 - 45,
			// which is 22.
			return at(
				x,
				y,
				shape("M0 22Q-22 8 -12 -10Q-4 -16 0 -8Q4 -16 12 -10Q22 8 0 22z", i % 2 ? "#5f9a48" : "#74b058") +
					line("M0 16V-2", "#a5d584", 2),
				size / 14,
				((i * 67) % 90) - 45,
			);
		});
	/** It stands on a wide foot. */
	const SHAFT = "M50 130H350V560Q352 700 384 800Q200 832 16 800Q48 700 50 560z";
	/** The plait hangs from the beam over its open window. */
	const tower = picture("princess tower", 400, 900, () =>
		[
			shape(SHAFT, "#cbb7d9"),
			// Stones, lit from the left.
			times(22, (i) => {
				// Two stones to a row make eleven rows from 22 stones; stone 7 is the second one
				// in row 3.
				const [row, second] = [Math.floor(i / 2), i % 2];
				// Even rows start at 62 and 216, odd ones at 122 and 268, so that the joints don't
				// line up. The index stays within 0 to 3, and the fallback is there for the type
				// checker.
				const x = [62, 216, 122, 268][(row % 2) * 2 + second] ?? 62;
				// No stone passes 294, which keeps the right side free for the ivy. The limit cuts
				// the stones at 268, where 294 - 268 leaves 26 of the 92 or 84 from the table.
				// Rows lie 56 apart and are 34 high, so 22 of the wall shows between them. Those
				// behind the window are covered later by its frame.
				return box(
					x,
					158 + row * 56,
					Math.min([92, 70, 84, 66][(row + i) % 4] ?? 70, 294 - x),
					34,
					i % 3 ? "#bda6cf" : "#d9c9e4",
					8,
				);
			}),
			// It is round.
			across(
				[
					[0, "#ffffff", 0.1],
					[0.14, "#ffffff", 0.42],
					[0.34, "#ffffff", 0],
					[0.62, "#5b3f78", 0],
					[1, "#5b3f78", 0.6],
				],
				(fill) => shape(SHAFT, fill),
			),
			IVY,
			shape("M84 420V256Q84 148 200 148T316 256V420z", "#fff3df"),
			shape("M98 420V258Q98 162 200 162T302 258V420z", "#4b3a63"),
			box(70, 412, 260, 26, "#fff3df", 8),
			shape("M0 140L200 0L400 140z", "#9a6be0"),
			shape("M200 0L400 140H268z", "#7f52c4"),
			line("M36 116H364M88 80H312M140 44H260", "#8459cc", 6),
			// Its foot, in the grass.
			lit("#a894bd", (fill) => shape("M14 768Q200 796 386 768L396 806Q200 838 4 806z", fill)),
			line("M90 782V818M170 790V826M250 790V826M322 782V816", "#8a76a3", 4),
			[
				[38, 808, 34],
				[84, 822, 24],
				[358, 802, 38],
				[312, 822, 24],
			]
				.map(([x, y, size]) => disc(x, y, size, "#6fa84f") + disc(x - 6, y - 8, size * 0.6, "#86bd62"))
				.join(""),
		].join(""),
	);

	/** She stands behind it as long as she is in her room. */
	const belowWindow = picture(
		{ name: "wall below the window", flat: true },
		260,
		120,
		() =>
			box(16, 20, 228, 100, "#cbb7d9") +
			[
				[28, 44, 84],
				[124, 44, 70],
				[206, 44, 34],
				[20, 88, 52],
				[84, 88, 92],
				[188, 88, 50],
			]
				.map(([x, y, wide], i) => box(x, y, wide, 32, i % 2 ? "#bda6cf" : "#d9c9e4", 8))
				.join("") +
			// The tower's own shade goes on.
			across(
				[
					[0, "#ffffff", 0.37],
					[0.03, "#ffffff", 0.42],
					[0.29, "#ffffff", 0],
					[0.66, "#5b3f78", 0],
					[1, "#5b3f78", 0.41],
				],
				(fill) => box(16, 20, 228, 100, fill),
			) +
			box(0, 0, 260, 26, "#fff3df", 8) +
			box(6, 26, 248, 7, "#a68cbc", 3),
	);

	/** Down to her waist, and not a hair further. */
	const plait = picture(
		"plait",
		60,
		230,
		() =>
			// It begins as the hair at her nape. Two strands cross again and again, thinner towards the ribbon.
			shape("M10 -30Q30 -44 50 -28Q58 -10 56 10Q58 100 42 190H18Q2 100 4 10Q4 -12 10 -30z", "#241a1e") +
			times(6, (i) => {
				// Half the width shrinks from 27 at the top to 15 at the sixth crossing, where y
				// is 150.
				const [y, half] = [i * 30, 27 - i * 2.4];
				// Two strands mirrored about x 30, both ending 42 below their start. The next pair
				// begins after 30 and so covers the last 12, which makes them look woven. The
				// sixth pair ends at 192, under the ribbon that is drawn afterwards from 186.
				return (
					shape(
						`M${30 - half} ${y}Q${26 - half} ${y + 26} 30 ${y + 42}Q34 ${y + 20} ${30 - half} ${y}z`,
						"#51403f",
					) +
					shape(
						`M${30 + half} ${y}Q${34 + half} ${y + 26} 30 ${y + 42}Q26 ${y + 20} ${30 + half} ${y}z`,
						"#3f3031",
					)
				);
			}) +
			box(16, 186, 28, 12, "#f0464d", 5) +
			shape("M18 198H42L34 228H24z", "#3f3031"),
	);

	/** A blind with a spring: whoever pulls it lets it go again. */
	const blind = (length: number) =>
		picture(
			`blind ${length}`,
			230,
			length,
			() =>
				box(16, 10, 198, length - 20, "#8fb8ea") +
				times(
					Math.floor((length - 40) / 22),
					(i) =>
						disc(34 + (i % 2) * 18, 30 + i * 22, 5, "#ffffff") +
						disc(98 + (i % 2) * 18, 30 + i * 22, 5, "#ffffff") +
						disc(162 + (i % 2) * 18, 30 + i * 22, 5, "#ffffff"),
				) +
				box(2, length - 24, 226, 22, "#8a5427", 8) +
				box(0, 0, 230, 30, "#8a5427", 11),
		);
	/** Half of it is rolled up, and its cord asks to be pulled. */
	const ROLLED = picture(
		"blind with a spring",
		110,
		110,
		() =>
			box(12, 26, 74, 50, "#8fb8ea") +
			times(6, (i) => disc(24 + (i % 3) * 22 + (i > 2 ? 8 : 0), 47 + (i > 2 ? 15 : 0), 4, "#ffffff")) +
			box(8, 72, 82, 9, "#8a5427", 4) +
			box(2, 8, 96, 30, "#a9cbf2", 15) +
			disc(98, 23, 14, "#8a5427") +
			line("M98 23m-7 0a7 7 0 1 1 7 7a4 4 0 1 1 0 -8", "#ffe3a8", 3) +
			line("M49 80V98", "#fff3df", 4) +
			disc(49, 101, 7, "#f0464d"),
	);

	/** Tied into the rope, it is a short thick piece. */
	const tiedPlait = picture("tied plait", 60, 60, () =>
		[
			times(3, (i) => {
				// Three crossings start at 2, 16 and 30. Each is 26 long and overlaps the next by
				// 12, as in the long plait, and the last ends at 56 beneath the ribbon.
				const y = 2 + i * 14;
				// Both strands keep their full width, from 6 to 54, as a short piece has no room
				// to grow thinner. The right one is drawn second and lies on top where they meet.
				return (
					shape(`M6 ${y}Q2 ${y + 18} 30 ${y + 26}Q32 ${y + 8} 6 ${y}z`, "#51403f") +
					shape(`M54 ${y}Q58 ${y + 18} 30 ${y + 26}Q28 ${y + 8} 54 ${y}z`, "#3f3031")
				);
			}),
			box(17, 48, 26, 11, "#f0464d", 5),
		].join(""),
	);
	// A quarter turn to the left would carry the plait above the picture, so it is moved down by
	// its own width of 60 and then fills 230 by 60 exactly. It uses the markup of plait, as do the
	// end at the window and the plait she holds: a change to that drawing shows in all of them.
	const lyingPlait = picture("lying plait", 230, 60, () => at(0, 60, markup(plait), 1, -90));

	/** What hangs out of the window of it: the prince can't reach it by far. */
	const plaitEnd = picture("end of the plait", 60, 140, () => at(0, -88, markup(plait)));
	/** As she holds it: it comes out of the hair beside her cheek. */
	const ownPlait = picture(
		"plait from her nape",
		134,
		290,
		() => shape("M40 78Q42 22 66 2Q90 6 93 40L95 78Q66 92 40 78z", "#241a1e") + at(37, 60, markup(plait)),
	);

	/** Its neck goes on behind the tower. */
	const DRAGON = picture("dragon with a long neck", 330, 570, () =>
		[
			shape("M166 303H330V570H250Q150 560 140 400z", "#1fc95c"),
			shape("M104 302Q56 340 66 410Q88 530 270 570V500Q160 474 150 404Q148 350 173 300z", "#fbcb33"),
			line("M78 352L150 364M76 408L148 408M96 462L166 446", "#f0ab1f", 8),
			hang(icon("dragon-face", 330), 165, 165),
			line("M106 312L166 306", "#f0ab1f", 8),
		].join(""),
	);

	/** White fur with black tails: no bathrobe has such a collar. */
	const ermine = picture(
		"ermine collar",
		170,
		96,
		() =>
			shape("M22 4Q85 40 148 4Q176 40 160 66Q85 116 10 66Q-6 40 22 4z", "#fffaf0") +
			line("M40 44v13M66 60v13M104 60v13M130 44v13M85 46v12", "#3a3140", 7) +
			disc(85, 84, 11, "#f5b730"),
	);

	/** So much for the legend. */
	const measures = posing(
		{ lean: 4, head: 13, handL: [104, 92], handR: [84, 22] },
		{ face: "desperate", looks: "down left", carries: true },
	);
	// The prince stands at -260 and the tower at 60, so up and to the right is where her window
	// is. He keeps this pose as his idle one, and 4297_13 shocks him while she waves.
	const yearns = posing(
		{ lean: -9, head: 6, handL: [70, 150], handR: [146, 172], up: 4, legL: -8 },
		{ watches: "up right", mouth: "grin" },
	);

	/** With one hand on the last piece, beside all the others. */
	const hangs = cling({ face: "happy" });
	/** From the beam over the window to the first piece. */
	const cord = picture(
		{ name: "cord from the beam", flies: true },
		30,
		110,
		() =>
			line("M15 8V108", "#dcb27a", 10) + box(2, 0, 26, 18, "#b98a4e", 7) + box(4, 94, 22, 14, "#b98a4e", 6),
	);

	return {
		row: {
			configId: 4297,
			levelName: "短发公主",
			title: "公主的辫子只到腰！\n找东西接成绳，爬下塔去",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 165], width: 748 },
		...itemScene(Level4297, {
			place: forest({ only: [] }),
			// This one needs a body of its own, unlike a plain list, because the princess is used
			// twice: once as the figure placed, and once to draw her fingers over the plait.
			things: (acts) => {
				// Her own poses come after those from acts and replace any of the same name.
				// Climbing and hanging are one and the same pose under two names. The look gongfu
				// puts her in the white robe that she later takes off for the rope, and short
				// changes her head and sets the crown on again.
				const princess = person(
					"nv",
					"princess",
					{ clothes: "gown", top: "pink", trim: "gold", shadow: false },
					{
						...acts("nv"),
						idle: measures,
						climb: hangs,
						hangs,
						stuck: dangle(),
						"4297_13": wave(),
					},
					{
						gongfu: { clothes: "robe", top: "white", trim: "navy" },
						short: { head: "boy", hat: icon("crown", 112) },
					},
				);
				// Order is depth here. The dragon comes before the tower, which hides the rest of
				// its neck; the wall below the window comes after the princess and hides her lower
				// half. That wall is grouped with the end of the plait, so both can go at once.
				// The cord at 352 reaches down to about 297, just above the first place at 290,
				// and the places follow every 30 down to 20, so cord and way have to be moved
				// together.
				return [
					banner("请走楼梯", 0, 680),
					moving("long", DRAGON, { appears: appear() }).at(-112, -168).hidden(),
					thing("", tower).at(60, 96),
					area("ivy", 194, -105, 100, 300),
					area("roof", 60, 480, 380, 120).inSight(),
					// Her plait reaches out of the window when she has cut it off.
					area("cut plait", 205, 225, 180, 50).inSight(),
					thing("gangzi", cord).at(155, 352).hidden(),
					way(10, [155, 290], [0, -30], { size: 52, by: "knots" }).inSight(),
					thing("juan", blind(430)).anchor(0.5, 1).at(60, 400).hidden(),
					thing("shade", shadowPicture).at(172, -392).hidden(),
					princess
						.at(60, 44)
						.scaled(0.82)
						.holding(
							group(
								"bianzi",
								thing("own plait", ownPlait).at(-144, 151).turned(-5).scaled(0.76, 1.18).inSight(),
								fingersOver(princess, "L"),
							),
						),
					group(
						"below the window",
						thing("", belowWindow),
						thing("end of the plait", plaitEnd).at(-122, 21).turned(-4).scaled(0.64, 0.97),
					).at(60, 78),
					person(
						"nan",
						"man-blonde-hair",
						{ clothes: "suit", top: "sky", trim: "gold", young: true, hat: icon("crown", 96) },
						{ idle: yearns, "4297_13": shock() },
						{ yifu: { clothes: "robe", top: "red", trim: "gold", wears: ermine } },
					)
						.at(-260, -276)
						.scaled(0.84),
				];
			},
			tray: { columns: 4 },
			speaker: "nv",
			items: {
				denglong: {
					plays: hangs,
					look: "red-paper-lantern",
					hint: "红灯笼给公主，接成绳子",
					says: "灯笼！一路还亮堂堂的。",
				},
				yifu: {
					plays: hangs,
					look: garment({ clothes: "robe", top: "red" }),
					hint: "王子身上的红袍，拖给公主",
					says: [["nan", "我的袍子！租来的呀！"]],
				},
				shenzi: {
					plays: hangs,
					look: "knot",
					at: [-160, -235],
					hint: "先把王子的红袍拖给公主，再把袍子下面的绳子给她",
					says: "他一直背着绳子？！怎么不早说！",
				},
				gongfu: {
					plays: hangs,
					look: "martial-arts-uniform",
					hint: "先给公主一样东西，等她爬出窗，再拖一下她披着的白衣服",
					says: "黑带！我练了十年……缝纫。",
				},
				pashanhu: {
					plays: hangs,
					look: vine,
					hint: "盘里的绿藤给公主",
					says: "爬山虎，你爬上来，我爬下去。",
				},
				yang: {
					plays: hangs,
					look: "ewe",
					hint: "绵羊给公主，当一截绳子",
					says: "绵羊！抓稳了，别咩……别松手！",
				},
				goulian: {
					plays: hangs,
					look: "chains",
					hint: "铁链给公主",
					says: "吊桥的链子！……以后客人游泳来吧。",
				},
				she: { plays: hangs, look: "snake", hint: "绿蛇给公主，它够长", says: "麻烦你伸直……再伸直一点！" },
				shuzhi: { plays: hangs, look: branch(), hint: "棕色树枝给公主", says: "树枝一根，踩着歇会儿。" },
				toufa: {
					plays: hangs,
					look: lyingPlait,
					worn: tiedPlait,
					at: [240, -215],
					hint: "先给公主一样东西，再给她剪刀，剪下的辫子也给她",
					says: "我的辫子，总算派上用场了！",
				},
				"jiandao>nv": { look: "scissors" },
				ivy: { by: "tap" },
				chuanglian: {
					look: ROLLED,
					plays: shock,
					says: "窗帘！……有弹簧！它要卷上去了！啊——",
				},
			},
			voices: { nv: "girl", nan: "boy" },
			lines: {
				1: ["nv", "传说里的辫子二十米……我的才到腰！"],
				22: ["nv", "咔嚓！以后洗头只要一分钟。"],
				23: ["nv", "长在墙上的，扯不动！掉下来的那截还行！"],
				27: ["nv", "长在墙上的，扯不动！掉下来的都用上了！"],
				24: ["nv", "还差一截！……我好像穿多了。"],
				25: ["nv", "别剪！它抓着墙呢，剪断了也不下来！"],
				26: ["nv", "等我先爬出窗户，再脱外套！"],
				3: ["nan", "别急！我……我再等十年也行！"],
				4: ["nan", "公主！我来救你了！"],
				5: ["nv", "我自己下来的。"],
				8: ["nv", "这卷东西……一松手，怎么自己往上缩？"],
				9: ["nv", "那个别剪！"],
				7: ["nan", "给她！我已经在下面了。"],
				6: ["nv", "塔后面还有条龙，你去救它吧。"],
			},
		}),
	};
});
