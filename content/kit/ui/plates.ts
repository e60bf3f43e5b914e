import type { Picture } from "../../../engine/assets/picture";
import { TAIL } from "../../../game/scripts/toolkit/tail";
import type { Traits } from "../../../game/scripts/toolkit/traits";
import { fading, fadingFrom, type Stop } from "../gradients";
import { box, dark, disc, faint, light, line, shape, times } from "../shapes";
import { drawing } from "./drawing";
import { ui } from "./palette";
import { DROP, raised } from "./raised";

/** The window of such a card, which shows the level's scene. */
export const cardWindow = { width: 304, height: 186, round: 20 };

/** A card of the level select: white rim, a coloured window above, room for the name below. */
export function card(width = 328, height = 272, { ground = ui.cards[0] }: { ground?: string } = {}): Picture {
	return drawing({ name: "card", control: true }, width, height, () => {
		const [w, h] = [width - 24, height - DROP - 79];
		return (
			raised(width, height, { face: ui.white, rim: ui.white, round: 30 }) +
			box(12, 12, w, h, ground, 20) +
			faint(0.4, disc(width / 2, 12 + h / 2, h * 0.43, "#ffffff"))
		);
	});
}

/** The ground of a popup: cream with a thick white rim; `ribbon` adds a banner for the title on its upper edge. */
export function panel(width: number, height: number, options: { ribbon?: boolean } = {}): Picture {
	const { ribbon = false } = options;
	return drawing({ name: "panel", control: true }, width, height, () => {
		const top = ribbon ? 44 : 0;
		const tall = height - top;
		const plate = `<g transform="translate(0 ${top})">${raised(width, tall, { face: "#fffaf0", rim: ui.white, edge: 12, round: 46 })}<rect x="12" y="12" width="${width - 24}" height="${tall - DROP - 24}" rx="34" fill="none" stroke="${ui.rim}" stroke-width="4"/></g>`;
		return ribbon ? plate + banner(width * 0.16, width * 0.68, 92) : plate;
	});
}

const banner = (x: number, width: number, high: number) =>
	shape(`M${x - 46} 20h70v${high - 8}h-70l20 ${-(high - 8) / 2}z`, dark(ui.orange, 0.22)) +
	shape(`M${x + width + 46} 20h-70v${high - 8}h70l-20 ${-(high - 8) / 2}z`, dark(ui.orange, 0.22)) +
	faint(0.3, box(x, 6, width, high, ui.shadow, 22)) +
	box(x, 0, width, high, ui.white, 22) +
	box(x + 6, 6, width - 12, high - 12, ui.orange, 17) +
	faint(0.5, box(x + 24, 12, width - 48, 6, light(ui.orange, 0.6), 3));

/** A banner with folded ends for a title. */
export function ribbon(width: number, height = 104): Picture {
	return drawing({ name: "ribbon", control: true }, width, height, () =>
		banner(50, width - 100, height - 16),
	);
}

/** The strip at the top of a level: cream, with an orange lower edge, whose shadow lies on the scene. */
export function titleBar(width = 900, height = 120): Picture {
	const shade: Stop[] = [
		[0, ui.shadow, 0.34],
		[1, ui.shadow, 0],
	];
	return drawing(
		"titleBar",
		width,
		height + SHADE,
		() =>
			fading(shade, (fill) => box(0, height, width, SHADE, fill)) +
			box(0, 0, width, height, ui.cream) +
			box(0, height - 8, width, 8, ui.rim),
	);
}

/** A small plate for a count or the time, with a thick amber rim. */
export function countPill(width = 138, height = 70): Picture {
	return drawing({ name: "countPill", control: true }, width, height, () =>
		raised(width, height, { face: ui.white, rim: ui.rim }),
	);
}

/** Where a progress bar runs; `progressFill` lies within it, 10 units from each edge. */
export function progressTrack(width = 334, height = 68): Picture {
	return drawing(
		"progressTrack",
		width,
		height,
		() =>
			box(0, 0, width, height, ui.rim, height / 2) + box(5, 5, width - 10, height - 10, ui.cream, height / 2),
	);
}

export function progressFill(width = 314, height = 48, color: string = "#ffcb6b"): Picture {
	return drawing(
		"progressFill",
		width,
		height,
		() =>
			box(0, 0, width, height, color, height / 2) +
			faint(0.6, box(height / 2, 7, Math.max(0, width - height), 8, light(color, 0.6), 4)),
	);
}

/** The round handle of a slider; its track is a thin progress bar. */
export function sliderKnob(size = 52): Picture {
	return drawing("sliderKnob", size, size + DROP, () =>
		raised(size, size + DROP, { face: ui.orange, rim: ui.white, edge: 7 }),
	);
}

/** A speech bubble; the height includes the tail, whose tip points down to the speaker. A number: the tip's x. */
export function bubble(
	width: number,
	height: number,
	tail: "left" | "middle" | "right" | "none" | number = "middle",
): Picture {
	return drawing({ name: "bubble", tells: "nothing", shines: null }, width, height, () => {
		const low = height - (tail === "none" ? 2 : TAIL);
		const round = Math.min(30, (low - 2) / 2);
		if (typeof tail === "number") {
			const x = Math.max(round + 4, Math.min(width - round - 38, tail - 17));
			return bubbleShape(width, low, round, `H${x + 34}L${tail} ${height - 3}L${x} ${low}`);
		}
		const x = {
			left: Math.max(round + 4, width * 0.2),
			middle: width / 2 - 17,
			right: Math.min(width - round - 38, width * 0.8 - 34),
			none: 0,
		}[tail];
		const tip = { left: -4, middle: 15, right: 38, none: 0 }[tail];
		return bubbleShape(
			width,
			low,
			round,
			tail === "none" ? "" : `H${x + 34}L${x + tip} ${height - 3}L${x} ${low}`,
		);
	});
}

function bubbleShape(width: number, low: number, round: number, point: string): string {
	const d = `M${2 + round} 2H${width - 2 - round}a${round} ${round} 0 0 1 ${round} ${round}V${low - round}a${round} ${round} 0 0 1 ${-round} ${round}${point}H${2 + round}a${round} ${round} 0 0 1 ${-round} ${-round}V${2 + round}a${round} ${round} 0 0 1 ${round} ${-round}z`;
	// It hangs a little before the scene.
	const shadow = point ? "" : `<path d="${d}" transform="translate(0 7)" fill="#2c1436" fill-opacity=".2"/>`;
	return `${shadow}<path d="${d}" fill="#ffffff" stroke="${ui.text}" stroke-width="4" stroke-linejoin="round"/>`;
}

/** The tail of a bubble without one: it covers a piece of the lower edge. Drawn longer, it still ends at its tip. */
export const bubbleTail = drawing(
	"bubble tail",
	40,
	TAIL + 4,
	() =>
		`<path d="M3 0L20 ${TAIL + 1}L37 0" fill="#ffffff" stroke="${ui.text}" stroke-width="4" stroke-linejoin="round"/>`,
);

/** A dark, half-clear strip behind a spoken line. */
export function subtitleStrip(width = 750, height = 84): Picture {
	return drawing("subtitleStrip", width, height, () =>
		faint(0.72, box(0, 0, width, height, "#4a2c18", Math.min(26, height / 2))),
	);
}

/** The ground of a short message. */
export function toast(width = 460, height = 84): Picture {
	return drawing(
		"toast",
		width,
		height,
		() =>
			`${faint(0.9, box(0, 0, width, height, "#5d3a20", height / 2))}<rect x="3" y="3" width="${width - 6}" height="${height - 6}" rx="${height / 2 - 3}" fill="none" stroke="${ui.rim}" stroke-width="4"/>`,
	);
}

/** The rays behind the menus, around a point near the top. */
export function rays(
	width = 900,
	height = 1700,
	options: { colors?: readonly [string, string]; center?: number } = {},
): Picture {
	const { colors = ui.rays, center = 433 } = options;
	const drawn = drawing("rays", width, height, () => {
		const far = width + height;
		const x = width / 2;
		const ray = (i: number) => {
			const edge = (turn: number) =>
				`${Math.round(x + Math.cos(turn) * far)} ${Math.round(center + Math.sin(turn) * far)}`;
			return `M${x} ${center}L${edge((i * Math.PI) / 12)}L${edge(((i + 1) * Math.PI) / 12)}z`;
		};
		return (
			box(0, 0, width, height, colors[0]) +
			shape(
				times(12, (i) => ray(i * 2)),
				colors[1],
			) +
			faint(0.3, disc(x, center, 250, "#ffffff"))
		);
	});
	return { ...drawn, fineness: 0.45 };
}

const TRAY: Traits = { control: true, tells: "nothing" };

/** A tray for things that the player may take or choose from. */
export function tray(width = 710, height = 170): Picture {
	return drawing({ name: "tray", ...TRAY }, width, height, () =>
		raised(width, height, { face: "#fff3df", rim: ui.rim, edge: 6, round: 34 }),
	);
}

/** A tray that can't be seen by itself: it lies in a drawer. */
export const bareTray = (width: number, height: number): Picture => ({
	name: "tray",
	is: TRAY,
	width,
	height,
});

/** How far a drawer's shadow reaches over the scene. */
export const SHADE = 22;

/** Lines in the wood of a drawer, row below row down to a height, each broken at another place. */
const grain = (height: number): string =>
	times(Math.floor(height / 75), (row) => {
		const [y, gap] = [SHADE + 46 + row * 75, 130 + ((row * 290) % 520)];
		return `M30 ${y}H${gap}M${gap + 60} ${y}H780`;
	});

/**
 * The ground of what lies at the lower edge of the screen, over its whole width: a drawer of wood with a round upper edge, at
 * which the scene ends. It is wider than the screen, so that it may come a little smaller.
 */
export function drawer(height: number): Picture {
	const [width, round] = [810, 60];
	const low = SHADE + height;
	const plate = (inset: number, fill: string) => {
		const [top, r] = [SHADE + inset, round - inset];
		return shape(
			`M${inset} ${low}V${top + r}a${r} ${r} 0 0 1 ${r} ${-r}H${width - round}a${r} ${r} 0 0 1 ${r} ${r}V${low}z`,
			fill,
		);
	};
	const shade: Stop[] = [
		[0, ui.shadow, 0],
		[SHADE / (SHADE + round), ui.shadow, 0.72],
		[1, ui.shadow],
	];
	const wood: Stop[] = [
		[0, ui.wood],
		[1, dark(ui.wood, 0.14)],
	];
	return drawing(
		{ name: "tray", ...TRAY },
		width,
		low,
		() =>
			// As a whole it is faint: one sees, and presses, what lies beneath it.
			faint(
				0.36,
				fading(shade, (fill) => box(0, 0, width, SHADE + round, fill)),
			) +
			plate(0, ui.woodEdge) +
			plate(3, light(ui.wood, 0.3)) +
			fadingFrom(SHADE, SHADE + 240, wood, (fill) => plate(9, fill)) +
			faint(0.2, line(grain(height), ui.woodEdge, 3)),
	);
}

/** One answer card; `chosen` marks the player's pick. */
export function slot(width = 130, height = 130, chosen = false, face = "#fffdf8"): Picture {
	return drawing(
		{ name: "slot", control: true, tells: "nothing" },
		width,
		height,
		() =>
			box(0, 0, width, height, chosen ? ui.orange : "#f3d3a4", 24) +
			box(chosen ? 7 : 4, chosen ? 7 : 4, width - (chosen ? 14 : 8), height - (chosen ? 14 : 8), face, 20),
	);
}

/** One place of a tray, sunk into its wood: light, and yet white things can be seen on it. What lay there may have been given. */
export const trayPlace = (side: number, isTicked = false): Picture =>
	drawing(
		{ name: "slot", control: true, tells: "nothing" },
		side,
		side,
		() =>
			box(0, 0, side, side, ui.woodEdge, 26) +
			box(2, 5, side - 4, side - 5, "#f0c78e", 24) +
			box(5, 7, side - 10, side - 12, isTicked ? "#f4d9ae" : "#fbeacb", 21) +
			(isTicked
				? line(
						`M${side * 0.3} ${side * 0.53}l${side * 0.14} ${side * 0.15}l${side * 0.27} ${-side * 0.3}`,
						"#dfae6c",
						side * 0.1,
					)
				: ""),
	);
