import { Level5015 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, cry, type Look, type Motion, posing } from "../kit/figures";
import { across } from "../kit/gradients";
import { icon } from "../kit/icons";
import { zoo } from "../kit/places";
import { box, line, picture, shape } from "../kit/shapes";
import { otherWay } from "../kit/turned";
import { level } from "../level";
import { differs, differsAt, instead, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";
import { animal, person } from "../scene/people";

export default level(Level5015, () => {
	/** It is before its beak. */
	const loud = otherWay(icon("megaphone", 130));
	const [WIDE, HIGH] = [240, 260];
	const back = picture(
		"den",
		WIDE,
		HIGH,
		() =>
			box(0, 0, WIDE, HIGH, "#5d4436", 12) +
			// One looks into it: a wall, a floor with straw, and a side in the light.
			shape(`M${WIDE - 6} 8L196 34V184L${WIDE - 6} ${HIGH - 8}z`, "#a58468") +
			box(44, 34, 152, 150, "#8a6a52") +
			line("M82 36V182M120 36V182M158 36V182", "#765843", 4) +
			shape(`M44 184H196L${WIDE - 6} ${HIGH - 8}H6z`, "#d9b26c") +
			line("M60 206l26 -6M120 198l22 8M176 214l18 -8M44 232l30 4M150 232l28 -6", "#f0d596", 5),
	);
	/** Wide enough apart for a whole face. */
	const front = picture("den bars", WIDE, HIGH, () => {
		const iron = (fill: string) =>
			[0.02, 0.2, 0.74, 0.92].map((share) => box(share * WIDE, 6, 14, HIGH - 12, fill, 5)).join("");
		// Thin ones in between keep him in, and leave his eyes free.
		const thin = [0.38, 0.56].map((share) => box(share * WIDE, 10, 5, HIGH - 20, "#9aa6b6", 2)).join("");
		return (
			thin +
			across(
				[
					[0, "#b4c0cf"],
					[1, "#6c7789"],
				],
				iron,
			) +
			[0, HIGH - 20]
				.map((y) => box(0, y, WIDE, 20, "#6c7789", 6) + box(4, y + 3, WIDE - 8, 5, "#a9b5c5", 2))
				.join("")
		);
	});
	/** Round a long neck, its ends hanging down. */
	const scarf = picture("scarf round a neck", 90, 104, () =>
		[
			line("M54 36L62 92", "#b8323c", 22),
			line("M12 24Q46 52 78 18", "#e0474f", 25),
			line("M34 42L26 94", "#e0474f", 23),
			line("M18 82L36 85", "#ffffff", 6),
		].join(""),
	);
	/** It has the keeper's clothes, and he has the cage. */
	const ape = (idle: Motion) =>
		person(
			"ape",
			"man-farmer",
			{ clothes: "overalls", top: "green", bottom: "navy", animal: "monkey-face" },
			{ idle },
		).scaled(0.86);
	const keeper = (look: Look, idle: Motion) => person("keeper", "man-farmer", look, { idle }).scaled(0.72);

	/** He tells the visitors whom they see. */
	const points = posing({ handL: [150, 128], handR: [72, 42], lean: -4 }, { face: "friendly" });

	/** It tells the visitors whom they see now. */
	const shows = posing(
		{ handL: [150, 128], handR: [96, 236], lean: 2 },
		{ face: "friendly", thing: loud, side: "right" },
	);

	return {
		row: {
			configId: 5015,
			orderId: 9918,
			levelName: "动物园换岗",
			title: "饲养员系了个鞋带，钥匙呢？\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [112, -135], width: 500 },
		...pairScene(Level5015, {
			place: zoo({ width: 1100, only: ["trees", "fence"] }),
			ground: zoo({ only: [] }),
			floor: 0.56,
			lastWord: ["ape", "今天参观人类，门票一根香蕉！", "monster"],
			things: [
				put("giraffe", 292, 70, 260),
				differs("围围巾", null, scarf, 234, 66, 72),
				put(back, -214, -20, 310),
				instead(
					animal("ape", "monkey-face", { size: 270 }, { idle: breathe() }).at(-214, -176),
					keeper({ clothes: "trunks", bottom: "red" }, cry()).at(-214, -176),
				),
				differsAt("关进去了", "man-farmer", -214, 20, 230, 230, ["ape", "keeper"]),
				put(front, -214, -20, 310),
				sign("人类园", "person", ["动物园", "人类园"], -226, 176, { size: 36 }),
				sign("求投喂", "banana", ["请勿投喂", "快来投喂"], -214, -146, { size: 30 }),
				put("monkey", -78, 180, 84),
				differs("钥匙到手", null, "old-key", -104, 152, 56),
				instead(
					keeper({ clothes: "overalls", top: "green", bottom: "navy" }, points).at(50, -216).scaled(0.86),
					ape(shows).at(50, -216),
				),
				differsAt("换岗了", "monkey-face", 50, 60, 200, 200, ["keeper", "ape"]),
				differsAt("拿喇叭", loud, 146, 84, 90, 90, ["keeper", "ape"]),
				somebody(
					"girl",
					"girl",
					206,
					-226,
					{ face: "friendly", build: "small", top: "pink", clothes: "frock", holds: icon("banana", 150) },
					posing({ handL: [60, 20], handR: [100, 84], lean: 7, head: 5 }, { watches: "left", mouth: "grin" }),
					{ 香蕉没了: ["hand", { holds: undefined }, "banana"] },
					1.1,
				),
				differs("蝴蝶结", null, "ribbon", 206, -34, 62),
				somebody(
					"boy",
					"boy",
					312,
					-226,
					{ face: "friendly", build: "small", top: "blue" },
					posing({ handL: [26, 146], handR: [4, 20], lean: 5, head: 6 }, { watches: "left" }),
					{
						看呆了: ["face", { face: "shocked" }, "flushed-face"],
					},
					1.1,
				),
				differs("吃爆米花", null, "popcorn", 300, -170, 72),
				differs("乌龟跑了", "turtle", null, -56, -186, 90),
			],
		}),
	};
});
