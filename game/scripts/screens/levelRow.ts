import { Component, type Label, type Node } from "../../../engine";
import { PAGE } from "../data/levelPage";
import type { LevelConfig } from "../data/tables";
import type { LevelOrdering } from "./LevelOrdering";

const PLAIN = 0xffffff;
const TARGET = 0x5fe08a;

/** A level of the ordering panel. */
export class levelRow extends Component {
	id!: Label;
	LevelName!: Label;
	page!: Label;
	/** Green while a level would be dropped here. */
	bg!: Node;
	config!: LevelConfig;
	levelOrdering: LevelOrdering | null = null;

	/** Shows a level; the page is the one of the level select. */
	show(config: LevelConfig, place: number, number = `levelId:${config.configId}`): void {
		this.config = config;
		this.id.text = place;
		this.LevelName.text = `${config.levelName}   ${number}`;
		this.page.text = Math.floor(place / PAGE) + 1;
	}

	copy(row: levelRow): void {
		this.config = row.config;
		for (const label of ["id", "LevelName", "page"] as const) this[label].text = row[label].text;
	}

	/** The row is pressed. */
	take(): void {
		this.levelOrdering?.showDragItem(this);
	}

	/** Its delete button is pressed. */
	confirmDelete(): void {
		this.levelOrdering?.confirmDelete(this);
	}

	mark(isTarget: boolean): void {
		this.bg.color = isTarget ? TARGET : PLAIN;
	}
}
