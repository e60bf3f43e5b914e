import { CODE, Level4180 } from "../../game/subLevelCode4/Level4180";
import { shake } from "../kit/figures";
import { kitchen } from "../kit/places";
import { box, disc, line, oval, picture } from "../kit/shapes";
import { slot, ui } from "../kit/ui";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { moving } from "../scene/people";
import { bubble, twoLooks, view } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

const SKIN = "#ffdcbf";
const face = (open: boolean) =>
	picture(`toothless face ${open}`, 740, 740, () =>
		[
			disc(370, 70, 70, "#d9dce3"),
			oval(370, 350, 368, 320, "#d9dce3"),
			oval(370, 410, 345, 322, SKIN),
			...[235, 505].map((x) =>
				open
					? line(`M${x - 46} 216Q${x} 170 ${x + 46} 216`, "#3a2a2a", 13)
					: disc(x, 205, 24, "#3a2a2a") + disc(x + 8, 197, 8, "#ffffff"),
			),
			oval(370, 272, 36, 25, "#f2b48f"),
			box(42, 326, 656, 296, "#9c2f3f", 96),
			box(80, 342, 580, 38, "#ff9db0", 19),
			box(110, 566, 520, 38, "#ff9db0", 19),
		].join(""),
	);

/** The upper teeth, and the lower ones. */
const tooth = (i: number) => (i < 8 ? slotAt((i - 3.5) * 76, 34, 106) : slotAt((i - 11) * 76, -106, 106));

const SAFE = 120;
const safe = (open: boolean) =>
	picture(`safe ${open}`, SAFE, SAFE, () =>
		[
			box(12, 100, 20, 20, "#3f4a60", 4),
			box(88, 100, 20, 20, "#3f4a60", 4),
			box(0, 0, SAFE, 110, "#5f6f8f", 16),
			box(12, 12, 96, 86, open ? "#2c3445" : "#8b9cbc", 10),
			open ? box(0, 6, 26, 98, "#8b9cbc", 8) : disc(72, 55, 20, "#dfe8f5") + disc(72, 55, 9, "#5f6f8f"),
			open ? "" : box(20, 34, 26, 40, "#ffe27a", 3),
		].join(""),
	);

/** The safe's door: a display, twelve keys, and the code, since grandma forgets it. */
const safeDoor = picture(
	"door of the safe",
	440,
	640,
	() =>
		box(0, 0, 440, 640, "#8b9cbc", 24) +
		box(40, 20, 360, 96, "#ffe27a", 6) +
		box(40, 136, 360, 90, "#22303f", 14),
);
const KEYS = ["1", "2", "3", "4", "5", "6", "7", "8", "9", "delect", "0", "yes"];
const SIGNS: Readonly<Record<string, string>> = { delect: "删", yes: "开" };
const key = (name: string, i: number) =>
	taps(
		thing(name, slot(112, 84)).at(((i % 3) - 1) * 124, 18 - Math.floor(i / 3) * 94),
		Level4180,
		"keyBoard",
	).holding(words(SIGNS[name] ?? name, 50, [90, 70], ui.text));

export default level(Level4180, () => ({
	row: {
		configId: 4180,
		levelName: "奶奶补牙",
		title: "晚上要吃喜糖！\n找15样硬东西当牙",
		time: 150,
		tipType: "E",
		lists: ["变身改造"],
	},
	card: { at: [0, 70], width: 740 },
	...itemScene(Level4180, {
		place: kitchen({ only: [] }),
		things: () => [
			moving("nainai", face(false), {
				bites: shake({ length: 0.5 }),
				laughs: shake({ length: 0.8, shows: face(true) }),
			}).at(0, -312),
			group(
				"ya",
				Array.from({ length: 15 }, (_, i) => tooth(i)),
			),
			twoLooks("baoxiangui", safe(false), safe(true)).at(300, 470),
			view(
				"mimasuo",
				"guan",
				safeDoor,
				"",
				words(`密码${CODE}，别告诉别人`, 32, [340, 60], ui.text).at(0, 232),
				words("", 60, [340, 80], "#8ff0a4", "text").at(0, 119),
				...KEYS.map(key),
			),
		],
		tray: { columns: 8, cell: 86 },
		speaker: "nainai",
		bubbles: [bubble("nainai", 0, 330)],
		items: {
			baojian: { look: "dagger", hint: "爷爷墙上那把最尖", says: "宝剑当虎牙！看谁还敢欺负我。" },
			jiezhi: { look: "ring", hint: "结婚时戴的", says: "戒指！你爷爷求婚那天，我差点吞了它。" },
			xianglian: { look: "prayer-beads", hint: "一颗颗圆圆的", says: "珠子！小时候我的牙就这么圆。" },
			erhuan: { look: "gem-stone", hint: "亮闪闪的", says: "会发光！晚上吃东西不用开灯。" },
			pangxie: { look: "crab", hint: "自带两把钳子", says: "螃蟹牙，自己会嚼！……哎，别夹舌头！" },
			shitou: { look: "rock", hint: "河边捡的", says: "石头，结实！口感像你妈做的馒头。" },
			jiangbei: { look: "trophy", hint: "爸爸的长跑奖品", says: "长跑冠军的奖杯！嚼起来特别持久。" },
			huashi: { look: "sauropod", hint: "几亿年前的，肯定耐用", says: "恐龙牙！它比我大……几岁。" },
			menbashou: { look: "key", hint: "能开门的，也能开瓶盖", says: "钥匙牙！开罐头，方便。" },
			dengpao: { look: "light-bulb", hint: "亮一点", says: "灯泡！我一笑，全村都亮了。" },
			hetao: { look: "chestnut", hint: "咬不动的，就自己当牙", says: "以前咬不动你，现在你帮我咬别人！" },
			shubiao: { look: "computer-mouse", hint: "电脑旁边的“老鼠”", says: "鼠标！双击——咬两下。" },
			erjicang: { look: "headphone", hint: "能听歌的", says: "嘴里在放歌！是我年轻时那首。" },
			shuilongtou: { look: "bell", hint: "叮叮当当的", says: "铃铛牙，谁偷吃，一听就知道。" },
			haungjin: {
				look: "1st-place-medal",
				hint: "最贵的在保险柜里，密码贴在柜门上",
				says: "大金牙！这才叫福气！",
			},
			baoxiangui: { by: "tap" },
			guan: { by: "tap" },
		},
		voices: { nainai: "oldWoman" },
		lines: {
			1: ["nainai", "隔壁结婚，发喜糖！可我的牙……漏风！"],
			2: ["nainai", "齐啦！喜糖呢？给我来一把！"],
			18: ["nainai", "……怎么是棉花糖？！"],
		},
	}),
}));
