import rows from "virtual:level-rows";
import type { LevelConfig } from "../../game/scripts";
import { fillLinesConfig } from "./linePairs";

/** The level table, gathered from the levels that there are. */
export const levelConfig: LevelConfig[] = rows.map(({ lists: _lists, ...row }) => ({
	bgm: "",
	group: "p0",
	state: 0,
	imageUrl: "",
	isAi: 0,
	id: 0,
	...row,
}));

export const tables = { levelConfig, fillLinesConfig };
