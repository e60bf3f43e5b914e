import { at, type Markup } from "../../shapes";
import { lot } from "../../variety";
import { type DrapeAt, drapeAt } from "../drape";
import type { Site } from "../place";
import { screensOf, WIDTH } from "../sizes";
import { isFreeAbove } from "./free";
import { SEEN_FROM } from "./parts";
import { PIECES, type PieceName } from "./pieces";
import { ROOFS, type RoofName, windowIn } from "./roofs";

// Each room has one large thing below its ceiling, where only tall phones look: it tells what kind of room it is.

/** What a room may have up there. */
export type AloftName = PieceName | RoofName | "drape";

interface Hung {
	readonly piece: PieceName;
	/** Its middle. */
	readonly x: number;
	/** Where what it is drawn at a height of 0 comes to lie. */
	readonly y: number;
	readonly size: number;
}

/** What it has: a piece on each of its screens, a roof that is seen, or a curtain in a corner. */
export type Aloft =
	{ readonly roof: RoofName } | { readonly drape: DrapeAt } | { readonly hung: readonly Hung[] };

/** Where the largest pieces end, and ordinary phones begin. */
const FOOT = 298;
const SIZES = [0.64, 0.52, 0.42] as const;
/** So far from the middle of a screen they may reach. */
const REACH = 374;

const isRoof = (name: AloftName): name is RoofName => name in ROOFS;
const isPiece = (name: AloftName): name is PieceName => name in PIECES;

/** What is bright by night: a lamp, or a window to the sky. */
const shines = (name: AloftName) => isRoof(name) || (isPiece(name) && PIECES[name].isLamp);

/** Finds something for which the level leaves room: the large before the small. A room that is seen only at night has something bright. */
export function aloftOf(site: Site, names: readonly AloftName[], prefersLamps = false): Aloft | undefined {
	const { variety, width, plain, coveredAbove } = site;
	if (coveredAbove) return;
	const inTurn = names
		// At night a large lamp is best.
		.map((name, i) => ({
			name,
			turn: lot(variety, 80 + i) - (prefersLamps && shines(name) ? 1 : 0),
		}))
		.sort((a, b) => a.turn - b.turn)
		.map(({ name }) => name);
	// Among what hangs there, a player would look for things.
	if (plain) {
		const roof = inTurn.find(isRoof);
		return roof && canHaveRoof(site) ? { roof } : undefined;
	}
	const pieces = inTurn.filter(isPiece);
	const middles = screensOf(width).map((screen) => width / 2 + screen * WIDTH);
	for (const name of inTurn) {
		if (isPiece(name)) {
			if (middles.some((middle) => SIZES.some((size) => place(site, name, middle, size)))) break;
			continue;
		}
		if (name === "drape") {
			const drape = width === WIDTH && drapeAt(site);
			if (drape) return { drape };
		} else if (canHaveRoof(site) && isSeen(site, name)) return { roof: name };
	}
	const hung: Hung[] = [];
	for (const middle of middles) {
		const left = pieces.filter((name) => !hung.some(({ piece }) => piece === name));
		for (const size of SIZES) {
			const one = first(left, (name) => place(site, name, middle, size));
			if (!one) continue;
			hung.push(one);
			break;
		}
	}
	return hung.length ? { hung } : undefined;
}

function first<T, R>(list: readonly T[], find: (one: T) => R | undefined): R | undefined {
	for (const one of list) {
		const found = find(one);
		if (found) return found;
	}
	return;
}

/** Whether a room can lie under a roof: one sees all of it, and not only a part. */
const canHaveRoof = ({ width, hiddenAbove }: Site) => width === WIDTH && !hiddenAbove;

/** Whether nothing is before the window of a roof. */
function isSeen(site: Site, roof: RoofName): boolean {
	const { x, y, width, height } = windowIn(site, roof);
	return isFreeAbove(site, x, width / 2, y + height / 2 + 20);
}

/** Where such a piece would hang, if nothing is in its way. */
function place(site: Site, piece: PieceName, middle: number, size: number): Hung | undefined {
	const { inFront, ownLamp, lamps, variety, hiddenAbove } = site;
	const { wide, foot, unless, isLamp } = PIECES[piece];
	if (isLamp && (ownLamp || lamps)) return;
	const said = inFront.map(({ name = "" }) => name.replace(/[A-Z]/g, " $&")).join(" ");
	if (unless && new RegExp(`\\b(${unless})`, "i").test(said)) return;
	const half = wide * size;
	const far = Math.min(170, Math.max(40, REACH - half)) * (lot(variety, 77) < 0.5 ? -1 : 1);
	const low = hiddenAbove ? hiddenAbove + (foot - SEEN_FROM) * size : FOOT - (SIZES[0] - size) * 250;
	const aside = [far, -far, far / 2, -far / 2, 0].find((x) => isFreeAbove(site, middle + x, half, low));
	return aside === undefined
		? undefined
		: { piece, x: Math.round(middle + aside), y: Math.round(low - foot * size), size };
}

/** Draws what hangs there. */
export const drawAloft = (site: Site): Markup =>
	site.aloft && "hung" in site.aloft
		? site.aloft.hung.map(({ piece, x, y, size }) => at(x, y, PIECES[piece].draw(site), size)).join("")
		: "";

/** Where its own light is, if it is a lamp. */
export const lampsAloft = ({ aloft }: Site): { x: number; y: number }[] =>
	aloft && "hung" in aloft
		? aloft.hung
				.filter(({ piece }) => PIECES[piece].isLamp)
				.map(({ x, y, size }) => ({ x, y: Math.round(y + 160 * size) }))
		: [];

/** On which side of the middle it is. */
export function sideOf({ width }: Site, aloft: Aloft): number {
	if ("drape" in aloft) return aloft.drape.side;
	return "hung" in aloft && (aloft.hung[0]?.x ?? 0) > width / 2 ? 1 : -1;
}
