import { TallOnly } from "../../game/scripts/toolkit/TallOnly";
import { Level8026 } from "../../game/subLevelCode8/Level8026";
import { adore, cry, hop, keeping, posing, sleep, still, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { lyingFlat, plate } from "../kit/plate";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { conversation, largeBubbles, listening, replyButtons, talkTable } from "../scene/replies";
import { stage } from "../scene/stage";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";

export default level(Level8026, () => {
	/** It has been hanging behind him all the time. */
	const reminder = picture({ name: "calendar with a day in a heart", hangs: "on a nail" }, 136, 176, () =>
		[
			box(0, 8, 136, 168, "#fffaf0", 10),
			box(0, 8, 136, 42, "#e0483f", 10),
			times(12, (i) => box(14 + (i % 4) * 29, 64 + Math.floor(i / 4) * 34, 20, 18, "#dccfba", 4)),
			at(60, 84, markup(icon("red-heart", 62))),
			line("M40 0V20M96 0V20", "#7a4a35", 7),
		].join(""),
	);
	/** His reward. */
	const RIMS = ["#e8604c", "#f0a92f", "#58b368", "#3f8fd8", "#9a6be0", "#e8609c", "#c98752", "#3aa8a0"];
	const dishes = picture("dishes", 150, 360, () =>
		times(8, (i) => {
			const [x, y] = [10 + ((i * 7) % 3) * 6, 322 - i * 40];
			return (
				shape(`M${x} ${y - 22}h118q-4 50 -40 56h-38q-36 -6 -40 -56z`, i % 2 ? "#ffffff" : "#e9eef4") +
				box(x + 1, y - 16, 116, 9, RIMS[i], 4) +
				oval(x + 59, y - 22, 59, 9, i % 2 ? "#dfe6ee" : "#cbd6e2")
			);
		}),
	);

	/** What she has packed for his night outside: a rolled quilt with its straps, and a pillow. */
	const bedding = picture(
		"bedding for the balcony",
		440,
		190,
		() =>
			faint(0.3, oval(220, 174, 214, 14, "#1d2b2a")) +
			box(16, 62, 330, 112, "#4f86c6", 54) +
			box(16, 62, 330, 46, "#78a8e0", 23) +
			oval(326, 118, 38, 56, "#e9eef8") +
			line("M326 84Q352 90 350 120T326 150T304 120T326 102T336 120", "#8fa9d0", 7) +
			[104, 224]
				.map((x) => line(`M${x} 64Q${x - 16} 118 ${x} 172`, "#8a5230", 13) + disc(x - 8, 112, 11, "#f2c46a"))
				.join("") +
			shape(
				"M60 16Q160 0 270 14Q286 20 280 42Q276 66 268 74Q160 64 62 76Q46 70 50 44Q46 22 60 16z",
				"#fff6e6",
			) +
			line("M70 30Q84 42 104 42M262 28Q246 40 226 40M78 66Q160 54 252 64", "#dccbb2", 5),
	);
	/** And here he washes what he has won. */
	const tub = picture(
		"washing-up tub",
		400,
		200,
		() =>
			faint(0.3, oval(200, 188, 180, 12, "#1d2b2a")) +
			[
				[112, 62, "#fffdf6"],
				[176, 46, "#e9eef4"],
				[246, 58, "#fffdf6"],
			]
				.map(
					([x, y, color]) =>
						disc(+x!, +y!, 46, "#c4d0de") +
						disc(+x!, +y!, 42, color as "#ffffff") +
						disc(+x!, +y!, 26, "#dbe4ee"),
				)
				.join("") +
			shape("M34 84H366L336 178Q332 190 318 190H82Q68 190 64 178z", "#e8604c") +
			shape("M34 84H366L360 104H40z", "#ff8f7a") +
			times(9, (i) => disc(56 + i * 36, 82 - (i % 3) * 7, 22 + (i % 2) * 6, i % 2 ? "#ffffff" : "#e6f4fb")) +
			[
				[330, 30, 11],
				[52, 34, 8],
				[300, 8, 7],
			]
				.map(([x, y, r]) => faint(0.8, disc(x!, y!, r!, "#ffffff")))
				.join(""),
	);

	/** She comes so near that he can count her lashes. */
	const WAITS = { handL: [70, 44], handR: [104, 40], lean: 10, head: 4 } as const;

	/** It can't look at that, but for one eye. */
	const hidesEyes = picture("dog behind its paws", 250, 250, () =>
		at(
			0,
			0,
			hang(icon("dog-face", 100), 50, 50) +
				[
					[31, 42, 20],
					[66, 50, -16],
				]
					.map(([x, y, turn]) =>
						at(
							x!,
							y!,
							line("M0 6V46", "#a85f26", 25) +
								line("M0 6V46", "#f0a04f", 21) +
								oval(0, 0, 14, 12, "#ffd9a0") +
								line("M-5 -10V-3M5 -10V-3", "#a85f26", 2),
							1,
							turn,
						),
					)
					.join(""),
			2.5,
		),
	);

	return {
		row: {
			configId: 8026,
			levelName: "送命题",
			title: "小心回答她的八个问题",
			time: 0,
			tipType: "E",
		},
		card: { at: [0, 54], width: 745 },
		...stage({
			place: diningRoom({ time: "dusk", wall: "#7fa3b8", without: ["table", "clock"] }),
			things: [
				taps(thing("reminder", reminder), Level8026, "peep", "", { anyhow: true })
					.at(292, 610)
					.with(TallOnly),
				nearer(
					person(
						"nan",
						"man",
						{ clothes: "tshirt", top: "green", bottom: "navy" },
						{
							idle: posing(
								{ handL: [70, 36], handR: [30, 88], lean: 7, head: -4 },
								{ face: "scared", looks: "right" },
							),
							idle2: talk,
							loves: adore({ length: 2.4 }),
							// Between her hair and the bowls is just room for his face.
							weeps: keeping(cry(), { lean: 0, sway: 0 }),
						},
					)
						.at(-214, -215)
						.scaled(1.2),
					1.12,
				),
				nearer(
					person(
						"nv",
						"woman-curly-hair",
						{ clothes: "gown", top: "red" },
						{
							idie: posing(WAITS, { looks: "left", mouth: "smirk" }),
							idie2: posing({ ...WAITS, head: 3 }, { looks: "left", talks: true }),
							...listening,
						},
						{ angry: { face: "angry" } },
					)
						.at(214, -215)
						.scaled(1.2),
					1.12,
				),
				// Between the two, its chin on the edge of the table. It grows with them.
				nearer(
					animal(
						"dog",
						hidesEyes,
						{ size: 250, shadow: false },
						{
							idle: still(),
							proud: hop({ length: 2, shows: icon("dog-face", 250) }),
							sleeps: sleep({ length: 2.4 }),
						},
					).at(-34, -196),
					1.12,
					-215,
				),
				talkTable(
					"#4f9a8c",
					[icon("wine-glass", 84), -318],
					[icon("wine-glass", 84), 170],
					[icon("mobile-phone", 84), 320],
				),
				thing("bed", bedding).at(-50, -436).hidden(),
				thing("wenzi", icon("mosquito", 130)).at(236, -400).hidden(),
				thing("tub", tub).at(-40, -432).hidden(),
				thing("dress", lyingFlat(icon("dress", 110)))
					.at(60, -182)
					.hidden(),
				thing("fish", plate(lyingFlat(icon("fish", 116)))).at(-216, -180),
				group(
					"rice",
					[
						[26, -176],
						[108, -176],
						[67, -122],
					].map(([x, y]) => thing("", icon("cooked-rice", 84)).at(x!, y!)),
				).hidden(),
				thing("call", icon("red-heart", 80)).at(322, -112).hidden(),
				thing("wan", dishes).at(-300, -14).hidden(),
			],
			bubbles: ["nan", "nv"],
			bubbleLook: largeBubbles,
			beside: [replyButtons(Level8026)],
		}),
		...conversation(new Level8026().jsonArr, {
			voices: { nan: "man", nv: "woman" },
			asks: "nv",
			replies: "nan",
			rounds: [
				{
					ask: "我和小狗一起掉进河里，你先救谁？",
					replies: [
						["先救小狗", "先救小狗，它比较轻！"],
						["先救你", "先救你！小狗自己会游，还游得比我快。"],
						["先拍个视频", "别动！我先拍个视频！"],
					],
					smile: "狗会游泳",
				},
				{
					ask: "今天的我，有什么不一样？",
					replies: [
						["比昨天更好看", "比昨天更好看！昨天已经满分了。"],
						["你终于洗头了", "我知道！你终于洗头了！"],
						["没什么不一样", "没什么不一样啊，跟去年也一样。"],
					],
					smile: "天天有效",
				},
				{
					ask: "红裙子好看，还是蓝裙子好看？",
					replies: [
						["不都是布吗", "不都是布吗？"],
						["能退的那条", "哪条能退，哪条就好看！"],
						["你穿的那条", "你穿哪条，哪条就好看！"],
					],
					smile: "千万别选颜色",
				},
				{
					ask: "我做的鱼，咸不咸？",
					replies: [
						["正好下饭", "正好下饭！我能吃三碗！"],
						["海水都没这么咸", "这鱼在海里，都没这么咸过！"],
						["我去喝口水", "我先去喝口水……喝一桶。"],
					],
					smile: "多盛两碗饭",
				},
				{
					ask: "我们的纪念日是哪天？",
					replies: [
						["每一天都是", "跟你在一起，每一天都是！"],
						["我问问手机", "等等，我问问手机……"],
						["什么纪念日？", "什么纪念日？放假吗？"],
					],
					smile: "礼物也天天送？",
				},
				{
					ask: "我睡觉打呼噜吗？",
					replies: [
						["楼下以为在装修", "不大，楼下只是以为咱家在装修。"],
						["像拖拉机", "像拖拉机，还是上坡的！"],
						["像小猫唱歌", "像小猫唱歌，没有它我睡不着！"],
					],
					smile: "小猫嗓门大",
				},
				{
					ask: "你手机里的“宝贝”，是谁？",
					replies: [
						["哪一个宝贝？", "你问的是哪一个宝贝？"],
						["就是你呀", "就是你呀！你打一个试试？"],
						["楼下烤鸭店", "楼下烤鸭店，他们家的鸭子真宝贝……"],
					],
					smile: "要答得快",
				},
				{
					ask: "最后一题：我刚才为什么生气？",
					replies: [
						["你生气了？", "啊？你刚才生气了？"],
						["都是我的错", "不知道，但一定是我的错！"],
						["因为你饿了", "因为你饿了，吃饱就好了！"],
					],
					smile: "别问错在哪",
				},
			],
			lines: {
				33: ["nv", "今晚你睡阳台！记得跟蚊子说晚安。"],
				34: ["nv", "全对！奖励你……洗这八个碗！"],
				36: ["nan", "……能不能再答八题？"],
				37: ["nv", "不许偷看日历！自己想！"],
				1001: effect("phone", "8026_phone"),
				35: ["nv", "我问你八个问题，想好了再说！"],
			},
		}),
	};
});
