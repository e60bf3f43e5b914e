import { Level4259 } from "../../game/subLevelCode4/Level4259";
import { adore, cheer, eat, laugh, point, push, shock, sweat, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { box, line, picture, times } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

const flue = picture("chimney", 340, 620, () =>
	[
		box(0, 0, 340, 620, "#b5563f"),
		line(
			times(10, (i) => `M0 ${i * 62}H340`),
			"#8f3f2c",
			6,
		),
		line(
			times(10, (i) => `M${i % 2 ? 110 : 200} ${i * 62}v62`),
			"#8f3f2c",
			6,
		),
		box(60, 0, 220, 620, "#3a2522"),
		box(-10, 570, 360, 50, "#7a4a21", 8),
	].join(""),
);

export default level(Level4259, () => ({
	row: {
		configId: 4259,
		levelName: "卡在烟囱里",
		title: "圣诞老人吃胖了！滑一点，再滑一点",
		time: 180,
		tipType: "E",
		lists: "none",
	},
	card: { at: [40, 140], width: 680 },
	...itemScene(Level4259, {
		place: livingRoom({ time: "night", only: [] }),
		things: (acts) => [
			thing("", flue).at(110, 190),
			person(
				"nan",
				"santa-claus",
				{ clothes: "tunic", top: "red", bottom: "red", build: "fat" },
				{ ...acts("nan"), idle: sweat(), "4259_14": cheer() },
			)
				.at(110, -20)
				.scaled(0.85),
			thing("", icon("christmas-tree", 230)).at(320, -95),
			person(
				"nv",
				"girl",
				{ clothes: "tunic", top: "mint", build: "small" },
				{ ...acts("nv"), idle: wave(), "4259_14": shock() },
			)
				.at(-195, -250)
				.scaled(1.05),
		],
		tray: { columns: 6 },
		speaker: "nv",
		items: {
			you: { look: "butter", plays: push(), hint: "烤面包会抹的", says: "抹黄油！您闻起来像面包了。" },
			tuoba: {
				look: "broom",
				plays: push(),
				hint: "上面推不动，就从下面帮一把",
				says: "捅一捅！……对不起，是屁股吗？",
			},
			fengchao: { look: "honeybee", plays: point(), hint: "请它在上面催一催", says: "蜜蜂来催您了！" },
			feizao: { look: "soap", plays: cheer, hint: "洗澡时老是抓不住它", says: "打点肥皂！去年没洗澡吧？" },
			rou: {
				look: "poultry-leg",
				onto: "nan",
				plays: eat,
				hint: "下面有香味，他会使劲",
				says: [["nan", "鸡腿！我来了！……给我留着！"]],
			},
			niao: {
				look: "feather",
				plays: laugh(),
				hint: "挠他一下，肚子会缩",
				says: "挠脚心！您一笑，肚子就小了！",
			},
			luhui: { look: "cactus", plays: shock, hint: "滑滑的汁，带一点刺", says: "芦荟汁！……哎呀，忘了拔刺。" },
			chungao: {
				look: "lipstick",
				plays: adore(),
				hint: "抹嘴唇的，肚皮也能抹",
				says: "润唇膏用在肚皮上，草莓味。",
			},
			jidan: { look: "egg", plays: shock, hint: "打碎了，特别滑", says: "鸡蛋一个！明天早饭一起做了。" },
			hushou: {
				look: "lotion-bottle",
				plays: cheer,
				hint: "最后一瓶，全挤上去",
				says: "护手霜全挤上！预备——",
			},
			dianjiqi: { look: "electric-plug", plays: shock, says: "电一下试试……他弹回去了！" },
			lajiao: { look: "hot-pepper", plays: shock, says: "吃个辣椒……他喷火上天了！" },
		},
		voices: { nan: "oldMan", nv: "girl" },
		lines: {
			1: ["nan", "哦呵呵……救命！饼干吃太多了！"],
			14: ["nan", "下来啦！圣诞快乐！"],
			15: ["nv", "爷爷……门，一直开着呀。"],
			16: ["nan", "明年——再——见——"],
		},
	}),
}));
