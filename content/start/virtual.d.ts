declare module "virtual:level-rows" {
	const rows: (import("../level").LevelRow & import("../../game/scripts").LevelConfig)[];
	export default rows;
}

declare module "virtual:level-cards" {
	/** The address of the picture on a level's card; none for a level that there isn't. */
	export const addressOf: (id: number) => string | undefined;
	/** The levels whose cards come in one picture file besides, below each other; none while the game isn't built. */
	export const first: { readonly ids: readonly number[]; readonly url?: string };
}

declare module "virtual:font" {
	/** The characters of the menus, in their order; none while the font is whole. */
	export const letters: string;
	/** The address of the font with these, and of the one with all others; none while the font is whole. */
	export const menus: string;
	export const levels: string;
}
