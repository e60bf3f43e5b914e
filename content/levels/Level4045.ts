import { Level4045 } from "../../game/subLevelCode4/Level4045";
import { combined } from "../kit/combined";
import { cheer, shake, shock, think, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, line, picture, shape } from "../kit/shapes";
import { board, cupboard, door, fridge, jar, shelf, sofa, table, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { twoLooks, view } from "../scene/stage";
import { thing } from "../scene/thing";

const soda = (name: string, at: readonly [number, number], hint: string, says: string) =>
	[name, { look: "beverage-box", at, hint, says }] as const;
/** A pyramid, from below. */
const TOWER = [0, 1, 2, 3].flatMap((row) =>
	Array.from({ length: 4 - row }, (_, i) => [(i - (3 - row) / 2) * 58, 32 + row * 60] as const),
);

/** Somebody has sewn the sofa up again. */
const seam = (isCut: boolean) =>
	picture(`seam ${isCut}`, 110, 50, () =>
		isCut
			? shape("M4 25Q55 -16 106 25Q55 60 4 25z", "#2c4789")
			: line("M4 25H106M18 14L26 36M40 14L48 36M62 14L70 36M84 14L92 36", "#2c4789", 5),
	);
const WINDOW = windowFrame({ width: 230, height: 200 });

export default level(Level4045, () => ({
	row: {
		configId: 4045,
		levelName: "十瓶汽水",
		title: "妈妈把汽水都藏起来了！\n找出10瓶，叠成塔",
		time: 150,
		tipType: "E",
	},
	...itemScene(Level4045, {
		place: livingRoom({ only: [] }),
		things: () => [
			twoLooks("chuanghu", WINDOW, combined(WINDOW, [icon("deciduous-tree", 150), 0, 0])).at(-235, 400),
			twoLooks(
				"guizimen",
				cupboard({ width: 220, height: 190, doors: 2 }),
				shelf({ width: 220, height: 190 }),
			).at(20, 395),
			twoLooks(
				"bingxiangmen",
				fridge({ width: 160, height: 330 }),
				fridge({ width: 160, height: 330, open: true }),
			).at(-285, 65),
			thing("", jar({ width: 130, height: 130, water: true })).at(-130, 20),
			thing("", board({ width: 170 })).at(-130, -52),
			twoLooks("men", door({ width: 170, height: 380 }), door({ width: 170, height: 380, open: true })).at(
				275,
				65,
			),
			person("waimaiyuan", "man-construction-worker", { clothes: "uniform", top: "yellow" }, { idle: wave() })
				.at(275, -130)
				.scaled(0.75)
				.hidden(),
			thing("", sofa({ width: 330, height: 180 })).at(50, -60),
			thing("shouji", icon("mobile-phone", 84)).at(178, -50),
			twoLooks("shafadian", seam(false), seam(true)).size(110, 100).at(90, -66),
			twoLooks("dong", icon("wood", 110), icon("hole", 110)).at(-290, -240),
			thing("", table({ width: 420, height: 120 })).at(110, -330),
			moving(
				"ta",
				picture("tray for the tower", 260, 26, () => box(0, 0, 260, 26, "#f2c45a", 12)),
				{ "4045_4": shake({ length: 0.15 }) },
			)
				.at(100, -276)
				.holding(TOWER.map(([x, y]) => slotAt(x, y, 62))),
			person(
				"nan",
				"boy",
				{ clothes: "tshirt", top: "red", build: "small" },
				{ idle: think(), "4045_3": cheer(), "4045_5": shock() },
			)
				.at(-160, -500)
				.scaled(0.85),
			view("dingdan", "xiadan", icon("beverage-box", 230), "下单"),
		],
		onto: "ta",
		speaker: "nan",
		items: {
			...Object.fromEntries([
				soda("chaji", [-64, -226], "桌子上就有一瓶", "这瓶根本没藏！太看不起我了。"),
				soda("shafa", [120, 0], "沙发上躺着一瓶", "沙发上的，还热乎……妈妈坐过。"),
				soda("shafali", [90, -50], "拿走沙发上的，再剪开坐垫", "藏在沙发肚子里！它喝得饱饱的。"),
				soda("diban", [-290, -240], "那块木地板，敲一敲", "地板下面！妈妈是海盗吗？"),
				soda("waimai", [275, -20], "用手机下个单，再往右开门", "叔叔，妈妈问起来，您没来过。"),
				soda("yugang", [-130, 25], "鱼缸里的鱼怎么不动？", "鱼缸里的！它还吐泡泡呢。"),
				soda("zhuomian", [230, -400], "桌子底下", "桌子底下粘着一瓶，还有三块口香糖。"),
				soda("bingxiang", [-285, 60], "冰箱门，往右拉", "青菜后面！妈妈知道我从不碰青菜。"),
				soda("shushang", [-235, 420], "窗户往右推开，看看树", "树上也有？！她怎么上去的？"),
				soda("guizi", [20, 400], "打开高处的柜子", "柜子里的，旁边贴着：“别拿。”"),
			]),
			jiandao: { look: "scissors", at: [-60, -440], onto: "shafadian" },
			chuizi: { look: "hammer", at: [60, -470], onto: "dong" },
			shouji: { by: "tap" },
			xiadan: { by: "tap" },
			men: { by: "right" },
			bingxiangmen: { by: "right" },
			chuanghu: { by: "right" },
			guizimen: { by: "tap" },
		},
		voices: { nan: "boy", waimaiyuan: "man" },
		lines: {
			1: ["nan", "妈妈出门了！她一共藏了十瓶！"],
			12: ["nan", "十瓶！我先摇一摇，听听够不够！"],
			13: ["nan", "别喷！别喷！啊——妈妈回来了！"],
			14: ["nan", "下单！备注：从门进来，别按门铃。"],
			15: ["waimaiyuan", "汽水到！就一瓶？送了三公里。"],
			16: ["nan", "先把上面那瓶拿走。"],
			17: ["nan", "门外没人。要不……点个外卖？"],
		},
	}),
}));
