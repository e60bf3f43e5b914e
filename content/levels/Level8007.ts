/*
 * Sets up a quarrel at a hospital counter: a loud father makes ten claims and a doctor has three
 * replies to choose from for each. Drawings made at the top become things and looks in the scene,
 * and duel() joins that scene to the rounds of talk. Right replies can change what stands there,
 * by showing a hidden thing or by giving a person another look, and both are found by name. The
 * last claim has no right reply and is settled with the baby's scan from the shelf.
 */
import { Level8007 } from "../../game/subLevelCode8/Level8007";
import { ail, breathe, laugh, point, portrait, posing, rage, shock, sulk, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { hospital } from "../kit/places";
import { at, box, disc, line, markup, picture, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { shelf } from "../kit/things";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { duel, hearts } from "../scene/duel";
import { person, uneasy } from "../scene/people";
import { talkCounter } from "../scene/replies";
import { higher, nearer } from "../scene/tall";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

/**
 * The scan is placed twice, small on the shelf and hidden at 1.4 times the size, so one change
 * reaches both. Its headphone band ends at x 36 and 114, the middles of the two pads, which are 24
 * wide and start at 24 and 102. On the shelf its lower edge is 349 - 75 = 274 against the shelf's
 * top at 262 + 11 = 273. Both go through higher() with 100, and unequal values would part them.
 */
export default level(Level8007, () => {
	/** The baby has heard enough. */
	const scan = picture(
		"scan",
		150,
		150,
		() =>
			box(0, 0, 150, 150, "#20283f", 12) +
			shape("M75 6L146 132Q75 158 4 132z", "#4c5f80") +
			at(35, 42, markup(portrait("baby", 80))) +
			line("M36 86Q34 38 75 38Q116 38 114 86", "#ff6b57", 9) +
			box(24, 70, 24, 38, "#ff6b57", 11) +
			box(102, 70, 24, 38, "#ff6b57", 11),
	);

	/** Round her neck: both ear tubes come down over the collar, and the chest piece hangs at its end. */
	const stethoscope = picture(
		"stethoscope round the neck",
		96,
		130,
		() =>
			line("M14 6Q16 44 44 58Q74 46 82 6", "#3b4f78", 8) +
			line("M44 58Q48 84 66 92", "#3b4f78", 8) +
			disc(70, 98, 17, "#8b98ab") +
			disc(70, 98, 10, "#dfe7ef"),
	);

	// The root starts at y 62, the very bottom of the picture, so no gap is left under it when it
	// is worn as a hat. It belongs to role1's hair look, which round five puts on him through
	// leaves.wears; the word hair must be the same in both places.
	const oneHair = picture("one hair", 130, 62, () => line("M62 62Q46 30 70 26Q94 22 86 6", "#3a2b26", 7));

	// Turned round for role1's doctor look, which holds it in the left hand. The woman he faces
	// stands to his left, at x -258 against his 46.
	const loudspeaker = otherWay(icon("loudspeaker", 100));

	/** Hangs over whoever is loudest. */
	const sign = picture(
		{ name: "sign", tells: true },
		250,
		84,
		() => box(0, 0, 250, 84, "#6fb7d0", 18) + box(7, 7, 236, 70, "#ffffff", 12),
	);

	/** On his way to the front of the queue. */
	const LUNGE = { handL: [108, 104], handR: [84, 36], lean: 9, head: -3 } as const;

	return {
		row: {
			configId: 8007,
			levelName: "无礼爸爸",
			title: "这位爸爸，比医生还懂！\n十句话，让他小声点",
			time: 0,
			tipType: "C",
		},
		clips: [effect("pop", "8006_44")],
		...duel(
			Level8007,
			{
				place: hospital({ only: [] }),
				things: [
					higher(thing("", sign).at(150, 492), 150).holding(
						thing("", icon("muted-speaker", 58)).at(-82, 0),
						words("请小声", 40, [150, 50], 0x2f6f8f).at(30, 2),
					),
					higher(thing("", shelf({ width: 190, height: 22 })).at(-250, 262), 100),
					higher(thing("bchao", scan).at(-250, 349).inSight(), 100),
					nearer(
						person(
							"grandpa",
							"old-man",
							{ clothes: "tunic", top: "brown" },
							{ idle: sulk, talk: rage, laughs: laugh },
						)
							.at(196, -40)
							.scaled(0.92)
							.hidden(),
						1.16,
						-205,
					),
					nearer(
						uneasy(
							person(
								"role2",
								"woman",
								{ clothes: "uniform", top: "white", wears: stethoscope },
								{
									idle: posing(
										{ handL: [66, 60], handR: [98, 204], lean: 9, head: 4 },
										{ face: "scared", looks: "right" },
									),
									idle3: talk,
									idle_laugh: laugh,
									idle2: ail({ length: 1.6 }),
									idle4: point,
								},
								{ dismissed: { wears: undefined } },
							),
						)
							.at(-258, -205)
							.scaled(1.04),
						1.12,
					),
					nearer(
						person(
							"role1",
							"man-bald",
							{ clothes: "tshirt", top: "orange", build: "fat", face: "cross" },
							{
								idle: posing(LUNGE, { face: "angry", watches: "left" }),
								idle2: posing({ ...LUNGE, head: 2 }, { face: "angry", watches: "left", talks: true }),
								calls: talk({ side: "left" }),
								idle3: shock,
								idle_laugh: laugh,
								ashamed: breathe({ face: "shy" }),
							},
							{
								hair: { hat: oneHair },
								doctor: {
									clothes: "uniform",
									top: "white",
									wears: icon("stethoscope", 100),
									holds: loudspeaker,
									holdsIn: "left",
								},
							},
						)
							.at(46, -205)
							.scaled(1.1),
						1.16,
					),
					nearer(
						person(
							"mama",
							"woman-curly-hair",
							{ clothes: "tunic", top: "yellow", build: "fat" },
							{
								idle: posing(
									{ handL: [146, 116], handR: [70, 104], lean: -12, head: 6 },
									{ face: "straining", watches: "left", carries: true },
								),
								laughs: laugh,
							},
						)
							.at(246, -215)
							.scaled(0.92),
						1.08,
					),
					thing("bchao large", scan).at(-245, 372).scaled(1.4).hidden().inSight(),
					talkCounter(
						"#8fcfc4",
						[flat(icon("thermometer", 110), 20), -300],
						[flat(icon("memo", 110)), -70],
						[icon("lollipop", 76), 0],
					),
					thing("pills", icon("pill", 70)).at(-235, -178).hidden(),
					thing("melon", icon("watermelon", 130)).at(272, -150).hidden(),
				],
				bubbles: ["role1", "role2", "grandpa"],
				beside: [hearts(-235)],
			},
			{
				voices: { role1: "man", role2: "woman", grandpa: "oldMan" },
				asks: "role1",
				replies: "role2",
				rounds: [
					{
						ask: "让一让！我很急！我要插队！",
						replies: ["您请，大家让让！", "可以，从队尾插", "别急，我先睡会儿"],
						right: 2,
						smile: "队尾欢迎您",
					},
					{
						ask: "你这么年轻，会看病吗？",
						replies: ["年轻快好了，别急", "不会，我送外卖的", "我也没底，试试呗"],
						right: 1,
						smile: "也给您治治急",
					},
					{
						ask: "我上网查过了，我比你懂！",
						replies: ["哪个网？教教我", "完了，我白学八年", "那请网给您拿药"],
						right: 3,
						smile: "网线接好",
						leaves: { shows: ["pills"] },
					},
					{
						ask: "老婆怀孕，我也替她多吃！",
						replies: ["真感人，再吃三碗", "难怪您肚子更大", "那我也替她吃点"],
						right: 2,
						smile: "几个月了",
					},
					{
						ask: "孩子得像我！头发都不能差一根！",
						replies: ["那您先长一根？", "好，我给他画上", "好，出生就剃光"],
						right: 1,
						smile: "一根就行",
						leaves: { wears: { role1: "hair" } },
					},
					{
						ask: "生个孩子，能有多难？",
						replies: ["不难，明天来取货", "十分钟一个，很快", "您吐个西瓜试试？"],
						right: 3,
						smile: "挑个小的",
						leaves: { shows: ["melon"] },
					},
					{
						ask: "洗尿布，那是女人干的活！",
						replies: ["买一屋子，不用洗", "尿布上没写“女”字", "对对，男人会过敏"],
						right: 2,
						smile: "也没写“您”",
					},
					{
						ask: "半夜孩子哭，我可不起来！",
						replies: ["他会爬您脸上来", "给您发副耳塞", "对，让孩子忍忍"],
						right: 1,
						smile: "爬得可快了",
					},
					{
						ask: "等他长大，必须什么都听我的！",
						replies: ["对，装个遥控器", "不听就退货", "那您听您爸的吗？"],
						right: 3,
						smile: "爷爷在听呢",
						leaves: { shows: ["grandpa"] },
					},
					{
						ask: "我嗓门大怎么了？宝宝爱听！",
						replies: ["给您拿个喇叭", "对，整栋楼都爱听", "那您再大点声"],
						right: 0,
						hint: "架子上宝宝的照片，拖给女医生",
					},
				],
				lines: {
					43: ["role2", "您看，宝宝都戴上耳机了！"],
					44: ["grandpa", "小声点！你当年可没耳机！"],
				},
			},
		),
	};
});
