import { vi } from "vitest";
import { clock, Node } from "../../engine";
import { GameApp, type LevelConfig } from "../../game/scripts";
import { LevelBase } from "../../game/scripts/frames/shared/LevelBase";
import { PlatformManager } from "../../game/scripts/platform/PlatformManager";
import type { layer } from "../../game/scripts/screens/layer";
import { bootGame, run, until } from "./game";

/** A level without a scene: what remains is its panel. */
class EmptyLevel extends LevelBase {
	isStepAnswer = false;
	stepIndex = 0;
}

/** Three right steps, with a wrong one between them. */
export const STEPS = [
	{ id: 1, content: "开门", isRight: 1 },
	{ id: 2, content: "关灯", isRight: 0 },
	{ id: 3, content: "坐下", isRight: 1 },
	{ id: 4, content: "喝茶", isRight: 1 },
];

export interface Opened {
	panel: layer;
	level: EmptyLevel;
	/** How often a video was asked for. */
	videos: () => number;
}

/** Opens the panel over an empty level; videos are watched to their ends unless `watched` is false. */
export async function openPanel(
	config: Partial<LevelConfig> = {},
	{ total = 0, watched = true, freeHints = 0 } = {},
): Promise<Opened> {
	await bootGame();
	vi.restoreAllMocks();
	vi.spyOn(GameApp.assetsManager, "loadAnswerJsonsById").mockImplementation((_id, done) =>
		clock.answer(() => done(structuredClone(STEPS))),
	);
	const video = vi
		.spyOn(PlatformManager.getInstance(), "showVideo")
		.mockImplementation((_options, done) => done(watched, ""));
	GameApp.dataManager.setTipRoll(freeHints);
	const ui = GameApp.uiManager;
	if (!ui) throw new Error("the game has not started");
	ui.clearAllPopups();
	ui.uiRoot.destroyAllChildren();
	const node = new Node("Level9999", 750, 1334);
	const level = node.add(EmptyLevel);
	ui.uiRoot.addChild(node);
	const record = {
		configId: 9999,
		levelName: "试一试",
		title: "试一试",
		time: 30,
		tipType: "D",
		group: "p0",
		...config,
	};
	ui.addLayer(record as LevelConfig, level, total);
	await until("the panel", () => level.layerScript);
	await run(0.7);
	return { panel: level.layerScript as layer, level, videos: () => video.mock.calls.length };
}
