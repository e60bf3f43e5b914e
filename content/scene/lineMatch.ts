import { type Clip, Label, Layout, type NodeSpec, type Picture } from "../../engine";
import { voice } from "../kit/sounds";
import { countPill } from "../kit/ui";
import { type LineMatchId, linePairs, pairSound } from "../tables/linePairs";
import { stillMap } from "./findScene";
import { group, Thing, thing } from "./thing";

const ITEM = { width: 272, height: 84 };
const GAP = 12;
/** The middle of the columns, between the panel's bars: eleven pairs fit. */
const MIDDLE = 5;
/** Where the columns end at the sides. */
const EDGE = 362;

/**
 * The scene and the voices of a level in which what belongs together is joined by lines. They end at the inner edges
 * of the items: `lineEnd` says, as the level's script does, how many widths that is from an item's origin.
 */
export function lineMatch(
	id: LineMatchId,
	place: Picture,
	lineEnd = 1,
): { scene: NodeSpec[]; clips: Clip[] } {
	const side = EDGE - (1 - lineEnd) * ITEM.width;
	const map = stillMap(
		place,
		group("lineNode"),
		column("content1", -side),
		column("content2", side),
		item("item_left", 1 - lineEnd),
		item("item", lineEnd),
	);
	const clips = linePairs[id].flatMap((pair, i) => [
		voice(pairSound(id, i, 0), pair[0], "narrator"),
		voice(pairSound(id, i, 1), pair[1], "woman"),
	]);
	return { scene: [map], clips };
}

function column(name: string, x: number): Thing {
	return new Thing(name).at(x, MIDDLE).with(Layout, { kind: "column", spacingY: GAP, grow: true });
}

/** What an item is made from. */
function item(name: string, anchorX: number): Thing {
	const words = new Thing("label")
		.size(ITEM.width - 28, ITEM.height - 24)
		.tinted(0x4a2c18)
		.with(Label, { size: 34, shrink: true });
	return thing(name, countPill(ITEM.width, ITEM.height)).anchor(anchorX, 0.5).holding(words).hidden();
}
