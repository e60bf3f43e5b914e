/*
 * Builds a spot-the-difference puzzle about a rocket parked on the moon, with twelve changes
 * between two pictures. Some changes swap or add a loose object, others alter the face or the hand
 * of a person, and one rewrites the words on a board that itself stays the same. The hand-drawn
 * parts are made first and then placed by the list of things, where the legs follow the rocket and
 * the monster follows its hole, so that they are drawn before what they belong to. The id captain
 * ties the last word and the ending to the man in the list.
 */
import { Level5029 } from "../../game/subLevelCode5/clickFindLevels";
import { byHandle } from "../kit/byHandle";
import { faced } from "../kit/faced";
import { keeping, posing, rage, talk } from "../kit/figures";
import { icon } from "../kit/icons";
import { space } from "../kit/places";
import { at, box, hang, line, oval, picture, shape, times } from "../kit/shapes";
import { hole, signboard } from "../kit/things";
import { level } from "../level";
import { differs, reads, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal } from "../scene/people";

/**
 * The links of the chain alternate between a wide and a narrow ellipse, and a half sine wave lets
 * them sag: the first and the last lie at 26, the middle one at 36, from where the lock hangs.
 */
export default level(Level5029, () => {
	// The pole ends at 14 and the cloth begins there, so they touch at whatever scale. At 1.2 the
	// pole is 132 long in a picture 165 high. The pilot holds this flag and the same picture
	// stands for the change, so redrawing it alters both; the grip numbers given to byHandle would
	// need another look then.
	const whiteFlag = picture("white flag", 150, 165, () =>
		at(
			0,
			0,
			[box(6, 0, 8, 110, "#c98d55", 4), shape("M14 8Q36 -4 56 8T98 8V62Q78 74 56 62T14 62z", "#ffffff")].join(
				"",
			),
			1.2,
		),
	);

	// One globe serves as the plain earth and as the base of the laughing one, which leaves the
	// face as the sole difference between the two.
	const earth = icon("globe-showing-asia-australia", 104);
	/** It has parked for free for four billion years. */
	const laughing = faced(earth, "happy", 0, -8, 4.6);

	/** Two strips hold it on the rocket. */
	const ticket = picture(
		"ticket with its tape",
		90,
		100,
		() =>
			hang(icon("receipt", 84), 45, 52) +
			at(16, 16, box(-18, -7, 36, 14, "#ffe08a", 2), 1, -40) +
			at(74, 16, box(-18, -7, 36, 14, "#ffe08a", 2), 1, 40),
	);
	/** The chain goes round a leg. */
	const chained = picture(
		{ name: "lock on its chain", tells: true },
		110,
		100,
		() =>
			times(
				9,
				(i) =>
					`<ellipse cx="${14 + i * 10}" cy="${26 + 10 * Math.sin((i * Math.PI) / 8)}" rx="8" ry="${i % 2 ? 3.5 : 6}" fill="none" stroke="${i % 2 ? "#5b6178" : "#aab1c6"}" stroke-width="4"/>`,
			) + hang(icon("locked", 62), 55, 66),
	);

	/** Its engine is off, and it stands on three legs. */
	const legs = picture(
		"legs of the rocket",
		200,
		116,
		() =>
			line("M56 14L16 100M144 14L184 100", "#6d7592", 11) +
			shape("M62 0H138L158 78Q100 92 42 78z", "#7f88a6") +
			shape("M62 0H92L84 84Q58 82 42 78z", "#a4acc6") +
			oval(100, 79, 57, 8, "#3c4260") +
			line("M100 66V104", "#6d7592", 11) +
			[16, 100, 184].map((x) => box(x - 16, x === 100 ? 102 : 98, 32, 10, "#4b5272", 5)).join(""),
	);

	// Twelve labels must remain to match the title: the captain has two, the pilot one and the
	// loose things nine. The cap is a thing of its own above the alien, at the same -66 across, so
	// it doesn't follow when the alien is moved.
	return {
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
			// His purse stays at his side, where it hides nobody.
			endings: { captain: keeping(rage(), { handR: [74, 30], lean: 4 }) },
			things: [
				put("glowing-star", 170, 186, 50),
				differs("地球笑了", earth, laughing, 298, 162, 92),
				put("flying-saucer", -58, 184, 92),
				differs("牛上天了", null, "cow", -60, 134, 58),
				put("rocket", -250, 56, 370, 45),
				put(legs, -250, -136, 242),
				differs("贴了罚单", null, ticket, -250, 14, 90, 8),
				differs("被锁了", null, chained, -176, -122, 96),
				put(signboard({ width: 210, height: 190 }), -88, 12, 160),
				reads("收费了", "money-with-wings", ["免费停车", "一分钟一万"], -88, 52, [31, 132]),
				somebody(
					"pilot",
					"woman-astronaut",
					303,
					-54,
					{
						face: "content",
						clothes: "spacesuit",
						top: "white",
						bottom: "white",
						shoes: "grey",
						holds: byHandle(icon("triangular-flag", 130), -0.36, 0.28),
					},
					posing({ handL: [72, 42], handR: [76, 92], lean: 3 }, { looks: "left", carries: true }),
					{
						举白旗: ["hand", { holds: byHandle(whiteFlag, -0.41, 0.28) }, whiteFlag],
					},
					0.66,
				),
				differs("爪印", "footprints", "paw-prints", -146, -186, 60),
				put(hole({ width: 130, height: 50 }), 304, -186, 112),
				differs("坑里有人", null, "alien-monster", 304, -164, 68),
				somebody(
					"captain",
					"man-astronaut",
					146,
					-226,
					{ face: "friendly", clothes: "spacesuit", top: "white", bottom: "white", shoes: "grey" },
					posing(
						{ handL: [104, 118], handR: [74, 34], lean: 5, head: 6 },
						{ watches: "down left", carries: true },
					),
					{
						气坏了: ["face", { face: "angry" }, "pouting-face"],
						掏钱包: ["hand", { holds: icon("purse", 120) }, "purse"],
					},
					1.38,
				),
				animal("alien", "alien", { size: 156, legs: "#9aa7b8" }, { idle: talk() }).at(-66, -236),
				differs("戴交警帽", null, "billed-cap", -66, -38, 112),
				put("rabbit", -314, -162, 100),
				differs("卖月饼", null, "moon-cake", -246, -182, 60),
			],
		}),
	};
});
