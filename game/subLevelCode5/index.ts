export * from "./clickFindLevels";
export * from "./findCollectLevels";
