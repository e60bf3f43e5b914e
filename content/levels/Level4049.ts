import { Level4049 } from "../../game/subLevelCode4/Level4049";
import { breathe, cheer, drink, hop, nod, shake, shock, walk, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { box, line, oval, picture, shape } from "../kit/shapes";
import { board, crack, fridge, jar, shutters } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

const VIEW = picture(
	"view of the fields",
	360,
	270,
	() =>
		box(0, 0, 360, 270, "#8a5a3a", 10) +
		box(12, 12, 336, 246, "#9fdcf7", 6) +
		box(12, 190, 336, 68, "#8ccb6a", 6),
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

export default level(Level4049, () => ({
	row: {
		configId: 4049,
		levelName: "城里猫下乡",
		title: "娇气猫来乡下住一周！\n教会它干活，再换回来",
		time: 150,
		tipType: "E",
	},
	card: { at: [40, -80], width: 760 },
	...itemScene(Level4049, {
		place: oldRoom({ only: [] }),
		things: (acts) => [
			group(
				"tian",
				thing("", VIEW).at(-195, 180),
				twoLooks("shuigang", jar({ width: 110, height: 130 }), icon("fountain", 120)).at(-290, 135),
				thing("guzi", icon("sheaf-of-rice", 140)).at(-120, 135),
				thing("tuolaji", icon("tractor", 150)).at(-290, 130).hidden(),
			).hidden(),
			thing("chuanghu", shutters({ width: 360, height: 270 })).at(-195, 180),
			twoLooks("podong", crack({ width: 120, height: 120 }), icon("adhesive-bandage", 120)).at(-240, 420),
			thing("", board({ width: 370 })).at(175, 316),
			twoLooks("dianhua", icon("telephone", 105), icon("mobile-phone", 105)).at(60, 375),
			twoLooks("shuihu", icon("teapot", 105), icon("bubble-tea", 105)).at(175, 375),
			twoLooks("baicai", icon("leafy-green", 105), icon("french-fries", 105)).at(290, 375),
			twoLooks(
				"bingxiang",
				fridge({ width: 150, height: 300 }),
				fridge({ width: 150, height: 300, open: true }),
			).at(285, 60),
			person(
				"nainai",
				"old-woman",
				{ clothes: "tshirt", top: "brown" },
				{ ...acts("nainai"), idle: breathe() },
			)
				.at(80, -205)
				.scaled(0.84),
			draggable(
				animal(
					"girl",
					"cat",
					{ size: 290, head: -0.3 },
					{ ...acts("girl"), idle: breathe(), "4049_16": hop({ thing: null }) },
					{
						nong: { hat: STRAW_HAT },
						spoilt20: { wears: icon("lipstick", 84) },
						spoilt2: { wears: icon("laptop", 100) },
						spoilt4: { wears: icon("framed-picture", 100) },
					},
				),
				"girl",
			).at(-150, -310),
			draggable(
				animal(
					"boy",
					"black-cat",
					{ size: 230 },
					{ idle: breathe(), "4049_17": shake() },
					{ cheng: { wears: icon("necktie", 120) } },
				),
				"boy",
			).at(262, -330),
		],
		tray: { columns: 7, cell: 94 },
		speaker: "girl",
		items: {
			huazhuangpin: { look: "lipstick", plays: hop(), says: "先补个妆，再补个觉。明天也是。" },
			diannao: { look: "laptop", plays: nod(), says: "看别人种地的视频，也算种地。" },
			haibao: { look: "framed-picture", plays: hop(), says: "贴上我的海报！想拜的，排队。" },
			nainai: { by: "tap" },
			niunai: {
				look: "glass-of-milk",
				plays: drink,
				hint: "早饭喝点刚挤的",
				says: "奶是从牛里面出来的？！盖子在哪儿？",
			},
			shubao: {
				look: "backpack",
				lands: { at: [-110, -84], size: 110, on: "girl", part: "body" },
				plays: walk,
				hint: "村里也有学校",
				says: "翻了两座山去上学……到了，放学了。",
			},
			saoba: {
				look: "broom",
				plays: work,
				hint: "地上全是它掉的毛",
				says: "扫出来一只猫！……哦，是我掉的毛。",
			},
			bingxiang: { by: "right" },
			cai: {
				look: "fish",
				at: [285, 60],
				plays: shock,
				hint: "往右拉开冰箱，有它的最爱",
				says: "鱼还有头？！城里的鱼都是罐头形的！",
			},
			chuanghu: { by: "tap" },
			"money>nainai": {
				look: "coin",
				plays: cheer,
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
			"money>dianhua": {},
			"money>shuihu": {},
			"money>baicai": {},
			girl: { onto: "boy", hint: "八件事都学会，娇气的东西也没收了，就把两只猫拉到一起" },
			boy: { onto: "girl" },
		},
		voices: { girl: "girl", boy: "boy", nainai: "oldWoman" },
		lines: {
			1: ["girl", "自动喂食机呢？自动铲屎的人呢？"],
			29: ["nainai", "没有！先学会干活，再跟黑猫换回来。"],
			16: ["girl", "奶奶，我走了，鸡谁来喂？……我不走了！"],
			17: ["boy", "城里太苦了。老鼠都是遥控的，没味道。"],
			18: ["nainai", "这就走？早上你还在给石头浇水呢！"],
			26: ["nainai", "没收！回了城里再玩。"],
			27: ["nainai", "一周白住了？还是这么娇气！不换！"],
			28: ["nainai", "又娇气上了！点我一下，我没收。"],
			22: ["nainai", "新电话？线呢？线被谁偷了？！"],
			23: ["nainai", "奶茶？……茶里怎么有药丸？"],
			24: ["girl", "薯条！蔬菜早该长成这样。"],
		},
	}),
}));
