import { call } from "../../engine";
import { MainUI } from "../../game/UIPrefabs/MainUI";
import { cheer, creature, dance, laugh, skeleton } from "../kit/figures";
import { stage } from "../kit/places";
import { DROP } from "../kit/ui";
import { person } from "../scene/people";
import { figure, Thing, thing } from "../scene/thing";
import { gameName } from "./gameName";
import { button, pinned, round } from "./parts";

const cactus = skeleton("cactus", creature("cactus", { size: 250, legs: "#ff7a3d", marks: false }), {
	idle: dance({ length: 1.2 }),
});

export default new Thing("MainUI")
	.fillsScreen()
	.with(MainUI)
	.holding(
		thing("main_bg", stage({ without: ["footlights"] })).scaled(1.05),
		figure("cactus", cactus, "idle").at(-250, -258),
		person("granny", "old-woman", { clothes: "sporty", top: "purple", shoes: "red" }, { idle: dance() }).at(
			-92,
			-285,
		),
		person(
			"tutu",
			"man-beard",
			{ clothes: "frock", top: "pink", pattern: "dots", shoes: "white" },
			{ idle: cheer() },
		).at(100, -285),
		person(
			"santa",
			"santa-claus",
			{ clothes: "trunks", top: "red", pattern: "flowers", build: "small" },
			{ idle: laugh() },
		).at(268, -275),
		gameName().at(0, 385),
		button("play", "开始游戏", call("", MainUI, "clickPlayBtn"), { width: 400, height: 136, size: 62 }).at(
			0,
			-445 + DROP,
		),
		pinned(round("set", "gear", call("", MainUI, "clickSetBtn"), 92), { right: 26, top: 26 }),
	);
