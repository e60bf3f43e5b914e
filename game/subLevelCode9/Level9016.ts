import { Level9015 } from "./Level9015";

/** The same game with twenty presents. */
export class Level9016 extends Level9015 {
	protected override example = "b3";
	protected override marks = "1221122212121111221";
	override readonly columns = 5;
}
