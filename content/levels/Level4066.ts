import { ref, Skeleton, use } from "../../engine";
import { CommonBack4066, Level4066 } from "../../game/subLevelCode4/Level4066";
import { adore, ail, breathe, cheer, creature, skeleton, talk, think, wholePerson } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { shelf, table } from "../kit/things";
import { dialogue, level } from "../level";
import { person } from "../scene/people";
import { items, stage, turn, twoLooks } from "../scene/stage";
import { hide, show } from "../scene/steps";
import { figure, thing } from "../scene/thing";
import { accepts, item } from "../scene/toolkit";

const drop = () => use(CommonBack4066, { level: ref("", Level4066) });

/** What is not good for a mother-to-be, and what takes its place. */
const swapped = (name: string, before: IconName, after: IconName, x: number, y: number, size = 100) =>
	accepts(twoLooks(name, icon(before, size), icon(after, size)).at(x, y), name, [...turn(name), drop()]);

export default level(Level4066, () => ({
	row: {
		configId: 4066,
		levelName: "小美怀孕",
		title: "小美怀孕了！\n换掉10样不合适的东西",
		time: 120,
		tipType: "E",
		lists: ["变身改造"],
	},
	settings: { nv: ["xiaomei", "popo", "guimi", "cat", "nanren"].map((name) => ref(name, Skeleton)) },
	...stage({
		place: livingRoom({ only: ["window", "carpet"] }),
		things: [
			accepts(thing("zhuozi", table({ width: 420, height: 250 })).at(-140, -50), "zhuozi", [
				hide("sharp"),
				show("corner"),
				drop(),
			]),
			thing("sharp", icon("collision", 64)).at(-325, 50),
			thing("corner", icon("socks", 80)).at(-325, 50).hidden(),
			// High enough for the bubbles below.
			thing("shelf", shelf({ width: 360, height: 140, rows: 1, goods: "none" })).at(-185, 330),
			swapped("huazhunagpin", "lipstick", "cucumber", -295, 322),
			swapped("niunai", "bubble-tea", "glass-of-milk", -185, 322),
			swapped("bingqilin", "soft-ice-cream", "red-apple", -75, 322),
			person("popo", "old-woman", { top: "purple" }, { idle: talk, idle4066_8: cheer })
				.at(165, -165)
				.scaled(0.6),
			swapped("st2", "hot-pepper", "pot-of-food", 165, -100, 90),
			person("guimi", "woman-red-hair", { top: "mint" }, { idle: think, idle4066_7: cheer })
				.at(-295, -245)
				.scaled(0.62),
			person(
				"xiaomei",
				"woman",
				{ clothes: "tunic", top: "pink", build: "fat", wears: wholePerson("baby", 64) },
				{ idle: ail, idle4066_7: breathe({ face: "happy" }) },
			)
				.at(-20, -245)
				.scaled(0.72),
			swapped("tf", "sweat-droplets", "leaf-fluttering-in-wind", 90, 30, 80),
			swapped("bao", "backpack", "shopping-cart", -140, -180),
			swapped("xiezi", "high-heeled-shoe", "running-shoe", 80, -220, 84),
			accepts(
				person(
					"nanren",
					"man",
					{ top: "blue" },
					{ idle: think({ thing: icon("cigarette", 96), face: "content" }), idle4066_11: adore },
				)
					.at(288, -245)
					.scaled(0.68)
					.mirrored(),
				"nanren",
				[drop()],
			),
			figure("cat", skeleton("cat", creature("cat", { size: 90 }), { idle: breathe }), "idle").at(-215, -255),
			swapped("st", "banana", "sparkles", 190, -222, 84),
			items([
				item("st2", "pot-of-food"),
				item("xiezi", "running-shoe"),
				item("zhuozi", "socks"),
				item("niunai", "glass-of-milk"),
				item("st", "broom"),
				item("nanren", "no-smoking"),
				item("huazhunagpin", "cucumber"),
				item("bao", "shopping-cart"),
				item("tf", "folding-hand-fan"),
				item("bingqilin", "red-apple"),
			]),
		],
		bubbles: ["xiaomei", "popo", "guimi", "nanren"],
	}),
	hints: [
		"小美的脚，站得稳吗？",
		"地上有样东西，专门害人滑冰",
		"想漂亮，也可以清清爽爽的",
		"一样是奶，哪杯长骨头？",
		"小美热得直冒汗",
		"背包太沉，让轮子来背",
		"婆婆端来的，宝宝会喊辣",
		"肚子怕凉，换个脆的",
		"桌子的角，也该穿点什么",
		"屋里谁在冒烟？",
	],
	speech: dialogue(
		{ xiaomei: "woman", popo: "oldWoman", guimi: "woman", nanren: "man" },
		["xiaomei", "医生说我怀孕啦！可这屋里……怎么哪儿都不对劲？"],
		["xiaomei", "运动鞋！十个脚趾头一起鼓掌。"],
		["popo", "香蕉皮扫掉了，全家都不用练滑冰啦。"],
		["guimi", "口红先放假！黄瓜敷一半，吃一半。"],
		["xiaomei", "奶茶变牛奶，少了珍珠，多了骨气！"],
		["xiaomei", "凉快！宝宝好像打了个喷嚏。"],
		["guimi", "这么沉？你包里装了一头牛吗？"],
		["popo", "辣椒归我，鸡汤归你！"],
		["xiaomei", "苹果也行，咬起来一样响。"],
		["nanren", "桌子穿上袜子，撞上不疼，还不着凉！"],
		["nanren", "烟戒了！从今天起，我只冒粉红泡泡。"],
		["nanren", "都收拾好了，请女王陛下视察！"],
		["xiaomei", "满分！那……半夜的酸辣粉，谁去买？"],
	),
}));
