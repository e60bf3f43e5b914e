import type { SelectQuestion, SelectTableEntry } from "../scripts/frames/choose/SelectPanelFrame";
import { type Cues, front, hide, loop, say, show, sound, wait, wear } from "../scripts/frames/shared/cues";
import { MakeoverFrame } from "./MakeoverFrame";

/** She leaves for the cinema in ten minutes, and he has five steps to look like somebody whom she takes along. */
export class Level4035 extends MakeoverFrame {
	override isStepAnswer = true;
	protected readonly model = "nan";
	/** She says at once what she thinks of it. */
	protected override listeners = ["meinv"];
	protected override intro = [say(1, 3)];
	json = [
		this.step(1, 0, { 全身珍珠蜜: "shiny", 粉饼: "powdered", 身体乳: "moist" }),
		this.step(2, 2, { 跳绳: "worn", 减肥药: "sick", 束腰: "slim" }),
		this.step(3, 1, { 剪刀: "cut", 手机: "smooth", 门: "flat" }),
		this.step(
			4,
			2,
			{ 生姜: "ginger", 生发水: "grass", 钱: "" },
			...this.visits("kuaidi"),
			wear("nan", "hair"),
		),
		this.step(
			5,
			1,
			{ 脱毛膏: "burning", 制服美女: "", 刮胡刀: "bandaged" },
			...this.visits("zhifunv"),
			sound("tear"),
			loop("nan", "screams"),
		),
	].map((question, i) => this.leavesTraces(question, i + 1));
	protected override closing = [
		loop("meinv", "idle_dui"),
		say(2),
		loop("nan", "glad"),
		say(4),
		// Whatever was done in ten minutes is gone in one.
		sound("pop"),
		wear("nan", "himself"),
		loop("nan", "shocked"),
		say(7),
		loop("meinv", "laughs"),
		loop("nan", "glad"),
		say(5),
	];
	protected override loss = [
		sound("error"),
		front("cha"),
		...[1, 2].flatMap(() => [show("cha"), wait(0.25), hide("cha"), wait(0.15)]),
		loop("meinv", "idlecuo"),
		this.blame,
		loop("nan", "shocked"),
		say(6),
	];

	/** The hint for each step is paid for anew, also after a wrong choice. */
	protected override react(choice: SelectTableEntry): void {
		if (this.turn < this.json.length) this.layerScript?.showTipAdNode();
		super.react(choice);
	}

	/** Somebody comes to the door, and stays until the next step. */
	private visits(who: string): Cues {
		return [sound("door"), show("open door", who), wait(0.6)];
	}

	/** His legs are bare after the last step; whoever has come goes again. */
	private leavesTraces(question: SelectQuestion, step: number): SelectQuestion {
		const choices = question.choices.map((choice) =>
			step === 5
				? { ...choice, before: [...(choice.before ?? []), hide("leg hair L", "leg hair R")] }
				: choice,
		);
		return {
			...question,
			choices,
			goes: [...(question.goes ?? []), hide("open door", "kuaidi", "zhifunv")],
		};
	}
}
