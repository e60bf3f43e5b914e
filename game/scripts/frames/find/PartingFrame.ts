import type { Node } from "../../../../engine";
import { type Cues, hide, meanwhile, moveBy, moveTo, say, wait } from "../shared/cues";
import { ClickSceneFrame, FIRST_FIND } from "./ClickSceneFrame";

/** So many seconds one sees who is speaking. */
const READ = 1.6;

/** How they take their leave: one hops, one bows, one sways. */
const FAREWELLS: readonly ((who: string) => Cues)[] = [
	(who) => [moveBy(who, 0.15, { y: 36 }), moveBy(who, 0.15, { y: -36 }), wait(0.3)],
	(who) => [moveBy(who, 0.3, { angle: 20 }), moveBy(who, 0.3, { angle: -20 })],
	(who) => [
		moveBy(who, 0.15, { angle: -12 }),
		moveBy(who, 0.3, { angle: 24 }),
		moveBy(who, 0.15, { angle: -12 }),
	],
];
const FAREWELL = 0.6;

/** Whoever is found says something and goes; nothing is collected. */
export abstract class PartingFrame extends ClickSceneFrame {
	override readonly props = null;
	protected override readonly hintRing = "red";

	/** No ring: the target itself goes. */
	protected override markFound(): void {}

	protected override answerTo(target: Node): Cues {
		const seen = `found${target.name}`;
		return [
			meanwhile(
				...FAREWELLS[Number(target.name) % FAREWELLS.length](seen),
				wait(READ - FAREWELL),
				moveTo(seen, 0.3, { scale: 0.01 }),
				hide(seen),
			),
			say(FIRST_FIND + Number(target.name)),
		];
	}
}
