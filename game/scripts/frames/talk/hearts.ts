import { type Node, Sprite } from "../../../../engine";

/** Greys the hearts of a row that are lost. */
export function drawHearts(row: Node | null | undefined, left: number): void {
	for (const [i, heart] of (row?.children ?? []).entries()) {
		const sprite = heart.get(Sprite);
		if (sprite) sprite.gray = i >= left;
	}
}
