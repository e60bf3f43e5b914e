/*
 * Sets up a level in which ten tourists are lured away from a pavilion so that a girl can be
 * photographed alone. The drawings come first, then one table of tourists, and the scene turns
 * each row of that table into a person with a numbered name. Those names tie the people to the
 * things that can be tapped, to their voices and to their lines, so the order of the table is
 * shared by all of these. The returned object joins the fixed data of the level with what
 * `itemScene` makes of the places, things, items and lines.
 */
import { Level4091 } from "../../game/subLevelCode4/Level4091";
import {
	adore,
	ail,
	breathe,
	cheer,
	eat,
	type HeadName,
	jump,
	type Look,
	type Motion,
	motion,
	portrait,
	posing,
	pull,
	run,
	shiver,
	shock,
	talk,
	think,
	wave,
	work,
} from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { leeks, television } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { view } from "../scene/stage";
import { nearer } from "../scene/tall";
import { group, nearestLast, thing } from "../scene/thing";
import { words } from "../scene/words";

/** They stand about in twos and threes, all before the pavilion. What each does tells what would send him away. */
type Tourist = readonly [at: readonly [x: number, y: number], head: HeadName, look: Look, idle: Motion];

/**
 * The same class goes to `level` here and to `itemScene` below, so change both together. The
 * pictures and the table are constants of this callback, so nothing is built before `level` calls
 * it.
 */
export default level(Level4091, () => {
	/** Two landings of stone, one above the other. */
	const stairs = picture("stairs", 900, 420, () => {
		// Each step has a bright tread, and below its edge a shade on the riser.
		const flight = (y: number) =>
			box(0, y, 900, 70, "#ddd6c8") +
			times(
				4,
				(i) =>
					box(0, y + 70 + i * 36, 900, 25, "#b9af9e") +
					box(0, y + 70 + i * 36, 900, 8, "#a69b89") +
					box(0, y + 93 + i * 36, 900, 14, "#d0c8b8"),
			);
		// One flight is exactly 215 high: its fourth step starts at 70 + 3 * 36 = 178, and the
		// tread of that step runs from 201 to 215. The second flight therefore joins on without a
		// gap. Change the height of a step or the number of steps, and this 215 has to follow.
		return flight(0) + flight(215);
	});

	/** What all of them want to be photographed with. */
	const pavilion = picture(
		"old pavilion",
		420,
		330,
		() =>
			times(4, (i) => box(62 + i * 92, 150, 20, 164, "#c8402f", 6)) +
			box(44, 140, 332, 22, "#a83226", 6) +
			box(20, 306, 380, 24, "#cfc4b2", 8) +
			shape(
				"M0 122Q64 122 118 56Q160 22 210 20T302 56Q356 122 420 122Q412 152 388 150H32Q8 152 0 122z",
				"#4f7f78",
			) +
			line("M96 138Q150 96 176 30M324 138Q270 96 244 30M210 26V140", "#3d665f", 6) +
			disc(210, 16, 14, "#f2b83d") +
			box(160, 142, 100, 40, "#f2b83d", 6) +
			box(167, 149, 86, 26, "#2f5fa8", 4),
	);

	// Both arms come from one drawing: `side` is -1 or 1, and 42 is the middle of the 84 wide
	// sheet. The shoulders land at 20 and 64, the elbows at 12 and 72. The small curve multiplies
	// its sideways steps by `side` as well, or the left one would bend the wrong way. The head is
	// hung last, so that it lies over the neck and shoulders.
	const poster = picture(
		{ name: "poster", tells: true },
		84,
		104,
		() =>
			box(0, 0, 84, 104, "#5b6fd6", 6) +
			box(5, 5, 74, 94, "#ffd9e6", 4) +
			// He shows both his arms, and hardly fits in between them.
			shape("M18 99L14 74Q14 60 30 59H54Q70 60 70 74L66 99z", "#f2b48c") +
			shape("M27 99L25 62H33Q42 74 51 62H59L57 99z", "#3a4052") +
			[-1, 1]
				.map(
					(side) =>
						line(`M${42 + side * 22} 67L${42 + side * 30} 61L${42 + side * 27} 42`, "#f2b48c", 12) +
						disc(42 + side * 28, 60, 8, "#f2b48c") +
						disc(42 + side * 26, 38, 7, "#f2b48c") +
						line(`M${42 + side * 24} 55q${side * 5} -4 ${side * 9} 0`, "#c9805a", 2),
				)
				.join("") +
			hang(portrait("man-beard", 42, { face: "happy" }), 42, 36),
	);
	// The needle starts in the centre of the dial and is about 21 long, so it stays inside the
	// radius of 26. The dial reaches 12 above the casing, which starts at 16 and not at the top
	// edge.
	const scale = picture(
		"scale",
		84,
		70,
		() =>
			box(0, 16, 84, 54, "#6d7c93", 12) + disc(42, 30, 26, "#ffffff") + line("M42 30L56 14", "#f0464d", 5),
	);
	// The television is drawn first, at the full size of the picture, and the two signs are laid
	// on its screen. It shows the same leeks that the tourists hold in their `bought` look,
	// because the old woman runs off to buy what she has seen here.
	const news = picture(
		"news",
		460,
		320,
		() =>
			markup(television({ width: 460, height: 320, on: true })) +
			at(40, 50, markup(icon("megaphone", 150))) +
			at(228, 62, markup(leeks(150))),
	);

	/** Plucked, and made of rubber: it screams when it is pressed. */
	const squeaker = picture(
		"squeaking rubber chicken",
		120,
		190,
		() =>
			line("M50 138L40 176M74 138L84 176", "#f08a2c", 9) +
			line("M40 176L24 184M40 176L46 186M84 176L78 186M84 176L100 184", "#f08a2c", 7) +
			shape("M46 12L42 0L56 4L64 -2L70 6L82 4L78 20z", "#e5383f") +
			shape(
				"M62 8Q86 10 84 34Q78 56 90 74Q112 98 100 128Q88 150 62 150Q36 150 26 128Q16 98 40 74Q50 54 42 36Q40 10 62 8z",
				"#ffd84f",
			) +
			shape("M92 78Q118 96 112 126Q98 120 90 100zM36 78Q8 96 14 126Q30 120 38 100z", "#f5bd38") +
			line("M52 96q4 -6 8 0M70 112q4 -6 8 0M48 122q4 -6 8 0M66 134q4 -6 8 0", "#e0a52c", 4) +
			// It screams already.
			oval(36, 38, 17, 15, "#8e1f2c") +
			shape("M52 24L10 20Q22 34 50 34zM50 44L14 56Q30 64 54 54z", "#f08a2c") +
			shape("M46 56Q38 72 50 74Q58 68 54 56z", "#e5383f") +
			disc(64, 26, 11, "#ffffff") +
			disc(62, 27, 5, "#2b2630"),
	);

	/** What she waves when her idol comes by. */
	const fanSign = picture(
		{ name: "fan sign", held: grip(0, 0.4) },
		170,
		190,
		() =>
			box(76, 110, 18, 80, "#c98752", 6) +
			box(4, 4, 162, 120, "#ff8fb8", 16) +
			at(42, 20, markup(icon("red-heart", 86))),
	);
	/** The cap is still on its lens. */
	const capped = picture("camera from the side", 150, 104, () =>
		at(
			0,
			0,
			box(66, 8, 34, 24, "#3a4052", 6) +
				box(30, 24, 84, 88, "#4b5268", 12) +
				box(30, 54, 84, 34, "#2b2f3e") +
				box(40, 16, 20, 12, "#e0463f", 4) +
				box(110, 38, 44, 62, "#6d7690", 5) +
				box(120, 38, 7, 62, "#9aa3bb") +
				box(152, 32, 18, 74, "#20232e", 7) +
				line("M161 106Q170 122 160 128", "#20232e", 4),
			0.79,
		),
	);
	/** As she aims it at the girl. */
	const aimed = otherWay(capped);
	// The hands and the sway all hang on one sine, so they stay in step with each other. The
	// crouch is constant: he never stands up between two rounds.
	const taiChi = motion(4, { face: "calm" }, (share) => {
		// The sine has the same value whenever `share` has grown by 1, so a round that runs from 0
		// to 1 ends where it began and repeats without a jerk.
		const flow = Math.sin(2 * Math.PI * share);
		// The hands mirror each other around a height of 120. At a share of 0.25 the flow is 1: he
		// leans 8 to one side with the hands at 160 and 80. At 0.75 it is -1, and both the hands
		// and the lean have changed sides.
		return { crouch: 16, x: 8 * flow, handL: [120, 120 + 40 * flow], handR: [120, 120 - 40 * flow] };
	});
	// The place in this list is the name: the first row becomes `ren1`, the tenth `ren10`. Voices,
	// lines and hints below are written for those numbers, so a row put in the middle would give
	// everyone after it the wrong voice and words. The y also decides the size, as tourists with a
	// higher y stand farther off and are drawn smaller.
	const tourists: readonly Tourist[] = [
		[[-334, 152], "man-beard", { clothes: "sporty", top: "orange" }, run({ speed: 0.7 })],
		[[-264, 152], "boy", { clothes: "tshirt", top: "yellow", build: "small" }, wave()],
		[[-66, 152], "old-man", { clothes: "robe", top: "white" }, taiChi],
		[[16, 152], "woman-curly-hair", { clothes: "frock", top: "purple" }, wave({ thing: fanSign })],
		[
			[186, 152],
			"woman",
			{ clothes: "gown", top: "sky", build: "fat", holds: icon("green-salad", 150), holdsIn: "left" },
			breathe({ face: "sad" }),
		],
		[
			[-142, -88],
			"woman-blonde-hair",
			{ clothes: "tunic", top: "pink", holds: icon("mobile-phone", 110), holdsIn: "left" },
			posing({ handL: [108, 262], handR: [40, 60], lean: -3, head: 5 }, { face: "winking" }),
		],
		[
			[-292, -226],
			"old-woman",
			{ clothes: "tunic", top: "teal", pattern: "flowers", holds: icon("shopping-bags", 150) },
			talk(),
		],
		[[-166, 148], "man", { clothes: "suit", holds: icon("purse", 130) }, think()],
		[
			[332, 148],
			"man-artist",
			{ clothes: "overalls", top: "mint" },
			work({ thing: icon("artist-palette", 150), side: "left" }),
		],
		[
			[156, -112],
			"man-bald",
			{ clothes: "tshirt", top: "red", pattern: "stripes", build: "fat" },
			eat({ thing: icon("steaming-bowl", 150) }),
		],
	];

	// `itemScene` is spread last, so a key of the same name in its result would replace `row` or
	// `card`. Among the items, the tappable `ren` entries are made from the length of the table,
	// whereas the voices and lines are written by hand and must be extended with it. The tray has
	// ten things in five columns, one for each tourist; the television does its work in two steps,
	// as `guan` closes the news and sends the old woman running.
	return {
		row: {
			configId: 4091,
			levelName: "全是人",
			title: "她要一张没有别人的照片！\n把游客一个个请走",
			time: 120,
			tipType: "E",
		},
		card: { at: [0, 30], width: 750 },
		...itemScene(Level4091, {
			place: mountain({ only: ["trees"] }),
			// The list goes from the back to the front: pavilion, stairs, tourists, the two girls,
			// and last the news that covers them. The size of a tourist is chosen in this order: a
			// small build gives 0.52 at any height, then y above 100 gives 0.42, y above -100
			// gives 0.7, and the rest get 0.84. So the woman at -88 gets 0.7 and the man at -112
			// gets 0.84. `acts` is spread after `idle` and would win over it. The name `guan` in
			// the view must stay equal to the item of that name.
			things: (acts) => [
				nearer(
					thing("", pavilion)
						.holding(words("清静亭", 20, [80, 26], "#ffe9a8").at(0, 3).scaled(0.8, 1.2))
						.at(0, 372)
						.scaled(1.62, 1.06),
					1.35,
					200,
				),
				thing("", stairs).at(0, 10),
				nearestLast(
					tourists.map(([[x, y], head, look, idle], i) =>
						person(
							`ren${i + 1}`,
							head,
							look,
							{ idle, ...acts(`ren${i + 1}`) },
							{ bought: { holds: leeks(), holdsIn: "left" } },
						)
							.at(x, y)
							.scaled(look.build === "small" ? 0.52 : y > 100 ? 0.42 : y > -100 ? 0.7 : 0.84),
					),
				),
				group("guang", thing("", icon("sparkles", 200)).at(0, 100)).hidden(),
				person(
					"girl_hou",
					"girl",
					{ clothes: "frock", top: "red", trim: "white" },
					{
						idle: posing(
							{ handL: [26, 92], handR: [22, 104], lean: 4, head: -4 },
							{ face: "cross", watches: "right" },
						),
						win: cheer(),
					},
				)
					.at(-20, -372)
					.scaled(1.1),
				person(
					"girl_qian",
					"woman-detective",
					{ clothes: "tunic", top: "gold", holds: capped },
					{
						idle: posing(
							// We look over her shoulder.
							{ handL: [104, 188], handR: [70, 60], lean: 3, head: 4 },
							{ back: true, look: { holds: aimed, holdsIn: "left" }, carries: true },
						),
						// She aims at the girl, with the cap on.
						win: posing(
							{ handL: [96, 176], handR: [40, 120], lean: 3, head: 4 },
							{ face: "happy", looks: "left", look: { holds: aimed, holdsIn: "left" }, carries: true },
						),
						again: shock(),
					},
				)
					.at(266, -452)
					.scaled(1.08)
					.inSight(),
				view("xinwenMask", "guan", news),
			],
			tray: { columns: 5 },
			items: {
				liugousheng: {
					look: "service-dog",
					plays: pull(),
					hint: "牵着绳的小狗给橙衣服的大叔，遛一圈",
					says: "它说要跑步……哎！是它遛我！",
				},
				qijiu: {
					look: "balloon",
					plays: jump,
					hint: "气球给黄衣服的小男孩，抓紧了",
					says: "气球！等等我！别飞啊！",
				},
				jianjiaoji: {
					look: squeaker,
					plays: shock(),
					hint: "尖叫鸡给打太极的白发爷爷，捏一下",
					says: "谁把鸡带来的？！我的气全散了！",
				},
				mengnanhaibao: {
					look: poster,
					plays: adore,
					hint: "海报给举红心牌的姐姐，偶像来了",
					says: "啊——他在山下？！我这就滚下去！",
				},
				dangao: {
					look: "birthday-cake",
					plays: shiver({ face: "scared" }),
					hint: "蛋糕给拿沙拉的姐姐，她减肥",
					says: "别过来！闻一下，胖两斤！",
				},
				jingzi: {
					look: "mirror",
					plays: ail(),
					hint: "镜子给粉衣服自拍的姐姐，照一照",
					says: "这是谁？！……没开美颜的我！",
				},
				dianshi: { look: "television", says: [["", "新闻：山下大葱一毛一捆，只剩十捆！"]] },
				guan: {
					by: "tap",
					plays: run({ face: "happy" }),
					hint: "电视给左边的白发奶奶，看完点叉关掉",
					says: "一毛？！我腿好了！大葱，等等我！",
				},
				faqi: {
					look: "receipt",
					plays: shock(),
					hint: "账单给拿粉色钱包的先生，该买单了",
					says: "轮到我请客了？那个……我先走了。",
				},
				wazi: {
					look: "socks",
					plays: ail(),
					hint: "袜子给最右边画画的大哥，闻一闻",
					says: "这味道……我画不出来，也不想画。",
				},
				...Object.fromEntries(tourists.map((_, i) => [`ren${i + 1}`, { by: "tap" } as const])),
				jianfei: {
					look: scale,
					plays: shock(),
					hint: "体重秤给吃面的光头大哥，站上去",
					says: "体重秤？！我刚吃完三碗面！",
				},
			},
			voices: {
				girl_hou: "girl",
				girl_qian: "woman",
				ren1: "man",
				ren2: "boy",
				ren3: "oldMan",
				ren4: "woman",
				ren5: "woman",
				ren6: "woman",
				ren7: "oldWoman",
				ren8: "man",
				ren9: "man",
				ren10: "man",
			},
			lines: {
				1: ["girl_hou", "排了三小时！\n只拍我一个！"],
				21: ["ren1", "先别拦我！谁陪我跑一圈？"],
				22: ["ren2", "这个会飞吗？不会飞不要！"],
				23: ["ren3", "嘘……打太极，最怕吵。"],
				24: ["ren4", "别挡着！我在等我的偶像！"],
				25: ["ren5", "别打岔，我在数菜叶的热量。"],
				26: ["ren6", "等等，我美颜还没开！"],
				27: ["ren7", "别挡路！今天什么菜便宜，还没播呢！"],
				28: ["ren8", "别赶我！今天有人请客！"],
				29: ["ren9", "别挡着！我要新鲜空气！"],
				30: ["ren10", "别急，等我吃完第三碗。"],
				31: ["ren10", "甜的不吃，我只吃面！"],
				32: ["ren5", "我一天称八回，早不怕它了。"],
				33: ["ren7", "账单？这都是空袋子，等便宜菜呢！"],
				13: ["girl_hou", "没人了！快拍快拍！"],
				14: ["girl_qian", "拍好了！……咦，镜头盖没打开。"],
				15: ["ren7", "大葱买好了！哟，还没拍？带上我们！"],
				1001: effect("chicken", "4091_rooster"),
			},
		}),
	};
});
