/*
 * Sets up a level in which a disguised policeman tests a choir to find the lizard among the
 * singers. The factory draws the props and disguises, lists twelve singers, and builds the choir
 * when the scene asks for its things. Eight items are shown to the choir, and the singers'
 * reactions are listed in the same order as those items. The tenth singer has a second look, in
 * which she is unmasked. Taps on the tail, the fly, the singers or the policeman bring just a
 * remark.
 */
import { Level4096 } from "../../game/subLevelCode4/Level4096";
import {
	adore,
	ail,
	cry,
	dance,
	eat,
	FOLDED_ARMS,
	faint,
	garment,
	inTwoHands,
	type Look,
	laugh,
	lowHat,
	point,
	posing,
	run,
	shock,
	talk,
	think,
} from "../kit/figures";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { stage } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { skippingRope } from "../kit/things";
import { pocketWatch } from "../kit/things/pocketWatch";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { HOST, type OnStep, onSteps, risers } from "../scene/onSteps";
import { person } from "../scene/people";
import { bubble } from "../scene/stage";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * Everything but the choir is drawn here as a constant; the choir is wrapped in a function and
 * made later. The false plaits show how repeated parts are placed: both sit 98 from the middle of
 * a box 300 wide, at x 52 and 248, with five ovals from y 120 down to 240 that narrow from a
 * radius of 23 to 19, and the bow follows at 254.
 */
export default level(Level4096, () => {
	/** The song that all of them hold. */
	const song = picture(
		"song",
		96,
		84,
		() =>
			shape("M2 8L48 16L94 8V74L48 82L2 74z", "#fff6e0") +
			line("M48 16V82", "#d9b98a", 4) +
			line("M12 26L38 31M12 42L38 47M12 58L38 63M84 26L58 31M84 42L58 47M84 58L58 63", "#8a6a4a", 4),
	);
	// The base look of the whole choir. Three singers use this very object and the others spread
	// it and add to it, so a change here reaches all twelve, the unmasked lizard included. Treat
	// it as fixed: writing to it for one singer would alter those who share it.
	const dress: Look = { clothes: "frock", top: "white", trim: "red", holds: inTwoHands(song, 0.42, 0.16) };
	/** Some read, some know it by heart, and one is carried away. */
	const sings = [
		posing({ handR: [0, 74] }, { talks: true, looks: "left" }),
		posing({ handL: [22, 100], handR: [74, 60], lean: 5, head: 6 }, { talks: true, looks: "left" }),
		posing({ handR: [6, 84], lean: -4, head: -5 }, { talks: true, looks: "down" }),
		posing({ handL: [138, 120], handR: [60, 50], lean: -4, head: -8 }, { talks: true, looks: "down left" }),
		posing({ handR: [2, 66], head: -8 }, { face: "asleep" }),
		posing({ handL: [62, 172], handR: [16, 84], lean: 3, headUp: 8 }, { talks: true, looks: "left" }),
		posing({ handR: [0, 86], head: 7, lean: 5 }, { face: "wailing" }),
	];
	/** The policeman has it on over his uniform. */
	const frock = picture({ name: "frock", held: hung() }, 120, 130, () =>
		hang(garment({ clothes: "frock", top: "rosy" }), 60, 84, 0.72),
	);
	/** He has left it on. */
	const priceTag = picture("price tag on a frock", 200, 400, () =>
		at(
			62,
			276,
			line("M0 -18Q10 -4 4 8", "#8a5a35", 4) +
				shape("M-24 18L4 4L32 18V70H-24z", "#ffe15a") +
				disc(4, 18, 5, "#8a5a35") +
				line("M-12 34L20 34M-12 58L20 58", "#e0404a", 6),
			1,
			-8,
		),
	);
	/** With two plaits and a bow he is a lady, he thinks. */
	const plaits = lowHat(
		299,
		overHead(
			picture("false plaits", 300, 300, () =>
				[52, 248]
					.map(
						(x) =>
							times(5, (i) => oval(x, 120 + i * 30, 23 - i, 21, i % 2 ? "#ffd968" : "#f5bd38")) +
							shape(`M${x} 254l-24 -16v30zM${x} 254l24 -16v30z`, "#f0464d") +
							disc(x, 254, 8, "#b8262f") +
							shape(`M${x - 16} 264h32l6 26h-44z`, "#f5bd38"),
					)
					.join(""),
			),
			() => "",
		),
	);
	/** What was below the hat all the time; the wig is still on. */
	const lizard = picture(
		"lizard in a wig",
		240,
		250,
		() =>
			box(14, 36, 212, 190, "#20303a", 88) +
			oval(120, 128, 88, 80, "#6fb548") +
			oval(120, 160, 78, 44, "#93d463") +
			[64, 176]
				.map((x) => disc(x, 88, 30, "#6fb548") + disc(x, 88, 22, "#ffe15a") + oval(x, 88, 6, 17, "#20303a"))
				.join("") +
			disc(106, 142, 4, "#3f7a2c") +
			disc(134, 142, 4, "#3f7a2c") +
			line("M58 166Q120 206 182 166", "#3f7a2c", 6) +
			line("M120 188V220M120 218L106 238M120 218L134 238", "#f0464d", 8) +
			hang(icon("fly", 52), 162, 226),
	);
	/** He has cut himself on the list of singers. */
	const cutFinger = picture(
		"cut finger",
		110,
		110,
		() =>
			hang(icon("index-pointing-up", 104), 55, 56) +
			line("M40 30L58 24", "#e0303c", 6) +
			hang(icon("drop-of-blood", 34), 82, 36),
	);
	/** Red and green rays, as in a discotheque. */
	const discoLight = picture(
		"laser light",
		130,
		120,
		() =>
			line("M50 70L10 8", "#ff4a5c", 7) +
			line("M60 66L48 4", "#5ee06a", 7) +
			line("M70 66L88 4", "#ff5ad1", 7) +
			line("M80 70L122 14", "#4ad4ff", 7) +
			box(26, 66, 78, 44, "#3a3f52", 12) +
			[46, 65, 84].map((x, i) => disc(x, 80, 8, ["#ff8a94", "#b6ffb0", "#9be8ff"][i])).join("") +
			box(40, 106, 50, 10, "#20242f", 4),
	);
	/** What is said to see through anything. */
	const seeThrough = picture(
		"see-through glasses",
		150,
		80,
		() =>
			line("M10 30L2 12M140 30L148 12M66 38Q75 30 84 38", "#e0404a", 8) +
			[38, 112]
				.map(
					(x) =>
						disc(x, 42, 34, "#e0404a") +
						disc(x, 42, 27, "#fff") +
						disc(x, 42, 20, "#e0404a") +
						disc(x, 42, 13, "#fff") +
						disc(x, 42, 6, "#2b2630"),
				)
				.join(""),
	);
	// The hat is the same icon at the same size, 150, as in her first look, so it passes for the
	// one she wore before. At 132 it hangs 12 to the right of the middle of the 240 wide lizard,
	// and so sits a little askew.
	const unmasked = overHead(lizard, () => hang(icon("womans-hat", 150), 132, 22));
	// Drawn with its root at the left edge and its tip curling up at the right. The scene gives it
	// a scale of -1.15 across, which mirrors it, so there the root is on the right and the tail
	// points left. Turning the drawing round would mean dropping that minus sign too.
	const tail = picture(
		"tail of a lizard",
		150,
		96,
		() =>
			shape("M0 46Q40 92 92 76Q138 58 132 22Q128 2 108 6Q94 12 102 24Q110 40 82 48Q48 56 14 18z", "#5da53c") +
			line("M22 48Q54 74 90 62Q118 50 118 26", "#a4dc72", 9),
	);
	const singers: readonly OnStep[] = [
		["woman", dress],
		["woman-curly-hair", { ...dress, build: "tall" }],
		["woman-with-headscarf", { ...dress, build: "fat" }],
		["old-woman", { ...dress, build: "small" }],
		["woman-red-hair", { ...dress, build: "thin" }],
		["woman", { ...dress, build: "fat", hair: "brown" }],
		["girl", { ...dress, build: "small" }],
		["woman-white-hair", { ...dress, build: "tall" }],
		["woman-curly-hair", { ...dress, hair: "brown", build: "thin" }],
		[
			"woman",
			{ ...dress, hat: icon("womans-hat", 150), hair: "#20303a" },
			{ ...dress, skin: "green", hat: unmasked },
		],
		["woman-wearing-turban", dress],
		["woman-blonde-hair", dress],
	];

	/** Four stand in front, and are seen best. */
	const singersOnSteps = () =>
		onSteps(
			"nv",
			"4096",
			"#b9774a",
			singers,
			[
				[think(), cry()],
				[think(), run({ face: "happy" })],
				[think(), dance()],
				[think(), faint({ side: "left" })],
				[think(), shock()],
				[think(), adore()],
				[think(), ail()],
				[think(), eat({ thing: icon("cookie", 80) })],
				[talk(), laugh()],
			],
			risers,
			sings,
		);

	// Six of the eight tests are apart from the policeman, and the tray has six columns. The other
	// two, bi and yifu, are the pen in his hand and the frock he wears; his person has looks under
	// the same two names, one holding the pen, one wearing the frock with its price tag. Renaming
	// either item means renaming its look. The pairs in singersOnSteps follow the order of the
	// tests: crying for the cut finger comes first, eating for the cookie eighth, and a ninth
	// pair, talking and laughing, has no item.
	return {
		row: {
			configId: 4096,
			levelName: "找出蜥蜴人",
			title: "合唱团里混进了一个蜥蜴人！\n一样一样考考她们",
			time: 120,
			tipType: "E",
		},
		card: { at: [-16, 10], width: 730 },
		...itemScene(Level4096, {
			place: stage({ only: ["valance"] }),
			// The choir is a default parameter, so it is built once per call, when no second
			// argument is given, and both slices come from that one list. Calling singersOnSteps
			// in each place would make two choirs. The list is split at 11 to put the tail between
			// its parts, so adding or moving a singer can leave the tail at the wrong depth. The
			// tongue starts hidden near the fly. For the policeman, the idle pose and the pointing
			// come after acts and so replace any of the same name.
			things: (acts, choir = singersOnSteps()) => [
				choir.slice(0, 11),
				// It shows below her dress.
				thing("tail", tail).at(-40, -168).scaled(-1.15, 1.15),
				choir.slice(11),
				banner("合唱团", 130, 642, "#a8456b"),
				thing("fly", icon("fly", 30)).at(102, 176).scaled(1.4),
				thing(
					"tongue",
					picture("quick tongue", 60, 60, () => line("M6 54Q26 50 34 30T54 8", "#f0464d", 6)),
				)
					.at(90, 31)
					.scaled(1.5)
					.hidden(),
				nearer(
					person(
						"jing_cha",
						"man-police-officer",
						{ clothes: "uniform", top: "blue", hat: plaits },
						{
							...acts("jing_cha"),
							idle: posing({ ...FOLDED_ARMS, lean: 2, head: -2 }, { face: "sly", watches: "right" }),
							"4096_10": point(),
						},
						{ bi: { holds: icon("pen", 90) }, yifu: { clothes: "frock", top: "rosy", wears: priceTag } },
					)
						.at(HOST.x - 22, HOST.y)
						.scaled(0.92 * HOST.scale),
					1.06,
				),
			],
			tray: { columns: 6 },
			onto: "dui",
			speaker: "jing_cha",
			bubbles: [bubble("jing_cha", HOST.x, 172, { width: 236 })],
			items: {
				shangkou: {
					look: cutFinger,
					plays: talk,
					hint: "划破的手指给合唱团看",
					says: "我手指破了！……跟着哭的，是人。",
				},
				huaibiao: {
					look: pocketWatch(),
					plays: talk,
					hint: "怀表给合唱团看，到点了",
					says: "下班啦！……跑得没影的，是人。",
				},
				jiguangdeng: {
					look: discoLight,
					plays: talk,
					hint: "激光灯给合唱团看，有人脚痒",
					says: "激光灯！……当场蹦迪的，是人。",
				},
				bi: {
					look: "pen",
					onto: "dui",
					plays: talk,
					hint: "警察手里的笔，拖给合唱团",
					says: "签加班表！晕倒在地的，是人。",
				},
				toushijing: {
					look: seeThrough,
					plays: talk,
					hint: "红圈眼镜给合唱团看，别看太久",
					says: "透视镜！……赶紧吸肚子的，是人。",
				},
				yifu: {
					look: frock,
					onto: "dui",
					plays: talk,
					hint: "警察身上的粉裙子，拖给合唱团",
					says: "裙子一折！两眼爱心的，是人。",
				},
				shengzi: {
					look: skippingRope(),
					plays: talk,
					hint: "跳绳给合唱团，练起来",
					says: "跳五百下！喊肚子疼的，是人。",
				},
				binggan: {
					look: "cookie",
					plays: talk,
					hint: "饼干给合唱团，看谁嘴馋",
					says: "谁在减肥？点头吃的，是人。",
				},
				tail: { by: "tap", says: "尾巴？道具吧！\n没考过不算！" },
				people: { by: "tap", says: "个个都说自己是人。考了才算！" },
				fly: { by: "tap", says: "苍蝇？刚才还有三只呢！" },
				jing_cha: { by: "tap", says: "辫子别拽！\n正卧底呢！" },
			},
			voices: { jing_cha: "man", nv10: "woman" },
			lines: {
				1: ["jing_cha", "我在卧底！是不是人，一考就知道。"],
				18: ["jing_cha", "别还我呀，拿给她们看！"],
				17: ["jing_cha", "包里考完了！我身上还有什么？"],
				10: ["jing_cha", "什么毛病都没有……就是你！"],
				11: ["nv10", "嘶……我只是喜欢唱歌，嘶。"],
				12: ["jing_cha", "还缺低音。归队！"],
			},
		}),
	};
});
