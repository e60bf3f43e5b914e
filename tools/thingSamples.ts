import { sheets } from "../content/kit/samples";
import type { Picture } from "../engine";

const files = import.meta.glob<Record<string, unknown>>("../content/kit/things/*.ts", { eager: true });

const isPicture = (made: unknown): made is Picture => !!made && typeof made === "object" && "svg" in made;

/** All things of the kit, also those that levels take out of a file of their own. Whatever must be told its size or colour is missing. */
export function thingSamples(): (readonly [title: string, picture: Picture])[] {
	const samples = sheets.things();
	const titles = new Set(samples.map(([title]) => title));
	const others = Object.values(files)
		.flatMap((file) => Object.entries(file))
		.filter(([title]) => !titles.has(title))
		.flatMap(([title, make]) => {
			const made: unknown = typeof make === "function" && !make.length ? make() : make;
			return isPicture(made) ? [[title, made] as const] : [];
		});
	return [...samples, ...others];
}
