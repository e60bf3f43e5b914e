import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { type Node, records } from "../../../engine";
import { GameApp, type LevelConfig, settings } from "../../../game/scripts";
import { PAGE } from "../../../game/scripts/data/levelPage";
import { LevelOrdering } from "../../../game/scripts/screens/LevelOrdering";
import { levelRow } from "../../../game/scripts/screens/levelRow";
import { bootGame, popup, run, until } from "../../support/game";
import { drag, tap } from "../../support/touch";

const LEVELS = Array.from({ length: 8 }, (_, i) => ({
	configId: 8101 + i,
	levelName: `第${i}关`,
	group: "p0",
	orderId: 100 - i,
	state: 0,
})) as unknown as LevelConfig[];
const entry = ({ configId }: LevelConfig, id: number) => ({ levelId: configId, id });

let panel: LevelOrdering;
const stored: object[] = [];
const rows = () =>
	panel.allItem.map(({ id, LevelName, page }) => [id.text, LevelName.text, page.text].join(" "));
const within = (root: Node, name: string) => root.descendants().find((node) => node.name === name) as Node;

beforeEach(async () => {
	vi.spyOn(console, "log").mockReturnValue();
	stored.length = 0;
	vi.spyOn(records, "open").mockResolvedValue({
		add: async (record) => stored.push(structuredClone(record)),
		clear: async () => void (stored.length = 0),
	});
	await bootGame();
	vi.spyOn(GameApp.assetsManager, "Jsons", "get").mockReturnValue({
		levelConfig: LEVELS.map((row) => ({ ...row })),
	});
	GameApp.dataManager.levelList = LEVELS.map(entry) as never;
	GameApp.uiManager?.showPopup("SetPopup");
	await until("the settings", () => popup("SetPopup"));
	const node = within(popup("SetPopup") as Node, "sort");
	node.active = true;
	panel = node.get(LevelOrdering) as LevelOrdering;
	await until("the rows", () => panel.allItem.length === LEVELS.length && !panel.mask.active);
});
afterEach(() => {
	vi.restoreAllMocks();
	GameApp.dataManager.levelList = [];
	GameApp.uiManager?.clearAllPopups();
});

test("a level is dragged to another place, deleted, and the order reset", async () => {
	const page = Math.floor(7 / PAGE) + 1;
	expect([rows()[0], rows()[7]]).toEqual(["0 第0关   levelId:8101 1", `7 第7关   levelId:8108 ${page}`]);

	tap(panel.allItem[3].id.node);
	drag(panel.dragItem, panel.allItem[1].node);
	await run(0.2);
	const order = () => panel.allItem.map(({ config }) => config.configId - 8101);
	expect(order()).toEqual([0, 3, 1, 2, 4, 5, 6, 7]);
	expect([panel.dragItem.active, stored]).toEqual([false, [{ level: GameApp.dataManager.levelList }]]);

	tap(within(panel.allItem[0].node, "delete"));
	expect(panel.question.text).toContain("第0关");
	tap(within(panel.mask2, "yes"));
	await run(0.2);
	expect(order()).toEqual([3, 1, 2, 4, 5, 6, 7]);

	vi.spyOn(settings.services, "statistics", "get").mockReturnValue("https://example.org");
	const getJson = vi.spyOn(GameApp.httpManager, "getJson");
	getJson.mockImplementation((_url, succeed) => succeed?.({ data: LEVELS.slice(0, 2).map(entry) }));
	tap(within(panel.node, "ClearButton"));
	tap(within(panel.clearMask, "yes"));
	await run(0.2);
	expect(rows()).toEqual(["0 第0关   id:1 1", "1 第1关   id:2 1"]);
	expect(panel.content.children.filter((node) => node.get(levelRow))).toHaveLength(2);
});
