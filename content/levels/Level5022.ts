import { Level5022 } from "../../game/subLevelCode5/clickFindLevels";
import { carry, laugh, posing, rage, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { diningRoom } from "../kit/places";
import { at, box, disc, hang, line, markup, mirrored, picture, shape, times } from "../kit/shapes";
import {
	drone,
	memoryStick,
	mosquitoBat,
	powerBank,
	printer3d,
	selfieStick,
	smartSpeaker,
	sofa,
	sweeper,
	tablet,
	vrGoggles,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { carrying, folk, onHooks, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level5022, () => {
	/** What is on the face of a tile: circles or bamboo, by their places. */
	const FACES: readonly (readonly (readonly [x: number, y: number])[])[] = [
		[[0, 0]],
		[
			[0, -13],
			[0, 13],
		],
		[
			[-11, -15],
			[0, 0],
			[11, 15],
		],
		[
			[-10, -13],
			[10, -13],
			[-10, 13],
			[10, 13],
		],
		[
			[-11, -15],
			[11, -15],
			[0, 0],
			[-11, 15],
			[11, 15],
		],
	];

	/** The fourth player's own tiles stand before us: one has been taken away. */
	const ownTiles = picture("our own tiles", 420, 92, () =>
		times(7, (i) => {
			const face = FACES[i % FACES.length];
			const size = face.length === 1 ? 15 : 8;
			return at(
				30 + i * 60,
				0,
				box(-28, 2, 56, 30, "#2f9e68", 9) +
					box(-28, 12, 56, 80, "#d8cfb8", 9) +
					box(-28, 12, 56, 73, "#fffaf0", 9) +
					face
						.map(([x, y], n) =>
							i % 2
								? box(x - 4, 41 + y, 8, 16, "#2f9e68", 4)
								: disc(x, 49 + y, size, n % 2 ? "#d8323c" : "#3f6fc0") +
									disc(x, 49 + y, size * 0.4, "#fffaf0"),
						)
						.join(""),
			);
		}),
	);

	/** For somebody who peeps over the players' shoulders. */
	const spy = picture("spying phone", 100, 170, () => mirrored(100, markup(selfieStick())));

	const receiver = picture("code to pay", 70, 88, () =>
		[box(0, 0, 70, 82, "#2fb673", 8), at(7, 18, markup(qrCode(56))), box(8, 78, 54, 10, "#1f7d4d", 3)].join(
			"",
		),
	);

	/** The table from a little above, with a cloth that hangs down. */
	const tabletop = picture("card table", 800, 480, () =>
		[
			shape("M0 186H800V480H0z", "#4f9169"),
			...times(9, (i) => shape(`M${i * 94 + 8} 194h34l8 286h-54z`, "#5da377")),
			shape("M60 0H740L800 186H0z", "#7fc79a"),
			line("M62 4H738", "#a9e2bd", 7),
			line("M0 188H800", "#a9e2bd", 12),
		].join(""),
	);

	/** All the same: nobody beats that. */
	const bestHand = picture("winning hand", 250, 70, () =>
		times(5, (i) => hang(icon("mahjong-red-dragon", 74), 28 + i * 48, 35)),
	);

	return {
		row: {
			configId: 5022,
			levelName: "怀旧打牌",
			title: "1982年打牌，三缺一？\n找出12样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [10, 66], width: 710 },
		...clickScene(Level5022, {
			lastWord: ["grandpa", "她会透视！这局不算！", "oldMan"],
			isCrowd: false,
			place: diningRoom({ wall: "#e6d0a8", only: ["window", "lamp"] }),
			things: [
				onHooks(120, 368, 520, 84, "closed-umbrella", sought("电蚊拍", mosquitoBat()), "womans-hat"),
				// On the window sill it calls out every tile.
				sought("报牌音箱", smartSpeaker(), -286, 276, 84),
				// He tells what he sees.
				carrying(folk("man-beard", 276, -40, { top: "teal" }, carry({ face: "happy" })).scaled(0.78), {
					left: sought("偷看神器", spy, -10, 96, 80),
				}),
				wearer(
					folk("woman-curly-hair", 70, -90, { clothes: "frock", top: "red" }, talk(), laugh()).scaled(0.84),
					sought("透视眼镜", vrGoggles(), 70, 186, 142),
				),
				// The two onlookers stand behind it.
				thing("", sofa({ width: 500, height: 190, color: "#b9744f", cushion: "#c98a64" })).at(166, -84),
				sought("机器人补位", "robot", 206, -34, 350),
				folk(
					"old-man",
					-198,
					-392,
					{ clothes: "tunic", top: "navy" },
					posing(
						{ handL: [92, 120], handR: [144, 124], lean: -5, head: -4 },
						{ face: "angry", watches: "right", carries: true },
					),
					rage(),
				)
					.scaled(1.62)
					.called("grandpa"),
				put(tabletop, 0, -400, 790),
				put(bestHand, 206, -180, 250),
				sought("扫码付账", receiver, -2, -186, 66),
				under(put("top-hat", -310, -192, 116), sought("帽藏无人机", drone(), -310, -196, 96), "up"),
				sought("网上麻将", tablet("mahjong-red-dragon"), -198, -196, 108),
				under(put("mahjong-red-dragon", -90, -200, 84), sought("外挂U盘", memoryStick(), -90, -206, 74)),
				sought("3D打印牌", printer3d("mahjong-red-dragon"), -316, -300, 96),
				put(ownTiles, -42, -304, 400),
				// It has taken one away.
				sought("扫走一张牌", sweeper(), 222, -306, 124),
				put("mahjong-red-dragon", 226, -282, 50, 16),
				sought("机器人点心", powerBank(), 324, -292, 74),
			],
		}),
	};
});
