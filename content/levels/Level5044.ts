/*
 * Sets up a school yard as two pictures with twelve differences, in which a lesson of sport turns
 * into one of sums. Drawings for the sign, the window and the man in it are made first, and the
 * returned object joins the row of texts with what pairScene builds. Most changes go through
 * differs and somebody, but the man at the window needs two entries: instead swaps the empty
 * window for him, and differsAt gives the label and the place of that difference.
 */
import { Level5044 } from "../../game/subLevelCode5/clickFindLevels";
import { ail, breathe, bust, laugh, portrait, posing, shiver, talk } from "../kit/figures";
import { flat } from "../kit/flat";
import { icon } from "../kit/icons";
import { schoolYard } from "../kit/places";
import { box, line, markup, picture } from "../kit/shapes";
import { bench, blackboard, house } from "../kit/things";
import { level } from "../level";
import { differs, differsAt, instead, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal } from "../scene/people";
import { thing } from "../scene/thing";

/**
 * The man at the window and the teacher of the first picture share the head "man-curly-hair" and a
 * red top, and that is how one knows him again. If one of them is changed, the other must follow,
 * and so must the portrait that goes with the difference.
 */
export default level(Level5044, () => {
	// The strokes on the board read 1 + 1 = ?, and the dot of the question mark is a line one unit
	// long. The legs are painted before the board and start at 118, so the board, 130 high, hides
	// their upper 12.
	const sums = picture({ name: "sign with sums", tells: true }, 180, 176, () =>
		[
			// It stands on the grass, on two legs.
			line("M34 118L22 172M146 118L158 172", "#8a5a35", 9),
			markup(blackboard({ width: 180, height: 130 })),
			line(
				"M36 42V84M54 63H76M65 52V74M90 42V84M106 56H126M106 70H126M138 50q2 -12 12 -10q12 4 4 16q-6 6 -6 14M148 82v1",
				"#ffffff",
				5,
			),
		].join(""),
	);

	/** An open window, in whose dark one sees him. */
	const openWindow = picture(
		"open window",
		92,
		92,
		() => box(0, 0, 92, 92, "#ffffff", 5) + box(8, 8, 76, 80, "#4d6284") + box(8, 8, 76, 10, "#3a4c6b"),
	);
	/** He looks out over it. */
	const sill = picture(
		"window sill",
		104,
		16,
		() => box(0, 0, 104, 16, "#c98752", 4) + box(0, 0, 104, 6, "#f0c896", 2),
	);

	/** He is as well as can be, and finds it funny. */
	const peeper = () =>
		animal(
			"peeper",
			bust("man-curly-hair", 60, { top: "red" }),
			{ size: 150, shadow: false },
			{
				idle: breathe(),
				cheers: laugh({ shows: bust("man-curly-hair", 60, { top: "red", face: "laughing" }) }),
			},
		).at(216, 31);

	// Window, man and sill must stay in this order, because the sill has to cover his lower edge.
	// All three share x 216, and window and sill share the scale 1.4, which makes them 128.8 and
	// 145.6 wide, so the sill juts out by 8.4 on either side. The teacher has two changes at once,
	// one to the whole figure and one to the hand. The voice in lastWord is "woman" because the
	// changed teacher has the head "woman-white-hair". The shoe and the trophy sit 28 to the left
	// and right of the middle of their bench at 316.
	return {
		row: {
			configId: 5044,
			levelName: "体育课",
			title: "体育老师又“生病”了！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [-60, -155], width: 500 },
		...pairScene(Level5044, {
			place: schoolYard({ width: 1100, only: ["school"] }),
			ground: schoolYard({ only: [] }),
			floor: 0.56,
			lastWord: ["teacher", "体育老师病了，这节上数学！", "woman"],
			endings: {
				teacher: talk(),
				tall: shiver(),
				boy: posing({ lean: -8, head: -8, crouch: 14, handL: [6, 104], handR: [6, 104] }, { face: "dazed" }),
			},
			things: [
				// A wing of the school, with his window.
				thing("", house({ style: "block", width: 170, height: 196, floors: 1, color: "#ffd9ae" })).at(
					226,
					66,
				),
				sign("天天数学", "label", ["天天运动", "天天数学"], 98, 182, { size: 34 }),
				differs("天也哭了", "sun", "cloud-with-rain", 316, 178, 92),
				thing("", openWindow).at(216, 76).scaled(1.4),
				instead(thing("empty window"), peeper()),
				thing("", sill).at(216, 18).scaled(1.4),
				differsAt("其实没病", portrait("man-curly-hair", 60), 216, 86, 110),
				differs("球门变黑板", "goal-net", sums, -254, 60, 216),
				somebody(
					"teacher",
					"man-curly-hair",
					10,
					-274,
					{ clothes: "sporty", top: "red" },
					posing({ handL: [112, 150], handR: [112, 150], head: -5 }, { face: "happy" }),
					{
						换老师了: [
							"all",
							{
								does: posing({ handL: [134, 150], handR: [104, 40], lean: 3 }, { face: "cross" }),
								head: "woman-white-hair",
								clothes: "suit",
								top: "navy",
							},
							"woman-teacher",
						],
						拿三角尺: ["hand", { holds: icon("triangular-ruler", 170) }, "triangular-ruler"],
					},
					1.28,
				),
				somebody(
					"tall",
					"child",
					-302,
					-226,
					{ build: "small", clothes: "sporty", top: "sky", face: "happy" },
					posing({ handL: [84, 150], handR: [44, 60], legL: -26, legR: 14, lean: 3 }, { face: "happy" }),
					{
						笑不出来: ["face", { face: "scared", does: shiver() }, "fearful-face"],
					},
					1.3,
				),
				somebody(
					"girl",
					"girl",
					-168,
					-240,
					{ face: "happy", build: "small", clothes: "sporty", top: "yellow", holds: icon("badminton", 150) },
					breathe(),
					{
						拍子变笔: ["hand", { holds: icon("pencil", 150) }, "pencil"],
					},
					1.22,
				),
				somebody(
					"boy",
					"boy",
					204,
					-236,
					{ face: "content", build: "small", clothes: "sporty", top: "green" },
					posing({ legL: -34, lean: -9, head: -4, handL: [104, 132], handR: [118, 204] }, { face: "happy" }),
					{
						听晕了: ["face", { face: "dazed", does: ail({ face: "dazed" }) }, "face-with-spiral-eyes"],
					},
					1.4,
				),
				differs("球变课本", "soccer-ball", flat(icon("open-book", 110), -24), 112, -192, 100),
				put(bench({ width: 190, height: 90 }), 316, -150, 150),
				differs("变成书包", "running-shoe", "backpack", 288, -96, 70),
				differs("变成试卷", "trophy", "memo", 344, -92, 62),
			],
		}),
	};
});
