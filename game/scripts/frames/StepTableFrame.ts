import type { Node } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { ToolkitFrame } from "./ToolkitFrame";

/** A move of the level. */
export interface StepTableEntry {
	/** The number that the scene hands over with the move. */
	id: number;
	/** What is said, in order. */
	speak: readonly number[];
	/** The answer that the move finds; -1 for one that loses. */
	answer: number;
	lose: boolean;
}

/** A level whose moves stand in a table: the scene hands over a move's number. */
export abstract class StepTableFrame<E extends StepTableEntry = StepTableEntry> extends ToolkitFrame {
	abstract jsonArr: readonly E[];

	getInfoById(id: number): E | undefined {
		return this.jsonArr.find((entry) => entry.id === id);
	}

	locigCommon(_dragged: Node | null, _target: Node | null, _key: string, data = ""): void {
		const entry = this.getInfoById(Number.parseInt(data, 10));
		if (!entry || this.isDecided) return;
		if (entry.lose) {
			this.logicLose(entry);
			return;
		}
		GameApp.audioManager.playEffect("yes");
		this.logic(entry);
		this.updateTipsArray(entry.answer);
	}

	/** What a right move does. */
	protected abstract logic(entry: E): void;

	/** What a losing move does: its line, and the loss. */
	protected logicLose(entry: E): void {
		this.say(entry.speak[0]);
		this.lose(2.8);
	}
}
