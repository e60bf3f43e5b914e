import { beforeEach, expect, it } from "vitest";
import { engine } from "../../engine";
import { ENUM_SELECT_TYPE } from "../../game/scripts/app/AppConst";
import type { CatalogueEntry, LevelConfig } from "../../game/scripts/data/tables";
import { LevelCatalogue } from "../../game/scripts/managers/LevelCatalogue";

function row(configId: number, orderId: number, group = "p0"): LevelConfig {
	const texts = { levelName: `L${configId}`, title: "", tipType: "E", bgm: "", group };
	return { configId, orderId, ...texts, time: 120, state: 0, isAi: 0, id: 0 };
}

const ids = (levels: LevelConfig[]) => levels.map((level) => level.configId);
const named = (levelId: number, more: Partial<CatalogueEntry> = {}) => ({ levelId, name: "", ...more });

let catalogue: LevelCatalogue;

beforeEach(() => {
	engine.host = "other";
	const levelConfig = [row(1001, 1), row(1002, 3), row(1003, 2), row(1004, 9, "p1"), row(1005, 8, "p0,p1")];
	catalogue = new LevelCatalogue({ Jsons: { levelConfig } });
});

it("lists a group by the table, highest order first", () => {
	expect(ids(catalogue.getLevelConfigByType())).toEqual([1005, 1002, 1003, 1001]);
	expect(ids(catalogue.getLevelConfigByType("p1"))).toEqual([1004, 1005]);
});

it("lays a list over the table: what the next list does not say stays", () => {
	const first = [
		named(1001, { name: "甲", time: 0, tipType: "D", state: "1" }),
		named(9999),
		named(1003, { time: 60 }),
	];
	expect(ids(catalogue.getLevelConfigByType2(first))).toEqual([1001, 1003]);
	expect(catalogue.getLevelConfigById(1003)).toMatchObject({
		id: 3,
		time: 60,
		levelName: "L1003",
		tipType: "E",
	});

	const second = [named(1005), named(1003), named(1001, { imageUrl: "" })];
	expect(ids(catalogue.getLevelConfigByType2(second))).toEqual([1003, 1001]);
	expect(catalogue.getLevelConfigById(1001)).toMatchObject({
		id: 3,
		time: 0,
		levelName: "甲",
		tipType: "D",
		state: "1",
	});
});

it("takes the clock off listed levels in developer mode alone", () => {
	const times = () => [1001, 1002, 1003].map((id) => catalogue.getLevelConfigById(id)?.time);
	engine.host = "mobile-browser";
	catalogue.getLevelConfigByType2([named(1001, { time: 300 }), named(1002)]);
	expect(times()).toEqual([300, 120, 120]);
	catalogue.isOpenGM = true;
	catalogue.getLevelConfigByType2([named(1001, { time: 300 }), named(1002)]);
	expect(times()).toEqual([0, 0, 120]);
});

it.each([
	["the table", [], 1005, 1002],
	["the table's end", [], 1001, undefined],
	["a list", [named(1003), named(1001)], 1003, 1001],
	["a list that lacks the level: its second", [named(1003), named(1001)], 1002, 1001],
])("finds the next level in %s", (_where, list, from, next) => {
	catalogue.levelList = list;
	expect(catalogue.getNextLevelConfig(from)?.configId).toBe(next);
});

it("remembers the pages of lists that have been asked for", () => {
	catalogue.updateSelectPageIndex(undefined, 4);
	expect(catalogue.getSelectPageIdx()).toBe(0);
	catalogue.updateSelectPageIndex(undefined, 4);
	expect([catalogue.getSelectPageIdx(), catalogue.getSelectPageIdx(ENUM_SELECT_TYPE.TYPE1)]).toEqual([4, 0]);
});

it("moves a level to another one's place, in both directions", () => {
	const level = (id: number) => catalogue.getLevelConfigById(id) as LevelConfig;
	catalogue.levelList = [named(1005), named(1002), named(1003)];
	catalogue.setLevelConfigByType(level(1005), level(1003));
	expect(ids(catalogue.getLevelConfigByType())).toEqual([1002, 1003, 1005, 1001]);
	expect(catalogue.levelList.map((entry) => entry.levelId)).toEqual([1002, 1003, 1005]);
	catalogue.setLevelConfigByType(level(1001), level(1002));
	expect(ids(catalogue.getLevelConfigByType())).toEqual([1001, 1002, 1003, 1005]);
	expect(catalogue.levelList).toHaveLength(3);
});
