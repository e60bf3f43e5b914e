/*
 * Builds the content of a night scene in which a telephone tempts a tired man, and the player
 * picks his answers. Small functions return the markup of a face or of legs, and these are put
 * together into several telephones: awake, switched off, with limbs, and small enough for a hand.
 * The returned record joins a stage from mapScene with a talk from conversation, which gets ansArr
 * of a new Level8035 beside the rounds. The two halves meet through names: the bubbles "shuijiao",
 * "dianhua" and "awake" are the speakers in the rounds, voices and lines.
 */
import { Level8035 } from "../../game/subLevelCode8/Level8035";
import {
	ail,
	breathe,
	cheer,
	faint,
	keeping,
	littleArm,
	littleLeg,
	posing,
	shakeHead,
	sleep,
	talk,
} from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { dormitory } from "../kit/places";
import { at, box, dark, disc, hang, light, line, markup, oval, picture, shape } from "../kit/shapes";
import { SCREEN, shining, unlit } from "../kit/shining";
import { bed } from "../kit/things";
import { quilt } from "../kit/things/quilt";
import { level } from "../level";
import { animal, person } from "../scene/people";
import { choosePanel, conversation } from "../scene/replies";
import { bubble, mapScene } from "../scene/stage";
import { nearer } from "../scene/tall";
import { area, group, thing } from "../scene/thing";
import { tugBar } from "../scene/tugBar";
import { veil } from "../scene/veil";

/**
 * awakeFace gives back a string and not a picture, so that it can be drawn alone or set inside a
 * larger drawing. Each map needs its join(""), because an array added to a string would bring
 * commas into the markup. In the bar at the bottom the pink part starts at 26 and is 92 long, so
 * it ends at 118, just where the knob sits; move the two together.
 */
export default level(Level8035, () => {
	/** Its face, 180 wide and 270 high: it has only eyes for him, and hearts that count. */
	const awakeFace = () =>
		box(0, 0, 180, 270, "#2c2840", 34) +
		box(4, 4, 172, 262, "#4a4468", 31) +
		fading(
			[
				[0, "#c4f6ff"],
				[0.6, "#6fd0ff"],
				[1, "#8f8cff"],
			],
			(fill) => box(12, 14, 156, 242, fill, 22),
		) +
		box(66, 20, 48, 11, "#2c2840", 6) +
		[50, 112]
			.map(
				(x) =>
					oval(x, 92, 25, 30, "#ffffff") +
					oval(x - 10, 97, 13, 17, "#2b2140") +
					disc(x - 14, 90, 5, "#ffffff"),
			)
			.join("") +
		line("M24 50Q46 46 68 62M94 62Q112 46 134 50", "#2c2840", 9) +
		[30, 138].map((x) => oval(x, 140, 15, 9, "#ff8fb8")).join("") +
		shape("M38 142Q82 156 128 138Q126 196 84 196Q46 194 38 142z", "#6a1238") +
		shape("M42 144Q82 156 125 141L122 156Q82 168 46 158z", "#ffffff") +
		shape("M60 184Q82 166 108 184Q96 196 84 196Q70 196 60 184z", "#ff7aa5") +
		box(26, 226, 128, 9, "#ffffff", 5) +
		box(26, 226, 92, 9, "#ff4f7d", 5) +
		disc(118, 230, 10, "#ff4f7d");
	// It keeps the size and the outer case of the waking face, so one can take the other's place
	// without a jump. Each closed eye is drawn around its x: for 60 the line runs from 42 to 78,
	// for 120 from 102 to 138, evenly on both sides of the middle at 90.
	const asleepFace = () =>
		box(0, 0, 180, 270, "#2c2840", 34) +
		box(12, 14, 156, 242, "#57506a", 24) +
		[60, 120].map((x) => line(`M${x - 18} 96q18 16 36 0`, "#cfc8e0", 7)).join("") +
		line("M76 150q14 10 28 0", "#cfc8e0", 7);
	// Only the waking telephone is marked as shining. It serves twice: shrunk in his hand, and as
	// "awake" in the closing group.
	const telephone = picture({ name: "phone that talks", shines: SCREEN }, 180, 270, awakeFace);
	// In the closing group this one lies at the same place and scale as "awake", which starts
	// hidden. Showing one and hiding the other makes the telephone open its eyes, so the two
	// positions must stay equal.
	const off = picture("telephone, off", 180, 270, asleepFace);

	// LIMB repeats the case colour that awakeFace writes out for itself, so a new colour has to go
	// into both. QUILT colours the quilt and the corner that is being pulled, which would
	// otherwise look like two different cloths.
	const [LIMB, SHOE, QUILT] = ["#4a4468", "#ff6f91", "#7f9be0"] as const;
	// Shared by the tempter and the sleeper, in the coordinates of their 460 by 316 pictures. The
	// telephone is set in at x 140 and reaches down to 270, while the legs begin at 262. They must
	// therefore be drawn before the face, which hides their upper ends. The sleeper's arms start
	// at 146 and 314, likewise just inside the case that spans 140 to 320.
	const legs = () =>
		littleLeg(
			[
				[192, 262],
				[190, 280],
				[188, 296],
			],
			{ color: LIMB, shoe: SHOE },
		) +
		littleLeg(
			[
				[266, 262],
				[270, 280],
				[272, 296],
			],
			{ color: LIMB, shoe: SHOE, toe: 1 },
		);
	/** It pulls at his quilt, and points at what he must see. */
	const tempter = shining(
		picture(
			"telephone that pulls at the quilt",
			460,
			316,
			() =>
				legs() +
				littleArm(
					[
						[312, 160],
						[356, 178],
						[344, 104],
					],
					{ color: LIMB, grasp: "points", thick: 13 },
				) +
				at(140, 0, awakeFace()) +
				littleArm(
					[
						[152, 176],
						[122, 214],
						[92, 184],
					],
					{ color: LIMB, thick: 13 },
				),
		),
		{ ...SCREEN, reach: 560 },
	);
	/** What it has got hold of. */
	const pulledCorner = picture(
		"corner of the quilt",
		210,
		150,
		() =>
			fading(
				[
					[0, light(QUILT, 0.12)],
					[0.5, QUILT],
					[1, QUILT, 0],
				],
				(fill) => shape("M10 150Q88 92 118 8Q132 -2 146 10Q160 60 196 92Q210 130 200 150z", fill),
			) + line("M124 22Q104 74 52 104M134 24Q132 80 116 120M144 26Q156 74 178 108", dark(QUILT, 0.16), 4),
	);
	/** Switched off, it sleeps where it stands. */
	const sleeper = picture(
		"telephone that sleeps",
		460,
		316,
		() =>
			legs() +
			[-1, 1]
				.map((side) =>
					littleArm(
						[
							[230 + side * 84, 150],
							[230 + side * 122, 180],
							[230 + side * 112, 222],
						],
						{ color: LIMB, thick: 13 },
					),
				)
				.join("") +
			at(140, 0, asleepFace()),
	);
	// The button fills only y 115 to 205 of a picture 230 high. The empty space belongs to it,
	// since trimming the picture would shift the button on the telephone that wears it. The state
	// "switch" puts it on, and "off" removes it with wears: undefined while changing to the
	// sleeper.
	const power = picture(
		"power",
		90,
		230,
		() =>
			disc(45, 160, 45, "#ffffff") +
			disc(45, 160, 38, "#f0464d") +
			line("M45 136V158M28 147A23 23 0 1 0 62 147", "#ffffff", 8),
	);

	// The factor comes from the sizes: 180 by 270 times 0.555 is 99.9 by 149.85, which just fits
	// into 100 by 150. A telephone of another size needs another factor.
	const inHand = picture("telephone in his hand", 100, 150, () => at(0, 0, markup(telephone), 0.555));

	/** What the telephone has to offer with each question. */
	const NEWS: readonly IconName[] = [
		"clapper-board",
		"cat",
		"angry-face",
		"thumbs-up",
		"alarm-clock",
		"trophy",
		"bed",
		"broken-heart",
	];
	// One card for each entry of NEWS, and the order there counts: the cards are named from "1" to
	// "8" by i + 1 and follow the rounds. Card "2" is the cat, and the second round is about a
	// cat. Move a round and its icon has to move too. The two grey bars stand for text.
	const message = (what: IconName) =>
		picture(
			`message of ${what}`,
			230,
			110,
			() =>
				box(0, 0, 230, 110, "#ffffff", 24) +
				hang(icon(what, 78), 56, 55) +
				box(108, 30, 100, 16, "#b9c6d6", 8) +
				box(108, 60, 66, 16, "#dbe3ec", 8),
		);
	// The corners shrink with a low blanket so that they don't swallow its sides. At 180 by 90 the
	// radius is 90 / 3.4, about 26; the limit of 44 is reached from a height of about 150.
	const blanket = (width: number, height: number) =>
		picture(
			`blanket ${width}`,
			width,
			height,
			() =>
				box(0, 0, width, height, "#8fb4ee", Math.min(44, height / 3.4)) +
				box(12, 4, width - 24, 22, "#c8dbfa", 11),
		);
	/** His shoulder, his hip and his feet are seen under it. */
	const quiltOverHim = picture(
		"quilt over somebody who lies",
		250,
		182,
		() =>
			shape(
				"M16 180Q0 180 2 130Q-6 6 48 2Q84 -2 110 8Q130 4 150 14Q178 26 192 58Q204 78 222 72Q248 68 249 108V146Q248 180 214 180z",
				"#8fb4ee",
			) +
			shape("M16 180Q0 180 2 130Q-6 6 48 2Q22 24 24 110Q24 160 36 180z", "#c8dbfa") +
			line("M110 12Q90 66 100 120M192 60Q172 92 178 132M62 46Q54 78 58 104", "#7fa3dd", 5),
	);
	// He wears the same cap in the state "cap" and as the sleeper in the closing group. The white
	// brim is drawn after the cloth to cover its lower edge, and the bobble touches the right
	// border at 166 + 14 = 180, so it can't move further out without a wider picture.
	const nightcap = picture(
		"nightcap",
		180,
		130,
		() =>
			shape("M20 106Q30 20 96 12Q160 14 172 84Q140 50 128 62Q150 84 150 106z", "#5087ff") +
			box(12, 96, 146, 30, "#ffffff", 15) +
			disc(166, 92, 14, "#ffffff"),
	);
	// Something for him to hold in the state "pillow"; the bedhead draws its own. The stripes at
	// 40, 75 and 110 lie evenly around the middle of 150.
	const pillow = picture(
		"pillow",
		150,
		100,
		() =>
			shape("M4 6Q75 -2 146 6Q136 50 146 94Q75 102 4 94Q14 50 4 6z", "#ffffff") +
			[40, 75, 110].map((x) => line(`M${x} 12V88`, "#9cc3f0", 9)).join(""),
	);

	/** He sits in bed, and should lie there. */
	const bedhead = picture(
		"bedhead with a pillow",
		430,
		430,
		() =>
			box(0, 60, 430, 370, "#8a5a3c", 40) +
			box(18, 80, 394, 350, "#a9724a", 28) +
			box(60, 110, 310, 190, "#ffffff", 60) +
			line("M96 150Q215 128 334 150", "#d7e2f4", 8),
	);

	/** It lights up the whole room. */
	const glare = unlit(
		picture("glare of a telephone", 760, 900, () => glow(380, 450, 370, 430, "#c9f4ff", 0.6, 0.1)),
	);

	return {
		row: {
			configId: 8035,
			levelName: "再看最后一个",
			title: "凌晨一点，手机还不让他睡！\n一句都别听它的",
			time: 0,
			tipType: "C",
		},
		card: { at: [0, 90], width: 740 },
		scene: mapScene({
			place: dormitory({ time: "night", ownLamp: true, seed: 2 }),
			things: [
				// The next morning.
				thing("shi-bai", dormitory({ seed: 2 })).hidden(),
				tugBar(icon("sleeping-face", 76), { left: icon("eyes", 74), right: icon("bed", 84) }),
				nearer(thing("bedhead", bedhead).at(-190, 0), 1.1, -215),
				nearer(
					person(
						"nan",
						"man-curly-hair",
						{ clothes: "shirt", top: "mint", pattern: "stripes" },
						{
							// Above the quilt.
							talk: keeping(talk(), { handR: [104, 176] }),
							idle: posing(
								{ handL: [40, 74], handR: [84, 196], lean: -4, head: -6 },
								{ face: "tired", looks: "right" },
							),
							tired: ail,
						},
						{
							cap: { hat: nightcap },
							bear: { holds: icon("teddy-bear", 110) },
							pillow: { holds: pillow },
							phone: { holds: inHand },
						},
					)
						.at(-195, -215)
						.scaled(1.28),
					1.1,
				),
				nearer(thing("quilt", quilt(450, 230, QUILT)).at(-180, -142), 1.1, -215),
				nearer(thing("corner", pulledCorner).at(-42, -92), 1.1, -215),
				thing("glare", glare).at(190, 60),
				animal(
					"ji",
					tempter,
					{},
					{
						talk,
						idle: breathe(),
						gloats: cheer({ length: 2 }),
						winces: shakeHead({ length: 1.2 }),
						faints: faint,
					},
					{ switch: { wears: power }, off: { what: sleeper, wears: undefined } },
				)
					.at(176, -215)
					.scaled(1.34),
				area("shou-ji", 176, 20, 230, 390).hidden(),
				group("news", ...NEWS.map((what, i) => thing(`${i + 1}`, message(what)).hidden())).at(620, 390),
				group(
					"cheng-gong",
					thing("", bed({ width: 420, height: 240 })).at(-130, -130),
					person(
						"",
						"man-curly-hair",
						{ clothes: "shirt", top: "mint", pattern: "stripes", pose: "lies", shadow: false, hat: nightcap },
						{ idle: sleep },
					)
						.at(-150, -138)
						.scaled(0.75),
					thing("", quiltOverHim).at(-49, -72),
					thing("", icon("electric-plug", 70)).at(78, -320).turned(-90),
					thing("", bed({ width: 220, height: 150 })).at(-35, -265),
					thing("asleep", off).at(-35, -170).scaled(0.62),
					thing("awake", telephone).at(-35, -170).scaled(0.62).hidden(),
					thing("", blanket(180, 90)).at(-35, -230),
					veil("", "#141a3a", 30),
				)
					.at(200, 100)
					.scaled(1.5)
					.hidden(),
			],
			bubbles: [
				"awake",
				bubble("shuijiao", -195, 345, { width: 366 }),
				bubble("dianhua", 200, 180, { width: 340 }),
			],
			beside: [choosePanel(Level8035)],
		}),
		...conversation(new Level8035().ansArr, {
			voices: { shuijiao: "man", dianhua: "girl", awake: "girl" },
			replies: "shuijiao",
			rounds: [
				{
					ask: [
						["dianhua", "就看最后一个！才十五秒！"],
						["shuijiao", "十五秒……好像不长？"],
					],
					replies: [
						["看四个才一分钟", "对呀！看四个，才一分钟！"],
						["够我打三个呼噜", "十五秒？够我打三个呼噜了。"],
						["来个三小时的", "太短了，来个三小时的！"],
					],
					smile: "呼，呼，呼",
				},
				{
					ask: [
						["dianhua", "快看！这只猫会后空翻！"],
						["shuijiao", "猫……后空翻？"],
					],
					replies: [
						["我的眼皮也会", "我的眼皮也会翻，你看。"],
						["再翻一次！", "再翻一次！要慢动作！"],
						["我下床学一学", "让开，我下床学一学！"],
					],
					smile: "翻完不睁开",
				},
				{
					ask: [
						["dianhua", "评论里吵起来了！快来！"],
						["shuijiao", "吵什么？谁对谁错？"],
					],
					replies: [
						["我来评评理", "让一让，我来评评理！"],
						["两边我都骂", "不管了，两边我都骂！"],
						["明早他们还在吵", "放心，明早他们还在吵。"],
					],
					smile: "谁也没空睡",
				},
				{
					ask: [
						["dianhua", "有人给你点赞了！"],
						["shuijiao", "谁？是谁给我点赞？"],
					],
					replies: [
						["我去一个个道谢", "我去一个一个道谢！"],
						["是我妈，叫我睡觉", "是我妈。她说：快睡觉。"],
						["马上再发十条", "快！再发十条！"],
					],
					smile: "妈妈也没睡",
				},
				{
					ask: [
						["dianhua", "三点睡七点起，年轻人没事！"],
						["shuijiao", "三点到七点……四个小时？"],
					],
					replies: [
						["那我五点再睡", "那五点睡，更年轻！"],
						["我的头发有事", "我没事，我的头发有事。"],
						["不睡就不用起床", "干脆不睡，省得起床！"],
					],
					smile: "正排队走人",
				},
				{
					ask: [
						["dianhua", "大家都在看，你会落后的！"],
						["shuijiao", "落后？那可怎么办……"],
					],
					replies: [
						["今晚全部看完", "今晚，我把它们全看完！"],
						["开十倍速", "十倍速！不，一百倍！"],
						["做梦我是第一名", "没事，做梦我总拿第一名。"],
					],
					smile: "奖状在枕头下",
				},
				{
					ask: [
						["dianhua", "这集教你早睡，要看吗？"],
						["shuijiao", "早睡？我正需要这个！"],
					],
					replies: [
						["看完再转发", "看！收藏！转发！"],
						["有几集？全看", "有二十集？从头看！"],
						["我现在演给你看", "不用，我现在就演给你看。"],
					],
					smile: "闭眼就行",
				},
				{
					ask: [
						["dianhua", "你关了我，会想我的！"],
						["shuijiao", "我的手……停不下来了！"],
					],
					replies: [
						["那我抱着你睡", "那我抱着你睡，不看就行。"],
						["再看亿点点", "那就再看亿点点……"],
						["你先把我关了", "要不，你先把我关了吧？"],
					],
					hint: "点一下手机上的红色开关",
				},
			],
			lines: {
				41: ["dianhua", "等等！还有三百条没……"],
				42: ["shuijiao", "晚安，三百条。"],
				43: ["", "手机睡着了。他也睡着了。"],
				45: ["awake", "……你睡着了吗？"],
				44: ["shuijiao", "天亮了？……我才看到第二个呀。"],
			},
		}),
	};
});
