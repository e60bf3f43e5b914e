import { Level5014 } from "../../game/subLevelCode5/clickFindLevels";
import { posing, think } from "../kit/figures";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { box, disc, line, picture, shape } from "../kit/shapes";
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

/** The teacher, as each of them sees him: no two of the four heads are alike, but they are all bald. */
const HEADS = {
	boy: "M45 8Q82 6 80 46Q78 82 46 82Q10 84 10 44Q12 8 45 8z",
	potato: "M34 12Q60 0 70 24Q86 42 74 66Q56 90 30 78Q6 66 14 40Q14 20 34 12z",
	egg: "M45 2Q74 20 74 54Q72 86 45 86Q18 86 16 54Q16 20 45 2z",
	moon: "M12 16Q46 4 80 14Q88 48 76 78Q44 88 14 76Q4 46 12 16z",
} as const;
const drawnBy = (who: keyof typeof HEADS) => {
	const tilt = { boy: 0, potato: 12, egg: -4, moon: 4 }[who];
	return picture(`teacher drawn by the ${who}`, 90, 90, () =>
		[
			shape("M4 44q-6 10 4 18M86 44q6 10 -4 18", "#f2b58c"),
			shape(HEADS[who], "#ffd2a8"),
			line(HEADS[who], "#c0703c", 4),
			disc(32, 38 + tilt / 4, who === "egg" ? 7 : 5, "#4a3020"),
			disc(60, 38 - tilt / 4, who === "boy" ? 8 : 5, "#4a3020"),
			line(`M44 44l${4 + tilt / 4} 10h-7`, "#c0703c", 4),
			line(
				who === "moon"
					? "M28 62H62M36 58V66M45 58V66M54 58V66"
					: `M26 ${60 + tilt / 3}Q46 ${82 - tilt} 64 ${60 - tilt / 3}`,
				"#d8423c",
				5,
			),
			line("M30 8l-4 -7M46 5v-5M60 8l4 -7", "#ffd24a", 4),
		].join(""),
	);
};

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
			differs("画成灯泡", drawnBy("boy"), "light-bulb", -282, 36, 80),
			differs("画成土豆", drawnBy("potato"), "potato", -150, 36, 80),
			differs("画成鸡蛋", drawnBy("egg"), "egg", 150, 36, 80),
			differs("画成月亮", drawnBy("moon"), "full-moon-face", 282, 36, 80),
			put(carpet({ width: 420, height: 120, color: "#5f93b0" }), 0, -122, 330),
			put(table({ width: 90, height: 62 }), 0, -70, 110),
			somebody(
				"teacher",
				"man-bald",
				0,
				-106,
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
