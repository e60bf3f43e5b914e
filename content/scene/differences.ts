import { middleShown, Node, type Picture, type Point, Skeleton } from "../../engine";
import {
	breathe,
	HAND,
	type HeadName,
	isAsleep,
	LEFT_HAND,
	type Look as Looks,
	type Motion,
	type Motions,
	nod,
} from "../kit/figures";
import type { IconName } from "../kit/icons";
import { signboard } from "../kit/things";
import { type Placed, put } from "./findScene";
import { GROWN_UP, person } from "./people";
import { Thing } from "./thing";
import { words } from "./words";

/** A finger needs that much. */
export const LEAST_TARGET = 84;

type Look = IconName | Picture;

/** A place where the two pictures differ. */
export interface Difference extends Placed {
	readonly name: string;
	/** What stands there, in the upper picture and in the lower one; nothing where one of them lacks it. */
	readonly shown: readonly [Look | null, Look | null];
	/** How it looks in the strip, if not like what stands there. */
	readonly item?: Look;
	/** How high the place is that can be tapped, if it isn't square. */
	readonly high?: number;
	/** Where it is in the upper picture, if elsewhere. */
	readonly above?: Pick<Placed, "x" | "y">;
	/** Who has it on him, by his name, or by one name for each picture: only what is seen of him is felt. */
	readonly of?: string | readonly [upper: string, lower: string];
	/** What is ringed of it, if not all: where, counted from its middle, and how large. */
	readonly ringed?: Point & { readonly size: number };
}

/** What people in the lower picture do when all has been found, by their names. */
export type Endings = Readonly<Record<string, Motion>>;

/** Somebody who is another one in the lower picture. */
export class Twin extends Thing {
	/** Makes the one in the lower picture. */
	lower: (endings: Endings) => Thing = () => this;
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
	of?: Difference["of"],
): Difference {
	return { ...put(item, x, y, size), name, shown: [null, null], item, high, of };
}

/** Somebody or something in the upper picture, and another one in the same place of the lower picture. */
export function instead(upper: Thing, lower: Thing): Thing {
	return twin(upper, () => lower);
}

const twin = (upper: Thing, lower: Twin["lower"]) => Object.assign(new Twin(upper.name), upper, { lower });

/** A text that reads otherwise in the lower picture; `item` stands for it in the strip. */
export function reads(
	name: string,
	item: Look,
	[upper, lower]: readonly [string, string],
	x: number,
	y: number,
	[size, width, color = 0x5a3a22]: readonly [size: number, width: number, color?: number],
): readonly (Placed | Thing)[] {
	const own = `text of ${name}`;
	const text = (what: string) => words(what, size, [width, size * 1.4], color, own).at(x, y);
	return [instead(text(upper), text(lower)), differsAt(name, item, x, y, width, LEAST_TARGET, own)];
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

/** Where somebody has a thing in his hand while he stands there. */
function handOf({ components, x, y, scaleX, scaleY }: Thing): Point | undefined {
	const node = Object.assign(new Node(), { x, y, scaleX, scaleY });
	const figure = node.add(Skeleton);
	Object.assign(figure, components.find(({ type }) => type === Skeleton)?.settings);
	const thing = figure.posed().find(({ name }) => name === HAND || name === LEFT_HAND);
	return thing && node.toWorld(middleShown(thing));
}

/** The same with a part that is ringed, and can be tapped where it lies beyond the rest. */
function reachingTo(one: Difference, part: Point, size: number): Difference {
	const across = [one.x - one.size / 2, one.x + one.size / 2, part.x - size / 2, part.x + size / 2];
	const high = one.high ?? one.size;
	const up = [one.y - high / 2, one.y + high / 2, part.y - size / 2, part.y + size / 2];
	const [left, right, low, top] = [
		Math.min(...across),
		Math.max(...across),
		Math.min(...up),
		Math.max(...up),
	];
	const [x, y] = [(left + right) / 2, (low + top) / 2];
	return {
		...one,
		x,
		y,
		size: right - left,
		high: top - low,
		above: undefined,
		ringed: { x: part.x - x, y: part.y - y, size },
	};
}

/**
 * What is different about somebody in the lower picture: where, how it looks, and what stands for it in the strip. Who
 * `does` something else there can be tapped from head to foot. Where his stance brings it elsewhere, `at` tells the place.
 */
type Change = readonly [
	where: keyof typeof PARTS,
	look: Looks & { readonly head?: HeadName; readonly does?: Motion },
	item: Look,
	at?: readonly [x: number, y: number],
];

/**
 * Somebody in both pictures, as large as one is at that place, with the differences that can be found on him by their
 * names in the strip. He nods at finds nearby, unless his hands are full, with his own face, which may be what differs.
 * In the end he stays as he is, so that the last word still has its picture, unless the scene has an ending for him.
 * Whose story it is may be `larger`.
 */
export function somebody(
	name: string,
	head: HeadName,
	x: number,
	foot: number,
	look: Looks = {},
	idle: Motion = breathe(),
	changes: Readonly<Record<string, Change>> = {},
	larger = 1,
): readonly (Placed | Thing)[] {
	const size = (0.5 - (foot + 90) * 0.0012) * larger;
	const made = (looks: Looks, its = head, more: Motions = {}) =>
		person(name, its, looks, {
			idle,
			...(!isAsleep(idle) && !idle.carries && { marvels: nod({ face: looks.face ?? "plain" }) }),
			...more,
		})
			.at(x, foot)
			.scaled(size);
	const all = Object.entries(changes);
	const { head: other, does, ...changed }: Change[1] = Object.assign({}, ...all.map(([, [, one]]) => one));
	const upper = made(look);
	const lower = ({ [name]: cheers }: Endings = {}) =>
		// Another face alone changes nothing about the hands: nobody looks for what isn't counted.
		made(
			{ ...look, ...changed, self: { head, look, name }, ...(!does && { handsAs: look.face ?? "plain" }) },
			other,
			{
				...(does && { idle: does }),
				...(cheers && { cheers }),
			},
		);
	return [
		twin(upper, lower),
		...all.map(([what, [part, { does: acts }, item, at]]) => {
			const where = acts ? "all" : part;
			const [up, right, wide] = PARTS[where];
			const aside = look.holdsIn === "left" ? -right : right;
			const unit = GROWN_UP * size;
			const whole = where === "all";
			// Who has grown is as high as he is now.
			const high = size * Math.max(upper.height ?? 0, (whole && lower().height) || 0);
			const [above, below] = part === "hand" && !at ? [handOf(upper), handOf(lower())] : [];
			const held = below ?? above;
			const usual = [Math.round(x + aside * unit), Math.round(foot + up * high)] as const;
			const place = at ?? (held ? ([held.x, held.y] as const) : usual);
			// Who lies is as wide as he is long.
			const broad = whole && look.pose === "lies" ? size * GROWN_UP : wide * unit;
			const differs = {
				...differsAt(what, item, ...place, broad, whole ? high : wide * unit),
				above,
				of: name,
			};
			if (!acts || part === "all" || at) return differs;
			// All of him can be tapped, but what he is found by is ringed.
			const [partUp, , partWide] = PARTS[part];
			return reachingTo(differs, held ?? { x, y: foot + partUp * high }, partWide * unit);
		}),
	];
}
