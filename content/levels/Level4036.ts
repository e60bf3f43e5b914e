import { Label } from "../../engine";
import { Level4036 } from "../../game/subLevelCode4/Level4036";
import { ail, breathe, cry, eat, posing, shock, talk } from "../kit/figures";
import { lit } from "../kit/gradients";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import {
	box,
	dark,
	disc,
	faint,
	hang,
	light,
	line,
	oval,
	picture,
	resized,
	shape,
	stand,
	times,
} from "../kit/shapes";
import {
	cover,
	cupboard,
	door,
	fishBowl,
	jar,
	roundTable,
	signboard,
	tofu,
	whiteRadish,
} from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4036, () => {
	const [WIDE, HIGH] = [440, 250];
	/** The whole pot, with what boils in it. */
	const pot = (soup: string) =>
		picture(`large hot pot ${soup}`, WIDE, HIGH, () =>
			[
				oval(220, 66, 218, 62, "#d9a24a"),
				oval(220, 62, 214, 58, "#f3c878"),
				oval(220, 66, 194, 47, dark(soup, 0.35)),
				oval(220, 70, 190, 42, soup),
				times(9, (i) => disc(60 + ((i * 83) % 320), 54 + ((i * 17) % 34), 6 + (i % 3) * 2, light(soup, 0.3))),
			].join(""),
		);
	/** What of it is before whoever sits in it. */
	const rim = (soup: string) =>
		picture(`front of the hot pot ${soup}`, WIDE, HIGH, () =>
			[
				shape("M30 70Q40 112 220 112T410 70Q412 90 400 96Q330 122 220 122T40 96Q28 90 30 70z", soup),
				lit("#c98a3c", (fill) => shape("M2 66Q10 124 220 124T438 66Q434 190 350 236H90Q6 190 2 66z", fill)),
				line("M8 78Q30 120 220 120T432 78", "#f3c878", 13),
				line("M40 140Q50 186 100 216", "#e6b35c", 12),
				box(92, 230, 256, 20, "#8a5a34", 8),
			].join(""),
		);
	const [RED, GREEN] = ["#d9361f", "#7da02f"];

	const cabbage = picture("cabbage", 100, 104, () =>
		[
			shape("M50 100Q8 96 6 52Q8 14 34 8Q44 22 50 40Q56 22 66 8Q92 14 94 52Q92 96 50 100z", "#7cc257"),
			shape("M50 100Q24 90 24 58Q28 28 50 24Q72 28 76 58Q76 90 50 100z", "#b5de86"),
			line("M50 98V40M50 74L32 54M50 74L68 54M50 90L28 76M50 90L72 76", "#f2f8dc", 6),
		].join(""),
	);
	const clay = picture(
		"flower pot",
		110,
		70,
		() => box(0, 0, 110, 20, "#c9673c", 6) + shape("M8 18H102L90 70H20z", "#b5562e"),
	);
	const trotter = picture("trotter", 84, 118, () =>
		[
			shape("M18 8Q42 -4 66 8Q74 40 62 66Q70 76 66 88H18Q14 76 22 66Q10 40 18 8z", "#f7a3a0"),
			oval(42, 11, 23, 9, "#fde0d8"),
			oval(42, 11, 9, 4, "#f08a88"),
			line("M24 44Q42 52 60 44M24 66Q42 74 60 66", "#e5807f", 4),
			shape(
				"M14 84H40L39 110Q24 122 6 112Q4 96 14 84zM70 84H44L45 110Q60 122 78 112Q80 96 70 84z",
				"#6b4238",
			),
			line("M16 96Q22 92 32 94M68 96Q62 92 52 94", "#a5786a", 4),
		].join(""),
	);
	const [heel, leg] = [icon("high-heeled-shoe", 104), resized(trotter, 0.8)];
	const shod = picture("trotter in its shoe", 104, 170, () => hang(leg, 44, 56) + hang(heel, 52, 118));
	const hole = (isOpen: boolean) =>
		picture({ name: `brick wall ${isOpen}`, flat: true }, 150, 130, () =>
			[
				shape("M20 12L70 4L134 16L146 66L128 118L66 126L14 112L4 60z", "#b5614a"),
				times(6, (i) =>
					box(
						14 + (i % 2) * 62 - (Math.floor(i / 2) % 2) * 6,
						20 + Math.floor(i / 2) * 32,
						56,
						26,
						"#d17b5c",
						4,
					),
				),
				isOpen
					? box(38, 34, 76, 64, "#5a2f26", 6)
					: box(42, 36, 68, 58, "#fffdf4", 5) + line("M50 30L66 56L54 74L74 100M66 56L92 48", "#5a4a44", 5),
			].join(""),
		);
	const stems = (from: number, long: number) =>
		times(9, (i) =>
			line(
				`M${30 + i * 6} ${long}Q${26 + i * 6} ${from + 40} ${12 + i * 10} ${from + 8 + (i % 3) * 7}`,
				i % 2 ? "#fff7e2" : "#f1e3c2",
				6,
			),
		) + times(9, (i) => oval(12 + i * 10, from + 6 + (i % 3) * 7, 8, 6, i % 2 ? "#f7d48c" : "#ecc274"));
	const muddy = picture("muddy mushrooms", 108, 150, () =>
		[
			stems(0, 110),
			shape("M22 98H86Q98 118 88 140Q54 156 20 140Q10 118 22 98z", "#6b4a2c"),
			line("M26 140L18 149M46 146L44 150M66 146L70 150M84 140L92 148", "#6b4a2c", 6),
			disc(36, 116, 6, "#8f6a44"),
			disc(66, 126, 7, "#8f6a44"),
		].join(""),
	);
	const clean = picture("clean mushrooms", 108, 112, () => stems(0, 108) + box(24, 84, 62, 14, "#5b8ad9", 5));
	const sock = picture(
		"sock",
		80,
		92,
		() =>
			shape("M20 4H50L50 46Q72 54 74 70Q72 86 44 84Q18 80 20 58z", "#f4f1ea") +
			line("M21 14H50M21 26H50", "#e0574f", 6) +
			disc(36, 70, 6, "#b9b09c"),
	);
	const kelp = picture("kelp on hooks", 150, 210, () =>
		[
			line("M4 14H146", "#8a5a34", 10),
			times(4, (i) =>
				shape(
					`M${14 + i * 32} 12H${42 + i * 32}Q${50 + i * 32} 60 ${38 + i * 32} 100T${42 + i * 32} ${186 + (i % 2) * 20}Q${22 + i * 32} 200 ${14 + i * 32} ${180 + (i % 2) * 18}Q${2 + i * 32} 130 ${14 + i * 32} 90T${14 + i * 32} 12z`,
					i % 2 ? "#3f6b45" : "#4f8254",
				),
			),
			times(4, (i) => line(`M${28 + i * 32} 24Q${34 + i * 32} 90 ${26 + i * 32} 170`, "#6f9f6a", 4)),
		].join(""),
	);
	const dogFood = picture("dog food", 110, 74, () =>
		[
			times(9, (i) => disc(22 + i * 8, 22 - (i % 3) * 7, 9, i % 2 ? "#a8693c" : "#8a5230")),
			shape("M6 24H104L110 70H0z", "#e0574f"),
			box(2, 20, 106, 12, "#f28a80", 5),
			hang(icon("bone", 36), 55, 50),
		].join(""),
	);
	const tripe = picture("tripe", 96, 110, () =>
		[
			shape("M8 6Q48 -4 88 6L92 92Q80 110 68 96T46 98T24 96T4 92z", "#6f5d55"),
			times(20, (i) =>
				disc(18 + (i % 5) * 15 + (Math.floor(i / 5) % 2) * 5, 22 + Math.floor(i / 5) * 20, 6, "#8f7b70"),
			),
		].join(""),
	);
	const pork = picture("belly of pork", 110, 84, () =>
		[
			shape("M6 20Q56 2 104 18L106 66Q56 84 4 66z", "#fbe3d4"),
			shape("M6 30Q56 12 105 28V40Q56 26 6 44zM5 54Q56 38 106 52V62Q56 50 5 64z", "#e2675c"),
			line("M6 20Q56 2 104 18", "#e8a07c", 8),
		].join(""),
	);
	const folded = picture("folded towel", 92, 74, () =>
		times(
			3,
			(i) =>
				box(2, 50 - i * 22, 88, 24, i % 2 ? "#ffd3dc" : "#ffffff", 11) +
				line(`M20 ${62 - i * 22}H74`, i % 2 ? "#ffffff" : "#ff9db8", 5),
		),
	);
	const kibble = picture("kibble", 92, 92, () =>
		times(12, (i) => disc(16 + ((i * 23) % 62), 30 + ((i * 17) % 40), 10, i % 2 ? "#a8693c" : "#8a5230")),
	);
	/** Without the dog's plate. */
	const noodles = picture("noodles in the soup", 92, 56, () => {
		const strands = "M6 34Q18 8 30 30T54 28T86 24M8 44Q24 22 40 42T70 38T88 40M20 18Q34 4 48 18T78 14";
		return line(strands, "#d99a2e", 10) + line(strands, "#ffdc7a", 6);
	});
	const egg = picture("poached egg", 92, 78, () =>
		[
			shape("M10 40Q6 12 36 10Q56 -4 74 14Q96 26 84 48Q86 72 56 70Q30 80 18 62Q4 58 10 40z", "#fffdf6"),
			disc(48, 38, 19, "#ffb52e"),
			oval(42, 32, 6, 4, "#ffdf8a"),
		].join(""),
	);
	const landscape = (isDay: boolean) =>
		picture({ name: `landscape ${isDay}`, flat: true }, 210, 160, () =>
			[
				box(0, 0, 210, 160, "#a8693c", 8),
				box(12, 12, 186, 136, isDay ? "#9bdcf5" : "#2b3566"),
				isDay ? "" : times(7, (i) => disc(30 + ((i * 53) % 150), 26 + ((i * 29) % 50), 3, "#fff3c0")),
				shape("M12 104L64 66L112 108L150 78L198 112V148H12z", isDay ? "#6fb86a" : "#2f5a52"),
				shape("M12 126Q100 108 198 130V148H12z", isDay ? "#8fd07a" : "#3f6f5c"),
			].join(""),
		);
	const carton = (covered: boolean) =>
		picture(
			covered ? "covered jar" : "open jar",
			110,
			120,
			() =>
				stand(jar({ width: 90, height: 104 }), 55, 120) +
				(covered ? hang(cover({ width: 112, height: 64, color: "#d8323c" }), 55, 36) : ""),
		);
	const tiles = picture("bathroom behind the door", 196, 400, () =>
		[
			box(0, 0, 196, 400, "#fdf3e0", 6),
			box(14, 14, 168, 386, "#bfe3ee"),
			line(
				times(8, (i) => `M14 ${56 + i * 44}H182`) + times(3, (i) => `M${56 + i * 42} 14V400`),
				"#a3d2e0",
				3,
			),
			line("M24 74H172", "#8a95a1", 8),
			box(20, 250, 156, 12, "#ffffff", 4),
		].join(""),
	);
	const shut = picture(
		"bathroom door",
		196,
		400,
		() =>
			stand(door({ width: 196, height: 400, color: "#7fb6cf" }), 98, 400) + hang(icon("shower", 60), 98, 110),
	);
	const live = picture("telephone on its stand", 88, 146, () =>
		[
			line("M44 120L22 144M44 120L66 144", "#2b2f52", 8),
			box(0, 0, 88, 128, "#2b2f52", 12),
			box(7, 8, 74, 112, "#ffe3b0", 6),
			hang(icon("pot-of-food", 62), 44, 80),
			box(12, 14, 34, 14, "#f0464d", 6),
			hang(icon("red-heart", 18), 66, 24),
			hang(icon("red-heart", 13), 60, 44),
		].join(""),
	);
	const steam = picture({ name: "steam", flies: true }, 260, 110, () =>
		faint(
			0.7,
			times(4, (i) => line(`M${30 + i * 66} 104q-22 -24 0 -50t0 -46`, "#ffffff", 12)),
		),
	);
	const places: readonly (readonly [x: number, y: number])[] = [
		[-150, 0],
		[150, 2],
		[-104, -22],
		[104, -22],
		[-52, -34],
		[52, -34],
		[0, -38],
		[-150, 26],
		[150, 26],
		[-100, 34],
		[100, 34],
		[-70, 2],
		[70, 2],
		[0, -8],
		[0, 42],
	];

	return {
		row: {
			configId: 4036,
			levelName: "美食主播",
			title: "火锅直播，什么都敢涮！\n把家里能吃的全下锅",
			time: 180,
			tipType: "E",
		},
		...itemScene(Level4036, {
			place: livingRoom({ only: [], plain: true }),
			isFixed: true,
			things: () => [
				thing("", signboard({ width: 300, height: 92, style: "wall" }))
					.at(-204, 436)
					.holding(
						thing("renqi")
							.size(280, 50)
							.tinted(0x7a4a21)
							.with(Label, { text: "人气值：0万", size: 34 })
							.at(0, 16),
						thing(
							"",
							picture("empty bar", 270, 18, () => box(0, 0, 270, 18, "#8a5a34", 9)),
						).at(0, -20),
						thing(
							"tiao",
							picture("bar", 262, 10, () => box(0, 0, 262, 10, "#ff5a5f")),
						)
							.anchor(0, 0.5)
							.at(-131, -20)
							.scaled(0, 1),
					),
				twoLooks("yushimen", shut, tiles).at(-268, 72),
				thing(
					"",
					picture(
						"shelf",
						340,
						20,
						() => box(0, 0, 340, 14, "#c98752", 4) + box(0, 12, 340, 8, "#9a6238", 3),
					),
				).at(200, 116),
				twoLooks(
					"guizi",
					cupboard({ width: 210, height: 180, doors: 2, hung: true }),
					cupboard({ width: 210, height: 180, doors: 2, open: true, hung: true }),
				).at(262, 400),
				area("jirou", 218, 400, 90, 110),
				twoLooks("hua", landscape(true), landscape(false)).at(52, 372),
				twoLooks("liefeng", hole(false), hole(true)).at(-96, 8),
				thing(
					"",
					picture(
						"knife rack",
						96,
						16,
						() => box(0, 0, 96, 16, "#8a5a34", 5) + box(4, 3, 88, 5, "#b9c7d4", 2),
					),
				).at(26, 72),
				thing("", fishBowl()).at(140, 168).scaled(1.05),
				area("gen", 232, 196, 120, 160),
				twoLooks("gang", carton(true), carton(false)).at(326, 182),
				thing("", heel).at(-18, -142),
				thing("", clay).at(92, -150),
				thing("lanzi", icon("basket", 110)).at(-130, -126).inSight(),
				thing("", roundTable({ width: 560, height: 170, depth: 120 })).at(10, -470),
				twoLooks("guo", pot(RED), pot(GREEN)).at(10, -340),
				draggable(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "tshirt", top: "yellow" },
						{
							idle: posing({ handL: [70, 200], handR: [40, 60] }, { face: "happy", looks: "left" }),
							bathes: posing({ handL: [120, 190], handR: [120, 190] }, { face: "calm" }),
							startled: shock(),
							sickened: ail(),
						},
						{ maojin: { hat: resized(folded, 1.6) } },
					),
					"nv",
					{ drag: { comes: true, inHand: 0.6 } },
				)
					.at(280, -398)
					.scaled(0.92),
				// It lies in the soup, behind the rim.
				group("cai", ...places.map(([x, y]) => slotAt(x, y, 66))).at(10, -284),
				twoLooks("guobian", rim(RED), rim(GREEN)).at(10, -340),
				// What is held over the soup is meant for it.
				area("guoRect", 10, -270, 450, 390),
				thing("", steam).at(10, -200).faded(170),
				thing("", live).at(-262, -212),
				animal(
					"gou",
					"dog-face",
					{ size: 176 },
					{
						idle: breathe(),
						eats: eat({ thing: icon("spaghetti", 80) }),
						cries: cry(),
						dines: talk({ thing: icon("chopsticks", 90) }),
					},
				).at(-290, -520),
			],
			onto: "guoRect",
			speaker: "nv",
			items: {
				baicai: {
					look: cabbage,
					at: [92, -92],
					hint: "花盆里的白菜拖进锅里",
					says: "盆栽下锅！养了三年，就等今天。",
				},
				zhuti: {
					look: shod,
					held: trotter,
					worn: trotter,
					at: [-18, -109],
					hint: "高跟鞋里的猪蹄拖进锅里",
					says: "猪蹄！鞋码跟我一样大。",
				},
				"dao>liefeng": { look: "kitchen-knife", at: [30, 60] },
				doufu: {
					look: tofu(),
					at: [-96, 8],
					hint: "刀给墙上的裂缝，里面的豆腐拖进锅里",
					says: "墙里砌的是豆腐？！房东，你出来！",
				},
				mogu0: {
					look: muddy,
					// Over the steam nothing is lost yet.
					onto: ["guo", "guobian"],
					at: [232, 196],
					says: "泥全化了，汤绿了！这是火锅，还是池塘？",
				},
				wazi: { look: sock, at: [250, 250], onto: "lanzi", lands: { at: [-130, -96], size: 66 } },
				"dao>gen": {},
				mogu: {
					look: clean,
					at: [232, 180],
					hint: "金针菇上的袜子放进篮子，刀给金针菇，再拖进锅里",
					says: "金针菇！剃完头，清爽多了。",
				},
				haidai: {
					look: kelp,
					at: [-94, 190],
					hint: "墙上挂着的海带拖进锅里",
					says: "海带！它在墙上装了半年围巾。",
				},
				yu: {
					look: icon("fish", 74),
					at: [140, 166],
					hint: "鱼缸里的鱼拖进锅里",
					says: "鱼！游了一辈子，头一回泡热水。",
				},
				gouliang: {
					look: dogFood,
					worn: kibble,
					at: [-176, -500],
					hint: "狗狗脚边的狗粮拖进锅里",
					says: "狗粮下锅！单身的家人们，多吃点。",
				},
				yushimen: { by: "tap" },
				zhu: {
					look: pork,
					at: [-268, 36],
					hint: "点开蓝色的门，五花肉拖进锅里",
					says: "五花肉在浴室干吗？……它说想搓澡。",
				},
				luobo: {
					look: whiteRadish(),
					at: [-230, -60],
					hint: "点开蓝色的门，白萝卜拖进锅里",
					says: "白萝卜！洗得比我还白。",
				},
				niudu: {
					look: tripe,
					at: [-268, 180],
					hint: "点开蓝色的门，杆子上挂着的毛肚拖进锅里",
					says: "毛肚！七上八下，家人们帮我数！",
				},
				guizi: { by: "tap" },
				ji: { look: icon("poultry-leg", 120), at: [218, 396] },
				"dao>jirou": {},
				jitui: {
					look: icon("poultry-leg", 76),
					at: [218, 390],
					hint: "点开墙上的柜子，刀给大鸡腿，切小了拖进锅里",
					says: "鸡腿！刀工满分，鸡没意见。",
				},
				maojin: {
					look: folded,
					at: [308, 390],
					hint: "点开墙上的柜子，毛巾拖进锅里",
					says: "毛巾？……泡温泉用得上，放着！",
				},
				gang: { by: "down" },
				niuyou: {
					look: icon("avocado", 92),
					at: [326, 196],
					hint: "坛子上的红布往下划开，牛油果拖进锅里",
					says: "牛油果？！狗狗，我让你买的是牛油！",
				},
				hebaodan: { look: egg, at: [82, 404], hint: "画里的太阳拖进锅里", says: "太阳下锅！……画里天黑了。" },
				huasheng: {
					look: icon("peanuts", 70),
					at: [66, 156],
					hint: "架子上的花生拖进锅里",
					says: "花生米！先吃一粒……再吃一粒……没了。",
				},
				miantiao: {
					look: icon("spaghetti", 80),
					worn: noodles,
					hint: "狗狗手里的面条拖进锅里",
					says: "狗狗，面借我一下！下次还！",
				},
				nv: { onto: "guoRect", hint: "把主播自己拖进锅里", says: "关火啦！家人们，火锅温泉！" },
			},
			voices: { nv: "woman", gou: "boy" },
			lines: {
				1: ["nv", "家人们！今天这口锅，什么都装得下！"],
				19: ["nv", "两百万人在看！谢谢家人们！"],
				20: ["gou", "家人们，涮主播！汪！"],
				22: ["nv", "上面还挂着只袜子呢！"],
				26: ["nv", "这么大一只，锅要翻的！"],
				27: ["nv", "锅里还空着一块……看着真暖和。"],
				28: ["nv", "涮出一身汗！柜子里有什么能擦擦？"],
				30: ["nv", "我不吃生的！"],
				31: ["nv", "这金针菇，根上全是泥！"],
				33: ["gou", "我的口粮？……请家人们尝尝，汪！"],
				32: ["nv", "哎哎！要抱我去哪儿？"],
			},
		}),
	};
});
