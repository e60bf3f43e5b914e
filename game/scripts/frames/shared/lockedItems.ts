import { holds, type Node } from "../../../../engine";
import { Collision } from "../../toolkit/Collision";
import { middleOf } from "../../toolkit/reach";

/** The opacity of items that can't be taken just now. */
const LOCKED = 165;

/** What the player could take out of the trays of a level; not who only stands at the edge of one. */
function itemsOf(level: Node): Node[] {
	const shown = level.descendants().filter(({ inPlay }) => inPlay);
	const boxes = shown.filter(({ name }) => name === "tray").map((tray) => tray.ownWorldBox());
	const lies = (one: Node) => boxes.some((box) => holds(box, middleOf(one)));
	return shown.filter((one) => one.name === "propList" || (one.get(Collision) && lies(one)));
}

/** Lets the things in the trays pale: they can't be taken now. Gives what brings them back. */
export function lockItems(level: Node): () => void {
	const items = itemsOf(level).filter(({ opacity }) => opacity === 255);
	for (const one of items) one.opacity = LOCKED;
	return () => {
		for (const one of items) if (one.valid) one.opacity = 255;
	};
}
