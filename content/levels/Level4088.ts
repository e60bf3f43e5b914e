import { CROWD_4088, Level4088 } from "../../game/subLevelCode4/Level4088";
import { byHandle } from "../kit/byHandle";
import {
	ail,
	BEHIND,
	type HeadName,
	handsOn,
	type Look,
	laugh,
	type Motion,
	motion,
	portrait,
	posing,
	shakeHead,
	shock,
	sweat,
	talk,
	think,
	walk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { at, box, cutTo, hang, line, markup, picture } from "../kit/shapes";
import { bars } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4088, () => {
	/** They stand in a half circle before him: the nearest ones have their backs to us. */
	const CROWD: Readonly<
		Record<string, readonly [HeadName, Look, at: readonly [x: number, y: number, size: number]]>
	> = {
		truant: ["woman-curly-hair", { clothes: "shirt", top: "teal" }, [-296, -326, 0.84]],
		neighbour: ["older-person", { clothes: "tunic", top: "sky" }, [304, -326, 0.84]],
		lazy: ["man-curly-hair", { clothes: "tshirt", top: "yellow" }, [-146, -330, 0.86]],
		gourmet: ["man-wearing-turban", { clothes: "shirt", top: "orange", build: "fat" }, [154, -330, 0.86]],
		miser: ["man-beard", { clothes: "suit", top: "brown" }, [-226, -424, 0.68]],
		singer: ["woman-artist", { clothes: "frock", top: "purple" }, [236, -424, 0.68]],
		pupil: ["boy", { build: "small", clothes: "sporty", top: "green" }, [92, -426, 0.68]],
		hurried: ["woman-blonde-hair", { clothes: "suit", top: "red" }, [-84, -426, 0.68]],
	};
	/** What she films. */
	const filming = picture(
		"phone that films him",
		92,
		132,
		() =>
			box(0, 0, 92, 132, "#2b2f3d", 14) +
			box(7, 9, 78, 112, "#bfe6f7", 8) +
			hang(portrait("man-red-hair", 80, { face: "straining" }), 46, 66),
	);
	/** Each makes fun of him in a way of his own. */
	const GAPES: Readonly<Record<string, Motion>> = {
		lazy: posing({ handL: [70, 40], handR: [150, 176], lean: -7 }, { watches: "up right", mouth: "grin" }),
		singer: posing({ handL: [60, 168], handR: [60, 168], lean: 4 }, { watches: "up left", mouth: "small" }),
		miser: posing(
			{ handL: BEHIND, handR: BEHIND, lean: -10, head: -4 },
			{ watches: "up right", mouth: "grin" },
		),
		pupil: posing({ handL: [112, 236], handR: [70, 30], lean: -4, head: 5 }, { back: true }),
		gourmet: posing({ handL: [20, 74], handR: [18, 70], lean: 7 }, { watches: "up left", mouth: "grin" }),
		truant: posing({ handL: [70, 40], handR: [16, 150], lean: -4 }, { watches: "up right" }),
		hurried: posing(
			{ handL: [70, 30], handR: [112, 236], lean: -3 },
			{ back: true, carries: true, thing: byHandle(filming, 0.5, 0.58) },
		),
		neighbour: posing(
			{ handL: [40, 176], handR: [70, 40], lean: 3, head: 2 },
			{ watches: "up left", mouth: "talk" },
		),
	};
	const exam = picture(
		"exam paper",
		96,
		120,
		() =>
			box(4, 4, 88, 112, "#ffffff", 5) +
			line("M20 34H76M20 56H76M20 78H50", "#9aa5b5", 7) +
			line("M58 88l8 10l16 -22", "#f0464d", 7),
	);

	/** What he holds out to them, between the bars. */
	const OFFERS = {
		guitar: icon("guitar", 190),
		cap: icon("billed-cap", 160),
		paper: exam,
		form: icon("clipboard", 160),
		garlic: icon("garlic", 150),
		broom: icon("broom", 190),
		camera: icon("camera", 160),
	};

	/** The railing of the park. His body is behind it, and his head on this side, until he is free. */
	const railing = bars({ width: 1116, height: 400 });
	/** We stand right before him. */
	const NEAR = 1.6;
	/** From his neck down he is behind it. */
	const belowNeck = picture("railing below the neck", 1116, 400, () =>
		cutTo(0, 170, 1116, 230, at(0, -170, markup(railing))),
	);

	return {
		row: {
			configId: 4088,
			orderId: 9916,
			levelName: "别看我了",
			title: "头卡住了，还有八个人围观！\n把他们一个个送走",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
			state: 2,
		},
		card: { at: [0, 130], width: 700 },
		...itemScene(Level4088, {
			place: park({ only: ["trees"] }),
			things: (acts) => [
				banner("禁止伸头", 0, 680, "#d2683a"),
				thing("", railing).at(0, 0).scaled(NEAR),
				person(
					"tag",
					"man-red-hair",
					{ clothes: "shirt", top: "blue" },
					{
						// He pushes himself off, and stays where he is.
						idle: handsOn(posing({ legL: -4, legR: 4 }, { face: "straining", carries: true }), {
							left: [-148, 86],
							right: [148, 86],
						}),
						free: think,
						offers: motion(1.2, { face: "happy" }, (share) => {
							const up = 78 + 6 * Math.sin(2 * Math.PI * share);
							return { handL: [64, up], handR: [64, up] };
						}),
						// As far to the right as the bars let him.
						"looks round": motion(1.6, { face: "sly" }, (share) => ({
							head: -16 - 4 * Math.sin(2 * Math.PI * share),
						})),
					},
				)
					.at(14, -318)
					.scaled(0.95 * NEAR),
				thing("neck rail", belowNeck).at(0, 0).scaled(NEAR),
				thing("whole rail", railing).at(0, 0).scaled(NEAR).hidden(),
				Object.entries(OFFERS).map(([key, what]) => thing(`shown ${key}`, what).at(8, -70).hidden()),
				Object.entries(CROWD).map(([name, [head, look, [x, y, size]]]) =>
					person(name, head, look, {
						...acts(name),
						laughs: laugh,
						walk,
						idle: GAPES[name],
					})
						.at(x, y)
						.scaled(size),
				),
				person(
					"jin_cha",
					"woman-firefighter",
					{ clothes: "uniform", top: "red" },
					{ "4088_10": talk({ face: "tired" }) },
				)
					.at(230, -420)
					.scaled(1.15)
					.hidden(),
			],
			tray: { columns: 7, cell: 96 },
			onto: "tag",
			items: {
				guitar: {
					look: "guitar",
					plays: shock,
					hint: "有人耳朵很灵，最怕跑调",
					says: "他还唱上了？我耳朵先走了！",
				},
				cap: {
					look: "billed-cap",
					plays: shakeHead,
					hint: "帽子一伸，小气鬼就怕了",
					says: "收钱？哎呀，我没带零钱！",
				},
				paper: { look: exam, plays: shock, hint: "围观的还有小学生", says: "别念题！我作业还没写！" },
				form: {
					look: "clipboard",
					plays: shakeHead,
					hint: "赶时间的人，最怕“就耽误两分钟”",
					says: "填问卷？我突然很忙！",
				},
				garlic: {
					look: "garlic",
					plays: ail,
					hint: "鼻子最灵的那位，怕你哈一口气",
					says: "你别……别对着我说话！",
				},
				...Object.fromEntries(CROWD_4088.map((one) => [`asks ${one}`, { by: "tap", onto: one }])),
				tag: {
					by: "right",
					plays: shock,
					hint: "把他的头往右一拨，看见谁了？",
					says: "哎，他认出我了！我还欠他五百！",
				},
				broom: {
					look: "broom",
					plays: sweat,
					hint: "招人扫地，懒人先跑",
					says: "扫地？我腰疼，腿也疼，再见！",
				},
				camera: {
					look: "camera",
					plays: shock,
					hint: "他们拍你，你也拍他们",
					says: "别拍我！我今天请的是病假！",
				},
			},
			voices: {
				singer: "woman",
				miser: "man",
				pupil: "boy",
				hurried: "woman",
				gourmet: "man",
				neighbour: "oldMan",
				lazy: "man",
				truant: "woman",
				tag: "man",
				jin_cha: "woman",
			},
			lines: {
				1: ["tag", "别看了！也别拍了！都散了吧！"],
				10: ["jin_cha", "先生，别动！我来救你。"],
				11: ["jin_cha", "你往后退\n一步试试？"],
				12: ["tag", "原来……可以往后退啊。"],
				13: ["tag", "右边那位，有点眼熟……帮我转个头？"],
				21: ["singer", "别给我，今天他才是主角！"],
				22: ["miser", "送我的？……算了，给他吧！"],
				23: ["pupil", "我不要！卡住的叔叔要不要？"],
				24: ["hurried", "给他！我就看他怎么办。"],
				25: ["gourmet", "能吃吗？不能吃，给他。"],
				26: ["neighbour", "给他，给他！我就看看。"],
				27: ["lazy", "我懒得伸手，找他去！"],
				28: ["truant", "嘘！别给我，给他！"],
			},
		}),
	};
});
