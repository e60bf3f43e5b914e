import { Level4082 } from "../../game/subLevelCode4/Level4082";
import { cheer, eat, faint, fly, hop, laugh, rage, shock, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { forest } from "../kit/places";
import { box, line, oval, picture, shape, faint as sheer } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { tree } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { animal } from "../scene/people";
import { area, group, thing } from "../scene/thing";

/** A hat with a net before the face. */
const netted = picture(
	"beekeeper's hat",
	190,
	190,
	() =>
		sheer(0.35, shape("M34 66H156L168 176Q95 196 22 176z", "#ffffff")) +
		line("M52 70L42 180M80 70L76 186M110 70L114 186M138 70L148 180M30 100H160M28 136H164", "#b9a98a", 3) +
		oval(95, 62, 92, 17, "#e0b45f") +
		shape("M48 60Q50 8 95 8T142 60z", "#f0ca78") +
		box(48, 46, 94, 13, "#8a5a35", 5),
);
const branch = picture(
	"branch",
	270,
	80,
	() =>
		line("M266 66Q150 40 20 14", "#8a5a35", 20) +
		line("M40 20V80", "#c9a27a", 7) +
		oval(100, 16, 26, 13, "#7fc46f") +
		oval(176, 32, 28, 13, "#8fd07f"),
);
const climbs = hop({ thing: null });
const pot = icon("honey-pot", 150);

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
			thing("", branch).at(150, 478),
			thing("guanzi", pot).at(60, 378),
			animal(
				"feng",
				"honeybee",
				{ size: 120, shadow: false },
				{ idle: fly(), "4082_14": rage(), "4082_16": laugh() },
			).at(215, 330),
			group(
				"tizi",
				Array.from({ length: 10 }, (_, i) => slotAt(-115 + (i % 2) * 12, -228 + i * 46, 130)),
			),
			area("pile", -115, -140, 180, 300),
			animal(
				"nan",
				"teddy-bear",
				{ size: 260, hand: [-0.06, 0.02] },
				{
					...acts("nan"),
					idle: think(),
					idle2: cheer(),
					"4082_16": eat({ thing: pot }),
					"4082_17": shock({ thing: pot }),
					"4082_15": faint(),
				},
				{ maozi: { hat: netted } },
			).at(-115, -280),
		],
		tray: { columns: 5, cell: 102 },
		onto: ["nan", "pile"],
		speaker: "nan",
		items: {
			shu: { look: "books", plays: climbs, hint: "读过的书，站在上面", says: "书读得多，站得高。一本没看。" },
			xigua: { look: "watermelon", plays: climbs, hint: "半圆的也行", says: "踩西瓜！……踩出汁了，舔一口。" },
			yizi: { look: "chair", plays: climbs, hint: "本来就是坐的", says: "椅子！早拿出来，还爬什么。" },
			wugui: { look: "turtle", plays: climbs, hint: "它背上很平", says: "龟大哥，别走！……哦，你没走。" },
			shitou: { look: "rock", plays: climbs, hint: "最稳的一块", says: "石头，结实。就是有点硌脚。" },
			lunzi: { look: "wheel", plays: climbs, hint: "圆的，能滚", says: "轮胎！晃……晃……别看我。" },
			xiangzi: {
				look: "package",
				plays: climbs,
				hint: "邮递员刚送来的",
				says: "快递箱！上面写着“轻放”。我很轻。",
			},
			maozi: { look: netted, hint: "碰蜂窝以前，先护住脸", says: "戴上防蜂帽！谁也认不出我。" },
			bed: { look: "bed", plays: climbs, hint: "还差最后一层", says: "床垫！站着站着……有点想睡。" },
			ciwei: { look: "hedgehog", plays: shock({ thing: null }), says: "这个垫子好……扎扎扎扎扎！" },
		},
		voices: { nan: "monster", feng: "animal" },
		lines: {
			1: ["nan", "一罐蜂蜜！就在……那么高的地方。"],
			2: ["feng", "嗡！（想吃？爬上来再说）"],
			8: ["feng", "脸都不挡就来？姐妹们，上！"],
			9: ["nan", "够到了！好甜！谢谢蜜蜂妹妹！"],
			17: ["feng", "嗡……（那罐是我们泡脚用的）"],
			1001: effect("scream", "4082_ouch"),
		},
	}),
}));
