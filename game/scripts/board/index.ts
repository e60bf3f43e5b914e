export * from "./cells";
export * from "./GameUtil";
export * from "./MapManager";
export * from "./PoolsManager";
export * from "./ResManager";
export * from "./Tile";
export * from "./TileManager";
export * from "./three";
