import type { Picture } from "../../engine";
import { disc, drawing, hang, like, line } from "./shapes";

/** A fire that burns on the ground, on logs of its own. */
export function onLogs(fire: Picture): Picture {
	const { width, height } = fire;
	const [foot, thick] = [height * 1.12, width * 0.17];
	const log = (from: string, to: string, end: string) =>
		line(`M${from}L${to}`, "#8a5530", thick) + line(`M${from}L${to}`, "#a86d40", thick * 0.4) + end;
	const cut = (x: number, y: number) =>
		disc(x, y, thick * 0.52, "#e2b27c") + disc(x, y, thick * 0.24, "#c08a55");
	const [left, right, low, high] = [width * 0.12, width * 0.88, foot - thick * 0.6, foot - thick * 1.7];
	return drawing(
		like(fire, `${fire.name} on logs`),
		width,
		foot,
		() =>
			log(`${right} ${high}`, `${left} ${low}`, cut(left, low)) +
			hang(fire, width / 2, height / 2) +
			log(`${left} ${high}`, `${right} ${low}`, cut(right, low)),
	);
}
