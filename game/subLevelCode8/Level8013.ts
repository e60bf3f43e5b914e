import {
	hide,
	inTheDark,
	loop,
	moveBy,
	once,
	say,
	show,
	sound,
	start,
	together,
	wait,
} from "../scripts/frames/shared/cues";
import { swipe, type Touchable, use } from "../scripts/frames/shared/touchables";
import { RoundDuelFrame } from "../scripts/frames/talk/RoundDuelFrame";

/** A robber sits in the back of her car, and a policeman asks questions: he has to understand, and the robber must not. */
export class Level8013 extends RoundDuelFrame {
	protected override duel = { life: "none", buttonsStay: false, playsItself: true } as const;
	protected override speakers = { role1: ["idle2", "idle"], role2: ["idle2", "idle"] } as const;
	protected people = ["role1", "role2"];
	protected override wayOut = "yinxiangRect";
	/** Whatever he has understood brings more policemen; only the robber sees none. */
	protected right = [this.leaves];
	protected override loss = [
		start("jie_fei", "idle2", "idle"),
		start("role2", "shi_bai"),
		say(35),
		inTheDark(hide("che"), sound("8010_44"), start("role1", "shi_bai"), wait(0.5)),
	];

	/** For whoever is stuck her radio can hardly wait, unless the microphone has come out of it meanwhile. */
	protected override help(): void {
		super.help();
		if (this.roundId === 8 && this.wayOut !== "41" && !this.isDecided) this.perform([show("notes")]);
	}

	protected override touchables(): Touchable[] {
		const isLast = () => this.roundId === 8;
		const findMicrophone = () => {
			this.wayOut = "41";
			this.perform([
				hide("notes"),
				show("8013_41"),
				sound("yes"),
				once("8013_41", "idle2"),
				hide("8013_41"),
				show("41"),
			]);
		};
		const sing = () =>
			this.answer(
				8,
				hide("41"),
				show("sung"),
				loop("jie_fei", "shi_bai"),
				say(33, 36),
				hide("jie_fei", "yinxiangRect", "sung", "wheel"),
				show("caught"),
				// All of them see it.
				together(...[-100, -78, -56].map((x, i) => [moveBy(`policeman ${i + 1}`, 0.4, { x })])),
				loop("role2", "cheng_gong"),
				// Otherwise the window's frame is before her face.
				moveBy("role2", 0.2, { x: -46 }),
				loop("role1", "cheng_gong"),
				wait(1),
			);
		return [
			{ ...use("41", ["role2"], sing), when: isLast },
			swipe("yinxiangRect", "down", findMicrophone, isLast),
		];
	}
}
