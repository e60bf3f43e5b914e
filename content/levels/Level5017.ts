import { Level5017 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { disc, hang, line, markup, oval, picture, times } from "../kit/shapes";
import { SCREEN, shining } from "../kit/shining";
import {
	bladelessFan,
	earbuds,
	handFan,
	hoverboard,
	mosquitoBat,
	sweeper,
	table,
	television,
	tub,
	vrGoggles,
} from "../kit/things";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, laid, nearest, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { fingersOver } from "../scene/landing";
import { onlooker } from "../scene/people";

export default level(Level5017, () => {
	/** Drones with lamps, which draw the rabbit of the moon. */
	const lightShow = picture({ name: "light show", shines: null, flies: true }, 150, 130, () => {
		const ring = (count: number, x: number, y: number, wide: number, high: number, fill: string) =>
			times(count, (i) => {
				const way = (i / count) * 2 * Math.PI;
				return disc(x + wide * Math.cos(way), y + high * Math.sin(way), 3.6, fill);
			});
		return [
			ring(12, 56, 30, 10, 27, "#ff8ad8"),
			ring(12, 94, 30, 10, 27, "#ff8ad8"),
			ring(22, 75, 88, 46, 36, "#7df3ff"),
			disc(60, 82, 5, "#fff27d") + disc(90, 82, 5, "#fff27d") + disc(75, 98, 5, "#ff8ad8"),
		].join("");
	});

	/** It leans over the wall from next door. */
	const bough = picture(
		"bough over the yard",
		250,
		90,
		() =>
			line("M0 66Q90 40 232 26M96 44Q140 66 176 70", "#6a4636", 13) +
			[
				[232, 22],
				[196, 14],
				[182, 74],
				[150, 20],
				[110, 66],
				[70, 30],
			]
				.map(([x, y], i) => oval(x, y, 21, 12, i % 2 ? "#4f8f55" : "#68a862"))
				.join(""),
	);
	/** The new one shows a monkey king, larger than the old one could. */
	const show = picture("show on a large television", 300, 240, () => {
		const set = television({ on: true, width: 300, height: 240 });
		return markup(set) + hang(icon("monkey", 112), 226, 104);
	});

	/** He can do without: the other one hits whatever he sees in there. */
	const ducks = posing(
		{ handL: [60, 206], handR: [52, 54], lean: 9, head: 7 },
		{ face: "shocked", watches: "right" },
	);

	const boy = onlooker(
		"boy",
		"boy",
		{ build: "small", top: "green" },
		posing({ handL: [152, 158], handR: [104, 120], lean: 6, head: 4 }, { face: "happy", carries: true }),
	)
		.at(200, -386)
		.scaled(1.66);

	return {
		row: {
			configId: 5017,
			levelName: "怀旧乘凉",
			title: "1985年的夏夜，谁穿越了？找出12样后来才有的东西",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [0, 10], width: 750 },
		...clickScene(Level5017, {
			lastWord: ["grandpa", "还是我的扇子好，不用充电！", "oldMan"],
			place: courtyard({ time: "night", without: ["jar", "rocks"], ownSun: true }),
			things: [
				sought("空中灯光秀", lightShow, 40, 474, 140),
				put("full-moon", 290, 440, 120),
				put("black-cat", -150, 412, 84),
				// It cools itself.
				sought("小风扇", handFan(), -212, 418, 52),
				put(bough, -290, 300, 250),
				// The new one stands beside the old one.
				laid(
					table({ width: 620, height: 190 }),
					0,
					-110,
					put("television", -236, 0, 130),
					sought("液晶电视", shining(show, SCREEN), 20, 0, 340),
					sought("笔记本", "laptop", 254, 0, 110),
				),
				sought("无叶风扇", bladelessFan("#f4f7fa"), -262, 206, 60),
				onlooker(
					"grandpa",
					"old-man",
					{ clothes: "sporty", top: "white", bottom: "navy", holds: icon("folding-hand-fan", 130) },
					ducks,
					posing(
						{ handL: [72, 42], handR: [52, 54], lean: 9, head: 7 },
						{ face: "happy", watches: "right", carries: true },
					),
				)
					.at(-196, -392)
					.scaled(1.34),
				wearer(boy, sought("VR打蚊子", vrGoggles(), 164, 14, 244)),
				sought("无线手柄", "video-game", 304, -118, 116, -8),
				sought("电蚊拍", mosquitoBat(), -34, -34, 130, 20),
				fingersOver(boy, "L"),
				[
					put(tub({ height: 200 }), 10, -332, 180),
					put("watermelon", -26, -300, 76),
					sought("冰镇奶茶", "bubble-tea", 50, -292, 80),
				],
				sought("猫的专车", sweeper(), -310, -330, 120),
				put("cat", -310, -280, 90),
				under(put("basket", 324, -326, 104), sought("蓝牙耳机", earbuds(), 324, -342, 66)),
				[sought("青蛙平衡车", hoverboard(), -130, -350, 96), beast("frog", -130, -338, 62, breathe())],
				nearest("potted-plant", "dog", "drum", "teapot"),
			],
		}),
	};
});
