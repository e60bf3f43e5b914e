import { Label, type Picture } from "../../engine";
import { dark, light } from "../kit/mixing";
import { box, disc, drawing, line, picture, shape, times } from "../kit/shapes";
import { written } from "../kit/written";
import { Thing, thing } from "./thing";
import { veil } from "./veil";

const board = drawing({ name: "sign with the temperature", tells: true }, 330, 84, () =>
	[
		box(0, 16, 330, 68, "#4f7fa8", 18),
		box(6, 22, 318, 52, "#eaf7ff", 13),
		// The font has no such sign.
		disc(264, 36, 8, "#2f5f88") + disc(264, 36, 4, "#eaf7ff"),
		written("C", 290, 49, 40, "#2f5f88"),
	].join(""),
);

/** A sign that says how cold it is; `WarmingFrame` writes on it. */
export const heatSign = (degrees: number): Thing =>
	thing("heatLabel", board).holding(
		new Thing("text")
			.size(240, 54)
			.at(-32, -6)
			.tinted("#2f5f88")
			.with(Label, { text: `温度：${degrees}`, size: 42, shrink: true }),
	);

/** The cold that lies over the whole scene, until it gets warmer. */
export const frost = (density = 80): Thing => veil("leng", "#7cc4ff", density);

/** A layer of cloth, wound around somebody: its edges go round him. */
export const wrapped = (width: number, height: number, color: string, trim = light(color, 0.45)): Picture =>
	picture(`wrapped ${width} ${height} ${color} ${trim}`, width, height, () => {
		const [bend, low] = [height * 0.2, height * 0.78];
		const edge = (y: number) => `Q${width / 2} ${y + bend * 2} ${width - 4} ${y}`;
		return (
			shape(`M8 4${edge(4)}L${width} ${low}Q${width / 2} ${low + bend * 2} 0 ${low}z`, color) +
			line(`M6 16${edge(16)}M2 ${low - 12}${edge(low - 12)}`, trim, 7) +
			line(
				times(4, (i) => `M${width * (0.2 + i * 0.2)} ${30 + (i % 2) * 8}l${(i - 1.5) * 5} ${low - 46}`),
				dark(color, 0.16),
				5,
			)
		);
	});

/** A coat that hangs over somebody's shoulders, with a collar of fur. */
export const cloak = (color: string, fur = "#ffffff"): Picture =>
	picture(
		`cloak ${color} ${fur}`,
		300,
		260,
		() =>
			shape("M96 18Q20 60 6 246Q50 262 84 244Q80 100 118 30z", color) +
			shape("M204 18Q280 60 294 246Q250 262 216 244Q220 100 182 30z", color) +
			times(9, (i) => disc(70 + i * 20, 54 - 14 * Math.sin((Math.PI * i) / 8), 17, fur)),
	);
