import { Level5024 } from "../../game/subLevelCode5/clickFindLevels";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, line, markup, oval, picture, shape } from "../kit/shapes";
import { LAMPLIGHT, shining, softLight } from "../kit/shining";
import {
	airFryer,
	catHeadphones,
	drone,
	handFan,
	house,
	inductionCooker,
	printer3d,
	robotDog,
	selfieStick,
	smartWatch,
	table,
	thermometerGun,
} from "../kit/things";
import { level } from "../level";
import { clickScene, refined, sought, under } from "../scene/clickScene";
import { carrying, folk, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
import { hillside } from "../scene/hillside";
import { thing } from "../scene/thing";

export default level(Level5024, () => {
	/** Grows in the field, with one ear on it. */
	const stalk = picture("corn stalk", 90, 210, () =>
		[
			line("M45 198V24", "#5f9a3e", 9),
			line("M45 24L32 6M45 24V4M45 24L58 6", "#e0b04a", 5),
			line("M45 160Q20 96 6 138M45 128Q72 66 84 112M45 92Q24 40 8 78", "#74b04c", 10),
			oval(54, 120, 10, 24, "#ffd24a"),
			// It stands in a heap of earth.
			shape("M16 209Q22 192 45 192T74 209z", "#8a6238"),
		].join(""),
	);

	/** Seasons the whole field. */
	const salter = picture("salting drone", 100, 118, () =>
		[
			line("M40 34L46 66M60 34L54 66", "#5b6573", 3),
			at(26, 60, markup(icon("salt", 48))),
			markup(drone()),
		].join(""),
	);

	/** It would cook, if its plug weren't beside it. */
	const unplugged = picture("unplugged cooker", 150, 96, () =>
		[
			markup(inductionCooker()),
			line("M118 62Q146 66 138 82Q130 94 104 86", "#2b2b33", 5),
			box(84, 78, 20, 16, "#2b2b33", 4),
			line("M84 82H76M84 90H76", "#b9c5cf", 3),
		].join(""),
	);

	/** It shines on all who stand round it. */
	const blaze = shining(icon("fire", 300), { ...LAMPLIGHT, reach: 760, from: 0.9 });
	const softFire = softLight("light of the fire", 760, 640, "#ff9a3c", 0.5);
	const spit = picture("spit", 16, 190, () => box(3, 0, 10, 190, "#6a4630", 5));
	/** They sit on them. */
	const log = picture(
		"log to sit on",
		230,
		84,
		() =>
			box(4, 12, 222, 70, "#7a4e30", 32) +
			box(4, 8, 206, 60, "#a06c44", 30) +
			line("M50 26H150M70 46H176", "#7a4e30", 5) +
			oval(202, 44, 22, 34, "#e0b483") +
			oval(202, 44, 12, 20, "#b98655"),
	);
	/** She aims at an ear that has been in the fire for an hour. */
	const measures = (face: "cross" | "shocked") =>
		posing({ handL: [100, 48], handR: [34, 46], lean: 9, head: 6 }, { face, looks: "left", carries: true });

	const gapes = posing(
		{ handL: [104, 150], handR: [40, 90], lean: 2 },
		{ face: "startled", watches: "down", carries: true },
	);
	const fans = posing(
		{ handL: [40, 24], handR: [96, 60], lean: -8, head: -6 },
		{ face: "laughing", watches: "right", carries: true },
	);

	return {
		row: {
			configId: 5024,
			levelName: "怀旧烤玉米",
			title: "1984年，玉米怎么烤不熟？\n找出12样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [40, 10], width: 680 },
		...clickScene(Level5024, {
			lastWord: ["grandma", "电磁炉没插电？怪不得烤不熟！", "oldWoman"],
			isCrowd: false,
			marker: true,
			place: villageRoad({ time: "night", only: [] }),
			things: [
				sought("空中撒盐", salter, 30, 430, 130),
				put("bat", -20, 300, 60),
				hillside("#6f8f6c", [240, -40]),
				thing("house", house({ style: "chinese", width: 360, height: 330, lit: true })).at(216, 350),
				// The field is higher than they are.
				[-356, -286, -216, -150].map((x, i) => put(stalk, x, 360 - (i % 2) * 20, 140)),
				sought("机器稻草人", "robot", -246, 270, 190),
				[-340, -280, -180].map((x, i) => put(stalk, x, 180 + (i % 2) * 16, 130)),
				put(softFire, -6, -230, 760),
				// They watch an ear that will be done before all others.
				carrying(folk("girl", 4, -50, { top: "red", build: "small" }, gapes, gapes).scaled(1), {
					left: sought("自拍", selfieStick(), 0, 130, 100),
				}),
				[-262, 290].map((x) => put(log, x, -300, 210)),
				carrying(
					folk("boy", -246, -400, { top: "blue", build: "small", pose: "sits" }, fans, fans).scaled(1.6),
					{
						right: sought("小风扇煽火", handFan(), 0, 20, 100, -14),
					},
				),
				thing("", spit).at(-6, -225),
				under(
					put(blaze, -6, -250, 270),
					sought("电磁炉", unplugged, -6, -300, 150),
					put("bucket", -330, -350, 92),
				),
				put("ear-of-corn", -6, -130, 190, 45),
				refined(sought("玉米听歌", catHeadphones(), 0, -88, 140), { rung: { x: -53, y: -119, size: 60 } }),
				carrying(
					folk(
						"old-woman",
						280,
						-400,
						{ clothes: "apron", top: "purple", pose: "sits" },
						measures("cross"),
						measures("shocked"),
					)
						.scaled(1.4)
						.called("grandma"),
					{ left: sought("测温枪", thermometerGun(), -24, 18, 170) },
				),
				sought("手表定时", smartWatch(), 322, -190, 62, 62),
				thing("table", table({ width: 230, height: 84 })).at(264, 160),
				sought("空气炸锅", airFryer(), 216, 240, 80),
				sought("3D打印玉米", printer3d("ear-of-corn"), 310, 242, 88),
				sought("机器狗取暖", robotDog("left"), 96, -352, 104),
				sought("玉米奶茶", "bubble-tea", -106, -346, 86),
				nearest("ear-of-corn", "wood", "potato"),
			],
		}),
	};
});
