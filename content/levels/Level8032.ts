/*
 * Sets up a bedroom where a doughnut king and a mother both talk to a sleeping boy, and the boy's
 * reply is chosen from three. A dream over his bed has one picture for what the king promises and
 * another for the reply, numbered like the rounds. The scene holds a second boy, awake, and a
 * second king, asleep, both hidden at first, so waking is a matter of swapping figures rather than
 * changing one. The last round is not won by talk: its hint is to pull up the blind and tap the
 * ticket behind it.
 */
import { Level8032 } from "../../game/subLevelCode8/Level8032";
import {
	cheer,
	dance,
	eat,
	littleArm,
	nod,
	point,
	posing,
	rage,
	shakeHead,
	sleep,
	talk,
	vanish,
} from "../kit/figures";
import { glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { bedHead, coverlet, windowFrame } from "../kit/things";
import { thought } from "../kit/thought";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { animal, person, uneasy } from "../scene/people";
import { choosePanel, conversation } from "../scene/replies";
import { bubble, mapScene } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { tugBar } from "../scene/tugBar";

/**
 * The two boys wear the same shirt in the same colour, which makes them one child to the player;
 * change both together. The one in bed, `boy2`, has no legs and no shadow, because the quilt lies
 * where they would be. The one called `awake` is a whole figure with the ticket in his hand.
 */
export default level(Level8032, () => {
	/** He smiles below the hole, and means no good. */
	const kingOfSweets = (isAsleep: boolean) =>
		picture(
			`king of sweets${isAsleep ? ", asleep" : ""}`,
			190,
			190,
			() =>
				at(0, 12, markup(icon("doughnut", 190))) +
				at(84, -30, markup(icon("crown", 78)), 1, 12) +
				// He tucks the boy in.
				(isAsleep
					? ""
					: littleArm(
							[
								[42, 128],
								[8, 118],
								[16, 146],
							],
							{ color: "#6b3d28", thick: 8.5 },
						)) +
				[62, 128]
					.map((x) =>
						isAsleep
							? line(`M${x - 14} 74q14 12 28 0`, "#ffffff", 6)
							: oval(x, 74, 15, 17, "#ffffff") +
								disc(x - 8, 80, 8, "#3d2417") +
								line(x < 95 ? "M44 46L80 58" : "M146 46L110 58", "#3d2417", 8),
					)
					.join("") +
				(isAsleep
					? ""
					: shape("M52 138Q95 158 142 130Q132 180 94 178Q62 176 52 138z", "#7a1f2c") +
						line("M58 144Q95 160 136 136", "#ffffff", 8)),
		);
	// The king with open eyes, the one who talks and dances; the sleeping one is made in the scene
	// for `guest`. One function draws both, so doughnut and crown match. Asleep, he loses the arm
	// and the mouth, and two arcs replace his eyes. Awake, his brows fall towards the middle: the
	// left one ends at 80, 58 and the right at 110, 58, mirrored about 95, half the width. The
	// pupils are 8 left of centre, which turns his gaze to the bed. The picture's name differs as
	// well, so the two are not mistaken for one another.
	const king = kingOfSweets(false);
	// Shared by the blind and the window frame. The frame is made 20 larger both ways, 260 by 270,
	// and has the same centre, which leaves a rim of 10 all round. Change the size here and both
	// follow.
	const [width, height] = [240, 250];
	// The six slats lie 36 apart, from 34 to 214, and the last ends at 220. That leaves room for
	// the pull, a disc of radius 12 at 236, whose lower edge at 248 is just inside the height of
	// 250. A seventh slat would start at 250, below the blind.
	const blind = picture(
		"blind",
		width,
		height,
		() =>
			box(0, 0, width, height, "#7f9fdc", 8) +
			times(6, (i) => box(0, 34 + i * 36, width, 6, "#6a89c6")) +
			disc(width / 2, height - 14, 12, "#ffd24a"),
	);
	// A round glow that fills its square: centre 260 and radius 260 in a picture of 520. It is far
	// wider than the blind and is listed before the frame, so the light shows round the window and
	// not over it.
	const daylight = picture("daylight round the blind", 520, 520, () =>
		glow(260, 260, 260, 260, "#ffe9a0", 0.9),
	);
	// Used twice, on the window as `8_1` and in the hand of the boy who is awake, so that he is
	// seen to hold the very ticket that was behind the blind.
	const ticketInHand = icon("admission-tickets", 130);
	// The large view of the same treat, shown by the hidden thing `menpiao`, which is lifted by
	// `above(16)` over the rest of the room. The inner box is 12 in from each edge, since 396 + 24
	// is 420 and 206 + 24 is 230, and that makes the yellow border even.
	const ticket = picture(
		"park ticket",
		420,
		230,
		() =>
			box(0, 0, 420, 230, "#ffd24a", 22) +
			box(12, 12, 396, 206, "#fff3d0", 16) +
			at(30, 34, markup(icon("ferris-wheel", 160))) +
			at(210, 34, markup(icon("roller-coaster", 160))),
	);

	/** What the king shows him in each question, and what he sees in it when he comes to his senses. */
	const DREAMS: readonly (readonly [IconName, IconName])[] = [
		["beverage-box", "toilet"],
		["crown", "bowl-with-spoon"],
		["beach-with-umbrella", "boy"],
		["rocket", "snail"],
		["video-game", "ogre"],
		["cloud", "sweat-droplets"],
		["smiling-face-with-halo", "disguised-face"],
		["doughnut", "doughnut"],
	];
	/** They lead down to his head. */
	const puffs = picture("puffs of a dream", 90, 170, () =>
		[
			[72, 16, 13],
			[56, 58, 10],
			[36, 96, 8],
			[18, 130, 6],
		]
			.map(([x = 0, y = 0, r = 0]) => disc(x, y, r + 3, "#c9b9c4") + disc(x, y, r, "#ffffff"))
			.join(""),
	);
	// Each pair in `DREAMS` becomes two hidden things, `ask1` and `reply1` for the first question
	// and so on up to 8. All sixteen lie on one spot, so one has to be hidden before the next is
	// shown, or they overlap. The cloud itself is drawn round an empty picture of 1 by 1; what he
	// dreams lies in its own group in front, and so keeps its size when the cloud is enlarged 1.75
	// times. The last pair is the same doughnut twice: there the reply changes nothing.
	const dream = group(
		"dream",
		thing("", puffs).at(-66, -186),
		thing("", thought(picture("nothing", 1, 1, () => ""))).scaled(1.75),
		group(
			"seen",
			DREAMS.flatMap(([asked, replied], i) => [
				thing(`ask${i + 1}`, icon(asked, 116)).hidden(),
				thing(`reply${i + 1}`, icon(replied, 116)).hidden(),
			]),
		).at(2, 20),
	);

	// The order of the things builds the depth of the room: daylight, frame, ticket, blind, bed
	// head, then the sleepers and the king, and the quilt over them. If the quilt came earlier,
	// the boy's missing legs would show. The ticket spans 287 to 417 in height and the blind 195
	// to 445, so the closed blind covers it even once it is no longer hidden. As in the bubbles,
	// speakers go by `mama`, `nanhai` and `tangwang`, not by the names of their figures. Both
	// `nanhai` and `awake` have a boy's voice, for it is one child.
	return {
		row: {
			configId: 8032,
			levelName: "唤醒孩子",
			title: "甜甜圈王不让他醒！\n一顺着它说，就醒不来了",
			time: 0,
			tipType: "E",
			isAi: 1,
		},
		scene: mapScene({
			place: bedroom({ only: ["carpet"] }),
			things: [
				tugBar(icon("zzz", 84), { left: icon("sun-with-face", 84) }),
				// It is broad daylight outside.
				thing("", daylight).at(232, 300),
				thing("", windowFrame({ width: width + 20, height: height + 20 })).at(232, 320),
				thing("8_1", ticketInHand).at(232, 352).hidden(),
				thing("8", blind).at(232, 320),
				thing("", bedHead({ width: 470, height: 350, color: "#b9774a" })).at(0, 46),
				person(
					"boy2",
					"boy",
					{ clothes: "shirt", top: "sky", legs: false, shadow: false },
					{
						idle: posing({ handL: [40, 70], handR: [30, 80], head: 9, lean: -3 }, { face: "asleep" }),
						talk: talk({ face: "asleep" }),
					},
				)
					.at(-20, -358)
					.scaled(1.28),
				animal("guest", kingOfSweets(true), { size: 250 }, { idle: sleep }).at(0, -84).hidden(),
				animal(
					"tang",
					king,
					{ legs: "#f3ad61", size: 260 },
					{
						talk,
						idle: dance,
						gloats: cheer({ length: 2 }),
						winces: shakeHead({ length: 1.2 }),
						flees: vanish,
					},
				)
					.at(260, -160)
					.turned(14)
					.scaled(1.5),
				// He leans over the bed from behind it.
				shadowUnder(0, -302, 580),
				thing("quilt", coverlet({ width: 580, height: 270 })).at(0, -176),
				uneasy(
					person(
						"ma_ma",
						"woman",
						{ clothes: "apron", top: "green" },
						{
							// She shakes him by his shoulder.
							idle: posing(
								{ handL: [84, 40], handR: [150, 100], lean: -3, head: 2 },
								{ watches: "right", face: "alarmed" },
							),
							talk,
							idle2: point,
							glad: nod({ length: 1.4 }),
							angry: rage({ length: 1.6 }),
						},
					),
				)
					.at(-330, -318)
					.scaled(1.12),
				person(
					"awake",
					"boy",
					{ clothes: "shirt", top: "sky", build: "small", holds: ticketInHand },
					{ idle: cheer, brushes: eat({ thing: icon("toothbrush", 90), face: "happy", sound: "brush" }) },
				)
					.at(262, -300)
					.scaled(1.25)
					.hidden(),
				dream.at(-10, 372),
				thing("menpiao", ticket).at(0, 120).above(16).hidden(),
			],
			bubbles: [
				bubble("mama", -255, 228, { width: 336 }),
				bubble("nanhai", -50, 36, { width: 300, below: true }),
				bubble("tangwang", 225, 206, { width: 380 }),
				"awake",
				bubble("guest", -60, 70, { width: 300 }),
			],
			beside: [choosePanel(Level8032)],
		}),
		...conversation(new Level8032().ansArr, {
			voices: { nanhai: "boy", awake: "boy", mama: "woman", tangwang: "monster", guest: "monster" },
			replies: "nanhai",
			rounds: [
				{
					ask: [
						["tangwang", "这里的河是果汁，山是蛋糕！"],
						["mama", "儿子，起床啦！"],
					],
					replies: [
						["先吃一座山", "那我先吃一座山！"],
						["那厕所在哪儿？", "果汁喝多了……厕所在哪儿？"],
						["妈妈也来吃", "妈妈，你也进来吃！"],
					],
					smile: "憋着呢",
				},
				{
					ask: [
						["tangwang", "在这儿，你就是国王！"],
						["mama", "粥都要凉了！"],
					],
					replies: [
						["国王要喝粥", "传旨！国王要喝热粥！"],
						["国王从不起床", "国王从来不用起床！"],
						["让妈妈也听我的", "那让我妈也听我的！"],
					],
					smile: "要配咸菜",
				},
				{
					ask: [
						["tangwang", "没有作业，没有闹钟，多好！"],
						["mama", "小明在楼下等你呢！"],
					],
					replies: [
						["我要住一百年", "我要在这儿住一百年！"],
						["作业带来烧了", "把作业带来，一起烧了！"],
						["可是也没有小明", "也没有小明？那我跟谁玩？"],
					],
					smile: "国王也孤单",
				},
				{
					ask: [
						["tangwang", "你会飞！你比谁都快！"],
						["mama", "再不起要迟到啦！"],
					],
					replies: [
						["我飞着去学校", "我飞着去，不会迟到！"],
						["怎么跑也跑不动", "骗人！梦里我跑都跑不动！"],
						["飞到天黑再说", "我要一直飞到天黑！"],
					],
					smile: "腿在被窝里",
				},
				{
					ask: [
						["tangwang", "最后一关了，别走呀！"],
						["mama", "我数三下！一！二！"],
					],
					replies: [
						["等我打完这关", "等我打完这一关！"],
						["妈妈才是大魔王", "完了，真正的大魔王来了！"],
						["请数到一万", "妈妈，请数到一万！"],
					],
					smile: "通关就起床",
				},
				{
					ask: [
						["tangwang", "这朵云多软，你舍得吗？"],
						["mama", "太阳晒屁股啦！"],
					],
					replies: [
						["给屁股涂防晒霜", "给屁股涂点防晒霜！"],
						["把云打包带走", "我把云打包带走！"],
						["云上都是口水", "咦，这云上怎么全是口水？"],
					],
					smile: "枕头湿了",
				},
				{
					ask: [
						["tangwang", "听，你妈妈说：宝贝再睡会儿！"],
						["mama", "谁说的？我可没说！"],
					],
					replies: [
						["两个妈妈！", "两个妈妈！两份零花钱！"],
						["听温柔的那个", "我听温柔的那个！"],
						["温柔的是假的", "早上这么温柔？一定是假的！"],
					],
					smile: "真的嗓门大",
				},
				{
					ask: [
						["tangwang", "醒了有什么好玩的？"],
						["mama", "光说没用！外面有好东西，自己看！"],
					],
					replies: [
						["有数学课，不醒", "醒了有数学课……不醒。"],
						["要刷牙，不醒", "醒了要刷牙……不醒。"],
						["不看，接着睡", "不看不看，接着睡。"],
					],
					hint: "把窗帘往上拉，再点窗上的红票",
				},
			],
			lines: {
				41: ["awake", "游乐园的票！我醒了！我早就醒了！"],
				42: ["nanhai", "妈妈，我再睡五……年……"],
				43: ["mama", "先刷牙！没刷牙的不许坐飞车！"],
				45: ["guest", "这床真软……再睡五分钟……"],
				46: ["mama", "你看，窗上贴着什么？"],
				44: ["tangwang", "睡吧，睡吧……"],
				47: ["mama", "叫你看，没叫你说！"],
			},
		}),
	};
});
