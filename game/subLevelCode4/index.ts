export * from "./Level4037";
export * from "./Level4042";
export * from "./Level4061";
export * from "./Level4066";
