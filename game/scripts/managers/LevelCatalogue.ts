import { report } from "../../../engine";
import { ENUM_SELECT_TYPE } from "../app/AppConst";
import type { CatalogueEntry, FillLineConfig, LevelConfig } from "../data/tables";
import { ArrayUtil } from "../utils/ArrayUtil";
import type { AssetsManager } from "./AssetsManager";

/**
 * Which levels there are, in which order. The level table's rows are shared: a catalogue list that names a level
 * writes its name, clock and hint style into the row, and the next list that says nothing of them leaves them.
 */
export class LevelCatalogue {
	/** The group of the main levels. */
	readonly levelType = "p0";
	/** The group of the extra levels. */
	readonly moreLevelGroup = "p1";
	/** The current catalogue list; empty: the level table's main group is shown. */
	levelList: CatalogueEntry[] = [];
	/** The titles of the catalogue tabs, in their order. */
	readonly collection = [
		"最新关卡",
		"主编推荐",
		"八十年代",
		"音乐连线",
		"对话选择",
		"变身改造",
		"绝处逢生",
	] as const;
	/** The list of each tab, once it has been loaded. */
	NewLevelList: CatalogueEntry[] | null = null;
	AnchorLevelList: CatalogueEntry[] | null = null;
	AGE80: CatalogueEntry[] | null = null;
	LigatureLevelList: CatalogueEntry[] | null = null;
	DialogueLevelList: CatalogueEntry[] | null = null;
	MorphLevelList: CatalogueEntry[] | null = null;
	VASTLevelList: CatalogueEntry[] | null = null;
	newLevelList: LevelConfig[] = [];
	/** Which of the first two lists was chosen last; the others leave that as it is. */
	selectType = ENUM_SELECT_TYPE.TYPE2;
	/** The page on which each of the two was left, for those that have been asked for. */
	selectPageIdxArray: [type: ENUM_SELECT_TYPE, page: number][] = [];
	/** Whether the collection screen is in use. */
	collection_on_off = false;
	search_on_off = false;
	/** Whether the try-play banner is in use. */
	cp_on_off = false;
	/** Developer mode: videos count without being watched, and listed levels have no clock. */
	isOpenGM = false;

	constructor(private readonly assets: Pick<AssetsManager, "Jsons">) {}

	private get rows(): LevelConfig[] {
		return (this.assets.Jsons.levelConfig ?? []) as LevelConfig[];
	}

	/** The levels of a group, highest `orderId` first. */
	getLevelConfigByType(group: string = this.levelType): LevelConfig[] {
		return this.rows
			.flatMap((row) => {
				// Nearly all are in one group.
				if (!row.group.includes(",")) return row.group === group ? row : [];
				return row.group.split(",").flatMap((name) => (name === group ? row : []));
			})
			.sort(ArrayUtil.compareReverseOrder);
	}

	/** The levels that a catalogue list names, in its order and with its values; unknown ones are skipped. */
	getLevelConfigByType2(list: readonly CatalogueEntry[], group: string = this.levelType): LevelConfig[] {
		const byId = new Map(this.rows.map((row) => [row.configId, row]));
		const levels: LevelConfig[] = [];
		for (const [index, entry] of list.entries()) {
			const row = byId.get(entry.levelId);
			if (!row) continue;
			this.overlay(row, entry, index + 1);
			if (row.group === group) levels.push(row);
		}
		return levels;
	}

	/** The levels of a group that the level select shows, in its order. */
	currentLevels(group?: string): LevelConfig[] {
		return this.levelList.length
			? this.getLevelConfigByType2(this.levelList, group)
			: this.getLevelConfigByType(group);
	}

	private overlay(row: LevelConfig, entry: CatalogueEntry, place: number): void {
		row.id = place;
		row.imageUrl = entry.imageUrl;
		row.time = this.isOpenGM ? 0 : (entry.time ?? row.time);
		row.tipType = entry.tipType || row.tipType;
		row.levelName = entry.name || row.levelName;
		row.state = entry.state || row.state;
		row.group = entry.group || row.group;
	}

	getLevelConfigById(configId: number): LevelConfig | undefined {
		const row = this.rows.find((level) => level.configId === configId);
		if (!row) report("getLevelConfigById configId不存在:", configId);
		return row;
	}

	/** The level at a place of the list that was shown last, from 1; the table's second one where there is none. */
	getLevelConfig(id: number): LevelConfig | undefined {
		const row = this.rows.find((level) => level.id === id);
		if (!row) report("getLevelConfig 不存在levelId:", id);
		return row ?? this.rows[1];
	}

	/** The page on which a list was left; from now on it is remembered. */
	getSelectPageIdx(type = this.selectType): number {
		const known = this.selectPageIdxArray.find(([one]) => one === type);
		if (!known) this.selectPageIdxArray.push([type, 0]);
		return known?.[1] ?? 0;
	}

	/** Remembers a page, for a list whose page has been asked for. */
	updateSelectPageIndex(type = this.selectType, page = 0): void {
		const known = this.selectPageIdxArray.find(([one]) => one === type);
		if (known) known[1] = page;
	}

	/** The level after this one in the current list; none after the last. After a level of no list comes the second. */
	getNextLevelConfig(configId: number): LevelConfig | undefined {
		const levels = this.currentLevels();
		const place = levels.findIndex((level) => level.configId === configId);
		return levels[Math.max(place, 0) + 1];
	}

	/** The pairs of a line-matching level. */
	getFillLineConfig(configId: number): FillLineConfig | undefined {
		return ((this.assets.Jsons.fillLinesConfig ?? []) as FillLineConfig[]).find((row) => row.id === configId);
	}

	/** Moves a level to another one's place, in the table's order and in the current list; for this run only. */
	setLevelConfigByType(moved: LevelConfig, target: LevelConfig): void {
		const rows = this.rows.sort(ArrayUtil.compareReverseOrder);
		const has = (row: LevelConfig) => (other: LevelConfig) => other.configId === row.configId;
		if (move(rows, rows.findIndex(has(moved)), rows.findIndex(has(target))))
			for (const [index, row] of rows.entries()) row.orderId = rows.length - index;
		const names = (row: LevelConfig) => (entry: CatalogueEntry) => entry.levelId === row.configId;
		move(this.levelList, this.levelList.findIndex(names(moved)), this.levelList.findIndex(names(target)));
	}

	/** Takes a level out of the current list, for this run only. */
	deleatLevelConfigByType(level: LevelConfig): void {
		const place = this.levelList.findIndex((entry) => entry.levelId === level.configId);
		if (place >= 0) this.levelList.splice(place, 1);
	}
}

function move<T>(list: T[], from: number, to: number): boolean {
	if (from < 0 || to < 0) return false;
	list.splice(to, 0, ...list.splice(from, 1));
	return true;
}
