import { Component } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { AnswerRow, LevelConfig } from "../data/tables";

/** A step of a level as the panel's hints know it. */
export interface TipData extends AnswerRow {
	/** 0 open, 1 shown as a hint, 2 done (a wrong step: chosen). */
	state: 0 | 1 | 2;
	/** "worng" on a text that is no row of the level's table. */
	link?: "worng";
}

/** What a level offers to the panel's hints. */
export interface HintedLevel extends Component {
	/** The level is won or lost: nothing counts any more. */
	isDecided?: boolean;
	/** The level's current step, from 0. */
	stepIndex?: number;
	/** Hints follow the current step. */
	isStepAnswer?: boolean;
	/** Whether the player can still do what a hint says, by the number of its step, and loses nothing by it now. */
	canFollow?(step: number): boolean;
}

/** The steps of a level, and the questions that levels and hints ask about them. */
export abstract class TipRows extends Component {
	config!: LevelConfig;
	/** The level that the panel belongs to. */
	uiScript!: HintedLevel;
	tipArray: TipData[] = [];
	/** The row on offer as a hint, -1 for none. */
	curTipId: number | string = -1;
	/** False while the rows are on their way: nothing can be "all right" yet. */
	protected rowsKnown = true;

	private rightRows(): TipData[] {
		return this.tipArray.filter((row) => Number(row.isRight) === 1);
	}

	/** Whether every right step is done; also true for a level without steps. */
	checkAllAnswerRight(): boolean {
		return this.rowsKnown && this.rightRows().every((row) => row.state === 2);
	}

	/** Whether every right step is done but this one. */
	lacksOnly(id: number): boolean {
		return this.rowsKnown && this.rightRows().every((row) => row.state === 2 || `${row.id}` === `${id}`);
	}

	/** Whether the row at a place is done, or is no right step. */
	checkAnswerCompletion(position: number): boolean {
		const row = this.tipArray[position];
		return !row || Number(row.isRight) !== 1 || row.state === 2;
	}

	/** How many right steps are done. */
	getRightAnswerCount(): number {
		return this.rightRows().filter((row) => row.state === 2).length;
	}

	/** The player has taken back the n-th choice. */
	changeENewTipsState(n: number): void {
		const row = this.tipArray[n - 1];
		if (row) row.state = 1;
	}

	/** The next row to offer: a warning after a wrong step, else the first that is open. */
	getNewTip(): TipData | null {
		if (this.config.tipType === "C") {
			const { ERROR_CONTENT, ALL_CONTENT } = GameApp.appConst;
			if (this.isCheckWrong()) return pseudoRow(ERROR_CONTENT);
			if (this.rightRows().every((row) => row.state === 2)) return pseudoRow(ALL_CONTENT);
		}
		return this.tipArray.find((row) => row.state === 0) ?? null;
	}

	/** The row of the level's current step. */
	getStepTip(): TipData | null {
		if (this.config.tipType !== "C") return null;
		return this.tipArray[this.uiScript.stepIndex ?? 0] ?? null;
	}

	getTipDataByLink(id: number | string = this.curTipId): TipData | null {
		return this.tipArray.find((row) => `${row.id}` === `${id}`) ?? null;
	}

	/** All right steps as one text, numbered by their places in the table. */
	getAllTipContent(): string {
		return this.tipArray
			.map((row, i) => (Number(row.isRight) === 1 ? `${i + 1}.${row.content}\n` : ""))
			.join("");
	}

	isCheckWrong(): boolean {
		return this.getWorngTipState2() !== null;
	}

	/** The first wrong step that was chosen. */
	getWorngTipState2(): TipData | null {
		return this.tipArray.find((row) => Number(row.isRight) !== 1 && row.state === 2) ?? null;
	}

	/** The first step that was shown as a hint, is not done yet, and can be. */
	getTypeENewTipsState1(): TipData | null {
		return this.rightRows().find((row) => row.state === 1 && this.canFollow(row)) ?? null;
	}

	private canFollow({ id }: TipData): boolean {
		return this.uiScript.canFollow?.(Number(id)) ?? true;
	}

	/** Shows the next right step as a hint: nobody pays for one that he has missed. */
	openTypeENewTipsState(): TipData | null {
		const open = this.rightRows().filter((one) => one.state === 0);
		const row = open.find((one) => this.canFollow(one)) ?? open[0] ?? null;
		if (row) row.state = 1;
		return row;
	}

	allOpenTypeE(): boolean {
		return this.rightRows().every((row) => row.state !== 0);
	}

	checkTypeCIsLook(): boolean {
		return this.rightRows().every((row) => row.state !== 1);
	}
}

/** A text in place of a row. */
export function pseudoRow(content: string): TipData {
	return { id: -1, content, isRight: 0, state: 0, link: "worng" };
}
