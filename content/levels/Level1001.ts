import { Level1001 } from "../../game/subLevelCode1";
import { creature, dance, skeleton } from "../kit/figures";
import { oldStreet } from "../kit/places";
import { cover } from "../kit/thumbs";
import { level } from "../level";
import { findScene, hid, put } from "../scene/findScene";
import { person } from "../scene/people";
import { figure } from "../scene/thing";

const lion = figure("lion", skeleton("lion", creature("lion", { size: 330 }), { idle: dance }), "idle");

export default level(Level1001, {
	row: {
		configId: 1001,
		levelName: "舞狮大会",
		title: "狮子采青，老鼠偷看\n找出10只老鼠",
		time: 120,
		tipType: "D",
	},
	thumb: cover("lion", { beside: "red-paper-lantern" }),
	scene: findScene({
		place: oldStreet(),
		things: [
			put("glowing-star", -255, 505, 70, 12),
			put("sparkles", 70, 470, 80),
			put("kite", 322, 448, 104, 20),
			put("balloon", -322, 420, 84),
			put("balloon", -275, 380, 76, 12),
			put("bird", 62, 352, 54),
			hid(1, "mouse", -78, 388, 50, 8),
			put("red-paper-lantern", -190, 236, 78),
			put("red-paper-lantern", 192, 236, 78),
			put("dragon-face", -318, 190, 96),
			hid(2, "mouse", 262, 258, 50),
			put("leafy-green", 0, 196, 104, -8),
			put("butterfly", -112, 128, 54, 20),
			hid(3, "mouse", 128, 148, 46, 20),
			hid(4, "mouse", -196, 42, 50, -10),
			put("long-drum", -196, -70, 130),
			person("drummer", "man-beard", { top: "red" }).at(-296, -128).scaled(0.6),
			person("piper", "old-man", { top: "orange" }).at(296, -128).scaled(0.58),
			put("trumpet", 222, 20, 88, 20),
			hid(5, "mouse", 208, -128, 52),
			lion.at(10, -238).scaled(1),
			put("bell", 112, -236, 58, 14),
			put("dog", 198, -262, 96),
			put("rooster", -196, -240, 84),
			put("potted-plant", 346, -226, 84),
			person("mother", "woman", { top: "pink", clothes: "frock" }).at(-308, -404).scaled(0.62),
			hid(6, "mouse", -300, -124, 50),
			person("boy", "boy", { build: "small", top: "green" }).at(-196, -424).scaled(0.7),
			person("girl", "girl", { build: "small", top: "purple" }).at(232, -424).scaled(0.7),
			person("grandma", "old-woman", { top: "teal" }).at(322, -404).scaled(0.6),
			put("lollipop", -146, -326, 50, -20),
			put("folding-hand-fan", 184, -322, 62, 30),
			put("tangerine", -128, -352, 42),
			put("tangerine", -96, -348, 42),
			hid(7, "mouse", -66, -350, 48),
			put("basket", -98, -386, 98),
			put("confetti-ball", 8, -320, 64),
			put("firecracker", 112, -364, 82, 20),
			put("firecracker", 146, -392, 74, -16),
			put("cat", 28, -436, 104),
			hid(8, "mouse", 92, -470, 54),
			put("wrapped-gift", -330, -486, 84),
			hid(9, "mouse", -262, -500, 50, 10),
			put("red-envelope", -198, -494, 56, -18),
			put("peanuts", -134, -506, 54),
			put("teapot", -62, -500, 62),
			put("dango", 164, -496, 66, 20),
			put("moon-cake", 226, -502, 62),
			put("teacup-without-handle", -12, -512, 44),
			hid(10, "mouse", 338, -492, 54, 8),
			put("tulip", 284, -496, 54),
		],
	}),
});
