import { Level8046 } from "./Level8046";

/** An old couple on television: which of four pictures shows the saying? */
export class Level8049 extends Level8046 {
	protected select = { pictures: "8049/8049_", stays: true, in: -236 };
}
