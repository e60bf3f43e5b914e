/*
 * Sets up a wedding party shown as two pictures that differ in twelve places. The posings and the
 * flying bouquet are made first, and the returned object joins the row of texts with what
 * pairScene builds from one shared list of things. A differs entry gives what stands on either
 * side, and a somebody entry gives one person along with the changes to that person. The names of
 * the people tie the list to lastWord, alsoSeen and endings.
 */
import { Level5042 } from "../../game/subLevelCode5/clickFindLevels";
import { posing } from "../kit/figures";
import { icon } from "../kit/icons";
import { garden } from "../kit/places";
import { hang, line, picture } from "../kit/shapes";
import { table } from "../kit/things";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/**
 * The two white strokes of the bouquet trail on its left, towards the bride at x -232, so it seems
 * to fly right to the guests. The angry posing keeps the up, lean and leg values of grandma's
 * first one, 40, 4, -18 and 26, and moves the hands alone. Change one of these in both places, or
 * her head shifts between the pictures.
 */
export default level(Level5042, () => {
	/** On its way from the bride to her guests. */
	const thrown = picture(
		"thrown bouquet",
		150,
		130,
		() => line("M6 92Q18 74 38 62M2 62Q16 48 34 42", "#ffffff", 6) + hang(icon("bouquet", 110), 92, 58),
	);

	/** Who could be angry with him now? */
	const melts = posing(
		{ handL: [20, 150], handR: [16, 140], lean: -4, head: -6 },
		{ face: "shy", watches: "right" },
	);

	/** He holds it up, where everybody can see it. */
	const caught = posing(
		{ handL: [60, 40], handR: [100, 200], lean: 3, head: 4 },
		{ face: "shy", watches: "left", carries: true },
	);

	/** Her face stays where the other one is, so that one ring fits both. */
	const fumes = posing(
		{ up: 40, handL: [66, 96], handR: [66, 96], lean: 4, legL: -18, legR: 26 },
		{ face: "angry", watches: "left" },
	);

	// A null means that this side shows nothing: the bouquet flies in the first picture and is
	// gone from the second, where grandpa holds one. Labels of changes are property names, so one
	// person can't have the same label twice. Grandpa's blush has a place of its own, 212, 16,
	// which is 26 left of and 242 above where he stands. What lies on the table is measured from
	// the table: the cake at -30 on a table at -34 comes to x -64.
	return {
		row: {
			configId: 5042,
			levelName: "扔捧花",
			title: "新娘扔捧花，谁接到了？\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [0, -140], width: 700 },
		...pairScene(Level5042, {
			place: garden({ width: 1100, only: ["trees"] }),
			ground: garden({ only: [] }),
			floor: 0.5,
			lastWord: ["grandpa", "老伴，咱们再结一次婚！", "oldMan"],
			alsoSeen: "grandma",
			endings: { grandma: melts, grandpa: caught },
			things: [
				differs("心碎了", "red-heart", "broken-heart", 312, 184, 70),
				somebody(
					"groom",
					"man",
					-46,
					-196,
					{ face: "loving", clothes: "suit" },
					posing(
						{ up: 16, handL: [84, 226], handR: [66, 240], lean: 5, legL: -22, legR: 16 },
						{ watches: "up", face: "loving", carries: true },
					),
					{ 鞋飞来了: ["hat", { hat: icon("high-heeled-shoe", 150) }, "high-heeled-shoe", [-76, 82]] },
					1.02,
				),
				differs("唇印", null, "kiss-mark", -82, -10, 32),
				somebody(
					"grandma",
					"old-woman",
					86,
					-196,
					{ face: "happy", clothes: "tunic", top: "purple" },
					posing(
						{ up: 40, handL: [80, 236], handR: [84, 220], lean: 4, legL: -18, legR: 26 },
						{ watches: "up left", carries: true },
					),
					{
						奶奶生气: ["face", { face: "angry", does: fumes }, "pouting-face"],
					},
					1.02,
				),
				somebody(
					"grandpa",
					"old-man",
					238,
					-226,
					{ face: "happy", clothes: "tunic", top: "green" },
					posing(
						{ up: 20, handL: [84, 236], handR: [96, 216], lean: 4, head: 4, legL: -16, legR: 24 },
						{ watches: "up left", carries: true },
					),
					{
						爷爷脸红: ["face", { face: "shy" }, "smiling-face", [212, 16]],
						爷爷接到: ["hand", { holds: icon("bouquet", 180) }, "bouquet"],
					},
					1.14,
				),
				somebody(
					"bride",
					"woman-with-veil",
					-232,
					-262,
					{ face: "happy", clothes: "gown", top: "white" },
					posing({ handL: [72, 42], handR: [104, 236], lean: 9, head: 4 }, { watches: "up right" }),
					{
						新娘傻眼: ["face", { face: "shocked" }, "astonished-face"],
					},
					1.36,
				),
				differs("捧花飞了", thrown, null, -20, 148, 150),
				laid(
					table({ width: 310, height: 120, cloth: "#ffd6df" }),
					-34,
					-280,
					put("dog", -108, 0, 84),
					differs("狗叼钻戒", null, "ring", -142, 16, 44),
					differs("蛋糕少了", "birthday-cake", "shortcake", -30, 0, 84),
					differs("礼物拆了", "wrapped-gift", "teapot", 40, 0, 76),
					differs("香槟开了", "bottle-with-popping-cork", "clinking-glasses", 110, 0, 74),
				),
			],
		}),
	};
});
