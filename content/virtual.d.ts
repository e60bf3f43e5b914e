declare module "virtual:level-rows" {
	const rows: import("./level").LevelRow[];
	export default rows;
}

declare module "virtual:level-covers" {
	/** Brings the picture of a level for the level select, by the level's number. */
	const covers: Readonly<Record<string, () => Promise<{ default: import("../engine").Picture }>>>;
	export default covers;
}
