/*
 * Sets up a waiting hall as two pictures with twelve differences, the second of which looks as if
 * years had gone by. The callback draws the plants, the view through the windows and the beard,
 * then returns the row of texts together with what pairScene makes of the list. The list goes from
 * back to front: the view comes first, then the bench and those who sit on it, while the pilot
 * comes before the counter that hides her lower half.
 */
import { Level5043 } from "../../game/subLevelCode5/clickFindLevels";
import { posing, rage, shock, sleep, sweat } from "../kit/figures";
import { fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { overHead } from "../kit/overHead";
import { waitingHall } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape } from "../kit/shapes";
import { bench, counter } from "../kit/things";
import { airliner } from "../kit/things/airliner";
import { level } from "../level";
import { differs, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

/**
 * Both plants use one function, so pot and picture size stay equal and the plant alone changes. A
 * taller plant is hung higher to keep its foot in the pot: 64 gives 180 - 28.8 = 151.2, and 150
 * gives 180 - 67.5 = 112.5. The pot and its rim are painted after the plant and cover the end of
 * the stem.
 */
export default level(Level5043, () => {
	/** A plant as high as that, in one and the same pot. */
	const inPot = (plant: IconName, high: number) =>
		picture(`${plant} in a pot`, 130, 220, () =>
			[
				hang(icon(plant, high), 65, 180 - high * 0.45),
				shape("M40 176H90L84 220H46z", "#c9683a"),
				box(35, 170, 60, 13, "#e08a55", 4),
			].join(""),
		);

	/** Behind the windows it sleeps on the apron, with its eyes shut and a stair that nobody climbs. */
	const apron = picture("apron behind the windows", 700, 250, () => {
		// One colour serves the four posts and the two bars. The posts are 12 wide and 230 apart,
		// which leaves panes of 218.
		const frame = "#b9cad6";
		// Painted from far to near, with the window frame last so that the aeroplane stays behind
		// it. The inner at moves the point 165, 95 of the airliner to the origin, so the scale of
		// 1.42 and the turn of 14 degrees go round that point, which lands on 420, 140. The shut
		// eye and the sleep sign are placed in the outer picture and don't follow when the
		// aeroplane is moved, scaled or turned.
		return (
			fading(
				[
					[0, "#f7b27c"],
					[1, "#fde3b8"],
				],
				(fill) => box(0, 0, 700, 190, fill),
			) +
			disc(120, 92, 34, "#ff8a5c") +
			box(0, 164, 700, 86, "#8b95a8") +
			line("M0 206H700", "#f3e3b0", 5) +
			// Its nose is down, on the ground.
			at(420, 140, at(-165, -95, markup(airliner())), 1.42, 14) +
			line("M588 134Q599 146 612 134", "#2c3a55", 6) +
			hang(icon("zzz", 70), 640, 78) +
			[0, 230, 460, 690].map((x) => box(x, 0, 12, 250, frame)).join("") +
			box(0, 0, 700, 10, frame) +
			box(0, 240, 700, 12, frame)
		);
	});

	/** So long has he waited: it grows round his mouth, and hangs down to his knees. */
	const longBeard = picture(
		"long beard",
		130,
		290,
		() =>
			shape("M4 0Q20 26 65 26T126 0Q132 90 96 180Q88 246 62 286Q46 236 32 180Q-2 90 4 0z", "#ffffff") +
			line("M34 70Q36 130 56 228M62 74Q68 140 64 258M92 70Q96 130 78 210", "#cfcac0", 5) +
			line("M48 46Q65 40 82 46", "#d9737a", 6),
	);
	// The tall picture leaves 352 empty above the beard. Its tip at 286 then comes to 638, just
	// inside the height of 640, so a longer beard needs a taller picture.
	const worn = overHead(picture("beard round the mouth", 130, 640, () => at(0, 352, markup(longBeard))));

	// The keys of endings must be names of people in the list. The hall is asked for at dusk
	// twice, for place and for ground, and both have to agree. The beard goes in as a hat, while
	// the plain longBeard stands as the picture of that difference. The mushroom is copied with a
	// ringed entry of its own, 76 against its size of 60. The boy's growth is placed at -124, -34,
	// which is 160 above where he sits.
	return {
		row: {
			configId: 5043,
			levelName: "晚点五分钟",
			title: "广播说：飞机只晚点五分钟！\n找出12处不同",
			time: 120,
			tipType: "D",
		},
		card: { at: [-10, -125], width: 610 },
		...pairScene(Level5043, {
			place: waitingHall({ time: "dusk", width: 1100, only: [] }),
			ground: waitingHall({ time: "dusk", only: [] }),
			floor: 0.56,
			lastWord: ["pilot", "各位旅客，再等五分钟！", "woman"],
			endings: { pilot: sleep(), mother: shock(), father: sweat(), boy: rage() },
			alsoSeen: "father",
			things: [
				put(apron, 0, 186, 700),
				put(bench({ width: 330, height: 170, color: "#4f8fb0" }), -176, -106, 330),
				sign("还要等", "hourglass-not-done", ["晚点五分钟", "再等五分钟"], -186, 178, {
					size: 40,
					style: "plaque",
				}),
				differs("长成大树", inPot("seedling", 64), inPot("palm-tree", 150), -336, 4, 110),
				somebody(
					"pilot",
					"woman-pilot",
					286,
					-164,
					{ clothes: "uniform", top: "navy" },
					posing(
						{ handL: [60, 60], handR: [60, 60], lean: -4, head: -4 },
						{ watches: "left", carries: true },
					),
					{
						机长睡了: ["face", { face: "asleep", does: sleep() }, "sleeping-face"],
					},
					1.1,
				),
				put(counter({ width: 230, height: 130, color: "#5f86a8" }), 266, -172, 230),
				differs("咖啡凉了", "hot-beverage", "ice", 334, -82, 66),
				somebody(
					"father",
					"man",
					-244,
					-210,
					{ face: "tired", top: "green", pose: "sits" },
					posing({ handL: [60, 200], handR: [40, 30], lean: 4, head: 8 }, { watches: "right" }),
					{
						胡子到膝盖: ["chest", { hat: worn }, longBeard],
					},
					1.2,
				),
				somebody(
					"mother",
					"woman",
					44,
					-224,
					{ top: "red", clothes: "frock", face: "angry" },
					posing(
						{ handL: [72, 42], handR: [134, 32], lean: -5, head: -2 },
						{ watches: "right", face: "angry", carries: true },
					),
					{
						头发白了: ["face", { head: "woman-white-hair" }, "woman-white-hair"],
					},
					1.34,
				),
				differs("妈妈结网", null, "spider-web", -40, 126, 100),
				somebody(
					"boy",
					"boy",
					-124,
					-194,
					{ face: "puffing", build: "small", top: "orange", pose: "sits" },
					posing({ handL: [26, 30], handR: [26, 30] }, { watches: "right", carries: true }),
					{
						长高了: ["all", { build: "plain" }, "straight-ruler", [-124, -34]],
					},
					1,
				),
				put("luggage", -322, -150, 124),
				{ ...differs("箱子长蘑菇", null, "mushroom", -322, -80, 60), ringed: { x: 16, y: 8, size: 76 } },
				differs("孵出小鸡", "egg", "baby-chick", -124, -116, 70),
				differs("搭了帐篷", null, "tent", -44, -168, 100),
				put("cat", 306, -202, 104),
				differs("生了小猫", null, "cat", 226, -218, 66),
			],
		}),
	};
});
