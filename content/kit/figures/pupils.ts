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

/** What an icon's own eye consists of: the white, if it has one, the ball with its gleam, and the edge of the upper lid. */
interface OwnEye {
	readonly white?: Round;
	readonly ball: readonly Round[];
	readonly lid: Markup;
}

/** How far an eye moves that is only a dark dot, as a share of its size: some white is seen then. */
const DOT = 0.45;
/** The edge of the old pupil is covered, too. */
const EDGE = 0.2;
/** Who looks up or down shows less of the ball: there is little room for it. */
const RAISED = 0.86;

function roundOf(svg: Markup): Round {
	const value = (name: string) => Number(svg.match(new RegExp(` ${name}="([^"]+)"`))?.[1] ?? 0);
	const [wide, high] = [value("r") || value("rx"), value("r") || value("ry")];
	const fill = svg.match(/ fill="([^"]+)"/)?.[1] ?? "";
	return { x: value("cx"), y: value("cy"), wide, high, fill, svg };
}

/** Not everybody's gleam lies on a round pupil. */
const DARK = /^#[23]/;
/** It follows the gleam. */
const LID = /^<path fill="none" stroke="#3a2320"[^>]*>/;

/** An icon's own eye; nothing if it isn't round. */
function ownEye(icon: string, { x, y, width, height }: Socket): OwnEye | undefined {
	const body = iconBody(icon as IconName);
	const rounds = (body.match(/<(circle|ellipse)\b[^>]*>/g) ?? [])
		.map(roundOf)
		.filter((one) => Math.hypot((one.x - x) / width, (one.y - y) / height) < 0.5);
	const [pupil, gleam] = rounds.slice(-2);
	if (!gleam || !DARK.test(pupil.fill)) return undefined;
	const from = rounds.findIndex(({ wide }) => wide > pupil.wide && wide <= width / 2 + EDGE);
	const lid = LID.exec(body.slice(body.indexOf(gleam.svg) + gleam.svg.length))?.[0] ?? "";
	return from < 0
		? { ball: [pupil, gleam], lid }
		: { white: rounds[from], ball: rounds.slice(from + 1), lid };
}

/** The ball of an icon's own eye, so many times as large, with its middle at the origin. */
export function eyeball(icon: string, socket: Socket, size: number): Markup {
	const { ball = [] } = ownEye(icon, socket) ?? {};
	if (!ball.length) return "";
	const [{ x, y }] = ball;
	return at(0, 0, at(-x, -y, ball.map(({ svg }) => svg).join("")), size);
}

/** An icon's own eye that looks elsewhere, counted from its middle. */
export function pupilTowards(icon: string, socket: Socket, gaze: Point): Markup {
	const own = ownEye(icon, socket);
	if (!own) return "";
	const { white, ball, lid } = own;
	const [iris] = ball;
	const { x, y } = socket;
	const size = white && lid && gaze.y ? RAISED : 1;
	const [from, wide, high] = white
		? [white, white.wide - iris.wide * size, white.high - iris.high * size]
		: [iris, iris.wide * DOT, iris.high * DOT];
	const [cover, fill] = white ? [lid ? white : iris, white.fill] : [iris, "#ffffff"];
	const more = lid ? 0 : EDGE;
	return (
		oval(cover.x - x, cover.y - y, cover.wide + more, cover.high + more, fill) +
		at(from.x + gaze.x * wide - x, from.y - gaze.y * high - y, eyeball(icon, socket, size)) +
		(lid && at(-x, -y, lid))
	);
}
