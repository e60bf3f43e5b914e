import { vi } from "vitest";
import { type LevelContent, type LevelRow, level } from "../../content/level";
import { addClips } from "../../content/start/sounds";
import { bundles, type Component, type ComponentClass } from "../../engine";
import { GameApp, type LevelConfig } from "../../game/scripts";
import { bootGame } from "./game";
import { Play } from "./play";

/** A level that a test makes up; its row says only what matters. */
export interface Trial<C extends Component> extends Omit<LevelContent<C>, "row"> {
	readonly row?: Partial<LevelRow>;
}

/**
 * Opens a level that stands in a test, in the running game, to try what a frame can do. Its class is called "Level" and
 * a number that no level of the game has.
 */
export async function openTrial<C extends Component>(
	type: ComponentClass<C>,
	describe: () => Trial<C>,
): Promise<Play> {
	await bootGame();
	const configId = Number(type.name.replace(/\D/g, ""));
	const row: LevelRow = { configId, levelName: "试一试", title: "试一试", time: 0, tipType: "E" };
	bundles.release(type.name);
	const { source } = bundles;
	const answers = await bundles.fetch("AnswerConfig");
	const build = level(type, () => {
		const { row: own, ...content } = describe();
		return { ...content, row: Object.assign(row, own) };
	});
	bundles.source = async (name) => {
		if (name !== type.name) return source(name);
		const made = build();
		addClips(made.sounds);
		return { ...made, scripts: { [type.name]: type } };
	};
	const configs = vi.spyOn(GameApp.dataManager, "getLevelConfigById");
	answers["brought"].set(`tables/${configId}`, build().hints);
	configs.mockReturnValue({ group: "p0", ...row } as LevelConfig);
	try {
		return await Play.open(configId);
	} finally {
		bundles.source = source;
		configs.mockRestore();
	}
}
