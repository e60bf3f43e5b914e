import { Level9006 } from "../../game/subLevelCode9/Level9006";
import { combined } from "../kit/combined";
import { faced } from "../kit/faced";
import { dance, drink, eat, laugh, type Motion, posing, turnedAway } from "../kit/figures";
import { icon } from "../kit/icons";
import { courtyard } from "../kit/places";
import { at, markup, oval, picture, shape } from "../kit/shapes";
import { softLight } from "../kit/shining";
import { wornBuoy } from "../kit/things/wornBuoy";
import { level, line as says } from "../level";
import { animal, person } from "../scene/people";
import { liquid, plank, wall } from "../scene/physics";
import { pourStage } from "../scene/pour";
import { bubble } from "../scene/stage";
import { thing } from "../scene/thing";

export default level(Level9006, () => {
	/** It is too hot, until his own water has come. */
	const cooledBy = (idle: Motion, idle2_huojiu: Motion) => ({ idle, idle2_huojiu });

	/** He has begun to melt. */
	const MELTS = posing(
		{ handL: [40, 16], handR: [100, -20], squash: 0.42, headUp: -24, head: 13, lean: -6 },
		{ face: "sick", watches: "up right" },
	);
	/** She does what she can against it. */
	const FANS = posing(
		{ handL: [104, 222], handR: [72, 42], lean: 3, head: 8 },
		{ face: "cross", watches: "down left", carries: true },
	);
	/** He begs for water. */
	const BEGS = posing(
		{ handL: [6, 132], handR: [6, 132], headUp: 4, head: 6 },
		{ face: "wailing", watches: "up" },
	);
	const aroundHim = combined(
		picture("room below his chest", 170, 260, () => ""),
		[wornBuoy(), 0, -50, 0.62],
	);
	/** What has already run down from him. */
	const puddle = picture(
		"puddle round his feet",
		300,
		60,
		() =>
			shape(
				"M10 34Q20 10 70 16Q150 -4 226 14Q284 12 292 34Q280 54 210 50Q140 64 80 50Q20 54 10 34z",
				"#eab08a",
			) + shape("M40 30Q80 16 150 18Q220 16 250 28Q200 38 150 36Q90 42 40 30z", "#ffdcc0"),
	);
	/** It has fallen, and melts. */
	const melting = picture(
		"melting ice",
		170,
		90,
		() =>
			oval(74, 70, 72, 17, "#ffb3cf") +
			oval(40, 76, 34, 10, "#ffd3e2") +
			at(48, 4, markup(icon("shaved-ice", 84)), 1, 0),
	);

	return {
		row: {
			configId: 9006,
			levelName: "三伏天",
			title: "热到四十度！三个一样连成线\n把三缸水都放下来，全家降温",
			time: 240,
			tipType: "D",
			lists: ["绝处逢生"],
			isAi: 1,
		},
		...pourStage({
			vessel: "pool",
			place: courtyard({ only: [], freeCorners: true }),
			tiles: ["watermelon", "ice-cream", "cup-with-straw", "folding-hand-fan"],
			columns: 10,
			cell: 68,
			top: 320,
			// It is still dry.
			fluid: null,
			air: "#9fdcf2",
			into: {},
			inside: [
				thing("", softLight("heat over the pool", 760, 520, "#fff0b0", 0.8)).at(0, -130),
				thing("", faced(icon("sun", 330), "sly", 0, 50, 9, 0, -1)).at(-236, 560),
				thing("", puddle).at(-226, -396),
				plank(5, -113, 418, 14, 186, 0, "#8fb6c9"),
				plank(6, 113, 418, 14, 186, 0, "#8fb6c9"),
				// The water comes from above the rim.
				wall(7, -113, 568, 14, 114),
				wall(8, 113, 568, 14, 114),
				person(
					"fuqin",
					"man-beard",
					{
						clothes: "trunks",
						top: "white",
						bottom: "blue",
					},
					cooledBy(MELTS, drink({ thing: icon("tropical-drink", 84) })),
				)
					.at(-222, -398)
					.scaled(1),
				person(
					"muqin",
					"woman",
					{
						clothes: "swimsuit",
						top: "pink",
						holds: icon("folding-hand-fan", 150),
						holdsIn: "left",
					},
					cooledBy(FANS, turnedAway(laugh({ look: { hat: icon("womans-hat", 150) } }))),
				)
					.at(22, -398)
					.scaled(1),
				person(
					"erzi",
					"boy",
					{ clothes: "trunks", top: "white", bottom: "green", build: "small" },
					cooledBy(BEGS, dance({ close: true, look: { wears: aroundHim } })),
				)
					.at(232, -398)
					.scaled(1.4),
				...liquid({
					name: "water1",
					color: 0x46b6f2,
					radius: 0.25,
					blocks: [-227, 0, 227].map((x) => ({ x, y: 470, width: 183, height: 286 })),
				}),
			],
			before: [
				animal("", "dog", { size: 170 }, { idle: eat({ thing: null }) }).at(190, -655),
				thing("", melting).at(-62, -606),
			],
			bubbles: [bubble("fuqin", -214, -50), bubble("erzi", 200, -410, { below: true })],
		}),
		speech: [
			says(1, "erzi", "爸爸热化了！快，放水！", "boy"),
			says(2, "fuqin", "凉快！……我又长回来了！", "man"),
		],
	};
});
