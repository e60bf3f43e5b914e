/*
 * Builds a living room in which a man dresses up as an old woman while his former girlfriend waits
 * behind the door. Pictures are prepared first and then placed as things, some visible, some
 * hidden until they are needed. The items then say how each step is done, by dragging something
 * from the tray or by a tap, and what is played, hinted and said. An item's key is often also the
 * name of a thing in the room or of a look of the man, so these names have to change together.
 * Eleven steps come before the door, which is meant to be last.
 */
import { Level4064 } from "../../game/subLevelCode4/Level4064";
import {
	breathe,
	cheer,
	cry,
	eat,
	keeping,
	knock,
	type Look,
	laugh,
	type Motions,
	nod,
	portrait,
	posing,
	shiver,
	shock,
	sleep,
	sulk,
	walk,
	wig,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cage, cover, doorFromEdge, hallBeyond, sofa, table, windowFrame } from "../kit/things";
import { walkingStick } from "../kit/things/walkingStick";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

/**
 * Most helpers in here give finished pictures, but linen and knot give bare markup at the
 * coordinates they are passed. They therefore belong inside the drawing function of a picture, as
 * in hanging.
 */
export default level(Level4064, () => {
	/** It swings into the room. */
	const OPEN_DOOR = picture(
		"door that stands open",
		150,
		1090,
		() =>
			shape("M150 0L0 40V1060L150 1090z", "#b9794a") +
			shape("M130 60L22 88V420L130 420zM130 470L22 470V1000L130 1030z", "#a5683c") +
			disc(16, 470, 11, "#f3cf6a"),
	);
	// The shine is 2 up and to the left of the middle. The nail shares its x of -292 with the cage
	// and the parrot, so these three have to be moved together.
	const NAIL = picture("nail", 18, 18, () => disc(9, 9, 8, "#8a6f5a") + disc(7, 7, 3, "#c9b09a"));
	// Both the closed look of the window and the frame inside the open one, so that the frame
	// stays the same when the looks are exchanged.
	const PANES = windowFrame({ width: 220, height: 200 });
	// The frame is 220 wide and starts at x 40, which leaves 40 on either side for the wings that
	// stand open. Its middle is thus at 150, the middle of the picture, and it doesn't shift when
	// it takes the place of the closed window. The sky covers the panes, and the white sill comes
	// after the hills to hide their flat lower edges.
	const OPEN_WINDOW = picture(
		"open window of a living room",
		300,
		200,
		() =>
			at(40, 0, markup(PANES)) +
			box(58, 16, 184, 168, "#bfe6f7") +
			shape("M70 176a40 42 0 0 1 80 0zM138 176a50 60 0 0 1 100 0z", "#8fca7a") +
			box(58, 176, 184, 10, "#ffffff") +
			shape("M50 10L4 32V182L50 172zM250 10L296 32V182L250 172z", "#ffffff") +
			shape("M42 28L14 42V168L42 162zM258 28L286 42V168L258 162z", "#9ed8ee"),
	);
	/** Cloth between two knots, with the stripes of bed linen. */
	const linen = (x: number, y: number, high: number) =>
		shape(
			`M${x - 14} ${y}Q${x - 46} ${y + high / 2} ${x - 14} ${y + high}H${x + 14}Q${x + 46} ${y + high / 2} ${x + 14} ${y}z`,
			"#f58aa2",
		) + line(`M${x - 8} ${y}q-18 ${high / 2} 0 ${high}M${x + 8} ${y}q18 ${high / 2} 0 ${high}`, "#ffffff", 7);
	/** Two corners stick out of each. */
	const knot = (x: number, y: number) =>
		shape(`M${x} ${y}l-42 -18l6 34zM${x} ${y}l42 -18l-6 34z`, "#ffc2cf") +
		oval(x, y, 23, 16, "#d9486a") +
		line(`M${x - 13} ${y - 7}L${x + 11} ${y + 8}`, "#ffc2cf", 5);
	/** Folded for the bed, but for the end, in which there is a knot already: somebody could climb down by it. */
	const SHEET = picture("folded sheet with a knotted end", 130, 130, () =>
		[
			line("M92 38Q122 40 112 66T106 104", "#f58aa2", 26),
			line("M92 38Q122 40 112 66T106 104", "#ffffff", 7),
			shape("M92 98H120L130 128H82z", "#f58aa2"),
			line("M106 100V126", "#ffffff", 7),
			oval(110, 80, 20, 14, "#d9486a"),
			line("M98 74L120 86", "#ffc2cf", 5),
			times(3, (i) => box(2, 66 - i * 22, 92, 24, i % 2 ? "#ffb3c4" : "#f58aa2", 12)),
			times(3, (i) => line(`M14 ${78 - i * 22}H84`, "#ffffff", 5)),
			box(2, 2, 92, 26, "#ffffff", 13),
			line("M16 14Q48 22 80 12", "#d6dcea", 4),
		].join(""),
	);
	// Used for two lengths, 230 inside the room and 190 outside the window. The length is part of
	// the name, so the two pictures don't share one.
	const hanging = (length: number) =>
		picture(`sheet that hangs down ${length}`, 90, length, () => {
			// Pieces of about 76, but at least two, so that there is a knot even in a short sheet:
			// a length of 90 would round to one piece and gets two. Both lengths in use give
			// three, as 230 / 76 is about 3.03 and 190 / 76 is exactly 2.5, which rounds up.
			const count = Math.max(2, Math.round(length / 76));
			// Divided again by the rounded count, so that the pieces fill the length without a
			// rest: 230 gives about 76.7 for each of three. The knots sit on the two inner joints,
			// at about 76.7 and 153.3, and are drawn after the cloth to cover the seams.
			const high = length / count;
			return (
				times(count, (i) => linen(45, i * high, high)) + times(count - 1, (i) => knot(45, (i + 1) * high))
			);
		});
	// This is what lies in the tray. What he wears afterwards is drawn separately, from the
	// clothes of his look qunzi, so a new colour or pattern has to be set in both places.
	const DRESS = picture(
		"dress of an old woman",
		110,
		130,
		() =>
			shape("M36 6H74L104 34L90 54L80 46L94 124H16L30 46L20 54L6 34z", "#9a5bb5") +
			[
				[40, 60],
				[68, 56],
				[54, 82],
				[34, 104],
				[74, 104],
			]
				.map(([x, y]) => disc(x, y, 8, "#ffd0dd") + disc(x, y, 3.5, "#ffcf4a"))
				.join(""),
	);
	// The same wig and grey as the hat in his look jiafa, hung here at half its size. Change the
	// colour in both, or the hair will change as he puts it on.
	const HAIR = picture("grey hair", 110, 100, () => hang(wig("woman-curly-hair", "#d9dce4"), 55, 30, 0.5));
	// Shared by her portraits in the frame and on the telephone, so that she has the same face
	// there. The const assertion keeps "madeUp" as that exact word for the type checker, not as
	// any string.
	const EX = { face: "madeUp" } as const;
	// The contents are drawn last and so lie on the paper. Their coordinates count from the outer
	// corner of the frame, not from the paper: the middle is (65, 65), and the paper reaches from
	// 12 to 118.
	const framed = (name: string, inside: () => string) =>
		picture(
			name,
			130,
			130,
			() => box(0, 0, 130, 130, "#a5683c", 10) + box(12, 12, 106, 106, "#fff0d8", 5) + inside(),
		);
	// She is drawn after him and so is in front where they overlap; the heart comes last, above
	// both.
	const TOGETHER = framed("picture of two", () =>
		[
			hang(portrait("man", 62), 42, 74),
			hang(portrait("woman-curly-hair", 70, EX), 86, 72),
			hang(icon("red-heart", 28), 65, 28),
		].join(""),
	);
	// Made with the same frame, so turning the picture over changes what is in it but not its size
	// or edge.
	const ALONE = framed("back of the picture", () => hang(portrait("woman-curly-hair", 104, EX), 65, 68));
	// Both states hang the telephone at the same point and size, so it doesn't move when it is
	// switched off. For the dark state a box is laid over the screen, from x 34 to 72, and the
	// sign for power is centred on it at x 53.
	const phone = (rings: boolean) =>
		picture(`telephone ${rings}`, 110, 110, () =>
			rings
				? [
						hang(icon("mobile-phone", 84), 55, 62),
						hang(portrait("woman-curly-hair", 36, EX), 55, 60),
						line("M12 40q-10 20 0 40M98 40q10 20 0 40M26 20L16 8M84 20L94 8", "#f0464d", 6),
					].join("")
				: [
						hang(icon("mobile-phone", 84), 55, 62),
						// Its screen is dark.
						box(34, 31, 38, 62, "#2f3747", 3),
						line("M53 51V62M45 55a12 12 0 1 0 16 0", "#aab3c4", 4),
					].join(""),
		);
	/** It has been thick all the time. */
	const ENVELOPE = picture("thick envelope", 84, 70, () =>
		[
			hang(icon("yen-banknote", 64), 42, 20),
			box(0, 20, 84, 50, "#d9a866", 6),
			line("M2 22L42 48L82 22", "#b98646", 4),
		].join(""),
	);
	// One icon twice: the second is 48 further right and 10 lower and is painted over the first,
	// so it seems to stand nearer.
	const SHOES = picture(
		"pair of large shoes",
		150,
		90,
		() => hang(icon("running-shoe", 96), 50, 40) + hang(icon("running-shoe", 96), 98, 50),
	);

	// Gives both versions of the sister, with and without the banknote, the same seat and scale,
	// so that the hidden one can take over without a jump. What is passed as has is spread last
	// and can therefore replace a default such as the pose.
	const sister = (name: string, has: Look, does: Motions) =>
		person(
			name,
			"girl",
			{ clothes: "frock", top: "sky", build: "small", pose: "sits", knees: "ahead", ...has },
			does,
		)
			.at(-276, -300)
			.scaled(1.05);

	/** A hand any higher would be before his sister's face. */
	const startled = posing({ handL: [26, 26], handR: [40, 190], lean: -1 }, { face: "shocked" });

	// The eight items with a look match the eight columns of the tray; one more would no longer
	// fit into a single row. Items with by set to tap have no look, as they use something that is
	// already in the room. A landing place without on is given in the room, as for the cloth at
	// the cage's x of -292, whereas the glasses and the stick name the man and a part of him. The
	// stick lands at 170, the size it is drawn for.
	return {
		row: {
			configId: 4064,
			levelName: "逃离前女友",
			title: "前女友堵在门口！办好11件事，\n再开门，从她面前溜走",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		clips: [effect("latch", "4064_chuang")],
		...itemScene(Level4064, {
			place: livingRoom({ only: [], plain: true, seed: 2 }),
			// Later things are painted over earlier ones, so the order matters: the sheet outside
			// comes before its frame, and the table and the door come after the people they stand
			// before. The three versions of the window share the place (-80, 350) and must move as
			// one. For the man and his sister, acts is spread first, so that the idle given here
			// wins. The strip "at men" is 30 wide and reaches from x 69 to 99, while "lock" is
			// wider but low; the item men names both as its targets.
			things: (acts) => [
				motto("平平安安", "wood", -140),
				twoLooks("chuang", PANES, OPEN_WINDOW).at(-80, 350),
				thing("8chuang1", hanging(230)).at(-152, 150).hidden(),
				group(
					"8chuang2",
					thing("", hanging(190)).at(-80, 357),
					// It hangs outside, behind the frame.
					thing("", windowFrame({ width: 220, height: 200, style: "open", pane: false })).at(-80, 350),
				).hidden(),
				twoLooks("hezhao", TOGETHER, ALONE).at(-300, 140),
				thing("", NAIL).at(-292, 430),
				thing("", cage({ width: 150, height: 180 })).at(-292, 345),
				animal("yingwu", "parrot", { size: 92 }, { idle: breathe(), idle2: sleep() }).at(-292, 292),
				thing("", hallBeyond()).at(262, 200),
				thing("", sofa({ width: 210, height: 220 })).at(-276, -220),
				thing("menkai", OPEN_DOOR).at(10, -305).hidden(),
				person(
					"chounv",
					"woman-curly-hair",
					{ clothes: "frock", top: "pink", bottom: "purple", pattern: "dots", build: "fat" },
					{
						idle: keeping(knock({ face: "angry", side: "left", thing: null }), { handR: [40, 34] }),
						"4064_13": shock(),
						idle_lose: laugh(),
						idle_win: walk(),
						greets: posing(
							{ handL: [18, 96], handR: [40, 34], head: -4 },
							{ face: "friendly", watches: "right" },
						),
						gives: posing({ handL: [104, 64], handR: [70, 42] }, { face: "friendly", looks: "left" }),
					},
				)
					.at(262, -316)
					.scaled(1.16)
					.holding(thing("xinfeng", ENVELOPE).at(36, 140)),
				thing("qiuxie", SHOES).at(-8, -376),
				person(
					"nan",
					"man",
					{ clothes: "tshirt", top: "green", young: true },
					{
						...acts("nan"),
						idle: posing({ handL: [26, 26], handR: [28, 186], lean: -4 }, { face: "scared", looks: "right" }),
						idle_lose: cry(),
						walks: walk(),
						// He leans on his stick.
						returns: keeping(shock(), { handL: [70, 70], handR: [84, 14] }),
					},
					{
						qunzi: { clothes: "frock", top: "purple", bottom: "purple", pattern: "flowers" },
						jiafa: { hat: wig("woman-curly-hair", "#d9dce4") },
						lanzi: { holds: icon("basket", 120), holdsIn: "left" },
					},
				)
					.at(-64, -322)
					.scaled(1.16),
				// His elbow is behind her, not before her face.
				sister("girl1", {}, { ...acts("girl1"), idle: posing({}, { face: "sly", looks: "right" }) }),
				sister("girl2", { holds: icon("yen-banknote", 120) }, { idle: cheer() }).hidden(),
				// Before his skirt: it may ring at any time.
				thing("", table({ width: 120, height: 100 })).at(-168, -340),
				// It stays on the table, whoever moves beside it.
				higher(twoLooks("shouji", phone(true), phone(false)).at(-168, -246), 0),
				// Both lean on it: it stands before them, no wider than it is drawn, since a press on one of them isn't meant for it.
				thing("men", doorFromEdge()).at(84, -305),
				area("at men", 84, -95, 30, 670).anchor(0.5, 0.5),
				area("lock", 84, -204, 92, 60),
			],
			tray: { columns: 8, cell: 84 },
			items: {
				qunzi: {
					look: DRESS,
					plays: nod(),
					hint: "紫色花裙子给小伙穿上",
					says: "奶奶的裙子……我居然穿得下。",
				},
				jiafa: {
					look: HAIR,
					plays: startled,
					hint: "白色卷发给小伙戴上",
					says: "一秒老五十岁，比加班还快。",
				},
				tanzi: {
					look: cover({ width: 100, height: 90, color: "#5b8def" }),
					onto: "yingwu",
					lands: { at: [-292, 340], size: 200 },
					hint: "蓝布拖到鸟笼上，盖住鹦鹉的嘴",
					says: "嘘！天黑了，睡觉！",
				},
				yanjing: {
					look: "glasses",
					plays: shiver(),
					lands: { at: [0, 336], size: 130, on: "nan", part: "face" },
					hint: "眼镜给小伙戴上",
					says: "老花镜！……怎么有两扇门？",
				},
				guaizhang: {
					look: walkingStick(170),
					plays: sulk(),
					lands: { at: [80, 44], size: 170, on: "nan", part: "handR" },
					hint: "拐杖给小伙，腰弯一点",
					says: "哎哟，我这腰……咦，真疼了。",
				},
				lanzi: {
					look: "basket",
					plays: laugh(),
					hint: "菜篮子给小伙提着",
					says: "菜篮子一提，谁都不敢跟我抢路。",
				},
				hezhao: {
					by: "tap",
					// With the stick in his hand, which has no room higher up beside the door.
					plays: posing({ handL: [66, 30], handR: [56, 50], lean: -1 }, { face: "shocked" }),
					hint: "点一下墙上的合照，翻过去",
					says: "翻过去！……背面怎么也是她？！",
				},
				qiuxie: {
					by: "tap",
					plays: nod(),
					hint: "点一下地上的球鞋，收起来",
					says: "四十五码，哪个老太太穿这个？",
				},
				chuangdan: {
					look: SHEET,
					onto: "chuang",
					plays: laugh(),
					hint: "打了结的床单拖到窗户上",
					says: "她会以为我跳窗跑了！……可我家住一楼。",
				},
				chuang: { by: "tap" },
				shouji: {
					by: "tap",
					plays: shiver(),
					hint: "点一下小桌上的手机，关掉",
					says: "关机！……铃声还是她自己唱的。",
				},
				bingqilin: {
					look: "soft-ice-cream",
					plays: eat({ thing: icon("soft-ice-cream", 110) }),
					hint: "冰淇淋给左边的妹妹，封口费",
					says: "一个冰淇淋，我就没有哥哥。",
				},
				men: { by: "tap", onto: ["at men", "lock"], hint: "别的都办好了，再点两人中间的门" },
			},
			voices: { nan: "man", chounv: "woman", girl1: "girl", girl2: "girl", yingwu: "animal" },
			lines: {
				1: ["chounv", "开门！我知道你在家！"],
				2: ["nan", "前女友！躲了她三个月了！"],
				3: ["nan", "扮成老太太，从她面前走出去！"],
				15: ["chounv", "哈，找到你了！走，陪我逛街！逛一整天！"],
				16: ["chounv", "他不在？那我欠他的五千块，给你吧。"],
				17: ["girl2", "谢谢姐姐！我没有哥哥！"],
				18: ["nan", "别……别过来！"],
				19: ["chounv", "奶奶慢走！"],
				20: ["nan", "等等！！我就是他！！"],
				21: ["yingwu", "小王在家！小王在家！"],
				22: ["girl1", "哥，求人办事，空着手吗？"],
				24: ["nan", "披床单？我扮奶奶，不扮鬼！"],
				26: ["nan", "别盖我！盖住那张乱喊的嘴！"],
				25: ["nan", "床单打了结，盖不住笼子！"],
				23: ["chounv", "开门！我听见你喘气了！"],
				1001: effect("bird", "4064_yingwu"),
				1002: effect("door", "4064_men"),
			},
		}),
	};
});
