import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, following, itemTable, right } from "../scripts/frames/give/itemTable";
import { loop, say, sound, swap, turn, wait, wear } from "../scripts/frames/shared/cues";

const LADIES = ["nv1", "nv2", "nv3", "nv4", "nv5", "nv6"];

/** Six ladies hide from the emperor, each as something else, and ten things give them away. */
export class Level4287 extends ItemTableFrame {
	config = itemTable("huang", {
		chuizi: { ...does(sound("hit"), turn("qiang")), speakId: 27, waits: false },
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
	protected follows = [
		this.found("nv1", 21, "niao", "laba"),
		this.found("nv2", 22, "meihua", "xiangn"),
		this.found("nv3", 23, "zhuan"),
		this.found("nv4", 24, "yuxi"),
		this.found("nv5", 25, "hua", "gaodian"),
		this.found("nv6", 26, "huanggua", "lazhu"),
	];
	/** Now he hides, and nobody looks for him. */
	protected closing = [
		say(13),
		swap("huang", "shu"),
		sound("magic"),
		wait(0.8),
		...LADIES.map((lady) => wear(`${lady}_2`, "majiang")),
		...LADIES.map((lady) => loop(`${lady}_2`, "plays")),
		say(14),
		say(15),
	];

	/** She comes out when all that teases her has been given. */
	private found(lady: string, line: number, ...things: string[]) {
		return following(things, swap(`${lady}_1`, `${lady}_2`), this.besides(say(line)));
	}
}
