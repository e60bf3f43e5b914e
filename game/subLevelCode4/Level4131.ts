import { ItemTableFrame } from "../scripts/frames/give/ItemTableFrame";
import { does, type ItemTableEntry, itemTable, remark, right } from "../scripts/frames/give/itemTable";
import {
	type Cues,
	hear,
	hide,
	hurry,
	loop,
	moveAll,
	moveBy,
	once,
	relax,
	say,
	show,
	showNext,
	sound,
	together,
	unseen,
	wait,
	wear,
} from "../scripts/frames/shared/cues";

/** Somebody who calls on her, and what he stands for in the table. */
interface Visit {
	readonly who: readonly string[];
	/** What is said, and what the player can do then. */
	readonly lines: readonly number[];
	readonly offers: Cues;
}

/** A bride has eaten nothing since yesterday. Four times somebody comes in while her mouth is full. */
export class Level4131 extends ItemTableFrame {
	protected override intro = [say(20), ...this.opens(0)];
	config = itemTable("xin_niang", {
		jiezhi: right(2, "4131_4", { reply: 3, begins: [hide("jiezhi")], after: this.closes(1) }),
		koudai: {
			...does(hide("koudai"), show("shou_ji")),
			needs: 1,
			notYet: 31,
		},
		ya: remark(33),
		tou_sha: remark(34),
		shou_ji: right(5, "4131_5_1", { reply: 6, begins: [hear(1002), hide("shou_ji")], after: this.closes(2) }),
		jiujiu: right(9, "4131_10", {
			needs: 2,
			notYet: 32,
			begins: [relax, hide("jiujiu"), loop("lao_jiu", "4131_10")],
			reply: 10,
			after: this.closes(3),
		}),
		you: this.pulls("you", "zuo", "4131_13_1", 21),
		zuo: this.pulls("zuo", "xia", "4131_13_2", 22),
		xia: this.pulls("xia", "youhunsha", "4131_13_3", 23),
		youhunsha: this.pulls("youhunsha", "zuohunsha", "4131_13_4", 24),
		zuohunsha: this.pulls("zuohunsha", "diaodeng", "4131_13_5", 25, moveBy("lamp", 0.4, { y: -90 })),
		// The lamp itself, or the arrow beside it.
		diaodeng: right(13, "4131_13_6", {
			needs: ["zuohunsha"],
			notYet: 35,
			begins: [
				hide("diaodeng"),
				show("lamp/creaks"),
				moveBy("xin_niang", 0.5, { y: 62 }),
				loop("nv_you", "4131_13"),
			],
			after: [
				hide("lamp/creaks"),
				moveBy("xin_niang", 0.2, { y: -62 }),
				sound("zip"),
				wear("xin_niang", "hunsha"),
				loop("xin_niang", "idle4"),
			],
		}),
	});
	protected override closing = [unseen(show("bj2")), say(14, 15)];

	private get visits(): readonly Visit[] {
		const late = [
			moveAll(0.4, { xin_niang: { x: -150 }, lao_jiu: { x: 62 } }),
			loop("lao_jiu", "4131_11"),
			loop("xin_niang", "4131_11"),
			say(11),
			wait(0.5),
		];
		return [
			{ who: ["lao_tou"], lines: [1], offers: [] },
			{ who: ["nv_you_nv_you"], lines: [4], offers: [] },
			{ who: ["po_po", "lao_jiu"], lines: [7, 8], offers: [hurry(20, ...late)] },
			{
				who: ["nv_you"],
				lines: [12],
				offers: [wear("xin_niang", "open"), wear("nv_you", "free"), show("you")],
			},
		];
	}

	/** She eats whenever nobody sees it. */
	protected override idleOf(figure: string): string {
		const isSeen = this.figure("men")?.animation === "open";
		return figure === "xin_niang" && isSeen ? "idle2" : super.idleOf(figure);
	}

	/** The door opens: she hides what she eats, and somebody comes in. */
	private opens(visit: number): Cues {
		const { who, lines, offers } = this.visits[visit];
		return [
			hear(1003),
			loop("men", "open"),
			loop("xin_niang", "4131_1_1"),
			show(...who),
			together(...who.map((name) => [once(name, "comes"), loop(name, "idle")])),
			say(...lines),
			...offers,
		];
	}

	/** He goes, the door closes, she goes on eating; and there is the next one. */
	private closes(next: number): Cues {
		const { who } = this.visits[next - 1];
		return [
			together(...who.map((name) => [once(name, "goes"), hide(name)])),
			loop("men", "idle"),
			showNext("duck"),
			loop("xin_niang", "idle"),
			wait(1.2),
			...this.opens(next),
		];
	}

	/** The dress is pulled one way, and still doesn't close. */
	private pulls(arrow: string, next: string, does: string, line: number, ...more: Cues): ItemTableEntry {
		return right(line, does, { answerId: 0, begins: [hide(arrow), show(next), ...more], waits: false });
	}
}
