import type { Picture } from "../../engine";
import { across, fading } from "../kit/gradients";
import {
	at,
	box,
	dark,
	disc,
	drawing,
	faint,
	light,
	line,
	type Markup,
	oval,
	shape,
	times,
} from "../kit/shapes";

/** What a tank is: it has the rim, the handles and the foot of that. */
export type Vessel = "glass" | "pot" | "casserole" | "tub" | "machine" | "shower" | "pool";

/** Its height, from the upper edge to the ground inside, and how high its lower half is. */
export const TANK = { height: 930, ground: 916, low: 600 } as const;
/** A casserole is flat: its rim lies below the tiles. */
const RIM = 706;
/** Room for what it stands on, and where that meets the floor. */
const FOOT = 250;
const FLOOR = 1118;
/** So far its front reaches beyond it on all sides. */
const BEYOND = 8;
/** Room for handles at both sides. */
const BESIDE = 64;
/** Nothing square looks out of such a corner. */
const CORNER = 18;
const SHADE = "#3a1c10";

/** The back of a tank: what falls lies at its bottom, in a fluid of its own colour, if there is any yet. What is pale wants darker `air`. */
export const tankOf = (width: number, fluid: string | null, air = "#fffaf0"): Picture =>
	drawing(`tank ${width} ${fluid} ${air}`, width, TANK.height, () => {
		const middle = width / 2;
		const glass =
			faint(0.46, box(6, 6, width - 12, 912, air, CORNER)) +
			across(
				[
					[0, SHADE, 0.2],
					[0.07, SHADE, 0],
					[0.93, SHADE, 0],
					[1, SHADE, 0.14],
				],
				(fill) => box(6, 6, width - 12, 912, fill, CORNER),
			);
		if (!fluid) return glass;
		const surface = `M12 640q${middle / 2 - 3} -40 ${middle - 12} 0t${middle - 12} 0`;
		const bubbles = times(14, (i) => {
			const [x, y] = [40 + ((i * 157) % (width - 80)), 690 + ((i * 83) % 190)];
			return disc(x, y, 4 + ((i * 5) % 7), "#ffffff");
		});
		return (
			glass +
			fading(
				[
					[0, light(fluid, 0.35)],
					[0.25, fluid],
					[1, dark(fluid, 0.14)],
				],
				(fill) => `<path d="${surface}v262q0 12 -12 12H24q-12 0 -12 -12z" fill="${fill}"/>`,
			) +
			faint(0.75, line(surface, light(fluid, 0.8), 9)) +
			faint(0.3, bubbles)
		);
	});

/** Its shadow on the floor. */
const onFloor = (width: number): Markup =>
	faint(0.16, oval(width / 2, FLOOR, width * 0.5, 20, SHADE)) +
	faint(0.14, oval(width / 2, FLOOR - 4, width * 0.43, 12, SHADE));

/** A table under a tank of glass. */
const table = (width: number, wood = "#d7985a"): Markup => {
	const leg = (x: number) =>
		shape(`M${x} 960h50l-7 ${FLOOR - 960}h-36z`, dark(wood, 0.16)) +
		shape(`M${x} 960h18l-3 ${FLOOR - 960}h-8z`, light(wood, 0.12));
	return (
		onFloor(width) +
		leg(34) +
		leg(width - 84) +
		box(20, 952, width - 40, 44, dark(wood, 0.26), 6) +
		faint(0.4, line(`M60 974H${width * 0.4}M${width * 0.5} 980H${width - 60}`, dark(wood, 0.5), 3)) +
		box(-6, 926, width + 12, 36, dark(wood, 0.2), 9) +
		box(-6, 924, width + 12, 29, wood, 9) +
		box(4, 926, width - 8, 7, light(wood, 0.4), 3)
	);
};

/** A wall that is open above, from `top` down; it stands round what is in the tank, so it reaches beyond it. */
const walls = (width: number, top: number, color: string, thick: number): Markup => {
	const [left, right, low] = [thick / 2 - BEYOND, width - thick / 2 + BEYOND, TANK.ground + thick / 2];
	return line(
		`M${left} ${top}V${low - CORNER}q0 ${CORNER} ${CORNER} ${CORNER}H${right - CORNER}q${CORNER} 0 ${CORNER} ${-CORNER}V${top}`,
		color,
		thick,
	);
};

/** Thin beside the tiles, thicker where all comes to rest; its rim lies open above. */
const glass = (width: number): Markup => {
	const edge = "#8fb3c0";
	return (
		box(0, 8, 12, TANK.low, edge, 4) +
		box(width - 12, 8, 12, TANK.low, edge, 4) +
		walls(width, TANK.low, edge, 22) +
		box(2, 12, 7, TANK.low, "#f4fcff", 3) +
		box(width - 9, 12, 7, TANK.low, "#f4fcff", 3) +
		walls(width, TANK.low, "#f4fcff", 14) +
		times(
			2,
			(i) =>
				box(i * (width - 14) - 5, 0, 24, 15, edge, 7) + box(i * (width - 14) - 3, 2, 20, 6, "#ffffff", 3),
		)
	);
};

/** Light on the glass, beside what matters. */
const shine = (x: number) =>
	faint(0.5, line(`M${x} 480V600M${x} 630V650`, "#ffffff", 10)) +
	faint(
		0.14,
		shape(`M${x + 30} 560h74L${x + 12} 900h-36V760zM${x + 132} 560h26L${x + 66} 900h-26z`, "#ffffff"),
	);

/** What a pot stands over: its door is warm. */
const stove = (width: number): Markup => {
	const [left, wide, iron] = [width * 0.07, width * 0.86, "#5d6474"];
	return (
		onFloor(width) +
		times(2, (i) => box(left + 26 + i * (wide - 92), FLOOR - 26, 40, 26, dark(iron, 0.4), 6)) +
		fading(
			[
				[0, light(iron, 0.16)],
				[1, dark(iron, 0.3)],
			],
			(fill) => box(left, 996, wide, FLOOR - 1014, fill, 12),
		) +
		box(width / 2 - 92, 1018, 184, 62, dark(iron, 0.5), 10) +
		box(width / 2 - 80, 1027, 160, 44, "#ff9a3d", 7) +
		box(width / 2 - 80, 1049, 160, 22, "#ffd071", 7) +
		times(4, (i) => box(width / 2 - 52 + i * 33, 1026, 6, 46, dark(iron, 0.5))) +
		times(2, (i) => {
			const x = left + 44 + i * 58;
			return (
				disc(x, 1048, 19, dark(iron, 0.5)) +
				disc(x, 1046, 16, "#dfe4ec") +
				box(x - 3, 1032, 6, 16, "#e5484d", 3)
			);
		}) +
		box(left - 12, 984, wide + 24, 20, "#3f434f", 8) +
		box(left - 6, 986, wide + 12, 5, "#8a91a1", 2)
	);
};

const FRONTS: Readonly<Record<Vessel, (width: number) => Markup>> = {
	glass: (width) => table(width) + glass(width) + shine(34),
	shower: (width) => {
		const tray = "#e8f1f4";
		return (
			onFloor(width) +
			glass(width) +
			shine(34) +
			box(width / 2 - 15, 990, 30, FLOOR - 990, "#9aa9b8", 6) +
			box(width / 2 - 11, 990, 8, FLOOR - 990, "#dbe5ee", 4) +
			times(2, (i) => box(46 + i * (width - 136), 980, 44, FLOOR - 980, dark(tray, 0.24), 10)) +
			box(-6, 920, width + 12, 74, dark(tray, 0.2), 22) +
			box(-6, 918, width + 12, 62, tray, 22) +
			box(14, 924, width - 28, 9, "#ffffff", 4)
		);
	},
	pool: (width) => {
		const ring = (y: number, color: string) =>
			box(-6, y, width + 12, 62, dark(color, 0.22), 30) +
			box(-6, y, width + 12, 54, color, 27) +
			times(6, (i) => box(36 + (i * (width - 40)) / 6, y, (width - 40) / 14, 54, "#ffffff", 6)) +
			faint(0.5, box(22, y + 8, width - 44, 8, "#ffffff", 4));
		return (
			glass(width) +
			shine(34) +
			faint(0.2, oval(width / 2, 1046, width * 0.5, 20, SHADE)) +
			ring(976, "#ff8a5c") +
			ring(918, "#3fa9e8")
		);
	},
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
			stove(width) +
			walls(width, TANK.low, dark(steel, 0.2), 26) +
			walls(width, TANK.low, steel, 18) +
			line(`M16 ${TANK.low + 20}V880`, light(steel, 0.5), 5) +
			// A rolled rim, and an ear on each side.
			[-44, width - 6]
				.map(
					(x) =>
						box(x, TANK.low + 46, 50, 86, dark(steel, 0.35), 22) +
						box(x + 12, TANK.low + 62, 26, 54, dark(steel, 0.62), 12),
				)
				.join("") +
			[-18, width - 34]
				.map(
					(x) =>
						box(x, TANK.low - 12, 52, 30, dark(steel, 0.25), 14) +
						box(x + 2, TANK.low - 12, 48, 17, light(steel, 0.45), 9),
				)
				.join("")
		);
	},
	casserole: (width) => {
		const red = "#e0523f";
		const handle = (side: number) => {
			const x = side < 0 ? 8 : width - 8;
			return (
				line(`M${x} ${RIM + 34}q${side * 46} -4 ${side * 46} 34t${side * -40} 34`, dark(red, 0.4), 28) +
				line(`M${x} ${RIM + 30}q${side * 46} -4 ${side * 46} 34t${side * -40} 34`, dark(red, 0.12), 18)
			);
		};
		const belly = (inset: number) =>
			`M${-6 + inset} ${RIM}V850Q${inset - 4} ${966 - inset} 130 ${972 - inset}H${width - 130}Q${width + 4 - inset} ${966 - inset} ${width + 6 - inset} 850V${RIM}`;
		return (
			stove(width) +
			glass(width) +
			handle(-1) +
			handle(1) +
			// Its side is cut away, so that one sees what is cooking.
			`<path fill-rule="evenodd" fill="${dark(red, 0.25)}" d="${belly(-3)}zM26 ${RIM}V892q0 24 24 24H${width - 50}q24 0 24 -24V${RIM}z"/>` +
			`<path fill-rule="evenodd" fill="${red}" d="${belly(4)}zM22 ${RIM}V892q0 28 28 28H${width - 50}q28 0 28 -28V${RIM}z"/>` +
			line(`M26 ${RIM}V890q0 26 26 26H${width - 52}q26 0 26 -26V${RIM}`, "#fff3e2", 9) +
			faint(0.6, line(`M70 944H${width * 0.46}M${width * 0.5} 944H${width * 0.56}`, light(red, 0.6), 9)) +
			box(-22, RIM - 18, 62, 32, dark("#fff3e2", 0.2), 15) +
			box(width - 40, RIM - 18, 62, 32, dark("#fff3e2", 0.2), 15) +
			box(-22, RIM - 18, 62, 25, "#fff3e2", 12) +
			box(width - 40, RIM - 18, 62, 25, "#fff3e2", 12)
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
		const mat = (color: string, inset: number) =>
			oval(width / 2, 1070, width * 0.46 - inset, 66 - inset * 0.6, color);
		return (
			faint(0.16, oval(width / 2, 1078, width * 0.47, 68, SHADE)) +
			mat("#ff9fb6", 0) +
			mat("#ffd3dc", 16) +
			mat("#ff9fb6", 30) +
			faint(0.25, oval(width / 2, 996, width * 0.44, 16, SHADE)) +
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
			onFloor(width) +
			shape(`M70 1020H${width - 70}l26 ${FLOOR - 1020}H44z`, dark(red, 0.42)) +
			shape(`M70 1020h40l-16 ${FLOOR - 1020}h-50z`, dark(red, 0.2)) +
			box(0, 904, width, 130, dark(red, 0.25), 26) +
			box(0, 904, width, 118, red, 26) +
			box(0, 904, width, 22, light(red, 0.3), 11) +
			// The glass bends in to its cap.
			shape(`M0 190Q0 44 150 40H0zM${width} 190Q${width} 44 ${width - 150} 40H${width}z`, dark(red, 0.2)) +
			shape(`M0 176Q0 40 140 40H0zM${width} 176Q${width} 40 ${width - 140} 40H${width}z`, red) +
			box(0, 0, width, 48, red, 22) +
			box(16, 6, width - 32, 10, light(red, 0.4), 5) +
			box(middle - 316, 944, 150, 62, dark(red, 0.5), 16) +
			disc(middle - 74, 974, 40, "#c9ced8") +
			disc(middle - 74, 972, 34, "#eef1f6") +
			box(middle - 83, 940, 18, 66, "#9aa3b5", 9) +
			// The coins go in so low that a child gets there.
			box(middle + 12, 940, 116, 162, dark(red, 0.5), 16) +
			box(middle + 12, 934, 116, 160, "#b9c1cf", 16) +
			box(middle + 18, 938, 104, 146, "#eef1f6", 12) +
			box(middle + 66, 972, 15, 92, "#3a3e4a", 7) +
			oval(middle - 241, 998, 60, 5, dark(red, 0.6))
		);
	},
};

/** The front of a tank: its rim lies over what is in it, so that nothing looks out. */
export const frontOf = (vessel: Vessel, width: number): Picture =>
	drawing(`${vessel} ${width}`, width + 2 * BESIDE, TANK.height + FOOT, () =>
		at(BESIDE, 0, FRONTS[vessel](width)),
	);
