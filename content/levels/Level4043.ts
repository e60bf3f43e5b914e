import { Level4043 } from "../../game/subLevelCode4/Level4043";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import {
	type Color,
	cheer,
	cry,
	doll,
	type HeadName,
	halfOf,
	keeping,
	laugh,
	nod,
	shake,
	shakeHead,
	still,
	sulk,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bedroom } from "../kit/places";
import { box, disc, dots, hang, line, picture, shape } from "../kit/shapes";
import { board, desk, drape, painting, television } from "../kit/things";
import { crumpledPaper } from "../kit/things/crumpled";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { lyrics, sungBy } from "../scene/lyrics";
import { moving, person } from "../scene/people";
import { twoLooks, view } from "../scene/stage";
import { higher } from "../scene/tall";
import { area, thing } from "../scene/thing";
import { writtenCard } from "../scene/writtenCard";

export default level(Level4043, () => {
	const SONG = [
		"别盯着手机，他说他在忙",
		"抽屉里的信，总共就三行",
		"日记里的他，用橡皮擦光",
		"合影里两人，像没睡醒的羊",
		"闹钟别吵了，让它歇一晌",
		"拿放大镜看，他鼻毛好长",
		"新闻里说了，明天出太阳",
		"谁躲在帘后？门口放颗糖",
	];
	/** Somebody who has just been woken, with his hair on end. */
	const drowsy = (who: HeadName, top: Color) =>
		halfOf(`drowsy ${who}`, doll(who, { top, face: "tired" }), 12);
	const PHOTO = combined(
		painting({ width: 150, height: 130, color: "#f0b04a", motif: "free" }),
		[drowsy("woman-red-hair", "yellow"), -30, -5, 0.34],
		[drowsy("man", "orange"), 32, -5, 0.34],
	);
	const EXCUSES = ["在忙。", "还在忙。", "忙着说在忙。"];
	/** He has written it between two meetings. */
	const LETTER = ["我好想你。", "想了三分钟。", "开会去了！"];
	/** What the weather will be. */
	const NEWS = combined(television({ width: 380, height: 270, on: true }), [
		icon("sun-with-face", 130),
		0,
		0,
	]);
	/** What she has wept so far: it spreads, and still splashes. */
	const tears = picture("pool of tears", 440, 110, () =>
		[
			shape(
				"M22 66Q6 44 62 40Q92 18 150 30Q206 10 262 28Q330 14 352 38Q424 36 418 60Q438 80 372 84Q340 104 282 92Q216 112 164 94Q104 104 84 84Q32 88 22 66z",
				"#5fb4e6",
			),
			shape(
				"M48 62Q48 48 84 48Q110 30 158 40Q210 22 258 38Q318 28 340 46Q396 48 392 60Q390 74 350 74Q320 90 276 80Q214 98 168 82Q116 90 96 74Q50 76 48 62z",
				"#a6dcf7",
			),
			line("M92 58Q118 46 148 50M296 72Q326 72 344 62", "#ffffff", 6),
			// Two tears have just fallen into it.
			...[112, 330].map(
				(x) =>
					shape(
						`M${x - 22} 52Q${x - 26} 34 ${x - 34} 24Q${x - 12} 32 ${x - 8} 42Q${x - 4} 24 ${x} 10Q${x + 4} 24 ${x + 8} 42Q${x + 12} 32 ${x + 34} 24Q${x + 26} 34 ${x + 22} 52z`,
						"#7cc6ef",
					) +
					disc(x - 40, 14, 6, "#7cc6ef") +
					disc(x + 42, 12, 7, "#7cc6ef"),
			),
		].join(""),
	);
	const ERASER = picture(
		"eraser",
		100,
		60,
		() => box(0, 0, 100, 60, "#ff9db0", 14) + box(0, 0, 60, 60, "#4f8fe0", 10) + box(44, 0, 8, 60, "#ffffff"),
	);
	/** He has been getting ready in there for three days. */
	const doorway = picture("doorway with garlands", 240, 480, () =>
		[
			box(0, 0, 240, 480, "#f6efe4", 6),
			fading(
				[
					[0, "#7a3f5c"],
					[1, "#e08a5f"],
				],
				(fill) => box(20, 20, 200, 460, fill),
			),
			line("M20 60Q70 110 120 66T220 60", "#fff0cf", 4),
			[38, 70, 102, 138, 172, 204]
				.map((x, i) =>
					shape(`M${x - 13} ${80 + (i % 3) * 5}h26l-13 30z`, ["#ffd45c", "#6fc0d8", "#f0767f"][i % 3]),
				)
				.join(""),
			hang(icon("balloon", 110), 62, 190),
			hang(toned(icon("balloon", 96), "#ffd45c", 0.6), 104, 226),
		].join(""),
	);
	const curtain = (width: number) => drape({ width, height: 500, color: "#c9607e", rod: "#9c6d45" });
	/** Two fountains: one handkerchief would not do. */
	const gush = picture(
		"fountains of tears",
		560,
		460,
		() =>
			[
				["M238 238Q150 60 40 214Q28 236 50 242Q72 244 84 214Q150 112 238 238z", "M222 206Q150 110 66 206"],
				[
					"M322 238Q410 60 520 214Q532 236 510 242Q488 244 476 214Q410 112 322 238z",
					"M338 206Q410 110 494 206",
				],
			]
				.map(([jet = "", gleam = ""]) => shape(jet, "#7cc6ef") + line(gleam, "#e4f6ff", 7))
				.join("") +
			dots("#7cc6ef", 11, [
				[160, 66],
				[74, 116],
				[26, 300],
				[392, 110],
			]),
	);
	/** What she sees through the glass. */
	const NOSE = picture(
		"hairs in a nose",
		100,
		110,
		() =>
			hang(icon("nose", 84), 50, 46) +
			line("M36 72Q30 88 24 94M40 74Q40 92 36 102M60 74Q60 92 64 102M64 72Q70 88 76 94", "#3a2a28", 5),
	);
	const GLASS = combined(icon("magnifying-glass-tilted-left", 160), [NOSE, -18, 27, 0.72]);
	const NEARER = combined(PHOTO, [GLASS, 40, -26]);
	const drawer = (isOpen: boolean) =>
		picture(`drawer ${isOpen}`, 124, isOpen ? 104 : 47, () =>
			isOpen
				? box(5, 28, 114, 50, "#5b3b22", 6) +
					box(0, 58, 124, 44, "#d9a77c", 6) +
					box(43, 74, 38, 9, "#7a4a2c", 4)
				: box(5, 0, 114, 47, "#d39c6e", 6) + box(43, 14, 38, 9, "#7a4a2c", 4),
		);

	return {
		row: {
			configId: 4043,
			levelName: "姑娘别哭",
			title: "姑娘，别哭啦！\n听歌里怎么说，就怎么做",
			time: 0,
			tipType: "E",
			lists: ["音乐连线"],
		},
		...itemScene(Level4043, {
			place: bedroom({ only: [], wall: "#cfe0ff" }),
			things: () => [
				thing("", doorway).at(268, 110),
				area("menkou", 268, 110, 240, 480).hidden(),
				twoLooks(
					"dianshi",
					television({ width: 200, height: 140 }),
					television({ width: 200, height: 140, on: true }),
				).at(-92, 290),
				thing("", board({ width: 220 })).at(-92, 210),
				thing("", board({ width: 140 })).at(-292, 210),
				moving("shizhong", icon("alarm-clock", 110), { idle: shake({ length: 0.4 }), idle2: still() }).at(
					-292,
					218,
				),
				thing("", desk({ width: 270, height: 210 }))
					.at(-230, -120)
					.mirrored(),
				twoLooks("chouti", drawer(false), drawer(true)).at(-280, -77),
				area("lower drawers", -280, -160, 124, 112),
				area("open drawer", -280, -100, 124, 104).hidden(),
				thing("xin", icon("love-letter", 90)).at(-280, -66).hidden(),
				moving("shouji", icon("mobile-phone", 90), { idle: shake({ length: 0.4 }), still: still() }).at(
					-318,
					-30,
				),
				twoLooks("rijiben", icon("notebook-with-decorative-cover", 100), icon("notebook", 100)).at(-222, 15),
				person(
					"nan",
					"man",
					{ clothes: "shirt", top: "orange", holds: icon("birthday-cake", 140) },
					{
						idle: nod(),
						"4043_12": nod({ face: "content" }),
					},
				)
					.at(240, -150)
					.hidden(),
				thing("lian", curtain(256)).at(266, 96),
				thing("open curtain", curtain(64)).at(358, 96).hidden(),
				thing("", tears).at(-20, -322),
				thing("", crumpledPaper).at(-190, -296),
				thing("", crumpledPaper).at(188, -322).mirrored(),
				person(
					"nv",
					"woman-red-hair",
					{ clothes: "frock", top: "yellow" },
					{
						idle: keeping(cry({ look: { hat: overHead(gush) } }), {
							handL: [58, 178],
							handR: [58, 178],
							// Upright, so that both fountains are seen beside him.
							lean: 12,
						}),
						"4043_1": sulk(),
						"4043_2": shakeHead(),
						// Beside her, so that both are seen on it.
						"4043_5": keeping(laugh({ thing: byHandle(PHOTO, 0, 0.38), side: "left" }), {
							handL: [84, 62],
							handR: [22, 84],
						}),
						"4043_7": keeping(laugh({ thing: byHandle(NEARER, 0, 0.38), side: "left" }), {
							handL: [84, 62],
							handR: [26, 44],
						}),
						"4043_6": nod({ face: "friendly" }),
						// No hand of hers beside his face.
						"4043_13": keeping(cheer(), { handL: [84, 214], handR: [30, 84] }),
					},
				)
					.at(-56, -318)
					.scaled(1.3),
				// On a tall phone the two are seen below what she reads.
				higher(writtenCard("weixin", "closeWeiXin", EXCUSES), 410),
				higher(writtenCard("xinzhi", "closeXin", LETTER, { paper: "#f7c9d3", slip: "#fff3e6" }), 410),
				higher(view("xinwen", "closeTV", NEWS), 410),
				lyrics(SONG),
			],
			tray: { columns: 4, cell: 108 },
			items: {
				shouji: { by: "tap" },
				closeWeiXin: { by: "tap", hint: "点一下手机，看完再关掉，他很忙" },
				chouti: { by: "down" },
				"lower drawers": { by: "tap" },
				xin: { by: "tap" },
				"open drawer": { by: "tap" },
				closeXin: { by: "tap", hint: "把抽屉往下拉，点开里面的信，看完关掉" },
				xiangpi: { look: ERASER, onto: "rijiben", hint: "橡皮擦拖到紫色日记本上" },
				xiangpian: { look: PHOTO, hint: "两个人的合影给姑娘" },
				shizhong: { by: "tap", hint: "点一下红色闹钟，让它闭嘴" },
				fangdajing: {
					look: "magnifying-glass-tilted-left",
					hint: "放大镜给姑娘，照片太小",
				},
				dianshi: { by: "tap" },
				closeTV: { by: "tap", hint: "点一下电视，看完天气再关掉" },
				lian: { by: ["left", "right"] },
				tang: {
					look: "candy",
					lands: { at: [-20, 284], size: 43, on: "nan", part: "face" },
					onto: "menkou",
					hint: "把粉色帘子往边上拉，糖放在门口",
				},
			},
			voices: { nv: "woman", nan: "man", lian: "man" },
			lines: {
				...sungBy(Level4043, "nv", SONG),
				22: ["nan", "生日快乐！我憋了三天没说话！"],
				24: ["lian", "嘘——没人，帘后没人！"],
				25: ["nv", "呜……歌还没唱到那儿！"],
				26: ["nv", "下面两层，装的全是纸巾……"],
			},
		}),
	};
});
