import type { Play } from "../../support/play";

/** Each item with who takes it; the later ones come out of the earlier ones. */
const MOVES = [
	["Touch/2jintiao", "baobiao"],
	["Touch/11renshendai", "gifts"],
	["Touch/deed", "nv1"],
	["Touch/carKey", "nan1"],
	["Touch/chain", "nan1"],
	["Touch/qian", "baobiao"],
	["Touch/7left", "nan1"],
	["Touch/11renshen", "nv1"],
	["Touch/hei_si", "nv1"],
	["Touch/soap", "nv1"],
] as const;

export async function won(play: Play): Promise<void> {
	for (const [item, taker] of MOVES) {
		await play.untilOpen();
		await play.drag(item, taker);
	}
}
