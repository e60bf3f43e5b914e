import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import { hide, lookAt, loop, moveAll, say, sound, start } from "../scripts/frames/shared/cues";

/** Somebody who swallows a ball, and is never the same again. */
const eats = (line: number, ...appears: string[]): ItemTableEntry =>
	right(line, "idle2", appears.length ? { appears } : {});

/** Her first twelve rice balls are as hard as stones. Whoever didn't hide in time eats one, the others later. */
export class Level4074 extends MapStepFrame {
	protected override keeps = true;
	config = itemTable("", {
		grandpa: eats(3),
		mama: eats(4),
		pig: eats(5),
		duck: eats(6),
		moai: eats(7),
		frog: eats(8),
		well: eats(9),
		bin: eats(10),
		baba: eats(11, "dianshi"),
		goat: eats(12),
		dog: { ...eats(13, "bone"), either: true },
		didi: eats(14, "inner"),
		// He sits before it by then.
		kennel: { ...eats(13), spineName: "dog", answerId: 11, either: true, needs: ["bone"], notYet: 17 },
		dianshi: does(hide("dianshi")),
		bone: does(),
		outer: does(hide("outer")),
		inner: { ...does(hide("inner")), appears: ["outer"], speakId: 2 },
	});
	override readonly refusals = { girl: 16, "ball>dianshi": 18 };
	protected override closing = [
		hide("pig", "duck", "kennel", "dog"),
		lookAt("girl"),
		loop("girl", "idle2"),
		say(15),
		sound("boom"),
		moveAll(0.3, { girl: { x: -40 }, grandpa: { x: -275 }, mama: { x: 226 }, baba: { x: 358 } }),
		start("grandpa", "drops"),
		start("mama", "drops"),
		start("baba", "drops"),
	];
}
