import {
	type Cues,
	hear,
	hide,
	loop,
	moveAll,
	moveTo,
	say,
	show,
	showOnly,
} from "../scripts/frames/shared/cues";
import { talkers } from "../scripts/frames/shared/LevelBase";
import { Level8046 } from "./Level8046";

/** An old couple on television: which of four pictures shows the saying? */
export class Level8049 extends Level8046 {
	protected override select = { pictures: "8049/8049_", stays: true, in: -408 };
	protected override speakers = talkers("nv", "host");
	/** He is to carry it home, and can hardly move it. */
	protected override closing = [
		hide("select", "lamps", ...[1, 2, 3, 4, 5, 6, 7, 8].map((i) => `got${i}`)),
		show("prize"),
		moveTo("prize", 0, { x: 170 }),
		// He has got it already, before she asks.
		loop("nan", "idle3"),
		moveAll(0.6, { nv: { x: -185 }, nan: { x: 20 }, host: { x: 620 } }),
		say(45),
		loop("nv", "idle3"),
	];
	/** What could be won goes by itself. */
	protected override loss = [
		hide("select", "prize"),
		show("runaway"),
		loop("nan", "grieves"),
		say(9),
		loop("nv", "idle1"),
		moveTo("runaway", 1.2, { x: 560 }),
		hear(43),
	];

	/** The screen shows the saying. */
	protected override withQuestion(number: number): Cues {
		return [showOnly(`sayings/${number}`)];
	}
}
