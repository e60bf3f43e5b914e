import { instantiate, type Node, ScrollView } from "../../../engine";
import type { LevelConfig } from "../data/tables";
import { PAGE } from "./pageItem";
import type { SelectUI } from "./SelectUI";
import { selectItem } from "./selectItem";

/** The levels that a number or a piece of a name fits. */
export function fitting(text: string, levels: readonly LevelConfig[]): LevelConfig[] {
	if (/^\d+$/.test(text)) return levels.filter(({ configId }) => configId === Number(text));
	return /^[一-龥]+$/.test(text) ? levels.filter(({ levelName }) => levelName.includes(text)) : [];
}

/** What a search has found, in a list that is scrolled: by the finger, or from page to page. */
export class SearchHits {
	/** How many pages they fill; none while nothing has been found. */
	pages = 0;

	constructor(private readonly view: Node) {}

	private get list(): Node | null {
		return this.view.find("view/content");
	}

	/** The page in sight, from 0. */
	get page(): number {
		const { list } = this;
		const window = list?.parent;
		if (!list || !window || list.height <= window.height) return 0;
		const scrolled = (list.y - window.height / 2) / (list.height - window.height);
		return Math.round(Math.max(0, Math.min(1, scrolled)) * (this.pages - 1));
	}

	show(levels: readonly LevelConfig[], screen: SelectUI): void {
		this.clear();
		this.pages = Math.ceil(levels.length / PAGE);
		this.view.active = levels.length > 0;
		for (const level of levels) {
			const item = instantiate(screen.selectItem);
			this.list?.addChild(item);
			item.get(selectItem)?.init(level, screen);
		}
		this.view.get(ScrollView)?.scrollTo(0, 1);
	}

	clear(): void {
		this.pages = 0;
		this.view.active = false;
		this.list?.destroyAllChildren();
	}

	/** Scrolls to the next page or back; past the last one comes the first. */
	turn(step: 1 | -1): void {
		const page = (this.page + step + this.pages) % this.pages;
		this.view.get(ScrollView)?.scrollTo(0, 1 - page / (this.pages - 1), 0.25);
	}
}
