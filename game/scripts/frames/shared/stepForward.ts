import { meets, type Node, type Rect } from "../../../../engine";
import { faceOf, overlap } from "../../toolkit/worthSeeing";

/** So much of a face may be covered; and how wide a figure is, as a share of its box. */
const [HIDDEN, SLIM] = [0.35, 0.7];

function bodyOf(figure: Node): Rect {
	const { x, y, width, height } = figure.ownWorldBox();
	return { x: x + ((1 - SLIM) / 2) * width, y, width: SLIM * width, height };
}

/** Whether a figure would cover the face of another one, which doesn't hide its face. */
function wouldHide(figure: Node, other: Node): boolean {
	const covers = (one: Node, face: Rect | null) => !!face && overlap(face, bodyOf(one)) > HIDDEN;
	return covers(figure, faceOf(other)) && !covers(other, faceOf(figure));
}

/** Those who stand before others for now, and what belongs before them. */
const away = new WeakMap<Node, readonly Node[]>();

/**
 * Lets a figure stand before others that hide it; what it sits at or stands behind stays before it. Gives the way back, which
 * leads to its own place, also when others have stepped forward and back meanwhile.
 */
export function stepForward(who: Node | null): () => void {
	const beside = who?.parent?.children ?? [];
	if (!who || !faceOf(who) || away.has(who)) return () => {};
	const place = who.siblingIndex;
	const box = who.ownWorldBox();
	let front = place;
	for (const [i, one] of beside.entries()) {
		if (i <= place || !one.inPlay || one.zIndex !== who.zIndex || !meets(one.ownWorldBox(), box)) continue;
		if (!faceOf(one) || wouldHide(who, one)) break;
		front = i;
	}
	if (front === place) return () => {};
	const above = beside.filter((one, i) => (away.has(one) ? !away.get(one)?.includes(who) : i > place));
	away.set(who, above);
	who.siblingIndex = front;
	return () => {
		away.delete(who);
		if (!who.valid) return;
		const next = who.parent?.children.find((one) => above.includes(one) && !away.has(one));
		if (!next) return;
		const at = next.siblingIndex;
		who.siblingIndex = who.siblingIndex < at ? at - 1 : at;
	};
}
