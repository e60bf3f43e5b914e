import { light, type Markup, randomFrom, shape } from "./shapes";

/** So many hairs from within a box: they bend outwards, and every third one is in the light. */
export function strands(
	count: number,
	[left, top, width, height]: readonly [left: number, top: number, width: number, height: number],
	color: string,
): Markup {
	const random = randomFrom(count);
	const hairs = Array.from({ length: count }, () => {
		const [x, y] = [left + random() * width, top + random() * height].map(Math.round);
		const bend = Math.round((x - left - width / 2) / 7 + (random() - 0.5) * 22);
		return `M${x} ${y}q${bend} 18 ${bend} 46q4 -26 ${9 - bend} -46z`;
	});
	const every = (isLit: boolean) => hairs.filter((_, i) => (i % 3 === 0) === isLit).join("");
	return shape(every(false), color) + shape(every(true), light(color, 0.22));
}
