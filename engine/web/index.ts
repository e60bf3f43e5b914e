export * from "./page";
export type { View } from "./painted";
export { type Painter, paints, type ViewMaker } from "./painter";
