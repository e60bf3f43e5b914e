import type { Picture } from "../../../engine/assets/picture";
import { box, dark, disc, faint, light, line, mirrored, oval, picture, shape, times } from "../shapes";
import type { Make } from "./make";

const wheel = (x: number, y: number, r: number) =>
	disc(x, y, r, "#4b4455") + disc(x, y, r * 0.55, "#dfe4ea") + disc(x, y, r * 0.2, "#8d97a8");

/** A car seen from its side; it drives to the right unless turned. */
export function car(
	options: { color?: string; style?: "car" | "taxi" | "police" | "van" | "ambulance"; left?: boolean } = {},
): Picture {
	const { style = "car", left = false } = options;
	const color =
		options.color ??
		{ car: "#ff7d5e", taxi: "#ffcb45", police: "#4f7fd9", van: "#7fc4b4", ambulance: "#ffffff" }[style];
	const tall = style === "van" || style === "ambulance";
	return picture("car", 400, 200, () => {
		const glass = "#c5ecfb";
		const cabin = tall
			? box(14, 14, 300, 130, color, 26) +
				shape("M290 14q56 4 70 76h-90V14z", color) +
				shape("M296 32q34 8 44 56h-44z", glass) +
				(style === "van"
					? box(196, 32, 82, 56, glass, 10) + box(104, 32, 78, 56, glass, 10)
					: box(78, 34, 18, 60, "#f0523c", 3) +
						box(57, 55, 60, 18, "#f0523c", 3) +
						box(196, 32, 82, 56, glass, 10))
			: shape("M74 92Q96 18 140 18h104q44 0 78 74z", color) +
				shape("M98 88q16 -52 46 -52h40v52z", glass) +
				shape("M198 36h42q28 0 54 52h-96z", glass);
		const roof =
			style === "taxi"
				? box(166, 2, 60, 20, "#fff6e0", 6)
				: style === "police" || style === "ambulance"
					? box(164, 2, 34, 18, "#ff5a4a", 6) + box(198, 2, 34, 18, "#5bb8ff", 6)
					: "";
		const stripe =
			style === "taxi"
				? times(12, (i) => box(34 + i * 28, 112, 14, 12, "#5d4a2c"))
				: style === "police"
					? box(10, 108, 380, 20, "#ffffff")
					: style === "ambulance"
						? box(10, 108, 380, 14, "#ff7d5e")
						: "";
		const body =
			roof +
			cabin +
			box(6, 84, 388, 76, color, 30) +
			box(20, 88, 350, 12, light(color, 0.3), 6) +
			stripe +
			box(6, 138, 388, 20, dark(color, 0.22), 10) +
			box(374, 104, 18, 24, "#fff0b0", 8) +
			box(6, 104, 14, 24, "#f0523c", 6) +
			box(210, 106, 28, 8, dark(color, 0.3), 4) +
			wheel(92, 158, 40) +
			wheel(306, 158, 40);
		return left ? mirrored(400, body) : body;
	});
}

/** A bus or coach seen from its side. */
export function bus(options: { color?: string; left?: boolean } = {}): Picture {
	const { color = "#ffb545", left = false } = options;
	return picture("bus", 560, 270, () => {
		const body =
			box(0, 0, 560, 232, color, 34) +
			box(16, 6, 528, 14, light(color, 0.4), 7) +
			times(4, (i) => box(28 + i * 98, 44, 84, 82, "#c5ecfb", 12)) +
			box(424, 44, 66, 186, "#c5ecfb", 10) +
			box(454, 44, 6, 186, color) +
			box(506, 44, 54, 90, "#c5ecfb", 12) +
			box(0, 152, 412, 18, "#ffffff") +
			box(0, 206, 560, 26, dark(color, 0.25), 12) +
			wheel(120, 228, 42) +
			wheel(372, 228, 42);
		return left ? mirrored(560, body) : body;
	});
}

/** A bus stop with a roof, a bench and a sign that is free for a label. */
export function busStop(options: Make = {}): Picture {
	const { width = 440, height = 400, color = "#4f9fd0" } = options;
	return picture(
		"busStop",
		width,
		height,
		() =>
			box(100, 40, width - 130, height * 0.62, "#d9f0fa", 8) +
			faint(0.6, shape(`M150 ${height * 0.7}L280 44h50L200 ${height * 0.7}z`, "#ffffff")) +
			box(92, 30, 16, height - 30, "#7d8798", 5) +
			box(width - 34, 30, 16, height - 30, "#7d8798", 5) +
			box(130, height - 96, width - 190, 22, "#dba067", 8) +
			box(156, height - 78, 14, 78, "#7d8798") +
			box(width - 100, height - 78, 14, 78, "#7d8798") +
			box(70, 10, width - 70, 36, color, 14) +
			box(70, 10, width - 70, 14, light(color, 0.3), 7) +
			box(24, 60, 12, height - 60, "#7d8798", 4) +
			disc(30, 44, 30, "#ffffff") +
			disc(30, 44, 24, color),
	);
}

export function boat(options: Make & { sail?: string | null } = {}): Picture {
	const { width = 380, height = 330, color = "#c9774a", sail = "#fff6e6" } = options;
	return picture(
		"boat",
		width,
		height,
		() =>
			(sail
				? box(width / 2 - 7, 0, 14, height - 80, "#8b5a3c", 5) +
					shape(
						`M${width / 2 + 14} 16Q${width * 0.92} ${height * 0.4} ${width * 0.86} ${height - 128}H${width / 2 + 14}z`,
						sail,
					) +
					shape(
						`M${width / 2 - 14} 50Q${width * 0.2} ${height * 0.4} ${width * 0.18} ${height - 128}h${width * 0.32 - 14}z`,
						"#ff9e7a",
					)
				: "") +
			shape(`M0 ${height - 104}h${width}q-22 104 -96 104H96q-74 0 -96 -104z`, color) +
			shape(`M12 ${height - 60}h${width - 24}l-8 18H20z`, light(color, 0.4)) +
			box(0, height - 110, width, 18, dark(color, 0.25), 9),
	);
}

/** A traffic light on its pole. */
export function trafficLight(options: { light?: "red" | "amber" | "green" } = {}): Picture {
	const shown = options.light ?? "green";
	const lamps = [
		["red", "#FF5A4A", "#8d4a48"],
		["amber", "#FFC53D", "#8d7848"],
		["green", "#5BD67A", "#4a7d5c"],
	] as const;
	return picture(
		"trafficLight",
		90,
		420,
		() =>
			box(38, 170, 14, 250, "#7d8798", 5) +
			box(4, 0, 82, 190, "#4b5160", 24) +
			lamps.map(([name, on, off], i) => disc(45, 38 + i * 57, 22, name === shown ? on : off)).join(""),
	);
}

/** A seesaw, slide or swing for a playground. */
export function playTool(options: { style?: "slide" | "swing" | "seesaw"; color?: string } = {}): Picture {
	const { style = "slide", color = "#ff8f5e" } = options;
	if (style === "seesaw")
		return picture(
			"seesaw",
			420,
			150,
			() =>
				shape("M210 60l50 90h-100z", "#5b9be0") +
				`<g transform="rotate(-8 210 60)">${box(0, 50, 420, 22, color, 10)}${box(20, 24, 50, 28, "#ffd45e", 8)}${box(350, 24, 50, 28, "#ffd45e", 8)}</g>`,
		);
	if (style === "swing")
		return picture(
			"swing",
			400,
			380,
			() =>
				line("M30 372L80 20M130 372L80 20M270 372L320 20M370 372L320 20", "#5b9be0", 16) +
				line("M150 24V250M250 24V250", "#dcb27a", 7) +
				box(134, 246, 132, 20, color, 8) +
				box(60, 10, 280, 20, "#4a86c8", 10),
		);
	return picture(
		"slide",
		460,
		380,
		() =>
			line("M40 372V60M120 372V60", "#5b9be0", 16) +
			times(5, (i) => box(40, 120 + i * 50, 80, 12, "#8fc0f0", 5)) +
			shape("M110 130Q190 130 250 240T440 330V372Q290 372 216 262T110 176z", color) +
			line("M112 126Q192 128 252 236T442 326", light(color, 0.5), 12) +
			box(28, 120, 104, 20, "#ffd45e", 8) +
			shape("M20 62L80 0L140 62z", "#f0685a") +
			oval(80, 62, 60, 8, "#d95a4c"),
	);
}

/** A drone with a camera below, seen from the front. */
export const drone = (): Picture =>
	picture("drone", 100, 62, () =>
		[
			line("M14 16L36 30M86 16L64 30M38 38L28 56M62 38L72 56", "#4b5563", 5),
			[14, 86].map((x) => oval(x, 9, 14, 3, "#9fb0c0") + box(x - 3, 9, 6, 10, "#2f3845", 2)).join(""),
			box(30, 22, 40, 18, "#ff6b4a", 9),
			box(36, 25, 28, 4, "#ffb199", 2),
			disc(50, 44, 8, "#2f3845"),
			disc(50, 44, 4, "#7fd3ff"),
		].join(""),
	);
