/*
 * Builds a level about a security check in heaven, where eight gods queue at a gate and the player
 * picks what to ask of each. One table says for every god what he brings, what is left when he has
 * obeyed and what a wrong request leads to; the scene makes a group of each row, with everything
 * but the first of these hidden. The rounds of the conversation follow the same order as the
 * table, so a god and his round must be moved together. An officer, a hidden plane and a newspaper
 * complete the scene.
 */
import type { Picture } from "../../engine";
import { Level8042 } from "../../game/subLevelCode8/Level8042";
import { byHandle } from "../kit/byHandle";
import {
	breathe,
	carry,
	type HeadName,
	keeping,
	type Look,
	nod,
	portrait,
	posing,
	shakeHead,
	shock,
	turnAround,
	wave,
} from "../kit/figures";
import { across } from "../kit/gradients";
import { hardHat } from "../kit/headgear";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { heaven } from "../kit/places";
import { box, dark, disc, hang, light, line, picture, at as place, shape, times } from "../kit/shapes";
import { cloud } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { news } from "../scene/duel";
import { animal, person } from "../scene/people";
import { choosePanel, conversation, largeBubbles } from "../scene/replies";
import { bubble, mapScene } from "../scene/stage";
import { higher } from "../scene/tall";
import { group, type Thing, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * Who comes, what he brings, what is there in its place when he has obeyed, and what comes of the wrong requests, by the
 * places of their buttons: all of it goes where he goes.
 */
type Passenger = readonly [
	god: Thing,
	brought: readonly Thing[],
	left: readonly Thing[],
	wrong: Readonly<Record<number, readonly Thing[]>>,
];

/**
 * The small helpers and drawings come first, then the table of gods, then the scene that reads it.
 * As these are constants, nothing may be used above its own line while the callback runs.
 */
export default level(Level8042, () => {
	// Every passenger gets these same four moves under the same names, whether person or animal,
	// so all can be played alike. The helper robed adds an idle pose to them when a hand is given.
	const ways = {
		obeys: nod({ length: 1 }),
		wonders: shakeHead({ length: 1.2 }),
		turns: turnAround,
		back: breathe({ back: true }),
	};
	// The caps are 50 high and the lower one starts at 370, so it ends with the pole at 420.
	// Scaled by 0.22 the same picture is the toothpick, about 92 long.
	const staff = picture(
		"staff",
		30,
		420,
		() =>
			box(4, 0, 22, 420, "#f0464d", 10) + box(0, 0, 30, 50, "#f5b730", 8) + box(0, 370, 30, 50, "#f5b730", 8),
	);
	// The straps come first so that the drum covers their lower ends: it reaches from 185 - 75 =
	// 110 to 260, and they end at 164.
	const drum = picture(
		"drum on its straps",
		150,
		260,
		() =>
			line("M24 164Q28 110 46 76M126 164Q122 110 106 72", "#a8642f", 9) + hang(icon("drum", 150), 75, 185),
	);
	/** The passengers step into it. */
	const gate = picture("gate", 470, 780, () => {
		// Roof trim, bands and signboard share the gold, and the shades of red are mixed from this
		// one, so a new colour is set here alone.
		const [red, gold] = ["#c9413a", "#f3b53c"];
		// x is the left edge of the shaft, which is 40 wide. The foot starts 8 further left and is
		// 56 wide, so it stands out by 8 on both sides. The foot must come after the shaft, whose
		// end at 760 it hides.
		const pillar = (x: number) =>
			across(
				[
					[0, light(red, 0.25)],
					[0.4, red],
					[1, dark(red, 0.4)],
				],
				(fill) => box(x, 200, 40, 560, fill, 4),
			) +
			box(x - 8, 724, 56, 56, "#c9d3e0", 8) +
			box(x - 8, 724, 56, 12, "#eef3f8", 6) +
			box(x - 3, 230, 46, 16, gold, 4) +
			box(x - 3, 690, 46, 16, gold, 4) +
			// A cloud winds round each of them.
			line(`M${x + 4} 420q18 -26 32 -6t-8 30t-24 30t34 24`, "#ffd98a", 5);
		// Painted from the back to the front: the beam at 196 covers the tops of the pillars at
		// 200, and the roof lies over the board. With pillars at 38 and 392 the gate is even about
		// x 235. The blue sign has its middle at 118 + 35 = 153, which is 390 - 153 = 237 above
		// the gate's middle, and there the scene puts the words.
		return (
			pillar(38) +
			pillar(392) +
			box(22, 196, 426, 26, dark(red, 0.3), 6) +
			times(9, (i) => box(44 + i * 44, 202, 22, 13, i % 2 ? gold : "#4fa88f", 3)) +
			box(50, 108, 370, 90, gold, 12) +
			box(60, 118, 350, 70, "#2f4f94", 8) +
			disc(86, 153, 13, "#6fe08a") +
			disc(384, 153, 13, "#ff6f61") +
			// Its roof turns up at both ends.
			shape("M4 84Q60 92 96 30H374Q410 92 466 84Q452 118 400 116H70Q18 118 4 84z", "#3f7fa8") +
			times(10, (i) => line(`M${116 + i * 26.5} 34L${92 + i * 32} 108`, "#6fb0cf", 5)) +
			box(92, 18, 286, 18, gold, 8) +
			line("M6 88Q20 114 72 112H398Q450 114 464 88", gold, 9) +
			disc(96, 18, 13, gold) +
			disc(374, 18, 13, gold)
		);
	});
	// The windows have their middles at 170, 252, 334 and 416. Counted from the jet's middle at
	// 310 that is -140, -58, 24 and 106, the very places i * 82 - 140 gives the faces in the
	// plane. The cockpit at 524 gives 214 for the monkey. Move a window and its face has to
	// follow.
	const jet = picture(
		"jet",
		620,
		260,
		() =>
			shape("M20 120L0 14H76L150 120z", "#f0464d") +
			shape("M20 110H450Q610 116 612 164Q600 214 460 218H120Q40 204 20 110z", "#ffffff") +
			shape("M24 140L40 172H610L612 156z", "#ffd166") +
			times(4, (i) => disc(170 + i * 82, 146, 36, "#9fdcff")) +
			disc(524, 146, 44, "#9fdcff") +
			shape("M250 196L150 256H236L370 196z", "#b9c6d6"),
	);
	/** Far away, and much too small for so many gods. */
	const farJet = picture(
		"jet far away",
		330,
		150,
		() =>
			shape("M176 62L118 8H146L226 60z", "#a9b8cc") +
			shape("M34 64L10 12H38L76 62z", "#f0464d") +
			shape("M14 62Q40 54 90 54H262Q318 58 322 76Q312 96 262 98H96Q40 96 14 62z", "#ffffff") +
			shape("M40 84Q60 96 96 98H262Q312 96 322 78Q240 90 40 84z", "#d5e0ee") +
			times(9, (i) => disc(100 + i * 18, 70, 5, "#5fa8d3")) +
			shape("M284 62Q306 64 312 72H286z", "#5fa8d3") +
			shape("M150 80H214L128 142H98z", "#c3cfdf") +
			box(152, 106, 38, 16, "#f0464d", 8),
	);
	/** It beeps at whatever is held out of its sight. */
	const scanner = byHandle(
		picture(
			"hand scanner",
			46,
			144,
			() =>
				box(15, 72, 16, 70, "#2f3440", 8) +
				box(2, 2, 42, 82, "#2f3440", 16) +
				box(10, 10, 26, 66, "#4a5262", 10) +
				disc(23, 26, 7, "#ff5b52") +
				disc(23, 46, 5, "#6fe08a"),
		),
		0,
		0.32,
		12,
	);
	// Standing and talking share these, so his arms stay put when he starts to speak. As const
	// keeps each hand a pair of numbers instead of a plain array.
	const SCANS = { handL: [72, 42], handR: [104, 62], lean: -4, head: -4 } as const;
	/** It tightens when he lies. */
	const circlet = picture("golden circlet", 180, 110, () =>
		[
			line("M12 92Q90 50 168 92", "#c98a1c", 16),
			line("M12 90Q90 48 168 90", "#ffd54a", 10),
			disc(90, 69, 13, "#c98a1c"),
			disc(90, 68, 9, "#f0464d"),
		].join(""),
	);
	/** Each foot stands on one. */
	const fireWheel = picture(
		"wheel of fire",
		110,
		110,
		() =>
			// Its flames trail behind and below, so that his feet don't burn.
			[70, 110, 150, 190, 230, 270]
				.map((turn, i) =>
					place(
						55,
						46,
						shape("M-15 22Q-10 46 6 60Q18 42 15 22z", i % 2 ? "#ffb02e" : "#f2622e"),
						1,
						turn - 170,
					),
				)
				.join("") +
			disc(55, 46, 32, "#c8492f") +
			disc(55, 46, 25, "#f5b730") +
			disc(55, 46, 14, "#c8492f") +
			line("M55 22V70M31 46H79", "#c8492f", 5),
	);
	// Makes a nameless thing at a place. The size counts for icons alone; a picture keeps its own,
	// which is why the calls with pictures pass 0. The kit's function of this name is imported as
	// place to leave the name free.
	const at = (what: IconName | Picture, size: number, x: number, y: number) =>
		thing("", typeof what === "string" ? icon(what, size) : what).at(x, y);

	/** A suitcase from inside. */
	const bulge = picture(
		"square belly",
		170,
		140,
		() =>
			box(58, 0, 54, 34, "#ff8687", 12) +
			box(0, 16, 170, 124, "#ff8687", 24) +
			line("M20 40Q22 30 34 30H136Q150 30 150 44V112Q150 126 136 126H34Q20 126 20 112z", "#e76a72", 6),
	);
	// Ball and thread share it, so that they look like one piece of yarn.
	const RED = "#e8404a";
	// The five strands are one path, painted over the disc. A radius of 60 around 65 leaves 5 free
	// at each edge.
	const ball = picture(
		"red yarn",
		130,
		130,
		() =>
			disc(65, 65, 60, RED) +
			line(
				"M20 40Q65 10 110 44M10 68Q65 34 120 72M24 104Q60 70 108 104M40 16Q20 60 44 116M88 12Q114 60 92 116",
				"#b92a38",
				5,
			),
	);
	/** His thread, from the ball to her shoe. */
	const tied = thing(
		"thread",
		picture(
			"red thread",
			480,
			150,
			() => line("M470 10Q380 150 250 120T50 130", RED, 7) + line("M14 120q26 -16 52 0t-52 8", RED, 7),
		),
	)
		.at(-180, -165)
		.hidden();
	/** What stands or hangs beside somebody is in his hand, so far out and up. */
	const robed = (head: HeadName, look: Look, handR?: readonly [out: number, up: number]) =>
		person(
			"shen",
			head,
			{ clothes: "robe", ...look },
			handR ? { ...ways, idle: keeping(carry(), { handL: [70, 42], handR }) } : ways,
		);
	// Tinted with the same gold as the hat its owner wears, so that it can be known as his when it
	// lies before him. The size goes in here, not into at.
	const helmet = (size: number) => toned(icon("military-helmet", size), "#e0a93c", 0.75);
	// In wrong the keys count the buttons from 0, and the one missing is the right request: the
	// first god has 1 and 2, so button 0 is right. Reordering a round's replies means changing
	// these keys too. Whatever stays after he obeys must be listed again in left, as the castle
	// and the rabbit are, since brought and left are separate groups. The thread is hidden by
	// itself, so showing the ball doesn't show it.
	const passengers: readonly Passenger[] = [
		[
			person("shen", "child", { clothes: "sporty", top: "red", shadow: false }, ways),
			[at(fireWheel, 0, -36, -240), at(fireWheel, 0, 36, -240)],
			[at("dashing-away", 80, -90, -190), at("dashing-away", 80, 90, -190)],
			{ 1: [at("chopsticks", 120, 110, 0)], 2: [at("socks", 120, 130, -90), at("fly", 60, 170, 0)] },
		],
		[
			robed("man", { animal: "monkey-face", top: "gold", trim: "red", hat: circlet }, [128, 84]),
			[at(staff, 0, 134, 0)],
			[at(staff, 0, 168, -164).scaled(0.22)],
			{
				0: [at("label", 110, 100, 90)],
				2: [at("peach", 90, -130, -160), at("peach", 90, -60, -180), at("peach", 90, 10, -165)],
			},
		],
		[
			robed("man-beard", {
				top: "gold",
				hat: hardHat("#e0a93c", line("M0 -34V-58", "#f0464d", 14) + disc(0, 10, 12, "#f0464d")),
			}),
			[at("japanese-castle", 180, 90, -20)],
			[
				at("japanese-castle", 180, 90, -20),
				at(portrait("old-man", 76), 0, -60, -170),
				at(portrait("girl", 76), 0, 20, -170),
				at(portrait("boy", 76), 0, 100, -170),
			],
			{
				0: [at(helmet(120), 0, -60, -165), at("hatching-chick", 90, 30, -170)],
				1: [at("money-bag", 120, -50, -80)],
			},
		],
		[
			person(
				"shen",
				"woman",
				{ clothes: "robe", top: "rosy" },
				{ ...ways, idle: keeping(carry(), { handL: [70, 42], handR: [100, 52] }) },
			),
			[at("rabbit", 140, 104, 6)],
			[at("rabbit", 140, 104, 6), at("ticket", 90, -108, -84)],
			{
				1: [at("pot-of-food", 190, 20, -150)],
				2: [at("moon-cake", 90, -100, -165), at("moon-cake", 90, 130, -170)],
			},
		],
		[
			animal("shen", "pig", { size: 380 }, ways),
			[at(bulge, 0, 30, -60)],
			[at("luggage", 130, -200, -150)],
			{ 0: [at("fork-and-knife", 140, -170, -60)], 2: [at("sweat-droplets", 110, -130, 110)] },
		],
		[
			robed("man-bald", { top: "navy", skin: "blue", build: "fat" }, [122, 118]),
			[at("high-voltage", 130, 156, 88), at(drum, 0, 0, -35)],
			[at("muted-speaker", 140, 0, -90)],
			{
				0: [
					at("collision", 190, 0, -90),
					at("high-voltage", 150, -130, 60),
					at("high-voltage", 150, 120, -60),
				],
				2: [at("electric-plug", 130, 175, -60)],
			},
		],
		[
			robed("old-man", { top: "green" }),
			[],
			[at("monkey", 130, 130, -150)],
			{
				0: [at("tooth", 70, -70, -170), at("tooth", 70, 0, -185)],
				1: [at("monkey-face", 130, 120, 70), at("camera-with-flash", 110, -120, -20)],
			},
		],
		[
			robed("man-white-hair", { top: "purple" }, [76, 10]),
			[at(ball, 0, 64, -38), tied],
			[at("handbag", 120, 60, -100)],
			{
				1: [at("red-heart", 80, -100, -160), at("red-heart", 80, -30, -180), at("red-heart", 80, 120, -170)],
				2: [at("sewing-needle", 120, -110, -60)],
			},
		],
	];
	// at gives no name, so it is set afterwards. Only the seventh passenger, at index 6, takes
	// this monkey into his group, and it stays apart from the other one in his left list, so each
	// can be shown alone.
	const stowaway = at("monkey", 150, 0, -60).hidden();
	stowaway.name = "houzi";

	return {
		row: {
			configId: 8042,
			levelName: "天庭安检",
			title: "神仙坐飞机，也要过安检！\n看清楚他们带了什么",
			time: 0,
			tipType: "E",
			lists: "none",
		},
		scene: mapScene({
			place: heaven(),
			things: [
				// It has been waiting since the last dynasty.
				higher(thing("parked", farJet).at(-215, 472).turned(4).scaled(0.84), 150),
				// Whoever waits stands on it.
				thing("", cloud({ width: 620, height: 190 })).at(300, 4),
				passengers.map(([god, brought, left, wrong], i) =>
					group(
						`zhiwu0${i + 1}`,
						god.at(0, -210),
						group("brought", brought),
						group("left", left).hidden(),
						Object.entries(wrong).map(([place, things]) => group(`wrong${place}`, things).hidden()),
						i === 6 ? stowaway : [],
					)
						.at(112 + i * 152 + (i > 1 ? 60 : i * -16), 126)
						.scaled(0.76),
				),
				thing("gate", gate)
					.at(168, 172)
					.holding(words("天庭安检", 50, [260, 70]).at(0, 237)),
				person(
					"man",
					"man-police-officer",
					{ clothes: "uniform", top: "blue", holds: scanner },
					{
						idle: posing(SCANS, { face: "cross", watches: "right" }),
						talk: posing(SCANS, { talks: true, watches: "right" }),
						"8042_27": wave,
						shocked: shock({ thing: null }),
					},
				)
					.at(-226, -215)
					.scaled(1.22),
				group(
					"plane",
					at(jet, 0, 0, 0),
					[portrait("child", 66), icon("pig-face", 62), portrait("woman", 66), portrait("old-man", 66)].map(
						(face, i) => at(face, 0, i * 82 - 140, -14),
					),
					at("monkey-face", 88, 214, -12),
				)
					.at(-760, 480)
					.hidden(),
			],
			bubbles: ["man", bubble("anjian", -210, 315, largeBubbles), bubble("jizhang", 250, 528, largeBubbles)],
			beside: [choosePanel(Level8042), news("天庭早报", "飞机掉头！机上什么都有！", "airplane").at(160, 318)],
		}),
		...conversation(new Level8042().ansArr, {
			voices: { anjian: "woman", man: "man", jizhang: "boy" },
			asks: "anjian",
			replies: "anjian",
			rounds: [
				{
					ask: "第一位！怎么有股糊味？",
					replies: ["请把脚下的火灭了", "请把兵器变成牙签", "请脱掉袜子"],
					smile: "座位也会糊",
				},
				{
					ask: "下一位！您这棍子，几米长？",
					replies: ["请把尾巴寄存一下", "请把兵器变成牙签", "请把吞下去的吐出来"],
					smile: "牙缝也干净了",
				},
				{
					ask: "下一位！您……扛着一栋楼？",
					replies: ["请摘下头盔", "请先交物业费", "请楼里的人先出来"],
					smile: "一层一层来",
				},
				{
					ask: "下一位！两位是一起的吗？",
					replies: ["兔子要单独买票", "兔子请先红烧", "请把吞下去的吐出来"],
					smile: "耳朵不占座",
				},
				{
					ask: "下一位！行李呢？肚子怎么方了？",
					replies: ["请把兵器变成牙签", "请把吞下去的吐出来", "请减三十斤再来"],
					smile: "慢慢来，别噎着",
				},
				{
					ask: "下一位！谁在敲？机长都醒了！",
					replies: ["请打个雷听听", "请调成静音", "请插上插座"],
					smile: "机长接着睡",
				},
				{
					ask: "下一位！咦，您背后谁在笑？",
					replies: ["请把吞下去的吐出来", "请笑一个，拍照", "请转过身去"],
					smile: "再把猴子往下拉",
				},
				{
					ask: "最后一位！哎，谁绑住了我的脚？",
					replies: ["请收好线，别绑机长", "请把吞下去的吐出来", "请把兵器变成牙签"],
					smile: "飞机不是风筝",
				},
			],
			lines: {
				1: ["anjian", "各位神仙，排好队，一个一个来！"],
				22: ["anjian", "都上去了！机长，起飞吧！"],
				39: ["jizhang", "坐稳啦！先翻个跟头！"],
				20: ["anjian", "咦？就这么让他上去了？"],
				21: ["", "最新消息：机长要求先下飞机。"],
				40: ["anjian", "小家伙，快下来！"],
				41: ["man", "……等等，谁查过机长？"],
				31: ["anjian", "谢谢！机舱里，不许超速！"],
				32: ["anjian", "谢谢！剔牙时别喊“变大”！"],
				33: ["anjian", "一共三十六位？请排好队！"],
				34: ["anjian", "兔子坐窗边！别啃安全带！"],
				35: ["anjian", "箱子擦一擦。路上别又饿了！"],
				36: ["anjian", "谢谢！闪电也调暗一点！"],
				37: ["anjian", "小家伙，自己走！不许抢香蕉！"],
				38: ["anjian", "收好了！机长已经结婚了！"],
			},
		}),
	};
});
