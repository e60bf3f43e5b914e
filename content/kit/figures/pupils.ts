import type { Point } from "../../../engine/core/geometry";
import { type IconName, iconBody } from "../icons";
import { at, type Markup, oval } from "../shapes";

/** A round part of an icon's eye. */
interface Round extends Point {
	readonly wide: number;
	readonly high: number;
	readonly fill: string;
	readonly svg: Markup;
}

/** Where an eye is looked for. */
interface Socket extends Point {
	readonly width: number;
	readonly height: number;
}

/** How far an eye moves that is only a dark dot, as a share of its size: some white is seen then. */
const DOT = 0.45;
/** The edge of the old pupil is covered, too. */
const EDGE = 0.2;

function roundOf(svg: Markup): Round {
	const value = (name: string) => Number(svg.match(new RegExp(` ${name}="([^"]+)"`))?.[1] ?? 0);
	const [wide, high] = [value("r") || value("rx"), value("r") || value("ry")];
	const fill = svg.match(/ fill="([^"]+)"/)?.[1] ?? "";
	return { x: value("cx"), y: value("cy"), wide, high, fill, svg };
}

/** Not everybody's gleam lies on a round pupil. */
const DARK = /^#[23]/;

/** An icon's own pupil and its gleam, moved to where the eye looks; nothing if it isn't round. */
export function pupilTowards(icon: string, { x, y, width, height }: Socket, gaze: Point): Markup {
	const rounds = (iconBody(icon as IconName).match(/<(circle|ellipse)\b[^>]*>/g) ?? [])
		.map(roundOf)
		.filter((one) => Math.hypot((one.x - x) / width, (one.y - y) / height) < 0.5);
	const [gleam, pupil, white] = rounds.reverse();
	if (!pupil || !DARK.test(pupil.fill)) return "";
	const isIn = white && white.wide > pupil.wide && white.wide <= width / 2 + EDGE;
	const [from, wide, high] = isIn
		? [white, white.wide - pupil.wide, white.high - pupil.high]
		: [pupil, pupil.wide * DOT, pupil.high * DOT];
	return (
		oval(pupil.x - x, pupil.y - y, pupil.wide + EDGE, pupil.high + EDGE, isIn ? white.fill : "#ffffff") +
		at(from.x + gaze.x * wide - pupil.x - x, from.y - gaze.y * high - pupil.y - y, pupil.svg + gleam.svg)
	);
}
