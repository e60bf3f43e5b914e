import { Level5018 } from "../../game/subLevelCode5/clickFindLevels";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { oldRoom } from "../kit/places";
import { box, disc, faint, hang, line, markup, mirrored, oval, picture, shape } from "../kit/shapes";
import {
	bench,
	curledCat,
	drone,
	foamClog,
	lamp,
	smartSpeaker,
	sweeper,
	tablet,
	thermometerGun,
	tub,
} from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level5018, () => {
	/** Lies over the feet. */
	const water = picture("water", 470, 72, () => faint(0.9, oval(235, 36, 235, 36, "#7fc8ea")));

	/** The water is so warm that he has dropped off over his telephone. */
	const dozes = posing(
		{ handL: [50, 88], handR: [34, 46], lean: 7, head: 12 },
		{ face: "asleep", carries: true },
	);
	const wakes = posing(
		{ handL: [50, 88], handR: [34, 46], lean: -3, head: -4 },
		{ face: "startled", watches: "down", carries: true },
	);
	/** She takes no risk with hot water. */
	const measures = posing(
		{ handL: [84, 70], handR: [84, 172], lean: 3, head: 5 },
		{ face: "happy", watches: "down left", carries: true },
	);
	const mother = folk(
		"woman",
		178,
		-272,
		{ clothes: "frock", top: "pink", shoes: "none", pose: "sits", shadow: false },
		measures,
	).scaled(1.2);
	/** It lies across the tub. */
	const plank = picture(
		"plank over the tub",
		200,
		44,
		() => box(0, 0, 200, 34, "#e0aa6c", 6) + box(0, 26, 200, 16, "#b9793f", 5),
	);

	/** It warms the feet by itself, and says how warm. */
	const footBath = picture("foot bath", 130, 92, () =>
		[
			shape("M6 22H124L112 90H18z", "#f4f7fa"),
			oval(65, 22, 59, 16, "#b9c5cf"),
			oval(65, 23, 51, 11, "#7fd3f2"),
			box(36, 48, 58, 28, "#232a36", 6),
			line("M46 54V62H54M54 54V70M63 54H73V62H63V70H73M82 54h3", "#ff6b4a", 3.5),
		].join(""),
	);

	/** Hammers tired shoulders. */
	const massager = picture("massage gun", 100, 92, () =>
		mirrored(
			100,
			[
				box(34, 30, 22, 60, "#39424e", 9),
				box(20, 8, 66, 34, "#4b5563", 15),
				box(8, 18, 16, 14, "#b9c5cf", 3),
				disc(8, 25, 8, "#ff6b4a"),
				disc(72, 25, 8, "#53e0c0"),
			].join(""),
		),
	);

	/** A wet paper on a face, with holes for eyes and mouth. */
	const faceMask = picture("face mask", 110, 100, () =>
		shape(
			"M55 2Q106 2 106 46Q104 98 55 98Q6 98 4 46Q4 2 55 2zM9 36a20 18 0 1 0 40 0a20 18 0 1 0 -40 0zM61 36a20 18 0 1 0 40 0a20 18 0 1 0 -40 0zM35 76a20 17 0 1 0 40 0a20 17 0 1 0 -40 0z",
			"#ffffff",
		).replace("<path", '<path fill-rule="evenodd" opacity=".9"'),
	);

	/** It comes in by the window when feet are wet. */
	const towelDrone = picture({ name: "drone with a towel", flies: true }, 100, 118, () =>
		[
			line("M36 34L32 66M64 34L68 66", "#5b6573", 3),
			box(22, 64, 56, 50, "#ffffff", 5),
			box(22, 98, 56, 7, "#ff9db8"),
			markup(drone()),
		].join(""),
	);

	/** Hangs from the roof of the bed. */
	const hungTv = picture({ name: "hung television", shines: null }, 150, 148, () =>
		[
			line("M34 0V50M116 0V50", "#5b4a42", 4),
			box(0, 46, 150, 100, "#39424e", 8),
			box(7, 53, 136, 86, "#bfe8ff", 4),
			hang(icon("performing-arts", 70), 75, 96),
		].join(""),
	);

	return {
		row: {
			configId: 5018,
			levelName: "怀旧洗脚",
			title: "1983年，全家一起洗脚\n找出12样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [0, 40], width: 750 },
		...clickScene(Level5018, {
			lastWord: ["grandpa", "谁踩着我的脚？……哦，是我自己。", "oldMan"],
			place: oldRoom({ without: ["table"], wall: "#a9cfc4" }),
			things: [
				thing("lamp", lamp({ style: "hanging" })).at(-20, 580),
				// The cat has caught something on the bed's roof.
				under(
					put(curledCat(), 120, 416, 134),
					sought("猫抓的鼠标", "computer-mouse", 182, 410, 66),
					put("yarn", -346, -346, 62),
				),
				sought("智能音箱", smartSpeaker(), 286, 430, 72),
				sought("无人机送巾", towelDrone, -230, 420, 150),
				sought("床里看电视", hungTv, 216, 306, 128),
				// All feet in one tub.
				put(bench({ width: 700, height: 170 }), 0, -170, 700),
				put(tub({ height: 164 }), 0, -292, 700),
				carrying(
					folk(
						"old-man",
						-176,
						-272,
						{
							clothes: "sporty",
							top: "green",
							bottom: "navy",
							trim: "sky",
							shoes: "none",
							pose: "sits",
							shadow: false,
						},
						dozes,
						wakes,
					)
						.scaled(1.3)
						.called("grandpa"),
					{ left: sought("刷手机睡着", "mobile-phone", 52, 88, 96, 10) },
				),
				carrying(mother, {
					left: sought("测水温", thermometerGun(), 16, 14, 104),
					right: sought("筋膜枪", massager, -62, 196, 92),
				}),
				{ ...sought("敷面膜", faceMask, 158, 94, 178), held: true, on: mother },
				put(water, 0, -282, 628),
				put(plank, -4, -226, 170),
				sought("平板追剧", tablet("clapper-board"), -4, -170, 104),
				sought("鸭子的船", foamClog(), 0, -284, 112, -6),
				put("duck", 0, -247, 66),
				// Around the tub.
				put("cat", -250, -284, 100),
				sought("猫的足浴盆", footBath, -250, -334, 134),
				sought("扫地机送茶", sweeper(), 272, -364, 134),
				put("teapot", 272, -314, 82),
			],
		}),
	};
});
