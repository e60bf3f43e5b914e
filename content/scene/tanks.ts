import type { Picture } from "../../engine";
import { at, box, dark, disc, drawing, faint, light, line, type Markup, oval, shape } from "../kit/shapes";

/** What a tank is: it has the rim, the handles and the foot of that. */
export type Vessel = "glass" | "pot" | "tub" | "machine";

/** Its height, from the upper edge to the ground inside, and how high its lower half is. */
export const TANK = { height: 930, ground: 916, low: 600 } as const;
/** Room for the foot below it. */
const FOOT = 150;
/** So far its front reaches beyond it on all sides. */
const BEYOND = 8;
/** Nothing square looks out of such a corner. */
const CORNER = 18;

/** The back of a tank: what falls lies at its bottom, in a fluid of its own colour. What is pale wants darker `air`. */
export const tankOf = (width: number, fluid: string, air = "#fffaf0"): Picture =>
	drawing(`tank ${width} ${fluid} ${air}`, width, TANK.height, () => {
		const middle = width / 2;
		return (
			faint(0.88, box(6, 0, width - 12, 918, air, CORNER)) +
			faint(
				0.9,
				`<path d="M12 640q${middle / 2 - 3} -40 ${middle - 12} 0t${middle - 12} 0v262q0 12 -12 12H24q-12 0 -12 -12z" fill="${fluid}"/>`,
			)
		);
	});

/** A wall that is open above, from `top` down; it stands round what is in the tank, so it reaches beyond it. */
const walls = (width: number, top: number, color: string, thick: number): Markup => {
	const [left, right, low] = [thick / 2 - BEYOND, width - thick / 2 + BEYOND, TANK.ground + thick / 2];
	return line(
		`M${left} ${top}V${low - CORNER}q0 ${CORNER} ${CORNER} ${CORNER}H${right - CORNER}q${CORNER} 0 ${CORNER} ${-CORNER}V${top}`,
		color,
		thick,
	);
};

/** Thin beside the tiles, thicker where all comes to rest. */
const glass = (width: number): Markup =>
	box(2, 20, 8, TANK.low, "#ffffff") +
	box(width - 10, 20, 8, TANK.low, "#ffffff") +
	walls(width, TANK.low, "#ffffff", 18);

const shine = (x: number) => faint(0.7, line(`M${x} 480V600M${x} 630V650`, "#ffffff", 10));

const FRONTS: Readonly<Record<Vessel, (width: number) => Markup>> = {
	glass: (width) => glass(width) + shine(34),
	pot: (width) => {
		const steel = "#8d9aab";
		const flames = [0.2, 0.32, 0.44, 0.56, 0.68, 0.8].map((share) => share * width);
		return (
			glass(width) +
			flames
				.map(
					(x) =>
						shape(`M${x - 26} 990q-8 -34 26 -70q34 36 26 70z`, "#ff9a3d") +
						shape(`M${x - 13} 990q-4 -20 13 -40q17 20 13 40z`, "#ffe08a"),
				)
				.join("") +
			box(width * 0.1, 984, width * 0.8, 20, "#4b4f5c", 8) +
			walls(width, TANK.low, dark(steel, 0.2), 26) +
			walls(width, TANK.low, steel, 18) +
			line(`M16 ${TANK.low + 20}V880`, light(steel, 0.5), 5)
		);
	},
	tub: (width) => {
		const claw = (x: number, side: number) =>
			shape(
				`M${x} 930h${side * 90}q${side * -4} 34 ${side * -34} 40h${side * -22}q${side * -30} -6 ${side * -34} -40z`,
				"#c9963a",
			) +
			disc(x + side * 45, 974, 20, "#e0b04a") +
			disc(x + side * 40, 967, 6, "#fff0b8");
		return (
			claw(70, 1) +
			claw(width - 70, -1) +
			walls(width, TANK.low, "#b9c9d6", 30) +
			walls(width, TANK.low, "#f6fafc", 24) +
			box(0, TANK.low - 18, 46, 30, "#b9c9d6", 14) +
			box(0, TANK.low - 20, 46, 28, "#ffffff", 14) +
			box(width - 46, TANK.low - 18, 46, 30, "#b9c9d6", 14) +
			box(width - 46, TANK.low - 20, 46, 28, "#ffffff", 14)
		);
	},
	machine: (width) => {
		const red = "#e5484d";
		const middle = width / 2;
		return (
			glass(width) +
			shine(34) +
			box(0, 904, width, 130, dark(red, 0.25), 26) +
			box(0, 904, width, 118, red, 26) +
			box(0, 904, width, 22, light(red, 0.3), 11) +
			box(middle - 250, 944, 150, 62, dark(red, 0.5), 16) +
			disc(middle, 974, 40, "#c9ced8") +
			disc(middle, 972, 34, "#eef1f6") +
			box(middle - 9, 940, 18, 66, "#9aa3b5", 9) +
			box(middle + 100, 946, 60, 56, "#eef1f6", 10) +
			box(middle + 126, 956, 8, 36, "#4b4f5c", 4) +
			oval(middle - 175, 998, 60, 5, dark(red, 0.6))
		);
	},
};

/** The front of a tank: its rim lies over what is in it, so that nothing looks out. */
export const frontOf = (vessel: Vessel, width: number): Picture =>
	drawing(`${vessel} ${width}`, width + 2 * BEYOND, TANK.height + FOOT, () =>
		at(BEYOND, 0, FRONTS[vessel](width)),
	);
