import { DoorChoiceFrame, doorTurns, meet } from "../scripts/frames/choose/DoorChoiceFrame";
import { type Cues, hide, loop, say, show, unseen } from "../scripts/frames/shared/cues";

/** Somebody makes a home of the cheapest flat in town. Every choice, good or bad, moves in with her. */
export class Level4191 extends DoorChoiceFrame {
	corr = doorTurns("rllrlrllrl");
	protected total = 10;
	protected decidesAtLast = true;
	protected pace = "tiring" as const;
	protected goesOn = "picking" as const;
	isStepAnswer = true;
	readonly pictures = "img/dao_ju";
	readonly remarks = { right: 10, wrong: 20 };
	protected intro = [say(1), unseen(hide("bj1")), say(2)];
	protected closing = [unseen(...meet("ke_ren"), loop("nv", "idle2")), say(3, 4)];
	protected loss = [unseen(...meet("ke_ren"), loop("nv", "idle3")), say(5, 6)];

	/** The door makes room, so that one sees what has come into the room. */
	protected comment(pick: boolean | null): Cues {
		if (pick === null) return [];
		const isLast = this.count === this.corr.length - 1;
		return [
			hide("men"),
			show(`${pick ? "right" : "wrong"}${this.count}`),
			...super.comment(pick),
			...(isLast ? [] : [show("men")]),
		];
	}
}
