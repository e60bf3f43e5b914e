import { Level4168, LINES } from "../../game/subLevelCode4/Level4168";
import { animalEye } from "../kit/animalEye";
import { dangle, motion, shake, swing, talk, watching } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { river } from "../kit/places";
import { at, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cloud, giftBox, tree } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { closesOn, fingersOf } from "../scene/landing";
import { animal, moving, person } from "../scene/people";
import { area, type Thing, thing } from "../scene/thing";

export default level(Level4168, () => {
	/** How its number is written. */
	const DIGITS = [
		"M3 3H15V25H3z",
		"M4 8L10 3V25",
		"M3 6Q9 0 15 6T3 25H16",
		"M3 3H15L8 12Q18 14 14 22Q8 28 3 22",
		"M12 25V3L2 18H17",
		"M15 3H5L4 12Q16 9 15 19Q10 28 3 23",
		"M13 3Q2 12 4 21Q9 28 14 21Q14 12 5 15",
		"M3 3H16L8 25",
		"M9 13Q0 8 9 3Q18 8 9 13Q-2 20 9 25Q20 20 9 13",
		"M14 13Q4 16 4 8Q9 0 14 7Q16 18 6 25",
	];
	/** Each hide and its shade. */
	const SKINS = [
		["#5fbf58", "#3f8f42"],
		["#86b84e", "#5d8a38"],
		["#4fae84", "#35805f"],
	] as const;
	/** Only its head is out of the water; it looks up at him, with its number in its teeth. */
	const croc = (number: number) =>
		picture(
			`waiting crocodile ${number}`,
			170,
			170,
			() =>
				faint(0.5, oval(85, 146, 84, 20, "#ffffff")) +
				// Its back looks out behind it.
				[0, 1, 2]
					.map((i) =>
						shape(
							`M${number % 2 ? 126 + i * 15 : 12 + i * 15} 62l9 -${26 - i * 4}l9 26z`,
							SKINS[number % 3][1],
						),
					)
					.join("") +
				// The long jaws come towards us.
				[58, 112].map((x) => disc(x, 36, 24, SKINS[number % 3][1])).join("") +
				shape(
					"M40 44Q85 22 130 44Q134 78 150 112Q160 146 130 156Q85 168 40 156Q10 146 20 112Q36 78 40 44z",
					SKINS[number % 3][0],
				) +
				[58, 112]
					.map((x) => animalEye(x, 34, 18, { looks: [x < 85 ? 0.3 : -0.3, -1], iris: "#a8741c" }))
					.join("") +
				line("M66 58Q60 78 56 96M104 58Q110 78 114 96M78 62h14M76 76h18", SKINS[number % 3][1], 5) +
				[64, 106]
					.map((x) => oval(x, 106, 12, 9, SKINS[number % 3][1]) + oval(x, 107, 6, 4, "#234f26"))
					.join("") +
				// Wide open, whatever may fall.
				shape("M20 116Q85 136 150 116Q156 164 85 166Q14 164 20 116z", "#8f2535") +
				oval(78, 152, 34, 11, "#f0808a") +
				times(8, (i) =>
					shape(`M${24 + i * 16} ${118 + Math.round(8 - Math.abs(i - 3.5) * 2.4)}h12l-6 15z`, "#ffffff"),
				) +
				shape("M92 124L142 118L146 158L97 163z", "#fff3c4") +
				[...`${number}`]
					.map((digit, i, all) =>
						at(111 - (all.length - 1) * 10 + i * 20, 127, line(DIGITS[Number(digit)], "#3a3340", 5)),
					)
					.join(""),
		);
	/** Where they wait, the first one of a line in front. */
	const WAITS = [
		{ x: 118, y: -352, scale: 1.3 },
		{ x: 236, y: -268, scale: 0.92 },
		{ x: 142, y: -206, scale: 0.74 },
		{ x: 292, y: -178, scale: 0.64 },
		{ x: 208, y: -138, scale: 0.52 },
	];
	const string = picture("string on the branch", 10, 80, () => line("M5 0V80", "#e8c08a", 6));
	/** Its bow goes along as long as it is tied. */
	const closed = picture(
		"tied gift",
		110,
		150,
		() => at(0, 50, markup(giftBox({ width: 110, height: 100 }))) + hang(icon("ribbon", 96), 55, 60),
	);
	/** All that he has to hold on to, and it bends already. */
	const lastHold = picture(
		"bending branch",
		600,
		190,
		() =>
			lit("#8a5a35", (fill) =>
				shape(
					"M0 108Q110 128 214 84Q330 40 440 58Q520 74 578 128Q508 98 436 90Q330 78 226 118Q120 158 0 152z",
					fill,
				),
			) +
			line("M20 124Q120 138 220 96Q330 54 430 70", "#b98055", 5) +
			line("M500 84Q528 66 536 40", "#7a4c2c", 9) +
			[
				[535, 42, -20],
				[534, 46, 50],
				[580, 130, 75],
				[548, 120, 130],
			]
				.map(([x, y, turn]) =>
					at(
						x,
						y,
						shape("M0 8Q-22 -10 0 -40Q22 -10 0 8z", "#5fa850") + line("M0 4V-28", "#8fce78", 3),
						1,
						turn,
					),
				)
				.join(""),
	);
	/** He draws up his legs from what waits below, first one, then the other. */
	const kicking = motion(
		0.9,
		{ face: "fearful" },
		(share, _, length) => {
			const kick = swing(share, length, 0.9);
			return {
				up: 30,
				legL: -26 + 16 * kick,
				legR: 26 + 16 * kick,
				handL: [112, 222],
				handR: [112, 222],
				tilt: 3 * kick,
				head: 8,
			};
		},
		{ clings: true },
	);

	/** His hands in the gloves that he gets: the script shows them. */
	const gloved = (who: Thing): Thing =>
		who.holding(
			(["L", "R"] as const).map((hand) => {
				const fingers = fingersOf(who, hand)?.picture;
				return closesOn(
					thing(`glove${hand}`, fingers && toned(fingers, "#8f4fd6", 0.85)).hidden(),
					who,
					hand,
				);
			}),
		);

	/** What the tree grows on. */
	const islet = picture(
		"islet",
		270,
		84,
		() => oval(135, 50, 134, 34, "#8fb84e") + oval(135, 40, 132, 33, "#c3e27c"),
	);

	return {
		row: {
			configId: 4168,
			levelName: "生死一线",
			title: "鳄鱼排着队，等他掉下来！\n一条一条打发走",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4168, {
			place: river({ only: ["reeds"] }),
			things: (acts) => [
				banner("文明排队", 0, 680, "#2f7fb0"),
				thing("", islet).at(-330, -136),
				thing("", tree({ height: 640, width: 330 })).at(-330, 190),
				thing("string", string).at(-160, 230),
				thing("hold", lastHold).at(-84, 284),
				gloved(
					person(
						"nan",
						"man-construction-worker",
						{ clothes: "overalls", top: "red", bottom: "navy", shadow: false },
						{
							idle: watching("down", kicking),
							slips: dangle({ face: "straining" }),
							holds: dangle({ face: "content" }),
							idle2: dangle({ face: "content" }),
							flies: motion(1.6, { face: "happy" }, (share, _, length) => ({
								handL: [128, 250],
								handR: [128, 250],
								legL: -10 + 6 * swing(share, length, 1.6),
								legR: 10 + 6 * swing(share, length, 1.6),
							})),
							tells: talk({ face: "shy" }),
						},
					)
						.at(22, -96)
						.scaled(1.06),
				).holding(
					thing("up", icon("balloon", 230))
						.at(-128, 450)
						.holding(thing("", icon("balloon", 230)).at(256, 0))
						.hidden(),
				),
				thing("cloud", cloud({ width: 210, height: 110 }))
					.at(262, 384)
					.above(1),
				LINES.flatMap((line, side) =>
					line.map((name, i) =>
						animal(name, croc(2 * i + side + 1), { shadow: false, hand: [-0.2, -0.28] }, acts(""))
							// The first one of each line is nearest.
							.at((side ? 1 : -1) * WAITS[i].x, WAITS[i].y + side * 14)
							.scaled(WAITS[i].scale),
					),
				).reverse(),
				area("ye", 0, -95, 20, 20),
				moving("laba", icon("postal-horn", 96), { shakes: shake() }).at(-160, 170),
				area("bow", -275, 335, 90, 70),
			],
			tray: { columns: 8, cell: 84 },
			speaker: "ye",
			onto: LINES.flat(),
			items: {
				toothbrush: {
					look: "toothbrush",
					hint: "牙刷给最前面的鳄鱼，刷完睡觉",
					says: "刷过牙了？那今晚不能吃了。唉。",
				},
				handbag: {
					look: "handbag",
					hint: "手提包给最前面的鳄鱼，认亲戚",
					says: "这皮包……怎么那么像我二舅？！",
				},
				salad: {
					look: "green-salad",
					hint: "沙拉给最前面的鳄鱼，减减肥",
					says: "医生也让我吃素。行，吃草去。",
				},
				phone: {
					look: "mobile-phone",
					hint: "手机给最前面的鳄鱼，有人找",
					says: "外卖到了？我先去取，给我留位！",
				},
				gloves: {
					look: "gloves",
					onto: "nan",
					hint: "送走四条鳄鱼后，手套给挂着的男人",
					says: [["nan", "不滑了！我还能挂一年！"]],
				},
				mirror: {
					look: "mirror",
					hint: "镜子给最前面的鳄鱼，看看肚子",
					says: "我胖成这样了？！减肥！现在就减！",
				},
				laba: { by: "tap", anyhow: true, hint: "点一下树枝上挂着的喇叭", says: "下班号！走走走，不加班！" },
				buoy: { look: "ring-buoy", hint: "救生圈给最前面的鳄鱼，别笑它", says: "其实……我不会游泳。谢谢你。" },
				bear: {
					look: icon("teddy-bear", 110),
					at: [-275, 318],
					hint: "礼物的丝带往右拉，小熊给最前面的鳄鱼",
					says: "小熊！它不吃我，我也不吃它！",
				},
				onion: { look: "onion", hint: "洋葱给最前面的鳄鱼，催泪的", says: "呜呜……这回是真哭，不是装的！" },
				balloons: {
					look: icon("balloon", 130),
					at: [254, 372],
					onto: "nan",
					hint: "白云往右拨；只剩一条鳄鱼时，气球给男人",
					says: [["nan", "气球！……它们够力气吗？"]],
				},
				bow: { by: "right" },
				"closed gift": {
					look: closed,
					held: closed,
					at: [-275, 343],
					plays: shake(),
					says: "拆不开！急死我了！先吃了再拆！",
				},
				cloud: { by: "right" },
			},
			voices: { ye: "monster", nan: "man" },
			lines: {
				31: ["nan", "手滑，抓不住绳子！先管我的手！"],
				30: ["ye", "系着带子？我爪子短，拆不开！"],
				1: ["nan", "救命！谁在下面？"],
				2: ["ye", "我们。十位，拿号排队呢。"],
				16: effect("phone", "4168_delivery"),
				17: ["nan", "我手滑了！先管我的手，再管鳄鱼！"],
				19: effect("horn", "4168_horn"),
				20: ["ye", "接住啦！……来，给我们讲个故事！"],
				21: ["nan", "现在用不上！先打发它们！"],
				22: ["nan", "再见！改天请你们……吃素！"],
				23: effect("splash", "4168_splash"),
				25: ["ye", "排队！先给最前面那位！"],
				26: ["ye", "我手短，戴不上。"],
				27: ["ye", "我飞走了，谁来吃他？"],
				24: ["ye", "喂！我排了一下午，我是最后一个！"],
				28: ["nan", "就剩一条了！……谁来拉我一把？"],
				29: ["nan", "就剩一条了！……那个气球，借我用用？"],
			},
		}),
	};
});
