import { Level5014 } from "../../game/subLevelCode5/clickFindLevels";
import { portrait, posing, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { box, line, picture } from "../kit/shapes";
import { carpet, table } from "../kit/things";
import { level } from "../level";
import { onBoard } from "../scene/crowd";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/** A picture on three legs. */
const easel = picture("easel", 120, 190, () =>
	[
		line("M60 10L22 184M60 10L98 184M60 10V150", "#9a6238", 7),
		box(0, 4, 120, 126, "#d9a566", 4),
		box(5, 9, 110, 116, "#fffdf6", 2),
		line("M14 128H106", "#9a6238", 9),
	].join(""),
);

/** The teacher, as he sees himself. */
const model = portrait("man-bald", 90);

const stool = table({ width: 90, height: 56 });

export default level(Level5014, () => ({
	row: {
		configId: 5014,
		levelName: "美术课画老师",
		title: "美术课画老师，他去接了杯水！\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [60, -118], width: 540 },
	...pairScene(Level5014, {
		place: room({ width: 1100, wall: "#dfeee6", floor: "#c79a6b" }),
		ground: room({ wall: "#dfeee6", floor: "#c79a6b" }),
		floor: 0.5,
		lastWord: ["teacher", "画得真像！……等等，这是灯泡？", "man"],
		endings: { teacher: think() },
		things: [
			onBoard(-350, -210, 130, 66, "moai", "potted-plant"),
			differs("石膏耍酷", null, "sunglasses", -314, 168, 44),
			onBoard(210, 350, 130, 66, "amphora", differs("苹果没了", "red-apple", null)),
			[-282, -150, 150, 282].map((x) => put(easel, x, 2, 128)),
			differs("画成灯泡", model, "light-bulb", -282, 36, 80),
			differs("画成土豆", model, "potato", -150, 36, 80),
			differs("画成鸡蛋", model, "egg", 150, 36, 80),
			differs("画成月亮", model, "full-moon-face", 282, 36, 80),
			put(carpet({ width: 420, height: 120, color: "#5f93b0" }), 0, -122, 330),
			put(stool, 0, -84, 110),
			somebody(
				"teacher",
				"man-bald",
				0,
				-74,
				{ face: "content", clothes: "suit", trim: "red", pose: "sits" },
				posing({ handL: [72, 42], handR: [140, 168], lean: -3, head: -8 }),
				{
					贴了乌龟: ["chest", { wears: icon("turtle", 90) }, "turtle"],
				},
				1.3,
			),
			somebody(
				"boy",
				"boy",
				-216,
				-204,
				{ face: "happy", build: "small", top: "blue", holds: icon("paintbrush", 150) },
				posing({ handR: [112, 190], handL: [72, 40], lean: -6 }, { back: true }),
				{ 画笔变糖: ["hand", { holds: icon("lollipop", 150) }, "lollipop"] },
			),
			somebody(
				"girl",
				"girl",
				92,
				-204,
				{ build: "small", top: "yellow", holds: icon("paintbrush", 150) },
				posing(
					{ handR: [100, 196], handL: [8, 60], lean: -5, head: -6 },
					{ mouth: "smirk", watches: "up left" },
				),
				{
					脸画绿了: ["all", { skin: "green" }, "frog"],
				},
			),
			somebody(
				"child",
				"child",
				220,
				-204,
				{ face: "happy", build: "small", top: "red", holds: icon("crayon", 130) },
				posing({ handR: [92, 200], handL: [72, 42], lean: -5 }, { back: true }),
				{
					水桶当帽: ["hat", { hat: icon("bucket", 170) }, "bucket"],
				},
			),
			put(stool, 176, -190, 70),
			differs("调成披萨", "artist-palette", "pizza", 176, -144, 66),
			put("cat", -306, -164, 76),
			differs("猫爪印", null, "paw-prints", -100, -170, 56),
		],
	}),
}));
