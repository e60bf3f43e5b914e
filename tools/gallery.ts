/*
 * Draws pictures of one kind, all of them or those that the command line names, on a sheet and
 * writes it to a .png target. The arguments are checked first; then the kind's list is built,
 * narrowed by name and turned into stills with captions. An unknown kind, a missing target or a
 * name that matches nothing ends in `refuse`.
 */
import { type IconName, icon } from "../content/kit/icons";
import { sheets } from "../content/kit/samples";
import type { Picture } from "../engine";
import { bringIcons } from "./bringIcons";
import { read, refuse, say, writePages } from "./command";
import { figureSamples } from "./figureSamples";
import { iconNames } from "./icons";
import { iconWords } from "./iconWords";
import { sheet } from "./stills/sheet";
import { stillOf } from "./stills/still";
import { thingSamples } from "./thingSamples";

/** Of a place, what a phone shows. */
const PHONE = { x: 75, y: 183, width: 750, height: 1334 };
/** Pixels that a thing needs to be recognised. */
const SMALLEST = 20_000;

/**
 * Functions, so that only the chosen kind is built.
 */
const kinds: Readonly<Record<string, () => (readonly [title: string, picture: Picture])[]>> = {
	...sheets,
	things: thingSamples,
	icons: () => iconNames().map((name) => [name, icon(name as IconName)]),
	...figureSamples,
};

const { positionals } = read({});
const [kind = "", ...names] = positionals;
/**
 * Taken off `names`, which then holds only what to look for.
 */
const target = names.at(-1)?.endsWith(".png") ? (names.pop() ?? "") : "";
if (!kinds[kind] || !target)
	refuse(
		`Say what to show, of ${Object.keys(kinds).join(", ")}, and where to put it: npm run gallery -- places out.png`,
	);

bringIcons(iconNames());
const all = kinds[kind]();
/**
 * Part of a title is enough: "melon" finds "watermelon" too.
 */
const goesBy = (title: string, name: string) =>
	title.includes(name) || (kind === "icons" && !!iconWords[title as IconName]?.includes(name));
const unknown = names.find((name) => !all.some(([title]) => goesBy(title, name)));
if (unknown) refuse(`There is no "${unknown}" among the ${kind}.`);
const shown = all.filter(([title]) => !names.length || names.some((name) => goesBy(title, name)));

/** What a phone shows of a place; a wide one is shown whole. */
const seen = (picture: Picture): Picture =>
	kind === "places" && picture.width === 900
		? { ...picture, ...PHONE, cut: { from: picture, ...PHONE } }
		: picture;

const pictures = shown.map(([, picture]) => seen(picture));
/**
 * The median, so that one huge picture doesn't set the measure; of four it is the third. `map`
 * makes a new array, so sorting leaves `pictures` in step with `shown`.
 */
const middle = (side: "width" | "height") =>
	pictures.map((picture) => picture[side]).sort((a, b) => a - b)[Math.floor(pictures.length / 2)];
const stills = pictures.map((picture, i) => ({
	...stillOf(picture, middle("width"), middle("height")),
	caption: shown[i][0],
}));
say((await writePages(target, sheet(stills, SMALLEST))).join(" "));
