import { Level1019 } from "../../game/subLevelCode1/findCollectLevels";
import { cheer, eat, type Look, laugh, posing, shiver } from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { classroom } from "../kit/places";
import { at, hang, line, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { board, crate, desk } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { beast, carrying, fingers, folk, inDepth, laid, nearest, row } from "../scene/crowd";
import { before, later, put } from "../scene/findScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level1019, () => {
	/** An easy one, in chalk. */
	const sum = picture({ name: "marks of chalk", flat: true }, 330, 110, () =>
		line(
			"M30 34L48 18V92M30 92H66M104 56H146M125 35V77M186 34L204 18V92M186 92H222M258 44H300M258 68H300",
			"#f4f8ef",
			10,
		),
	);
	const TEACHER: Look = {
		clothes: "suit",
		top: "brown",
		hat: overHead(picture("glasses on his nose", 112, 148, () => hang(icon("glasses", 112), 52, 92))),
	};

	/** It aims to the right. */
	const pistol = otherWay(icon("water-pistol", 92));
	/** Both of them have a hand on it. */
	const phone = wanted(2, "手机", "点老师手里的手机", "mobile-phone", 90, 114, 110, 24);
	/** His phone is the last thing that he lets go. */
	const sleeper = folk(
		"boy",
		284,
		-280,
		{ build: "small", top: "blue" },
		posing({ handL: [128, 138], handR: [50, 60], lean: 8, head: 10 }, { face: "asleep", carries: true }),
	).scaled(1.38);

	/** They stand behind the front of the box, where the picture ends. */
	const confiscated = picture("toys in a box", 330, 190, () =>
		[
			at(52, 134, hang(icon("kite", 130), 0, 0), 1, -15),
			hang(icon("teddy-bear", 130), 115, 142),
			hang(icon("basketball", 110), 270, 152),
			at(280, 118, hang(icon("water-pistol", 110), 0, 0), 1, -50),
			at(205, 132, hang(icon("mobile-phone", 110), 0, 0), 1, 12),
		].join(""),
	);

	return {
		row: {
			configId: 1019,
			levelName: "教室寻宝",
			title: "吃的玩的，不许带进教室！\n找出要没收的12样",
			time: 120,
			tipType: "E",
		},
		card: { at: [0, 0], width: 600 },
		settings: { audio_2: effect("phone") },
		...collectScene({
			place: classroom({ without: ["benches", "desk", "clock"], wall: "#dbe9f4" }),
			icons: "props/1019_",
			// All of it lies in the big box. One thing rings.
			afterwards: {
				who: [
					person("pupil", "girl", { build: "small", top: "pink" }, { idle: laugh() })
						.at(-226, -320)
						.scaled(1.1),
					person("teacher", "man", TEACHER, { idle: shiver() }).at(0, -300).scaled(1.15),
					person("other pupil", "boy", { build: "small", top: "blue" }, { idle: laugh() })
						.at(226, -320)
						.scaled(1.1),
					thing("box", crate({ open: true, width: 360, height: 200 })).at(0, -400),
					thing("toys", confiscated).at(0, -253),
				],
				lastWord: ["teacher", "响的那个手机……\n是我的，不算！", "man"],
			},
			things: [
				motto("零食不许进门", "red", 20).at(20, 1036),
				put(sum, 30, 384, 330),
				put("crayon", -88, 216, 62, -45),
				wanted(1, "棒棒糖", "点黑板下蜡笔中间的棒棒糖", "lollipop", -32, 224, 62, 45),
				before(put("crayon", 12, 214, 54, -50)),
				put("pencil", 92, 216, 64, -45),
				row(
					-346,
					-236,
					214,
					56,
					wanted(7, "奶茶", "点窗台上的奶茶", "bubble-tea"),
					before(put("potted-plant", 0, 0)),
				),
				thing("rail", board({ width: 122, hooks: 2 })).at(312, 420),
				wanted(4, "风筝", "点黑板右边挂着的风筝", "kite", 310, 358, 78),
				wanted(8, "溜溜球", "点风筝旁边的溜溜球", "yo-yo", 342, 370, 58),
				later(wanted(12, "蛋糕", "点开“没收”纸箱，再点蛋糕", "birthday-cake", 106, -264, 96)),
				inDepth(
					[
						...carrying(
							folk(
								"man",
								-92,
								-350,
								TEACHER,
								posing(
									{ handL: [72, 26], handR: [112, 96], lean: -4, head: -8, legL: 4, legR: 22 },
									{ watches: "down right", face: "angry", mouth: "teeth", carries: true },
								),
							).scaled(1.3),
							{ right: phone },
						),
						...fingers(sleeper, "L", phone, 1.38),
					],
					carrying(
						folk(
							"girl",
							-290,
							-290,
							{ build: "small", top: "pink" },
							posing(
								{ handL: [60, 40], handR: [58, 106], lean: 4 },
								{ face: "sly", watches: "right", carries: true },
							),
							cheer(),
						).scaled(1.1),
						{ right: wanted(3, "水枪", "点小姑娘手里的水枪", pistol, -30, 74, 92) },
					),
					[
						...carrying(sleeper, {
							head: wanted(5, "游戏机", "点睡觉的男孩头上的游戏机", "video-game", 0, 0, 86),
						}),
						...laid(
							desk({ width: 300, height: 150 }),
							240,
							-330,
							wanted(6, "篮球", "点地球仪旁边的篮球", "basketball", 24, 0, 74),
							put("globe-showing-asia-australia", 96, 0, 74),
							put("closed-book", -34, -14, 64),
							put("triangular-ruler", -34, 18, 50),
						),
					],
					[
						wanted(9, "汉堡", "点猫咪旁边的汉堡", "hamburger", -300, -346, 76),
						beast("cat", -216, -374, 120, eat()),
					],
					[
						thing("12_2", crate({ width: 190, height: 130 }))
							.at(106, -334)
							.holding(words("没收", 46, [120, 60], 0xc22f2b).at(-26, -16)),
						thing("12_1", crate({ open: true, width: 190, height: 130 }))
							.at(106, -334)
							.hidden(),
					],
					[
						wanted(10, "滑板", "点书包旁边的滑板", "skateboard", 286, -316, 100, 50),
						before(put("backpack", 334, -320, 100)),
					],
					wanted(11, "小熊", "点左下角的小熊", "teddy-bear", -342, -290, 92),
				),
				nearest("open-book", "books"),
			],
		}),
	};
});
