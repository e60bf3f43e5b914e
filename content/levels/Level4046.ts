import { Level4046 } from "../../game/subLevelCode4/Level4046";
import {
	cheer,
	faint,
	hop,
	laugh,
	phone,
	shake,
	shakeHead,
	shiver,
	shock,
	sleep,
	still,
	sulk,
	sweat,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { cave } from "../kit/places";
import { box, disc, line, markup, picture, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, board, brickWall, cupboard, shelf, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, moving } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

const awake = icon("teddy-bear", 280);
/** He keeps his eyes shut, whatever happens to him. */
const asleep = picture(
	"sleeping bear",
	280,
	280,
	() =>
		markup(awake) +
		[118, 162]
			.map((x) => disc(x, 74, 8, "#e19747") + line(`M${x - 10} 73q10 10 20 0`, "#3a2a2a", 5))
			.join(""),
);

export default level(Level4046, () => ({
	row: {
		configId: 4046,
		levelName: "熊，春天了！",
		title: "小松鼠要叫醒冬眠的熊！\n八样办法，轻轻的没用",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4046, {
		place: cave({ only: [] }),
		things: (acts) => [
			twoLooks(
				"chuanghu",
				brickWall({ width: 200, height: 190 }),
				windowFrame({ width: 200, height: 190 }),
			).at(-230, 310),
			thing("", board({ width: 240 })).at(50, 232),
			moving("naozhong", icon("alarm-clock", 120), { idle: still(), idle2: shake({ length: 0.2 }) }).at(
				0,
				238,
			),
			twoLooks(
				"guizi",
				cupboard({ width: 190, height: 230, drawers: true }),
				shelf({ width: 190, height: 230 }),
			).at(265, 90),
			thing("", bed({ width: 520, height: 230 })).at(-80, -130),
			animal("girl", asleep, {}, { ...acts("girl"), idle: sleep(), "4046_10": cheer({ shows: awake }) }).at(
				-90,
				-130,
			),
			thing(
				"beizi",
				picture(
					"quilt",
					330,
					130,
					() =>
						box(0, 0, 330, 130, "#7fa8e0", 36) + times(3, (i) => line(`M${70 + i * 95} 8V122`, "#5f88c4", 8)),
				),
			).at(-80, -105),
			thing("shouji0", icon("newspaper", 110)).at(115, -265),
			thing("shouji", icon("mobile-phone-with-arrow", 100)).at(115, -265).hidden(),
			animal(
				"boy",
				"chipmunk",
				{ size: 230 },
				{ idle: hop(), "4046_11": shock() },
				{ xiezi: { wears: icon("running-shoe", 80) } },
			).at(245, -300),
		],
		tray: { columns: 4, cell: 108 },
		speaker: "girl",
		items: {
			naozhong: {
				by: "tap",
				plays: shakeHead(),
				hint: "架子上那个，点一下",
				says: "唔……它响了，说明还能睡五分钟。",
			},
			shuihu: { look: "teapot", plays: sweat, hint: "水开了会叫", says: "下雨了……是热的……好舒服……" },
			gou: { look: "poodle", plays: laugh, hint: "它见谁都舔", says: "哈哈，别舔……妈妈，我洗过脸了……" },
			shouji0: { by: "right" },
			shouji: { by: "tap", plays: phone(), hint: "报纸往右掀开，接电话", says: "喂……熊不在家……熊在睡觉……" },
			chuanghu: {
				by: "left",
				plays: shiver(),
				hint: "墙上那块砖，往左推",
				says: "谁开的窗？……风好香，像蜂蜜。",
			},
			beizi: { by: "right", plays: sulk(), hint: "最狠的一招：往右一掀", says: "被子！……没关系，我有毛。" },
			guizi: { by: "down" },
			yumao: {
				look: "feather",
				at: [265, 60],
				plays: laugh,
				hint: "柜子往下拉开，里面有痒痒的",
				says: "阿——阿——嚏！……谁在挠我？",
			},
			xiezi: {
				look: "running-shoe",
				at: [245, -190],
				plays: faint({ shows: awake }),
				hint: "松鼠跑了一冬天的那双鞋",
				says: "醒了醒了！！这是什么味道？！",
			},
		},
		voices: { girl: "monster", boy: "animal" },
		lines: {
			1: ["boy", "熊！春天来啦！快起来玩！"],
			10: ["girl", "好好好，我起来了！花开了吗？今天几号？"],
			11: ["boy", "十一月三号。……咦，我日历拿倒了？"],
			13: ["girl", "……冬天，还没，开始。"],
			12: effect("bell", "4046_phone"),
		},
	}),
}));
