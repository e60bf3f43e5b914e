import type { Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { type Cues, say } from "./cues";
import type { StageForms } from "./StageFrame";
import { StoryFrame } from "./StoryFrame";

/** A move of the level. */
export interface StepTableEntry {
	/** What the scene hands over with the move: a number, or the key of the item. */
	readonly id: number | string;
	/** The answer that it finds; none for one that loses, or that only changes something. */
	readonly answer?: number;
	/** It loses the level: always, or "early", while other answers are missing; as the last one it wins. */
	readonly lose?: boolean | "early";
	/** What is shown before the lines, the lines, and what is shown after them. */
	readonly before?: Cues;
	readonly speak?: readonly number[];
	readonly after?: Cues;
}

/** A level whose moves stand in a table. The scene hands over which one it is, by taps, drops and swipes alike. */
export abstract class StepTableFrame<E extends StepTableEntry = StepTableEntry> extends StoryFrame {
	protected forms: Partial<StageForms> = { winOnReport: true };
	protected revive: Cues | null = null;
	/** The player waits until a move's scene has ended. */
	protected waits = false;
	abstract readonly jsonArr: readonly E[];

	protected opening(): void {
		super.opening();
		this.playItself();
	}

	getInfoById(id: number | string): E | undefined {
		return this.jsonArr.find((entry) => `${entry.id}` === `${id}`);
	}

	/** Which move it is: what the scene's wiring says, or the key of the item. */
	protected idOf(_dragged: Node | null, _target: Node | null, key: string, data: string): string {
		return data || key;
	}

	locigCommon(dragged: Node | null, target: Node | null, key: string, data = ""): void {
		const entry = this.getInfoById(this.idOf(dragged, target, key, data));
		if (!entry || this.isDecided) return;
		this.given.add(`${entry.id}`);
		if (entry.lose === true) {
			this.logicLose(entry);
			return;
		}
		GameApp.audioManager.playEffect("yes");
		if (entry.answer) this.updateTipsArray(entry.answer);
		if (!entry.lose) this.logic(entry);
		else if (this.allRight()) this.checkWin();
		else this.logicLose(entry);
	}

	/** What a right move does. */
	protected logic(entry: E): void {
		if (this.waits) this.showMask();
		this.performMove(this.sceneOf(entry), () => {
			if (this.waits) this.hideMask();
		});
	}

	/** What a losing move does: its scene, and the loss. */
	protected logicLose(entry: E): void {
		this.loseCall(this.sceneOf(entry));
	}

	/** What a move shows and says. */
	protected sceneOf({ before = [], speak = [], after = [] }: E): Cues {
		return [...before, say(...speak), ...after];
	}
}
