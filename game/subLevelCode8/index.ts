export * from "./Level8001";
export * from "./Level8002";
export * from "./Level8021";
export * from "./Level8026";
export * from "./Level8037";
export * from "./Level8041";
