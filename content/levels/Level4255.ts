import { DragDirection } from "../../game/scripts/toolkit/drags";
import { Level4255 } from "../../game/subLevelCode4/Level4255";
import { faced } from "../kit/faced";
import { ail, breathe, cheer, cry, littleArm, littleLeg, posing, shiver } from "../kit/figures";
import { icon } from "../kit/icons";
import { bedroom } from "../kit/places";
import { box, hang, line, picture, resized, shape } from "../kit/shapes";
import { bed, board, cupboard, door, lamp, signboard, windowFrame } from "../kit/things";
import { quilt } from "../kit/things/quilt";
import { scarf } from "../kit/things/scarf";
import { toned } from "../kit/toned";
import { dialogue, level } from "../level";
import { wearing } from "../scene/landing";
import { animal, person } from "../scene/people";
import { stage } from "../scene/stage";
import { group, thing } from "../scene/thing";
import { draggable } from "../scene/toolkit";
import { words } from "../scene/words";

export default level(Level4255, () => {
	const word = (text: string, x: number) => words(text, 42, [330, 80], 0xfffdf8).at(x, 188);
	/** It lies on his hot head. */
	const iceBag = picture(
		"ice bag",
		190,
		150,
		() =>
			shape("M20 118Q6 74 56 52Q95 38 134 52Q184 74 170 118Q132 100 95 100Q58 100 20 118z", "#6fb4ee") +
			shape("M40 82Q62 62 92 60Q70 72 56 92z", "#c4e4ff") +
			shape("M120 66l22 12l-8 18l-22 -8z", "#dff1ff") +
			box(70, 28, 50, 26, "#f0666d", 9) +
			box(78, 20, 34, 14, "#fffaf0", 6),
	);
	const GREEN = "#3f9a4c";
	/** The young ones are red, so that they are seen before the old one. */
	const small = (size: number) => toned(icon("microbe", size), "#ff5a3c", 0.75);
	const alcohol = picture("bottle of alcohol", 90, 130, () =>
		[
			box(30, 0, 30, 26, "#3f7fd0", 6) + line("M38 6V20M46 6V20M54 6V20", "#8fc0f5", 3),
			shape("M32 24H58V34Q80 42 80 62V116Q80 128 68 128H22Q10 128 10 116V62Q10 42 32 34z", "#bfe6fa"),
			shape("M14 58Q44 50 76 58V114Q76 124 66 124H24Q14 124 14 114z", "#7cc8f2"),
			box(12, 68, 64, 42, "#ffffff", 5) + line("M20 50Q22 44 30 42", "#ffffff", 6),
		].join(""),
	);
	/** Red with oil, and sold at every school gate. */
	const strips = picture(
		"spicy strips",
		130,
		130,
		() =>
			line("M40 70Q30 30 46 6M62 70Q60 26 70 4M84 70Q92 32 86 8", "#c9402a", 15) +
			line("M38 60Q32 30 44 12M60 60Q60 30 67 12M84 60Q88 34 84 16", "#f07a4a", 4) +
			shape("M16 54H114L106 126H24z", "#e2374a") +
			shape("M16 54H114L112 68H18z", "#ffe27a") +
			hang(icon("hot-pepper", 50), 65, 96),
	);
	/** It comes in over the sill as if it had booked. */
	const caller = picture("virus on the sill", 420, 400, () =>
		[
			littleArm(
				[
					[110, 200],
					[34, 236],
					[76, 296],
				],
				{ color: GREEN, thick: 18, grasp: "open" },
			),
			hang(faced(icon("microbe", 330), "sly", 0, 0, 8, -1, -1), 216, 190),
		].join(""),
	);
	/** It jumps on the bed already, with a hand on the case: nobody sends away who has unpacked. */
	const limbs = picture("virus over the sill", 480, 640, () =>
		[
			littleLeg(
				[
					[214, 262],
					[150, 322],
					[196, 396],
				],
				{ color: GREEN, thick: 20, shoe: "#e0524d" },
			),
			littleLeg(
				[
					[272, 268],
					[356, 316],
					[318, 414],
				],
				{ color: GREEN, thick: 20, shoe: "#e0524d", toe: 1 },
			),
			littleArm(
				[
					[330, 190],
					[412, 130],
					[424, 196],
				],
				{ color: GREEN, thick: 18 },
			),
		].join(""),
	);
	const patient = () =>
		wearing(
			person(
				"drag",
				"boy",
				{ clothes: "tunic", top: "sky", build: "small", face: "sick", hat: iceBag, wears: scarf("red") },
				{
					// Narrow: what falls beside him passes by.
					idle: posing(
						{ handL: [18, 96], handR: [14, 120], head: 3 },
						{ face: "startled", watches: "up right" },
					),
					ill: cry({ thing: icon("thermometer", 120) }),
				},
			)
				.at(-136, -392)
				.scaled(1.4)
				.holding(
					thing("", signboard({ width: 232, height: 68, style: "wall" }))
						.at(0, -56)
						.holding(words("生还可能：0", 33, [212, 52], 0x4a2c18, "label")),
				),
			// What he has caught is seen on him.
			thing("cfj1 stays", icon("adhesive-bandage", 66)).at(-2, 198).hidden(),
			thing("cfj2 stays", icon("adhesive-bandage", 54)).at(2, 278).hidden(),
			thing("jiujing stays", resized(alcohol, 0.55)).at(4, 126).hidden(),
			...[-58, 58, 0].flatMap((x, i) => [
				thing(`bingdu${i + 1} stays`, small(72))
					.at(x, x ? 290 : 330)
					.hidden(),
				thing(`latiao${i + 1} stays`, icon("fire", 70))
					.at(x, x ? 300 : 340)
					.hidden(),
			]),
		);

	return {
		row: {
			configId: 4255,
			levelName: "感冒大作战",
			title: "左右拖动小病人！\n最后进门时有20分，感冒就好",
			time: 0,
			tipType: "E",
			lists: "none",
		},
		card: { at: [0, 112], width: 748 },
		...stage({
			place: bedroom({ only: [], wall: "#cfe7f5", time: "dusk" }),
			things: [
				thing("", windowFrame({ width: 420, height: 380, time: "dusk" })).at(150, 290),
				thing("caller", caller).at(130, 250),
				thing("", board({ width: 470 })).at(150, 86),
				thing("", icon("luggage", 150)).called("caller's case").at(310, 166),
				thing("caller's limbs", limbs).at(130, 120),
				thing("", board({ width: 200 })).at(-265, 140),
				// What a sick child has beside him.
				thing("", cupboard({ width: 170, height: 150 })).at(-290, -80),
				thing("", lamp({ style: "table" })).at(-325, 66),
				thing("", icon("teacup-without-handle", 70)).at(-245, 26),
				thing("", bed({ width: 580, height: 300, blanket: "#ffd27a" })).at(75, -85),
				group(
					"in bed",
					person(
						"",
						"boy",
						{ clothes: "robe", top: "sky", build: "small", pose: "lies", face: "asleep" },
						{ idle: breathe({ face: "asleep" }) },
					)
						.at(32, -118)
						.scaled(1.23),
					thing("", quilt(366, 232, "#ffd27a")).at(170, -66),
				).hidden(),
				animal(
					"bingren",
					"baby-chick",
					{ size: 170, shadow: "near", mirrored: true },
					{ idle: shiver(), well: cheer(), ill: ail() },
				).at(-270, 140),
				// It keeps its word.
				group(
					"guest",
					thing("", faced(icon("microbe", 190), "sad", 0, 0, 6)).at(-215, -300),
					thing("", icon("luggage", 130)).at(-90, -330),
				).hidden(),
				thing(
					"men1",
					picture(
						"two doors",
						720,
						480,
						() =>
							hang(door({ width: 340, height: 390, color: "#8f7fd6" }), 176, 285) +
							hang(door({ width: 340, height: 390, color: "#7fce9a" }), 544, 285) +
							box(0, 0, 352, 104, "#6f5fb8", 18) +
							box(368, 0, 352, 104, "#4fa872", 18),
					),
				)
					.at(0, 760)
					.holding(
						thing("", icon("video-game", 130)).at(-186, 34).inSight(),
						thing("", icon("bed", 130)).at(186, 34).inSight(),
						word("再玩一局", -180),
						word("早点睡觉", 180),
					)
					.hidden(),
				thing("jiujing", alcohol)
					.at(0, 500)
					.holding(words("酒精", 28, [58, 40], 0x2f6fc0).at(-2, -24))
					.hidden(),
				thing("cfj1", icon("adhesive-bandage", 110)).at(0, 500).hidden(),
				thing("cfj2", icon("adhesive-bandage", 110)).at(0, 500).hidden(),
				[1, 2, 3].flatMap((i) => [
					thing(`bingdu${i}`, small(130)).at(0, 500).hidden(),
					thing(`latiao${i}`, strips).at(0, 500).hidden(),
				]),
				draggable(patient(), "drag", { drag: { dragDirection: DragDirection.X, isStartPos: false } }),
			],
			bubbles: ["bingren"],
		}),
		speech: dialogue(
			{ bingren: "animal" },
			["bingren", "叽！他感冒了！天上掉东西啦，看准了再接！"],
			["bingren", "消消毒，鼻子通了！"],
			["bingren", "贴一张！……贴嘴上了？安静多了。"],
			["bingren", "又一张！这回贴脑门，真精神。"],
			["bingren", "病毒！它说只住一晚！"],
			["bingren", "病毒提着行李，来住店啦！"],
			["bingren", "辣条？！嗓子要冒烟了！"],
			["bingren", "早睡，加20分！感冒好啦！叽叽，嘘——"],
			["bingren", "熬夜，扣20分！烧到三十九度五，还说不困？"],
			["bingren", "病毒收拾行李，退房啦！"],
			["bingren", "不够20！药太少，病毒太多！"],
			["bingren", "最后一关！一扇门加20分，一扇扣20分！"],
		),
		hints: [
			"把小病人拖到酒精和两张创可贴下面，各加10分",
			"躲开病毒和辣条，碰一个减10分",
			"门落下时，把小病人拖到右边：早睡加20分",
		],
	};
});
