import { Level4066 } from "../../game/subLevelCode4/Level4066";
import { adore, breathe, posing, shock } from "../kit/figures";
import { lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import {
	at,
	box,
	drawing,
	faint,
	hang,
	line,
	type Markup,
	mirrored,
	oval,
	picture,
	shape,
} from "../kit/shapes";
import { shelf, table } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { bubble, twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

/** What is not good for a mother-to-be, and what takes its place. */
const swapped = (name: string, before: IconName, after: IconName, x: number, y: number, size = 105) =>
	twoLooks(name, icon(before, size), icon(after, size)).at(x, y);

/** It shows through the dress that there is somebody. */
const BELLY = picture(
	"round belly",
	170,
	290,
	() =>
		shape("M34 150Q85 128 136 150Q176 196 164 244Q146 284 85 286Q24 284 6 244Q-6 196 34 150z", "#f98fb2") +
		shape("M7 236Q20 284 85 286Q150 284 163 236Q140 264 85 264T7 236z", "#e87398") +
		line(
			"M40 152Q22 176 18 206M130 152Q148 176 152 206M64 146Q56 158 54 172M106 146Q114 158 116 172",
			"#e87398",
			5,
		) +
		line("M44 190Q58 168 84 166", "#ffc4d6", 8) +
		hang(icon("red-heart", 34), 85, 214),
);
/** The corner of the table, as one's knee knows it. */
const SPIKE = picture(
	"sharp corner",
	110,
	70,
	() => shape("M0 20H34L78 34L34 50H0z", "#8a5430") + shape("M0 20H34L78 34H0z", "#e0a470"),
);
/** A pair as she wears it: her toes point outwards. */
const onHerFeet = (name: string, shoe: Markup) =>
	picture(name, 236, 112, () => {
		const one = at(0, 36, shoe);
		return one + mirrored(236, one);
	});
const HEELS = onHerFeet(
	"high heels",
	line("M74 30L78 73", "#8f1230", 8) +
		shape("M34 -32Q62 -42 92 -32L86 16H40z", "#e0263f") +
		line("M36 -28Q62 -36 90 -28", "#ff8a98", 6) +
		shape(
			"M46 8Q64 22 84 8Q90 26 80 38Q68 46 62 60Q54 75 36 75Q18 73 22 57Q28 44 38 34Q42 20 46 8z",
			"#e0263f",
		) +
		line("M32 62Q36 52 46 46", "#ff8a98", 6),
);
/** It is soft, and broad enough for two. */
const ARMCHAIR = picture("armchair for two", 420, 400, () =>
	[
		faint(0.3, oval(210, 384, 200, 16, "#3a2418")),
		box(50, 350, 26, 38, "#8a5430", 6) + box(344, 350, 26, 38, "#8a5430", 6),
		lit("#5fa79c", (fill) => shape("M62 330V96Q62 10 210 10T358 96V330z", fill)),
		line("M84 300V104Q86 34 210 32T336 104V300", "#8fcfc4", 6),
		lit("#4d9388", (fill) => box(64, 262, 292, 104, fill, 22)),
		lit("#7cc2b6", (fill) => box(72, 236, 276, 56, fill, 26)),
		...[14, 334].map(
			(x) => lit("#5fa79c", (fill) => box(x, 186, 72, 182, fill, 30)) + oval(x + 36, 208, 32, 22, "#86cbbf"),
		),
	].join(""),
);
/** It curls up to whoever would rather not have it. */
const SMOKE = drawing("smoke", 220, 210, () => {
	const curl =
		"M206 196Q176 190 184 162T150 140Q122 134 132 106T96 88Q60 84 66 56A26 24 0 1 1 100 62Q84 74 78 58";
	return faint(0.55, line(curl, "#f4f8fb", 12) + at(16, -6, line(curl, "#dfe7ee", 6), 0.94));
});
const TRAINERS = onHerFeet(
	"running shoes",
	shape("M84 14Q90 40 84 70H8Q-2 52 16 44Q38 36 46 14Q64 24 84 14z", "#6f8fd8") +
		box(4, 62, 82, 12, "#ffffff", 6) +
		line("M44 34L56 42M36 42L48 50", "#ffffff", 5),
);

export default level(Level4066, () => ({
	row: {
		configId: 4066,
		levelName: "小美怀孕",
		title: "小美怀孕了！\n换掉10样不合适的东西",
		time: 120,
		tipType: "E",
		lists: ["变身改造"],
	},
	...itemScene(Level4066, {
		place: livingRoom({ only: ["window"], plain: true }),
		things: () => [
			thing("shelf", shelf({ width: 370, height: 150, rows: 1, goods: "none" })).at(-180, 425),
			swapped("lipstick", "lipstick", "cucumber", -295, 418),
			swapped("tea", "bubble-tea", "glass-of-milk", -180, 418),
			swapped("ice", "soft-ice-cream", "red-apple", -65, 418),
			thing("", ARMCHAIR).at(-50, -80).scaled(0.98),
			person(
				"popo",
				"old-woman",
				{ top: "purple" },
				{
					idle: posing(
						{ handR: [112, 222], lean: 3 },
						{ watches: "right", mouth: "smile", thing: icon("hot-pepper", 110) },
					),
					proud: adore({ thing: icon("pot-of-food", 130), face: "happy" }),
					startled: shock,
				},
			)
				.at(-300, -170)
				.scaled(0.78),
			person(
				"guimi",
				"woman-red-hair",
				{ top: "mint" },
				{
					idle: posing(
						// She holds her nose, and fans it away.
						{ handL: [132, 150], handR: [10, 186], lean: -3, head: -4 },
						{ face: "shocked", watches: "down right" },
					),
					later: breathe,
					startled: breathe({ face: "shocked" }),
				},
			)
				.at(206, -116)
				.scaled(0.74),
			thing("table", table({ width: 230, height: 120 })).at(-352, -225),
			thing("sharp", SPIKE).at(-222, -180),
			person(
				"xiaomei",
				"woman",
				{ clothes: "tunic", top: "pink", build: "fat", shoes: "none", pose: "sits", wears: BELLY },
				{
					idle: posing(
						// One hand for the little one, the other against the smoke.
						{ handL: [48, 66], handR: [112, 150], lean: 7, head: 7 },
						{ face: "worried", watches: "right" },
					),
					later: breathe({ face: "content" }),
					relieved: breathe({ face: "happy" }),
				},
				{ fan: { holds: icon("folding-hand-fan", 130) } },
			)
				.at(-50, -250)
				.scaled(1.14),
			thing("sweat", icon("sweat-droplets", 52)).at(-148, 216),
			swapped("bag", "backpack", "shopping-cart", 116, -246, 92),
			twoLooks("heels", HEELS, TRAINERS).at(-50, -216).scaled(1.2),
			person(
				"noSmoking",
				"man",
				{ top: "blue" },
				{
					idle: posing(
						{ handL: [70, 40], handR: [66, 176], lean: -4 },
						{ thing: icon("cigarette", 62), mouth: "smile", watches: "left" },
					),
					adores: adore,
					startled: breathe({ face: "shocked" }),
				},
			)
				.at(296, -276)
				.scaled(0.8)
				.mirrored(),
			thing("smoke", SMOKE).at(150, 2),
			animal("cat", "cat", { size: 158, shadow: "near" }, { idle: breathe }).at(-304, -168),
			swapped("peel", "banana", "sparkles", 196, -262, 78),
		],
		tray: { columns: 5, cell: 100 },
		items: {
			xiezi: {
				look: "running-shoe",
				onto: ["heels", "xiaomei"],
				hint: "小美的脚，站得稳吗？",
				says: [["xiaomei", "运动鞋！十个脚趾头一起鼓掌。"]],
			},
			broom: {
				look: "broom",
				onto: "peel",
				hint: "地上有样东西，专门害人滑冰",
				says: [["popo", "香蕉皮扫掉了，全家都不用练滑冰啦。"]],
			},
			cucumber: {
				look: "cucumber",
				onto: ["lipstick", "guimi", "xiaomei"],
				hint: "想漂亮，也可以清清爽爽的",
				says: [["guimi", "口红先放假！黄瓜敷一半，吃一半。"]],
			},
			niunai: {
				look: "glass-of-milk",
				onto: ["tea", "xiaomei"],
				hint: "一样是奶，哪杯长骨头？",
				says: [["xiaomei", "奶茶变牛奶，少了珍珠，多了骨气！"]],
			},
			fan: {
				look: "folding-hand-fan",
				onto: ["xiaomei", "sweat"],
				hint: "小美热得直冒汗",
				says: [["xiaomei", "凉快！宝宝好像打了个喷嚏。"]],
			},
			cart: {
				look: "shopping-cart",
				onto: ["bag", "xiaomei"],
				hint: "背包太沉，让轮子来背",
				says: [["guimi", "这么沉？你包里装了一头牛吗？"]],
			},
			pot: {
				look: "pot-of-food",
				onto: ["popo", "xiaomei"],
				hint: "婆婆端来的，宝宝会喊辣",
				says: [["popo", "辣椒归我，鸡汤归你！"]],
			},
			apple: {
				look: "red-apple",
				onto: ["ice", "xiaomei"],
				hint: "肚子怕凉，换个脆的",
				says: [["xiaomei", "苹果也行，咬起来一样响。"]],
			},
			socks: {
				look: "socks",
				onto: ["table", "sharp"],
				lands: { at: [-192, -184], size: 84 },
				hint: "桌子的角，也该穿点什么",
				says: [["noSmoking", "桌子穿上袜子，撞上不疼，还不着凉！"]],
			},
			noSmoking: {
				look: "no-smoking",
				onto: "noSmoking",
				hint: "屋里谁在冒烟？",
				says: [["noSmoking", "烟戒了！从今天起，我只冒粉红泡泡。"]],
			},
		},
		voices: { xiaomei: "woman", popo: "oldWoman", guimi: "woman", noSmoking: "man", baobao: "baby" },
		bubbles: [bubble("baobao", -50, -105, { below: true })],
		lines: {
			1: ["xiaomei", "医生说我怀孕啦！可这屋里……怎么哪儿都不对劲？"],
			12: ["noSmoking", "都收拾好了，请女王陛下视察！"],
			13: ["xiaomei", "满分！那……半夜的酸辣粉，谁去买？"],
			14: ["baobao", "多放辣！"],
		},
	}),
}));
