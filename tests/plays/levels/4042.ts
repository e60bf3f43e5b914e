import type { Play } from "../../support/play";

/** Each item with who takes it; the later ones come out of the earlier ones. */
const MOVES = [
	["2jintiao", "gifts"],
	["11renshendai", "gifts"],
	["Darg/deed", "nv1"],
	["Darg/carKey", "nan1"],
	["Darg/chain", "nan1"],
	["Darg/qian", "baobiao"],
	["7left", "nan1"],
	["Darg/11renshen", "nv1"],
	["Darg/hat", "nv1"],
	["Darg/soap", "nv1"],
] as const;

export async function won(play: Play): Promise<void> {
	for (const [item, taker] of MOVES) {
		await play.untilOpen();
		await play.drag(item, taker);
	}
}
