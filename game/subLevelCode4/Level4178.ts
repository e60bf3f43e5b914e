import { hear, meanwhile, moveBy, say, sound, start, wait } from "../scripts/frames/cues";
import { MapStepFrame } from "../scripts/frames/MapStepFrame";
import { drag, onto, swipe, type Touchable } from "../scripts/frames/touchables";

/** A girl is held by a zombie. Ten gifts cheer her up and drive him off; two more are traps, whoever gets them. */
export class Level4178 extends MapStepFrame {
	protected forms = { total: 10, pans: false, hides: "after", asides: "effect" } as const;
	protected intro = [1];

	protected touchables(): Touchable[] {
		return [
			swipe("8_1", "left", () => this.uncover()),
			drag("12", ...["js", "nz"].map((target) => onto(target, () => this.openPit()))),
			drag("11", ...["js", "nz"].map((target) => onto(target, () => this.scareGirl()))),
			{ ...this.gift(10), ...this.changesInHand("10") },
			...[9, 8, 7, 6, 5, 4, 3, 2].map((n) => this.gift(n)),
			{ ...this.gift(1), ...this.changesInHand("1") },
		];
	}

	/** The zombie stamps while he grumbles. */
	talk(role: string, isTalking: boolean): void {
		if (role === "js" && !this.isDecided) this.setAni(role, isTalking ? "speak" : "idle", true);
	}

	private gift(n: number): Touchable {
		return {
			...drag(
				`${n}`,
				onto("nz", () => this.give(n)),
			),
			missed: (hand) => {
				if (hand.isUnderFinger("js")) this.showSpeak(32);
			},
		};
	}

	/** A thing that looks otherwise while it is held. */
	private changesInHand(name: string): Pick<Touchable, "taken" | "letGo"> {
		const look = (isHeld: boolean) => () => {
			this.show(`${name}_1`, !isHeld);
			this.show(`${name}_2`, isHeld);
		};
		return { taken: look(true), letGo: look(false) };
	}

	private uncover(): void {
		this.show("8_1", false);
		this.show("8");
	}

	/** The girl is glad of a gift, the zombie is not. */
	private give(n: number): void {
		this.right(
			n,
			sound("yes"),
			start("nz", `4178_${n + 1}`, "idle"),
			...(n === 8 ? [hear(31)] : []),
			meanwhile(say(2 * n)),
			wait(2.5),
			say(2 * n + 1),
		);
	}

	/** The zombie gives up. */
	protected finale(): void {
		this.perform([say(25), moveBy("js", 0.5, { x: 400 })], () => this.showWin());
	}

	showWin(): void {
		this.show("js", false);
		this.showSpeakNokuang(27);
		this.show("nz", false);
		this.showAni("nz2", "idle4178_15", "", () => this.showSpeak(26));
		super.showWin();
	}

	private scareGirl(): void {
		this.decide();
		this.showSpeakNokuang(28);
		this.showSpeak(22);
		this.showAni("yx_play", "idle", "", () => {
			this.show("yx_play", false);
			this.show("nz", false);
			this.showAni("nz2", "idle4178_12", "", () => this.say(23, () => this.showFail()));
		});
	}

	private openPit(): void {
		this.decide();
		this.setAni("js", "idle4178_13", true);
		this.say(30, () => {
			this.show("13keng");
			this.say(23, () => this.showFail());
		});
	}

	showFail(): void {
		this.showSpeakNokuang(29);
		this.showAni("zhua", "zhua");
		this.showResult(false, 2);
	}
}
