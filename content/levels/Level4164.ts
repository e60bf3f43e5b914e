import type { Picture } from "../../engine";
import { Level4164 } from "../../game/subLevelCode4/Level4164";
import { byHandle } from "../kit/byHandle";
import { breathe, cheer, kneel, posing, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { at, box, cutTo, dark, disc, hang, line, markup, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { basin, bathtub, drape, mirror, toilet, windowFrame } from "../kit/things";
import { worn } from "../kit/worn";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { person, turning } from "../scene/people";
import { tokens, twoLooks } from "../scene/stage";
import { area, thing } from "../scene/thing";

export default level(Level4164, () => {
	const both = (
		name: string,
		width: number,
		height: number,
		...parts: readonly (readonly [Picture, number, number])[]
	) => picture(name, width, height, () => parts.map(([one, x, y]) => hang(one, x, y)).join(""));
	const seat = toilet({ width: 160, height: 210 });
	// It stays where the old one stood.
	const throne = both(
		"throne",
		230,
		440,
		[icon("crown", 130), 115, 65],
		[seat, 115, 220],
		[icon("gem-stone", 50), 60, 135],
		[icon("gem-stone", 50), 170, 135],
	);
	const spring = both(
		"hot spring",
		400,
		300,
		// Behind its rim.
		[icon("palm-tree", 130), 345, 92],
		[bathtub({ width: 380, height: 200, foam: true }), 200, 196],
		[icon("hot-springs", 84), 200, 214],
	);
	const potted = (plant: IconName, size: number, height: number) =>
		picture(
			`${plant} in a pot`,
			230,
			268,
			() =>
				hang(icon(plant, size), 115, height) +
				shape("M78 196H152L143 268H87z", "#e98f5e") +
				box(70, 188, 90, 22, "#f4b48e", 7),
		);
	/** It stands where the soap lay, though it is higher. */
	const cake = picture("cake on the basin", 86, 118, () => hang(icon("shortcake", 86), 43, 55));
	const view = picture(
		"sea view",
		330,
		260,
		() =>
			box(0, 0, 330, 260, "#ffffff", 10) +
			cutTo(
				14,
				14,
				302,
				232,
				box(0, 0, 330, 260, "#9bdcff") +
					disc(250, 70, 34, "#ffd75e") +
					box(0, 140, 330, 120, "#5fb9de") +
					hang(icon("whale", 110), 110, 150),
			),
	);
	/** Two on one hook rail: whichever is touched, both are one. */
	const towels = picture(
		"old towels",
		190,
		130,
		() =>
			box(0, 2, 190, 12, "#9aa7b5", 6) +
			["#c9b28c", "#b9a6b4"]
				.map(
					(color, i) =>
						shape(`M${14 + i * 88} 0h74v112l-12 12l-14 -10l-16 14l-14 -12l-18 8z`, color) +
						box(14 + i * 88, 74, 74, 9, dark(color)) +
						disc(42 + i * 98, 44 + i * 8, 11, dark(color, 0.4)),
				)
				.join(""),
	);
	/** It falls from the pipe into the tub. */
	const waterfall = picture(
		"waterfall",
		220,
		530,
		() =>
			["#f26b5e", "#ffb347", "#ffe066", "#6cc56f", "#5a9be0"]
				.map((color, i) =>
					line(`M${14 + i * 11} 172A${96 - i * 11} ${96 - i * 11} 0 0 1 ${206 - i * 11} 172`, color, 12),
				)
				.join("") +
			[20, 46, 174, 200].map((x, i) => disc(x, 176 - (i % 2) * 4, 19, "#ffffff")).join("") +
			shape("M66 36H154Q150 300 172 526H48Q70 300 66 36z", "#6fc3ee") +
			[84, 110, 136]
				.map((x) => line(`M${x} 50Q${x} 300 ${110 + (x - 110) * 1.5} 510`, "#d8f3ff", 8))
				.join("") +
			[58, 92, 128, 162].map((x) => disc(x, 510, 18, "#ffffff")).join(""),
	);
	const arrow = picture(
		"upgrade arrow",
		88,
		92,
		() =>
			shape("M44 0L88 46H66V92H22V46H0z", "#1f7d47") +
			shape("M44 9L77 42H60V86H28V42H11z", "#3fc47a") +
			shape("M44 9L77 42H66L44 20L22 42H11z", "#b4f2c9") +
			box(34, 48, 8, 32, "#b4f2c9", 4),
	);
	/** As he sees it. */
	const raised = picture(
		"shining arrow",
		180,
		180,
		() => glow(90, 90, 90, 90, "#fff3a0", 1, 0.2) + hang(arrow, 90, 90, 1.5),
	);
	/** The rose has come off its pipe, and all the water comes at once. */
	const gushing = picture(
		"broken shower",
		260,
		420,
		() =>
			shape("M72 92H188Q187 200 204 320H56Q73 200 72 92z", "#8fd4f2") +
			[88, 116, 144, 172]
				.map((x) => line(`M${x} 96Q${x} 200 ${130 + (x - 130) * 1.3} 316`, "#e4f7ff", 8))
				.join("") +
			box(118, 0, 24, 60, "#a3b1bd", 5) +
			shape("M108 52H152L204 92V108H56V92z", "#74848f") +
			shape("M112 56H134L120 92H64z", "#b4c2cb"),
	);
	/** It bounces off a head without hair. */
	const splash = picture(
		"splash",
		330,
		120,
		() =>
			shape(
				"M40 84Q70 20 165 18Q260 20 290 84Q250 46 222 62Q196 34 165 58Q134 34 108 62Q80 46 40 84z",
				"#bfe9fb",
			) +
			line("M34 96Q40 60 66 40M296 96Q290 60 264 40", "#8fd4f2", 8) +
			[
				[18, 60, 10],
				[48, 22, 8],
				[110, 8, 7],
				[222, 8, 7],
				[284, 20, 9],
				[314, 58, 10],
			]
				.map(([x, y, size]) => disc(x, y, size, "#8fd4f2"))
				.join(""),
	);
	/** It hangs from its socket. */
	const bulb = picture({ name: "hanging bulb", flies: true }, 90, 90, () =>
		at(90, 90, markup(icon("light-bulb", 90)), 1, 180),
	);

	const pipe = (metal: string, shine: string, joint: string) =>
		box(0, 30, 1500, 32, metal) +
		box(0, 34, 1500, 9, shine) +
		[0, 130, 470, 1090, 1390, 1466]
			.map((x) => box(x, 22, 34, 48, joint, 6) + box(x + 5, 28, 8, 36, shine, 3))
			.join("");
	/** Where it drips, from its left end. */
	const DRIPS = [300, 650, 1240];
	/** Once it was mended with a bandage, which doesn't help. */
	const leaking = picture("leaking pipe", 1500, 190, () => {
		return (
			pipe("#8d9ca6", "#c3cfd6", "#74848f") +
			DRIPS.map(
				(x) =>
					line(`M${x - 6} 64q-4 40 -2 66M${x + 10} 64v34`, "#8fd4f2", 7) +
					hang(icon("droplet", 30), x - 6, 154),
			).join("") +
			DRIPS.map((x) => at(x, 46, hang(icon("adhesive-bandage", 84), 0, 0), 1, 40)).join("")
		);
	});
	const golden = picture(
		"golden pipe",
		1500,
		190,
		() =>
			pipe("#eeb02e", "#fff0a8", "#c98518") + DRIPS.map((x) => hang(icon("gem-stone", 64), x, 46)).join(""),
	);
	/** The shower hangs on the pipe: whoever mends that wants the same. */
	const LEAKS = DRIPS.map((x, i) => area(`leak${i}`, x - 750, 440, 130, 190));

	return {
		row: {
			configId: 4164,
			levelName: "浴室升级",
			title: "捡到13个升级箭头！\n把破浴室全升级",
			time: 180,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [30, 20], width: 600 },
		...itemScene(Level4164, {
			place: bathroom({ plain: true, width: 1650, only: [], ownLamp: true, freeCorners: true }),
			things: () => [
				motto("五星浴室", "old"),
				turning("window", worn(windowFrame({ width: 150, height: 150 })), view).at(-520, 220),
				turning(
					"mirror",
					worn(mirror({ width: 150, height: 180, round: true })),
					both(
						"smart mirror",
						200,
						230,
						[mirror({ width: 200, height: 230 }), 100, 115],
						[icon("smiling-face-with-heart-eyes", 90), 100, 96],
					),
				).at(-250, 170),
				turning("shower", gushing, waterfall).at(12, 52),
				thing(
					"",
					picture({ name: "cord", flies: true }, 6, 600, () => box(0, 0, 6, 600, "#7d8797")),
				).at(334, 669),
				turning("bulb", bulb, icon("mirror-ball", 170)).at(334, 330),
				twoLooks("pipe", leaking, golden).at(0, 440),
				area("along the pipe", 0, 489, 1500, 70),
				...LEAKS,
				twoLooks(
					"basin",
					worn(basin({ width: 170, height: 210 })),
					basin({ width: 170, height: 210, color: "#ffd04f" }),
				).at(-250, -70),
				turning("soap", icon("soap", 52), cake).at(-290, -24),
				turning("toilet", worn(seat), throne).at(-470, -170),
				turning("towel", towels, icon("kimono", 170)).at(190, 250),
				turning("tub", worn(bathtub({ width: 340, height: 180 })), spring).at(226, -180),
				turning("duck", icon("duck", 104), icon("swan", 170)).at(318, -262),
				turning("rat", icon("rat", 120), icon("otter", 180)).at(660, -180).hidden(),
				thing("curtain", drape({ width: 190, height: 680, color: "#ffb3c7" }))
					.anchor(1, 0.5)
					.at(756, 136),
				turning("plant", potted("wilted-flower", 100, 148), potted("palm-tree", 210, 108)).at(-670, -170),
				turning("slippers", flat(icon("thong-sandal", 110), 50), icon("roller-skate", 120)).at(250, -378),
				person(
					"man",
					"man-bald",
					{ clothes: "towel", top: "sky" },
					{
						idle: posing(
							{ handR: [122, 226], handL: [72, 42], lean: 3, head: -3, legL: -14, legR: 8 },
							{ face: "laughing", watches: "up right", thing: byHandle(raised, 0, 0.2) },
						),
						delighted: cheer(),
						idle2: breathe({ face: "happy" }),
						faints: kneel({ face: "tearful" }),
					},
					{ hair: { head: "man-curly-hair" } },
				)
					.at(12, -372)
					.scaled(1.42),
				thing("splash", splash).at(-8, 200),
				person(
					"landlord",
					"old-woman",
					{ clothes: "suit", top: "purple", bottom: "purple", holds: icon("receipt", 120) },
					{ speaks: talk({ face: "sly" }) },
				)
					.at(180, -360)
					.scaled(1.2)
					.hidden(),
			],
			tokens: tokens("arrow", arrow, 13),
			speaker: "man",
			items: {
				toilet: { hint: "绿箭头给左边的马桶，请坐", says: "马桶升级成宝座！众爱卿，免礼。" },
				soap: {
					onto: ["soap", "basin"],
					hint: "绿箭头给洗手台上的肥皂",
					says: "台子镶了金，肥皂变蛋糕！……好想咬。",
				},
				duck: { hint: "绿箭头给浴缸前面的鸭子，嘎", says: "丑小鸭的故事，是真的！" },
				shower: {
					onto: ["shower", "along the pipe", ...LEAKS.map(({ name }) => name)],
					hint: "绿箭头给喷水的花洒",
					says: "水管镶了金，花洒变瀑布！",
				},
				rat: { hint: "最右边的粉帘子往右拉，绿箭头给后面那位", says: "老鼠升级成搓澡师傅！轻点！" },
				mirror: { hint: "绿箭头给洗手台上面的镜子", says: "镜子会夸人了！它说我……有特点。" },
				towel: { hint: "绿箭头给墙上的旧毛巾", says: "毛巾升级成袍子！我突然想鞠躬。" },
				tub: { hint: "绿箭头给右边的浴缸，泡一泡", says: "浴缸升级成温泉！鸡蛋呢？" },
				window: { hint: "绿箭头给左边的小窗户", says: "窗外有海了！可我住在四环啊？" },
				slippers: { hint: "绿箭头给地上的拖鞋，踩油门", says: "拖鞋升级，洗澡快三倍！哎哟！" },
				bulb: { hint: "绿箭头给吊着的灯泡", says: "灯泡升级！洗澡也能蹦迪！" },
				plant: { hint: "绿箭头给最左边蔫了的花", says: "小花升级成椰子树！小心头！" },
				man: { hint: "绿箭头给光头大叔，照亮了", says: "头发！！我有头发了！！" },
				curtain: { by: "right" },
			},
			voices: { man: "man", landlord: "oldWoman" },
			lines: {
				1: ["man", "捡到13个箭头！碰一下，就升级？"],
				15: ["landlord", "哟，这么豪华！那房租，也升级！"],
				16: ["man", "……有降级箭头吗？"],
				17: effect("door", "4164_landlord"),
				18: ["man", "帘子挺好，不用升级！"],
				19: ["man", "这个够豪华了，找更破的！"],
			},
		}),
	};
});
