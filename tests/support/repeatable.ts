import { chance } from "./chance";

// Runs before each file of tests: what is left to chance goes the same way each time.
Math.random = chance(1);
