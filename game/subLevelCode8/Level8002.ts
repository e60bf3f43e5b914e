import { Level8001 } from "./Level8001";

/** The same duel in a shop: its owner talks, and the customer wants to keep her money. */
export class Level8002 extends Level8001 {}
