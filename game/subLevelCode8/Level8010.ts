import {
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	once,
	say,
	show,
	sound,
	start,
	together,
	wait,
	wear,
} from "../scripts/frames/shared/cues";
import { type Touchable, use } from "../scripts/frames/shared/touchables";
import { RoundDuelFrame } from "../scripts/frames/talk/RoundDuelFrame";

/** A cat sleeps on a woman's lap. She must call for help so that a friend understands, and the cat doesn't wake. */
export class Level8010 extends RoundDuelFrame {
	protected override duel = { life: "none", buttonsStay: false } as const;
	protected override speakers = { role1: ["talk", "idle"], role2: ["talk", "idle"] } as const;
	protected people = ["role1", "role2"];
	protected override wayOut = "shiwu";
	/** Her friend is frightened when he first understands, and nods from then on; the cat turns over. */
	protected right = [
		this.leaves,
		meanwhile(once("mao", "stirs"), loop("mao", "idle")),
		now(() => [once("role1", this.roundId === 1 ? "jingkong" : "nods")]),
	];
	protected override closing = [
		together(
			[moveTo("name plate", 0.5, { x: -205, y: -60 })],
			[moveTo("role1", 0.5, { x: -205 })],
			...["armchair", "role2"].map((his) => [moveBy(his, 0.5, { x: -40 })]),
		),
		loop("role2", "freed"),
		say(34),
	];
	protected override loss = [
		hide("mao"),
		show("8010_41"),
		once("8010_41", "8010_41"),
		show("dark"),
		wait(0.5),
		sound("8010_44"),
		say(35),
	];

	protected override touchables(): Touchable[] {
		const give = () =>
			this.answer(
				8,
				hide("mao"),
				show("chi"),
				loop("role2", "8040_43"),
				say(33),
				hide("chi"),
				wear("role1", "mao"),
				once("role1", "jingkong"),
				start("role1", "idle"),
			);
		return [{ ...use("shiwu", ["mao", "role2", "role1"], give), when: () => this.roundId === 8 }];
	}
}
