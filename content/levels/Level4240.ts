import { Level4240 } from "../../game/subLevelCode4/Level4240";
import { cheer, dance, shock, sweat, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import { effect } from "../kit/sounds";
import { board, door } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { person } from "../scene/people";
import { exchanged, improves, spotScene } from "../scene/spotScene";
import { thing } from "../scene/thing";

export default level(Level4240, () => ({
	row: {
		configId: 4240,
		levelName: "博物馆之夜",
		title: "猴子把展品玩坏了！换回13件，最后开门",
		time: 180,
		tipType: "E",
	},
	card: { at: [0, -40], width: 560 },
	...spotScene(Level4240, {
		place: waitingHall({ only: [], wall: "#e4ddd0" }),
		things: [
			thing("", board({ width: 480 })).at(-110, 288),
			thing("", board({ width: 450 })).at(-115, 412),
			thing("", board({ width: 130 })).at(300, 412),
			exchanged("hua_xiang", "banana", "framed-picture", -290, 425, 100),
			exchanged("chuang_hu", "kite", "world-map", -110, 425, 100),
			exchanged("bj2", "basketball", "mantelpiece-clock", 60, 425, 100),
			exchanged("beizi", "baby-bottle", "trophy", -310, 288, 100),
			exchanged("hua_ping", "coconut", "amphora", -190, 288, 110),
			exchanged("shu", "pizza", "scroll", -70, 288, 100),
			exchanged("zhuo_zi", "yo-yo", "crown", 50, 288, 100),
			improves("men", door({ width: 200, height: 410 }), door({ width: 200, height: 410, open: true })).at(
				265,
				-170,
			),
			person("guan_zhang", "old-man", { clothes: "suit", top: "navy" }, { idle: wave(), "4240_15": shock() })
				.at(265, -190)
				.scaled(0.85)
				.hidden(),
			exchanged("chuang", "monkey-face", "moai", -285, -150, 150),
			exchanged("shi_tou", "soccer-ball", "egg", -200, -255, 100),
			exchanged("long", "teddy-bear", "t-rex", 300, 425, 100),
			exchanged("ma", "carousel-horse", "chess-pawn", 115, -240, 120),
			person(
				"nv1",
				"woman-curly-hair",
				{ clothes: "tunic", top: "pink" },
				{ "4240_13": cheer(), "4240_14": dance(), idle: sweat(), "4240_17": shock() },
				{ mao_zi: { hat: icon("billed-cap", 140) }, yi_fu: { clothes: "uniform", top: "blue" } },
			)
				.at(-50, -250)
				.scaled(0.85),
			grabber(),
		],
		tray: { columns: 7, cell: 96 },
		speaker: "nv1",
		spots: {
			1: {
				look: "moai",
				onto: "chuang",
				hint: "石像的脸，怎么会眨眼？",
				says: "石像放回去！……猴子，你下来。",
			},
			2: { look: "amphora", onto: "hua_ping", hint: "椰子不是古董", says: "花瓶！里面还有半瓶香蕉汁。" },
			3: { look: "trophy", onto: "beizi", hint: "奶瓶可不是金杯", says: "金杯！我擦了三遍猴子毛。" },
			4: {
				look: "framed-picture",
				onto: "hua_xiang",
				hint: "墙上贴的是水果",
				says: "名画回来了！可那根香蕉，有人出高价。",
			},
			5: { look: "scroll", onto: "shu", hint: "古书上怎么有芝士？", says: "古书！别闻，闻了会饿。" },
			6: {
				look: "mantelpiece-clock",
				onto: "bj2",
				hint: "墙上要挂能看时间的",
				says: "大钟！谁把篮球扣到墙上了？",
			},
			7: { look: "egg", onto: "shi_tou", hint: "圆的，可不是用来踢的", says: "恐龙蛋！它刚才进了两个球。" },
			8: { look: "crown", onto: "zhuo_zi", hint: "国王不玩溜溜球", says: "王冠！猴王，请您摘下来。" },
			9: {
				look: "world-map",
				onto: "chuang_hu",
				hint: "风筝糊的是什么纸？",
				says: "古地图！差点飞去大西洋。",
			},
			10: { look: "t-rex", onto: "long", hint: "这位恐龙太毛茸茸了", says: "恐龙！毛绒的请回家睡觉。" },
			11: { look: "chess-pawn", onto: "ma", hint: "棋盘上少了一位", says: "棋子！木马上有人投了币。" },
			12: { look: "billed-cap", onto: "nv1", hint: "保安得有个保安样", says: "帽子找到了，它们拿去装花生。" },
			13: { look: "safety-vest", onto: "nv1", hint: "睡衣不能值班", says: "制服！谁也看不出我睡着过。" },
			14: { look: "key", onto: "men", hint: "都归位了，再开门", says: "馆长早！昨晚……很安静！" },
		},
		voices: { nv1: "woman", guan_zhang: "oldMan" },
		lines: {
			1: ["nv1", "我就闭了一下眼……这是谁干的？！"],
			2: ["nv1", "地上有香蕉皮！馆长马上到，快换回来！"],
			17: ["guan_zhang", "这是博物馆，还是动物园？！"],
			18: ["guan_zhang", "一件不少！很好，奖励你一根香蕉！"],
			19: ["nv1", "……您的手，怎么毛茸茸的？"],
			20: effect("zip", "4240_uniform"),
		},
	}),
}));
