import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type Following, type ItemTableEntry, reminding, right } from "../scripts/frames/give/itemTable";
import {
	type Cue,
	type Cues,
	hide,
	loop,
	moveBy,
	moveTo,
	now,
	say,
	show,
	start,
	together,
} from "../scripts/frames/shared/cues";

const PEOPLE = 12;
/** Far enough to be out of sight from anywhere in the line. */
const AWAY = 900;

/** Twelve people stand in a line. Each thing that is shown to them sends some of them home, until one is left. */
export abstract class LineupFrame extends ItemTableFrame {
	protected override total = 8;
	/** Who shows the things, and says what they prove. */
	protected abstract readonly host: string;
	/** What those in the line are called, up to their numbers. */
	protected abstract readonly crowd: string;
	/** How their motions are called, up to the number of the thing: "_1" by who stays, "_2" by who goes. */
	protected abstract readonly motions: string;

	/** The thing for an answer: everybody does something about it, and these go home. */
	protected sendsHome(answer: number, leaving: readonly number[], more: ItemTableEntry = {}): ItemTableEntry {
		const does = `${this.motions}_${answer + 1}`;
		const going = leaving.map((number) => this.crowd + number);
		const staying = Array.from({ length: PEOPLE }, (_, i) => `${this.crowd}${i + 1}`).filter(
			(name) => !going.includes(name),
		);
		return right(answer + 1, "speak", {
			spineName: this.host,
			begins: [
				...staying.map((name) => start(name, `${does}_1`, "idle")),
				...going.map((name) => loop(name, `${does}_2`)),
			],
			after: [together(...going.map((name) => [moveBy(name, 0.8, { x: AWAY })])), hide(...going)],
			...more,
		});
	}

	/** Who is only looked at proves nothing: the host says so, as often as somebody is touched. */
	protected remark(speakId: number): ItemTableEntry {
		return { answerId: 0, stays: true, waits: false, speakId };
	}

	/** Nothing is left in his bag, but somebody still has things on him that prove something. */
	protected emptyHanded(line: number): Following {
		const bag = Object.entries(this.config).flatMap(([key, { answerId, from }]) =>
			answerId && !from ? key : [],
		);
		return reminding(
			bag,
			now(() => (this.allRight() ? [] : [say(line)])),
		);
	}

	/** All who have gone home come back to their places, and do there what they did at first. */
	protected comeBack(last: number): Cues {
		const others = Array.from({ length: PEOPLE }, (_, i) => `${this.crowd}${i + 1}`).filter(
			(name) => name !== this.crowd + last,
		);
		return [
			show(...others),
			...others.map((name) => loop(name, "idle")),
			together(...others.map((name) => [moveBy(name, 0.8, { x: -AWAY })])),
		];
	}

	/** The last one steps down from the line to be seen from near. */
	protected comesForward(number: number): Cue {
		return moveTo(this.crowd + number, 0.7, { x: 120, y: -255, scale: 0.86 });
	}
}
