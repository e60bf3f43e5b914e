import type { Node } from "../../engine";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import {
	type Cues,
	hide,
	loop,
	moveAll,
	moveTo,
	say,
	show,
	sound,
	start,
	wait,
} from "../scripts/frames/shared/cues";
import { type TouchLike, touchedNode } from "../scripts/toolkit/touchLike";

/** What lies over her savings, as the scene calls it. */
const [SMALL_BOWL, FRIDGE, FOOT, FROST] = ["2", "4+", "5", "6"];

/** The hammer on the frost. */
const BLOW = [
	show("blow"),
	moveTo("blow", 0.2, { angle: 34 }),
	moveTo("blow", 0.1, { angle: -24 }),
	sound("hit"),
	wait(0.2),
	hide("blow"),
	say(3),
];

/** A granny has hidden her savings so well that she has forgotten where. Her daughter-in-law is amazed by each find. */
export class Level5040 extends ClickSceneFrame {
	protected override readonly intro = [say(1)];
	protected override readonly closing = [
		loop("popo", "cheers"),
		loop("xifu", "amazed"),
		moveAll(0.5, { popo: { x: -190 }, xifu: { x: 70 } }),
		say(2),
	];

	/** She keeps it up until what lay under it has been taken. */
	private isFootUp = false;

	/** The smaller bowl can't be lifted while a coin lies on it, nor the frost broken behind the fridge's door. */
	protected override initData(): void {
		super.initData();
		for (const name of [SMALL_BOWL, FROST]) this.show(name, false);
	}

	override showQuan3(acting: TouchLike, cover?: Node | ""): void {
		super.showQuan3(acting, cover);
		const { name } = cover || touchedNode(acting) || {};
		if (name === FRIDGE) this.show(FROST);
		if (name === FROST) this.perform(BLOW);
		if (name === FOOT) {
			this.isFootUp = true;
			this.perform([loop("popo", "lifts")]);
		}
	}

	protected override answerTo(target: Node): Cues {
		const { name } = this.itemOf(target) ?? {};
		if (name === "脚底钱") this.isFootUp = false;
		// What was under the cloth doesn't stay on her head: she comes nearer at the end. The smaller bowl stands free once the coin
		// is off it, or it would look as if it were done with.
		const isTakenOff = name === "红包" || name === "碗底钱";
		return [
			...(name === "碗底钱" ? [hide("bowl below"), show(SMALL_BOWL)] : []),
			this.isFootUp ? loop("popo", "lifts") : start("popo", "happy", "idle"),
			start("xifu", "amazed", "idle"),
			...super.answerTo(target),
			...(isTakenOff ? [hide(this.seenOf(target), `click/${target.name}`)] : []),
		];
	}
}
