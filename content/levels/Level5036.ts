import { Level5036 } from "../../game/subLevelCode5/clickFindLevels";
import { adore, posing, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { underwater } from "../kit/places";
import { line, picture, shape } from "../kit/shapes";
import { counter, rock } from "../kit/things";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, differsAt, instead, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal, person } from "../scene/people";

/** It hangs out beside the counter. */
const tail = picture("tail", 150, 100, () =>
	[
		shape("M0 10Q70 0 104 52L144 46Q128 66 136 94Q112 92 96 72Q50 70 0 60z", "#3fb8a5"),
		line("M22 24q10 8 4 20M46 26q10 10 2 24M70 36q8 10 0 22", "#2a8f83", 4),
	].join(""),
);

export default level(Level5036, () => ({
	row: {
		configId: 5036,
		levelName: "美人鱼直播",
		title: "美人鱼正在直播，美颜突然关了！\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [90, -150], width: 500 },
	...pairScene(Level5036, {
		place: underwater({ width: 1100, only: ["weeds", "bubbles"] }),
		ground: underwater({ only: [] }),
		floor: 0.6,
		lastWord: ["mermaid", "家人们，听我解释！", "woman"],
		endings: { mermaid: talk() },
		things: [
			put(rock({ width: 190, height: 110 }), -280, -62, 190),
			differs("危房", "castle", "derelict-house", -280, 44, 140),
			differs("是条河豚", "whale", "blowfish", 150, 160, 96),
			sign("三个粉丝", "busts-in-silhouette", ["粉丝一百万", "粉丝三个"], -236, 168, { size: 30 }),
			put(rock({ width: 130, height: 60 }), 276, -110, 150),
			instead(
				person("prince", "prince", { top: "blue" }, { idle: adore({ side: "left" }) })
					.at(270, -88)
					.scaled(0.48),
				animal("prince", "frog", { size: 130 }).at(270, -82),
			),
			differsAt("青蛙王子", "frog", 270, 24, 130, 240),
			somebody(
				"mermaid",
				"woman-red-hair",
				0,
				-186,
				{
					clothes: "swimsuit",
					top: "purple",
					shadow: false,
					face: "happy",
					features: false,
					hat: icon("crown", 110),
					wears: icon("gem-stone", 60),
				},
				posing({ handL: [74, 184], handR: [72, 212], lean: 4, head: 8 }),
				{
					黑眼圈: ["face", { face: "tired" }, "tired-face"],
					螃蟹王冠: ["hat", { hat: icon("crab", 130) }, "crab"],
					大蒜宝石: ["chest", { wears: icon("garlic", 70) }, "garlic"],
				},
				1.2,
			),
			laid(
				counter({ width: 380, height: 100 }),
				10,
				-204,
				differs("是西兰花", "bouquet", "broccoli", -126, 0, 84),
				differs("是杯可乐", "bottle-with-popping-cork", "cup-with-straw", 84, 0, 76),
				differs("小虾米", "lobster", "shrimp", 164, 0, 80),
			),
			put(tail, 254, -150, 130),
			differs("马桶吸", "coral", "plunger", 326, -130, 74),
			// The octopus films her.
			put("octopus", -272, -124, 130),
			put("mobile-phone", -204, -96, 64, -14),
			differs("乒乓球", "oyster", "ping-pong", -216, -180, 66),
		],
	}),
}));
