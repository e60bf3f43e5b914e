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
	row: { configId: 1001, levelName: "舞狮大会", title: "狮子采青，老鼠偷看：找出10只老鼠", time: 120, tipType: "D" },
	thumb: cover("lion", { beside: "red-paper-lantern" }),
	scene: findScene({
		place: oldStreet(),
		things: [
			put("fireworks", -250, 610, 150),
			put("fireworks", 210, 560, 170),
			hid(1, "mouse", -60, 395, 58),
			put("kite", 330, 430, 110, 20),
			put("balloon", -345, 395, 90),
			put("balloon", -300, 350, 80, 12),
			hid(2, "mouse", -352, 218, 54, 10),
			put("red-paper-lantern", -190, 250, 80),
			put("red-paper-lantern", 190, 250, 80),
			put("leafy-green", 0, 195, 110, -8),
			hid(3, "mouse", 318, 262, 56),
			person("drummer", "man-beard", { top: "red" }).at(-285, -110).scaled(0.62),
			person("piper", "old-man", { top: "orange" }).at(290, -105).scaled(0.6),
			put("long-drum", -205, -75, 130),
			hid(4, "mouse", -160, 6, 50, -14),
			put("trumpet", 225, 35, 90, 20),
			lion.at(15, -215).scaled(1.05),
			put("bell", 120, -200, 60, 14),
			put("dog", 330, -170, 100),
			hid(5, "mouse", 262, -205, 56),
			person("mother", "woman", { top: "pink", clothes: "frock" }).at(-320, -400).scaled(0.66),
			person("boy", "boy", { build: "small", top: "green" }).at(-210, -430).scaled(0.72),
			person("girl", "girl", { build: "small", top: "purple" }).at(250, -430).scaled(0.72),
			person("grandma", "old-woman", { top: "teal" }).at(340, -400).scaled(0.64),
			put("basket", -115, -385, 100),
			hid(6, "mouse", -112, -338, 52),
			put("tangerine", -145, -340, 42),
			put("tangerine", -82, -338, 42),
			put("firecracker", 120, -380, 90, 20),
			put("firecracker", 165, -410, 80, -16),
			hid(7, "mouse", 60, -410, 60),
			put("confetti-ball", 20, -360, 70),
			put("cat", -30, -470, 110),
			hid(8, "mouse", 335, -500, 58, 8),
			put("moon-cake", 170, -505, 66),
			put("dango", 110, -500, 70, 20),
			put("wrapped-gift", -345, -500, 90),
			hid(9, "mouse", -268, -515, 56),
			put("red-envelope", -200, -512, 60, -18),
			put("peanuts", -130, -520, 60),
			put("potted-plant", 372, -300, 90),
			put("rooster", -372, -290, 90),
			hid(10, "mouse", 118, 120, 48, 18),
			put("bird", 60, 330, 54),
			put("butterfly", -110, 130, 54, 20),
			put("folding-hand-fan", 205, -300, 70, 30),
			put("lollipop", -255, -290, 54, -20),
			put("teapot", 40, -530, 66),
		],
	}),
});
