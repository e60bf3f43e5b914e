/*
 * Furnishes a cave for a wedding: ten monkey hairs are spent on the things in it, the last of them
 * on the door behind which the bride waits. Most changes are a pair of pictures given to turning,
 * the old state first and the new one second. Some targets have to be uncovered before a hair can
 * work on them, such as the window behind its shutter and the rod that comes out of the ear. The
 * names in the list of things are the keys of the items, which carry the hints and the words
 * spoken.
 */
import { Level4099 } from "../../game/subLevelCode4/Level4099";
import { combined } from "../kit/combined";
import { adore, breathe, change, cry, posing, rage, shock, still } from "../kit/figures";
import { flat } from "../kit/flat";
import { fading, fadingFrom } from "../kit/gradients";
import { icon } from "../kit/icons";
import { forest } from "../kit/places";
import { at, box, disc, faint, hang, line, markup, oval, picture, shape, times } from "../kit/shapes";
import { effect } from "../kit/sounds";
import { carpet, door, rock, sofa, table, windowFrame } from "../kit/things";
import { bananaPeel } from "../kit/things/bananaPeel";
import { scarf } from "../kit/things/scarf";
import { toned } from "../kit/toned";
import { worn } from "../kit/worn";
import { level } from "../level";
import { banner } from "../scene/banner";
import { itemScene } from "../scene/itemScene";
import { on, wearing } from "../scene/landing";
import { animal, moving, person, turning } from "../scene/people";
import { tokens } from "../scene/stage";
import { area, thing } from "../scene/thing";
import { taps } from "../scene/toolkit";

/**
 * Drawings shared between two states are kept as constants here, so that both states stay alike.
 * The sash is one of them: it is part of oldClothes and is worn again over the robe, so it stays
 * on him when he changes. In oldClothes it is joined after the tiger's skin and therefore lies on
 * top. tigerSkin returns bare markup and not a picture, which lets it be scaled by 1.14 and
 * shifted inside another drawing.
 */
export default level(Level4099, () => {
	// One curve is stroked twice, 9 wide in brown and then 5 wide in gold, which leaves an edge of
	// 2 on either side. The drawing is used for the ten tokens. Ten is also the number of uses:
	// rock, peels, stump, wk, wk 2, ants, web, window, jgb and men. A new target needs one token
	// more.
	const hair = picture(
		"monkey hair",
		84,
		92,
		() =>
			line("M20 84Q10 44 42 40T62 8", "#a8661f", 9) +
			line("M20 84Q10 44 42 40T62 8", "#ffcf4a", 5) +
			disc(64, 10, 3, "#fff3b8"),
	);

	// The three peels differ in scale and height so that they don't look like copies. The middle
	// one is joined last and lies over its neighbours where they touch. The carpet that takes
	// their place is wider, 300 against 200.
	const peel = picture(
		"banana peels",
		200,
		100,
		() =>
			hang(bananaPeel(), 44, 56, 0.66) + hang(bananaPeel(), 154, 48, 0.62) + hang(bananaPeel(), 102, 62, 0.7),
	);
	// The ants fill rows of three: the remainder gives the column and the whole quotient the row.
	// Ant 4 gets column 1 and row 1, so it is hung at 82, 74. The join with an empty string
	// matters, since an array turned into text would put commas between the pieces.
	const swarm = picture("ants", 170, 100, () =>
		[0, 1, 2, 3, 4]
			.map((i) => hang(icon("ant", 50), 28 + (i % 3) * 54, 30 + Math.floor(i / 3) * 44))
			.join(""),
	);
	// Three ants stand side by side at 30, 84 and 138. The instruments come after them in the
	// string and are painted in front. This picture is 130 high and the swarm 100, with the same
	// width, so the group doesn't grow sideways when it changes.
	const band = picture(
		"ants with drums",
		170,
		130,
		() =>
			[0, 1, 2].map((i) => hang(icon("ant", 56), 30 + i * 54, 44)).join("") +
			hang(icon("drum", 60), 50, 98) +
			hang(icon("trumpet", 60), 120, 98),
	);
	// The oval is the cut face and has to come after the trunk to cover its upper edge. Its half
	// width of 81 around 95 runs from 14 to 176, exactly the sides of the box; change one and the
	// other has to follow.
	const log = picture(
		"tree stump",
		190,
		120,
		() => box(14, 24, 162, 92, "#9a6238", 14) + oval(95, 28, 81, 24, "#e0b27a"),
	);
	// The table is moved down by 60 and is 130 high, which fills the height of 190 and leaves the
	// space above for the food. The food is joined after the table, so it isn't hidden by the
	// cloth where the two overlap.
	const feast = picture(
		{ name: "feast", stands: "on legs" },
		260,
		190,
		() =>
			at(0, 60, markup(table({ width: 260, height: 130, cloth: "#e8504c" }))) +
			hang(icon("peach", 80), 60, 32) +
			hang(icon("moon-cake", 70), 130, 38) +
			hang(icon("grapes", 80), 200, 32),
	);
	// The gold ends are 36 wide on a shaft of 28, so they stand out by 4 on each side. They reach
	// from 6 to 50 and from 210 to 254, flush with the shaft, which runs from 6 to 254. The needle
	// repeats these colours to be known as the same rod.
	const rod = picture(
		"golden rod",
		60,
		260,
		() =>
			box(16, 6, 28, 248, "#d8323c", 12) +
			box(12, 6, 36, 44, "#ffcf4a", 10) +
			box(12, 210, 36, 44, "#ffcf4a", 10),
	);
	/** How small he carries it about: it sticks out of his ear. */
	const needle = picture(
		"golden rod as small as a needle",
		30,
		74,
		() => oval(15, 64, 14, 9, "#7a3420") + box(8, 2, 14, 62, "#d8323c", 5) + box(5, 2, 20, 18, "#ffcf4a", 5),
	);
	// The flowering rod is built on the plain one, so a change to the rod shows before and after
	// the hair is used. The bouquet is added with no shift sideways.
	const bloom = combined(rod, [icon("bouquet", 60), 0, 96]);
	/** As old as the cave, with a shutter that runs in a groove. */
	const oldWindow = worn(windowFrame({ style: "round", width: 210, height: 210 }), "stained");
	// The old window is part of this picture, so taking the shutter away and showing the window by
	// itself looks like an opening. The wooden disc is centred at 144 and the window hangs at 107,
	// a shift of 37 that leaves a strip of the window in sight on the left. The handle is on that
	// side too, and the item shutter is worked by a pull to the right.
	const shutter = picture(
		"window behind its shutter",
		250,
		236,
		() =>
			hang(oldWindow, 107, 118) +
			disc(144, 118, 104, "#6b4630") +
			disc(144, 118, 94, "#c98a4a") +
			shape("M102 34H106V202H102zM142 24H146V212H142zM182 34H186V202H182z", "#8a5a35") +
			line("M66 84H222M66 152H222", "#a8703a", 18) +
			times(4, (i) => disc(82 + i * 42, 84, 5, "#5b3a26") + disc(82 + i * 42, 152, 5, "#5b3a26")) +
			box(62, 98, 14, 40, "#f2c15a", 7),
	);

	// Style, width and height are those of the old window, so the frame keeps its place when one
	// turns into the other. This one isn't passed through worn, and the lantern is laid over the
	// night view.
	const moonlit = combined(windowFrame({ style: "round", width: 210, height: 210, time: "night" }), [
		icon("red-paper-lantern", 80),
		0,
		10,
	]);
	// The closed and the open door are both made from these values, the open one by adding open to
	// a copy, so the frame doesn't jump when it opens. The const assertion keeps the style as the
	// exact word palace; otherwise its type would widen to any string.
	const gate = { style: "palace", width: 220, height: 390 } as const;

	/** They laugh at him, each in a way of his own. */
	const LAUGHS = [
		posing(
			{ handR: [150, 120], handL: [18, 66], lean: -6, head: -8 },
			{ face: "laughing", watches: "down right" },
		),
		// The youngest eats his peach.
		posing(
			{ handL: [60, 60], handR: [44, 150], lean: -4, head: -6 },
			{ face: "happy", watches: "down right", thing: icon("peach", 130) },
		),
		posing(
			{ handL: [104, 250], handR: [104, 250], lean: 7, head: 9 },
			{ face: "laughing", watches: "down left" },
		),
	];
	/** The best seats at a wedding. */
	const ledge = picture(
		"ledge of rock",
		560,
		150,
		() =>
			shape(
				"M0 58Q16 36 60 40L180 34L196 18L330 14L348 -8Q520 -20 556 4L540 60Q500 116 420 110L300 128L150 140Q40 138 0 58z",
				"#8d8078",
			) +
			shape(
				"M4 56Q20 38 60 42L180 36L198 20L332 16L350 -6Q520 -18 554 6Q540 30 480 30L360 34L340 52L210 56L190 74L60 80Q14 80 4 56z",
				"#c4b5a2",
			) +
			line("M90 96L110 124M262 76L250 112M430 50L446 92", "#75695f", 6),
	);
	// Each oval is smaller and paler than the one before and lies a little higher, from 60 up to
	// 40, so the brightest water is at the back, below the fall. The pool comes before the
	// waterfall in the list of things, which puts the foam in front of it.
	const pool = picture(
		"pool below the waterfall",
		430,
		110,
		() =>
			oval(215, 60, 212, 48, "#7aa9a0") +
			oval(215, 54, 204, 44, "#62b8e0") +
			oval(215, 46, 150, 26, "#9bdcf2") +
			oval(215, 40, 100, 14, "#e4f8ff"),
	);
	/** The groom has got no further than this. */
	const groomsSash = picture(
		"groom's sash",
		180,
		190,
		() =>
			// From his shoulder round his waist, where it goes on behind him.
			shape("M14 26Q30 14 46 18Q88 82 152 116L150 154Q66 116 14 26z", "#d8232f") +
			line("M42 26Q88 88 148 122", "#f0575a", 5) +
			times(8, (i) => {
				// Eight petals share the full circle, so each step is an eighth of a turn, 45
				// degrees. At i = 2 the angle is a right one and the petal sits at 84, 107,
				// straight below the middle, because y grows downwards here.
				const turn = (i * Math.PI) / 4;
				// Petal centres are 19 from the middle and about 14.5 from each other, so discs of
				// radius 13 overlap into a closed ring. They leave a gap of radius 6 in the
				// middle, which the gold disc of radius 11 covers when it is painted afterwards.
				return disc(84 + 19 * Math.cos(turn), 88 + 19 * Math.sin(turn), 13, i % 2 ? "#e8323c" : "#c81f2c");
			}) +
			disc(84, 88, 11, "#ffd45e") +
			// Its ends are tied at his hip.
			shape("M142 118L124 172L140 168L150 180L156 122z", "#c81f2c") +
			shape("M148 118L150 186L162 176L176 182L164 116z", "#e8323c") +
			oval(152, 118, 15, 13, "#f0575a"),
	);
	/** Wound round his hips: one end falls over the other. */
	const tigerSkin = () =>
		[
			shape(
				"M38 262Q100 282 162 262Q182 306 186 346Q176 356 164 350Q150 366 134 356Q118 370 100 359Q82 370 66 356Q50 366 36 350Q24 356 14 346Q18 306 38 262z",
				"#f2a536",
			),
			shape("M162 262Q182 306 186 346Q176 356 164 350Q154 362 142 359Q154 312 142 269z", "#d98524"),
			line("M116 274Q132 316 112 364", "#c97a22", 5),
			shape(
				"M28 288Q52 296 62 308Q42 308 24 302zM18 322Q46 324 58 338Q38 338 16 334zM174 288Q150 296 140 308Q160 308 178 302zM182 322Q156 324 144 338Q164 338 184 334zM78 276Q92 300 86 322Q74 300 70 275zM84 334Q98 340 100 358Q86 350 84 334z",
				"#4a2e1f",
			),
			shape("M36 254Q100 276 164 254L166 272Q100 294 34 272z", "#8a4a2a"),
			line("M40 260Q100 280 160 260", "#b56c42", 5),
		].join("");
	/** What he has always worn. */
	const oldClothes = picture("groom's sash above a tiger's skin", 200, 400, () =>
		[at(-14, -46, tigerSkin(), 1.14), hang(groomsSash, 100, 200)].join(""),
	);
	/** The cave has its name from it. */
	const waterfall = picture(
		"waterfall",
		200,
		500,
		() =>
			fading(
				[
					[0, "#e4f8ff"],
					[0.14, "#93d8f2"],
					[0.75, "#58b2de"],
					[1, "#bfeafa"],
				],
				(fill) => shape("M24 14Q100 -10 176 14Q170 240 190 480H10Q30 240 24 14z", fill),
			) +
			faint(
				0.65,
				line(
					"M48 30Q56 200 40 420M92 14Q84 220 96 330M128 60Q134 260 142 450M160 26Q156 130 166 260",
					"#ffffff",
					9,
				) + line("M70 90Q74 240 66 380M112 190Q108 300 116 420", "#ffffff", 5),
			) +
			times(7, (i) => disc(12 + i * 29, 470 + (i % 2) * 10, 20 + (i % 3) * 5, "#d5f1fb")) +
			times(6, (i) => disc(26 + i * 29, 482 - (i % 2) * 6, 15, "#ffffff")),
	);

	return {
		row: {
			configId: 4099,
			levelName: "迎娶大圣",
			title: "大圣今天成亲！九根猴毛变新家\n最后一根，开门迎新娘",
			time: 120,
			tipType: "E",
			lists: ["变身改造"],
		},
		card: { at: [0, 240], width: 745 },
		...itemScene(Level4099, {
			place: forest({ width: 1650, only: ["back"] }),
			// The order of this list matters: the shutter comes after the web and the window so
			// that it is in front of both. Window, rod, ants and bride start hidden. The three
			// guests take their pose from LAUGHS by index, so a fourth place needs a fourth pose.
			// On the cliff, the streaks 3 to 5 are left out because they would begin at 535, 700
			// and 865 and run across the mouth of the cave. The bride stands at the same x as the
			// door, where she is seen once she is shown.
			things: () => [
				thing(
					"cliff",
					picture(
						"cliff",
						1500,
						560,
						() =>
							shape("M0 560V120Q120 20 300 60T620 30T960 60T1260 20T1500 110V560z", "#94a48a") +
							fadingFrom(
								120,
								560,
								[
									[0, "#e6cfa8"],
									[1, "#b39a80"],
								],
								(fill) => shape("M0 560V190Q200 120 420 160T860 130T1240 150T1500 190V560z", fill),
							) +
							// Planes of the rock, and the mouth of the cave with the light of the water in it.
							shape(
								"M120 560L210 300L330 250L380 400L300 560zM1010 210L1180 170L1280 330L1150 420zM1290 560L1340 300L1460 230L1500 560z",
								"#b5a695",
							) +
							shape("M330 250L470 180L560 260L500 430L380 400zM1150 420L1280 330L1340 560H1180z", "#a39486") +
							shape("M600 560Q570 330 660 250Q800 170 940 250Q1030 330 1000 560z", "#5d6274") +
							fadingFrom(
								250,
								560,
								[
									[0, "#2f3346"],
									[1, "#5b6076"],
								],
								(fill) => shape("M636 560Q620 350 696 282Q800 220 904 282Q980 350 964 560z", fill),
							) +
							// Moss hangs over its edge, and the rock has layers.
							line("M0 186Q200 116 420 156T860 126T1240 146T1500 186", "#7fae74", 26) +
							times(15, (i) => disc(50 + i * 100, 172 + ((i * 7) % 5) * 5 - (i % 2) * 14, 20, "#7fae74")) +
							line(
								times(9, (i) =>
									i === 3 || i === 4 || i === 5
										? ""
										: `M${40 + i * 165} ${270 + ((i * 5) % 4) * 62}q50 -22 96 0t70 -8`,
								),
								"#85766c",
								7,
							),
					),
				)
					.at(0, 180)
					// It goes on beyond both ends of the scene.
					.scaled(1.13, 1.1),
				banner("大圣成亲 猴都来了", 0, 690),
				thing("", ledge).at(-10, 235).scaled(1.35, 1),
				// The family has come to the wedding, and has a good time already.
				(
					[
						[-292, 302, 204],
						[-200, 324, 176],
						[262, 352, 176],
					] as const
				).map(([x, y, size], i) =>
					animal("guest", "monkey-face", { size, shadow: false }, { idle: LAUGHS[i] }).at(x, y - 60),
				),
				thing("", pool).at(318, -168),
				// A figure: what lies on it is refused by it, and not taken by the groom beside it.
				moving("waterfall", waterfall).at(330, -178).scaled(1, 0.93),
				taps(
					moving("men", door(gate), { idle2: still({ shows: door({ ...gate, open: true }) }) }),
					Level4099,
					"knock",
				).at(610, -140),
				person(
					"zi_xia",
					"woman-with-veil",
					{ clothes: "gown", top: "red", trim: "gold" },
					{ "4099_13": rage, "4099_14": adore },
				)
					.at(610, -180)
					.scaled(0.72)
					.hidden(),
				turning("rock", rock({ width: 230, height: 160 }), feast).at(-330, -230),
				turning("stump", log, sofa({ width: 280, height: 170, color: "#e8504c" })).at(330, -250),
				turning(
					"web",
					icon("spider-web", 180),
					picture(
						"double happiness",
						180,
						180,
						() =>
							box(6, 6, 168, 168, "#e8323c", 16) +
							[20, 90]
								.map((x) =>
									line(
										`M${x + 8} 42H${x + 62}M${x + 35} 28V58M${x + 15} 58H${x + 55}M${x + 16} 69H${x + 54}V86H${x + 16}zM${x + 24} 92l4 10M${x + 46} 92l-4 10M${x + 4} 107H${x + 66}M${x + 14} 120H${x + 56}V148H${x + 14}z`,
										"#ffe08a",
										7,
									),
								)
								.join(""),
					),
				).at(-286, 16),
				turning("window", oldWindow, moonlit).at(-420, 110).hidden(),
				// A figure as well, or the web below it would take what is meant for it.
				moving("shutter", shutter).at(-420, 95),
				// It stands in his paw.
				turning("jgb", rod, bloom).at(212, -262).scaled(1.2).hidden(),
				turning("peels", peel, carpet({ width: 300, height: 90, color: "#e8504c" })).at(-190, -390),
				wearing(
					person(
						"wk",
						"man-bald",
						{
							skin: "dark",
							clothes: "tshirt",
							top: "yellow",
							bottom: "red",
							animal: "monkey-face",
							wears: oldClothes,
						},
						{
							later: breathe({ face: "happy" }),
							idle: posing(
								{ handL: [104, 232], handR: [112, 112], lean: 0, head: 7, legL: -10, legR: 10 },
								{ face: "alarmed" },
							),
							changes: change,
							proud: breathe,
							bald: shock,
							weeps: cry,
						},
						{
							robe: { clothes: "robe", top: "red", trim: "gold", wears: groomsSash },
							crown: { hat: icon("crown", 130) },
							warm: { wears: scarf("gold") },
						},
					)
						.at(20, -376)
						.scaled(1.52),
					thing("needle", needle).at(118, 342).turned(-52),
				),
				on("wk", area("ear", 150, 132, 200, 170)),
				on("wk", area("in his ear", 208, 156, 90, 100)),
				turning("ants", swarm, band).at(-620, -350).hidden(),
			],
			tokens: tokens("hair", hair, 10),
			items: {
				rock: { hint: "一根猴毛拖给左边的大石头，开席", says: [["wk", "变！石头也能上菜！"]] },
				peels: { hint: "一根猴毛拖给地上的香蕉皮，别滑倒新娘", says: [["wk", "香蕉皮变红毯，一样滑。"]] },
				stump: { hint: "一根猴毛拖给右边的树桩，坐着不硌人", says: [["wk", "沙发！俺老孙也坐坐软的。"]] },
				wk: { hint: "一根猴毛拖给大圣，换身新衣服", says: [["wk", "换上喜袍，有点勒尾巴。"]] },
				"wk 2": {
					hint: "再拖一根猴毛给大圣，头上还空着",
					says: [["wk", "这个圈好看！不念咒就行。"]],
				},
				mu_shu: {
					look: flat(toned(icon("hair-pick", 120), "#b9793f", 0.85), 64),
					at: [322, -212],
					takesPress: true,
					onto: "wk",
					hint: "右边的木梳子拖给大圣，梳梳毛",
					says: [["wk", "轻点！一根毛值一套房！"]],
				},
				ants: {
					hint: "画面最左边有一队蚂蚁，拖一根猴毛给它们",
					says: [["ants", "滴滴答！我们是迎亲乐队！"]],
				},
				web: { hint: "一根猴毛拖给左边墙上的蜘蛛网", says: [["wk", "蜘蛛精，随份子了吗？"]] },
				window: {
					hint: "左上角关着的窗户往右拉开，再拖一根猴毛给它",
					says: [["wk", "有窗有月亮，就差个姑娘。"]],
				},
				jgb: {
					hint: "点一下大圣的耳朵，再拖一根猴毛给掉出来的金箍棒",
					says: [["wk", "金箍棒开花！龙王见了要哭。"]],
				},
				men: { hint: "十样都变好后，最后一根猴毛拖给最右边的红门" },
				shutter: { by: "right" },
				ear: { by: "tap" },
				"hair>in his ear": {},
			},
			voices: { wk: "man", zi_xia: "girl", ants: "baby" },
			lines: {
				29: ["wk", "慢着！家和俺，还没收拾好呢！"],
				1: ["wk", "新娘快到了！\n这水帘洞乱得\n像……猴窝！"],
				2: ["wk", "拔十根毛，变！哎哟，疼！"],
				19: ["wk", "这是俺家门帘，不用变！"],
				31: ["wk", "耳朵里那根？先给俺掏出来！"],
				30: ["wk", "窗户关着呢，怎么变？先拉开！"],
				20: ["wk", "俺够俊了！给别处也变一变！"],
				21: ["wk", "俺头上怎么凉飕飕的？"],
				22: ["wk", "耳朵好沉……俺往里塞了啥？"],
				23: ["wk", "这洞里真闷！窗户怎么还关着？"],
				24: ["wk", "墙角乱哄哄的，谁在排队？"],
				32: ["wk", "哎哟！俺刚才踩着什么了？"],
				25: ["wk", "就剩一根毛！快请新娘子进门！"],
				28: ["wk", "俺这身毛全打结了，谁给梳梳？"],
				27: ["wk", "别急！先把家变漂亮，再开门！"],
				26: ["wk", "别变它们！那是俺娘家人！"],
				13: ["zi_xia", "这是洞房？这是动物园！我走了！"],
				14: ["zi_xia", "全是你变的？那……我也不变了！"],
				15: ["wk", "娘子，俺拔秃了……后背有点冷。"],
				18: ["zi_xia", "披上围巾！用你掉的毛织的。"],
				16: effect("magic", "4099_16"),
				17: effect("door", "4099_17"),
			},
		}),
	};
});
