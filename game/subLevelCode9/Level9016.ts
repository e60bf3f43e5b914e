import { Level9015 } from "./Level9015";

/** The same game with twenty presents. */
export class Level9016 extends Level9015 {
	protected example = "b3";
	protected marks = "1221122212121111221";
	readonly columns = 5;
}
