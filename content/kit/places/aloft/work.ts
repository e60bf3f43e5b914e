/*
 * Draws the pipes, clocks, lamps and screens of places of work, as markup for a site. Most colours
 * go through aloft, and parts are joined from back to front, so that a body hides the ends of the
 * pipes or cords which hold it. The two kinds of screens differ only in the curve they hand to one
 * shared function. The site's variety picks the time on the clock and the colour of the cone lamp.
 */
import { boxes, dark, disc, dots, light, line, type Markup, shape } from "../../shapes";
import { choice } from "../../variety";
import type { Site } from "../place";
import { aloft, CEILING, cords, glowing, hanging, ring, shadow, solid, tube } from "./parts";

// What hangs over those who work, wait and are treated.

/** A pipe that blows cool air, with ribbons that flutter before it. */
export function duct(site: Site): Markup {
	const metal = aloft(site, "#a9b6c0", 0.6);
	const tints = ["#e0604a", "#efb648", "#5a9ac0"].map((color) => aloft(site, color, 0.78));
	// Down at 196, round the bend, then left to -84. The pipe is 124 wide, so it lies between 44
	// and 168 there; the collar, from 38 to 174, stands out by 6 on both sides.
	const way = `M196 ${CEILING}V10Q196 106 96 106H-84`;
	// Round ends would carry so wide a pipe 62 beyond -84, so they are taken off again. This looks
	// for the exact text of the attribute: if line came to write it otherwise, the ends would
	// silently be round again.
	return (
		`<path transform="translate(30 44)" d="${way}" fill="none" stroke="#4a2412" stroke-opacity=".1" stroke-width="124"/>` +
		tube(way, 124, metal).replaceAll('stroke-linecap="round"', "") +
		line("M136 -50H256M134 8L252 38M112 46L150 156M30 46V166", dark(metal, 0.2), 6) +
		solid("M-110 38h30v136h-30z", dark(metal, 0.08)) +
		solid(ring(-112, 106, 38, 74), metal) +
		shape(ring(-114, 106, 28, 62), dark(metal, 0.55)) +
		line("M-134 78h40M-138 96h48M-138 114h48M-134 132h40", light(metal, 0.3), 6) +
		[
			"M-122 70Q-170 40 -200 76T-276 66",
			"M-124 108Q-170 92 -204 128T-282 134",
			"M-122 144Q-164 146 -190 186T-258 212",
		]
			.map((d, i) => line(d, dark(tints[i] ?? metal, 0.16), 17) + line(d, tints[i] ?? metal, 11))
			.join("")
	);
}

/** The clock of a station, which can be read from both sides. */
export function hallClock(site: Site): Markup {
	const iron = aloft(site, "#4f5f70", 0.7);
	// Both hands start at the middle, 0 130, and the longer one shows the minutes. In the first
	// pair it goes straight up by 64, and the shorter one goes 24 right and 42 down: five o'clock.
	const hour = choice(site.variety, 73, [
		"M0 130V66M0 130L24 172",
		"M0 130L-34 100M0 130V62",
		"M0 130L40 116M0 130L-30 186",
	]);
	// The dark ring, 22 to the right, is seen behind the front one as the depth of the case. The
	// face of 114 leaves a rim of 20.
	return (
		line(`M0 ${CEILING}V20`, iron, 19) +
		line(`M-5 ${CEILING}V20`, light(iron, 0.35), 5) +
		line("M0 -20Q-90 -30 -92 30T-30 20M0 -20Q90 -30 92 30T30 20", iron, 10) +
		hanging(ring(22, 130, 134), dark(iron, 0.2)) +
		solid(ring(0, 130, 134), iron) +
		disc(0, 130, 114, light(site.wall, 0.78)) +
		line(
			Array.from({ length: 12 }, (_, i) => {
				// As y grows downwards, i = 0 is the mark at six, and the next ones go round by
				// way of five and four. With all twelve drawn, the start makes no difference.
				const [x, y] = [Math.sin((i * Math.PI) / 6), Math.cos((i * Math.PI) / 6)];
				// Marks at the quarters are 18 long, the others 8. For i = 3 this gives a line
				// from 84 130 to 102 130.
				const from = i % 3 ? 94 : 84;
				return `M${Math.round(x * from)} ${Math.round(130 + y * from)}L${Math.round(x * 102)} ${Math.round(130 + y * 102)}`;
			}).join(""),
			iron,
			8,
		) +
		line(hour, dark(iron, 0.2), 12) +
		disc(0, 130, 13, aloft(site, "#d8573f", 0.8)) +
		`<path d="M-92 84A104 104 0 0 1 -10 28" fill="none" stroke="#ffffff" stroke-width="9" stroke-linecap="round"/>`
	);
}

/** The lamp over an operating table, on its arm. */
export function surgicalLamp(site: Site): Markup {
	const metal = aloft(site, "#b4c6cc", 0.55);
	const white = light(site.wall, 0.7);
	const lens = glowing(site, light(aloft(site, "#f3d878", 0.5), 0.4));
	// Places from the middle of the lamp. They are drawn 3 lower, as is the dark disc in which
	// they lie.
	const lenses = [
		[0, 0],
		[-82, 0],
		[82, 0],
		[-44, 40],
		[44, 40],
		[-44, -40],
		[44, -40],
	] as const;
	// The arm ends at 110, and the shade, drawn after it, begins near 186 - 102 = 84 and so hides
	// the joint. The lamp's middle is at -30: its rim reaches about -30 - 172 = -202, which is why
	// the piece is 205 wide.
	return (
		tube(`M150 ${CEILING}V-16L-30 10V110`, 26, metal) +
		disc(150, -16, 25, dark(metal, 0.14)) +
		disc(-30, 10, 25, dark(metal, 0.14)) +
		// It is turned towards the eye.
		`<g transform="translate(-30 186) rotate(-9)">${
			hanging("M-166 -14Q-130 -100 0 -102T166 -14z", white) +
			solid(ring(0, 0, 172, 88), white) +
			shape(ring(0, 3, 152, 74), dark(metal, 0.1)) +
			lenses.map(([x, y]) => `<ellipse cx="${x}" cy="${y + 3}" rx="33" ry="18" fill="${lens}"/>`).join("") +
			line(lenses.map(([x, y]) => `M${x - 16} ${y - 3}q7 -7 16 -7`).join(""), "#ffffff", 5) +
			tube("M0 6V66", 18, white)
		}</g>`
	);
}

/**
 * Written in the coordinates of the left screen, whose glass goes from -246 to -4 and from 82 to
 * 246. The curve runs from -236 to -14, which leaves 10 at either side. Another curve has to keep
 * within the same glass.
 */
const HEARTBEAT = "M-236 172h60l16 -52l26 92l22 -66l12 26h86";
/**
 * The second stroke is the head of the arrow: it passes through -14 218, just where the first one
 * ends.
 */
const LOSSES = "M-232 112l46 26l34 -20l40 52l36 -22l62 70M-40 214l26 4l-4 -28";

/** Screens that somebody should look at: how a heart beats. */
export const heartScreens = (site: Site): Markup => screens(site, HEARTBEAT);

/** … or how business is going. */
export const chartScreens = (site: Site): Markup => screens(site, LOSSES);

/**
 * Only the left screen shows the curve; the bars on the right one are the same for both kinds.
 * Being a declared function, it can be used by the constants above it.
 */
function screens(site: Site, curve: string): Markup {
	const metal = aloft(site, "#5f6c7c", 0.64);
	const [one, other] = [aloft(site, "#31586e", 0.8), aloft(site, "#3c6a62", 0.8)];
	const drawn = light(aloft(site, "#8fe0c0", 0.7), 0.2);
	// A case and its glass are two of these, one within the other: on the right 36 and 50 leave an
	// edge of 14, and the width is smaller by twice that, 226 - 28 = 198.
	const frame = (x: number, y: number, wide: number, high: number) => `M${x} ${y}h${wide}v${high}h${-wide}z`;
	return (
		tube(`M0 ${CEILING}V40M-150 30H150`, 22, metal) +
		`<g transform="rotate(4 150 130)">${
			hanging(frame(36, 40, 226, 160), metal) +
			solid(frame(50, 54, 198, 132), other) +
			boxes(drawn, [
				[70, 140, 22, 32],
				[104, 116, 22, 56],
				[138, 128, 22, 44],
				[172, 90, 22, 82],
				[206, 74, 22, 98],
			])
		}</g><g transform="rotate(-5 -120 160)">${
			hanging(frame(-262, 66, 274, 196), metal) +
			solid(frame(-246, 82, 242, 164), one) +
			line(curve, drawn, 9) +
			shape("M-246 82h110l-84 164h-26z", light(one, 0.12))
		}</g>` +
		dots(aloft(site, "#e86a4a", 0.85), 11, [[-4, 250]])
	);
}

/** A boiler below the ceiling, with its pipes. */
export function boiler(site: Site): Markup {
	const copper = aloft(site, "#c8744a", 0.68);
	const metal = aloft(site, "#9aa8b4", 0.6);
	const tank = "M-176 20H120Q168 30 168 110T120 200H-176Q-224 190 -224 110T-176 20z";
	// The pipes end at 40, 30 and 190, all within the tank, which lies between 20 and 200 and is
	// drawn over them. The lower pipe runs at 270 and is 24 wide: its underside is at 282, and the
	// drop begins just below, at 284.
	return (
		tube(`M-160 ${CEILING}V40M214 ${CEILING}V250Q214 270 190 270H20V190M100 ${CEILING}V30`, 24, copper) +
		hanging(tank, metal) +
		line("M-176 58H122", light(metal, 0.6), 17) +
		line("M-136 22Q-160 110 -136 198M86 22Q110 110 86 198", dark(metal, 0.24), 12) +
		line("M-132 22Q-156 110 -132 198M90 22Q114 110 90 198", light(metal, 0.35), 4) +
		hanging(ring(-24, 122, 44), copper) +
		disc(-24, 122, 33, light(site.wall, 0.78)) +
		line("M-24 122L-4 102", aloft(site, "#d04a38", 0.85), 7) +
		solid(ring(214, 120, 30), aloft(site, "#d8573f")) +
		disc(214, 120, 11, light(metal, 0.3)) +
		// It has never been quite tight.
		shape("M60 284q-12 14 0 18q12 -4 0 -18z", aloft(site, "#6fb8d8", 0.8))
	);
}

/** A lamp that shows only what is below it. */
export function coneLamp(site: Site): Markup {
	const color = aloft(site, choice(site.variety, 74, ["#3f7568", "#a84a3c", "#41618c"]), 0.74);
	// Its lower edge, 196 to either side at 206, has to match the ellipse of the opening, which
	// has the same middle and half width. The bulb comes last and hangs out of it, down to 208 +
	// 54 = 262.
	const shade = "M-30 30H30L64 66Q170 110 196 206H-196Q-170 110 -64 66z";
	return (
		cords(site, [[0, 30]], 9) +
		shadow(shade) +
		solid("M-26 -6h52v40h-52z", dark(color, 0.3)) +
		solid(shade, color) +
		line("M-70 92Q-140 130 -162 188", light(color, 0.5), 12) +
		shape(ring(0, 206, 196, 30), dark(color, 0.25)) +
		shape(ring(0, 210, 180, 23), light(site.wall, 0.75)) +
		solid("M-44 208q0 54 44 54t44 -54q-44 12 -88 0z", glowing(site, light(site.wall, 0.85)))
	);
}
