import { Level9009 } from "./Level9009";

/** The same with another dragon. */
export class Level9013 extends Level9009 {}
