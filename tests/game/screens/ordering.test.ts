/*
 * Checks the developers' side of the settings popup: the labels of the switches there, and the
 * panel that sorts, deletes and resets the level list. Before each test the game is booted with
 * eight levels, the popup is opened and its "sort" node switched on, and the setup waits until the
 * rows are built. The long test is one chain: scrolling, dragging, deleting and resetting all act
 * on the same panel, so each expected order builds on the step before it.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Label, type Node, records, Toggle } from "../../../engine";
import { GameApp, type LevelConfig, settings } from "../../../game/scripts";
import { PAGE } from "../../../game/scripts/data/levelPage";
import { LevelOrdering } from "../../../game/scripts/screens/LevelOrdering";
import { levelRow } from "../../../game/scripts/screens/levelRow";
import { SetPopup } from "../../../game/scripts/screens/SetPopup";
import { bootGame, popup, run, until } from "../../support/game";
import { drag, tap } from "../../support/touch";

/**
 * The orderId falls from 100 to 93 while the configId rises from 8101 to 8108.
 */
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
	stored.length = 0;
	// Each record is cloned as it is added, so later changes to the live list can't alter what was
	// stored. Clearing empties the same array that the test looks at.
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

test.each([
	["as they were", false, true, "开启自动跳关"],
	["as the results are forced", true, false, "关闭自动跳关"],
])("the developers' rows show %s", (_how, isShowWebBtn, isOn, words) => {
	// This local hides the imported settings inside this test only.
	const settings = popup("SetPopup")?.get(SetPopup) as SetPopup;
	const lost = within(settings.Settlement, "toggle3").get(Toggle) as Toggle;
	lost.checked = true;
	vi.spyOn(GameApp.dataManager, "isShowWebBtn", "get").mockReturnValue(isShowWebBtn);
	vi.spyOn(GameApp.dataManager.configVo, "isJumpLevel", "get").mockReturnValue(true);
	settings.start();
	expect([lost.checked, settings.jumpBtnNode.child("jumpLabel")?.get(Label)?.text]).toEqual([isOn, words]);
});

test("a level is dragged to another place, deleted, and the order reset", async () => {
	const page = Math.floor(7 / PAGE) + 1;
	expect([rows()[0], rows()[7]]).toEqual(["0 第0关   levelId:8101 1", `7 第7关   levelId:8108 ${page}`]);

	const { height } = panel.scroll.node;
	const seen = () => panel.allItem[0].node.toWorld().y;
	panel.scroll.node.height = 300;
	panel.moveContent(panel.slider);
	const start = seen();
	panel.moveContent(panel.slider, "", 0.5);
	expect([panel.slider.value, seen() > start]).toEqual([0.5, true]);
	// The slider runs against the scroll fraction: scrolling to 0.25 leaves it at 1 - 0.25 = 0.75.
	panel.scroll.scrollTo(0, 0.25);
	await run(0.1);
	expect(panel.slider.value, "the finger has scrolled the list").toBeCloseTo(0.75);
	// Back to about 0.5, so that the slider has room to move both ways in the edge checks.
	panel.moveContent(panel.slider, "", -0.25);
	const list = panel.scroll.node.ownWorldBox();
	for (const [y, moves] of [
		[list.y + list.height / 2, 0],
		[list.y - 1, 1],
		[list.y + list.height + 1, -1],
	]) {
		// Only the direction counts: the middle of the list moves nothing, a point just below its
		// box raises the slider, one just above lowers it.
		const { value } = panel.slider;
		panel.scrollAtEdge({ x: 0, y });
		expect(Math.sign(panel.slider.value - value)).toBe(moves);
	}
	panel.scroll.node.height = height;
	panel.moveContent(panel.slider, "", -1);

	// The tap picks row 3 and the drag drops it on row 1, so 0 1 2 3 becomes 0 3 1 2 and the rest
	// stay.
	tap(panel.allItem[3].id.node);
	drag(panel.dragItem, panel.allItem[1].node);
	await run(0.2);
	const order = () => panel.allItem.map(({ config }) => config.configId - 8101);
	expect(order()).toEqual([0, 3, 1, 2, 4, 5, 6, 7]);
	expect([panel.dragItem.active, stored]).toEqual([false, [{ level: GameApp.dataManager.levelList }]]);

	tap(within(panel.allItem[0].node, "delete"));
	expect(panel.question.text).toMatch(
		/^<color=#0fffff>这.*\n {8}删.*\n {8}\n {8}确定要删除 <color=#ff0000>第0关/,
	);
	tap(within(panel.mask2, "yes"));
	await run(0.2);
	expect(order()).toEqual([3, 1, 2, 4, 5, 6, 7]);

	vi.spyOn(settings.services, "statistics", "get").mockReturnValue("https://example.org");
	const getJson = vi.spyOn(GameApp.httpManager, "getJson");
	// The answer comes at once with the first two levels. Their entries have the ids 0 and 1,
	// which the rows show as 1 and 2.
	getJson.mockImplementation((_url, succeed) => succeed?.({ data: LEVELS.slice(0, 2).map(entry) }));
	tap(within(panel.node, "ClearButton"));
	tap(within(panel.clearMask, "yes"));
	await run(0.2);
	expect(rows()).toEqual(["0 第0关   id:1 1", "1 第1关   id:2 1"]);
	expect(panel.content.children.filter((node) => node.get(levelRow))).toHaveLength(2);
});
