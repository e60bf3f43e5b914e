/*
 * Builds a level in which a man in his bedroom answers swindlers who write to his telephone. A
 * table of faces and texts is turned into one hidden bubble per message, and all of them hang in
 * the telephone together with the swindler who sits there fishing. The conversation has no spoken
 * questions, since the bubbles ask them; it holds the replies and the man's few lines. Messages
 * and rounds are matched by their order alone, so they must be moved together.
 */
import { Label } from "../../engine";
import { Level8041 } from "../../game/subLevelCode8/Level8041";
import { byHandle } from "../kit/byHandle";
import { aside, inTwoHands, keeping, laugh, phone, posing } from "../kit/figures";
import { lit } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { bedroom } from "../kit/places";
import { at, box, disc, hang, line, picture, shape } from "../kit/shapes";
import { unlit } from "../kit/shining";
import { bubble } from "../kit/ui";
import { level } from "../level";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { choosePanel, conversation, talkTable } from "../scene/replies";
import { mapScene } from "../scene/stage";
import { nearer } from "../scene/tall";
import { group, Thing, thing } from "../scene/thing";

/**
 * Each drawing is made before the thing that uses it: the hood and the rod before the angler, the
 * sender's disc and the table before the messages. The hood's path is in small units and is
 * enlarged 7.2 times, so its middle at x 16 comes to about 115, half the picture's width of 230.
 * Whoever edits that path has to think in the small units.
 */
export default level(Level8041, () => {
	// The screen leaves a border of 16 on every side, as 350 - 32 = 318 and 620 - 32 = 588. The
	// notch is painted last, in the colour of the case, and starts at (350 - 100) / 2 = 125 to be
	// centred. The message bubbles are 310 wide and so just fit the screen.
	const smartphone = picture(
		"smartphone",
		350,
		620,
		() =>
			box(0, 0, 350, 620, "#3d3354", 48) +
			box(16, 16, 318, 588, "#cfeeff", 34) +
			box(125, 26, 100, 16, "#3d3354", 8),
	);

	/** A fly was all that it still held. */
	const emptyWallet = inTwoHands(
		picture(
			"empty wallet",
			150,
			130,
			() =>
				box(8, 44, 134, 76, "#6e4128", 10) +
				box(16, 52, 118, 40, "#33201a", 6) +
				box(8, 76, 134, 48, "#a9683f", 10) +
				line("M20 88H130", "#d79a6a", 4) +
				hang(icon("fly", 50), 84, 24),
		),
		0.4,
		0.2,
	);

	/** The round place for whoever writes. */
	const sender = picture("place for a sender", 124, 124, () => disc(62, 62, 62, "#ffffff"));

	/** What the stranger writes, under which face, and his own when he has read the reply. */
	const messages: readonly (readonly [mask: IconName, beaten: IconName, text: string])[] = [
		["elephant", "face-with-raised-eyebrow", "恭喜！您抽中了\n一头大象！\n先交一万运费。"],
		["man-student", "face-without-mouth", "老同学，是我呀！快借我五千块！"],
		["package", "face-with-rolling-eyes", "您的快递丢了！报上卡号，赔您三倍！"],
		["baby", "downcast-face-with-sweat", "爸！我是儿子！\n手机掉水里了，\n快打钱！"],
		["microbe", "face-exhaling", "您的电脑中毒了！\n快装上我这个\n程序！"],
		["money-with-wings", "face-with-steam-from-nose", "动动手指，一天赚三千！先交押金。"],
		["egg", "face-with-symbols-on-mouth", "念一下验证码，\n送您一筐鸡蛋！"],
		["tired-face", "face-screaming-in-fear", "大哥，到底\n上不上当？\n我要下班了！"],
		["police-officer", "loudly-crying-face", "我是警察！\n骗子抓到了！\n先交五千税！"],
	];

	// Turns one row of the table into a bubble; the index counts from 0 but the names from 1, so
	// the first is wenti1. The three faces share one spot above the bubble, over the white disc,
	// and only the mask is visible at first: beaten and rich wait hidden, and showing one calls
	// for hiding the mask. At 104 the mask leaves 10 of the disc's 124 free on either side. The
	// text field is 262 wide in a bubble of 310, a margin of 24, and shrink is set for texts too
	// long for 36.
	const message = ([mask, beaten, text]: (typeof messages)[number], i: number) =>
		thing(`wenti${i + 1}`, bubble(310, 290, "left"))
			.at(0, -70)
			.holding(
				thing("", unlit(sender)).at(0, 260),
				thing("mask", icon(mask, 104)).at(0, 260),
				thing("beaten", icon(beaten, 118)).at(0, 260).hidden(),
				thing("rich", icon("money-mouth-face", 118)).at(0, 260).hidden(),
				new Thing("text")
					.size(262, 230)
					.at(0, 16)
					.tinted(0x4a2c18)
					.with(Label, { text, size: 36, wrap: true, shrink: true }),
			)
			.hidden();

	/** Closed under his chin: nothing but his eyes is seen of him. */
	const HOOD = overHead(
		picture("mask of a swindler", 230, 230, () =>
			at(
				0,
				0,
				shape("M4.4 25Q10 28.6 16 27.8Q22 28.6 27.6 25L27.8 31Q25 38.4 16 38.4Q7 38.4 4.2 31z", "#2a1440") +
					line("M8 31Q16 33.6 24 31M10 34.4Q16 36 22 34.4", "#46305f", 0.7),
				7.2,
			),
		),
	);

	/** The bait dangles before whoever reads. */
	const ROD = byHandle(
		picture(
			"rod with a money bag",
			170,
			340,
			() =>
				line("M66 336C96 240 128 20 96 14Q70 8 62 40", "#7a4a2c", 11) +
				line("M72 306C98 220 122 26 95 17Q76 14 66 36", "#e0ae72", 3) +
				disc(70, 270, 13, "#3d3354") +
				disc(70, 270, 6, "#ffd45e") +
				line("M64 40V82", "#fff6e4", 4) +
				hang(icon("money-bag", 92), 72, 122),
		),
		-0.01,
		0.35,
		2,
	);
	/** On what one sits who fishes. */
	const stool = picture(
		"angler's stool",
		170,
		120,
		() =>
			line("M34 22L134 114M136 22L36 114", "#5a6288", 11) +
			lit("#e5675a", (fill) => box(12, 4, 146, 26, fill, 11)),
	);

	/** Before he writes he shows himself: he sits in the telephone, and fishes. */
	const angler = () =>
		person(
			"",
			"ninja",
			{
				clothes: "jacket",
				top: "blue",
				bottom: "navy",
				features: false,
				hat: HOOD,
				holds: ROD,
				holdsIn: "left",
				pose: "sits",
				knees: "left",
				shadow: false,
			},
			{
				idle: posing(
					{ handL: [90, 92], handR: [44, 20], lean: 4, head: 4 },
					{ face: "sly", watches: "left", carries: true },
				),
			},
		);

	// The telephone starts hidden, and so does each message in it, so both must be shown before
	// anything can be read. There are nine messages but eight rounds: the last one, from the
	// would-be policeman, has no replies. Every round has one reply written as a pair of button
	// text and spoken sentence, the one that doesn't fall for the trick, and two plain strings
	// that do. The answers come from ansArr in the game class, apart from these texts, so don't
	// reorder replies without checking it. The second and fifth rounds have no smile.
	return {
		row: {
			configId: 8041,
			orderId: 9906,
			levelName: "通话记录",
			title: "怎么回骗子才不上当？",
			time: 0,
			tipType: "E",
		},
		card: { after: 2.2, at: [0, 178], width: 740 },
		scene: mapScene({
			place: bedroom({ time: "night" }),
			things: [
				nearer(
					person(
						"nz",
						"man-blonde-hair",
						{ clothes: "tshirt", top: "orange" },
						{
							idle: keeping(
								posing(
									{ handL: [66, 42], handR: [40, 62], lean: 4, head: 5 },
									{ face: "sly", looks: "right" },
								),
								{ thing: icon("mobile-phone", 104) },
							),
							idle2: aside(28, posing({ handR: [8, 78], head: -6 }, { face: "crying", thing: emptyWallet })),
							answers: phone({ thing: icon("mobile-phone", 76), face: "sly" }),
							laughs: laugh,
						},
					)
						.at(-252, -215)
						.scaled(1.17),
					1.12,
				),
				motto("骗子请排队", "red", -120),
				talkTable("#6a9fd8", [icon("steaming-bowl", 100), -98], [icon("banana", 84), -320]),
				thing("sj", unlit(smartphone))
					.at(190, 110)
					.holding(
						group("caller", thing("", stool).at(46, -232).scaled(1.1), angler().at(34, -296).scaled(1.38)),
						messages.map(message),
					)
					.hidden(),
			],
			bubbles: ["nz"],
			beside: [choosePanel(Level8041)],
		}),
		...conversation(new Level8041().ansArr, {
			voices: { nz: "man" },
			replies: "nz",
			rounds: [
				{
					replies: [["让它自己走过来", "让大象自己走过来，还能减肥。"], "好，马上转钱", "来两头，我交两万"],
					smile: "腿脚要好",
				},
				{
					replies: [
						"老同学！卡号多少？",
						["那我叫什么名字？", "老同学？那你说说，我叫什么名字？"],
						"五千够吗？给你一万",
					],
				},
				{
					replies: [["我没买东西", "我什么都没买，你丢的是谁的？"], "三倍？我念卡号了", "密码要不要？"],
					smile: "钱也没花",
				},
				{
					replies: [["我还没对象呢", "我连对象都没有，哪来的儿子？"], "儿子别怕，钱来了", "爸爸这就去捞你"],
					smile: "先给我介绍",
				},
				{
					replies: ["好，装上了", "装两个更保险", ["我家没有电脑", "我家最贵的电器，是手电筒。"]],
				},
				{
					replies: [
						"手指准备好了",
						"我有十根，交十份",
						["那你怎么不去赚？", "这么好赚，你怎么不自己动手指？"],
					],
					smile: "发财别忘我",
				},
				{
					replies: [
						"鸡蛋！我念我念",
						"念两遍，送两筐吗？",
						["验证码谁也不给", "验证码谁也不给！鸡蛋你留着补补脑。"],
					],
					smile: "六位都不给",
				},
				{
					replies: [
						"看你辛苦，转你一百",
						"别哭，卡号给你",
						["我已经报警了", "别急着下班，警察叔叔正去接你呢！"],
					],
					smile: "站着别动",
				},
			],
			lines: {
				1: ["nz", "又是陌生人发来的！看我怎么回他。"],
				10: ["nz", "糟了！我的钱包怎么空了？"],
				11: ["nz", "……你不是下班了吗？"],
			},
		}),
	};
});
