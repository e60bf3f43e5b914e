import type { NodeSpec } from "../../engine";
import { paleBehind } from "./atTheBack";
import { type FindScene, mapOf, type Placed, pictureOf, placedThing, put } from "./findScene";
import { afterwards, type LastWord, lastWord } from "./lastWord";
import { withLead } from "./lead";
import { collected, propStrip } from "./propStrip";
import { Thing } from "./thing";

/** Something that the player collects: its name stands in the strip, its hint in the panel's list. */
interface Wanted extends Placed {
	readonly spot: number;
	readonly name: string;
	readonly hint: string;
}

/** A thing to collect: its number, its name, a hint, and where it lies; a row or a hand gives it its place. */
export function wanted(
	spot: number,
	name: string,
	hint: string,
	what: Placed["what"],
	x = 0,
	y = 0,
	size = 70,
	turn?: number,
): Wanted {
	return { ...put(what, x, y, size, turn), spot, name, hint };
}

/** Where the strip ends the picture on tall phones. */
const STRIP_EDGE = -525;

/** What a find-and-collect scene is made of. */
export interface CollectScene extends FindScene {
	/** The path of the strip's pictures, as the level's script asks for it. */
	icons: string;
	/** Who says what when all has been found, if nothing comes afterwards: the head or the animal by its name. */
	lastWord?: LastWord;
	/** The row of the hint list that each spot ticks off; none: its own number. Spots may share a row. */
	rows?: readonly number[];
	/** What lies over the picture and doesn't pan: cards and the like. */
	over?: readonly NodeSpec[];
}

/**
 * A picture in which a set of things is collected: scene, hint list, and what the strip needs. Spread it into the
 * level's content. What is to be found belongs above the strip (see `ABOVE_STRIP`).
 */
export function collectScene({
	place,
	things: parts,
	lastWord: word,
	icons,
	rows,
	over = [],
	afterwards: last,
}: CollectScene) {
	const things = withLead(parts.flat() as (Placed | Thing)[]);
	const isWanted = (one: Placed | Thing): one is Wanted => !(one instanceof Thing) && one.spot !== undefined;
	const finds = things.filter(isWanted).sort((a, b) => a.spot - b.spot);
	const spots = finds.map((one) => {
		const spot = placedThing(one, `${one.spot}`);
		return one.later ? spot.hidden() : spot;
	});
	const others = things.filter((one) => !isWanted(one));
	// The finds lie over everything in the list, and are as far away as their neighbours.
	paleBehind(
		place,
		things.flatMap((one) => (isWanted(one) ? spots[finds.indexOf(one)] : one instanceof Thing ? one : [])),
		spots,
	);
	const standing = spots.filter((_, i) => !finds[i].held);
	const map = mapOf(place, others, spots, standing, STRIP_EDGE);
	const rowOf = (spot: number) => rows?.[spot - 1] ?? spot;
	const hints = finds.filter(
		(one, i) => finds.findIndex((first) => rowOf(first.spot) === rowOf(one.spot)) === i,
	);
	return {
		scene: [
			word ? map.holding(lastWord(things, word)) : map,
			...propStrip(),
			...over,
			...(last ? [afterwards(place, last)] : []),
		],
		hints: hints
			.sort((a, b) => rowOf(a.spot) - rowOf(b.spot))
			.map((one) => ({ id: rowOf(one.spot), content: one.hint, isRight: 1 })),
		...collected(
			finds.map((one) => ({ name: one.name, picture: pictureOf({ ...one, size: 80 }) })),
			icons,
		),
	};
}
