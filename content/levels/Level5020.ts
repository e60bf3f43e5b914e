import { Level5020 } from "../../game/subLevelCode5/clickFindLevels";
import { brim } from "../kit/brim";
import { breathe, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { riverside } from "../kit/places";
import { at, box, disc, line, markup, picture, shape } from "../kit/shapes";
import { airFryer, drone, selfieStick, sharedBike, smartWatch, tablet, vrGoggles } from "../kit/things";
import { boatOnly } from "../kit/things/boats";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, carrying, nearest, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { shadowUnder } from "../scene/groundShadows";
import { onlooker } from "../scene/people";

export default level(Level5020, () => {
	/** Brings the fish their worm. */
	const feeder = picture("feeding drone", 100, 118, () =>
		[line("M50 50V76", "#5b6573", 3), markup(drone()), at(28, 70, markup(icon("worm", 46)))].join(""),
	);

	/** It lies a little in the water. */
	const waterline = picture(
		"water before the boat",
		190,
		26,
		() =>
			shape("M4 12Q26 2 50 9T96 9T142 9T186 12Q180 24 96 25Q12 24 4 12z", "#62a3d4") +
			line("M4 12Q26 2 50 9T96 9T142 9T186 12", "#d6ecfa", 4),
	);

	/** As large as a house, for the bath of a giant. */
	const giantDuck = picture("giant duck", 150, 130, () =>
		[
			shape("M8 74Q30 86 54 76H132Q148 78 142 100Q134 128 92 128H52Q10 128 8 74z", "#ffd21f"),
			disc(92, 44, 40, "#ffd21f"),
			shape("M120 40Q148 34 146 48Q142 62 118 60z", "#ff7a2b"),
			disc(104, 32, 7, "#2b2b33"),
			disc(106, 30, 2.4, "#ffffff"),
			line("M46 94Q66 114 92 96", "#e8a90c", 6),
		].join(""),
	);

	/** What the water shows of it, and the ripples that it makes. */
	const wake = picture(
		"ripples round the duck",
		330,
		66,
		() =>
			shape("M6 20Q80 4 165 10T324 20Q326 44 165 62Q4 44 6 20z", "#6c9cc4") +
			shape("M50 24Q165 14 286 24Q250 44 165 46Q80 44 50 24z", "#c9a53f") +
			line("M0 16Q40 6 82 14T165 14T248 14T330 16M40 34Q70 28 104 34M214 40Q250 34 284 38", "#dcecf4", 5),
	);

	/** All that he has caught, and it hangs before his eyes. */
	const catchOfTheDay = picture("rod with a slipper", 360, 450, () =>
		[
			line("M30 440Q0 60 140 14Q230 -8 290 50", "#a8743c", 10),
			line("M30 436Q25 390 26 350", "#6d4a2c", 15),
			line("M290 50V96", "#ffffff", 3),
			at(290, 148, at(-62, -62, markup(icon("thong-sandal", 124))), 1, 8),
		].join(""),
	);

	/** What it was on its way to is still dripping. */
	const hook = picture("hook with drops", 110, 190, () =>
		[
			line("M52 0V22Q52 40 66 40T78 26", "#56606e", 6),
			[
				[18, 130],
				[44, 158],
				[70, 140],
				[94, 166],
			]
				.map(([x, y]) => shape(`M${x} ${y}q9 13 0 19q-9 -6 0 -19z`, "#8fd6f5"))
				.join(""),
		].join(""),
	);

	/** From the robot's claw up, and down again to what pulls at it. */
	const bentRod = picture("bent rod", 190, 520, () =>
		[
			line("M40 510Q-6 130 66 50Q110 6 164 46", "#a8743c", 9),
			line("M42 514Q32 440 29 392", "#6d4a2c", 15),
			line("M164 46V104", "#ffffff", 3),
		].join(""),
	);

	/** Somebody stands on two jets of water. */
	const flyer = picture("flying on water", 100, 190, () =>
		[
			// Broad and white below, where they strike the river.
			shape("M30 86H46Q44 140 42 182H2Q26 140 30 86zM54 86H70Q74 140 98 182H58Q56 140 54 86z", "#e8f7ff"),
			shape("M35 88H41Q38 140 32 180H16Q32 140 35 88zM59 88H65Q68 140 84 180H68Q62 140 59 88z", "#8fd6f5"),
			[6, 22, 40, 60, 78, 94].map((x, i) => disc(x, 178 - (i % 2) * 7, 10, "#ffffff")).join(""),
			box(28, 82, 18, 10, "#f0464d", 4),
			box(54, 82, 18, 10, "#f0464d", 4),
			at(2, 4, markup(icon("man-dancing", 96))),
		].join(""),
	);

	/** One hand is at the stick. */
	const SELFIE = posing({ handL: [98, 226], handR: [96, 200] }, { face: "happy", carries: true });

	/** He looks at what the robot has. */
	const sulks = (head: number) =>
		posing(
			{ handR: [72, 44], handL: [110, 40], lean: -5, head },
			{ face: "cross", watches: "right", carries: true },
		);

	return {
		row: {
			configId: 5020,
			levelName: "怀旧钓鱼",
			title: "1980年的河边，鱼都笑了！找出12样后来才有的",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [-10, -110], width: 740 },
		...clickScene(Level5020, {
			lastWord: ["grandpa", "我这鞋，\n也新鲜！", "oldMan"],
			place: riverside({ seed: 4, without: ["trees"] }),
			things: [
				sought("无人机喂鱼", feeder, -250, 450, 120, -6),
				sought("大黄鸭", giantDuck, -290, 240, 140),
				put(wake, -288, 184, 160),
				// He fishes in another river.
				wearer(
					onlooker("father", "man", { clothes: "tshirt", top: "white" }, SELFIE).at(-46, 196).scaled(0.36),
					sought("VR钓鱼", vrGoggles(), -46, 322, 65),
				),
				put(boatOnly("canoe"), -32, 246, 162),
				put(waterline, -32, 184, 198),
				sought("船上自拍", selfieStick(), 8, 353, 56),
				sought("水上飞人", flyer, 110, 236, 76),
				// Its bucket is full, and the line pulls again.
				sought("钓上单车", sharedBike(), 232, 146, 190, 38),
				put(hook, 216, 94, 96),
				sought("机器人钓友", "robot", 196, -238, 410),
				put(bentRod, 132, 0, 215),
				carrying(
					onlooker("grandpa", "old-man", { clothes: "tunic", top: "green" }, sulks(-6), sulks(4))
						.at(-236, -430)
						.scaled(1.2),
					{ left: put(catchOfTheDay, 196, 236, 420) },
				),
				// It has given up waiting for what he catches.
				[beast("cat", 324, -340, 130, breathe()), sought("猫的电子鱼", tablet("fish"), 322, -350, 84)],
				put("bucket", 0, -320, 200),
				[
					[-62, -226, -60],
					[-8, -206, -90],
					[50, -230, -120],
					[-34, -264, -80],
					[30, -266, -100],
				].map(([x, y, turn]) => put("fish", x, y, 100, turn)),
				sought("鱼喝奶茶", "bubble-tea", -34, -206, 62, -16),
				put(brim(icon("bucket", 200), "#5fa9cf"), 0, -320, 200),
				sought("扫码买鱼", qrCode(), 0, -334, 70),
				under(put("fish", 102, -350, 100), sought("防水手表", smartWatch(), 92, -350, 56)),
				shadowUnder(-322, -394, 84),
				sought("现钓现炸", airFryer(), -322, -350, 96),
				nearest("rock", "basket", "herb"),
			],
		}),
	};
});
