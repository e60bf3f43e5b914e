/*
 * Builds a spot-the-difference puzzle at a ring-toss stall by night, with twelve changes between
 * two pictures. The drawn hoops are open at the back, so that one laid over the moon, the boss or
 * the goose seems to go round it. Some changes tell one event in two places: the bear leaves the
 * counter and turns up with the girl, and the watermelon goes from the ground to grandma, but both
 * ends count as finds of their own. The poses for the endings are made beforehand and assigned by
 * the ids boss and girl.
 */
import { Level5033 } from "../../game/subLevelCode5/clickFindLevels";
import { laugh, posing } from "../kit/figures";
import { glow } from "../kit/gradients";
import { icon } from "../kit/icons";
import { villageRoad } from "../kit/places";
import { box, disc, line, mix, picture, shape } from "../kit/shapes";
import { counter, lantern, stallRoof } from "../kit/things";
import { level } from "../level";
import { laid } from "../scene/crowd";
import { differs, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { thing } from "../scene/thing";

export default level(Level5033, () => {
	/** Whoever stands in it hides the far side, `hidden` to the left and right of the middle. */
	const hoop = (hidden: number, color = "#ff5a5f") =>
		picture(`hoop ${hidden} ${color}`, 120, 50, () => {
			// Height at which the far side of an ellipse round 60, 25 with radii 53 and 18 is cut
			// off. For hidden = 34 the root is about 0.77, so far is 25 - 13.8 = 11.2; for 53 it
			// is 25, and just the near half remains. Beyond 53 the root becomes NaN and breaks the
			// path, and at 0 both ends coincide, so no arc is drawn.
			const far = 25 - 18 * Math.sqrt(1 - (hidden / 53) ** 2);
			// The flags 1 and 0 choose the long way from the left end down round the near side to
			// the right end. The radii must equal those used for far, or the ends no longer lie on
			// the ellipse.
			return line(`M${60 - hidden} ${far}A53 18 0 1 0 ${60 + hidden} ${far}`, color, 10);
		});

	/** It is on its way to the prizes. */
	const thrown = picture(
		"hoop in the air",
		130,
		130,
		() =>
			`<ellipse cx="50" cy="32" rx="42" ry="20" fill="none" stroke="#ffd34f" stroke-width="11"/>` +
			line("M78 66Q92 84 98 112M54 70Q68 88 74 118M30 68Q42 84 48 106", "#ffffff", 6),
	);

	/** What is left to throw. */
	const hoops = picture("hoops", 130, 90, () =>
		["#ffd34f", "#5fd0ff", "#ff5a5f"]
			.map(
				(color, i) =>
					`<ellipse cx="65" cy="${30 + i * 14}" rx="54" ry="20" fill="none" stroke="${color}" stroke-width="10"/>`,
			)
			.join(""),
	);

	/** The other stalls are open, too, and all that shines on the meadow. */
	const lights = picture("lights of the night market", 740, 420, () => {
		// Everything is measured from x: the roof overhangs the 96 wide stall by 10 on both sides,
		// and the light sits at its middle, x + 48. For x = 20 the roof runs from 10 to 126.
		const stall = (x: number, color: string) =>
			box(x, 118, 96, 56, mix(color, "#2a2f66", 0.45)) +
			shape(`M${x - 10} 118L${x + 6} 84H${x + 90}L${x + 106} 118z`, mix(color, "#2a2f66", 0.2)) +
			box(x + 10, 124, 76, 26, "#ffd98a") +
			glow(x + 48, 138, 90, 70, "#ffb84d", 0.45);
		// Painted from back to front, with the glow on the meadow first. The bulbs are spread into
		// the list because a nested array would be joined with commas.
		return [
			glow(340, 320, 360, 110, "#ffb04a", 0.6),
			stall(20, "#e8604c"),
			stall(470, "#5fae6c"),
			stall(610, "#d9a03c"),
			line("M0 20Q180 84 370 34T740 20", "#4a4f8c", 4),
			...[40, 118, 196, 274, 440, 520, 600, 690].map((x, i) => {
				// Neighbouring bulbs hang 10 apart in height, at 54 and 64 once the 8 below is
				// added.
				const y = 46 + (i % 2) * 10;
				return glow(x, y + 8, 34, 34, "#ffd27a", 0.6) + disc(x, y + 8, 8, "#fff0b8");
			}),
		].join("");
	});

	/** The next hoop is on its way, and he only holds on to his last coin. */
	const weeps = posing(
		{ handL: [72, 42], handR: [88, 88], lean: 8, head: 8 },
		{ face: "crying", carries: true },
	);
	/** Nobody takes the bear away from her again. */
	const hugs = posing(
		{ handL: [128, 128], handR: [96, 206], lean: -4, head: 6 },
		{ face: "laughing", watches: "left", carries: true },
	);

	// The hoop round the boss is a change apart from his face and his hand, so he accounts for
	// three of the twelve. It doesn't move along with him, so its position has to be changed
	// whenever his is.
	return {
		row: {
			configId: 5033,
			levelName: "夜市套圈",
			title: "夜市套圈，老板说：随便套！\n找出12处不同",
			time: 120,
			tipType: "D",
			lists: ["主编推荐"],
		},
		card: { at: [90, -160], width: 480 },
		...pairScene(Level5033, {
			place: villageRoad({ width: 1100, time: "night", only: [], ownSun: true }),
			ground: villageRoad({ time: "night", only: [] }),
			floor: 0.64,
			lastWord: ["boss", "小朋友，求你回家写作业吧！", "man"],
			endings: { boss: weeps, girl: hugs },
			alsoSeen: "grandma",
			things: [
				put(lights, 0, -60, 740),
				put("full-moon", -296, 160, 80),
				differs("套住月亮", null, hoop(34), -296, 160, 118),
				put(stallRoof({ width: 360, height: 300 }), -42, 74, 400),
				sign("大神别来", "label", ["十元三个圈", "高手请回家"], -46, 180),
				[-210, 122].map((x) => put(lantern(), x, 60, 50)),
				somebody(
					"boss",
					"man-beard",
					-96,
					-210,
					{ face: "happy", clothes: "apron", top: "red", holds: icon("money-bag", 130) },
					posing({ handL: [72, 42], handR: [88, 102], lean: 8, head: 8 }, { carries: true }),
					{
						老板哭了: ["face", { face: "crying" }, "loudly-crying-face"],
						只剩一块: ["hand", { holds: icon("coin", 90) }, "coin"],
					},
					1.26,
				),
				{
					...differs("套住老板", null, hoop(53, "#5fd0ff"), -112, -52, 140),
					ringed: { x: 0, y: -25, size: 100 },
				},
				laid(
					counter({ width: 400, height: 128 }),
					-130,
					-212,
					differs("小熊没了", "teddy-bear", null, -152, 0, 96),
					differs("换成袜子", "robot", "socks", -66, 0, 80),
				),
				thing("thrown", thrown)
					.at(52, 46)
					.turned(-8)
					.scaled(150 / 130)
					.inSight(),
				somebody("grandma", "old-woman", 292, -110, { clothes: "tunic", top: "purple" }, laugh(), {
					奶奶抱瓜: ["hand", { holds: icon("watermelon", 150) }, "watermelon"],
				}),
				differs("西瓜没了", "watermelon", null, -180, -194, 84),
				// Not beside him, where its ring would cover the hoop round him.
				differs("奖杯没了", "trophy", null, -4, -194, 84),
				put("goose", -282, -172, 124),
				differs("套住大鹅", null, hoop(18), -304, -152, 78),
				somebody(
					"girl",
					"girl",
					206,
					-206,
					{ face: "happy", build: "small", top: "yellow", clothes: "frock", holds: hoops, holdsIn: "left" },
					posing(
						{ handL: [160, 128], handR: [96, 60], lean: 8, head: -4, legL: -18, legR: 16 },
						{ watches: "left", carries: true },
					),
					{
						抱走小熊: ["hand", { holds: icon("teddy-bear", 170) }, "teddy-bear"],
					},
					1.6,
				),
			],
		}),
	};
});
