import type { Picture } from "../../engine";
import { Level4252, STEPS } from "../../game/subLevelCode4/Level4252";
import { ail, climb, eat, phone, shake, shock, sweat, wave } from "../kit/figures";
import { icon } from "../kit/icons";
import { at, box, hang, line, markup, oval, picture, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { airConditioner, balcony, door, playTool, streetLamp, windowFrame } from "../kit/things";
import { level } from "../level";
import { itemScene, slotAt } from "../scene/itemScene";
import { person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { group, thing } from "../scene/thing";

/** A large thing, as small as what lies in the tray. */
const small = (large: Picture) =>
	picture(`small ${large.name}`, 92, 92, () => hang(large, 46, 46, 90 / Math.max(large.width, large.height)));

/** Full of air: the valve and the patch tell it. */
const airLog = picture(
	"log full of air",
	92,
	92,
	() =>
		box(26, 12, 12, 24, "#4a97d8", 3) +
		box(20, 8, 24, 9, "#2f6fa8", 4) +
		box(4, 30, 82, 46, "#a5713f", 23) +
		oval(70, 53, 16, 23, "#e9c08c") +
		oval(70, 53, 8, 12, "#c99458") +
		line("M18 41H46", "#d9ab76", 6) +
		hang(icon("adhesive-bandage", 38), 36, 58),
);

const front = picture("house front", 900, 1700, () =>
	[
		box(0, 0, 900, 1700, "#e9b48c"),
		line(
			times(17, (i) => `M0 ${i * 100}H900`),
			"#d99f76",
			5,
		),
		...[0, 1, 2, 3].flatMap((row) =>
			// The door has the place of the last window.
			(row < 3 ? [180, 450, 720] : [180, 720]).map((x) =>
				at(x - 70, 330 + row * 200, markup(windowFrame({ width: 140, height: 150, sun: false }))),
			),
		),
		box(0, 1106, 900, 594, "#b9b2ab"),
		box(0, 1106, 900, 16, "#8f8880"),
	].join(""),
);

export default level(Level4252, () => ({
	row: {
		configId: 4252,
		levelName: "忘带钥匙",
		title: "门锁了！踩着这些东西，爬上三楼的窗户",
		time: 180,
		tipType: "E",
		lists: ["绝处逢生"],
	},
	card: { at: [125, -60], width: 480 },
	...itemScene(Level4252, {
		place: front,
		things: (acts) => [
			person("nan", "man", { clothes: "tunic", top: "sky", face: "tired" }, { idle: wave() })
				.at(-268, 205)
				.scaled(0.58)
				.hidden(),
			thing("", balcony({ width: 180, height: 120 })).at(-270, 250),
			twoLooks(
				"men",
				door({ width: 160, height: 250, color: "#c8402f" }),
				door({ width: 160, height: 250, color: "#c8402f", open: true }),
			).at(-20, -138),
			group(
				"daoju",
				STEPS.map(({ x, y }) => slotAt(x, y - 22, 82)),
			),
			person(
				"nv",
				"woman-red-hair",
				{ clothes: "overalls", top: "mint" },
				{ ...acts("nv"), idle: sweat(), climb: climb(), down: ail({ face: "dazed" }) },
			)
				.at(290, -262)
				.scaled(0.6),
		],
		tray: { columns: 8, cell: 84 },
		speaker: "nv",
		items: {
			ludeng: {
				look: small(streetLamp({ height: 170, on: true })),
				hint: "随便什么，踩上去就行",
				says: "踩着路灯，前途一片光明。",
			},
			tieqiao: { look: "pick", hint: "插在墙上，就是台阶", says: "一镐头插墙上！房东别看。" },
			xiezi: { look: "running-shoe", hint: "脱一只鞋垫脚", says: "踩自己的鞋，不算踩别人。" },
			wuya: { look: "blackbird", hint: "借过路的朋友站一站", says: "借你的背站一下……它骂我了。" },
			package: { look: "package", hint: "快递到了，正好垫高", says: "我的快递！原来卡在二楼。" },
			kongtiao: {
				look: small(airConditioner()),
				hint: "二楼墙外，有一台呼呼响的",
				says: "邻居的空调，踩上去凉飕飕。",
			},
			qiuqian: {
				look: small(playTool({ style: "swing" })),
				hint: "荡一下就上去了",
				says: "荡上去！呜——呼——差点荡回家乡。",
			},
			lvzhi: { look: "potted-plant", hint: "邻居的阳台很绿", says: "踩花盆……对不起，它说没事。" },
			laoshu: { look: "rat", hint: "它天天爬，很有经验", says: "老鼠带路！它比我先到家。" },
			paizi: { look: "placard", hint: "墙上的牌子也能踩", says: "牌子上写着：禁止攀爬。……" },
			she: { look: "snake", hint: "细细长长的，当绳子", says: "谢谢你，绳子！……你怎么有舌头？！" },
			shouji: {
				look: "mobile-phone",
				plays: phone({ face: "shocked" }),
				hint: "到窗边了，打个电话给家里",
				says: "喂？老公？……你在家？！",
			},
			dianxian: { look: "electric-plug", plays: shake({ face: "dazed" }), says: "抓住这根线……滋滋滋滋！" },
			hongshu: { look: "roasted-sweet-potato", plays: eat, says: "先吃口红薯补补……噗——崩飞了！" },
			mubang: { look: airLog, plays: shock, says: "这根木头……怎么是充气的？！" },
		},
		voices: { nv: "woman", nan: "man" },
		lines: {
			1: ["nv", "钥匙在家里，家在三楼。……爬！"],
			17: effect("fart", "4252_rocket"),
			18: effect("electric", "4252_wire"),
			19: ["nv", "腾不出手接电话！先爬上去！"],
			20: ["nan", "你怎么从窗户进来？门没锁呀。"],
			21: ["nv", "……是往外拉的？"],
		},
	}),
}));
