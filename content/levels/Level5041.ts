import { Level5041 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, give, run, sweat, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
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
	smartWatch,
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
import { hillside } from "../scene/hillside";
import { onlooker } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level5041, () => ({
	row: {
		configId: 5041,
		levelName: "怀旧养猪",
		title: "1981年，娃娃也要养猪。哪些东西来早了？找出13样",
		time: 120,
		tipType: "D",
		lists: ["八十年代"],
	},
	card: { at: [30, -170], width: 560 },
	...clickScene(Level5041, {
		lastWord: ["grandma", "猪学会上网了，天天给我差评！", "oldWoman"],
		marker: true,
		place: villageRoad({ time: "dusk", only: [], floor: "#e6cb98" }),
		things: [
			sought("无人机送菜", drone(), 40, 462, 124),
			hillside("#cfd28c", [120]),
			thing("house", house({ style: "chinese", width: 290, height: 310, color: "#e9c9a0" })).at(-232, 236),
			put("red-paper-lantern", -346, 214, 56),
			thing("tree", tree({ width: 260, height: 380 })).at(268, 290),
			// The young ones are driven home, and nobody gets in who isn't known.
			inDepth(
				sought("机器牧羊犬", robotDog("left"), 190, 108, 112),
				beast("pig", 96, 62, 80, run({ side: "left" })),
				beast("pig", 22, 46, 70, run({ side: "left" })),
				[
					thing("bench", bench({ width: 150, height: 66 })).at(-84, 40),
					onlooker("father", "man", { top: "green", pose: "sits" }).at(-92, 8).scaled(0.48),
					sought("养猪电子书", tablet("pig"), -42, 60, 72),
				],
				beast("boar", 316, -60, 116, breathe()),
				thing("fence", fence({ style: "rail", width: 170, height: 64 })).at(310, -46),
				sought("猪脸识别", faceReader("pig-face"), 220, -22, 80),
			),
			inDepth(
				onlooker(
					"grandma",
					"old-woman",
					{ clothes: "apron", top: "navy", holds: icon("spoon", 110) },
					work(),
					sweat(),
				)
					.at(-246, -168)
					.scaled(0.66),
				[
					thing("stove", brickWall({ width: 210, height: 100 })).at(-260, -196),
					thing("pot", pot({ width: 190, height: 104, color: "#55505c", soup: "#a9c46a" })).at(-260, -104),
					sought("充电宝烧火", powerBank(), -312, -196, 60),
				],
				sought("养猪直播", ringLight(), -40, -74, 110),
				// She has no time to eat: she is online.
				wearer(
					beast("pig", 128, -318, 350, breathe(), undefined, breathe({ face: "happy" })),
					sought("猪的VR眼镜", vrGoggles(), 36, -182, 124),
					sought("扫码买猪", qrCode(), 184, -164, 84),
					sought("猪的手表", smartWatch(), 84, -272, 52),
				),
				onlooker(
					"girl",
					"girl",
					{ clothes: "tunic", top: "red", build: "small", holds: icon("carrot", 110) },
					give(),
				)
					.at(-132, -352)
					.scaled(0.86),
				under(
					put("pig", -284, -300, 132),
					sought("猪的电脑", "laptop", -284, -320, 84),
					put("leafy-green", 40, 398, 76),
				),
				[sought("平衡车", hoverboard(), 322, -292, 104), beast("rooster", 328, -282, 92, breathe())],
				[sought("扫地机器人", sweeper(), 186, -350, 124), beast("pig", 186, -344, 92, breathe())],
				under(put("bucket", -330, 110, 76), sought("蓝牙耳机", earbuds(), -330, 106, 62), "up"),
			),
			nearest("wood", "basket", "carrot"),
		],
	}),
}));
