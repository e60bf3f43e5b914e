import { Level1021 } from "../../game/subLevelCode1/findSpotLevels";
import { laugh, phone, rage, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { schoolYard } from "../kit/places";
import { crate } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level1021, () => ({
	row: {
		configId: 1021,
		levelName: "上学找人",
		title: "上课铃响了\n找出躲着的10个同学",
		time: 120,
		tipType: "D",
		lists: ["主编推荐"],
	},
	scene: findScene({
		place: schoolYard(),
		things: [
			put("kite", -240, 450, 100),
			hid(1, "boy", -170, 318, 70),
			put("bell", 0, 396, 76),
			put("cat", 130, 318, 80),
			put("woman-teacher", -176, 208, 66),
			hid(2, "girl", 178, 210, 70),
			put("books", 0, 202, 56),
			put("potted-plant", 176, 92, 60),
			hid(3, "child", -176, 98, 70),
			put("scientist", 0, 94, 64),
			put("monkey", -330, 130, 80),
			put("balloon", 250, 330, 70),
			inDepth(
				hid(4, "boy", -290, 10, 72),
				put("evergreen-tree", -300, -70, 180),
				hid(5, "girl", 262, -30, 72, -14),
				put("deciduous-tree", 320, -60, 200),
				folk("old-woman", 0, -210, { top: "purple", clothes: "suit", holds: icon("megaphone", 110) }, rage()),
				put("bicycle", -200, -190, 140),
				hid(6, "child", 226, -136, 74),
				put("goal-net", 180, -190, 170),
				folk(
					"man-scientist",
					-110,
					-290,
					{ top: "white", clothes: "suit", holds: icon("magnifying-glass-tilted-left", 90) },
					think(),
				),
				folk("man-police-officer", 110, -300, { clothes: "uniform", top: "navy" }, phone()),
				hid(7, "boy", -286, -282, 82),
				thing("box", crate({ width: 170 })).at(-286, -360),
				hid(8, "girl", 290, -290, 80),
				put("wastebasket", 290, -370, 150),
				beast("dog", 10, -420, 110, laugh()),
				put("backpack", -150, -420, 110),
				put("basketball", 150, -420, 84),
				put("soccer-ball", -60, -460, 70),
				hid(9, "child", 222, -426, 74),
				put("books", 210, -462, 112),
				put("globe-showing-asia-australia", 110, -460, 104),
				put("alarm-clock", -240, -488, 109),
				hid(10, "boy", -334, -440, 74),
				put("umbrella-on-ground", -324, -484, 112),
				put("straight-ruler", -120, -512, 85),
				put("notebook", 30, -462, 85),
				put("red-apple", 330, -470, 83),
			),
			foreground("backpack", "basketball", "books", "triangular-ruler", "abacus"),
		],
	}),
}));
