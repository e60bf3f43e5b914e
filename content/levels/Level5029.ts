import { Level5029 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, rage, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { space } from "../kit/places";
import { box, picture, shape } from "../kit/shapes";
import { hole, signboard } from "../kit/things";
import { level } from "../level";
import { differs, reads, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal } from "../scene/people";

const whiteFlag = picture("white flag", 100, 110, () =>
	[box(6, 0, 8, 110, "#c98d55", 4), shape("M14 8Q36 -4 56 8T98 8V62Q78 74 56 62T14 62z", "#ffffff")].join(""),
);

export default level(Level5029, () => ({
	row: {
		configId: 5029,
		levelName: "月球停车",
		title: "火箭在月球上只停了三分钟！\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [60, -170], width: 480 },
	...pairScene(Level5029, {
		place: space({ width: 1100, only: ["craters"] }),
		ground: space({ only: [] }),
		floor: 0.5,
		lastWord: ["captain", "早知道就停火星了！", "man"],
		endings: { captain: rage() },
		things: [
			put("globe-showing-asia-australia", 290, 160, 96),
			put("flying-saucer", -6, 164, 100),
			differs("牛上天了", null, "cow", -8, 106, 56),
			differs("流星", "glowing-star", "comet", -110, 172, 52),
			put("rocket", -236, 30, 260, 45),
			differs("贴了罚单", null, "receipt", -236, 20, 58, 8),
			differs("被锁了", null, "locked", -200, -94, 64),
			put(signboard({ width: 210, height: 190 }), -90, -6, 164),
			reads("收费了", "money-with-wings", ["免费停车", "一分钟一万"], -90, 34, [32, 134]),
			somebody(
				"captain",
				"man-astronaut",
				68,
				-130,
				{ face: "happy", top: "white", bottom: "white" },
				breathe(),
				{
					气坏了: ["face", { face: "angry" }, "pouting-face"],
				},
			),
			somebody(
				"pilot",
				"woman-astronaut",
				264,
				-130,
				{ face: "content", top: "white", bottom: "white" },
				breathe(),
				{
					掏钱包: ["hand", { holds: icon("purse", 120) }, "purse"],
				},
			),
			differs("举白旗", "triangular-flag", whiteFlag, 172, -20, 76),
			animal("alien", "alien", { size: 110, legs: "#9aa7b8" }, { idle: talk() }).at(14, -186),
			differs("戴交警帽", null, "billed-cap", 14, -46, 84),
			put(hole({ width: 130, height: 50 }), -120, -150, 130),
			differs("坑里有人", null, "alien-monster", -120, -126, 66),
			put("rabbit", -300, -150, 86),
			differs("卖月饼", null, "moon-cake", -246, -170, 56),
			differs("爪印", "footprints", "paw-prints", 164, -176, 60),
		],
	}),
}));
