/**
 * The props that many levels share, each a function of its options that returns a picture. Large ones stand on the lower edge of
 * their box. What few levels need is taken out of its own file in `things/`; `npm run gallery -- things out.png` shows both.
 */
export * from "./things/bedFromFoot";
export * from "./things/beyondDoor";
export * from "./things/broadSteps";
export * from "./things/cabinets";
export * from "./things/cat";
export * from "./things/cosmetics";
export * from "./things/crow";
export * from "./things/curtains";
export * from "./things/downJacket";
export * from "./things/finery";
export * from "./things/firstAid";
export * from "./things/foldingScreen";
export * from "./things/food";
export * from "./things/foot";
export * from "./things/fromOutside";
export * from "./things/furniture";
export * from "./things/grooming";
export * from "./things/hand";
export * from "./things/household";
export * from "./things/houses";
export * from "./things/kitchen";
export * from "./things/lookingIn";
export * from "./things/mains";
export * from "./things/modernHand";
export * from "./things/modernHome";
export * from "./things/modernMeals";
export * from "./things/modernPocket";
export * from "./things/modernStreet";
export * from "./things/nature";
export * from "./things/openings";
export * from "./things/outdoor";
export * from "./things/sports";
export * from "./things/stench";
export * from "./things/tables";
export * from "./things/tools";
export * from "./things/traffic";
export * from "./things/utensils";
export * from "./things/vessels";
