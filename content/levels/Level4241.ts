import { Level4241 } from "../../game/subLevelCode4/Level4241";
import { consortHat, emperorHat } from "../kit/court";
import { adore, cheer, dance, point, shiver } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { effect } from "../kit/sounds";
import { board, door, longArm } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { group, thing } from "../scene/thing";

export default level(Level4241, () => ({
	row: {
		configId: 4241,
		levelName: "冷宫大改造",
		title: "冷宫冷得像冰箱！改造13处，最后请皇上",
		time: 180,
		tipType: "E",
	},
	...spotScene(Level4241, {
		place: oldRoom({ only: [], wall: "#b9c6d0", floor: "#8d98a3" }),
		things: [
			thing("", board({ width: 620 })).at(-45, 288),
			thing("", board({ width: 450 })).at(-120, 412),
			exchanged("chuang_hu", "snowflake", "sun-with-face", -290, 425, 100),
			exchanged("deng", "spider-web", "red-paper-lantern", -120, 425, 100),
			exchanged("niao", "owl", "parrot", 50, 425, 100),
			exchanged("gouqishui", "ice", "hot-beverage", -310, 288, 100),
			exchanged("beizi", "bowl-with-spoon", "teapot", -190, 288, 100),
			exchanged("hua", "wilted-flower", "hibiscus", -70, 288, 100),
			exchanged("guizi1", "mouse-trap", "gem-stone", 50, 288, 100),
			improves(
				"men",
				door({ width: 200, height: 410, color: "#a04a3c" }),
				door({ width: 200, height: 410, color: "#a04a3c", open: true }),
			).at(265, -170),
			person(
				"huangshang",
				"man-beard",
				{ clothes: "robe", top: "gold", trim: "red", hat: emperorHat },
				{ idle: point(), "4241_16": adore() },
			)
				.at(265, -190)
				.scaled(0.85)
				.hidden(),
			exchanged("chuang", "coffin", "bed", -280, -150, 170),
			exchanged("zhuo_zi", "wood", "pot-of-food", 110, -240, 120),
			exchanged("di", "rat", "cat", -310, -255, 100),
			exchanged("xiezi", "thong-sandal", "womans-boot", -200, -255, 80),
			group(
				"taiyi",
				thing("a", icon("potted-plant", 100)),
				thing("b", icon("mushroom", 100)).hidden(),
				thing("c", icon("frog", 100)).hidden(),
				thing("d", icon("ox", 100)).hidden(),
			)
				.size(110, 110)
				.at(200, 330),
			person(
				"nv1",
				"woman",
				{ clothes: "tunic", top: "grey" },
				{ "4241_13": cheer(), "4241_14": dance(), idle: shiver(), "4241_17": adore({ face: "shy" }) },
				{
					shou: { holds: icon("fire", 90) },
					yifu: { clothes: "robe", top: "pink", trim: "gold", hat: consortHat },
				},
			)
				.at(-50, -250)
				.scaled(0.85),
			grabber(longArm("#f8c8a4", "smooth", "#f5b730")),
		],
		tray: { columns: 7, cell: 96 },
		speaker: "nv1",
		spots: {
			1: {
				look: "bed",
				onto: "chuang",
				hint: "这张床，看着就不敢闭眼",
				says: "换张有被子的！原来那张……有盖子。",
			},
			2: { look: "womans-boot", onto: "xiezi", hint: "大冬天还穿拖鞋？", says: "棉靴！脚趾终于回来了。" },
			3: { look: "teapot", onto: "beizi", hint: "碗空着，来点热的", says: "有茶了！以前只有西北风。" },
			4: {
				look: "hot-beverage",
				onto: "gouqishui",
				hint: "水都冻成了块",
				says: "枸杞水！泡着泡着，人也解冻了。",
			},
			5: {
				look: "pot-of-food",
				onto: "zhuo_zi",
				hint: "木头可以烧，上面煮什么？",
				says: "火锅！冷宫的正确打开方式！",
			},
			6: { look: "hibiscus", onto: "hua", hint: "花比她还没精神", says: "开花了！比我先熬出头。" },
			7: { look: "gem-stone", onto: "guizi1", hint: "首饰盒里不该是夹子", says: "首饰！夹过老鼠的，擦擦。" },
			8: {
				look: "red-paper-lantern",
				onto: "deng",
				hint: "屋角黑漆漆的",
				says: "挂盏灯。蜘蛛这才发现，网织歪了。",
			},
			9: { look: "cat", onto: "di", hint: "有位室友，不交房租", says: "小主来抓鼠！……你们怎么在聊天？" },
			10: { look: "sun-with-face", onto: "chuang_hu", hint: "窗外永远在下雪", says: "画个太阳！望日止冷。" },
			11: { look: "parrot", onto: "niao", hint: "找只会说好话的鸟", says: "快学：“皇上英明！”“黄瓜英明！”" },
			12: { look: "fire", onto: "nv1", hint: "手冻僵了，先暖一暖", says: "抱个火炉，手能动了！" },
			13: { look: "dress", onto: "nv1", hint: "见皇上，换身衣服", says: "这身好看！就是有点……透风。" },
			14: { look: "key", onto: "men", hint: "暖和了，再请人进来", says: "皇上请进！小心，里面热！" },
			taiyi: { by: "tap" },
		},
		voices: { nv1: "woman", huangshang: "oldMan" },
		lines: {
			1: ["nv1", "阿嚏！冷宫，是真的冷啊……"],
			2: ["nv1", "皇上今天路过！先把这儿弄暖和！"],
			17: ["huangshang", "这么冷？！正好，朕的西瓜放这儿！"],
			18: ["huangshang", "真暖和！朕的寝宫漏风，朕搬过来了！"],
			19: effect("wind", "4241_wind"),
			20: ["huangshang", "你也搬走，别占了西瓜的地方！"],
		},
	}),
}));
