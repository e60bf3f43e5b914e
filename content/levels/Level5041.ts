import { Level5041 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, give, nod, run, sweat, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import {
	bench,
	brickWall,
	crate,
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
import { beast, inDepth, nearest } from "../scene/crowd";
import { put } from "../scene/findScene";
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
	card: { at: [150, 10], width: 400 },
	...clickScene(Level5041, {
		lastWord: ["grandma", "猪学会上网了，天天给我差评！", "oldWoman"],
		marker: true,
		place: villageRoad({ only: [], floor: "#e6cb98" }),
		things: [
			sought("无人机", drone(), 50, 486, 88),
			put("dove", -130, 350, 58),
			thing("house", house({ style: "chinese", width: 360, height: 400, color: "#e9c9a0" })).at(-190, 120),
			put("red-paper-lantern", -320, 110, 62),
			sought("扫码买猪", qrCode(), -92, 50, 60),
			thing("tree", tree({ width: 300, height: 430 })).at(160, 150),
			put("kite", 236, 262, 76, 20),
			sought("养猪直播", ringLight(), 282, 52, 70),
			inDepth(
				beast("pig", 234, -92, 136, nod()),
				beast("boar", 328, -92, 108, breathe()),
				thing("fence", fence({ style: "rail", width: 290, height: 70 })).at(250, -85),
				onlooker("grandma", "old-woman", { clothes: "apron", top: "navy" }, give(), sweat())
					.at(62, -140)
					.scaled(0.52),
				[
					thing("bench", bench({ width: 190, height: 90 })).at(-270, -130),
					onlooker("father", "man", { top: "green", pose: "sits" }).at(-284, -176).scaled(0.56),
					sought("养猪电子书", tablet("pig"), -210, -104, 76),
				],
				[
					thing("stove", brickWall({ width: 180, height: 96 })).at(40, -238),
					thing("pot", pot({ width: 180, height: 116, color: "#55505c", soup: "#a9c46a" })).at(40, -142),
					sought("充电宝烧火", powerBank(), 40, -240, 56),
				],
				[
					thing("stool", crate({ style: "wood", width: 90, height: 70 })).at(-94, -252),
					onlooker(
						"girl",
						"girl",
						{ clothes: "tunic", top: "red", build: "small", holds: icon("spoon", 90) },
						work(),
					)
						.at(-94, -222)
						.scaled(0.66),
				],
				[sought("扫地机器人", sweeper(), 200, -290, 136), beast("pig", 200, -288, 124, breathe())],
				onlooker("boy", "boy", { build: "small", top: "yellow" }, run({ side: "left" }))
					.at(318, -340)
					.scaled(0.68),
				[sought("平衡车", hoverboard(), -20, -346, 104), put("rooster", -20, -304, 70)],
				under(put("basket", -316, -318, 103), sought("猪的手表", smartWatch(), -316, -322, 52)),
				under(
					put("pig", -200, -322, 110),
					sought("猪的电脑", "laptop", -200, -334, 70),
					put("leafy-green", -326, -222, 76),
				),
				under(put("bucket", 96, -326, 88), sought("蓝牙耳机", earbuds(), 96, -332, 66), "up"),
				sought("机器牧羊犬", robotDog(), -200, -232, 96),
			),
			sought("猪的VR眼镜", vrGoggles(), 304, -40, 60),
			sought("猪脸识别", faceReader("pig-face"), 132, -44, 66),
			nearest("wood", "rooster", "carrot"),
		],
	}),
}));
