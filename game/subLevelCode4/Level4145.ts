import { DoorChoiceFrame, doorTurns } from "../scripts/frames/choose/DoorChoiceFrame";
import {
	hide,
	inTheDark,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";

/** What the potato is by now, after the right picks of these turns. */
const LOOKS: Readonly<Record<number, string>> = { 3: "idle2", 6: "idle3", 9: "idle4" };

/** A potato runs from the kitchen, and a single wrong door is one too many. */
export class Level4145 extends DoorChoiceFrame {
	/** Where a potato stays a potato. In the seventh turn either side will do. */
	corr = doorTurns("lrllrlbrll");
	protected override hero = "tudou";
	override readonly remarks = { right: 6 };
	override readonly pictures = "Img/food";
	protected override pace = "slow" as const;
	/** Whoever waits for chips beside the way makes room when the first door comes. */
	protected override intro = [
		say(1, 2, 3, 4, 5),
		hide("niuzai", "juduwang", "tudouchaoren"),
		meanwhile(moveTo("xianrenzhang", 1, { x: -580 })),
		meanwhile(moveTo("dazuiguai", 1, { x: 580 })),
	];
	/** One of them has held his mouth open all the time. */
	protected override closing = [
		wait(0.5),
		inTheDark(show("field"), moveBy("walk", 0, { x: -110 })),
		say(21),
		moveTo("dazuiguai", 0.6, { x: 215 }),
		say(22),
	];
	protected override loss = [loop("tudou", "stewed"), say(20)];
	protected override revive = [];

	/** What he has said must not hang before the next door. */
	protected override goOn(): void {
		this.hideAllduihua();
		super.goOn();
	}

	protected override react(pick: boolean | null): void {
		const look = pick && LOOKS[this.count];
		if (look) this.playSpine(this.heroFigure, look, true);
	}
}
