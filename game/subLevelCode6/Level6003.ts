import { Button, type Node } from "../../engine";
import { GameApp } from "../scripts";
import { hide, loop, once, say, show, sound, start, together, wear } from "../scripts/frames/shared/cues";
import { mixUp } from "../scripts/frames/shared/mixUp";
import { ToolkitFrame } from "../scripts/frames/shared/ToolkitFrame";

/** What a hero says to a wrong thing: these and his number are his lines. */
const [SOMEBODY_ELSES, LEGENDARY] = [20, 40];

/** Heroes of every day: a curtain opens on one after the other, and each waits for what makes a hero of him. */
export class Level6003 extends ToolkitFrame {
	protected override intro = [];
	protected heroes = 12;
	/** All of them take a bow together. */
	protected override closing = [
		show("bow"),
		sound("6003_13"),
		together([once("lian", "open")], [sound("6003_14")]),
		say(13),
	];
	/** Who stands on the stage, from 1. */
	roundId = 1;
	/** Somebody is on the stage, and what is pressed counts. */
	private isWaiting = false;

	protected override get turn(): number {
		return this.roundId;
	}

	protected override initData(): void {
		mixUp(this.thing("content")?.children ?? []);
	}

	protected override opening(): void {
		super.opening();
		GameApp.eventManager.emit("isStartEvent");
		this.showRound();
	}

	/** Opens the curtain. Who is seen behind it can get his thing at once. */
	showRound(): void {
		this.isWaiting = true;
		this.perform([sound("6003_13"), show(`r${this.roundId}`), once("lian", "open")]);
	}

	/** A thing has been pressed: the text tells whose it is. */
	onClickBtn({ target }: { target: Node }, owner: string): void {
		if (!this.isWaiting) return;
		const hero = `r${this.roundId}`;
		if (Number(owner) !== this.roundId) {
			GameApp.audioManager.playEffect("ao");
			GameApp.uiManager?.showErrorTime(this.node);
			GameApp.eventManager.emit("reduceTime");
			const refusal = Number(owner) > this.heroes ? LEGENDARY : SOMEBODY_ELSES;
			this.perform([start(hero, "refuses", "idle"), say(refusal + this.roundId)]);
			return;
		}
		this.isWaiting = false;
		GameApp.audioManager.playEffect("yes");
		const button = target.get(Button);
		if (button) button.interactable = false;
		target.opacity = 90;
		this.updateTipsArray(this.roundId);
		if (this.roundId === this.heroes) this.settle();
		const applause = [sound("6003_14"), show("correct"), once("correct", "wangzhe"), hide("correct")];
		const proud = [wear(hero, "armed"), loop(hero, "animation"), together(applause, [say(this.roundId)])];
		this.perform([...proud, sound("6003_13"), once("lian", "close"), hide(hero)], () => this.next());
	}

	private next(): void {
		this.roundId++;
		if (this.roundId > this.heroes) this.winCall();
		else this.showRound();
	}
}
