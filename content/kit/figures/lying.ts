import type { Picture } from "../../../engine/assets/picture";
import { fading } from "../gradients";
import { at, box, cutTo, dark, dim, drawing, gleaming, type Markup, markup, quiet, shape } from "../shapes";
import { animalFace } from "./animalFaces";
import { once } from "./once";

/**
 * How animals lie that stand on four legs in the icon set, one a line: name; how low the belly hangs, where the front and the
 * hind legs are; the colour of the paws, and of a rim if it has one. Everything in the icon's own 32 × 32 units.
 *
 * One text and not an object: a name that stands alone in quotes would ship its icon to every page.
 */
const TABLE = `
cat 22,8.4,27 #f3ad61
black-cat 22,8.4,27 #635994
dog 21.6,8.4,27.6 #f3ad61
guide-dog 21.6,8.4,27.6 #f3ad61
poodle 21,7.6,27 #cfc9d6
pig 24.6,8,28 #ff8687
leopard 23.6,8,28 #ffb02e
tiger 23.6,8,28 #ff822d
cow 22.4,8.8,28.6 #f1ecea
ox 22.4,8.8,28.6 #a56953
water-buffalo 22.4,8.8,28.6 #6f6c76
goat 22.2,9,28 #f3ad61
ewe 22.6,8.6,27.4 #e6e0ec
ram 22.6,8.6,27.2 #e6e0ec
rabbit 26.8,8.4,27.6 #f7f4fa
`;

/** Where the soles are in these icons, and how much is below the belly of somebody who lies. */
const [SOLES, UNDER] = [30, 2.6];

const animals = new Map(
	TABLE.trim()
		.split("\n")
		.map((text): [string, string] => [text.slice(0, text.indexOf(" ")), text]),
);

/** A soft belly, a haunch and paws, from the belly's line on. */
function underside(front: number, back: number, color: string, rim = dark(color, 0.22)): [Markup, Markup] {
	const paw = (x: number, y: number, long: number, fill: string) =>
		box(x - 0.25, y - 0.25, long + 0.5, 3.1, rim, 1.55) + box(x, y, long, 2.6, fill, 1.3);
	const belly = fading(
		[
			[0.4, dim(color)],
			[1, dark(color, 0.3)],
		],
		(fill) => box(front - 0.6, -4, back - front + 1, 4 + UNDER, fill, 3),
	);
	// It comes out of the body above, and hides the leg on which the animal stands.
	const thigh = (x: number) =>
		`M${x - 8.8} 1.4C${x - 10} -3.6 ${x - 7.6} -8.4 ${x - 4} -8.4C${x - 0.2} -8.4 ${x + 0.8} -3 ${x - 0.6} 1.4Z`;
	const haunch =
		fading(
			[
				[0, rim, 0],
				[0.3, rim],
			],
			(fill) => shape(thigh(back - 0.8), fill),
		) +
		fading(
			[
				[0, gleaming(color), 0],
				[0.25, gleaming(color)],
				[1, color],
			],
			(fill) => shape(thigh(back), fill),
		);
	return [
		belly,
		haunch +
			paw(front - 2, -0.5, 7, dim(color)) +
			paw(front - 4, 0, 7.4, color) +
			paw(back - 10, 0, 8, color),
	];
}

/** How large an animal's head is, in its icon's units. */
const HEAD = 13;

/** Where it has its head, from the middle of its picture. */
function headOn(name: string, unit: number): Picture["face"] {
	const [eye] = animalFace(name)?.eyes ?? [];
	const at = (middle: number) => (middle - HEAD / 2) * unit;
	return eye && { x: at(eye.x - 16), y: at(16 - eye.y), width: HEAD * unit, height: HEAD * unit };
}

/** How an animal lies on the ground, and how much lower it is then in shares of its height; nothing for what can't lie. */
export function lying(animal: Picture): { readonly picture: Picture; readonly lower: number } | undefined {
	const { name, width, height } = animal;
	const [, places, loud, rim] = animals.get(name)?.split(" ") ?? [];
	if (!places) return undefined;
	const color = quiet(loud);
	const [belly, front, back] = places.split(",").map(Number);
	const unit = width / 32;
	const picture = once(`lying ${name} ${width}`, () => ({
		...drawing(`lying ${name}`, width, height, () => {
			const [below, above] = underside(front, back, color, rim).map((part) =>
				at(0, belly * unit, part, unit),
			);
			return below + cutTo(0, 0, width, belly * unit, markup(animal)) + above;
		}),
		face: headOn(name, unit),
	}));
	return { picture, lower: (SOLES - belly - UNDER) / 32 };
}
