import { Level1019 } from "../../game/subLevelCode1";
import { classroom } from "../kit/places";
import { effect } from "../kit/sounds";
import { crate } from "../kit/things";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { collectScene, wanted } from "../scene/collectScene";
import { later, put, strew } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

export default level(Level1019, {
	row: {
		configId: 1019,
		levelName: "教室寻宝",
		title: "同学的东西全乱了\n帮他们找齐12样",
		time: 120,
		tipType: "E",
	},
	thumb: cover("backpack", { beside: "books" }),
	settings: { audio_2: effect("phone") },
	...collectScene({
		place: classroom(),
		icons: "props/1019_",
		things: [
			person("teacher", "man-scientist", { clothes: "suit", top: "brown" }).at(0, -150).scaled(0.7),
			person("girl", "girl", { build: "small", top: "pink" }).at(-280, -260).scaled(0.8),
			person("boy", "boy", { build: "small", top: "blue" }).at(290, -260).scaled(0.8),
			later(wanted(12, "蛋糕", "点一点那个大纸箱", "birthday-cake", 140, -240, 84)),
			thing("12_1", crate({ open: true, width: 150 }))
				.at(140, -270)
				.hidden(),
			thing("12_2", crate({ width: 150 })).at(140, -270),
			wanted(1, "铅笔", "铅笔当成了粉笔", "pencil", -190, 180, 66, 30),
			wanted(2, "手机", "是谁的手机在响？", "mobile-phone", -120, -270, 62),
			wanted(3, "尺子", "尺子量过黑板", "straight-ruler", 190, 170, 74, -14),
			wanted(4, "书包", "书包挂在门边", "backpack", -345, 60, 84),
			wanted(5, "足球", "足球卡在灯上了", "soccer-ball", 80, 440, 70),
			wanted(6, "眼镜", "眼镜架在地球仪上", "glasses", -218, -16, 58),
			put("globe-showing-asia-australia", -216, -60, 90),
			wanted(7, "水杯", "水杯在窗台上", "cup-with-straw", 335, 200, 66),
			wanted(8, "剪刀", "剪刀混在奖牌里", "scissors", -160, 400, 62),
			put("1st-place-medal", -220, 410, 70),
			put("2nd-place-medal", -100, 410, 70),
			wanted(9, "饭盒", "饭盒被猫咪闻到了", "bento-box", -40, -330, 74),
			put("cat", -110, -340, 90),
			wanted(10, "颜料", "颜料在画框下面", "artist-palette", 330, -40, 74),
			put("framed-picture", 330, 30, 84),
			wanted(11, "红领巾", "红领巾围在小熊脖子上", "scarf", 254, -352, 56),
			put("teddy-bear", 254, -320, 96),
			strew([-360, 470, 360, 530], 50, 3, "paperclip", "honeybee", "balloon", "musical-note", "kite"),
			strew(
				[-360, 280, 360, 350],
				50,
				4,
				"abacus",
				"alarm-clock",
				"butterfly",
				"trophy",
				"clipboard",
				"triangular-ruler",
			),
			strew(
				[-360, -378, 360, -350],
				50,
				5,
				"crayon",
				"lollipop",
				"books",
				"red-apple",
				"badminton",
				"yo-yo",
				"notebook",
				"banana",
			),
		],
	}),
});
