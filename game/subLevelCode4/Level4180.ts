import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { itemTable, right } from "../scripts/frames/give/itemTable";
import { loop, say, wait } from "../scripts/frames/shared/cues";

/** What grandma bites with instead of teeth, in the order of her lines. */
export const TEETH = [
	"baojian",
	"jiezhi",
	"xianglian",
	"erhuan",
	"pangxie",
	"shitou",
	"jiangbei",
	"huashi",
	"menbashou",
	"dengpao",
	"hetao",
	"shubiao",
	"erjicang",
	"shuilongtou",
	"haungjin",
];

/** Grandma has lost fifteen teeth, and anything hard will do. */
export class Level4180 extends ItemTableFrame {
	protected total = 15;
	protected introWaits = false;
	readonly slots = "ya";
	config = itemTable("nainai", Object.fromEntries(TEETH.map((key, i) => [key, right(i + 3, "bites")])));
	protected intro = [say(1)];
	protected closing = [loop("nainai", "laughs"), say(2), wait(0.5), say(18), wait(1.2)];
}
