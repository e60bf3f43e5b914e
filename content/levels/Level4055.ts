/*
 * Sets up a classroom level in which a boy in the back row sings about the girl in front of him,
 * and the player moves or hands over what each line mentions. The song text feeds both the lyrics
 * and the boy's spoken lines. Most pictures are drawn here, and one helper, strands, plaits both
 * the dough twists and the girl's hair from different colours. Some items are found only after
 * another has been moved, such as the test paper behind the backpack and the poster behind the
 * curtain.
 */
import type { Picture } from "../../engine";
import { Level4055 } from "../../game/subLevelCode4/Level4055";
import { byHandle } from "../kit/byHandle";
import {
	cheer,
	cry,
	handsOn,
	keeping,
	lowHat,
	type Motion,
	portrait,
	posing,
	shock,
	still,
	wave,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { classroom } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, picture, shape, times } from "../kit/shapes";
import { blackboard, board, chair, drape, eyeDrops, table, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { lyrics, sungBy } from "../scene/lyrics";
import { person } from "../scene/people";
import { area, thing } from "../scene/thing";

/**
 * Pictures and poses are built before the scene that uses them, and some build on each other:
 * strands comes first, then the twists and plaits, then the figures that wear or hold them.
 */
export default level(Level4055, () => {
	/** There is nothing else that one could do with it. */
	const ANY_WAY = ["up", "down", "left", "right"] as const;
	// Seven lines in the order of the tasks: dough twist, eye drops, jumper, jumper again, palm,
	// test paper, poster. The jumper needs two lines and therefore two items, maoyi and maoyi2.
	const SONG = [
		"你的麻花辫，真像根麻花",
		"你滴眼药水，像演戏的呀",
		"毛衣拉一拉，书桌也穿啦",
		"再往下一拉，变成长裙呀",
		"窗台小铁树，听见你就开花",
		"你考十八分，还笑得像花",
		"你的偶像啊……怎么是我爸？",
	];
	/** A sago palm, which hardly ever blooms: a scaly trunk, and stiff fronds. */
	const frond = (turn: number, long: number) =>
		at(
			76,
			74,
			line(`M0 0Q4 ${-long / 2} 0 ${-long}`, "#2f7d46", 5) +
				line(
					times(9, (i) => {
						// Dividing by 8 spreads nine pairs of leaves over the whole stem: with a
						// length of 62 they run from -10 to -60, which is 2 short of the tip.
						const y = -10 - ((long - 12) * i) / 8;
						// The leaves shorten towards the tip, from 15 at the lowest pair to 7 at
						// the ninth.
						const leaf = 15 - i;
						return `M${-leaf} ${y - 9}L2 ${y}L${leaf + 2} ${y - 9}`;
					}),
					"#3f9f58",
					4,
				),
			1,
			turn,
		);
	// The order gives the palm its depth: four drooping fronds behind the trunk, five in front of
	// it with the upright one last, and then the pot, whose edge hides the foot of the trunk. The
	// upright frond's leaves reach up to y = 74 - 69 = 5, so they stay within the picture.
	const SAGO = picture("small sago palm in a pot", 152, 146, () =>
		[
			[-104, -78, 78, 104].map((turn) => frond(turn, 60)).join(""),
			shape("M60 112L62 68Q76 60 90 68L92 112z", "#8a5a35"),
			line("M62 76L76 86L90 76M61 88L76 98L91 88M60 100L76 110L92 100M68 70L76 76L84 70", "#5f3a20", 4),
			[-52, 52, -26, 26, 0].map((turn) => frond(turn, 62)).join(""),
			shape("M46 112H106L98 146H54z", "#e0693a"),
			box(40, 104, 72, 14, "#f28a54", 5),
		].join(""),
	);
	/** It is shut until she is sung about. */
	const BUD = picture(
		"flower bud",
		80,
		130,
		() =>
			line("M40 126V60", "#5f9f4f", 9) +
			shape("M40 96Q8 92 6 66Q36 66 40 96Q44 72 72 74Q70 98 40 96z", "#7fbf5f") +
			shape("M40 4Q66 30 56 56Q40 70 24 56Q14 30 40 4z", "#f5b83a") +
			shape("M20 40Q30 50 40 38Q50 50 60 40Q62 66 40 68Q18 66 20 40z", "#6fae54"),
	);
	/** Two strands that go over each other by turns, thinner towards their end. */
	function strands(height: number, [bright, shady, dark]: readonly [string, string, string]): string {
		// The pieces start 24 apart but are longer than that: one reaches down to y + 42 and the
		// next begins at y + 28, so they overlap and leave no gap.
		const step = 24;
		// A remainder is dropped: a height of 152 gives six pieces, and 170 gives seven.
		return times(Math.floor(height / step), (i) => {
			// Every second piece is mirrored about x = 24, which makes the strands cross from
			// alternate sides.
			const way = i % 2 ? -1 : 1;
			// Half the width shrinks from 23 by less than 5 over the whole length: for a height of
			// 152, the sixth piece has 23 - 120 * 5 / 152, about 19.
			const half = 23 - (i * step * 5) / height;
			const y = i * step;
			// The piece starts at its own side, crosses to the other, bulges out there by up to 4
			// more and tapers to a point, then runs back. For i = 0 it goes from (1, 4) over (47,
			// 16) to about (31, 42). The next piece starts on that far side and is painted over
			// this tail, which gives the look of weaving.
			const strand = `M${24 - way * half} ${y + 4}Q${24 - way * half * 0.2} ${y - 8} ${24 + way * half} ${y + 16}Q${24 + way * (half + 4)} ${y + 34} ${24 + way * half * 0.3} ${y + 42}Q${24 - way * half * 0.9} ${y + 28} ${24 - way * half} ${y + 4}z`;
			return (
				shape(strand, i % 2 ? bright : shady) +
				line(
					`M${24 - way * half * 0.6} ${y + 10}Q${24 + way * 6} ${y + 14} ${24 + way * half * 0.5} ${y + 32}`,
					dark,
					2.5,
				)
			);
		});
	}
	/** What a braid is named after: dough that is twisted and fried. */
	const twist = (height: number) => strands(height, ["#e8ab55", "#cf8a34", "#8f5718"]);
	// The same picture is the item mahua and what the boy holds in idle2, so the twist that he
	// shows is the one the girl gets.
	const TWIST = picture("dough twist away from the wall", 50, 160, () => twist(152));
	const BRAIDS = lowHat(
		410,
		picture("braids of dough", 230, 590, () => at(0, 410, twist(170)) + at(180, 410, twist(170))),
	);

	/** Her own plaits hang over her shoulders, each with a ribbon. */
	const plait = () =>
		shape("M14 160Q4 184 16 196Q22 188 24 198Q30 188 36 194Q42 180 34 160z", "#372a31") +
		strands(160, ["#4f3f47", "#3b2e35", "#251c21"]) +
		shape("M24 164L0 148V182zM24 164L48 148V182z", "#f0464d") +
		disc(24, 164, 8, "#c9303a");
	// Both plaits hang from 404, the height that lowHat is given as well; change them together.
	// They sit 95 to either side of the picture's middle. She wears them as a hat, so the look
	// mahua, which sets another hat, replaces them with the dough braids and doesn't add to them.
	const PLAITS = lowHat(
		404,
		picture("plaits", 230, 590, () => at(-4, 404, plait()) + at(186, 404, plait())),
	);

	/** He compares it with the real one. */
	const compares = handsOn(
		posing({ handL: [30, 30], lean: 12, head: 4 }, { watches: "down left", talks: true }),
		{ right: [22, -92] },
	);
	/** Beside it he holds what it is like. */
	const singsWith = (thing: Picture): Motion => {
		// The pose is taken over from compares and only the thing in his right hand is added, so
		// he keeps his posture when he goes from idle to idle2.
		return keeping(compares, { thing, thingSide: "right" });
	};

	/** Closed in front: he leans over it. */
	const DESK = picture(
		"school desk from the front",
		310,
		212,
		() =>
			box(24, 100, 20, 112, "#a8683a", 5) +
			box(266, 100, 20, 112, "#8f5628", 5) +
			box(24, 20, 262, 118, "#b9773f", 6) +
			box(38, 38, 234, 78, "#cc8a50", 8) +
			box(24, 20, 262, 14, "#8f5628") +
			box(0, 0, 310, 26, "#e3a566", 8),
	);

	/** They lie on her desk. */
	const DROPS = drawing("lying eye drops", 104, 60, () => at(52, 30, hang(eyeDrops(), 0, 0), 1, 82));

	/** It can be pulled down as far as one likes. */
	const JUMPER = picture(
		"jumper",
		190,
		170,
		() =>
			shape("M52 2Q95 30 138 2L166 16Q180 90 184 156H6Q10 90 24 16z", "#f2b13f") +
			line("M20 62H170M16 98H174", "#fff3d4", 12) +
			line("M54 6Q95 34 136 6", "#d98b22", 10) +
			box(4, 148, 182, 22, "#d98b22", 8) +
			times(8, (i) => line(`M${20 + i * 21.5} 152V166`, "#f2b13f", 4)),
	);
	// The portrait is 110 wide and starts at x = 10, which leaves an equal margin on both sides.
	// The poster in her hands is this one at 0.72, about 94 by 115, so it needs no drawing of its
	// own.
	const IDOL = picture(
		"poster of the idol",
		130,
		160,
		() =>
			box(0, 0, 130, 160, "#ffffff", 8) +
			box(8, 8, 114, 144, "#ffcf4a", 6) +
			at(10, 30, markup(portrait("man-beard", 110))),
	);
	/** She holds it up beside her face, where the boy sees it, too. */
	const HELD_IDOL = picture("poster in her hands", 94, 116, () => hang(IDOL, 47, 58, 0.72));
	/** Eighteen, in red. */
	const TEST = picture(
		"test paper",
		120,
		140,
		() =>
			box(0, 0, 120, 140, "#ffffff", 8) +
			times(3, (i) => line(`M16 ${84 + i * 18}H104`, "#b9c6d6", 6)) +
			line("M34 28L44 18V62", "#f0464d", 9) +
			disc(74, 29, 12, "#f0464d") +
			disc(74, 29, 4, "#ffffff") +
			disc(74, 50, 14, "#f0464d") +
			disc(74, 50, 5, "#ffffff"),
	);

	/** He has been at the blackboard before the lesson. */
	const DOODLE = drawing(
		{ name: "heart and notes in chalk", flat: true },
		190,
		100,
		() =>
			line(
				"M70 86C10 50 30 8 58 14Q68 16 70 30Q72 16 84 14C110 8 130 50 70 86M12 70L128 34M128 34l-14 -2M128 34l-8 12",
				"#f7f3e6",
				5,
			) +
			line("M150 70V26L176 18V60M150 38L176 30", "#ffd0d8", 5) +
			disc(143, 71, 8, "#ffd0d8") +
			disc(169, 61, 8, "#ffd0d8"),
	);

	// Items with an at lie in the room: the test paper above the backpack, the poster within the
	// area of the curtain, the eye drops on the desk. The palm, the backpack and the curtain
	// accept a swipe in any of the four directions, but the jumper goes down only. The girl, the
	// boy and her plaits can be tapped too.
	return {
		row: {
			configId: 4055,
			levelName: "我的姑娘",
			title: "后排的他在唱歌！\n唱到什么，就动动什么",
			time: 0,
			tipType: "E",
			lists: ["音乐连线"],
		},
		card: { at: [20, 8], width: 740 },
		...itemScene(Level4055, {
			place: classroom({ only: [] }),
			// This is a function with a body and not a bare list, because the boy is put together
			// first and then set into the list between his chair and his desk.
			things: () => {
				// His chair comes before him and the desk after him, so he sits between the two
				// and the desk hides his lower half.
				const singer = person(
					"nan",
					"man-curly-hair",
					{ clothes: "uniform", top: "green", pose: "sits", knees: "right" },
					{
						idle: compares,
						idle2: singsWith(TWIST),
						"4055_9": shock(),
					},
				)
					.size(190, 340)
					.at(168, -300)
					.scaled(1.34);
				// The bud comes before the palm and so rises from behind it. The two plait areas
				// lie 90 to either side of the girl's x of -164. Both jumpers hang from their
				// upper edge at y = -166: the first is squeezed to 0.6 of its height, 102, and the
				// hidden second one is 153 long, so changing one for the other looks like a pull
				// downwards while the collar stays put.
				return [
					thing("", windowFrame({ width: 220, height: 220 })).at(-235, 235),
					thing("", blackboard({ width: 250, height: 160 })).at(8, 290),
					thing("", DOODLE).at(8, 292),
					thing("", board({ width: 250 })).at(-235, 112),
					thing("hua", BUD).at(-235, 205).hidden(),
					thing("in bloom", icon("sunflower", 120)).at(-235, 265).hidden(),
					thing("shu", SAGO).at(-235, 187),
					thing("", windowFrame({ width: 210, height: 220 })).at(272, 285),
					thing("lian", drape({ width: 236, height: 256, color: "#8fc3a0", rod: "#9c6d45" })).at(272, 296),
					thing("", chair({ width: 230, height: 370, color: "#a8744c" })).at(236, -30),
					singer,
					thing("", DESK).at(208, -214),
					thing("", chair({ width: 230, height: 370, color: "#a8744c" })).at(-164, -262),
					person(
						"nv",
						"woman",
						{ clothes: "uniform", top: "blue", pose: "sits", hat: PLAITS },
						{
							idle: posing(
								{ handL: [60, 60], handR: [44, 52], head: -4, lean: 0 },
								{ face: "cross", watches: "up right" },
							),
							"4055_1": wave(),
							"4055_2": cry(),
							"4055_4": still(),
							"4055_7": cheer({ thing: TEST }),
							"4055_8": keeping(cheer({ thing: byHandle(HELD_IDOL, 0, 0.4), face: "loving" }), {
								handR: [128, 92],
							}),
						},
						{ mahua: { hat: BRAIDS } },
					)
						.at(-164, -440)
						.scaled(1.16),
					// He sings about them: whoever moves them means that line.
					on("nv", area("bian_zi_L", -254, -150, 70, 170)),
					on("nv", area("bian_zi_R", -74, -150, 70, 170)),
					thing("", table({ width: 350, height: 190 })).at(-164, -396),
					thing("maoyi", JUMPER).anchor(0.5, 1).at(-164, -166).scaled(0.9, 0.6),
					thing("maoyi2", JUMPER).anchor(0.5, 1).at(-164, -166).scaled(0.9).hidden(),
					thing("shubao", icon("backpack", 150)).at(290, -440),
					lyrics(SONG),
				];
			},
			items: {
				mahua: { look: TWIST, takesPress: true, hint: "男孩手里的麻花给女孩" },
				yanyaoshui: { look: DROPS, at: [-50, -290], hint: "桌上的眼药水给女孩，别眨眼" },
				maoyi: { by: "down", hint: "女孩的黄毛衣，往下划" },
				maoyi2: { by: "down", hint: "女孩的黄毛衣，再往下划一次" },
				shu: { by: ANY_WAY },
				hua: { by: "tap", hint: "划一下窗边的铁树，再点冒出的花苞" },
				shubao: { by: ANY_WAY },
				shijuan: { look: TEST, at: [290, -340], hint: "划一下红书包，里面的卷子给女孩" },
				lian: { by: ANY_WAY },
				bian_zi_L: { by: "tap" },
				bian_zi_R: { by: "tap" },
				nv: { by: "tap" },
				nan: { by: "tap" },
				haibao: { look: IDOL, at: [280, 322], hint: "划开绿窗帘，后面的海报给女孩" },
			},
			voices: { nan: "boy", nv: "girl" },
			lines: {
				...sungBy(Level4055, "nan", SONG),
				22: ["nan", "爸！你什么时候成明星了？！"],
				23: ["nv", "别戳我，我在听课！……假装的。"],
				24: ["nan", "别看我，看歌词！"],
			},
		}),
	};
});
