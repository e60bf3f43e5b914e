import type { Picture } from "../../../engine/assets/picture";
import { inFolds } from "../folds";
import { underEdge } from "../joinery";
import {
	box,
	dark,
	disc,
	drawing,
	faint,
	light,
	line,
	type Markup,
	onBothSides,
	shape,
	times,
} from "../shapes";
import type { Make } from "./make";

/** The lower edge of a cloth, from the right to the left in as many waves. */
const hem = (width: number, waves: number) => {
	const step = Math.round((width / waves) * 10) / 10;
	return times(waves, () => `q${-step / 2} 20 ${-step} 0`);
};

/** A rod with a knob at each end, on which a cloth hangs by rings. */
const rodOf = (width: number, rings: number, color: string): Markup =>
	box(0, 4, width, 13, color, 6) +
	box(8, 6, width - 16, 4, light(color, 0.35), 2) +
	line(
		times(rings, (i) => `M${Math.round(((i + 0.5) * width) / rings)} 8v8`),
		dark(color, 0.36),
		6,
	) +
	disc(10, 11, 10, dark(color)) +
	disc(width - 10, 11, 10, dark(color));

/** A pair of curtains on a rod, drawn together or pulled aside. `lit` ones let the panes behind them shine through. */
export function curtain(options: Make & { open?: boolean; rod?: string; lit?: boolean } = {}): Picture {
	const {
		width = 340,
		height = 400,
		color = "#ff9e7a",
		open = false,
		rod = "#9c6d45",
		lit = false,
	} = options;
	/** The light of a window, a cross in it. */
	const panes = () => {
		const [wide, high] = [Math.round(width * 0.34), Math.round(height * 0.32)];
		const all = [-wide - 5, 5].flatMap((x) =>
			[0.13, 0.49].map(
				(y) => `M${Math.round(width / 2 + x)} ${Math.round(height * y)}h${wide}v${high}h${-wide}z`,
			),
		);
		return faint(0.24, shape(all.join(""), "#fff6d0"));
	};
	return drawing({ name: "curtain", furnishes: true }, width, height, () => {
		const side = Math.round(width * (open ? 0.23 : 0.49));
		const waves = Math.max(2, Math.round(side / 32));
		const [x, low, tie] = [Math.round(width * 0.01), height - 14, Math.round(height * 0.62)];
		const slim = Math.round(side * 0.6);
		// An open one is held back by a band, and spreads again below it.
		const cloth = open
			? `M${x} 12h${side}q0 ${tie - 90} ${slim - side} ${tie - 12}q${side - slim} 20 ${Math.round((side - slim) * 0.8)} ${low - tie}${hem(Math.round(slim + (side - slim) * 0.8), waves)}z`
			: `M${x} 12h${side}V${low}${hem(side, waves)}z`;
		const half =
			inFolds(x, side / waves, color, (fill) => shape(cloth, fill)) +
			underEdge(x, 17, side, 16) +
			(open
				? box(x - 3, tie - 8, slim + 6, 15, "#ffd98a", 7) + box(x + 2, tie - 6, slim - 4, 4, "#fff1cc", 2)
				: "");
		return (
			onBothSides(width, half) +
			(lit && !open ? panes() : "") +
			rodOf(width, Math.max(4, Math.round(width / 42)), rod)
		);
	});
}

/** One heavy drape that hangs from above, as on a stage or around a sickbed; with a rod, before a window. */
export function drape(options: Make & { rod?: string } = {}): Picture {
	const { width = 220, height = 900, color = "#c9374a", rod } = options;
	return drawing({ name: "drape", furnishes: true }, width, height, () => {
		const edge = rod ? 10 : 0;
		const wide = width - 2 * edge;
		const waves = Math.max(2, Math.round(wide / 46));
		return (
			inFolds(edge, wide / waves, color, (fill) =>
				shape(`M${edge} ${rod ? 12 : 0}h${wide}V${height - 12}${hem(wide, waves)}z`, fill),
			) + (rod ? underEdge(edge, 17, wide, 16) + rodOf(width, waves + 1, rod) : "")
		);
	});
}
