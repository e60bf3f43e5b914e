import type { LevelBuilder } from "./level";

/** Brings a level, by the path of its file. The list grows with their number, so it comes after the first screen. */
export const levels = import.meta.glob<{ default: LevelBuilder }>("./levels/Level*.ts");

/** The numbers of all levels that there are. */
export const levelIds = Object.keys(levels)
	.map((path) => Number(/(\d+)\.ts$/.exec(path)?.[1]))
	.sort((a, b) => a - b);
