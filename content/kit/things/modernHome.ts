import type { Picture } from "../../../engine";
import { type IconName, icon } from "../icons";
import { box, disc, hang, line, type Markup, oval, picture, shape, times } from "../shapes";

/** Things at home that grandmother didn't have when she was young: nobody should take them for older ones. */
const gadget = (name: string, draw: () => Markup, width = 100, height = 100) =>
	picture(name, width, height, draw);

/** A flat one that sweeps the floor by itself. */
export const sweeper = (): Picture =>
	gadget(
		"sweeper",
		() =>
			oval(62, 28, 62, 16, "#39424e") +
			oval(62, 18, 62, 17, "#dfe6ec") +
			oval(62, 16, 34, 9, "#b9c5cf") +
			disc(108, 20, 5, "#53d06a"),
		124,
		44,
	);

/** It fries without oil, in a drawer. */
export const airFryer = (): Picture =>
	gadget(
		"air fryer",
		() =>
			box(18, 92, 64, 8, "#2f3845", 4) +
			shape("M10 96V36Q10 2 50 2T90 36V96z", "#59c3b0") +
			shape("M24 32Q26 12 50 12T76 32z", "#23303c") +
			line("M38 25h6M50 25h6M62 25h2", "#7dffb2", 4) +
			box(16, 42, 68, 44, "#45a998", 10) +
			box(38, 52, 24, 36, "#2f3845", 9),
	);

/** It blows through a ring without any blades. */
export const bladelessFan = (color = "#5c6b7c"): Picture =>
	gadget(
		`bladeless fan ${color}`,
		() =>
			box(24, 92, 52, 14, "#8a95a3", 7) +
			box(34, 76, 32, 24, "#c6ced8", 6) +
			`<ellipse cx="50" cy="40" rx="30" ry="35" fill="none" stroke="${color}" stroke-width="9"/>` +
			`<ellipse cx="50" cy="40" rx="24" ry="29" fill="none" stroke="#52b7f2" stroke-width="4"/>` +
			line("M36 34q7 -6 14 0t14 0M36 48q7 -6 14 0t14 0", "#9adcff", 4),
		100,
		106,
	);

/** A box with antennas, from which waves go out. */
export const router = (): Picture =>
	gadget(
		"router",
		() =>
			line("M16 62V22M84 62V22", "#2f3845", 7) +
			line("M34 30q16 -15 32 0M42 41q8 -7 16 0", "#34a8f0", 6) +
			disc(50, 50, 4, "#34a8f0") +
			box(4, 60, 92, 26, "#39424e", 9) +
			times(4, (i) => disc(24 + i * 16, 73, 4, "#53e07a")),
		100,
		88,
	);

/** A lock that opens to a finger or a number. */
export const fingerLock = (): Picture =>
	gadget(
		"finger lock",
		() =>
			box(4, 0, 48, 116, "#2b3440", 12) +
			times(9, (i) => disc(16 + (i % 3) * 12, 16 + Math.floor(i / 3) * 13, 4, "#8fe3ff")) +
			disc(28, 68, 15, "#16202b") +
			line("M20 72q0 -12 8 -12t8 12M25 75q-1 -9 3 -9t3 9", "#53e07a", 3) +
			box(18, 92, 62, 13, "#c9d2dc", 6),
		82,
		116,
	);

/** It counts the current and tells the power station by itself. */
export const smartMeter = (): Picture =>
	gadget(
		"smart meter",
		() =>
			box(6, 0, 78, 100, "#e9eef3", 10) +
			box(14, 10, 62, 34, "#1f3b34", 5) +
			line("M22 18h8v9h-8v9h8M38 18h8v9h-8M46 27v9h-8M56 18h10v18h-10zM56 27h10", "#7dffb2", 3) +
			hang(icon("high-voltage", 36), 28, 68) +
			line("M46 66q13 -12 26 0M52 75q7 -6 14 0", "#34a8f0", 5) +
			disc(59, 83, 4, "#34a8f0"),
		90,
		100,
	);

/** It builds something small, line by line. */
export const printer3d = (makes: IconName = "ear-of-corn"): Picture =>
	gadget(
		`printer of ${makes}`,
		() =>
			box(6, 6, 88, 88, "#ff9f43", 8) +
			box(16, 16, 68, 62, "#283240", 4) +
			shape("M16 24H42V20H58V24H84V30H58V34L50 43L42 34V30H16z", "#9fb0c0") +
			hang(icon(makes, 34), 50, 61) +
			box(24, 76, 52, 6, "#9fb0c0", 2) +
			disc(80, 86, 4, "#53e07a"),
	);

/** It listens, and answers with a ring of light. */
export const smartSpeaker = (): Picture =>
	gadget(
		"smart speaker",
		() =>
			shape("M16 24H72L78 92Q44 106 10 92z", "#5b6b8c") +
			times(12, (i) => disc(25 + (i % 4) * 13, 54 + Math.floor(i / 4) * 13, 3, "#3c4964")) +
			oval(44, 24, 29, 12, "#39e0ff") +
			oval(44, 24, 21, 7, "#26324a") +
			line("M32 9q12 -11 24 0", "#39e0ff", 5),
		88,
		100,
	);

/** It tells one's weight, and the telephone. */
export const bodyScale = (): Picture =>
	gadget(
		"body scale",
		() =>
			box(0, 10, 100, 78, "#a9c4d6", 14) +
			box(0, 4, 100, 78, "#e9f6ff", 14) +
			box(28, 10, 44, 20, "#23303c", 5) +
			line("M36 16h6v8h-6zM48 16h6v8h-6zM62 15v10", "#ff7b7b", 3) +
			oval(30, 56, 10, 18, "#bcd7e6") +
			oval(70, 56, 10, 18, "#bcd7e6") +
			line("M42 44q8 -7 16 0M46 51q4 -3 8 0", "#34a8f0", 4),
		100,
		88,
	);

/** A flat screen to read from, with whatever it shows. */
export const tablet = (shows: IconName = "open-book"): Picture =>
	gadget(
		`tablet ${shows}`,
		() =>
			box(4, 0, 92, 72, "#262d38", 9) +
			box(12, 8, 76, 56, "#f4fbff", 3) +
			hang(icon(shows, 36), 33, 36) +
			line("M56 22h24M56 33h24M56 44h16", "#8fa3b5", 5),
		100,
		72,
	);
