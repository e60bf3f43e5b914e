import { expect, test } from "vitest";
import { inLight } from "../../content/kit/gradients";
import { putInFront } from "../../content/kit/places/inFront";
import { sheets } from "../../content/kit/samples";
import { markup, recolored, repainted } from "../../content/kit/shapes";
import { sofa } from "../../content/kit/things";
import { worn } from "../../content/kit/worn";

/** What a strict reader of SVG would refuse: tags that don't close or nest, odd attributes, values that are none. */
function faultOf(svg: string): string | undefined {
	const open: string[] = [];
	const rest = svg.replace(
		/<(\/?)([a-zA-Z]+)((?:\s+[\w:-]+="[^"<&]*")*)\s*(\/?)>/g,
		(_, closes, name, _attributes, alone) => {
			if (closes) return open.pop() === name ? "" : `</${name}>`;
			if (!alone) open.push(name);
			return "";
		},
	);
	if (rest.trim()) return rest.trim().slice(0, 80);
	return open[0] ?? /NaN|undefined|Infinity|null|="-?\.?"|(?:width|height|rx?|ry)="-/.exec(svg)?.[0];
}

/** Larger ones are slow to draw on a phone. Maps that pan may be as much larger as they are wider. */
const limit = { places: 17_000, things: 4_000, ui: 2_000 };

test.each(Object.keys(sheets) as (keyof typeof sheets)[])(
	"every picture of the %s is sound and small",
	(kind) => {
		const faults = sheets[kind]().flatMap(([title, picture]) => {
			const svg = markup(picture);
			const screens = kind === "places" ? Math.max(1, picture.width / 900) : 1;
			const size = svg.length > limit[kind] * screens ? `${svg.length} characters` : undefined;
			const fault = svg ? (faultOf(svg) ?? size) : "nothing drawn";
			return fault ? [`${title}: ${fault}`] : [];
		});
		expect(faults).toEqual([]);
	},
);

test("what is nearest in the corners of a place adds little to it, and grows where nothing of the level is", () => {
	const bare = sheets.places().map(([, place]) => markup(place).length);
	const corner = { x: 300, y: -480, width: 200, height: 200 };
	const added = (things: readonly (typeof corner)[]) =>
		sheets.places().map(([title, place], i) => {
			putInFront(place, { things, lowEdge: -537 });
			return [title, markup(place).length - bare[i]] as const;
		});
	const free = added([]);
	expect(free.filter(([, more]) => more > 1_500)).toEqual([]);
	expect(free.filter(([, more]) => more > 600).length).toBeGreaterThan(40);
	const both = [corner, { ...corner, x: -300 }];
	expect(added(both).filter(([, more]) => more > 500)).toEqual([]);
});

test("a thing in other colours beside itself keeps its own light and shade", () => {
	const [whole, old] = [sofa(), worn(sofa())].map(markup);
	const named = (whole + old).matchAll(/<(\w+Gradient) id="(\w+)".*?<\/\1>/g);
	const lights = new Map<string, Set<string>>();
	for (const [light, , id] of named) lights.set(id, (lights.get(id) ?? new Set()).add(light));
	expect(lights.size).toBeGreaterThan(2);
	expect([...lights].filter(([, all]) => all.size > 1)).toEqual([]);
});

test("a lit thing in other colours keeps its light, and lies beside the first one without taking its colours", () => {
	const red = inLight('<path fill="#f8312f" d="M0 0h9v9z"/>', 32);
	const blue = repainted(red, { "#f8312f": "#5087ff" });
	const ids = (body: string) => [...body.matchAll(/ id="([^"]+)"/g)].map(([, id]) => id);
	const used = (body: string) => [...body.matchAll(/(?:href="|url\()#([^")]+)/g)].map(([, id]) => id);
	expect(blue.match(/#[0-9a-f]{6}\b/g)).toEqual(
		inLight('<path fill="#5087ff" d=""/>', 32).match(/#[0-9a-f]{6}\b/g),
	);
	expect(ids(blue)).toEqual(used(blue));
	expect(ids(recolored(red, () => "#ffffff"))).not.toEqual(ids(red));
	expect(ids(blue)).not.toEqual(ids(red));
});
