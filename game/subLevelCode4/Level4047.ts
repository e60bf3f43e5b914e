import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, itemTable, right } from "../scripts/frames/give/itemTable";
import { loop, say } from "../scripts/frames/shared/cues";

/** Two experts clean an old portrait, layer by layer. */
export class Level4047 extends ItemTableFrame {
	protected progress = "hua";
	config = itemTable("nv", {
		cz: right(2, "4047_1"),
		gsq: right(5, "4047_2", { needs: ["cz"], notYet: 15 }),
		xjst: right(6, "4047_3", { needs: ["cz"], notYet: 15 }),
		bj: right(7, "4047_4", { needs: ["cz"], notYet: 15 }),
		sg: right(8, "4047_5", { needs: ["cz"], notYet: 15 }),
		tx: right(9, "4047_6", { needs: ["cz"], notYet: 15 }),
		czj: right(10, "4047_7", { needs: ["cz"], notYet: 15 }),
		jmd: right(11, "4047_8", { needs: ["cz"], notYet: 15 }),
		stys: right(12, "4047_9", { needs: ["cz"], notYet: 15 }),
		gjnr: right(3, "4047_10", { appears: 9, spineName: "nan" }),
	});
	/** The more of him there is to be seen, the better the curator knows him. */
	protected follows = [following(3, say(17)), following(5, say(18)), following(8, say(19))];
	protected intro = [say(1), say(13)];
	protected closing = [loop("nan", "4047_11"), say(4), loop("nv", "4047_11"), say(16)];
}
