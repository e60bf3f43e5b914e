import { type ItemTableEntry, remark, right } from "../scripts/frames/give/itemTable";
import { type Cue, type Cues, loop, moveBy, now, say, turn } from "../scripts/frames/shared/cues";
import { IN_THE_ROOMS, StoreysFrame } from "./StoreysFrame";

/** From the line for a thing that completes a disguise to that for the same thing when something is still missing. */
const HALF = 60;

/** Fried chicken for the fourth floor of a house for monsters: each floor lets in only its own kind. */
export class Level4117 extends StoreysFrame {
	protected host = "huai_ren";
	override readonly refusals = {
		...IN_THE_ROOMS,
		huai_ren: 55,
		"yan_liao>ren1": 56,
		"yu>ren1": 101,
		"shiliu>ren1": 102,
		"shu_zhi>ren1": 103,
		"shui_hu>ren1": 104,
		"shui_hu>ren2": 105,
		"shiliu>ren2": 106,
		"shiliu>ren3": 107,
	};
	protected override readonly misses = {
		fa_gu: 81,
		mo_shui: 82,
		yu: 83,
		yan_liao: 84,
		shu_zhi: 85,
		shui_hu: 86,
		shiliu: 87,
		yueliang: 88,
	};
	/** What still gives each of them away. */
	protected override readonly lacks = {
		ren1: [
			["fa_gu", 61],
			["mo_shui", 62],
		],
		ren2: [
			["yu", 63],
			["yan_liao", 64],
		],
		ren3: [
			["shu_zhi", 65],
			["shui_hu", 66],
		],
		ren4: [
			["shiliu", 67],
			["yueliang", 68],
		],
	} as const;
	config = {
		...this.storeys(
			{
				fa_gu: right(31, undefined, { skin: "chu_jiao", before: [this.cheers("ren1")] }),
				mo_shui: right(32, undefined, { skin: "yan", before: [this.cheers("ren1")] }),
			},
			{
				yu: right(33, undefined, { skin: "wei_ba", before: [this.cheers("ren2")] }),
				yan_liao: right(34, undefined, { skin: "lin_pian", before: [this.cheers("ren2")] }),
			},
			{
				shu_zhi: right(35, undefined, { skin: "shu_gan" }),
				shui_hu: right(36, "4117_10", { skin: "teng_man", needs: ["shu_zhi"], notYet: 39, effID: 2001 }),
			},
			{
				shiliu: right(37, "4117_17_1", { skin: "yan_jiang1" }),
				yueliang: right(38, "4117_17_1", {
					skin: "yan_jiang2",
					begins: [turn("yueliang")],
					before: [this.cheers("ren4")],
				}),
			},
		),
		...this.doubts("ren1", 71),
		...this.doubts("ren2", 73),
		...this.doubts("ren3", 75),
		...this.doubts("ren4", 77),
	};
	protected override closing = [
		moveBy("ren4", 0.4, { x: -70 }),
		loop("ren4", "4117_17_2"),
		say(8),
		loop("ren4", "delivered"),
		loop("huai_ren", "4117_17"),
		say(9),
	];

	/** The first half of a disguise doesn't convince him: he says so. */
	protected override sceneOf(entry: ItemTableEntry): Cues {
		const { speakId, spineName = "" } = entry;
		const isHalf =
			typeof speakId === "number" && this.speakMap.has(`${speakId + HALF}`) && !!this.wishOf(spineName);
		return super.sceneOf(isHalf ? { ...entry, speakId: speakId + HALF } : entry);
	}

	/** He is sure of himself once nothing gives him away. */
	private cheers(who: string): Cue {
		return now(() => (this.wishOf(who) ? [] : [loop(who, "4117_16")]));
	}

	/** Whoever is asked how he looks doesn't believe in his disguise before it is done; then he says the line after that. */
	private doubts(who: string, line: number): Record<string, ItemTableEntry> {
		const says = () => {
			const wish = this.wishOf(who);
			if (!wish) return line + 1;
			return this.vainMoves.isStuck ? wish : line;
		};
		return { [`asks ${who}`]: remark(says) };
	}
}
