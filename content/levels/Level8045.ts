/*
 * Stages a talk with a hand that comes out of a toilet at night, where calm, everyday answers win
 * it over. The toilet is drawn twice, whole at the back and its front part again further forward,
 * and the hand and the plumber are placed between the two so that they seem to rise from the
 * water. Eight rounds are passed to replyScene. For the first seven there is an object that is
 * revealed in the room; the eighth is solved by bringing the hot flask to the hand.
 */
import type { Picture } from "../../engine";
import { Level8045 } from "../../game/subLevelCode8/Level8045";
import { breathe, cheer, comeIn, doll, halfOf, hop, posing, shiver, talk, wave } from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { at, box, cutTo, disc, faint, line, markup, picture, recolored, shape } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { handBack, longArm, toilet } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { motto } from "../scene/motto";
import { animal, person, uneasy } from "../scene/people";
import { pricksEars } from "../scene/replies";
import { replyScene } from "../scene/replyScene";
import { higher } from "../scene/tall";
import { thing } from "../scene/thing";

/**
 * The order of the constants matters at one place: rim is cut from bowl at the height RIM, so both
 * must exist before it. The hand is drawn twice by ghostly, once plain and once in a warmer colour
 * for its state called warm.
 */
export default level(Level8045, () => {
	/** Whose hand it is. */
	const PLUMBER = { clothes: "overalls", top: "sky", hat: billedCap(), face: "happy" } as const;
	/** It fits into the bowl. */
	const ghostly = (skin?: string) => {
		// Made once, because name, size and markup below must all come from the same hand.
		const hand = handBack(skin);
		// Height and scale both follow from the width of 190, so the hand fills its frame without
		// being stretched: one 380 wide and 600 high would come out 300 high at a scale of 0.5.
		return picture({ name: `small ${hand.name}`, flies: true }, 190, (190 * hand.height) / hand.width, () =>
			at(0, 0, markup(hand), 190 / hand.width),
		);
	};
	// Neck and stopper each reach a little into the part below, by 8 and 6, so no gap shows
	// between them. The one picture serves both as the flask to be dragged and as the one named
	// emptied that is left by the toilet.
	const flask = picture(
		"flask",
		100,
		170,
		() =>
			box(10, 40, 80, 128, "#e2483f", 16) +
			box(10, 96, 80, 22, "#fff4e2") +
			box(22, 18, 56, 30, "#cfd8e2", 8) +
			box(32, 0, 36, 24, "#c9976b", 8) +
			line("M90 60q22 30 0 70", "#9aa5b1", 9),
	);
	// Two rolls lie at the bottom and the third rests on them: its top at 4 plus the height of 56
	// gives 60, where the lower ones begin, and 31 is half of their distance of 62.
	const rolls = picture("three rolls", 180, 120, () =>
		[
			[0, 60],
			[62, 60],
			[31, 4],
		]
			.map(
				([x, y]) =>
					box(x, y, 58, 56, "#ffffff", 10) +
					disc(x + 29, y + 28, 10, "#d9c3a5") +
					line(`M${x + 6} ${y + 48}h46`, "#ffb9c8", 4),
			)
			.join(""),
	);

	// Used for both shelves, at 348 and 448. What stands on them is placed by hand some 35 higher,
	// so moving a shelf means moving those things as well.
	const ledge = picture("ledge", 260, 18, () => box(0, 0, 260, 18, "#8a9fb5", 8));
	// Stacked from the bottom up: i = 0 lies at y 32, i = 2 at y 0, each 16 high, which fills the
	// 48 exactly. Every towel is 3 narrower than the one below.
	const towels = picture("folded towels", 62, 48, () =>
		["#f2a7b5", "#fff1dc", "#8fd0c4"]
			.map(
				(color, i) =>
					box(i * 2, 32 - i * 16, 60 - i * 3, 16, color, 7) +
					line(`M${12 + i} ${40 - i * 16}h34`, "#7a6a8a55", 2),
			)
			.join(""),
	);
	// Painted from back to front: body, head, beak, then the eye, which would disappear under the
	// head if it came earlier.
	const rubberDuck = picture(
		"rubber duck",
		60,
		48,
		() =>
			shape("M4 24Q10 32 24 28H44Q56 26 58 18Q62 46 38 47H22Q4 46 4 24z", "#f7c63c") +
			disc(20, 17, 14, "#ffd95a") +
			shape("M8 16L-1 20L8 24z", "#ee7f3a") +
			disc(15, 13, 2.6, "#3a2a20"),
	);
	// The stick ends at 110, well inside the cup that starts at 96, and is covered by it because
	// the cup is painted later. The lip closes the picture at 150.
	const plunger = picture(
		"plunger",
		76,
		150,
		() =>
			box(32, 0, 12, 110, "#d99a5b", 6) +
			shape("M10 146Q4 96 38 96Q72 96 66 146z", "#e2483f") +
			box(2, 138, 72, 12, "#b8352e", 6),
	);
	/** What comes with the right replies, on the shelves and beside the bowl. */
	const talkedInto: Readonly<Record<number, readonly [look: Picture, x: number, y: number]>> = {
		1: [icon("memo", 58), 142, 386],
		2: [icon("soap", 58), 206, 384],
		3: [icon("closed-umbrella", 58), 270, 386],
		4: [icon("toolbox", 60), 334, 382],
		5: [plunger, 42, -142],
		6: [icon("hourglass-done", 58), 190, 486],
		7: [icon("red-heart", 58), 284, 484],
	};

	// One object for the whole toilet and for its front part; two separate ones could stop
	// matching as soon as a size is changed.
	const bowl = toilet({ width: 285, height: 405, open: true });
	/** So far below the upper edge of the lid the water ends before the hand. */
	const RIM = 149;
	// The markup is pushed up by RIM and cut to what is left, 405 - 149 = 256. In the scene this
	// part sits RIM / 2 lower than the whole, at -96.5 against -22, so that both end at the same
	// lower edge and no seam shows.
	const rim = picture("front of the bowl", bowl.width, bowl.height - RIM, () =>
		cutTo(0, 0, bowl.width, bowl.height - RIM, at(0, -RIM, markup(bowl))),
	);

	/** It reaches for her already, on an arm that comes up from behind her. */
	const grasping = picture({ name: "shadow of a hand", shines: null, flies: true }, 420, 750, () => {
		// No skin is given, since every colour is replaced below anyway.
		const hand = handBack();
		// Hand and arm get one and the same dark colour and are then faded together, so they read
		// as a single shadow. The box for the arm is measured in the hand's own units, because the
		// scale of 420 / hand.width applies to both.
		return faint(
			0.44,
			at(
				0,
				0,
				recolored(markup(hand), () => "#150c33") + box(256, 879, 200, 340, "#150c33"),
				420 / hand.width,
			),
		);
	});

	// A reply holds the text to choose, what the woman says and what the hand answers. The keys 1
	// to 7 of talkedInto stand for the first seven rounds in this order. In the eighth neither
	// reply is the way out; its hint points to reshuihu in uses, which can be dropped on the hand
	// or on the front of the bowl, as that covers part of the hand.
	return {
		row: {
			configId: 8045,
			levelName: "厕所里的手",
			title: "马桶里伸出一只手！\n别慌，跟它好好聊",
			time: 0,
			tipType: "E",
			lists: ["对话选择", "绝处逢生"],
		},
		...replyScene(Level8045, {
			place: bathroom({ time: "night", without: ["toilet", "bathtub", "mat", "mirror", "window"] }),
			things: [
				motto("请勿投喂", "blue"),
				thing("", grasping).at(-8, 206).turned(-16).scaled(1.02),
				thing("", bowl).at(195, -22),
				animal(
					"shou",
					ghostly(),
					{ size: 262, shadow: false, marks: true },
					{
						idle: breathe,
						say: wave,
						...pricksEars,
						rises: hop({ length: 0.9 }),
						happy: hop({ length: 0.9 }),
						"8045_25": cheer,
						idle8045_25: cheer({ length: 1.2 }),
					},
					{ warm: { what: ghostly("#ffb59e") } },
				)
					.at(195, -8)
					.scaled(1.1)
					.hidden(),
				animal(
					"nan",
					halfOf("plumber in the pipe", doll("man-curly-hair", PLUMBER), 24),
					{ size: 270, shadow: false },
					{ idle: breathe, say: hop, happy: hop({ length: 0.9 }), idle8045_25: cheer({ length: 1.2 }) },
				)
					.at(195, -30)
					.hidden(),
				// They come out of the water, behind the rim.
				thing("bowl", rim).at(195, -22 - RIM / 2),
				uneasy(
					person(
						"nv1",
						"woman",
						{ clothes: "robe", top: "gold", trim: "red", hair: "brown", holds: icon("mobile-phone", 70) },
						{
							idle: breathe,
							say: talk,
							idle_fadou: shiver,
							// The phone isn't before her mouth.
							cheers: posing({ handL: [96, 196], handR: [70, 84], lean: -3 }, { face: "laughing" }),
						},
					),
				)
					.at(-185, -215)
					.scaled(1.3),
				person(
					"nv2",
					"old-woman",
					{ clothes: "tunic", top: "purple" },
					{ idle: breathe, say: talk, comes: comeIn({ side: "left", length: 0.9 }) },
				)
					.at(42, -215)
					.scaled(1.12)
					.hidden(),
				// Between them and the hand is room for what it says.
				[
					thing("", ledge).at(237, 348),
					thing("", ledge).at(237, 448),
					thing("", towels).at(340, 480),
					thing("", rubberDuck).at(134, 480),
				].map((one) => higher(one, 90)),
				// What she has talked it into.
				Object.entries(talkedInto).map(([question, [look, x, y]]) => {
					// Keys of an object come back as text, which is just what the name needs: the
					// soap becomes got2. All of them are hidden until they are earned.
					const got = thing(`got${question}`, look).at(x, y).hidden();
					// Things above zero stand on the shelves and must be raised by the same 90 as
					// those. The plunger, at -142, stands on the floor beside the bowl and stays
					// where it is.
					return y > 0 ? higher(got, 90) : got;
				}),
				thing("emptied", flask).at(338, -120).scaled(0.7).hidden(),
				thing("zhi", rolls).at(20, -165).hidden(),
				grabber(longArm("#a8d8f5")),
			],
			uses: { reshuihu: { look: flask, at: [-318, -145], onto: ["shou", "bowl"] } },
			voices: { nv1: "woman", nv2: "oldWoman", shou: "ghost", nan: "man" },
			asks: "shou",
			replies: "nv1",
			rounds: [
				{
					ask: "红纸……还是……蓝纸……",
					replies: [
						["白的，三层的", "要白的，三层的，最好带香味！", "……我记一下……"],
						["红的", "红、红的！", "红的……好……"],
						["蓝的", "蓝、蓝的！", "蓝的……好……"],
					],
					smile: "最好带花纹",
				},
				{
					ask: "你……不怕我吗……",
					replies: [
						["怕！救命啊！", "怕！救命啊——！", "叫也没用……"],
						["怕，裤子还没提", "怕！等我提好裤子再怕！", "我……等不及了……"],
						["你洗手了没有？", "先说清楚，你洗手了没有？", "……我这就洗……"],
					],
					smile: "打点肥皂",
				},
				{
					ask: "我住了……一百年……",
					replies: [
						["臭死啦！", "怪不得！臭死啦——！", "你嫌我……臭……"],
						["房租贵吗？", "这么久？一个月房租多少？", "……还行……就是潮……"],
						["那我冲水了", "一百年没冲？那我冲了啊！", "你敢……冲我……"],
					],
					smile: "水电另算",
				},
				{
					ask: "你听……水在滴……滴……",
					replies: [
						["啊！是血！", "啊——！是血——！", "嘿嘿……你猜……"],
						["是你流鼻涕了", "是你流鼻涕了吧！", "手……没有鼻子……"],
						["水龙头该修了", "水龙头该修了。你离得近，拧一下？", "……哦……拧好了……"],
					],
					smile: "水费不便宜",
				},
				{
					ask: "我要……拉你下来……",
					replies: [
						["管子太细，会堵", "管子这么细，堵了你修啊？", "也对……上次修了八百……"],
						["好呀，你带路", "好呀，下面有无线网吗？", "下来……就知道了……"],
						["来，掰手腕", "来！掰手腕，谁怕谁！", "我只有手……我练了一百年……"],
					],
					smile: "通一次八十",
				},
				{
					ask: "你坐了……一个钟头……",
					replies: [
						["我在拍你", "我在拍你，好多人看呢！", "不许拍……我没化妆……"],
						["我在等你", "我在等你呀，等了一个钟头！", "那……走吧……"],
						["看手机，腿都麻了", "看手机呀！腿到现在还麻呢！", "……人类……都这样……"],
					],
					smile: "腿先下班了",
				},
				{
					ask: "没人……陪我聊天……",
					replies: [
						["那你先付钱", "那你先付钱，一分钟十块！", "手……没有口袋……"],
						["我天天都来", "我天天都来呀！有时候一天两次！", "……呜……太好了……"],
						["我也是被逼的", "我也不想，是肚子逼的！", "原来……你不想来……"],
					],
					smile: "一天三趟",
				},
				{
					ask: "我的手……好冷……",
					replies: [
						["那就缩回去", "那你缩回去呀，被窝里暖和。", "里面……只有水……"],
						["嘘！别吵邻居！", "嘘——！小声点！邻居听见了！", "晚了……她来了……"],
					],
					hint: "热水壶拖给马桶里的手，捂一捂",
				},
			],
			lines: {
				9: ["nv1", "马、马桶里有只手！冷静，冷静……"],
				10: ["shou", "那就……跟我……来……"],
				11: ["nv2", "谁在喊？是不是没纸了？"],
				12: ["nv1", "阿姨，快跑！"],
				42: ["nan", "好暖和！我来修水管，卡了一百年！"],
				43: ["nan", "纸给你！三层的，带香味！"],
				1001: effect("pour", "8045_pour"),
				1004: effect("ghost", "8045_ghost"),
				1005: effect("bubble", "8045_bubble"),
			},
		}),
	};
});
