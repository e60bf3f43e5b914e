export * from "./findCollectLevels";
export * from "./findSpotLevels";
