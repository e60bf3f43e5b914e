/*
 * Shows a video call first and, beneath it, a room that has to be tidied before a dog comes to
 * visit. Most places in the room are made by `improves` from a picture of how they are and one of
 * how they should be, while the loose objects are `spots` whose `onto` names the place they belong
 * to. The call is one group laid over the room, with its own copy of the boy, the wardrobe and two
 * buttons. Pictures are shared between the two scenes and between a loose object and its place, so
 * an edit to one can show in several spots.
 */
import type { Picture } from "../../engine";
import { Level4123 } from "../../game/subLevelCode4/Level4123";
import {
	breathe,
	cheer,
	comeIn,
	fret,
	keeping,
	type Look,
	phone,
	posing,
	pulledDown,
	wave,
} from "../kit/figures";
import { flat } from "../kit/flat";
import { framed } from "../kit/framed";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { pile } from "../kit/pile";
import { bedroom, farm } from "../kit/places";
import { at, box, disc, hang, line, markup, mirrored, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, board, carpet, crack, crate, cupboard, desk } from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { textButton } from "../scene/textButton";
import { group, thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * Two scenes stand in one list here. The group `bj1` comes last and is raised by 16, so it covers
 * the room while it is shown. In its call the farm has to fit the screen of `callFrame`: both are
 * scaled by 0.72, and the farm sits 17 higher, which is about 24 in the frame's own units. Its 560
 * then reach from about 41 to 601, below the bar that ends at 31 and above the red button that
 * starts at 612. Changing one scale or position alone breaks this fit.
 */
export default level(Level4123, () => {
	// The bluish shape comes first and the white one over it, a little narrower and with its lower
	// edge 8 higher. What remains visible of the first is a rim along the bottom, which gives the
	// pillow its thickness. Swapping the two would hide the white one almost wholly.
	const pillow = picture(
		"pillow",
		140,
		84,
		() =>
			shape("M8 14Q70 -4 132 14Q144 42 132 70Q70 88 8 70Q-4 42 8 14z", "#cfd9ea") +
			shape("M10 12Q70 -4 130 12Q140 38 130 62Q70 78 10 62Q0 38 10 12z", "#ffffff") +
			line("M22 24Q40 30 48 40M118 24Q100 30 92 40M70 58v6", "#cfd9ea", 4),
	);
	// Kept as a constant because it is needed twice: as the tidy look of `chuang`, and as the
	// ground on which `unmade` draws its crumpled blanket. Both pictures are 430 by 200, so the
	// frame of the bed stays where it is when one gives way to the other. A new size has to be
	// entered in both.
	const made = bed({ width: 430, height: 200 });
	/** Somebody has got up and left it so. */
	const unmade = picture(
		"unmade bed",
		430,
		200,
		() =>
			markup(made) +
			shape(
				"M34 92Q40 40 92 56Q118 10 170 34Q214 -2 252 30Q306 16 320 62Q392 70 396 112Q392 152 344 140Q318 176 268 150Q212 182 168 146Q120 170 92 138Q30 142 34 92z",
				"#7fa8e2",
			) +
			line(
				"M70 100Q110 70 150 98M150 62Q190 52 206 86M238 60Q276 60 282 100M180 126Q220 100 262 126M312 92Q344 90 358 116",
				"#5f8bcc",
				8,
			),
	);
	/** From a ball, and never shown to anybody. */
	const split = crack({ width: 130, height: 130 });
	// Larger than the crack it goes over: 140 by 160 against 130 by 130, so nothing of the crack
	// would stick out at the sides, above or below. Keep it larger if either is resized. The loose
	// poster on the floor uses this very picture, and so looks the same before and after it is put
	// up.
	const poster = picture(
		{ name: "poster of a cat", tells: true },
		140,
		160,
		() =>
			box(0, 0, 140, 160, "#e0b04a", 6) +
			box(9, 9, 122, 142, "#fff8e8", 4) +
			at(20, 28, markup(icon("cat-face", 100))),
	);
	/** What lies in it, or hangs there, is seen on its front until it does. */
	const boxFor = (what: IconName, isFull: boolean) =>
		picture(
			`box for ${what} ${isFull}`,
			130,
			130,
			() =>
				at(0, 30, markup(crate({ width: 130, height: 100, open: isFull }))) +
				// It looks out over the front.
				(isFull ? hang(icon(what, 92), 65, 42) + box(10, 54, 110, 76, "#dca36b", 4) : "") +
				box(34, 72, 62, 50, "#fff8e8", 6) +
				hang(icon(what, 46), 65, 97),
		);
	// The cup is drawn before the basket, so that it stands in it and not in front of it. It spans
	// about 0 to 80 in height and the basket 36 to 140, which leaves roughly the upper 36 in view.
	// Both variants have the same canvas, so the basket does not jump when the cup goes in. The
	// flag is part of the name, which keeps the two names apart.
	const bin = (isFull: boolean) =>
		picture(
			`bin ${isFull}`,
			110,
			140,
			() => (isFull ? hang(icon("cup-with-straw", 80), 58, 40) : "") + hang(icon("wastebasket", 104), 55, 88),
		);
	// The bag comes first, then the block of wood and the hook, so the hook passes in front of the
	// bag and seems to carry it. The bag reaches from about 24 to 128, and the hook ends at 40,
	// inside its upper part. Without the flag the same block and hook are left, on the same
	// canvas.
	const peg = (isFull: boolean) =>
		picture(
			`peg ${isFull}`,
			110,
			130,
			() =>
				(isFull ? hang(icon("backpack", 104), 55, 76) : "") +
				box(35, 4, 40, 22, "#a9662c", 6) +
				line("M55 16V34Q55 44 66 40", "#5b4a44", 7),
		);
	/** No dust has fallen where something has always stood. */
	const dustFree = picture("place without dust", 100, 100, () => line("M14 97H86", "#fff3dc", 5));
	// Gives back two things, the place itself and its label, as a list that goes into `things`
	// without being spread. Only the place has a name, and that name is what a spot gives as its
	// `onto`; the label is there to be read. It sits 20 below the place: the comic at -270, 332
	// has its label at -270, 312. The places lie 12 above the two boards, 332 over 320 and 172
	// over 160, so a board that moves must take its places and labels along.
	const onShelf = (name: string, label: string, what: Picture, x: number, y: number) => [
		improves(name, dustFree, what).at(x, y),
		thing(
			"",
			picture("label", 96, 34, () => box(0, 0, 96, 34, "#fff8e8", 6)),
		)
			.at(x, y - 20)
			.holding(words(label, 26, [86, 30], 0x7a4a2c)),
	];
	/** It lies open, so that it is seen for a book. Its hero is a cat. */
	const comic = picture(
		{ name: "comic", tells: true },
		124,
		100,
		() =>
			shape("M0 14Q32 4 62 16Q92 4 124 14V96Q92 88 62 100Q32 88 0 96z", "#e0404a") +
			shape("M6 8Q36 -2 62 12V92Q36 80 6 88zM118 8Q88 -2 62 12V92Q88 80 118 88z", "#fffaf0") +
			box(12, 12, 44, 32, "#ffd84f", 2) +
			hang(icon("collision", 40), 34, 28) +
			box(12, 48, 20, 30, "#8fd0f2", 2) +
			box(36, 48, 20, 30, "#ffb3c7", 2) +
			box(68, 12, 44, 66, "#ffe9a8", 2) +
			hang(icon("cat-face", 42), 90, 52) +
			oval(92, 22, 17, 9, "#ffffff") +
			line("M82 22H102", "#3a3340", 3) +
			line("M12 12H56V44H12zM12 48H32V78H12zM36 48H56V78H36zM68 12H112V78H68z", "#3a3340", 2.5) +
			line("M62 13V91", "#b9a88c", 3),
	);
	/** What she must not see. */
	const mess = pile(
		"mess in the wardrobe",
		320,
		760,
		["jeans", 160, 680, 220, 60],
		["backpack", 150, 560, 220, -14],
		["banana", 220, 470, 130, 20],
		["guitar", 150, 430, 290, 24],
		["billed-cap", 90, 80, 130, -16],
		["socks", 170, 60, 120, 20],
		["pizza", 240, 90, 140, 30],
		["basket", 200, 360, 180, -20],
		["t-shirt", 210, 180, 160, 24],
	);
	/** It pushes the doors apart. */
	const bursting = pile(
		"what is about to fall out",
		300,
		340,
		["soccer-ball", 76, 90, 124],
		["pizza", 84, 220, 130, -24],
		["teddy-bear", 180, 160, 210, 14],
	);
	// The ground for both the bursting and the shut wardrobe, on a canvas of 440 by 830. The order
	// counts: base, body, dark inside, and last the top board, which covers the upper edges of the
	// others. The inside runs from 18 to 422, and the doors of `shut` are measured for it: 199
	// wide at 20 and 221, they end at 219 and 420, and the 2 left between them show as a dark
	// slit.
	const frame = () =>
		box(6, 770, 428, 44, "#a9662c", 8) +
		box(0, 20, 440, 760, "#c98543", 12) +
		box(18, 40, 404, 730, "#5b3a2e") +
		box(0, 6, 440, 36, "#e2a45c", 10);
	// Draws one open door, always as the left one, and mirrors it for the right. The colours are
	// chosen by side, so the right door is in shade. The two cover 0 to 138 and 302 to 440, and
	// the mess is seen through the gap of 164 between them. What falls out is drawn after the
	// doors, from 76 to 376, and so overlaps both.
	const door = (left: boolean) => {
		// The hinge side at 0 is 728 high and the free side at 138 is 792, and this difference
		// makes the door seem to swing towards us. The last shape is the edge of the board, 8 wide
		// on the free side; it is light on the left door and dark on the right one.
		const leaf =
			shape("M0 36L138 8V800L0 764z", left ? "#f0b46c" : "#dd9a52") +
			line("M22 62L116 44V370L22 362zM22 420L116 430V760L22 734z", "#c07c38", 6) +
			shape("M130 10L138 8V800L130 798z", left ? "#ffd9a0" : "#b8742f");
		// Mirroring about 0 turns the span 0 to 138 into -138 to 0, so the leaf must then be moved
		// by the full width of 440. This puts its hinge on the right edge of the wardrobe.
		return left ? leaf : at(440, 0, mirrored(0, leaf));
	};
	/** Both doors stand ajar: too much is in it. */
	const wardrobe = picture(
		"wardrobe that bursts",
		440,
		830,
		() => frame() + at(60, 30, markup(mess)) + door(true) + door(false) + at(76, 130, markup(bursting)),
	);
	/** He got it shut, all but a sock. */
	const shut = picture(
		"wardrobe, shut",
		440,
		830,
		() =>
			frame() +
			[20, 221]
				.map(
					(x) =>
						box(x, 42, 199, 726, "#f0b46c", 4) +
						box(x + 24, 70, 151, 290, "#dd9a52", 6) +
						box(x + 24, 400, 151, 336, "#dd9a52", 6),
				)
				.join("") +
			disc(200, 380, 12, "#8a5a35") +
			disc(240, 380, 12, "#8a5a35") +
			hang(icon("socks", 90), 226, 720),
	);
	/** Its tongue is gone from its mouth: nobody pants at such a sight. */
	const howl = picture(
		"howl",
		110,
		110,
		() => oval(55, 60, 34, 40, "#ffeac8") + oval(55, 60, 20, 27, "#5a1f2a") + oval(55, 76, 14, 10, "#e8414f"),
	);
	/** The call as he has it on his phone, only larger. */
	const callFrame = picture(
		"frame of a video call",
		444,
		690,
		() =>
			box(178, 640, 88, 40, "#3a4152") +
			box(102, 668, 240, 22, "#262b38", 10) +
			box(0, 0, 444, 650, "#262b38", 46) +
			box(8, 8, 428, 634, "#3a4152", 40) +
			box(172, 18, 100, 13, "#1b1f2a", 7) +
			disc(222, 625, 13, "#f0464d") +
			line("M215 625h14", "#ffffff", 5),
	);
	/** The dog looks on from there until it comes itself. */
	const liveScreen = picture(
		"screen with the dogs' home",
		178,
		150,
		() =>
			box(0, 0, 178, 150, "#3a4152", 16) +
			box(10, 10, 158, 130, "#bfe6f7", 8) +
			shape("M10 96Q90 72 168 96V132Q168 140 160 140H18Q10 140 10 132z", "#8fcf86") +
			disc(26, 26, 7, "#f0464d"),
	);
	/** Nobody has combed it today. */
	const onEnd = pulledDown(
		picture("hair on end", 210, 120, () =>
			shape(
				"M22 112L2 66L36 70L22 24L62 44L70 4L98 38L124 2L134 42L176 16L168 60L208 54L186 112Q104 58 22 112z",
				"#2b2333",
			),
		),
		12,
	);
	/** Both feet stay on the ground. */
	const glad = keeping(cheer(), { up: 0 });
	/** He keeps both doors shut, and nobody is to notice. */
	const wary = posing(
		{ handR: [146, 168], handL: [146, 176], lean: -5, head: -4, legL: -16, legR: 14, crouch: 10 },
		{ face: "desperate", watches: "right", carries: true },
	);
	// Worn by `boy1` in the call and by `boy3` in the room, so that they are seen to be one and
	// the same boy. A change here reaches both. The skin `yifu` replaces only the clothes and the
	// colour, and only for `boy3`; his build stays as given here.
	const boy: Look = { clothes: "tshirt", top: "orange", build: "small" };

	// Each of the ten names given to `improves`, four of them through `onShelf`, is the `onto` of
	// exactly one spot; a place without its spot could not be put right by any object. The comb
	// and the running shirt go to `boy3` instead, and `yes` and `no` are tapped, under the names
	// of the two text buttons. The girl who speaks after `no` is in the group `lose`, which starts
	// hidden, as does the dog `gou`. Entry 1001 among the lines is a sound, not speech.
	return {
		row: {
			configId: 4123,
			levelName: "小狗来家访",
			title: "想领养小狗？先让它看看你家！\n十分钟，把房间收拾好",
			time: 120,
			tipType: "E",
		},
		...spotScene(Level4123, {
			place: bedroom({ plain: true, seed: 2, only: [], wall: "#cfe6f2" }),
			things: [
				thing("", board({ width: 400 })).at(-140, 320),
				thing("", board({ width: 300 })).at(-190, 160),
				group(
					"live",
					thing("", liveScreen),
					animal(
						"",
						"dog-face",
						{ size: 116, shadow: false },
						{ idle: posing({}, { face: "happy", watches: "down" }) },
					).at(0, -66),
				)
					.at(66, 464)
					.inSight(),
				twoLooks("wardrobe", shut, wardrobe).at(292, 60).scaled(0.46),
				improves("hai_bao", split, poster).at(230, 340),
				onShelf("man_hua", "漫画", comic, -270, 332),
				onShelf("shou_ban", "机器人", icon("robot", 100), -130, 332),
				onShelf("shou_ji", "手机", icon("mobile-phone", 96), -282, 172),
				onShelf("nao_zhong", "闹钟", icon("alarm-clock", 96), -160, 172),
				improves("shu_bao", peg(false), peg(true)).at(-130, 0),
				improves(
					"xie",
					cupboard({ width: 160, height: 130, open: true }),
					cupboard({ width: 160, height: 130 }),
				).at(-290, -146),
				improves("ke_le", bin(false), bin(true)).at(-155, -180),
				improves("chuang", unmade, made).at(150, -170),
				improves("you_xi_ji", boxFor("video-game", false), boxFor("video-game", true)).at(312, -250),
				nearer(
					person(
						"boy3",
						"boy",
						boy,
						{ idle: fret(), "4123_3": glad },
						{
							tou_fa1: { hat: onEnd },
							tou_fa2: { hat: undefined },
							yifu: { clothes: "sporty", top: "green" },
						},
					)
						.at(25, -264)
						.scaled(1.12),
					1.2,
				),
				animal(
					"gou",
					"dog-face",
					{ size: 270 },
					{ idle: breathe(), come: comeIn({ length: 1.4 }), "cheng-gong": cheer() },
					{ up: { shadow: false } },
				)
					.at(235, -262)
					.inSight()
					.hidden(),
				group(
					"bj1",
					thing("", bedroom({ plain: true, seed: 2, only: ["window", "curtain"], wall: "#cfe6f2" })),
					thing("", wardrobe).at(-160, 44),
					thing("", carpet({ width: 700, height: 190 })).at(-40, -415),
					thing("", flat(icon("video-game", 120))).at(120, -440),
					group(
						"call",
						thing("", desk({ width: 400, height: 140 })).at(176, -284),
						thing("", callFrame).at(176, 14).scaled(0.72),
						thing("", framed(farm({ only: ["barn"] }), 400, 560, { floor: 0.62 }))
							.at(176, 31)
							.scaled(0.72),
						person(
							"dian_hua",
							"woman",
							{ clothes: "overalls", top: "green", face: "friendly" },
							{ "4123_1": phone(), idle2: wave() },
						)
							.at(104, -116)
							.scaled(0.67),
						animal(
							"",
							"dog-face",
							{ size: 330, hat: pulledDown(howl, 174) },
							{
								idle: posing(
									{ handL: [110, 150], handR: [96, 170], lean: -9, head: -6 },
									{ face: "scared", watches: "left" },
								),
							},
						)
							.at(202, -168)
							.scaled(0.84),
						group(
							"lose",
							person(
								"xiao_pang",
								"girl",
								{ clothes: "frock", top: "pink", build: "small" },
								{ idle: cheer() },
							)
								.at(104, -168)
								.scaled(0.62),
						).hidden(),
					).at(20, -20),
					nearer(
						person("boy1", "boy", boy, {
							idle: wary,
							"4123_1_1": phone({ face: "worried" }),
							"4123_1_2": wary,
						})
							.at(-164, -444)
							.scaled(1.36),
						1.1,
					),
					group(
						"btn",
						textButton("yes", "方便！快来！", 320, "green").at(-170, 0),
						textButton("no", "改天吧……", 280, "amber").at(180, 0),
					).at(0, -1100),
				).above(16),
			],
			speaker: "boy3",
			spots: {
				yes: { by: "tap", hint: "选“方便！快来！”，先答应再说", says: "还有十分钟！小狗要来检查我家！" },
				no: {
					by: "tap",
					says: [
						["boy1", "那……改天吧，我先打完这局。"],
						["xiao_pang", "汤圆归我啦！它说它喜欢勤快的！"],
					],
				},
				phone: {
					look: icon("mobile-phone", 96),
					at: [-325, -262],
					onto: "shou_ji",
					hint: "地上的手机，放回写着“手机”的架子",
					says: "手机放高点！狗一接，就咬住不放。",
				},
				comb: {
					look: turned(icon("hair-pick", 104), 64),
					at: [158, -482],
					onto: "boy3",
					hint: "梳子给男孩，头发都竖起来了",
					says: "头发梳顺了！不然它以为我也是狗。",
				},
				comic: {
					look: comic,
					at: [-205, -322],
					onto: "man_hua",
					hint: "地上的漫画，放回写着“漫画”的架子",
					says: "漫画上架！主角是猫，千万别让它看见。",
				},
				poster: {
					look: poster,
					at: [186, -362],
					onto: "hai_bao",
					hint: "猫海报贴到墙上，挡住那条缝",
					says: "海报贴好！墙没裂，我也没踢过球。",
				},
				pillow: {
					look: pillow,
					at: [-62, -372],
					onto: "chuang",
					hint: "枕头放回床上，铺一铺",
					says: "床铺好了！分它一半。……一小半。",
				},
				console: {
					look: icon("video-game", 100),
					at: [62, -420],
					onto: "you_xi_ji",
					hint: "游戏机放进画着它的箱子",
					says: "游戏机进箱！反正我也老输。",
				},
				shoes: {
					look: turned(icon("running-shoe", 110), 24),
					at: [-70, -474],
					onto: "xie",
					hint: "鞋放进左边开着的柜子",
					says: "鞋进柜子！另一只，至今没找到。",
				},
				bag: {
					look: turned(icon("backpack", 112), 12),
					at: [-312, -392],
					onto: "shu_bao",
					hint: "书包挂到架子下面的钩子上",
					says: "书包挂高！“作业被狗吃了”，老师不信第二回。",
				},
				clock: {
					look: turned(icon("alarm-clock", 100), -32),
					at: [-196, -462],
					onto: "nao_zhong",
					hint: "闹钟放回写着“闹钟”的架子",
					says: "六点起床遛狗！……六点还有早上的？",
				},
				cola: {
					look: turned(icon("cup-with-straw", 96), 78),
					at: [322, -352],
					onto: "ke_le",
					hint: "喝完的可乐杯，扔进垃圾桶",
					says: "可乐杯进桶！……嗝！不是我，是桶。",
				},
				robot: {
					look: turned(icon("robot", 108), -18),
					at: [294, -470],
					onto: "shou_ban",
					hint: "机器人放回写着“机器人”的架子",
					says: "机器人放高！它零件多，狗胃口好。",
				},
				yifu: {
					look: icon("running-shirt", 104),
					at: [292, 190],
					onto: "boy3",
					hint: "衣柜上的运动背心给男孩，准备开跑",
					says: "运动服！到时候，不知道谁遛谁。",
				},
			},
			voices: { boy1: "boy", boy3: "boy", dian_hua: "woman", gou: "animal", xiao_pang: "girl" },
			lines: {
				32: ["boy3", "真要改天？它今天就想来！"],
				1: ["dian_hua", "您好，流浪狗之家！汤圆想去您家看看。"],
				2: ["dian_hua", "今天方便吗？"],
				18: ["gou", "汪！（床，归我。）"],
				19: ["boy3", "欢迎回家，汤圆！……我睡哪儿？"],
				31: ["boy3", "别塞给我！哪儿来的，回哪儿去！"],
				33: ["boy3", "别开衣柜！……里面，很整齐。真的。"],
				34: ["boy3", "鞋上床？那我只好睡鞋柜！"],
				1001: effect("phone", "4123_call"),
			},
		}),
	};
});
