import { Level4281 } from "../../game/subLevelCode4/Level4281";
import {
	adore,
	breathe,
	cheer,
	drink,
	eat,
	type Face,
	fingersRound,
	greet,
	handsOn,
	hug,
	lowHat,
	motion,
	nod,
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
import { LAMPLIGHT, SCREEN, shining, unlit } from "../kit/shining";
import { betweenShutters, cord, footBack, lantern, shutters, windowFrame } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { group, thing } from "../scene/thing";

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
			box(0, 0, 110, 84, "#7fa8e0", 20) +
			line("M36 6V78M74 6V78", "#5f88c4", 6) +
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
			box(0, 0, 730, 390, "#7fa8e0", 40) +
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
				improves(
					"chuang_hu",
					shutters({ width: 200, height: 210, color: "#a9603c" }),
					// The moon looks in.
					shining(betweenShutters(windowFrame({ width: 200, height: 210, time: "night" }), "#a9603c"), {
						...SCREEN,
						reach: 1250,
					}),
				).at(-215, 300),
				thing("suo", icon("locked", 84)).at(-215, 385),
				thing("", cord()).at(235, 692),
				improves("deng", shining(silkLantern, LAMPLIGHT), toned(silkLantern, "#5b4452", 0.62)).at(235, 336),
				thing("", HANGER).at(20, 436),
				thing("", PEGS).at(20, 458),
				thing("shuiyi", icon("kimono", 150)).at(20, 384),
				thing("", wideBed).at(0, -70),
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
						idle: clutches("freezing"),
						// As long as anything of her is cold she isn't content.
						idle2: clutches("fearful"),
						idle3: adore(),
						sleeps: sleep({ thing: null }),
						wakes: shock({ thing: null }),
					},
					{ shuiyi: { clothes: "robe", top: "blue" }, wazi: { shoes: "white" } },
				)
					.at(172, -226)
					.scaled(1.3),
				thing("bei", lap).at(150, -118),
				thing("chin", upToChin).at(166, 0),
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
				thing("chatou", icon("electric-plug", 92)).at(318, -215),
				person(
					"dao",
					"man-beard",
					{ clothes: "tshirt", top: "gold", shadow: false },
					{ idle: sleep({ thing: null }) },
				)
					.at(-165, -120)
					.turned(180)
					.scaled(0.98)
					.hidden(),
				group(
					"jiao",
					thing("", footBack()).scaled(0.21).turned(-12).at(-150, 50),
					thing("", footBack()).scaled(0.21).turned(-24).at(72, 45),
				).hidden(),
				thing("gai", over).at(0, -205).hidden(),
			],
			speaker: "huangshang",
			items: {
				chuang_hu: {
					by: ["up", "left", "right"],
					hint: "窗锁着，先用钥匙，再推开",
					says: "开窗！月亮也进来凉快。",
				},
				deng: { by: ["down", "up"], hint: "灯太亮，也烤得慌", says: "关灯！月亮省油。" },
				shuiyi: {
					by: ["down", "right"],
					hint: "墙上还挂着一件厚的",
					says: [["huanhuan", "厚睡衣！……谁绣的小花？"]],
				},
				bei: {
					by: ["right", "left"],
					hint: "她身上那床被子是湿的，越盖越冷",
					says: [["huanhuan", "这被子是湿的！难怪越盖越冷，拿走！"]],
				},
				chatou: {
					by: ["left", "up"],
					hint: "电热毯铺好了，还没通电",
					says: [["huanhuan", "插上了！……原来电是热的！"]],
				},
				"7>huangshang": { plays: talk({ thing: icon("flute", 140) }), says: "朕来吹！……全宫的人都醒了？！" },
				1: { look: "watermelon", plays: eat, hint: "给热的那位来片水果", says: "西瓜！半个吃，半个抱着睡。" },
				2: {
					look: "scissors",
					plays: work,
					hint: "袖子那么长，能不热吗？",
					says: "龙袍剪成汗衫！别告诉太后。",
				},
				3: { look: mat(92, 70), plays: nod(), hint: "夏天铺床用的", says: "凉席！脸上印了格子。" },
				4: { look: "folding-hand-fan", plays: greet, hint: "扇一扇", says: "扇风！……左边一点。" },
				5: { look: "ice", plays: hug, hint: "怀里抱个凉的", says: "抱着冰块，脑子都清醒了！" },
				6: { look: "old-key", onto: "chuang_hu" },
				7: {
					look: "flute",
					plays: talk({ thing: icon("flute", 140) }),
					lands: { at: [322, -70], size: 96 },
					hint: "冷的那位，吹吹曲子就暖了",
					says: [["huanhuan", "吹一曲，脸都吹红了！"]],
				},
				8: {
					look: "socks",
					plays: cheer({ thing: icon("socks", 110) }),
					hint: "给冷的那位，先暖脚",
					says: [["huanhuan", "棉袜！脚趾说谢谢。"]],
				},
				9: { look: rolled },
				10: {
					look: "teacup-without-handle",
					plays: drink,
					hint: "喝点热的",
					says: [["huanhuan", "热茶！……等会儿又要起夜。"]],
				},
				11: {
					look: "cat",
					lands: { at: [96, 40], size: 96, on: "huanhuan" },
					plays: hug({ thing: icon("cat", 140), side: "left" }),
					hint: "会打呼噜的暖手宝",
					says: [["huanhuan", "猫咪！它嫌我脚凉。"]],
				},
				12: {
					look: thick,
					lands: { look: thick, at: [-4, 62], size: 250, on: "huanhuan" },
					plays: hug({ face: "loving" }),
					hint: "等她里里外外都暖了，再盖最厚的",
					says: [["huanhuan", "大棉被！明天叫我起床，得派人来挖。"]],
				},
			},
			voices: { huangshang: "oldMan", huanhuan: "woman" },
			lines: {
				1: ["huangshang", "热死朕了！"],
				11: ["huanhuan", "皇上！您的脚……在我脸上！"],
				20: ["huanhuan", "我……我快冻僵了……"],
				48: ["huangshang", "就剩这盏灯了，又晃眼又烤人！"],
				17: ["huangshang", "窗户锁着呢！钥匙在哪儿？"],
				18: ["huangshang", "锁开了！难怪闷了三年。"],
				19: ["huanhuan", "电热毯？……电在哪儿？"],
				40: ["huanhuan", "别给他！他一吹，全宫都得吓醒！"],
				41: ["huanhuan", "身上这床越盖越冷，还加一床？"],
				42: ["huanhuan", "大被子最后盖！脚还冰着呢！"],
				43: ["huanhuan", "大被子最后盖！肚子里还凉着！"],
				44: ["huanhuan", "大被子最后盖！我穿得太薄了！"],
				45: ["huanhuan", "大被子最后盖！身子底下还冰着呢！"],
				46: ["huanhuan", "手心还凉着，想抱个热乎的！"],
				47: ["huanhuan", "嘴唇和手指还僵着，得活动活动！"],
			},
		}),
	};
});
