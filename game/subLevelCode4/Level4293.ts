import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, itemTable, losing, right } from "../scripts/frames/give/itemTable";
import { hide, loop, say, wait } from "../scripts/frames/shared/cues";

/** A pig talks a wolf out of his dinner, with one reason after the other. */
export class Level4293 extends ItemTableFrame {
	protected total = 10;
	config = itemTable("girl", {
		pinggai: right(2, "idle4251_2"),
		dengzhao: right(3, "idle4251_3"),
		shengcai: right(4, "idle4251_4"),
		qipao: right(5, "idle4251_5"),
		xiezi: right(6, "idle4251_6", { appears: ["shengcai"] }),
		book: right(7, "idle4251_7"),
		lanzi: { ...does(hide("lanzi")), speakId: 18 },
		hongjiu: right(8, "idle4251_8", { appears: ["lanzi"] }),
		zhizhu: right(9, "idle4251_9"),
		hongshu: right(10, "idle4251_10", { appears: ["lanzi"] }),
		chazi: right(11, "4251_11", { needs: 9, notYet: 14 }),
		shitou: losing(15, "4251_12"),
	});
	protected intro = [say(1), say(16)];
	protected closing = [loop("langwaipo", "4251_13"), say(12), loop("girl", "4251_13"), say(13), wait(1.2)];
	protected loss = [loop("langwaipo", "4251_14"), say(17), wait(0.8)];
	protected revive = [loop("langwaipo", "idle")];
}
