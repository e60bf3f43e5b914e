/*
 * Sets up a level in which a reporter photographs proof against a soup company and then has to get
 * away from its owner. The callback draws the pictures, several of them used both in a room and in
 * the row of proof, and returns settings, scene and a list of hints. The scene is made of whole
 * groups laid over each other, namely street, office, kitchen and the outside of the building,
 * with the street alone in view at the start. The reporter, the owner and the row of proof stand
 * outside these groups, so they can stay while the rooms change. Whatever can be used is listed in
 * `items` under the name it has in `things`.
 */
import type { Picture } from "../../engine";
import { Level4260 } from "../../game/subLevelCode4/Level4260";
import {
	cheer,
	greet,
	laugh,
	motion,
	point,
	posing,
	rage,
	run,
	shake,
	shock,
	still,
	work,
} from "../kit/figures";

import { laid } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { facade, kitchen, office } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, resized, shape } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { counter, crack, door, pot, signboard, socket, sofa, table, windowFrame } from "../kit/things";
import { slot } from "../kit/ui";
import { written } from "../kit/written";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";

import { animal, moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { textButton } from "../scene/textButton";
import { area, group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

/**
 * Pictures used in more than one place are made once up here, so that a find looks the same in its
 * room and in its slot.
 */
export default level(Level4260, () => {
	// The packets are 40 wide on a step of 32, so each covers 8 of the one before, and the middle
	// one stands 10 higher. This same picture lies in the drawer as `liaobao`.
	const sachets = picture("soup powder", 110, 84, () =>
		["#f0464d", "#ffb545", "#4fb66a"]
			.map((color, i) =>
				at(
					4 + i * 32,
					14 - (i % 2) * 10,
					box(0, 0, 40, 66, color, 4) + box(0, 0, 40, 10, "#fffaf0", 3) + disc(20, 38, 11, "#fffaf0"),
				),
			)
			.join(""),
	);
	// The label is a disc with a character on it, both centred on 98, 92, so they have to be moved
	// together. The kitchen shows this box enlarged as `xiangzi`.
	const noodles = picture(
		"box of noodles",
		150,
		150,
		() => markup(icon("package", 150)) + disc(98, 92, 27, "#fffaf0") + written("面", 98, 92, 36, "#f0464d"),
	);
	// The order matters. Entry `i` becomes the picture named `i + 1`, next to a slot named `place`
	// with the same number, and the first six hints follow the same order. The first three are
	// found in the office, the last three in the kitchen. Slots of 96 on a step of 112 run from
	// -280 to 280, so six of them are centred; a seventh would need a new start.
	const PROOF: readonly (IconName | Picture)[] = [
		sachets,
		"credit-card",
		"laptop",
		noodles,
		"lobster",
		"robot",
	];
	/** What the computer shows: somebody has thrown something away. */
	const desktop = picture(
		{ name: "desktop of the computer", tells: true },
		390,
		260,
		() =>
			box(0, 0, 390, 260, "#2b3350", 16) +
			box(14, 14, 362, 232, "#7fb8ec", 8) +
			box(14, 218, 362, 28, "#e4ecf7", 4) +
			[
				["file-folder", 42],
				["steaming-bowl", 130],
			]
				.map(([name, y]) => at(40, +y, markup(icon(name as IconName, 68))))
				.join(""),
	);
	// Brings either kind of look to a longest side of 76, which leaves 10 free on each side of a
	// slot of 96. The soup powder, 110 by 84, is scaled by about 0.69 to 76 by 58. No place is set
	// here: the slots get theirs with `at`, these pictures do not.
	const inSlot = (name: string, look: IconName | Picture) =>
		typeof look === "string"
			? thing(name, icon(look, 76))
			: thing(name, look).scaled(76 / Math.max(look.width, look.height));
	// The three answers share one width and one middle and differ in height by 97. Their text is
	// written a second time under `items`, where the reporter says it aloud, so a change of
	// wording has to be made in both.
	const button = (name: string, text: string, y: number) => textButton(name, text, 520).at(0, y);
	// Both states are 420 by 460, so changing from one to the other does not shift the window, and
	// `boli`, the area to tap, covers either. `broken` is part of the name, which keeps the two
	// pictures apart. The crossbars belong to the whole window and the shards to the broken one.
	const glass = (broken: boolean) =>
		picture(
			`kitchen window ${broken}`,
			420,
			460,
			() =>
				box(0, 0, 420, 460, "#8a6242", 16) +
				box(26, 26, 368, 408, broken ? "#2c3a78" : "#7f8fc4", 8) +
				(broken ? "" : line("M210 26V434M26 230H394", "#8a6242", 16)) +
				(broken ? shape("M26 26L120 90L70 170L26 150zM394 434L300 380L340 300L394 320z", "#eefaff") : ""),
		);

	/** What the window still stands. */
	const strength = picture("strength", 384, 62, () => box(0, 0, 384, 62, "#ff9a7d", 12));

	/** The window from outside, and the wall below it, which hides whoever looks out from the waist down. */
	const hole = picture(
		"broken window from outside",
		380,
		380,
		() =>
			box(0, 0, 380, 380, "#8a6242", 14) +
			box(22, 22, 336, 358, "#F7C67E", 6) +
			shape("M22 22L110 22L60 70L74 130L22 170zM358 22L300 22L322 90L290 120L358 190z", "#cfe9f5"),
	);
	// At its place in the scene its top edge reaches 94, while the window above it ends at 88, so
	// no gap shows between them. It is 430 wide against 380 and covers the window's corners as
	// well. It is not in the group `wai_mian` because the owner has to come between the two: the
	// window behind him, this in front.
	const parapet = picture(
		{ name: "wall below the window", flat: true },
		430,
		230,
		() =>
			box(0, 12, 430, 218, "#f4cfa6") + box(0, 0, 430, 26, "#8a6242", 8) + box(0, 210, 430, 20, "#8a6242", 4),
	);

	/** Nobody looks at whoever carries files. */
	const files = (hasCamera: boolean) =>
		picture(
			{ name: hasCamera ? "camera among files" : "files", held: laid(0.03) },
			150,
			300,
			() =>
				(hasCamera ? hang(icon("camera", 96), 75, 64) : "") +
				["#5f9fc4", "#f2b940", "#e2657a", "#5fb28a"]
					.map(
						(color, i) =>
							box(4 + (i % 2) * 6, 146 - i * 19, 136, 22, color, 4) +
							box(12 + (i % 2) * 6, 150 - i * 19, 120, 6, "#fffaf0", 2),
					)
					.join(""),
		);
	/** What a friend writes her. */
	const message = picture({ name: "message on a telephone", tells: true }, 400, 110, () =>
		box(0, 0, 400, 110, "#8fe08a", 24),
	);
	// The pose is the same with and without the camera, and both pictures of the files are 150 by
	// 300, so going from `idle` to `idle2` changes nothing but the camera. The camera is painted
	// before the files, which lets them cover its lower part.
	const spies = (hasCamera: boolean) =>
		posing(
			{ lean: -9, head: -8, handL: [10, 188], handR: [66, 78] },
			{ face: "sly", thing: files(hasCamera), watches: "left" },
		);

	/** It has to hang there by law, which the landlord regrets. */
	const wayOut = picture(
		{ name: "sign to the way out", tells: true },
		170,
		84,
		() =>
			box(0, 0, 170, 84, "#fffaf0", 10) +
			box(6, 6, 158, 72, "#1f9d5b", 7) +
			shape("M18 42L48 18V34H70V50H48V66z", "#ffffff"),
	);

	/** With her fist, at the glass beside her head. */
	const knocks = motion(0.3, { face: "angry" }, (share) => {
		// Goes from 0 up to 1 at half time and back to 0, so one blow runs into the next without a
		// jump.
		const back = Math.sin(Math.PI * share);
		// At 0 this is exactly the pose of `waits`, with the fist at 112, 296 and a lean of -4;
		// halfway the fist is drawn back to 68, 304 and she leans 2 the other way. Change the
		// resting numbers in both, or she will jerk when she starts to hit.
		return { handL: [62, 70], handR: [112 - 44 * back, 296 + 8 * back], lean: 6 * back - 4 };
	});

	/** What the cook lives on. */
	const SOCKET = resized(socket(), 1.2);
	// Its upper end, at 112, 6, comes out at x -92 in the kitchen, right under the plug, which
	// stands at the same x as the socket. The lower end comes out near 21 in height, behind the
	// cook. Move cord, plug and socket together.
	const CORD = picture("cord of the cook", 124, 150, () => line("M112 6Q118 76 66 84T10 146", "#4a4250", 8));

	return {
		row: {
			configId: 4260,
			levelName: "百年老汤的秘密",
			title: "记者来查“百年老汤”！\n办公室和后厨，拍下六样证据",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-10, -100], width: 700 },
		...itemScene(Level4260, {
			place: office({ only: [], time: "night" }),
			// Later entries lie over earlier ones, which is why the street comes after both rooms.
			// The doors `men` and `men3` have the same size, colour and place, so the way through
			// seems to be one door. Names such as `1` and `2` occur under `zhengju`, `cracks` and
			// `shouji` and mean something only together with their group. The window holds its
			// cracks, the tap area and the gauge, so they shake with it. The gauge is anchored at
			// its left end, at -192, half its width of 384, so it can shrink towards the left
			// without moving.
			things: () => [
				group(
					"pic2",
					higher(
						thing("zhao_pai", signboard({ width: 400, height: 130, style: "plaque" }))
							.at(-150, 375)
							.scaled(0.98)
							.holding(words("百年老汤", 78, [350, 100], 0xffe9a8)),
					),
					higher(
						thing("gaoshi", signboard({ width: 170, height: 130, style: "wall" }))
							.at(268, 375)
							.scaled(0.86)
							.holding(thing("", icon("no-mobile-phones", 104))),
					),
					thing("", counter({ width: 420, height: 200 })).at(-150, -80),
					twoLooks(
						"chouti",
						picture(
							"till shut",
							118,
							84,
							() => box(0, 0, 118, 84, "#c98f52", 10) + box(36, 34, 46, 16, "#ffe08a", 8),
						),
						picture("till open", 118, 84, () => box(0, 0, 118, 84, "#4d331f", 10)),
					).at(-30, -78),
					thing("liaobao", sachets).at(-30, -78).hidden(),
					thing("diannao", icon("laptop", 130)).at(-290, 62),
					thing("yinhangka", icon("credit-card", 104)).at(-160, 44),
					thing("", icon("potted-plant", 130)).at(0, 74),
					group(
						"screen",
						thing("desktop", desktop).at(-168, 185),
						thing("huishouzhan", icon("wastebasket", 124)).at(-90, 212),
						words("回收站", 36, [140, 44], 0x24314f).at(-90, 124),
					)
						.scaled(0.74)
						.at(-68, 76)
						.above(1)
						.hidden(),
					thing("men", door({ width: 190, height: 400, color: "#7c9a6e" })).at(265, 60),
					thing("", sofa({ width: 340 })).at(-205, -400),
					taps(
						thing("chu_kou", wayOut)
							.at(-268, 164)
							.scaled(0.85)
							.holding(words("出口", 40, [90, 60], 0xffffff).at(32, 0)),
						Level4260,
						"clickCall",
						"nv",
						{ anyhow: true },
					),
				).hidden(),
				group(
					"pic3",
					thing("", kitchen({ only: [], time: "night" })),
					thing("", windowFrame({ width: 190, height: 170, time: "night" })).at(40, 325),
					thing("", CORD).at(-142, 92),
					// Its prongs are in the socket.
					thing("", icon("electric-plug", 70)).at(-92, 170),
					thing("", SOCKET).at(-92, 216),
					thing("", table({ width: 250, height: 230 })).at(45, -55),
					thing("longxia", icon("lobster", 130)).at(52, 118),
					animal(
						"chushi",
						"robot",
						{ size: 210, hat: icon("top-hat", 90) },
						{ idle: work({ thing: icon("spoon") }) },
					).at(-235, -70),
					thing(
						"guo2",
						shining(pot({ width: 230, height: 170, color: "#8f95a3", soup: "#c9ecfb" }), {
							...LAMPLIGHT,
							reach: 900,
						}),
					).at(-235, -110),
					shadowUnder(-262, -420, 130),
					thing("xiangzi", noodles).at(-262, -360).scaled(1.2),
					thing("men3", door({ width: 190, height: 400, color: "#7c9a6e" })).at(265, 60),
				).hidden(),
				// She comes from the street.
				group(
					"pic1",
					thing("", facade({ only: [], time: "dusk" })),
					thing("", door({ width: 200, height: 366, color: "#7c9a6e" })).at(-190, 53),
					[-230, 0, 230].map((x) =>
						thing("", windowFrame({ width: 150, height: 170, time: "dusk" })).at(x, 520),
					),
					thing("", signboard({ width: 620, height: 160, style: "plaque" }))
						.at(0, 320)
						.holding(words("百年老汤", 104, [560, 130], 0xffe9a8)),
				),
				// Above the signs, on tall phones, too.
				higher(
					group(
						"zhengju",
						PROOF.map((_, i) => thing(`place${i + 1}`, slot(96, 96)).at(i * 112 - 280, 492)),
						PROOF.map((look, i) => inSlot(`${i + 1}`, look).hidden()),
					).hidden(),
				),
				moving("chuanghu", glass(false), {
					shakes: shake({ length: 0.25 }),
					broken: still({ shows: glass(true) }),
				})
					.at(84, -60)
					.holding(
						group(
							"cracks",
							thing("1", crack({ width: 150, height: 190, color: "#f4fbff" }))
								.at(-90, 320)
								.hidden(),
							thing("2", crack({ width: 170, height: 190, color: "#f4fbff" }))
								.at(100, 130)
								.hidden(),
							thing("3", crack({ width: 160, height: 180, color: "#f4fbff" }))
								.at(95, 335)
								.hidden(),
						),
						area("boli", 0, 230, 420, 460),
						thing("", signboard({ width: 420, height: 90, style: "wall" }))
							.at(0, 502)
							.holding(
								thing("strength", strength).anchor(0, 0.5).at(-192, 0),
								words("血量：100/100", 46, [380, 70], 0x4a2c18, "xuetiao"),
							),
					)
					.hidden(),
				group(
					"wai_mian",
					thing("", facade({ only: [], time: "dusk" })),
					thing("", hole).at(150, 278),
					thing("", signboard({ width: 130, height: 440, style: "plaque" }))
						.at(-205, 352)
						.holding(words("百\n年\n老\n汤", 76, [100, 400], 0xffe9a8)),
				).hidden(),
				person(
					"laoban",
					"man-bald",
					{ clothes: "suit", top: "red", build: "fat" },
					{ idle: rage(), "4260_17": laugh(), begs: greet() },
				)
					.at(226, -330)
					.scaled(1.05)
					.hidden(),
				thing("qiang", parapet).at(150, -21).hidden(),
				person(
					"nv",
					"woman-curly-hair",
					{ clothes: "overalls", top: "yellow" },
					{
						idle: spies(true),
						idle2: spies(false),
						idle2_paizhao: point({ thing: icon("camera") }),
						shocked: shock({ thing: icon("camera") }),
						runs: run({ face: "scared", thing: icon("camera") }),
						waits: posing(
							{ handL: [62, 70], handR: [112, 296], lean: -4 },
							{ face: "cross", watches: "up right" },
						),
						hits: knocks,
						cheers: cheer({ thing: icon("camera") }),
					},
				)
					.at(112, -540)
					.scaled(1.4),
				group(
					"shouji",
					thing("", icon("mobile-phone", 560)).at(0, 60),
					[
						["证据拍到了吗？", 150],
						["快跑！老板上楼了！", 10],
					].map(([text, y], i) =>
						thing(`${i + 1}`, message)
							.at(0, +y)
							.holding(words(`${text}`, 40, [370, 80], 0x24512a))
							.hidden(),
					),
				)
					.above(4)
					.hidden(),
				group(
					"da",
					button("da1", "束手就擒吧！", 475),
					button("da2", "不想要钱了吗？", 378),
					button("da3", "我投降！", 281),
				).hidden(),
			],
			items: {
				zhao_pai: { by: "tap" },
				gaoshi: { by: "tap" },
				chouti: { by: "down" },
				liaobao: { by: "tap", says: "一抽屉方便面调料包！" },
				yinhangka: {
					by: "tap",
					says: "银行卡，户名：“假汤专用”。真不避讳！",
				},
				diannao: { by: "tap" },
				desktop: { by: "tap" },
				huishouzhan: { by: "tap", says: "回收站里有本《熬汤入门》！" },
				xiangzi: { by: "tap", says: "一万包方便面！保质期一百年！" },
				longxia: { by: "tap", says: "龙虾是塑料的！捏一下还会叫。" },
				chushi: { by: "tap", says: "“祖传大厨”……插头在那儿。" },
				guo2: { by: "tap" },
				xiang_ji: {
					look: "camera",
					onto: [
						"yinhangka",
						"chouti",
						"liaobao",
						"diannao",
						"huishouzhan",
						"zhao_pai",
						"gaoshi",
						"guo2",
						"xiangzi",
						"longxia",
						"chushi",
					],
				},
				men: { by: "tap" },
				men3: { by: "tap" },
				da1: { by: "tap", says: [["nv", "束手就擒吧！"]] },
				da2: { by: "tap", says: [["nv", "不想要钱了吗？"]] },
				da3: { by: "tap", says: [["nv", "我投降！"]] },
				nv: { by: "left" },
				boli: { by: "tap" },
			},
			voices: { nv: "woman", laoban: "man" },
			lines: {
				1: ["nv", "我是美食记者，今天假装来送文件。"],
				2: ["nv", "这家公司说，他们的汤熬了一百年。"],
				3: ["nv", "奇怪，这条街才修了三年。拍！"],
				6: ["nv", "哪儿可疑？指给我，我来拍！"],
				14: ["laoban", "相机？！你不是来送文件的！别想走！"],
				15: ["nv", "糟了！他堵着门呢！怎么办？"],
				19: ["nv", "我先走一步！"],
				24: ["nv", "窗户打不开！"],
				20: ["nv", "明天的头条：“百年老汤，三分钟泡好”！"],
				21: ["laoban", "等等！……能写上地址吗？"],
				25: ["nv", "招牌谁都会写，得拍真凭实据。"],
				31: ["nv", "桌面真干净……谁打扫过？"],
				30: ["nv", "开水又不犯法……大厨，你搅什么呢？"],
				32: ["nv", "这个拍过了，换一样！"],
				27: ["nv", "办公室拍完了。汤是哪儿熬的？"],
				28: ["nv", "后厨拍完了。办公室肯定也有鬼！"],
				23: ["nv", "咔嚓！“禁止拍照”……拍下来了，可惜不算证据。"],
				22: ["laoban", "哈哈！那就洗一百年的碗吧！"],
			},
		}),
		hints: [
			"办公室里，往下拉柜台的抽屉，再点里面的汤料包",
			"办公室里，点柜台上的银行卡",
			"办公室里，点柜台上的电脑，再点回收站",
			"点绿门进厨房，点左下角的大纸箱",
			"点绿门进厨房，点桌上的龙虾",
			"点绿门进厨房，点戴高帽的机器人",
			"被抓住了别回答：把记者往左拉，再连点窗户二十下",
		],
	};
});
