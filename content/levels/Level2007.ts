import type { Picture } from "../../engine/assets/picture";
import { Level2007 } from "../../game/subLevelCode2/Level2007";
import {
	breathe,
	cheer,
	dance,
	doll,
	drink,
	inStance,
	keeping,
	pictureOf,
	posing,
	rage,
	shiver,
	watching,
	wholePerson,
} from "../kit/figures";
import { fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { beach } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, stand, times } from "../kit/shapes";
import { cloud, table, tree } from "../kit/things";
import { potion } from "../kit/things/potion";
import { toned } from "../kit/toned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { on } from "../scene/landing";
import { animal, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { tokens } from "../scene/stage";
import { area, group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";

export default level(Level2007, () => {
	/** Of little use today. */
	const sunscreen = picture(
		"sunscreen",
		70,
		110,
		() => box(22, 2, 26, 22, "#ffffff", 5) + box(6, 20, 58, 88, "#ff9a2e", 14) + disc(35, 62, 19, "#ffe15a"),
	);
	/** She was put together the wrong way round: the fish is on top. She has come for the sun. */
	const wrongWay = picture("fish with legs", 250, 420, () => {
		const woman = inStance(
			doll("woman", { clothes: "swimsuit", top: "yellow", shoes: "red", shadow: false }),
			{
				handL: [112, 150],
				handR: [78, 10],
				legL: 5,
				legR: -5,
			},
		);
		const slots = woman.slots.filter(({ name }) => !/^(head|gaze|lips|mark|hat)/.test(name));
		const below = pictureOf("legs of a mermaid", { ...woman, slots }, 300, 450);
		return (
			at(-2, 44, markup(below), 0.84) +
			at(22, 178, hang(sunscreen, 0, 0), 1, -18) +
			at(134, 104, hang(icon("tropical-fish", 246), 0, 0), 1, 12)
		);
	});
	/** As tall as she was before, with the feet where hers stood. */
	const upright = (one: Picture) => picture(`standing ${one.name}`, 360, 420, () => stand(one, 180, 420));
	/** Below her such an icon is empty. */
	const whole = (name: IconName) =>
		upright(picture(`lowest edge of ${name}`, 350, 328, () => markup(wholePerson(name, 350))));
	/** What grows on the beach looks out of the snow. */
	const seedling = picture(
		"seedling in the snow",
		170,
		130,
		() =>
			oval(85, 112, 84, 17, "#c3d9ea") +
			hang(icon("seedling", 110), 85, 56) +
			shape("M6 114Q30 84 62 96Q84 78 110 94Q146 86 164 114Q130 128 85 127T6 114z", "#ffffff"),
	);
	const drift = picture(
		"snowdrift",
		230,
		116,
		() =>
			oval(115, 100, 112, 14, "#b9cfe2") +
			shape("M4 100Q14 62 58 60Q84 8 130 22Q166 26 176 58Q214 60 226 100Q115 116 4 100z", "#ffffff") +
			line("M66 70Q92 38 126 42M150 74Q176 70 192 86", "#cfe0ee", 7),
	);
	const driftwood = picture(
		"driftwood",
		190,
		74,
		() =>
			faint(0.3, oval(95, 64, 92, 10, "#4a5a78")) +
			line("M140 30L164 8", "#8a6548", 14) +
			box(4, 22, 172, 42, "#9a7454", 20) +
			line("M30 34H120M52 48H146", "#7c5a40", 5) +
			oval(170, 43, 15, 21, "#d8b48c") +
			oval(170, 43, 8, 12, "#b98d64"),
	);
	const snowyIsland = picture(
		"snowy island",
		290,
		270,
		() =>
			oval(145, 240, 140, 26, "#f2d9a0") +
			shape("M20 244Q90 150 116 60Q145 10 174 60Q200 150 270 244z", "#8a6a5c") +
			shape("M150 30Q174 60 174 60Q200 150 270 244H190Q176 140 150 30z", "#6f5248") +
			line("M2 250q36 -16 72 0t72 0t72 0t70 0", "#ffffff", 8) +
			shape("M92 128Q108 90 116 60Q145 10 174 60Q184 96 198 128L172 108L148 136L120 106z", "#ffffff"),
	);
	/** Flat as a fan, shiny, and with a ring for each year. */
	const lingzhi = picture(
		"lingzhi",
		120,
		110,
		() =>
			line("M58 62Q50 84 62 104", "#7a2f1c", 17) +
			line("M56 66Q49 84 60 100", "#a8482c", 7) +
			shape("M4 48Q10 4 64 6Q114 10 116 52Q104 76 62 72Q20 78 4 48z", "#f2c879") +
			shape("M10 46Q18 8 64 10Q106 14 109 49Q96 66 62 63Q26 67 10 46z", "#b23a1e") +
			line("M24 44Q34 20 64 20T96 46", "#e07a3c", 7) +
			line("M40 48Q48 34 64 34T82 49", "#f09a55", 6) +
			line("M30 28Q40 18 52 17", "#ffd9b8", 5),
	);
	/** Grown within a second, it has thrown up the sand. */
	const palm = picture(
		"palm in the sand",
		300,
		710,
		() =>
			markup(tree({ style: "palm", width: 300, height: 700 })) +
			shape("M106 704Q126 684 148 688Q168 668 190 684Q216 684 238 704Q172 716 106 704z", "#d99a5c") +
			shape("M122 700Q140 686 160 690Q180 676 198 690Q212 688 226 700Q172 708 122 700z", "#f2c184"),
	);
	const chickenSoup = picture(
		"coconut chicken",
		130,
		120,
		() => hang(icon("coconut", 120), 65, 65) + hang(icon("poultry-leg", 80), 76, 30),
	);
	const trash = picture(
		"trash",
		300,
		120,
		() =>
			at(62, 60, hang(icon("oil-drum", 96), 0, 0), 1, -16) +
			at(156, 70, hang(icon("canned-food", 80), 0, 0), 1, 24) +
			at(240, 64, hang(icon("shopping-bags", 90), 0, 0), 1, 10) +
			shape("M4 92Q34 70 62 82T126 80T190 82T252 80T298 94Q270 118 150 118T4 92z", "#6f8f86") +
			// The sea goes round it.
			line("M2 104q24 12 50 4t50 6t50 -2t50 4t50 -6t46 -6", "#ffffff", 6) +
			faint(0.5, line("M30 117H120M160 118H262", "#ffffff", 4)) +
			line("M26 94q22 -8 44 0M112 100q24 -8 48 0M206 94q22 -8 44 0", "#9db8a8", 5),
	);
	/** Covers the legs of whoever stands in the sea. */
	const bath = picture(
		"bath",
		180,
		80,
		() =>
			shape("M4 30Q90 6 176 30Q186 70 90 78Q-6 70 4 30z", "#7fd3ea") +
			[
				[20, 36, 15],
				[46, 27, 18],
				[78, 24, 15],
				[106, 22, 19],
				[138, 28, 16],
				[162, 38, 14],
				[60, 40, 10],
				[122, 42, 11],
			]
				.map(([x, y, size]) => disc(x, y, size, "#ffffff"))
				.join(""),
	);
	const dolphins = picture(
		"dolphins",
		300,
		150,
		() => hang(icon("dolphin", 140), 80, 80) + hang(icon("dolphin", 120), 220, 90),
	);

	/** All the beach lies under snow until its heap is paid for. */
	const flakes = picture("falling snow", 740, 760, () =>
		times(46, (i) => disc((i * 197 + 40) % 740, (i * 331 + 60) % 760, 6 + (i % 4) * 3, "#ffffff")),
	);
	/** Where the snow comes from. */
	const stormySky = picture("snow clouds over the sea", 900, 900, () =>
		fading(
			[
				[0, "#66799c"],
				[0.75, "#8fa3bf"],
				[1, "#a9bccf", 0],
			],
			(fill) => box(0, 0, 900, 900, fill),
		),
	);
	/** What a holiday at the sea needs, under what it doesn't. */
	const parasol = picture(
		"parasol",
		440,
		620,
		() =>
			box(212, 30, 16, 590, "#c9a06a", 6) +
			shape(
				"M220 18Q60 24 8 190Q60 168 114 190Q166 166 220 190Q274 166 326 190Q380 168 432 190Q380 24 220 18z",
				"#f0566a",
			) +
			shape("M220 18Q130 60 114 190Q166 166 220 190Q274 166 326 190Q310 60 220 18z", "#fff3df") +
			shape("M220 18Q176 80 170 174Q196 170 220 190Q244 170 270 174Q264 80 220 18z", "#f0566a"),
	);
	const snowCap = picture(
		"snow on the parasol",
		420,
		170,
		() =>
			shape(
				"M6 128Q40 20 130 14Q210 -14 290 14Q380 20 414 128Q420 158 396 156Q380 154 376 124Q350 100 328 118Q322 150 304 148Q288 146 284 110Q240 84 206 108Q200 136 184 134Q168 132 164 104Q120 92 92 116Q86 164 66 162Q48 160 46 128Q34 120 26 140Q8 150 6 128z",
				"#ffffff",
			) + line("M70 70Q120 36 190 34M236 36Q300 40 344 74", "#d6e6f3", 9),
	);
	const snow = picture(
		"snow on the beach",
		900,
		430,
		() =>
			shape("M0 52Q120 20 260 44T520 40T760 46T900 34V430H0z", "#f4faff") +
			line(
				"M60 150q60 -18 120 0M380 120q70 -20 140 0M640 210q60 -18 130 0M180 270q60 -18 120 0",
				"#cfe3f2",
				8,
			) +
			times(26, (i) => disc((i * 197) % 900, (i * 83) % 40, 6, "#ffffff")),
	);

	return {
		row: {
			configId: 2007,
			levelName: "海边奇遇",
			title: "一枚金币变一样\n帮爷爷过上好日子",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [0, -10], width: 740 },
		...itemScene(Level2007, {
			isFixed: true,
			place: beach({ only: [] }),
			things: () => [
				thing("tian", stormySky).at(0, 590),
				// It snows from there: whoever pays the sky has the snow taken away.
				area("at xue_di", 0, 520, 750, 430),
				area("at hai_shui", 170, 90, 400, 200),
				thing("", parasol).at(-196, 140),
				group(
					"xue",
					thing("", snow).at(0, -345),
					thing("", cloud({ width: 560, height: 200, color: "#c3cfdf" })).at(150, 500),
					thing("", cloud({ width: 360, height: 140, color: "#dbe4ee" })).at(-190, 520),
					thing("", snowCap).at(-196, 390),
					thing("", flakes).at(0, 250),
				),
				improves("xue_shan", toned(snowyIsland, "#b9d9ec", 0.36), icon("house-with-garden", 270))
					.at(276, 110)
					.scaled(0.66),
				improves("hai_shui", trash, dolphins).at(84, 96).scaled(0.62),
				group(
					"xi_zao",
					person(
						"",
						"man",
						{ skin: "green", clothes: "trunks", face: "happy", shadow: false },
						{ idle: cheer() },
					)
						.at(285, -92)
						.scaled(0.5),
					thing("", bath).at(285, -50),
				).hidden(),
				improves("shu_miao", seedling, palm).at(200, -276),
				["ye_zi1", "ye_zi2"].map((name, i) =>
					draggable(thing(name, icon("coconut", 80)), "ye_zi", { drag: { isSuccessHide: true } })
						.at(164 + i * 74, 322)
						.hidden(),
				),
				person(
					"ye_ye",
					"old-man",
					{ clothes: "tunic", top: "blue" },
					{
						idle: watching("right", shiver({ face: "freezing" })),
						// Held low, it hides nothing in the palm tree.
						idle2: keeping(cheer({ thing: chickenSoup }), { handL: undefined, handR: [0, 80] }),
						idle3: drink({ thing: icon("coconut", 90) }),
						idle4: breathe({ face: "dazed" }),
						idle5: watching("right", breathe({ face: "friendly" })),
					},
				)
					.at(-176, -392)
					.scaled(1.62),
				animal(
					"ren_yu",
					wrongWay,
					{},
					{
						idle: shiver({ face: "freezing" }),
						idle2: breathe({ shows: upright(wholePerson("woman-standing", 410)) }),
						idle3: breathe({ shows: upright(icon("tropical-fish", 240)) }),
						idle4: dance({ shows: whole("woman-merpeople") }),
						idle5: dance({ shows: whole("woman-dancing") }),
					},
				)
					.at(104, -236)
					.scaled(0.84),
				on("ren_yu", area("ren_yu_tou", 98, -4, 170, 152)),
				on("ren_yu", area("ren_yu_tui", 98, -148, 160, 138)),
				// Once she has got one of them, whatever coin she gets is for the other.
				area("at ren_yu_tou", 104, -126, 210, 230).hidden(),
				area("at ren_yu_tui", 98, -66, 110, 350).hidden(),
				draggable(
					person(
						"sang_shi",
						"man",
						{
							skin: "green",
							clothes: "suit",
							top: "grey",
							face: "dazed",
							holdsIn: "left",
							holds: icon("hot-beverage", 92),
						},
						{
							// He would like a coin, too.
							idle: posing(
								{ handL: [66, 128], handR: [24, 84], lean: 4, head: 8 },
								{ looks: "left", face: "sly" },
							),
							idle2: breathe({ face: "friendly" }),
							// The coin stays off her face.
							idle3: keeping(dance({ face: "happy" }), { handL: [56, 92] }),
							idle4: rage(),
						},
						{ qian: { holds: icon("coin", 80) }, rou: { holds: icon("meat-on-bone", 110) } },
					),
					"sang_shi",
					{ drag: { isSuccessHide: true } },
				)
					.at(290, -246)
					.scaled(0.88),
				thing("mu_tou", driftwood).at(-280, -378).scaled(0.86),
				thing("mo_gu", icon("mushroom", 110)).at(-286, -324),
				improves("xue_di", drift, table({ width: 220, height: 100, cloth: "#ffb3c7" })).at(240, -392),
				// What is put down beside the meat goes with it.
				area("at rou", 240, -332, 230, 120),
				thing("gu_tou", icon("bone", 110)).at(240, -287).hidden(),
				draggable(thing("rou", icon("meat-on-bone", 120)), "rou")
					.at(240, -277)
					.hidden(),
			],
			tokens: tokens("coin", icon("coin", 92), 9),
			speaker: "ye_ye",
			items: {
				hai_shui: {
					onto: ["hai_shui", "at hai_shui"],
					hint: "金币给海上那堆垃圾，大扫除",
					says: "海水干净了！海豚都来打卡。",
				},
				ren_yu_tou: { onto: ["ren_yu_tou", "at ren_yu_tou"], hint: "金币拖到大鱼的头上，换张脸" },
				sang_shi: {
					hint: "金币给绿脸的僵尸，当零花钱",
					says: [["sang_shi", "钱？我凉了三十年，第一次发工资。"]],
				},
				ren_yu_tui: { onto: ["ren_yu_tui", "at ren_yu_tui"], hint: "金币拖到中间那双腿上，换条尾巴" },
				xue_shan: { hint: "金币给远处的雪山，盖间房", says: "海景房！推开门就是……沙子。" },
				mo_gu: {},
				"ling_zhi>sang_shi": {
					look: lingzhi,
					at: [-286, -324],
					hint: "金币给左下角的蘑菇，变出灵芝给僵尸吃",
					says: [["sang_shi", "灵芝！我吃素了！……谁这么臭？哦，是我。"]],
				},
				xue_di: {
					onto: ["xue_di", "at xue_di"],
					hint: "金币给右下角的雪堆，摆张桌子",
					says: "雪堆换饭桌！菜呢？一根骨头？",
				},
				shu_miao: { hint: "金币给小树苗，快快长大", says: "十年的树，一秒长大！椰子接住！" },
				gu_tou: { hint: "金币给桌上的骨头，长点肉", says: "有肉了！再配点甜的，炖一锅。" },
				"ye_zi>rou": { onto: ["rou", "at rou"] },
				"rou>sang_shi": { says: [["sang_shi", "肉！开胃了！下一道菜是谁？"]] },
				"ye_zi_ji>ye_ye": {
					look: chickenSoup,
					at: [240, -282],
					hint: "树上的椰子拖到桌上的肉，再把那道菜给爷爷",
					says: "椰子鸡！汤都别跟我抢。",
				},
				"sang_shi>hai_shui": { onto: ["hai_shui", "at hai_shui"] },
				"yao_shui>ren_yu": {
					look: potion("pink", "#f0569a", "#ffa8cc"),
					at: [292, -190],
					hint: "把吃素的僵尸拖进海里，再把药水给美人鱼",
					says: [["ren_yu", "有腿了！……等等，我早上不就有腿吗？"]],
				},
				"yao_shui>ye_ye": { says: "什么汤？怎么一股脚味……" },
				"ye_zi>ye_ye": { hint: "树上的椰子给爷爷，解解渴", says: "真甜！就是牙差点留在里面。" },
			},
			voices: { ye_ye: "oldMan", ren_yu: "woman", sang_shi: "monster" },
			lines: {
				34: ["ye_ye", "这瓶是变腿用的，给我喝？"],
				33: ["ye_ye", "他本来不饿！开了胃怎么办？"],
				23: ["ren_yu", "头对了！我是美人……咦，尾巴呢？"],
				24: ["ren_yu", "有尾巴了！再也不用买裤子。"],
				25: ["ren_yu", "有头有尾！以后不用买鞋。"],
				3: ["ye_ye", "有房有海有椰子鸡，我不走了！"],
				7: ["ye_ye", "说好的海边度假，怎么下雪了？"],
				9: ["ye_ye", "别给我钱！钱不能晒，也不能喝。"],
				13: ["sang_shi", "先给钱，再谈养生。"],
				18: ["ren_yu", "他洗没了！就剩一瓶药水，写着：长腿。"],
				28: ["sang_shi", "肉香！我一开胃，可就停不下来……"],
				29: ["ren_yu", "可你们都在跳舞……我又想要腿了！"],
				30: ["sang_shi", "浑身痒！三十年没洗过澡了……"],
				31: ["ye_ye", "晒得口渴！树上那是什么？"],
				32: ["ye_ye", "肉香是香，配点甜的才好炖！"],
				43: ["ye_ye", "我身子硬朗着呢！那位脸都绿了！"],
				42: ["ye_ye", "菜都上桌了，怎么没人喊我吃饭？"],
				19: ["sang_shi", "我饿着呢，不洗！"],
				21: ["ren_yu", "我还没拼好呢，先别喝药！"],
				27: ["ye_ye", "生的我咬不动！配点甜的，炖了再来。"],
				26: ["sang_shi", "轻点拎！胳膊是缝上的，泥是粘上的。"],
				40: ["ren_yu", "海里住腻了！我是来跳舞的。"],
				41: ["ye_ye", "给木头发钱？它又不上班。"],
				35: ["ren_yu", "又是钱？海里又没有小卖部！"],
				38: ["ren_yu", "可我是美人鱼，尾巴呢？"],
				39: ["ren_yu", "可脸还是鱼脸，再换换？"],
				36: ["sang_shi", "甜的招蚂蚁！还有别的吗？"],
				37: ["sang_shi", "别让我闻肉味！快端走！"],
				22: ["ye_ye", "先把雪搬走，小树脚冷！"],
			},
		}),
	};
});
