import type { Node } from "../../../../engine";
import { Tools } from "../../utils/Tools";

/** Greys the hearts of a row that are lost. */
export function drawHearts(row: Node | null | undefined, left: number): void {
	for (const [i, heart] of (row?.children ?? []).entries()) Tools.setSpriteGray(heart, i >= left);
}
