import type { Picture } from "../../engine";
import type { IconName } from "./iconNames";
import { icon } from "./icons";
import { at, drawing, hang } from "./shapes";

/** What lies in a heap: where its middle is, from the upper left corner, how wide it is, and how it is turned. */
type Piece = readonly [what: IconName | Picture, x: number, y: number, size: number, turn?: number];

/** Things thrown over each other, the last one on top. */
export const pile = (name: string, width: number, height: number, ...pieces: readonly Piece[]): Picture =>
	drawing(name, width, height, () =>
		pieces
			.map(([what, x, y, size, turn = 0]) => {
				const one = typeof what === "string" ? icon(what, size) : what;
				return at(x, y, hang(one, 0, 0, size / one.width), 1, turn);
			})
			.join(""),
	);
