import { instantiate, type Node, ScrollView } from "../../../engine";
import type { LevelConfig } from "../data/tables";
import type { SelectUI } from "./SelectUI";
import { selectItem } from "./selectItem";

/** The levels that a number or a piece of a name fits. */
export function fitting(text: string, levels: readonly LevelConfig[]): LevelConfig[] {
	if (/^\d+$/.test(text)) return levels.filter(({ configId }) => configId === Number(text));
	return /^[一-龥]+$/.test(text) ? levels.filter(({ levelName }) => levelName.includes(text)) : [];
}

/** What a search has found, in a list that the finger scrolls. */
export class SearchHits {
	constructor(private readonly view: Node) {}

	private get list(): Node | null {
		return this.view.find("view/content");
	}

	show(levels: readonly LevelConfig[], screen: SelectUI): void {
		this.clear();
		this.view.active = levels.length > 0;
		for (const level of levels) {
			const item = instantiate(screen.selectItem);
			this.list?.addChild(item);
			item.get(selectItem)?.init(level, screen);
		}
		this.view.get(ScrollView)?.scrollTo(0, 1);
	}

	clear(): void {
		this.view.active = false;
		this.list?.destroyAllChildren();
	}
}
