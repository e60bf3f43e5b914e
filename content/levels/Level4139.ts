/*
 * Sets up a street with six deliveries, each with a door that won't open until the right thing is
 * chosen. The scene has two groups: the street, with houses one `PAGE` apart and whoever lives
 * there, and the road, with the rider, his scooter and the pile of parcels. `questions` holds what
 * each customer asks, the three choices, and what is played and said for them. Customers are named
 * `ren1` to `ren6` in the order of the questions, and the parcels, the people, the voices and the
 * spoken lines rely on that numbering.
 */
import { Level4139, PAGE } from "../../game/subLevelCode4/Level4139";
import {
	adore,
	breathe,
	cheer,
	cry,
	dangle,
	eat,
	hop,
	keeping,
	type MotionOptions,
	motion,
	nod,
	portrait,
	posing,
	push,
	shakeHead,
	shock,
	still,
	sulk,
} from "../kit/figures";
import { billedCap } from "../kit/headgear";
import { icon } from "../kit/icons";
import { houseFront } from "../kit/places";
import { box, disc, hang, line, oval, picture, shape, stand, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { swaddled } from "../kit/swaddled";
import { crate, house } from "../kit/things";
import { level } from "../level";
import { banner } from "../scene/banner";
import { shadowUnder } from "../scene/groundShadows";
import { fingersOver } from "../scene/landing";
import { animal, person } from "../scene/people";
import { selectScene } from "../scene/selectScene";
import { higher } from "../scene/tall";
import { group, type Thing, thing } from "../scene/thing";

/**
 * Delivery number i, counted from 0, belongs to the house at i times `PAGE`, to `parcel` and `got`
 * with the number i + 1, and to question i. The seventh house, at 6 times `PAGE`, is the rider's
 * own. Houses follow `PAGE` by themselves, but the people before them have plain numbers for x and
 * must be moved by hand if it changes.
 */
export default level(Level4139, () => {
	// One colour for each parcel, used for the pile on the carrier, for the delivered one at the
	// door and for the heap at the end, so a parcel keeps its colour on the way. The fishing rod
	// lifts the first colour, since it serves the first customer. The list also sets how many
	// parcels there are: a longer one needs more places in `PILE` and `HEAP`, or the extra parcels
	// fall back to a place at zero.
	const PARCELS = ["#c98752", "#e0a46c", "#b5763f", "#d9975a", "#c27f48", "#e8b27c"];
	/** Between the road and whoever looks on. */
	const roadside = picture(
		"fence by the road",
		1100,
		150,
		() =>
			times(11, (i) => oval(50 + i * 100, 82 + (i % 3) * 8, 78, 54, i % 2 ? "#4f7d52" : "#5d8f5a")) +
			times(17, (i) => disc(40 + i * 63, 52 + ((i * 29) % 40), 9, i % 3 ? "#f2a9b8" : "#ffe08a")) +
			box(0, 96, 1100, 12, "#e6d3bf", 5) +
			times(19, (i) => shape(`M${8 + i * 58} 150V74L${24 + i * 58} 56L${40 + i * 58} 74V150z`, "#f6e8d6")),
	);
	/** It is on the rack for them, and far too small. */
	const boxBack = picture("inside of the delivery box", 190, 60, () =>
		shape("M10 0H180L190 60H0z", "#1f4a63"),
	);
	// The front is apart from the back so that the parcels can lie between the two. Scaled by 1.1
	// it is 209 wide, just enough for the two lowest parcels, which reach from -366 to -160. Its
	// upper edge lies near -93 and covers the lower part of those two, so they seem to stand
	// inside.
	const boxFront = picture("delivery box", 190, 92, () =>
		[
			box(0, 0, 190, 92, "#2f7ea6", 10),
			box(0, 0, 190, 16, "#58abd0", 8),
			hang(icon("package", 50), 95, 54),
		].join(""),
	);
	/** How they lie on the carrier, the first one on top: one more bend and they are off. */
	const PILE: readonly (readonly [x: number, y: number])[] = [
		[-267, 94],
		[-251, 32],
		[-304, -29],
		[-216, -27],
		[-308, -91],
		[-218, -91],
	];
	/** Six of them before a door. */
	const HEAP: readonly (readonly [x: number, y: number])[] = [
		[96, -176],
		[204, -176],
		[312, -176],
		[150, -120],
		[258, -120],
		[204, -64],
	];
	/** A house of the street, as far from the next one as the street moves on. */
	const at = (i: number, look: Parameters<typeof house>[0]) =>
		thing("", house({ width: 440, height: 500, ...look })).at(i * PAGE + 90, 118);
	// `freed` uses the same crate, 190 by 150 and on the lower edge of its picture, but open and
	// with 80 more height for the magician. Keep size and colour alike in both, or the trunk
	// changes when he gets out. The hat is drawn after the crate and overlaps its upper edge,
	// which lies at 60.
	const trunk = picture(
		"magic trunk",
		190,
		210,
		() =>
			stand(crate({ width: 190, height: 150, style: "wood", color: "#9a6be0" }), 95, 210) +
			hang(icon("top-hat", 90), 95, 40) +
			hang(icon("eyes", 60), 95, 130),
	);

	/** In her arms, below her chin. */
	const baby = picture("baby in her arms", 130, 290, () =>
		hang(swaddled("#ffe08a", portrait("baby", 104, { face: "calm" })), 65, 205, 0.9),
	);
	/** She rocks it, with both arms round it. */
	const rocks = (options: MotionOptions = {}) =>
		motion(2, options, (share) => ({
			handL: [-26, 36],
			handR: [26, 24],
			tilt: 2 * Math.sin(share * 2 * Math.PI),
		}));
	/** What hangs on her fishing rod. */
	const caught = picture(
		"fishing rod with a parcel",
		220,
		200,
		() =>
			line("M200 104L46 12", "#8a5a35", 9) +
			line("M48 14V124", "#fffaf0", 3) +
			hang(crate({ width: 84, height: 46, color: PARCELS[0] }), 48, 146),
	);
	/** Out at last. */
	const freed = picture(
		"magician out of his trunk",
		190,
		290,
		() =>
			hang(portrait("man-mage", 130), 95, 92) +
			stand(crate({ width: 190, height: 150, style: "wood", color: "#9a6be0", open: true }), 95, 290),
	);
	/** Somebody looks out of it: the sill lies before him. */
	const opened = picture(
		"open window",
		206,
		170,
		() =>
			box(0, 8, 30, 150, "#8a5a35", 5) +
			box(176, 8, 30, 150, "#8a5a35", 5) +
			box(26, 0, 154, 166, "#fffaf0", 6) +
			box(38, 12, 130, 142, "#5b4a63"),
	);
	// It must be the last thing in `looksOut`, because it covers the lower ends of the shoulders
	// and of whoever leans out.
	const sill = picture(
		"sill",
		180,
		22,
		() => box(0, 0, 180, 22, "#fffaf0", 5) + box(0, 16, 180, 6, "#e3d8d0", 3),
	);
	/** Below a window out of which somebody leans. */
	const flowerBox = picture(
		"flower box",
		300,
		100,
		() =>
			times(9, (i) => oval(30 + i * 30, 38 + (i % 2) * 6, 25, 20, i % 2 ? "#4f9a5c" : "#62b06a")) +
			times(10, (i) => disc(22 + i * 28, 24 + ((i * 13) % 18), 9, i % 3 ? "#ff7f9a" : "#ffe08a")) +
			box(8, 46, 284, 46, "#b5683f", 8) +
			box(0, 42, 300, 14, "#d08a58", 6),
	);
	// Returns four things from back to front: window, shoulders, the one who looks out, and the
	// sill. With y = -6 the window lies at 56, the shoulders at 14 and the sill at -14; the
	// shoulders end 10 below y and the sill reaches 3 above it, so their lower edge is hidden.
	// `foot` is 22 above y unless another value is given. The colour is part of the picture's
	// name, which keeps shoulders of different colours apart.
	const looksOut = (x: number, y: number, top: string, who: Thing, foot = y + 22) => [
		thing("", opened).at(x, y + 62),
		thing(
			"",
			picture(`shoulders ${top}`, 126, 60, () => shape("M0 60Q0 16 44 6H82Q126 16 126 60z", top)),
		).at(x, y + 20),
		who.at(x, foot),
		thing("", sill).at(x, y - 8),
	];

	/** Her storey sits on top of the three others. */
	const dormer = picture(
		"fourth floor",
		460,
		330,
		() =>
			box(36, 90, 388, 240, "#ffd9b8") +
			box(376, 90, 48, 240, "#eebd98") +
			shape("M0 104L230 0L460 104z", "#b5655a") +
			shape("M230 0L460 104H346z", "#96493f"),
	);
	/** The ground floor: one comes in there, if one has a key. */
	const entrance = picture(
		"ground floor",
		520,
		200,
		() =>
			box(10, 0, 500, 200, "#c98f74") +
			times(3, (i) => line(`M12 ${48 + i * 46}H508`, "#b57c62", 4)) +
			box(0, 0, 520, 16, "#8f5f55", 4) +
			[48, 362].map((x) => box(x - 8, 46, 126, 92, "#fff1dc", 4) + box(x, 54, 110, 76, "#7fa9bd")).join("") +
			box(184, 30, 152, 170, "#fff1dc", 4) +
			box(196, 42, 128, 158, "#7c4a3a") +
			box(208, 56, 46, 128, "#96604a", 4) +
			box(266, 56, 46, 128, "#96604a", 4) +
			disc(260, 128, 6, "#f7c548") +
			shape("M168 34L184 4H336L352 34z", "#5a9a78"),
	);
	/** His near leg, from the saddle to the foot's rest. */
	const knee = picture(
		"knee before the scooter",
		140,
		130,
		() =>
			line("M26 26Q70 16 94 30L100 96", "#1d2636", 42) +
			line("M26 25Q70 15 93 29L99 94", "#34415c", 36) +
			line("M40 18Q66 12 84 18", "#56658a", 5) +
			shape("M80 96H116Q138 102 138 120H80z", "#4a2f26") +
			box(78, 116, 61, 8, "#2b1b18", 3),
	);

	/** A little trailer for parcels: there is only one wheel below it. */
	const trailer = picture("trailer of the scooter", 260, 170, () => {
		// The middle of the wheel, whose tyre of radius 50 ends at 166, just inside the picture.
		// With the trailer at -232, -232 and scaled by 1.1, the wheel comes to x = -232 - 38 *
		// 1.1, about -274, and touches the ground near -321. The smaller shadow on the road is set
		// at -273, -324 to match, so it has to follow if the wheel moves.
		const [x, y] = [92, 116];
		// The bar and the post come first, and the wheel covers the post's lower end. The right
		// end of the bar bends down to 250, 84, which is about -100, -231 on the scene, behind the
		// scooter.
		return (
			line("M10 40H196L250 84", "#37323f", 13) +
			line("M12 37H192", "#6b6478", 4) +
			line(`M${x} 44V${y}`, "#4a4552", 14) +
			disc(x, y, 50, "#2f2b38") +
			disc(x, y, 41, "#4a4552") +
			disc(x, y, 27, "#dfe4ea") +
			disc(x, y, 9, "#8b94a3")
		);
	});

	// Nothing in a choice marks it as the right one; here only the hint tells, and the right one
	// stands first, second or third. Take the order of the choices as part of the level and don't
	// sort them. `asks` is either one sentence or a list of pairs that name the speaker, as in the
	// last question, where the rider talks before his mother does. Entry 6 of `lines` is a sound,
	// the others are spoken.
	return {
		row: {
			configId: 4139,
			levelName: "送快递",
			title: "六个快递，六扇难开的门！\n想办法送进去",
			time: 240,
			tipType: "E",
		},
		card: { at: [0, 225], width: 750 },
		...selectScene(Level4139, {
			place: houseFront({ only: [] }),
			// `acts` gives the states of one customer by name. Where a customer has an `idle` of
			// her own, it follows the spread and so replaces one that `acts` may bring; put before
			// the spread, it could be lost. The rider is made ahead of the list because the list
			// needs the same figure twice, once as himself and once for his fingers over the
			// handlebar.
			things: (acts) => {
				// His right hand has the same place in `idle` and `waits`, so it stays put while
				// the left arm and the face change. He casts no shadow himself; the road has one
				// for the scooter and one for the trailer. The scooter is laid over his legs, and
				// `knee` then puts the near leg back on top, so moving or scaling him means
				// adjusting that picture too.
				const rider = person(
					"wai_mai",
					"man",
					{
						clothes: "uniform",
						top: "yellow",
						trim: "navy",
						hat: billedCap(),
						pose: "sits",
						shadow: false,
					},
					{
						idle: posing(
							{ handL: [104, 262], handR: [85, 72], lean: -3, head: 8 },
							{
								face: "alarmed",
								watches: "up right",
								carries: true,
							},
						),
						waits: posing(
							{ handL: [72, 42], handR: [85, 72], lean: -4 },
							{ watches: "right", carries: true },
						),
						glad: breathe({ face: "happy" }),
						hangs: dangle({ face: "shocked" }),
						rides: push({ face: "happy" }),
						eats: eat({ thing: icon("steaming-bowl", 100) }),
						sad: cry(),
						amazed: shock(),
					},
				)
					.at(-123, -226)
					.scaled(1.24);
				// Street and road both get 120 in `higher`; with different numbers the rider would
				// leave the level of the doors. The delivered parcels belong to the street, hidden
				// at first, so each stays with its house, while the pile belongs to the road and
				// stays with the rider. The tilt of a parcel is 6 - i degrees: 6 for the top one,
				// 1 for the last, so the pile looks looser towards the top. In the road's group
				// the box's back, the parcels and its front must keep this order.
				return [
					banner("使命必达", -176, 680, "#2f7fb0"),
					// On a tall phone one sees what he rides on.
					higher(
						group(
							"bgs",
							thing("", dormer).at(130, 410),
							thing("", house({ style: "block", floors: 2, color: "#ffd9b8", width: 500, height: 300 })).at(
								110,
								138,
							),
							thing("", entrance).at(110, -32),
							at(1, { style: "farm" }),
							at(2, { color: "#d6e8ff", roof: "#6f9bd8" }),
							at(3, { style: "cottage", roof: "#7fb46a", width: 620 }),
							at(4, { style: "chinese" }),
							at(5, { style: "chinese", roof: "#a8654a", color: "#fff3dc" }),
							at(6, { color: "#ffe6b8", roof: "#e0a03c" }),
							// He isn't the only one who sends parcels.
							PARCELS.map((color, i) =>
								thing("", crate({ width: 108, height: 66, color })).at(
									6 * PAGE + (HEAP[i]?.[0] ?? 0),
									HEAP[i]?.[1] ?? 0,
								),
							),
							thing("", opened).at(130, 374).scaled(1.3, 1.2),
							// She leans out, so that he sees where she lives.
							person(
								"ren1",
								"old-woman",
								{ clothes: "tunic", top: "purple", legs: false, shadow: false },
								{
									...acts("ren1"),
									idle: posing(
										{ handL: [120, 64], handR: [120, 262], lean: 13, head: 8 },
										{ face: "happy", watches: "down left" },
									),
								},
							)
								.at(136, 204)
								.scaled(0.72),
							thing("", flowerBox).at(130, 250),
							animal("ren2", "dog", { size: 230, hand: [-0.45, 0.1] }, acts("ren2")).at(1135, -210),
							person(
								"ren3",
								"woman",
								{ clothes: "tunic", top: "pink", wears: baby },
								{ ...acts("ren3"), idle: rocks() },
							)
								.at(1980, -205)
								.scaled(0.85),
							looksOut(
								2944,
								-6,
								"#5aa86a",
								group(
									"",
									animal(
										"sister",
										portrait("girl", 80),
										{ shadow: false },
										{ idle: breathe(), cheers: hop() },
									).at(34, 4),
									animal(
										"ren4",
										portrait("boy", 108),
										{ shadow: false, hand: [-0.3, -0.45] },
										acts("ren4"),
									).at(-14, 0),
								),
							),
							animal("ren5", trunk, {}, acts("ren5")).at(3790, -205),
							person("ren6", "old-woman", { clothes: "apron", top: "purple", trim: "orange" }, acts("ren6"))
								.at(4680, -205)
								.scaled(0.85),
							PARCELS.map((color, i) =>
								thing(`got${i + 1}`, crate({ width: 96, height: 56, color }))
									.at(i * PAGE + 60, -178)
									.hidden(),
							),
						),
						120,
					),
					higher(
						group(
							"road",
							thing(
								"",
								picture(
									"road",
									1100,
									230,
									() =>
										box(0, 0, 1100, 230, "#9a9eac") +
										box(0, 0, 1100, 14, "#d9d5d0") +
										times(7, (i) => box(i * 170 + 20, 116, 90, 14, "#ffffff", 5)),
								),
							).at(0, -325),
							thing("", roadside).at(0, -452).scaled(1.4),
							shadowUnder(-50, -322, 420),
							shadowUnder(-273, -324, 140),
							thing("", trailer).at(-232, -232).scaled(1.1),
							thing("", boxBack).at(-262, -93).scaled(1.1),
							PARCELS.map((color, i) =>
								thing(`parcel${i + 1}`, crate({ width: 116, height: 72, color }))
									.at(...(PILE[i] ?? [0, 0]))
									.turned(6 - i),
							),
							thing("", boxFront).at(-262, -144).scaled(1.1),
							rider,
							// He sits astride: it hides his legs.
							thing("scooter", icon("motor-scooter", 442)).mirrored().at(-50, -133),
							thing("knee", knee).at(-47, -176).scaled(1.265),
							fingersOver(rider),
							thing("catch", caught).at(-10, 345).hidden(),
						),
						120,
					),
				];
			},
			questions: [
				{
					asks: [
						["ren1", "小伙子，我在四楼！电梯坏了！"],
						["ren1", "我腿脚不好，手劲倒是很大……"],
					],
					caption: "四楼，电梯坏了。奶奶手劲很大！",
					hint: "选鱼竿，奶奶自己会钓",
					choices: [
						{
							look: "fishing-pole",
							plays: keeping(still({ face: "happy", thing: null }), { handL: [50, 108], lean: 8 }),
							says: [
								["ren1", "上钩了！好大一条快递！"],
								["wai_mai", "奶奶，还挂着一个我！！"],
							],
						},
						{ look: "balloon", says: "飘过去了！飘到月亮上去了！" },
						{ look: "boomerang", says: "接住了！……哎，它又飞回去了！" },
					],
				},
				{
					asks: "汪！汪汪！汪！（没有我的，不许进）",
					hint: "选骨头，狗也有快递",
					choices: [
						{ look: "cat", says: "汪？！喵！！（打起来了）" },
						{ look: "bone", plays: eat, says: "汪。（已签收，五星好评）" },
						{ look: "loudspeaker", says: "汪汪汪汪！（全村的狗都来了）" },
					],
				},
				{
					asks: "嘘！！宝宝哄了三小时，刚睡着！",
					hint: "选袜子，走路没声音",
					choices: [
						{ look: "accordion", says: "你还给他伴奏？！" },
						{ look: "roller-skate", says: "咣当！……又三小时。" },
						{ look: "socks", plays: rocks({ face: "content" }), says: "三双袜子？……您走路，比我老公轻。" },
					],
				},
				{
					asks: "妈妈说，不能给陌生人开门！",
					hint: "选手机，问问他妈妈",
					choices: [
						{ look: "lollipop", plays: shakeHead, says: "妈妈说，也不能吃陌生人的糖！" },
						{ look: "teddy-bear", plays: shakeHead, says: "妈妈说，也不能跟陌生的熊说话！" },
						{
							look: "mobile-phone",
							plays: nod({ thing: icon("mobile-phone", 62) }),
							says: "妈妈说，放门口！您是好叔叔！",
						},
					],
				},
				{
					asks: "我是魔术师！箱子锁上了，我出不来！",
					hint: "选钥匙，锁只认它",
					choices: [
						{
							look: "old-key",
							plays: cheer({ shows: freed, thing: null }),
							says: "自由了！快递里是什么？……备用钥匙。",
						},
						{ look: "carpentry-saw", says: "停！我的脚在左边，还是右边？！" },
						{
							look: "magic-wand",
							plays: shock({ shows: icon("dove", 170), thing: null }),
							says: "变！……咕咕。现在我是只鸽子。",
						},
					],
				},
				{
					asks: [
						["wai_mai", "最后一单……妈？！您怎么天天买？"],
						["ren6", "不买，你不来看我呀。"],
					],
					hint: "选那碗面，陪陪妈妈",
					choices: [
						{ look: "pen", plays: sulk, says: "就知道让我签字！" },
						{ look: "glowing-star", plays: sulk, says: "好评？我给你一星！太瘦了！" },
						{ look: "steaming-bowl", plays: adore, says: "拿着！面早就煮好了，两个蛋！" },
					],
				},
			],
			voices: {
				wai_mai: "man",
				ren1: "oldWoman",
				ren2: "animal",
				ren3: "woman",
				ren4: "boy",
				ren5: "man",
				ren6: "oldWoman",
			},
			lines: {
				1: ["wai_mai", "还剩六单！送完就下班！"],
				6: effect("car", "4139_rides"),
				18: ["wai_mai", "最后一单：我自己。已签收。"],
				19: ["wai_mai", "门口怎么又有六个？……全是妈寄的！"],
			},
		}),
	};
});
