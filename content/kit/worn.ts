import type { Picture } from "../../engine";
import { line, markup, mix, picture } from "./shapes";

const DUST = "#a3988a";

/** The same thing after many years: faded, and with a crack. For scenes in which things are renewed. */
export function worn(source: Picture): Picture {
	const { name, width, height } = source;
	return picture(`worn ${name}`, width, height, () => {
		const faded = markup(source).replace(/#[0-9a-f]{6}/gi, (color) => mix(color.toLowerCase(), DUST, 0.55));
		const [x, y, step] = [width * 0.3, height * 0.32, Math.min(width, height) * 0.09];
		const crack = `M${x} ${y}l${step} ${step * 1.2}l${-step * 0.6} ${step}l${step * 1.3} ${step * 1.1}`;
		return faded + line(crack, "#5d534a", Math.max(3, step * 0.25));
	});
}
