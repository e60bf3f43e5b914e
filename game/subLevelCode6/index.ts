export * from "./galleryLevels";
export * from "./wrongCharLevels";
