import { Level8003 } from "./Level8003";

/** The same duel in the wood: the fox flatters the crow once more, and chestnuts fly. */
export class Level8005 extends Level8003 {}
