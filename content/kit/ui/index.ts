/** The interface family. Sizes are in design units; a raised thing's lowest `DROP` units are its shadow. */
export * from "./buttons";
export * from "./marks";
export * from "./palette";
export * from "./plates";
export { DROP } from "./raised";
