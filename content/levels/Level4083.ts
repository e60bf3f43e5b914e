import { Level4083 } from "../../game/subLevelCode4/Level4083";
import {
	eat,
	faint,
	point,
	rage,
	run,
	shakeHead,
	shiver,
	shock,
	sneak,
	still,
	sweat,
	walk,
	work,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { hospital } from "../kit/places";
import { bed, signboard, tape, wallClock } from "../kit/things";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4083, () => ({
	row: {
		configId: 4083,
		levelName: "急救练习",
		title: "她要考急救，他来当病人！\n撑过八样，再找机会溜",
		time: 120,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	...itemScene(Level4083, {
		place: hospital({ only: [] }),
		things: (acts) => [
			thing("", signboard({ width: 260, height: 90, style: "wall" }))
				.at(-180, 360)
				.holding(thing("", icon("red-heart", 60))),
			thing("", wallClock({ size: 120 })).at(200, 330),
			thing("", bed({ width: 460, height: 210, style: "sickbed" })).at(-120, -120),
			animal("jiaren", "robot", { size: 250 }, { idle: still() }).at(-250, -280).hidden(),
			person(
				"nan1",
				"man-bald",
				{ clothes: "tshirt", top: "yellow" },
				{ ...acts("nan1"), idle: sweat() },
				{
					shatu: { hat: icon("roll-of-paper", 110) },
					wazi: { wears: icon("socks", 90) },
				},
			)
				.at(-90, -290)
				.scaled(1.05),
			person("nanF", "man-bald", { clothes: "tshirt", top: "yellow" }, { idle: sneak(), runs: run() })
				.at(278, -280)
				.scaled(0.8)
				.hidden(),
			person(
				"nv",
				"woman-blonde-hair",
				{ clothes: "uniform", top: "mint" },
				{ idle: point(), works: work(), idle4083_12: rage() },
			)
				.at(150, -290)
				.scaled(1.05),
		],
		tray: { columns: 5, cell: 102 },
		speaker: "nan1",
		items: {
			shatu: {
				look: "roll-of-paper",
				plays: shakeHead,
				hint: "头上先包一圈",
				says: "唔唔！……那是厕所的纸！",
			},
			tiwenji: { look: "thermometer", plays: shock, hint: "量一下体温", says: "这是量烤鸡的！我七十度了？" },
			binkuai: { look: "ice", plays: shiver, hint: "七十度？快降温", says: "冷冷冷！我没发烧，是你吓的！" },
			wazi: { look: "socks", plays: faint, hint: "绷带不够，用别的", says: "这袜子……穿过几天了……" },
			zhentong: { look: "candy", plays: eat, hint: "给他吃颗药", says: "咦，甜的？……原来是你的午饭。" },
			lajiao: { look: "hot-pepper", plays: rage, hint: "他晕了，弄醒他", says: "醒了醒了！嘴里着火了！" },
			guaizhang: {
				look: "broom",
				plays: walk,
				hint: "教他自己站起来",
				says: "拐杖？这不是扫把吗？……我顺便扫个地。",
			},
			tingzhen: { look: "stethoscope", plays: shock, hint: "听听心跳", says: "你拿反了！你听的是你自己！" },
			jiaodai: {
				look: tape(),
				onto: "jiaren",
				hint: "她去接电话了！用胶带把假人粘到床上",
				says: [["nan1", "兄弟，替我一会儿……不，一下午！"]],
			},
			dianzuan: { look: "carpentry-saw", says: "等等！骨头没断！我说没断！！" },
		},
		voices: { nan1: "man", nv: "woman", nanF: "man" },
		lines: {
			1: ["nv", "明天考急救，你当病人。躺好，别乱动！"],
			18: ["nv", "喂？妈……我在救人呢！你等会儿！"],
			20: ["nv", "咦，病人不动了，体温二十度……治好了！"],
			21: ["nv", "想跑？还有八十道题没练呢！"],
			22: ["nanF", "考试加油！我……我去报名当观众！"],
			24: ["nan1", "她走了！快，胶带给机器人缠上！"],
			23: ["nv", "病人情绪激动，再来一遍！"],
		},
	}),
}));
