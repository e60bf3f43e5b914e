import { Level4049 } from "../../game/subLevelCode4/Level4049";
import { breathe, cheer, hop, shake, walk } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { crack, cupboard, fridge, jar } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";

const VIEW = picture(
	"view of the fields",
	360,
	270,
	() =>
		box(0, 0, 360, 270, "#8a5a3a", 10) +
		box(12, 12, 336, 246, "#9fdcf7", 6) +
		box(12, 190, 336, 68, "#8ccb6a", 6),
);

export default level(Level4049, () => ({
	row: {
		configId: 4049,
		levelName: "城里猫下乡",
		title: "娇气猫来乡下住一周！\n教会它干活，再换回来",
		time: 150,
		tipType: "E",
	},
	thumb: cover("cat", { beside: "sheaf-of-rice" }),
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
			thing("chuanghu", cupboard({ width: 360, height: 270, doors: 2 })).at(-195, 180),
			twoLooks("podong", crack({ width: 120, height: 120 }), icon("adhesive-bandage", 120)).at(90, 330),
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
				.at(95, -215)
				.scaled(0.78),
			animal("girl", "cat", { size: 290 }, { ...acts("girl"), idle: breathe(), "4049_16": hop() }).at(
				-130,
				-310,
			),
			animal("boy", "black-cat", { size: 250 }, { idle: breathe(), "4049_17": shake() }).at(250, -310),
		],
		tray: { columns: 8, cell: 84 },
		speaker: "girl",
		items: {
			huazhuangpin: { look: "lipstick", plays: hop(), says: "先补个妆，再补个觉。明天也是。" },
			diannao: { look: "laptop", plays: shake(), says: "看别人种地的视频，也算种地。" },
			haibao: { look: "framed-picture", plays: hop(), says: "贴上我自己的海报，就像在家。躺下！" },
			niunai: {
				look: "glass-of-milk",
				plays: hop(),
				hint: "早饭喝点刚挤的",
				says: "原来牛奶不是从纸盒里长出来的！",
			},
			shubao: {
				look: "backpack",
				plays: walk(),
				hint: "村里也有学校",
				says: "翻两座山去上学？！……到了，放学了。",
			},
			saoba: {
				look: "broom",
				plays: shake(),
				hint: "院子里都是它掉的毛",
				says: "扫了一堆毛。仔细一看，都是我的。",
			},
			bingxiang: { by: "right" },
			cai: {
				look: "fish",
				at: [285, 60],
				plays: hop(),
				hint: "往右拉开冰箱，有它的最爱",
				says: "鱼！……要先给奶奶盛一碗？好吧。",
			},
			chuanghu: { by: "tap" },
			"money>nainai": {
				look: "coin",
				plays: cheer,
				hint: "奶奶从来舍不得花钱",
				says: [["nainai", "给我的？留着给猫买罐头吧，乖。"]],
			},
			"money>podong": { hint: "墙上那条缝漏风", says: "补好了！……老鼠说它要搬家。" },
			"money>shuigang": { hint: "打开窗子，外面的水缸也该换代了", says: "有淋浴了！……我最怕水，白花钱！" },
			"money>guzi": { hint: "谷子太重，雇辆车来拉", says: "突突突！一天的活，五分钟干完！" },
			huan: { look: "counterclockwise-arrows-button", onto: "boy", hint: "八件事都学会了，再和黑猫换回来" },
		},
		voices: { girl: "girl", boy: "boy", nainai: "oldWoman" },
		lines: {
			1: ["girl", "这儿怎么没有自动喂食机？！"],
			16: ["girl", "我要回城了……奶奶，鸡谁来喂？"],
			17: ["boy", "城里真没劲，老鼠都是连电脑的。"],
			18: ["girl", "回家喽！……活还没学会？管它呢。"],
		},
	}),
}));
