import { Level4067 } from "../../game/subLevelCode4/Level4067";
import {
	ail,
	breathe,
	cry,
	drink,
	faint,
	hug,
	phone,
	rage,
	run,
	shock,
	sleep,
	wholePerson,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { livingRoom } from "../kit/places";
import { picture, shape } from "../kit/shapes";
import { board, painting, sofa } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { person } from "../scene/people";
import { growing, twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

/** The mountain of somebody's worries: it has grown so often. */
const worries = (size: number, color: string) =>
	picture(`worries ${size} ${color}`, 330, 700, () => {
		const top = 470 - size * 90;
		return (
			shape(
				`M0 700L40 ${top + 190}L110 ${top + 70}L165 ${top}L225 ${top + 90}L290 ${top + 200}L330 700z`,
				color,
			) +
			shape(
				`M110 ${top + 70}L165 ${top}L225 ${top + 90}L190 ${top + 70}L165 ${top + 96}L138 ${top + 66}z`,
				"#fff",
			)
		);
	});
const mountain = (who: string, x: number, color: string) =>
	growing(`shan_${who}`, ...[1, 2, 3, 4, 5].map((size) => worries(size, color))).at(x, 40);

export default level(Level4067, () => ({
	row: {
		configId: 4067,
		levelName: "谁的山更高",
		title: "父子吵架：到底谁更累？\n摆出各自的压力，再拉到一起和好",
		time: 150,
		tipType: "E",
	},
	...itemScene(Level4067, {
		place: livingRoom({ only: [] }),
		things: (acts) => [
			group(
				"jia",
				thing("", sofa({ width: 420, height: 190 })).at(0, -60),
				thing("", painting({ width: 220, height: 170 })).at(0, 330),
			),
			group(
				"lu",
				mountain("boy", -185, "#8fa9c9"),
				mountain("baba", 185, "#9a8fb5"),
				twoLooks("shu_bao", icon("backpack", 130), icon("books", 130)).at(0, -250),
				thing("", board({ width: 170 })).at(0, 92),
				thing("shi_zhong", icon("alarm-clock", 110)).at(0, 150),
			).hidden(),
			draggable(
				person(
					"boy",
					"boy",
					{ clothes: "uniform", top: "green", build: "small" },
					{ ...acts("boy"), idle: breathe(), "4067_14": rage(), "4067_16": hug() },
				),
				"boy",
			)
				.at(-185, -310)
				.scaled(1.1),
			draggable(
				person(
					"baba",
					"man-curly-hair",
					{ clothes: "suit", top: "brown" },
					{ ...acts("baba"), idle: breathe(), "4067_14": rage(), "4067_16": hug() },
				),
				"baba",
			)
				.at(185, -310)
				.scaled(1.05),
		],
		tray: { columns: 6, cell: 92 },
		items: {
			shi_juan: {
				look: "page-facing-up",
				plays: rage,
				hint: "先让爸爸看看那张卷子",
				says: [["baba", "三十八分？！你一天到晚在忙什么！"]],
			},
			zuo_ye_ben: {
				look: "notebook",
				plays: cry,
				hint: "天天要写的",
				says: [["boy", "写完这本，还有它的八个兄弟。"]],
			},
			bu_xi_ban: {
				look: "clipboard",
				plays: faint,
				hint: "周末也要上的",
				says: [["boy", "周六补课，周日补周六的课。"]],
			},
			shu_bao: { by: "tap" },
			zao_du: {
				look: "open-book",
				at: [0, -250],
				plays: sleep,
				hint: "书包里有早上六点的声音",
				says: [["boy", "床前明月光……我也想回床上。"]],
			},
			xie_zi: {
				look: "running-shoe",
				plays: run,
				hint: "体育课要考的",
				says: [["boy", "跑八百米，我妈说顺路买瓶醋。"]],
			},
			yue_qi: { look: "violin", plays: cry, hint: "邻居最怕它", says: [["boy", "拉了三年，邻居搬走两家。"]] },
			boss: {
				look: wholePerson("man-office-worker", 140),
				plays: ail,
				hint: "谁天天盯着爸爸？",
				says: [["baba", "老板说：“不急，下班前给我。”现在下班了！"]],
			},
			shi_zhong: {
				by: "up",
				plays: shock,
				hint: "闹钟往上一拨，天又亮了",
				says: [["baba", "五点半？！我才刚闭上一只眼！"]],
			},
			wen_jian: {
				look: "card-file-box",
				plays: work,
				hint: "一摞一摞的",
				says: [["baba", "方案改了十八版，最后用第一版。"]],
			},
			shou_ji: {
				look: "mobile-phone",
				plays: phone,
				hint: "半夜还在响的",
				says: [["baba", "“收到。”“收到。”……梦里也收到。"]],
			},
			jiu: {
				look: "teacup-without-handle",
				plays: drink,
				hint: "陪客户，一杯接一杯",
				says: [["baba", "第十八杯茶了，客户还在说他的鱼。"]],
			},
			boy: { onto: "baba", hint: "两座山都摆出来了，把他俩拉到一起" },
			baba: { onto: "boy" },
		},
		voices: { boy: "boy", baba: "man" },
		lines: {
			1: ["baba", "你就上个学，有什么累的？"],
			2: ["boy", "你就坐着上班，有什么累的？"],
			14: ["baba", "和好？我的苦还没说完呢！"],
			15: ["boy", "我的也没！我先说！"],
			16: ["baba", "儿子，你的山……比你还高。"],
			17: ["boy", "爸，你的山上还有个老板！我们下山吃面吧。"],
			18: ["baba", "先别说别的，那张卷子拿来看看！"],
		},
	}),
}));
