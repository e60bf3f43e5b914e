import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, following, itemTable, right } from "../scripts/frames/give/itemTable";
import { loop, say, sound, swap, turn, wait } from "../scripts/frames/shared/cues";

/** Six ladies hide from the emperor, each as something else, and ten things give them away. */
export class Level4287 extends ItemTableFrame {
	protected total = 10;
	config = itemTable("huang", {
		chuizi: { ...does(sound("hit"), turn("qiang")), speakId: 27 },
		zhuan: right(3, "4287_3", { appears: ["chuizi"] }),
		hua: right(4, "4287_4"),
		gaodian: right(5, "4287_5"),
		huanggua: right(6, "4287_6"),
		lazhu: right(7, "4287_7"),
		niao: right(8, "4287_8"),
		laba: right(9, "4287_9"),
		yuxi: right(10, "4287_10"),
		meihua: right(11, "4287_11"),
		xiangn: right(12, "4287_12", { from: { figure: "huang", wears: "suan" } }),
	});
	protected intro = [say(1)];
	protected follows = [
		this.found("nv1", 21, "niao", "laba"),
		this.found("nv2", 22, "meihua", "xiangn"),
		this.found("nv3", 23, "zhuan"),
		this.found("nv4", 24, "yuxi"),
		this.found("nv5", 25, "hua", "gaodian"),
		this.found("nv6", 26, "huanggua", "lazhu"),
	];
	protected closing = [say(13), loop("huang", "4287_13"), say(14), wait(1.2)];

	/** She comes out when all that teases her has been given. */
	private found(lady: string, line: number, ...things: string[]) {
		return following(things, swap(`${lady}_1`, `${lady}_2`), say(line));
	}
}
