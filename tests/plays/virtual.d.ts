/** The runner and the whole game in one piece. */
declare module "virtual:plays" {
	export const playShare: typeof import("./runner").playShare;
}
