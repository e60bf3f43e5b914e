import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import {
	does,
	type ItemTableEntry,
	itemTable,
	landingOf,
	losing,
	right,
} from "../scripts/frames/give/itemTable";
import {
	answer,
	type Cues,
	hear,
	hide,
	loop,
	meanwhile,
	moveAll,
	moveTo,
	say,
	show,
	sound,
	start,
	wait,
} from "../scripts/frames/shared/cues";

/** First it goes off, then somebody explains it. */
const BANG: Cues = [
	sound("boom"),
	loop("mao_zi", "4296_33"),
	show("soot on nan", "soot on nv2"),
	loop("nv1", "4296_33"),
	loop("nv2", "4296_33"),
];

/** What she can't take calmly: a snake, an elephant, his underpants, a saucer with somebody in it, and a crab. */
const TERRORS: readonly ItemTableEntry["spineAnim"][] = [6, 8, 12, 20, 22].map((line) => `4296_${line}`);

/** A magician shows ten tricks, and what comes out is never what he says. */
export class Level4296 extends ItemTableFrame {
	override readonly refusals = { nv2: 30 };
	config = itemTable("nan", {
		pai: this.trick(4),
		dizi: this.trick(6),
		pingf: this.trick(8),
		deng: this.trick(10),
		qi: this.trick(12),
		shenzhi: this.trick(14),
		// It jumps down beside the hat, before what comes out next.
		shaozi: {
			...does(
				sound("ding"),
				show("gou"),
				meanwhile(answer(29)),
				wait(0.6),
				moveTo("gou", 0.4, { x: 296, y: -262 }),
			),
			waits: false,
		},
		rou: this.trick(16, { appears: ["shaozi"], before: [hide("gou")] }),
		maobi: this.trick(18),
		panzi: this.trick(20),
		// Where a shoe hops, everybody does.
		xiezi: this.trick(22, { before: [loop("nv1", "4296_22"), loop("nv2", "4296_22")] }),
		niao: losing(24, "4296_30", {
			warns: 31,
			begins: [loop("mao_zi", "4296_30"), loop("nv1", "4296_33"), loop("nv2", "4296_33")],
		}),
		yaowan: losing([25, 34], "4296_31", { warns: 32, begins: [...BANG, show("hole")] }),
	});
	protected override intro = [say(1, 2, 3)];
	protected override closing = [
		show("audience"),
		loop("nan", "4296_32"),
		loop("mao_zi", "4296_32"),
		// The rabbit is large: she looks over it.
		moveAll(0.4, { nv1: { x: 64, y: -34 }, nv2: { x: 304 } }),
		loop("nv1", "4296_32"),
		loop("nv2", "4296_32"),
		say(26, 28),
	];
	protected override revive = [
		loop("mao_zi", "idle"),
		loop("nv1", "idle"),
		loop("nv2", "idle"),
		hide("soot on nan", "soot on nv2", "hole"),
	];

	/** He says what will become of a thing, waves his wand over the hat, something else comes out, and goes back into it. */
	private trick(line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, `4296_${line}`, {
			begins: [loop("mao_zi", "open")],
			reply: line + 1,
			after: [loop("mao_zi", "idle"), loop("nv1", "idle"), loop("nv2", "idle")],
			...more,
		});
	}

	/** What comes out of it is only seen when she says what it is. */
	protected override afterOf(entry: ItemTableEntry): Cues {
		if (!entry.reply) return super.afterOf(entry);
		const [row = ""] = Object.entries(this.config).find(([, { reply }]) => reply === entry.reply) ?? [];
		const thrown = landingOf(row);
		const vanishes = [hear(27), moveTo(thrown, 0.4, { angle: 200, opacity: 0 }), hide(thrown)];
		const stares = TERRORS.includes(entry.spineAnim) ? [loop("nv2", "4296_33")] : [];
		return [...vanishes, start("mao_zi", `${entry.spineAnim}`), ...stares, ...super.afterOf(entry)];
	}
}
