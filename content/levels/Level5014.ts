import { Level5014 } from "../../game/subLevelCode5/clickFindLevels";
import { BEHIND, posing, think } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { room } from "../kit/places";
import { box, disc, faint, hang, line, oval, picture, shape } from "../kit/shapes";
import { level } from "../level";
import { onBoard } from "../scene/crowd";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { thing } from "../scene/thing";

export default level(Level5014, () => {
	/** A picture on three legs, nearly as large as the teacher thinks he is. */
	const easel = picture("large easel", 310, 430, () =>
		[
			line("M155 10L40 424M155 10L270 424M155 10V400", "#9a6238", 16),
			box(0, 18, 310, 290, "#b9804c", 8),
			box(0, 14, 310, 286, "#d9a566", 8),
			box(12, 26, 286, 262, "#fffdf6", 4),
			line("M24 306H286", "#9a6238", 20),
		].join(""),
	);

	/** Two dots and a line are enough for a face. */
	const face =
		disc(66, 84, 9, "#4a3020") + disc(120, 80, 12, "#4a3020") + line("M92 92l10 22h-15", "#c0703c", 6);
	/** The teacher, as a child sees him. */
	const drawnTeacher = picture("teacher drawn by a child", 190, 190, () =>
		[
			shape("M20 84q-18 16 2 36M168 80q18 16 -2 36", "#f2b58c"),
			shape("M92 14Q168 12 166 92Q162 168 94 168Q24 170 22 92Q26 16 92 14z", "#ffd2a8"),
			line("M92 14Q168 12 166 92Q162 168 94 168Q24 170 22 92Q26 16 92 14z", "#c0703c", 7),
			face,
			line("M58 126Q96 166 134 122", "#d8423c", 9),
		].join(""),
	);
	/** And as a hungry one does. */
	const potato = picture("potato with his face", 190, 190, () =>
		[hang(icon("potato", 210), 95, 95), face, line("M62 128Q96 150 126 122", "#d8423c", 9)].join(""),
	);

	/** Under what lies on the floor. */
	const shade = picture("shade on the floor", 104, 22, () => faint(0.32, oval(52, 11, 51, 10, "#4a2c18")));

	return {
		row: {
			configId: 5014,
			levelName: "美术课画老师",
			title: "美术课画老师，他去接了杯水！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -118], width: 600 },
		...pairScene(Level5014, {
			place: room({ width: 1100, wall: "#dfeee6", floor: "#c79a6b" }),
			ground: room({ wall: "#dfeee6", floor: "#c79a6b" }),
			floor: 0.5,
			lastWord: ["teacher", "画得真像！……等等，这是土豆？", "man"],
			alsoSeen: "easel",
			endings: { teacher: think() },
			things: [
				onBoard(-354, -214, 84, 74, "moai", differs("苹果没了", "red-apple", null)),
				differs("石膏耍酷", null, "sunglasses", -316, 139, 52),
				thing("easel", easel).at(186, -14).inSight(),
				differs("画成土豆", drawnTeacher, potato, 186, 44, 200),
				somebody(
					"teacher",
					"man-bald",
					-122,
					-262,
					{
						face: "shocked",
						clothes: "suit",
						trim: "red",
						holds: icon("glass-of-milk", 110),
						holdsIn: "left",
					},
					posing(
						{ handL: [104, 110], handR: [150, 190], lean: 5, head: -6 },
						{ watches: "right", carries: true },
					),
					{
						头上发芽: ["hat", { hat: icon("seedling", 68) }, "seedling", [-122, 176]],
						白水变奶茶: ["hand", { holds: icon("bubble-tea", 110) }, "bubble-tea"],
						贴了乌龟: ["chest", { wears: icon("turtle", 100) }, "turtle"],
					},
					1.46,
				),
				somebody(
					"girl",
					"girl",
					300,
					-244,
					{
						face: "laughing",
						build: "small",
						top: "yellow",
						holds: icon("paintbrush", 150),
						holdsIn: "left",
					},
					posing({ handL: [124, 126], handR: [20, 150], lean: 4, head: 6 }, { carries: true }),
					{
						画笔变糖: ["hand", { holds: icon("lollipop", 150) }, "lollipop"],
						脸画绿了: ["face", { skin: "green" }, "frog", [272, -92]],
					},
					1.1,
				),
				somebody(
					"boy",
					"boy",
					48,
					-236,
					{ face: "happy", build: "small", top: "red" },
					posing({ handL: BEHIND, handR: BEHIND, lean: -4, head: 6 }, { watches: "up left" }),
					{
						水桶当帽: ["hat", { hat: icon("bucket", 170) }, "bucket"],
					},
					1.04,
				),
				put(shade, 166, -198, 104),
				differs("调成披萨", flat(icon("artist-palette", 100)), flat(icon("pizza", 100), 150), 166, -182, 100),
				differs("猫变老虎", "cat", "tiger", -306, -158, 100),
				differs("猫爪印", null, "paw-prints", -228, -178, 60),
			],
		}),
	};
});
