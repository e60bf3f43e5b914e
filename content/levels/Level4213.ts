/*
 * Sets up a magic show in which eight feet look out of a trunk and the player tries one thing on
 * each. Pictures are composed from simple shapes first and then placed by name; that same name
 * ties a thing to its drop target, its reactions and its speech. One sole drawing serves both the
 * trunk and the ant that turns out to wear six of the feet. The imported level class supplies the
 * config for the worker, while looks, places, hints and lines are set here.
 */
import type { Picture } from "../../engine";
import { Level4213 } from "../../game/subLevelCode4/Level4213";
import { breathe, cheer, laugh, point, posing, shake, shiver, shock, still } from "../kit/figures";
import { grip } from "../kit/handle";
import { icon } from "../kit/icons";
import { stage as theatre } from "../kit/places";
import {
	at,
	box,
	disc,
	hang,
	line,
	type Markup,
	markup,
	mirrored,
	oval,
	picture,
	repainted,
	shape,
	times,
} from "../kit/shapes";
import { backScratcher } from "../kit/things/backScratcher";
import { featherDuster } from "../kit/things/cleaners";
import { ironNail } from "../kit/things/ironNail";
import { writingBrush } from "../kit/things/writingBrush";
import { level } from "../level";
import { itemScene } from "../scene/itemScene";
import { moving, person } from "../scene/people";
import { nearer } from "../scene/tall";
import { group, thing } from "../scene/thing";
import { worker } from "../scene/worker";

export default level(Level4213, () => {
	// Names jiao0 to jiao7 are the drop targets. The scene builds the same names again from an
	// index, so prefix and count must change in both places.
	const FEET = Array.from({ length: 8 }, (_, i) => `jiao${i}`);
	// Picked by foot index, as OWN is, so both lists need eight entries. The sock at index 4
	// paints its bare toe in #f3bd97, the same value as SKINS[4]; change one alone and the toe no
	// longer matches its foot.
	const SKINS = ["#ffdcbf", "#f8c8a4", "#e8a97c", "#ffe6d3", "#f3bd97", "#ffd9c4", "#c98a62", "#ffe0cc"];
	const plaster = (turn: number) =>
		at(50, 90, box(-24, -8, 48, 16, "#e0a56c", 8) + box(-8, -8, 16, 16, "#f3cfa0"), 1, turn);
	/** None is like the other: how it is turned and how large, and what its owner did to it. */
	const OWN: readonly (readonly [turn: number, size: number, own: () => Markup])[] = [
		[
			-14,
			1,
			() =>
				[
					[23, 21, 8],
					[44, 13, 6],
					[60, 14, 5],
					[74, 20, 5],
					[85, 31, 4],
				]
					.map(([x, y, size]) => disc(x, y, size, "#e8305a"))
					.join(""),
		],
		[9, 0.94, () => plaster(-24) + plaster(40)],
		[
			-6,
			1.08,
			() =>
				line(
					"M16 14l-5 -9M24 11l0 -10M31 14l6 -8M42 7l-2 -7M48 7l4 -7M22 94l-9 3M24 104l-8 6M76 92l9 2",
					"#5a3826",
					3,
				),
		],
		[
			16,
			0.8,
			() =>
				line("M50 26Q60 31 70 27", "#ffc93a", 7) +
				disc(60, 32, 6, "#4fc3e8") +
				line("M42 84q8 -9 16 0q-2 10 -8 14q-7 -4 -8 -14", "#7a5ad0", 4),
		],
		[
			12,
			1,
			// A sock, though one toe has left it.
			() =>
				shape(
					"M10 34Q30 0 64 6Q96 12 94 40C92 66 72 84 75 102C76 121 64 131 50 131C37 131 24 121 25 102C28 84 6 70 10 34z",
					"#3f9fd8",
				) +
				line("M14 58Q46 70 86 56M26 82Q50 90 76 80M26 106Q50 114 74 106", "#fff3dc", 9) +
				disc(24, 25, 18, "#2a6f9c") +
				disc(23, 23, 14, "#f3bd97") +
				disc(23, 20, 8, "#f7b8a0"),
		],
		// Summer was spent in sandals.
		[-16, 0.96, () => line("M52 38Q34 62 22 78M52 38Q70 58 76 72", "#fff4ea", 9)],
		[8, 1.1, () => line("M38 88L62 112M62 88L38 112", "#8f5638", 5) + disc(76, 20, 9, "#ffcf4a")],
		[-10, 0.72, () => shape("M50 74l7 14l16 2l-12 11l3 16l-14 -8l-14 8l3 -16l-12 -11l16 -2z", "#ff8f3d")],
	];
	/** The sole of a foot, with its toes up. */
	const sole = (which: number, isHappy = false) =>
		picture(`sole ${which} ${isHappy}`, 112, 140, () => {
			const skin = SKINS[which];
			// The marks come from a function because only the plain sole draws them. A happy sole
			// gets a face instead, so foot 4 smiles without its sock, but turn and size stay the
			// same.
			const [turn, size, own] = OWN[which];
			const face = isHappy
				? line("M34 84Q48 98 62 84", "#8f4a38", 5) + disc(36, 70, 4, "#8f4a38") + disc(60, 70, 4, "#8f4a38")
				: "";
			// Later shapes cover earlier ones, so the owner's marks come after skin and toes. The
			// nail varnish in OWN repeats these toe positions three or four units higher; move a
			// toe and its varnish must follow.
			const foot =
				shape(
					"M18 50C10 72 30 84 27 102C25 120 38 129 50 129C64 129 75 119 73 101C71 84 90 68 80 46C66 32 32 32 18 50z",
					skin,
				) +
				[
					[23, 25, 14],
					[44, 17, 10],
					[60, 18, 9],
					[74, 24, 8],
					[85, 34, 7],
				]
					.map(([x, y, size]) => disc(x, y, size, skin) + disc(x, y - 1, size * 0.55, "#f7b8a0"))
					.join("") +
				oval(49, 56, 25, 11, "#f7b8a0") +
				oval(50, 111, 14, 10, "#f7b8a0") +
				(isHappy ? "" : own()) +
				face;
			// Odd feet are mirrored, marks included, so left and right alternate. The shift by
			// -48, -65 brings the middle of the foot to the origin first, so that size and turn
			// act about that point and the foot stays centred in its 112 by 140 picture.
			return at(56, 70, at(-48, -65, which % 2 ? mirrored(96, foot) : foot), size, turn);
		});

	/** One sees its side and the thickness of its lid, and the feet look out of round holes. */
	const trunk = picture(
		"magic box",
		540,
		400,
		() =>
			oval(280, 388, 262, 12, "#2a1420") +
			shape("M8 44L58 66V388L8 340z", "#4a2270") +
			line("M20 78V340M34 84V354", "#6a36a0", 4) +
			shape("M8 44L52 8H496L532 44V66H58z", "#b98aec") +
			shape("M92 44Q110 18 290 18T490 44z", "#3d1d5c") +
			box(50, 44, 486, 346, "#7a3fa8", 14) +
			box(50, 44, 486, 26, "#9a5fd0", 10) +
			times(9, (i) => disc(78 + i * 54, 378, 6, "#ffcf4a")) +
			times(8, (i) => {
				const [x, y] = [125 + (i % 4) * 112, i < 4 ? 144 : 296];
				// The dark opening is smaller than the rim and shifted by 2 and 3. That leaves 6
				// of rim on the left but 2 on the right, and 7 at the top but 1 below, which reads
				// as thickness.
				return oval(x, y, 54, 71, "#c79bff") + oval(x + 2, y + 3, 50, 67, "#2f1448");
			}),
	);
	const tied = picture("rope on her", 190, 90, () =>
		times(4, (i) => line(`M6 ${12 + i * 20}Q95 ${28 + i * 20} 184 ${12 + i * 20}`, "#d9a766", 10)),
	);
	/** An ant, with the six feet that were too many. */
	const ant = picture("ant with bare feet", 620, 460, () => {
		// Each entry is x, y, turn and size, left foot before right. The two x of a pair add up to
		// the width of 620 and their turns are opposite. Order matters: the index also chooses the
		// side of the leg and which sole is drawn.
		const feet = [
			[96, 128, -20, 1],
			[524, 128, 20, 1],
			[90, 282, -34, 1],
			[530, 282, 34, 1],
			[196, 384, -12, 1.25],
			[424, 384, 12, 1.25],
		] as const;
		// Painted from back to front: the feelers start at y = 70, inside the head, so the head
		// must come later to hide their roots.
		return (
			line("M262 70Q232 18 196 26M358 70Q388 18 424 26", "#7a3f2a", 10) +
			disc(194, 27, 13, "#7a3f2a") +
			disc(426, 27, 13, "#7a3f2a") +
			oval(310, 322, 104, 92, "#8f4a30") +
			times(3, (i) =>
				line(
					`M${222 + i * 8} ${300 + i * 32}Q310 ${326 + i * 32} ${398 - i * 8} ${300 + i * 32}`,
					"#7a3f2a",
					7,
				),
			) +
			oval(310, 232, 62, 48, "#9a5236") +
			feet
				.map(([x, y, turn, size], i) => {
					const side = i % 2 ? 1 : -1;
					return (
						line(
							`M${310 + side * 40} ${226 + i * 6}Q${310 + side * 120} ${y - 50} ${x} ${y + 20}`,
							"#7a3f2a",
							17,
						) + at(x, y, hang(sole(i), 0, 0, size), 1, turn)
					);
				})
				.join("") +
			disc(310, 126, 84, "#a85a3a") +
			disc(278, 114, 25, "#ffffff") +
			disc(342, 114, 25, "#ffffff") +
			disc(270, 110, 12, "#2a2030") +
			disc(334, 110, 12, "#2a2030") +
			shape("M266 152Q310 170 354 152Q348 196 310 196Q272 196 266 152z", "#5b1f1a") +
			shape("M270 154Q310 171 350 154L347 166Q310 181 273 166z", "#ffffff")
		);
	});

	const rod = picture(
		{ name: "iron rod", held: grip(-0.36, 0.36) },
		92,
		92,
		() => line("M12 80L80 12", "#5b6b82", 15) + line("M12 76L76 12", "#b9c6d6", 5),
	);
	const plank = picture("plank", 100, 100, () =>
		at(
			50,
			50,
			box(-56, -15, 112, 30, "#c98a4e", 3) +
				line("M-50 -5H30M-30 6H50M-8 -1Q4 -9 16 -1", "#94602f", 3) +
				[-48, 48].map((x) => disc(x, 0, 3, "#5b4030")).join(""),
			1,
			-38,
		),
	);

	const iceWater = picture(
		"glass of ice water",
		92,
		92,
		() =>
			shape("M14 6H78L70 88H22z", "#e3f5fd") +
			shape("M17 30H75L69 84H23z", "#7fcdf0") +
			[
				[32, 36, -14],
				[58, 40, 18],
				[44, 60, 8],
			]
				.map(([x, y, turn]) => at(x, y, box(-11, -11, 22, 22, "#f4fcff", 5), 1, turn))
				.join("") +
			line("M14 6H78L70 88H22z", "#9fc4d8", 4),
	);

	// Swaps colours one for one in the icon's markup. The keys have to be the exact colours found
	// there, so a redrawn icon would need a new table.
	const whiteCat = picture("white cat-face", 92, 92, () =>
		repainted(markup(icon("cat-face", 92)), {
			"#f8c46d": "#fbf7f2",
			"#de8a26": "#ded5ce",
			"#e4aa5f": "#eee7e1",
			"#bc681a": "#cfc4bd",
			"#ffe7b7": "#ffffff",
			"#e9bf7a": "#f3ece6",
			"#d39559": "#dcd2ca",
			"#a24e16": "#b9aca4",
		}),
	);

	// Shared by the worker and the item list, so a thing looks the same in both. The keys are
	// plain strings to the compiler, which will not report a misspelt one.
	const looks: Readonly<Record<string, Picture>> = {
		baimao: whiteCat,
		bingshui: iceWater,
		tiegun: rod,
		jmdz: featherDuster(),
		maobi: writingBrush,
		yangyangrao: backScratcher,
		yumao: icon("feather", 92),
		dingzi: ironNail,
	};

	// The first eight items name no target of their own and rely on the common FEET list. The
	// plank also accepts the woman and the trunk, and the scissors accept only her. As the hints
	// tell the player, the plank comes after all eight feet and the scissors after the plank.
	return {
		row: {
			configId: 4213,
			levelName: "八只脚",
			title: "箱子里一个人，怎么有八只脚？\n每只都试一试",
			time: 180,
			tipType: "E",
		},
		card: { at: [0, 60], width: 740 },
		...itemScene(Level4213, {
			place: theatre(),
			// Listed from back to front: the trunk goes over the woman and her rope, and the feet
			// go over the trunk. In her reactions the spread stands after idle and before the 8070
			// entries, so those entries win if a name occurs twice. The lever and the ant start
			// hidden.
			things: (acts) => [
				group("bg1"),
				nearer(
					person(
						"nv",
						"woman-blonde-hair",
						{ clothes: "frock", top: "red" },
						{
							idle: posing({ lean: 5, head: 6 }, { face: "sly", looks: "left" }),
							...acts("nv"),
							"8070_1": laugh,
							"8070_2": shiver,
							"8070_3": shock,
							stunned: shock,
						},
					)
						.at(112, -78)
						.scaled(1.05),
					1.14,
				),
				thing("sheng_zi", tied).at(100, 116).scaled(0.76, 1),
				thing("xiang_zi", trunk).at(105, -80),
				Array.from({ length: 8 }, (_, i) => {
					// These positions repeat the grid of holes in the trunk. Foot 5 stands at x =
					// -40 + 112 = 72, and its hole at 237 in a 540 wide trunk centred on 105 is
					// also 237 - 270 + 105 = 72. Move trunk, holes and feet together.
					return moving(`jiao${i}`, sole(i), {
						idle2: still({ shows: sole(i, true) }),
						"8070_1": shake({ length: 0.7 }),
						"8070_2": shiver(),
						"8070_3": shake({ length: 1.6 }),
					}).at(-40 + (i % 4) * 112, i < 4 ? -94 : -246);
				}),
				nearer(
					person(
						"shu_shi",
						"man-white-hair",
						{ clothes: "suit", top: "black", hat: icon("top-hat", 150), holds: icon("magic-wand", 90) },
						{
							idle: posing(
								{ handL: [40, 182], handR: [124, 196], lean: -4, head: -6 },
								{ face: "alarmed", watches: "right" },
							),
							speaks: point,
							stunned: shock({ thing: null }),
						},
					)
						.at(-240, -264)
						.scaled(1.04),
					1.14,
				),
				thing("lever", plank).at(-146, 92).scaled(2.2).hidden(),
				worker("work", new Level4213().config, looks),
				moving("bg2", ant, { idle: breathe }).at(28, -526).scaled(0.86).hidden(),
			],
			tray: {},
			onto: FEET,
			items: {
				baimao: { look: looks.baimao, hint: "白猫给一只没试过的脚", says: "哈哈哈！猫咪，那不是小鱼干！" },
				bingshui: { look: looks.bingshui, hint: "冰水给一只没试过的脚", says: "嘶——！五个脚趾抱成一团了！" },
				tiegun: {
					look: looks.tiegun,
					hint: "铁棍给一只没试过的脚，当当",
					says: "当！……这只脚怎么是空心的？",
				},
				jmdz: {
					look: looks.jmdz,
					hint: "鸡毛掸子给一只没试过的脚",
					says: "哈哈哈我说我说！饼干是我吃的！",
				},
				maobi: {
					look: looks.maobi,
					hint: "毛笔给一只没试过的脚，写字",
					says: "哈哈……你写的是“犬”，多了一点！",
				},
				yangyangrao: {
					look: looks.yangyangrao,
					hint: "痒痒挠给一只没试过的脚",
					says: "往左，再往左……对对，别停！",
				},
				yumao: {
					look: looks.yumao,
					hint: "羽毛给一只没试过的脚",
					says: "哈哈哈哈！这只不是我的，可我也痒！",
				},
				dingzi: {
					look: looks.dingzi,
					hint: "钉子给一只没试过的脚，轻点",
					says: "哎哟！……下一个节目，我唱高音。",
				},
				muban: {
					look: plank,
					onto: ["nv", "xiang_zi", ...FEET],
					plays: breathe({ face: "shocked" }),
					hint: "八只脚都试过，就把木板拖到箱子上",
					says: "撬开啦！……脚怎么少了六只？！",
				},
				jiandao: {
					look: "scissors",
					onto: "nv",
					plays: cheer,
					hint: "木板撬开箱子以后，剪刀给她",
					says: [
						["nv", "剪断啦！自由了！"],
						["shu_shi", "可是……另外六只脚是谁的？"],
					],
				},
			},
			speaker: "nv",
			voices: { nv: "woman", shu_shi: "oldMan", bg2: "boy" },
			lines: {
				1: ["shu_shi", "先请猫咪闻一闻。"],
				3: ["shu_shi", "再来一杯冰水！"],
				5: ["shu_shi", "敲一敲，真的假的？"],
				7: ["shu_shi", "鸡毛掸子，上！"],
				13: ["shu_shi", "我写个字，你猜猜。"],
				15: ["shu_shi", "请痒痒挠老师！"],
				17: ["shu_shi", "一根羽毛，轻轻的……"],
				19: ["shu_shi", "钉子？我闭着眼睛来。"],
				22: ["nv", "这只试过啦，换一只！"],
				24: ["shu_shi", "八只都会动！……箱子里到底藏了谁？"],
				11: ["bg2", "我的，我的！脚出租，一只五毛。"],
			},
		}),
	};
});
