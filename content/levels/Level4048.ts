import { Level4048 } from "../../game/subLevelCode4/Level4048";
import {
	cheer,
	type HeadName,
	headphones,
	hop,
	keeping,
	type Look,
	laugh,
	type Motion,
	nod,
	posing,
	type Stance,
	turnBack,
	wave,
} from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { beach } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { proteinPowder, selfieStick, tie } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { steps } from "../scene/onSteps";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4048, () => {
	const SHAVER = picture(
		{ name: "electric shaver", held: grip(0, 0.3) },
		70,
		140,
		() =>
			box(14, 44, 42, 94, "#2f4a6b", 16) +
			box(22, 56, 9, 66, "#5d80aa", 4) +
			disc(44, 84, 7, "#ffcf4a") +
			box(4, 6, 62, 44, "#aeb9c6", 14) +
			[20, 50].map((x) => disc(x, 26, 13, "#e9eef4") + disc(x, 26, 6, "#7d8b9a")).join(""),
	);
	const NECKLACE = picture(
		{ name: "gold chain with a star", held: grip(0, -0.4) },
		130,
		120,
		() =>
			line("M14 4Q26 62 65 74Q104 62 116 4", "#d98f1e", 13) +
			line("M14 4Q26 62 65 74Q104 62 116 4", "#ffd84f", 7) +
			shape("M65 56L74 76L96 78L79 92L85 114L65 102L45 114L51 92L34 78L56 76z", "#ffb81f"),
	);
	const CHAINED = { wears: NECKLACE };
	const TIN = picture(
		"tin of cream with a lock",
		150,
		150,
		() =>
			shape("M20 46Q20 14 50 22Q74 -10 100 20Q134 18 130 46z", "#fffaf0") +
			box(14, 44, 122, 104, "#6cc4f5", 14) +
			box(14, 44, 122, 16, "#3f97cc", 8) +
			hang(icon("locked", 72), 75, 104),
	);
	/** Only a blue key fits the blue lock. */
	const BLUE_LOCK = toned(icon("locked", 72), "#2f7be0", 0.85);
	/** What was in it. */
	const CREAMY = picture(
		"key with cream on it",
		130,
		130,
		() =>
			hang(toned(icon("old-key", 120), "#2f7be0", 0.85), 65, 65) +
			disc(96, 24, 16, "#fffaf0") +
			disc(76, 20, 11, "#fffaf0"),
	);
	const suitcase = (isOpen: boolean) =>
		picture(
			{ name: `suitcase ${isOpen}`, held: grip(0, -0.42) },
			150,
			130,
			() =>
				line("M54 30V8H96V30", "#6b3f24", 10) +
				box(4, 28, 142, 100, "#a8643a", 12) +
				(isOpen
					? box(14, 38, 122, 80, "#4a2a1a", 8) +
						line("M62 62V52H88V62", "#b98a3a", 6) +
						box(38, 60, 74, 50, "#f0b93f", 8) +
						hang(BLUE_LOCK, 75, 84, 0.5)
					: box(4, 68, 142, 10, "#7d4526") + hang(BLUE_LOCK, 75, 80)),
		);
	const SPLASHED = picture(
		"plate with a rest of cake",
		130,
		70,
		() => oval(65, 46, 62, 20, "#e3e9f0") + oval(65, 42, 48, 13, "#ffffff") + disc(60, 36, 12, "#ffe9a8"),
	);
	const POINTED = picture(
		"hat with stars",
		170,
		190,
		() =>
			oval(85, 166, 84, 22, "#5a3f9e") +
			shape("M36 164Q60 90 92 4Q104 90 134 164Q85 184 36 164z", "#7a58c9") +
			[
				[78, 96, 11],
				[104, 132, 9],
				[62, 144, 8],
			]
				.map(([x, y, r]) => disc(x, y, r, "#ffd84f"))
				.join(""),
	);

	/** Who he is, what is wrong with him, and how he looks and what he does once he has his gift. */
	const MEN: readonly (readonly [
		head: HeadName,
		look: Look,
		wrong: string,
		gift: Look,
		glad: () => Motion,
	])[] = [
		[
			"man",
			{ clothes: "suit", top: "navy", trim: "white", young: true },
			"这个配不上我的西装。",
			{ wears: tie("#f0464d") },
			nod,
		],
		[
			"person-blonde-hair",
			{ clothes: "tshirt", top: "yellow", young: true },
			"什么？太吵了，听不见！",
			{ hat: headphones() },
			laugh,
		],
		[
			"person",
			{ clothes: "robe", top: "purple", trim: "gold", hat: POINTED, young: true },
			"算命用不上这个。",
			{ holds: icon("crystal-ball", 130), holdsIn: "left" },
			nod,
		],
		[
			"person-curly-hair",
			{ clothes: "shirt", top: "mint", build: "fat", young: true },
			"能吃吗？不能吃，我可不转。",
			{ clothes: "tshirt", top: "#7ccf3a", pattern: undefined, holds: undefined, wears: icon("star", 84) },
			cheer,
		],
		[
			"man-red-hair",
			{ clothes: "sporty", top: "black", build: "tall", young: true },
			"这个能长肌肉吗？",
			{ holds: proteinPowder() },
			cheer,
		],
		[
			"man-student",
			{ clothes: "shirt", top: "sky", young: true, holds: suitcase(false) },
			"这个能开箱子吗？",
			{ holds: suitcase(true) },
			nod,
		],
		[
			"man-curly-hair",
			{ clothes: "shirt", top: "orange", young: true },
			"不够闪，我不转！",
			{ wears: NECKLACE },
			wave,
		],
		[
			"boy",
			{ clothes: "shirt", top: "pink", young: true },
			"哼，我最小，你得哄我。",
			{ holds: icon("lollipop", 130) },
			hop,
		],
	];

	/** Where each stands, and how large: on the step, and before it. */
	const PLACES = [
		[-284, -162, 0.84],
		[-100, -142, 0.8],
		[96, -142, 0.8],
		[276, -162, 0.82],
		[-272, 226, 0.62],
		[-96, 236, 0.6],
		[92, 236, 0.6],
		[268, 230, 0.66],
	] as const;

	/** They look out to sea, each in his own way. */
	const STANDS: readonly Stance[] = [
		{ handL: [70, 42], handR: [112, 96], lean: 3 },
		{ handL: [46, 256], handR: [46, 256], head: -4 },
		{ handL: [112, 170], handR: [112, 170], head: -6 },
		{ handL: [100, 84], handR: [77, 3], lean: -4, head: 10 },
		{ handL: [116, 196], handR: [104, 60], head: -4 },
		{ handL: [66, 226], handR: [84, 10], lean: 4, head: 8 },
		{ handL: [70, 42], handR: [124, 186], lean: -4 },
		{ handL: [70, 42], handR: [70, 42], lean: -5, head: 8 },
	];

	/** What they say to money. */
	const REFUSALS = [
		"想收买我？……能开发票吗？",
		"啊？你说什么？听不见！",
		"我早就算到你会来这招。不要！",
		"金币？……包着巧克力吗？没有？哼。",
		"太轻了。有二十公斤的吗？",
		"放不进箱子，锁着呢。",
		"谈钱？俗！……多少？",
		"妈妈说，我的脸是无价的。",
	];

	/** The picture that she has taken. */
	const FRAME = picture({ name: "edge of a photograph", flies: true }, 760, 1060, () =>
		shape("M0 0H760V1060H0zM34 34V976H726V34z", "#ffffff"),
	);

	return {
		row: {
			configId: 4048,
			levelName: "帅哥转身",
			title: "八个帅哥，八个后脑勺！\n送对礼物，一个一个转过来",
			time: 150,
			tipType: "E",
		},
		clips: [effect("camera", "4048_camera")],
		card: { at: [0, 10], width: 740 },
		...itemScene(Level4048, {
			place: beach({ time: "day", only: [] }),
			things: () => [
				steps({ rows: [230, 50, -132], from: -500, width: 1000, bottom: -230, tread: 34 }, "#d9c3a0"),
				MEN.map(([head, look, , gift, glad], i) =>
					person(
						`boy_${i + 1}`,
						head,
						look,
						{
							idle: posing(STANDS[i], { back: true }),
							turns: turnBack(),
							idle2: glad(),
						},
						{
							gift,
							dan_gao: { holds: SPLASHED, holdsIn: "left" },
							ti_xu_dao: { holds: SHAVER, holdsIn: i === 3 ? "left" : "right" },
							yi_fu: { holds: icon("t-shirt", 150) },
						},
					)
						.at(PLACES[i][0], PLACES[i][1])
						.scaled(PLACES[i][2])
						.inSight(),
				)
					// Who stands nearer covers the others.
					.sort((one, other) => (other.y ?? 0) - (one.y ?? 0)),
				thing("nai_you", TIN).at(236, -336),
				person(
					"girl",
					"woman",
					{ clothes: "frock", top: "white", bottom: "red", young: true, holds: selfieStick() },
					{
						idle: posing({ handL: [70, 42], handR: [112, 190] }, { face: "friendly", look: CHAINED }),
						pays: keeping(cheer(), { look: CHAINED }),
						bare: posing({ handL: [70, 42], handR: [112, 190] }, { face: "friendly" }),
						smiles: posing({ handL: [96, 190], handR: [112, 190], lean: 3 }, { face: "happy" }),
						blinks: posing({ handL: [96, 190], handR: [112, 190], lean: 3, head: 6 }, { face: "asleep" }),
						looks: posing({ handL: [60, 190], handR: [70, 130] }, { face: "shocked", looks: "right" }),
					},
					{ jin_lian_2: CHAINED },
				)
					.at(0, -428)
					.scaled(1.04),
				thing("xiangkuang", FRAME).at(0, 50).above(1).hidden(),
			],
			tray: { columns: 8, cell: 84 },
			items: {
				ling_dai: { look: tie("#f0464d"), hint: "红领带给前排穿西装的", says: "领带一戴，我忽然想开会。" },
				er_ji: { look: "headphone", hint: "耳机给前排捂耳朵的金发", says: "安静了！……你说转什么？" },
				shui_jing: {
					look: "crystal-ball",
					hint: "水晶球给前排戴尖帽子的",
					says: "我看见一张合影……咦，你怎么闭着眼？",
				},
				dan_gao: { look: "shortcake", onto: "boy_4" },
				ti_xu_dao: { look: SHAVER, onto: "boy_4" },
				yi_fu: {
					look: "t-shirt",
					hint: "前排格子衫：先给蛋糕，再给后排的剃须刀、绿T恤",
					says: "正合身！……只要我不喘气。",
				},
				dan_bai_fen: {
					look: proteinPowder(),
					hint: "蛋白粉给后排红头发的",
					says: "转身是吧？一组做几个？",
				},
				yaoshi_1: { look: "key", onto: "nai_you" },
				yaoshi_2: {
					look: CREAMY,
					at: [236, -336],
					hint: "钥匙开右下角的罐子，罐里的钥匙给后排拿箱子的",
					says: "箱子打开了！里面是……一个箱子。",
				},
				"qian>girl": { look: "coin" },
				...Object.fromEntries(MEN.map((_, i) => [`qian>boy_${i + 1}`, {}])),
				jin_lian_2: {
					look: NECKLACE,
					hint: "金币给女孩，她的金链子给后排穿橙条纹的",
					says: "链子一戴，帅得厉害！",
				},
				bang_bang_tang: {
					look: "lollipop",
					hint: "棒棒糖给后排最右边的",
					says: "草莓味！姐姐，拍完还有吗？",
				},
			},
			voices: {
				girl: "woman",
				boy_1: "man",
				boy_2: "man",
				boy_3: "man",
				boy_4: "man",
				boy_5: "man",
				boy_6: "man",
				boy_7: "man",
				boy_8: "boy",
			},
			lines: {
				1: ["girl", "帅哥们，转过来合个影吧！"],
				...Object.fromEntries(MEN.map(([, , wrong], i) => [31 + i, [`boy_${i + 1}`, wrong] as const])),
				...Object.fromEntries(REFUSALS.map((text, i) => [41 + i, [`boy_${i + 1}`, text] as const])),
				...Object.fromEntries(
					[..."二三四五六七八"].map((number, i) => [
						52 + i,
						[`boy_${i + 2}`, `我是${number}号，前面的先转。`] as const,
					]),
				),
				20: ["boy_4", "真香！……奶油全糊胡子上了。"],
				21: ["boy_4", "胡子没了！……奶油全掉衣服上了。"],
				22: ["girl", "买我的金链子？成交！"],
				25: ["boy_6", "这把不对！我的锁是蓝的！"],
				24: ["girl", "别扯！这条金链子，我花了钱的！"],
				13: ["girl", "都看我！三、二、一，茄子！"],
				14: ["girl", "啊！我闭眼了！重拍！"],
				15: ["boy_4", "重拍？行，蛋糕再来一块。"],
			},
		}),
	};
});
