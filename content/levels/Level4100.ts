/*
 * Draws a restaurant kitchen whose dirt shows only a little, and sets down what a tap on it
 * reveals. The pictures are made first, mostly in pairs: one look for the half hidden state, one
 * for the uncovered state. `improves` takes both looks under one name and gives them a place in
 * the kitchen. The table of spots then refers to these names and says which thing is tapped and
 * what is said about it. Names tie things, spots, voices and lines together, so a thing that is
 * renamed must be renamed in each of them.
 */
import { Label, type Picture } from "../../engine";
import { Level4100 } from "../../game/subLevelCode4/Level4100";
import { ail, BEHIND, comeIn, doll, inStance, nod, pictureOf, posing, sulk } from "../kit/figures";
import { fading, glow } from "../kit/gradients";
import type { IconName } from "../kit/iconNames";
import { icon } from "../kit/icons";
import { kitchen } from "../kit/places";
import { plate } from "../kit/plate";
import {
	at,
	box,
	cutTo,
	disc,
	faint,
	line,
	type Markup,
	markup,
	oval,
	picture,
	resized,
	shape,
	stand,
	times,
} from "../kit/shapes";
import { effect } from "../kit/sounds";
import { airConditioner, counter, crate, electricFan, fridge, hood, pot, stove } from "../kit/things";
import { toned } from "../kit/toned";
import { level } from "../level";
import { motto } from "../scene/motto";
import { person } from "../scene/people";
import { improves, spotScene } from "../scene/spotScene";
import { bubble } from "../scene/stage";
import { Thing, thing } from "../scene/thing";

/**
 * Importing the module just hands this function to `level`; the pictures are made when it runs.
 * Each picture states its width and height beside a callback that draws it, and nothing here
 * checks one against the other. Whoever moves a shape outwards has to enlarge the frame by hand.
 * The same game class goes to `level` here and to `spotScene` below.
 */
export default level(Level4100, () => {
	// Serves the steak and the greens as they look before they are found. The eggs don't go
	// through it, since there are three of them on one plate and this takes a single icon.
	const onPlate = (what: IconName) => plate(icon(what, 78));
	/** It has the colour of meat, and hardly fits on its plate. */
	const shoeSteak = picture(
		"steak with laces",
		130,
		130,
		() =>
			oval(65, 90, 64, 22, "#cfd8e2") +
			oval(65, 85, 64, 21, "#ffffff") +
			at(7, -14, markup(toned(icon("running-shoe", 116), "#b5523a", 0.6))),
	);
	/** What is clean shines. */
	const shining = (what: Picture) =>
		picture(
			`shining ${what.name}`,
			what.width,
			what.height,
			() => markup(what) + at(what.width - 84, what.height - 62, markup(icon("sparkles", 56))),
		);

	// It has the frame of `visited`, 240 by 250 with the same stove at the same point, so the
	// stove stays where it is when one look replaces the other. The difference lies in the order:
	// here the cockroaches are added after the stove and sit in front of it, there they come first
	// and the stove covers them except for what sticks out above.
	const cooker = picture(
		"cooker with cockroaches",
		240,
		250,
		() =>
			stand(stove({ width: 240, height: 220 }), 120, 250) +
			at(-4, 2, markup(icon("cockroach", 62))) +
			at(184, 4, markup(icon("cockroach", 58))) +
			at(92, 6, markup(icon("cockroach", 50))),
	);
	/** Years of grease gather under its edge, and drop into the soup. */
	const runs = [24, 46, 30, 62, 22, 40, 28];
	// Each number in `runs` is the length of one run of grease, drawn from right to left along y
	// 136. Run i starts at x 256 - 38i, goes down by its length and comes back up 18 further left.
	// The longest, 62 at i = 3, starts at 142, has its tip at 133 and reaches 198, where the loose
	// drop hangs. The seventh ends at x 10, just before the left edge at 4, so an eighth would run
	// out of the hood. The 60 added to the height make room for the runs.
	const greasy = picture(
		"greasy hood",
		hood().width,
		hood().height + 60,
		() =>
			markup(hood()) +
			shape(
				`M4 122H266V136${runs.map((low, i) => `H${266 - i * 38 - 10}q-3 ${low} -9 ${low}t-9 ${-low}`).join("")}H4z`,
				"#8a6418",
			) +
			line("M12 127H258", "#d9ae4a", 5) +
			disc(133, 196, 4, "#8a6418"),
	);
	/** What stirs the soup stands in it, so deep that its lower end can't be seen. */
	const deep = 134;
	// The pot takes up y 84 to 170, and what stirs is painted over it but cut off at 134, where
	// the line of soup hides the cut. The spatula shows why: its picture is centred on (75, 106)
	// and turned by -45, which brings the blade from the upper right corner to the top, about y
	// 41, and the opposite corner down to about 199, below the cut. So the plunger's end is never
	// seen in the pot. With an empty string for `stirs`, the same pot is left without a tool.
	const potWith = (name: string, stirs: () => Markup) =>
		picture(
			`pot with ${name}`,
			150,
			170,
			() =>
				at(0, 84, markup(pot({ width: 150, height: 86, color: "#7f95b5" }))) +
				cutTo(0, 0, 150, deep, stirs()) +
				line(`M46 ${deep}Q75 ${deep + 7} 104 ${deep}`, "#fff0c8", 4),
		);
	/** A spatula, as long as one sees its upper end only. */
	const twoEnded = picture(
		{ name: "plunger with the blade of a spatula", held: icon("plunger").is?.held },
		132,
		132,
		() =>
			markup(icon("plunger", 132)) +
			at(
				112,
				20,
				shape("M-7 12L-21 -4V-36Q0 -44 21 -36V-4L7 12z", "#aab4c2") +
					line("M-9 -28V-8M0 -30V-6M9 -28V-8", "#6d7786", 5),
				1,
				45,
			),
	);
	/** Fried and frozen long before anybody ordered it. */
	const readyMeal = picture(
		"ready meal",
		112,
		64,
		() =>
			box(2, 18, 108, 44, "#2f3550", 9) +
			shape("M8 20Q24 4 42 14Q60 2 76 14Q96 6 104 20z", "#d98a3a") +
			disc(34, 15, 6, "#5fa04a") +
			disc(70, 15, 6, "#e0463f") +
			faint(0.35, shape("M2 20Q56 -14 110 20z", "#e9f6fb")) +
			box(14, 28, 84, 25, "#fff6e4", 4) +
			at(20, 29, markup(icon("snowflake", 23))) +
			line("M50 36H90M50 45H78", "#c9372c", 5),
	);
	// Same 190 by 400 frame as `shutFridge`, so the fridge doesn't jump when it opens. The meals
	// start at y 52, 164 and 276, one every 112, and each is 64 high, which leaves 48 between
	// them. The last one ends at 340, inside the fridge.
	const larder = picture(
		"larder of ready meals",
		190,
		400,
		() =>
			markup(fridge({ width: 190, height: 400, open: true })) +
			times(3, (i) => at(40, 52 + i * 112, markup(readyMeal))) +
			at(16, 12, markup(icon("spider-web", 100))),
	);
	/** Mopped a minute ago; or somebody has walked over it since. */
	const tiles = (wet: boolean) =>
		picture(
			{ name: `tiles ${wet}`, flat: true },
			190,
			120,
			() =>
				glow(100, 88, 90, 30, "#ffffff", 0.8, 0.45) +
				(wet
					? at(58, 36, markup(icon("footprints", 78)))
					: // The mop stands in its bucket.
						oval(74, 110, 42, 8, "#7a4a3a") +
						line("M84 50L120 -60", "#b9793f", 9) +
						at(28, 28, markup(icon("bucket", 90))) +
						at(128, 62, markup(icon("sparkles", 50)))),
		);
	/** Painted this morning, roller by roller. */
	const wallPatch = (broken: boolean) =>
		picture(
			{ name: `wall ${broken}`, flat: true },
			150,
			150,
			() =>
				[
					[4, 10, 122],
					[40, 2, 132],
					[76, 14, 112],
				]
					.map(([x, y, high]) => box(x, y, 42, high, "#fff3dc", 7))
					.join("") +
				(broken
					? [0, 1, 2]
							.map(
								(row) =>
									box(28 + (row % 2) * 14, 36 + row * 22, 40, 18, "#c9774f", 3) +
									box(72 + (row % 2) * 14, 36 + row * 22, 30, 18, "#b8663f", 3),
							)
							.join("")
					: // What is left of the paint stands on a board below.
						line("M20 130V140M62 134V146", "#fff3dc", 7) +
						box(70, 138, 80, 11, "#b9793f", 4) +
						box(84, 96, 46, 42, "#8fa5b5", 5) +
						shape("M82 92H132V104H120V118Q114 126 108 118V104H82z", "#fff3dc") +
						at(104, 52, markup(icon("paintbrush", 56))) +
						at(20, 40, markup(icon("sparkles", 56)))),
		);

	/** The same greens that are fresh afterwards. */
	const oldGreens = picture(
		"old greens",
		78,
		78,
		() => markup(toned(icon("leafy-green", 78), "#b08a2e", 0.72)) + at(44, 0, markup(icon("fly", 32))),
	);
	// Serves as the base of `cracked` and isn't placed in the kitchen by itself. The eggs are
	// wider than the picture that holds them: they reach from x -16 to 70 in a frame of 54, 16 too
	// far on both sides, so the group stays centred on the plate. The third egg is drawn last and
	// lies over the other two.
	const freshEggs = picture("fresh eggs", 104, 104, () =>
		markup(
			plate(
				picture(
					"eggs",
					54,
					88,
					() =>
						at(-16, 36, markup(icon("egg", 52))) +
						at(18, 36, markup(icon("egg", 52))) +
						at(1, 12, markup(icon("egg", 52))),
				),
			),
		),
	);
	// Whatever hides something doesn't hide all of it.
	/** Tied in a bow, as on any shoe, and far from whatever else lies there. */
	const LACE = "M58 66Q20 34 20 62Q22 82 58 66Q92 30 98 56Q98 80 58 66Q44 84 46 112M58 66Q76 84 72 108";
	// The lace is drawn twice along one path, first 8 wide in brown and then 5 wide in yellow,
	// which leaves a dark edge of 1.5 on either side. Both strokes have to use `LACE`, or the edge
	// would come away from the lace.
	const laced = picture(
		"steak with a lace",
		128,
		124,
		() => markup(onPlate("cut-of-meat")) + line(LACE, "#8a5a18", 8) + line(LACE, "#ffcf4a", 5),
	);
	// The crack zigzags from (36, 36) to (68, 36), and the small orange triangle right below it is
	// a beak. It points to the second look of this thing, the hatching chick, which has the same
	// size of 104 and so takes its place without a shift.
	const cracked = picture(
		"eggs, one of them cracked",
		104,
		104,
		() =>
			markup(freshEggs) +
			line("M36 36l8 -6l7 8l8 -8l9 6", "#7a4a21", 4) +
			shape("M45 40H61L53 51z", "#ff9a2e"),
	);
	// The plate is moved down by 16 so that the fly has room above it: the fly fills x 82 to 122
	// and y 0 to 40, and overlaps only the upper right part of the plate's picture. The uncovered
	// greens have a fly of their own, drawn in `oldGreens`.
	const greens = picture(
		"greens with a fly",
		128,
		110,
		() => at(0, 16, markup(onPlate("leafy-green"))) + at(82, 0, markup(icon("fly", 40))),
	);
	// The web hangs over the upper right corner on purpose: it begins 8 above the frame and ends
	// at x 196, 6 beyond the fridge. Unlike the web in `larder`, it is toned dark, so that it
	// stands out against the closed door.
	const shutFridge = picture(
		"fridge with a cobweb",
		190,
		400,
		() =>
			markup(fridge({ width: 190, height: 400 })) +
			at(92, -8, markup(toned(icon("spider-web", 104), "#4c4f6e", 0.5))),
	);
	// Takes its size from `hood()` just as `greasy` does, so both looks stay in line even if the
	// hood's own size changes. The swelling drop and the one that falls are centred on x 133,
	// which is also where the longest run of `greasy` ends. The lower one reaches y 191, hence the
	// 60 added below the hood.
	const dripping = picture(
		"hood that drips",
		hood().width,
		hood().height + 60,
		() =>
			markup(hood()) +
			shape("M116 120H150Q148 158 133 158T116 120z", "#8a6418") +
			disc(133, 184, 7, "#8a6418"),
	);
	/** They sit behind it. */
	const visited = picture(
		"cooker with feelers",
		240,
		250,
		() =>
			at(-2, 2, markup(icon("cockroach", 62))) +
			at(180, 4, markup(icon("cockroach", 58))) +
			stand(stove({ width: 240, height: 220 }), 120, 250),
	);
	/** Somebody who stands behind somebody else, and is too fat for it. */
	const eats = inStance(
		doll("man-cook", {
			clothes: "apron",
			top: "sky",
			build: "fat",
			holds: icon("poultry-leg", 110),
			shadow: false,
		}),
		{ handL: BEHIND, handR: [112, 150], lean: -9, head: -6, face: "stuffed" },
	);
	// A still picture and not a person, so it has no poses to switch between. The person
	// "chu_shi_pang", who is hidden at first, wears the same apron, colour and build and holds the
	// same drumstick. Change one and the other has to follow, or the eater and the cook no longer
	// pass for the same man.
	const eater = pictureOf("fat cook with a drumstick", eats, 520, 640);
	// The fan is shrunk to 0.52 so that it fits a frame of 100 by 120. It is the second look of
	// the air conditioner, which is one of the clean things: behind it there is something old, but
	// no dirt.
	const fan = picture("old fan", 100, 120, () => at(16, 0, markup(electricFan()), 0.52));

	/** Two strips of paper across the whole kitchen. */
	const seal = picture(
		"seal",
		960,
		360,
		() =>
			[17, -17]
				.map((turn) =>
					at(480, 180, box(-510, -37, 1020, 74, "#c9372c") + box(-510, -31, 1020, 62, "#fff4e2"), 1, turn),
				)
				.join("") +
			disc(480, 180, 88, "#c9372c") +
			disc(480, 180, 78, "#fff4e2"),
	);

	/**
	 * Light falls in through the door beside us, and in it lies the shadow of somebody with a hat. It creeps over the floor, and
	 * stands up where the stove and the fridge begin; his lens is there already.
	 */
	const FLOOR = 150;
	// Two pieces meet at `FLOOR`: an upright strip on the wall, and a slanting patch on the ground
	// that drifts to the right and widens below. Their upper edge is the same, x 44 to 334, and
	// the strip's last stop of 0.5 is followed by the patch's first of 0.55, so the bend hardly
	// shows as a seam. Changing one gradient alone would draw a line across the light.
	const doorLight = picture(
		"light of a door",
		435,
		560,
		() =>
			fading(
				[
					[0, "#ffe9bd", 0],
					[1, "#ffe9bd", 0.5],
				],
				(fill) => box(44, 0, 290, FLOOR, fill),
			) +
			fading(
				[
					[0, "#ffe9bd", 0.55],
					[1, "#fff0cf", 0.95],
				],
				(fill) => shape(`M44 ${FLOOR}H334L435 330V560H196z`, fill),
			),
	);
	// The body is two shapes that share the edge from x 112 to 160 at `FLOOR`; both must keep
	// these numbers or the shadow breaks apart at the waist. The arm ends at (284, 158), close to
	// where the handle of the lens starts, and the handle runs up into its ring. `faint` is put
	// round the whole figure: shapes faded one by one would show darker patches where they
	// overlap. The glass has a half clear fill of its own, so light comes through it.
	const inspector = picture("shadow of the inspector", 435, 560, () =>
		faint(
			0.58,
			// His legs and his coat lie on the floor.
			shape(
				`M112 ${FLOOR}H160L196 172Q232 190 252 262L322 392L286 408L400 560H346L262 424L268 560H212L214 430L176 436L152 300Q110 214 96 184z`,
				"#3a1a2c",
			) +
				line("M204 196L262 220L284 158", "#3a1a2c", 26) +
				// From here on it stands upright.
				line(`M286 ${FLOOR + 6}L292 118`, "#3a1a2c", 15) +
				`<circle cx="298" cy="80" r="34" fill="#fff0cf55" stroke="#3a1a2c" stroke-width="12"/>` +
				shape(
					`M112 ${FLOOR}V136Q98 126 98 98L66 92Q58 80 74 76L96 72L102 28Q136 12 172 28L178 72L200 76Q216 80 208 92L176 98Q176 126 160 136V${FLOOR}z`,
					"#3a1a2c",
				),
		),
	);

	/** They keep upright, and hide nobody. */
	const CAUGHT = posing(
		{ handL: [26, 128], handR: [30, 110], lean: -2 },
		{ face: "shocked", watches: "right" },
	);
	// Both cooks use this pose and `CAUGHT`, so a change to an arm or a face shows on the thin one
	// and the fat one alike. Here `thing` is set to null outright, while the fat cook's idle pose
	// puts his drumstick there.
	const GLOATS = posing({ handL: [26, 90], handR: [60, 180], lean: -2 }, { face: "laughing", thing: null });

	/** What he has stirred the soup with. */
	const PLUNGER = { plunger: { holds: resized(twoEnded, 1.2), holdsIn: "left" } } as const;

	return {
		row: {
			configId: 4100,
			levelName: "黑心餐厅",
			title: "黑心餐厅想混过检查！\n只够翻8处，干净的别翻",
			time: 120,
			tipType: "E",
		},
		card: { at: [-50, -200], width: 640 },
		...spotScene(Level4100, {
			place: kitchen({ only: [], wall: "#c9d8ec", floor: "#c98a6b" }),
			things: [
				motto("干干净净", "old"),
				improves("kong_tiao", shining(airConditioner({ width: 210, height: 96 })), fan).at(-245, 400),
				improves("qiang", wallPatch(false), wallPatch(true)).at(-245, 258),
				improves("you_yan_ji", dripping, greasy).at(75, 288),
				improves("bing_xiang", shutFridge, larder).at(275, -130),
				improves("zao_tai", visited, cooker).at(75, -130),
				thing("", counter({ width: 330, height: 190 })).at(-210, -35),
				improves("rou", laced, shoeSteak).at(-312, 52),
				thing("", crate({ width: 112, height: 62, style: "wood" })).at(-205, 88),
				improves("ji_dan", cracked, icon("hatching-chick", 104)).at(-205, 112),
				improves("cai", greens, plate(oldGreens)).at(-100, 52),
				improves(
					"chanzi",
					potWith("a spatula", () => at(75, 106, at(-66, -66, markup(twoEnded)), 1, -45)),
					potWith("nothing", () => ""),
				).at(75, 86),
				// He is at the door already.
				thing("doorLight", doorLight).at(157, -260),
				improves("di_ban", tiles(false), tiles(true)).at(266, -262),
				person(
					"gu_ke",
					"woman-red-hair",
					{ clothes: "tunic", top: "teal" },
					{
						idle: posing(
							{ handL: [26, 166], handR: [104, 96], lean: -6, head: -8, crouch: 10 },
							{ face: "alarmed", watches: "right" },
						),
						begs: posing(
							{ handL: [8, 118], handR: [8, 118], lean: 2 },
							{ face: "fearful", watches: "right" },
						),
						cheers: posing({ handL: [84, 268], handR: [10, 118], lean: 3 }, { face: "laughing" }),
					},
				)
					.at(-318, -590)
					.scaled(1.06),
				thing("shadow", inspector).at(128, -250).scaled(1.1),
				// Somebody eats behind his back.
				thing("leg", eater).at(60, -318).scaled(1.2),
				person(
					"chu_shi_shou",
					"man-cook",
					{ clothes: "apron", top: "beige", build: "thin" },
					{
						idle: posing(
							{ handL: [30, 100], handR: [24, 92], lean: 4, head: 4 },
							{ face: "sly", watches: "right" },
						),
						caught: CAUGHT,
						gloats: GLOATS,
					},
					PLUNGER,
				)
					.at(-22, -660)
					.scaled(1.44),
				person(
					"chu_shi_pang",
					"man-cook",
					{ clothes: "apron", top: "sky", build: "fat" },
					{
						// He spreads his arm towards his kitchen, away from her.
						idle: posing(
							{ handL: [24, 84], handR: [70, 140], lean: -4 },
							{ face: "stuffed", thing: icon("poultry-leg", 110) },
						),
						caught: CAUGHT,
						gloats: GLOATS,
					},
					PLUNGER,
				)
					.at(14, -676)
					.scaled(1.4)
					.hidden(),
				person(
					"nan",
					"man-detective",
					{ clothes: "suit" },
					{
						idle: nod(),
						come: comeIn({ length: 1.2 }),
						"41100_13_1": sulk(),
						"41100_14": ail(),
					},
				)
					.at(238, -540)
					.scaled(1.08)
					.hidden(),
				thing("feng", seal)
					.at(0, 210)
					.above(17)
					.holding(new Thing("text").size(150, 130).tinted(0xd9402f).with(Label, { text: "封", size: 104 }))
					.hidden(),
			],
			speaker: "gu_ke",
			bubbles: [bubble("gu_ke", -262, -104, { width: 270 })],
			spots: {
				rou: {
					by: "tap",
					onto: "rou",
					hint: "点一下系着鞋带的牛排，别绊倒",
					says: "三十九码的牛排！难怪嚼不动！",
				},
				chanzi: {
					by: "tap",
					onto: "chanzi",
					hint: "点一下汤锅里的铲子，捂住鼻子",
					says: "铲子的另一头，是马桶塞？！",
				},
				jidan: { by: "tap", onto: "ji_dan", hint: "点一下木箱上裂开的鸡蛋，轻一点", says: "鸡蛋在叫妈妈！" },
				chushi: {
					by: "tap",
					// What looks out behind him is touched first.
					onto: ["chu_shi_shou", "leg"],
					hint: "点一下瘦厨师，谁在他背后偷吃？",
					says: [["chu_shi_pang", "我没偷吃！我在……帮客人试毒！"]],
				},
				cai: {
					by: "tap",
					onto: "cai",
					hint: "点一下停着苍蝇的青菜，苍蝇先点的",
					says: "青菜是黄的，苍蝇倒很新鲜！",
				},
				yuzhicai: {
					by: "tap",
					onto: "bing_xiang",
					hint: "点一下结了蜘蛛网的冰箱",
					says: "现炒？这些预制菜，比我还大一岁！",
				},
				youyanji: {
					by: "tap",
					onto: "you_yan_ji",
					hint: "点一下往下滴油的油烟机，免费加料",
					says: "这层油，够炒三个月菜！",
				},
				zaotai: {
					by: "tap",
					onto: "zao_tai",
					hint: "点一下灶台，后面有须子在动",
					says: "蟑螂先生，您也来吃饭？",
				},
				kongtiao: { by: "tap", onto: "kong_tiao", says: "空调后面……是电扇。小气，不脏。" },
				qiang: { by: "tap", onto: "qiang", says: "墙皮后面……还是墙。" },
				diban: { by: "tap", onto: "di_ban", says: "地板真干净！……现在不干净了。" },
			},
			voices: { gu_ke: "woman", chu_shi_shou: "man", chu_shi_pang: "man", nan: "man" },
			lines: {
				1: ["gu_ke", "我在这儿吃了一顿，拉了三天！"],
				2: ["chu_shi_shou", "检查？不怕！都遮好了。我背后也没人！"],
				14: ["nan", "证据不够八样，封不了！"],
				15: ["chu_shi_shou", "慢走！牛排给您打包了！"],
				17: ["chu_shi_pang", "慢走！牛排给您打包了！"],
				16: ["nan", "八样！封了！……等等，我中午在这儿吃的。"],
				1002: effect("knock", "4100_inspection"),
			},
		}),
	};
});
