import { Level4035 } from "../../game/subLevelCode4/Level4035";
import {
	breathe,
	cheer,
	faint,
	hop,
	keeping,
	laugh,
	posing,
	pulledDown,
	shakeHead,
	shock,
	talk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom, corridor } from "../kit/places";
import { box, disc, dots, hang, line, oval, faint as pale, picture, shape } from "../kit/shapes";
import { carpet, crate, door, plant } from "../kit/things";
import { laundry } from "../kit/things/laundry";
import { level } from "../level";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { twoLooks } from "../scene/stage";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

export default level(Level4035, () => {
	const flour = picture(
		"bag of flour",
		150,
		150,
		() =>
			shape("M30 30Q75 16 120 30L132 138Q75 150 18 138z", "#fffaf0") +
			shape("M34 30Q75 42 116 30L108 6Q75 18 42 6z", "#eaddc8") +
			line("M34 31Q75 42 116 31", "#d8323c", 7) +
			hang(icon("sheaf-of-rice", 76), 75, 92),
	);
	const folded = picture(
		"folded shirt",
		150,
		150,
		() =>
			box(22, 24, 106, 118, "#4fb66a", 8) +
			line("M75 40V138", "#3a8f52", 4) +
			dots("#ffffff", 4, [
				[75, 62],
				[75, 88],
				[75, 114],
			]) +
			shape("M42 14H108L96 46L75 32L54 46z", "#6fd08a") +
			line("M24 100H126", "#3a8f52", 3),
	);
	/** For a boy of twelve. */
	const tiny = picture(
		"small suit",
		150,
		150,
		() =>
			shape("M48 40H102L122 58L112 86L100 78V122H50V78L38 86L28 58z", "#9a6be0") +
			shape("M60 40H90L75 74z", "#ffffff") +
			shape("M71 46H79L82 66L75 74L68 66z", "#f0464d") +
			dots("#ffd45e", 3.5, [
				[75, 88],
				[75, 104],
			]),
	);
	const glue = picture(
		"tube of glue",
		150,
		150,
		() =>
			shape("M46 52H104L112 142H38z", "#ffd45e") +
			box(36, 134, 78, 12, "#e0a93a", 3) +
			shape("M62 52L70 24H80L88 52z", "#f0464d") +
			box(54, 78, 42, 34, "#ffffff", 5) +
			hang(icon("hedgehog", 32), 75, 95) +
			disc(75, 14, 9, "#f7f4ee"),
	);
	/** Strong enough to be seen. */
	const stench = picture({ name: "stink", flies: true }, 330, 300, () =>
		[
			["M30 250q-22 -34 6 -62t4 -66", 15],
			["M92 232q-26 -40 8 -74t6 -78t8 -60", 18],
			["M166 214q-24 -36 8 -66t4 -72t10 -54", 18],
			["M236 206q-20 -30 6 -56t4 -58", 15],
		]
			.map(([way, width]) => line(`${way}`, "#6f9a2c", +width + 7) + line(`${way}`, "#b9dc4e", +width))
			.join(""),
	);
	/** They circle him, and keep clear of his face. */
	const swarm = (...at: readonly (readonly [x: number, y: number])[]) =>
		picture(`swarm of ${at.length}`, 340, 300, () =>
			at
				.map(
					([x, y], i) =>
						[
							[-30, 10, 4],
							[-44, 22, 3.5],
							[-50, 38, 3],
							[-46, 54, 2.5],
						]
							.map(([aside, down, r]) => disc(x + aside, y + down, r, "#8f8878"))
							.join("") + hang(icon("fly", 40 + (i % 2) * 8), x, y),
				)
				.join(""),
		);
	/** The boxes stand on the floor, not on the wall. */
	const shadeOfBoxes = picture("shade of the boxes", 250, 44, () =>
		pale(0.32, oval(125, 22, 123, 20, "#3a2418")),
	);
	/** He hasn't tidied up for as long as he hasn't gone out. */
	const mess = [
		thing("", shadeOfBoxes).at(262, -206),
		thing("", crate({ width: 170, height: 130 })).at(282, -140),
		thing("", crate({ width: 130, height: 96 })).at(290, -27),
		thing("", icon("takeout-box", 110)).at(284, 74),
	];
	/** He stands in it up to his knees. */
	const heap = [thing("", laundry).at(10, -306), thing("", icon("steaming-bowl", 130)).at(216, -176)];
	const shut = { width: 250, height: 440 };

	return {
		row: {
			configId: 4035,
			levelName: "丑男逆袭",
			title: "楼下的姑娘约他见面！\n五步，让他变清爽",
			time: 120,
			tipType: "C",
		},
		...selectScene(Level4035, {
			place: bedroom({ time: "dusk", only: ["window", "bed"], wall: "#a9c6d6" }),
			things: (acts) => [
				motto("稳住，别慌", "wood"),
				group("his room", ...mess),
				group(
					"corridor",
					thing("", corridor({ time: "night", only: ["lamps"] })),
					thing("", carpet({ width: 300, height: 90, color: "#8fb87a" })).at(170, -190),
					thing("", plant({ width: 110, height: 200 })).at(330, -60),
				).hidden(),
				twoLooks("door", door(shut), door({ ...shut, open: true }))
					.at(150, 90)
					.hidden(),
				person(
					"meinv",
					"woman",
					{ clothes: "frock", top: "mint" },
					{ idle_dui: cheer, idlecuo: shakeHead, idle: talk },
				)
					.at(165, -160)
					.scaled(1.02)
					.hidden(),
				thing("stench", stench).at(240, 190),
				person(
					"gou",
					"boy",
					{ animal: "dog-face", build: "small" },
					{
						idle: breathe(),
						suffers: posing(
							{ handL: [14, 178], handR: [14, 176], lean: 12 },
							{ face: "sick", watches: "right" },
						),
						right: hop(),
						wrong: faint(),
					},
				)
					.at(-280, -240)
					.scaled(1.05),
				nearer(
					person(
						"nan",
						"man-beard",
						{
							clothes: "tshirt",
							top: "teal",
							face: "tired",
							wears: swarm([40, 70], [304, 130]),
							hat: pulledDown(icon("nest-with-eggs", 158), 20),
						},
						{
							...acts("nan"),
							idle: posing(
								{ handL: [22, 132], handR: [112, 96], lean: 4, head: 6 },
								{ face: "worried", watches: "up right" },
							),
							// Before somebody else notices.
							sniffs: posing(
								{ handL: [70, 42], handR: [112, 262], lean: -6, head: -16 },
								{ face: "sick", watches: "right" },
							),
							glad: laugh(),
							// What he brings stays below his face.
							shocked: keeping(shock(), { handR: [112, 96] }),
						},
						{
							clean: { wears: undefined },
							flies: { wears: swarm([36, 60], [304, 120], [40, 170], [300, 220], [316, 40]) },
							flour: { skin: "grey" },
							bald: { head: "man-bald", hat: undefined },
							spikes: { hat: icon("hedgehog", 150) },
							neat: { head: "man", face: "plain", hat: undefined },
							robe: { clothes: "robe", top: "sky" },
							shirt: { clothes: "shirt", top: "green", bottom: "navy" },
							suit: { clothes: "suit", top: "purple", build: "fat" },
							cactus: { holds: icon("cactus", 130) },
							soap: { holds: icon("soap", 120) },
							flowers: { holds: icon("bouquet", 150) },
							water: { face: "sly" },
							smile: { face: "happy" },
							paper: { face: "sick" },
						},
					)
						.at(10, -215)
						.scaled(1.38),
					1.14,
				),
				group("heap", ...heap),
			],
			speaker: "nan",
			questions: [
				{
					hint: "先解决味道的根本问题",
					asks: "苍蝇都跟着我……先怎么办？",
					choices: [
						{ look: "shower", says: "洗完了！苍蝇闻了闻，失望地走了。" },
						{ look: "lotion-bottle", says: "香水盖住了！苍蝇都来夸我。" },
						{ look: flour, says: "扑点面粉，一笑就掉渣。" },
					],
				},
				{
					hint: "头上的事，交给专业的人",
					asks: "头发像鸟窝，鸟都住进来了。",
					choices: [
						{ look: "scissors", says: "手一抖……再一抖……没了。" },
						{ look: glue, says: "造型定住了，表情也定住了。" },
						{ look: "barber-pole", says: "师傅问剪成什么样，我说：像个人。" },
					],
				},
				{
					hint: "简简单单，干干净净",
					asks: "见姑娘，穿哪件？",
					choices: [
						{ look: "kimono", says: "睡袍舒服，像没起床一样。" },
						{ look: folded, says: "新衬衫！还带着折痕，帅得硬邦邦。" },
						{ look: tiny, says: "弟弟十二岁的西装……别让我喘气。" },
					],
				},
				{
					hint: "第一次见面带什么？",
					asks: "空着手去？总得带点什么。",
					choices: [
						{ look: "cactus", says: "它跟我一样，三个月不用洗。" },
						{ look: "soap", says: "实用！一送就是一箱。" },
						{ look: "bouquet", says: "花店老板说：终于卖出去了。" },
					],
				},
				{
					hint: "见面第一件事，是别吓着人",
					asks: "她一开门，我该做什么？",
					choices: [
						{ look: "hot-beverage", says: "开场白想好了：多喝热水！" },
						{ look: "beaming-face-with-smiling-eyes", plays: laugh(), says: "微笑练了三百遍，嘴角抽筋了。" },
						{ look: "memo", says: "本人身高一米七，血型O……" },
					],
				},
			],
			voices: { nan: "man", meinv: "woman" },
			lines: {
				1: ["nan", "楼下的姑娘说，今晚一定要见我！"],
				3: ["nan", "三个月没出门了……帮帮我！"],
				7: ["nan", "深呼吸……敲门！"],
				2: ["meinv", "哇，你好精神！你是……？"],
				4: ["nan", "我就住你楼上！"],
				5: ["meinv", "太好了！你家漏水，漏到我床上了！"],
				404: ["meinv", "你后面……怎么跟着苍蝇？"],
				405: ["meinv", "你脸上……在掉面粉？"],
				406: ["meinv", "你的头发……自己剪的？"],
				407: ["meinv", "你的头发……会扎人吗？"],
				409: ["meinv", "你穿着睡袍出门？"],
				411: ["meinv", "这西装……是你弟弟的吧？"],
				412: ["meinv", "送我……仙人掌？"],
				413: ["meinv", "一箱……洗衣皂？"],
				415: ["meinv", "你来……叫我多喝热水？"],
				417: ["meinv", "你在门口……背简历？"],
				6: ["meinv", "对不起，我们家不买东西。"],
			},
		}),
	};
});
