import { meets, type Node } from "../../../../engine";
import { faceOf } from "../../toolkit/worthSeeing";

/**
 * Lets somebody stand before the people who hide him; what he sits at or stands behind stays before him. Gives the way back.
 */
export function stepForward(who: Node | null): () => void {
	const beside = who?.parent?.children ?? [];
	if (!who || !faceOf(who)) return () => {};
	const place = who.siblingIndex;
	const box = who.ownWorldBox();
	let front = place;
	for (const [i, one] of beside.entries()) {
		if (i <= place || !one.inPlay || one.zIndex !== who.zIndex || !meets(one.ownWorldBox(), box)) continue;
		if (!faceOf(one)) break;
		front = i;
	}
	if (front === place) return () => {};
	const next = beside[place + 1];
	who.siblingIndex = front;
	return () => {
		if (!who.valid || !next.valid || next.parent !== who.parent) return;
		const at = next.siblingIndex;
		who.siblingIndex = who.siblingIndex < at ? at - 1 : at;
	};
}
