import { Level4266 } from "../../game/subLevelCode4/Level4266";
import { adore, cheer, dance, give, greet, point, rage, shock, still, talk, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { cave } from "../kit/places";
import { box, faint, line, picture } from "../kit/shapes";
import { scarf } from "../kit/things/scarf";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person, stages } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

const block = (found: number) =>
	picture(`ice block ${found}`, 330, 470 - found * 42, () =>
		found < 10
			? faint(0.62, box(0, 0, 330, 470 - found * 42, "#8fd3f5", 30)) +
				line(`M40 ${60}L90 ${20 + found}M60 ${90}L150 ${24 + found}`, "#ffffff", 8)
			: "",
	);

export default level(Level4266, () => ({
	row: {
		configId: 4266,
		orderId: 9912,
		levelName: "冰里的古人",
		title: "冻了一万年！慢慢把他化开",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4266, {
		place: cave(),
		things: (acts) => [
			twoLooks("meng_ma", icon("mammoth", 190), icon("elephant", 190)).at(-20, 30),
			thing("bao_guo", icon("package", 110)).at(-315, -215),
			person(
				"nan",
				"man-beard",
				{ clothes: "tunic", top: "brown", hair: "brown", holds: icon("bone", 130) },
				{ idle: still({ face: "shocked" }), "4266_12": talk({ face: "happy" }) },
				{ coat: { clothes: "robe", top: "#e0b070" } },
			)
				.at(130, -250)
				.scaled(1),
			stages("bing", 10, block).at(130, -262),
			person(
				"nv",
				"woman-scientist",
				{ clothes: "suit", top: "white" },
				{ ...acts("nv"), idle: think(), "4266_12": shock() },
			)
				.at(-190, -250)
				.scaled(0.95),
		],
		tray: { columns: 6 },
		speaker: "nv",
		onto: ["nv", "nan"],
		items: {
			hotDrink: {
				look: "hot-beverage",
				plays: give,
				hint: "一杯热的，慢慢浇",
				says: "浇点热茶……他鼻子露出来了！",
			},
			scarf: {
				look: "scarf",
				lands: { look: scarf(), at: [130, -52], size: 150, on: "nan" },
				plays: greet,
				hint: "化冻也怕感冒",
				says: "围上围巾，别化着化着感冒了。",
			},
			sun: {
				look: "sun-with-face",
				lands: { at: [20, 190], size: 150 },
				plays: point(),
				hint: "抬到太阳底下",
				says: "晒晒太阳！一万年没晒，白得发蓝。",
			},
			candle: {
				look: "candle",
				lands: { at: [330, -210], size: 90 },
				plays: give,
				hint: "点一根，像过生日",
				says: "点蜡烛！生日……哪年的？",
			},
			pepper: {
				look: "hot-pepper",
				lands: { at: [158, 4], size: 52, turned: -60, on: "nan" },
				plays: rage(),
				hint: "塞一根辣的，从里面暖",
				says: "塞根辣椒！他眉毛动了！",
			},
			chicken: {
				look: "chicken",
				lands: { at: [130, 200], size: 120, on: "nan" },
				plays: adore(),
				hint: "谁最会孵？",
				says: "母鸡坐上去了！它以为是蛋。",
			},
			nv2: {
				look: "radio",
				lands: { at: [-60, -222], size: 90 },
				plays: dance,
				hint: "歌也分冷热，来首最热的",
				says: "放首热歌！冰也跟着裂了！",
			},
			knobs: {
				look: "control-knobs",
				plays: think(),
				hint: "剪开快递：厨房里化冻肉用什么？",
				says: "开到“解冻”档，对不起前辈。",
			},
			maopi: {
				look: "coat",
				plays: give,
				hint: "给洞口的猛犸象剪剪毛，做件大衣",
				says: "猛犸毛大衣！还是他那个年代的款。",
			},
			"jiandao>bao_guo": { look: "scissors" },
			"jiandao>meng_ma": { says: [["nv", "毛一剪……原来是大象！"]] },
			wave: {
				look: "water-wave",
				lands: { at: [20, -232], size: 110 },
				plays: cheer,
				hint: "最后冲一冲热水",
				says: "热水来啦！最后一块冰，化！",
			},
		},
		voices: { nan: "monster", nv: "woman" },
		lines: {
			1: ["nv", "天哪！冰里有个一万年前的人！"],
			2: ["nv", "他会告诉我们，人类最古老的秘密！"],
			3: ["nan", "阿——嚏！……你好，WiFi密码多少？"],
			4: ["nv", "这就是……人类最古老的秘密？"],
		},
	}),
}));
