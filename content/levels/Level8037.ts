/*
 * Stages a chase in a school yard: a burger runs after a jogging woman and tempts her through
 * eight rounds, each with three replies to pick from. Pictures and motions are built first, then
 * placed as named things in the scene, while the spoken part is spread in from conversation.
 * Pictures are strings of shapes joined in drawing order, so a later shape covers an earlier one.
 * Speech and scene meet through shared names: runner, burger and trainer each have a bubble, a
 * voice and lines under the same key. The last round carries a hint instead of a smile and asks
 * for the poster to be dragged onto her.
 */
import { Level8037 } from "../../game/subLevelCode8/Level8037";
import {
	adore,
	type Bow,
	cheer,
	dance,
	laugh,
	littleArm,
	littleLeg,
	type Motion,
	motion,
	run,
	runOff,
	shakeHead,
	swing,
	wave,
} from "../kit/figures";
import { type IconName, icon, iconBody } from "../kit/icons";
import { schoolYard } from "../kit/places";
import { at, box, disc, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { level } from "../level";
import { animal, person, replyProps } from "../scene/people";
import { choosePanel, conversation } from "../scene/replies";
import { bubble, mapScene } from "../scene/stage";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { towed } from "../scene/towed";
import { BELOW_BAR, tugBar } from "../scene/tugBar";

/**
 * The chaser's idle hop uses the absolute value of its swing for the height but the signed value
 * for the lean. A swing of -0.5 gives up 5.5 and lean -1.5, so it rises on both halves of the sway
 * and does not sink below its standing height.
 */
export default level(Level8037, () => {
	// Drawn once and used twice: full size as the thing haibao below the flagpole's arm, and at
	// half size in her hand. The yellow panel leaves a white rim of 8 all round, as 150 - 2 * 8 =
	// 134 and 190 - 2 * 8 = 174, so a new size has to change both boxes.
	const poster = picture(
		{ name: "poster", tells: true },
		150,
		190,
		() =>
			box(0, 0, 150, 190, "#ffffff", 8) +
			box(8, 8, 134, 174, "#ffd24a", 6) +
			at(44, 14, iconBody("trophy"), 1.9) +
			at(26, 78, iconBody("pot-of-food"), 3),
	);

	/** The poster hangs from the flagpole. */
	const arm = picture(
		"arm",
		180,
		34,
		() => box(0, 0, 180, 10, "#a9b4c4", 5) + box(151, 4, 10, 30, "#a9b4c4"),
	);
	// Width and height are half of the poster's 150 by 190, to go with the scale of 0.5. If the
	// poster is resized, these two numbers must follow, or the frame no longer fits the drawing.
	// She holds it in her left hand in the skin called poster.
	const hungUp = picture("small poster", 75, 95, () => at(0, 0, markup(poster), 0.5));

	/** The finishing line, and above it what it says. */
	const finish = picture(
		"finish",
		250,
		400,
		() =>
			box(4, 10, 14, 390, "#8a94a6", 6) +
			box(232, 10, 14, 390, "#8a94a6", 6) +
			box(0, 0, 250, 80, "#ffffff", 8) +
			times(20, (i) =>
				box((i % 10) * 25, i < 10 ? 8 : 48, 25, 24, (i + (i < 10 ? 0 : 1)) % 2 ? "#3a3340" : "#ffffff"),
			),
	);

	/** It has a face, and knows that it is cute. */
	const burger = picture(
		"burger",
		210,
		210,
		() =>
			markup(icon("hamburger", 210)) +
			[76, 134]
				.map(
					(x) =>
						oval(x, 74, 12, 15, "#ffffff") + disc(x - 3, 76, 8, "#3d2417") + disc(x - 5, 72, 3, "#ffffff"),
				)
				.join("") +
			disc(54, 90, 8, "#ff8f7a") +
			disc(156, 90, 8, "#ff8f7a") +
			shape("M88 88H122Q120 106 105 106Q90 106 88 88z", "#7a0d2e") +
			line("M88 88H122", "#4b2a20", 4),
	);

	/** It stretches out both arms after her. */
	const reaching = picture("reaching burger", 400, 292, () => {
		// Hides the flagpole's arm of the same name inside this callback. One colour serves for
		// arm and hand, so the limb reads as part of the bun. It is called twice with different
		// shades: the darker arm goes behind the burger, the lighter one in front.
		const arm = (way: Bow, color: string) =>
			littleArm(way, { color, hand: color, thick: 12, grasp: "open", thumb: -1 });
		// Named after the shoe; the leg itself is brown. Both legs share these settings, and the
		// thigh of the rear leg, a plain line, borrows the colour so that the two pieces look like
		// one limb.
		const red = { color: "#8a5230", thick: 13, shoe: "#f0464d" };
		// The order of the pieces gives the depth: legs and far arm, then the body, then the near
		// arm. The rear leg is a thigh line ending at 222, 222 and a lower leg whose own origin is
		// set on that same point and turned by -68, so both must move together or the knee comes
		// apart. The burger is 210 wide, so shifting it by -105 each way first puts its middle on
		// the origin, and the tilt of -13 turns it about its centre.
		return at(
			40,
			0,
			// In full run: one leg far ahead, the other one kicks up behind.
			littleLeg(
				[
					[150, 176],
					[92, 200],
					[96, 268],
				],
				red,
			) +
				line("M206 168L222 222", red.color, 23) +
				at(
					222,
					222,
					littleLeg(
						[
							[0, 0],
							[0, 10],
							[0, 30],
						],
						red,
					),
					1,
					-68,
				) +
				arm(
					[
						[100, 92],
						[92, 44],
						[52, 42],
					],
					"#d9953f",
				) +
				at(166, 112, at(-105, -105, markup(burger)), 1, -13) +
				arm(
					[
						[92, 150],
						[66, 176],
						[40, 160],
					],
					"#f0b35e",
				),
		);
	});

	/** She leans far forward, away from it, and takes long strides. */
	const running = run({ side: "left", face: "scared" });
	// Takes over whatever run supplies and replaces just the pose function, so she keeps the
	// rhythm of the ordinary run.
	const flees: Motion = {
		...running,
		// The legs swing about fixed angles of -34 and 34, with the run's own swing reversed and
		// cut to 0.4. If the run gives legL 30, she gets -34 - 12 = -46; at -30 it is -22. The
		// stride thus stays open instead of closing under her. A leg the run leaves out counts as
		// 0 and rests at its fixed angle.
		at: (time) => {
			// Sampled once, then spread first in the result, so that the fixed lean, head, turn
			// and hands below override it while its other values pass through.
			const moment = running.at(time);
			return {
				...moment,
				lean: 22,
				head: -10,
				turn: 0.9,
				handL: [72, 122],
				handR: [92, 34],
				legL: -34 - 0.4 * (moment.legL ?? 0),
				legR: 34 - 0.4 * (moment.legR ?? 0),
			};
		},
	};

	/** What it has to offer with each question. */
	const OFFERS: readonly IconName[] = [
		"cooking",
		"hamburger",
		"leafy-green",
		"curry-rice",
		"mirror",
		"umbrella-on-ground",
		"french-fries",
		"fork-and-knife-with-plate",
	];

	/** Its words go along with it. */
	const chaser = animal(
		"hanbao",
		reaching,
		{ size: 320 },
		{
			// Its leaps are low: nothing falls off its hand.
			idle: motion(0.6, {}, (share, _, length) => ({
				up: 11 * Math.abs(swing(share, length, 0.6)),
				lean: 3 * swing(share, length, 0.6),
			})),
			gloats: cheer({ length: 2.4 }),
			winces: shakeHead({ length: 1.2 }),
			flees: runOff({ length: 1.2 }),
		},
	)
		.at(172, -215)
		.scaled(1.55);

	// OFFERS has one icon for each of the eight rounds, in the same order, and they are named from
	// "1", not "0": the third round's lettuce is thing "3". A new round needs an icon at the same
	// place in that list. No reply is marked here as the right one; conversation receives ansArr
	// from a fresh Level8037, so check it before reordering replies.
	return {
		row: {
			configId: 8037,
			levelName: "减肥大战",
			title: "汉堡追着她不放！\n心软一次，就跑不掉了",
			time: 0,
			tipType: "E",
		},
		card: { at: [0, 78], width: 730 },
		scene: mapScene({
			place: schoolYard({ lowSky: BELOW_BAR }),
			things: [
				towed("跑赢它再吃", 50),
				tugBar(icon("hamburger", 84), { left: icon("running-shoe", 76) }),
				nearer(
					person(
						"nz",
						"woman",
						{ clothes: "sporty", top: "mint" },
						{ idle: flees, melts: adore({ length: 3.2 }), happy: laugh },
						{
							...replyProps(
								{
									2: "money-bag",
									3: "leafy-green",
									4: "boxing-glove",
									5: "red-heart",
									6: "spiral-calendar",
									7: "running-shoe",
								},
								"left",
							),
							reply1: {},
							poster: { holds: hungUp, holdsIn: "left" },
							fries: { holds: icon("french-fries", 120) },
						},
					)
						.at(-142, -215)
						.scaled(1.15),
					1.14,
				),
				nearer(
					person("nan", "man", { clothes: "sporty", top: "red" }, { idle: cheer, idle1: wave })
						.at(62, -215)
						.scaled(1.1)
						.hidden(),
					1.14,
				),
				group(
					"offer",
					OFFERS.map((what, i) => thing(`${i + 1}`, icon(what, 110)).hidden()),
				).at(-6, 86),
				// Its hand lies over what it offers.
				chaser,
				animal("guest", burger, { size: 170 }, { idle: dance }).at(255, -110).hidden(),
				group("pot", thing("", finish).at(0, 110), thing("", icon("pot-of-food", 220)))
					.at(248, -135)
					.hidden(),
				thing("", arm).at(275, 434),
				thing("haibao", poster).at(275, 350),
			],
			bubbles: [
				bubble("runner", -160, 270, { width: 350 }),
				bubble("burger", 205, 75, { width: 336 }, chaser),
				bubble("trainer", 62, 255),
			],
			beside: [choosePanel(Level8037)],
		}),
		...conversation(new Level8037().ansArr, {
			voices: { runner: "woman", burger: "monster", trainer: "man" },
			replies: "runner",
			rounds: [
				{
					ask: [
						["burger", "我刚出锅，还冒热气呢！"],
						["runner", "好香……我的脚不听话了！"],
					],
					replies: [
						["就咬一口", "就咬一口！很大的一口！"],
						["闻过了，再见", "热气我闻过了，谢谢，再见！"],
						["筷子呢？", "筷子呢？给我两双！"],
					],
					smile: "鼻子吃饱了",
				},
				{
					ask: [
						["burger", "今天买一送一，不吃亏！"],
						["runner", "还送一个？那不是……"],
					],
					replies: [
						["不买更省钱", "一个都不买，最省钱！"],
						["那我买两个", "那我买两个，送两个！"],
						["送的不算吃", "送的那个，不算吃吧？"],
					],
					smile: "钱包最高兴",
				},
				{
					ask: [
						["burger", "我里面有生菜，很健康！"],
						["runner", "生菜……确实是绿的。"],
					],
					replies: [
						["那我吃三个", "为了健康，我吃三个！"],
						["加片黄瓜", "再加片黄瓜，就是减肥餐！"],
						["我只要生菜", "生菜给我，别的你留着！"],
					],
					smile: "一片就够",
				},
				{
					ask: [
						["burger", "吃饱了，才有力气减肥！"],
						["runner", "这话好像有道理……"],
					],
					replies: [
						["太有道理了", "太有道理了！先吃后减！"],
						["我力气够大了", "我力气够大，能把你扔出去！"],
						["吃完再睡会儿", "吃完再睡会儿，力气更大！"],
					],
					smile: "够跑三圈",
				},
				{
					ask: [
						["burger", "看我，圆圆的多可爱！"],
						["runner", "是挺可爱的……"],
					],
					replies: [
						["可爱得想咬", "可爱得想咬一口！"],
						["怎么舍得吃你", "这么可爱，怎么舍得吃你！"],
						["跟我回家吧", "跟我回家吧！住在盘子里。"],
					],
					smile: "看看就好",
				},
				{
					ask: [
						["burger", "明天再减嘛！明天天气好！"],
						["runner", "明天……"],
					],
					replies: [
						["那就明天", "那就明天！今天先庆祝一下。"],
						["后天更好", "听说后天天气更好！"],
						["昨天你也这么说", "昨天，你也是这么说的！"],
					],
					smile: "明天有很多",
				},
				{
					ask: [
						["burger", "薯条弟弟也来看你了！"],
						["runner", "连薯条也来了……"],
					],
					replies: [
						["一家人要整齐", "一家人，就要整整齐齐地吃掉！"],
						["薯条！想死我了", "薯条！想死我了！"],
						["我也带了跑鞋", "我也带了朋友：我的跑鞋！"],
					],
					smile: "一起跑几圈",
				},
				{
					ask: [
						["burger", "口说无凭！\n你减肥，到底为了什么？"],
						["runner", "为了……我忘了！"],
					],
					replies: [
						["忘了就不减了", "忘了……那就不减了！"],
						["先抱一个再说", "先抱一个再说！"],
						["先吃再想", "不知道，先吃再想！"],
					],
					hint: "右上角的黄海报，拖给跑步的姑娘",
				},
			],
			lines: {
				41: ["runner", "想起来了！跑第一名，奖一年的火锅！"],
				42: ["trainer", "快跑！火锅在终点等你！"],
				44: ["burger", "……那，能涮我吗？"],
				43: ["burger", "欢迎回来！老座位给你留着呢！"],
				45: ["burger", "都说了，口说无凭！"],
			},
		}),
	};
});
