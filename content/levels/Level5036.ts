import { Level5036 } from "../../game/subLevelCode5/clickFindLevels";
import { posing, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { underwater } from "../kit/places";
import { at, hang, line, oval, picture, shape } from "../kit/shapes";
import { rock } from "../kit/things";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, differsAt, instead, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal, person } from "../scene/people";

/** It hangs over the edge of the rock on which she sits. */
const tail = picture("tail", 230, 170, () =>
	[
		shape(
			"M17 4Q50 -6 86 4Q96 50 136 76Q158 94 176 100Q194 78 226 76Q212 100 214 118Q222 142 212 164Q184 152 168 124Q110 122 60 92Q-8 66 2 34Q6 16 17 4z",
			"#3fb8a5",
		),
		line("M17 8Q50 22 86 8", "#f6c544", 9),
		line(
			"M30 44q12 12 24 0q12 12 24 0M48 68q12 12 24 0q12 12 24 0M84 90q11 11 22 0q11 11 22 0M184 104L206 92M186 118L204 142",
			"#2a8f83",
			4,
		),
	].join(""),
);
const laidDown = picture("bouquet laid down", 110, 84, () =>
	at(55, 42, hang(icon("bouquet", 100), 0, 0), 1, -76),
);
/** As broad as a counter: all that she sells finds room on it. */
const ledge = picture("ledge", 470, 110, () =>
	[
		shape("M10 16Q40 2 120 6Q250 -2 380 6Q446 4 462 20Q474 60 456 108H14Q-4 62 10 16z", "#6f8798"),
		shape("M10 16Q40 2 120 6Q250 -2 380 6Q446 4 462 20Q420 34 330 28Q200 38 110 28Q40 34 10 16z", "#a9c0cc"),
		// What lies on it throws its shade.
		[
			[112, 104],
			[332, 74],
			[408, 70],
		]
			.map(([x = 0, wide = 0]) => oval(x, 22, wide / 2, 7, "#7f99a8"))
			.join(""),
		line("M96 44L82 70L94 92M398 48L410 74", "#566c7c", 5),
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
				person(
					"prince",
					"prince",
					{ top: "blue" },
					{
						// Whoever has so many followers gets a rose.
						idle: posing(
							{ handL: [30, 150], handR: [158, 190], lean: -9, legL: 8 },
							{ face: "loving", thing: icon("rose", 150), side: "left" },
						),
					},
				)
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
				posing({ handL: [56, 176], handR: [72, 212], lean: 4, head: 8 }),
				{
					黑眼圈: ["face", { face: "tired" }, "tired-face"],
					螃蟹王冠: ["hat", { hat: icon("crab", 130) }, "crab"],
					大蒜宝石: ["chest", { wears: icon("garlic", 70) }, "garlic"],
				},
				1.32,
			),
			laid(
				ledge,
				10,
				-204,
				differs("是西兰花", laidDown, "broccoli", -126, -14, 92),
				differs("是杯可乐", "bottle-with-popping-cork", "cup-with-straw", 96, -16, 76),
				differs("小虾米", flat(icon("lobster", 96)), flat(icon("shrimp", 90)), 172, -12, 92),
			),
			put(tail, 63, -137, 218),
			differs("马桶吸", "coral", "plunger", 326, -130, 74),
			// The octopus films her.
			put("octopus", -272, -124, 130),
			put("mobile-phone", -212, -112, 64, 10),
			differs("乒乓球", "oyster", "ping-pong", -216, -180, 66),
		],
	}),
}));
