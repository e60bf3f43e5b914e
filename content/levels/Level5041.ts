import { Level5041 } from "../../game/subLevelCode5/clickFindLevels";
import { byHandle } from "../kit/byHandle";
import { breathe, posing, run, sweat } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { at, box, faint, hang, line, markup, picture, shape } from "../kit/shapes";
import {
	bench,
	brickWall,
	drone,
	earbuds,
	faceReader,
	fence,
	house,
	hoverboard,
	pot,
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
import { beast, inDepth, nearest, wearer } from "../scene/crowd";
import { put } from "../scene/findScene";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

const bricks = picture("burning bricks", 270, 190, () =>
	[
		markup(brickWall({ width: 270, height: 190 })),
		box(-4, 0, 278, 20, "#e9b993", 5),
		shape("M24 186V110Q26 56 82 54Q138 56 140 110V186z", "#8a4a34"),
		shape("M36 186V114Q38 68 82 66Q126 68 128 114V186z", "#3a2020"),
		shape("M44 186Q40 140 62 118Q66 140 78 128Q82 98 96 92Q96 122 112 126Q126 150 118 186z", "#ff8a2e"),
		shape("M60 186Q56 158 74 146Q80 156 88 138Q106 154 104 186z", "#ffd45c"),
	].join(""),
);
/** A stove of bricks that burns, as they were built then: its pot sits in it up to the handles. */
const hearth = picture("stove of bricks", 270, 274, () =>
	at(
		0,
		84,
		hang(pot({ width: 210, height: 108, color: "#55505c", soup: "#a9c46a" }), 140, -22) + markup(bricks),
	),
);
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
/** Its strap goes round the leg. */
const legWatch = picture("watch round a leg", 104, 66, () =>
	[
		shape("M2 14Q52 34 102 14V46Q52 66 2 46z", "#ff7b54"),
		line("M4 19Q52 38 100 19", "#ffb08f", 4),
		box(26, 4, 54, 58, "#262d38", 14),
		box(32, 10, 42, 46, "#10161f", 10),
		hang(icon("red-heart", 20), 53, 24),
		line("M36 44h7l4 -7l6 13l4 -6h12", "#7dffb2", 3.5),
	].join(""),
);

export default level(Level5041, () => ({
	row: {
		configId: 5041,
		levelName: "怀旧养猪",
		title: "1981年，娃娃也要养猪。哪些东西来早了？找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [60, -140], width: 640 },
	...clickScene(Level5041, {
		lastWord: ["grandma", "猪学会上网了，天天给我差评！", "oldWoman"],
		marker: true,
		place: villageRoad({ only: [], floor: "#b5bd82" }),
		things: [
			thing("house", house({ style: "chinese", width: 400, height: 430, color: "#e9c9a0" })).at(-210, 300),
			put("red-paper-lantern", -360, 270, 70),
			thing("stool", bench({ width: 92, height: 50 })).at(-330, 34),
			thing("tree", tree({ width: 330, height: 470 })).at(270, 320),
			sought("无人机送菜", drone(), 44, 462, 124),
			// The young ones are driven home, and nobody gets in who isn't known.
			inDepth(
				sought("机器牧羊犬", robotDog("left"), 250, 118, 112),
				beast("pig", 150, 72, 84, run({ side: "left" })),

				[
					thing("bench", bench({ width: 150, height: 66 })).at(-44, 80),
					onlooker(
						"father",
						"man",
						{ top: "green", pose: "sits" },
						posing({ handL: [48, 30], handR: [62, 52], head: -6 }, { face: "pondering" }),
					)
						.at(-52, 48)
						.scaled(0.48),
					sought("养猪电子书", tablet("pig"), 6, 96, 72),
				],
				beast("boar", 322, -40, 116, breathe()),
				thing("fence", fence({ style: "rail", width: 170, height: 64 })).at(312, -22),
				sought("猪脸识别", faceReader("pig-face"), 216, 6, 80),
			),
			inDepth(
				// She cooks for somebody who doesn't even look.
				onlooker(
					"grandma",
					"old-woman",
					{ clothes: "apron", top: "navy", holds: byHandle(icon("spoon", 130), 0.34, 0.34, -100) },
					posing(
						{ handR: [62, 52], handL: [72, 42], lean: -2, head: -6 },
						{ face: "cross", watches: "down right" },
					),
					sweat(),
				)
					.at(-256, -150)
					.scaled(0.96),
				[thing("stove", hearth).at(-252, -172), sought("充电宝烧火", powerBank(), -304, -262, 66)],
				sought("养猪直播", ringLight(), -88, -80, 112),
				// She has no time to eat: she is online.
				wearer(
					beast("pig", 128, -346, 480, breathe(), undefined, breathe({ face: "happy" })),
					sought("猪的VR眼镜", vrGoggles(), 2, -160, 160),
					sought("扫码买猪", cloth, 190, -112, 196),
					sought("猪的手表", legWatch, 46, -286, 96),
				),
				onlooker(
					"girl",
					"girl",
					{ clothes: "tunic", top: "red", build: "small", holds: icon("carrot", 110) },
					posing(
						{ handR: [128, 130], handL: [8, 60], lean: -6, head: -6 },
						{ face: "friendly", looks: "right" },
					),
				)
					.at(-136, -370)
					.scaled(0.8),
				under(
					put("womans-hat", -290, -330, 136),
					sought("猪的电脑", "laptop", -290, -340, 84),
					put("leafy-green", 44, 398, 76),
				),
				[sought("平衡车", hoverboard(), 322, -342, 104), beast("rooster", 328, -332, 92, breathe())],
				[
					sought("扫地机器人", sweeper(), 176, -356, 124),
					beast("front-facing-baby-chick", 176, -346, 84, breathe()),
				],
				under(put("bucket", -336, 90, 76), sought("蓝牙耳机", earbuds(), -336, 86, 62), "up"),
			),
			nearest("wood", "basket", "carrot"),
		],
	}),
}));
