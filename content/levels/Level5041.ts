/*
 * Sets up a farmyard scene in which thirteen things from a later time are to be found. The
 * callback first draws the pictures and figures that need several steps, then returns one object:
 * the row of texts and settings, with what clickScene builds from the list of things spread in
 * beside it. Whatever is wrapped in sought counts as a find, and the rest is scenery and people.
 * The list runs from back to front, so its order decides what covers what.
 */
import { Level5041 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, posing, run } from "../kit/figures";
import { villageRoad } from "../kit/places";
import { at, box, faint, line, markup, picture, shape } from "../kit/shapes";
import {
	bench,
	drone,
	earbuds,
	faceReader,
	house,
	hoverboard,
	legWatch,
	powerBank,
	ringLight,
	robotDog,
	sweeper,
	tablet,
	tree,
	vrGoggles,
} from "../kit/things";
import { qrCode } from "../kit/things/qrCode";
import { level } from "../level";
import { clickScene, sought, under } from "../scene/clickScene";
import { beast, inDepth, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { shadowUnder } from "../scene/groundShadows";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * Inside a picture y grows downwards, while places in the scene grow upwards: the post has its
 * foot at 62 of 70, but the drone flies at 470. The cloth is painted in layers, first a faint dark
 * copy moved about 6 right and 8 down as its shadow, then the red, the yellow and last the code,
 * which would vanish under the yellow if it came sooner.
 */
export default level(Level5041, () => {
	/** It lies over her back, and the code bends with it. */
	const cloth = picture("saddle cloth with a code", 190, 190, () =>
		[
			faint(0.25, shape("M20 26Q96 -2 176 22Q190 96 182 176Q98 198 22 180Q10 100 20 26z", "#7a2a3a")),
			shape("M14 18Q92 -8 172 14Q186 90 178 168Q94 190 16 172Q4 92 14 18z", "#e8503f"),
			shape("M28 32Q92 10 158 28Q170 92 164 152Q94 170 30 156Q20 92 28 32z", "#ffd166"),
			at(44, 44, markup(qrCode(100)), 1, -3),
			line("M16 172Q94 190 178 168", "#ffd166", 8),
		].join(""),
	);
	/** What looks at faces stands before the house. */
	const post = picture(
		"post of a face reader",
		40,
		70,
		() => box(15, 0, 10, 64, "#7d8798") + box(0, 62, 40, 8, "#5b6573", 4),
	);
	/** It gropes for what only it can see. */
	const pig = onlooker(
		"pig",
		"man-bald",
		{ animal: "pig-face", build: "fat", clothes: "overalls", top: "sky", pose: "sits" },
		posing({ handL: [132, 150], handR: [112, 214], head: 5 }, { face: "happy", carries: true }),
	)
		.at(70, -384)
		.scaled(1.4);

	/** Her hands stay at the tablet, whatever is found. */
	const reads = posing(
		{ handR: [40, 70], handL: [40, 70], head: 4 },
		{ face: "happy", watches: "left", carries: true },
	);

	// The title promises 13 finds in plain text, so it has to change whenever a sought entry is
	// added or taken away. The name "grandma" in lastWord must match the onlooker of that name.
	// Her two posings differ in the face alone. Things that belong together share an x by hand:
	// the post and the face reader both use -330, and the greens at 40, 404 hang 66 below the
	// drone at 40, 470.
	return {
		row: {
			configId: 5041,
			levelName: "怀旧养猪",
			title: "1981年，娃娃也要养猪。哪些东西来早了？找出13样",
			time: 120,
			tipType: "D",
			lists: ["八十年代"],
		},
		card: { at: [0, 80], width: 750 },
		...clickScene(Level5041, {
			lastWord: ["grandma", "猪学会上网了，天天给我差评！", "oldWoman"],
			isCrowd: false,
			marker: true,
			place: villageRoad({ only: [], floor: "#b4d683" }),
			things: [
				thing("house", house({ style: "chinese", width: 400, height: 430, color: "#e9c9a0" })).at(-230, 320),
				thing("tree", tree({ width: 330, height: 470 })).at(300, 330),
				sought("无人机送菜", drone(), 40, 470, 130),
				shadowUnder(326, 67, 124),
				shadowUnder(240, 77, 80),
				inDepth(
					sought("机器牧羊犬", robotDog("left"), 326, 108, 104),
					beast("pig", 240, 76, 80, run({ side: "left" })),
				),
				// She brings the food, and nobody even looks.
				onlooker(
					"grandma",
					"old-woman",
					{ clothes: "apron", top: "navy" },
					posing(
						{ handL: [72, 42], handR: [96, 170], lean: 4, head: -4 },
						{ face: "shocked", watches: "right" },
					),
					posing(
						{ handL: [72, 42], handR: [96, 170], lean: 4, head: -4 },
						{ face: "cross", watches: "right" },
					),
				)
					.at(-258, -250)
					.scaled(1.12),
				sought("兜里充电宝", powerBank(), -240, -110, 60),
				under(put("bucket", -326, -206, 116), sought("蓝牙耳机", earbuds(), -326, -214, 76), "up"),
				thing("", post).at(-330, 124),
				sought("猪脸识别", faceReader("pig-face"), -330, 210, 80),
				// It has no time to eat: it is online.
				thing("", bench({ width: 420, height: 130 })).at(80, -330),
				wearer(pig, sought("猪的VR眼镜", vrGoggles(), 70, 80, 230), sought("扫码买猪", cloth, 70, -134, 120)),
				{ ...sought("猪的手表", legWatch(), -154, -50, 72), held: true },
				onlooker("girl", "girl", { clothes: "tunic", top: "red", build: "small" }, reads)
					.at(304, -336)
					.scaled(1.16),
				sought("养猪电子书", tablet("pig"), 304, -202, 96),
				sought("养猪直播", ringLight(), -186, -276, 124),
				under(
					put("rabbit", -296, -318, 128),
					sought("猪的电脑", "laptop", -296, -326, 84),
					put("leafy-green", 40, 404, 80),
				),
				[sought("平衡车", hoverboard(), 214, -331, 104), beast("rooster", 220, -321, 92, breathe())],
				[
					sought("扫地机器人", sweeper(), -72, -331, 116),
					beast("front-facing-baby-chick", -72, -321, 84, breathe()),
				],
			],
		}),
	};
});
