import { Label } from "../../engine";
import { Level4120, PAGE } from "../../game/subLevelCode4/Level4120";
import {
	ail,
	cheer,
	type Face,
	give,
	greet,
	type HeadName,
	hug,
	keeping,
	type Look,
	type Motion,
	nod,
	portrait,
	posing,
	run,
	shiver,
	shock,
	sleep,
	still,
	talk,
	think,
	walk,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { bareWall, classroom, corridor, gym, schoolYard, stadium, study } from "../kit/places";
import { at, box, hang, line, markup, oval, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { roundButton, ui } from "../kit/ui";
import { level } from "../level";
import { person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { view } from "../scene/stage";
import { higher, nearer } from "../scene/tall";
import { deepFind, group, Thing, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";

export default level(Level4120, () => {
	/** What the school knows about a pupil: it can be read again while he asks. */
	const file = (turn: number, name: string, gift: string, head: HeadName & IconName) => {
		const card = view(
			`dangan${turn}`,
			`guan${turn}`,
			picture(`file ${name}`, 560, 210, () => at(10, 10, markup(portrait(head, 190, { young: true })))),
			"看完了",
			new Thing("text")
				.size(330, 190)
				.at(110, 35)
				.tinted(ui.text)
				.with(Label, { text: `${name}\n特长：${gift}`, size: 42, wrap: true, shrink: true }),
		);
		const closes = deepFind([card], `guan${turn}`);
		if (closes instanceof Thing) taps(closes, Level4120, "hidejianli");
		// Whom it is about is seen below it.
		return higher(card, 425);
	};

	/** Reads the file once more: before the first one there is nothing to read. */
	const fileButton = (isThere: boolean) => {
		const button = taps(thing("jian_li", roundButton(120)), Level4120, "clickJianLi")
			.at(-290, 430)
			.holding(thing("", icon("clipboard", 76)));
		return isThere ? button : button.hidden();
	};

	/** What else hangs in a gym. */
	const hoop = picture(
		"basketball hoop",
		270,
		300,
		() =>
			box(0, 0, 270, 176, "#f7fafc", 12) +
			line("M14 14H256V162H14z", "#f08a55", 8) +
			line("M92 60H178V126H92z", "#f08a55", 7) +
			line("M76 152L98 262M106 156L116 270M136 158V272M166 156L156 270M196 152L174 262", "#ffffff", 5) +
			line("M84 190Q136 208 188 190M92 228Q136 244 180 228M98 262Q136 276 174 262", "#ffffff", 5) +
			oval(136, 150, 66, 15, "#d9552c") +
			oval(136, 148, 52, 8, "#8f3a24"),
	);

	const places = [
		gym({ only: ["rack"] }),
		schoolYard({ only: ["school"] }),
		classroom({ only: ["board", "clock"] }),
		study({ only: ["shelves", "window"] }),
		corridor({ only: ["door"] }),
	];
	const files = [
		file(1, "小胖", "圆", "boy"),
		file(2, "小竹", "又高又直", "girl"),
		file(3, "小宝", "学动物叫\n（丧尸怕狗）", "child"),
		file(4, "小文", "背课文，三小时不停", "woman"),
		file(5, "班长", "管打铃", "man"),
	];
	const uniform: Look = { clothes: "sporty", top: "blue", bottom: "navy" };
	const hat = (what: IconName, size: number, face: Face = "calm") =>
		still({ face, look: { hat: icon(what, size) } });

	/** He has dressed for an interview, some time ago. */
	const WALKER: Look = { skin: "green", clothes: "suit", top: "grey", bottom: "brown" };

	/** Both arms ahead, as they all do. */
	const reaching = (more: Parameters<typeof posing>[1]) =>
		posing({ handL: [96, 150], handR: [150, 160], lean: -9, head: 5 }, more);
	/** Comes nearer in no hurry. */
	const walking = walk({ face: "sly" });
	const strides: Motion = {
		...walking,
		at: (time) => {
			const { legL = 0, legR = 0, ...rest } = walking.at(time);
			return {
				...rest,
				legL: legL * 0.4,
				legR: legR * 0.4,
				handL: [96, 150],
				handR: [150, 160],
				lean: 4 * Math.sin(time * 6) - 6,
			};
		},
	};

	/** He has a file, too. */
	const application = picture(
		{ name: "application", tells: true },
		190,
		250,
		() => line("M50 96Q95 150 140 96", "#2f3a4f", 5) + hang(icon("clipboard", 110), 95, 180),
	);

	/** Only his head and his shoes look out. */
	const ballSuit = picture("ball suit", 250, 390, () => at(0, 140, markup(icon("soccer-ball", 250))));
	/** Its pole stands on her head. */
	const onHerHead = picture("flag on a head", 290, 306, () =>
		at(120, 0, markup(icon("triangular-flag", 170))),
	);
	/** Those who needn't run, as they hid. */
	const FANS: readonly (readonly [HeadName, Look])[] = [
		["girl", { hat: onHerHead }],
		["woman", { young: true, holds: icon("open-book", 110) }],
		["child", { hat: icon("dog-face", 120) }],
		["man", { young: true, holds: icon("bell", 100) }],
	];

	return {
		row: {
			configId: 4120,
			levelName: "丧尸来了",
			title: "丧尸进了学校！\n看看档案，帮他们躲过去",
			time: 150,
			tipType: "E",
			lists: "none",
		},
		card: { at: [0, 20], width: 750, after: 0.4 },
		...selectScene(Level4120, {
			place: bareWall({ wall: "#cfe3ee" }),
			things: (acts) => {
				const pupil = (turn: number, head: HeadName, look: Look = {}, scale = 0.92) =>
					nearer(
						person(
							`ren${turn}`,
							head,
							{ ...uniform, build: "small", ...look },
							{ idle: shiver(), ...acts(`ren${turn}`) },
							{ bitten: { skin: "green" } },
						)
							.at(140, -212)
							.scaled(scale),
						1.26,
					);
				/** They shrink into a corner, one behind the other. */
				const scared = (head: HeadName, x: number, y: number, scale: number, idle: Motion, look: Look = {}) =>
					person("", head, { ...uniform, build: "small", young: true, ...look }, { idle })
						.at(x, y)
						.scaled(scale);
				const pupils = [
					pupil(1, "boy", { build: "fat" }).hidden(),
					pupil(2, "girl", { build: "tall" }, 0.96),
					pupil(3, "child", {}, 1.2),
					pupil(4, "woman", { young: true }, 1.2),
					pupil(5, "man", { young: true }, 1.2),
				];
				return [
					group(
						"bg",
						places.map((place, i) =>
							group(
								`page${i + 1}`,
								thing("", place),
								i ? [] : higher(thing("", hoop).at(150, 350), 110),
								fileButton(i > 0),
								pupils[i],
							).at(i * PAGE, 0),
						),
					),
					group(
						"crowd",
						// Who wants to run? All of them know somebody.
						scared(
							"man",
							300,
							-128,
							0.86,
							posing(
								{ handL: [104, 70], handR: [60, 50], lean: 5, head: 4 },
								{ face: "scared", watches: "left" },
							),
							{ build: "tall" },
						),
						scared(
							"girl",
							128,
							-112,
							0.86,
							posing({ handR: [104, 66], handL: [40, 70], lean: -5 }, { face: "worried", watches: "left" }),
							{ build: "tall" },
						),
						scared("boy", 204, -330, 1.12, shock(), { build: "fat" }),
						scared(
							"child",
							64,
							-500,
							1.16,
							posing(
								{ handR: [116, 150], handL: [20, 60], lean: -7, head: -5 },
								{ face: "fearful", watches: "left" },
							),
						),
						scared(
							"woman",
							298,
							-508,
							1.1,
							posing({ handL: [112, 176], handR: [20, 150], lean: 7 }, { face: "shocked", watches: "left" }),
						),
					),
					person("sangshi", "man-beard", WALKER, {
						idle: reaching({ face: "sly", looks: "right" }),
						idle_zoulu: strides,
						"4120_22": hug(),
						finds1: think(),
						finds2: nod(),
						finds3: shock(),
						finds4: sleep(),
						finds5: nod(),
					})
						.at(-214, -310)
						.scaled(1.48),
					group(
						"win",
						thing("", stadium({ without: ["goal"] })),
						person(
							"lao_shi",
							"man-beard",
							{ ...WALKER, wears: application },
							{ idle: posing({ handL: [60, 60], handR: [150, 170], lean: -4 }, { face: "happy" }) },
						)
							.at(-190, -250)
							.scaled(1.1),
						group(
							"fans",
							FANS.map(([head, look], i) =>
								person(
									"",
									head,
									{ ...uniform, ...look },
									{
										idle: keeping(cheer({ thing: look.holds }), {
											face: "alarmed",
											handL: [20, 60],
											// What somebody holds up would hide his neighbour.
											handR: look.holds ? [20, 96] : [64, 290],
										}),
									},
								)
									.at(10 + i * 113, -170)
									.scaled(0.7),
							).reverse(),
							person(
								"xiao_pang",
								"boy",
								{ ...uniform, build: "fat", wears: ballSuit },
								{ idle: shock(), runs: run({ face: "scared" }) },
							)
								.at(176, -440)
								.scaled(0.96),
						),
					)
						.above(17)
						.hidden(),
					files,
				];
			},
			speaker: "sangshi",
			questions: [
				{
					caption: "小胖怎么躲？",
					asks: [["ren1", "丧尸来了！我这么圆，怎么躲？"]],
					hint: "给小胖选足球，都是圆的",
					choices: [
						{
							look: "pine-decoration",
							plays: hat("pine-decoration", 130, "straining"),
							says: "我是竹子……吸不住气了！",
						},
						{
							look: "soccer-ball",
							plays: still({ face: "happy", look: { wears: ballSuit } }),
							says: "缩起来！我是球！",
						},
						{ look: "feather", plays: hat("feather", 140, "scared"), says: "我是羽毛……地板怎么响了？" },
					],
				},
				{
					caption: "小竹怎么躲？",
					asks: [["ren2", "到处都矮，我往哪儿藏？"]],
					hint: "给小竹选小旗子，又高又直",
					choices: [
						{
							look: "triangular-flag",
							plays: still({ face: "calm", look: { hat: onHerHead } }),
							says: "我是旗杆。……风好大。",
						},
						{ look: "potted-plant", plays: hat("potted-plant", 140, "scared"), says: "花盆太小！腿放哪儿？" },
						{
							look: "nesting-dolls",
							plays: hat("nesting-dolls", 140, "scared"),
							says: "套娃？我套不进去呀！",
						},
					],
				},
				{
					caption: "小宝学什么叫？",
					asks: [["ren3", "我会学动物！学哪个？"]],
					hint: "给小宝选小狗，丧尸怕狗",
					choices: [
						{
							look: "rooster",
							plays: cheer({ look: { hat: icon("rooster", 120) } }),
							says: "喔喔喔——！……他说开饭啦？！",
						},
						{
							look: "dog-face",
							plays: cheer({ look: { hat: icon("dog-face", 120) } }),
							says: "汪！汪汪汪！",
						},
						{
							look: "cat-face",
							plays: cheer({ look: { hat: icon("cat-face", 120) } }),
							says: "喵～……他说好可爱，要抱抱。",
						},
					],
				},
				{
					caption: "小文拿什么挡？",
					asks: [["ren4", "我跑不动，可我背得动！"]],
					hint: "给小文选书，念睡他",
					choices: [
						{
							look: "open-book",
							plays: talk({ thing: icon("open-book", 110) }),
							says: "第一课。从前，从前，从前……",
						},
						{
							look: "candy",
							plays: give({ thing: icon("candy", 90) }),
							says: "请你吃糖！……他说他爱吃热的。",
						},
						{
							look: "trophy",
							plays: cheer({ thing: icon("trophy", 100) }),
							says: "最强大脑奖杯！……糟了，他爱吃这个。",
						},
					],
				},
				{
					caption: "班长怎么办？",
					asks: [["ren5", "没地方躲了！我口袋里有……"]],
					hint: "给班长选铃铛，叮铃铃",
					choices: [
						{ look: "umbrella", plays: hat("umbrella", 190, "scared"), says: "下雨啦！……他说他不怕感冒。" },
						{ look: "adhesive-bandage", plays: ail(), says: "我腿断了！……他说他也是。" },
						{ look: "bell", plays: greet({ thing: icon("bell", 100) }), says: "叮铃铃！下课啦！" },
					],
				},
			],
			voices: {
				sangshi: "monster",
				ren1: "boy",
				ren2: "girl",
				ren3: "boy",
				ren4: "girl",
				ren5: "boy",
				lao_shi: "monster",
				xiao_pang: "boy",
			},
			lines: {
				1: ["sangshi", "嗷……同学们……跟我走……"],
				25: ["sangshi", "……人呢？刚才还有五十个！"],
				51: ["sangshi", "这球……真大……谁的？"],
				52: ["sangshi", "旗杆……真直……羡慕……"],
				53: ["sangshi", "狗！别啃……我的骨头！"],
				54: ["sangshi", "呼……一百年……没睡这么香了。"],
				55: ["sangshi", "下课了？那……我也下班。"],
				22: ["sangshi", "找到……你了！抱一个！"],
				24: ["lao_shi", "躲什么？我是来应聘体育老师的！"],
				26: ["xiao_pang", "那更可怕了！快跑！"],
				27: ["lao_shi", "好！还有八百米！"],
				1001: effect("roar", "4120_roar"),
				1002: effect("whoosh", "4120_gone"),
			},
		}),
	};
});
