import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { following, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { type Cues, hide, loop, moveAll, now, say, show, wear } from "../scripts/frames/shared/cues";

/** So many layers of dirt, one for each tool that scrubs. */
const LAYERS = 8;

/** A tramp covered in mud comes to the bath house: under it all there is somebody whom everybody there knows. */
export class Level4047 extends ItemTableFrame {
	protected override waits = false;
	override readonly refusals = { "guangjienanren>": 20, "lipai>": 21 };
	/** How many layers are gone. */
	private peeled = 0;
	config = itemTable("nv", {
		cz: right(2, "4047_1", { before: [hide("ke"), show("ke_di"), loop("liu", "idle2")] }),
		gsq: this.scrubs(5, 2),
		xjst: this.scrubs(6, 3),
		bj: this.scrubs(7, 4, hide("ke_di")),
		sg: this.scrubs(8, 5),
		tx: this.scrubs(9, 6),
		czj: this.scrubs(10, 7),
		jmd: this.scrubs(11, 8),
		stys: this.scrubs(12, 9),
		guangjienanren: right(undefined, undefined, { appears: 1 + LAYERS, ...this.sideBySide }),
		lipai: right(undefined, undefined, { needs: 1 + LAYERS, notYet: 21, ...this.sideBySide }),
	});
	protected override follows = [following(1 + LAYERS, say(3))];
	protected override intro = [say(1), say(13)];
	protected override closing = [
		hide("liang"),
		loop("nv", "amazed"),
		say(4),
		wear("guangjienanren", "muyulu"),
		loop("guangjienanren", "shows"),
		say(16),
		loop("nv", "rages"),
		say(17),
	];

	/** Whichever of the two is brought to the other, they stand next to each other. */
	private get sideBySide(): ItemTableEntry {
		return {
			answerId: 2 + LAYERS,
			either: true,
			before: [
				moveAll(0.4, {
					guangjienanren: { x: -90, y: -342, scale: 1 },
					lipai: { x: -248, y: -70, scale: 1 },
				}),
			],
		};
	}

	/** Whatever the tool is, the next layer goes. */
	private scrubs(line: number, motion: number, ...more: Cues): ItemTableEntry {
		return right(line, `4047_${motion}`, {
			needs: ["cz"],
			notYet: 15,
			before: [
				...more,
				now(() => {
					this.peeled++;
					const isLast = this.peeled === LAYERS;
					return [hide(`ni${this.peeled}`), ...(isLast ? [hide("liu"), show("liang")] : [])];
				}),
			],
		});
	}
}
