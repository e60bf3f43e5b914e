import { type ItemTableEntry, itemTable, opens, right } from "../scripts/frames/give/itemTable";
import { StepTableFrame } from "../scripts/frames/give/StepTableFrame";
import {
	type Cues,
	hear,
	hide,
	inTheDark,
	loop,
	moveBy,
	moveTo,
	say,
	show,
	turn,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** The zoo misses its panda. A woman has an answer to everything that is found in her flat. */
export class Level4095 extends StepTableFrame {
	protected override intro = [say(13)];
	config = itemTable("nv", {
		zhijia: clue(1, hide("zhijia")),
		lajitong: clue(2, loop("lajitong", "idle2")),
		chuizi: clue(3, turn("xiangzi")),
		xiangzi: {
			answerId: 0,
			stays: true,
			spineAnim: "shuohua",
			speakId: 15,
			when: () => !this.given.has("chuizi"),
		},
		chuangdan: clue(4, moveBy("chuangdan", 0.4, { y: -70 })),
		bingxiang: clue(5, loop("bingxiang", "idle2")),
		ditan: clue(6, moveBy("ditan", 0.6, { x: -320 })),
		lianzi: opens("lianzi"),
		chuanglian: { ...clue(7, loop("chuanglian", "idle2")), appears: ["lianzi"] },
		chaji: clue(8, moveBy("chaji", 0.8, { x: 280 })),
		shou: this.milk,
		guizi: clue(10, hide("snore"), loop("guizi", "idle2")),
		// Pressed itself, it is the same one.
		glass: { ...this.milk, answerId: 9 },
	});
	/** Whether she is pressed or her glass. */
	private get milk(): ItemTableEntry {
		return { ...clue(9, hide("glass"), wear("nv", "shou")), either: true };
	}

	protected override closing = [
		loop("nv", "idle4095_12"),
		say(11),
		inTheDark(
			hear(14),
			wait(1.5),
			hide("nv"),
			loop("guizi", "empty"),
			// The panda has the best seat in the room.
			moveTo("shafa", 0, { x: 108, y: -122, scale: 1.5 }),
			show("jingcha", "xiongmao"),
		),
		say(12),
	];
}

/** Something is uncovered, and she explains it. */
function clue(line: number, ...begins: Cues): ItemTableEntry {
	return right(line, "shuohua", { begins });
}
