/*
 * Sets up a stage duel for replyScene: a hypnotist swings a watch and a woman has to answer with
 * something down to earth to stay awake. Seven questions each have one sober reply, matched by
 * position to a hidden thought bubble over her head. The eighth has a single sleepy reply and is
 * solved by dragging the spray bottle onto her. Watch and hypnotist are separate things, so his
 * poses have to keep his hand where the cord ends. Both people also have a hen look and a flapping
 * motion, as the trick can end on either of them.
 */
import { Level8052 } from "../../game/subLevelCode8/Level8052";
import {
	breathe,
	fly,
	holdingOn,
	keeping,
	laugh,
	type Motion,
	motion,
	posing,
	shock,
	swing,
	talk,
	think,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { stage } from "../kit/places";
import { at, box, disc, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { thought } from "../kit/thought";
import { level } from "../level";
import { shadowUnder } from "../scene/groundShadows";
import { moods, moving, person } from "../scene/people";
import { replyScene } from "../scene/replyScene";
import { higher, nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";

/**
 * The watch has to stand before the first call of swings, which reads its height. In the picture
 * the dial's centre lies at y 140 with a radius of 54, so it ends exactly at the height of 194; a
 * bigger dial needs a taller picture, and that changes the swing as well.
 */
export default level(Level8052, () => {
	/** It hangs from his hand. */
	const watch = picture(
		{ name: "pocket watch on a cord", flies: true },
		112,
		194,
		() =>
			// Its end lies round his fingers.
			line("M56 18V84", "#f0b93a", 7) +
			line("M36 8Q36 -3 56 -3T76 8T56 19T36 8z", "#f0b93a", 6) +
			disc(56, 82, 11, "#e0982a") +
			disc(56, 140, 54, "#e0982a") +
			disc(56, 140, 43, "#fffaf0") +
			line("M56 140V108M56 140L78 152", "#4a2c18", 7),
	);
	// One period sets both the motion's length and the pace of the swing inside it, so a single
	// number makes the watch faster without widening its path. The calm swing uses 2.4 and the
	// fast one 1.1.
	const swings = (period: number) =>
		motion(period, {}, (share) => {
			// The angle is in radians, as Math.sin and Math.cos expect. The factor 0.22 stands for
			// about 12.6 degrees.
			const angle = 0.22 * swing(share, period, period);
			// Things turn round their hips.
			const chain = 0.7 * watch.height;
			// Sideways shift and lift together move the watch along a circle whose radius is the
			// chain, 0.7 of 194 or 135.8. At an angle of 0.22 that is about 29.6 sideways and 3.3
			// up, with a tilt of 12.6 degrees. The lift is never negative, so the watch rises on
			// both sides and is lowest in the middle. Without it the watch would slide along a
			// straight line.
			return {
				x: chain * Math.sin(angle),
				up: chain * (1 - Math.cos(angle)),
				tilt: (angle * 180) / Math.PI,
			};
		});
	/** His fist is round the end of its cord. */
	const dangling = (doing: Motion): Motion =>
		keeping(holdingOn(doing, [150, 262]), { clings: true, handR: [64, 42] });
	// The parts overlap by 4 so that no gap opens: the neck runs from y 22 to 52 over a bottle
	// that starts at 48, and the head ends at 26. The darker box from 96 down is the water inside.
	// The trigger hangs from the right end of the head, so the other end points left, towards the
	// woman.
	const spray = picture(
		"spray bottle",
		96,
		140,
		() =>
			box(14, 48, 62, 92, "#8fdcf5", 16) +
			box(14, 96, 62, 44, "#5fb9e0", 14) +
			box(30, 22, 30, 30, "#f0464d", 5) +
			shape("M10 4H70V26H10z", "#f0464d") +
			line("M70 26L84 52", "#c9363c", 9),
	);
	// The remainders scatter the drops without chance, so they fall on the same places at each
	// drawing. Drop 3 gives 219 and 141, so it sits at 239, 161 with radius 7 in blue; drop 4 sits
	// at 92, 208 with radius 11 in white. Centres stay within 20 to 239 across and 20 to 219 down,
	// and the largest radius is 15, so no drop is cut off by the 260 by 240 frame.
	const drops = picture("spray", 260, 240, () =>
		times(16, (i) =>
			disc(20 + ((i * 73) % 220), 20 + ((i * 47) % 200), 7 + (i % 3) * 4, i % 2 ? "#9fdcff" : "#ffffff"),
		),
	);
	// The closed tube stands on the left and the wand on the right, with its cap on top and the
	// brush hanging down. The bristles are 16 wide at first and then 14 and 10, which tapers the
	// tip. It is the one thought drawn by hand; the rest are icon names, and both kinds go through
	// the same call.
	const mascara = picture(
		"mascara",
		62,
		62,
		() =>
			box(8, 20, 18, 40, "#7a4fc0", 6) +
			box(8, 20, 18, 8, "#f0b93a", 2) +
			box(36, 1, 16, 22, "#7a4fc0", 6) +
			box(36, 17, 16, 7, "#f0b93a", 2) +
			line("M44 24V34", "#6d6478", 4) +
			line("M44 36V57", "#1d1726", 9) +
			line("M36 37H52M36 42H52M36 47H52M37 52H51M39 57H49", "#1d1726", 2.6),
	);
	/** What keeps her awake, one thing for each question. */
	const thoughts = [
		mascara,
		"house",
		"running-shoe",
		"monkey",
		"purse",
		"mahjong-red-dragon",
		"bubble-tea",
	] as const;
	// This look is hers. The hypnotist has his own entry under the same name with a chicken of 385
	// in place of 260, so resizing one leaves the other as it is.
	const hen = { hat: overHead(icon("chicken", 260)) };

	/** Whoever looks at it long enough … */
	const spiral = picture("spiral", 900, 900, () =>
		times(8, (i) =>
			at(
				450,
				450,
				shape(
					"M0 0Q120 -40 190 60T120 380Q60 430 -20 440Q130 330 110 160T0 0z",
					i % 2 ? "#c9a0f0" : "#8f5fc9",
				),
				1,
				i * 45,
			),
		),
	);

	// The thoughts become got1 to got7 by their position, so their order must follow the rounds:
	// the house belongs to the unpaid rent of the second question. They share one spot, and two
	// shown at once would overlap. Each motion of the hypnotist except the flapping is wrapped in
	// dangling; a new one that leaves this out would take his fist off the cord. The target of the
	// spray bottle is the woman's own name, so renaming her means changing it there, in the
	// voices, in the lines and in the replies entry too.
	return {
		row: {
			configId: 8052,
			levelName: "催眠大师",
			title: "他要把你变成一只鸡！\n想点实在的，保持清醒",
			time: 0,
			tipType: "E",
		},
		...replyScene(Level8052, {
			place: stage({ only: ["beams", "valance"], wall: "#6b4a94", seed: 7 }),
			things: [
				// It turns round the watch.
				thing("", spiral).at(12, 40).scaled(1.16).faded(215),
				person(
					"nan1",
					"man-wearing-turban",
					{ clothes: "suit", top: "purple", trim: "gold", face: "sly" },
					{
						idle1: dangling(breathe()),
						say1: dangling(talk()),
						wrong: dangling(laugh({ face: "sly" })),
						puzzled: dangling(think({ length: 1.1 })),
						dazed: dangling(breathe({ face: "dazed" })),
						flaps: fly,
					},
					{ ...moods("cross", "angry"), hen: { hat: overHead(icon("chicken", 385)) } },
				)
					.at(212, -215)
					.scaled(1.36),
				nearer(
					person(
						"nv1",
						"woman",
						{ clothes: "shirt", top: "gold", hair: "brown" },
						{
							// Her eyes don't leave the dial.
							idle1: posing(
								{ handL: [44, 184], handR: [64, 40], lean: -7, head: -6 },
								{ face: "startled", watches: "right" },
							),
							say1: talk,
							idle3: shock({ length: 1 }),
							flaps: fly,
							laughs: laugh,
						},
						{ ...moods("tired"), hen },
					)
						.at(-226, -215)
						.scaled(1.14),
					1.15,
				),
				moving("shou", watch, { idle: swings(2.4), fast: swings(1.1) })
					.at(2, -36)
					.scaled(1.5),
				thoughts.map((name, i) =>
					higher(
						thing(`got${i + 1}`, thought(name))
							.scaled(1.26)
							.at(-196, 474)
							.hidden(),
						100,
					),
				),
				group("egg", shadowUnder(-5, -238, 70), thing("", icon("egg", 110)).at(-5, -190)).hidden(),
				thing("water", drops).at(-190, 130).hidden(),
			],
			uses: { penwu: { look: spray, at: [334, -150], onto: "nv1" } },
			voices: { nan1: "man", nv1: "woman" },
			asks: "nan1",
			replies: "nv1",
			rounds: [
				{
					ask: "看着怀表……你的眼皮，越来越重……",
					replies: [
						["睫毛膏涂多了", "是有点重，睫毛膏涂多了。"],
						["好……重……", "好……重……呼……"],
						["帮我撑一下", "快，帮我撑一下……呼……"],
					],
					smile: "眨眼都费劲",
				},
				{
					ask: "忘掉……所有的……烦恼……",
					replies: [
						["我是谁？", "我……是谁？"],
						["什么是烦恼？", "什么……是……烦恼……"],
						["房租忘不了", "忘不了，明天还得交房租呢！"],
					],
					smile: "月底要交",
				},
				{
					ask: "你躺在……柔软的……沙滩上……",
					replies: [
						["海浪好温柔", "海浪……好温柔……呼……"],
						["沙子进鞋里了", "等等，沙子进鞋里了，硌脚！"],
						["给我一个椰子", "服务员……椰子……呼……"],
					],
					smile: "鞋里也是海滩",
				},
				{
					ask: "你是……一只……小——鸡——",
					replies: [
						["我属猴的", "搞错了，我属猴的。"],
						["咕咕？", "咕……咕咕？"],
						["让让，要下蛋了", "让一让……我要下蛋了……"],
					],
					smile: "想吃香蕉",
				},
				{
					ask: "把你的钱包……交给我……",
					replies: [
						["是，主人", "是……主人……"],
						["密码六个八", "密码……六个八……"],
						["里面只有优惠券", "给你，里面只有过期的优惠券。"],
					],
					smile: "满一百减五",
				},
				{
					ask: "跟我数……三……二……一……",
					replies: [
						["零……", "零……呼……"],
						["三缺一？打麻将！", "三缺一？我来！我来！"],
						["负一……", "负一……负二……呼……"],
					],
					smile: "就差你了",
				},
				{
					ask: "你！为！什么！还不睡！！",
					replies: [
						["喝了五杯奶茶", "下午喝了五杯奶茶。"],
						["你唱首歌吧", "那你唱首摇篮曲……呼……"],
						["手机没电了", "手机没电了，我这就……呼……"],
					],
					smile: "还想再来一杯",
				},
				{ ask: "那就……转快一点！！", replies: ["……呼……"], hint: "喷壶拖给快睡着的她，喷一脸凉水" },
			],
			lines: {
				1: ["nan1", "我是催眠大师！谁敢上台试试？"],
				2: ["nv1", "我！反正票钱都花了。"],
				3: ["nan1", "嘿嘿，一会儿你就是一只鸡！"],
				36: ["nan1", "成功！大家看，多好的一只鸡！"],
				37: ["nan1", "咕咕……咕咕哒！"],
				38: effect("spray", "8052_spray"),
				39: ["nv1", "好凉！……大师，你看看你的表？"],
				41: ["nv1", "嘴……张不开了……"],
				40: effect("chicken", "8052_hen"),
			},
		}),
	};
});
