import { across, fading, glow, lit } from "../../gradients";
import { box, dark, disc, dots, light, line, type Markup, mix, shaded, shape } from "../../shapes";
import { choice } from "../../variety";
import { shade } from "../air";
import type { Spot } from "../inFront";
import type { Site } from "../place";
import { UP, WIDTH } from "../sizes";
import { sunlightOf } from "../sunlight";

// Rooms right under a roof, or under a vault, with a window high up in their wall. Nothing else hangs there.

type Point = readonly [x: number, y: number];

/** Lines that run towards the eye come from here. */
const FAR: Point = [WIDTH / 2, 620];
/** A point of the wall's upper edge, so much nearer to the eye. */
const nearer = ([x, y]: Point, by: number): Point => [
	Math.round(FAR[0] + (x - FAR[0]) * by),
	Math.round(FAR[1] + (y - FAR[1]) * by),
];
const between = (from: Point, to: Point, share: number): Point => [
	from[0] + (to[0] - from[0]) * share,
	from[1] + (to[1] - from[1]) * share,
];
const outline = (...all: readonly Point[]) => `M${all.map((one) => one.join(" ")).join("L")}z`;

/** The wall above what other rooms have of it, as deep as it is below. */
const higherWall = (site: Site): Markup => {
	const { wall, sunlit, dark: night } = site;
	const plaster = across(
		[
			[0, sunlit ? mix(light(wall, 0.3), sunlightOf(site).sun, 0.35) : light(wall, 0.2)],
			[0.8, mix(wall, shaded(wall), 0.25)],
			[1, mix(wall, shaded(wall), 0.34)],
		],
		(fill) => box(0, UP, WIDTH, 2 - UP, fill),
	);
	return plaster + (night ? "" : shade(WIDTH, shaded(shaded(wall)), UP, 2 - UP, [0, 0.6], [1, 0.55]));
};

const woodOf = ({ wall }: Site) => mix(wall, "#8f5530", 0.8);
/** Its boards are of wood: nobody takes them for a part of the wall. */
const ceilingOf = (site: Site, share: number) => mix(light(woodOf(site), 0.42), woodOf(site), share);

/** A rafter, from the wall to above the eye. */
const rafter = (from: Point, to: Point, share: number): string => {
	const [low, high] = [between(from, to, share - 0.025), between(from, to, share + 0.025)];
	return outline(nearer(low, 1), nearer(high, 1), nearer(high, 2.4), nearer(low, 2.4));
};

/** The side of a roof, between its eaves and its ridge. */
const slope = (site: Site, eaves: Point, ridge: Point, dim: number): Markup =>
	fading(
		[
			[0, ceilingOf(site, dim + 0.25)],
			[1, ceilingOf(site, dim)],
		],
		(fill) => shape(outline(eaves, ridge, nearer(ridge, 2.4), nearer(eaves, 2.4)), fill),
	) + shape(rafter(eaves, ridge, 0.34) + rafter(eaves, ridge, 0.72), dark(woodOf(site), 0.18));

/** The beam at the upper edge of the wall, and its shadow. */
const edge = (site: Site, ...all: readonly Point[]): Markup => {
	const d = `M${all.map((one) => one.join(" ")).join("L")}`;
	const wood = woodOf(site);
	return (
		`<path transform="translate(0 34)" d="${d}" fill="none" stroke="#4a2412" stroke-opacity=".13" stroke-width="40"/>` +
		line(d, dark(wood, 0.16), 32) +
		`<path transform="translate(0 -9)" d="${d}" fill="none" stroke="${light(wood, 0.25)}" stroke-width="8"/>`
	);
};

/** What is seen through a window up there. */
const skyIn = ({ sky, dark: night }: Site, draw: (fill: string) => Markup, x: number, y: number): Markup =>
	fading(
		[
			// The air of the room lies before it.
			[0, night ? "#5068B8" : mix(sky.top, "#1f8fe6", 0.45)],
			[1, night ? "#93A6E0" : sky.low],
		],
		draw,
	) +
	(night
		? dots("#FFF6D8", 7, [
				[x - 40, y - 30],
				[x + 30, y - 50],
				[x + 46, y + 20],
			])
		: dots(sky.cloud, 34, [
				[x - 46, y + 26],
				[x - 20, y + 14],
				[x + 8, y + 24],
			]));

/** Its light on the wall round it. */
const shine = (site: Site, x: number, y: number): Markup =>
	site.dark ? "" : glow(x, y, 300, 250, mix(light(site.wall, 0.7), sunlightOf(site).sun, 0.4), 0.75);

const RIDGE = -230;
const GABLE_WINDOW = 134;
const gableAt = ({ variety }: Site) => WIDTH / 2 + choice(variety, 76, [-72, 72]);

/** A gable with a round window. */
function gable(site: Site): Markup {
	const [x, y] = [gableAt(site), GABLE_WINDOW];
	const [left, ridge, right]: readonly Point[] = [
		[-30, 262],
		[x, RIDGE],
		[WIDTH + 30, 262],
	] as const;
	if (!left || !ridge || !right) return "";
	const frame = light(woodOf(site), 0.1);
	return (
		higherWall(site) +
		shine(site, x, y) +
		slope(site, left, ridge, 0.55) +
		slope(site, right, ridge, 0.2) +
		edge(site, left, ridge, right) +
		disc(x + 7, y + 12, 112, dark(site.wall, 0.2)) +
		lit(frame, (fill) => disc(x, y, 112, fill)) +
		disc(x, y, 96, dark(frame, 0.3)) +
		skyIn(site, (fill) => disc(x + 2, y + 4, 91, fill), x, y) +
		line(`M${x} ${y - 90}V${y + 92}M${x - 90} ${y}H${x + 92}`, frame, 13) +
		line(`M${x - 62} ${y - 20}q8 -30 36 -42`, "#ffffff", 7)
	);
}

/** Where the roof of an attic meets its wall, if it comes down on the left. */
const LOW: Point = [-40, 300];
const HIGH: Point = [940, -76];
const isMirrored = ({ variety }: Site) => choice(variety, 76, [false, true]);

/** The slope of a roof, with a window to the sky. */
function attic(site: Site): Markup {
	const on = (share: number, by: number) => nearer(between(LOW, HIGH, share), by);
	const pane = outline(on(0.24, 1.06), on(0.5, 1.06), on(0.5, 1.36), on(0.24, 1.36));
	const frame = light(site.wall, 0.72);
	const body =
		fading(
			[
				[0, ceilingOf(site, 0.7)],
				[1, ceilingOf(site, 0.3)],
			],
			(fill) => shape(outline(LOW, HIGH, nearer(HIGH, 2.4), nearer(LOW, 2.4)), fill),
		) +
		shape(rafter(LOW, HIGH, 0.16) + rafter(LOW, HIGH, 0.64), dark(woodOf(site), 0.18)) +
		`<path d="${pane}" fill="${frame}" stroke="${frame}" stroke-width="30" stroke-linejoin="round"/>` +
		skyIn(site, (fill) => shape(pane, fill), 290, 60) +
		line(`M${on(0.37, 1.06).join(" ")}L${on(0.37, 1.36).join(" ")}`, frame, 12) +
		edge(site, LOW, HIGH);
	return (
		higherWall(site) +
		shine(site, isMirrored(site) ? 560 : 340, 190) +
		(isMirrored(site) ? `<g transform="translate(${WIDTH} 0) scale(-1 1)">${body}</g>` : body)
	);
}

/** A vault with a window like a fan. */
function vault(site: Site): Markup {
	const [x, y] = [WIDTH / 2, 262];
	const frame = light(site.wall, 0.72);
	const arch = (by: number) => {
		const [left, right] = [nearer([-30, 250], by), nearer([WIDTH + 30, 250], by)];
		return `M${left.join(" ")}A${Math.round(480 * by)} ${Math.round(300 * by)} 0 0 1 ${right.join(" ")}`;
	};
	const bars = [0, 1, 2, 3, 4, 5, 6].map((i) => {
		const turn = (i * Math.PI) / 6;
		const [cos, sin] = [Math.cos(turn), Math.sin(turn)];
		return `M${Math.round(x - cos * 60)} ${Math.round(y - sin * 52)}L${Math.round(x - cos * 196)} ${Math.round(y - sin * 168)}`;
	});
	return (
		fading(
			[
				[0, ceilingOf(site, 0.75)],
				[1, ceilingOf(site, 0.15)],
			],
			(fill) => shape(`${arch(1)}V${UP}H-30z`, fill),
		) +
		line(arch(1.34), light(ceilingOf(site, 0.3), 0.2), 34) +
		`<path transform="translate(0 30)" d="${arch(1)}" fill="none" stroke="#4a2412" stroke-opacity=".13" stroke-width="36"/>` +
		line(arch(1), light(site.wall, 0.5), 30) +
		`<path transform="translate(0 12)" d="${arch(1)}" fill="none" stroke="${dark(site.wall, 0.2)}" stroke-width="6"/>` +
		shine(site, x, y - 60) +
		shape(`M${x - 214} ${y + 22}V${y}A214 186 0 0 1 ${x + 214} ${y}v22z`, frame) +
		skyIn(site, (fill) => shape(`M${x - 194} ${y}A194 166 0 0 1 ${x + 194} ${y}z`, fill), x - 70, y - 70) +
		line(`${bars.join("")}M${x - 126} ${y}a126 108 0 0 1 252 0`, frame, 10) +
		shape(`M${x - 58} ${y}a58 50 0 0 1 116 0z`, frame) +
		box(x - 230, y, 460, 20, light(site.wall, 0.5), 5) +
		box(x - 226, y + 20, 460, 9, dark(site.wall, 0.2))
	);
}

export const ROOFS = { gable, attic, vault } as const;
export type RoofName = keyof typeof ROOFS;

/** The window up there: the day comes in through it. */
export function windowIn(site: Site, roof: RoofName): Spot {
	const [x, y, width, height] = {
		gable: [gableAt(site), GABLE_WINDOW, 190, 190],
		attic: [isMirrored(site) ? 610 : 290, 90, 240, 180],
		vault: [WIDTH / 2, 180, 390, 170],
	}[roof] as [number, number, number, number];
	return { x, y, width, height, name: "window", window: "bright" };
}
