import { dark, type Markup, mix, recolored, repainted, shaded } from "../shapes";

/** Colours that clothes and hair can be asked for by name; any "#rrggbb" does as well. */
const COLORS = {
	red: "#f0464d",
	orange: "#ff8a3d",
	yellow: "#ffcf4a",
	green: "#4fb66a",
	mint: "#7fd8be",
	teal: "#2fa7a0",
	sky: "#6cc4f5",
	blue: "#5087ff",
	navy: "#2f3e57",
	purple: "#9a6be0",
	pink: "#ff7aa5",
	rosy: "#ffb3c7",
	brown: "#9a6238",
	beige: "#ecd3a8",
	white: "#f7f4ee",
	grey: "#a9adb8",
	black: "#3a3340",
	gold: "#f5b730",
} as const;

export type Color = keyof typeof COLORS | `#${string}`;

export function colorOf(color: Color): string {
	return color in COLORS ? COLORS[color as keyof typeof COLORS] : color;
}

/** The hair of people who are given no other: icons have theirs in orange. */
export const HAIR = "#3a2a2a";

/** In a crowd not all are equally dark. Heads that change into one another, with and without a hat, stay alike. */
const OWN_TINTS: Readonly<Record<string, string>> = {
	girl: "#4c2f26",
	boy: "#2b2630",
	child: "#5b3b2a",
	person: "#553a2b",
	"woman-curly-hair": "#5e3829",
	"man-curly-hair": "#29252d",
	"person-curly-hair": "#4a3026",
	"man-beard": "#4b3024",
	"person-beard": "#2c262c",
};

/** The hair of a head that is given no other. */
export const hairOn = (head: string): string => OWN_TINTS[head] ?? HAIR;

/** Skin: what faces, hands and legs are filled with, its shade (ears) and its dark (nose). Icons are yellow. */
const SKINS = {
	yellow: ["#ffc83d", "#fdbb11", "#ed9200"],
	fair: ["#ffdcbf", "#f8c8a4", "#e39f78"],
	light: ["#ffe6d3", "#f9d2b8", "#e6ac8c"],
	warm: ["#f9cda4", "#eeb688", "#d08e60"],
	tan: ["#e8b07c", "#d99a63", "#b97840"],
	dark: ["#a56b46", "#925a38", "#743f22"],
	orange: ["#ffa84f", "#f78f2e", "#d06f17"],
	green: ["#a8d46f", "#8fc052", "#6b9c34"],
	blue: ["#9ccdf2", "#7db7e4", "#5592c4"],
	grey: ["#cfd3da", "#b8bdc7", "#8f95a3"],
	red: ["#ff9a7a", "#f57f5e", "#d35a3b"],
	stone: ["#cfd3da", "#b8bdc7", "#8f95a3"],
	soot: ["#6b5a55", "#594a46", "#3f3431"],
} as const;

/** The wrinkles of an icon's old people. */
const WRINKLE = "#d67d00";
/** What we paint in an icon's colours where something keeps the light off the skin. */
export const SHADOW = "#f8b00c";

export type SkinColor = keyof typeof SKINS;

export const skinOf = (skin: SkinColor): readonly [string, string, string] => SKINS[skin];

/** What fair, red and white heads have instead of orange hair, and its shades: it stays unless other hair is asked for. */
const OWN_HAIR = /#(fff9ba|e96a3c|f3eef8|9b9b9b)/g;
const OWN_SHADE = /#(e1d8ec|636363)/g;

/** Skin below the neck, all over: a little deeper than the face, so that it is seen before pale walls. */
export const bodySkin = (skin: string) => mix(skin, shaded(skin), 0.34);

/** It stays warm where the light doesn't reach it. */
export const skinInShade = (skin: string) => mix(skin, shaded(skin), 0.8);

/** What is seen of a leg below a hem: the skin, or a stocking; and the same in the shade of the hem. */
export const bareLegColor = ({ skin, stockings }: { skin: string; stockings?: string }) =>
	stockings ?? bodySkin(skin);
export const bareLegInShade = ({ skin, stockings }: { skin: string; stockings?: string }) =>
	stockings ? mix(stockings, shaded(stockings), 0.5) : skinInShade(skin);

/** What lies over the side of a body that is away from the light, so strongly. */
export const FAR_SIDE = { color: "#2c1068", strength: 0.13 } as const;

/** The edge of a figure on which the light falls first. */
export const RIM = "#ffe6c0";

/** A colour on that side. */
export const awayFromLight = (color: string) => mix(color, FAR_SIDE.color, FAR_SIDE.strength);

/** Paints the icon's own skin and hair over. */
export function repaint(icon: string, skin: SkinColor, hair: string): string {
	const isOwn = hair === HAIR || icon.includes("#f1a11e");
	const svg = isOwn ? icon : icon.replace(OWN_HAIR, "#f1a11e").replace(OWN_SHADE, "#ea9129");
	const paints: Record<string, string> = {
		"#f1a11e": hair,
		"#ea9129": dark(hair, 0.12),
		"#d37034": dark(hair, 0.25),
	};
	SKINS.yellow.forEach((from, index) => {
		paints[from] = SKINS[skin][index];
	});
	const [, shade, deep] = SKINS[skin];
	paints[WRINKLE] = mix(shade, deep, 0.7);
	paints[SHADOW] = mix(mix(shade, deep, 0.2), "#8a5ab0", 0.08);
	const painted = repainted(svg, paints);
	return skin === "stone" ? carved(painted) : painted;
}

/** What is carved has one colour all over: eyes and lips are only lighter and darker. */
export const carved = (svg: Markup): Markup =>
	recolored(svg, (own) => {
		const [red, green, blue] = [1, 3, 5].map((at) => Number.parseInt(own.slice(at, at + 2), 16) / 255);
		return mix("#5f6573", "#dde0e6", 0.3 * red + 0.6 * green + 0.1 * blue);
	});
