import { Level8003 } from "../../game/subLevelCode8/Level8003";
import { animalEye } from "../kit/animalEye";
import { beHit, cheer, holdingOn, posing, shock, wave } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { oldStreet } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { effect } from "../kit/sounds";
import { arrow } from "../kit/things/arrow";
import { level } from "../level";
import { banner } from "../scene/banner";
import { duel, hearts, news } from "../scene/duel";
import { moods, person, stages } from "../scene/people";
import { nearer } from "../scene/tall";
import { thing } from "../scene/thing";

export default level(Level8003, () => {
	/** The street behind them lies in the sun. */
	const morning = softLight("sunlit street", 780, 740, "#fff3cf", 0.9);

	/** Aimed at what he boasts of: its grip is in the middle, and the string goes back to her other hand. */
	const drawnBow = picture({ name: "drawn bow", held: grip() }, 480, 480, () =>
		at(
			240,
			240,
			line("M-44 -150L-196 0L-44 150", "#5a3420", 7) +
				line("M-44 -150L-196 0L-44 150", "#fff4e2", 4) +
				line("M-56 -158Q-40 -156 -34 -138Q8 -92 10 -36V36Q8 92 -34 138Q-40 156 -56 158", "#7a3f22", 17) +
				line("M-32 -132Q6 -90 8 -38M-32 132Q6 90 8 38", "#d08a4e", 6) +
				box(0, -30, 20, 60, "#c9303c", 8) +
				line("M-196 0H48", "#c98752", 8) +
				shape("M40 -20L92 0L40 20L50 0z", "#5f6878") +
				shape("M-176 0L-196 -16H-150L-130 0L-150 16H-196z", "#f0464d"),
			0.74,
			-17,
		),
	);
	/** Like an archer: one arm straight out, the other hand at the string. */
	const aims = (talks = false) =>
		posing(
			{ handL: [-24, 146], handR: [146, 212], lean: 10, head: -2, legL: -12, legR: 10 },
			{ face: "cross", watches: "up right", carries: true, talks },
		);

	const limb = (x: number, isFar: boolean) =>
		line(`M${x} -4L${x * 1.06} 36`, isFar ? "#664638" : "#8f6a5b", 24) +
		line(`M${x * 1.06 - 5} 44h10`, "#3f2a26", 17);
	/** It has never been so high up. */
	const head = at(
		-96,
		-74,
		line("M-26 -30Q-48 -40 -42 -64M22 -34Q42 -48 32 -70", "#f3dcae", 12) +
			shape("M-32 -24Q-58 -40 -78 -24Q-66 0 -36 -4zM30 -28Q56 -46 76 -32Q66 -6 36 -8z", "#775447") +
			shape("M-38 -20Q-56 -30 -68 -21Q-58 -8 -40 -10zM38 -24Q56 -36 66 -29Q58 -14 40 -14z", "#c98f7c") +
			oval(0, 0, 42, 42, "#9c7666") +
			oval(-4, 28, 36, 24, "#e3bfa9") +
			shape(
				"M-22 -36Q-20 -52 -2 -48Q16 -54 22 -36Q14 -30 10 -22Q4 -32 -1 -20Q-8 -32 -13 -23Q-16 -32 -22 -36z",
				"#6a483c",
			) +
			animalEye(-18, -9, 16, { looks: [0, 0.9], open: 1.2 }) +
			animalEye(18, -9, 16, { looks: [0, 0.9], open: 1.2 }) +
			disc(-16, 20, 4, "#8a5a50") +
			disc(8, 20, 4, "#8a5a50") +
			line("M-20 37q5 -8 10 0t10 0t10 0", "#6b2f38", 5),
	);
	/** On which it lies, in its picture. */
	const BELLY = [178, 200] as const;
	/** Who boasts blows up an ox, as people say; his gets smaller with every hole, and weighs no more than a balloon. */
	const blownUp = (holes: number) =>
		picture(`ox with ${holes} holes`, 320, 300, () =>
			at(
				...BELLY,
				// The knot by which it was blown up, and a tail.
				shape("M92 -66L122 -82L118 -44z", "#5d4036") +
					line("M88 -50Q116 -34 108 -2", "#5d4036", 7) +
					[-70, 46, 74, -42].map((x) => limb(x, x > -50 && x < 50)).join("") +
					// It sags on both sides of his palm.
					shape(
						"M-88 -24Q-100 -104 -34 -120Q0 -126 38 -120Q108 -104 98 -22Q94 16 64 18Q42 18 28 -2Q0 -12 -26 -2Q-42 20 -66 16Q-86 10 -88 -24z",
						"#8f6a5b",
					) +
					shape(
						"M98 -22Q94 16 64 18Q42 18 28 -2Q0 -12 -26 -2Q-42 20 -66 16Q-20 -22 30 -26Q74 -30 98 -22z",
						"#775447",
					) +
					shape("M-24 -110Q30 -122 68 -96Q82 -84 86 -62Q58 -96 18 -94Q-8 -94 -24 -110z", "#b08a7a") +
					head +
					times(Math.ceil(holes / 3), (i) =>
						at(-26 + i * 32, -74 + (i % 2) * 30, markup(icon("adhesive-bandage", 40))),
					),
				1.04 - holes * 0.043,
			),
		);
	/** Where he has it. */
	const PALM = [112, 228] as const;
	const rosette = picture(
		"bridegroom's flower",
		110,
		110,
		() =>
			times(8, (i) =>
				disc(55 + 32 * Math.cos((i * Math.PI) / 4), 55 + 32 * Math.sin((i * Math.PI) / 4), 22, "#f0464d"),
			) + disc(55, 55, 24, "#c9252f"),
	);

	return {
		row: {
			configId: 8003,
			levelName: "比武招亲",
			title: "公主只嫁不吹牛的！\n他吹一句，你射穿一句",
			time: 0,
			tipType: "C",
		},
		card: { at: [0, 100], width: 660 },
		clips: [effect("whoosh", "8003_42"), effect("hit", "8003_43"), effect("slap", "8003_44")],
		...duel(
			Level8003,
			{
				place: oldStreet(),
				things: [
					thing("", morning).at(60, 40),
					banner("比武招亲", 40, 664),
					thing("ladder", icon("ladder", 300)).at(60, -60).hidden(),
					nearer(
						person(
							"role1",
							"princess",
							{ clothes: "robe", top: "red", holds: drawnBow },
							{
								idle: aims(),
								talk: aims(true),
								hit: beHit,
								wins: cheer({ thing: null }),
							},
						)
							.at(-222, -215)
							.scaled(0.98),
						1.06,
					),
					// His hand lies before its belly.
					nearer(stages("boast", 10, blownUp).at(50, 72), 1.06, -215).inSight(),
					nearer(
						person(
							"role2",
							"person-with-skullcap",
							{ clothes: "robe", top: "gold", build: "fat" },
							{
								idle: holdingOn(posing({ handR: [34, 96], lean: -7, head: -6 }, { face: "straining" }), PALM),
								talk: holdingOn(
									posing({ handR: [34, 96], lean: -9, head: -8 }, { face: "straining", talks: true }),
									PALM,
								),
								angry: holdingOn(shock(), PALM),
								likes: wave({ face: "loving" }),
								gloats: holdingOn(wave({ face: "loving" }), PALM),
							},
							{ ...moods("tired"), honest: { wears: rosette } },
						)
							.at(236, -215)
							.scaled(0.98),
						1.06,
					),
					thing("horse", icon("turtle", 120)).at(318, -172).hidden(),
					thing("jian", arrow()).above(15).hidden(),
				],
				bubbles: ["role1", "role2"],
				beside: [hearts(-220), news("皇城小报", "公主信了大话，嫁到牛皮庄！", "ox")],
			},
			{
				voices: { role1: "girl", role2: "man" },
				asks: "role2",
				replies: "role1",
				rounds: [
					{
						ask: "在下力大无穷，能单手举起一头牛！",
						replies: ["好厉害，嫁了嫁了！", "那牛吃什么长大的？", "先把你自己举起来"],
						right: 3,
						smile: "公主等着看",
					},
					{
						ask: "我三岁会写诗，五岁中状元！",
						replies: ["六岁就全忘光了？", "状元郎，请上座！", "呀，我才会写名字"],
						right: 1,
						smile: "脑子放假了",
					},
					{
						ask: "我家院子大，三天走不到头！",
						replies: ["快带我去逛逛！", "迷路就说迷路", "我带上三天的饼"],
						right: 2,
						smile: "出门带干粮",
					},
					{
						ask: "我的马最快！昨天出发，前天就到！",
						replies: ["那你怎么今天才来", "这匹马卖不卖？", "前天我不在家呀"],
						right: 1,
						smile: "马也糊涂了",
						leaves: { shows: ["horse"] },
					},
					{
						ask: "我一顿只吃半碗饭，身轻如燕！",
						replies: ["我也要吃半碗！", "真苗条，教教我！", "你的腰带不同意"],
						right: 3,
						smile: "腰带很诚实",
					},
					{
						ask: "为了公主，我愿去天上摘月亮！",
						replies: ["要圆的，不要弯的", "梯子在后院，请吧", "好感动，现在就嫁！"],
						right: 2,
						smile: "别忘了带篮子",
						leaves: { shows: ["ladder"] },
					},
					{
						ask: "我打遍天下，没有一个对手！",
						replies: ["因为没人认识你", "师父，请收下我！", "大侠，保护我一生"],
						right: 1,
						smile: "朋友也没有",
						leaves: { wears: { role2: "tired" } },
					},
					{
						ask: "我这个人，从来不说一句假话！",
						replies: ["太好了，我最信你", "我也是，真巧呀！", "这句就是"],
						right: 3,
						smile: "当场戳穿",
					},
					{
						ask: "全城的人都说，我长得最俊！",
						replies: ["你娘生了一城人？", "哇，让我多看两眼！", "那我也跟着说"],
						right: 1,
						smile: "大娘辛苦了",
					},
					{
						ask: "那……公主到底想嫁什么样的人？",
						replies: ["会吹牛的，带上牛", "会说“我不会”的", "就你吧，我说累了"],
						right: 2,
						smile: "这句最难得",
					},
				],
				lines: {
					41: ["", "新郎说院子三天走不完，公主十步就走完了！"],
					44: ["role2", "举牛、写诗、摘月亮……我都不会。"],
					45: ["role1", "会说“不会”？就你了！"],
				},
			},
		),
	};
});
