import { Level8003 } from "./Level8003";

/** The same duel in an office: the boss serves promises, and they fly to and fro. */
export class Level8004 extends Level8003 {}
