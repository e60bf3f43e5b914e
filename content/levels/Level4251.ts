import type { Picture } from "../../engine";
import { Level4251 } from "../../game/subLevelCode4/Level4251";
import {
	cheer,
	cry,
	dance,
	doll,
	drink,
	eat,
	greet,
	halfOf,
	hit,
	inStance,
	laugh,
	lowHat,
	posing,
	rage,
	shiver,
	sulk,
	sweat,
	talk,
	wave,
} from "../kit/figures";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead, redHood } from "../kit/overHead";
import { bedroom } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	line,
	markup,
	oval,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { cage, cupboard } from "../kit/things";
import { fork } from "../kit/things/utensils";
import { type LevelContent, level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

/** A girl at her granny's, where a wolf has put on granny's clothes. */
export const wolfAtGrannys = (script: typeof Level4251): LevelContent<Level4251> => {
	const bottleCap = picture(
		"bottle cap",
		80,
		80,
		() =>
			times(12, (i) => disc(40 + 32 * Math.cos(i * 0.524), 40 + 32 * Math.sin(i * 0.524), 8, "#c8402f")) +
			disc(40, 40, 33, "#e8604c") +
			disc(40, 40, 22, "#ffd873"),
	);

	const lampshade = picture(
		"lampshade",
		110,
		90,
		() =>
			shape("M30 6H80L106 80Q55 96 4 80z", "#f7b84f") +
			shape("M4 80Q55 96 106 80l-3 -10Q55 84 7 70z", "#e2953a"),
	);

	/** What is left when somebody takes its shade. */
	const bareLamp = picture(
		"lamp without its shade",
		70,
		110,
		() =>
			oval(35, 102, 30, 8, "#c08a3e") +
			box(31, 44, 8, 58, "#d9a24e", 3) +
			disc(35, 24, 19, "#fff3b8") +
			box(27, 38, 16, 14, "#8a5c3a", 4),
	);

	/** A chequered cloth over a basket. */
	const cloth = picture(
		"cloth",
		190,
		110,
		() =>
			shape("M10 40Q95 -20 180 40L186 100Q95 116 4 100z", "#ffffff") +
			times(5, (i) => line(`M${28 + i * 34} ${22 + Math.abs(i - 2) * 8}V104`, "#f0705f", 9)) +
			times(2, (i) => line(`M12 ${52 + i * 30}Q95 ${36 + i * 34} 178 ${52 + i * 30}`, "#f0705f", 9)),
	);

	/** The wolf ends on it himself. */
	const dish = picture(
		"dish",
		330,
		84,
		() =>
			oval(165, 46, 164, 38, "#b9c4d0") +
			oval(165, 40, 164, 38, "#ffffff") +
			oval(165, 40, 126, 26, "#e6edf3") +
			times(9, (i) => disc(46 + i * 30, 42 + (i % 2 ? 10 : -4), 19, i % 2 ? "#5cb85c" : "#8fd46a")),
	);

	/** Granny's tea table, close to us: what she had on it lies there still. */
	const teaTable = picture(
		"tea table",
		740,
		190,
		() =>
			box(20, 110, 700, 80, "#8a5230", 20) +
			shape("M46 0H694Q712 0 718 16L738 104Q740 122 720 122H20Q0 122 2 104L22 16Q28 0 46 0z", "#c98a52") +
			line("M40 34H700M24 78H716", "#b87743", 5) +
			box(2, 108, 736, 26, "#a5673a", 12),
	);

	/** Granny on her way, down to the sill. */
	const outside: Picture = {
		...halfOf(
			"granny outside",
			inStance(
				doll("old-woman", { clothes: "tunic", top: "purple", face: "happy", holds: icon("basket", 120) }),
				{ handR: [52, 120] },
			),
		),
		// She throws no shadow on the pane.
		is: { flat: true },
	};

	/** The lamp tells who is in granny's clothes. */
	const trueShadow = drawing({ name: "shadow of a wolf", shines: null, flies: true }, 560, 640, () =>
		faint(
			0.3,
			shape(
				"M560 640V250Q560 120 470 96L486 6L404 66Q350 44 296 62L236 2L226 92Q178 124 150 168L18 176Q-4 196 14 214L40 216L52 246L72 218L98 222L108 250L130 226Q168 244 190 262L160 278L146 254L130 282L106 284L94 262L80 290Q50 298 66 318Q130 344 214 330Q236 400 220 640z",
				"#3a2440",
			) + shape("M262 150L316 168Q296 190 262 150z", "#ffe9a8"),
		),
	);
	const looms = posing({ lean: 10, head: 8, handL: [168, 150], handR: [24, 112] });
	const shrinks = posing(
		{ lean: 2, head: 3, handL: [26, 92], handR: [30, 104], legL: -3 },
		{ face: "worried", looks: "right" },
	);

	/** High at the neck, closed at the side, and slit: what a lady of Shanghai wears. */
	const qipao = picture(
		{ name: "qipao", held: hung() },
		130,
		190,
		() =>
			shape(
				"M44 12L6 40L18 66L34 58Q40 84 32 108L18 184H112L98 108Q90 84 96 58L112 66L124 40L86 12z",
				"#2b7fb0",
			) +
			shape("M50 2H80L86 14Q65 26 44 14z", "#2b7fb0") +
			line(
				"M50 4V13Q65 22 80 13V4M65 19Q66 40 94 52M18 184H112M36 182L40 138M94 182L90 138M6 40L18 66M124 40L112 66",
				"#ff9db8",
				5,
			) +
			disc(67, 26, 5, "#ffd873") +
			disc(80, 43, 5, "#ffd873") +
			[
				[52, 62],
				[78, 84],
				[50, 112],
				[82, 132],
				[38, 156],
			]
				.map(
					([x, y]) =>
						times(5, (i) => at(x, y, disc(0, -7, 5, "#ff9db8"), 1, i * 72)) + disc(x, y, 4, "#ffe08a"),
				)
				.join(""),
	);
	/** What makes such a dress of hers. */
	const closing = picture(
		"collar and cords of a qipao",
		110,
		110,
		() =>
			shape("M34 0Q55 10 76 0L82 14Q55 30 28 14z", "#1f6189") +
			line("M34 1Q55 11 76 1M28 14Q55 30 82 14M55 22Q58 46 98 58V104", "#ff9db8", 5) +
			disc(58, 27, 6, "#ffd873") +
			disc(76, 50, 6, "#ffd873") +
			disc(98, 80, 6, "#ffd873"),
	);
	/** What the dress hangs on. */
	const rail = picture("rail", 190, 16, () => box(0, 0, 190, 16, "#b5653f", 8));

	/** What the stone does to the window. */
	const brokenPane = picture(
		"broken pane",
		200,
		200,
		() =>
			line(
				times(9, (i) => {
					const [x, y] = [Math.cos(i * 0.7), Math.sin(i * 0.7)];
					return `M100 100l${x * 62 - y * 9} ${y * 62 + x * 9}L${100 + x * 96} ${100 + y * 96}`;
				}),
				"#ffffff",
				5,
			) + shape("M100 52L114 84L150 78L122 104L140 142L102 120L66 146L78 106L48 88L86 84z", "#33415c"),
	);

	/** Her red hood. Her words leave room for the lampshade on it. */
	const hood = lowHat(145, overHead(picture("hood", redHood.width, redHood.height, () => markup(redHood))));
	/** Granny's nightcap and glasses. */
	const wolf = lowHat(
		200,
		overHead(
			icon("wolf", 210),
			() =>
				// His mouth waters.
				shape("M90 172Q106 166 122 172L120 204Q106 222 92 204z", "#f2607d") +
				line("M106 176V198", "#c93a5c", 4) +
				shape("M132 176q10 18 0 24q-10 -6 0 -24", "#9fdcf7") +
				oval(105, 42, 78, 40, "#ffffff") +
				box(24, 50, 162, 22, "#ff9db8", 11) +
				`<g fill="none" stroke="#7a4a21" stroke-width="7"><circle cx="70" cy="112" r="27"/><circle cx="140" cy="112" r="27"/></g>`,
		),
	);

	return {
		row: {
			configId: 4251,
			levelName: "狼外婆没胃口",
			title: "让小红帽变得难以下咽",
			time: 150,
			tipType: "E",
		},
		card: { at: [60, 110], width: 600 },
		...itemScene(script, {
			place: bedroom({ without: ["bed", "carpet", "picture", "table"], time: "dusk" }),
			things: (acts) => [
				motto("外婆家", "wood"),
				thing("13lie", brokenPane).at(172, 365).hidden(),
				person("waipo", "old-woman", { clothes: "tunic", top: "purple" }, { idle: wave({ face: "alarmed" }) })
					.at(-318, -118)
					.scaled(0.58),
				thing("cage", cage({ width: 240, height: 330 })).at(-280, 32),
				thing("11chazi", dish).at(172, -258).hidden(),
				thing("", trueShadow).at(-70, 190),
				thing("", cupboard({ width: 130, height: 140, drawers: true })).at(312, -95),
				thing("", bareLamp).at(322, 30),
				// Behind the window no shadow falls on her.
				thing("out", outside).at(158, 333).scaled(0.9).hidden(),
				thing("", icon("spider-web", 190)).at(-310, 436),
				thing("", rail).at(-50, 440),
				nearer(
					person(
						"langwaipo",
						"old-woman",
						{ clothes: "robe", top: "mint", hat: wolf, skin: "grey" },
						{
							idle: looms,
							idle4251_5: sulk,
							shudders: shiver({ length: 1.8, face: "sick" }),
							idle4251_13: laugh({ thing: icon("fork-and-knife") }),
							diets: eat({ thing: icon("leafy-green", 130), face: "sick" }),
						},
						{ book: { holds: icon("open-book", 120), holdsIn: "left" } },
					)
						.at(204, -262)
						.scaled(1.3),
					1.1,
				),
				nearer(
					person(
						"girl",
						"girl",
						{ clothes: "frock", top: "red", hat: hood },
						{
							...acts("girl"),
							idle: shrinks,
							throws: hit({ thing: null, face: "cross" }),
							"4251_9": dance(),
							idle4251_12: dance({ thing: fork() }),
							"4251_12": laugh({ thing: fork() }),
							idle4251_13: cry({ side: "left" }),
						},
						{
							qipao: {
								clothes: "tunic",
								top: "#2b7fb0",
								trim: "pink",
								pattern: "flowers",
								hair: "grey",
								wears: closing,
							},
						},
					)
						.at(-84, -330)
						.scaled(0.97),
					1.06,
				),
				thing("", teaTable).at(0, -492),
				thing("flying", icon("rock", 90)).hidden(),
				thing("basket", icon("basket", 200)).at(-255, -430),
				thing("kudou", icon("dashing-away", 80)).at(96, -452).hidden(),
				thing("huabu", cloth).at(-255, -410),
			],
			items: {
				pinggai: {
					look: bottleCap,
					at: [140, -468],
					lands: { at: [22, 176], size: 61, on: "girl", part: "body" },
					plays: cheer,
					hint: "红色瓶盖给小红帽，别在胸前",
					says: "这是奖章：全校最难吃，第一名！",
				},
				dengzhao: {
					look: lampshade,
					at: [320, 60],
					lands: { at: [-15, 475], size: 131, on: "girl" },
					plays: greet(),
					hint: "右边的橙色灯罩给小红帽",
					says: "我是台灯。吃了我，你肚子半夜会亮。",
				},
				shengcai: {
					look: "leafy-green",
					at: [20, -470],
					plays: eat,
					hint: "生菜给小红帽吃",
					says: "我吃素三天了，现在是沙拉味的。",
				},
				qipao: {
					look: qipao,
					at: [-50, 352],
					plays: dance(),
					hint: "挂着的蓝旗袍给小红帽，扮老",
					says: "老身今年八十八，肉老，塞牙！",
				},
				kudou: { by: "tap" },
				xiezi: {
					look: "hiking-boot",
					at: [20, -470],
					lands: { at: [66, -330], size: 110 },
					plays: sweat(),
					hint: "先给小红帽吃生菜，再把底下的鞋给她",
					says: "这只鞋，爸爸爬了三座山都没洗。",
				},
				book: {
					look: "blue-book",
					at: [270, -440],
					plays: talk(),
					hint: "蓝色的书给小红帽，给狼上课",
					says: "第一课，请狼同学背诵全文！",
				},
				hongjiu: {
					look: "wine-glass",
					at: [-300, -410],
					plays: drink,
					hint: "点开篮子上的布，把里面的酒杯给小红帽",
					says: "葡萄汁放酸了……我也酸了。",
				},
				zhizhu: {
					look: "spider",
					at: [-320, 420],
					lands: { at: [-78, 400], size: 91, on: "girl" },
					plays: shiver(),
					hint: "左上角的蜘蛛给小红帽",
					says: "这是我的发卡，它叫小花，它会咬人。",
				},
				hongshu: {
					look: "roasted-sweet-potato",
					at: [-200, -410],
					plays: sweat({ thing: icon("roasted-sweet-potato") }),
					hint: "点开篮子上的布，把里面的红薯给小红帽",
					says: "对不起……吃了一个红薯。噗——",
				},
				chazi: {
					look: resized(fork(), 0.7),
					at: [140, -470],
					plays: rage({ thing: fork() }),
					hint: "其他九样都用完，叉子就来了，给小红帽",
					says: "叉子归我了！现在，谁吃谁？",
				},
				huabu: { by: "tap" },
				shitou: { look: "rock", onto: "girl", at: [-90, -470] },
			},
			voices: { waipo: "oldWoman", girl: "girl", langwaipo: "monster" },
			lines: {
				1: ["langwaipo", "乖孙女，过来让我尝……抱抱！"],
				12: ["girl", "外婆早从后门溜啦！狼先生，减肥快乐！"],
				13: effect("howl", "4251_howl"),
				14: effect("glass", "4251_glass"),
				15: effect("fart", "4251_puff"),
				18: ["waipo", "别管我，快帮小红帽！"],
				19: ["girl", "石头？我一扔，准砸了他的窗，他就开饭了！"],
				20: ["girl", "臭味抓不住！谁在发臭，就拿谁！"],
				21: ["langwaipo", "别戳！我真是外婆！……大概。"],
				22: ["girl", "快！把我变得难吃一点！"],
				17: ["langwaipo", "我不要！我只想吃……抱她！"],
				16: ["langwaipo", "敢砸我的窗？不挑食了，现在就开饭！"],
			},
		}),
	};
};

export default level(Level4251, () => wolfAtGrannys(Level4251));
