import type { Picture } from "../../engine";
import { line, picture } from "../kit/shapes";
import { signboard } from "../kit/things";
import { growing } from "./stage";
import { type Thing, thing } from "./thing";

const written = (count: number) =>
	picture(`${count} faults`, 200, 150, () =>
		Array.from({ length: count }, (_, i) => {
			const [left, top] = [8 + (i % 2) * 98, 10 + Math.floor(i / 2) * 36];
			const cross = line(`M${left} ${top}l12 14M${left + 12} ${top}l-12 14`, "#d8434e", 6);
			return cross + line(`M${left + 24} ${top + 7}h54`, "#7a5a48", 6);
		}).join(""),
	);

/** A list "…List" of somebody's faults, with his head on it. `showNext("… faults")` writes the next one down. */
export const faultList = (who: string, head: Picture, x: number, count: number): readonly Thing[] => [
	thing(`${who}List`, signboard({ width: 240, height: 260, style: "wall" }))
		.at(x, 370)
		.holding(thing("", head).at(0, 80)),
	growing(`${who} faults`, ...Array.from({ length: count }, (_, i) => written(i + 1))).at(x, 325),
];
