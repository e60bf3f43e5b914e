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
import { glow } from "../kit/gradients";
import { laid } from "../kit/handle";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { facade, kitchen, restaurant } from "../kit/places";
import { at, box, disc, hang, line, markup, oval, picture, shape, stand } from "../kit/shapes";
import { LAMPLIGHT, shining } from "../kit/shining";
import { counter, crack, door, pot, signboard, table, windowFrame } from "../kit/things";
import { slot } from "../kit/ui";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { animal, moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { higher } from "../scene/tall";
import { textButton } from "../scene/textButton";
import { area, group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4260, () => {
	const menu = picture(
		"menu",
		110,
		140,
		() =>
			box(0, 0, 110, 140, "#fffaf0", 8) +
			box(0, 0, 110, 22, "#f0464d", 8) +
			written("面", 55, 62, 62, "#4a2c18") +
			line("M18 108H92M18 124H70", "#c9a27c", 7),
	);
	/** The soup itself, on the counter for all to see. */
	const soup = picture(
		"famous soup",
		250,
		170,
		() => stand(pot({ width: 250, height: 170, color: "#8a5a44" }), 125, 170) + disc(125, 108, 42, "#f0464d"),
	);
	const steam = picture({ name: "steam", flies: true }, 140, 120, () =>
		[
			[70, 104, 44, 0.5],
			[52, 80, 38, 0.42],
			[84, 62, 40, 0.36],
			[62, 40, 36, 0.28],
			[92, 24, 34, 0.2],
		]
			.map(([x, y, size, strength]) => glow(x, y, size, size * 0.72, "#fff3dc", strength))
			.join(""),
	);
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
	const noodles = picture(
		"box of noodles",
		150,
		150,
		() => markup(icon("package", 150)) + disc(98, 92, 27, "#fffaf0") + written("面", 98, 92, 36, "#f0464d"),
	);
	const PROOF: readonly (IconName | Picture)[] = [menu, sachets, "laptop", noodles, "lobster", "robot"];
	const inSlot = (look: IconName | Picture) =>
		typeof look === "string" ? thing("", icon(look, 76)) : thing("", look).scaled(76 / look.height);
	const button = (name: string, text: string, y: number) => textButton(name, text, 520).at(0, y);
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
	const parapet = picture(
		{ name: "wall below the window", flat: true },
		430,
		200,
		() => box(0, 12, 430, 188, "#f4cfa6") + box(0, 0, 430, 26, "#8a6242", 8),
	);

	/** Nobody looks at whoever washes up. */
	const plates = (hasCamera: boolean) =>
		picture(
			{ name: hasCamera ? "camera among plates" : "plates", held: laid(0.03) },
			150,
			300,
			() =>
				(hasCamera ? hang(icon("camera", 96), 75, 64) : "") +
				[0, 1, 2, 3]
					.map((i) => oval(75, 152 - i * 17, 72, 17, "#c3cfda") + oval(75, 146 - i * 17, 72, 17, "#ffffff"))
					.join("") +
				[10, 30, 52, 98, 120, 140]
					.map(
						(x, i) =>
							disc(x, 86 + (i % 2) * 8, 17 - (i % 3) * 3, "#eaf7ff") +
							disc(x - 4, 82 + (i % 2) * 8, 5, "#ffffff"),
					)
					.join(""),
		);
	/** The noodles are on their way. */
	const slurped = picture(
		"bowl of noodles that he slurps",
		200,
		200,
		() =>
			oval(100, 108, 86, 20, "#a82a26") +
			oval(100, 108, 74, 14, "#e8b154") +
			line("M52 108q14 -10 28 0t28 0t28 0M66 114q12 -8 24 0t24 0t22 0", "#ffe9ae", 6) +
			// Whatever gives it its taste.
			at(8, 34, markup(icon("hiking-boot", 104)), 1, -20) +
			line("M104 108Q100 70 112 34M114 110Q112 72 118 34M124 108Q130 74 124 34", "#f6cf78", 6) +
			shape("M14 110Q100 146 186 110Q182 172 136 182H64Q18 172 14 110z", "#d8352f") +
			shape("M20 130Q100 164 180 130L176 142Q100 176 24 142z", "#ffd98a"),
	);
	/** He has both hands round it, and eyes for nothing else. */
	const guest = person(
		"guest",
		"old-man",
		{ clothes: "tunic", top: "sky" },
		{
			idle: posing(
				{ handL: [58, 78], handR: [58, 78], lean: -3, head: 6 },
				{ face: "loving", carries: true },
			),
		},
	)
		.at(-226, -462)
		.scaled(1.3);
	/** What has been stirred with for a hundred years, they say. */
	const ladles = picture("ladles on a rail", 460, 190, () => {
		const ladle = (x: number, long: number, bowl: string) =>
			at(
				x,
				12,
				line(`M0 0V${long}`, "#b98a5a", 7) +
					(bowl === "sieve"
						? disc(0, long + 22, 25, "#d9a441") + disc(0, long + 22, 18, "#8a5a2c")
						: shape(`M-24 ${long}H24Q24 ${long + 40} 0 ${long + 40}T-24 ${long}z`, "#d9a441")),
			);
		const chillies = (x: number) =>
			at(
				x,
				12,
				line("M0 0V20", "#7a4a2a", 5) +
					[0, 1, 2, 3, 4, 5]
						.map((i) => at(i % 2 ? 8 : -8, 24 + i * 17, oval(0, 8, 8, 17, "#e0352f"), 1, i % 2 ? -24 : 24))
						.join(""),
			);
		return (
			ladle(30, 86, "") +
			chillies(92) +
			ladle(150, 66, "sieve") +
			ladle(318, 78, "") +
			chillies(378) +
			ladle(430, 60, "sieve") +
			line("M6 10H454", "#7a4a2a", 12)
		);
	});
	const spies = (hasCamera: boolean) =>
		posing(
			{ lean: -9, head: -8, handL: [10, 188], handR: [66, 78] },
			{ face: "sick", thing: plates(hasCamera), watches: "left" },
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
		const back = Math.sin(Math.PI * share);
		return { handL: [62, 70], handR: [112 - 44 * back, 296 + 8 * back], lean: 6 * back - 4 };
	});

	return {
		row: {
			configId: 4260,
			levelName: "百年老汤的秘密",
			title: "记者来查“百年老汤”！\n前厅后厨，拍下六样证据",
			time: 180,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		card: { at: [-10, -100], width: 700 },
		...itemScene(Level4260, {
			place: restaurant({ only: [], time: "night" }),
			things: () => [
				group(
					"pic2",
					higher(
						thing("zhao_pai", signboard({ width: 400, height: 130, style: "plaque" }))
							.at(-150, 375)
							.scaled(0.98)
							.holding(words("百年老汤", 78, [350, 100], 0xffe9a8)),
					),
					higher(thing("caidan", menu).at(116, 372).scaled(0.9)),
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
					thing("", ladles).at(-110, 214),
					thing("", steam).at(-100, 236).scaled(2, 1.9),
					thing("guo", shining(soup, { ...LAMPLIGHT, reach: 820 }))
						.at(-100, 92)
						.holding(words("汤", 58, [80, 80], 0xffe9a8).at(0, -24))
						.inSight(),
					thing("men", door({ width: 190, height: 400, color: "#7c9a6e" })).at(265, 60),
					guest,
					thing("", table({ width: 290, height: 280, cloth: "#d8584a" })).at(-226, -440),
					group(
						"noodles",
						thing("", slurped).at(-222, -214),
						fingersOver(guest),
						area("mian", -226, -160, 240, 330),
					),
				),
				taps(
					thing("chu_kou", wayOut)
						.at(-268, 132)
						.holding(words("出口", 40, [90, 60], 0xffffff).at(32, 0))
						.hidden(),
					Level4260,
					"clickCall",
					"nv",
					{ anyhow: true },
				),
				group(
					"pic3",
					thing("", kitchen({ only: [], time: "night" })),
					thing("", windowFrame({ width: 190, height: 170, time: "night" })).at(40, 325),
					thing("", icon("electric-plug", 70)).at(-92, 190),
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
						shining(pot({ width: 230, height: 170, color: "#8f95a3" }), { ...LAMPLIGHT, reach: 900 }),
					).at(-235, -110),
					thing("xiangzi", noodles).at(-262, -360).scaled(1.2),
					thing("men3", door({ width: 190, height: 400, color: "#7c9a6e" })).at(265, 60),
				).hidden(),
				// Above the signs, on tall phones, too.
				higher(
					group(
						"zhengju",
						PROOF.map((look, i) =>
							thing("", slot(96, 96))
								.at(i * 112 - 280, 492)
								.holding(inSlot(look)),
						).map((one, i) => Object.assign(one, { name: `${i + 1}` }).hidden()),
					),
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
				thing("qiang", parapet).at(150, -6).hidden(),
				person(
					"nv",
					"woman-curly-hair",
					{ clothes: "overalls", top: "yellow" },
					{
						idle: spies(true),
						idle2: spies(false),
						idle2_paizhao: point({ thing: icon("camera") }),
						shocked: shock(),
						runs: run({ face: "scared" }),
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
					"da",
					button("da1", "束手就擒吧！", 455),
					button("da2", "不想要钱了吗？", 350),
					button("da3", "我投降！", 245),
				).hidden(),
			],
			items: {
				zhao_pai: { by: "tap" },
				caidan: { by: "tap", hint: "前厅：墙上的菜单写着什么？", says: "“百年老汤”……菜单昨天刚打印的。" },
				gaoshi: { by: "tap" },
				chouti: { by: "down" },
				liaobao: { by: "tap", hint: "前厅：往下拉柜台的抽屉", says: "一抽屉方便面调料包！" },
				diannao: { by: "tap", hint: "前厅：看看电脑", says: "搜索记录：“汤怎么做”。" },
				xiangzi: { by: "tap", hint: "后厨：角落的大箱子", says: "一万包方便面！保质期一百年！" },
				longxia: { by: "tap", hint: "后厨：今天的大龙虾", says: "龙虾是塑料的！捏一下还会叫。" },
				chushi: { by: "tap", hint: "后厨：那位掌勺的大师傅", says: "“祖传大厨”……插头在那儿。" },
				mian: { by: "tap" },
				guo: { by: "tap" },
				guo2: { by: "tap" },
				xiang_ji: {
					look: "camera",
					onto: [
						"caidan",
						"chouti",
						"liaobao",
						"diannao",
						"zhao_pai",
						"gaoshi",
						"mian",
						"guo",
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
				1: ["nv", "我是美食记者，今天假装来洗碗。"],
				2: ["nv", "人人都说这里的老汤熬了一百年。"],
				3: ["nv", "奇怪，这条街才修了三年。拍！"],
				6: ["nv", "哪儿可疑？指给我，我来拍！"],
				14: ["laoban", "相机？！你不是来洗碗的！别想走！"],
				15: ["nv", "糟了！他堵着门呢！怎么办？"],
				19: ["nv", "我先走一步！"],
				24: ["nv", "窗户打不开！"],
				20: ["nv", "明天的头条：“百年老汤，三分钟泡好”！"],
				21: ["laoban", "等等！……能写上地址吗？"],
				25: ["nv", "招牌谁都会写，得拍真凭实据。"],
				26: ["nv", "靴子是大爷自带的，说泡软了好穿。"],
				29: ["nv", "汤里看不出来……味道是谁给的？找找调料！"],
				30: ["nv", "锅里只有开水！那面呢？"],
				27: ["nv", "前厅拍完了。面是哪儿煮的？"],
				28: ["nv", "后厨拍完了。前厅肯定也有鬼！"],
				23: ["nv", "咔嚓！“禁止拍照”……拍下来了，可惜不算证据。"],
				22: ["laoban", "哈哈！那就洗一百年的碗吧！"],
			},
		}),
		hints: [
			"前厅：墙上的菜单写着什么？",
			"前厅：往下拉柜台的抽屉",
			"前厅：看看电脑",
			"后厨：角落的大箱子",
			"后厨：今天的大龙虾",
			"后厨：那位掌勺的大师傅",
			"被抓住了？别回答，把她往左拉，再使劲敲窗",
		],
	};
});
