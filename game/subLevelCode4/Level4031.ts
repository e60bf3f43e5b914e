import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/choose/SelectPanelFrame";
import {
	type Cues,
	front,
	hear,
	hide,
	loop,
	moveTo,
	now,
	once,
	say,
	show,
	swap,
	turn,
	wear,
} from "../scripts/frames/shared/cues";

/** Whoever comes to the gate: how he asks, and what he says when he is let in or sent away. */
type Visitor = readonly [role: string, asks: number, passed: number, stopped: number, isWanted: boolean];

const VISITORS: readonly Visitor[] = [
	["cheng_xu", 2, 3, 4, true],
	["xiao_mei", 5, 7, 6, false],
	["bo_shi", 8, 9, 10, true],
	["nai_nai", 11, 12, 13, true],
];

/** Four people at the gate look nothing like the photographs on their cards. The guard hears at last who was who. */
export class Level4031 extends SelectPanelFrame {
	protected override readonly noticesEarly = true;
	protected override total = 4;
	protected override decidesAtLast = true;
	protected override intro = [say(1), once("bao_an", "go_out"), hide("bao_an")];
	protected override closing = [...this.report, show("shenfen_bao_an"), say(15)];
	protected override loss = [
		...this.report,
		now(() => [
			moveTo(this.misjudged, 0, { x: 225, y: -330 }),
			show(this.misjudged),
			// Not behind the raised barrier.
			front(this.misjudged, "bao_an"),
			// The guard isn't taken in by a coat.
			...(this.misjudged === "xiao_mei" ? [wear("xiao_mei", "bare")] : []),
			loop(this.misjudged, "idle"),
			loop("bao_an", "speak2"),
			say(this.misjudged === "xiao_mei" ? 14 : 19),
		]),
	];
	json = VISITORS.map(
		([role, asks, passed, stopped, isWanted], i): SelectQuestion => ({
			qes: [asks],
			answer: i + 1,
			spineName: role,
			comes: [
				swap("gate after", "gate before"),
				show(role, `shenfen_${role}`),
				once(role, "come"),
				loop(role, "idle"),
			],
			goes: [hide(`shenfen_${role}`), once(role, "go_out"), hide(role)],
			choices: [
				{ icon: "pass", iconName: "放行", correct: isWanted, before: [turn("gate")], speak: [passed] },
				{ icon: "stop", iconName: "拦下", correct: !isWanted, speak: [stopped] },
			],
		}),
	);
	private isUnmasked = false;
	/** The first one about whom the player was wrong. */
	private misjudged = "";

	private get report() {
		return [wear("bao_an", "fed"), show("bao_an"), once("bao_an", "come")];
	}

	/** The scissors have opened the coat: there are spots below it. */
	cut(): void {
		this.unmask(hide("jian_dao"), hear(16));
	}

	/** Bare fingers don't get it open. */
	tug(): void {
		if (!this.isClick && !this.isUnmasked) this.say(20);
	}

	private unmask(...how: Cues): void {
		this.isUnmasked = true;
		this.perform([...how, wear("xiao_mei", "bare"), say(17)]);
	}

	/** Every decision counts; whether all were right is for the guard to say. */
	protected override react(choice: SelectTableEntry): void {
		if (!choice.correct) {
			this.misjudged ||= this.question.spineName ?? "";
			this.updateTipsArray(this.turn);
		}
		super.react(choice);
	}

	protected override allRight(): boolean {
		return !this.misjudged && super.allRight();
	}

	/** Nobody can be sent away for a suspicion: he slips in. */
	protected override picked(choice: SelectTableEntry): SelectTableEntry {
		const isProven = this.question.spineName !== "xiao_mei" || this.isUnmasked;
		return isProven ? choice : { ...choice, correct: false, speak: choice.correct ? [18] : choice.speak };
	}
}
