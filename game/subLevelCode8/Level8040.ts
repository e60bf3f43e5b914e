import { grab, hear, hide, loop, once, say, show, start, wait, wear } from "../scripts/frames/shared/cues";
import { drag, pull, swipe, type Touchable, use } from "../scripts/frames/shared/touchables";
import { ChoosePanelFrame } from "../scripts/frames/talk/ChoosePanelFrame";
import { questions } from "../scripts/frames/talk/questions";

/** A bowl of medicine, and a husband who would rather do anything else. */
export class Level8040 extends ChoosePanelFrame {
	protected override total = 7;
	/** He takes to whatever helps. */
	protected override replied = [this.showsReply("dalang")];
	/** Before the last question she turns away, and back: now there is another bowl, with a straw in it. */
	protected override before = [
		this.here({ 7: [hide("omen"), show("treat", "heart", "straw"), hear(34), once("nz", "hu-tou")] }),
	];
	protected override speakers = { nv: ["idle2", "idle", "nz"], dl: ["idle2", "idle", "dalang"] } as const;
	protected override loss = [
		loop("nz", "stern"),
		say(30),
		hide("yao", "yan"),
		grab("dalang"),
		loop("nz", "stern"),
		hear(34),
	];
	protected override refusals = { "yao>nz": 35, "bing>nz": 37 };
	protected override wayOut = { 4: ["heguan", "jc"], 7: ["yao"] };
	/** To the sixth question every reply is right. */
	ansArr = questions(8, "3130100").map((row, i) => (i === 5 ? { ...row, ans: row.opt } : row));

	/** The chest and the last bowl can be had while she is still talking. */
	protected override ask(lines: readonly number[], done: () => void): void {
		if (this.turn in this.wayOut) this.canTouch = true;
		super.ask(lines, done);
	}

	protected override react(isRight: boolean): void {
		if (isRight) this.perform([start("nz", this.turn < 5 ? "idle4(sheng-qi" : "loves", "idle")]);
	}

	protected override touchables(): Touchable[] {
		const open = () => this.perform([hide("heguan"), show("hekai", "jc")]);
		const adorn = () => this.answer(4, hide("jc"), wear("nz", "jc"), start("nz", "loves", "idle"), say(31));
		const taste = () =>
			this.answer(
				7,
				hide("yao"),
				wear("dalang", "tea"),
				start("dalang", "drinks", "idle"),
				say(32),
				show("zm"),
				wait(2.5),
				hide("zm"),
				say(33, 29),
				loop("dalang", "happy"),
			);
		return [
			swipe("heguan", "up", open, () => this.isAsked(4)),
			{ ...use("jc", ["nz"], adorn), when: () => this.isAsked(4) },
			// It lies there like a gift.
			{ ...drag("bing"), when: () => this.isAsked(4) },
			pull(
				"yao",
				() => this.answerBy(this.isAsked(4) ? 38 : 36),
				() => !this.isAsked(7),
			),
			{
				...use("yao", ["dalang"], taste),
				when: () => this.isAsked(7),
				taken: () => this.perform([hide("yan"), loop("nz", "urges"), loop("dalang", "fears")]),
				missed: () => this.perform([show("yan"), this.rest("nz", "dalang")]),
			},
		];
	}
}
