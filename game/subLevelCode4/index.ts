export * from "./Level4037";
export * from "./Level4042";
export * from "./Level4061";
export * from "./Level4066";
export * from "./Level4103";
export * from "./Level4107";
export * from "./Level4136";
export * from "./Level4178";
