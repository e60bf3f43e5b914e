import type { Picture } from "../../engine";
import { Level4131 } from "../../game/subLevelCode4/Level4131";
import {
	adore,
	breathe,
	cheer,
	comeIn,
	cry,
	dance,
	dangle,
	eat,
	garment,
	type HeadName,
	type Look,
	type Motions,
	phone,
	posing,
	pull,
	push,
	runOff,
	shock,
	still,
	think,
	turnAround,
	watching,
	wave,
} from "../kit/figures";
import { hung } from "../kit/handle";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { dressingRoom, weddingHall } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	mirrored,
	oval,
	picture,
	shape,
} from "../kit/shapes";
import { LAMPLIGHT } from "../kit/shining";
import { effect } from "../kit/sounds";
import { cord, door, mirror, table } from "../kit/things";
import { turned } from "../kit/turned";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { moving, person } from "../scene/people";
import { higher } from "../scene/tall";
import { area, group, thing } from "../scene/thing";

export default level(Level4131, () => {
	const way = { width: 230, height: 450 };
	/** Flowers in her hair, and a veil so thin that one sees through it. */
	const veil = overHead(
		picture("thin veil", 340, 250, () => {
			const side =
				faint(
					0.5,
					shape("M170 2Q64 0 44 96Q34 170 2 248Q42 256 74 240Q70 140 96 86Q122 44 170 40z", "#ffffff"),
				) + faint(0.8, line("M58 90Q48 170 24 244M78 92Q62 170 52 246", "#ffffff", 4));
			return (
				side +
				mirrored(340, side) +
				[
					[92, 62],
					[126, 36],
					[170, 26],
					[214, 36],
					[248, 62],
				]
					.map(([x, y], i) => hang(icon(i % 2 ? "blossom" : "cherry-blossom", 50), x, y))
					.join("")
			);
		}),
	);
	/** Half a face that looks round the edge of a door, which is there: its hair, and how large it is. */
	const peeper = (x: number, y: number, hair: string, r: number) =>
		shape(`M${x} ${y - r - 9}A${r + 7} ${r + 9} 0 0 0 ${x - r - 3} ${y + 4}H${x}z`, hair) +
		shape(`M${x} ${y - r + 5}A${r} ${r} 0 0 0 ${x} ${y + r + 5}z`, "#f8c8a4") +
		line(`M${x - 20} ${y - 9}q7 -6 14 -2`, hair, 4) +
		oval(x - 13, y + 2, 8, 9, "#ffffff") +
		disc(x - 16, y + 3, 4.5, "#2b1a20");
	/** The next ones are there already: they have smelled it. */
	const ajar = picture(
		"door ajar",
		way.width,
		way.height,
		() =>
			markup(door(way)) +
			shape("M14 16H62L50 436H14z", "#3a1f2c") +
			peeper(59, 112, "#a9a4ad", 31) +
			peeper(56.5, 200, "#5a3526", 33) +
			peeper(54, 292, "#c9552f", 30),
	);
	/** What is left of the day before. */
	const eaten = picture("clean plates and bones", 250, 250, () => {
		const dish = (y: number, x: number) => oval(x, y, 74, 15, "#c9d2de") + oval(x, y - 5, 74, 13, "#ffffff");
		return (
			Array.from({ length: 9 }, (_, i) => dish(234 - i * 16, 100 + ((i * 7) % 5) * 5)).join("") +
			hang(icon("bone", 84), 78, 84) +
			hang(icon("bone", 76), 132, 76) +
			hang(icon("bone", 70), 104, 46)
		);
	});
	/** Twofold joy hangs on the wall of every bride. */
	const joy = picture(
		"double happiness",
		230,
		230,
		() =>
			disc(115, 115, 113, "#e23b4a") +
			disc(115, 115, 103, "#f4606a") +
			written("喜", 79, 118, 92, "#ffe6a0") +
			written("喜", 151, 118, 92, "#ffe6a0"),
	);
	/** Where a finger has to go. */
	const arrow = (name: string, way: string, x: number, y: number) =>
		thing(
			name,
			picture(
				`arrow ${name}`,
				116,
				116,
				() => disc(58, 58, 58, "#ffffff") + disc(58, 58, 50, "#ff9a3d") + line(way, "#ffffff", 13),
			),
		)
			.at(x, y)
			.hidden();
	const caller = (name: string, head: HeadName, look: Look, motions: Motions = {}, x = 235) =>
		person(
			name,
			head,
			look,
			{
				idle: breathe(),
				comes: comeIn({ length: 1.2 }),
				goes: runOff({ length: 1.1, face: "happy" }),
				...motions,
			},
			{ free: { holds: undefined } },
		)
			.at(x, -270)
			.hidden();
	/** The meat is at her mouth, the bone in her hand. */
	const leg = turned(icon("poultry-leg", 110), 180);
	/** She eats all day. */
	const duckAfter = (visit: number) =>
		picture(`duck after ${visit}`, 170, 120, () =>
			visit === 0
				? markup(duck)
				: oval(85, 104, 84, 15, "#ffffff") +
					oval(85, 98, 66, 9, "#dfe6ee") +
					(visit === 3
						? line("M44 90Q86 62 128 88M66 92V66M84 88V58M102 90V66", "#fff4e2", 9)
						: oval(80, 70, visit === 1 ? 62 : 46, 34, "#b5622a") +
							oval(72, 58, visit === 1 ? 40 : 26, 13, "#d98542") +
							disc(visit === 1 ? 132 : 112, 50, 20, "#f7d9b8") +
							(visit === 2 ? disc(42, 50, 18, "#f7d9b8") : "")),
		);
	const duck = picture(
		"roast duck",
		170,
		120,
		() =>
			oval(85, 104, 84, 15, "#ffffff") +
			oval(85, 98, 66, 9, "#dfe6ee") +
			line("M128 62L158 36", "#a8551f", 20) +
			disc(158, 34, 11, "#fff4e2") +
			oval(80, 66, 62, 38, "#b5622a") +
			oval(72, 54, 40, 16, "#d98542") +
			oval(92, 74, 26, 15, "#9a4f1e"),
	);
	const gown = picture({ name: "wedding gown", held: hung() }, 150, 160, () =>
		hang(garment({ clothes: "gown", top: "white", trim: "pink" }), 75, 78, 0.62),
	);
	/** Solid enough for a bride. */
	const crystalLamp = drawing(
		{ name: "crystal lamp", hangs: "on a cord", shines: { ...LAMPLIGHT, from: 0.1 } },
		250,
		480,
		() => {
			const drop = (x: number, y: number, size: number) =>
				at(
					x,
					y,
					shape("M0 -12L10 4L0 24L-10 4z", "#8fd4f2") + shape("M0 -12L10 4L0 4L-10 4z", "#E8FAFF"),
					size,
				);
			return (
				box(122, 0, 6, 330, "#8b5a3c") +
				line(
					"M125 330V424M125 424Q30 432 26 372M125 424Q220 432 224 372M125 424Q78 424 76 384M125 424Q172 424 174 384",
					"#E0A53A",
					9,
				) +
				disc(125, 342, 16, "#E0A53A") +
				[26, 76, 174, 224]
					.map((x) => oval(x, 350, 13, 19, "#FFF3B8") + box(x - 17, 367, 34, 9, "#F6C65C", 4))
					.join("") +
				[26, 76, 125, 174, 224]
					.map((x, i) => drop(x, i === 2 ? 446 : i % 2 ? 430 : 404, i === 2 ? 1.3 : 1))
					.join("") +
				line("M30 384Q76 420 125 372Q174 420 220 384", "#BFE9FA", 5)
			);
		},
	);
	/** The lamp doesn't like to carry a bride. */
	const creaks = picture("creaks", 230, 100, () =>
		line("M32 14Q12 48 32 84M14 26Q0 48 14 72M198 14Q218 48 198 84M216 26Q230 48 216 72", "#c9553f", 7),
	);
	/** Her phone looks out of it. */
	const ringing = picture("purse with a phone", 130, 150, () =>
		[hang(icon("mobile-phone", 84), 78, 42), hang(icon("purse", 120), 64, 90)].join(""),
	);
	const pouf = picture(
		"pouf",
		210,
		120,
		() =>
			box(24, 92, 18, 26, "#8a5a35", 4) +
			box(168, 92, 18, 26, "#8a5a35", 4) +
			box(6, 26, 198, 78, "#8f6bc0", 26) +
			box(0, 10, 210, 44, "#a986d8", 22) +
			[50, 105, 160].map((x) => disc(x, 32, 5, "#7a57a8")).join(""),
	);
	const ringed = picture(
		"onion ring",
		130,
		130,
		() =>
			`<circle cx="65" cy="65" r="44" fill="none" stroke="#e09a3c" stroke-width="28"/><circle cx="65" cy="65" r="44" fill="none" stroke="#f5c065" stroke-width="14"/>`,
	);

	/** Towards her guest, who keeps his distance: she is still chewing. */
	const holdsOut = (thing: Picture) =>
		posing(
			{ handR: [112, 34], handL: [34, 40], lean: 5, head: 3 },
			{ thing, face: "stuffed", watches: "right" },
		);

	return {
		row: {
			configId: 4131,
			levelName: "新娘饿坏了",
			title: "新娘从昨天饿到现在！\n有人进来，点样东西混过去",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4131, {
			place: dressingRoom({ only: ["carpet"], ownLamp: true }),
			things: () => [
				moving("men", ajar, { open: still({ shows: door({ ...way, open: true }) }) }).at(270, -130),
				thing("", mirror({ width: 200, height: 300 })).at(-262, 180),
				higher(thing("", joy).at(190, 432).scaled(0.84), 100),
				thing("", cord()).at(-60, 815),
				moving("lamp", crystalLamp)
					.at(-60, 330)
					.holding(thing("creaks", creaks).at(0, 150).hidden())
					.inSight(),
				thing("", table({ width: 250, height: 130, cloth: "#ffffff" })).at(-250, -190),
				group(
					"duck",
					[0, 1, 2, 3].map((visit) =>
						visit ? thing("", duckAfter(visit)).hidden() : thing("", duckAfter(0)),
					),
				)
					.at(-314, -84)
					.scaled(0.78),
				person(
					"xin_niang",
					"woman",
					{ clothes: "robe", top: "white", trim: "rosy", bottom: "rosy", shoes: "rosy", hat: veil },
					{
						idle: watching("right", eat({ thing: leg, face: "stuffed" })),
						// She leans away from whoever comes near.
						idle2: posing({ handL: [34, 40], handR: [30, 36], lean: 7, head: 2 }, { face: "stuffed" }),
						idle4: cheer(),
						"4131_1_1": shock({ thing: null, face: "stuffed" }),
						"4131_4": holdsOut(ringed),
						"4131_5_1": phone(),
						"4131_10": holdsOut(icon("red-envelope", 90)),
						"4131_11": cry(),
						"4131_13_1": pull(),
						"4131_13_2": posing(
							{ handL: [104, 96], handR: [30, 70], lean: 9, head: 5, legL: -14 },
							{ face: "straining" },
						),
						"4131_13_3": posing({ handL: [22, 62], handR: [22, 62], lean: 4 }, { face: "straining" }),
						"4131_13_4": turnAround(),
						"4131_13_5": dance({ face: "dazed" }),
						"4131_13_6": dangle({ face: "straining" }),
					},
					{
						open: { clothes: "gown", top: "white", bottom: "white", trim: "white" },
						hunsha: { clothes: "gown", top: "white", bottom: "white", trim: "pink" },
					},
				)
					.at(-60, -290)
					.scaled(1.25),
				caller("lao_tou", "old-man", { clothes: "robe", top: "red", trim: "gold" }),
				caller("nv_you_nv_you", "woman-curly-hair", { clothes: "frock", top: "sky" }),
				caller(
					"lao_jiu",
					"man-bald",
					{ clothes: "shirt", top: "green", build: "fat" },
					{
						idle: adore(), // He is seen beside her.
						"4131_10": posing(
							{ handL: [30, 150], handR: [60, 120], lean: -13, head: -4 },
							{ face: "shocked", watches: "left" },
						),
						"4131_11": eat({ thing: duck }),
					},
					96,
				),
				caller("po_po", "old-woman", { clothes: "tunic", top: "purple", pattern: "flowers" }, {}, 306).scaled(
					0.84,
				),
				caller(
					"nv_you",
					"girl",
					{ clothes: "frock", top: "rosy", holds: gown },
					{
						// Upright, or she stands before the bride's face.
						idle: posing({ handL: [74, 40], handR: [86, 70], lean: -5 }, { looks: "left" }),
						"4131_13": push({ side: "left" }),
					},
					238,
				),
				thing("jiezhi", ringed).at(-242, -122).scaled(0.46, 0.24),
				area("ya", -318, -84, 130, 100),
				on("xin_niang", area("tou_sha", -100, 130, 230, 200)),
				thing("", eaten).at(170, -398),
				thing("", pouf).at(-280, -405),
				thing("koudai", ringing).at(-322, -318),
				thing("shou_ji", icon("mobile-phone", 110)).at(-322, -318).hidden(),
				thing("jiujiu", icon("red-envelope", 96)).at(-222, -334),
				arrow("you", "M28 58H86M64 34L88 58L64 82", 72, -180),
				arrow("zuo", "M88 58H30M52 34L28 58L52 82", -192, -180),
				arrow("xia", "M58 28V86M34 64L58 88L82 64", -60, -260),
				arrow("youhunsha", "M32 82A30 30 0 1 1 84 74M64 74L85 78L92 56", 72, -180),
				arrow("zuohunsha", "M84 82A30 30 0 1 0 32 74M52 74L31 78L24 56", -192, -180),
				arrow("diaodeng", "M58 88V30M34 52L58 28L82 52", 50, 290),
				group(
					"bj2",
					thing("", weddingHall()),
					person("xin_lang", "man", { clothes: "suit", top: "navy" }, { idle: think() })
						.at(150, -250)
						.scaled(1.1),
					person(
						"xin_niang2",
						"woman",
						{ clothes: "gown", top: "white", trim: "pink", hat: veil },
						{ idle: wave() },
					)
						.at(-140, -250)
						.scaled(1.1),
				)
					.above(16)
					.hidden(),
			],
			speaker: "xin_niang",
			items: {
				jiezhi: {
					by: "tap",
					hint: "点一下桌上的洋葱圈，爷爷眼花",
					says: [
						["xin_niang", "戒指？在、在这儿！"],
						["lao_tou", "好大的戒指！……还有点香。"],
					],
				},
				koudai: { by: "tap" },
				ya: { by: "tap" },
				tou_sha: { by: "tap" },
				shou_ji: {
					by: "tap",
					hint: "点一下粉色小包，再点里面的手机",
					says: [
						["xin_niang", "喂？楼下在发红包？人人有份？"],
						["nv_you_nv_you", "红包？！你慢慢准备，我先走！"],
					],
				},
				jiujiu: {
					by: "tap",
					onto: ["jiujiu", "lao_jiu"],
					hint: "点一下紫凳子上的红包，给舅舅",
					says: [
						["xin_niang", "舅舅，红包拿好！外面开席啦！"],
						["lao_jiu", "开席了？！姐，快走！"],
					],
				},
				you: { by: "tap", says: "往右拉！……鸭腿顶住了。" },
				zuo: { by: "tap", says: "往左拉！……洋葱圈顶住了。" },
				xia: { by: "tap", says: "吸气！……打了个嗝。" },
				youhunsha: { by: "tap", says: "往右转一圈！……我没瘦，我晕。" },
				zuohunsha: { by: "tap", says: "往左转回来！……谁把吊灯转下来了？" },
				diaodeng: {
					by: "tap",
					onto: ["diaodeng", "lamp"],
					hint: "依次点橙色的箭头，最后点吊灯",
					says: "我吊着！肚子就扁了！快，拉链！",
				},
			},
			voices: {
				xin_niang: "woman",
				lao_tou: "oldMan",
				nv_you_nv_you: "woman",
				po_po: "oldWoman",
				lao_jiu: "man",
				nv_you: "girl",
				xin_lang: "man",
				xin_niang2: "woman",
			},
			lines: {
				20: ["xin_niang", "饿了一天一夜！就吃一口……"],
				1: ["lao_tou", "孙女！让爷爷看看你的戒指！"],
				4: ["nv_you_nv_you", "什么味道？有热闹可别落下我！"],
				7: ["po_po", "新娘子真好看！脸鼓鼓的，有福气！"],
				8: ["lao_jiu", "咦，桌上那只……我可拿走啦？"],
				11: ["lao_jiu", "真香！骨头还你。"],
				12: ["nv_you", "快穿婚纱！新郎到门口了！"],
				14: ["xin_lang", "你今天……怎么有股烤鸭味？"],
				15: ["xin_niang2", "新买的香水，叫“外酥里嫩”！"],
				31: ["xin_niang", "爷爷要看的是戒指，不是包！"],
				32: ["xin_niang", "就一个，不够分！"],
				33: ["xin_niang", "这只鸭子，谁来都不给！"],
				34: ["xin_niang", "这头纱太薄，什么都遮不住！"],
				35: ["xin_niang", "先别动吊灯！黑了我找不着嘴！"],
				1002: effect("phone", "4131_phone"),
				1003: effect("knock", "4131_knock"),
			},
		}),
	};
});
