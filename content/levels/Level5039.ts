/*
 * Lays out a hospital room before an injection as a find-the-difference level, in which the big
 * man loses his courage between the two states. Doctor, hero, nurse and girl carry changes of face
 * or hand, and the objects around them are swapped or added separately. The fallen chair is a swap
 * between two named things with a labelled entry beside it. Separate endings then set the final
 * poses of hero, nurse and girl.
 */
import { Level5039 } from "../../game/subLevelCode5/clickFindLevels";
import { byHandle } from "../kit/byHandle";
import { laugh, posing, shiver } from "../kit/figures";
import { type IconName, icon } from "../kit/icons";
import { hospital } from "../kit/places";
import { at, box, faint, hang, line, oval, picture, shape } from "../kit/shapes";
import { chair } from "../kit/things";
import { nurseCap } from "../kit/things/nurseCap";
import { level } from "../level";
import { differs, differsAt, instead, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { thing } from "../scene/thing";

/**
 * The flower is painted before its pot, whose rim begins at y 68 and hides the stem that reaches
 * to 78. The nurse's hand positions are shared by her standing pose and her ending, so what she
 * holds out doesn't jump when the scene ends.
 */
export default level(Level5039, () => {
	/** The same pot, whatever has become of the flower. */
	const pot = (flower: IconName) =>
		picture(
			`pot of ${flower}`,
			72,
			110,
			() =>
				hang(icon(flower, 76), 36, 40) +
				shape("M14 74H58L52 110H20z", "#c9683a") +
				box(9, 68, 54, 12, "#e08a55", 4),
		);

	/** Whatever the nurse has in her hand is for him. */
	const OFFERS = { handL: [72, 42], handR: [108, 116], lean: -9, head: -4, swing: -92 } as const;

	// The chair is hung at 0, 0 so that it tips by -90 about its own middle. Its shade is painted
	// first and is not turned with it, so it stays flat on the floor.
	const fallen = () =>
		thing(
			"fallen seat",
			picture(
				"fallen chair",
				240,
				190,
				() => faint(0.25, oval(118, 168, 112, 13, "#2a1830")) + at(118, 100, hang(chair(), 0, 0), 1, -90),
			),
		).scaled(0.6);
	// It has the same scale as the fallen one, so the chair keeps its size when it tips over.
	const seat = () => thing("seat", chair()).scaled(0.6);

	/** Whoever gets an injection sits on it. */
	const stool = picture(
		{ name: "stool", stands: "on legs" },
		150,
		90,
		() =>
			line("M36 24L20 84M114 24L130 84M75 24V86", "#8d9aa8", 9) +
			line("M30 62H120", "#aab6c2", 6) +
			box(8, 6, 134, 24, "#2f8f86", 12) +
			box(8, 4, 134, 14, "#5cc2b4", 7),
	);

	/** The letter that everybody knows, in smaller and smaller rows. */
	const eyeChart = picture("eye chart", 110, 150, () => {
		// An E drawn round 0, 0, so that it can be turned on the spot. Unturned it opens to the
		// right, at 90 downwards, at 180 to the left and at 270 upwards.
		const letter = (x: number, y: number, size: number, turn: number) =>
			at(x, y, line("M6 -8H-7V8H6M-7 0H4", "#3f4a5c", 4), size, turn);
		// Each row has one letter more than the row above. In the last one, 270 - i * 90 gives
		// 270, 180, 90 and 0, so all four directions occur. The joins are needed because adding an
		// array to a string would put commas into the markup.
		return (
			box(0, 0, 110, 150, "#b9c9cf", 6) +
			box(5, 4, 100, 140, "#ffffff", 4) +
			letter(55, 30, 1.5, 0) +
			[34, 76].map((x, i) => letter(x, 68, 1, i ? 180 : 90)).join("") +
			[26, 55, 84].map((x, i) => letter(x, 98, 0.72, i * 90)).join("") +
			[22, 44, 66, 88].map((x, i) => letter(x, 122, 0.5, 270 - i * 90)).join("")
		);
	});

	// The teddy bear passes from the girl to the hero, so her phone and his bear belong to one
	// story though they count as two differences. The bandage is an entry of its own and has to
	// move with the dog. The stool comes before the hero in the list because he sits on it. For
	// the chair, above and ringed are set after the spread, so they win over fields of the same
	// name from differsAt.
	return {
		row: {
			configId: 5039,
			levelName: "打针之前",
			title: "排队打针，壮汉说他一点也不紧张！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [45, -165], width: 480 },
		...pairScene(Level5039, {
			place: hospital({ width: 1100, only: ["curtain", "window"] }),
			ground: hospital({ only: [] }),
			floor: 0.56,
			lastWord: ["nurse", "先生，还没轮到您呢！", "woman"],
			endings: {
				hero: shiver({ face: "crying" }),
				nurse: posing(OFFERS, { watches: "right", face: "friendly", talks: true }),
				girl: laugh(),
			},
			alsoSeen: "girl",
			things: [
				put(eyeChart, -24, 134, 92),
				sign("有点疼", "label", ["打针一点不疼", "打针有一点疼"], 222, 172, { size: 28 }),
				differs("气球飞了", "balloon", null, 322, 92, 80),
				instead(seat().at(300, -56), fallen().at(306, -132)),
				{
					...differsAt("椅子倒了", "chair", 320, -140, 110, 160, ["seat", "fallen seat"]),
					above: { x: 314, y: -74 },
					ringed: { x: 0, y: 0, size: 90 },
				},
				somebody(
					"doctor",
					"man",
					-300,
					-70,
					{ clothes: "uniform", top: "white", wears: icon("stethoscope", 90) },
					posing({ handL: [72, 42], handR: [30, 138], lean: -5 }, { looks: "right" }),
					{
						医生惊呆: ["face", { face: "shocked" }, "flushed-face"],
					},
				),
				put(stool, 56, -160, 170),
				somebody(
					"hero",
					"man-bald",
					72,
					-190,
					{ face: "sly", build: "fat", clothes: "tshirt", top: "black", pose: "sits", knees: "right" },
					posing({ handL: [84, 14], handR: [22, 52], lean: -4, head: -6 }, { watches: "left" }),
					{
						吓哭了: ["face", { face: "crying" }, "loudly-crying-face", [73, 86]],
						抱着小熊: ["hand", { holds: icon("teddy-bear", 130) }, "teddy-bear"],
					},
					1.3,
				),
				somebody(
					"nurse",
					"woman",
					-190,
					-150,
					{
						face: "content",
						clothes: "frock",
						top: "white",
						hat: nurseCap,
						holds: byHandle(icon("syringe", 210), -0.2, 0.2, -78),
					},
					posing(OFFERS, { watches: "right", mouth: "grin" }),
					{
						拿糖来哄: ["hand", { holds: icon("lollipop", 190) }, "lollipop"],
					},
					1.1,
				),
				somebody(
					"girl",
					"girl",
					246,
					-184,
					{ build: "small", clothes: "frock", top: "pink", holds: icon("teddy-bear", 170) },
					posing({ handL: [104, 60], handR: [60, 70], lean: 6, head: 6 }, { watches: "up left" }),
					{
						拍视频: ["hand", { holds: icon("mobile-phone", 130) }, "mobile-phone"],
						偷笑: ["face", { face: "laughing" }, "face-with-tears-of-joy", [231, -30]],
					},
					1.1,
				),
				differs("花吓蔫了", pot("tulip"), pot("wilted-flower"), -322, -144, 76),
				put("dog", -216, -170, 86),
				differs("狗打完了", null, "adhesive-bandage", -198, -162, 40),
				differs("擦眼泪", null, "roll-of-paper", -84, -186, 56),
			],
		}),
	};
});
