import type { Picture } from "../../../engine/assets/picture";
import { withoutRepeated } from "../gradients";
import { atTime, NIGHTS, type Night, SKIES, SKY, type Sky, type Time } from "../light";
import {
	at,
	channels,
	drawing,
	light,
	type Markup,
	mix,
	nameOf,
	randomFrom,
	shaded,
	type Title,
} from "../shapes";
import { atHome, choice, currentHome } from "../variety";
import { type Aloft, type AloftName, aloftOf, drawAloft, lampsAloft } from "./aloft/aloft";
import { windowIn } from "./aloft/roofs";
import { lightBehind } from "./behindPeople";
import { ceilingLamps, oldLamps } from "./ceiling";
import { drape } from "./drape";
import { inFrontOf, isCoveredAbove, type Spot } from "./inFront";
import { type Near, nearest } from "./near";
import { sunOnGround } from "./openAir";
import type { Light, Part } from "./ownLamp";
import { type Air, airAt } from "./placeLight";
import { lightOnWall, roomAir } from "./roomAir";
import { HEIGHT, screensOf, WIDTH } from "./sizes";
import { standingOut } from "./standingOut";
import type { HangingName } from "./walls/hangings";
import { onWall } from "./walls/onWall";
import { takenBy } from "./walls/wallSpace";

export { FLOOR, FOOT, HEIGHT, UP, WIDTH } from "./sizes";

export interface PlaceOptions<T extends string = string> {
	/** 900 for one screen, up to 2400 for a scene that pans: the large things then come again along the way. */
	width?: number;
	time?: Time;
	/** The colour of the wall, or of what takes its place. */
	wall?: string;
	/** The colour of the floor or ground. */
	floor?: string;
	/** Only these large things stand there; an empty list leaves the bare place. */
	only?: readonly T[];
	/** These large things are left out, mostly because the scene brings its own. */
	without?: readonly T[];
	/** These stand only in the middle, however wide the place is. */
	once?: readonly T[];
	/** The scene has a lamp of its own, so none hangs from the ceiling. */
	ownLamp?: boolean;
	/** The scene fills the lower corners itself, or they have to stay light: no plant and no chair is near there. */
	freeCorners?: boolean;
	/** The player looks for things on its wall, or does something with those there: nothing else hangs among them. */
	plain?: boolean;
	/** The scene has a sun or a moon of its own, so none stands in the sky. */
	ownSun?: boolean;
	/** The sun is seen: the level talks about it. As a rule it shines from outside the picture. */
	sunny?: boolean;
	/** Sun and clouds stand so much lower: something of the scene covers where they are as a rule. */
	lowSky?: number;
	/**
	 * Another number gives another arrangement of trees, stars, houses, goods and lamps. The same room seen twice, such as
	 * by day and at night, has the same number.
	 */
	seed?: number;
}

/** What the drawing of a place may ask for. */
export interface Site {
	readonly width: number;
	readonly time: Time;
	readonly wall: string;
	readonly floor: string;
	readonly sky: Sky;
	readonly lowSky: number;
	readonly ownLamp: boolean;
	readonly ownSun: boolean;
	readonly sunny: boolean;
	readonly lamps?: readonly number[];
	/** The light of its lamps in the open, counted from the upper left corner. */
	readonly streetlights: readonly Light[];
	/** The large thing below its ceiling, or the roof above it. */
	readonly aloft?: Aloft;
	/** What the scene has there, as far as it is known. */
	readonly inFront: readonly Spot[];
	/** The windows that one sees there, its own and those of the scene. */
	readonly windows: readonly Spot[];
	/** Where a tray or the panel ends the view, if a scene has said so. */
	readonly lowEdge?: number;
	/** What lies in the middle of the screen at first. */
	readonly middle: number;
	/** So much of its upper edge tall phones don't show. */
	readonly hiddenAbove: number;
	/** Something ends the view below that edge: whatever hung there would be cut off. */
	readonly coveredAbove: boolean;
	readonly seed: number;
	/** Nothing hangs on its wall but what the scene has there. */
	readonly plain: boolean;
	/** Differs between levels, and between rooms that are asked for in different ways: see `choice`. */
	readonly variety: number;
	/** True when lamps are lit. */
	readonly dark: boolean;
	/** The light that it has by day, if not that of the sun. */
	readonly ownAir?: Air;
	/** The colour of a night in a room, the same in a whole level. */
	readonly night: Night;
	/** True under a roof. */
	readonly indoors: boolean;
	/** True where the sun shines in. */
	readonly sunlit: boolean;
	/** False where the wall goes down to the lower edge. */
	readonly hasFloor: boolean;
	/** 0 to 1, the same on every run. */
	random(): number;
}

/** What houses are told: at night their windows are lit. */
export const lit = ({ dark }: Site) => ({ lit: dark });

/** What windows are told: the hour, and what lies outside. */
export const seenFrom = ({ time, variety }: Site) => ({ time, view: variety });

/** The greens of hills and of grass. */
export const HILLS = ["#9ccf8f", "#b4cf8a", "#8fc9a4"] as const;
export const GRASS = ["#aedb8e", "#c3da8e", "#a2d59b"] as const;

/** The furniture that such lamps are. */
const LAMPS = /^(lamps?|lanterns)$/;

/** A room with so much markup has enough to draw without what hangs from its ceiling: lamplight comes on top. */
const FULL = { day: 16_600, night: 15_200 } as const;

/** What stands in the corners of rooms that have nothing of their own. */
const POTTED = ["leaves", "swords", "palm"] as const;

/** What grows where the sun lies on the ground, and trees throw their shadow. */
const SUNNY: readonly Near[] = ["grass", "shrub", "dune"];

/**
 * By day the pale wall of a room is deeper than it is painted, so that faces are the lightest before it: pink and blue less.
 * A dull one is also more colourful, since the light before it takes some of that away, and a loud one calmer.
 */
function behindFaces(wall: string): string {
	const [red = 0, green = 0, blue = 0] = channels(wall);
	const pale = Math.max(0, Math.min(1, ((red + green + blue) / 765 - 0.6) * 4));
	const deep = mix(wall, shaded(wall), pale * (blue > green - 12 ? 0.55 : 1.2));
	const parts = channels(deep);
	const grey = parts.reduce((sum, one) => sum + one, 0) / 3;
	const colourful = (Math.max(...parts) - Math.min(...parts)) / 255;
	const more = 1 + pale * Math.max(-0.25, Math.min(0.22, (0.36 - colourful) * 1.4));
	return `#${parts
		.map((one) => Math.round(Math.max(0, Math.min(255, grey + (one - grey) * more))))
		.map((one) => one.toString(16).padStart(2, "0"))
		.join("")}`;
}

interface Look {
	/** One colour, or some, of which a place gets one. */
	wall: string | readonly string[];
	floor: string | readonly string[];
	time?: Time;
	/** A room keeps more of its colours at night, since its lamps are lit. */
	indoors?: true;
	/** Where its own lamps hang, counted from the middle; without them that differs from level to level. */
	lamps?: readonly number[];
	/** What hangs from its ceiling otherwise: lamps, or a paper lantern at night. */
	light?: "lamps" | "lanterns";
	/** No sun falls into it: it lies inside a house, or has light of its own. */
	sunless?: boolean;
	/** Water lies where the ground is elsewhere. */
	watery?: boolean;
	/** Its wall goes down to the lower edge. */
	floorless?: boolean;
	/** It has no ground on which things could stand. */
	groundless?: true;
	/** By day it has a light of its own. */
	air?: Air;
	/** What leans in from above, in front of all that the place has. */
	above?: Part;
	/** What a view that comes down shows above it, so many units high, where that is neither sky nor wall. */
	roof?: (site: Site, height: number, things: readonly string[]) => Markup;
	/** What it may have below its ceiling, of which a level gets one. */
	aloft?: readonly AloftName[];
	/** What may stand in the lower corners, quite near. */
	near?: readonly Near[];
	/** What may hang on its wall, where that would be bare. */
	hangs?: readonly HangingName[];
}

const isWindow = ({ window, comesLater }: Spot) => !comesLater && !!window;

/** The series of levels in which things are searched, or lie behind glass. */
const SEARCHED = [1, 5, 9];

/**
 * Makes the function of a place. `ground` covers the whole picture; each large thing is drawn over it, in the order
 * of the list, in a box 900 wide.
 */
export function place<T extends string>(
	name: string,
	look: Look,
	ground: Part,
	things: Readonly<Record<T, Part>>,
): (options?: PlaceOptions<T>) => Picture {
	return (options = {}) => {
		const { width = WIDTH, time = look.time ?? "day", only, without = [], once = [] } = options;
		const its = currentHome();
		const shown = (Object.keys(things) as T[]).filter(
			(thing) => (!only || only.includes(thing)) && !without.includes(thing),
		);
		const leftOf = (screen: number) => screen * WIDTH + (width - WIDTH) / 2;
		const isOn = (screen: number, thing: T) => screen === 0 || !once.includes(thing);
		const siteOf = (): Site => {
			// Without a number of its own, by all that is asked for.
			const asked =
				options.seed ??
				[...JSON.stringify({ ...options, plain: undefined, freeCorners: undefined })].reduce(
					(sum, letter, i) => sum + letter.charCodeAt(0) * (i + 1),
					0,
				);
			const variety = asked + its.level * 977;
			const seed = options.seed ?? 1 + (variety % 89);
			const oneOf = (about: number, colors: string | readonly string[]) =>
				typeof colors === "string" ? colors : (choice(variety, about, colors) ?? "");
			const wall =
				options.wall ??
				oneOf(
					1,
					typeof look.wall === "string" || !look.indoors ? look.wall : standingOut(look.wall, its.people),
				);
			const front = inFrontOf(made);
			const site: Site = {
				width,
				time,
				seed,
				variety,
				// In a level also where it isn't known what that is.
				plain: options.plain || SEARCHED.includes(Math.floor(its.level / 1000)) || (its.level > 0 && !front),
				lowSky: options.lowSky ?? 0,
				ownLamp: options.ownLamp ?? false,
				ownSun: options.ownSun ?? false,
				sunny: options.sunny ?? false,
				lamps: shown.some((thing) => LAMPS.test(thing)) ? look.lamps : undefined,
				streetlights: screensOf(width).flatMap((screen) =>
					shown.flatMap((thing) => {
						const { light } = things[thing];
						return light && isOn(screen, thing) ? { ...light, x: leftOf(screen) + light.x } : [];
					}),
				),
				inFront: front?.things ?? [],
				windows: front?.things.filter(isWindow) ?? [],
				lowEdge: front?.lowEdge,
				middle: front?.middle ?? width / 2,
				hiddenAbove: front?.hiddenAbove ?? 0,
				coveredAbove: isCoveredAbove(made),
				wall: look.indoors && time !== "night" ? behindFaces(wall) : wall,
				floor: options.floor ?? oneOf(13, look.floor),
				sky: { ...SKY[time], ...choice(variety, 10, SKIES[time]) },
				dark: time === "night",
				ownAir: look.air,
				night: choice(its.level, 21, NIGHTS),
				indoors: look.indoors ?? false,
				hasFloor: !look.floorless,
				sunlit: time !== "night" && !look.sunless,
				random: randomFrom(seed),
			};
			const aloft = aloftOf(site, look.aloft ?? [], site.dark && options.seed === undefined);
			if (!aloft || !("roof" in aloft)) return { ...site, aloft };
			return { ...site, aloft, windows: site.windows.length ? site.windows : [windowIn(site, aloft.roof)] };
		};
		const title: Title = { name, room: look.indoors, groundless: look.groundless };
		const made: Picture = drawing(title, width, HEIGHT, () => {
			const empty = siteOf();
			const draw = (thing: T) => [thing, things[thing](empty)] as const;
			// A room is lit by its windows, and decorated where its furniture leaves room: that comes first.
			const furniture = look.indoors ? shown.map(draw) : [];
			const taken = takenBy(furniture);
			const own = screensOf(width).flatMap((screen) =>
				taken.filter(isWindow).map((one) => ({ ...one, x: one.x + leftOf(screen) })),
			);
			const site = { ...empty, windows: [...empty.windows, ...own] };
			let body = ground(site);
			const drawn = look.indoors ? furniture : shown.map(draw);
			if (site.indoors) body += lightOnWall(site, look.hangs ? onWall(site, look.hangs, taken) : "");
			const furnished = furniture.reduce((sum, [, drawn]) => sum + drawn.length, body.length);
			const ifRoom = (drawn: Markup) =>
				furnished + drawn.length < (FULL[site.dark ? "night" : "day"] * width) / WIDTH ? drawn : "";
			// A lamp lights the room: it has to be seen.
			body += lampsAloft(site).length ? drawAloft(site) : ifRoom(drawAloft(site));
			if (look.light) body += look.light === "lamps" ? ceilingLamps(site) : oldLamps(site);
			// What comes again along the way is drawn once.
			const known = new Map<string, number>();
			for (const section of screensOf(width)) {
				const here = drawn.filter(([thing]) => isOn(section, thing));
				const part = here.map(([, body]) => body).join("");
				const x = leftOf(section);
				const id = `v${nameOf(part)}`;
				const first = known.get(id);
				if (width === WIDTH) body += part;
				else if (first !== undefined) body += `<use href="#${id}" x="${x - first}"/>`;
				else {
					body += `<g id="${id}" transform="translate(${x} 0)">${part}</g>`;
					known.set(id, x);
				}
			}
			if (site.indoors) body += roomAir(site);
			else if (site.sunlit && !look.watery && look.near?.some((one) => SUNNY.includes(one)))
				body += sunOnGround(site, !look.near.includes("dune"));
			body += lightBehind(site);
			const drawAbove = (drawn: Markup) => at(0, site.hiddenAbove, drawn);
			if (look.above && !site.coveredAbove) body += drawAbove(look.above(site));
			if (site.aloft && "drape" in site.aloft) body += ifRoom(drawAbove(drape(site, site.aloft.drape)));
			const whole = withoutRepeated(
				body + nearest(site, options.freeCorners ? [] : (look.near ?? (site.indoors ? POTTED : []))),
			);
			return atTime(time, whole, site.indoors, site.night, look.near?.includes("snow"));
		});
		sites.set(made, siteOf);
		const { roof } = look;
		if (roof)
			roofs.set(
				made,
				atHome((height) => {
					const site = siteOf();
					return atTime(time, roof(site, height, shown), site.indoors, site.night);
				}),
			);
		return made;
	};
}

const sites = new WeakMap<Picture, () => Site>();
const roofs = new WeakMap<Picture, (height: number) => Markup>();

/** The lowest so many units of what lies above a place; nothing where it is sky or wall. */
export const roofOver = (place: Picture, height: number): Markup | undefined => roofs.get(place)?.(height);

const airs = new WeakMap<Picture, Air | null>();

/** The light of a place for all that is in it: null for plain daylight; nothing for what is no place. */
export function airOf(picture: Picture): Air | null | undefined {
	const siteOf = sites.get(picture);
	if (siteOf && !airs.has(picture)) airs.set(picture, airAt(siteOf()));
	return airs.get(picture);
}

/** The colour of the air between the eye and what stands or hangs at the back of a place, as by day. */
export function hazeOf(place: Picture): string | undefined {
	const site = sites.get(place)?.();
	return site && (site.indoors ? light(site.wall, 0.1) : site.sky.low).toLowerCase();
}

/** A part of a place has its light, but for that of its lamps. */
export function partlyLit(part: Picture, place: Picture): Picture {
	const air = airOf(place);
	if (air !== undefined) airs.set(part, air && { ...air, lamps: [] });
	return part;
}

/** A place under a roof. */
export const indoors: typeof place = (name, look, ground, things) =>
	place(name, { ...look, indoors: true }, ground, things);

/** Whether things can hang on a wall there. */
export const hasWall = ({ is }: Picture): boolean => !!is?.room;
