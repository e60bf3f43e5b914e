import { group, Thing } from "../scene/thing";
import { rgb, text } from "./parts";

/** The letters of the game's name: colour, size, place, turn. */
const LETTERS = [
	["脑", "#ff6a4d", 190, -112, 92, 7],
	["洞", "#ffb320", 190, 108, 100, -6],
	["小", "#2fb985", 148, -168, -92, -5],
	["剧", "#4a8cff", 148, 0, -80, 4],
	["场", "#b06be8", 148, 168, -92, -7],
] as const;

/** The game's name in large letters, around its middle. */
export function gameName(): Thing {
	const letters = LETTERS.map(([letter, color, size, x, y, turn]) =>
		new Thing(letter)
			.at(x, y)
			.turned(turn)
			.holding(
				text("shadow", letter, { size, color: "#5b2018", outline: { color: rgb("#5b2018"), width: 34 } }).at(
					0,
					-8,
				),
				text("face", letter, { size, color, outline: { color: 0xffffff, width: 20 } }),
			),
	);
	return group("title", letters);
}
