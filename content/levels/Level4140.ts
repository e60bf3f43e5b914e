import type { Picture } from "../../engine";
import { Level4140 } from "../../game/subLevelCode4/Level4140";
import {
	adore,
	breathe,
	handsOn,
	type Motion,
	nod,
	posing,
	rage,
	shake,
	shock,
	sleep,
	talk,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { study } from "../kit/places";
import { at, box, hang, line, oval, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { counter, shelf } from "../kit/things";
import { curledCat } from "../kit/things/cat";
import { level } from "../level";
import { motto } from "../scene/motto";
import { animal, moving, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { group, Thing, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4140, () => {
	/** It stands on the counter, where nobody can say that he hasn't seen it. */
	const silence = picture(
		{ name: "sign of silence", tells: true },
		190,
		200,
		() =>
			box(0, 34, 190, 166, "#7a4a2c", 14) +
			box(12, 46, 166, 142, "#fff6e0", 8) +
			hang(icon("shushing-face", 124), 95, 117),
	);
	/** Everybody shows on his seat how quiet he is. */
	const seat = (
		name: string,
		x: number,
		...who: readonly (readonly [name: string, look: IconName | Picture, does: Motion])[]
	) =>
		new Thing(name)
			.at(x, -204)
			.size(300, 320)
			.holding(
				who.map(([one, look, idle], i) => {
					const sitting = animal(
						one,
						look,
						{ size: one === "gongji" ? 420 : 290 },
						{ idle, reads: nod({ thing: book }) },
					).at(0, -46);
					// The first two sit there from the start.
					return i ? sitting.hidden() : one === "gongji" ? sitting.holding(BLOWN, CROW) : sitting;
				}),
			);
	/** Its voice has reached the shelf. */
	const BLOWN = thing(
		"",
		picture("books in the air", 640, 500, () =>
			[
				at(250, 150, hang(icon("green-book", 100), 0, 0), 1, -30),
				at(370, 100, hang(icon("open-book", 140), 0, 0), 1, -14),
				at(500, 160, hang(icon("closed-book", 112), 0, 0), 1, 32),
				at(330, 214, hang(icon("page-facing-up", 66), 0, 0), 1, 24),
				at(450, 40, hang(icon("page-facing-up", 60), 0, 0), 1, -30),
			].join(""),
		),
	).at(-50, 520);
	/** It is as loud as it looks. */
	const CROW = thing(
		"",
		picture("burst of noise", 380, 170, () =>
			shape(
				"M20 90L0 52L52 56L50 14L104 38L136 0L176 32L226 2L250 36L306 10L312 52L380 50L350 88L376 130L314 124L300 164L248 134L206 170L170 136L112 164L102 128L42 144L52 108z",
				"#ffe27a",
			),
		),
	)
		.holding(words("喔喔喔！", 76, [290, 100], "#d8322c"))
		.at(-6, 466)
		.turned(6);
	/** It wouldn't say a word without water. */
	const bowl = picture(
		"fish in its bowl",
		230,
		220,
		() =>
			shape("M50 24Q-20 90 22 170Q50 214 115 214T208 170Q250 90 180 24z", "#dff3fb") +
			shape("M18 92Q2 140 30 176Q58 208 115 208T200 176Q228 140 212 92Q160 106 115 92T18 92z", "#7cc9ee") +
			hang(icon("tropical-fish", 130), 115, 142) +
			oval(115, 24, 68, 11, "#bfe6f7") +
			line("M44 70Q30 96 34 122", "#ffffff", 8),
	);
	const book = icon("open-book", 110);
	/** What is heard from the left seat and from the right one, turn after turn. */
	const HEARD: readonly (readonly [left: string, right: string])[] = [
		["呼……噜……", "喔喔喔！！"],
		["呼……噜……", "咚！咚！咚！"],
		["呼……噜……", "（踮脚）轰！"],
		["呼……噜……", "咕嘟。"],
		["汪！汪汪！", "咕嘟。"],
		["……", "咕嘟。"],
		["哈——欠。", "（翻了一页）"],
		["我保证不响！", "（又翻一页）"],
	];
	const plate = picture("what is heard", 290, 70, () => box(0, 0, 290, 70, "#fffaf0", 30));
	const heard = group(
		"heard",
		HEARD.map((both, i) =>
			group(
				`${i + 1}`,
				both.map((text, side) =>
					thing("", plate)
						.at(side ? 206 : -206, -404)
						.holding(words(text, 42, [260, 60], 0x4a2c18)),
				),
			).hidden(),
		),
	);

	return {
		row: {
			configId: 4140,
			levelName: "图书馆招人",
			title: "图书馆要招最安静的！\n按铃听一听，请吵的那位回去",
			time: 150,
			tipType: "E",
		},
		card: { at: [0, 60], width: 745 },
		...selectScene(Level4140, {
			place: study({ only: [] }),
			things: () => [
				motto("肃静", "old"),
				thing("", shelf({ width: 730, height: 470 })).at(0, 290),
				person(
					"gong_gong",
					"woman-white-hair",
					{ clothes: "suit", top: "brown" },
					{
						idle: handsOn(posing({ lean: 6, head: 8 }, { face: "straining", watches: "down right" }), {
							left: [-296, 34],
							right: [-46, 24],
							flat: true,
						}),
						listens: posing(
							{ handL: [72, 44], handR: [92, 196], lean: -6, head: -8 },
							{ looks: "down right" },
						),
						startled: shock(),
						"4140_12": adore(),
						"4140_13": rage(),
					},
				)
					.at(-168, -460)
					.scaled(1.66),
				thing("", counter({ width: 800, height: 300 })).at(0, -400),
				thing("", silence).at(0, -404).scaled(0.6),
				taps(
					moving("bell", icon("bellhop-bell", 130), { rings: shake({ sound: null }) }).at(-10, -266),
					Level4140,
					"showWomanAnim",
				),
				seat(
					"nv_zuoL",
					-190,
					["mao", curledCat(), sleep()],
					["gou", "dog", talk({ speed: 1.6 })],
					["wugui", "turtle", breathe()],
					["bianpao", "firecracker", shake()],
				),
				seat(
					"nv_zuoR",
					190,
					["gongji", "rooster", talk({ speed: 1.6 })],
					["gu", "drum", shake()],
					["daxiang", "elephant", shake()],
					["yu", bowl, breathe()],
					["chong", "bug", nod({ thing: book })],
				),
				heard,
			],
			speaker: "gong_gong",
			questions: [
				{
					hint: "谁天不亮就喊？",
					choices: [
						{ onto: "nv_zuoL", says: "猫睡着了，它吵谁了？公鸡，你走！" },
						{ onto: "nv_zuoR", says: "早上四点就喊，不行。" },
					],
				},
				{
					hint: "肚子空空，声音大",
					choices: [
						{ onto: "nv_zuoL", says: "猫？咚咚响的明明是鼓！鼓，你走！" },
						{ onto: "nv_zuoR", says: "肚子里没书，全是响声。" },
					],
				},
				{
					hint: "踮脚也没用",
					choices: [
						{ onto: "nv_zuoL", says: "猫可没踩塌地板！大象，请回！" },
						{ onto: "nv_zuoR", says: "很努力了。可是地板塌了。" },
					],
				},
				{
					hint: "仔细听，谁更轻",
					choices: [
						{ onto: "nv_zuoL", says: "猫，你打呼噜，回家睡吧。" },
						{ onto: "nv_zuoR", says: "小鱼只吐了个泡泡！猫，回家睡去！" },
					],
				},
				{
					hint: "谁见谁都打招呼？",
					choices: [
						{ onto: "nv_zuoL", says: "太热情了，每位读者都要汪一遍。" },
						{ onto: "nv_zuoR", says: "小鱼汪汪叫了？狗，你出去！" },
					],
				},
				{
					hint: "一个泡泡，也是声音",
					choices: [
						{ onto: "nv_zuoL", says: "乌龟三小时没出声！小鱼，请回！" },
						{ onto: "nv_zuoR", says: "泡泡破了，“啵”的一声。可惜。" },
					],
				},
				{
					hint: "打哈欠也算",
					choices: [
						{ onto: "nv_zuoL", says: "憋了三小时，打了个哈欠。" },
						{ onto: "nv_zuoR", says: "人家在看书！打哈欠的，请回！" },
					],
				},
				{
					hint: "这位的保证，你信吗？",
					choices: [
						{ onto: "nv_zuoL", says: "劈里啪啦！……我就知道。" },
						{ onto: "nv_zuoR", says: "你信鞭炮？！快，抱出去！" },
					],
				},
			],
			voices: { gong_gong: "oldWoman", chong: "animal" },
			lines: {
				1: ["gong_gong", "图书馆招管理员，只有一个条件：安静。"],
				2: ["gong_gong", "按一下铃，听听这两位，谁更吵？"],
				21: effect("chicken", "4140_1"),
				22: effect("drum", "4140_2"),
				23: effect("boom", "4140_3"),
				24: effect("bubble", "4140_4"),
				25: effect("bark", "4140_5"),
				26: effect("bubble", "4140_6"),
				27: effect("sigh", "4140_7"),
				28: effect("tick", "4140_8"),
				11: ["gong_gong", "中间请错过人！……你这耳朵得治。"],
				12: ["chong", "（嘘——看到精彩的地方了）"],
				14: ["gong_gong", "先按铃，听完再请！"],
				13: ["gong_gong", "就是你了！……原来是一条书虫！"],
			},
		}),
	};
});
