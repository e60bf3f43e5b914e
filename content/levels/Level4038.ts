import type { Picture } from "../../engine";
import { Level4038 } from "../../game/subLevelCode4/Level4038";
import { adore, climb, laugh, posing, shock } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { box, disc, drawing, faint, line, oval, picture, shape } from "../kit/shapes";
import { bench, brickWall, door, dustbin } from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";

export default level(Level4038, () => {
	const long = (name: string, draw: () => string) => picture(name, 210, 54, draw);
	/** They lie flat, as rungs do. */
	const LONG: Readonly<Record<string, Picture>> = {
		liang_yi_gan: long(
			"clothes pole",
			() =>
				box(4, 20, 202, 14, "#d9b25c", 7) +
				line("M52 20V34M104 20V34M156 20V34", "#a8823a", 5) +
				line("M196 22Q210 8 198 2", "#8d95a3", 6),
		),
		bian_zi: long(
			"whip",
			() =>
				line("M70 30Q110 4 140 28T204 22", "#6b4526", 8) +
				box(4, 20, 74, 18, "#8a3a2c", 8) +
				line("M20 20V38M36 20V38M52 20V38", "#e0a04a", 4),
		),
		bang_qiu_gun: long(
			"bat",
			() =>
				shape("M8 22Q4 28 8 34L96 38Q180 46 200 40Q212 28 200 14Q180 8 96 18z", "#d9964f") +
				box(4, 18, 58, 20, "#8b5a34", 8),
		),
		lu_deng: long(
			"street lamp",
			() =>
				// Its arm bends back, so that the shade looks down to its foot.
				box(2, 34, 20, 20, "#3f4652", 4) +
				line("M10 44H164Q200 42 194 24Q190 13 172 14", "#5b6472", 11) +
				oval(138, 14, 13, 11, "#ffe680") +
				shape("M178 6V22L142 29V0z", "#3f4652"),
		),
		guan_zi: long(
			"pipe",
			() =>
				box(8, 14, 194, 28, "#8fa1b3", 6) +
				box(8, 18, 194, 8, "#c9d6e2", 4) +
				box(2, 8, 26, 40, "#6d7f92", 5) +
				box(182, 8, 26, 40, "#6d7f92", 5),
		),
		gun_zi: long(
			"stick",
			() =>
				line("M8 34L70 24L140 32L202 20", "#8a5a35", 15) +
				line("M92 26L110 6M150 30L168 48", "#8a5a35", 8) +
				disc(112, 6, 6, "#7fc46f"),
		),
		tuo_ba: long(
			"mop",
			() =>
				box(4, 22, 150, 11, "#d99a5b", 5) +
				box(148, 10, 16, 34, "#e5484d", 5) +
				line("M164 14H204M164 22H208M164 30H208M164 38H204", "#eef2f6", 8),
		),
		she: long(
			"stretched snake",
			() =>
				line("M10 30Q36 12 62 28T114 28T170 26", "#4fa35c", 19) +
				line("M20 26Q40 16 62 28T114 28T160 26", "#a6d46a", 5) +
				oval(186, 25, 21, 15, "#4fa35c") +
				disc(192, 20, 5, "#ffffff") +
				disc(193, 20, 2.5, "#241c2c") +
				line("M206 28L210 34", "#e5484d", 4),
		),
		zhao_pai: long(
			"signboard",
			() =>
				box(4, 4, 202, 46, "#b8402f", 8) +
				box(12, 11, 186, 32, "#f2c45a", 5) +
				line("M34 27H74M90 27H130M146 27H176", "#8a2f22", 9),
		),
		men_pai: long(
			"door plate",
			() =>
				box(10, 6, 190, 42, "#2f6fb8", 6) +
				line("M36 27H90", "#ffffff", 9) +
				line("M120 17V37M140 17H158L146 37M172 17H186V37H172z", "#ffffff", 6),
		),
	};
	const rails = picture(
		"ladder without rungs",
		190,
		630,
		() => line("M14 8V622M176 8V622", "#9a6238", 20) + line("M10 8V622M172 8V622", "#c98752", 9),
	);
	/** They lean: at the top their shadow meets them, at the foot of the wall it is farthest away. */
	const shadow = drawing({ name: "shadow of a ladder", shines: null }, 280, 640, () =>
		faint(0.28, line("M14 70L88 410L20 622M176 70L250 410L182 622", "#3a2030", 18)),
	);
	const shed = { style: "plain", width: 170, height: 300 } as const;
	/** Whoever looks into it for three days must like what he sees. */
	const glass = picture(
		"large mirror",
		520,
		560,
		() =>
			box(0, 0, 520, 560, "#c98a2e", 60) +
			box(16, 14, 488, 532, "#f2c45a", 52) +
			box(36, 34, 448, 492, "#cdeefa", 40) +
			shape("M70 420L300 60H380L100 500zM190 500L440 110V190L250 500z", "#ffffff66"),
	);

	const rim = () => box(0, 0, 290, 340, "#c98a2e", 36) + box(9, 8, 272, 324, "#f2c45a", 30);
	/** What he looks at: he has lifted the cloth for himself alone. */
	const veiled = picture(
		"something large under a cloth",
		290,
		340,
		() =>
			rim() +
			shape(
				"M8 34Q10 4 60 6H236Q282 6 284 36L288 262Q262 286 232 262T170 268T112 262T56 270T4 256z",
				"#b8405a",
			) +
			line(
				"M64 14Q54 140 62 262M128 14Q136 130 122 258M190 14Q182 140 192 260M244 16Q254 130 246 258",
				"#8f2c46",
				8,
			) +
			line("M92 16Q84 120 92 240M216 16Q222 120 214 240", "#d9667e", 6),
	);
	const unveiled = picture(
		"mirror on the other side of the wall",
		290,
		340,
		() => rim() + box(26, 24, 238, 292, "#cdeefa", 22) + shape("M60 240L170 60H214L84 284z", "#ffffff66"),
	);

	return {
		row: {
			configId: 4038,
			levelName: "他在看什么",
			title: "他在看什么？我也要看！\n梯子缺十根横档，找长的来凑",
			time: 120,
			tipType: "E",
		},
		card: { at: [190, 350], width: 590 },
		...itemScene(Level4038, {
			place: park({ width: 1650, only: ["trees"] }),
			things: () => [
				twoLooks("jing_zi", veiled, unveiled).at(222, 330),
				// He stands on something behind the wall, with his eye at the glass.
				person(
					"he",
					"man-detective",
					{ clothes: "suit", top: "brown" },
					{ idle: posing({ handL: [70, -50], handR: [96, 190], lean: -9 }, { back: true }) },
				)
					.at(150, 100)
					.scaled(1),
				thing("wall", brickWall({ width: 1650, height: 335 })).at(0, 32),
				twoLooks("men", door(shed), door({ ...shed, open: true })).at(-560, 20),
				thing("", icon("backpack", 180)).at(-292, -250).above(1),
				thing("lan_zi", icon("basket", 200)).at(-210, -440).above(1),
				thing("", icon("bucket", 170)).at(514, -128).above(1),
				thing("", bench({ width: 300, height: 150 })).at(500, -330),
				thing("", shadow).at(52, -55).scaled(1.25, 1),
				thing("ti_zi", rails).at(0, -55).scaled(1.3, 1).inSight(),
				Object.entries(LONG).map(([key, look]) => thing(`rung ${key}`, look).hidden()),
				person(
					"nv",
					"girl",
					{ build: "small", clothes: "tshirt", top: "yellow" },
					{
						climb,
						// Where is the first rung?
						idle: posing(
							{ handL: [82, 124], handR: [82, 150], head: -8, up: 6, legR: 34 },
							{ face: "alarmed", looks: "up", carries: true },
						),
						// Up there the rails have come to an end, so he keeps his balance.
						balances: posing(
							{ handL: [132, 184], handR: [132, 176], lean: -4 },
							{ face: "alarmed", looks: "right" },
						),
						stares: shock(),
						laughs: laugh(),
					},
				)
					.at(0, -440)
					.scaled(1.9),
				twoLooks("la_ji_tong", dustbin(), dustbin(true)).at(290, -130).above(1),
				group(
					"padPop",
					thing("", glass),
					person("twin", "man-detective", { clothes: "suit", top: "brown" }, { idle: adore() })
						.at(0, -215)
						.scaled(1.12),
				)
					.at(0, -110)
					.above(18)
					.hidden(),
			],
			onto: "ti_zi",
			speaker: "nv",
			items: {
				liang_yi_gan: {
					look: turned(LONG.liang_yi_gan, -72, 130, 210),
					at: [-272, -90],
					hint: "左边红书包旁的晾衣杆，拖到梯子上",
					says: "晾衣杆！衣服先穿湿的。",
				},
				bian_zi: {
					look: turned(LONG.bian_zi, 74, 130, 210),
					at: [290, -8],
					hint: "垃圾桶盖往上划开，鞭子拖到梯子上",
					says: "鞭子拉直了，也是一根棍！",
				},
				bang_qiu_gun: {
					look: turned(LONG.bang_qiu_gun, 66, 130, 210),
					at: [-200, -330],
					hint: "篮子里的棒球棍拖到梯子上",
					says: "棒球棍，全垒打！……别打滑。",
				},
				lu_deng: {
					look: turned(LONG.lu_deng, -74, 130, 210),
					at: [472, -24],
					hint: "右边倒着的路灯，拖到梯子上",
					says: "路灯都倒了，还亮着呢，敬业！",
				},
				guan_zi: {
					look: LONG.guan_zi,
					at: [490, -320],
					hint: "右边长椅上的水管，拖到梯子上",
					says: "水管！谁家今天洗不了澡？",
				},
				gun_zi: {
					look: LONG.gun_zi,
					at: [-420, -130],
					hint: "左边地上的木棍，拖到梯子上",
					says: "木棍上还长着叶子，新鲜！",
				},
				tuo_ba: {
					look: turned(LONG.tuo_ba, 82, 130, 210),
					at: [-528, -30],
					hint: "点开左边的小门，拖把拖到梯子上",
					says: "拖把踩着软软的，还出水！",
				},
				she: {
					look: LONG.she,
					at: [650, -436],
					hint: "最右边的蛇拖到梯子上，叫它绷直",
					says: "蛇哥，绷直！千万别打哈欠！",
				},
				zhao_pai: {
					look: turned(LONG.zhao_pai, 70, 130, 210),
					at: [548, -44],
					hint: "右边的招牌拖到梯子上",
					says: "招牌借一下！老板，今天歇业吧。",
				},
				men_pai: {
					look: turned(LONG.men_pai, -76, 130, 210),
					at: [-702, -42],
					hint: "最左边的门牌拖到梯子上",
					says: "门牌！快递员要找一天了。",
				},
				men: { by: "tap" },
				la_ji_tong: { by: "up" },
			},
			voices: { nv: "girl", he: "man", twin: "man" },
			lines: {
				1: ["nv", "他都看三天了！墙那边有什么？"],
				8: ["nv", "到顶啦！让我看看……"],
				9: ["nv", "……镜子？！他看自己，看了三天！"],
				14: ["he", "嘘，别吵。我还没看够。"],
			},
		}),
	};
});
