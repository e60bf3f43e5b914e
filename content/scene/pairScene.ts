import {
	type ComponentClass,
	type ComponentSpec,
	Mask,
	type NodeSpec,
	type Picture,
	ref,
} from "../../engine";
import type { ClickFindFrame } from "../../game/scripts/frames/find/ClickFindFrame";
import { Differing } from "../../game/scripts/frames/find/Differing";
import { StandsFor } from "../../game/scripts/frames/find/StandsFor";
import { LOWER, TallPictures } from "../../game/scripts/toolkit/TallPictures";
import { FRAME, framed } from "../kit/framed";
import { line } from "../level";
import { itemOf, target } from "./clickScene";
import { type Difference, type Endings, LEAST_TARGET, Twin } from "./differences";
import { type Placed, pictureOf, placedThing, put, type Things } from "./findScene";
import { groundShadows } from "./groundShadows";
import { standInFrame } from "./inFrame";
import type { LastWord } from "./lastWord";
import { ABOVE_STRIP, collected, propStrip } from "./propStrip";
import { stage } from "./stage";
import { deepFind, group, Thing } from "./thing";
import { spanOf, wholeFigures } from "./wholeFigures";

const GAP = 8;
/** The size of each of the two pictures, with its frame. */
const WIDTH = 738;
const HEIGHT = (ABOVE_STRIP.top - ABOVE_STRIP.bottom - GAP) / 2;
/** Nothing stands nearer to the wall than that. */
const BY_THE_WALL = 30;
/** The middle of the upper picture, and of the lower one. */
const MIDDLES = [ABOVE_STRIP.top - HEIGHT / 2, ABOVE_STRIP.bottom + HEIGHT / 2] as const;

/** Two pictures that are the same but for a few places. */
export interface PairScene {
	/** The backdrop of both; one 1200 wide shows things in a good size. */
	place: Picture;
	/** Where its floor begins, as a share of the height from above. */
	floor?: number;
	/** What stands behind the pictures. */
	ground: Picture;
	/** What both show, with the differences among it; the origin is the middle of a picture. */
	things: Things;
	/** Who says what when all has been found. */
	lastWord?: LastWord;
	/** What the others do then, and he himself; who isn't named goes on as he was. */
	endings?: Endings;
	/** Who else has to be seen then, however far he stands from the speaker. */
	alsoSeen?: string;
}

/** The scene, the table and the pictures of a level in which two pictures differ. */
export function pairScene(level: ComponentClass<ClickFindFrame>, scene: PairScene) {
	const things = scene.things.flat() as (Placed | Thing)[];
	const differences = things.filter((one): one is Difference => "shown" in one);
	const backdrop = seenThrough(scene);
	const [upper, lower] = [0, 1].map((side) => things.flatMap((one, i) => drawn(one, side, i, scene.endings)));
	standInFrame(scene.place, { width: WIDTH, height: HEIGHT, floor: scene.floor, above: 130 }, upper);
	const ground = { from: (0.5 - (scene.floor ?? 0.5)) * HEIGHT - BY_THE_WALL, to: -HEIGHT / 2 };
	const pictures = MIDDLES.map((y, side) =>
		group(
			`picture${side}`,
			placedThing(put(backdrop, 0, 0, WIDTH), "backdrop"),
			// Who jumps, snores or carries something large at the edge stays within the frame.
			group("seen", groundShadows(scene.place, side ? lower : upper, ground), side ? lower : upper)
				.size(WIDTH - 2 * FRAME, HEIGHT - 2 * FRAME)
				.with(Mask),
		).at(0, y),
	);
	const targets = MIDDLES.flatMap((middle, side) =>
		differences.map((one, i) => {
			const { width, height } = pictureOf(one);
			const high = one.high ?? (one.size * height) / width;
			const { x, y } = (side === 0 && one.above) || one;
			const made = target(i, { ...one, x, y: y + middle }, level);
			const { ringed } = one;
			if (ringed) made.holding(group("ringed").at(ringed.x, ringed.y).size(ringed.size, ringed.size));
			const [whoAbove, whoBelow = whoAbove] = [one.of ?? []].flat();
			const who = side ? whoBelow : whoAbove && above(whoAbove);
			const shown = deepFind([upper, lower][side], who ?? `thing${things.indexOf(one)}`);
			if (shown) made.with(StandsFor, { thing: ref(shown), isPart: !!one.of });
			return made.size(made.width ?? 0, Math.max(high, LEAST_TARGET));
		}),
	);
	const { lastWord } = scene;
	const over = group("click", targets);
	over.with(Differing, { pictures: pictures.map((one) => ref(one)) });
	over.with(TallPictures, {
		pictures: pictures.map((one) => ref(one)),
		over: ref(over),
		backdrop: (more: number) => seenThrough(scene, more),
		about: aboutWhom(lower, scene),
	});
	return {
		...stage({
			place: scene.ground,
			isCovered: true,
			things: [...pictures, over],
			bubbles: lastWord ? [lastWord[0]] : [],
			beside: propStrip(),
		}),
		...collected(
			differences.map((one) => ({ name: one.name, picture: itemOf({ what: one.item ?? one.what }) })),
			new level().props?.icons,
		),
		speech: lastWord ? [line(1, ...lastWord)] : [],
	};
}

/** The place in its frame, which may be higher than usual: the things stand near its middle all the same. */
function seenThrough({ place, floor = 0.5 }: PairScene, more = 0): Picture {
	const usual = HEIGHT - 2 * FRAME;
	return framed(place, WIDTH, HEIGHT + more, {
		floor: (floor * usual + (0.5 + LOWER) * more) / (usual + more),
	});
}

/** So wide a part of the lower picture is seen when it has come near. */
const [NEAR, ASIDE] = [520, 40];

/** What the last word is about: whoever says it, and those who do something else then, as far as they stand nearby. */
function aboutWhom(lower: readonly NodeSpec[], { lastWord, endings = {}, alsoSeen }: PairScene) {
	const spanCalled = (name: string) => spanOf(deepFind(lower, name) ?? { name });
	let [left, right] = lastWord ? spanCalled(lastWord[0]) : [0, 0];
	const include = (name: string, most = Number.POSITIVE_INFINITY) => {
		const [from, to] = spanCalled(name);
		const [first, last] = [Math.min(left, from), Math.max(right, to)];
		if (last - first <= most) [left, right] = [first, last];
	};
	for (const name of Object.keys(endings)) if (name !== alsoSeen) include(name, NEAR);
	if (alsoSeen) include(alsoSeen);
	const edge = WIDTH / 2 - FRAME;
	const least = Math.max(NEAR, right - left + ASIDE);
	const [from, to] = wholeFigures(lower, [left, right], least, [-edge, edge]);
	return { x: (from + to) / 2, width: to - from };
}

const above = (name: string) => `${name} above`;

function drawn(one: Placed | Thing, side: number, i: number, endings: Endings = {}): NodeSpec[] {
	if (one instanceof Thing) {
		if (side === 1) return [one instanceof Twin ? one.lower(endings) : copyOf(one)];
		// Whoever is called by name is the one in the lower picture.
		return [Object.assign(one, { name: above(one.name) })];
	}
	const what = "shown" in one ? (one as Difference).shown[side] : one.what;
	return what ? [placedThing({ ...one, what }, `thing${i}`)] : [];
}

/** A description is good for one node: the second picture gets descriptions of its own. */
function copyOf(spec: NodeSpec): NodeSpec {
	return {
		...spec,
		name: spec.name?.replace(/ above$/, ""),
		components: spec.components?.map((component): ComponentSpec => ({ ...component })),
		children: spec.children?.map(copyOf),
	};
}
