import { type ComponentClass, type ComponentSpec, Mask, type NodeSpec, type Picture } from "../../engine";
import type { ClickFindFrame } from "../../game/scripts/frames/find/ClickFindFrame";
import { breathe, cheer, type HeadName, type Look as Looks, type Motion, shock } from "../kit/figures";
import { FRAME, framed } from "../kit/framed";
import { type IconName, icon } from "../kit/icons";
import { markup, mirrored, picture } from "../kit/shapes";
import { signboard } from "../kit/things";
import { line } from "../level";
import { itemOf, target } from "./clickScene";
import { type Placed, pictureOf, placedThing, put, type Things } from "./findScene";
import { GROWN_UP, person } from "./people";
import { ABOVE_STRIP, collected, propStrip } from "./propStrip";
import { stage } from "./stage";
import { group, Thing } from "./thing";
import { words } from "./words";

const GAP = 8;
/** The size of each of the two pictures, with its frame. */
const WIDTH = 738;
const HEIGHT = (ABOVE_STRIP.top - ABOVE_STRIP.bottom - GAP) / 2;
/** The middle of the upper picture, and of the lower one. */
const MIDDLES = [ABOVE_STRIP.top - HEIGHT / 2, ABOVE_STRIP.bottom + HEIGHT / 2] as const;

/** A finger needs that much. */
const LEAST_TARGET = 84;

type Look = IconName | Picture;

/** A place where the two pictures differ. */
interface Difference extends Placed {
	readonly name: string;
	/** What stands there, in the upper picture and in the lower one; nothing where one of them lacks it. */
	readonly shown: readonly [Look | null, Look | null];
	/** How it looks in the strip, if not like what stands there. */
	readonly item?: Look;
	/** How high the place is that can be tapped, if it isn't square. */
	readonly high?: number;
}

/** Somebody who looks different in the lower picture. */
class Twin extends Thing {
	lower: Thing = this;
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

/** A place where something differs that the things themselves show: `item` stands for it in the strip. */
export function differsAt(
	name: string,
	item: Look,
	x: number,
	y: number,
	size = 80,
	high = size,
): Difference {
	return { ...put(item, x, y, size), name, shown: [null, null], item, high };
}

/** An icon that looks the other way. */
export const turned = (what: IconName, size = 100): Picture =>
	picture(`${what} turned`, size, size, () => mirrored(size, markup(icon(what, size))));

/** Somebody or something in the upper picture, and another one in the same place of the lower picture. */
export function instead(upper: Thing, lower: Thing): Thing {
	return Object.assign(new Twin(upper.name), upper, { lower });
}

/** A text that reads otherwise in the lower picture; `item` stands for it in the strip. */
export function reads(
	name: string,
	item: Look,
	[upper, lower]: readonly [string, string],
	x: number,
	y: number,
	[size, width, color = 0x5a3a22]: readonly [size: number, width: number, color?: number],
): readonly (Placed | Thing)[] {
	const text = (what: string) => words(what, size, [width, size * 1.4], color).at(x, y);
	return [instead(text(upper), text(lower)), differsAt(name, item, x, y, width, LEAST_TARGET)];
}

/** The same on a board of its own, which is as large as it needs. */
export function sign(
	name: string,
	item: Look,
	texts: readonly [string, string],
	x: number,
	y: number,
	{ size = 32, style = "wall", color }: { size?: number; style?: "wall" | "plaque"; color?: string } = {},
): readonly (Placed | Thing)[] {
	const width = Math.max(...texts.map((text) => text.length)) * size + 64;
	const board = signboard({ style, width, height: size + 36, color });
	const ink = style === "plaque" ? 0xffffff : undefined;
	return [put(board, x, y, width), ...reads(name, item, texts, x, y + 2, [size, width - 40, ink])];
}

/**
 * Where something is on a grown-up, or on a child: the share of the height, how far to the side, and how large. Who is
 * quite another one can be tapped from head to foot.
 */
const PARTS = {
	hat: [0.95, 0, 0.4],
	face: [0.76, 0, 0.44],
	chest: [0.42, 0, 0.4],
	feet: [0.07, 0, 0.36],
	hand: [0.3, 0.26, 0.36],
	all: [0.5, 0, 0.56],
} as const;

/** What is different about somebody in the lower picture: where, how it looks, and what stands for it in the strip. */
type Change = readonly [
	where: keyof typeof PARTS,
	look: Looks & { readonly head?: HeadName; readonly does?: Motion },
	item: Look,
];

/**
 * Somebody in both pictures, as large as one is at that place, with the differences that can be found on him by their
 * names in the strip. He marvels at finds nearby, and cheers with the others at the end.
 */
export function somebody(
	name: string,
	head: HeadName,
	x: number,
	foot: number,
	look: Looks = {},
	idle: Motion = breathe(),
	changes: Readonly<Record<string, Change>> = {},
): readonly (Placed | Thing)[] {
	const size = 0.5 - (foot + 90) * 0.0012;
	const made = (looks: Looks, its: HeadName, does: Motion) =>
		person(name, its, looks, { idle: does, marvels: shock(), cheers: cheer() }).at(x, foot).scaled(size);
	const all = Object.entries(changes);
	const { head: other = head, does = idle, ...changed } = Object.assign({}, ...all.map(([, [, one]]) => one));
	const upper = made(look, head, idle);
	const lower = all.length ? made({ ...look, ...changed }, other, does) : upper;
	return [
		all.length ? instead(upper, lower) : upper,
		...all.map(([what, [where, , item]]) => {
			const [up, aside, wide] = PARTS[where];
			const unit = GROWN_UP * size;
			const whole = where === "all";
			// Who has grown is as high as he is now.
			const high = size * Math.max(upper.height ?? 0, (whole && lower.height) || 0);
			const place = [Math.round(x + aside * unit), Math.round(foot + up * high)] as const;
			return differsAt(what, item, ...place, wide * unit, whole ? high : wide * unit);
		}),
	];
}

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
	/** Who has the last word when all has been found, what he says, and with which voice. */
	last?: readonly [who: string, text: string, voice: Parameters<typeof line>[3]];
}

/** The scene, the table and the pictures of a level in which two pictures differ. */
export function pairScene(level: ComponentClass<ClickFindFrame>, scene: PairScene) {
	const things = scene.things.flat() as (Placed | Thing)[];
	const differences = things.filter((one): one is Difference => "shown" in one);
	const backdrop = framed(scene.place, WIDTH, HEIGHT, { floor: scene.floor });
	const pictures = MIDDLES.map((y, side) =>
		group(
			`picture${side}`,
			placedThing(put(backdrop, 0, 0, WIDTH), "backdrop"),
			// Who jumps, snores or carries something large at the edge stays within the frame.
			group(
				"seen",
				things.flatMap((one, i) => drawn(one, side, i)),
			)
				.size(WIDTH - 2 * FRAME, HEIGHT - 2 * FRAME)
				.with(Mask),
		).at(0, y),
	);
	const targets = MIDDLES.flatMap((middle) =>
		differences.map((one, i) => {
			const { width, height } = pictureOf(one);
			const high = one.high ?? (one.size * height) / width;
			const made = target(i, { ...one, y: one.y + middle }, level);
			return made.size(made.width ?? 0, Math.max(high, LEAST_TARGET));
		}),
	);
	const { last } = scene;
	return {
		...stage({
			place: scene.ground,
			things: [...pictures, group("click", targets)],
			bubbles: last ? [last[0]] : [],
			beside: propStrip(),
		}),
		...collected(
			differences.map((one) => ({ name: one.name, picture: itemOf({ what: one.item ?? one.what }) })),
			new level().props?.icons,
		),
		speech: last ? [line(1, ...last)] : [],
		// The lower picture alone makes curious, and tells no difference.
		card: { at: [0, MIDDLES[1]], width: WIDTH - 2 * FRAME - 10 } as const,
	};
}

function drawn(one: Placed | Thing, side: number, i: number): NodeSpec[] {
	if (one instanceof Thing) {
		if (side === 1) return [one instanceof Twin ? one.lower : copyOf(one)];
		// Whoever is called by name is the one in the lower picture.
		return [Object.assign(one, { name: `${one.name} above` })];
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
