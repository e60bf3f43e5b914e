import { Level4060 } from "../../game/subLevelCode4/Level4060";
import { combined } from "../kit/combined";
import { cheer, dance, hop, laugh, nod, posing, shake, wig } from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, disc, drawing, hang, line, oval, picture, shape, stand } from "../kit/shapes";
import { door, shutters, table, television, toilet, wardrobe, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level4060, () => {
	const foam = (x: number, y: number, size: number) => hang(icon("bubbles", size), x, y);
	const foamy = (what: IconName, size: number, x = size / 2, y = size * 0.2) =>
		picture(
			`washed ${what}`,
			size,
			size,
			() => hang(icon(what, size), size / 2, size / 2) + foam(x, y, size * 0.5),
		);
	const cap = picture(
		"foam cap",
		170,
		90,
		() =>
			disc(40, 54, 32, "#ffffff") +
			disc(84, 38, 38, "#ffffff") +
			disc(130, 54, 32, "#ffffff") +
			disc(62, 48, 9, "#cfeefb") +
			disc(110, 44, 11, "#cfeefb"),
	);
	/** Nobody has seen more of her than one eye. */
	const GHOST = picture(
		"ghost with long hair",
		120,
		140,
		() =>
			shape("M16 140Q20 108 60 104T104 140z", "#f3f6fa") +
			oval(60, 58, 34, 42, "#e6eef4") +
			oval(70, 56, 13, 14, "#ffffff") +
			disc(68, 59, 6, "#2a2633") +
			line("M56 38L80 42", "#3a3340", 4) +
			line("M64 84q8 -5 15 1", "#a5788a", 4) +
			shape(
				"M60 6Q102 6 104 62Q106 104 98 134L88 118Q98 70 88 46Q76 26 58 24Q50 44 52 78L56 126L44 138L36 120L26 134L18 112Q6 6 60 6z",
				"#2f2a3a",
			) +
			line("M34 30Q26 70 32 108M46 26Q38 66 43 112M97 52Q102 84 95 110", "#5c5570", 4),
	);
	const screen = (name: string, shown: () => string) =>
		picture(name, 200, 170, () => hang(television({ width: 200, height: 170, on: true }), 100, 85) + shown());
	const shell = picture(
		"turtle in its shell",
		140,
		90,
		() =>
			shape("M6 84Q10 10 70 10T134 84z", "#5f9e4a") +
			shape("M52 30L88 30L100 54L70 70L40 54z", "#8fc45f") +
			shape("M14 76Q18 48 32 58L56 76zM126 76Q122 48 108 58L84 76z", "#8fc45f") +
			shape("M26 40Q34 24 44 20L44 30L34 46zM114 40Q106 24 96 20L96 30L106 46z", "#8fc45f") +
			box(4, 78, 132, 12, "#e8d9a0", 6),
	);
	const HORSE = drawing(
		"rocking horse",
		180,
		196,
		() =>
			line("M12 162Q90 212 170 162", "#8a5030", 12) +
			line("M52 140L42 172M140 150L146 174", "#8a5030", 8) +
			hang(icon("horse", 172), 90, 88) +
			shape("M78 78Q100 86 124 78L128 112Q102 120 76 112z", "#e8505b") +
			line("M78 106Q102 114 126 106", "#f2c45a", 5),
	);
	/** What is left with long hair. */
	const mop = picture(
		"mop",
		150,
		330,
		() =>
			line("M75 6V200", "#b5713f", 14) +
			box(40, 196, 70, 22, "#5bb4ec", 8) +
			line(
				"M46 216Q20 270 14 320M60 216Q48 270 42 326M75 216V328M90 216Q102 270 108 326M104 216Q130 270 136 320",
				"#cfd6de",
				15,
			),
	);
	const brush = (name: string, extra: () => string) =>
		picture(
			name,
			150,
			200,
			() =>
				stand(toilet({ width: 130, height: 150 }), 65, 200) +
				line("M126 60V190", "#b5713f", 8) +
				// It stands on its handle, with its hair up: so it is seen above whoever is before it.
				line(
					"M126 34L106 20M126 34L114 8M126 34L126 4M126 34L138 8M126 34L146 20M126 40L102 36M126 40L148 36M126 44L106 54M126 44L146 54",
					"#5b9de0",
					9,
				) +
				disc(126, 36, 13, "#8fc2f2") +
				extra(),
		);

	/** They wait for wet heads. */
	const towels = picture(
		"towels on a line",
		1150,
		150,
		() =>
			// It goes on beyond what is seen at first.
			line("M0 4Q200 4 270 16Q575 60 880 20Q950 8 1150 4", "#b5825a", 5) +
			(
				[
					[270, 24, "#ff8fa3"],
					[386, 34, "#ffd166"],
					[682, 40, "#7cc6f2"],
				] as const
			)
				.map(
					([x, y, color]) =>
						box(x - 46, y, 92, 106, color, 7) +
						box(x - 46, y + 88, 92, 8, "#ffffff") +
						[x - 34, x + 34].map((peg) => box(peg - 5, y - 10, 10, 24, "#a8683a", 3)).join(""),
				)
				.join(""),
	);
	/** Thin threads: whoever sits there is seen. */
	const web = picture(
		{ name: "web in the corner", flat: true },
		200,
		190,
		() =>
			line(
				"M100 95L4 10M100 95L100 0M100 95L196 12M100 95L200 104M100 95L164 186M100 95L40 188M100 95L0 112",
				"#e9eef8",
				3,
			) +
			[1, 0.72, 0.44]
				.map((r) =>
					at(
						100,
						95,
						line(
							"M-74 -66Q-30 -52 0 -74Q30 -52 74 -64Q62 -26 78 8Q46 28 50 70Q6 52 -46 72Q-44 32 -78 14Q-58 -24 -74 -66",
							"#cfd8ea",
							3,
						),
						r,
					),
				)
				.join(""),
	);

	return {
		row: {
			configId: 4060,
			levelName: "全民洗头",
			title: "今天是洗头日！\n有头有毛的都要洗，躲着也没用",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		...itemScene(Level4060, {
			place: room({ plain: true }),
			things: () => [
				motto("勤洗头，少掉毛", "blue"),
				improves(
					"ma_tong",
					brush("toilet brush", () => ""),
					brush("washed brush", () => foam(118, 42, 62)),
				).at(-278, -126),
				thing("men", door({ width: 170, height: 310 })).at(-285, 25),
				improves(
					"shu",
					picture(
						"willow",
						210,
						210,
						() =>
							hang(windowFrame({ width: 210, height: 210, style: "open" }), 105, 105) +
							hang(icon("deciduous-tree", 130), 105, 110),
					),
					picture(
						"washed willow",
						210,
						210,
						() =>
							hang(windowFrame({ width: 210, height: 210, style: "open" }), 105, 105) +
							hang(icon("deciduous-tree", 130), 105, 110) +
							foam(105, 70, 90),
					),
				).at(-70, 262),
				thing("chuang_hu", shutters({ width: 224, height: 224, color: "#c9793f" })).at(-70, 368),
				thing("", towels).at(0, 474),
				thing("", table({ width: 220, height: 190 })).at(-98, -55),
				improves(
					"dian_shi",
					television({ width: 200, height: 170 }),
					screen("ghost on the screen", () => hang(GHOST, 78, 70, 0.75)),
					screen("washed ghost", () => hang(GHOST, 78, 70, 0.75) + foam(78, 34, 56)),
				)
					.at(-98, 42)
					.inSight(),
				improves(
					"gui_zi",
					wardrobe({ width: 170, height: 360 }),
					wardrobe({ width: 170, height: 360, open: true }),
				).at(280, -130),
				animal(
					"zhi_zhu",
					"spider",
					{ size: 120, shadow: false },
					{
						idle2: shake(),
						idle3: hop({ shows: foamy("spider", 110, 55, 30) }),
						idle4: dance({ shows: foamy("spider", 110, 55, 85) }),
					},
				).at(215, 345),
				thing("wang", web).at(215, 405),
				thing("", table({ width: 110, height: 96 })).at(-322, -172),
				person(
					"guang_tou",
					"man-bald",
					{ clothes: "tshirt", top: "mint" },
					{
						idle: posing(
							{ handL: [150, 178], handR: [60, 60], lean: 6 },
							{ watches: "left", face: "laughing" },
						),
						idle3: cheer({ look: { hat: cap } }),
					},
					{ jia_fa: { head: "man-curly-hair" } },
				)
					.at(288, -280)
					.scaled(0.84),
				nearer(
					person(
						"ma_ma",
						"woman-curly-hair",
						{ clothes: "gown", top: "red", holds: icon("lotion-bottle", 94), holdsIn: "left" },
						{
							idle: posing(
								{ handL: [138, 268], handR: [72, 42], lean: 10, head: -2, legL: -14, legR: 12, swing: -125 },
								{ face: "sly", watches: "down left" },
							),
							// Upright, she hides nobody whom she has washed.
							rests: posing({ handL: [112, 150], handR: [72, 42], head: 4 }, { face: "happy" }),
						},
					)
						.at(104, -372)
						.scaled(1.1),
					1.14,
				),
				animal("gou", "poodle", { size: 140 }, { idle2: shake({ shows: foamy("poodle", 140) }) }).at(
					196,
					-396,
				),
				nearer(
					person(
						"boy",
						"boy",
						{ build: "small", clothes: "overalls", top: "yellow" },
						{
							idle: posing(
								{ handL: [150, 190], handR: [120, 130], crouch: 8, lean: 14, legR: -24, legL: 10 },
								{ face: "fearful", watches: "right" },
							),
							idle2: laugh({ look: { hat: cap } }),
						},
					)
						.at(-172, -376)
						.scaled(1.04),
					1.14,
				),
				improves("mu_ma", HORSE, combined(HORSE, [icon("bubbles", 80), 12, 62])).at(-270, -388),
				animal(
					"wu_gui",
					shell,
					{},
					{ idle2: nod({ shows: icon("turtle", 140) }), idle3: nod({ shows: foamy("turtle", 140, 40, 40) }) },
				).at(306, -394),
				moving("tuo_ba", mop, { idle: hop() }).at(-14, -530).scaled(0.86).hidden(),
			],
			tokens: tokens("xi_fa_shui", icon("lotion-bottle", 86), 10),
			speaker: "ma_ma",
			items: {
				ma_tong: { hint: "左边的门往左划开，洗发水给后面的刷子", says: "马桶刷也是一头好发，洗！" },
				dian_shi: {
					hint: "点开电视，洗发水给里面的长发姑娘",
					says: [["dian_shi", "三十年了，终于有人给我洗头！"]],
				},
				gou: { hint: "洗发水给小狗，卷毛也洗", says: [["gou", "汪！别笑，烫的。"]] },
				wu_gui: { hint: "饼干给乌龟，头伸出来再给洗发水", says: [["wu_gui", "洗完缩回去，自带烘干。"]] },
				mu_ma: { hint: "洗发水给木马，它也有毛", says: "木马也洗！它说它要护发素。" },
				boy: { hint: "洗发水给小男孩，别让他溜", says: [["boy", "我的头上长出云了！"]] },
				zhi_zhu: {
					hint: "点一下蜘蛛网，再把洗发水给蜘蛛",
					says: [["zhi_zhu", "头洗好了！……真的，只洗了头。"]],
				},
				"zhi_zhu 2": { hint: "再给蜘蛛一瓶洗发水，还有腿", says: [["zhi_zhu", "八条腿，一条一条搓！"]] },
				shu: { hint: "木窗往左推开，洗发水给外面的大树", says: "给树也洗洗！小鸟说香。" },
				guang_tou: {
					hint: "点开衣柜，假发给光头，再给他洗发水",
					says: [["guang_tou", "二十年没洗过头了，想哭！"]],
				},
				men: { by: "left" },
				kai_ji: { by: "tap", onto: "dian_shi" },
				"bing_gan>wu_gui": { look: icon("cookie", 66), at: [-322, -102] },
				wang: { by: "tap" },
				chuang_hu: { by: "left" },
				gui_zi: { by: "tap" },
				qiao: { by: "tap", onto: "wu_gui" },
				"jia_fa>guang_tou": {
					look: picture("wig", 100, 90, () => hang(wig("man-curly-hair"), 50, 16, 0.5)),
					at: [285, 100],
				},
			},
			voices: {
				ma_ma: "woman",
				boy: "boy",
				guang_tou: "man",
				gou: "animal",
				wu_gui: "oldMan",
				zhi_zhu: "monster",
				dian_shi: "ghost",
			},
			lines: {
				1: ["ma_ma", "洗头日到了！谁都别想躲！"],
				12: ["guang_tou", "你看看我，再看看洗发水。"],
				13: ["ma_ma", "别碰我！刚烫的，三百块！"],
				21: ["ma_ma", "我一早就洗了！看看谁还没洗！"],
				22: ["ma_ma", "柜子只有木头，没有头！"],
				14: ["ma_ma", "都干净了！有毛的一个不剩！"],
				20: ["boy", "妈，拖把排队等半天了！"],
				15: ["boy", "电视黑黑的，里面好像有人。"],
				16: ["wu_gui", "头？什么头？我没有头。"],
				17: ["zhi_zhu", "我在网上呢，没空。"],
				18: ["zhi_zhu", "下面凉飕飕的……还没洗完吧？"],
			},
		}),
	};
});
