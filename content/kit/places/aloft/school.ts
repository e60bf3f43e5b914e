/*
 * Draws planets, a kite and a net of balls as strings of markup, for a given site. Colours are
 * first brought nearer to the wall by aloft, then the parts are joined from back to front. Later
 * parts cover earlier ones, so the order of the joined strings is what puts a thing before or
 * behind another.
 */
import { dark, disc, dots, light, line, type Markup, shape } from "../../shapes";
import type { Site } from "../place";
import { aloft, CEILING, cords, dyed, hanging, ring, shadow, solid } from "./parts";

// What hangs over those who learn and play.

/** Planets of papier mâché, each on its string. */
export function planets(site: Site): Markup {
	// The order of the colours is that of the names. map gives a plain list, so the cast promises
	// four strings: it has to change along with the list.
	const [amber, blue, red, cream] = ["#dc9a52", "#5a94c4", "#cf6248", "#e8cb8a"].map((color) =>
		aloft(site, color, 0.72),
	) as [string, string, string, string];
	// The cords come first, so that the planets hide their ends: the one at -112 goes down to 0,
	// while its planet begins at 92 - 112 = -20. Saturn's group turns round 136 180, the middle of
	// the planet, so only the ring and the bands are seen to tilt.
	return (
		cords(site, [
			[-112, 0],
			[132, 100],
			[44, -20],
			[224, 10],
			[-232, 180],
		]) +
		hanging(ring(224, 34, 42), red) +
		disc(212, 26, 9, dark(red, 0.14)) +
		hanging(ring(-112, 92, 112), amber) +
		// Its bands bend round it.
		shape(
			"M-220 64Q-112 100 -4 64Q2 76 0 92Q-112 126 -224 92zM-202 26Q-112 54 -22 26L-32 12Q-112 34 -192 12zM-212 142Q-112 176 -12 142L-26 164Q-112 190 -198 164z",
			dark(amber, 0.14),
		) +
		`<ellipse cx="-62" cy="112" rx="30" ry="15" fill="${aloft(site, "#c4583c")}"/>` +
		hanging(ring(44, 6, 33), light(site.wall, 0.66)) +
		hanging(ring(-234, 222, 46), blue) +
		shape(
			"M-266 204q20 -22 40 -8q-2 22 -22 22q-8 18 -20 4zM-222 232q26 -8 30 4q-12 24 -28 22z",
			aloft(site, "#6faa78"),
		) +
		// The ring goes behind one half of Saturn, and before the other.
		`<g transform="rotate(-16 136 180)" fill="none" stroke-width="19"><path d="M16 180a120 34 0 0 1 240 0" stroke="${dark(cream, 0.2)}"/>` +
		`${hanging(ring(136, 180, 78), cream)}<path d="M68 146h136M60 172h150" stroke="${dark(cream, 0.12)}" stroke-width="13"/>` +
		`<path d="M16 180a120 34 0 0 0 240 0" stroke="${aloft(site, "#b8784a")}"/><path d="M22 188a114 30 0 0 0 228 0" stroke="${light(cream, 0.4)}" stroke-width="5"/></g>`
	);
}

/** A kite like a swallow, with its ribbons. */
export function kite(site: Site): Markup {
	// The paint is chosen for standing out from the wall, and only then brought nearer to it. By
	// day the share is 0.78 + 0.12 = 0.9, just below the limit in aloft.
	const main = aloft(site, dyed(site), 0.78);
	const gold = aloft(site, "#efb84a", 0.7);
	const paper = light(site.wall, 0.75);
	const wings =
		"M0 30C-60 -20 -190 -34 -262 36C-212 38 -176 66 -150 104C-100 92 -56 108 -30 138H30C56 108 100 92 150 104C176 66 212 38 262 36C190 -34 60 -20 0 30z";
	// Both outlines are closed, so they can be joined for one shadow and still be filled one by
	// one. The tail begins at 126 and the wings end at 138: drawn later, they cover the seam.
	const tail = "M-32 126H32L118 288L52 262L0 186L-52 262L-118 288z";
	// The strings stay outside the turned group and hang straight. Within it, the gold dots have
	// to come before the smaller ones at the same two places, or they would hide them.
	return (
		line("M0 -320V60M-110 -320L-150 10M110 -320L150 10", dark(site.wall, 0.4), 3) +
		`<g transform="rotate(-7 0 100)">${
			shadow(wings + tail) +
			solid(tail, main) +
			shape("M-20 140H20L78 252L50 240L0 166L-50 240L-78 252z", paper) +
			solid(wings, main) +
			shape(
				"M-28 36C-80 4 -160 -10 -214 26C-180 36 -160 54 -142 80C-100 74 -60 80 -30 100zM28 36C80 4 160 -10 214 26C180 36 160 54 142 80C100 74 60 80 30 100z",
				paper,
			) +
			dots(gold, 42, [
				[-146, 34],
				[146, 34],
			]) +
			dots(main, 19, [
				[-146, 34],
				[146, 34],
				[-84, 40],
				[84, 40],
				[-60, 66],
				[60, 66],
				[-108, 58],
				[108, 58],
			]) +
			solid("M-30 10Q0 -34 30 10L34 130Q0 158 -34 130z", gold) +
			line("M-24 60H24M-27 84H27M-29 108H29", main, 9)
		}</g>`
	);
}

/** A net full of balls, which hangs where nobody can get at them. */
export function ballNet(site: Site): Markup {
	// Five tints serve eight balls through i % 5, so the sixth ball has the tint of the first. The
	// index stays within 0 to 4: the fallback to the cord's colour is there for the types.
	const tints = ["#e8803c", "#f3ead8", "#d8503f", "#e8b43c", "#4f8fc0"].map((color) =>
		aloft(site, color, 0.72),
	);
	// Middle and radius of each ball. Later ones lie before earlier ones. The lowest ends at 240 +
	// 46 = 286, above the point at 296 where the net closes.
	const balls = [
		[-46, 30, 50],
		[52, 22, 46],
		[-92, 104, 54],
		[98, 98, 52],
		[2, 96, 58],
		[-50, 184, 56],
		[58, 182, 54],
		[2, 240, 46],
	] as const;
	const cord = dark(site.wall, 0.36);
	// Two threads cross at each knot.
	const mesh = [-1, -0.6, -0.2, 0.2, 0.6, 1].flatMap((side) => [
		`M${side * 30} -56C${side * 230} 40 ${side * 170} 200 ${Math.round(side * 8)} 296`,
		`M${side * 30} -56C${side * 60} 60 ${Math.round(-side * 130)} 160 ${Math.round(-side * 8)} 296`,
	]);
	// The threads go over the balls, and the short bars at the end cover where threads meet. For a
	// side of 0.6 both threads start at 18 and part, to end at 5 and -5.
	return (
		shadow("M-40 -40H40Q180 60 150 160Q100 290 0 296Q-100 290 -150 160Q-180 60 -40 -40z") +
		line(`M0 ${CEILING}V-56`, cord, 11) +
		balls.map(([x, y, size], i) => solid(ring(x, y, size), tints[i % 5] ?? cord)).join("") +
		`<g opacity=".22">${line(
			balls
				.map(
					([x, y, size]) =>
						`M${x - size * 0.9} ${y - 12}q${size} 44 ${size * 1.8} 0M${x - 6} ${y - size}q34 ${size} 0 ${size * 2}`,
				)
				.join(""),
			"#4a2412",
			5,
		)}</g>` +
		line(mesh.join(""), light(site.wall, 0.55), 4) +
		line("M-16 -60h32M-22 -46h44M-12 296h24", cord, 13)
	);
}
