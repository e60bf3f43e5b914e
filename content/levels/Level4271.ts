import { Level4271 } from "../../game/subLevelCode4/Level4271";
import { combined } from "../kit/combined";
import {
	adore,
	beHit,
	breathe,
	cheer,
	drink,
	eat,
	laugh,
	posing,
	rage,
	run,
	shock,
	sleep,
	sulk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { stadium } from "../kit/places";
import { box, cutTo, hang, picture } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { fence, mirror } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** What the judge stands on, to see more. */
const stand = picture(
	"judge's stand",
	130,
	190,
	() => box(8, 14, 114, 176, "#c98a55") + box(0, 0, 130, 22, "#e0ab76", 8),
);

const reflection = picture("horse in love with itself", 92, 176, () =>
	cutTo(0, 0, 92, 176, hang(icon("horse", 320), 128, 196) + hang(icon("red-heart", 30), 33, 74)),
);
/** Whom it can't take its eyes off. */
const vain = combined(mirror({ width: 130, height: 220, frame: "#f5b13d" }), [reflection, 0, 4]);

export default level(Level4271, () => ({
	row: {
		configId: 4271,
		levelName: "马不跑了",
		title: "比赛开始了，马在照镜子！想办法到终点",
		time: 180,
		tipType: "E",
	},
	card: { at: [50, -110], width: 480 },
	...itemScene(Level4271, {
		place: stadium({ only: ["lights"] }),
		things: (acts) => [
			banner("赛马大会", 0, 660),
			thing("", fence({ width: 800, height: 130, style: "rail", color: "#fffaf0" })).at(0, -88),
			thing("", stand).at(284, -155),
			person(
				"huang",
				"old-man",
				{
					clothes: "suit",
					top: "gold",
					hat: icon("top-hat", 120),
					holds: icon("chequered-flag", 150),
					holdsIn: "left",
				},
				{
					idle: posing(
						{ handL: [110, 130], handR: [92, 220], lean: 7, head: 6 },
						{ face: "shocked", watches: "down left" },
					),
					laughs: laugh({ length: 1.5 }),
				},
			)
				.at(284, -64)
				.scaled(0.72),
			thing("jing_zi", vain).at(172, -146),
			thing("chuang", icon("bed", 330)).at(-20, -185).hidden(),
			animal(
				"ma",
				"horse",
				{ size: 330, mirrored: true, hand: [-0.42, 0.12] },
				{ ...acts("ma"), idle: adore(), "4271_17": cheer() },
				{ jiang_pai: { wears: icon("1st-place-medal", 110) } },
			).at(-20, -250),
			thing("pi", icon("dashing-away", 170)).at(-150, -110).mirrored().above(1).hidden(),
			thing("pi_pao", icon("dashing-away", 130)).at(-318, -150).mirrored().above(1).hidden(),
			person(
				"nan",
				"man-red-hair",
				{ clothes: "sporty", top: "red" },
				{
					idle: posing(
						{ handL: [-100, 112], handR: [146, 132], lean: -16, head: -4, legL: -16, legR: 18 },
						{ face: "straining", watches: "right" },
					),
					kicked: beHit(),
				},
			)
				.at(-262, -250)
				.scaled(0.95),
			person(
				"nanPao",
				"man-red-hair",
				{ clothes: "sporty", top: "red" },
				{
					...acts("nanPao"),
					idle: run(),
					stands: breathe({ face: "happy" }),
					kicked: beHit(),
					"4271_17": shock(),
				},
			)
				.at(-190, -255)
				.scaled(0.78)
				.hidden(),
		],
		tray: { columns: 6 },
		speaker: "nan",
		items: {
			megaphone: {
				look: "megaphone",
				lands: { at: [-146, -20], size: 96, on: "nan", part: "body" },
				plays: sulk,
				hint: "喊它一声",
				says: "驾！……它问我喊什么喊。",
			},
			huluobo: { look: "carrot", plays: eat, hint: "马最爱吃的", says: "胡萝卜！它吃完，还要一根。" },
			chashui: { look: "hot-beverage", plays: drink, hint: "给它提提神", says: "喝杯浓茶……它说太淡。" },
			siliao: { look: "sheaf-of-rice", plays: eat, hint: "吃饱了才有力气", says: "吃饱了！……它打了个嗝。" },
			shanzi: {
				look: "folding-hand-fan",
				lands: { at: [-150, -163], size: 84, on: "nan", part: "body" },
				plays: adore(),
				hint: "是不是太热了？",
				says: "扇扇风。它说：往左一点。",
			},
			biceps: {
				look: "flexed-biceps",
				plays: cheer({ thing: null }),
				hint: "给它鼓鼓劲",
				says: "你是最强的！……它说它知道。",
			},
			muma: {
				look: "carousel-horse",
				lands: { at: [-108, -208], size: 104 },
				plays: adore(),
				hint: "找个对手刺激它",
				says: "看，木马都比你快！它爱上木马了。",
			},
			hua: {
				look: "bouquet",
				lands: { at: [66, 56], size: 84, turned: 20, on: "ma", part: "body" },
				plays: adore(),
				hint: "观众给它送花",
				says: "有粉丝送花！它插在耳朵上了。",
			},
			shoe: {
				look: "running-shoe",
				onto: ["ma", "nan"],
				plays: shock({ thing: null }),
				hint: "它不跑，那谁跑？换双鞋",
				says: "好！你不跑，我跑！",
			},
			"hongshu>nanPao": {
				look: "roasted-sweet-potato",
				plays: eat,
				hint: "谁在跑，就给谁加点“动力”",
				says: [["huang", "红薯一下肚……噗——！他起飞了！"]],
			},
			"hongshu>ma": { plays: eat, says: [["huang", "马吃了红薯……噗——！人倒了！"]] },
			shoutao: { look: "boxing-glove", plays: rage(), says: "咱们打一架……它踢得真准！" },
			bed: { look: "bed", plays: sleep({ thing: null }), says: "累了就躺会儿？它真睡着了！" },
		},
		voices: { nan: "man", huang: "oldMan" },
		lines: {
			1: ["huang", "预备——跑！"],
			2: ["nan", "驾！驾！……别照了，快跑！"],
			3: ["nan", "再哄哄它，别急！"],
			14: ["huang", "冠军是……扛着马的那位！"],
			19: ["huang", "……马说，奖牌归它。"],
			17: ["huang", "别的马，都洗完澡了！"],
			20: effect("eat", "4271_horse"),
			22: ["nan", "我吃？跑的又不是我！"],
			21: effect("steps", "4271_shoes"),
			23: effect("fart", "4271_power"),
			24: effect("horn", "4271_call"),
			25: ["huang", "我是裁判，不收礼！"],
			26: ["nan", "别给我，先哄马！"],
			27: ["nan", "我扛着马呢，没手拿！"],
		},
	}),
}));
