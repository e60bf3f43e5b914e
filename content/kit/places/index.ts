/** Backdrops, one function a place. Each takes the options of `PlaceOptions`. */
export * from "./country";
export * from "./grand";
export * from "./home";
export * from "./leisure";
export * from "./nature";
export * from "./parts";
export * from "./pigsty";
export { FLOOR, HEIGHT, type PlaceOptions, WIDTH } from "./place";
export * from "./public";
export * from "./town";
export * from "./waters";
