import { fading, glow } from "../gradients";
import { box, disc, faint, line, type Markup, mix, shape, times } from "../shapes";
import { FLOOR, type Site } from "./place";

/** The sky behind a place in the open, with sun or moon, clouds or stars. */
export function sky(site: Site, low = FLOOR): Markup {
	const { width, time, sky: hue, random, lowSky } = site;
	const air = fading(
		[
			[0, hue.top],
			[0.85, hue.low],
		],
		(fill) => box(0, 0, width, low + 40, fill),
	);
	const [x, y] = [width - 240, 420 + lowSky];
	const sun =
		glow(x, y, 300, 300, mix(hue.light, hue.cloud, 0.6).toUpperCase(), 0.6) +
		disc(x, y, 66, hue.light) +
		(time === "night" ? disc(x - 22, y - 16, 12, "#F0DFA0") + disc(x + 20, y + 20, 17, "#F0DFA0") : "");
	const stars =
		time === "night"
			? line(
					times(
						Math.round(width / 26),
						() => `M${Math.round(random() * width)} ${Math.round(random() * low * 0.8)}h.1`,
					),
					"#FFF6D0",
					6,
				)
			: "";
	const puff = (cx: number, cy: number, size: number) =>
		`M${Math.round(cx - size)} ${Math.round(cy)}a${size * 0.3} ${size * 0.3} 0 0 1 ${size * 0.3} ${-size * 0.32}a${size * 0.42} ${size * 0.42} 0 0 1 ${size * 0.78} ${-size * 0.12}a${size * 0.34} ${size * 0.34} 0 0 1 ${size * 0.6} ${size * 0.18}a${size * 0.2} ${size * 0.2} 0 0 1 0 ${size * 0.26}z`;
	const count = Math.round(width / 300);
	const near = times(count, (i) =>
		puff(
			150 + i * 310 + random() * 60,
			350 + lowSky + ((i * 2) % 3) * 110 + random() * 50,
			80 + Math.round(random() * 4) * 10,
		),
	);
	const far = times(count - 1, (i) =>
		puff(190 + i * 420, low * 0.62 + ((i * 2) % 3) * 40, 150 + (i % 2) * 50),
	);
	const high = times(count - 1, (i) => puff(290 + i * 420, 100 + (i % 2) * 110, 150 - (i % 2) * 50));
	const seen = time === "night" ? 0.5 : 0.92;
	return (
		air + stars + sun + faint(seen * 0.45, shape(far + high, hue.cloud)) + faint(seen, shape(near, hue.cloud))
	);
}
