import { Level5043 } from "../../game/subLevelCode5/clickFindLevels";
import { breathe, posing, rage, shock, sleep, sweat } from "../kit/figures";
import { fading } from "../kit/gradients";
import { type IconName, icon } from "../kit/icons";
import { waitingHall } from "../kit/places";
import { at, box, disc, hang, line, markup, picture, shape } from "../kit/shapes";
import { airliner } from "../kit/things/airliner";
import { level } from "../level";
import { differs, sign, somebody } from "../scene/differences";
import { put } from "../scene/findScene";
import { pairScene } from "../scene/pairScene";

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
	const frame = "#b9cad6";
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

export default level(Level5043, () => ({
	row: {
		configId: 5043,
		levelName: "晚点五分钟",
		title: "广播说：飞机只晚点五分钟！\n找出12处不同",
		time: 120,
		tipType: "D",
	},
	card: { at: [-10, -125], width: 610 },
	...pairScene(Level5043, {
		place: waitingHall({ time: "dusk", width: 1100, only: ["windows", "seats"] }),
		ground: waitingHall({ time: "dusk", only: [] }),
		floor: 0.56,
		lastWord: ["pilot", "各位旅客，再等五分钟！", "woman"],
		endings: { pilot: sleep(), mother: shock(), father: sweat(), boy: rage() },
		things: [
			put(apron, 0, 186, 700),
			sign("还要等", "hourglass-not-done", ["晚点五分钟", "再等五分钟"], -236, 160, {
				size: 34,
				style: "plaque",
			}),
			differs("搭了帐篷", null, "tent", 302, -120, 124),

			differs("长成大树", inPot("seedling", 64), inPot("palm-tree", 150), -318, -66, 100),
			somebody(
				"pilot",
				"woman-pilot",
				222,
				-92,
				{ clothes: "uniform", top: "navy" },
				posing({ handL: [124, 158], handR: [124, 158], lean: -9, head: -4 }, { watches: "left" }),
				{
					机长睡了: ["face", { face: "asleep", does: sleep() }, "sleeping-face"],
				},
			),
			somebody(
				"father",
				"man",
				-96,
				-88,
				{ face: "tired", top: "green" },
				posing({ handL: [72, 42], handR: [60, 200], lean: 3 }, { watches: "up right" }),
				{
					长胡子了: ["face", { head: "man-beard" }, "razor"],
				},
			),
			somebody(
				"grandma",
				"old-woman",
				-204,
				-130,
				{ face: "content", clothes: "tunic", top: "purple", holds: icon("yarn", 130) },
				breathe(),
				{
					围巾织好: ["hand", { holds: icon("scarf", 200) }, "scarf"],
				},
			),
			somebody(
				"mother",
				"woman",
				-6,
				-180,
				{ top: "red", clothes: "frock", face: "cross" },
				posing({ handL: [72, 42], handR: [104, 236], lean: 4, head: -6 }, { watches: "up", carries: true }),
				{
					头发白了: ["face", { head: "woman-white-hair" }, "woman-white-hair"],
				},
				1.12,
			),
			somebody(
				"boy",
				"boy",
				142,
				-122,
				{ face: "puffing", build: "small", top: "orange" },
				posing(
					{ handL: [140, 130], handR: [70, 40], lean: 8, head: 6 },
					{ watches: "up left", carries: true },
				),
				{
					长高了: ["all", { build: "plain" }, "straight-ruler"],
				},
			),
			put("luggage", 84, -158, 100),
			differs("箱子结网", null, "spider-web", 84, -160, 60),
			differs("长蘑菇了", null, "mushroom", 30, -192, 46),
			differs("孵出小鸡", "egg", "baby-chick", 146, -190, 54),
			put("cat", -270, -176, 84),
			differs("生了小猫", null, "cat", -190, -188, 50),
		],
	}),
}));
