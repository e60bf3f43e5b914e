import {
	does,
	type ItemTableEntry,
	itemTable,
	landingOf,
	remark,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	hear,
	hide,
	loop,
	moveAll,
	moveBy,
	moveTo,
	now,
	say,
	show,
	unseen,
} from "../scripts/frames/shared/cues";
import { type TouchLike, touchedNode } from "../scripts/toolkit/touchLike";

/** What went wrong in her last life, in its order: each thing is only of use when its moment has come. */
const then = (step: number, figure: string, anim?: string, more: ItemTableEntry = {}): ItemTableEntry =>
	right(step + 3, anim, { spineName: figure, rest: anim, needs: step - 1, notYet: 20, waits: 1, ...more });

/** A girl has lost her fried chicken, and is born again five minutes earlier. This time she knows what will happen. */
export class Level4152 extends MapStepFrame {
	protected override intro = [
		show("last life", "thief"),
		loop("nz", "shocked"),
		say(1),
		hear(18),
		unseen(hide("last life", "thief"), show("chicken", "dog")),
		loop("nz", "idle"),
		say(2, 3),
	];
	override readonly refusals = { nz: 31 };
	config = itemTable("nz", {
		laser: then(1, "cat", "chases", { before: [show("spot"), moveTo("cat", 0.4, { x: -5, y: -235 })] }),
		shoe: then(2, "nz", undefined, { skin: "shoe" }),
		glasses: then(3, "nz"),
		key: then(4, "door", "locked", { appears: ["brick"] }),
		bone: then(5, "dog", "gnaws"),
		memo: then(6, "window", "scares", {
			appears: ["pencil"],
			needs: ["bone"],
			// It may have the ball already.
			after: [now(() => (this.given.has("ball") ? [] : [loop("dog", "idle")]))],
		}),
		ball: then(7, "dog", "plays", { before: [hear(17)] }),
		headphone: then(8, "sister", "listens", { skin: "headphones" }),
		soap: then(9, "nz", undefined, { appears: ["shoe"] }),
		chicken: right(undefined, "eats", {
			needs: 9,
			notYet: 20,
			begins: [hide("chicken", landingOf("soap")), hear(13)],
		}),
		cat: remark(22, { when: () => !this.given.has("laser") }),
		brick: does(moveBy("brick", 0.3, { x: 120 }), hide("brick")),
		pencil: { ...does(hide("paper"), hear(15)), spineName: "", speakId: 16 },
	});
	protected override closing = [
		loop("nz", "eats"),
		say(21),
		loop("dog", "begs"),
		loop("sister", "begs"),
		say(14),
		// Each of them gets one.
		hide(landingOf("ball")),
		moveAll(0.5, {
			dog: { x: -90, y: -385 },
			cat: { x: -125, y: -225 },
			sister: { x: 290, y: -370 },
			chair: { x: 290, y: -273 },
			nz: { x: 105 },
		}),
		...["nz", "sister", "dog"].map((one) => loop(one, "shares")),
		say(19),
	];

	/** The dog has eyes for the bone alone as long as it is in the hand. */
	override holdCall(event: TouchLike, data: string): void {
		super.holdCall(event, data);
		if (touchedNode(event)?.name === "bone") this.perform([loop("dog", data === "0" ? "begs" : "idle")]);
	}
}
