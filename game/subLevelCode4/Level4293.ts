import { Level4251 } from "./Level4251";

/** The wolf at granny's once more. */
export class Level4293 extends Level4251 {}
