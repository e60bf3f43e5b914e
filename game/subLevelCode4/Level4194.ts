import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import { andThen, visitor } from "../scripts/frames/choose/visitor";
import {
	type Cues,
	front,
	hide,
	loop,
	moveBy,
	moveTo,
	say,
	show,
	together,
	unseen,
	wear,
} from "../scripts/frames/shared/cues";

/** A snowman walks to the sea, and gets smaller on the way. */
export class Level4194 extends SelectPanelFrame {
	protected total = 6;
	protected revive = [];
	protected listeners = ["nan2"];
	json = [
		{
			...this.meets(1, 0, hide("dream")),
			choices: visitor(1, 0).choices.map((one) =>
				one.correct ? { ...one, before: [wear("nan2", "san")] } : one,
			),
		},
		this.meets(2, 0),
		this.meets(3, 2),
		{
			...this.meets(4, 2, moveTo("qiche", 0.6, { x: 720 })),
			comes: [moveTo("qiche", 0.6, { x: 215 }), ...(visitor(4, 2).comes ?? [])],
		},
		this.meets(5, 0),
		{ ...visitor(6, null), found: { thing: "chizi", scene: [loop("nan2", "4194_26"), say(2), say(3)] } },
	];
	protected closing = [
		unseen(hide("lu", "ke6", "chizi"), show("nainai", "gui"), front("nan2"), moveTo("nan2", 0, { x: -225 })),
		say(4),
		loop("nan2", "4194_26"),
		say(5),
		moveTo("nan2", 0.7, { x: 237, y: -155, scale: 0.5 }),
		say(6),
	];
	/** He melts, and still gets there. */
	protected loss = [
		loop("nan2", "4194_28"),
		show("puddle"),
		moveTo("nan2", 0.9, { scale: 0.35 }),
		this.here({ 6: [say(8)] }, [say(7)]),
	];

	/** Every meeting costs him a little of himself; then he walks on. */
	private meets(number: number, right: number, ...more: Cues): SelectQuestion {
		return andThen(
			visitor(number, right),
			together(
				[...more, moveBy("lu", 0.9, { x: -95 })],
				[moveTo("nan2", 0.4, { scale: 1.28 - number * 0.1 })],
			),
		);
	}
}
