import { Level4062 } from "../../game/subLevelCode4/Level4062";
import { animalEye } from "../kit/animalEye";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import { breathe, cheer, dance, shake, sulk, wig } from "../kit/figures";
import { glow } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { stage } from "../kit/places";
import { plate } from "../kit/plate";
import {
	at,
	box,
	dark,
	disc,
	hang,
	line,
	markup,
	oval,
	picture,
	repainted,
	shape,
	times,
} from "../kit/shapes";
import { barbell, chainsaw, door, ginseng, haystack, tape, tofu } from "../kit/things";
import { hairTonic } from "../kit/things/hairTonic";
import { plasticBag } from "../kit/things/plasticBag";
import { pocketKnife } from "../kit/things/pocketKnife";
import { torch } from "../kit/things/torch";
import { level } from "../level";
import { shod } from "../scene/landing";
import { moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { twoLooks } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level4062, () => {
	/** They still come out of her on both sides, each with a knee and a shoe. */
	const LEGS = picture("many legs", 380, 230, () =>
		[-1, 1]
			.flatMap((side) =>
				[96, 92, 90, 98, 108].map((out, i) => {
					const [x, y] = [190 + side * (out - 34), 22 + i * 40];
					const [knee, foot] = [x + side * 46, x + side * 66];
					return (
						line(`M${x} ${y + 4}L${knee} ${y - 8}L${foot} ${y + 18}`, "#c2562b", 10) +
						line(`M${x} ${y + 2}L${knee} ${y - 10}`, "#f08a4a", 5) +
						disc(knee, y - 8, 7, "#f08a4a") +
						shape(
							`M${foot - side * 9} ${y + 14}H${foot + side * 6}Q${foot + side * 24} ${y + 18} ${foot + side * 22} ${y + 29}H${foot - side * 9}z`,
							i % 2 ? "#3f8fd0" : "#d8345f",
						)
					);
				}),
			)
			.join(""),
	);
	/** Her head, with two feelers. */
	const face = () =>
		line("M74 24Q66 6 46 8M116 24Q124 6 144 8", "#c2562b", 6) +
		disc(44, 9, 8, "#ffcb3d") +
		disc(146, 9, 8, "#ffcb3d") +
		oval(95, 64, 54, 49, "#b84d26") +
		oval(95, 61, 54, 48, "#f08a4a") +
		oval(76, 32, 20, 8, "#ffb27c") +
		[-1, 1]
			.map((side) => {
				const x = 95 + side * 21;
				return (
					line(
						`M${x + side * 12} 48l${side * 10} -7M${x + side * 15} 55l${side * 11} -2M${x + side * 6} 43l${side * 5} -9`,
						"#3a2a2a",
						4,
					) +
					animalEye(x, 59, 17, { looks: [0.5, 0], iris: "#4f8f5a" }) +
					oval(95 + side * 37, 80, 9, 6, "#f0616a")
				);
			})
			.join("") +
		shape("M78 82Q95 88 112 82Q108 101 95 101Q82 101 78 82z", "#7a2430") +
		shape("M85 95Q95 89 105 95Q101 101 95 101Q89 101 85 95z", "#f0616a");
	/** Her rings from the neck to the tail, x, y and half the width: she stands like a model, one hip out. */
	const RINGS = [
		[128, 112, 27],
		[117, 134, 27],
		[113, 156, 25],
		[122, 178, 28],
		[140, 200, 34],
		[148, 224, 34],
		[140, 248, 29],
		[123, 269, 23],
		[110, 288, 18],
	] as const;
	const SKIN = "#f08a4a";
	const centipede = picture("centipede", 260, 340, () =>
		[
			// One hand waves to the judges, the other one is on her hip.
			line("M104 122Q54 128 40 78", "#c2562b", 9),
			disc(39, 74, 10, "#d8345f"),
			RINGS.slice(2).map(([x, y, r], i) =>
				[-1, 1]
					.map((side) => {
						const [foot, drop] = [x + side * (r + 32 - i * 2), y + 20 - (i % 2) * 5];
						return (
							line(
								`M${x + side * (r - 6)} ${y}Q${x + side * (r + 24)} ${y - 12} ${foot} ${drop - 4}`,
								"#c2562b",
								6,
							) + oval(foot + side * 3, drop, 9, 5, "#d8345f")
						);
					})
					.join(""),
			),
			shape("M92 284Q94 336 150 334Q198 330 206 282Q186 312 152 310Q130 308 128 284z", "#b84d26"),
			shape("M96 282Q98 330 150 328Q194 324 204 284Q186 307 152 304Q128 302 126 282z", SKIN),
			line("M116 314l12 -12M140 326l6 -18M166 325l-2 -17M186 312l-8 -12", "#b84d26", 4),
			// From the tail up, each ring tucked under the one above it.
			[...RINGS]
				.reverse()
				.map(
					([x, y, r]) =>
						disc(x, y + 2, r, "#b84d26") +
						disc(x, y - 2, r - 1, SKIN) +
						oval(x - r * 0.3, y - r * 0.2, r * 0.4, r * 0.5, "#f9a468"),
				),
			line("M152 122Q206 136 204 164T172 198", "#c2562b", 9),
			disc(171, 198, 9, "#d8345f"),
			at(33, 6, face()),
		]
			.flat()
			.join(""),
	);
	const OIL = picture(
		"salad oil",
		70,
		110,
		() =>
			box(24, 0, 22, 18, "#3fa66a", 5) +
			shape("M27 16H43V36Q64 44 64 62V100Q64 110 54 110H16Q6 110 6 100V62Q6 44 27 36z", "#ffd23f") +
			oval(35, 78, 20, 20, "#fff6d8") +
			oval(35, 78, 9, 13, "#8fb84a"),
	);
	/** It has been shaken. */
	const SODA = picture(
		{ name: "bottle of blue soda", held: grip(0, 0.2) },
		76,
		124,
		() =>
			shape("M28 18H48V40Q68 52 68 72V112Q68 122 58 122H18Q8 122 8 112V72Q8 52 28 40z", "#d8f1fb") +
			shape("M28 34H48V40Q68 52 68 72V112Q68 122 58 122H18Q8 122 8 112V72Q8 52 28 40z", "#3fa9ee") +
			[
				[24, 64, 5],
				[50, 58, 6],
				[38, 48, 4],
				[56, 112, 5],
				[22, 112, 4],
			]
				.map(([x, y, r]) => disc(x, y, r, "#c9ecff"))
				.join("") +
			box(8, 74, 60, 30, "#ffffff") +
			line("M18 92Q28 78 38 89T58 86", "#f0464d", 7) +
			line("M18 64V72M18 108V114", "#a9dcfa", 5) +
			box(25, 6, 26, 14, "#f0464d", 4),
	);
	const WIG = picture(
		"blonde wig",
		110,
		120,
		() =>
			shape(
				"M55 4Q104 4 104 58Q104 92 108 114Q88 122 76 112V62Q54 58 44 36Q36 56 34 62V112Q22 122 2 114Q6 92 6 58Q6 4 55 4z",
				"#ffcb3d",
			) + line("M90 50V104M20 50V104M58 14Q78 20 88 40", "#e59f1e", 5),
	);
	/** A thousand years of it, in a pearl that shines. */
	const PRACTICE = picture(
		"thousand years of practice",
		130,
		130,
		() =>
			glow(65, 65, 64, 64, "#ffe27a", 0.9) +
			disc(65, 65, 44, "#6c48c4") +
			disc(65, 63, 40, "#9a78ee") +
			line("M65 64a8 8 0 1 1 8 8a18 18 0 1 1 -26 -16a28 28 0 0 1 46 6", "#ffe27a", 7) +
			oval(48, 42, 11, 7, "#ffffff"),
	);
	/** They have grown through her shoes. */
	const claws = (side: 1 | -1) =>
		picture(`claws to the ${side > 0 ? "right" : "left"}`, 120, 60, () =>
			[0, 1, 2, 3]
				.map((i) => {
					const x = 60 + side * (i * 11 - 18);
					const tip = x + side * (22 + i * 5);
					return (
						shape(
							`M${x - 6} 26Q${x + side * 16} ${8 + i * 3} ${tip} 52Q${x + side * 8} 34 ${x + 6} 38z`,
							"#b98a3c",
						) +
						shape(
							`M${x - 4} 26Q${x + side * 14} ${10 + i * 3} ${tip - side * 3} 46Q${x + side * 6} 30 ${x + 3} 34z`,
							"#ffe9a8",
						)
					);
				})
				.join(""),
		);
	/** Her number: as many as she has legs, and one more. */
	const NUMBER = picture(
		"number 101",
		130,
		96,
		() =>
			box(0, 4, 130, 92, "#c9ced8", 12) +
			box(0, 0, 130, 92, "#ffffff", 12) +
			box(8, 8, 114, 12, "#f0464d", 5) +
			line("M22 40L36 30V80M94 40L108 30V80M65 31Q50 31 50 55T65 79T80 55T65 31", "#3a3340", 9),
	);
	const SIGN = picture(
		"sign over a door",
		150,
		64,
		() => box(0, 0, 150, 64, "#e8a93a", 12) + box(6, 6, 138, 52, "#fff2cf", 8),
	);
	/** He has only two himself. */
	const thumbs = picture("eight thumbs up", 310, 290, () =>
		times(8, (i) => {
			const [side, row] = [i % 2 ? 1 : -1, Math.floor(i / 2)];
			return hang(icon("thumbs-up", 66), 155 + side * [96, 122, 122, 100][row], 36 + row * 72);
		}),
	);
	/** It was white once. */
	const STINKY = picture(
		{ name: "stinky tofu", held: grip(0, 0.4) },
		92,
		112,
		() =>
			hang(
				picture("dark tofu", 92, 92, () =>
					repainted(markup(tofu()), { "#fffdf4": "#6b6258", "#eee6d4": "#4f473f", "#ddd2bc": "#3d3630" }),
				),
				46,
				66,
			) + line("M26 32Q16 22 26 14T26 2M48 26Q38 18 48 10T48 0M70 32Q60 22 70 14T70 2", "#7fae3c", 6),
	);

	/** The thunderstorm is a prop: it hangs from the beam. */
	const cord = picture({ name: "cord of the cloud", flies: true }, 170, 520, () =>
		line("M24 0V510M146 0V510", "#f3d9b0", 4),
	);
	/** Ears, tufts and bumps by which one knows somebody from behind. */
	const CROWNS = {
		fox: ["#8a4528", "M44 130Q34 40 52 20Q92 44 106 76H154Q168 44 208 20Q226 40 216 130z"],
		owl: ["#6b4a3c", "M52 120Q46 60 40 34Q74 62 100 70H160Q186 62 220 34Q214 60 208 120z"],
		frog: ["#4f7040", "M50 120Q36 56 76 52Q108 52 112 84H148Q152 52 184 52Q224 56 210 120z"],
		rabbit: [
			"#8a7390",
			"M74 130Q40 10 66 -10Q98 -22 112 84H148Q140 -6 172 -16Q210 -22 190 40Q186 80 186 130z",
		],
		bear: ["#5f3a30", "M44 110A34 34 0 1 1 100 70H160A34 34 0 1 1 216 110z"],
	} as const;
	/** Somebody of the audience: the light of the stage lies on his fur. */
	const spectator = (who: keyof typeof CROWNS) =>
		picture(`${who} from behind`, 260, 610, () => {
			const [fur, crown] = CROWNS[who];
			const body = (color: string) =>
				shape(crown, color) +
				oval(130, 148, 96, 82, color) +
				shape("M-6 610V330Q0 220 84 206H176Q260 220 266 330V610z", color);
			return (
				at(0, 30, body("#ffc59a")) +
				at(0, 38, body(fur)) +
				at(0, 38, line("M76 222Q130 246 184 222", dark(fur, 0.3), 9))
			);
		});
	/** The forest has come, and sees only her. */
	const AUDIENCE = [
		["fox", -172, 0.74],
		["owl", 104, 0.72],
		["frog", 330, 0.8],
		["rabbit", -322, 0.92],
		["bear", 222, 0.98],
	] as const;

	return {
		row: {
			configId: 4062,
			levelName: "蜈蚣变身",
			title: "蜈蚣小姐要上台了！\n每次三样，挑最合适的",
			time: 150,
			tipType: "E",
			lists: ["变身改造"],
			isAi: 1,
		},
		card: { at: [-88, 246], width: 490 },
		...selectScene(Level4062, {
			place: stage({ only: ["beams", "valance"] }),
			things: (acts) => [
				thing("", cord).at(222, 726),
				// What else hangs there, once the storm is over.
				thing("", icon("crescent-moon", 150)).at(222, 466).turned(-34),
				// They have names, so that the last picture takes them for somebody, not for furniture.
				AUDIENCE.map(([who, x, size]) =>
					higher(
						thing(who, spectator(who))
							.at(x, -376 - 140 * size)
							.scaled(size),
						-10,
					),
				),
				twoLooks(
					"men",
					door({ width: 200, height: 390, color: "#8a5a86" }),
					door({ width: 200, height: 390, color: "#8a5a86", open: true }),
				).at(238, 20),
				thing("", SIGN)
					.at(238, 252)
					.holding(words("评委", 40, [120, 50], 0x7a3a5c).at(0, 0)),
				person(
					"nan",
					"man-beard",
					{ clothes: "suit", top: "navy", hat: icon("top-hat", 130) },
					{ idle_win: cheer(), idle_lose: sulk() },
					{ zan: { wears: thumbs } },
				)
					.at(232, -196)
					.scaled(0.86)
					.hidden(),
				nearer(
					moving("wugongjing", centipede, {
						idle: dance(),
						struck: shake({ shows: combined(centipede, [icon("high-voltage", 110), -70, 90]) }),
					})
						.at(-30, -206)
						.scaled(1.78),
					1.1,
				),
				nearer(
					shod(
						person(
							"nv",
							"woman-curly-hair",
							{ clothes: "frock", top: "orange", skin: "tan" },
							{ ...acts("nv"), dances: dance({ close: true }), cries: breathe({ face: "crying" }) },
							{
								tui: { wears: LEGS },
								haoma: { holds: byHandle(NUMBER, 0, -0.46), holdsIn: "left" },
								you: { face: "sick" },
								renshen: { face: "scared" },
								zhuang: { face: "madeUp" },
								shengfa: { hat: icon("deciduous-tree", 200) },
								xifa: { hat: icon("ribbon", 90) },
								jiafa: { hat: wig("man-curly-hair", "yellow") },
								gangling: { build: "fat" },
								rou: { build: "fat" },
								jiaodai: { trim: "gold" },
								doufu: { skin: "light" },
								chou: { skin: "green" },
								paopao: { skin: "blue" },
								suliao: { top: "white" },
								cao: { top: "green", pattern: "stripes" },
								maoxian: { top: "sky", pattern: "stripes" },
								dianju: { shoes: "red" },
								huoba: { skin: "soot" },
								xiaodao: { holds: icon("adhesive-bandage", 80) },
							},
						)
							.at(-40, -195)
							.scaled(1.35)
							.hidden(),
						thing("zhuazi", claws(-1)).at(-14, 10),
						thing("zhuazi2", claws(1)).at(14, 10),
					),
					1.12,
				),
			],
			speaker: "nv",
			questions: [
				{
					hint: "右上角的雷云拖给蜈蚣，先挨劈",
					found: { look: icon("cloud-with-lightning", 210), at: [222, 420], onto: "wugongjing" },
				},
				{
					hint: "发光的珠子给蜈蚣，千年修为",
					found: { look: PRACTICE, at: [245, -150], onto: "wugongjing" },
				},
				{
					hint: "选“化妆品”，一支就够",
					asks: "要上台了！脸上画点什么？",
					choices: [
						{ look: OIL, says: "滑、滑倒了！一百条腿一起滑！" },
						{ look: ginseng(), says: "太补了，流鼻血了！" },
						{ look: "lipstick", says: "口红！鞋要一百只，口红一支就够。" },
					],
				},
				{
					hint: "选“洗发水”，泥也怕香",
					asks: "头发里还有三斤泥！",
					choices: [
						{ look: hairTonic(), says: "长出一棵树！有松鼠住进来了！" },
						{ look: "lotion-bottle", says: "洗香香！二十只手一起搓，十秒。" },
						{ look: WIG, says: "戴反了，我看不见评委！" },
					],
				},
				{
					hint: "选“胶带”，让腿排好队",
					asks: "腿太多了，怎么变成两条？",
					choices: [
						{ look: barbell(), says: "每只手举一次，举到了半夜。" },
						{ look: "cut-of-meat", says: "吃胖了，腰上又多出三节！" },
						{ look: tape(), says: "五十条绑一捆。看，两条大长腿！" },
					],
				},
				{
					hint: "选“白豆腐”，臭的不行",
					asks: "脸晒黑了，敷什么能变白？",
					choices: [
						{ look: plate(tofu()), says: "豆腐敷脸，又白又嫩，还能当夜宵。" },
						{ look: STINKY, says: "臭豆腐！第一排观众都跑了。" },
						{ look: SODA, says: "脸上冒泡泡了！嗝！" },
					],
				},
				{
					hint: "选“毛线球”，自己织",
					asks: "裙子借不到，只能自己做！",
					choices: [
						{ look: plasticBag, says: "哗啦哗啦，像刚买菜回来。" },
						{ look: haystack({ width: 110, height: 90 }), says: "后台的牛，你别吃我裙子！" },
						{ look: "yarn", says: "二十只手织毛线裙，三分钟一件！" },
					],
				},
				{
					hint: "选“电锯”，别眨眼",
					asks: "一百个指甲没剪，三分钟后上台！",
					choices: [
						{ look: chainsaw(), says: "滋——！一百个指甲，一次剪完！" },
						{ look: torch, says: "不是烧烤！我不是烧烤！" },
						{ look: pocketKnife, says: "剪完第一个，比赛结束了……" },
					],
				},
			],
			voices: { wugongjing: "woman", nv: "woman", nan: "man" },
			lines: {
				1: ["", "森林选美大赛，今晚开始！"],
				2: ["", "蜈蚣小姐第一次报名，光穿鞋就穿了两天。今晚先渡劫，再登台！"],
				3: ["wugongjing", "麻、麻、麻……渡劫成功！就差千年修为了！"],
				4: ["nv", "变成人了！……腿怎么还这么多？"],
				5: ["nv", "一百零一号，跟我的腿差不多！"],
				10: ["nv", "好了！评委，请开门！"],
				409: ["nan", "台上怎么这么滑？"],
				410: ["nan", "你怎么流鼻血了？"],
				412: ["nan", "头上那棵树，也报名了？"],
				414: ["nan", "脸呢？脸在哪边？"],
				415: ["nan", "你是来比举重的？"],
				416: ["nan", "腰怎么多了三节？"],
				419: ["nan", "什么味道？……是你？"],
				420: ["nan", "你怎么一直冒泡？"],
				421: ["nan", "你刚买完菜？"],
				422: ["nan", "裙子怎么被牛啃了？"],
				425: ["nan", "谁在台上烧烤？"],
				426: ["nan", "指甲才剪了一个？"],
				11: ["nan", "这位选手……搞笑组在隔壁。"],
				12: ["nan", "太美了！八个赞！我只有两只手，借了六个。"],
				13: ["nv", "谢谢评委！……才两条腿？没事，我带你跳！"],
				14: ["nv", "呜……隔壁几点开始？"],
			},
		}),
	};
});
