import { ENUM_SELECT_TYPE } from "../app/AppConst";
import { GameApp } from "../app/GameApp";
import type { CatalogueEntry, CatalogueList } from "../data/tables";

/** The member of the data manager that keeps each list, by its title. */
const CACHES = {
	最新关卡: "NewLevelList",
	主编推荐: "AnchorLevelList",
	八十年代: "AGE80",
	音乐连线: "LigatureLevelList",
	对话选择: "DialogueLevelList",
	变身改造: "MorphLevelList",
	绝处逢生: "VASTLevelList",
} as const;

/** Makes a catalogue list the current one: from memory, or from the game's resources. */
export function loadCatalogueList(title: string, done: () => void): void {
	const data = GameApp.dataManager;
	const cache = CACHES[title as keyof typeof CACHES];
	GameApp.appConst.SceneId = title;
	if (title === data.collection[0]) data.selectType = ENUM_SELECT_TYPE.TYPE2;
	if (title === data.collection[1]) data.selectType = ENUM_SELECT_TYPE.TYPE1;
	const kept = cache && data[cache];
	if (kept) {
		data.levelList = kept;
		done();
		return;
	}
	GameApp.assetsManager.loadResource(title, (list) => {
		const entries = (list as CatalogueList | null)?.data ?? [];
		if (cache && entries.length) data[cache] = entries as CatalogueEntry[];
		// Another one may have been asked for meanwhile.
		if (GameApp.appConst.SceneId === title) data.levelList = entries;
		done();
	});
}
