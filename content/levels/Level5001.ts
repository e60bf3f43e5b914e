import { Level5001 } from "../../game/subLevelCode5";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { door } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { later, put, strew } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5001, {
	row: {
		configId: 5001,
		levelName: "老屋寻宝",
		title: "外婆的老屋里有宝贝\n找齐12样",
		time: 120,
		tipType: "E",
	},
	thumb: cover("old-woman", { beside: "old-key" }),
	...collectScene({
		place: oldRoom(),
		icons: "props/f",
		rows: [1, 2, 3, 4, 5, 6, 7, 8, 11, 9, 12, 10],
		things: [
			person("grandma", "old-woman", { clothes: "robe", top: "purple" }).at(40, -190).scaled(0.74),
			later(wanted(9, "存折", "把挂历往上掀", "money-with-wings", -250, 210, 76)),
			put("bookmark-tabs", -250, 212, 130),
			thing("rili", icon("tear-off-calendar", 150)).at(-250, 212),
			thing("door1", door({ width: 190, height: 320, style: "panel" })).at(250, -20),
			thing("door2", door({ width: 190, height: 320, style: "panel", open: true }))
				.at(250, -20)
				.hidden(),
			later(wanted(11, "大公鸡", "推开门看看谁在叫", "rooster", 250, -70, 104)),
			wanted(1, "老钥匙", "钥匙挂在灯笼下", "old-key", -110, 330, 70, 20),
			put("red-paper-lantern", -110, 400, 84),
			wanted(2, "银元", "银元混在饼干里", "coin", -160, -330, 66),
			put("cookie", -220, -335, 70),
			put("cookie", -100, -338, 70),
			wanted(3, "算盘", "算盘在旧收音机旁", "abacus", -345, -120, 80),
			put("radio", -340, -190, 90),
			wanted(4, "老花镜", "眼镜推到额头上了", "glasses", 42, 108, 62),
			wanted(5, "针线", "针线在毛线球旁边", "sewing-needle", 190, -320, 66),
			put("yarn", 250, -318, 80),
			wanted(6, "茶壶", "茶壶冒充了小鸟", "teapot", 120, 420, 70),
			put("bird", 190, 430, 64),
			wanted(7, "扇子", "扇子插在花瓶里", "folding-hand-fan", -190, -92, 74),
			put("amphora", -190, -160, 100),
			wanted(8, "风筝", "风筝挂在房梁上", "kite", 310, 390, 96, 16),
			wanted(10, "布老虎", "布老虎藏在猫咪堆里", "tiger-face", -20, -300, 70),
			put("cat-face", -80, -290, 74),
			put("cat-face", 46, -292, 74),
			wanted(12, "拨浪鼓", "鼓在锣的旁边", "long-drum", 346, -250, 84),
			strew([-360, 460, 360, 530], 52, 3, "spider-web", "wind-chime", "spider", "knot", "bat"),
			strew([-360, 90, 160, 140], 46, 8, "butterfly", "candle", "mantelpiece-clock", "scroll"),
			strew(
				[-360, -378, 360, -345],
				50,
				5,
				"peanuts",
				"mouse",
				"tangerine",
				"broom",
				"basket",
				"thong-sandal",
			),
		],
	}),
});
