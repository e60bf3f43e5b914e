import { Level1019 } from "../../game/subLevelCode1/findCollectLevels";
import { cheer, sleep, think } from "../kit/figures";
import { classroom } from "../kit/places";
import { effect } from "../kit/sounds";
import { crate } from "../kit/things";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { beast, carrying, folk, inDepth, onHooks, row } from "../scene/crowd";
import { later, put } from "../scene/findScene";
import { thing } from "../scene/thing";

export default level(Level1019, () => ({
	row: {
		configId: 1019,
		levelName: "教室寻宝",
		title: "同学的东西全乱了\n帮他们找齐12样",
		time: 120,
		tipType: "E",
	},
	settings: { audio_2: effect("phone") },
	...collectScene({
		place: classroom(),
		icons: "props/1019_",
		things: [
			row(-190, 230, 474, 60, "abacus", "trophy", "globe-showing-asia-australia", "owl", "robot"),
			put("hamburger", -90, 380, 90),
			put("plus", -10, 380, 50),
			put("hamburger", 70, 380, 90),
			put("heavy-equals-sign", 150, 380, 46),
			row(-120, 120, 208, 56, "crayon", wanted(1, "铅笔", "铅笔混在蜡笔里", "pencil"), "crayon", "candle"),
			row(-346, -236, 214, 56, "potted-plant", wanted(7, "水杯", "水杯在窗台上", "cup-with-straw")),
			onHooks(
				-366,
				-110,
				180,
				64,
				"1st-place-medal",
				wanted(8, "剪刀", "剪刀混在奖牌里", "scissors"),
				"2nd-place-medal",
				"sports-medal",
			),
			onHooks(252, 372, 360, 66, wanted(3, "尺子", "尺子挂在闹钟下面", "straight-ruler"), "wind-chime"),
			onHooks(130, 372, 180, 80, "handbag", wanted(4, "书包", "书包挂在墙上", "backpack"), "umbrella"),
			row(230, 330, 18, 60, wanted(2, "手机", "是谁的手机在响？", "mobile-phone"), "red-apple"),
			later(wanted(12, "蛋糕", "点一点那个大纸箱", "birthday-cake", 40, -268, 90)),
			inDepth(
				folk("man-scientist", -20, -240, { clothes: "suit", top: "brown" }, think()),
				carrying(folk("girl", -180, -270, { build: "small", top: "pink" }, cheer()), {
					head: wanted(5, "足球", "谁把足球顶在头上？", "soccer-ball", 0, 0, 66),
				}),
				carrying(folk("boy", 158, -270, { build: "small", top: "blue" }, sleep()), {
					head: put("duck", 0, 0, 66),
				}),
				carrying(folk("woman-artist", 300, -262, { top: "green", clothes: "apron" }), {
					right: wanted(10, "颜料", "颜料在小画家手里", "artist-palette", -30, 0, 70),
				}),
				[
					put("globe-showing-asia-australia", -310, -256, 104),
					wanted(6, "眼镜", "眼镜架在地球仪上", "glasses", -310, -230, 66),
				],
				beast("cat", -250, -350, 96, cheer()),
				wanted(9, "饭盒", "饭盒被猫咪闻到了", "bento-box", -160, -330, 76),
				put("yo-yo", -340, -348, 54),
				[
					thing("12_2", crate({ width: 150, height: 120 })).at(40, -308),
					thing("12_1", crate({ open: true, width: 150, height: 120 }))
						.at(40, -308)
						.hidden(),
				],
				[
					put("teddy-bear", 220, -316, 110),
					wanted(11, "红领巾", "红领巾围在小熊脖子上", "scarf", 220, -322, 56),
				],
				put("paperclip", -60, -350, 46),
				put("banana", 140, -346, 60),
				put("lollipop", 310, -340, 64),
			),
			row(-370, 370, -510, 110, "hamburger", "guitar", "alarm-clock", "potted-plant", "kite"),
		],
	}),
}));
