import { tween } from "../../engine";
import { GameApp } from "../scripts";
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
		return drag(
			`${n}`,
			onto("nz", () => this.give(n)),
		);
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

	/** The girl is glad of a gift, the zombie is not. With the last one he gives up. */
	private give(n: number): void {
		this.state = 0;
		GameApp.audioManager.playEffect("yes");
		this.updateTipsArray(n);
		this.showAni("nz", `4178_${n + 1}`, "idle");
		if (n === 8) this.showSpeakNokuang(31);
		this.showSpeak(2 * n);
		const isLast = this.layerScript?.checkAllAnswerRight();
		this.after(2.5, () => this.say(2 * n + 1, () => (isLast ? this.driveOff() : this.openInput())));
	}

	private openInput(): void {
		this.state = 1;
	}

	private driveOff(): void {
		this.say(25, () => {
			const zombie = this.named("js");
			if (zombie) tween(zombie).by(0.5, { x: 400 }).start();
			this.after(0.5, () => this.showWin());
		});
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
