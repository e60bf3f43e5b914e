/*
 * Sets up a dressing-up contest in which three household things are combined into a costume. A tap
 * on a thing in the heap passes its key to clickCall of the level class, and the button passes
 * "mix" through the same method. The heroine's looks costume1 to costume4 hold the results, while
 * the rivals on the podium, the doctor and the loudspeaker comment on them. Spoken lines are kept
 * by number beside the scene, and the hints follow the order of the costumes.
 */
import type { Picture } from "../../engine";
import { Level4143 } from "../../game/subLevelCode4/Level4143";
import {
	breathe,
	change,
	cry,
	dance,
	greet,
	type HeadName,
	keeping,
	type Look,
	lowHat,
	motion,
	posing,
	pulledDown,
	type Stance,
	shock,
	think,
} from "../kit/figures";
import { grip } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { stage } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	oval,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cotton } from "../kit/things";
import { pill, slot, tray, ui } from "../kit/ui";
import { level } from "../level";
import { banner } from "../scene/banner";
import { moving, person } from "../scene/people";
import { items, stage as scene } from "../scene/stage";
import { type Said, spoken } from "../scene/story";
import { thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { buttonWords, words } from "../scene/words";

/**
 * Some things have two pictures: the sheet lies in the heap as washed and is worn as haunting, and
 * the pointed hat is worn plain in the heap's picture but joined with the glasses in wizard,
 * because a look has one place for a hat. THINGS reads washed, pointed and pyjamas at once when it
 * is made, so these constants must stand above it.
 */
export default level(Level4143, () => {
	const pointed = picture(
		"pointed hat",
		90,
		90,
		() =>
			shape("M48 2L72 68H18z", "#d8323c") +
			oval(45, 71, 43, 13, "#a8252f") +
			shape("M23 55H67L72 68Q45 80 18 68z", "#f5b730"),
	);
	/** With the glasses, which lie over the face. */
	const wizard = lowHat(
		57,
		picture(
			"pointed hat and glasses",
			190,
			330,
			() => hang(pointed, 95, 134, 1.8) + hang(icon("glasses", 130), 95, 276),
		),
	);
	/** It hangs on the line, as one knows it from the balcony. */
	const washed = picture(
		"sheet on a clothes line",
		92,
		92,
		() =>
			line("M0 14Q46 20 92 14", "#8a5a35", 4) +
			shape("M8 16Q46 21 84 16V78Q46 92 8 86z", "#9dbbd8") +
			shape("M11 18Q46 23 81 18V75Q46 88 11 82z", "#ffffff") +
			line("M20 26Q34 40 58 34M72 26Q62 40 48 44", "#d3e1ee", 4) +
			[18, 74].map((x) => box(x - 4, 6, 8, 20, "#f0a63c", 3)).join(""),
	);
	/** Somebody stands under it, with a torch below his chin. */
	const haunting = picture("sheet with two holes", 250, 400, () => {
		// The eyes lie at 125 - 37 and 125 + 37, even about the middle of a sheet 250 wide. Both
		// glints are moved the same way, 3 to the right and 4 up, so that the two eyes look in one
		// direction; mirroring them would make her squint.
		const holes = [88, 162]
			.map((x) => oval(x, 110, 17, 21, "#3a3340") + disc(x + 3, 106, 6, "#ffffff"))
			.join("");
		// The glow is built of two faint ovals, the smaller one stronger, so the light fades
		// outwards from the torch. The larger one reaches up to 236 - 96 = 140, just under the
		// holes, which end at 131, and so they stay dark. The torch comes after the glow,
		// otherwise it would be veiled by it.
		return (
			shape(
				"M125 6Q226 10 226 130Q226 250 246 372L208 392L166 374L125 394L84 374L42 392L4 372Q24 250 24 130Q24 10 125 6z",
				"#f3f6fb",
			) +
			line("M60 210Q52 290 44 360M190 210Q198 290 206 360M125 240V372", "#d3dde9", 7) +
			faint(0.6, oval(125, 236, 84, 96, "#fff0b0")) +
			faint(0.8, oval(125, 250, 50, 60, "#ffe27a")) +
			hang(icon("flashlight", 84), 125, 292) +
			holes
		);
	});
	// Jacket and trousers are separate shapes with a gap from 56 to 60, so that they read as two
	// pieces even at the small size of the heap. Collar and buttons come last because they lie on
	// the jacket. The picture is 90 wide and has to fit a heap cell of 92.
	const pyjamas = picture(
		"red pyjamas",
		90,
		90,
		() =>
			shape("M24 8H66L86 28L75 40L68 34V56H22V34L15 40L4 28z", "#e0434d") +
			shape("M24 60H66L71 88H50L45 72L40 88H19z", "#c9333e") +
			shape("M36 8H54L45 20z", "#fff6e4") +
			[30, 41, 51].map((y) => disc(45, y, 3.5, "#fff6e4")).join(""),
	);

	/** What lies about at home; four of the things are good for nothing. */
	const THINGS: Readonly<Record<string, IconName | Picture>> = {
		fish: "fish",
		sheet: washed,
		glasses: "glasses",
		cactus: "cactus",
		cotton: cotton(),
		scissors: "scissors",
		banana: "banana",
		hat: pointed,
		stethoscope: "stethoscope",
		pyjamas,
		torch: "flashlight",
		trumpet: "trumpet",
		broom: "broom",
	};
	// The key is both the name of the thing and what clickCall receives, so renaming one in THINGS
	// changes what the level class is told. A string is taken as an icon's name and drawn at 84; a
	// picture is used in its own size. Object.entries keeps the written order for such keys, so
	// THINGS also sets the layout: thirteen things in seven columns give a row of seven and a row
	// of six. A key that looks like a whole number would jump to the front.
	const heap = () =>
		items(
			Object.entries(THINGS).map(([key, look]) =>
				// Whoever draws it into the row means the same.
				taps(thing(key, typeof look === "string" ? icon(look, 84) : look), Level4143, "clickCall", key, {
					anyhow: true,
				}),
			),
			{ columns: 7, cell: 92 },
		);
	/** What his costume has cost: it hangs from his hand, so that nobody misses it. */
	const tag = picture("price tag", 150, 130, () =>
		[
			line("M75 8V34", "#8a5a35", 6),
			shape("M40 30H110L146 62V122H4V62z", "#c98a1c"),
			shape("M42 34H108L141 64V117H9V64z", "#fff3cf"),
			disc(75, 46, 7, "#8a5a35"),
			line("M18 74L27 86L36 74M27 86V106M19 91H35M19 99H35", "#d8323c", 5),
			line("M52 74A8 8 0 0 1 52 90A8 8 0 0 1 52 74M52 90A9 8 0 0 1 52 107A9 8 0 0 1 52 90", "#d8323c", 5),
			[76, 99, 122]
				.map((x) => line(`M${x} 74A8 16 0 0 1 ${x} 107A8 16 0 0 1 ${x} 74`, "#d8323c", 5))
				.join(""),
		].join(""),
	);
	/** He holds it by its string, and his arm lies behind it. */
	const price = picture({ name: "price tag on a string", held: grip() }, 200, 260, () =>
		at(25, 118, markup(tag)),
	);
	/** The rivals wait on it: from there one looks down on others. */
	const podium = drawing(
		"podium",
		420,
		170,
		() =>
			faint(0.35, shape("M-30 150H420V172H-50z", "#2a1420")) +
			shape("M22 0H420V48H0z", "#d9a26a") +
			box(0, 46, 420, 116, "#8a3a3a") +
			box(0, 46, 420, 9, "#f0c46a") +
			times(5, (i) => box(18 + i * 82, 72, 64, 74, "#a54c46", 6)) +
			times(5, (i) => disc(50 + i * 82, 109, 12, "#ffe08a")),
	);
	/** The only light is on her. */
	const limelight = drawing(
		"limelight",
		360,
		640,
		() =>
			faint(0.36, shape("M150 0H210L344 606H16z", "#fff2bd")) +
			faint(0.6, oval(180, 606, 170, 28, "#fff2bd")),
	);
	/** How they look down on somebody who came as she is. */
	const SNEERS: readonly Stance[] = [
		{ handL: [122, 146], handR: [72, 42], lean: 2, head: 5 },
		{ handL: [120, 168], handR: [20, 84], lean: 5, head: 8 },
		{ handL: [16, 96], handR: [24, 150], lean: 4, head: 5 },
	];
	/** Where the rivals stand, the nearest first. */
	const RIVALS = [204, 290, 368];
	/** One rival after the other leaves, in a costume that has cost a lot: the price still hangs there. */
	const rival = (n: number, head: HeadName, look: Look) => {
		// n counts from 1 and must be 1, 2 or 3, since n - 1 picks the pose, the face and the
		// place from lists of three. Those further back stand higher: n = 1 is at 204, -92 and n =
		// 3 at 368, -76. The scene lists them as 3, 2, 1, so the nearest is drawn last and covers
		// the others. Only the first holds the tag in his hand; the other two wear a label. These
		// entries follow the spread of look and would replace a holds or wears given there.
		return person(
			`figure${n}`,
			head,
			{
				...look,
				...(n === 1 ? { holds: price, holdsIn: "left" } : { wears: icon("label", 76) }),
			},
			{
				idle: posing(SNEERS[n - 1], {
					face: (["sly", "laughing", "sly"] as const)[n - 1],
					looks: n === 1 ? "down left" : "left",
				}),
				cries: cry(),
			},
		)
			.at(RIVALS[n - 1], -92 + 8 * (n - 1))
			.scaled(0.94);
	};
	/** As a ghost she holds the torch there. */
	const BEFORE_HER = { handL: [20, 78], handR: [20, 78] } as const;
	// The keys are used twice: they give the voices for speech, and Object.keys turns them into
	// the list of speakers with bubbles. A new speaker therefore needs an entry here and a thing
	// of the same name in the scene. The loudspeaker laba speaks with the same kind of voice as
	// daifu, who calls through it before he is seen.
	const VOICES = {
		nv: "girl",
		daifu: "man",
		laba: "man",
		figure1: "man",
		figure2: "woman",
		figure3: "oldMan",
	} as const;

	// Numbers in speech group the lines: 21 to 24 are hers in costume1 to costume4, 41 to 44 the
	// doctor's answers to the same four, and 31 to 33 belong to figure1 to figure3. The doctor,
	// the tray, the count, the button and the heap start hidden. The tray's slots stand right of
	// its middle, which leaves room at the left for the count. The button's size follows one full
	// sine wave: 1.06 at a quarter, 0.94 at three quarters and 1 again at the end, so it can
	// repeat without a jump.
	return {
		row: {
			configId: 4143,
			levelName: "cosplay大赛",
			title: "买不起戏服？\n家里三样东西，合成一个角色",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [20, 190], width: 720 },
		...scene({
			place: stage(),
			things: [
				banner("变装大赛", 0, 690, "#b8503f"),
				thing("", podium).at(180, -84),
				thing("", limelight).at(-130, 100),
				rival(3, "man-mage", { clothes: "robe", top: "purple" }),
				rival(2, "princess", { clothes: "gown", top: "sky", bottom: "sky" }),
				rival(1, "prince", { clothes: "uniform", top: "red", bottom: "white" }),
				// The doctor calls from outside, as he calls his patients.
				thing("laba", icon("loudspeaker", 110)).at(-292, 300),
				person(
					"nv",
					"woman",
					{ clothes: "tshirt", top: "mint", bottom: "navy" },
					{
						idle: keeping(breathe({ face: "content" }), BEFORE_HER),
						// There is nothing in her pockets.
						poor: posing(
							{ handL: [84, 216], handR: [84, 206], lean: 4, head: 6, crouch: 12, legL: -8, legR: 8 },
							{ face: "shocked", watches: "up right" },
						),
						changes: change(),
						wins: keeping(dance(), BEFORE_HER),
						fails: shock(),
						prize: greet({ side: "left", thing: icon("trophy", 130) }),
					},
					{
						costume1: {
							// No hair looks out from behind the sheet.
							head: "man-bald",
							clothes: "robe",
							top: "white",
							bottom: "white",
							trim: "white",
							hat: pulledDown(haunting, 175),
						},
						costume2: {
							clothes: "uniform",
							top: "white",
							trim: "sky",
							wears: icon("stethoscope", 110),
							hat: pulledDown(icon("glasses", 130), 112),
						},
						costume3: {
							clothes: "robe",
							top: "black",
							bottom: "purple",
							hat: wizard,
							holds: icon("broom", 150),
						},
						costume4: { head: "santa-claus", clothes: "uniform", top: "red", bottom: "red", trim: "white" },
					},
				).at(-172, -158),
				person(
					"daifu",
					"man-white-hair",
					{ clothes: "uniform", top: "white", trim: "sky", wears: icon("stethoscope", 96) },
					// He stands between two whose faces have to be seen.
					{ idle: { ...think({ face: "pondering" }), idles: false } },
				)
					.at(24, -166)
					.scaled(0.84)
					.hidden(),
				thing("choose", tray(520, 118))
					.at(-95, -226)
					.holding([-70, 40, 150].map((x) => thing("", slot(100, 100)).at(x, 0)))
					.hidden(),
				words("0/3", 40, [90, 60], ui.text, "lb_num").at(-300, -226).hidden(),
				taps(
					moving("btn_hc", pill(170, 92), {
						pulses: motion(1, {}, (share) => ({ size: 1 + 0.06 * Math.sin(share * 2 * Math.PI) })),
					})
						.at(262, -272)
						.holding(buttonWords("合成", 42, [140, 60]).at(0, 50))
						.hidden(),
					Level4143,
					"clickCall",
					"mix",
				),
				heap().hidden(),
			],
			bubbles: Object.keys(VOICES),
		}),
		speech: spoken(
			VOICES,
			new Map<number, Said>([
				[1, ["nv", "cosplay大赛！我的钱，只够买门票……"]],
				[2, ["nv", "没关系！家里的东西，点三样就行！"]],
				[4, ["daifu", "这病，我没见过……"]],
				[5, ["daifu", "冠军！奖品：八千块的戏服一套！"]],
				[6, effect("pop", "4143_pop")],
				[7, ["laba", "请1号！一身白，露俩洞，脸发光！"]],
				[8, ["laba", "请2号！戴眼镜，穿白的，听人心跳！"]],
				[9, ["laba", "请3号！戴眼镜，戴尖帽，骑着家务！"]],
				[10, effect("boom", "4143_fails")],
				[11, effect("magic", "4143_makes")],
				[12, ["nv", "这叫……前卫艺术！"]],
				[14, ["laba", "请4号！一身红，白胡子，戴尖帽！"]],
				[15, ["nv", "能换成……一条新床单吗？"]],
				[21, ["nv", "床单剪俩洞，手电照下巴：呜——！"]],
				[22, ["nv", "张嘴，啊——！……你早上吃了韭菜。"]],
				[23, ["nv", "起飞！顺便把舞台扫了！"]],
				[24, ["nv", "呵呵呵！胡子是棉花，礼物是空气！"]],
				[31, ["figure1", "我这套八千块……输给一条床单？！"]],
				[32, ["figure2", "我连睫毛都是进口的！"]],
				[33, ["figure3", "我学了三年魔法，她用扫帚？！"]],
				[41, ["daifu", "没心跳，没脉搏……真像！"]],
				[42, ["daifu", "同行？……这听诊器，是我丢的那个吧？"]],
				[43, ["daifu", "骑这个，伤腰。不过真像！"]],
				[44, ["daifu", "一年只上一天班？我也想转行！"]],
			]),
		),
		hints: [
			"点床单、剪刀、手电筒，再按“合成”，吓他们一跳",
			"点床单、眼镜、听诊器，再按“合成”，看病去",
			"点扫把、眼镜、红尖帽，再按“合成”，准备起飞",
			"点棉花、红睡衣、红尖帽，再按“合成”",
		],
	};
});
