/*
 * Sets up a search in an underground carriage at dusk, with twelve numbered oddities and one
 * bearded passenger who does all the talking. Pictures, poses and that passenger are made first,
 * then collectScene gets them as the things of the scene, the bubble over it and the cast shown
 * afterwards. Four oddities are wrapped in later, and their tips ask the player to lift a
 * newspaper, pull off red hair, shift a leg or feed a girl. Some of these changes have a second
 * figure ready, placed from the start but hidden.
 */
import { Level5004 } from "../../game/subLevelCode5/findCollectLevels";
import { adore, breathe, carry, type Look, posing, shock, sweat, talk } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { carriage } from "../kit/places";
import { at, box, cutTo, disc, hang, markup, picture, shape, line as stroke, times } from "../kit/shapes";
import { otherWay } from "../kit/turned";
import { level, line } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { carrying, folk, inDepth, nearest, row } from "../scene/crowd";
import { later, put } from "../scene/findScene";
import { animal, person } from "../scene/people";
import { bubble } from "../scene/stage";
import { group, thing, touchable } from "../scene/thing";

/**
 * Three hidden things wait beside the ones they follow. "girl1_2", the bald head, has the place
 * and scale of "girl1_1", so that only the hair seems to go when one takes over from the other.
 * "girl5_2", with the pig's face, shares 284, -400 with "girl5_1". "nan2_tui2" is the leg put
 * aside, 27 to the right of "nan2_tui1" and turned by 28. Nothing in this function shows them, so
 * they stay out of sight until something else does, and moving one of a pair means moving both.
 */
export default level(Level5004, () => {
	const wig = picture("wig", 100, 96, () =>
		shape(
			"M8 82Q-8 30 26 10Q56 -8 80 16Q104 42 92 82Q90 96 82 92Q76 88 76 76Q76 52 64 40Q36 46 26 58Q24 68 25 80Q24 92 17 94Q9 95 8 82z",
			"#e5693a",
		),
	);

	/** He drinks where he thinks that nobody sees it. */
	const behindPaper = picture(
		"baby bottle behind a newspaper",
		144,
		190,
		() =>
			at(41, 37, hang(icon("baby-bottle", 84), 0, 0), 1, 152) +
			hang(icon("newspaper", 144), 72, 118) +
			// His fingers.
			stroke("M7 122H20M5 134H22M7 146H20M124 122H137M122 134H139M124 146H137", "#ffe0c8", 10),
	);

	/** It holds on to a strap, as everybody should. */
	const hanging = picture(
		{ name: "octopus on a strap", tells: true },
		190,
		236,
		() =>
			stroke("M52 150Q2 96 40 50Q66 22 88 18M138 150Q188 96 150 50Q124 22 102 18", "#e8502f", 20) +
			stroke("M50 140Q10 96 44 56M140 140Q180 96 146 56", "#ff8a66", 5) +
			hang(icon("octopus", 170), 95, 150),
	);

	/** Two seats of the carriage, quite near. */
	const bench = picture(
		"bench of the carriage",
		330,
		250,
		() =>
			box(10, 190, 310, 46, "#525b6b", 8) +
			times(2, (i) =>
				at(
					6 + i * 162,
					0,
					box(0, 0, 154, 170, "#4f93c4", 28) +
						stroke("M22 48q0 -28 28 -28h54q28 0 28 28", "#8cc3e6", 6) +
						box(-4, 144, 162, 64, "#3f78a3", 20) +
						box(-4, 138, 162, 56, "#6fb0dc", 20) +
						box(8, 144, 138, 9, "#a9d5f0", 4),
				),
			),
	);

	/** Who wears it may ask for tickets. */
	const cap = picture(
		"inspector's cap",
		170,
		90,
		() =>
			shape("M12 48Q2 12 85 6Q168 12 158 48L146 64H24z", "#2f4f8a") +
			box(24, 50, 122, 20, "#1d3360", 6) +
			shape("M22 66Q85 54 148 66Q140 88 85 88Q30 88 22 66z", "#16264a") +
			disc(85, 36, 13, "#ffcf4a"),
	);

	/** She keeps both hands before her mouth. */
	const hushed = posing(
		{ handL: [12, 138], handR: [12, 138], lean: 2 },
		{ face: "plain", watches: "left", carries: true },
	);

	// Shared by the girl with her hands before her mouth and by the one with the pig's face, who
	// spreads it and adds only the animal. That way the dress and the build can't differ between
	// the two, and she is still known as the same girl after the change. The Look annotation has
	// TypeScript check the values here, and keeps them from widening to plain strings.
	const frock: Look = { top: "pink", clothes: "frock", build: "small" };

	/** Young ladies don't have one. */
	const tail = picture(
		"curly tail",
		60,
		50,
		() =>
			stroke("M4 30Q22 44 30 28T22 12T40 24T56 18", "#e8788c", 9) +
			stroke("M4 29Q22 42 30 27T22 13T40 23T55 17", "#ffa9b8", 4),
	);

	// For the sleeper with the red hair. Her face is set to asleep both here and in her look, so
	// waking her takes a change in both. The next pose is for the man with the newspaper: his
	// hands are held close together at 130 and 120, and the paper is a thing of its own at his x,
	// -296. When the paper goes up he stays as he is, with the sly face it was hiding.
	const leans = posing({ lean: -7, head: -13, sway: 4 }, { face: "asleep" });
	const peeps = posing({ lean: -4, head: 6, handL: [14, 130], handR: [14, 120] }, { face: "sly" });

	/** One of the legs of whoever talks all the time, which he can put aside. */
	const leg = picture("leg in trousers", 72, 100, () =>
		at(
			32,
			10,
			lit("#7a4428", (fill) => shape("M34 84Q37 70 20 67Q13 60 0 59Q-17 59 -19 70Q-21 78 -20 84Z", fill)) +
				box(-21, 81, 56, 7, "#4b2a1c", 3) +
				lit("#2f3e57", (fill) =>
					shape(
						"M24 -10C25 10 21 20 19 36Q18 54 20 74Q2 81 -16 74Q-16 54 -16 36C-18 20 -22 14 -25 5V-10Z",
						fill,
					),
				) +
				stroke("M13 30q-6 6 -13 5M15 64q-8 5 -16 3", "#24304a", 3),
		),
	);

	// Drawn once, turned the other way, and used twice: as the part that sticks out from behind
	// the leg, and as oddity 9 itself. The two are meant to coincide. In the picture it is 86 *
	// 0.77, about 66 wide, and the picture is scaled by 1.3, which gives 86 again. Its middle at
	// 60, 38 lies 10 right of and 12 above the middle of the picture, so 13 and 16 in the scene;
	// from 96, -357 that comes to about 109, -341, next to the 107, -340 of the oddity. A new
	// scale or place for one calls for new numbers in the other.
	const drumstick = otherWay(icon("poultry-leg", 86));
	/** It can't hide what lies behind it, and ends below his jumper. */
	const before = picture(
		"leg before another one",
		100,
		100,
		() => hang(drumstick, 60, 38, 0.77) + at(14, 0, cutTo(0, 6, 72, 94, at(0, -6, markup(leg)))),
	);

	/** He has a word for whatever is found. */
	const gossip = folk(
		"man-beard",
		44,
		-430,
		{ top: "blue", bottom: "navy", legs: false },
		posing(
			{ handL: [16, 116], handR: [80, 122], lean: 2, head: 4 },
			{ face: "shocked", watches: "up right", carries: true },
		),
	).scaled(1.3);

	return {
		row: {
			configId: 5004,
			levelName: "地铁上的怪事",
			title: "地铁上人人有点不对劲\n找出12样怪东西",
			time: 120,
			tipType: "E",
		},
		speech: [
			"大叔，您都这把年纪了，还喝奶？",
			"风太大，头发先下车了。",
			"拐杖挂在这儿，人是怎么下车的？",
			"乌龟说它坐的是直达车。",
			"泡面加蛋，车厢加香。",
			"鱼说：我只是路过。",
			"叮铃铃——这是到站，还是上课？",
			"这个座位，扎心了。",
			"鸡腿呀鸡腿，原来你躲在这里。",
			"八只手，一只都没空买票。",
			"钓了三站路，鱼坐过站了。",
			"连猪都买票了，您买了吗？",
			"这姑娘含着什么？\n饿着呢，不肯张嘴！",
			"猪和它的车票，\n算一样怪！找到啦！",
		].map((text, i) => line(i + 1, "gossip", text, "man")),
		...collectScene({
			place: carriage({ time: "dusk" }),
			icons: "tex/f",
			rows: [1, 2, 3, 5, 4, 6, 7, 8, 9, 10, 11, 12],
			afterwards: {
				who: [
					person(
						"daddy",
						"man-detective",
						{ clothes: "suit", top: "brown", holds: icon("baby-bottle", 110) },
						{ idle: shock({ thing: null }) },
					)
						.at(-292, -230)
						.scaled(1.1),
					person("bald", "man-bald", { top: "purple", holds: wig }, { idle: shock({ thing: null }) })
						.at(-92, -215)
						.scaled(1.1),
					animal("octopus", "octopus", { size: 200 }, { idle: sweat() }).at(290, -150),
					animal(
						"pig",
						"pig-face",
						{ size: 400, legs: "#3f5f9a", hat: cap },
						{ idle: talk({ thing: icon("ticket", 120) }) },
					).at(106, -420),
					animal("turtle", "turtle", { size: 190 }, { idle: breathe() }).at(-190, -420),
				],
				lastWord: ["pig", "都别动！\n我是查票的。", "man"],
			},
			over: [group("talk", bubble("gossip", 0, 100, { label: "word", width: 340 }, gossip))],
			things: [
				row(
					-280,
					0,
					276,
					112,
					wanted(3, "拐杖", "点吊环上挂着的拐杖", "crutch", 0, 0, 70, 45),
					wanted(7, "铃铛", "点吊环上的大铃铛", "bell"),
				),
				wanted(6, "热带鱼", "点窗外游过的鱼", "tropical-fish", -270, 258, 66),
				wanted(8, "仙人掌", "点座位上的仙人掌", "cactus", 328, -32, 88),
				wanted(10, "章鱼", "点抓着扶手的章鱼", hanging, 206, 316, 290),
				thing("bench", bench).at(-222, -166),
				thing("", leg).at(22, -357).scaled(-1.3, 1.3),
				thing("nan2_tui2", leg).at(123, -354).scaled(1.3).turned(28).hidden(),
				inDepth(
					folk("man-detective", -296, -246, { clothes: "suit", top: "brown", pose: "sits" }, peeps).scaled(
						0.86,
					),
					touchable(
						person(
							"girl1_1",
							"woman-red-hair",
							{ top: "purple", face: "asleep", pose: "sits" },
							{ idle: leans },
						)
							.at(-154, -262)
							.scaled(0.9),
					),
					person("girl1_2", "man-bald", { top: "purple", face: "shocked", pose: "sits" })
						.at(-154, -262)
						.scaled(0.9)
						.hidden(),
					carrying(gossip, {
						head: wanted(4, "小乌龟", "点大胡子头上的乌龟", "turtle", -12, 12, 130),
						right: wanted(5, "泡面", "点大胡子手里的泡面", "steaming-bowl", -4, 190, 120, -8),
					}),
					// He has fallen asleep on his case.
					put("briefcase", -236, -294, 120),
					carrying(
						folk(
							"boy",
							-236,
							-356,
							{ top: "green", build: "small", pose: "sits" },
							carry({ face: "asleep" }),
						).scaled(0.92),
						{
							left: wanted(11, "钓鱼竿", "点小男孩手里的钓鱼竿", "fishing-pole", 10, 30, 100),
						},
					),
				),
				touchable(thing("nan2_tui1", before).at(96, -357).scaled(1.3)),
				touchable(thing("naiping_1", behindPaper).at(-296, -43)),
				later(wanted(1, "奶瓶", "报纸连奶瓶往上掀，再点奶瓶", "baby-bottle", -280, -56, 84)),
				later(wanted(2, "假发", "红头发往上提，再点假发", wig, -154, 104, 136)),
				thing("tail", tail).at(344, -322),
				touchable(person("girl5_1", "girl", frock, { idle: hushed }).at(284, -400)),
				person("girl5_2", "girl", { ...frock, animal: "pig-face" }, { idle: adore() })
					.at(284, -400)
					.scaled(0.84)
					.hidden(),
				later(wanted(12, "猪的车票", "青菜拖给粉裙姑娘，再点车票", "ticket", 312, -322, 88)),
				later(wanted(9, "鸡腿", "大胡子右边的腿往右挪，再点鸡腿", drumstick, 107, -340, 86)),
				touchable(thing("zhucai", icon("leafy-green", 96)).at(-100, -304)),
				put("basket", -100, -342, 104),
				nearest("shopping-bags", "backpack", "umbrella", "banana", "headphone", "books"),
			],
		}),
	};
});
