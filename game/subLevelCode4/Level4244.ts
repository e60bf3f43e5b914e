import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { type Cues, hide, loop, say, turn, wait } from "../scripts/frames/shared/cues";

/** Eight candles that light themselves again, and a girl who only wants her cake. */
export class Level4244 extends ItemTableFrame {
	protected total = 8;
	protected intro = [say(1, 2)];
	config = itemTable("nv1", {
		zhizhuwang: right(3, "idle4244_2"),
		fengshan: right(4, "idle4244_3", { effID: 14 }),
		huojian: right(5, "idle4244_4", { effID: 15 }),
		danbaifen: right(6, "idle4244_5"),
		feng: right(7, "idle4244_6", { effID: 14 }),
		shuiguan: right(8, "idle4244_7"),
		hanbao: right(9, "idle4244_8", { effID: 16 }),
		wazi: right(10, "idle4244_9"),
		shitou: losing(11, "idle4244_10", { effID: 17 }),
		dianxian: losing(12, "4244_11", { effID: 18 }),
	});
	protected closing = [hide("ren8"), loop("nv1", "4244_12"), say(13), wait(1.5)];
	protected loss = [turn("dan_gao"), wait(1.2)];
	protected revive = [];

	/** One candle less. */
	protected between(): Cues {
		return [hide(`ren${this.count}`)];
	}
}
