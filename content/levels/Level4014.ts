/*
 * Builds a room with twelve babies to hand out, and draws those who take them both empty-handed
 * and carrying. Small functions with a flag or an index make the paired looks, and the babies are
 * laid out by arithmetic and passed to the scene as its tokens. Ten takers are drawn with one baby
 * and the father with two, which makes up the twelve. Some must be freed or reached first, by
 * opening a door or window or by handing over another item, and the hints tell the order. Things,
 * items, voices and lines refer to one another by name.
 */
import { Triggers } from "../../game/scripts/toolkit/Triggers";
import { Level4014 } from "../../game/subLevelCode4/Level4014";
import { byHandle } from "../kit/byHandle";
import { combined } from "../kit/combined";
import {
	adore,
	breathe,
	bust,
	doll,
	hop,
	inStance,
	inTwoHands,
	nod,
	pictureOf,
	portrait,
	posing,
	sulk,
	watching,
	work,
} from "../kit/figures";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { at, box, disc, hang, line, oval, picture, resized, shape, stand, times } from "../kit/shapes";
import { swaddled } from "../kit/swaddled";
import {
	board,
	carpet,
	cupboard,
	door,
	hole,
	shutters,
	sofa,
	spatula,
	stove,
	windowFrame,
} from "../kit/things";
import { turned } from "../kit/turned";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { animal, person } from "../scene/people";
import { improves } from "../scene/spotScene";
import { area, group, thing } from "../scene/thing";

/**
 * All drawings are local to this function, and the scene at its end picks them up. Two sizes of
 * wrapped baby are prepared here: inArms at full size for the mother, the grandmother and the
 * girl, and small at 0.8 for the neighbour.
 */
export default level(Level4014, () => {
	/** Her hands are below its face. */
	const inArms = inTwoHands(swaddled(), 0.24, 0.24);
	/** She stands behind the father's head. */
	const small = inTwoHands(resized(swaddled(), 0.8), 0.24, 0.24);
	// The flag goes into the picture's name too, so the two drawings are never called the same.
	// The arms are posed just for the look with the baby; without it she is the plain doll. The
	// doorway draws her in either look.
	const aunt = (withBaby: boolean) =>
		pictureOf(
			`aunt ${withBaby}`,
			withBaby
				? inStance(doll("woman-curly-hair", { clothes: "frock", top: "green", holds: small }), {
						handL: [24, 110],
						handR: [-4, 158],
					})
				: doll("woman-curly-hair", { clothes: "frock", top: "green" }),
		);
	/** Some cry, sleep or laugh. They are all wrapped alike: whoever takes one is seen with that one. */
	const MOODS = ["crying", "toothless", undefined, "calm", "fearful"] as const;
	// Made once and shared by the babies on the floor and those in the cart. The undefined mood is
	// a real entry: it asks for a portrait with no face chosen, and it counts in the length.
	const faces = MOODS.map((face) => portrait("baby", 100, { face }));
	// The index wraps round the five faces, so any count of babies works: number 7 gets face 2,
	// and of twelve babies the first two moods occur three times, the others twice. Passing
	// undefined leaves the first argument as it is in a plain swaddled().
	const babyOf = (i: number) => swaddled(undefined, faces[i % faces.length]);
	/** One sees who is waiting behind it. */
	const frontDoor = combined(door({ width: 170, height: 416, style: "glass", color: "#4f9d9a" }), [
		bust("woman-curly-hair", 90, { top: "green" }),
		0,
		31,
	]);
	// The face area is added after the spread, so it wins over one the picture may bring. It must
	// follow the aunt: she hangs at x 66 in a picture 160 wide, 14 left of the middle, and the
	// area from -52 to 24 has its middle at -14 as well. Move her and both numbers have to change.
	const doorway = (withBaby: boolean) => ({
		...picture(
			`neighbour ${withBaby}`,
			160,
			410,
			() =>
				box(0, 0, 160, 410, "#b5713f", 6) +
				box(12, 12, 136, 398, "#9bdcff") +
				box(12, 290, 136, 120, "#86bf8c") +
				hang(aunt(withBaby), 66, 219, 0.85),
		),
		face: { x: -52, y: 60, width: 76, height: 76 },
	});
	/** What is still to come. */
	const cartload = picture("a cart of babies", 300, 330, () => {
		// The back row of three comes first and the front row after it, so the nearer babies
		// overlap those behind.
		const places = [
			[120, 70],
			[178, 58],
			[236, 70],
			[96, 118],
			[152, 110],
			[208, 118],
		];
		// The cart is added last, so its basket hides the lower parts of the babies and they seem
		// to sit inside. With 280 for its size and its middle at 190, it ends at 330, the bottom
		// edge of the picture.
		return (
			places.map(([x, y], i) => hang(babyOf(i), x, y, 0.6)).join("") +
			hang(icon("shopping-cart", 280), 150, 190)
		);
	});
	/** The nearer, the larger. */
	const ROWS = [
		{ y: -300, size: 0.67, step: 82 },
		{ y: -388, size: 0.74, step: 94 },
		{ y: -474, size: 0.82, step: 106 },
	];
	/** One has fallen asleep on her, like his mother. */
	const IN_HER_LAP = 4;
	/** The others lie in three rows, the last one in front, so that every one of them can be seen, and taken. */
	const placeOf = (i: number) => {
		// Closes the gap left by the baby in her lap: 0 to 3 stay, and 5 to 11 become 4 to 10. The
		// lap index itself must not be passed in, since 4 would become 3 and land in the same
		// column as baby 3.
		const nth = i < IN_HER_LAP ? i : i - 1;
		// Four to a row, so the eleven on the carpet fall into rows of 4, 4 and 3. A result of 3
		// has no entry in ROWS and the next line would throw, so more babies need another row.
		const inRow = Math.floor(nth / 4);
		const { y, size, step } = ROWS[inRow];
		// The average column number, which centres the row: 1.5 for columns 0 to 3, and 1 for the
		// front row with just 0 to 2. A changed count of babies needs a changed value here.
		const middle = inRow === 2 ? 1 : 1.5;
		// The middle row is pushed 22 to the right so that its babies don't stand straight behind
		// those in front, and each is lowered by 0, 6 or 12 to break the line. Baby 7 is number 6,
		// in row 1 and column 2: x is 0.5 * 94 - 6 + 22 = 63, and y is -388 - 12 = -400.
		return { x: ((nth % 4) - middle) * step - 6 + (inRow % 2) * 22, y: y - ((i * 5) % 3) * 6, size };
	};
	// Made as one group named "wa" with members wa1 to wa12, so names are one higher than the
	// index: the baby in her lap, index 4, is wa5. The order runs from the farthest row to the
	// nearest.
	const babies = () =>
		group(
			"wa",
			Array.from({ length: 12 }, (_, i) => {
				// The lap baby takes its place from here and skips placeOf, which has no spot for
				// it.
				const { x, y, size } = i === IN_HER_LAP ? { x: -18, y: -74, size: 1.06 } : placeOf(i);
				// The turn looks random but is the same in every run, and it stays between -35 and
				// 34: baby 0 gets -35, baby 1 gets 18, baby 2 gets 1. The lap baby has a fixed 14
				// instead.
				return thing(`wa${i + 1}`, babyOf(i))
					.scaled(size)
					.turned(i === IN_HER_LAP ? 14 : ((i * 53) % 70) - 35)
					.at(x, y);
			}),
		);
	// The size has to be the one its animal is given in the scene, as with 170 for the kangaroo,
	// or the animal would change size on taking the baby. The position is counted from the
	// picture's top left corner, and the baby is drawn over the animal.
	const withBaby = (what: IconName, size: number, x: number, y: number) =>
		picture(
			`${what} with baby`,
			size,
			size,
			() => hang(icon(what, size), size / 2, size / 2) + hang(swaddled(), x, y, 0.38),
		);
	/** Its cloth is empty, until it has to take one back. */
	const stork = (loaded: boolean) =>
		picture(
			`stork ${loaded}`,
			170,
			190,
			() =>
				line("M104 128V184M120 128V184", "#f0703c", 6) +
				oval(114, 104, 46, 29, "#ffffff") +
				shape("M96 92Q142 84 168 116Q132 132 92 112z", "#3f4557") +
				line("M80 98Q58 70 70 40", "#ffffff", 17) +
				disc(70, 36, 17, "#ffffff") +
				disc(65, 33, 3.5, "#33303a") +
				shape("M56 28L16 46L58 46z", "#f0703c") +
				(loaded ? hang(swaddled(), 27, 82, 0.4) : shape("M20 44Q2 78 18 100Q40 92 20 44z", "#8fd0f0")),
		);

	/** Everything twelve times. */
	const washing = picture("washing of twelve babies", 760, 190, () => {
		// Taken in turn by i % 4, so twelve suits show each colour three times.
		const colors = ["#ffb3c7", "#9fd3f5", "#ffe08a", "#b5e3c0"];
		// Drawn around x 0 with the collar at y 0, so that it can be put on the rope, shrunk and
		// tilted from the point where it hangs.
		const suit = (color: string) =>
			shape("M-18 0H18L34 14L26 30L17 24V60L21 74H4L0 64L-4 74H-21L-17 60V24L-26 30L-34 14z", color) +
			disc(0, 22, 3, "#ffffff") +
			disc(0, 36, 3, "#ffffff");
		// Gives the height of the rope at x, and must match the curve drawn below. That curve has
		// its ends at 20 and its control point at 168, so its middle is halfway, at 94; low(380)
		// is 20 + 74 = 94 too. Change the sag of one and the suits leave the rope.
		const low = (x: number) => 20 + 74 * (1 - ((x - 380) / 380) ** 2);
		return (
			line("M8 20Q380 168 752 20", "#a98467", 5) +
			[8, 752].map((x) => disc(x, 20, 8, "#8a5530")).join("") +
			times(12, (i) => {
				// Runs from 40 to 722, about evenly around the middle at 380. The tilt follows
				// from it, roughly 12.5 at the first suit and -12.6 at the last, so both ends lean
				// along the rope. The pegs come after the suit and lie 7 to 13 to either side of
				// x, over its shoulders.
				const x = 40 + i * 62;
				return (
					at(x, low(x) - 2, suit(colors[i % 4]), 0.84, ((x - 380) / 380) * -14) +
					box(x - 13, low(x) - 8, 6, 16, "#c98752", 2) +
					box(x + 7, low(x) - 8, 6, 16, "#c98752", 2)
				);
			})
		);
	});

	/** It was made for fun: look at the date. */
	const certificate = picture(
		"divorce certificate",
		92,
		110,
		() =>
			box(0, 0, 92, 110, "#a8323a", 6) +
			box(8, 8, 76, 94, "#c8464c", 4) +
			hang(icon("broken-heart", 50), 46, 46) +
			line("M22 84H70", "#ffd95e", 6),
	);
	// Used alone while it is carried, and again inside the picture with foam.
	const basin = picture(
		"basin",
		120,
		70,
		() =>
			shape("M4 14H116L98 66H22z", "#4fa8e0") +
			oval(60, 14, 56, 12, "#9ed6f7") +
			oval(60, 14, 44, 8, "#e4f6ff"),
	);
	// Foam first and basin after it, so the rim hides the lower bubbles. This look replaces the
	// plain basin where it lands beside the mother.
	const bathing = picture(
		"basin full of foam",
		120,
		120,
		() => hang(icon("bubbles", 92), 60, 44) + hang(basin, 60, 84),
	);

	// A key with ">" names what is carried and who gets it. The spatula goes to two people, so its
	// look is given once and the second entry stays empty. Taps on ma_ma, ye_ye and nai_nai need
	// keys of their own beginning with "asks", since their plain names already stand for handing
	// over a baby. The mother also accepts one on the area by the landed basin.
	return {
		row: {
			configId: 4014,
			levelName: "娃了个娃",
			title: "一下生了十二个娃！\n谁能帮忙带？一人抱一个",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4014, {
			place: room(),
			// The window is a stack at one place: a frame, the two hidden animals, the frame again
			// without its pane, then the shutters, 20 larger each way to cover it. Move them
			// together. The front door is placed 208 above the doorway, half of its 416 height, so
			// their lower edges meet.
			things: () => [
				improves("men", doorway(false), doorway(true)).at(-285, -110),
				thing("men_kou", frontDoor).at(-285, 98),
				thing("", windowFrame({ width: 330, height: 260 })).at(20, 364),
				animal(
					"dai_shu",
					"kangaroo",
					{ size: 170, shadow: false },
					{ idle2: hop({ shows: withBaby("kangaroo", 170, 92, 100) }) },
				)
					.at(-55, 246)
					.inSight()
					.hidden(),
				animal("niao", stork(false), { size: 170, shadow: false }, { idle2: hop({ shows: stork(true) }) })
					.at(100, 248)
					.inSight()
					.hidden(),
				thing("", windowFrame({ width: 330, height: 260, pane: false })).at(20, 364),
				thing("", washing).at(0, 590),
				thing("chuang", shutters({ width: 350, height: 280 })).at(20, 364),
				// The kitchen corner: a cooker at the wall, and a cupboard on a board above it.
				thing("", board({ width: 170 })).at(294, 96),
				improves(
					"gui_zi",
					cupboard({ width: 150, height: 150, hung: true }),
					cupboard({ width: 150, height: 150, drawers: true, hung: true }),
				).at(294, 95),
				thing("", stove({ width: 150, height: 190 })).at(298, -104),
				thing("", sofa({ width: 330, height: 270, color: "#8fb8f0" })).at(-40, -170),
				person(
					"ma_ma",
					"woman",
					{ clothes: "shirt", top: "pink", bottom: "rosy", pose: "sits" },
					{
						// She has sunk down where she sat.
						idle: posing(
							{ handR: [6, 44], handL: [104, 24], lean: 4, head: 10, headUp: -12, squash: 0.05 },
							{ face: "asleep", carries: true },
						),
						idle2: posing({ handL: [78, 44], handR: [20, 70] }, { face: "friendly", watches: "down left" }),
						idle3: adore({ thing: inArms }),
						shocked: breathe({ face: "shocked", thing: inArms }),
					},
				)
					.at(-40, -300)
					.scaled(1.4),
				person(
					"ye_ye",
					"old-man",
					{ clothes: "tunic", top: "blue" },
					{
						idle: posing(
							{ handL: [30, 60], handR: [74, 190], lean: -3, head: 4 },
							{ watches: "down left", face: "desperate" },
						),
						idle2: work(),
						// Upright: she sits close to him.
						idle3: posing(
							{ handL: [20, 110], handR: [66, 128], lean: -4, head: -6 },
							{ face: "laughing", thing: byHandle(swaddled(), 0, 0.24), side: "right" },
						),
					},
				)
					.at(148, -98)
					.scaled(0.8),
				person(
					"nai_nai",
					"old-woman",
					{ clothes: "tunic", top: "purple" },
					{
						idle: posing(
							{ handL: [116, 92], handR: [40, 122], lean: 7, head: 8 },
							{ watches: "down left", face: "alarmed" },
						),
						// She stays bent: upright she would have the pan before her face.
						idle2: posing(
							{ handL: [116, 92], handR: [40, 122], lean: 7, head: 8 },
							{ watches: "down left", face: "happy" },
						),
						idle3: posing({ lean: 7, head: 8 }, { watches: "down left", face: "happy", thing: inArms }),
					},
				)
					.at(244, -260)
					.scaled(0.84),
				person(
					"ba_ba",
					"man-beard",
					{ clothes: "suit", top: "navy" },
					{
						idle: posing(
							{ handL: [20, 100], handR: [88, 10], lean: 4, head: 6 },
							{ watches: "down right", face: "shocked", side: "left", thing: icon("mobile-phone", 70) },
						),
						idle2: breathe({
							face: "happy",
							thing: swaddled(),
							look: { holds: swaddled(), holdsIn: "left" },
						}),
						shocked: breathe({
							face: "shocked",
							thing: swaddled(),
							look: { holds: swaddled(), holdsIn: "left" },
						}),
					},
				)
					.at(-300, -310)
					.scaled(0.88),
				thing("", carpet({ width: 520, height: 210, color: "#ff9db8" })).at(-4, -440),
				animal(
					"ji",
					"chicken",
					{ size: 130 },
					{ idle2: nod({ shows: withBaby("chicken", 130, 66, 94) }) },
				).at(-318, -470),
				animal("gou", "dog", { size: 112 }, { idle2: hop({ shows: withBaby("dog", 112, 60, 37) }) })
					.at(-250, -530)
					.mirrored(),
				person(
					"dai_yu",
					"girl",
					{ build: "small", clothes: "robe", top: "mint", trim: "pink" },
					{ idle: watching("down left", sulk()), idle2: breathe({ face: "happy", thing: inArms }) },
				)
					.at(282, -440)
					.scaled(0.74),
				improves(
					"dong",
					hole({ width: 130, height: 70 }),
					picture(
						"hamster nurse",
						130,
						150,
						() =>
							stand(hole({ width: 130, height: 70 }), 65, 150) +
							hang(icon("hamster", 90), 40, 70) +
							hang(swaddled(), 98, 86, 0.42),
					),
				).at(296, -512),
				area("pen_li", -206, -340, 130, 110).with(Triggers),
				area("at ma_ma", -214, -330, 130, 130).hidden(),
				thing("more", cartload).at(0, -400).hidden(),
			],
			tokens: babies(),
			speaker: "nai_nai",
			items: {
				ji: { hint: "抱一个娃给母鸡，它会孵", says: [["ji", "咯咯……这蛋怎么会叫妈妈？"]] },
				"li_hun_zheng>ba_ba": {
					look: certificate,
					at: [294, 190],
					hint: "点开吊柜，红本子给大胡子爸爸",
					says: [["ba_ba", "日期是愚人节？！……来，一手一个！"]],
				},
				dai_shu: { hint: "点开木窗，抱一个娃给袋鼠", says: [["dai_shu", "口袋正好空着，包邮吗？"]] },
				gou: { hint: "抱一个娃给小狗", says: [["gou", "汪！以后我睡地上，他睡我身上。"]] },
				dai_yu: { hint: "抱一个娃给绿裙小姑娘，她嘴硬心软", says: [["dai_yu", "这个弟弟，我曾见过的。"]] },
				men: { hint: "点开左边的门，抱一个娃给邻居阿姨", says: [["men", "借我带一天！……半天。一小时！"]] },
				nai_nai: {
					hint: "点开木窗，锅铲给奶奶，再给她一个娃",
					says: "饭好了！来，奶奶喂，一口一个……一口饭！",
				},
				ye_ye: { hint: "锅铲给爷爷，再给他一个娃", says: [["ye_ye", "笑了！他像我，也没有牙。"]] },
				niao: {
					hint: "点开木窗，抱一个娃给窗外的大白鸟",
					says: [["niao", "我送来的，又让我带走？退货啊？"]],
				},
				ma_ma: {
					onto: ["ma_ma", "at ma_ma"],
					hint: "水盆给睡着的妈妈，再给她一个娃",
					says: [["ma_ma", "洗干净了！……这个不是刚才那个？"]],
				},
				dong: { hint: "抱一个娃放进右下角的地洞", says: [["dong", "吱！我家三十个，不差这一个。"]] },
				gui_zi: { by: "tap" },
				men_kou: { by: "tap" },
				chuang: { by: "tap" },
				"chan_zi>ye_ye": { look: turned(spatula(), 138, 70, 140), held: spatula(), at: [330, 50] },
				"chan_zi>nai_nai": {},
				"asks ba_ba": { by: "tap", onto: "ba_ba" },
				"asks nai_nai": { by: "tap", onto: "nai_nai" },
				"asks ye_ye": { by: "tap", onto: "ye_ye" },
				"asks ma_ma": { by: "tap", onto: "ma_ma" },
				"pen>ma_ma": {
					look: basin,
					at: [-206, -346],
					lands: { at: [-216, -326], look: bathing },
				},
			},
			voices: {
				nai_nai: "oldWoman",
				ye_ye: "oldMan",
				ba_ba: "man",
				ma_ma: "woman",
				dai_yu: "girl",
				ji: "animal",
				gou: "animal",
				dai_shu: "animal",
				niao: "animal",
				dong: "animal",
				men: "woman",
			},
			lines: {
				1: ["nai_nai", "盼了十年，一下来了十二个！"],
				3: ["ba_ba", "别找我！离婚证都领了！……放哪儿来着？"],
				8: ["nai_nai", "隔壁阿姨！来得正好，救命！"],
				13: ["ma_ma", "呼……没洗澡的……不许上沙发……"],
				16: ["nai_nai", "我菜还没炒，没手抱！"],
				17: ["ye_ye", "等我露一手，再来抱孙子！"],
				18: ["ye_ye", "菜炒好了！手也空了，来吧！"],
				19: ["nai_nai", "饭好了，快抱来！下顿还有十分钟。"],
				20: ["ma_ma", "水不冷不热，谁先来？"],
				21: ["ma_ma", "十二个，都有人抱了！"],
				22: ["nai_nai", "我放辣椒多，先开窗透透气！"],
				23: ["niao", "签收一下，第二车到了！"],
				25: ["nai_nai", "谁还空着手？一人抱一个！"],
				26: ["nai_nai", "门还关着呢，没人接！"],
				30: ["nai_nai", "窗还关着呢，塞给谁呀？"],
				31: ["nai_nai", "娃别往柜子里塞！"],
				27: ["nai_nai", "水盆给谁？谁说梦话要洗娃，就给谁！"],
				32: ["nai_nai", "盆又不会洗娃！得有人动手！"],
				28: ["nai_nai", "离婚证？！这是谁和谁的？"],
				29: ["nai_nai", "锅铲别乱放，烫手！"],
				24: ["ba_ba", "一手一个，再来就得用脚抱了！"],
			},
		}),
	};
});
