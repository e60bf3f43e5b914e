import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { type Following, following, itemTable, right } from "../scripts/frames/give/itemTable";
import { loop, moveTo, now, say } from "../scripts/frames/shared/cues";

/** Two experts clean an old portrait, layer by layer. */
export class Level4047 extends ItemTableFrame {
	protected waits = false;
	protected progress = "hua";
	config = itemTable("nv", {
		hammer: right(2, "4047_1"),
		sponge: right(5, "4047_2", { needs: ["hammer"], notYet: 15 }),
		bread: right(6, "4047_3", { needs: ["hammer"], notYet: 15 }),
		toothbrush: right(7, "4047_4", { needs: ["hammer"], notYet: 15 }),
		bucket: right(8, "4047_5", { needs: ["hammer"], notYet: 15 }),
		razor: right(9, "4047_6", { needs: ["hammer"], notYet: 15 }),
		broom: right(10, "4047_7", { needs: ["hammer"], notYet: 15 }),
		lotion: right(11, "4047_8", { needs: ["hammer"], notYet: 15 }),
		soap: right(12, "4047_9", { needs: ["hammer"], notYet: 15 }),
		label: right(3, "4047_10", { appears: 9, spineName: "nan" }),
	});
	readonly refusals = { "label>hua": 20 };
	/** The more of him there is to be seen, the better the curator knows him. */
	protected follows = [this.known(3, 17), this.known(5, 18), this.known(8, 19)];
	protected intro = [say(1), say(13)];
	protected closing = [
		loop("nan", "4047_11"),
		say(4),
		loop("nv", "4047_11"),
		moveTo("nv", 0.3, { x: 130, y: -285 }),
		say(16),
	];

	/** After so many answers he says so, unless there is more of him to be seen by then. */
	private known(answers: number, line: number): Following {
		return following(
			answers,
			now(() => (this.count === answers ? [say(line)] : [])),
		);
	}
}
