/**
 * What is said in a level to somebody who offers a thing where nobody has a use for it, by the numbers of its lines; several
 * are said in turn. `{ dog: 31 }` is for whatever the dog is offered, `"bone>cat"` for the bone when the cat is offered it,
 * `"bone>"` for the bone, whoever is, and `">"` for everything else; `">cat"` is for an empty hand that presses the cat. The
 * line says who speaks: it can be somebody else, who points to the right idea.
 */
export type Refusals = Readonly<Record<string, number | readonly number[]>>;

/** Between a thing and whoever is offered it. */
const TO = ">";

/** The lines for a thing and whoever is offered it: the most exact ones. */
export function refusalFor(refusals: Refusals, thing: string, taker: string): readonly number[] {
	const keys = [thing + TO + taker, thing + TO, taker, TO];
	return [refusals[keys.find((key) => key in refusals) ?? ""] ?? []].flat();
}

/** The line of somebody or something that is pressed by an empty hand. */
export const pressedFor = (refusals: Refusals, name: string): number | undefined =>
	name ? [refusals[TO + name] ?? []].flat()[0] : undefined;

/** Those who have a line for what they are offered. */
export const refusersIn = (refusals: Refusals): string[] =>
	Object.keys(refusals).flatMap((key) => (key.startsWith(TO) ? [] : key.split(TO).at(-1) || []));
