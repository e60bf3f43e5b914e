declare module "virtual:level-rows" {
	const rows: import("../level").LevelRow[];
	export default rows;
}

declare module "virtual:level-covers" {
	type Covers = Readonly<Record<number, import("../../engine").Picture>>;
	/** The levels' pictures for the level select, in its order: each module brings those of two pages. */
	const covers: readonly { ids: readonly number[]; bring: () => Promise<{ default: Covers }> }[];
	export default covers;
}

declare module "virtual:font" {
	/** The characters of the menus, in their order; none while the font is whole. */
	export const letters: string;
	/** The address of the font with these, and of the one with all others; none while the font is whole. */
	export const menus: string;
	export const levels: string;
}
