import { Level4082 } from "../../game/subLevelCode4/Level4082";
import { cheer, cry, eat, faint, fly, hop, rage, shock, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { forest } from "../kit/places";
import { effect } from "../kit/sounds";
import { tree } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal } from "../scene/people";
import { group, thing } from "../scene/thing";

export default level(Level4082, () => ({
	row: {
		configId: 4082,
		levelName: "熊掏蜂蜜",
		title: "蜂蜜挂得太高！\n垫高八层，小心蜜蜂",
		time: 120,
		tipType: "E",
	},
	...itemScene(Level4082, {
		place: forest({ only: [] }),
		things: (acts) => [
			thing("", tree({ width: 420, height: 860 })).at(190, 60),
			thing("guanzi", icon("honey-pot", 170)).at(70, 395),
			animal(
				"feng",
				"honeybee",
				{ size: 120, shadow: false },
				{ idle: fly(), "4082_14": rage(), "4082_16": cry() },
			).at(215, 330),
			group(
				"tizi",
				Array.from({ length: 10 }, (_, i) => slotAt(-40 + (i % 2) * 12, -228 + i * 46, 130)),
			),
			animal(
				"nan",
				"teddy-bear",
				{ size: 260 },
				{
					...acts("nan"),
					idle: think(),
					climbs: hop(),
					idle2: cheer(),
					"4082_16": eat({ thing: icon("honey-pot") }),
					"4082_15": faint(),
				},
				{ maozi: { hat: icon("womans-hat", 140) } },
			).at(-40, -280),
		],
		tray: { columns: 5, cell: 102 },
		speaker: "nan",
		items: {
			shu: { look: "books", hint: "读过的书，站在上面", says: "书读得多，站得高。一本没看。" },
			xigua: { look: "watermelon", hint: "半圆的也行", says: "踩西瓜！……踩出汁了，舔一口。" },
			yizi: { look: "chair", hint: "本来就是坐的", says: "椅子！早拿出来，还爬什么。" },
			wugui: { look: "turtle", hint: "它背上很平", says: "龟大哥，别走！……哦，你没走。" },
			shitou: { look: "rock", hint: "最稳的一块", says: "石头，结实。就是有点硌脚。" },
			lunzi: { look: "wheel", hint: "圆的，能滚", says: "轮胎！晃……晃……别看我。" },
			xiangzi: { look: "package", hint: "邮递员刚送来的", says: "快递箱！上面写着“轻放”。我很轻。" },
			maozi: { look: "womans-hat", hint: "碰蜂窝以前，先护住脸", says: "戴上防蜂帽！粉色的也行。" },
			dianzi: { look: "bed", hint: "还差最后一层", says: "床垫！站着站着……有点想睡。" },
			ciwei: { look: "hedgehog", plays: shock, says: "这个垫子好……扎扎扎扎扎！" },
		},
		voices: { nan: "monster", feng: "animal" },
		lines: {
			1: ["nan", "一罐蜂蜜！就在……那么高的地方。"],
			2: ["feng", "嗡！（想吃？爬上来再说）"],
			8: ["feng", "脸都不挡就来？姐妹们，上！"],
			9: ["nan", "够到了！好甜！谢谢蜜蜂妹妹！"],
			17: ["feng", "嗡……（那是空罐子，我们昨天搬家了）"],
			1001: effect("scream", "4082_ouch"),
		},
	}),
}));
