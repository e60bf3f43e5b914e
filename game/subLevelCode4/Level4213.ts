import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { type Cues, hide, loop, now, say, show, start, unseen } from "../scripts/frames/shared/cues";

const FEET = Array.from({ length: 8 }, (_, i) => `jiao${i}`);

/** A magician's box with one lady in it, and eight feet. Each foot is tried with something, in any order. */
export class Level4213 extends ItemTableFrame {
	protected intro: Cues = [];
	private foot = "";
	private readonly tried = new Set<string>();
	config = itemTable("work", {
		baimao: this.tries(1, 2, "8070_1"),
		bingshui: this.tries(3, 4, "8070_2"),
		tiegun: this.tries(5, 6, "8070_3"),
		jmdz: this.tries(7, 12, "8070_1"),
		maobi: this.tries(13, 14, "8070_1"),
		yangyangrao: this.tries(15, 16, "8070_1"),
		yumao: this.tries(17, 18, "8070_1"),
		dingzi: this.tries(19, 20, "8070_3"),
		muban: right(21, "8070_9", { spineName: "nv", appears: 8, begins: [hide("xiang_zi", ...FEET)] }),
		jiandao: right(9, "8070_10", {
			spineName: "nv",
			appears: ["muban"],
			reply: 10,
			before: [hide("sheng_zi")],
		}),
	});
	protected follows = [following(10, unseen(hide("bg1"), show("bg2")))];
	protected closing = [say(11)];

	/** A foot is tried but once. */
	takes(key: string, taker: Node | null, data = ""): boolean {
		return !this.tried.has(taker?.name ?? "") && super.takes(key, taker, data);
	}

	locigCommon(given: Node | null, taker: Node | null, key: string, data = ""): void {
		if (taker && FEET.includes(taker.name) && this.takes(key, taker, data)) {
			this.foot = taker.name;
			super.locigCommon(given, taker, key, data);
			this.tried.add(taker.name);
		} else super.locigCommon(given, taker, key, data);
	}

	/** The magician says what he does, the thing works at the foot, and the lady has something to say about it. */
	private tries(question: number, answer: number, motion: string): ItemTableEntry {
		const atFoot = now(() => {
			const [work, foot] = [this.thing("work"), this.thing(this.foot)];
			if (work && foot) work.setPosition(foot.x, foot.y + 60);
			return [loop(this.foot, motion)];
		});
		return right(answer, `4213_${answer}`, {
			begins: [say(question), atFoot, start("nv", motion, "idle")],
			after: [now(() => [loop(this.foot, "idle2")])],
		});
	}
}
