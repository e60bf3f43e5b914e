import { fadingFrom } from "../gradients";
import { at, boxes, dots, faint, light, type Markup, mix, shaded, shape } from "../shapes";
import { choice } from "../variety";
import type { Site } from "./place";

// A town far away: towers in the haze, before them houses of all heights, each with a lit front and a side in the shade.

type Block = readonly [x: number, y: number, width: number, height: number];

/** What the town is known for, from its foot at (0, 0): an outline, and dots of some size on it. */
const LANDMARKS = [
	{ outline: "M-34 0L-7 -300V-420H7V-300L34 0H18L0 -200L-18 0z", size: 62, dots: [[0, -300]] },
	{
		outline:
			"M-44 0V-70H-62L-40 -96V-150H-54L-34 -176V-226H-46L-27 -252V-300H-38L-3 -350V-392H3V-350L38 -300H27V-252L46 -226H34V-176L54 -150H40V-96L62 -70H44V0z",
		size: 14,
		dots: [[0, -392]],
	},
	{
		outline: "M-9 0V-330H-120V-346H-9V-392H5L130 -346V-330H9V0zM-118 -330h4v80h-4zM104 -330h22v26h-22z",
		size: 10,
		dots: [[0, -394]],
	},
	{
		outline: "M-46 0V-250L-34 -266V-330L-20 -344V-372L0 -440L20 -372V-344L34 -330V-266L46 -250V0z",
		size: 8,
		dots: [[0, -444]],
	},
] as const;

/** Whitewash, brick and concrete. */
const FRONTS = ["#f6e3cc", "#e9b9a4", "#c3d4e0", "#efd39c"] as const;

/** Its houses stand at `y`; its towers are so much higher than those, if a street hides their feet. */
export function skyline(site: Site, y: number, color: string, higher = 0): Markup {
	const { random, width, variety } = site;
	const air = mix(site.sky.low.toLowerCase(), site.sky.top.toLowerCase(), 0.25);
	const fade = (tone: string, high: number, body: (fill: string) => Markup) =>
		fadingFrom(
			y - high,
			y,
			[
				[0, tone],
				[1, mix(tone, air, 0.66)],
			],
			body,
		);

	const towers: Block[] = [];
	for (let x = -30, i = variety % 5; x < width; x += 116, i++) {
		const high = 200 + ((i * 5) % 7) * 44 + higher;
		towers.push([x, y - high, 84, high]);
		if (i % 3 === 0) towers.push([x + 22, y - high - 34, 40, 36]);
	}
	const landmark = choice(variety, 66, LANDMARKS);
	const needle = mix(color, air, 0.3);
	const stands = choice(variety, 67, [0.24, 0.42, 0.62, 0.78]);
	const foot = Math.round(width / 2 + (stands - 0.5) * 900);
	const far = mix(color, air, 0.62);

	const roof = choice(variety, 68, ["#b8604a", "#5f7890", "#9a6a58"]);
	const fronts: Block[][] = FRONTS.map(() => []);
	const sides: Block[] = [];
	let [eyes, roofs] = ["", ""];
	for (let x = -20, i = variety % 4; x < width; i++) {
		const wide = 94 + Math.round(random() * 66);
		const tall = Math.round(110 + random() * 90 + (i % 3 === 0 ? 110 : 0));
		const top = y - tall;
		fronts[(i * 3) % FRONTS.length]?.push([x, top, wide, tall]);
		const side = Math.round(wide * 0.3);
		sides.push([x + wide - side, top, side, tall]);
		// Gables, water tanks and masts.
		roofs += [
			`M${x - 6} ${top + 2}l${side} -34h${wide - 2 * side + 12}l${side} 34z`,
			`M${x + 14} ${top}v-26h26v26zM${x - 4} ${top}h${wide + 8}v8h${-wide - 8}z`,
			`M${x + side} ${top}v-58h4v58zM${x + side - 16} ${top - 50}h36v4h-36zM${x + side - 10} ${top - 38}h24v4h-24z`,
		][i % 3];
		const rows = Math.ceil(tall / 48 - 1);
		for (const eye of [x + 18, x + wide - side - 14]) eyes += `M${eye} ${top + 20}v${rows * 46 - 26}`;
		x += wide;
	}
	return (
		fade(mix(far, air, 0.3), 460, (fill) => boxes(fill, towers)) +
		(site.dark
			? faint(
					0.55,
					`<path d="${towers.map(([x, top, wide]) => `M${x + 20} ${top + 24}V${y}M${x + wide - 22} ${top + 62}V${y}`).join("")}" stroke="#FFE08A" stroke-width="9" stroke-dasharray="12 31 12 74"/>`,
				)
			: "") +
		at(
			foot,
			y - higher,
			shape(landmark.outline, needle) +
				// A red ball would hang in the air where its needle stands before a tower: only small lights are red.
				dots(landmark.size > 20 ? needle : mix(color, "#c9705a", 0.4), landmark.size, landmark.dots),
		) +
		fronts
			.map((list, i) =>
				fade(mix(mix(FRONTS[i] ?? color, color, 0.16), air, 0.12), 300, (fill) => boxes(fill, list)),
			)
			.join("") +
		faint(0.22, boxes(shaded(shaded(color)), sides)) +
		shape(roofs, mix(mix(color, roof, 0.7), air, 0.2)) +
		`<path d="${eyes}" stroke="${site.dark ? "#FFE08A" : mix(light(color, 0.1), "#5f86a8", 0.4)}" stroke-width="13" stroke-dasharray="20 26"/>`
	);
}
