import { Level9004 } from "../../game/subLevelCode9/Level9004";
import {
	breathe,
	laugh,
	type MotionOptions,
	motion,
	posing,
	pulledDown,
	rage,
	shock,
	swing,
} from "../kit/figures";
import { icon } from "../kit/icons";
import { bathroom } from "../kit/places";
import { box, dark, disc, drawing, line, picture, shape } from "../kit/shapes";
import { mud } from "../kit/soiled";
import { level, line as says } from "../level";
import { person } from "../scene/people";
import { liquid, plank } from "../scene/physics";
import { pourStage } from "../scene/pour";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";

export default level(Level9004, () => {
	/** It was all that was left to do while he waited: it runs into his eyes. */
	const lather = picture(
		"lather",
		170,
		110,
		() =>
			[
				[40, 66, 32],
				[130, 66, 32],
				[60, 40, 32],
				[108, 36, 34],
				[84, 64, 36],
				[26, 88, 18],
				[146, 90, 17],
			]
				.map(([x, y, r]) => disc(x, y + 3, r, "#c3dcec") + disc(x, y, r - 2, "#ffffff"))
				.join("") +
			disc(96, 24, 8, "#d9edf8") +
			disc(52, 60, 6, "#d9edf8"),
	);
	const rinsed = { wears: mud(1), hat: undefined };
	/** One hand on his head, one all over his belly. */
	const scrub = (options: MotionOptions = {}) =>
		motion(1.5, { face: "laughing", ...options }, (share, _, length) => {
			const rub = swing(share, length, 0.5);
			return { handL: [44 + 30 * rub, 70 - 24 * rub], handR: [58 + 14 * rub, 214], lean: 4 * rub };
		});
	/** Both stand in it up to the hips. */
	const rim = picture(
		"side of the bath",
		690,
		250,
		() =>
			box(40, 210, 80, 40, "#d9a441", 14) +
			box(570, 210, 80, 40, "#d9a441", 14) +
			shape("M8 20H682L672 180Q664 226 620 226H70Q26 226 18 180z", "#ff9a76") +
			box(0, 0, 690, 38, "#ffffff", 19) +
			line("M40 50H650", "#e57a58", 10),
	);
	const TILE = "#9fd0dc";
	/** What the planks are: a tiled wall with a roof that sheds water to his side, and a ramp on hers. */
	const cabin = drawing("shower wall", 180, 370, () => {
		const joints = Array.from({ length: 7 }, (_, i) => line(`M11 ${104 + i * 36}H29`, "#ffffff", 3)).join("");
		const stripes = [18, 48, 78, 108, 138].map((along) => {
			const [x, y] = [13 + 0.934 * along, 67 - 0.355 * along];
			return line(`M${x - 2} ${y - 5}L${x + 2} ${y + 5}`, "#ffffff", 12);
		});
		return (
			shape("M30 277L162 366V370H30z", dark(TILE, 0.12)) +
			line("M32 277L160 363", dark(TILE, 0.05), 18) +
			line("M34 274L158 357", "#ffffff", 5) +
			box(8, 66, 24, 304, TILE, 4) +
			joints +
			line("M13 67L157 13", "#e5686d", 24) +
			stripes.join("")
		);
	});

	return {
		row: {
			configId: 9004,
			levelName: "谁在洗澡",
			title: "三个一样连成线，放水给大叔\n姐姐刚烫了头，别淋着她",
			time: 240,
			tipType: "D",
		},
		...pourStage({
			vessel: "shower",
			place: bathroom({ only: [] }),
			tiles: ["soap", "sponge", "roll-of-paper"],
			cell: 56,
			top: 421,
			fluid: null,
			into: {},
			inside: [
				plank(5, -40, -245, 22, 310, 0, "#7fb6c9"),
				// What falls near the middle still runs to the left.
				plank(6, 25, -72, 150, 16, 20, "#7fb6c9"),
				plank(7, 36, -352, 155, 16, -34, "#7fb6c9"),
				thing("", cabin).at(30, -217),
				person(
					"nan",
					"man-bald",
					{
						clothes: "trunks",
						top: "white",
						bottom: "red",
						build: "small",
						wears: mud(),
						hat: pulledDown(lather, 34),
					},
					{
						idle: posing(
							{ handL: [70, 42], handR: [104, 236], lean: -4, head: -8, legL: -10, legR: 14 },
							{ watches: "up right", face: "straining" },
						),
						idle2: breathe(),
						idle3: breathe({ face: "content" }),
						idle4: laugh({ look: rinsed }),
						idle5: laugh({ look: rinsed }),
						idle6: laugh({ look: { wears: icon("sparkles", 90), hat: undefined } }),
						shower2: scrub(),
						shower3: scrub(),
						shower4: scrub(),
						shower5: scrub({ look: rinsed }),
						shower6: scrub({ look: rinsed }),
					},
				)
					.at(-190, -524)
					.scaled(1.6),
				person(
					"nv",
					"woman-curly-hair",
					{ clothes: "frock", top: "pink", bottom: "rosy", build: "small" },
					{
						idle: posing(
							{ handL: [62, 252], handR: [62, 252], lean: 1, head: -3 },
							{ face: "scared", watches: "up left" },
						),
						// From one look at the water to the next.
						idle2: rage({ length: 3 }),
						idle3: shock(),
					},
					{ wet: { head: "woman" } },
				)
					.at(178, -500)
					.scaled(1.5),
				...liquid({
					name: "water1",
					color: 0x46b6f2,
					radius: 0.2,
					blocks: [{ x: 0, y: 521, width: 560, height: 161 }],
				}),
			],
			before: [thing("", rim).anchor(0.5, 1).at(0, -342)],
			bubbles: [bubble("nan", -196, -410, { below: true }), bubble("nv", 206, -410, { below: true })],
		}),
		speech: [
			says(1, "nan", "修了三天水管，水来了吗？", "man"),
			says(2, "nv", "别浇我！刚烫的头，五百块！", "woman"),
			says(4, "nv", "五百块……冲走了！", "woman"),
			says(3, "nv", "洗干净一看……是我老公？", "woman"),
		],
	};
});
