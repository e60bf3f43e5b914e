import { Level4217 } from "../../game/subLevelCode4/Level4217";
import {
	adore,
	breathe,
	cheer,
	drink,
	faint,
	fly,
	phone,
	posing,
	push,
	shiver,
	shock,
	sleep,
	talk,
	think,
} from "../kit/figures";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { lift } from "../kit/places";
import { at, box, disc, dots, hang, line, oval, faint as pale, picture, resized, shape } from "../kit/shapes";
import { door, fanBlades, medicine, stink } from "../kit/things";
import { level } from "../level";
import { inHand } from "../scene/acts";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

export default level(Level4217, () => {
	/** A gas bottle: the blue one smiles, the grey one has a headache. */
	const gas = (color: string, isFresh: boolean) =>
		picture(`gas ${color}`, 70, 116, () => {
			const mouth = isFresh ? "M24 74Q35 88 46 74" : "M24 82Q35 70 46 82";
			return (
				box(24, 0, 22, 18, "#6b7488", 5) +
				box(6, 16, 58, 98, color, 22) +
				box(12, 44, 46, 50, "#ffffff", 10) +
				disc(26, 62, 4, "#33415c") +
				disc(44, 62, 4, "#33415c") +
				line(mouth, "#33415c", 4)
			);
		});

	/** Whoever takes it sleeps. */
	const sleepingPill = picture(
		"sleeping pill",
		100,
		92,
		() => hang(icon("pill", 70), 38, 55) + hang(icon("zzz", 46), 76, 23),
	);

	/** Closed all round, as a motorcyclist wears it. */
	const helmet = picture(
		"crash helmet",
		110,
		100,
		() =>
			shape("M8 54Q8 6 56 6T104 54V76Q104 94 86 94H40Q8 94 8 54z", "#e5343c") +
			shape("M40 38H102Q106 58 102 70H48Q34 54 40 38z", "#2b3350") +
			line("M52 46H88", "#8fc7f0", 6) +
			line("M22 40Q28 20 50 16", "#ff9a8a", 6),
	);

	/** The same on a head: one looks in through the visor. */
	const helmetOn = overHead(
		picture(
			"crash helmet on a head",
			240,
			240,
			() =>
				shape(
					"M12 130Q8 2 120 0T228 130V176Q228 228 176 234H64Q12 228 12 176zM62 80Q38 82 38 104V142Q38 162 62 162H178Q202 162 202 142V104Q202 82 178 80z",
					"#e5343c",
				) +
				pale(0.24, box(38, 80, 164, 82, "#3f6fb0", 20)) +
				line("M56 100Q60 92 74 92H104", "#ffffff", 7) +
				line("M40 70Q52 30 96 20", "#ff9a8a", 10) +
				line("M84 196H156M92 212H148", "#a81e2b", 7),
		),
	);

	/** Held before the nose: it doesn't help much. */
	const hanky = picture(
		{ name: "handkerchief", held: hung() },
		112,
		96,
		() =>
			shape("M20 8Q38 0 56 8T94 8Q104 26 98 44L108 80Q84 94 56 84Q28 94 4 80L14 44Q8 26 20 8z", "#fff8ee") +
			line("M12 72Q34 84 56 75Q78 84 100 72", "#ff9db8", 7) +
			line("M38 12Q42 34 34 58M74 12Q70 34 78 58M56 12V40", "#dccfc0", 4) +
			dots("#ff9db8", 4, [
				[26, 30],
				[48, 54],
				[66, 30],
				[88, 48],
				[24, 58],
			]),
	);

	const fan = picture("vent button", 92, 92, () =>
		[
			box(4, 4, 84, 84, "#cfd6e0", 18),
			disc(46, 46, 32, "#4fc9b0"),
			...[0, 120, 240].map((angle) => at(46, 46, oval(0, -15, 8, 13, "#ffffff"), 1, angle)),
			disc(46, 46, 5, "#ffffff"),
		].join(""),
	);

	return {
		row: {
			configId: 4217,
			levelName: "电梯里的臭味",
			title: "电梯卡住了！帮她喘口气",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [5, 15], width: 790 },
		...itemScene(Level4217, {
			place: lift(),
			things: (acts) => [
				area("doors", 0, 170, 400, 600),
				area("buttons", 259, 165, 76, 210),
				thing("feng_shan", fanBlades()).at(285, 400).scaled(1.2),
				thing("anniu", fan).at(268, 286).scaled(0.84),
				thing("men_kai", door({ style: "lift", open: true, width: 400, height: 600 }))
					.at(0, 170)
					.hidden(),
				nearer(
					person(
						"jin_cha",
						"man-police-officer",
						{ clothes: "uniform", top: "navy" },
						{ idle: shiver({ face: "sick" }) },
					)
						.at(146, -120)
						.hidden(),
				),
				// What she sees when the air is too thin.
				group(
					"more",
					thing("", icon("skunk", 170)).at(70, 90).faded(190),
					thing("", icon("skunk", 140)).at(150, 270).faded(140),
				).hidden(),
				moving("smell", stink(), { idle: breathe }).at(285, -2),
				nearer(animal("guai", "skunk", { size: 300 }, { speaks: talk(), "4217_14": cheer() }).at(215, -262)),
				nearer(
					person(
						"nv",
						"woman",
						{ clothes: "frock", top: "pink" },
						{
							...acts("nv"),
							// Upright, so that there is room between them for what it says.
							later: posing(
								{ handL: [66, 44], handR: [44, 92], lean: 8, head: 2 },
								{ face: "friendly", watches: "down right", carries: true },
							),
							idle: posing(
								{ handL: [26, 218], handR: [150, 96], lean: 10, head: 4 },
								{ face: "sick", watches: "down right", thing: resized(hanky, 0.72), side: "left" },
							),
							// Her arms stay on her side: somebody looks in behind her.
							relieved: posing(
								{ handL: [112, 196], handR: [14, 104], lean: 9, head: 2 },
								{ face: "happy", looks: "right" },
							),
							stunned: shock(),
						},
						{ toukui: { hat: helmetOn } },
					)
						.at(-150, -270)
						.scaled(1.36),
				),
			],
			tray: {},
			speaker: "nv",
			items: {
				qiqiu: {
					look: "balloon",
					plays: fly,
					hint: "气球给她，吸一口",
					says: [
						["nv", "吸一口气球……哎？脚怎么离地了？"],
						["guai", "阿姨，你的声音像我表弟。"],
					],
				},
				shouji: {
					look: "mobile-phone",
					plays: phone,
					hint: "手机给她，求救",
					says: [
						["nv", "喂？电梯卡住了！里面有我，还有一个……朋友。"],
						["guai", "她说我是朋友！我一激动就……噗。"],
					],
				},
				naichabei: {
					look: "bubble-tea",
					plays: drink,
					hint: "奶茶给她，闻闻香",
					says: [
						["nv", "闻闻奶茶，活过来了！"],
						["guai", "给我留一口！我一紧张就想喝。"],
					],
				},
				toukui: {
					look: helmet,
					plays: talk({ thing: null }),
					hint: "红头盔给她，挡臭味",
					says: [
						["nv", "头盔一扣，什么味儿都进不来！"],
						["guai", "也出不去。刚才我试戴过……噗。"],
					],
				},
				zhiwu: {
					look: "cactus",
					plays: adore,
					lands: { at: [42, -225], size: 130, look: icon("cactus", 130) },
					hint: "仙人掌给她，当绿化",
					says: [
						["nv", "仙人掌，给姐姐造点氧气！"],
						["guai", "它的刺……刚才全竖起来了。"],
					],
				},
				shu: {
					look: "blue-book",
					plays: think,
					hint: "蓝皮书给她，扇扇风",
					says: "拿书扇扇……书名叫《和新朋友好好相处》？",
				},
				hongyao: {
					look: medicine(),
					plays: push,
					hint: "红药水给她，抹鼻子",
					says: [
						["nv", "抹点红药水！一股医院味儿，好闻多了！"],
						["guai", "阿——嚏！噗！……现在是医院臭豆腐味。"],
					],
				},
				O2: {
					look: gas("#3fa7f5", true),
					// She breathes it in.
					plays: posing(
						{ handL: [66, 44], handR: [46, 150], lean: 6, head: -6 },
						{ face: "calm", thing: gas("#3fa7f5", true) },
					),
					hint: "蓝瓶子给她，它在笑",
					says: [
						["nv", "氧气！像站在早上的山顶！"],
						["guai", "我也要吸，我也嫌我臭。"],
					],
				},
				anniu: {
					by: "tap",
					onto: ["anniu", "feng_shan"],
					plays: shock({ face: "dazed" }),
					hint: "点墙上的风扇，换换气",
					says: [
						["nv", "排风扇转了！……怎么是往我这边吹？"],
						["guai", "噗。不好意思，顺风。"],
					],
				},
				sb: {
					look: "soap",
					onto: "guai",
					plays: push({ face: "happy", thing: inHand("soap") }),
					lands: { at: [75, 132], size: 130, look: "bubbles", on: "guai" },
					hint: "肥皂给臭鼬，洗一洗",
					says: [
						["nv", "来，洗白白！尾巴抬起来！"],
						["guai", "第一次有人\n给我搓背，\n呜呜呜。"],
					],
				},
				CO2: {
					look: gas("#7d879c", false),
					plays: faint,
					says: "这瓶更闷！我怎么看见两只……三只……",
				},
				doors: { by: "tap" },
				buttons: { by: "tap" },
				guai: { by: "tap" },
				anmianyao: { look: sleepingPill, plays: sleep, says: "睡着了就闻不到……呼……梦里也臭……" },
			},
			voices: { nv: "woman", guai: "boy", jin_cha: "man" },
			lines: {
				34: ["nv", "灰瓶子？闻着更闷了……"],
				1: ["nv", "电梯怎么停了？咦……什么味儿？"],
				2: ["guai", "对不起，我一紧张就……噗。"],
				28: ["nv", "安眠药？我睡着了，谁来喊救命？"],
				29: ["nv", "按了八遍，门也不开！先让我喘口气！"],
				30: ["guai", "给她吧，她快憋不住了。"],
				31: ["guai", "这瓶的脸色，比她还难看。"],
				32: ["guai", "我一睡着，就更管不住了……噗。"],
				33: ["guai", "别戳！一戳更紧张……噗。"],
				27: ["nv", "洗我？臭的不是我！"],
				24: ["jin_cha", "警察来救……呕！你们先聊，你们先聊！"],
				26: ["guai", "他关门好快。他也害羞吗？"],
			},
		}),
	};
});
