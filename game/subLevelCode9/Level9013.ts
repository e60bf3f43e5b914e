import { Level9009 } from "./Level9009";

/** The same with a caterpillar. */
export class Level9013 extends Level9009 {}
