/** Large props, each a function of its options that returns a picture. All stand on the lower edge of their box. */
export * from "./things/cat";
export * from "./things/cosmetics";
export * from "./things/food";
export * from "./things/foot";
export * from "./things/furniture";
export * from "./things/hand";
export * from "./things/household";
export * from "./things/kitchen";
export * from "./things/modernHome";
export * from "./things/modernPocket";
export * from "./things/modernStreet";
export * from "./things/nature";
export * from "./things/openings";
export * from "./things/outdoor";
export * from "./things/tools";
export * from "./things/traffic";
export * from "./things/vessels";
