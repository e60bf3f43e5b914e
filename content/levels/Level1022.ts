import { Level1022 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, fly, run, sleep, talk, work } from "../kit/figures";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { barrel, bush, haystack } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level1022, () => ({
	row: {
		configId: 1022,
		levelName: "乡村找人",
		title: "村长喊吃饭啦\n找出躲着的10个村民",
		time: 120,
		tipType: "D",
		lists: ["主编推荐", "八十年代"],
	},
	scene: findScene({
		place: villageRoad({ time: "dusk" }),
		things: [
			beast("bat", -140, 400, 84, fly()),
			put("owl", 60, 200, 70),
			hid(1, "man-beard", -148, 180, 70),
			put("cat", -240, 190, 80),
			hid(2, "woman", 330, 190, 72),
			put("rooster", 236, 160, 80),
			hid(3, "old-woman", -52, 119, 70),
			put("kite", 250, 330, 90, 20),
			inDepth(
				hid(4, "man-bald", 128, -80, 70),
				thing("hay", haystack({ width: 230 })).at(60, -150),
				folk(
					"woman-farmer",
					-140,
					-190,
					{ clothes: "apron", top: "orange", holds: icon("cooking", 110) },
					work(),
				),
				folk(
					"man-white-hair",
					-20,
					-290,
					{ clothes: "tunic", top: "brown", holds: icon("megaphone", 110) },
					talk(),
				),
				hid(5, "boy", 312, -110, 74),
				put("tractor", 270, -180, 200),
				hid(6, "man-red-hair", -318, -182, 72),
				thing("barrel", barrel({ width: 140, height: 160 })).at(-310, -280),
				beast("cow", 140, -330, 170, eat()),
				hid(7, "girl", 214, -300, 72),
				put("sheaf-of-rice", 306, -330, 150),
				beast("pig", -180, -390, 130, sleep()),
				put("basket", 30, -400, 120),
				hid(8, "woman-curly-hair", -100, -400, 74),
				thing("bush", bush({ width: 190, flowers: "#ff7aa5" })).at(-80, -450),
				beast("goose", 130, -470, 110, run()),
				hid(9, "old-man", 290, -420, 76),
				put("jack-o-lantern", 290, -488, 130),
				hid(10, "man", -310, -418, 76),
				put("leafy-green", -300, -464, 130),
				put("bucket", -190, -506, 112),
				put("hot-pepper", 40, -462, 85),
				put("ear-of-corn", 200, -470, 91),
				put("mushroom", 350, -508, 83),
			),
			put("sunflower", -10, -30, 80),
			put("sunflower", -350, -120, 90),
			put("pot-of-food", -190, -30, 60),
			put("butterfly", 190, 60, 50),
			put("honeybee", 20, 40, 46),
			put("tulip", 150, -230, 60),
			put("dog", 230, -250, 80),
			put("carrot", -20, -484, 78),
			put("goat", 345, -30, 80),
			put("axe", -236, -250, 70),
			foreground("leafy-green", "potato", "rooster", "carrot", "tulip"),
		],
	}),
}));
