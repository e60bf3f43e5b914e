import { Level4265 } from "../../game/subLevelCode4/Level4265";
import { breathe, comeIn, shock, talk, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { box, picture } from "../kit/shapes";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** Whatever he gets, he stands as he stood. */
const unmoved: typeof breathe = (options) => breathe({ face: "plain", speed: 0.05, ...options });

export default level(Level4265, () => ({
	row: {
		configId: 4265,
		levelName: "街头雕像",
		title: "听说这是真人扮的！让他动一动",
		time: 180,
		tipType: "E",
	},
	...itemScene(Level4265, {
		place: park(),
		things: (acts) => [
			thing(
				"",
				picture(
					"pedestal",
					230,
					90,
					() => box(0, 0, 230, 30, "#c9c2b0", 8) + box(20, 26, 190, 64, "#b4ac98"),
				),
			).at(-190, -215),
			person(
				"nan1",
				"man-beard",
				{
					clothes: "robe",
					top: "#a9adb8",
					bottom: "#a9adb8",
					trim: "#8f95a3",
					skin: "grey",
					hair: "#8f95a3",
					shoes: "#8f95a3",
				},
				{ ...acts("nan1"), idle: unmoved() },
			)
				.at(-190, -178)
				.scaled(1),
			thing("niao1", icon("dove", 80)).at(-190, 290).hidden(),
			person(
				"nan2",
				"man-beard",
				{ clothes: "robe", top: "#a9adb8", skin: "grey", hair: "#8f95a3", holds: icon("sandwich", 80) },
				{ idle: talk(), come: comeIn() },
			)
				.at(280, -250)
				.scaled(0.95)
				.hidden(),
			person("nv", "boy", { top: "orange", build: "small" }, { idle: think(), "4265_13": shock() })
				.at(140, -250)
				.scaled(1.05),
		],
		tray: { columns: 5 },
		speaker: "nv",
		items: {
			fancai: {
				look: "hamburger",
				plays: unmoved,
				hint: "到饭点了，他不饿吗？",
				says: [
					["nv", "汉堡！香不香？"],
					["nv", "眼睛都不眨！……我替你吃了。"],
				],
			},
			jiu: {
				look: "cup-with-straw",
				plays: unmoved,
				hint: "站这么久，渴不渴？",
				says: [
					["nv", "冰汽水，吸一口？"],
					["nv", "吸管插进去了，水没少。"],
				],
			},
			tang: {
				look: "lollipop",
				plays: unmoved,
				hint: "小朋友都忍不住的",
				says: [
					["nv", "棒棒糖！草莓味的！"],
					["nv", "粘在他胡子上了……"],
				],
			},
			jiaodai: {
				look: "clown-face",
				plays: unmoved,
				hint: "扮个鬼脸给他看",
				says: [
					["nv", "看我！略略略——"],
					["nv", "后面的阿姨笑倒了，他没有。"],
				],
			},
			niao: {
				look: "dove",
				plays: unmoved,
				hint: "请一位小朋友站到他头上",
				says: [
					["nv", "鸽子，上！"],
					["nv", "它……它在他头上拉了一点。"],
				],
			},
			zhizhuwang: {
				look: "spider",
				plays: unmoved,
				hint: "有八条腿的，爬一爬",
				says: [
					["nv", "蜘蛛爬脖子啦！"],
					["nv", "蜘蛛说，他好凉。"],
				],
			},
			laoshu: {
				look: "rat",
				plays: unmoved,
				hint: "裤腿里钻进一只……",
				says: [
					["nv", "老鼠钻裤腿！"],
					["nv", "老鼠出来了，说里面是实心的。"],
				],
			},
			saozhou: {
				look: "feather",
				plays: unmoved,
				hint: "谁都怕痒",
				says: [
					["nv", "挠咯吱窝！挠挠挠！"],
					["nv", "我自己先笑了，哈哈哈！"],
				],
			},
			qiqiu: {
				look: "balloon",
				plays: unmoved,
				hint: "在耳边“啪”一下",
				says: [
					["nv", "三，二，一……啪！"],
					["nv", "全公园都跳了，就他没跳！"],
				],
			},
			bianzi: {
				look: "money-bag",
				plays: unmoved,
				hint: "最后一招：谁不爱钱？",
				says: [
					["nv", "地上有一百块！谁的？"],
					["nv", "还不动？！他太厉害了！"],
				],
			},
		},
		voices: { nv: "boy", nan2: "man" },
		lines: {
			1: ["nv", "他是真人扮的！我一定要让他动！"],
			22: ["nan2", "我吃饭回来了。你在跟我的道具聊什么？"],
			23: ["nv", "道……道具？！"],
		},
	}),
}));
