import { Level4281 } from "../../game/subLevelCode4/Level4281";
import {
	breathe,
	cheer,
	drink,
	type Face,
	fingersRound,
	garment,
	greet,
	handsOn,
	hug,
	keeping,
	lowHat,
	motion,
	nod,
	portrait,
	posing,
	shock,
	sleep,
	swing,
	talk,
	work,
} from "../kit/figures";
import { across, fading, glow, lit, type Stop } from "../kit/gradients";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import {
	at,
	box,
	disc,
	dots,
	drawing,
	faint,
	hang,
	line,
	type Markup,
	picture,
	shape,
	times,
} from "../kit/shapes";
import { LAMPLIGHT, shining, unlit } from "../kit/shining";
import { cord, electricFan, footBack, lantern } from "../kit/things";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { on } from "../scene/landing";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";

export default level(Level4281, () => {
	const PEGS = picture(
		{ name: "pegs on the wall", flat: true },
		190,
		34,
		() =>
			box(0, 4, 190, 18, "#a9603c", 8) +
			box(0, 4, 190, 7, "#c98258", 4) +
			[28, 95, 162].map((x) => disc(x, 18, 10, "#f2c45a")).join(""),
	);

	const SHELF = picture(
		"shelf for a box",
		230,
		26,
		() => box(0, 0, 230, 18, "#a9603c", 6) + box(0, 0, 230, 7, "#c98258", 4),
	);
	const BOX = (isOpen: boolean) =>
		picture(
			`box of memorials ${isOpen}`,
			180,
			130,
			() =>
				(isOpen
					? shape("M14 52L26 6H154L166 52z", "#7d412a") + shape("M24 50L34 14H146L156 50z", "#5a2a1c")
					: shape("M4 56Q6 18 30 16H150Q174 18 176 56z", "#c07648")) +
				box(4, 54, 172, 74, "#a9603c", 8) +
				box(4, 54, 172, 10, "#f2c45a", 4) +
				line("M34 64V126M146 64V126", "#f2c45a", 8),
		);
	const MEMORIALS = picture("memorials to the throne", 130, 90, () =>
		[-22, 16, -6]
			.map((turn, i) =>
				at(
					40 + i * 25,
					48,
					box(-16, -40, 32, 80, "#ffe9b8", 4) + box(-8, -28, 16, 44, "#e0463f", 2),
					1,
					turn,
				),
			)
			.join(""),
	);
	const IRON = picture(
		"old iron",
		120,
		90,
		() =>
			line("M34 48V26H92V48", "#5a3424", 11) +
			shape("M6 78Q14 46 50 46H108L114 78z", "#7d8798") +
			box(4, 74, 112, 12, "#4d566a", 4) +
			disc(46, 62, 6, "#ff8a3d") +
			disc(66, 62, 6, "#ff8a3d") +
			disc(86, 62, 6, "#ff8a3d"),
	);
	const WARM = picture({ name: "warmth from the sheet", flies: true }, 180, 70, () =>
		line("M20 66q-14 -16 0 -32t0 -30M90 66q-14 -16 0 -32t0 -30M160 66q-14 -16 0 -32t0 -30", "#ff8a4a", 7),
	);
	/** It drifts from her mouth to him. */
	const BREATH = picture({ name: "icy breath", flies: true }, 150, 90, () =>
		[
			faint(
				0.92,
				shape(
					"M146 42Q122 22 98 30Q84 6 56 16Q28 8 22 34Q-2 42 14 60Q28 78 56 68Q80 84 100 62Q126 66 146 42z",
					"#eaf8ff",
				),
			),
			line("M132 43Q108 38 88 46M78 40Q58 32 42 42", "#9fd2f2", 5),
			hang(icon("snowflake", 34), 36, 46),
			hang(icon("snowflake", 26), 78, 54),
		].join(""),
	);
	const NIGHTWEAR = { clothes: "robe", top: "teal", pattern: "flowers" } as const;
	const HANGER = picture("hanger", 130, 50, () => line("M65 6V18L12 44H118L65 18", "#7a4426", 7));

	const silkLantern = lantern({ width: 128, height: 212 });
	/** At her temple. */
	const hairpin = lowHat(
		85,
		picture("hairpin", 220, 220, () =>
			[
				line("M40 118L96 96", "#f2c45a", 9),
				hang(icon("cherry-blossom", 78), 44, 116),
				line("M34 150V186M52 150V178", "#f2c45a", 5),
				disc(34, 190, 7, "#e5525f") + disc(52, 182, 7, "#e5525f"),
			].join(""),
		),
	);

	const mat = (width: number, height: number) =>
		picture(
			`bamboo mat ${width}`,
			width,
			height,
			() =>
				box(0, 0, width, height, "#cfd98a", 6) +
				line(
					times(Math.floor(width / 22), (i) => `M${14 + i * 22} 4V${height - 4}`),
					"#a3b25c",
					4,
				),
		);
	const blanket = picture(
		"electric blanket",
		560,
		64,
		() => box(0, 0, 560, 64, "#f28a5b", 14) + line("M20 20H540M540 20V44M540 44H20", "#ffe0a8", 6),
	);
	const rolled = picture(
		"rolled blanket",
		100,
		70,
		() => box(0, 8, 100, 54, "#f28a5b", 26) + disc(28, 35, 20, "#ffe0a8") + disc(28, 35, 11, "#f28a5b"),
	);
	/** Red silk with folds, lit from the upper left. */
	const silk = (outline: string) =>
		fading(
			[
				[0, "#f5808a"],
				[0.45, "#e5525f"],
				[1, "#a92c46"],
			],
			(fill) => shape(outline, fill),
		);
	/** It lies over her knees and falls to the floor. */
	const lap = picture(
		"quilt over two knees",
		460,
		350,
		() =>
			silk(
				"M108 38Q190 8 268 22Q360 4 420 40Q446 130 438 236Q440 300 452 320Q410 344 366 328T282 332T196 330T112 332Q78 338 52 318Q84 240 62 170Q50 90 108 38z",
			) +
			glow(186, 128, 62, 46, "#ffb3b0", 0.75) +
			glow(318, 122, 66, 46, "#ffb3b0", 0.75) +
			glow(252, 218, 26, 112, "#6d1434", 0.6) +
			glow(412, 220, 24, 110, "#6d1434", 0.45) +
			glow(98, 236, 26, 92, "#6d1434", 0.5) +
			line(
				"M146 176Q128 250 136 314M206 184Q224 250 212 316M286 178Q272 250 290 318M352 176Q378 240 364 314",
				"#b93449",
				6,
			) +
			line("M52 318Q78 338 112 332T196 330T282 332T366 328T452 320", "#ffc95e", 12) +
			dots("#ffcf4a", 14, [
				[172, 222],
				[238, 96],
				[326, 214],
				[392, 140],
				[120, 176],
				[330, 280],
				[172, 290],
			]) +
			lit("#fff3e0", (fill) =>
				shape("M108 38Q190 8 268 22Q360 4 420 40L424 66Q352 36 270 52Q186 42 112 72z", fill),
			),
	);
	/** And the other end is up at her chin, with both fists. */
	const upToChin = picture(
		"quilt up to the chin",
		340,
		270,
		() =>
			silk(
				"M58 70Q20 110 8 190Q8 236 40 254Q120 226 176 250Q250 232 312 254Q336 226 332 180Q322 104 284 66Q230 26 170 40Q110 26 58 70z",
			) +
			glow(92, 150, 44, 62, "#ffb3b0", 0.6) +
			glow(256, 150, 44, 62, "#ffa3a5", 0.45) +
			glow(176, 178, 22, 76, "#6d1434", 0.55) +
			line(
				"M126 92Q100 150 40 190M134 98Q126 170 92 228M214 98Q222 170 256 230M224 92Q250 150 306 184M168 110Q164 170 174 232",
				"#b93449",
				6,
			) +
			dots("#ffcf4a", 14, [
				[72, 134],
				[136, 200],
				[214, 196],
				[286, 134],
			]) +
			lit("#fff3e0", (fill) =>
				shape(
					"M50 84Q100 18 172 32Q246 18 292 80Q300 98 280 98Q240 62 208 82Q172 58 136 82Q100 64 64 102Q42 104 50 84z",
					fill,
				),
			) +
			at(132, 62, fingersRound(), 1.35) +
			at(212, 62, fingersRound(), 1.35),
	);
	const thick = picture(
		"thick quilt",
		110,
		84,
		() =>
			box(0, 0, 110, 84, "#e5525f", 20) +
			line("M36 6V78M74 6V78", "#b93449", 6) +
			box(0, 0, 110, 24, "#fff3e0", 12),
	);

	/** Seen a little from above, so that one sees what they sit on: his half of the sheet is warm, hers is icy. */
	const wideBed = drawing("wide bed", 740, 400, () => {
		const wood = "#c07648";
		const post = (x: number) =>
			box(x, 44, 34, 350, "#7d412a", 8) +
			box(x + 5, 50, 9, 330, "#c98258", 4) +
			disc(x + 17, 34, 21, "#f2c45a");
		return (
			shape("M30 76Q120 70 176 34Q250 4 370 4T564 34Q620 70 710 76V230H30z", "#7d412a") +
			shape("M44 88Q128 82 186 46Q256 18 370 18T554 46Q612 82 696 88V230H44z", wood) +
			line("M64 106Q136 100 196 64Q262 38 370 38T544 64Q604 100 676 106V220H64z", "#eab07a", 5) +
			shape("M62 136H370V296H24z", "#ffd9b0") +
			shape("M370 136H678L716 296H370z", "#cfe6fa") +
			line("M110 190Q150 206 128 240M250 184Q236 214 262 250", "#eeb98a", 6) +
			line("M486 186Q506 212 480 246M622 190Q596 214 616 244", "#a4c8e8", 6) +
			shape("M24 290H370V346Q328 358 284 346T198 346T112 346T24 346z", "#f0a878") +
			shape("M370 290H716V346Q672 358 628 346T542 346T456 346T370 346z", "#8fb8e2") +
			line("M24 294H370", "#ffe9cf", 8) +
			line("M370 294H716", "#eaf6ff", 8) +
			post(2) +
			post(704)
		);
	});

	const pillow = picture(
		"wide pillow",
		310,
		210,
		() => box(0, 0, 310, 210, "#e6ddd0", 46) + box(6, 4, 298, 194, "#fffaf0", 42),
	);
	const over = picture(
		"quilt over both",
		730,
		390,
		() =>
			box(0, 0, 730, 390, "#e5525f", 40) +
			box(0, 0, 730, 74, "#fff3e0", 34) +
			dots(
				"#ffcf4a",
				17,
				Array.from({ length: 15 }, (_, i) => [75 + (i % 5) * 145, 140 + Math.floor(i / 5) * 90] as const),
			),
	);

	/** One room, and two climates: each fills its half, and ends in the middle. */
	const climate = (name: string, outline: string, stops: readonly Stop[], more: () => Markup) =>
		unlit(drawing(name, 420, 1500, () => across(stops, (fill) => shape(outline, fill)) + more()));
	/** Where they meet there is ice, as sharp as on a pane. */
	const ICE = times(15, (i) => `L${i % 2 ? 2 : 12} ${i * 100 + 36}L${i % 2 ? 34 : 26} ${i * 100 + 70}`);
	const heat = climate(
		"heat",
		"M0 0H420V1500H0z",
		[
			[0, "#f9a877", 0.94],
			[1, "#ffdcae", 0.94],
		],
		() =>
			box(0, 990, 420, 510, "#e79a63") +
			hang(icon("sun-with-face", 176), 190, 180) +
			faint(
				0.85,
				line(
					"M40 750q-26 -40 0 -80t0 -80M104 660q-24 -36 0 -70t0 -70M322 640q-24 -36 0 -70t0 -70M370 740q-22 -32 0 -62t0 -62",
					"#fff0d0",
					13,
				),
			),
	);
	const frost = climate(
		"frost",
		`M20 0${ICE}L20 1500H420V0z`,
		[
			[0, "#d9f3ff"],
			[1, "#8cc4ee"],
		],
		() =>
			shape(
				"M10 990H420V1500H20L34 1470L12 1436L26 1370L2 1336L34 1270L12 1236L26 1170L2 1136L34 1070L12 1036z",
				"#7fb2de",
			) +
			line(`M20 0${ICE}`, "#ffffff", 7) +
			hang(icon("cloud-with-snow", 170), 126, 190) +
			[
				[120, 520, 66],
				[316, 660, 76],
				[250, 470, 52],
				[330, 560, 50],
				[60, 640, 44],
			]
				.map(([x = 0, y = 0, size = 0]) => hang(icon("snowflake", size), x, y))
				.join(""),
	);
	/** With his own hand, as far from her as he can. */
	const fans = motion(0.5, { face: "tired" }, (share, _, length) => ({
		lean: 13,
		head: 12,
		handL: [82 + 12 * swing(share, length, 0.5), 238],
		handR: [104, 6],
	}));

	/** She holds herself, as nobody else does. */
	const clutches = (face: Face) =>
		motion(0.4, { face }, (share, _, length) => ({
			lean: -4 + swing(share, length, 0.2),
			head: -6,
			handL: [-34 + 2 * swing(share, length, 0.2), 92],
			handR: [-34, 116],
			clings: true,
		}));

	/** Her own hands are under the quilt: those on its edge are drawn with it. */
	const tuckedIn = posing({ handL: [22, 52], handR: [22, 52] }, { face: "loving", thing: null });

	return {
		row: {
			configId: 4281,
			levelName: "一个热一个冷",
			title: "皇上太热，娘娘太冷！\n一个降温，一个取暖",
			time: 180,
			tipType: "E",
		},
		...barScene(Level4281, {
			place: palace({ only: [], time: "night", ownLamp: true }),
			things: (acts) => [
				thing("heat", heat).at(-176, 110),
				thing("frost", frost).at(210, 110),
				thing("", SHELF).at(-215, 268),
				twoLooks("hezi", BOX(false), BOX(true)).at(-215, 336),
				thing("suo", icon("locked", 70)).at(-215, 326),
				thing("zouzhe", MEMORIALS).at(-215, 372).hidden(),
				thing("", cord()).at(235, 692),
				thing("", shining(silkLantern, LAMPLIGHT)).at(235, 336),
				thing("", HANGER).at(20, 436),
				thing("", PEGS).at(20, 458),
				thing("shuiyi", garment(NIGHTWEAR)).at(20, 384).scaled(0.62),
				thing("", wideBed).at(0, -70),
				area("his half", -185, -110, 350, 170),
				area("her half", 190, -110, 350, 170),
				thing("tan", blanket).at(0, -80).hidden(),
				thing("xi", mat(280, 64)).at(-165, -66).hidden(),
				group(
					"zhentou",
					[-165, 165].map((x) => thing("", pillow).at(x, 60)),
				).hidden(),
				person(
					"huanhuan",
					"woman",
					{ clothes: "jacket", top: "pink", bottom: "pink", trim: "gold", hat: hairpin, pose: "sits" },
					{
						...acts("huanhuan"),
						idle: clutches("chilled"),
						// As long as anything of her is cold she isn't content.
						idle2: clutches("fearful"),
						idle3: tuckedIn,
						sleeps: sleep({ thing: null }),
						wakes: shock({ thing: null }),
					},
					{ shuiyi: NIGHTWEAR, wazi: { shoes: "white" } },
				)
					.at(172, -226)
					.scaled(1.3),
				// Her mouth, and what comes out of it.
				on("huanhuan", area("zui", 112, 125, 256, 134)),
				on("huanhuan", thing("leng", BREATH).at(74, 128)),
				thing("bei", lap).at(150, -118).hidden(),
				thing("chin", upToChin).at(166, 0).hidden(),
				thing("nuan", WARM).at(24, -6).scaled(0.55).hidden(),
				thing("tie", IRON).at(-312, -246),
				person(
					"huangshang",
					"man-beard",
					{ clothes: "tunic", top: "gold", bottom: "gold", trim: "red", pose: "sits", shoes: "none" },
					{
						...acts("huangshang"),
						// He wants none of the quilt.
						idle: handsOn(fans, { right: [-26, -62], flat: true }),
						idle2: breathe({ face: "plain" }),
						idle3: breathe({ face: "loving" }),
						sleeps: sleep({ thing: null }),
					},
					{ short: { clothes: "tshirt" } },
				)
					.at(-160, -226)
					.scaled(1.3),
				person(
					"taihou",
					"old-woman",
					{ clothes: "robe", top: "purple", trim: "gold" },
					{
						idle: hug({ thing: null }),
						"4281_22": posing({ handR: [30, 180], handL: [40, 60] }, { face: "happy" }),
					},
				)
					.at(318, -240)
					.scaled(1)
					.hidden(),
				thing("chatou", icon("electric-plug", 92)).turned(76).at(70, -306),
				thing("dianshan", electricFan()).at(-25, -262).scaled(0.7).hidden(),
				person(
					"dao",
					"man-beard",
					{ clothes: "tshirt", top: "gold", shadow: false },
					{ idle: sleep({ thing: null }) },
				)
					.at(-165, -22)
					.turned(180)
					.scaled(1.25)
					.hidden(),
				group(
					"jiao",
					thing("", footBack()).scaled(0.26).turned(-12).at(-150, 64),
					thing("", footBack()).scaled(0.3).turned(-20).at(84, 74),
				).hidden(),
				thing("gai", over).at(0, -205).hidden(),
			],
			speaker: "huangshang",
			items: {
				zouzhe: {
					by: ["down", "left", "right", "up"],
					plays: keeping(greet({ thing: icon("scroll", 130) }), { handR: [30, 96] }),
					hint: "钥匙给上锁的红箱子，再划一下里面的奏折",
					says: "拿奏折扇风！大臣们真懂事。",
				},
				zui: {
					by: ["left", "right", "up", "down"],
					plays: posing(
						{ handL: [60, 176], handR: [40, 60], lean: 5 },
						{ face: "plain", mouth: "round", thing: icon("wind-face", 110), side: "left" },
					),
					hint: "划一下娘娘嘴边的冷气",
					says: [
						["huanhuan", "呼——臣妾吐的都是冷气！"],
						["huangshang", "好凉！爱妃是台空调！"],
					],
				},
				shuiyi: {
					by: ["down", "right"],
					hint: "墙上挂着的睡衣，往下一划",
					says: [["huanhuan", "厚睡衣！……谁绣的小花？"]],
				},
				tie: {
					by: ["right", "left"],
					hint: "左下角的熨斗，往右一划",
					says: [["huanhuan", "熨斗一烫，床单像刚出锅！"]],
				},
				chatou: {
					by: ["left", "up"],
					hint: "电热毯给娘娘，再把地上的插头往左一划",
					says: [["huanhuan", "插上了！……原来电是热的！"]],
				},
				"7>huangshang": { plays: talk({ thing: icon("flute", 140) }), says: "朕来吹！……全宫的人都醒了？！" },
				1: { look: "beer-mug", plays: drink, hint: "啤酒给皇上", says: "冰啤酒！……朕飘起来了。" },
				2: {
					look: "scissors",
					plays: work,
					hint: "剪刀给皇上，剪掉长袖子",
					says: "龙袍剪成汗衫！别告诉太后。",
				},
				3: {
					look: mat(92, 70),
					onto: ["huangshang", "his half"],
					plays: nod(),
					hint: "凉席给皇上，铺在身下",
					says: "凉席！脸上印了格子。",
				},
				4: {
					look: electricFan(),
					plays: nod({ thing: null }),
					hint: "电风扇给皇上",
					says: "别摇头！只吹朕一个！",
				},
				5: { look: "ice", plays: hug, hint: "冰块给皇上，抱着睡", says: "抱着冰块，脑子都清醒了！" },
				6: { look: "old-key", onto: "hezi" },
				7: {
					look: "flute",
					plays: talk({ thing: icon("flute", 140) }),
					hint: "笛子给娘娘，可别给皇上",
					says: [["huanhuan", "吹一曲，脸都吹红了！"]],
				},
				8: {
					look: "socks",
					plays: cheer({ thing: null }),
					hint: "袜子给娘娘，先暖脚",
					says: [["huanhuan", "棉袜！脚趾说谢谢。"]],
				},
				9: { look: rolled, onto: ["huanhuan", "her half"] },
				10: {
					look: "sake",
					plays: drink,
					hint: "酒壶给娘娘",
					says: [["huanhuan", "热黄酒！……床怎么在转？"]],
				},
				11: {
					look: portrait("old-woman", 92),
					plays: hug({ thing: null }),
					hint: "皇太后给娘娘，当暖宝宝",
					says: [["taihou", "手这么凉？来，哀家抱！"]],
				},
				12: {
					look: thick,
					plays: tuckedIn,
					hint: "娘娘别处都暖好了，最后把被子给她",
					says: [["huanhuan", "大棉被！明天叫我起床，得派人来挖。"]],
				},
			},
			voices: { huangshang: "oldMan", huanhuan: "woman", taihou: "oldWoman" },
			lines: {
				1: ["huangshang", "热死朕了！"],
				11: ["taihou", "嘘……总算都睡着了。"],
				16: ["huanhuan", "皇上！您的脚……在我脸上！"],
				20: ["huanhuan", "我……我快冻僵了……"],
				18: ["huangshang", "盒子里全是奏折！朕藏三年了。"],
				19: ["huanhuan", "电热毯？……电在哪儿？"],
				40: ["huanhuan", "别给他！他一吹，全宫都得吓醒！"],
				41: ["huanhuan", "脚还是两块冰，盖上也捂不热！"],
				42: ["huanhuan", "床单冰屁股，盖上也捂不热！"],
				43: ["huanhuan", "身子底下还冒寒气，盖上也没用！"],
				44: ["huanhuan", "身上这件太薄，盖上也直哆嗦！"],
				45: ["huanhuan", "手还凉着呢，也没人来捂捂！"],
				46: ["huanhuan", "肚子里还是凉的，盖被子管不着！"],
				47: ["huanhuan", "嘴唇都冻僵了，得先动一动！"],
				49: ["huanhuan", "别掀！好不容易才捂热的！"],
				61: ["huangshang", "还加热？想把朕蒸熟？"],
				62: ["huanhuan", "还来凉的？想把臣妾冻成冰雕？"],
				63: ["huangshang", "母后一来，朕就冒汗！"],
				64: ["huanhuan", "还剪？臣妾嫌袖子不够长！"],
				65: ["huangshang", "朕又没上锁！"],
				66: ["huanhuan", "臣妾又没上锁！"],
				48: ["huangshang", "爱妃都暖了，怎么嘴边还飘雪花？"],
			},
		}),
	};
});
