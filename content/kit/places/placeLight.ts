import type { Point } from "../../../engine";
import type { Air } from "../../../game/scripts/toolkit/SceneLight";
import type { Night } from "../light";
import { ROOMLIGHT } from "../shining";
import { bulbsOf } from "./ceiling";
import type { Site } from "./place";
import { HEIGHT } from "./sizes";

export type { Air };

/** The light of the hours on people and things: far from every lamp, beside one, and on their feet. */
const HOURS = {
	room: { far: 0xbcb2f0, near: 0xfff4e4, living: 0.34, low: 0xccb4bc },
	night: { far: 0xa4b2f4, near: 0xffe6c4, living: 0.5, low: 0xb49cb8 },
	day: { far: 0xffffff, near: 0xffffff, living: 0, low: 0xd0babe, sunny: true },
	dusk: { far: 0xffd8b8, near: 0xffe6c8, living: 0.42, low: 0xcca6ac },
} as const;

/** What is far from the lamps of a room takes on the colour of its night. */
const FAR: Readonly<Record<Night, number>> = {
	plum: HOURS.room.far,
	blue: 0xb0baf4,
	ink: 0xaecaec,
	wine: 0xccb0dc,
	pine: 0xb0d2dc,
	umber: 0xe0c0b0,
};

/** The light that people and things have in a place. */
export function airAt(site: Site): Air {
	const { time, indoors, dark, ownAir } = site;
	const light = time === "day" ? (ownAir ?? HOURS.day) : HOURS[dark && indoors ? "room" : time];
	if (!dark) return light;
	const fromMiddle = ({ x, y }: Point) => ({ x: x - site.width / 2, y: HEIGHT / 2 - y });
	if (!indoors)
		return { ...light, lamps: site.streetlights.map((lamp) => ({ ...lamp, ...fromMiddle(lamp) })) };
	const far = light === HOURS.room ? FAR[site.night] : light.far;
	const bulbs = bulbsOf(site);
	if (!bulbs.length) return { ...light, far };
	return { ...light, far, lamps: bulbs.map((bulb) => ({ ...fromMiddle(bulb), ...ROOMLIGHT })) };
}
