import { Component, instantiate } from "../../../engine";
import { PAGE } from "../data/levelPage";
import type { LevelConfig } from "../data/tables";
import type { SelectUI } from "./SelectUI";
import { selectItem } from "./selectItem";

/** One of the three pages that show the whole list in turn. */
export class pageItem extends Component {
	selectUI!: SelectUI;
	allItem: selectItem[] = [];

	/** Makes the slots, which are empty at first. */
	init(selectUI: SelectUI): void {
		this.selectUI = selectUI;
		for (let i = 0; i < PAGE; i++) {
			const slot = instantiate(selectUI.selectItem);
			this.node.addChild(slot);
			const item = slot.get(selectItem);
			if (item) this.allItem.push(item);
		}
		this.show([]);
	}

	/** Gives the page another group of levels; slots without one are hidden. Their pictures can be left for later. */
	show(group: LevelConfig[], withPictures = true): void {
		for (const [i, item] of this.allItem.entries()) {
			item.node.active = i < group.length;
			if (group[i]) item.init(group[i], this.selectUI, withPictures);
		}
	}
}
