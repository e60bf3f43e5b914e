/*
 * Builds the content of a level in which a boy goes down through a freezer and talks his way past
 * whatever lies on each layer. The drawings come first; faces then gives most of the speakers one
 * face for before and one for after a good word, and tall sets them on the stage in the same spot.
 * Group "changjing_1" holds "s1", and so on down to 8, and the rounds name the same speakers in
 * the same order. The layers start hidden, with the kitchen group shown, while the boy stands
 * outside the groups and so is not hidden with them.
 */
import type { Picture } from "../../engine";
import { Level8036 } from "../../game/subLevelCode8/Level8036";
import { faced } from "../kit/faced";
import {
	breathe,
	cheer,
	eat,
	fall,
	hop,
	land,
	type Motions,
	posing,
	shiver,
	shock,
	sleep,
	talk,
} from "../kit/figures";
import { littleArm } from "../kit/figures/littleLimbs";
import { across, glow } from "../kit/gradients";
import { billedCap } from "../kit/headgear";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import {
	at,
	box,
	disc,
	drawing,
	faint,
	hang,
	line,
	markup,
	picture,
	resized,
	shape,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { leeks } from "../kit/things";
import { iceLolly } from "../kit/things/iceLolly";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { animal, person } from "../scene/people";
import { pricksEars } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { veil } from "../scene/veil";
import { words } from "../scene/words";

/**
 * Taken from the second parameter of faced, so the moods allowed here follow that function by
 * themselves, and a misspelt mood does not compile.
 */
type Mood = Parameters<typeof faced>[1];

/**
 * The constants in this function refer to each other, so mind their order when moving them: the
 * guard needs the dumpling, which is declared much later. frozen draws its block around 0, 0, from
 * -76 to 76 across, so that at can enlarge it by 1.2 and tilt it about its own middle before
 * setting it at x and y.
 */
export default level(Level8036, () => {
	/** What has been missed in the house for years. */
	const frozen = (what: IconName, x: number, y: number, angle: number) =>
		at(
			x,
			y,
			box(-76, -66, 152, 132, "#9fd0ee", 26) +
				box(-70, -64, 140, 120, "#d6effc", 24) +
				faint(0.8, hang(icon(what, 92), 0, -4)) +
				faint(0.7, line("M-52 -18L-24 -48M-50 6L-8 -40M30 42L52 20", "#ffffff", 8)),
			1.2,
			angle,
		);

	/** Deep in the freezer. */
	const inside = picture(
		"freezer",
		900,
		1700,
		() =>
			box(0, 0, 900, 1700, "#bfe3f5") +
			box(0, 1030, 900, 670, "#e9f7ff") +
			times(7, (i) => shape(`M${i * 130 + 10} 0h110l-55 ${190 + (i % 3) * 90}z`, "#e9f7ff")) +
			times(14, (i) =>
				disc(
					40 + ((i * i * 71 + i * 190) % 830),
					420 + ((i * i * 37 + i * 83) % 640),
					7 + (i % 3) * 4,
					"#ffffff",
				),
			) +
			times(15, (i) => {
				// Fifteen bricks make three rows of five. Brick 7 gets column 2 and row 1.
				const [column, row] = [i % 5, Math.floor(i / 5)];
				// Rows are counted from the bottom up, and odd ones are pushed 40 to the right as
				// in a wall. Brick 7 lies at 2 * 186 + 40 - 30 = 382 and 910 - 104 = 806. The
				// steps of 186 and 104 leave gaps of 10 and 8 between bricks of 176 by 96.
				const [x, y] = [column * 186 + (row % 2) * 40 - 30, 910 - row * 104];
				// Where column and row add up to a multiple of 4 the brick is left out, which
				// opens four holes in the wall. Brick 7 has the sum 3 and is drawn; the first one
				// has 0 and is not. The empty string keeps the markup whole where nothing is
				// drawn.
				return (column + row) % 4
					? box(x, y, 176, 96, "#acd5ec", 20) + box(x + 16, y + 14, 90, 12, "#d3ebf8", 6)
					: "";
			}) +
			frozen("glasses", 192, 440, -9) +
			frozen("socks", 714, 440, 7) +
			times(5, (i) => box(i * 190 - 20, 1000 + (i % 2) * 16, 200, 70, "#f6fcff", 30)),
	);
	// The space between the red button and the number keys, about y 33 to 128, is left bare for
	// the face. "s4" shifts its face by 36 from the middle of the picture, from 115 up to 79, so
	// moving the keys up would run into its mouth. Key 5 sits in column 2 and row 1, at 80, 160.
	const remote = picture(
		"remote control",
		110,
		230,
		() =>
			box(0, 0, 110, 230, "#7d8299", 20) +
			disc(55, 22, 11, "#f0464d") +
			times(9, (i) => disc(30 + (i % 3) * 25, 136 + Math.floor(i / 3) * 24, 8, "#e8edf3")) +
			box(30, 204, 50, 14, "#6cc4f5", 7),
	);
	// One drawing serves as the prize in the freezer, as the speaker on the lowest layer and as
	// what the boy holds, so he gets the very thing he saw.
	const lolly = iceLolly("#ff8f9f");
	/** Small enough to leave his face free. */
	const handy = resized(lolly, 0.65);
	// The last two digits of the colour, a0, make the ice about 63 percent opaque, so that "s8"
	// can be seen inside. It stands at the same x of 175 as the speaker and is a thing of its own,
	// named "ice", apart from the lolly.
	const block = picture(
		"block of ice",
		260,
		320,
		() =>
			box(0, 0, 260, 320, "#8fd3f5a0", 26) +
			line("M40 40L110 100M200 60L160 140M50 230L120 280", "#ffffffcc", 12),
	);
	// The darker right half lies over the full shape and shares its tip and right edge, which
	// gives the parcel a fold. The strings come last, to run across both halves. Its base is at
	// 226 of 230, so it stands on the ground without the trimming that faces gives to icons.
	const zongzi = picture(
		"rice in leaves",
		250,
		230,
		() =>
			shape("M125 6Q150 6 240 190Q244 226 210 226H40Q6 226 10 190Q100 6 125 6z", "#5f9c4b") +
			shape("M125 6Q150 6 240 190L125 226z", "#4b8439") +
			line("M44 130L206 130M30 170L220 170", "#f2d9a0", 9),
	);
	/** Whatever is in there now. */
	const tub = picture(
		"tub",
		240,
		250,
		() =>
			shape("M12 50H228L204 246H36z", "#ff9db8") +
			at(84, 62, markup(icon("soft-ice-cream", 72))) +
			box(0, 10, 240, 46, "#fff4e2", 12),
	);
	/** They look out over its rim, and above what it says. The tub is in the middle, as before. */
	const tubOfLeeks = picture("tub of leeks", 240, 550, () => markup(leeks(240)) + at(0, 150, markup(tub)));
	// The lid is drawn from -170 upwards of its hinge to 274 below, and at moves all of it down by
	// 174, so it fills 4 to 448 of the 450. On the stage the lid, the guard and the freezer share
	// x = 4, and the first two are raised by the same 60; change these together or they come
	// apart.
	const lid = picture("open lid of a freezer", 460, 450, () =>
		at(
			0,
			174,
			shape("M44 -170H416Q428 -170 430 -156L454 226H6L30 -156Q32 -170 44 -170z", "#dbe6ef") +
				shape("M56 -154H404L424 214H36z", "#a9d6ee") +
				line("M78 -130L112 -96M92 -130L138 -84M330 -120L386 -64M352 -120L390 -82", "#d8f0fb", 7) +
				box(12, 214, 436, 60, "#6fa9cc"),
		),
	);
	/** Whoever lies on top lets nobody near, until somebody has a good word for it. */
	const guard = picture("dumpling on guard", 460, 370, () => {
		// The side mirrors the arm about x 230, the middle of the picture. With 1 it goes from 350
		// by way of 416 to a hand at 402, with -1 from 110 by way of 44 to a hand at 58.
		const arm = (side: 1 | -1) =>
			littleArm(
				[
					[230 + side * 120, 66],
					[230 + side * 186, 84],
					[230 + side * 172, -44],
				],
				{ color: "#f3d9a4", thick: 18, grasp: "open", thumb: side },
			);
		// The raised hands are at y -44, above the picture, so everything is moved down by 130 and
		// they end at 86. The arms come before the dumpling, whose body hides the shoulders. The
		// dumpling is a constant declared further down, so this function must not run before that
		// line has: reading it too early throws a ReferenceError.
		return at(0, 130, arm(1) + arm(-1) + hang(dumpling, 230, 40, 1.42));
	});
	/** What he wants is seen through its front. */
	const freezer = picture("chest freezer", 460, 375, () =>
		at(
			0,
			-155,
			// The guard has come up through the snow.
			shape(
				"M14 262Q20 196 76 206Q104 164 158 190Q226 160 292 188Q344 162 378 204Q440 196 446 262z",
				"#f4fbff",
			) +
				faint(
					0.6,
					line("M60 230Q86 210 112 226M190 216Q226 196 262 214M330 226Q356 208 388 226", "#b9dcee", 7),
				) +
				faint(0.3, box(16, 516, 428, 14, "#20303f", 7)) +
				across(
					[
						[0, "#dfe8f0"],
						[0.12, "#ffffff"],
						[0.7, "#eef3f7"],
						[1, "#aebfce"],
					],
					(fill) => box(4, 262, 452, 254, fill, 20),
				) +
				box(4, 492, 452, 24, "#8fa3b5", 12) +
				box(24, 296, 412, 186, "#2f7fb5", 22) +
				glow(230, 400, 190, 90, "#c9f1ff", 0.9) +
				shape(
					"M24 452Q80 436 130 456Q230 436 330 456Q390 438 436 452V460Q436 482 414 482H46Q24 482 24 460z",
					"#ffffff",
				) +
				faint(0.5, line("M52 330L84 306M52 360L112 312M396 470L424 446", "#ffffff", 9)) +
				box(0, 250, 460, 30, "#b9cad9", 14) +
				box(0, 250, 460, 11, "#e6eef5", 6) +
				// Frost hangs over the rim.
				shape(
					"M30 250H430V276Q420 300 408 276Q396 282 384 276Q372 322 358 276H252Q240 306 228 276H150Q138 330 122 276Q108 284 96 276Q84 304 72 276H30z",
					"#ffffff",
				) +
				// Cold air rolls over it.
				[
					[20, 262, 60],
					[90, 248, 44],
					[440, 262, 60],
					[366, 248, 44],
					[4, 316, 48],
					[456, 316, 48],
				]
					.map(([x, y, r]) => glow(x, y, r * 1.3, r * 0.8, "#ffffff", 0.85, 0.3))
					.join(""),
		),
	);
	/** What is written on the layer: the deeper, the older. */
	/** The less light comes down, the older is what lies there. */
	const deep = (layer: number) => veil("", "#1668d8", 11 * layer);
	/** As far up as a tall screen shows. */
	const cords = picture("cords of a label", 330, 400, () => line("M60 0V400M270 0V400", "#8fb9cf", 8));
	// The cords are held by the label, so they rise and fall with it when higher moves it on a
	// tall screen. They hang at the same 60 and 270 as the short ones in the picture. Being 400
	// high and set at 270, they end at 70, just below the label's upper edge at 75, and so leave
	// no gap. The words sit 22 below the middle because the plate fills only the lower part of the
	// picture.
	const label = (text: string) =>
		higher(
			thing(
				"",
				picture(
					{ name: "label", flat: true },
					330,
					150,
					() =>
						line("M60 0V50M270 0V50", "#8fb9cf", 8) +
						box(0, 44, 330, 104, "#ffffff", 16) +
						box(10, 54, 310, 84, "#e2f3fb", 10),
				),
			)
				.at(0, 450)
				.holding(thing("", cords).at(0, 270), words(text, 46, [300, 70], 0x3b6f92).at(0, -22)),
			90,
		);
	/** What lies there has waited long, and shows it; a good word changes its face. */
	const faces = (what: IconName | Picture, size: number, before: Mood, after: Mood, y = 0, scale = 8) => {
		// Icons keep air below themselves, and would hover.
		const look =
			typeof what === "string"
				? drawing(`${what} on the ground`, size, size * 0.93, () => markup(icon(what, size)))
				: what;
		// Two things come back: the figure to start with, and a state that replaces it, ready to
		// be passed to tall as pleased. Both are made from the same look with the same offset and
		// scale, so only the expression changes. as const keeps them a pair; without it each would
		// have the type of either one.
		return [faced(look, before, 0, y, scale), { what: faced(look, after, 0, y, scale) }] as const;
	};
	// This figure is used twice, as the guard on top of the freezer and as "s1", so a change to
	// its face shows in both. Its state is spread in "s1" to add a ribbon.
	const [dumpling, dumplingPleased] = faces("dumpling", 270, "cross", "happy", -20);
	const [moonCake, moonCakePleased] = faces("moon-cake", 270, "sad", "content", 0);
	// The 290 is repeated as the size of "s3", since the default in tall is 270.
	const [drumstick, drumstickPleased] = faces("poultry-leg", 290, "cross", "happy", -28);
	// For a ready picture the size given here has no effect, as faces uses it only to draw icons.
	// What counts on the stage is the 250 passed to tall.
	const [riceInLeaves, riceInLeavesPleased] = faces(zongzi, 250, "cross", "content", -20);
	// Only the first of the pair is taken, because "s6" turns into another picture, the tub of
	// leeks. That one is 550 high with the tub set in at 150, so the tub's middle is again the
	// middle of the picture, 150 + 125 = 275, and the same face offset of -62 fits both.
	const [box6] = faces(tub, 240, "sly", "sly", -62);
	// This pleased is the state of the lolly and is handed to "s8" by its short name. It is not
	// the option called pleased inside tall, which hides it there and is empty unless given.
	const [weeping, pleased] = faces(lolly, 260, "crying", "happy", 40, 6);
	// Sets each speaker at 175, -215, facing the boy's side of the stage, with the same basic
	// motions. more is spread last, so it can replace one of them: the mammoth's happy is sleep
	// and not a hop, while "s4" gains an idle2. The type of pleased is read off the states that
	// animal accepts. All options may be left out; the size is then 270.
	const tall = (
		name: string,
		what: IconName | Picture,
		{
			size = 270,
			more = {},
			pleased = {},
		}: { size?: number; more?: Motions; pleased?: NonNullable<Parameters<typeof animal>[4]>[string] } = {},
	) =>
		nearer(
			animal(
				name,
				what,
				{ size, marks: true },
				{ idle: breathe, say: talk, ...pricksEars, happy: hop({ length: 1.4 }), ...more },
				{ pleased },
			).at(175, -215),
			1.25,
		);

	// A reply here has three parts: the short choice, what the boy says, and what the speaker
	// answers. "s4" and "s8" have no reply that works by itself: their rounds carry a hint to drag
	// the flashlight or the knife, which start hidden and are aimed at these two names. On the
	// fourth layer the dark veil "night" is listed after the speaker, to cover it. A new layer
	// needs its group, label, speaker, voice and round, all with the same number.
	return {
		row: {
			configId: 8036,
			levelName: "奶奶的大冰柜",
			title: "冰柜最底下有根冰棍！\n嘴甜一点，一层层往下",
			time: 0,
			tipType: "E",
		},
		card: { after: 1, at: [5, 85], width: 620 },
		...replyScene(Level8036, {
			place: kitchen({ only: ["window"], plain: true }),
			things: [
				thing("bg1", kitchen({ only: ["window"], plain: true })),
				thing("bg2", inside).hidden(),
				group(
					"changjing_0",
					higher(thing("", lid).at(4, 276), 60),
					higher(thing("guard", guard).at(4, 272).inSight(), 60),
					shadowUnder(4, -200, 440),
					thing("", freezer).at(4, -15.5),
					thing("prize", lolly).at(4, -69).turned(-78),
					nearer(
						person(
							"nainai",
							"old-woman",
							{ clothes: "apron", top: "purple" },
							{
								idle: posing(
									{ handL: [122, 120], handR: [72, 42], lean: 3, head: 4 },
									{ watches: "left", mouth: "smile" },
								),
								say: talk,
							},
						)
							.at(272, -215)
							.scaled(1.06),
						1.12,
					),
				),
				group(
					"changjing_1",
					deep(1),
					label("去年的"),
					tall("s1", dumpling, { pleased: { ...dumplingPleased, hat: icon("ribbon", 120) } }),
				).hidden(),
				group(
					"changjing_2",
					deep(2),
					label("前年的"),
					tall("s2", moonCake, { pleased: moonCakePleased }),
				).hidden(),
				group(
					"changjing_3",
					deep(3),
					label("三年前的"),
					tall("s3", drumstick, { size: 290, pleased: { ...drumstickPleased, hat: icon("crown", 120) } }),
				).hidden(),
				group(
					"changjing_4",
					deep(4),
					label("看不清……"),
					tall("s4", faced(remote, "sly", 0, 36, 5.5), { size: 230, more: { idle2: cheer } }),
					veil("night", "#0d1a3a", 242),
				).hidden(),
				group(
					"changjing_5",
					deep(5),
					label("忘了哪年的"),
					tall("s5", riceInLeaves, { size: 250, pleased: riceInLeavesPleased }),
				).hidden(),
				group(
					"changjing_6",
					deep(6),
					label("别打开"),
					tall("s6", box6, { size: 240, pleased: { what: faced(tubOfLeeks, "laughing", 0, -62, 8) } }),
				).hidden(),
				group(
					"changjing_7",
					deep(7),
					label("冰河时期的"),
					tall("s7", "mammoth", { size: 350, more: { happy: sleep({ length: 2.4 }) } }),
				).hidden(),
				group(
					"changjing_8",
					deep(8),
					label("最底下"),
					tall("s8", weeping, { size: 260, pleased }),
					thing("ice", block).at(175, -70),
				).hidden(),
				nearer(
					person(
						"hai",
						"boy",
						{ clothes: "shirt", top: "red", build: "small", hat: billedCap() },
						{
							idle: breathe,
							say: talk,
							craves: posing(
								{ handL: [70, 60], handR: [146, 160], lean: -2, head: 2 },
								{ watches: "up right", talks: true },
							),
							down: fall({ length: 0.8 }),
							up: land({ length: 0.8 }),
							licks: eat({ thing: handy }),
							shocked: shock,
							frozen: shiver,
						},
						{ lolly: { holds: handy }, frosty: { face: "scared", top: "#9fdcff", bottom: "#cfeeff" } },
					)
						.at(-236, -205)
						.scaled(1.3),
					1.24,
				),
			],
			uses: {
				shoudiantong: { look: icon("flashlight", 100), at: [-20, -180], onto: "s4", hidden: true },
				dao: { look: icon("kitchen-knife", 110), at: [-20, -175], onto: "s8", hidden: true },
			},
			voices: {
				hai: "boy",
				nainai: "oldWoman",
				s1: "girl",
				s2: "woman",
				s3: "man",
				s4: "ghost",
				s5: "man",
				s6: "girl",
				s7: "monster",
				s8: "baby",
			},
			replies: "hai",
			rounds: [
				{
					by: "s1",
					ask: "站住！我是除夕的饺子。今天初几？",
					replies: [
						["明天就是除夕", "明天就是除夕，就等您了！", "真的？快让开，我去打扮！"],
						["都放暑假了", "都放暑假了，您还没下锅？", "暑假？！我裂开了……"],
						["哪一年的除夕？", "您是……哪一年的除夕？", "你什么意思！"],
					],
					smile: "饺子信了",
				},
				{
					by: "s2",
					ask: "大家都不爱吃我，是不是？",
					replies: [
						["送人都没人要", "送出去三次，又送回来了。", "呜呜呜！我就知道！"],
						["是舍不得吃", "怎么会！是舍不得吃您！", "原来是这样！我的心都软了！"],
						["您能当砖头", "别难过，您可以砌墙！", "好，先砌在你这儿！"],
					],
					smile: "越省越硬",
				},
				{
					by: "s3",
					ask: "我排队三年了！什么时候轮到我？",
					replies: [
						["前面还有八只", "不急，您前面还有八只。", "八只？！我要插队！"],
						["今晚主角是您", "奶奶说了，今晚主角是您！", "终于！我去泡个热水澡！"],
						["您都长胡子了", "您都长白胡子了！……是霜。", "没礼貌！站着冻一会儿！"],
					],
					smile: "排第一个",
				},
				{
					by: "s4",
					ask: "嘿嘿……黑成这样，你猜一百次也猜不着！",
					replies: [
						["是鱼", "是鱼吧？一股腥味。", "错！那是你的手！"],
						["是肉", "是肉！奶奶最爱囤肉。", "错！黑灯瞎火的，瞎猜！"],
						["是鬼", "是、是鬼！", "你才是鬼！"],
					],
					hint: "地上的手电筒，拖到黑的那格照一照",
				},
				{
					by: "s5",
					ask: "甜粽子好吃，还是咸粽子好吃？",
					replies: [
						["当然是甜的", "当然是甜的！", "我是咸的！！"],
						["奶奶包的最好", "奶奶包的，都是最好的！", "说得好！我们都是她包的！"],
						["当然是咸的", "当然是咸的！", "我刚变成甜的！！"],
					],
					smile: "谁也不得罪",
				},
				{
					by: "s6",
					ask: "我是一盒冰淇淋！打开尝尝？",
					replies: [
						["太好了，我要吃", "太好了！我要吃！", "哈哈！里面是大葱！"],
						["奶奶的盒子？不信", "奶奶的冰淇淋盒里，从来没有冰淇淋！", "……内行啊。里面是大葱。"],
						["什么口味的？", "是什么口味的？", "大葱味的！张嘴！"],
					],
					smile: "骗过多少人",
				},
				{
					by: "s7",
					ask: "孩子……外面的冰河……化了吗？",
					replies: [
						["早化了，您也没了", "早化了！书上说，你们也没了。", "什么？！我才打了个盹！"],
						["还冷着，接着睡", "还冷着呢！您接着睡！", "好……开饭了叫我……"],
						["您涮着好吃吗？", "您这么大，涮着吃好吃吗？", "我先涮了你！"],
					],
					smile: "被子盖好",
				},
				{
					by: "s8",
					ask: "救命！我冻住啦！舔也舔不开，拉也拉不动！",
					replies: [
						["我来舔开", "我来舔开！……唔，舌头粘住了！", "快松口！疼！"],
						["你自己用力", "你自己用力！一、二、三！", "我就一根棍子，哪来的力气！"],
						["那我吃你的冰", "那我就先吃外面这块冰！", "那得吃到过年！"],
					],
					hint: "脚边的刀，拖到冰块上，把冰敲开",
				},
			],
			lines: {
				57: ["hai", "奶奶，\n冰棍在哪儿？"],
				58: ["nainai", "在最底下。里面的东西，别惹它们。"],
				59: ["hai", "我拿到啦！粉色的！"],
				60: ["s4", "别照！……我是电视遥控器。"],
				61: ["hai", "爷爷找了你三年！"],
				62: ["s8", "出来了！轻点，我不是刨冰！"],
				63: ["nainai", "那根呀？是你爸爸小时候剩的。"],
				64: ["hai", "好、好冷……我冻成冰棍了……"],
				1002: effect("glass", "8036_ice"),
			},
		}),
	};
});
