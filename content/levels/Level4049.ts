import { Level4049 } from "../../game/subLevelCode4/Level4049";
import { breathe, hop, lowHat, nod, posing, shake, shock, walk, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { box, disc, hang, line, markup, oval, picture, shape } from "../kit/shapes";
import { board, crack, fridge, jar, shutters } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level4049, () => {
	const VIEW = picture(
		"view of the fields",
		360,
		270,
		() =>
			box(0, 0, 360, 270, "#8a5a3a", 10) +
			box(12, 12, 336, 246, "#9fdcf7", 6) +
			box(12, 118, 336, 140, "#8ccb6a", 6),
	);
	/** The harvest is pushing in. */
	const AJAR = picture(
		"shutters that don't close",
		360,
		270,
		() =>
			markup(shutters({ width: 360, height: 270 })) +
			box(146, 12, 68, 246, "#6b4022", 4) +
			box(154, 18, 52, 234, "#9fdcf7", 2) +
			box(154, 130, 52, 122, "#8ccb6a", 2) +
			hang(icon("sheaf-of-rice", 124), 180, 118),
	);

	const STRAW_HAT = picture(
		"straw hat",
		150,
		74,
		() =>
			oval(75, 54, 74, 18, "#e0a83e") +
			shape("M36 54Q36 6 75 6T114 54z", "#f5c95c") +
			box(36, 42, 78, 12, "#c4503a", 4) +
			line("M14 56Q75 76 136 56", "#c98a2a", 4),
	);

	const SHOWER = picture(
		"shower in the field",
		130,
		160,
		() => line("M114 156V34Q114 14 96 18", "#8fa5b5", 10) + hang(icon("shower", 104), 56, 62),
	);

	/** Of the cat, by the cat. */
	const POSTER = picture(
		{ name: "portrait of the cat", tells: true },
		100,
		100,
		() =>
			box(6, 0, 88, 100, "#e8a93a", 8) +
			box(14, 8, 72, 84, "#ffd3de", 4) +
			hang(icon("cat-face", 62), 50, 50) +
			hang(icon("crown", 34), 50, 20),
	);
	/** There is something round in it. */
	const PILLOW = picture(
		"pillow with a seam",
		130,
		96,
		() =>
			shape("M12 12Q65 0 118 12Q130 48 118 84Q65 96 12 84Q0 48 12 12z", "#f3dcc0") +
			shape("M20 18Q65 8 104 16Q60 24 26 50Q12 40 20 18z", "#fff2df") +
			disc(66, 52, 23, "#e5c7a3") +
			line("M42 74L90 30M46 62l8 8M56 53l8 8M66 44l8 8M76 35l8 8", "#c4503a", 4),
	);

	/** For one week. She won't set a paw on the floor. */
	const TRUNKS = picture("trunks for a week", 380, 176, () => {
		const trunk = (x: number, y: number, width: number, height: number, color: string, edge: string) =>
			box(x, y, width, height, color, 14) +
			box(x, y + height * 0.3, width, 6, edge) +
			[0.18, 0.76].map((share) => box(x + width * share, y, 18, height, edge, 3)).join("") +
			[0.18, 0.76]
				.map((share) => box(x + width * share - 2, y + height * 0.26, 22, 18, "#ffd45e", 4))
				.join("") +
			line(`M${x + width / 2 - 24} ${y + height * 0.52}v12h48v-12`, edge, 8);
		return (
			trunk(8, 84, 364, 92, "#e86f8c", "#a83f62") +
			trunk(18, 4, 334, 80, "#f7b7c4", "#c9607f") +
			hang(icon("crown", 44), 190, 32) +
			hang(icon("paw-prints", 40), 196, 118)
		);
	});

	/** What one wears in town, at the neck. */
	const TIE = picture(
		"tie of a cat",
		150,
		130,
		() =>
			line("M22 32Q40 54 66 34", "#ffffff", 12) +
			shape("M34 40H54L50 54H38z", "#c9313c") +
			shape("M38 54H50L60 100L45 118L30 100z", "#e8434e") +
			line("M34 78L56 70M32 94L58 86", "#ffd45e", 5),
	);

	/** Between the ears. */
	const BOW = lowHat(
		92,
		picture("bow on the head", 110, 230, () => hang(icon("ribbon", 70), 50, 116)),
	);

	return {
		row: {
			configId: 4049,
			levelName: "城里猫下乡",
			title: "娇气猫来乡下住一周！\n学会干活、修好家，再换回来",
			time: 160,
			tipType: "E",
		},
		card: { at: [-10, -8], width: 760 },
		...itemScene(Level4049, {
			place: oldRoom({ only: [], wall: "#a9c0b4" }),
			things: (acts) => [
				motto("入乡随俗", "old"),
				group(
					"tian",
					thing("", VIEW).at(-195, 180),
					twoLooks("shuigang", jar({ width: 110, height: 130 }), SHOWER).at(-300, 180),
					thing("guzi", icon("sheaf-of-rice", 140)).at(-110, 190),
					thing("tuolaji", icon("tractor", 150)).at(-290, 170).hidden(),
				).hidden(),
				thing("chuanghu", AJAR).at(-195, 180),
				twoLooks("podong", crack({ width: 120, height: 120 }), icon("adhesive-bandage", 120)).at(-240, 420),
				thing("", board({ width: 370 })).at(175, 316),
				twoLooks("dianhua", icon("telephone", 105), icon("mobile-phone", 105)).at(60, 375),
				twoLooks("shuihu", icon("teapot", 105), icon("bubble-tea", 105)).at(175, 375),
				twoLooks("baicai", icon("leafy-green", 105), icon("french-fries", 105)).at(290, 375),
				twoLooks(
					"bingxiang",
					fridge({ width: 150, height: 300 }),
					fridge({ width: 150, height: 300, open: true }),
				).at(300, 2),
				person(
					"nainai",
					"old-woman",
					{ clothes: "tshirt", top: "sky" },
					{
						...acts("nainai"),

						idle: posing(
							{ handL: [98, 206], handR: [50, 56], lean: 13, head: 9 },
							{ face: "cross", watches: "left" },
						),
					},
				)
					.at(174, -232)
					.scaled(1.26),
				thing("", TRUNKS).at(-170, -262),
				draggable(
					animal(
						"girl",
						"cat",
						{ size: 290, head: -0.3, hat: BOW },
						{
							...acts("girl"),
							idle: posing({ tilt: -6, head: -12 }, { face: "calm" }),
							"4049_16": nod({ thing: null }),
						},
						{
							nong: { hat: STRAW_HAT },
							spoilt20: { wears: icon("lipstick", 84) },
							spoilt2: { wears: icon("laptop", 100) },
							spoilt4: { wears: POSTER },
						},
					),
					"girl",
				)
					.at(-162, -186)
					.scaled(1.14),
				thing("", icon("luggage", 84)).at(132, -344),
				draggable(
					animal("boy", "black-cat", { size: 230, wears: TIE }, { idle: breathe(), "4049_17": shake() }),
					"boy",
				)
					.at(264, -340)
					.scaled(1.06),
			],
			tray: { columns: 7, cell: 94 },
			speaker: "girl",
			items: {
				huazhuangpin: { look: "lipstick", plays: hop(), says: "先补个妆，再补个觉。明天也是。" },
				diannao: { look: "laptop", plays: nod(), says: "看别人种地的视频，也算种地。" },
				haibao: { look: POSTER, plays: hop(), says: "贴上我的海报！想拜的，排队。" },
				nainai: { by: "tap" },
				niunai: {
					look: "glass-of-milk",
					// It stands before her, on the trunk.
					lands: { at: [-296, -136], size: 84 },
					plays: nod({ thing: null }),
					hint: "早饭喝点刚挤的",
					says: "奶是从牛里面出来的？！盖子在哪儿？",
				},
				shubao: {
					look: "backpack",
					lands: { at: [-44, 96], size: 114, on: "girl", part: "body" },
					plays: walk,
					hint: "村里也有学校",
					says: "翻了两座山去上学……到了，放学了。",
				},
				saoba: {
					look: "broom",
					lands: { at: [48, -240], size: 110 },
					plays: work,
					hint: "地上全是它掉的毛",
					says: "扫出来一只猫！……哦，是我掉的毛。",
				},
				bingxiang: { by: "right" },
				cai: {
					look: "fish",
					at: [300, 2],
					lands: { at: [34, -356], size: 84 },
					plays: shock,
					hint: "往右拉开冰箱，有它的最爱",
					says: "鱼还有头？！城里的鱼都是罐头形的！",
				},
				chuanghu: { by: "tap" },
				"money>nainai": {
					look: "coin",
					lands: { look: PILLOW, at: [-21, 105], size: 89, on: "nainai", part: "handR" },
					plays: nod(),
					hint: "奶奶从来舍不得花钱",
					says: [["nainai", "缝进枕头里！嘘，谁也别说。"]],
				},
				"money>podong": {
					hint: "墙上那条缝漏风",
					says: [
						["girl", "洞补好了！"],
						["", "（墙里面）咚咚咚！我还没出来呢！"],
					],
				},
				"money>shuigang": {
					hint: "打开窗子，外面的水缸也该换代了",
					says: "装了淋浴！……我为什么要害我自己？",
				},
				"money>guzi": { hint: "谷子太重，雇辆车来拉", says: "一天的活，五分钟！剩下的全是午觉。" },
				guzi: { by: "tap" },
				shuigang: { by: "tap" },
				podong: { by: "tap" },
				"money>dianhua": {},
				"money>shuihu": {},
				"money>baicai": {},
				girl: { onto: "boy", hint: "八件事都学会，娇气的东西也没收了，就把两只猫拉到一起" },
				boy: { onto: "girl" },
				huan_girl: { by: "tap", onto: "girl" },
				huan_boy: { by: "tap", onto: "boy" },
			},
			voices: { girl: "girl", boy: "boy", nainai: "oldWoman" },
			lines: {
				1: ["girl", "自动喂食机呢？自动铲屎的人呢？"],
				29: ["nainai", "表哥从城里回来了！你办好八件事，才准换。"],
				16: ["girl", "奶奶，我走了，鸡谁来喂？……我不走了！"],
				17: ["boy", "城里太苦了。\n老鼠都是遥控的，\n没味道。"],
				30: ["nainai", "早饭的奶还没喝呢！"],
				31: ["nainai", "书还一天没念呢！"],
				32: ["nainai", "你掉的毛谁扫？"],
				33: ["nainai", "冰箱里的鱼还等着你呢！"],
				34: ["nainai", "一分钱都不给奶奶留？"],
				35: ["nainai", "墙还漏风呢！"],
				36: ["nainai", "窗外那口破水缸谁来换？"],
				37: ["nainai", "窗外的谷子谁收？"],
				38: ["nainai", "八件事都办好了！去，跟表哥换吧！"],
				39: ["nainai", "办好一半了！"],
				45: ["nainai", "只差两件了！"],
				46: ["nainai", "只差一件了！"],
				44: ["nainai", "这就走？一周白住了！"],
				40: ["girl", "我割？我只会割……罐头拉环！这活得请人。"],
				41: ["girl", "水？！离我远点！"],
				42: ["girl", "想让我堵墙？我这身毛，很贵的！"],
				43: ["nainai", "关着窗，钱往哪儿花？"],
				47: ["nainai", "风一吹，猫脸鼓成河豚！得动真格的补！"],
				48: ["nainai", "堵不住风！得糊得严严实实！"],
				49: ["boy", "八件事办好了，我才跟你换！"],
				26: ["nainai", "没收！回了城里再玩。"],
				27: ["nainai", "一周白住了？还是这么娇气！不换！"],
				28: ["nainai", "又娇气上了！点我一下，我没收。"],
				22: ["nainai", "新电话？线呢？线被谁偷了？！"],
				23: ["nainai", "奶茶？……茶里怎么有药丸？"],
				24: ["girl", "薯条！蔬菜早该长成这样。"],
			},
		}),
	};
});
