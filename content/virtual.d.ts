declare module "virtual:level-rows" {
	const rows: import("./level").LevelRow[];
	export default rows;
}
