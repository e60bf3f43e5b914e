/*
 * Builds a tower of seven rooms under one roof, past which a god on a cloud travels down, granting
 * one wish on each floor. Roof, storeys and street form a single group, while the god stays
 * outside it, so the whole house can slide past him. Numbers tie the parts together: question n
 * belongs to the tenant room n on storey n, and the voices use the same names. The first six
 * wishes are met by choosing one of three gifts; the seventh is about a teacup found in the room
 * and dragged to the god.
 */
import type { NodeSpec, Picture } from "../../engine";
import { Level8039 } from "../../game/subLevelCode8/Level8039";
import {
	breathe,
	cheer,
	cry,
	dance,
	doll,
	drink,
	fret,
	type HeadName,
	inStance,
	keeping,
	type Look,
	laugh,
	type Motions,
	phone,
	pictureOf,
	posing,
	shiver,
	sleep,
	sulk,
	talk,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import {
	dormitory,
	floorOf,
	gym,
	livingRoom,
	nursery,
	office,
	oldRoom,
	openSky,
	partOf,
	street,
	study,
} from "../kit/places";
import { at, box, disc, hang, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { longArm, table } from "../kit/things";
import { level } from "../level";
import { grabber } from "../scene/grabber";
import { person } from "../scene/people";
import { listening } from "../scene/replies";
import { selectScene } from "../scene/selectScene";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { veil } from "../scene/veil";

/**
 * Storeys hang below each other in steps of 800: the first at -800, the seventh at -5600. A room
 * is 780 high and its beam 22, together 802, so neighbours overlap by 2 and leave no gap. The beam
 * called ceiling lies at the foot of its own room and so forms the top of the room below. People
 * come last in the group and stand in front of both.
 */
export default level(Level8039, () => {
	/** A storey of the house, cut open. */
	const storey = (i: number, place: Picture, ...who: NodeSpec[]) =>
		group(
			`storey${i}`,
			thing("", partOf(place, 0, 40, 900, 780)).at(0, 40),
			thing(
				"",
				picture("ceiling", 900, 22, () => box(0, 0, 900, 22, "#8a5a3c")),
			).at(0, -361),
			who,
		).at(0, -800 * i);
	/** What they play with, and in the middle what they get from him: it lies in front, where one looks once he has gone on. */
	const left = (floor: number, ...all: IconName[]) =>
		all.map((what, i) => {
			// Just the second icon gets a name and starts hidden; the outer two are nameless
			// decoration. For left(1, "backpack", "books", "pencil") the books become got1, the
			// very gift that question's hint recommends. On floors 1 to 5 the useful gift must
			// therefore stand in the middle here, whatever its place among the choices. There are
			// three positions, so a fourth icon would fall back to x 0.
			const one = thing(i === 1 ? `got${floor}` : "", icon(what, 84)).at([-215, 60, 262][i] ?? 0, -302);
			// A short phone shows no more than the edge of that floor.
			return nearer(i === 1 ? one.hidden() : one, 1.45, -346);
		});
	// Wears the same frock and colour as the tenant of storey 1, so that she is recognised when
	// her room comes into view; change both looks together. In the roof picture she is clipped by
	// a path that is wide open above the middle of the round window but follows the glass, radius
	// 92, below it. Her head and arms can thus reach past the frame while her lower body stays
	// inside. The lower half of the frame is drawn after her and covers the cut.
	const waiting = pictureOf(
		"girl at the round window",
		inStance(
			doll("girl", { clothes: "frock", top: "sky" }),
			{ face: "happy", handL: [112, 214], handR: [66, 96], head: 6, lean: 6 },
			-1,
			1,
		),
		520,
	);
	/** The top of the tower, seen across its corner. */
	const roof = picture(
		"top of the tower",
		900,
		1000,
		() =>
			shape("M350 330L440 300V1000H350z", "#c58f78") +
			box(440, 300, 460, 700, "#ffe3c2") +
			times(9, (i) => box(470 + ((i * 173) % 380), 360 + i * 68, 58, 22, "#f4cda6", 6)) +
			shape("M310 352L520 60L420 322z", "#a33d33") +
			shape("M420 322L520 60H900V322z", "#e0604e") +
			times(5, (row) => {
				// The sloping edge of the roof runs from 520, 60 to 420, 322, which is 100
				// sideways for 262 down, or about 17.6 for each row of 46. Row 0 therefore starts
				// at 502, 106 and row 4 at 431.6, 290, both on the edge. The name left hides the
				// helper above inside this callback.
				const [y, left] = [106 + row * 46, 502 - row * 17.6];
				// Each q is relative, so every wave starts where the one before ended; ten of
				// them, 44 wide, make a row of 440. They sag downwards like the rims of tiles.
				return line(`M${left} ${y}${times(10, () => "q22 20 44 0")}`, row % 2 ? "#c44a3a" : "#f08a74", 7);
			}) +
			line("M310 354L420 324H900", "#8f352c", 18) +
			line("M520 60H900", "#ffb08a", 14) +
			// The ledge on which all storeys end.
			box(0, 976, 900, 24, "#7c3a2a") +
			// Whoever lives there has a lamp on, and leans out to him.
			at(
				636,
				580,
				disc(0, 4, 116, "#c58f5f") +
					disc(0, 0, 110, "#fff8ec") +
					disc(0, 0, 92, "#ffc766") +
					`<clipPath id="leans-out"><path d="M-220 -220H190V0H92A92 92 0 0 1 -92 0H-220z"/></clipPath><g clip-path="url(#leans-out)">${hang(waiting, 20, 42, 0.8)}</g>` +
					line("M-102 0A102 102 0 0 0 102 0", "#fff8ec", 20),
				1.42,
			),
	);
	/** Whoever has so many wishes keeps them in a box below her window. */
	const letters = picture(
		"window box full of wishes",
		420,
		240,
		() =>
			[
				[96, 74, -18],
				[324, 76, 16],
				[160, 58, 8],
				[262, 60, -8],
				[212, 72, 4],
			]
				.map(([x, y, turn]) => at(x!, y!, hang(icon("love-letter", 118), 0, 0), 1, turn))
				.join("") +
			line("M84 206L104 236M336 206L316 236", "#7a4a2c", 12) +
			shape("M36 92H384L364 212H56z", "#b9703c") +
			shape("M44 124H376L373 142H47zM51 168H369L367 182H53z", "#a05c2e") +
			box(24, 84, 372, 26, "#dca064", 10),
	);
	// The blue discs go first and the white ones over them, a little higher, so blue shows as
	// shade along the underside. The third pair reaches down to 90 + 38 = 128 in blue and 58 + 48
	// = 106 in white. The lowest point, 128, just fits the height of 130. In the group the cloud
	// comes after the god, which lets it cover the seat of the sitting figure.
	const cloudSeat = picture(
		"cloud seat",
		320,
		130,
		() =>
			[
				[70, 78, 40],
				[124, 88, 40],
				[186, 90, 38],
				[244, 80, 38],
			]
				.map(([x, y, r]) => disc(x, y, r, "#cfe2f3"))
				.join("") +
			[
				[72, 66, 38],
				[130, 56, 52],
				[194, 58, 48],
				[246, 68, 34],
			]
				.map(([x, y, r]) => disc(x, y, r, "#f8fbff"))
				.join(""),
	);

	// The questions run in storey order, from the roof down. No choice is marked as the right one;
	// the hints alone name it, and its position varies. The telephone brings its own motion, which
	// holds the hand with the receiver at her ear. In the seventh question all three choices are
	// the same money bag, so none of them helps: the answer is the cup under found, placed at x 12
	// like the table in that room.
	return {
		row: {
			configId: 8039,
			levelName: "神仙下楼",
			title: "神仙一层一层实现愿望！\n给他们真正有用的",
			time: 0,
			tipType: "E",
			lists: [],
		},
		...selectScene(Level8039, {
			place: openSky(),
			// A function rather than a list, because acts arrives as its argument and the tenants
			// need it for their motions.
			things: (acts) => {
				// The order of the spreads decides who wins: common motions first, then those from
				// acts, then the tenant's own. The girl in room 1 thus frets instead of breathing,
				// while room 7 passes nothing of its own. Small figures are enlarged to 1.3 and
				// the rest to 1.02, so the children do not get lost in rooms of equal size.
				const tenant = (i: number, head: HeadName, look: Look, more: Motions = {}, skins = {}) =>
					person(
						`room${i}`,
						head,
						look,
						{
							idle: breathe,
							say: talk,
							happy: cheer,
							...acts(`room${i}`),
							...more,
						},
						skins,
					)
						.at(165, -180)
						.scaled(look.build === "small" ? 1.3 : 1.02);
				// Raising bg1 by 2400 brings storey 3, which lies at -2400, to the group's
				// starting height. In storey 5 the half-transparent dark sheet comes last, so it
				// dims tenant and furnishings alike without blotting them out. The mess in storey
				// 6 is one named group and can be cleared away in one go. The baby in storey 4 is
				// a person apart from room4, with its own crying and laughing.
				return [
					// At first one sees nothing but the roof; the rooms come afterwards.
					group(
						"bg1",
						thing("", roof).at(0, 127),
						// She has some more wishes.
						thing("", letters).at(170, -122).scaled(0.92),
						thing("", floorOf(street({ only: [] }))).at(0, -6310),
						storey(
							1,
							study(),
							tenant(1, "girl", { clothes: "frock", top: "sky" }, { idle: fret }),
							...left(1, "backpack", "books", "pencil"),
						),
						storey(
							2,
							gym(),
							tenant(
								2,
								"man-bald",
								{ clothes: "sporty", top: "orange", build: "fat" },
								{},
								{ slim: { build: "plain" } },
							),
							...left(2, "basketball", "running-shoe", "boxing-glove"),
						),
						storey(
							3,
							livingRoom(),
							tenant(3, "old-woman", { clothes: "tunic", top: "purple" }, { idle: sulk }),
							...left(3, "yarn", "telephone", "cat"),
						),
						storey(
							4,
							nursery(),
							tenant(4, "man-curly-hair", { clothes: "tshirt", top: "mint" }, { idle: fret }),
							person("wawa", "baby", { top: "sky", build: "tiny" }, { idle: cry, happy: laugh })
								.at(15, -180)
								.scaled(1.1),
							...left(4, "teddy-bear", "baby-bottle", "locomotive"),
						),
						storey(
							5,
							office(),
							tenant(5, "man", { clothes: "shirt", top: "black" }, { idle: sleep }),
							...left(5, "briefcase", "electric-plug", "hot-beverage"),
							thing(
								"dark",
								picture("no light", 900, 780, () => box(0, 0, 900, 780, "#1d18267a")),
							)
								.at(0, 40)
								.hidden(),
						),
						storey(
							6,
							dormitory(),
							group(
								"luan",
								thing("", icon("socks", 90)).at(-60, -190).turned(40),
								thing("", icon("t-shirt", 110)).at(40, -165).turned(-25),
								thing("", icon("banana", 80)).at(290, -190),
							),
							tenant(6, "boy", { clothes: "tshirt", top: "gold", build: "small" }, { idle: shiver }),
						),
						storey(
							7,
							oldRoom(),
							thing("", table({ width: 130, height: 110 })).at(12, -150),
							tenant(7, "child", { clothes: "tunic", top: "red", build: "small" }),
						),
					).at(0, -172),
					veil("night", "#17122b", 0).above(16),
					grabber(longArm("#ffdcbf", "smooth", "#4f8fa8")),
					group(
						"god",
						person(
							"shangdi",
							"man-beard",
							{
								clothes: "robe",
								top: "gold",
								trim: "red",
								hair: "white",
								hat: icon("crown", 120),
								pose: "sits",
								shadow: false,
							},
							{
								idle: breathe,
								say: talk,
								begins: posing(
									{ handL: [48, 14], handR: [140, 96], lean: -10, head: -9 },
									{ face: "alarmed", talks: true, watches: "down right", thing: icon("love-letter", 110) },
								),
								happy: dance({ close: true }),
								...listening,
								drinks: drink({ thing: icon("teacup-without-handle", 90) }),
								"8039_27": breathe({ face: "dazed" }),
							},
							{ tea: { holds: icon("teacup-without-handle", 90) } },
						),
						thing("cloud", cloudSeat).at(0, 26),
					)
						.at(-212, -88)
						.scaled(1.14),
				];
			},
			questions: [
				{
					asks: "神仙！明天考试，求您保佑我！",
					hint: "选“课本”，考前最灵",
					choices: [
						{ look: "cat-face", says: "它招来了财，没招来答案！" },
						{ look: "crown", says: "戴着王冠交白卷……" },
						{ look: "books", says: "……看书？原来这么灵！" },
					],
				},
				{
					asks: "神仙！让我瘦十斤吧！",
					hint: "选“跑鞋”，跑着瘦",
					choices: [
						{ look: "birthday-cake", says: "好吃！……重了十斤。" },
						{ look: "running-shoe", says: "呼……跑两圈，真瘦了！" },
						{ look: "coat", says: "看着瘦了！……秤说没有。" },
					],
				},
				{
					asks: "神仙，我儿子好久没回家了……",
					hint: "选“电话”，儿子在那头",
					choices: [
						{
							look: "telephone",
							says: "喂？儿子！……他说今晚就来！",
							// At her ear.
							plays: keeping(phone({ face: "happy", thing: icon("telephone-receiver", 90) }), {
								handR: [112, 200],
								lean: -3,
								head: -8,
							}),
						},
						{ look: "television", says: "电视里的儿子，都不是我的。" },
						{ look: "dog", says: "汪！……它不会叫妈。" },
					],
				},
				{
					asks: "神仙！求您让孩子别哭了！",
					hint: "选“奶瓶”，饱了就笑",
					choices: [
						{ look: "drum", says: "咚咚！现在楼上也哭了！" },
						{ look: "firecracker", says: "啪！……现在我也哭了！" },
						{ look: "baby-bottle", says: "咕嘟咕嘟……他笑了！" },
					],
				},
				{
					asks: "神仙……我不想加班了……",
					hint: "选“拔插头”，准时下班",
					choices: [
						{ look: "hot-beverage", says: "好精神！又能加到天亮……" },
						{ look: "desktop-computer", says: "太好了，能加两份班了……" },
						{ look: "electric-plug", says: "停电了！下班喽！" },
					],
				},
				{
					asks: "神仙！妈妈回来要骂我了！",
					hint: "选“扫把”，抢在妈妈前面",
					choices: [
						{ look: "headphone", says: "听不见了！……她更大声了！" },
						{ look: "ogre", says: "妈妈一眼就认出来了！" },
						{ look: "broom", says: "扫干净了！妈妈亲了我一口！" },
					],
				},
				{
					asks: "神仙，我什么都不要。您累不累？",
					hint: "桌上的茶杯，拖给神仙",
					found: { look: "teacup-without-handle", at: [12, -62], onto: "shangdi" },
					choices: [
						{ look: "money-bag", says: "我不要钱！您自己留着花！" },
						{ look: "money-bag", says: "真的不要。您收回去吧。" },
						{ look: "money-bag", says: "我说了，我什么都不要！" },
					],
				},
			],
			voices: {
				shangdi: "oldMan",
				room1: "girl",
				room2: "man",
				room3: "oldWoman",
				room4: "man",
				room5: "man",
				room6: "boy",
				room7: "girl",
			},
			lines: {
				1: ["shangdi", "今天上班！从顶楼开始！"],
				50: ["room7", "给您倒的茶，小心烫！"],
				51: ["shangdi", "三千年了……第一次有人问我累不累！"],
				55: ["shangdi", "喝完这杯，今天提前下班！"],
				54: ["shangdi", "哎呀！法力不够了！"],
				52: effect("magic", "8039_magic"),
				53: effect("thunder", "8039_thunder"),
			},
		}),
	};
});
