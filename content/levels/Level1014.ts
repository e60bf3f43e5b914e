import { Level1014 } from "../../game/subLevelCode1/findSpotLevels";
import { eat, laugh, phone, rage, run, sweat, talk, walk, wave, wholePerson } from "../kit/figures";
import { icon } from "../kit/icons";
import { mountain } from "../kit/places";
import { line, picture } from "../kit/shapes";
import { tent } from "../kit/things";
import { level } from "../level";
import { beast, folk, foreground, inDepth } from "../scene/crowd";
import { findScene, hid, put } from "../scene/findScene";
import { inDisguise } from "../scene/hiders";
import { animal, person } from "../scene/people";
import { thing } from "../scene/thing";

/** It winds up to the summit, and gets narrower on the way. */
const path = picture("path", 750, 640, () =>
	[
		line("M700 590Q560 560 330 540T180 450", "#d9c9a0", 60),
		line("M180 450Q190 400 330 390T520 320", "#d9c9a0", 40),
		line("M520 320Q530 270 440 250T350 190", "#d9c9a0", 26),
		line("M350 190Q350 150 400 130T425 60", "#d9c9a0", 16),
	].join(""),
);
const walker = (name: Parameters<typeof wholePerson>[0], x: number, y: number, size: number) =>
	put(wholePerson(name, size), x, y, size);

export default level(Level1014, () => ({
	row: {
		configId: 1014,
		levelName: "排队上山",
		title: "猴子也混上山了！\n找出10只猴子",
		time: 120,
		tipType: "D",
	},
	scene: findScene({
		place: mountain({ without: ["tent"] }),
		// Where the others are.
		afterwards: {
			who: [
				person("", "santa-claus", { clothes: "suit", top: "red" }, { idle: laugh() }).at(250, -200),
				person("woman-red-hair", "woman-red-hair", { top: "teal" }, { idle: rage() })
					.at(-160, -290)
					.scaled(1.15),
				thing("", icon("basket", 190)).at(-170, -430),
				thing("", icon("banana", 90)).at(-200, -350),
				thing("", icon("banana", 90)).at(-140, -350).turned(-30),
				...[50, 180, 300].map((x, i) =>
					animal("", "monkey-face", { size: 260 }, { idle: eat({ thing: icon("banana", 90) }) }).at(
						x,
						-420 - (i % 2) * 60,
					),
				),
			],
			lastWord: ["woman-red-hair", "难怪我一筐香蕉\n只剩两根了！", "woman"],
		},
		things: [
			thing("path", path).at(0, 130),
			hid(1, "monkey", 78, 436, 66),
			put("triangular-flag", 48, 470, 84),
			put("mountain-cableway", 250, 430, 120),
			hid(2, "monkey-face", 250, 410, 56),
			hid(3, "monkey", -116, 382, 60),
			put("eagle", -120, 440, 110),
			put("goat", -190, 230, 84),
			walker("man-walking", 26, 344, 44),
			walker("woman-walking", 0, 270, 52),
			walker("person-walking", 66, 214, 56),
			walker("man-running", 136, 160, 64),
			walker("woman-walking", 66, 92, 70),
			hid(4, "monkey", -10, 76, 66),
			walker("man-walking", -90, 72, 74),
			inDepth(
				folk("man-beard", -310, -200, { top: "red", hair: "black" }, walk()),
				folk("woman-red-hair", -190, -215, { top: "teal" }, phone(), rage()),
				inDisguise(5, "monkey-face", -70, -205, { clothes: "robe", top: "brown" }),
				folk("woman-mage", 50, -215, { top: "purple", clothes: "robe" }, talk()),
				folk("man-astronaut", 180, -225, { clothes: "overalls", top: "white" }, walk()),
				folk("woman-with-veil", 310, -235, { clothes: "gown", top: "white" }, rage()),
				folk("man-bald", -290, -430, { build: "fat", top: "yellow" }, sweat()),
				inDisguise(6, "monkey-face", -150, -420, { build: "small", clothes: "frock", top: "pink" }),
				[
					hid(7, "monkey-face", -34, -392, 66),
					thing("tent", tent({ width: 160, height: 108, color: "#5fb84a" })).at(10, -420),
				],
				folk("santa-claus", 170, -430, { clothes: "suit", top: "red" }, wave()),
				beast("bear", 310, -440, 150, run(), "#5087ff"),
				[hid(8, "monkey", -336, -440, 70), put("backpack", -330, -490, 100)],
				put("basket", -222, -462, 110),
				put("banana", -146, -500, 70),
				put("banana", -74, -506, 70, 60),
				[hid(9, "monkey-face", 74, -444, 66), put("rock", 90, -500, 110)],
				[hid(10, "monkey-face", 240, -466, 70), put("camera", 240, -500, 76)],
			),
			foreground("backpack", "mushroom", "compass", "hedgehog", "hiking-boot"),
		],
	}),
}));
