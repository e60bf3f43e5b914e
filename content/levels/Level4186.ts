/*
 * Sets up a bedside quiz: six visitors come to a man with a cold, and each brings a question with
 * three choices. The callback draws the props, defines helpers for visitors and for the two halves
 * of a drink, and passes stage, questions and lines to `selectScene`. The last question differs
 * from the others, because honey and lemon lie on the stage as things that can be tapped or
 * dragged onto each other. Those two report to methods of `Level4186`, while names such as "nan"
 * and "n1" tie people, voices and lines together.
 */
import { call, type Picture } from "../../engine";
import { Collision, DragAndEnable } from "../../game/scripts";
import { Level4186 } from "../../game/subLevelCode4/Level4186";
import {
	breathe,
	cheer,
	comeIn,
	cry,
	type Face,
	type HeadName,
	handsOn,
	type Look,
	posing,
	sleep,
	walkOff,
} from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { at, box, disc, line, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { bed, carpet, door } from "../kit/things";
import { crumpledPaper } from "../kit/things/crumpled";
import { quilt } from "../kit/things/quilt";
import { level } from "../level";
import { animal, meter, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { tell } from "../scene/steps";
import { higher } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { accepts, taps } from "../scene/toolkit";

/**
 * The honey and the lemon reach the game class by method name: "TriggerCall" when one is accepted
 * by the other, "takesHoney" or "takesLemon" when tapped. Renaming a method there means changing
 * the string here. Each half accepts the other, so the drag works both ways, and `onlyOnce: false`
 * is set for both. Only the honey gets an `onFailCallback`, which calls the same method as its
 * tap.
 */
export default level(Level4186, () => {
	// The flakes are scattered by arithmetic on the index, not by chance, so each drawing is the
	// same. For i = 5, x is 28 + 445 % 216 = 41, y is 24 + 980 % 156 = 68, and the radius is 4 + 2
	// * 2 = 8. The remainders hold x within 28 to 243 and y within 24 to 179, inside the pane. The
	// snow on the sill and the middle bar come after the flakes and so cover those they meet.
	const snowyWindow = picture(
		{ name: "snowy window", window: "dim" },
		270,
		250,
		() =>
			box(0, 0, 270, 250, "#ffffff", 14) +
			box(14, 14, 242, 222, "#9dbfe0", 6) +
			times(16, (i) =>
				disc(28 + ((i * 89) % 216), 24 + ((i * i * 37 + i * 11) % 156), 4 + (i % 3) * 2, "#ffffff"),
			) +
			box(14, 186, 242, 50, "#f4f9ff", 20) +
			box(129, 0, 12, 250, "#ffffff"),
	);
	/** What the last visitor has brought, in one glass. */
	const honeyLemon = picture(
		"glass of honey and lemon",
		92,
		124,
		() =>
			line("M60 6L46 70", "#f0707c", 8) +
			shape("M6 22H86L78 118Q46 126 14 118z", "#e4f4fb") +
			shape("M11 42H81L75 112Q46 119 17 112z", "#ffc93c") +
			oval(46, 42, 35, 8, "#ffe08a") +
			disc(78, 30, 20, "#f2b51c") +
			disc(78, 30, 15, "#fff3a6") +
			line("M78 16V44M64 30H92M68 20L88 40M88 20L68 40", "#f2cf3c", 3) +
			line("M22 54L27 100", "#fff3c4", 6),
	);
	/** What has done him good lies on the quilt; the snowman stands on the carpet. */
	const GOT: readonly (readonly [what: IconName | Picture, x: number, y: number, size: number])[] = [
		["pot-of-food", 40, 108, 120],
		["joystick", 142, 100, 104],
		["money-bag", 236, 96, 116],
		["dumpling", 318, 66, 100],
		["snowman-without-snow", 196, -392, 150],
		[honeyLemon, -18, 60, 0],
	];
	/** Grandmother's remedy against every cold. */
	const longJohns = picture("three long johns", 130, 120, () =>
		["#8d97a8", "#ff9db8", "#e0453f"]
			.map((color, i) =>
				at(
					i * 34,
					i * 6,
					shape("M6 4H56L62 104H38L31 46L24 104H0z", color) +
						box(4, 2, 54, 11, "#fff6e8", 4) +
						(i === 1 ? times(5, (n) => disc(14 + (n % 2) * 32, 26 + n * 14, 4, "#ffffff")) : ""),
				),
			)
			.join(""),
	);
	// The second slipper is the first moved by 76 and 8. Its right edge comes to 36 + 35 + 76 =
	// 147 and its lower edge to 28 + 20 + 8 = 56, just inside 150 by 60; a larger step would need
	// a larger picture.
	const slippers = picture("slippers", 150, 60, () =>
		times(2, (i) =>
			at(
				i * 76,
				i * 8,
				oval(36, 28, 35, 20, "#d9774f") + oval(40, 25, 27, 13, "#f7d9b8") + oval(20, 24, 20, 17, "#f28b74"),
			),
		),
	);
	// The control points lie outside the frame, but the curves reach only about halfway to them:
	// the left side bulges to x = 1, the right to 189.5, the top to y = 4 and the bottom to 226.
	// That fits 190 by 230. The same drawing is used for both pillows, turned by 6 and by 24.
	const bigPillow = picture(
		"big pillow",
		190,
		230,
		() =>
			shape("M14 20Q95 -12 176 20Q202 115 178 210Q95 242 14 210Q-12 115 14 20z", "#fffaf0") +
			line("M30 40Q60 52 74 40M34 190Q70 176 88 192M160 60Q148 110 160 160", "#e0d4c4", 6),
	);
	// Stands in for the look of two choices in the last question. Their pictures are the honey and
	// lemon things on the stage, yet the choices must stay in the list because they carry the
	// words for taking one alone.
	const nothing = picture("nothing", 8, 8, () => "");
	/** His wife has him by the arm. */
	const bendsOver = (face: Face) =>
		handsOn(posing({ lean: 12, head: 6 }, { face, watches: "down left" }), {
			left: [14, 122],
			right: [36, 138],
		});
	/** A visitor stands at the foot of the bed. */
	const visitor = (name: string, head: HeadName, look: Look) =>
		person(name, head, look, {
			idle: name === "n1" ? bendsOver("sobbing") : breathe(),
			rejoices: bendsOver("happy"),
			despairs: bendsOver("shocked"),
			come: comeIn({ length: 1 }),
			go: walkOff({ length: 1 }),
		})
			.at(196, -40)
			.scaled(1.24);

	/** One half of the drink: what has been brought to the other half is no longer tapped, since the drag comes first. */
	const poured = (name: string, look: IconName, onto: string, tapped: "takesHoney" | "takesLemon") =>
		taps(
			accepts(
				thing(name, icon(look, 150))
					.with(DragAndEnable, name === "honey" ? { onFailCallback: call("", Level4186, tapped) } : {})
					.with(Collision, { brushType: name, BoundingBox: true }),
				onto,
				[tell(Level4186, "TriggerCall")],
				{ onlyOnce: false },
			),
			Level4186,
			tapped,
		).hidden();

	// The bedroom leaves out its own bed, carpet and window because `things` places others;
	// without that there would be two of each. No choice is marked as the right one, only the hint
	// tells, and its position varies: second for the hotpot, first for the joystick, third for the
	// money. In the last question honey comes before lemon among the choices. Its `caption`
	// repeats the request without the temperature that opens the spoken text.
	return {
		row: {
			configId: 4186,
			levelName: "四郎病危",
			title: "他感冒了，说自己不行了！\n帮六位客人，把他救回来",
			time: 240,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...selectScene(Level4186, {
			place: bedroom({
				seed: 16,
				width: 1250,
				without: ["bed", "carpet", "table", "picture", "window", "curtain"],
			}),
			// The six visitors share one spot and start hidden, so they are meant to be seen one
			// at a time. Their names follow the order of the questions, "n1" asking the first.
			// `visitor` tests the name, so that "n1" sobs over him while idle and the rest just
			// breathe. The quilt is listed after the patient and the visitors, and the gifts after
			// the quilt they lie on. Gifts are named "got1" to "got6"; their size counts only for
			// icon names, so the 0 beside the ready-drawn glass is ignored.
			things: () => [
				higher(thing("", snowyWindow).at(-200, 342), 90),
				thing("", door({ width: 200, height: 420, color: "#c98f6a" })).at(520, 70),
				// He has packed for his last journey.
				thing("", icon("luggage", 190)).at(-520, -250),
				thing("", carpet({ width: 560, height: 120 })).at(-20, -440),
				thing("", slippers).at(-150, -430),
				thing("", crumpledPaper).at(90, -448).scaled(0.8),
				thing("", icon("roll-of-paper", 96)).at(318, -412),
				thing("", icon("bucket", 150)).at(-300, -425),
				thing("", bed({ width: 760, height: 330 })).at(10, -84),
				thing("", bigPillow).at(-290, 150).turned(6).scaled(1.25),
				thing("", bigPillow).at(-236, 90).turned(24).scaled(1.25),
				// Propped up by all the pillows of the house, a hand on the brow that is hardly warm.
				person(
					"nan",
					"man-curly-hair",
					{ clothes: "tshirt", top: "white", bottom: "white", face: "sick", legs: false, shadow: false },
					{
						idle: posing(
							{ handL: [40, 236], handR: [132, 94], head: 8 },
							{ face: "sick", looks: "right", carries: true },
						),
						sinks: breathe({ face: "sobbing" }),
						sleeps: sleep(),
						revives: breathe({ face: "happy" }),
						well: cheer(),
					},
				)
					.at(-98, -130)
					.turned(14)
					.scaled(1.25),
				// They come to the other side of the bed, and bend over him.
				visitor("n1", "woman", { clothes: "frock", top: "rosy", bottom: "pink" }).hidden(),
				visitor("n2", "man-red-hair", { clothes: "tshirt", top: "green" }).hidden(),
				visitor("n3", "man-bald", { clothes: "suit", top: "black", bottom: "black" }).hidden(),
				visitor("n4", "old-woman", { clothes: "tunic", top: "purple" }).hidden(),
				visitor("n5", "girl", {
					build: "small",
					clothes: "tunic",
					top: "yellow",
					hat: icon("snowflake", 70),
				}).hidden(),
				visitor("n6", "woman-blonde-hair", {
					clothes: "suit",
					top: "white",
					wears: icon("stethoscope", 90),
				}).hidden(),
				thing("quilt", quilt(620, 350, "#6f9bd8")).at(110, -60),
				// On a short phone there is no room for it above them.
				meter("bar", 20, "beating-heart").at(110, -84),
				// He takes it more seriously than anybody.
				animal("gou", "dog", { size: 250 }, { idle: cry() }).at(-40, -470),
				GOT.map(([what, x, y, size], i) =>
					thing(`got${i + 1}`, typeof what === "string" ? icon(what, size) : what)
						.at(x, y)
						.hidden(),
				),
				group(
					"on the panel",
					poured("honey", "honey-pot", "lemon", "takesHoney").at(12, -392).turned(-16),
					poured("lemon", "lemon", "honey", "takesLemon").at(230, -392),
				).above(5),
			],
			speaker: "nan",
			questions: [
				{
					asks: [["n1", "他说他一口饭都吃不下了！"]],
					hint: "选火锅，谁也拒绝不了",
					choices: [
						{ look: "memo", says: "遗嘱？我的零食，都留给……我自己。" },
						{
							look: "pot-of-food",
							says: [
								["nan", "火锅？那……尝一片毛肚。"],
								["n1", "他吃了四盘肉！"],
							],
						},
						{ look: "syringe", says: "针？！我看见光了……" },
					],
				},
				{
					asks: [["n2", "四郎，今晚打游戏，就差你一个！"]],
					hint: "选游戏手柄，让手动起来",
					choices: [
						{
							look: "joystick",
							says: [
								["nan", "手……手能动了！"],
								["n2", "比平时还快！"],
							],
						},
						{ look: "candle", says: "点蜡烛干什么？！我还没走！" },
						{ look: "books", says: "读书？头更疼了。" },
					],
				},
				{
					asks: [["n3", "病了也要想着公司嘛！"]],
					hint: "选钱袋，老板终于大方了",
					choices: [
						{ look: "laptop", says: "躺着也能加班？！我不行了！" },
						{ look: "tear-off-calendar", says: "周末补班？！别拦我，让我走！" },
						{ look: "money-bag", says: "奖金？！我的腿，有劲了！" },
					],
				},
				{
					asks: [["n4", "儿啊，妈来了！看妈带了什么！"]],
					hint: "选饺子，妈妈包的",
					choices: [
						{ look: longJohns, says: "三条秋裤！喘……喘不过气……" },
						{
							look: "dumpling",
							says: [
								["nan", "妈包的饺子！咸的！是眼泪！"],
								["n4", "是我手抖了。"],
							],
						},
						{ look: "garlic", says: "生吃三斤蒜？连病毒都走了，我也走了。" },
					],
				},
				{
					asks: [["n5", "哥！外面下雪了！"]],
					hint: "选雪人，去玩雪",
					choices: [
						{ look: "snowman", says: "堆雪人！我要堆个比我高的！" },
						{ look: "umbrella", says: "打着伞看雪……多么凄凉。" },
						{ look: "shaved-ice", says: "吃冰？阿——嚏！！" },
					],
				},
				{
					asks: [["n6", "37度2。来杯酸酸甜甜的！\n光吃一样可不行。"]],
					caption: "来杯酸酸甜甜的！光吃一样可不行。",
					hint: "把蜂蜜拖到柠檬上，别点",
					choices: [
						{ look: "thermometer", says: "37度2！我快熟了！" },
						{ look: nothing, says: "光吃蜂蜜？甜得我牙也病了！" },
						{ look: nothing, says: "酸！！酸得我眉毛打结了！" },
					],
				},
			],
			voices: { nan: "man", n1: "woman", n2: "man", n3: "man", n4: "oldWoman", n5: "girl", n6: "woman" },
			lines: {
				1: ["nan", "我感冒了……我不行了……永别了……"],
				29: ["nan", "酸酸甜甜！咦？我好像……好了？"],
				32: ["nan", "再见了，世界……（打起了呼噜）"],
				33: ["nan", "还是不行……再躺一个月吧。"],
				34: ["n1", "好了？太好了！陪我逛街去！"],
				30: effect("heartbeat", "4186_beats"),
				31: effect("sigh", "4186_sighs"),
				35: effect("glass", "4186_dishes"),
				36: ["nan", "咳咳咳！\n我又不行了！"],
			},
		}),
	};
});
