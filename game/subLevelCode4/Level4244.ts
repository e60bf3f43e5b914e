import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type ItemTableEntry,
	itemTable,
	losing,
	type Needs,
	right,
} from "../scripts/frames/give/itemTable";
import { hide, loop, say, show, swap, turn, wait, wear } from "../scripts/frames/shared/cues";

const CANDLES = [1, 2, 3, 4, 5, 6, 7, 8].map((number) => `ren${number}`);

/** Eight candles that light themselves again, and a girl who only wants her cake. */
export class Level4244 extends ItemTableFrame {
	protected intro = [say(1, 2)];
	config: Readonly<Record<string, ItemTableEntry>> = itemTable("nv1", {
		zhizhuwang: right(3, "idle4244_2"),
		fengshan: right(4, "idle4244_3", { effID: 14, before: [wear("nv1", "nai_you")] }),
		huojian: right(5, "idle4244_4", { effID: 15 }),
		danbaifen: right(6, "idle4244_5"),
		feng: right(7, "idle4244_6", { effID: 14, skin: "guang_tou" }),
		waterPistol: right(8, "idle4244_7"),
		hanbao: right(9, "idle4244_8", { effID: 16 }),
		xie: { ...does(hide("xie")), speakId: 20 },
		wazi: right(10, "idle4244_9", { appears: ["xie"], before: [hide("chou")] }),
		shitou: losing(11, "idle4244_10", { effID: 17, warns: 25, before: [turn("dan_gao"), hide("la_zhu")] }),
		dianxian: losing(12, "4244_11", { effID: 18, warns: 22, before: [show("yan_hua")] }),
	});
	/** Whoever has smelled the sock can think of nothing else. */
	readonly refusals = { nv1: 21, zhuo: 21, nan: 23 };
	/** What puts out the last one can be smelled. */
	protected readonly asksFor = { wazi: 24 };
	protected closing = [
		loop("nv1", "4244_12"),
		loop("nan", "beaten"),
		say(13),
		...CANDLES.map((one) => swap(`${one} after`, `${one} before`)),
		loop("nv1", "4244_13"),
		loop("nan", "idle"),
		wait(0.8),
		loop("nv1", "4244_12"),
		loop("nan", "beaten"),
		say(19),
	];
	protected revive = [];

	protected needsOf(row: string): Needs | undefined {
		const smells = this.given.has("xie") && !this.given.has("wazi");
		return smells && row !== "wazi" ? ["wazi"] : super.needsOf(row);
	}

	/** One candle less. */
	updateTipsArray(id: number): void {
		super.updateTipsArray(id);
		this.perform([turn(CANDLES[this.count - 1])]);
	}
}
