import { Level4256 } from "../../game/subLevelCode4/Level4256";
import { adore, breathe, cheer, dance, pull, push, rage, shock, think, wave } from "../kit/figures";
import { bareWall } from "../kit/places";
import { box, line, picture } from "../kit/shapes";
import { windowFrame } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { person } from "../scene/people";
import { group, thing } from "../scene/thing";

export default level(Level4256, () => ({
	row: {
		configId: 4256,
		levelName: "作业飞走了",
		title: "妈妈隔一会儿来看一眼！趁她不在，造滑翔机",
		time: 180,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	thumb: cover("small-airplane", { beside: "memo" }),
	...itemScene(Level4256, {
		place: bareWall({ wall: "#e9dcc3", only: [] }),
		things: (acts) => [
			thing("", windowFrame({ width: 220, height: 250 })).at(240, 290),
			person(
				"watcher",
				"woman",
				{ clothes: "apron", top: "pink" },
				{ idle: breathe({ face: "plain" }), sees: rage() },
			)
				.at(240, 60)
				.scaled(0.62)
				.hidden(),
			thing(
				"",
				picture("wall below the window", 230, 230, () => box(0, 0, 230, 230, "#e9dcc3")),
			).at(240, 50),
			thing(
				"",
				picture("frame of the glider", 420, 260, () =>
					line("M20 200L210 40L400 200M210 40V240M60 170H360", "#b98552", 12),
				),
			).at(-160, 270),
			group(
				"fei_ji",
				Array.from({ length: 10 }, (_, i) => slotAt(-310 + (i % 5) * 74, 320 - Math.floor(i / 5) * 90, 80)),
			),
			person("nan", "boy", { top: "sky", build: "small" }, { ...acts("nan"), idle: think() })
				.at(-60, -250)
				.scaled(1.1),
		],
		tray: { columns: 6 },
		speaker: "nan",
		items: {
			muzhuo: { look: "chair", plays: push(), hint: "得有地方坐", says: "椅子当座舱，头等舱！" },
			shuiguan: {
				look: "flute",
				plays: pull(),
				hint: "细细长长的，当骨架",
				says: "笛子当骨架，风一吹还有音乐。",
			},
			shepidai: { look: "ribbon", plays: cheer, hint: "绑紧才安全", says: "安全带！打个蝴蝶结。" },
			shengzi: { look: "knot", plays: pull, hint: "方向要靠拉的", says: "左拉左转，右拉……也左转。" },
			pingzi: {
				look: "bottle-with-popping-cork",
				plays: shock,
				hint: "起飞需要一股劲",
				says: "汽水瓶！摇一摇，就是发动机！",
			},
			tanzi: { look: "kite", plays: wave, hint: "翅膀呢？", says: "风筝当翅膀！专业的！" },
			toufa: { look: "feather", plays: adore(), hint: "鸟有，你没有", says: "插根羽毛，飞机就信自己是鸟。" },
			tielian: { look: "wheel", plays: push(), hint: "落地得有轮子", says: "一个轮子，够省的。" },
			shenzi1: { look: "sunglasses", plays: dance(), hint: "飞行员都戴着", says: "戴上墨镜，技术加十分！" },
			siwa: { look: "socks", plays: cheer, hint: "机尾挂个看风向的", says: "臭袜子看风向，鸟也让路。" },
			dianxian: { look: "alarm-clock", plays: shock, says: "带个闹钟……叮铃铃！妈妈来了！" },
		},
		voices: { nan: "boy", watcher: "woman" },
		lines: {
			1: ["nan", "暑假作业还有六本……我要飞走！"],
			2: ["nan", "听见脚步声就别动，妈妈会来看！"],
			3: ["watcher", "你在干什么？！再加两本！"],
			15: ["nan", "飞起来啦！……下面怎么是补习班？！"],
		},
	}),
}));
