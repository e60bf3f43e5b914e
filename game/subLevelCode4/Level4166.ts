import { tween } from "../../engine";
import { GameApp } from "../scripts";
import {
	SelectPanelFrame,
	type SelectQuestion,
	type SelectTableEntry,
} from "../scripts/frames/SelectPanelFrame";

/** `brings` names what comes into the hall and stays. */
type Reply = readonly [speak: readonly number[], animation?: string, brings?: string];

interface Gift extends SelectTableEntry {
	readonly brings?: string;
}

/** What a consort asks, how she takes each of the three things, and which one is right. */
const consort = (
	number: number,
	right: number | null,
	qes: readonly number[],
	...replies: readonly Reply[]
): SelectQuestion<Gift> => ({
	qes,
	spineName: `niang_niang_${number}`,
	answer: number,
	choices: replies.map(
		([speak, animation, brings], i): Gift => ({
			icon: `${3 * (number - 1) + i + 1}`,
			correct: i === right,
			speak,
			animation,
			brings,
		}),
	),
});

/** Where an ingot comes from. */
const PURSE = { x: -153.7, y: 18 };

/**
 * Six consorts come to the palace, each in want of something. The last one wants nothing of the panel, but the butterfly
 * that has been there all the time.
 */
export class Level4166 extends SelectPanelFrame<Gift> {
	protected revive = [];
	protected total = 6;
	protected select = { pictures: "Img/dao_ju_", loops: true };
	json = [
		consort(1, 2, [3, 4], [[5], "4166_3"], [[6], "4166_3"], [[7, 8, 9], "4166_5"]),
		consort(2, 1, [10, 11], [[12], "4166_7"], [[13], "4166_8", "mao"], [[14], "4166_7"]),
		consort(3, 0, [15, 16], [[17], "4166_11"], [[18], "4166_12"], [[19], "4166_12"]),
		consort(4, 2, [20, 21], [[22], "4166_15"], [[23], "4166_16"], [[24, 25], "4166_17"]),
		consort(5, 2, [26, 27], [[28], "4166_19"], [[29], "4166_20"], [[30], "4166_21"]),
		consort(6, null, [31, 32], [[33], "4166_23"], [[34], "4166_24"], [[35], "4166_25"]),
	];

	private get guest() {
		return this.figure(this.question.spineName ?? "");
	}

	/** The empress dowager sneezes twice; the butterfly on her head takes fright and comes back. */
	protected opening(): void {
		const dian = this.figure("dian");
		this.say(1, () => {
			this.showSpeakNokuang(1001);
			this.show("hu_die", false);
			this.playSpine(dian, "4166_1_1", false, () => {
				this.after(0.5, () => this.showSpeakNokuang(1001));
				this.playSpine(dian, "4166_1_2", false, () => {
					this.show("hu_die");
					this.playSpine(dian, "idle2", true);
					this.say(2, () => this.comeWoMenCall());
				});
			});
		});
	}

	/** The next consort comes in and asks. */
	comeWoMenCall(): void {
		const { guest } = this;
		if (!guest) return;
		guest.node.active = true;
		this.playSpine(guest, "come", false, () => {
			this.playSpine(guest, "idle", true);
			if (this.count === this.json.length - 1) this.swap("hu_die", "hu_dieDarg");
			this.showQes();
		});
	}

	protected react(choice: Gift): void {
		GameApp.audioManager.playEffect(choice.correct ? "yes" : "ao");
		if (choice.brings) this.show(choice.brings);
		super.react(choice);
	}

	/** She pays with an ingot and goes. */
	protected moveBG(): void {
		this.fiyYuanbao(() => {
			const { guest } = this;
			this.playSpine(guest, "go", false, () => {
				if (guest) guest.node.active = false;
				this.count++;
				this.comeWoMenCall();
			});
		});
	}

	/** An ingot flies to its place. */
	fiyYuanbao(done: () => void): void {
		const [flying, place] = [this.thing("yuan_bao"), this.thing(`yuan_bao${this.count}`)];
		if (!flying || !place) return;
		flying.position = PURSE;
		flying.active = true;
		tween(flying).to(0.4, place.position).start();
		this.after(0.4, () => {
			flying.active = false;
			place.active = true;
			done();
		});
	}

	/** The butterfly has been brought to the last consort. */
	butterflyDargCall(): void {
		if (!this.takeTurn()) return;
		this.decide();
		GameApp.audioManager.playEffect("yes");
		this.show(["select", "hu_dieDarg"], false);
		if (this.guest) this.guest.skin = "hu_die";
		this.updateTipsArray(6);
		this.say(36, () =>
			this.fiyYuanbao(() =>
				this.say(37, () => {
					this.after(2, () => this.showSpeakNokuang(1001));
					this.playSpine(this.guest, "4166_26", false, () => this.close());
				}),
			),
		);
	}

	private close(): void {
		this.playSpine(this.figure("dian"), "4166_28", true);
		this.say(38, () => this.showResult(true, 1.2));
	}

	/** She leaves in a huff; after a revive she comes once more. */
	protected loseComm(): void {
		this.decide();
		this.after(1.2, () => {
			if (this.guest) this.guest.node.active = false;
			this.showResult(false, 0, () => this.comeWoMenCall());
		});
	}
}
