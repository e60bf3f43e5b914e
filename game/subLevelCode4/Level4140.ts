import { SelectPanelFrame, type SelectQuestion } from "../scripts/frames/choose/SelectPanelFrame";
import { hear, hide, loop, moveTo, once, run, say, showOnly, together } from "../scripts/frames/shared/cues";

/** A seat moves to its place, or away with whoever sits on it. */
const sits = (seat: string, x: number) => moveTo(seat, 0.5, { x });

/** The turns in which the librarian covers her ears. */
const NOISY: readonly number[] = [1, 2, 3, 5];

/**
 * The library looks for somebody quiet. When the bell rings, both who apply show what they sound like, and the louder one
 * goes; if the player picks the wrong one, the librarian sees to that herself.
 */
export class Level4140 extends SelectPanelFrame {
	protected total = 8;
	protected decidesAtLast = true;
	protected select = { stays: true };
	protected intro = [say(1), say(2)];
	/** Both have been heard in this turn. */
	private caozuo = false;
	/** Who sits down left and right before each turn, and who of them is the louder one: 0 the left one, 1 the right one. */
	json = [
		this.turnOf(1, 1, "mao", "gongji"),
		this.turnOf(2, 1, "", "gu"),
		this.turnOf(3, 1, "", "daxiang"),
		this.turnOf(4, 0, "", "yu"),
		this.turnOf(5, 0, "gou", ""),
		this.turnOf(6, 1, "wugui", ""),
		this.turnOf(7, 0, "", "chong"),
		this.turnOf(8, 0, "bianpao", ""),
	];
	protected closing = [
		loop("gong_gong", "4140_12"),
		say(13),
		loop("chong", "reads"),
		sits("nv_zuoR", 200),
		say(12),
	];
	protected loss = [loop("gong_gong", "4140_13"), say(11)];

	/** The bell: both show what they sound like, as often as the player wants to hear it. */
	showWomanAnim(): void {
		if (this.isClick || this.isDecided) return;
		this.caozuo = true;
		const { turn } = this;
		this.hideAllduihua();
		this.perform([
			// How loud each of them is can be read for as long as the player thinks.
			showOnly(`heard/${turn}`),
			hear(20 + turn),
			loop("gong_gong", NOISY.includes(turn) ? "startled" : "listens"),
			once("bell", "rings"),
		]);
	}

	/** Nobody is judged before he has been heard. */
	click(event: unknown, index: string): void {
		if (this.caozuo) super.click(event, index);
		else if (!this.isClick && !this.isDecided) this.say(14);
	}

	private turnOf(number: number, loud: 0 | 1, left: string, right: string): SelectQuestion {
		const seats = [left && `nv_zuoL/${left}`, right && `nv_zuoR/${right}`].filter(Boolean);
		return {
			qes: [],
			spineName: "gong_gong",
			answer: number,
			comes: [
				...seats.map((seat) => showOnly(seat)),
				together([sits("nv_zuoL", -190)], [sits("nv_zuoR", 190)]),
				run(() => {
					this.caozuo = false;
				}),
			],
			choices: [0, 1].map((place) => ({
				icon: "",
				correct: place === loud,
				before: [hide(`heard/${number}`), loop("gong_gong", "listens")],
				speak: [30 + number + 10 * place],
				after: [loud ? sits("nv_zuoR", 640) : sits("nv_zuoL", -640)],
			})),
		};
	}
}
