import { Level4284 } from "../../game/subLevelCode4/Level4284";
import { cheer, climb, dangle, garment, keeping, posing, shock } from "../kit/figures";
import { fading } from "../kit/gradients";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { at, box, disc, faint, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { branch, fork, stockings, table } from "../kit/things";
import { written } from "../kit/written";
import { level } from "../level";
import { banner } from "../scene/banner";
import { shadowUnder } from "../scene/groundShadows";
import { itemScene } from "../scene/itemScene";
import { fingersOver } from "../scene/landing";
import { person } from "../scene/people";
import { area, group, type Thing, thing } from "../scene/thing";
import { way } from "../scene/way";

export default level(Level4284, () => {
	/** Over the whole scene, like a gate: what hangs from it has the sky behind it. */
	const COURSE = "M92 980Q80 420 116 250Q160 92 330 86L920 44";
	/** So far below the upper edge it runs there. */
	const POSTS = [
		[374, 92],
		[838, 60],
	] as const;

	/** Two rails with their ties, on posts with struts. */
	const track = picture("track", 900, 1000, () =>
		[
			POSTS.map(([x, top]) => {
				const struts = times(
					Math.floor((790 - top) / 92),
					(i) =>
						`M${x - 24} ${top + 20 + i * 92}L${x + 24} ${top + 112 + i * 92}M${x + 24} ${top + 20 + i * 92}L${x - 24} ${top + 112 + i * 92}`,
				);
				return (
					line(struts, "#b4bccb", 6) +
					box(x - 32, top, 14, 800 - top, "#c9d0dc", 4) +
					box(x + 18, top, 14, 800 - top, "#9aa3b5", 4)
				);
			}).join(""),
			`<path d="${COURSE}" transform="translate(4 20)" fill="none" stroke="#8f2028" stroke-width="46" stroke-dasharray="11 30"/>`,
			at(8, 36, line(COURSE, "#c9857a", 13)),
			// Far down it is pale in the haze.
			fading(
				[
					[0, "#f0464d"],
					[0.4, "#ee7a72"],
					[1, "#dfb3a0"],
				],
				(fill) => line(COURSE, fill, 17),
			),
		].join(""),
	);

	/** It has stopped on the highest rail. */
	const car = picture(
		"roller coaster car",
		210,
		92,
		() =>
			[44, 166].map((x) => disc(x, 76, 15, "#3a3f4a") + disc(x, 76, 6, "#c9d0da")).join("") +
			shape("M4 22Q30 8 52 20H200Q210 40 200 74H22Q0 60 4 22z", "#ffb02e") +
			shape("M4 22Q30 8 52 20H200L204 34H3z", "#ffd06b") +
			box(20, 50, 168, 10, "#e0463f", 5),
	);

	/** What she hangs on from the start. */
	const strap = picture("strap", 14, 130, () => box(2, 0, 10, 130, "#59627a", 4));

	/** The bar that should lie over her shoulders: it has swung out of the car, and her with it. */
	const sling = picture("safety bar", 230, 230, () => {
		const bar = "M22 206Q2 70 115 60Q228 70 208 206";
		return [
			line("M88 66L104 8M142 66L126 8", "#1f4f86", 16),
			line("M88 66L104 8M142 66L126 8", "#4f9be8", 8),
			line(bar, "#2f3444", 34),
			line(bar, "#ffcf4a", 25),
			`<path d="${bar}" fill="none" stroke="#2f3444" stroke-width="25" stroke-dasharray="16 26"/>`,
			[22, 208]
				.map((x) => box(x - 13, 168, 26, 58, "#2f3444", 11) + box(x - 7, 172, 7, 50, "#6b7488", 3))
				.join(""),
		].join("");
	});
	/** There is nothing below her feet. */
	const kicks = keeping(dangle({ face: "scared" }), {
		legL: -34,
		legR: 26,
		head: 6,
		handL: [140, 224],
		handR: [140, 224],
		clings: true,
	});

	/** One hand is enough to take something; the other one doesn't let go. */
	const takes = (held: Parameters<typeof cheer>[0]) =>
		keeping(dangle({ ...held, face: "happy" }), {
			handL: [140, 224],
			handR: [84, 130],
			legL: -20,
			legR: 18,
			clings: true,
		});
	const counts = keeping(dangle({ face: "happy" }), { handL: [140, 224], handR: [140, 224], clings: true });
	const falls = posing({ handL: [120, 224], handR: [120, 224], legL: -18, legR: 18 }, { face: "happy" });

	/** Below the car's floor, a ring for the belt. */
	const clasp = picture(
		"clasp below the car",
		90,
		92,
		() =>
			line("M45 28V40M45 40Q20 44 20 62T45 84T70 62T45 40", "#3b4258", 17) +
			line("M45 28V40M45 40Q20 44 20 62T45 84T70 62T45 40", "#d5dbe6", 9) +
			box(8, 0, 74, 30, "#59627a", 8) +
			disc(22, 15, 5, "#c9d0da") +
			disc(68, 15, 5, "#c9d0da"),
	);

	/** Whoever looks closely knows why the train stands still: he stands on the cord. */
	const plug = picture(
		"pulled plug",
		240,
		70,
		() => line("M0 52Q50 70 96 52T186 40", "#3a3f4a", 8) + hang(icon("electric-plug", 60), 206, 36),
	);

	/** Its cable comes from the train. */
	const cable = picture("cable of the train", 130, 50, () => line("M0 8Q70 8 128 30", "#3a3f4a", 8));

	/** The ride's power: its socket is still empty. */
	const socket = picture(
		"power cabinet with a free socket",
		140,
		210,
		() =>
			faint(0.3, oval(70, 200, 69, 10, "#2a3a24")) +
			box(-2, 184, 144, 24, "#9a958c", 6) +
			box(-2, 184, 144, 10, "#cfc9bd", 5) +
			box(10, 12, 120, 178, "#e0a52e", 8) +
			box(10, 12, 104, 178, "#ffcf4a", 8) +
			box(2, 4, 136, 18, "#e8573f", 7) +
			box(20, 76, 82, 84, "#fff3cf", 9) +
			disc(61, 118, 32, "#5b6478") +
			disc(49, 118, 7, "#1f2430") +
			disc(73, 118, 7, "#1f2430") +
			disc(36, 48, 10, "#e0463f") +
			line("M58 42H100M58 54H86", "#a8741c", 6) +
			// It has stood there for so long that grass grows round it.
			shape(
				"M0 210L-4 176L10 202L14 170L24 204L34 184L36 210zM98 210L104 180L112 204L122 168L128 202L142 178L140 210z",
				"#5d9a4a",
			),
	);

	/** Behind her is the brightest sky. */
	const afterglow = softLight("afterglow", 620, 620, "#ffe9b0", 0.85);

	/** It stands just where she would land. */
	const TABLE = picture(
		"table with cacti",
		190,
		136,
		() =>
			hang(table({ width: 184, height: 74 }), 95, 99) +
			times(3, (i) => hang(icon("cactus", 68), 41 + i * 54, 34)),
	);

	/** Held out like a basket. */
	const openHat = picture(
		{ name: "hat held open", held: grip() },
		190,
		110,
		() =>
			shape("M38 30Q44 104 95 104T152 30z", "#3f5fc4") +
			shape("M40 44Q95 74 150 44L147 62Q95 92 43 62z", "#ffcf4a") +
			oval(95, 30, 93, 24, "#5b7fe6") +
			oval(95, 28, 60, 13, "#26367c"),
	);
	/** Somebody has taken it down and rolled it up by half. */
	const bunting = picture(
		"rolled banner",
		150,
		110,
		() =>
			line("M14 10L4 2M14 96L4 106", "#b98a5a", 5) +
			shape("M12 8L118 22V92L12 98z", "#e2374a") +
			line("M18 17L112 29M18 89L112 84", "#ffcf4a", 5) +
			written("平", 40, 57, 42, "#ffe9a8") +
			written("安", 82, 57, 42, "#ffe9a8") +
			box(108, 14, 30, 88, "#b3263a", 14) +
			oval(123, 20, 14, 7, "#f2707f"),
	);
	/** He would catch her in his hat. */
	const waits = posing(
		{ lean: -2, head: 8, handL: [112, 128], handR: [84, 92], legL: -16, legR: 14 },
		{ face: "shocked", watches: "up right" },
	);
	/** Her fingers close round both ends of the bar. */
	const gripping = (who: Thing) => [who, group("grip", fingersOver(who))];

	return {
		row: {
			configId: 4284,
			levelName: "过山车停了",
			title: "她挂在半空！把东西接成长绳，放她下来",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 90], width: 750 },
		...itemScene(Level4284, {
			place: park({ only: [], time: "dusk", ownSun: true, seed: 7 }),
			things: (acts) => [
				banner("包您刺激", 0, 680).called("heng_fu"),
				thing("", afterglow).at(110, 130),
				thing("", track).at(0, -100),
				person(
					"ke1",
					"woman-red-hair",
					{ clothes: "tshirt", top: "mint", legs: false },
					{ idle: posing({ lean: 12, head: 8, handL: [96, 60] }, { face: "scared", watches: "down" }) },
				)
					.at(172, 318)
					.scaled(0.5),
				person("ke2", "man", { clothes: "tshirt", top: "orange", legs: false }, { idle: shock() })
					.at(290, 326)
					.scaled(0.5),
				thing("", car).at(226, 392).turned(4).scaled(1.5),
				thing("socket", socket).at(-26, -250),
				thing("", cable).at(-315, -364),
				thing("plug", plug).at(-134, -352),
				// The monkey's seat.
				thing("", icon("rock", 100)).at(314, -298),
				// Wherever the table is pulled, it is out of her way.
				area("ground", 0, -200, 750, 900),
				thing("", strap).at(128, 322),
				way(9, [128, 306], [0, -22], { size: 64, by: "knots", aside: 20 }),
				thing("niao", icon("dove", 120)).at(-125, 452),
				// She lets go of it.
				thing("left", sling).at(128, 39).scaled(0.85).hidden(),
				thing("bedding", TABLE).at(140, -316).hidden(),
				// She has none as long as she hangs.
				group("her shadow", shadowUnder(74, -334, 148)).hidden(),
				gripping(
					person(
						"nv",
						"girl",
						{ clothes: "overalls", top: "pink", build: "small", shadow: false },
						{ ...acts("nv"), idle: kicks, climb: climb(), falls, "4284_12": cheer() },
					)
						.at(128, -38)
						.scaled(0.85)
						.holding(thing("bar", sling).at(0, 324)),
				),
				thing("", clasp).at(128, 346),
				person(
					"nan",
					"man-bald",
					{ clothes: "uniform", top: "blue", holds: openHat },
					{
						idle: waits,
						// His hat isn't to hide her face.
						lowers: posing({ handL: [60, 50], handR: [36, 44] }, { face: "happy", watches: "right" }),
						"4284_12": posing({ handL: [56, 196], handR: [36, 44], head: 6 }, { face: "worried" }),
					},
					{ yifu: { clothes: "robe", top: "sky" } },
				)
					.at(-212, -356)
					.scaled(1.04),
			],
			tray: { columns: 6 },
			speaker: "nv",
			items: {
				siwa: {
					look: stockings("black"),
					plays: takes,
					hint: "黑丝袜给挂着的女孩，能拉好长",
					says: "丝袜！谢谢前排的姐姐。",
				},
				yifu: {
					look: garment({ clothes: "robe", top: "sky" }),
					plays: takes,
					hint: "把光头大叔身上的蓝袍子拖给女孩",
					says: [["nan", "我的长袍？！……好吧，接着！"]],
				},
				daizi: {
					look: "handbag",
					plays: takes,
					hint: "手提包给女孩，带子能挂",
					says: "包包带子！里面的口红，我替你拿着。",
				},
				regou: {
					look: "hot-dog",
					plays: takes,
					hint: "热狗给女孩，先别吃",
					says: "热狗也能当绳子！……我先不吃。",
				},
				henfu: {
					look: bunting,
					plays: takes,
					hint: "红横幅给女孩，写着平安呢",
					says: "横幅写着“平安”……但愿是真的！",
				},
				dfmz: {
					look: "womans-hat",
					plays: takes,
					hint: "太阳帽给女孩，飘带能接",
					says: "帽子的飘带！今天就晒黑一点吧。",
				},
				chazi: {
					look: fork(),
					plays: takes,
					hint: "叉子给女孩，当钩子",
					says: "叉子当钩子，比我的牙还牢！",
				},
				shuzhi: {
					look: branch(),
					at: [304, -330],
					plays: takes,
					hint: "点一下鸽子，把它丢下的树枝给女孩",
					says: "树枝！它说窝明天再搭。",
				},
				weiba: {
					look: "monkey",
					at: [314, -222],
					plays: takes,
					hint: "热狗给女孩，猴子就来了，把猴子也给她",
					says: "尾巴也借我！……要两根香蕉？",
				},
				niao: { by: "tap" },
				plug: { by: "tap" },
				socket: { by: "tap" },
				nv: { by: "tap" },
				zhuozi: {
					look: TABLE,
					onto: ["ground", "nan"],
					takesPress: true,
					plays: counts,
					at: [140, -316],
					hint: "九样东西都接上后，把仙人掌桌子拖开",
					says: "三二一，\n跳！",
				},
			},
			voices: { nv: "girl", nan: "man" },
			lines: {
				1: ["nv", "怎么停了？！我的作业还在下面呢！"],
				11: ["nv", "下来啦！……作业？不行，我头晕！"],
				12: effect("whoosh", "4284_jump"),
				13: effect("spring", "4284_lands"),
				16: ["nan", "先别通电！车一动，她就飞出去了！"],
				17: ["nv", "太高了！下面还有仙人掌！"],
				22: ["nan", "上面的？太高了，谁也够不着！"],
				21: ["nan", "她还高着呢！先放她下来一点！"],
				20: ["nan", "电线带电，可不能抓！插上更不行，车一动她就飞了！"],
				19: ["nv", "还差一截！……鸽子嘴里那根呢？"],
				18: ["nv", "下面是仙人掌！\n我不敢跳！"],
				15: ["nan", "对不起，刚才……是我踩到插头了。"],
			},
		}),
	};
});
