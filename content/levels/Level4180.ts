import { Level4180 } from "../../game/subLevelCode4/Level4180";
import { shake } from "../kit/figures";
import { kitchen } from "../kit/places";
import { box, disc, line, oval, picture } from "../kit/shapes";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { moving } from "../scene/people";
import { bubble } from "../scene/stage";
import { group } from "../scene/thing";

const SKIN = "#ffdcbf";
const face = (open: boolean) =>
	picture(`toothless face ${open}`, 720, 690, () =>
		[
			disc(360, 70, 70, "#d9dce3"),
			oval(360, 330, 350, 300, "#d9dce3"),
			oval(360, 380, 315, 290, SKIN),
			...[230, 490].map((x) =>
				open
					? line(`M${x - 46} 236Q${x} 190 ${x + 46} 236`, "#3a2a2a", 13)
					: disc(x, 225, 24, "#3a2a2a") + disc(x + 8, 217, 8, "#ffffff"),
			),
			oval(360, 290, 34, 24, "#f2b48f"),
			box(100, 340, 520, 250, "#9c2f3f", 110),
			box(128, 356, 464, 36, "#ff9db0", 18),
			box(128, 540, 464, 34, "#ff9db0", 18),
		].join(""),
	);

export default level(Level4180, () => ({
	row: {
		configId: 4180,
		levelName: "奶奶补牙",
		title: "晚上要吃喜糖！找15样硬东西当牙",
		time: 150,
		tipType: "E",
		lists: ["变身改造"],
	},
	thumb: cover("tooth", { beside: "candy" }),
	...itemScene(Level4180, {
		place: kitchen({ only: [] }),
		things: () => [
			moving("nainai", face(false), {
				bites: shake({ length: 0.5 }),
				laughs: shake({ length: 0.8, shows: face(true) }),
			}).at(0, -262),
			group(
				"ya",
				Array.from({ length: 15 }, (_, i) =>
					i < 8 ? slotAt(-200 + i * 57, 22, 58) : slotAt(-171 + (i - 8) * 57, -104, 58),
				),
			),
		],
		tray: { columns: 8, cell: 86 },
		speaker: "nainai",
		bubbles: [bubble("nainai", 0, 330)],
		items: {
			baojian: { look: "dagger", hint: "爷爷墙上那把最尖", says: "宝剑当虎牙！看谁还敢欺负我。" },
			jiezhi: { look: "ring", hint: "结婚时戴的", says: "戒指！你爷爷求婚时，差点被我吞了。" },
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
			haungjin: { look: "1st-place-medal", hint: "最后来颗最贵的", says: "大金牙！这才叫福气！" },
		},
		voices: { nainai: "oldWoman" },
		lines: {
			1: ["nainai", "隔壁结婚，发喜糖！可我的牙……漏风！"],
			2: ["nainai", "齐啦！喜糖呢？给我来一把！"],
			18: ["nainai", "……怎么是棉花糖？！"],
		},
	}),
}));
