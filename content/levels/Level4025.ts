import { Level4025 } from "../../game/subLevelCode4/Level4025";
import { animalEye } from "../kit/animalEye";
import {
	aside,
	breathe,
	climb,
	cling,
	hug,
	jump,
	laugh,
	posing,
	pulledDown,
	shock,
	sleep,
	still,
	wave,
} from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { forest } from "../kit/places";
import { at, box, disc, drawing, hang, line, markup, oval, picture, resized, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { branch, hole, rock, tree } from "../kit/things";
import { silkScarf } from "../kit/things/silkScarf";
import { walkingStick } from "../kit/things/walkingStick";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { bareRails, way } from "../scene/way";

export default level(Level4025, () => {
	const wig = picture("wig", 150, 90, () =>
		shape("M8 84C0 20 40 4 75 4s75 16 67 80q-22 -34 -67 -34T8 84z", "#e9822f"),
	);
	/** It must be seen on the green tree, and on the brown ladder. */
	const snake = picture("banded snake", 130, 130, () => {
		const body = "M84 40Q44 30 34 54Q28 78 66 76Q108 76 98 102Q84 124 20 112";
		return (
			line(body, "#7a3f12", 27) +
			line(body, "#ffcf3a", 20) +
			line(
				"M52 30L58 46M26 58L42 62M56 68V84M84 72L78 88M88 96L108 102M70 108L72 124M44 107L43 123",
				"#d9471f",
				8,
			) +
			line("M108 50L122 56M122 56l6 -3M122 56l4 6", "#e5233b", 4) +
			oval(90, 38, 27, 21, "#7a3f12") +
			oval(90, 38, 23.5, 17.5, "#ffcf3a") +
			disc(84, 26, 10, "#ffffff") +
			disc(102, 28, 9, "#ffffff") +
			disc(86, 28, 5, "#2b2531") +
			disc(103, 30, 5, "#2b2531") +
			line("M84 46Q96 52 108 44", "#7a3f12", 3.5)
		);
	});
	const vine = picture(
		"vine",
		130,
		90,
		() =>
			line("M6 10Q64 96 124 10", "#8a5a2e", 9) +
			[
				[22, 30],
				[46, 60],
				[78, 62],
				[106, 34],
			]
				.map(
					([x, y], i) =>
						oval(x, y + 8, 11, 15, i % 2 ? "#c8ec6a" : "#a9dc4f") + disc(x + 11, y - 6, 6, "#e5484d"),
				)
				.join(""),
	);
	const belt = picture(
		"belt",
		130,
		44,
		() =>
			line("M6 22H124", "#5e2f1a", 24) +
			line("M6 22H124", "#8b4a2c", 18) +
			[14, 26, 98, 110, 122].map((x) => disc(x, 22, 2.5, "#3f1d10")).join("") +
			box(40, 2, 44, 40, "#b98a1c", 7) +
			box(46, 8, 32, 28, "#5e2f1a", 3) +
			box(44, 18, 26, 7, "#ffcb6b", 3),
	);
	/** On the waist, and not on the chest. */
	const AT_THE_WAIST = 34;
	const worn = picture("belt on", 130, 44 + 2 * AT_THE_WAIST, () => at(0, 2 * AT_THE_WAIST, markup(belt)));
	/** Something is under his sweater: its end hangs out. */
	const beltEnd = picture(
		"end of a belt",
		150,
		240,
		() =>
			line("M112 180Q120 200 116 228", "#5e2f1a", 22) +
			line("M112 180Q120 200 116 228", "#a8603c", 16) +
			disc(116, 206, 2.5, "#3f1d10") +
			disc(117, 220, 2.5, "#3f1d10"),
	);
	/** The trunk parts into two: the girl has got as far as the fork. */
	const fork = picture("forked trunk", 560, 520, () => {
		const whole =
			"M240 300Q236 240 160 190Q76 134 40 2Q116 96 196 136Q260 168 280 206Q300 168 364 136Q444 96 520 2Q484 134 400 190Q324 240 320 300Q316 400 344 456Q372 490 414 512Q356 506 330 514Q300 500 280 520Q258 500 232 514Q200 504 146 512Q190 490 216 456Q244 400 240 300z";
		return (
			lit("#9a6440", (fill) => shape(whole, fill)) +
			line(
				"M268 480Q276 380 268 290M294 470Q290 400 298 320M250 236Q190 190 140 140M310 236Q370 190 420 140",
				"#7a4a2e",
				7,
			) +
			line("M84 70Q132 126 196 158M476 70Q428 126 364 158", "#c08a5c", 6)
		);
	});
	/** Its own trunk is the one that forks. */
	const crown = drawing("tree", 620, 610, () => markup(tree({ width: 620, height: 900 })));
	/** It goes on between the branches, up into the crown. */
	const stem = picture(
		"stem",
		190,
		460,
		() =>
			lit("#8f5a3a", (fill) =>
				shape("M92 0Q126 90 132 200Q136 360 146 460H44Q54 360 58 200Q62 90 92 0z", fill),
			) + line("M80 130Q80 260 70 420M112 150Q112 280 120 410", "#74462c", 7),
	);
	/** It grows across the fork, and bends a little under her. */
	const perch = picture("bough to stand on", 430, 90, () => {
		const whole = "M6 26Q110 40 215 40T420 14L426 50Q330 84 215 86T2 62Q-4 44 6 26z";
		return (
			lit("#a8704a", (fill) => shape(whole, fill)) +
			line("M14 32Q110 46 215 46T416 21", "#d09c6c", 7) +
			line("M40 62Q90 70 128 70M300 70Q350 66 396 50", "#7a4a2e", 6) +
			// Below her it is dark.
			shape("M132 42Q215 44 298 37Q304 54 284 60Q215 68 146 62Q126 56 132 42z", "#74452a")
		);
	});
	/** What hangs in the crown hangs from them. */
	const boughs = picture(
		"boughs",
		480,
		170,
		() =>
			line("M236 168Q190 90 30 74M120 82Q90 50 76 20", "#7d5236", 17) +
			line("M244 168Q300 70 456 52M350 76Q380 50 386 18", "#7d5236", 17),
	);
	const pond = (fish: boolean) =>
		picture(
			`pond ${fish}`,
			190,
			80,
			() =>
				oval(95, 40, 94, 38, "#b99a62") +
				oval(95, 38, 88, 32, "#8f7446") +
				oval(95, 42, 84, 28, "#5db4dc") +
				oval(95, 48, 68, 18, "#86d0ee") +
				[12, 26, 166, 178]
					.map((x, i) => line(`M${x} 52Q${x} 30 ${x + (i % 2 ? 8 : -6)} 12`, "#4f8f45", 5))
					.join("") +
				(fish ? hang(icon("fish", 76), 95, 34) : ""),
		);
	const burrow = hole({ width: 110, height: 80 });

	const [FUR, FUR_IN_SHADE, STRIPE, CREAM] = ["#ff822d", "#de5f1c", "#3a2a2c", "#fff1dc"];
	/** It looks up along the trunk. */
	const tigerHead = () =>
		disc(3.6, 9.2, 1.9, FUR) +
		disc(10.8, 8.8, 2, FUR) +
		disc(3.7, 9.4, 1, CREAM) +
		disc(10.7, 9, 1.1, CREAM) +
		shape(
			"M1.6 13.8c-.1-4.8 6-7.8 9.8-4.6 1.2 1 1.8 2.9 1.8 4.4.2 4.7-5.8 7.2-9.4 4.7-1.5-1-2.1-2.8-2.2-4.5z",
			FUR,
		) +
		shape(
			"M6.3 8.2h1.6l-.7 2.4zM4.5 8.9l1.1-.4l.4 2.1zM8.7 8.3l1.2.4l-1.5 1.9zM12.9 12l-2.3.9l2.6.6zM13.1 14.7l-2.2.1l1.9 1.3z",
			STRIPE,
		) +
		shape("M5.6 14c.8-.1 1.7-.2 2.4.2 2.5 1.4.4 4-1.7 4.3-1.7.1-5.1-1.5-3.5-3.7.5-.7 2-.7 2.8-.8z", CREAM) +
		shape("M4.3 13.8h2.5c0 .8-.7 1.2-1.2 1.4c-.6-.2-1.2-.6-1.3-1.4z", STRIPE) +
		line("M5.6 15.2v.8M3.9 16.2c.7.6 1.4.4 1.7-.2c.4.6 1.2.8 2 .1", "#7a4a30", 0.4) +
		animalEye(4.1, 12, 1.5, { looks: [-0.8, -0.8], iris: "#b87a14" }) +
		animalEye(8.5, 12, 1.6, { looks: [-0.8, -0.8], iris: "#b87a14" });
	/** A thigh, a knee that points ahead, a heel behind it, and a long foot. */
	const HIND_LEG =
		"M190 268C166 296 168 328 186 344Q204 354 200 368L180 372Q162 376 164 386Q166 394 180 394H228Q244 392 246 376C250 356 268 346 280 324C298 288 276 252 238 252C216 252 200 256 190 268z";
	const [NEAR_ARM, FAR_ARM] = [
		"M176 160C152 196 112 208 66 176Q36 160 26 184Q20 208 46 220C100 248 168 246 208 210Q216 168 176 160z",
		"M156 158C122 152 92 140 58 112Q34 100 24 122Q20 144 42 154C80 176 110 204 150 212z",
	];
	/** On its hind feet, with its claws in the bark. */
	const rearing = picture("tiger against a trunk", 400, 380, () =>
		at(
			114,
			53,
			line("M262 336Q312 376 330 326Q334 312 328 300", FUR_IN_SHADE, 18) +
				line("M333 316Q333 308 328 300", STRIPE, 18) +
				shape(FAR_ARM, FUR_IN_SHADE) +
				at(-40, -6, shape(HIND_LEG, FUR_IN_SHADE)) +
				shape(
					"M108 160Q146 112 198 150Q280 222 288 296Q286 350 232 352Q178 350 162 304Q152 252 114 218Q88 190 108 160z",
					FUR,
				) +
				shape("M116 214Q152 250 162 304Q170 330 192 342Q204 320 190 286Q174 236 140 206z", CREAM) +
				shape("M222 170L186 200L240 190zM254 210L214 230L266 232zM276 252L240 262L284 272z", STRIPE) +
				// The thigh lies before the belly, the heel is off the ground.
				line("M186 274C166 302 168 328 184 342", FUR_IN_SHADE, 6) +
				shape(HIND_LEG, FUR) +
				shape("M284 292L246 296L280 312zM270 330L238 326L256 344z", STRIPE) +
				line("M176 380v10M190 381v10", FUR_IN_SHADE, 4) +
				line("M60 226C104 246 160 242 196 218", FUR_IN_SHADE, 6) +
				shape(NEAR_ARM, FUR) +
				shape("M104 196L112 232L120 200zM82 188L88 224L97 193zM140 202L146 234L156 200z", STRIPE) +
				line("M30 180L18 172M26 192L12 188M28 206L14 208M28 118L16 110M24 130L10 126", CREAM, 6) +
				at(124, 110, at(-7.4, -13, tigerHead()), 11.5, 32),
			0.76,
		),
	);

	return {
		row: {
			configId: 4025,
			levelName: "虎口脱险",
			title: "这只猫怎么这么大？！\n搭个梯子，快往上爬",
			time: 150,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		clips: [effect("roar", "4025_7")],
		card: { at: [0, -34], width: 800 },
		...itemScene(Level4025, {
			place: forest({ only: [] }),
			things: () => [
				thing("", crown).at(0, 295),
				thing("", stem).at(0, 60),
				thing("", boughs).at(0, 214),
				bareRails(12, [0, -120], [0, 27]),
				thing("", fork).at(0, -176),
				thing("", perch).at(0, -112),
				way(12, [0, -120], [0, 27]).inSight(),
				twoLooks("dong", rock({ width: 120, height: 76 }), burrow).at(-166, -196),
				person(
					"nai_nai",
					"old-woman",
					{ clothes: "tunic", top: "purple" },
					{
						idle: posing(
							{ handL: [70, 36], handR: [160, 110], lean: 8 },
							{ looks: "right", face: "fearful" },
						),
						glad: laugh,
					},
					{ si_jing: { wears: silkScarf } },
				)
					.at(-275, -150)
					.scaled(0.57),
				person(
					"pang_mei",
					"woman-curly-hair",
					{ clothes: "frock", top: "teal", build: "fat" },
					{
						idle: posing(
							{ handL: [122, 226], handR: [52, 60], lean: -8 },
							{ looks: "left", face: "shocked" },
						),
						glad: laugh,
					},
					{ mian_bao: { holds: icon("baguette-bread", 180), holdsIn: "left" } },
				)
					.at(268, -146)
					.scaled(0.57),
				person(
					"ye_ye",
					"old-man",
					{ clothes: "shirt", top: "green" },
					{
						idle: posing({ handL: [128, 200], lean: 12, head: 4 }, { looks: "right", face: "scared" }),
						glad: laugh,
					},
					{ guai_zhang: { holds: walkingStick(180) } },
				)
					.at(-290, -500)
					.scaled(0.8),
				moving("chi_tang", pond(true), { idle2: still({ shows: pond(false) }) }).at(-105, -520),
				person(
					"guang_tou",
					"man-bald",
					{ clothes: "shirt", top: "blue", wears: beltEnd },
					{
						idle: posing(
							{ handL: [26, 130], handR: [40, 120], lean: -8, head: -4 },
							{ looks: "left", face: "fearful" },
						),
						glad: laugh,
						hides: posing(
							{ handL: [18, 66], handR: [18, 66], lean: -4 },
							{ face: "worried", watches: "left" },
						),
						"4025_12": jump,
					},
					{
						yu_san: { holds: icon("closed-umbrella", 180), holdsIn: "left" },
						tou_fa: { hat: pulledDown(wig, 12) },
						yao_dai: { wears: worn },
						lifted: { wears: undefined },
					},
				)
					.at(316, -430)
					.scaled(0.8),
				person(
					"girl",
					"woman-student",
					{ clothes: "frock", top: "rosy", shadow: false },
					{
						// She stretches up along the trunk, as high above its nose as she can.
						idle: posing(
							{ up: 34, handL: [112, 226], handR: [112, 216], legL: -34, legR: 36, lean: 3, head: -4 },
							{ face: "fearful", watches: "down right", carries: true },
						),
						glad: wave,
						climb,
						hangs: cling(),
						"4025_15": shock,
					},
				)
					.at(0, -174)
					.scaled(0.96),
				animal(
					"lao_hu",
					"tiger",
					// It takes the picture with its tail.
					{ size: 340, head: -0.35, hand: [0.2, 0.3] },
					{
						idle: posing({}, { shows: rearing }),
						"4025_10": laugh,
						idle2: sleep,
						"4025_15": aside(-44, hug()),
						"4025_16": breathe({ thing: icon("mobile-phone", 80), face: "happy" }),
					},
				)
					.at(104, -490)
					.scaled(1.4),
				thing("gu_tou", icon("bone", 92)).at(46, -456),
				// Where the ladder will lean, as far up as one can see.
				area("up the tree", 0, 250, 200, 620),
			],
			onto: ["girl", "up the tree"],
			speaker: "girl",
			items: {
				daoju_she: {
					look: snake,
					at: [-162, 230],
					hint: "树上的花蛇，给树上的姑娘",
					says: "蛇和老虎，我选蛇！",
				},
				daoju_teng: {
					look: vine,
					at: [178, 208],
					hint: "树枝上的藤条，给树上的姑娘",
					says: "藤条！荡不动，踩得动。",
				},
				daoju_yu: {
					look: "fish",
					hint: "池塘里的鱼，给树上的姑娘",
					says: "鱼你别扑腾，我也紧张！",
				},
				daoju_yu_san: {
					look: "closed-umbrella",
					hint: "老虎身后的大叔手里有伞，给树上的姑娘",
					says: "雨伞！掉下去还能当降落伞。",
				},
				daoju_mian_bao: {
					look: "baguette-bread",
					hint: "胖大姐手里的长面包，给树上的姑娘",
					says: [["pang_mei", "法棍拿去！我啃了三天没啃动！"]],
				},
				daoju_si_jing: {
					look: silkScarf,
					hint: "奶奶的红丝巾，给树上的姑娘",
					says: [["nai_nai", "丝巾拿着，上面风大！"]],
				},
				daoju_shu_zhi: {
					look: resized(branch(), 0.85),
					at: [-128, -294],
					hint: "草地上的树枝，给树上的姑娘",
					says: "树枝！谢谢大树，你继续长。",
				},
				daoju_tou_fa: {
					look: wig,
					hint: "老虎身后的大叔戴着假发，给树上的姑娘",
					says: [["guang_tou", "我的头发！……算了，凉快。"]],
				},
				daoju_gu_tou: {
					look: "bone",
					at: [46, -456],
					hint: "爷爷的拐杖给老虎，它睡着了，再把骨头给树上的姑娘",
					says: "轻轻地……骨头到手！",
				},
				gu_tou: { by: "tap", anyhow: true, says: [["lao_hu", "那是我的骨头！"]] },
				daoju_guai_zhang: {
					look: walkingStick(100),
					hint: "老虎睡着后，爷爷的拐杖给树上的姑娘",
					says: [["ye_ye", "拿去！它要是醒了，我跑得比它快！"]],
				},
				daoju_yao_dai: {
					look: belt,
					hint: "往上划光头大叔的衣服，露出的皮带给树上的姑娘",
					says: [["guang_tou", "皮带也要？那我只好提着裤子了！"]],
				},
				daoju_lao_shu: {
					look: "mouse",
					at: [-166, -196],
					hint: "点一下灰石头，底下的老鼠给树上的姑娘",
					says: "老鼠，你也怕猫？快上来！",
				},
				"daoju_guai_zhang>lao_hu": { says: "挠挠背就睡了……大猫也是猫！" },
				guang_tou: { by: "up" },
				girl: { by: "tap", says: "看我帽子？这个不能踩！论文写了四年！" },
				dong: { by: "tap" },
			},
			voices: {
				girl: "girl",
				lao_hu: "monster",
				ye_ye: "oldMan",
				nai_nai: "oldWoman",
				pang_mei: "woman",
				guang_tou: "man",
			},
			lines: {
				1: ["girl", "咪咪乖……咪咪你怎么两百斤？！"],
				3: ["lao_hu", "同学，你手机掉了，我追了三座山。"],
				16: ["ye_ye", "先别急，我的拐杖还有正事！"],
				18: ["guang_tou", "别掀！我手里还拿着伞呢！"],
				21: ["ye_ye", "它醒着，骨头碰不得！我跑丢过一只鞋！"],
				24: ["guang_tou", "别掀！先让我扶住头发！"],
				25: ["ye_ye", "嘘……它睡着了！骨头现在能拿了！"],
				22: ["guang_tou", "头上没了，手里也没了……别看我肚子！"],
				20: ["girl", "别喂了！它都两百斤了！"],
				19: ["girl", "……谢谢。能帮我拍张合影吗？"],
			},
		}),
	};
});
