/*
 * Builds the playable scene of an overcrowded lift: eight pale guests, the drawings around them,
 * the things the player drags and the words that are spoken. The callback given to level first
 * makes the pictures and then returns the table row together with what itemScene makes of the
 * place, things, items, voices and lines. String ids bind these parts: an item names its target in
 * onto, and a voice and a line name the figure that speaks. An id changed in one part therefore
 * has to be changed in the others as well.
 */
import { Level4010 } from "../../game/subLevelCode4/Level4010";
import { combined } from "../kit/combined";
import {
	adore,
	ail,
	breathe,
	cry,
	eat,
	type HeadName,
	type Look,
	type Motion,
	type Motions,
	phone,
	posing,
	shake,
	shock,
	still,
	walk,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { corridor } from "../kit/places";
import { box, hang, line, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { barrel, door } from "../kit/things";
import { otherWay } from "../kit/turned";
import { written } from "../kit/written";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { motto } from "../scene/motto";
import { moving, person } from "../scene/people";
import { twoLooks } from "../scene/stage";
import { area, nearestLast, thing } from "../scene/thing";

/**
 * The class goes to level here and to itemScene below, and both have to name the same one.
 * Pictures that need nothing from the scene are made before the return; whatever needs the
 * reactions handed in as acts is made inside things.
 */
export default level(Level4010, () => {
	// The order of rows counts: guest number i + 1 takes the look in row i here and the place and
	// posture in row i of SQUEEZED, while voices and lines name the same number by hand. Row 5,
	// the bald man, becomes guest6, gets the posture tilted by 84 and speaks the line about lying
	// comfortably. A row moved in one table alone would give that line to somebody who stands.
	const GUESTS: readonly (readonly [HeadName, Look])[] = [
		["woman-blonde-hair", { clothes: "frock", top: "red" }],
		["man-beard", { clothes: "robe", top: "navy" }],
		["old-woman", { clothes: "tunic", top: "purple", build: "fat" }],
		["man-curly-hair", { clothes: "robe", top: "green" }],
		["woman-curly-hair", { clothes: "frock", top: "yellow" }],
		["man-bald", { clothes: "robe", top: "orange", build: "fat" }],
		["woman-student", { clothes: "robe", top: "black" }],
		["old-man", { clothes: "robe", top: "sky" }],
	];
	/** As pale as that, with nothing below the hem, and no shadow. */
	const GHOST = { skin: "grey", legs: false, shadow: false } as const;
	/** Nobody has a hand's breadth left, and each bears it in his own way; one lies on the heads of the others. */
	const SQUEEZED: readonly (readonly [x: number, y: number, bears: Motion])[] = [
		[
			-264,
			-150,
			posing(
				{ handL: [104, 130], handR: [40, 96], lean: 9, head: 8, legL: -24 },
				{ looks: "right", face: "cross" },
			),
		],
		[
			-196,
			-34,
			posing({ handL: [74, 190], handR: [74, 30], lean: -5, head: 10 }, { looks: "right", face: "tired" }),
		],
		[
			-116,
			-166,
			posing({ handL: [30, 60], handR: [36, 92], lean: -4, head: -8 }, { looks: "right", face: "cross" }),
		],
		[
			-32,
			-36,
			posing({ handL: [40, 60], handR: [40, 60], lean: 3, head: -6 }, { looks: "right", face: "desperate" }),
		],
		[
			56,
			-150,
			posing({ handL: [24, 100], handR: [24, 100], lean: 4, head: 12 }, { looks: "right", face: "worried" }),
		],
		[
			92,
			-30,
			posing(
				{ tilt: 84, x: -12, up: 354, handL: [52, 196], handR: [34, 128], head: -26, legL: -10, legR: 16 },
				{ face: "straining", carries: true },
			),
		],
		[
			226,
			-160,
			posing(
				{ handL: [22, 66], handR: [100, 120], lean: -8, head: -8, legR: 24 },
				{ looks: "right", face: "desperate" },
			),
		],
		[190, -26, posing({ handL: [74, 190], handR: [74, 40], head: 8 }, { looks: "right", face: "alarmed" })],
	];
	// Shared by the open door and the shut one, which are both placed at -20, 154. So the two
	// cover the same ground, and one can take the place of the other without a jump. Change the
	// size here, not at one of the doors.
	const cabin = { style: "lift", width: 640, height: 588 } as const;
	/** A mirror, in which the back of everybody could be seen, a lamp, a rail and the buttons. */
	const inside = picture("inside of the lift", 500, 420, () =>
		[
			box(0, 0, 500, 420, "#e6d5ba"),
			shape("M60 0H440L400 22H100z", "#fffbe6"),
			box(70, 54, 360, 230, "#b9a68c", 10),
			box(80, 64, 340, 210, "#d3e6ec", 6),
			shape("M120 274L250 64H310L180 274zM220 274L350 64H370L240 274z", "#e6f3f6"),
			box(0, 300, 500, 12, "#b59a78", 6),
			box(0, 300, 500, 4, "#f4e6cf", 2),
			box(448, 120, 36, 130, "#c3cad2", 8),
			times(4, (i) => box(459, 132 + i * 28, 14, 14, i === 1 ? "#ff9a4a" : "#ffffff", 7)),
		].join(""),
	);
	// Two nested boxes whose corner radius is half their height, 42 of 84 and 36 of 72, so both
	// have fully round ends. The inner one is inset by 6 on each side, which leaves an even rim.
	const firebox = picture(
		"firebox",
		96,
		84,
		() => box(0, 0, 96, 84, "#5a3a28", 42) + box(6, 6, 84, 72, "#33201a", 36),
	);
	// The parts go from back to front: barrel, opening, fire. The fire would vanish behind the
	// dark opening if the two were swapped. Both reactions of huo are built on this finished
	// picture, so the stove keeps its look while the potato or the pepper is on it.
	const stove = combined(barrel({ width: 150, height: 170 }), [firebox, 0, 0], [icon("fire", 66), 0, 2]);
	// The needle comes after the white window, or the window would cover it. It runs from (65, 50)
	// up to (76, 34), so it points to the right of the middle. As an item the scale may also be
	// dropped outside the lift, like the coin, and it has a landing place of its own.
	const scale = picture(
		"bathroom scale",
		130,
		90,
		() =>
			box(4, 20, 122, 62, "#ff9db8", 16) +
			box(40, 28, 50, 26, "#ffffff", 8) +
			line("M65 50L76 34", "#d8323c", 5),
	);
	/** It lights up as a whole for somebody who rides alone. */
	const alarm = (ground: string, sign: string) =>
		picture(
			{ name: `lift display ${ground}`, tells: true },
			150,
			60,
			() =>
				box(0, 0, 150, 60, ground, 10) +
				line("M46 50L75 10L104 50z", sign, 6) +
				line("M75 26v10M75 43h.1", sign, 6),
		);
	// It has the same 150 by 60 and the same place as the overload display, so it can take over
	// there without a shift. It starts hidden.
	const goesUp = picture(
		"lift display that goes up",
		150,
		60,
		() => box(0, 0, 150, 60, "#3a3340", 10) + line("M75 50V14M56 30L75 12L94 30", "#6fe08a", 7),
	);
	/** Up and out of the picture, a step for each who leaves. */
	const stairs = picture("stairs", 324, 230, () =>
		times(
			4,
			(i) =>
				box(i * 72, 194 - i * 44, 324 - i * 72, 36 + i * 44, i % 2 ? "#b98d68" : "#c79b74") +
				box(i * 72, 190 - i * 44, 324 - i * 72, 10, "#ecd0ac", 3),
		),
	);
	// The steps of stairs climb to the right: step 0 starts at x 0 with its top at 190, step 3 at
	// x 216 with its top at 58. On the left side of the corridor they must climb the other way to
	// lead out of the picture.
	const stairsLeft = otherWay(stairs);
	// One sign serves both sides unturned, because its characters could not be read in a mirror.
	// Their middles are 70 apart for a size of 62, so they do not touch.
	const stairSign = picture(
		{ name: "sign of the stairs", tells: true },
		170,
		84,
		() =>
			box(0, 0, 170, 84, "#3f9f6f", 10) +
			written("楼", 48, 42, 62, "#ffffff") +
			written("梯", 118, 42, 62, "#ffffff"),
	);
	/** For whoever takes the stairs. */
	const award = picture(
		"award",
		170,
		124,
		() =>
			box(0, 0, 170, 124, "#d8323c", 8) +
			box(9, 9, 152, 106, "#fff3c9", 4) +
			written("楼", 54, 38, 46, "#c4303a") +
			written("梯", 112, 38, 46, "#c4303a") +
			hang(icon("1st-place-medal", 52), 84, 86),
	);
	/** Raw, and as purple as when it comes out of the fire. */
	const sweetPotato = picture(
		"sweet potato",
		120,
		84,
		() =>
			shape("M4 66Q14 30 50 14Q84 0 116 12Q112 48 80 66Q40 88 4 66z", "#a8436a") +
			line("M30 46Q50 26 78 20", "#cf7794", 7) +
			line("M44 62l12 -4M70 54l12 -6M92 28l8 -3", "#7d2c4e", 4),
	);

	// Eight items have plays and says, as many as there are guests. The potato and the backpack
	// have neither, because they only lead to another item: the potato goes to the stove before it
	// is roasted, and the award comes out of the backpack. Items without an onto of their own,
	// such as the phone, rely on the one given for the whole scene. Number 18 stands last in lines
	// without effect, since JavaScript lists whole-number keys in ascending order.
	return {
		row: {
			configId: 4010,
			levelName: "电梯超重",
			title: "电梯里全是鬼，还超重了！\n让八个鬼自己出来",
			time: 120,
			tipType: "E",
			lists: ["绝处逢生"],
		},
		...itemScene(Level4010, {
			place: corridor({ width: 1650, only: [], wall: "#d8e6ea" }),
			// At the start only the guests and the green display are hidden. The stairs stand at
			// 666 on either side and are 324 wide, so their outer edge is at 828, just past half
			// of the corridor's 1650. The areas zuo and you reach from -370 to 60 and from -40 to
			// 366, so between -40 and 60 a drop lies in both. The potato belongs near huo and the
			// award near bao: their at is written separately under items and has to follow when
			// those move.
			things: (acts) => {
				const reactions: Motions = { ...acts(""), walk, rests: breathe() };
				return [
					motto("先减肥，再上楼", "blue"),
					[-1, 1].flatMap((side) => [
						thing("", side < 0 ? stairsLeft : stairs).at(side * 666, -135),
						thing("", stairSign).at(side * 600, 330),
					]),
					thing("cabin", door({ ...cabin, open: true })).at(-20, 154),
					thing("inside", inside).at(-20, 220),
					thing("shut", door(cabin)).at(-20, 154),
					twoLooks("lift", alarm("#3a3340", "#f0464d"), alarm("#e5343c", "#ffffff")).at(-20, 498),
					thing("goes up", goesUp).at(-20, 498).hidden(),
					nearestLast(
						GUESTS.map(([head, look], i) => {
							// The cast only quiets the type checker about a row that might be
							// absent. A ninth guest without a ninth row in SQUEEZED would still
							// fail here, as undefined cannot be destructured.
							const [x, y, idle] = SQUEEZED[i] as (typeof SQUEEZED)[number];
							// Later spreads win: GHOST comes after the look, so no row can give a
							// guest coloured skin or legs, and idle comes last, so each guest
							// keeps his own posture whatever the shared reactions hold. Both
							// objects are new for each guest, which leaves the shared ones
							// unchanged.
							return person(`guest${i + 1}`, head, { ...look, ...GHOST }, { ...reactions, idle })
								.at(x, y)
								.scaled(0.86)
								.hidden();
						}),
					),
					// As far as those on each side are seen: in the middle they stand before each other.
					area("zuo", -155, 175, 430, 660),
					area("you", 163, 175, 406, 660),
					// Somebody has lost it there, as far as they know.
					area("outside", -10, -290, 520, 260),
					area("speaker", -190, 440, 20, 20),
					moving("huo", stove, {
						"4010_5": shake({ shows: combined(stove, [icon("roasted-sweet-potato", 80), 0, 62]), length: 1 }),
						"4010_7": shake({
							shows: combined(stove, [icon("hot-pepper", 70), 0, 60], [icon("dashing-away", 80), 20, 40]),
							length: 1,
						}),
					}).at(-300, -375),
					person(
						"nz",
						"man-red-hair",
						{ clothes: "shirt", top: "teal", holdsIn: "left" },
						{
							idle: posing({ handL: [104, 66], handR: [72, 42], lean: 4 }, { looks: "left" }),
							walk,
							shock,
							"4010_5": eat({ thing: icon("roasted-sweet-potato", 120) }),
						},
						{ leg: { holds: icon("poultry-leg", 170) } },
					)
						.at(262, -365)
						.scaled(0.82),
					moving("bao", icon("backpack", 140), {
						idle2: still({ shows: combined(icon("backpack", 140), [icon("sparkles", 60), 0, 30]) }),
					}).at(10, -385),
				];
			},
			tray: { columns: 5 },
			onto: ["zuo", "you"],
			speaker: "speaker",
			items: {
				coin: {
					look: "coin",
					onto: ["zuo", "you", "outside"],
					hint: "金币拖进电梯，有鬼爱捡钱",
					plays: posing({ handL: [30, 60], handR: [104, 96], crouch: 12 }, { face: "happy" }),
					says: "外面谁掉的钱？我的我的！",
				},
				phone: {
					look: "mobile-phone",
					hint: "手机拖进电梯，妈妈来电",
					plays: phone,
					says: "妈！电梯里听不清，我出去说！",
				},
				leg: {
					look: icon("poultry-leg", 130),
					hint: "红发小伙手里的鸡腿，拖进电梯",
					plays: adore,
					says: "好香！我跟鸡腿走。",
				},
				roasted: {
					look: "roasted-sweet-potato",
					at: [-300, -205],
					onto: "nz",
					hint: "紫红薯拖到火炉上，烤熟了给红发小伙吃",
					plays: ail({ thing: null }),
					says: "谁放的？！这味道，鬼都受不了！",
				},
				mirror: {
					look: "mirror",
					hint: "镜子拖进电梯，吓他们一跳",
					plays: shock,
					says: "镜子里没有我？！有鬼啊——！",
				},
				pepper: {
					look: "hot-pepper",
					onto: "huo",
					hint: "辣椒拖到火炉上，熏他们",
					plays: cry({ thing: null }),
					says: "咳咳！好辣！让我出去！",
				},
				award: {
					look: award,
					at: [10, -250],
					hint: "书包往上一划，里面的奖状拖进电梯",
					plays: adore,
					says: "“爱走楼梯奖”？那我得对得起它！",
				},
				scale: {
					look: scale,
					onto: ["zuo", "you", "outside"],
					lands: { at: [-110, -175] },
					hint: "粉色体重秤拖进电梯",
					plays: shock,
					says: "当鬼还能胖三斤？！我去爬楼！",
				},
				potato: { look: sweetPotato, at: [-185, -345], onto: "huo" },
				bao: { by: "up" },
			},
			voices: {
				lift: "ghost",
				speaker: "woman",
				nz: "man",
				guest1: "woman",
				guest2: "man",
				guest3: "oldWoman",
				guest4: "man",
				guest5: "woman",
				guest6: "man",
				guest7: "woman",
				guest8: "oldMan",
			},
			lines: {
				1: ["lift", "超重！超重！"],
				2: ["speaker", "看我干吗？鬼哪来的体重！"],
				3: ["nz", "我要去十八楼。谁先出来一下？"],
				11: effect("alarm", "4010_11"),
				13: effect("fart", "4010_13"),
				14: ["lift", "超重！超重！"],
				15: ["nz", "……这里就我一个人啊！"],
				16: ["nz", "我还没进去呢，给里面的人！"],
				17: ["nz", "生的？他们当水果吃！"],
				19: ["nz", "就一张奖状！剩下的是作业，没人要。"],
				20: ["nz", "他们不吃？那……给我吃！"],
				21: ["guest1", "挤？别碰我，妆还没干呢！"],
				22: ["guest8", "又没人打电话找我，急什么？"],
				23: ["guest3", "我不动！除非外头有人掉钱。"],
				24: ["guest4", "我不挪！除非冒烟。"],
				25: ["guest5", "超重？反正不是我，我会飘！"],
				26: ["guest6", "我躺得正舒服！有肉再叫我。"],
				27: ["guest7", "走楼梯？又没有奖状！"],
				28: ["guest2", "我不走！……只要没人放屁。"],
				29: ["nz", "别按我！按谁都超重。"],
				18: ["nz", "生红薯？牙口再好也不行！"],
			},
		}),
	};
});
