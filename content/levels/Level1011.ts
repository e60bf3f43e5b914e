import { Level1011 } from "../../game/subLevelCode1/findSpotLevels";
import { ail, breathe, cheer, cry, dance, eat, faint, posing, shock, sneak } from "../kit/figures";
import { icon } from "../kit/icons";
import { playground } from "../kit/places";
import { at, disc, line, picture, shape } from "../kit/shapes";
import { counter } from "../kit/things";
import { level } from "../level";
import { beast, carrying, folk, foreground, inDepth, laid } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { thing } from "../scene/thing";

/** Whoever sees her cry bends down to her. */
const consoling = posing(
	{ handL: [150, 120], handR: [80, 40], lean: 9, head: 6 },
	{ looks: "left", face: "worried" },
);

/** It comes down from beyond the picture and rolls out over the fair. */
const coaster = picture("roller coaster", 440, 470, () => {
	const track = "M450 60C350 40 330 150 280 230S170 360 100 300S70 170 130 176S190 290 90 352L0 380";
	const posts = [
		[436, 62],
		[330, 130],
		[270, 246],
		[196, 322],
		[116, 312],
		[30, 372],
	] as const;
	return (
		posts
			.map(([x, y]) => line(`M${x - 4} ${y}L${x - 16} 466M${x + 4} ${y}L${x + 16} 466`, "#efe6f7", 7))
			.join("") +
		line("M424 200L346 300M340 200L428 300M330 320L424 420M262 380L330 460", "#efe6f7", 5) +
		line(track, "#8c2f3f", 20) +
		line(track, "#f2575a", 11) +
		[0, 1, 2]
			.map((i) =>
				at(
					334 - i * 26,
					112 + i * 52,
					shape("M-30 -44H30Q38 -20 28 0H-28Q-38 -20 -30 -44z", ["#ffb53c", "#4fb3e8", "#ffb53c"][i] ?? "") +
						line("M-26 -34H26", "#fff0c2", 6) +
						disc(-16, 2, 8, "#3a3350") +
						disc(16, 2, 8, "#3a3350"),
					1,
					-58 - i * 3,
				),
			)
			.join("")
	);
});

export default level(Level1011, () => ({
	row: {
		configId: 1011,
		levelName: "游乐园",
		title: "疯玩一天，找出10支\n掉下来的冰淇淋",
		time: 120,
		tipType: "D",
	},
	card: { at: [10, -210], width: 560 },
	scene: findScene({
		place: playground({ only: [], time: "dusk" }),
		// After the ride.
		afterwards: {
			who: [
				thing("", icon("ferris-wheel", 400)).at(-170, 190),
				thing("", coaster).at(170, 180),
				person("", "woman-curly-hair", { top: "teal", clothes: "frock", hair: "brown" }, { idle: ail() }).at(
					-235,
					-230,
				),
				person("", "man-curly-hair", { top: "orange" }, { idle: ail() }).at(235, -230),
				person("old-man", "old-man", { clothes: "suit", top: "brown" }, { idle: cheer() })
					.at(0, -330)
					.scaled(1.2),
				thing("", icon("soft-ice-cream", 110)).at(-235, 196).turned(160),
				thing("", icon("soft-ice-cream", 110)).at(235, 196).turned(200),
				...[-270, -150, 140, 270].map((x, i) =>
					thing("", icon("soft-ice-cream", 100))
						.at(x, -400 - (i % 2) * 60)
						.turned(100 + i * 50),
				),
			],
			lastWord: ["old-man", "全甩飞了！再坐十圈！", "oldMan"],
		},
		things: [
			put("ferris-wheel", -205, 200, 380),
			put(coaster, 180, 160, 430),
			hid(1, "soft-ice-cream", -83, 246, 64),
			hid(2, "soft-ice-cream", 226, 300, 64, 40),
			put("balloon", -20, 470, 84),
			put("balloon", 30, 440, 84, -10),
			put("monkey", 2, 398, 84),
			put("dove", 100, 440, 56),
			inDepth(
				put("circus-tent", -10, 0, 260),
				hid(3, "soft-ice-cream", -12, 150, 70),
				put("carousel-horse", 300, -60, 160),
				hid(4, "soft-ice-cream", 302, 40, 68),
				folk("man-juggling", -306, -160, { clothes: "tunic", top: "purple", pattern: "dots" }, dance()),
				hid(5, "soft-ice-cream", -250, 112, 66, -20),
				folk(
					"woman-curly-hair",
					-232,
					-230,
					{ top: "teal", clothes: "frock", hair: "brown" },
					ail(),
					faint({ side: "left" }),
				),
				folk("man", -112, -170, { top: "orange", face: "dazed", hair: "black" }, ail(), shock()),
				carrying(folk("old-man", 166, -230, { top: "brown" }, cheer()), {
					head: put("balloon", 50, 30, 90),
				}),
				carrying(
					folk("ninja", 312, -190, { top: "black", clothes: "sporty" }, sneak(), breathe({ face: "happy" })),
					{
						head: hid(6, "soft-ice-cream", 0, -32, 66),
					},
				),
				beast("bear", 262, -430, 210, consoling, "#ff7aa5"),
				folk(
					"boy",
					-204,
					-416,
					{ build: "small", top: "red", hair: "brown", holds: icon("lollipop", 80) },
					posing(
						{ handL: [70, 50], handR: [158, 150], lean: -7, head: -4 },
						{ face: "worried", looks: "right" },
					),
				),
				laid(
					counter({ width: 270, height: 110 }),
					-262,
					-536,
					put("popcorn", -84, 0, 96),
					hid(7, "soft-ice-cream", -10, 0, 74),
					put("french-fries", 66, 0, 84),
				),
				folk(
					"girl",
					10,
					-500,
					{ build: "small", top: "pink", clothes: "frock", hair: "black" },
					cry(),
				).scaled(1.12),
				hid(8, "soft-ice-cream", -80, -486, 84, 160),
				[hid(10, "soft-ice-cream", 112, -500, 76, 90), beast("dog", 190, -536, 130, eat())],
				[hid(9, "soft-ice-cream", 336, -426, 70), put("teddy-bear", 316, -482, 120)],
			),
			foreground("teddy-bear", "popcorn", "soccer-ball", "cup-with-straw", "parrot"),
		],
	}),
}));
