import { Level4231 } from "../../game/subLevelCode4/Level4231";
import { animalEye } from "../kit/animalEye";
import { combined } from "../kit/combined";
import { adore, breathe, comeIn, jump, point, portrait, posing, shock } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import {
	at,
	box,
	disc,
	faint,
	hang,
	line,
	markup,
	mirrored,
	oval,
	picture,
	resized,
	shape,
	stand,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, door, longArm, painting, shelf, table, windowFrame } from "../kit/things";
import { consortHat, emperorHat } from "../kit/things/court";
import { scarf } from "../kit/things/scarf";
import { worn } from "../kit/worn";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { animal, person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4231, () => {
	/** The late emperor, as he looks since the fire. */
	const soot = picture("soot", 100, 100, () =>
		faint(
			0.6,
			oval(24, 70, 18, 12, "#3b3440") + oval(74, 44, 14, 9, "#3b3440") + oval(62, 84, 22, 10, "#3b3440"),
		),
	);
	const frightened = combined(
		painting({ width: 140, height: 150, motif: "free" }),
		[portrait("man-beard", 82, { face: "alarmed" }), 0, -18],
		[emperorHat, 0, 34, 0.36],
		[soot, 0, -4],
	);
	const hanger = picture(
		"hanger",
		110,
		56,
		() => box(43, 0, 24, 12, "#7a4a21", 4) + line("M55 8V24L14 50H96L55 24", "#a8734a", 6),
	);
	/** Where a flame was. */
	const fumes = picture(
		"thread of smoke",
		70,
		110,
		() =>
			line("M34 104q-22 -22 0 -44t4 -50", "#857b8c", 11) + line("M34 102q-20 -22 2 -43t4 -47", "#b7afbd", 5),
	);
	const scorched = combined(worn(icon("dress", 110), "burnt"), [fumes, 30, 26, 0.7]);

	/** The baby's head, as it is drawn on its shoulders: horns, snout and large eyes. */
	const headOf = () =>
		shape("M102 56L92 12L128 42zM186 48L206 8L214 62z", "#ffd76a") +
		lit("#5cc067", (fill) => disc(150, 112, 80, fill)) +
		lit("#86d88c", (fill) => oval(106, 142, 54, 36, fill)) +
		disc(84, 130, 5, "#2f6b3a") +
		disc(106, 126, 5, "#2f6b3a") +
		oval(82, 158, 17, 12, "#7a2f33") +
		[
			[112, 90],
			[172, 94],
		]
			.map(([x, y]) => animalEye(x, y, 25, { looks: [-0.8, -0.6], iris: "#c98a17" }))
			.join("") +
		oval(190, 134, 15, 9, "#ff9f9f");
	const head = picture("baby dragon's head", 170, 190, () => at(-52, -6, headOf()));

	/** It looks round to the emperor. */
	const hiccup = picture(
		"dragon with a hiccup",
		330,
		150,
		() =>
			at(95, -4, mirrored(140, at(0, 0, markup(head), 0.82))) + at(330, 18, markup(icon("fire", 110)), 1, 90),
	);

	const pane = windowFrame({ width: 190, height: 190 });
	const curtains = (isCharred: boolean) =>
		picture(
			`curtains ${isCharred}`,
			214,
			210,
			() =>
				[
					[2, 0],
					[150, 1],
				]
					.map(([x, right]) => {
						const hem = isCharred ? (right ? 120 : 150) : 196;
						const cloth = (color: string, to: number) =>
							shape(
								`M${x} 8H${x + 62}L${x + 56} ${to}L${x + 42} ${to - 14}L${x + 30} ${to + 4}L${x + 16} ${to - 12}L${x + 4} ${to}z`,
								color,
							);
						return (
							(isCharred ? cloth("#3a2430", hem + 12) : "") +
							cloth("#c8463f", hem) +
							line(`M${x + 18} 12V${hem - 16}M${x + 42} 12V${hem - 18}`, "#9c2f33", 5)
						);
					})
					.join("") + box(0, 0, 214, 12, "#e0a93f", 6),
		);
	/** The little one has looked out of the window. */
	const burning = combined(curtains(true), [icon("fire", 92), -72, -38], [icon("fire", 76), 74, -4]);
	const desk = picture("small table", 130, 190, () => stand(table({ width: 130, height: 90 }), 65, 190));
	/** Just out of its egg: all head, and already on fire. */
	const baby = picture(
		"baby dragon",
		400,
		300,
		() => at(100, 0, body()) + at(190, 92, markup(icon("fire", 168)), 1, 90),
	);
	const body = () =>
		lit("#4fae5a", (fill) => shape("M190 282Q300 296 288 214Q284 186 262 196Q264 246 196 236z", fill)) +
		shape("M262 200L256 168L294 178L290 216z", "#ff9a3d") +
		shape("M214 200Q262 130 288 160Q270 166 272 184Q250 182 246 204Q230 200 220 222z", "#ff9a3d") +
		lit("#5cc067", (fill) => oval(160, 232, 68, 62, fill)) +
		oval(142, 240, 42, 46, "#ffeab0") +
		line("M108 226H176M104 246H180M112 266H172", "#eccb83", 5) +
		lit("#4fae5a", (fill) => oval(118, 286, 30, 14, fill) + oval(188, 286, 32, 14, fill)) +
		headOf() +
		lit("#4fae5a", (fill) => oval(92, 216, 13, 24, fill) + oval(212, 222, 13, 24, fill));
	/** What is left of the egg sits well on its head. */
	const shell = picture(
		"half a shell",
		90,
		60,
		() =>
			shape("M4 56Q4 4 45 4Q86 4 86 56l-14 -12l-14 12l-13 -12l-13 12l-14 -12z", "#eeb27c") +
			oval(32, 22, 9, 6, "#ffdcb8") +
			oval(62, 30, 6, 5, "#d48f58"),
	);
	/** Nobody is in it any more. */
	const hatched = picture(
		"broken eggshell",
		100,
		110,
		() =>
			shape("M10 60L24 74L37 60L50 74L63 60L76 74L90 60Q90 108 50 108Q10 108 10 60z", "#eeb27c") +
			oval(30, 88, 6, 5, "#d48f58") +
			oval(66, 92, 8, 5, "#d48f58") +
			at(2, 14, markup(shell), 0.94, -13),
	);
	/** Where it has hiccuped. */
	const burnt = picture("burnt table top", 110, 90, () =>
		[
			oval(55, 66, 46, 13, "#2f2430"),
			oval(55, 64, 30, 7, "#5a3a2c"),
			line("M40 58q-12 -14 0 -26t0 -26M68 56q-10 -12 0 -22t0 -20", "#8a7f8c", 7),
		].join(""),
	);
	const steps = combined(
		// Flat on the floor.
		picture("trail", 220, 110, () =>
			[
				[40, 70, 20],
				[104, 34, 34],
				[170, 66, 24],
			]
				.map(
					([x, y, turn]) =>
						`<g transform="translate(${x} ${y}) scale(1 .55)">${at(0, 0, hang(icon("paw-prints", 74), 0, 0), 1, turn)}</g>`,
				)
				.join(""),
		),
	);

	return {
		row: {
			configId: 4231,
			levelName: "宫里有条小龙",
			title: "小龙破壳了！收拾好痕迹，藏好它再开门",
			time: 180,
			tipType: "E",
		},
		card: { at: [70, -10], width: 740 },
		...spotScene(Level4231, {
			place: palace({ only: [] }),
			things: [
				// What it has had to play with stands together.
				thing("", shelf({ width: 214, height: 400, rows: 3, goods: "none", color: "#c98a5a" })).at(-268, 24),
				improves("chuang_hu", combined(pane, [burning, 0, 0]), combined(pane, [curtains(false), 0, 0]))
					.at(-270, 350)
					.inSight(),
				improves("bj2", frightened, icon("framed-picture", 150)).at(255, 345),
				thing("", hanger).at(124, 492),
				improves("yi_fu", scorched, icon("dress", 120)).at(124, 375).inSight(),
				exchanged("bo_lang_gu", "bone", "drum", -318, 112, 84),
				exchanged("wawa", "skull", "teddy-bear", -226, 112, 84),
				exchanged("suan_ling_shi", "hot-pepper", "cherries", -318, -20, 84),
				improves(
					"men",
					door({ width: 200, height: 410, color: "#b4453a" }),
					door({ width: 200, height: 410, color: "#b4453a", open: true }),
				).at(265, -170),
				person(
					"huangshang",
					"man-beard",
					{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
					{ idle: point(), come: comeIn(), gapes: shock() },
				)
					.at(250, -190)
					.scaled(0.85)
					.hidden(),
				exchanged("yao_lan", "empty-nest", "basket", -258, -144, 130),
				improves("chuang", steps, bed({ width: 200, height: 130 })).at(-262, -285),
				improves("zhuo_zi", combined(desk, [burnt, 0, 12]), combined(desk, [icon("teapot", 84), 0, 38])).at(
					-146,
					-285,
				),
				nearer(
					person(
						"nv1",
						"woman-curly-hair",
						{ clothes: "robe", top: "sky", trim: "gold", hat: consortHat },
						{
							later: breathe(),
							idle: posing(
								{ handL: [128, 210], handR: [64, 216], lean: 11, head: -9 },
								{ face: "alarmed", watches: "down right" },
							),
							"4231_12": adore(),
							"4231_13": posing(
								{ handL: [34, 22], handR: [34, 22] },
								{ face: "happy", talks: true, carries: true },
							),
							"4231_15": shock(),
						},
						{
							yifu_2: { wears: scarf() },
							yifu_4: { wears: resized(head, 0.82) },
							hiccups: { wears: hiccup },
							burns: { wears: icon("fire", 110) },
						},
					)
						.at(-36, -276)
						.scaled(1.1),
					1.04,
				),
				draggable(animal("long", baby, { size: 383 }, { idle: jump() }), "12").at(206, -292),
				grabber(longArm("#f8c8a4", "smooth", "#f5b730")),
			],
			tray: { columns: 7, cell: 94, mix: 3 },
			speaker: "nv1",
			spots: {
				1: { look: "drum", onto: "bo_lang_gu", hint: "谁啃过的？换个玩具", says: "小鼓！比啃骨头文明。" },
				2: { look: "dress", onto: "yi_fu", hint: "衣服热得冒烟了", says: "裙子换一条。那条……有点焦。" },
				3: {
					look: "bucket",
					onto: "chuang_hu",
					hint: "窗口那么亮，不是太阳",
					says: "灭了！就说今天太阳特别大。",
				},
				4: {
					look: "teddy-bear",
					onto: "wawa",
					hint: "有个娃娃，瘦得只剩这个了",
					says: "换只小熊！只许抱，不许啃。",
				},
				5: {
					look: "basket",
					onto: "yao_lan",
					hint: "这个窝像鸟的，不像宫里的",
					says: "摇篮！它尾巴得盘三圈。",
				},
				6: {
					look: "framed-picture",
					onto: "bj2",
					hint: "墙上的人被吓晕了",
					says: "换张画！先皇的眉毛烧没了。",
				},
				7: {
					look: hatched,
					lands: { at: [10, 272], size: 112, on: "long", look: shell },
					says: "这是你的壳，别再钻回去了。",
				},
				8: {
					look: "bed",
					onto: "chuang",
					hint: "一路的脚印，通到哪儿？",
					says: "床挡住脚印。别问床为什么在这儿。",
				},
				9: {
					look: "cherries",
					onto: "suan_ling_shi",
					hint: "别再喂它辣的了！",
					says: "吃樱桃！再吃辣椒，房顶就没了。",
				},
				11: {
					look: "teapot",
					onto: "zhuo_zi",
					hint: "桌子炸了，摆点体面的",
					says: "摆壶茶。茶已经自己烧开了。",
				},
				baibu: { look: "scarf", onto: "nv1", hint: "先给怀里垫块布", says: "先垫块布，它的肚皮烫。" },
				12: { onto: "nv1", hint: "垫好布，再把它抱进怀里", says: "乖，别喷火。……嗝，冒烟了。" },
				13: { look: "key", onto: "men", hint: "都好了再开门", says: "来了来了！皇上请进！" },
			},
			voices: { nv1: "woman", huangshang: "oldMan" },
			lines: {
				29: ["nv1", "还没藏好！皇上就在门外！"],
				1: ["nv1", "我就捡了个蛋！\n它喷火？！"],
				8: ["nv1", "烫烫烫！衣服着了！"],
				14: ["huangshang", "朕才是真龙！……那它是谁？！"],
				15: ["huangshang", "爱妃，你怀里……是什么？"],
				16: effect("pop", "4231_hatch"),
				18: ["huangshang", "救火——！"],
				28: ["nv1", "它只认架子上那根辣椒！先把那个换掉。"],
				27: ["nv1", "它要人抱，不要熊！架子上那颗脑袋才该换。"],
				26: ["nv1", "它张着手要我抱！可它烫得像炭！"],
				22: ["nv1", "等等！它太烫，我这袖子隔不住！"],
				23: ["nv1", "它一离开人就喷火！得有人抱着！"],
				24: ["nv1", "它才不怕烫，怕烫的是我！"],
				25: ["nv1", "别放窝里，它又该钻回去了！"],
				20: ["nv1", "是……暖手炉！会自己走的那种。"],
			},
		}),
	};
});
