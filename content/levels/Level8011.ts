import { Level8011 } from "../../game/subLevelCode8/Level8011";
import { cheer, phone, posing, shake, shiver, sleep, sweat, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { corridor, room } from "../kit/places";
import { at, box, cutTo, disc, drawing, line, markup, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { sofa } from "../kit/things";
import { pill } from "../kit/ui";
import { level } from "../level";
import { moving, person, uneasy } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { thing } from "../scene/thing";
import { swiped, taps } from "../scene/toolkit";
import { buttonWords } from "../scene/words";

export default level(Level8011, () => {
	/** The wall of the flat, cut through, and the landing behind it. */
	const landing = drawing(
		"landing",
		780,
		2020,
		() =>
			cutTo(
				0,
				0,
				780,
				2020,
				at(-140, -23, markup(corridor({ time: "night", only: ["lamps"], wall: "#6f7fa8" })), 1.35),
			) +
			box(0, 0, 34, 1384, "#b9805a") +
			box(0, 0, 8, 1384, "#d39a70") +
			box(26, 0, 8, 1384, "#94603f"),
	);
	/** The door, seen slantwise from the room. */
	const closed = picture(
		"door of the flat",
		104,
		440,
		() =>
			shape("M0 20L86 0V420L0 440z", "#3f6a78") +
			shape("M5 27L82 9V412L5 431z", "#5a93a4") +
			shape("M18 52L68 40V186L18 194z", "#48808f") +
			shape("M18 246L68 242V378L18 390z", "#48808f") +
			box(86, 0, 18, 424, "#7a3b22", 4) +
			disc(15, 220, 11, "#d9962a") +
			disc(13, 217, 9, "#f9c74a"),
	);
	const open = picture(
		"door of the flat, open",
		190,
		440,
		() =>
			shape("M0 30L150 6V418L0 440z", "#3f6a78") +
			shape("M6 37L144 15V410L6 431z", "#5a93a4") +
			shape("M26 62L124 46V190L26 198z", "#48808f") +
			shape("M26 250L124 246V376L26 390z", "#48808f") +
			disc(20, 224, 11, "#f9c74a"),
	);
	/** It hangs on the wall; something heavy lies in its pocket. */
	const coat = picture(
		"coat on its hook",
		180,
		270,
		() =>
			disc(90, 14, 13, "#8a5a3c") +
			disc(87, 11, 6, "#c98f66") +
			shape("M46 40L2 190Q18 206 38 198L70 90zM134 40L178 190Q162 206 142 198L110 90z", "#c98c2c") +
			shape("M90 10Q124 20 138 48L166 258Q90 276 14 258L42 48Q56 20 90 10z", "#e0a23c") +
			shape("M90 10Q62 30 70 66L90 84L110 66Q118 30 90 10z", "#b97f25") +
			line("M90 84V266", "#b97f25", 5) +
			[112, 150, 188, 226].map((y) => disc(79, y, 6, "#7a4f14")).join(""),
	);
	const pocket = picture(
		"pocket of the coat",
		58,
		62,
		() =>
			box(0, 0, 58, 62, "#c98c2c", 10) + box(0, 0, 58, 14, "#f0bb5e", 7) + line("M10 54H48", "#a8731e", 4),
	);
	const choice = (name: string, text: string, opens: string, x: number) =>
		taps(thing(name, pill(300, 96)), Level8011, "decide6", opens)
			.at(x, -330)
			.hidden()
			.holding(buttonWords(text, 44, [260, 60]).at(0, 4));
	/** The light is off, and somebody is very near. */
	const eyes = drawing("eyes in the dark", 900, 2300, () => {
		const eye = (x: number) => oval(x, 1020, 52, 40, "#ffffff") + disc(x + 6, 1024, 17, "#1a1420");
		return (
			box(0, 0, 900, 2300, "#0d0a14") +
			eye(240) +
			eye(400) +
			line("M176 962L298 990M464 962L342 990", "#0d0a14", 34)
		);
	});

	/** She knocks with one hand. */
	const KNOCKS = { handL: [92, 208], handR: [66, 66], lean: 2, head: 3 } as const;
	/** He holds her part up for her to read. */
	const PROMPTS = { handL: [96, 304], handR: [60, 40], head: 4 } as const;
	const LISTENS = { handL: [60, 60], handR: [100, 134], lean: -5, head: -3 } as const;
	const HANDS_UP = { handL: [96, 262], handR: [96, 262] } as const;

	return {
		row: {
			configId: 8011,
			levelName: "紧急求救",
			title: "半夜有人敲门喊救命！\n多问几句，别上当",
			time: 0,
			tipType: "E",
			lists: ["对话选择", "绝处逢生"],
		},
		...replyScene(Level8011, {
			place: room({ time: "night", plain: true, wall: "#f3d9c0" }),
			things: [
				thing("", landing).at(420, 160),
				person(
					"heiyiren",
					"ninja",
					{ clothes: "robe", top: "black", holds: icon("page-facing-up", 110), holdsIn: "left" },
					{
						idle: posing(PROMPTS, { face: "sly", watches: "left" }),
						say: posing(PROMPTS, { face: "sly", watches: "left", talks: true }),
						"8011_42": sweat({ length: 1.4 }),
						answers3: cheer({ length: 0.8 }),
						answers5: posing({ handL: [20, 20], handR: [20, 20] }, { face: "asleep" }),
						looms: posing(
							{ handL: [110, 250], handR: [110, 250], lean: -6 },
							{ face: "sly", looks: "right" },
						),
						caught: posing(HANDS_UP, { face: "worried", watches: "left" }),
					},
				)
					.at(298, -200)
					.scaled(1.2),
				person(
					"nvSpine",
					"woman-red-hair",
					{ clothes: "tunic", top: "pink" },
					{
						idle: posing(KNOCKS, { face: "worried", watches: "left" }),
						say: posing(KNOCKS, { face: "worried", watches: "left", talks: true }),
						"8011_42": shiver({ length: 1.4 }),
						caught: posing(HANDS_UP, { face: "tearful" }),
					},
				)
					.at(176, -228)
					.scaled(0.84),
				moving("men", closed, { qiaomen: shake({ length: 0.8 }) }).at(18, -215),
				thing("dakaimen", open).at(-30, 5).hidden(),
				thing("coat", coat).at(-176, 388),
				swiped(
					swiped(
						taps(thing("kouDaiRect", coat).faded(0).at(-176, 388), Level8011, "sticks"),
						"up",
						Level8011,
						"pullOut",
					),
					["left", "right", "down"],
					Level8011,
					"sticks",
				),
				thing("tip", icon("mobile-phone", 76)).at(-140, 352).turned(-8).inSight(),
				thing("", pocket).at(-142, 322).inSight(),
				thing("", sofa({ width: 250, height: 250, color: "#7fa8d8", cushion: "#fff1cf" })).at(-278, -82),
				taps(
					person(
						"shiyou",
						"woman-curly-hair",
						{ clothes: "tshirt", top: "mint", pose: "sits" },
						{ idle: sleep, say: phone, idle2: phone({ length: 2 }) },
					)
						.at(-278, -212)
						.scaled(0.84),
					Level8011,
					"mumble",
					"",
					{ anyhow: true },
				),
				uneasy(
					person(
						"role2",
						"woman",
						{ clothes: "tunic", top: "yellow", pattern: "dots" },
						{
							idle: posing(LISTENS, { looks: "right" }),
							say: posing(LISTENS, { looks: "right", talks: true }),
							// Her friend sits beside her.
							happy: posing({ handL: [60, 60], handR: [60, 60], lean: 3 }, { face: "laughing" }),
						},
					),
				)
					.at(-104, -228)
					.scaled(0.98),
				person("4064_14", "man-police-officer", { clothes: "uniform", top: "blue" }, { say: talk })
					.at(30, -228)
					.scaled(1.12)
					.hidden(),
				choice("kaimen", "开门", "1", -170),
				choice("bukaimen", "不开门", "", 170),
				thing("dark", eyes).above(17).hidden(),
			],
			uses: {
				shouji_2: {
					look: icon("mobile-phone", 110),
					at: [-140, 420],
					onto: ["shiyou", "role2"],
					hidden: true,
				},
			},
			voices: { nvSpine: "woman", heiyiren: "man", role2: "girl", shiyou: "woman", "4064_14": "man" },
			asks: "nvSpine",
			replies: "role2",
			rounds: [
				{
					ask: "救命！有坏人追我！快开门！",
					replies: [
						["我马上开", "别怕，我马上开！"],
						["坏人长什么样？", "坏人长什么样？你说说！"],
						["我家只有两个女生", "我们就两个女生，也怕坏人呀！"],
					],
					smile: "几个鼻子",
				},
				{
					ask: "他……一米八，特别帅？",
					replies: [
						["这么帅，你跑什么？", "这么帅的人追你，你跑什么？"],
						["开门让我看看", "真的？开门让我看看！"],
						["请他一起进来", "那你们一起进来坐！"],
					],
					smile: "换我就停下",
				},
				{
					ask: "外面太冷了！我快冻僵了！",
					replies: [
						["进来喝口汤", "快进来，锅里还有汤！"],
						["给你拿被子", "我开门，给你递床被子！"],
						["那你做操呀", "那你做套广播操！一、二！"],
					],
					smile: "伸展运动开始",
				},
				{
					ask: "呼……真的，外面就我一个人！",
					replies: [
						["一个人多危险", "一个人多危险！快进来！"],
						["那是谁在喘气？", "一个人？那是谁在喘粗气？"],
						["我家也没男生", "放心，我家也没有男生！"],
					],
					smile: "空气吗",
				},
				{
					ask: "对……对！是路灯！它坏了，会喘！",
					replies: [
						["请路灯灭一下", "那请路灯灭一下，我要睡了！"],
						["我会修路灯", "我会修路灯！我出来看看！"],
						["路灯也进来暖和", "可怜的路灯！也进来暖和暖和！"],
					],
					smile: "开关在哪儿",
				},
				{
					by: "heiyiren",
					ask: "不演了！再不开，我自己进来！",
					replies: [],
					hint: "大衣里的手机往上抽，拖给穿黄裙子的她",
				},
			],
			lines: {
				28: ["role2", "这么晚了，谁呀？"],
				51: ["heiyiren", "嘘——说我一米八，特别帅！"],
				52: ["heiyiren", "嘿嘿，她说我帅！"],
				53: ["heiyiren", "三、四！五、六！呼……呼……"],
				54: ["heiyiren", "我……我是路灯！"],
				55: ["heiyiren", "啪。……灭了。"],
				34: ["role2", "开也不行，不开也不行……怎么办？"],
				41: ["heiyiren", "别聊了，我全听见了。"],
				29: ["role2", "咦？人呢？"],
				30: ["heiyiren", "在你后面。"],
				35: ["role2", "醒醒！你来报警，你嗓门大！"],
				36: ["shiyou", "Zzz……再吵，我报警……"],
				37: ["role2", "卡在口袋里了！得往上抽！"],
				38: ["role2", "先别打电话，问清楚是谁！"],
				32: ["shiyou", "喂，警察吗？我家门口的路灯，会喘气！"],
				31: ["4064_14", "路灯，跟我走一趟！"],
				33: ["heiyiren", "我……我不是已经灭了吗？"],
				1001: effect("knock", "8011_knock"),
			},
		}),
	};
});
