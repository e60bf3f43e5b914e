import { again, box, dark, light, line, type Markup, mix, onBothSides } from "../shapes";
import type { Site } from "./place";
import { screensOf, WIDTH } from "./sizes";

/** The edge of a carved corner, down from the beam. */
const CORNER = "M0 190H330Q322 226 280 228Q214 232 190 262Q166 296 96 296Q60 298 52 330Q46 352 0 352";
/** Its bars, which meet at right angles and leave room for a knob. */
const BARS =
	"M40 190V262H0M40 226H0M86 190V292M86 240H40M132 190V224H86M132 224H176V190M132 224V286M176 224V266M222 190V236M222 212H176M268 190V226M0 300H52";

/** Carved woodwork below the beam of an old house: it comes down at the sides, and frames whoever is there. */
export function fretwork(site: Site, color: string): Markup {
	const { width, wall } = site;
	const wood = mix(color, wall, 0.18);
	const side =
		`<path transform="translate(14 18)" d="${CORNER}${BARS}" fill="none" stroke="#4a2412" stroke-opacity=".12" stroke-width="9"/>` +
		line(BARS, wood, 8) +
		line(CORNER, dark(wood, 0.14), 15) +
		`<path transform="translate(-1 -4)" d="${CORNER}" fill="none" stroke="${light(wood, 0.25)}" stroke-width="4"/>` +
		`<path d="M109 258m-22 0a22 22 0 1 1 0 .1M20 281m-18 0a18 18 0 1 1 0 .1" fill="${wood}"/>`;
	const first = (width - WIDTH) / 2;
	const left = screensOf(width).map((screen) => screen * WIDTH);
	return (
		box(0, 150, width, 40, wood) +
		box(0, 150, width, 7, light(wood, 0.3)) +
		box(0, 184, width, 8, dark(wood, 0.2)) +
		`<g transform="translate(${first} 0)">${again(
			onBothSides(WIDTH, side),
			left.filter((x) => x).map((x) => [x, 0]),
		)}</g>`
	);
}
