import { Level4271 } from "../../game/subLevelCode4/Level4271";
import { byHandle } from "../kit/byHandle";
import {
	adore,
	beHit,
	breathe,
	cheer,
	drink,
	eat,
	keeping,
	laugh,
	posing,
	rage,
	run,
	shock,
	sulk,
} from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { stadium } from "../kit/places";
import { box, cutTo, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { fence, ginseng } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { area, thing } from "../scene/thing";

export default level(Level4271, () => {
	/** What the judge stands on, to see more. */
	const stand = picture(
		"judge's stand",
		130,
		320,
		() => box(8, 14, 114, 306, "#c98a55") + box(0, 0, 130, 22, "#e0ab76", 8),
	);

	/** It is turned to the horse: we see it aslant, and in it whom the horse can't take its eyes off. */
	const vain = picture(
		"mirror turned to a horse",
		190,
		330,
		() =>
			line("M128 120L134 316", "#8a5a2c", 14) +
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

	/** It has it between its teeth, where the middle of the picture is. */
	const medal = picture("medal by its ribbon", 110, 300, () =>
		[
			line("M55 124L36 186M55 124L74 186", "#3f7fd0", 13),
			disc(55, 216, 42, "#e0982a"),
			disc(55, 216, 33, "#ffd45e"),
			hang(icon("star", 46), 55, 214),
		].join(""),
	);

	const whip = picture(
		{ name: "whip", held: grip(-0.3, 0.3) },
		130,
		130,
		() =>
			line("M16 118L52 74", "#8b4f32", 14) + line("M52 74Q90 20 116 34Q126 64 92 72T84 106", "#59606b", 7),
	);
	/** What he sits in: its upper half stays, its floor can be sawn out. */
	const cart = picture(
		"upper half of a cart",
		270,
		84,
		() =>
			box(0, 0, 270, 84, "#c98a52", 10) +
			box(0, 0, 270, 16, "#e6b27a", 8) +
			line("M0 52H270M250 60H270", "#a86c3e", 6),
	);
	const floor = picture(
		"floor of a cart",
		290,
		120,
		() =>
			box(10, 0, 270, 64, "#b97b48", 6) +
			line("M10 32H280", "#a86c3e", 6) +
			[62, 228]
				.map(
					(x) =>
						disc(x, 70, 48, "#7a4a28") +
						disc(x, 70, 36, "#e6c89a") +
						line(`M${x - 36} 70h72M${x} 34v72`, "#7a4a28", 7) +
						disc(x, 70, 10, "#7a4a28"),
				)
				.join(""),
	);

	return {
		row: {
			configId: 4271,
			levelName: "马不跑了",
			title: "比赛开始了，马在照镜子！想办法到终点",
			time: 180,
			tipType: "E",
		},
		card: { at: [-70, 30], width: 640 },
		...itemScene(Level4271, {
			place: stadium({ only: ["lights"] }),
			things: (acts) => [
				banner("赛马大会", 0, 660),
				thing("", fence({ width: 960, height: 130, style: "rail", color: "#fffaf0" })).at(0, -88),
				thing("", stand).at(300, -90),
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
						// Not with the flag before his mouth.
						laughs: keeping(laugh({ length: 1.5 }), { handL: [118, 130] }),
					},
				)
					.at(300, 66)
					.scaled(0.72),
				thing("jing_zi", vain).at(214, -112),
				person(
					"nv",
					"woman-blonde-hair",
					{ clothes: "frock", top: "yellow" },
					{
						idle: posing({ handL: [96, 74], handR: [6, 84], lean: -2 }, { face: "loving", watches: "left" }),
						cheers: cheer(),
					},
					{
						muma: { holds: icon("carousel-horse", 150), holdsIn: "left" },
						hua: { wears: icon("bouquet", 120) },
					},
				)
					.at(318, -262)
					.scaled(0.62),
				animal(
					"ma",
					"horse",
					{ size: 370, mirrored: true, hand: [-0.42, 0.12] },
					{
						...acts("ma"),
						idle: posing({ lean: -3 }, { face: "content" }),
						"4271_17": cheer({ thing: medal }),
					},
				).at(-20, -250),
				thing("pi", icon("dashing-away", 170)).at(-206, -30).turned(90).above(1).hidden(),
				thing("pi_pao", icon("dashing-away", 130)).at(-318, -150).mirrored().above(1).hidden(),
				person(
					"nan",
					"man-red-hair",
					{ clothes: "sporty", top: "red" },
					{
						...acts("nan"),
						idle: posing(
							{ lean: -6, handL: [110, 190], handR: [76, 96] },
							{ face: "straining", watches: "right" },
						),
						kicked: beHit(),
					},
				)
					.at(-216, -204)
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
				thing("che", cart).at(-206, -122),
				thing("diban", floor).at(-206, -206),
				// The horse rides close above his hair: what is let go there is his.
				area("at nanPao", -172, 30, 210, 130).hidden(),
			],
			tray: { columns: 6 },
			speaker: "nan",
			items: {
				bianzi: {
					look: whip,
					onto: ["ma", "nan"],
					lands: { at: [84, -226], size: 84 },
					plays: sulk,
					hint: "鞭子给马，听个响",
					says: "鞭子一响！……它跟着打拍子。",
				},
				huluobo: { look: "carrot", plays: eat, hint: "胡萝卜给马", says: "胡萝卜！它吃完，还要一根。" },
				chashui: {
					look: "teacup-without-handle",
					plays: drink,
					hint: "茶水给马",
					says: "喝口茶……它问有没有瓜子。",
				},
				siliao: {
					look: "sheaf-of-rice",
					plays: eat,
					hint: "稻穗给马，先填饱肚子",
					says: "吃饱了！……它打了个嗝。",
				},
				shanzi: {
					look: "folding-hand-fan",
					lands: { at: [62, 82], size: 79, on: "nan", part: "body" },
					plays: adore(),
					hint: "扇子给马扇风",
					says: "扇扇风。它说：往左一点。",
				},
				renshen: {
					look: ginseng(),
					plays: eat,
					hint: "人参给马补一补",
					says: "千年人参！……它说没胡萝卜甜。",
				},
				muma: {
					look: "carousel-horse",
					lands: { at: [188, -226], size: 96 },
					plays: adore(),
					hint: "姑娘手里的小木马，拖给大马",
					says: "看，木马都比你快！它爱上木马了。",
				},
				hua: {
					look: "bouquet",
					lands: { at: [86, 306], size: 84, turned: 20, on: "ma", part: "body" },
					plays: adore(),
					hint: "姑娘胸前的花，拖给马",
					says: "有粉丝送花！它插在耳朵上了。",
				},
				shouju: {
					look: "carpentry-saw",
					onto: ["nan", "che", "diban"],
					plays: shock({ thing: null }),
					hint: "别的礼物都给过马了，再把锯子拖到车上",
					says: "车底锯掉！你不跑，我跑！",
				},
				"hongshu>nanPao": {
					look: "roasted-sweet-potato",
					onto: ["nanPao", "at nanPao"],
					plays: eat,
					hint: "车底锯掉后，红薯给在车里跑的人",
					says: [["huang", "红薯一下肚……噗——！他带着车起飞了！"]],
				},
				"hongshu>nan": { plays: eat, says: [["huang", "噗——！人飞了……车没动！"]] },
				shoutao: { look: "boxing-glove", plays: rage(), says: "咱们打一架……它踢得真准！" },
				"shoutao>jing_zi": {},
				jing_zi: { by: "tap" },
				nanPao: { by: "tap" },
				ma: { by: "tap" },
				aicao: { look: "herb", plays: rage(), says: "艾草熏一熏……哎哟，它踢我！" },
			},
			voices: { nan: "man", huang: "oldMan", nv: "woman" },
			lines: {
				1: ["huang", "预备——跑！"],
				2: ["nan", "驾！驾！……别照了，快跑！"],
				3: ["nan", "再哄哄它，别急！"],
				35: ["nan", "好话说尽了……可它一声响都没听见！"],
				36: ["nan", "空着手摸它？它可不干！"],
				14: ["huang", "冠军是……自己跑的那辆车！"],
				19: ["huang", "……马说，奖牌归它。"],
				34: ["nan", "它是不会跑了！……我坐着也是坐着。"],
				17: ["huang", "别的马，都洗完澡了！"],
				20: effect("eat", "4271_horse"),
				22: ["nan", "我吃？我坐着呢，一“喷”就飞出去了！"],
				21: effect("steps", "4271_shoes"),
				23: effect("fart", "4271_power"),
				24: effect("horn", "4271_call"),
				25: ["huang", "我是裁判，不收礼！"],
				37: ["nv", "给我干吗？给它！它好帅！"],
				38: ["nv", "别看我，我只管喊加油！"],
				26: ["nan", "别给我，先哄马！"],
				32: ["nan", "别拿走！没了镜子，它躺下给你看！"],
				28: ["nan", "砸镜子？它会哭一整天的！"],
				29: ["nan", "跟它打？它踢人可准了！"],
				30: ["nan", "马吃红薯？……跟在后面的可是我！"],
				31: ["nan", "艾草？它一闻就踢人！"],
				33: ["nan", "腿在跑，人没动！肚子是空的……"],
				27: ["nan", "我正跑着呢，没手拿！"],
			},
		}),
	};
});
