/*
 * Stages a quarrel between a father and his son over who has the harder life, and their making up.
 * Two mountains stand for their worries, and the player hands out things that belong to one or the
 * other. An item tells where it comes to rest, which motion it goes with and what is said. The
 * scene is in three groups, the home, the mountains and the noodle supper, of which the last two
 * start hidden. Both persons stand outside the groups, so one figure can serve in all three, and
 * at the end either can be dragged to the other.
 */
import { Level4067 } from "../../game/subLevelCode4/Level4067";
import {
	ail,
	breathe,
	cry,
	doll,
	drink,
	faint,
	handsOn,
	phone,
	pictureOf,
	posing,
	rage,
	run,
	shock,
	sleep,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, cutTo, dark, hang, light, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { board, lamp, painting, sofa, table } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { growing, twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/**
 * SLOPE has to run from the summit to the foot, with shares that rise to 1, because worries
 * strings its points together in this order. The last row, 192, puts the foot at 8 and 392 in a
 * picture of 400, and the outline below has that 392 written out.
 */
export default level(Level4067, () => {
	/** 38 points, in red. */
	const exam = picture(
		"exam paper",
		110,
		140,
		() =>
			box(0, 4, 110, 136, "#c9ced8", 8) +
			box(0, 0, 110, 134, "#ffffff", 8) +
			line("M14 74H96M14 92H96M14 110H70", "#b8c4d6", 6) +
			line("M24 18H46L34 32Q50 36 46 48Q40 60 24 54", "#e8343c", 7) +
			line("M74 36Q56 28 64 18Q76 10 84 20Q88 30 74 36Q56 44 64 54Q76 62 86 52Q90 42 74 36", "#e8343c", 7),
	);

	/** Half the width of a mountain, at shares of its height from above. */
	const SLOPE = [
		[0.12, 34],
		[0.2, 70],
		[0.36, 96],
		[0.5, 138],
		[0.72, 158],
		[1, 192],
	] as const;

	/** The mountain of somebody's worries: it has grown so often. A ledge on either side has room for what weighs on him. */
	const worries = (size: number, color: string) =>
		picture(`worries ${size} ${color}`, 400, 710, () => {
			// Size 1 has its summit at 380, size 5 at 20, which is 90 higher for each step. A size
			// 6 would come to -70 and stick out of the picture, so more steps need a taller
			// picture or a smaller stride.
			const top = 470 - size * 90;
			// The foot stays at 690 whatever the size, so a mountain grows upwards and doesn't
			// sink or jump. The height goes from 310 at size 1 to 670 at size 5.
			const high = 690 - top;
			// It gives the points of one flank from top to foot, -1 for the left and 1 for the
			// right. At size 1 the first point on the left is 200 - 34 = 166 across and 380 + 0.12
			// × 310 = 417.2 down. The summit itself is not among them; whoever uses the string
			// must start there.
			const side = (way: 1 | -1) =>
				SLOPE.map(([share, half]) => `L${200 + way * half} ${top + share * high}`).join("");
			// Its height is fixed and doesn't follow the size, so what lies on it can stay put
			// while the mountain grows. The shoe and the violin land over the left ledge of the
			// boy's mountain, the boss over the right one of his father's.
			const ledge = (x: number) =>
				shape(`M${x - 52} 524H${x + 52}L${x + 34} 550H${x - 30}z`, light(color, 0.35));
			// The outline goes down the left flank, along the foot and up the right one. As side
			// runs downwards, the right flank is split at its L, turned round and put together
			// again. The split leaves an empty piece in front, which is last after the turn and is
			// cut off; otherwise a bare L would stand before the z and spoil the path. In that
			// step at is a point, not the helper from shapes. Shade, snow, ledges and the mounds
			// that hide the straight foot are laid on top in this order.
			return (
				shape(
					`M200 ${top}${side(-1)}H392${side(1)
						.split("L")
						.reverse()
						.slice(0, -1)
						.map((at) => `L${at}`)
						.join("")}z`,
					color,
				) +
				shape(
					`M200 ${top}${side(1)}H250L222 ${top + 0.6 * high}L244 ${top + 0.34 * high}z`,
					dark(color, 0.14),
				) +
				shape(
					`M200 ${top}L166 ${top + 0.12 * high}L186 ${top + 0.1 * high}L200 ${top + 0.16 * high}L216 ${top + 0.1 * high}L234 ${top + 0.12 * high}z`,
					"#fff",
				) +
				ledge(66) +
				ledge(334) +
				[22, 74, 128, 200, 268, 330, 380]
					.map((x, i) => oval(x, 692, 30 + (i % 3) * 8, 17, dark(color, i % 2 ? 0.2 : 0.1)))
					.join("")
			);
		});
	/** All that he has to take to school, and the books that no longer go in. */
	const schoolbag = picture("schoolbag larger than he", 420, 560, () =>
		[
			hang(icon("green-book", 170), 110, 76),
			hang(icon("blue-book", 180), 220, 62),
			hang(icon("orange-book", 170), 318, 84),
			shape("M30 190Q40 92 210 90T390 190L410 500Q408 556 350 556H70Q12 556 10 500z", "#3f6fc0"),
			shape("M30 190Q40 92 210 90T390 190L396 290Q210 350 24 290z", "#5a90e0"),
			line("M24 290Q210 350 396 290", "#2d539a", 8),
			line("M60 160Q110 116 200 112", "#9cc3f5", 10),
			box(70, 366, 280, 150, "#5a90e0", 26),
			line("M96 396H324", "#2d539a", 7),
			box(188, 300, 44, 58, "#ffcf4a", 10),
			line("M120 330L150 372L134 420", "#2d539a", 6),
		].join(""),
	);
	/** He wears it all day. */
	const straps = picture(
		"straps",
		130,
		130,
		() => line("M20 4Q14 60 6 122M110 4Q116 60 124 122", "#2d539a", 17) + line("M18 66H112", "#ffcf4a", 8),
	);
	/** It doesn't close any more. */
	const briefcase = picture("briefcase that bursts", 330, 330, () =>
		[
			hang(icon("page-facing-up", 130), 78, 106),
			hang(icon("chart-increasing", 120), 170, 92),
			hang(icon("page-facing-up", 130), 254, 108),
			line("M120 148V116Q120 92 165 92T210 116V148", "#4a2a1c", 15),
			box(4, 138, 322, 188, "#6f3f26", 24),
			box(4, 138, 322, 84, "#8f5534", 22),
			line("M20 222H310", "#4a2a1c", 7),
			box(66, 202, 34, 42, "#f2b93f", 7),
			box(230, 202, 34, 42, "#f2b93f", 7),
			line("M26 158H130", "#b87a50", 8),
		].join(""),
	);
	/** With tear-off strips below, for whoever wants to ring up. */
	const FLYER = picture(
		"flyer of a tutoring class",
		104,
		130,
		() =>
			box(2, 2, 100, 126, "#fff3c4", 4) +
			box(2, 2, 100, 38, "#f0464d", 4) +
			line("M17 12V30M27 21H41M34 14V28M51 12V30M62 17H76M62 25H76", "#ffffff", 5) +
			line("M83 16Q84 10 90 11Q97 13 93 19L88 23M88 29V30", "#ffffff", 5) +
			hang(icon("man-teacher", 58), 52, 69) +
			line("M2 101H102", "#d9a24a", 3) +
			times(
				4,
				(i) => line(`M${22 + i * 20} 102V128`, "#d9a24a", 3) + line(`M${12 + i * 20} 108V122`, "#5a8fe0", 4),
			),
	);
	/** There are always more of them. */
	const FILES = picture("pile of documents", 130, 130, () =>
		[
			at(16, 30, box(0, 0, 84, 98, "#c3cbd8", 4), 1, -9),
			at(34, 14, box(0, 0, 84, 100, "#e3e8f0", 4), 1, 7),
			box(22, 14, 84, 104, "#ffffff", 4),
			line("M36 42H92M36 58H92M36 74H92M36 90H72", "#8fa0b8", 6),
			line("M52 26V8Q52 2 58 2T64 8V30", "#5a6472", 5),
		].join(""),
	);
	// It serves twice, as the look in the tray and as what stands on the father's mountain after
	// landing, so both show the same man. He has no shadow, since he isn't standing on the floor
	// in either place.
	const boss = pictureOf("boss", doll("man", { clothes: "suit", top: "purple", shadow: false }), 250, 450);
	/** Nobody eats yet: the chopsticks lie on the bowl. */
	const supper = picture(
		"bowl with chopsticks across",
		170,
		170,
		() =>
			cutTo(0, 60, 170, 110, at(0, -60, markup(icon("steaming-bowl", 170)))) +
			line("M8 92L164 66M12 102L166 78", "#93572b", 6),
	);
	// Father and son share this one motion for the supper; a change to it shows on both.
	const eats = breathe({ face: "happy" });
	// The five pictures must come in rising order, since they are the steps of growth. There are
	// as many as there are worries for each of the two: notebook, flyer, book, shoe and violin for
	// the boy, and boss, clock, files, phone and sake for his father. The name is put together
	// from who, giving shan_boy and shan_baba. Both stand at the same y, so their feet are level.
	const mountain = (who: string, x: number, color: string) =>
		growing(`shan_${who}`, ...[1, 2, 3, 4, 5].map((size) => worries(size, color))).at(x, 40);

	// The exam paper is not one of the ten worries: it is given to the father and turns up again
	// under a bowl at supper. boy and baba are items as well as persons, each with the other as
	// its goal, so it doesn't matter who is dragged; the hint is with the boy alone.
	return {
		row: {
			configId: 4067,
			levelName: "父子和解",
			title: "父子吵架：到底谁更累？\n摆出各自的压力，再拉手和好",
			time: 150,
			tipType: "E",
		},
		...itemScene(Level4067, {
			place: livingRoom({ wall: "#f7d3a6", floor: "#c58f62", only: [] }),
			// What acts returns is spread first, so idle, eats and the numbered motions written
			// after it win over any of the same name. In 4067_16 the boy's right hand is at
			// -4,-150 and his father's left at 8,-150: they meet, and moving one means moving the
			// other. The open book starts at 0,-250, exactly where shu_bao stands, as it comes out
			// of that bag. The exam is listed after the table and before the bowls, and shares its
			// x of -160 with the left one, so that it lies between them.
			things: (acts) => [
				motto("父慈子孝", "old"),
				group(
					"jia",
					thing("", lamp({ height: 520 })).at(-300, 42),
					thing("", sofa({ width: 700, height: 280, color: "#d9705c" })).at(20, -60),
					thing("", painting({ width: 220, height: 170 })).at(-146, 412),
					thing("", schoolbag).at(-214, -20),
				),
				group(
					"lu",
					mountain("boy", -185, "#8fa9c9"),
					mountain("baba", 185, "#9a8fb5"),
					twoLooks("shu_bao", icon("backpack", 130), icon("books", 130)).at(0, -250),
					thing("", board({ width: 170 })).at(0, 278),
					thing("shi_zhong", icon("alarm-clock", 110)).at(0, 336),
				).hidden(),
				nearer(
					draggable(
						person(
							"boy",
							"boy",
							{ clothes: "uniform", top: "green", build: "small" },
							{
								...acts("boy"),
								idle: posing(
									{ handL: [72, 42], handR: [72, 42], lean: -7, head: -4, crouch: 6 },
									{
										face: "angry",
										looks: "right",
										look: { clothes: "uniform", top: "green", build: "small", wears: straps },
									},
								),
								"4067_14": rage(),
								"4067_16": handsOn(posing({ lean: -4 }, { face: "happy", looks: "right" }), {
									right: [-4, -150],
								}),
								eats,
							},
						),
						"boy",
					)
						.at(-200, -310)
						.scaled(1.5),
					1.1,
				),
				nearer(
					draggable(
						person(
							"baba",
							"man-curly-hair",
							{ clothes: "suit", top: "brown" },
							{
								...acts("baba"),
								idle: posing(
									{ handL: [72, 42], handR: [60, 20], lean: 9, head: 3 },
									{ face: "angry", looks: "left" },
								),
								"4067_14": rage(),
								"4067_16": handsOn(posing({ lean: 4 }, { face: "happy", looks: "left" }), {
									left: [8, -150],
								}),
								eats,
							},
						),
						"baba",
					)
						.at(216, -310)
						.scaled(1.42),
					1.16,
				),
				thing("gong_wen_bao", briefcase).at(256, -200),
				group(
					"mian",
					thing("", table({ width: 640, height: 200 })).at(0, -380),
					// From under the bowl it hangs over the edge.
					thing("", exam).at(-160, -366).scaled(1.3),
					[-160, 160].map((x) => thing("", supper).at(x, -202)),
				).hidden(),
			],
			tray: { columns: 6, cell: 92 },
			items: {
				shi_juan: {
					look: exam,
					// Below his chin: beside him it would hide the boy.
					plays: posing(
						{ handL: [84, 40], handR: [16, 54], lean: 4 },
						{ face: "angry", looks: "left", thing: exam, side: "right" },
					),
					hint: "38分的卷子给爸爸",
					says: [["baba", "三十八分？！你一天到晚在忙什么！"]],
				},
				zuo_ye_ben: {
					look: "notebook",
					lands: { at: [4, 322], size: 76, turned: 80, on: "boy" },
					plays: cry,
					hint: "紫色作业本给儿子",
					says: [["boy", "写完这本，还有它的八个兄弟。"]],
				},
				bu_xi_ban: {
					look: FLYER,
					lands: { at: [-45, 83], size: 76, on: "boy", part: "handL" },
					plays: faint,
					hint: "补习班的传单给儿子，周末上课",
					says: [["boy", "周六补课，周日补周六的课。"]],
				},
				shu_bao: { by: "tap" },
				zao_du: {
					look: "open-book",
					at: [0, -250],
					lands: { at: [82, 81], size: 81, on: "boy", part: "handR" },
					plays: sleep,
					hint: "点一下中间的红书包，翻开的书给儿子",
					says: [["boy", "床前明月光……我也想回床上。"]],
				},
				xie_zi: {
					look: "running-shoe",
					lands: { at: [-340, -98], size: 72 },
					plays: run,
					hint: "跑鞋给儿子，体育要考",
					says: [["boy", "跑八百米，我妈说顺路买瓶醋。"]],
				},
				yue_qi: {
					look: "violin",
					lands: { at: [-284, -90], size: 100 },
					plays: cry,
					hint: "小提琴给儿子，捂好耳朵",
					says: [["boy", "拉了三年，邻居搬走两家。"]],
				},
				boss: {
					look: boss,
					lands: { at: [302, -74], size: 116, look: boss },
					plays: ail,
					hint: "穿西装的小人给爸爸，那是老板",
					says: [["baba", "老板说：不急，下班前给。现在下班了！"]],
				},
				shi_zhong: {
					by: "up",
					plays: shock,
					hint: "上面的闹钟往上一拨，天又亮了",
					says: [["baba", "四点？！我才刚闭上一只眼！"]],
				},
				wen_jian: {
					look: FILES,
					lands: { at: [55, 109], size: 100, on: "baba", part: "handR" },
					plays: work,
					hint: "一叠文件给爸爸，没完没了",
					says: [["baba", "方案改了十八版，最后用第一版。"]],
				},
				shou_ji: {
					look: "mobile-phone",
					lands: { at: [-106, 104], size: 82, on: "baba", part: "handL" },
					plays: phone,
					hint: "手机给爸爸，半夜还响",
					says: [["baba", "做梦都在回：收到！收到！"]],
				},
				jiu: {
					look: "sake",
					plays: drink({ thing: icon("sake", 110) }),
					hint: "白酒给爸爸，陪客户",
					says: [["baba", "第十八杯酒了，客户还在说他的鱼。"]],
				},
				boy: { onto: "baba", hint: "别的都给完了，把儿子拖给爸爸，和好" },
				baba: { onto: "boy" },
			},
			voices: { boy: "boy", baba: "man" },
			lines: {
				1: ["baba", "你就上个学，有什么累的？"],
				2: ["boy", "你就坐着上班，有什么累的？"],
				14: ["baba", "和好？我的苦还没说完呢！"],
				15: ["boy", "我的也没！我先说！"],
				16: ["baba", "你的山比你还高！"],
				17: ["boy", "爸，你的山上还有个老板！我们下山吃面吧。"],
				21: ["boy", "这座山可不归我背！"],
				23: ["boy", "嘘！千万别让我爸看见！"],
				24: ["boy", "还没完！把我们的苦都摆出来！"],
				22: ["baba", "这是你那座山上的。"],
				19: ["baba", "对了，那张卷子呢？"],
				20: ["boy", "垫着碗呢，不烫桌子！"],
				18: ["baba", "和好？我才刚开始生气！"],
			},
		}),
	};
});
