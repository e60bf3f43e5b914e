import { Level4289 } from "../../game/subLevelCode4/Level4289";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	cheer,
	dance,
	hit,
	hug,
	keeping,
	phone,
	shiver,
	sit,
	watching,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { palace } from "../kit/places";
import {
	at,
	box,
	disc,
	faint,
	hang,
	line,
	type Markup,
	markup,
	picture,
	repainted,
	shape,
	times,
} from "../kit/shapes";
import { FIRELIGHT, LAMPLIGHT, SCREEN, shining, unlit } from "../kit/shining";
import { bed, cupboard, door, shelf } from "../kit/things";
import { level } from "../level";
import { barScene } from "../scene/barScene";
import { motto } from "../scene/motto";
import { animal, meter, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";
import { veil } from "../scene/veil";
import { words } from "../scene/words";

export default level(Level4289, () => {
	const gate = { style: "palace", width: 180, height: 360 } as const;
	/** The stars, and where everybody else lives. */
	const OUTSIDE = combined(
		door({ ...gate, open: true }),
		[
			picture(
				"sky over the moon",
				120,
				330,
				() =>
					box(0, 0, 120, 330, "#101638") +
					times(14, (i) => disc(10 + ((i * 47) % 102), 14 + ((i * 83) % 250), 2 + (i % 2), "#ffffff")) +
					shape("M0 286Q60 264 120 286V330H0z", "#b9c3d6"),
			),
			0,
			-8,
		],
		[icon("globe-showing-asia-australia", 84), 0, 60],
	);

	/** Through the ice one sees what hangs in it. */
	const inIce = picture(
		"coat in the ice",
		96,
		112,
		() =>
			box(0, 0, 96, 112, "#6f9fc4", 8) +
			box(5, 5, 86, 102, "#cfeaf9", 6) +
			hang(icon("coat", 84), 48, 58) +
			faint(0.38, box(5, 5, 86, 102, "#dff4ff", 6)) +
			line("M12 40L36 12M14 60L54 14M70 98L86 78", "#ffffff", 5) +
			shape("M0 0H96V10L88 30L80 12L70 22L62 12L50 36L40 12L30 20L20 12L10 34L0 12z", "#f4fcff"),
	);
	/** Nothing opens it but fire. */
	const frozen = combined(
		cupboard({ width: 130, height: 150, doors: 1, color: "#a9d4ee" }),
		[inIce, 0, 8],
		[icon("snowflake", 44), 38, -42],
	);

	/** It was too warm for so much fur: it lies round the rabbit now. */
	const BALD = picture(
		"bald rabbit",
		230,
		200,
		() =>
			at(
				22,
				3,
				repainted(markup(icon("rabbit-face", 186)), {
					"#cdc4d6": "#ffc4b0",
					"#a99fb8": "#eba08c",
					"#f6f3f9": "#ffe2d6",
					"#efeaf4": "#ffe2d6",
				}),
			) +
			line("M104 44q-6 -16 -14 -18M115 42v-20M126 44q6 -16 14 -18", "#8d8798", 4) +
			times(9, (i) => disc(22 + i * 23, 184 - (i % 3) * 9, 17, i % 2 ? "#cdc4d6" : "#b8aec4")),
	);

	const BRAZIER = shining(
		picture(
			{ name: "brazier", shines: FIRELIGHT },
			150,
			150,
			() =>
				hang(icon("fire", 92), 75, 52) +
				times(5, (i) => disc(39 + i * 18, 88 - (i % 2) * 8, 13, i % 2 ? "#ff7a2f" : "#4a3a36")) +
				shape("M14 86H136L116 126H34z", "#b98a3c") +
				box(10, 80, 130, 12, "#d9ab55", 6) +
				line("M42 126L32 146M108 126L118 146", "#8f6726", 9),
		),
		{ ...LAMPLIGHT, reach: 1250 },
	);

	/** What is left of the cupboard. */
	const board = (y: number, angle: number) =>
		at(
			10,
			y,
			box(0, 0, 170, 32, "#b9743c", 5) +
				box(0, 0, 170, 8, "#d9975a", 4) +
				line("M24 20H92M112 18H150", "#8a5427", 3) +
				disc(12, 16, 5, "#5b5568") +
				disc(158, 16, 5, "#5b5568"),
			1,
			angle,
		);
	const BOARDS = picture("boards", 190, 100, () => board(62, -3) + board(34, 4) + board(12, -4));
	const nailedUp = combined(
		door(gate),
		[picture("upper board", 190, 60, () => board(20, -6)), 0, -60],
		[picture("lower board", 190, 60, () => board(8, 6)), 0, 50],
	);

	const QUILT = picture(
		"folded quilt",
		120,
		76,
		() =>
			box(0, 4, 120, 72, "#e5525f", 20) +
			line("M38 10V70M80 10V70", "#b93449", 5) +
			box(0, 4, 120, 22, "#fff3e0", 11),
	);
	const WRAPPED = picture(
		"quilt round her",
		250,
		240,
		() =>
			shape(
				"M52 22Q6 90 10 200Q60 244 125 232Q190 244 240 200Q244 90 198 22Q160 60 125 62Q90 60 52 22z",
				"#e5525f",
			) +
			line("M125 64Q112 140 125 230M70 60Q40 130 48 214M180 60Q210 130 202 214", "#b93449", 6) +
			line("M52 22Q90 60 125 62Q160 60 198 22", "#fff3e0", 20),
	);
	/** A tube that glows when one blows at it. */
	const TINDER = picture(
		"tinder",
		110,
		110,
		() =>
			hang(icon("fire", 52), 82, 26) +
			line("M24 92L70 44", "#b97a3e", 24) +
			line("M30 86L40 76", "#8a5427", 24),
	);

	/** The earth is nearly full: its light falls in through the door. */
	const earthlight = unlit(
		picture(
			"earthlight on the floor",
			630,
			200,
			() =>
				faint(0.5, shape("M460 0H630L500 196H20z", "#c9ecff")) +
				faint(0.3, shape("M490 0H610L420 196H150z", "#f2fbff")),
		),
	);
	/** What her breath has left of the pane: the wind comes in. */
	const hole = (): Markup =>
		shape(
			"M96 120L134 132L150 92L176 126L214 108L206 146L244 166L204 182L208 220L172 200L142 226L136 190L92 186L120 158z",
			"#0b1026",
		) +
		line(
			"M96 120L50 92M150 92L142 40M214 108L250 62M244 166L300 172M208 220L236 268M142 226L122 276M92 186L40 210",
			"#dff0ff",
			4,
		);
	/** Rice paper, with the folds of the scroll that it was. */
	const paper = (): Markup =>
		disc(215, 215, 190, "#f3e6c8") +
		line("M120 52V378M215 26V404M310 52V378", "#e0cda3", 5) +
		line("M52 120H378M26 215H404M52 310H378", "#b0664a", 9);
	/** A round window, and behind it the only tree that grows up here. */
	const moonGate = (isPapered: boolean) =>
		picture(
			{ name: `moon window ${isPapered}`, window: "bright" },
			430,
			430,
			() =>
				disc(215, 215, 212, "#8a4a3a") +
				disc(215, 215, 198, "#e7c37a") +
				disc(215, 215, 190, "#1b2450") +
				times(26, (i) => disc(60 + ((i * 97) % 310), 60 + ((i * 61) % 230), 2 + (i % 3), "#dfe9ff")) +
				shape("M45 300Q130 262 215 284T385 300A190 190 0 0 1 45 300z", "#c9d3e6") +
				line("M318 300Q306 226 318 150M314 222Q342 196 350 160M312 240Q282 206 274 166", "#5b4238", 13) +
				disc(312, 130, 42, "#e3b548") +
				disc(268, 152, 32, "#d2a03c") +
				disc(346, 160, 30, "#f0c960") +
				(isPapered ? paper() : hole()) +
				line("M66 96Q140 14 250 28", "#f4fcff", 8),
		);
	/** Both shiver; one hand lies on the rabbit. */
	const shivers = shiver({ face: "freezing" });
	const huddles = keeping(shivers, { handL: [24, 84], handR: [16, 112], lean: 5 });

	/** They have grown down from the beams since she moved in. */
	const icicles = picture(
		"icicles",
		760,
		190,
		() =>
			// The beam that they hang from.
			box(0, 0, 760, 34, "#8a5a4a") +
			box(0, 0, 760, 9, "#a9735e") +
			shape(
				`M0 24H760V40${times(19, (i) => {
					const right = 760 - i * 40;
					return `Q${right - 12} 46 ${right - 20} ${64 + ((i * 53) % 7) * 20}Q${right - 28} 46 ${right - 40} 36`;
				})}z`,
				"#bfe6fb",
			) +
			line(
				times(19, (i) => `M${12 + i * 40} 18V${40 + ((i * 37) % 5) * 9}`),
				"#f4fcff",
				6,
			),
	);

	return {
		row: {
			configId: 4289,
			levelName: "月亮上好冷",
			title: "广寒宫零下一百度！让嫦娥暖和过来",
			time: 120,
			tipType: "E",
		},
		card: { without: ["hei"] },
		...barScene(Level4289, {
			place: palace({ only: [], wall: "#9db8dc", floor: "#a9c3dd", ownLamp: true }),
			// A larger robe would hide the wardrobe.
			isFixed: true,
			things: (acts) => [
				motto("广寒宫", "old", -70),
				twoLooks("chuanghu", moonGate(false), moonGate(true)).at(-140, 196).scaled(1.08),
				thing("icicles", icicles).at(0, 512),
				// The earth shines in.
				twoLooks("men", shining(OUTSIDE, { ...SCREEN, reach: 1250 }), nailedUp).at(275, -60),
				thing("", earthlight).at(30, -338),
				meter("heatLabel", 10, "thermometer").at(228, 334).scaled(0.56),
				words("温度：-100°C", 28, [218, 48], 0x5a4a3a, "degrees").at(245, 358),
				twoLooks("guizi", frozen, shelf({ width: 130, height: 150, rows: 1, goods: "none" })).at(135, -185),
				thing("chuang", bed({ width: 340, height: 170, blanket: "#7f9fe0" }))
					.at(-60, -180)
					.hidden(),
				person(
					"huanhuan",
					"woman",
					{ clothes: "robe", top: "pink", trim: "gold" },
					{ ...acts("huanhuan"), idle: watching("right", huddles), "4289_12": dance() },
					{ yifu: { top: "beige" } },
				)
					.at(-62, -272)
					.scaled(1.3),
				animal(
					"taijian",
					"rabbit-face",
					{ size: 215, mirrored: true },
					{ ...acts("taijian"), idle: shiver(), glad: breathe({ face: "happy" }) },
				).at(-258, -300),
				animal("tuotu", BALD, { size: 190 }, { shivers: shiver() }).at(-258, -300).hidden(),
				veil("hei", "#141a33", 80),
			],
			speaker: "huanhuan",
			items: {
				yifu: {
					look: "coat",
					at: [135, -190],
					onto: "huanhuan",
					plays: adore(),
					hint: "火折子先给她，再拿地上的火去烤柜子，里面有外套",
					says: "棉袄！飘飘欲仙？不飘了，真暖和。",
				},
				beizi: {
					look: QUILT,
					at: [135, -92],
					onto: "huanhuan",
					lands: { at: [0, 116], size: 250, on: "huanhuan", part: "body", look: WRAPPED },
					plays: hug({ thing: null }),
					hint: "点上蜡烛，柜子顶上有床被子，给她",
					says: "被子裹三圈，仙女变粽子。",
				},
				huo: { look: TINDER, at: [60, -325], onto: "guizi" },
				guizi: { by: "tap" },
				men: { by: "tap" },
				muban: {
					look: BOARDS,
					at: [135, -225],
					onto: "men",
					hint: "门漏风！柜子空了，可以劈成木板",
					says: "把门钉好！月亮上哪来的风？",
				},
				1: {
					look: "candle",
					onto: ["huanhuan", "guizi"],
					lands: { at: [-325, -318], size: 110 },
					plays: adore({ thing: null }),
					hint: "先来点光",
					says: "有光了！……兔子？你一直在这儿？",
				},
				2: {
					look: "mobile-phone",
					onto: "huanhuan",
					plays: phone,
					lands: { at: [8, 106], size: 80, on: "taijian" },
					hint: "打个电话，叫人送点热的",
					says: "喂，外卖吗？送到月亮……要配送费？",
				},
				3: {
					look: TINDER,
					onto: "huanhuan",
					plays: cheer({ thing: null }),
					hint: "小小一把火",
					says: "火苗！让我抱抱……哎，烫！",
				},
				4: {
					look: "bed",
					onto: "huanhuan",
					plays: sit({ face: "asleep" }),
					hint: "石头床太硬太凉",
					says: "床垫！睡了四千年石头，腰都直了。",
				},
				5: {
					look: "scroll",
					onto: "chuanghu",
					hint: "窗户破了，糊一糊",
					says: "窗户糊好！地球上老有人盯着我看。",
				},
				6: {
					look: BRAZIER,
					onto: "huanhuan",
					lands: { at: [185, -315], size: 150 },
					plays: cheer({ thing: null }),
					hint: "屋子中间放个热乎的",
					says: "火盆！兔子，过来烤烤……只是烤火！",
				},
				7: {
					look: "flute",
					onto: "huanhuan",
					plays: dance(),
					hint: "动起来就不冷了",
					says: "吹笛子，跳支舞！全身都热了！",
				},
				8: {
					look: "axe",
					onto: ["guizi", "taijian"],
					plays: hit,
					says: "兔子，劈得好！板子有了，门还漏着风呢！",
				},
			},
			voices: { huanhuan: "woman", taijian: "animal", tuotu: "animal" },
			lines: {
				1: ["huanhuan", "当神仙……怎么没……没人说……这么冷！"],
				20: ["huanhuan", "别敲冰柱！掉下来砸着兔子！"],
				31: ["huanhuan", "它有毛，我没有！给我！"],
				13: ["huanhuan", "二十六度！春天来啦！"],
				17: ["huanhuan", "柜子解冻了！我四千年前的棉袄！"],
				18: ["huanhuan", "别劈！我的棉袄还冻在里面！"],
				30: ["huanhuan", "等等！黑乎乎的，先给我照个亮！"],
				21: ["huanhuan", "等等！这柜子我还有用！"],
				22: ["huanhuan", "冻得死死的，拉不开！棉袄还在里面！"],
				23: ["huanhuan", "桂花树别砍！吴刚砍了四千年，白砍。"],
				24: ["huanhuan", "我冻硬了，可不是柴火！"],
				28: ["huanhuan", "冰柱自己会化！火给我拿着！"],
				32: ["huanhuan", "先给我！我比柜子还冷！"],
				33: ["huanhuan", "蜡烛给我拿着，我来照！"],
				29: ["huanhuan", "别劈门！本来就漏风！"],
				25: ["huanhuan", "这门关不上，得拿硬东西钉死！"],
				26: ["huanhuan", "堵门？那我睡哪儿？"],
				27: ["huanhuan", "纸糊的门，兔子打个喷嚏就飞了！"],
				16: ["huanhuan", "咦，兔子，你的毛呢？！"],
				19: ["tuotu", "热得全脱了……现在又冷了。"],
			},
		}),
	};
});
