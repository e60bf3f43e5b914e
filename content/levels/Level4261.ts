import { Level4261 } from "../../game/subLevelCode4/Level4261";
import { shake, still, sweat } from "../kit/figures";
import { icon } from "../kit/icons";
import { park } from "../kit/places";
import { at, box, disc, faint, line, markup, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { crate } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person, thermometer } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { thing } from "../scene/thing";

const beauty = picture(
	"lady of ice",
	260,
	420,
	() =>
		faint(0.85, disc(130, 90, 76, "#bfe6fb") + shape("M60 170Q130 130 200 170L236 410H24z", "#a8dcf7")) +
		disc(104, 86, 7, "#4f93c4") +
		disc(156, 86, 7, "#4f93c4") +
		line("M110 122Q130 138 150 122", "#4f93c4", 6) +
		line("M90 190L70 380M180 200L196 380", "#e9f8ff", 8),
);
const puddle = picture(
	"what is left of her",
	260,
	420,
	() => oval(130, 390, 128, 28, "#8fd0f2") + at(45, 220, markup(icon("shaved-ice", 170))),
);
const COVERS: readonly string[] = [
	"#f28b74",
	"#ffffff",
	"#ffb3c7",
	"#9a6be0",
	"#ffcf4a",
	"#cfe8f7",
	"#a9adb8",
	"#7fc16b",
	"#f2d9a0",
	"#5087ff",
	"#ff8a3d",
	"#f0464d",
];

export default level(Level4261, () => ({
	row: {
		configId: 4261,
		levelName: "冰雕要化了",
		title: "比赛还有十分钟，冰雕在化！快给她盖上",
		time: 180,
		tipType: "E",
	},
	card: { at: [-60, 40], width: 600 },
	...itemScene(Level4261, {
		place: park(),
		things: () => [
			thermometer("wenduji", 12, { falls: true }).at(320, -200),
			moving("bing_ren", beauty, {
				"4261_2": shake({ length: 0.6 }),
				"4261_14": shake({ length: 0.4 }),
				"4261_15": still({ shows: puddle }),
			})
				.at(60, -250)
				.scaled(1.1),
			COVERS.map((color, i) =>
				thing(
					`ceng_${i + 1}`,
					picture(
						`cover ${i}`,
						300,
						56,
						() => box(0, 0, 300, 56, color, 20) + line("M20 40H280", "#ffffff", 4),
					),
				)
					.at(60, -215 + i * 33)
					.turned(i % 2 ? 3 : -3)
					.hidden(),
			),
			thing("yu_qi", icon("carp-streamer", 130)).at(185, 235),
			thing("shu_zhi", icon("herb", 120)).at(-300, 235),
			thing("li_wu", icon("wrapped-gift", 100)).at(-95, -70),
			twoLooks(
				"gongjuxiang",
				icon("toolbox", 104),
				crate({ width: 96, height: 80, color: "#f0464d", open: true }),
			).at(250, -262),
			person("nan", "man-artist", { clothes: "apron", top: "sky" }, { idle: sweat() })
				.at(-220, -250)
				.scaled(1),
		],
		tray: { columns: 7, cell: 96 },
		speaker: "nan",
		items: {
			ditan: {
				look: "carp-streamer",
				hint: "工具箱里有剪刀，把路灯上的旗剪下来",
				says: "先盖脚！脚一化，人就矮了。",
			},
			maojin: { look: "sponge", hint: "能吸水的", says: "海绵！汗……不，水都吸走。" },
			shoupa: { look: "ribbon", hint: "礼物上有条丝带，剪下来", says: "腰上系一条，苗条。" },
			chuanglian: { look: "closed-umbrella", hint: "太阳怕什么？", says: "打把伞！美女都怕晒。" },
			bu: { look: "scarf", hint: "越冷越要围，越热也要围", says: "围巾！反着用，保冷。" },
			bin: { look: "ice-cream", hint: "给她一个冷冰冰的朋友", says: "雪糕陪她！……你别先化。" },
			fuchen: { look: "folding-hand-fan", hint: "扇扇风", says: "扇！对着太阳扇！" },
			shuye: { look: "herb", hint: "树下为什么凉快？剪一根树枝", says: "树叶！大自然的窗帘。" },
			zouzhe: { look: "newspaper", hint: "爷爷睡觉时盖脸的", says: "报纸盖脸！头条是：今天最热。" },
			beizi: { look: "snowflake", hint: "冬天剩下的", says: "我存了一片雪花，终于用上了！" },
			jimao: { look: "womans-hat", hint: "头顶还晒着", says: "帽子！她点头了？……是化了一点。" },
			pifeng: { look: "coat", hint: "最后来件大的", says: "大衣！热天穿大衣，冰才懂。" },
			eruanshi1: { look: "magnifying-glass-tilted-left", says: "拿放大镜看看细节……怎么冒烟了？！" },
			eruanshi2: { look: "hot-beverage", says: "敬她一杯热茶……我在干什么！" },
			gongjuxiang: { by: "tap" },
			"jiandao>yu_qi": { look: icon("scissors", 92), at: [250, -205] },
			"jiandao>li_wu": {},
			"jiandao>shu_zhi": {},
		},
		voices: { nan: "man" },
		lines: {
			1: ["nan", "我雕了三个月！评委十分钟后到！"],
			4: ["nan", "评委老师，请看！——"],
			5: effect("gasp", "4261_melts"),
			6: effect("cut", "4261_cut"),
			7: effect("whoosh", "4261_cloth"),
			24: ["nan", "这件作品叫……《刨冰》，请慢用！"],
			25: ["nan", "三个月……变成一碗水了。"],
		},
	}),
}));
