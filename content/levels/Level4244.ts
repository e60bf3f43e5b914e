import { Level4244 } from "../../game/subLevelCode4/Level4244";
import { adore, beHit, cheer, eat, greet, laugh, point, pull, push, shock, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { at, box, disc, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

const candle = picture(
	"stubborn candle",
	40,
	110,
	() =>
		box(10, 44, 20, 66, "#ffb3c7", 6) +
		shape("M20 0Q40 26 20 44Q0 26 20 0z", "#ffb03b") +
		shape("M20 18Q30 32 20 42Q10 32 20 18z", "#fff3c0"),
);
const cake = picture(
	"large cake",
	560,
	250,
	() =>
		box(0, 90, 560, 160, "#ffcf8a", 24) +
		box(0, 130, 560, 26, "#ff7aa5") +
		box(0, 60, 560, 60, "#ffffff", 26) +
		times(9, (i) => disc(34 + i * 62, 118, 20, "#ffffff")),
);
const ruined = picture(
	"ruined cake",
	560,
	250,
	() =>
		oval(280, 200, 280, 48, "#ffcf8a") +
		oval(240, 180, 160, 34, "#ffffff") +
		at(220, 110, markup(icon("rock", 110))),
);

export default level(Level4244, () => ({
	row: {
		configId: 4244,
		levelName: "吹不灭的蜡烛",
		title: "八根蜡烛吹不灭！一根一根想办法",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4244, {
		place: diningRoom({ only: ["window"] }),
		things: (acts) => [
			person(
				"nv1",
				"girl",
				{ clothes: "frock", top: "pink", hat: icon("party-popper", 90) },
				{ ...acts("nv1"), idle: wave(), "4244_12": adore() },
			)
				.at(-115, -170)
				.scaled(1.25),
			person("nan", "boy", { top: "green", build: "small" }, { idle: laugh() }).at(185, -170).scaled(1.35),
			twoLooks("dan_gao", cake, ruined).at(0, -150),
			Array.from({ length: 8 }, (_, i) => thing(`ren${i + 1}`, candle).at(-228 + i * 65, -55)),
		],
		tray: { columns: 5, cell: 100 },
		speaker: "nv1",
		items: {
			zhizhuwang: {
				look: "spider-web",
				plays: pull(),
				hint: "火苗也怕粘住",
				says: "蜘蛛网一兜！火苗被打包带走了。",
			},
			fengshan: {
				look: "folding-hand-fan",
				plays: greet,
				hint: "嘴不行，用手扇",
				says: "扇！……奶油飞我一脸。好吃。",
			},
			huojian: {
				look: "rocket",
				plays: point(),
				hint: "送到没有空气的地方去",
				says: "送它上太空！火苗说：喘不上气……噗。",
			},
			danbaifen: {
				look: "flexed-biceps",
				plays: cheer,
				hint: "力气不够大？练一练",
				says: "练过的！吸——呼——！",
			},
			feng: { look: "wind-face", plays: beHit(), hint: "请一位嘴更大的来吹", says: "大风来啦！……我的帽子！" },
			shuiguan: {
				look: "water-pistol",
				plays: push(),
				hint: "火最怕什么？",
				says: "滋——灭了！蛋糕会游泳了。",
			},
			hanbao: {
				look: "hamburger",
				plays: eat,
				hint: "吃太饱，会有一股气冲上来",
				says: "吃饱了……嗝——！灭了一根！",
			},
			wazi: { look: "socks", plays: shock, hint: "火也有鼻子", says: "臭袜子一挥，火自己走了。" },
			shitou: { look: "rock", plays: shock, says: "用石头压住……啊！我的蛋糕！" },
			dianxian: { look: "electric-plug", plays: shock, says: "插上电……蜡烛变成烟花了！" },
		},
		voices: { nv1: "girl", nan: "boy" },
		lines: {
			1: ["nv1", "许愿，呼——！……怎么又着了？"],
			2: ["nan", "嘿嘿，这是吹不灭的蜡烛！"],
			13: ["nv1", "全灭啦！我许了八次愿，八个都算！"],
			14: effect("wind", "4244_wind"),
			15: effect("whoosh", "4244_rocket"),
			16: effect("burp", "4244_burp"),
			17: effect("hit", "4244_rock"),
			18: effect("electric", "4244_spark"),
		},
	}),
}));
