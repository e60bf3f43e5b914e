import type { ComponentClass, ComponentSpec, NodeSpec, Picture } from "../../engine";
import type { ClickFindFrame } from "../../game/scripts/frames/find/ClickFindFrame";
import { framed } from "../kit/framed";
import type { IconName } from "../kit/icons";
import { itemOf, target } from "./clickScene";
import { type Placed, placedThing, put, type Things } from "./findScene";
import { ABOVE_STRIP, collected, propStrip } from "./propStrip";
import { stage } from "./stage";
import { group, Thing } from "./thing";

const GAP = 8;
/** The size of each of the two pictures, with its frame. */
const WIDTH = 738;
const HEIGHT = (ABOVE_STRIP.top - ABOVE_STRIP.bottom - GAP) / 2;
/** The middle of the upper picture, and of the lower one. */
const MIDDLES = [ABOVE_STRIP.top - HEIGHT / 2, ABOVE_STRIP.bottom + HEIGHT / 2] as const;

type Look = IconName | Picture;

/** A place where the two pictures differ. */
interface Difference extends Placed {
	readonly name: string;
	/** What stands there, in the upper picture and in the lower one; nothing where one of them lacks it. */
	readonly shown: readonly [Look | null, Look | null];
}

/**
 * What one picture shows and the other one doesn't: `name` stands in the strip when it has been found. A row or a hand
 * gives it its place.
 */
export function differs(
	name: string,
	upper: Look | null,
	lower: Look | null,
	x = 0,
	y = 0,
	size = 80,
	turn = 0,
): Difference {
	return { ...put((lower ?? upper) as Look, x, y, size, turn), name, shown: [upper, lower] };
}

/** Two pictures that are the same but for a few places. */
export interface PairScene {
	/** The backdrop of both; one 1200 wide shows things in a good size. */
	place: Picture;
	/** What stands behind the pictures. */
	ground: Picture;
	/** What both show, with the differences among it; the origin is the middle of a picture. */
	things: Things;
}

/** The scene, the table and the pictures of a level in which two pictures differ. */
export function pairScene(level: ComponentClass<ClickFindFrame>, scene: PairScene) {
	const things = scene.things.flat() as (Placed | Thing)[];
	const differences = things.filter((one): one is Difference => "shown" in one);
	const backdrop = framed(scene.place, WIDTH, HEIGHT);
	const pictures = MIDDLES.map((y, side) =>
		group(
			`picture${side}`,
			placedThing(put(backdrop, 0, 0, WIDTH), "backdrop"),
			things.flatMap((one, i) => drawn(one, side, i)),
		).at(0, y),
	);
	const targets = MIDDLES.flatMap((middle) =>
		differences.map((one, i) => target(i, { ...one, y: one.y + middle }, level)),
	);
	return {
		...stage({ place: scene.ground, things: [...pictures, group("click", targets)], beside: propStrip() }),
		...collected(
			differences.map((one) => ({ name: one.name, picture: itemOf(one) })),
			new level().props?.icons,
		),
	};
}

function drawn(one: Placed | Thing, side: number, i: number): NodeSpec[] {
	if (one instanceof Thing) return [side === 0 ? one : copyOf(one)];
	const what = "shown" in one ? (one as Difference).shown[side] : one.what;
	return what ? [placedThing({ ...one, what }, `thing${i}`)] : [];
}

/** A description is good for one node: the second picture gets descriptions of its own. */
function copyOf(spec: NodeSpec): NodeSpec {
	return {
		...spec,
		components: spec.components?.map((component): ComponentSpec => ({ ...component })),
		children: spec.children?.map(copyOf),
	};
}
