import { type Cue, meanwhile, moveTo, write } from "../shared/cues";
import { ItemTableFrame } from "./ItemTableFrame";

/** How densely the frost lies over the scene at first. */
const FROST = 80;

/** Each answer takes a tenth of the frost away: with fewer than ten some of it stays. */
export const thaw = (answers: number, frost = FROST): Cue =>
	meanwhile(moveTo("leng", 0.5, { opacity: frost * Math.max(0, 1 - answers / 10) }));

/** Somebody freezes: a sign says how cold it is, and each answer makes it warmer and the frost thinner. */
export abstract class WarmingFrame extends ItemTableFrame {
	/** How cold it is before the first answer. */
	protected abstract readonly coldest: number;
	/** What an answer warms by. */
	protected readonly warmsBy: number = 10;

	override updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		const { count } = this;
		this.perform([write("heatLabel/text", `温度：${this.coldest + this.warmsBy * count}`), thaw(count)]);
	}
}
