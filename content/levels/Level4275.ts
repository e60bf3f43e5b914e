import type { Picture } from "../../engine";
import { Level4275 } from "../../game/subLevelCode4/Level4275";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	cry,
	dance,
	eat,
	motion,
	nod,
	shake,
	shiver,
	still,
	swing,
	wave,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { lit } from "../kit/gradients";
import { hung } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, resized, shape, stand, times } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import { air, effect } from "../kit/sounds";
import { bed, board, door, ginseng, stove, table, windowFrame } from "../kit/things";
import { foldedQuilt } from "../kit/things/quilt";
import { thought } from "../kit/thought";
import { level } from "../level";
import type { GivenItem } from "../scene/acts";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { area, thing } from "../scene/thing";

export default level(Level4275, () => {
	const RED = "#d9453b";
	/** Its stuffing bulges between the seams; a thick collar of wool lies round the neck. */
	const padding = [64, 92, 120, 148]
		.map((y) => line(`M-58 ${y}Q0 ${y + 12} 58 ${y}`, "#a92c2a", 5) + box(-12, y - 16, 24, 8, "#ffcf4a", 4))
		.join("");
	const collar = times(9, (i) =>
		disc(-44 + i * 11, 20 + 20 * Math.sin((Math.PI * i) / 8), 15, i % 2 ? "#fff8ec" : "#f1e2cc"),
	);
	const padded = picture("padding and a woollen collar", 160, 160, () => at(80, 12, padding + collar));
	const winterCoat = picture("padded coat", 190, 190, () =>
		[
			shape("M52 24L8 92L22 130L50 122L66 70z", RED) + shape("M138 24L182 92L168 130L140 122L124 70z", RED),
			shape("M46 18H144Q152 100 156 176Q95 190 34 176Q38 100 46 18z", RED),
			at(95, 4, padding + collar),
			disc(22, 122, 17, "#fff8ec") + disc(44, 124, 15, "#f1e2cc"),
			disc(168, 122, 17, "#fff8ec") + disc(146, 124, 15, "#f1e2cc"),
		].join(""),
	);

	/** What she has wrapped herself in so far. */
	const newspapers = picture("newspapers round her", 180, 150, () =>
		[
			shape("M20 18L88 34L84 140L30 146L6 100z", "#d9d4c6") +
				shape("M160 18L92 34L96 146L150 140L174 100z", "#ece8dc"),
			box(30, 46, 44, 9, "#4a4650", 2) + line("M28 66H78M27 80H78M30 94H78M32 108H54", "#9a95a0", 4),
			box(104, 52, 40, 30, "#9fb0c4", 2) + line("M104 94H154M104 108H152M104 122H146", "#9a95a0", 4),
		].join(""),
	);
	const quiltRound = picture("quilt round her", 190, 160, () =>
		[
			lit("#5f93c9", (fill) =>
				shape(
					"M26 12Q2 70 8 136Q50 166 95 152Q140 166 182 136Q188 70 164 12Q130 42 95 42Q60 42 26 12z",
					fill,
				),
			),
			line("M95 46V150M58 42Q40 90 46 150M132 42Q150 90 144 150M14 92Q95 116 176 92", "#3f6fa5", 5),
			line("M26 14Q60 44 95 44Q130 44 164 14", "#fff3e0", 16),
		].join(""),
	);

	/** Nobody visits old people without it. */
	const TONIC = picture({ name: "box of tonic", held: hung() }, 120, 130, () =>
		[
			line("M36 36Q36 8 60 8T84 36", "#c9922c", 7),
			lit("#c93a34", (fill) => box(6, 32, 108, 94, fill, 7)),
			box(6, 32, 108, 14, "#f0b94a", 6),
			disc(60, 86, 29, "#fff3d6"),
			hang(ginseng(), 60, 86, 0.46),
		].join(""),
	);

	/** What each thing looks like before and after, where it stands, and what is said about the new one. */
	const MADE: Readonly<
		Record<
			string,
			readonly [before: IconName | Picture, after: IconName, x: number, y: number, hint: string, says: string]
		>
	> = {
		qiang: [
			"spider-web",
			"framed-picture",
			-310,
			426,
			"带框的画拖到墙角的蜘蛛网上",
			"蜘蛛画的摘掉，换成人画的。",
		],
		deng: ["candle", "light-bulb", -200, 426, "灯泡拖到架子上的蜡烛上", "好亮！老头子，你脸上原来有皱纹。"],
		dianshi: ["radio", "television", -90, 426, "钱包给收音机，换台电视", "里面有小人！他们吃饭了没有？"],
		hua: ["wilted-flower", "bouquet", 20, 426, "鲜花拖到架子上的枯花上", "结婚时都没收到过，今天补上。"],
		wan: ["bowl-with-spoon", "pot-of-food", -150, 285, "一锅肉拖到架子上的碗上", "红烧肉！……先闻十分钟。"],
		gou: [
			picture("bone on the floor", 105, 105, () => hang(flat(icon("bone", 105)), 52, 82)),
			"poodle",
			168,
			-262,
			"先给奶奶被子，再把小狗拖到骨头上",
			"汪！……它跟以前那只一样，先舔脸。",
		],
	};

	const pane = { width: 180, height: 180, time: "night" } as const;
	const way = { width: 190, height: 370, color: "#8a6242" } as const;
	const oldBed = combined(bed({ width: 500, height: 270, style: "old", blanket: "#c9b08a" }), [
		icon("brick", 84),
		-178,
		58,
	]);
	const coldStove = combined(resized(stove({ color: "#b3a89a" }), 0.62), [icon("ice", 72), 0, -15]);
	const hotStove = shining(resized(stove({ lit: true }), 0.62), { ...LAMPLIGHT, reach: 520 });
	/** They eat from it. */
	const boxForTable = picture(
		"crate for a table",
		400,
		166,
		() =>
			// Its upper boards run away from us.
			shape("M52 0H348L400 70H0z", "#c98f58") +
			line("M126 2L100 68M200 2V68M274 2L300 68", "#8f5d33", 4) +
			box(8, 70, 384, 90, "#6b4226", 4) +
			times(3, (i) => box(8, 72 + i * 31, 384, 25, i % 2 ? "#b07a48" : "#bb8450", 3)) +
			box(0, 68, 400, 10, "#e0ab72", 4) +
			[12, 350]
				.map(
					(x) =>
						box(x, 78, 38, 88, "#9a6639", 3) +
						disc(x + 19, 92, 4, "#5a3a22") +
						disc(x + 19, 146, 4, "#5a3a22"),
				)
				.join(""),
	);
	const laidTable = picture(
		"table with a cake",
		460,
		330,
		() =>
			stand(table({ width: 460, height: 160, cloth: "#f0868a" }), 230, 330) +
			oval(224, 181, 80, 9, "#2a183044") +
			hang(icon("birthday-cake", 190), 230, 97),
	);

	/** All that they have: they hold it with four hands. */
	const COINS = [
		[-166, -196],
		[-92, -202],
		[-18, -196],
		[-129, -160],
		[-55, -162],
	] as const;
	/** One sees them from above, as they lie on the box. */
	const lyingCoin = picture(
		"lying coin",
		92,
		62,
		() =>
			oval(46, 36, 44, 24, "#b9761c") +
			oval(46, 28, 44, 24, "#ffc93c") +
			oval(46, 28, 34, 17, "#f0a92f") +
			oval(46, 29, 31, 14, "#ffd966") +
			shape("M46 21L58 28L46 35L34 28z", "#8a5516"),
	);
	/** Light comes in under the door, and somebody's feet stand in it. */
	const callers = picture(
		"feet behind the door",
		230,
		56,
		() =>
			shape("M24 0H206L230 56H0z", "#ffd98a55") +
			box(24, 0, 182, 9, "#ffe9b0") +
			shape("M72 0H102L96 44H58zM122 0H152L168 44H128z", "#2a1830aa"),
	);

	const trembling = (share: number, length: number) => 3 * swing(share, length, 0.1);
	/** Who knocks on a night like this? */
	const listens = motion(0.8, { face: "alarmed" }, (share, _, length) => ({
		x: trembling(share, length),
		lean: 4,
		head: -4,
		handL: [74, 26],
		handR: [20, 22],
		free: { glance: "right", fixed: true },
	}));
	const hides = motion(0.8, { face: "fearful" }, (share, _, length) => ({
		x: trembling(share, length),
		lean: -5,
		head: -7,
		handL: [20, 22],
		handR: [74, 26],
		free: { glance: "right", fixed: true },
	}));

	return {
		row: {
			configId: 4275,
			levelName: "五枚铜钱",
			title: "家里只剩五枚铜钱！\n有人敲门，钱给谁花？",
			time: 240,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [-80, 8], width: 720 },
		...itemScene(Level4275, {
			place: oldRoom({ only: [], time: "night", ownLamp: true, wall: "#e0b48a" }),
			// A larger old man would hide the chicken that he thinks of.
			isFixed: true,
			things: () => [
				motto("财源广进", "old"),
				// A candle for all of it, and for them.
				thing("", softLight("candlelight in the old room", 1000, 1000, "#ffa14e", 0.66)).at(-90, 110),
				thing("", board({ width: 470 })).at(-130, 420),
				thing("", board({ width: 290 })).at(-225, 279),
				moving("shizhong", icon("mantelpiece-clock", 120), {
					idle: still(),
					ticks: shake(),
					"4275_9": shake({ length: 0.3 }),
				}).at(-300, 285),
				area("zhong", -300, 345, 120, 120),
				thing("shaoji", thought("poultry-leg")).at(74, 330),
				moving("door", door(way), {
					idle: still(),
					idle2: still({ shows: door({ ...way, open: true }) }),
				}).at(265, -140),
				thing("", callers).at(262, -152),
				moving("men1", door(way), { idle: shake() }).at(265, -140),
				person(
					"girl",
					"girl",
					{ clothes: "frock", top: "grey", build: "small", face: "tearful" },
					{ idle: shiver(), takes: nod({ thing: lyingCoin }), "4275_8": cry() },
				)
					.at(255, -175)
					.hidden(),
				improves("chuang", oldBed, bed({ width: 500, height: 270, blanket: "#f0666d" })).at(-108, -268),
				person(
					"yeye",
					"old-man",
					{ clothes: "tunic", top: "#c08a58", pose: "sits" },
					{ idle: listens, idle2: adore(), "4275_21": eat({ thing: icon("poultry-leg", 130) }) },
					{ warm: { top: RED, wears: padded } },
				)
					.at(46, -330)
					.scaled(1.48),
				person(
					"nai",
					"old-woman",
					{ clothes: "robe", top: "#7d98bd", pose: "sits", wears: newspapers },
					{ idle: hides, idle2: nod({ face: "happy" }), moved: breathe({ face: "happy" }) },
					{ warm: { wears: quiltRound } },
				)
					.at(-222, -330)
					.scaled(1.42),
				area("laps", -92, -140, 340, 210),
				improves("zhuozi", boxForTable, laidTable).at(-80, -526),
				improves("feng", windowFrame({ ...pane, broken: true }), windowFrame(pane)).at(265, 330),
				Object.entries(MADE).map(([name, [before, after, x, y]]) =>
					improves(name, typeof before === "string" ? icon(before, 105) : before, icon(after, 105)).at(x, y),
				),
				person(
					"nv1",
					"woman",
					{ clothes: "suit", top: "rosy", holds: resized(TONIC, 0.72), holdsIn: "left" },
					{ idle: wave(), dances: dance(), "4275_20": adore() },
				)
					.at(290, -282)
					.scaled(0.88)
					.hidden(),
				// When the gifts come it stands before the two.
				improves("lu", coldStove, hotStove).at(288, -478),
			],
			tray: { columns: 6, cell: 100 },
			speaker: "nai",
			items: {
				door: { by: "tap" },
				...Object.fromEntries(
					[1, 2, 3, 4, 5].flatMap((coin): [string, GivenItem][] => [
						[
							`qian${coin}>girl`,
							{
								look: lyingCoin,
								at: COINS[coin - 1],
								hint: "点一下门，把五枚铜钱都拖给小女孩",
							},
						],
						[`qian${coin}>shaoji`, { says: [["yeye", "烧鸡！就买一只……哎，她就不够了。"]] }],
						[`qian${coin}>yeye`, { says: [["yeye", "给自己买双棉鞋……脚暖了，脸红了。"]] }],
						[`qian${coin}>nai`, { says: [["nai", "买瓶雪花膏……香是香，心里不香。"]] }],
						[`qian${coin}>dianshi`, { says: [["yeye", "买台电视！……可只听见她肚子在叫。"]] }],
						[`qian${coin}>feng`, { says: [["nai", "配块玻璃！……窗不漏风了，门口更冷。"]] }],
					]),
				),
				zhong: { by: "tap", hint: "小女孩走后，点一下架子上的钟" },
				men1: {
					by: "tap",
					hint: "又有人敲门了，再点一下门",
					says: [
						["nv1", "爷爷奶奶，我回来了！还记得那五枚铜钱吗？"],
						["nv1", "小的我带来了，大的……钱包拿去买！"],
					],
				},
				yeye2: {
					look: winterCoat,
					hint: "红棉袄给爷爷穿上",
					says: [["yeye", "新棉袄！我先不热，舍不得出汗。"]],
				},
				nai2: {
					look: foldedQuilt("#5f93c9"),
					hint: "蓝被子给奶奶裹上",
					says: "被子！盖了一冬报纸，新闻都背熟了。",
				},
				chuang2: {
					look: "bed",
					// The two sit on it.
					onto: ["chuang", "yeye", "nai"],
					hint: "新床拖到他们坐的旧床上",
					says: "床是软的！我掉进去了，拉我一把。",
				},
				"qianbao>feng": {
					look: "purse",
					hint: "钱包给破窗户，换块新玻璃",
					says: "窗户装好了，风在外面敲玻璃呢。",
				},
				"qianbao>lu": { hint: "钱包给结冰的炉子，买点煤", says: "炉子热了，猫会自己来的。" },
				zhuozi2: {
					look: "birthday-cake",
					hint: "蛋糕拖到木箱上",
					says: "蛋糕！这么多蜡烛，是嫌我老呀？",
				},
				...Object.fromEntries(
					Object.entries(MADE).map(([name, [, look, , , hint, says]]) =>
						name === "dianshi" ? [`qianbao>${name}`, { hint, says }] : [`${name}2`, { look, hint, says }],
					),
				),
			},
			voices: { yeye: "oldMan", nai: "oldWoman", girl: "girl", nv1: "woman" },
			lines: {
				1: ["yeye", "大冬天的，谁啊？家里就剩五枚铜钱了。"],
				2: ["girl", "我……我就是路过，肚子在叫。"],
				3: ["girl", "谢谢爷爷！"],
				4: ["girl", "谢谢奶奶！"],
				5: ["girl", "还有？你们自己呢？"],
				6: ["nai", "我们不饿。（咕噜——）那是猫。"],
				7: ["girl", "五枚！我长大了，一定还你们……一百倍！"],
				9: ["girl", "没关系……我再去别家看看。"],
				10: ["nai", "人家还饿着呢，哪有心思看钟。"],
				11: ["", "二十年过去了。风还是那么大，门又响了。"],
				34: ["yeye", "先开门看看，谁在敲？"],
				14: ["nv1", "今年过年，我不走了！"],
				15: ["yeye", "那……那只烧鸡，现在能吃了吗？"],
				16: ["nai", "二十年了，你还惦记着它！"],
				17: ["nai", "钱花完了……孩子，对不住。"],
				38: ["nai", "这么大的棉袄，装得下两个我！"],
				39: ["yeye", "给我没用！一到半夜，全被她卷走！"],
				42: ["nai", "小狗？我手还冰着，别冻着它！"],
				43: ["yeye", "她走了，屋里只听见钟在响……"],
				40: effect("wind", "4275_wind"),
				41: air("4275_dance", "cancan", "box"),
				35: ["nv1", "我什么都有，这是给你们的！"],
				36: ["yeye", "这个别给我，放屋里去。"],
				47: ["yeye", "这个不急，钱得省着花！"],
				37: ["nai", "这不是往我身上放的。"],
			},
		}),
	};
});
