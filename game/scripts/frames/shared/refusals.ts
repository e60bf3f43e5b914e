/**
 * What a level says when an item is refused, by the numbers of its lines; several are said in turn, but to a press only the
 * first. `{ dog: 31 }` is for every item that the dog refuses, `"bone>cat"` for the bone refused by the cat, `"bone>"` for the
 * bone anywhere, and `">"` for everything else; `">cat"` is for an empty hand that presses the cat. The line says who speaks: it
 * needn't be the target.
 */
export type Refusals = Readonly<Record<string, number | readonly number[]>>;

/** Between an item and its target. */
const TO = ">";

/** The lines for an item and its target: the most exact ones, or none but those about that very item. */
export function refusalFor(
	refusals: Refusals,
	item: string,
	target: string,
	isOwn = false,
): readonly number[] {
	const keys = [item + TO + target, item + TO, ...(isOwn ? [] : [target, TO])];
	return [refusals[keys.find((key) => key in refusals) ?? ""] ?? []].flat();
}

/** The line for a target that is pressed by an empty hand. */
export const pressedFor = (refusals: Refusals, name: string): number | undefined =>
	name ? [refusals[TO + name] ?? []].flat()[0] : undefined;

/** The names of all targets with a line. */
export const refusersIn = (refusals: Refusals): string[] =>
	Object.keys(refusals).flatMap((key) => (key.startsWith(TO) ? [] : key.split(TO).at(-1) || []));
