import { type Clip, Label, Layout, type NodeSpec, type Picture } from "../../engine";
import { voice } from "../kit/sounds";
import { countPill } from "../kit/ui";
import { type LineMatchId, linePairs, pairSound } from "../tables/linePairs";
import { stillMap } from "./findScene";
import { group, Thing, thing } from "./thing";

const ITEM = { width: 272, height: 84 };
const GAP = 12;
/** The upper edge of the columns, beneath the panel. */
const TOP = 480;
/** Where the columns end at the sides; their items' lines end at the inner edge, a width away. */
const EDGE = 362;

/** The scene and the voices of a level in which what belongs together is joined by lines. */
export function lineMatch(id: LineMatchId, place: Picture): { scene: NodeSpec[]; clips: Clip[] } {
	const map = stillMap(
		place,
		group("lineNode"),
		column("content1", -EDGE),
		column("content2", EDGE),
		item("item_left", 0),
		item("item", 1),
	);
	const clips = linePairs[id].flatMap((pair, i) => [
		voice(pairSound(id, i, 0), pair[0], "narrator"),
		voice(pairSound(id, i, 1), pair[1], "woman"),
	]);
	return { scene: [map], clips };
}

function column(name: string, x: number): Thing {
	return new Thing(name).at(x, TOP).anchor(0.5, 1).with(Layout, { kind: "column", spacingY: GAP });
}

/** What an item is made from; it has its origin at the outer edge. */
function item(name: string, anchorX: 0 | 1): Thing {
	const words = new Thing("label")
		.size(ITEM.width - 28, ITEM.height - 24)
		.tinted(0x4a2c18)
		.with(Label, { size: 34, shrink: true });
	return thing(name, countPill(ITEM.width, ITEM.height)).anchor(anchorX, 0.5).holding(words).hidden();
}
