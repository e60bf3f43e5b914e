export * from "./findCollectLevels";
