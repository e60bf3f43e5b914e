/** All movements of figures, each a function of `MotionOptions`. */
export * from "./doings";
export * from "./feelings";
export * from "./moves";
