import { Level4271 } from "../../game/subLevelCode4/Level4271";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	beHit,
	breathe,
	cheer,
	drink,
	eat,
	handsOn,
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
import { box, cutTo, hang, line, markup, mirrored, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { fence } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level4271, () => {
	/** What the judge stands on, to see more. */
	const stand = picture(
		"judge's stand",
		130,
		190,
		() => box(8, 14, 114, 176, "#c98a55") + box(0, 0, 130, 22, "#e0ab76", 8),
	);

	/** It is turned to the horse: we see it aslant, and in it whom the horse can't take its eyes off. */
	const vain = picture(
		"mirror turned to a horse",
		190,
		330,
		() =>
			line("M128 120L182 322", "#8a5a2c", 14) +
			shape("M14 34Q14 8 40 12L112 30Q136 36 136 60V280Q136 304 112 300L38 318Q14 322 14 296z", "#b9761f") +
			shape("M6 34Q6 8 32 12L104 30Q128 36 128 60V280Q128 304 104 300L30 318Q6 322 6 296z", "#f5b13d") +
			shape("M22 44Q22 28 38 32L98 46Q112 50 112 64V272Q112 286 98 286L38 298Q22 300 22 284z", "#bfe6f5") +
			shape("M22 190L112 60V110L22 250z", "#e6f8ff") +
			cutTo(22, 32, 90, 262, hang(icon("horse", 300), 134, 206) + hang(icon("red-heart", 40), 44, 74)),
	);
	/** It is waved once, and they are off. */
	const startingFlag = picture("starting flag", 170, 190, () =>
		[
			line("M150 186V8", "#7a4a2c", 11),
			times(20, (i) => {
				const [column, row] = [i % 5, Math.floor(i / 5)];
				const wave = [0, 9, 12, 6, -2, -6];
				const [x, y] = [10 + column * 27, 12 + row * 25];
				return shape(
					`M${x} ${y + wave[column]}L${x + 28} ${y + wave[column + 1]}V${y + 26 + wave[column + 1]}L${x} ${y + 26 + wave[column]}z`,
					(column + row) % 2 ? "#2f2c38" : "#ffffff",
				);
			}),
		].join(""),
	);

	/** The horse looks the other way, but what is written on its medal doesn't. */
	const medal = icon("1st-place-medal", 110);
	const toBeRead = picture("medal of a horse", 110, 110, () => mirrored(110, markup(medal)));

	return {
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
				thing("", stand).at(300, -155),
				person(
					"huang",
					"old-man",
					{
						clothes: "suit",
						top: "gold",
						hat: icon("top-hat", 120),
						holds: byHandle(startingFlag, 0.38, 0.3),
						holdsIn: "left",
					},
					{
						idle: posing(
							{ handL: [118, 168], handR: [92, 220], lean: 7, head: 6 },
							{ face: "shocked", watches: "down left" },
						),
						laughs: laugh({ length: 1.5 }),
					},
				)
					.at(300, -64)
					.scaled(0.72),
				thing("jing_zi", vain).at(214, -112),
				thing("chuang", icon("bed", 330)).at(-20, -185).hidden(),
				animal(
					"ma",
					"horse",
					{ size: 370, mirrored: true, hand: [-0.42, 0.12] },
					{ ...acts("ma"), idle: posing({ lean: -3 }, { face: "content" }), "4271_17": cheer() },
					{ jiang_pai: { wears: toBeRead } },
				).at(-20, -250),
				thing("pi", icon("dashing-away", 170)).at(-150, -110).mirrored().above(1).hidden(),
				thing("pi_pao", icon("dashing-away", 130)).at(-318, -150).mirrored().above(1).hidden(),
				person(
					"nan",
					"man-red-hair",
					{ clothes: "sporty", top: "red" },
					{
						idle: handsOn(
							posing({ lean: -14, head: 2, legL: -28, legR: 10 }, { face: "straining", watches: "right" }),
							{ left: [-54, -112], right: [-34, -68], flat: true },
						),
						kicked: beHit(),
					},
				)
					.at(-216, -250)
					.scaled(1.06),
				person(
					"nanPao",
					"man-red-hair",
					{ clothes: "sporty", top: "red", shoes: "#635994" },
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
					lands: { at: [84, -226], size: 84 },
					plays: sulk,
					hint: "喊它一声",
					says: "驾！……它问我喊什么喊。",
				},
				huluobo: { look: "carrot", plays: eat, hint: "马最爱吃的", says: "胡萝卜！它吃完，还要一根。" },
				chashui: { look: "hot-beverage", plays: drink, hint: "给它提提神", says: "喝杯咖啡……它说太淡。" },
				siliao: { look: "sheaf-of-rice", plays: eat, hint: "吃饱了才有力气", says: "吃饱了！……它打了个嗝。" },
				shanzi: {
					look: "folding-hand-fan",
					lands: { at: [62, 82], size: 79, on: "nan", part: "body" },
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
					lands: { at: [86, 306], size: 84, turned: 20, on: "ma", part: "body" },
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
				"shoutao>jing_zi": {},
				jing_zi: { by: "tap" },
				nanPao: { by: "tap" },
				bed: { look: "bed", plays: sleep({ thing: null }), says: "累了就躺会儿？它真睡着了！" },
			},
			voices: { nan: "man", huang: "oldMan" },
			lines: {
				1: ["huang", "预备——跑！"],
				2: ["nan", "驾！驾！……别照了，快跑！"],
				3: ["nan", "再哄哄它，别急！"],
				14: ["huang", "冠军是……扛着马的那位！"],
				19: ["huang", "……马说，奖牌归它。"],
				34: ["nan", "它抬脚了！……哎，蹄子嫌地上凉？"],
				17: ["huang", "别的马，都洗完澡了！"],
				20: effect("eat", "4271_horse"),
				22: ["nan", "我吃？跑的又不是我！"],
				21: effect("steps", "4271_shoes"),
				23: effect("fart", "4271_power"),
				24: effect("horn", "4271_call"),
				25: ["huang", "我是裁判，不收礼！"],
				26: ["nan", "别给我，先哄马！"],
				32: ["nan", "别拿走！没了镜子，它躺下给你看！"],
				28: ["nan", "砸镜子？它会哭一整天的！"],
				29: ["nan", "跟它打？它踢人可准了！"],
				30: ["nan", "马吃红薯？……后面站着的可是我！"],
				31: ["nan", "给它床？那它就真睡了！"],
				33: ["nan", "腿在跑，人没动！肚子是空的……"],
				27: ["nan", "我扛着马呢，没手拿！"],
			},
		}),
	};
});
