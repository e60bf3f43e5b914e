import type { Node } from "../../engine";
import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { hide, loop, moveAll, say, show, sound, turn } from "../scripts/frames/shared/cues";

/** What the keeper says of a thing once he mixes them up. */
const MIXED_UP: Readonly<Record<string, number>> = {
	lipstick: 16,
	topHat: 17,
	key: 18,
	nv: 19,
	firecracker: 20,
};

/** Two monkeys of the zoo marry, and the keeper dresses both of them for it. Guests come. */
export class Level4253 extends ItemTableFrame {
	protected introWaits = false;
	readonly refusals = {
		"bouquet>hou1": 21,
		"lipstick>hou1": 21,
		"crown>hou1": 21,
		"xianglian>hou1": 21,
		"topHat>hou2": 22,
		"daizi>hou2": 22,
		"selfie>hou2": 22,
		"selfie>qian": 23,
	};
	config = itemTable("hou2", {
		bouquet: right(1, "4253_2"),
		lipstick: right(2, "4253_3"),
		topHat: right(3, "4253_4", { spineName: "hou1", skin: "topHat" }),
		daizi: right(5, "4253_5", { spineName: "hou1", skin: "daizi", appears: ["bouquet"] }),
		crown: right(6, "4253_6", { skin: "crown" }),
		xianglian: right(7, "4253_7", { skin: "xianglian", appears: ["daizi"] }),
		selfie: right(8, "4253_8", { spineName: "hou1", appears: ["bouquet"], before: [sound("camera")] }),
		key: right(9, "4253_9", { spineName: "qian", begins: [turn("long_zi"), show("giraffe")] }),
		nv: right(10, "4253_10", { spineName: "qian" }),
		firecracker: right(11, "4253_11", { spineName: "qian", begins: [show("lion")] }),
		wineGlass: right(12, "4253_12", {
			spineName: "hou1",
			appears: ["xianglian", "selfie"],
			begins: [moveAll(0.6, { hou1: { x: 4 }, hou2: { x: -210 } })],
		}),
		ring: right(13, "4253_13", { appears: 11, spineName: "hou1" }),
	});
	protected intro = [say(15)];
	protected closing = [
		// There is room for the bride's arm at the left.
		moveAll(0.3, { hou2: { x: -196 }, hou1: { x: 17 }, qian: { x: 278 }, lion: { x: 332 } }),
		loop("hou1", "4253_14"),
		loop("hou2", "4253_14"),
		hide("bouquet stays"),
		show("he_ma"),
		say(14),
	];

	/** Bride and groom change places for their drink, and the keeper mixes them up from then on. */
	getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, taker);
		const speakId = this.given.has("wineGlass") ? MIXED_UP[row] : undefined;
		return entry && speakId ? { ...entry, speakId } : entry;
	}
}
