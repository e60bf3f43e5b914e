import { Level8001 } from "../../game/subLevelCode8/Level8001";
import { beHit, eat, keeping, laugh, posing, rage, sulk } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { lyingFlat, plate } from "../kit/plate";
import { at, disc, faint, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { lamp, windowFrame } from "../kit/things";
import { toque } from "../kit/things/toque";
import { luckySign } from "../kit/written";
import { level } from "../level";
import { duel, lifeBars, news } from "../scene/duel";
import { moods, person } from "../scene/people";
import { talkTable } from "../scene/replies";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level8001, () => {
	/** New Year's Eve, as it is seen through the window. */
	const bursts = picture("fireworks outside", 180, 150, () =>
		[
			[42, 50, 34, "#ffd75e"],
			[134, 34, 26, "#ff8fa8"],
			[128, 108, 30, "#8fe3ff"],
		]
			.map(([x, y, size, color]) =>
				times(10, (i) => {
					const [across, up] = [Math.cos((i * Math.PI) / 5), Math.sin((i * Math.PI) / 5)];
					const at = (share: number) => `${+x + across * +size * share} ${+y + up * +size * share}`;
					return line(`M${at(0.35)}L${at(1)}`, `${color}`, 5);
				}),
			)
			.join(""),
	);

	/** It lies across her chest, its head in the crook of one arm. */
	const inArms = picture("baby in arms", 230, 250, () =>
		[
			shape("M56 128Q100 106 142 128Q172 148 172 182Q162 222 120 222Q62 216 40 176z", "#8fd0f0"),
			shape("M62 196Q118 214 172 182Q162 222 120 222Q84 218 62 196z", "#6db3d8"),
			line("M112 118Q128 152 108 186M112 168Q136 174 160 158", "#6db3d8", 6),
			at(
				80,
				140,
				[
					disc(-46, 6, 10, "#f4bf9f") + disc(46, 6, 10, "#f4bf9f"),
					oval(0, 2, 47, 43, "#ffdcc2"),
					line("M-4 -38Q-14 -54 2 -58Q14 -56 8 -46", "#5a3826", 6),
					[-19, 19]
						.map(
							(x) =>
								disc(x, 2, 8, "#3a241c") +
								disc(x + 3, -1, 3, "#ffffff") +
								faint(0.5, oval(x * 1.55, 17, 9, 6, "#ff8f8f")),
						)
						.join(""),
					// It sucks, and says nothing.
					disc(0, 21, 13, "#fff3b8") + disc(0, 21, 7, "#f2b23c"),
				].join(""),
				0.88,
				-24,
			),
		].join(""),
	);

	/** Low enough for a baby on them. */
	const CRADLING = { handL: [34, 26], handR: [12, 40] } as const;

	return {
		row: {
			configId: 8001,
			levelName: "年夜饭大战",
			title: "三姑问十句，句句顶回去！\n一句都不能输",
			time: 0,
			tipType: "C",
			lists: ["主编推荐", "对话选择"],
		},
		card: { at: [0, 0], width: 740 },
		clips: [effect("slap", "8001_42"), effect("gong", "8001_43")],
		...duel(
			Level8001,
			{
				place: diningRoom({ only: [], ownLamp: true, seed: 3 }),
				things: [
					higher(
						thing("", windowFrame({ width: 210, height: 256, time: "night", sun: false })).at(-262, 324),
					),
					higher(thing("", bursts).at(-262, 364)),
					higher(thing("", lamp({ style: "hanging", height: 700 })).at(-92, 760)),
					higher(thing("", luckySign(120)).at(262, 372)),
					higher(thing("rv", icon("minibus", 88)).at(-308, 291)).hidden(),
					thing("luggage", icon("luggage", 120)).at(55, -62).hidden(),
					nearer(
						person(
							"nv2",
							"woman-blonde-hair",
							{ clothes: "frock", top: "purple", wears: inArms },
							{
								idle: posing(
									{ ...CRADLING, lean: 3, head: 9 },
									{ face: "content", watches: "down", carries: true },
								),
								dengyan: sulk,
							},
							{ free: { wears: undefined } },
						)
							.at(-262, -206)
							.scaled(0.9),
					),
					nearer(
						person(
							"nv1",
							"woman",
							{ clothes: "tshirt", top: "sky" },
							{
								idle: posing({ ...CRADLING, lean: 3, head: 4 }, { face: "sly", looks: "right" }),
								hit: beHit,
								happy: keeping(laugh(), CRADLING),
							},
							{ baby: { wears: inArms } },
						)
							.at(-76, -240)
							.scaled(0.94),
					),
					nearer(
						person(
							"nv3",
							"old-woman",
							{ clothes: "tunic", top: "red", build: "fat", face: "sly" },
							{
								idle: posing(
									// She leans over the food, and will have an answer.
									{ handL: [112, 112], handR: [50, 66], lean: 5, head: 4 },
									{ face: "sly", looks: "left" },
								),
								angry: rage,
								happy: laugh,
								"gives in": eat({ thing: icon("microphone", 110), face: "happy", sound: null }),
							},
							{
								...moods("tired"),
								cook: { hat: toque },
								sings: { holds: icon("microphone", 110), holdsIn: "left" },
								"empty-handed": { holds: undefined },
							},
						)
							.at(212, -220)
							.scaled(1),
					),
					talkTable(
						"#e2583f",
						[plate(lyingFlat(icon("lobster", 112))), -300],
						[plate(icon("dumpling", 76)), -196],
						[plate(lyingFlat(icon("poultry-leg", 90))), -72],
						[icon("teapot", 84), 110],
						[icon("pot-of-food", 124), 210],
						[icon("steaming-bowl", 90), 304],
					),
					thing("envelope", icon("red-envelope", 90)).at(-205, -168).turned(-10).hidden(),
					thing("fat meat", plate(icon("meat-on-bone", 110)))
						.at(45, -150)
						.hidden(),
				],
				bubbles: ["nv1", "nv3"],
				beside: [...lifeBars("小美", "三姑"), news("家族快报", "一句没接住，相亲十八场！", "calendar")],
			},
			{
				voices: { nv1: "woman", nv3: "oldWoman" },
				asks: "nv3",
				replies: "nv1",
				rounds: [
					{
						ask: "小美啊，现在一个月挣多少钱呀？",
						replies: ["三千五，月底喝粥", "够花，就差您的红包了", "三万！全存着呢"],
						right: 2,
						smile: "先收钱",
						leaves: { shows: ["envelope"] },
					},
					{
						ask: "有对象了没有？怎么不带回来？",
						replies: ["有！在手机里充电呢", "没有，三姑快帮我找", "有，初二带来您审"],
						right: 1,
						smile: "电量满格",
					},
					{
						ask: "你表妹都生二胎了，你就不急？",
						replies: ["急！我明天就生", "急得我睡不着", "她生我抱，多省事"],
						right: 3,
						smile: "胳膊够长",
						leaves: { wears: { nv1: "baby", nv2: "free" } },
					},
					{
						ask: "哎哟，你怎么又胖了一圈？",
						replies: ["我一顿吃八碗呢", "都怪您做菜太香", "那我今晚不吃了"],
						right: 2,
						smile: "罪证在盘里",
						leaves: { wears: { nv3: "cook" } },
					},
					{
						ask: "我给你介绍一个，有房有车！",
						replies: ["房车？他住停车场吗", "行，今晚就见", "好呀，婚礼定哪天"],
						right: 1,
						smile: "车位另算",
						leaves: { shows: ["rv"] },
					},
					{
						ask: "那你自己买房了没有呀？",
						replies: ["没有，我睡公园", "买了！您来住一年", "没有，我搬去您家？"],
						right: 3,
						smile: "鞋都换好了",
						leaves: { shows: ["luggage"] },
					},
					{
						ask: "来，给大家唱个歌，助助兴！",
						replies: ["下面有请三姑！", "好，我唱三个小时", "我只会哭，行吗"],
						right: 1,
						smile: "掌声！",
						leaves: { wears: { nv3: "sings" } },
					},
					{
						ask: "天天对着电脑，能有什么出息？",
						replies: ["没出息，明天就辞职", "您的手机谁修好的？", "对，我回家种地去"],
						right: 2,
						smile: "修理费还欠着",
						leaves: { wears: { nv3: "tired" } },
					},
					{
						ask: "来，剩下的肥肉都归你！",
						replies: ["好，盘子我也吃了", "再来一盘，我打包", "表妹刚生完，她先补"],
						right: 3,
						smile: "谦让是美德",
						leaves: { shows: ["fat meat"] },
					},
					{
						ask: "明年你再不结婚，我可不来了！",
						replies: ["我这就出门找人结", "您不来，红包谁发呀", "您别生气，我去相亲"],
						right: 2,
						smile: "这句最管用",
					},
				],
				lines: {
					41: ["", "第一场，明早六点！三姑连闹钟都给你上好了！"],
					44: ["nv3", "说不过你！那我唱：恭喜恭喜——"],
				},
			},
		),
	};
});
