/*
 * Builds a wedding of 1984 where thirteen things from later times hide among guests, lanterns and
 * furniture. Three small pictures are drawn first, then the list for clickScene is filled from the
 * back wall towards the front, with people and their burdens grouped by carrying. Some finds pass
 * for what belongs there, and others lie beneath something or are held in plain view.
 */
import { Level5052 } from "../../game/subLevelCode5/clickFindLevels";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { weddingHall } from "../kit/places";
import { at, box, line, markup, picture } from "../kit/shapes";
import {
	blindBox,
	cupboard,
	drone,
	electricCrackers,
	ringLight,
	servingRobot,
	smartSpeaker,
	smartWatch,
	sweeper,
	table,
	tablet,
	television,
	windowFrame,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, inDepth, laid } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";
import { words } from "../scene/words";

export default level(Level5052, () => {
	// One picture for four cords. The things made from it get names with their x in them, such as
	// cord -318, so that no two are called the same.
	const cord = picture({ name: "cord", flies: true }, 4, 400, () => box(0, 0, 4, 400, "#b5533c"));
	/** Its foot is in the hand. */
	const selfieStick = picture(
		"selfie stick",
		110,
		110,
		() =>
			line("M20 104L74 44", "#4b5563", 6) +
			line("M8 108L36 84", "#2b2f3a", 12) +
			at(48, 0, markup(icon("mobile-phone", 60)), 1, 12),
	);
	// Only the cloth is drawn here, and the writing is laid on it by holding. Four characters of
	// size 66 take about 264, which fits the 330 given to the words and the 340 of the cloth.
	const banner = picture({ name: "banner", staysClear: true }, 340, 100, () =>
		box(0, 0, 340, 100, "#d8343c", 10),
	);

	// Cords hang at -318, -228, 228 and 318. Three carry lanterns, and the electric crackers take
	// the place of the fourth at 228, so whoever moves a cord has to move what hangs there. Groom,
	// old woman and bride have two poses each, with the same hands in both: only face and gaze
	// differ, and what they hold still fits. The sweeper and the rooster on it share x -16. The
	// title's 13 matches the 13 sought calls, and the name grandma in lastWord is the one given by
	// called.
	return {
		row: {
			configId: 5052,
			levelName: "怀旧婚礼",
			title: "1984年的婚礼，红包扫码？\n找出13样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
			state: 1,
		},
		card: { at: [0, -60], width: 720 },
		...clickScene(Level5052, {
			lastWord: ["grandma", "哎呀，红包扫到隔壁婚礼去了！", "oldWoman"],
			marker: true,
			isCrowd: false,
			place: weddingHall({ wall: "#f3d8c0", only: [] }),
			things: [
				thing("banner", banner)
					.at(16, 408)
					.holding(words("百年好合", 66, [330, 80], "#ffe08a")),
				[-318, -228, 228, 318].map((x) => thing(`cord ${x}`, cord).at(x, 700)),
				put("red-paper-lantern", -318, 460, 90),
				put("red-paper-lantern", -228, 470, 90),
				sought("电子鞭炮", electricCrackers(), 228, 452, 76),
				put("red-paper-lantern", 318, 460, 90),
				thing("window", windowFrame({ width: 200, height: 190 })).at(-252, 276),
				sought("无人机", drone(), -212, 262, 74),
				inDepth(
					laid(
						cupboard({ width: 266, height: 250 }),
						246,
						-80,
						sought("婚礼直播", ringLight(), -92, 0, 88),
						sought("点歌音箱", smartSpeaker(), -24, 0, 60),
						sought("平板电视", television({ on: true }), 66, 0, 112),
					),
					// The groom reads his vows.
					carrying(
						folk(
							"man",
							-18,
							-150,
							{ clothes: "tunic", top: "navy", face: "happy" },
							posing({ handL: [52, 66], handR: [52, 66] }, { carries: true, face: "happy", watches: "down" }),
							posing({ handL: [52, 66], handR: [52, 66] }, { carries: true, face: "shocked" }),
						).scaled(0.94),
						{ right: sought("电子誓词", tablet("red-heart"), -108, 10, 92) },
					),
					[
						sought("送菜机器人", servingRobot("birthday-cake"), -316, -120, 140),
						sought("奶茶", "bubble-tea", -316, -92, 58),
					],
					// She has brought red paper, and the bride holds out something to be scanned.
					carrying(
						folk(
							"old-woman",
							-212,
							-366,
							{ clothes: "robe", top: "purple" },
							posing(
								{ handL: [18, 168], handR: [112, 108], lean: -4, head: 4 },
								{ carries: true, face: "shocked", watches: "right" },
							),
							posing(
								{ handL: [18, 168], handR: [112, 108], lean: -4, head: 4 },
								{ carries: true, face: "shocked" },
							),
						)
							.scaled(1.18)
							.called("grandma"),
						{ right: put("red-envelope", -6, 24, 108) },
					),
					carrying(
						folk(
							"woman",
							180,
							-366,
							{ clothes: "gown", top: "red" },
							posing(
								{ handL: [128, 112], handR: [92, 120], lean: -3, head: 6 },
								{ carries: true, face: "happy", watches: "left" },
							),
							posing(
								{ handL: [128, 112], handR: [92, 120], lean: -3, head: 6 },
								{ carries: true, face: "cross" },
							),
						).scaled(1.18),
						{
							left: sought("付款码", qrCode(), -4, 34, 126),
							right: sought("自拍", selfieStick, 0, 130, 100),
						},
					),
				),
				// Whoever sees what it rides on has found it.
				[sought("扫地机器人", sweeper(), -16, -338, 126), put("rooster", -16, -298, 120)],
				laid(
					table({ width: 120, height: 60 }),
					316,
					-384,
					under(put("wrapped-gift", -22, 0, 84), sought("智能手表", smartWatch(), -22, 0, 52), "up"),
					sought("喜糖盲盒", blindBox(), 34, 0, 62),
				),
			],
		}),
	};
});
