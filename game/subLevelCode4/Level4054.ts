import type { Node } from "../../engine";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { SpotTableFrame } from "../scripts/frames/give/SpotTableFrame";
import { hide, loop, moveBy, moveTo, once, say, show, sound, wait } from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";

/** A rich man makes his home look poor, because the girl of his childhood comes to marry him for his money. */
export class Level4054 extends SpotTableFrame {
	protected override introWaits = true;
	protected override intro = [say(1), say(2)];
	override readonly refusals = { ">": [22, 23], peeping: 29, ">peeping": 28 };
	/** Her face is seen beside his. */
	private readonly makesRoom = moveTo("nan", 0.3, { x: -20 });
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("", {
		carton: right(3, "idle2", { spineName: "diban" }),
		bricks: right(4, "idle2", { spineName: "zhaotai" }),
		can: right(5, "idle2", { spineName: "yugang" }),
		stool: right(6, "idle2", { spineName: "shafa" }),
		parcel: right(7, "idle2", { spineName: "zhuozi" }),
		iou: right(8, "idle2", { spineName: "yaoshi" }),
		bulb: right(19, "idle2", { spineName: "diaodeng" }),
		scooter: right(9, "idle2", { spineName: "haoche", needs: ["chezhao"], notYet: 20 }),
		ice: right(10, "idle2", { spineName: "bingxiang" }),
		glove: right(11, "4054_11", { spineName: "nan", skin: "zou", appears: ["bing"] }),
		rags: right(12, "4054_12", { spineName: "nan", skin: "po" }),
		chezhao: does(sound("whoosh"), moveBy("chezhao", 0.3, { y: 120, opacity: -255 }), hide("chezhao")),
		bing: { answerId: 0, spineName: "bingxiang", spineAnim: "idle3", needs: ["ice"], speakId: 17 },
		// A hand on the door changes nothing too early, but the bell does: it can be heard outside.
		knock: right(13, "idle2", { spineName: "door", answerId: 12, either: true, needs: 11, notYet: 21 }),
		bell: right(13, "idle2", {
			warns: 26,
			spineName: "door",
			answerId: 12,
			either: true,
			safeAfter: 11,
			when: () => !this.looksTooWell,
			early: [
				loop("door", "idle2"),
				hide("peeping"),
				this.makesRoom,
				show("nv"),
				once("nv", "4054_15"),
				say(14),
				wait(0.8),
			],
		}),
	});
	protected override closing = [
		hide("peeping"),
		this.makesRoom,
		show("nv"),
		loop("nv", "4054_14"),
		say(15),
		loop("nan", "4054_16"),
		say(16),
	];

	/** Whoever wants to melt the ice learns what is quicker. */
	protected override whyNot(key: string, target: Node | null): Refusal {
		const melts = key === "bulb" && target?.name === "ice" && this.given.has("ice");
		if (melts) return { reason: "none", lines: [30] };
		return ["bell", "knock"].includes(key) && this.looksTooWell
			? { reason: "none", lines: [27] }
			: super.whyNot(key, target);
	}

	/** Everything is poor but his face. */
	private get looksTooWell(): boolean {
		return this.count === 10 && !this.given.has("glove");
	}
}
