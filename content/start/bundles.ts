import {
	type AssetKind,
	type BundleContent,
	type BundleSource,
	bundles,
	type NodeSpec,
	type Picture,
} from "../../engine";
import type { LevelBuilder, LevelBundle } from "../level";
import { levelPicture } from "../screens/levelPicture";
import SelectUI from "../screens/SelectUI";
import Toast from "../screens/Toast";
import * as catalogue from "../tables/catalogue";
import * as config from "../tables/config";
import { loadLevelFont } from "./font";
import * as pool from "./pool";

/** The screens and popups that come when they are asked for. */
const screens = import.meta.glob<{ default: NodeSpec }>([
	"../screens/[A-Z]*.ts",
	"../screens/layer.ts",
	"!../screens/{LoadingUI,SelectUI,Toast}.ts",
]);

/** The level that was built last: its hints are asked for apart from its scene. */
let latest: { id: string; level: LevelBundle } | undefined;
/** Makes the sounds of a level known, once the first one has brought what that takes. */
let hear: typeof import("./sounds").addClips = () => {};

/** Asks twice: on a weak network the second answer is often a better one. */
async function ask<T>(bring: () => Promise<T>): Promise<T> {
	try {
		return await bring();
	} catch {
		return bring();
	}
}

/** Whether the player has asked for a level yet. */
let isPlaying = false;

async function bringLevel(id: string): Promise<LevelBundle> {
	isPlaying = true;
	if (latest?.id === id) {
		// Others may have been heard since.
		hear(latest.level.sounds);
		return latest.level;
	}
	const build = await builderOf(id);
	return latest?.id === id ? latest.level : put(id, build());
}

/** Brings the level with which the player will probably begin, unless he has begun with another one meanwhile. */
export async function bringAhead(id: number): Promise<void> {
	const build = await builderOf(`${id}`);
	if (!isPlaying) put(`${id}`, build(), false);
}

async function builderOf(id: string): Promise<LevelBuilder> {
	const { levels } = await ask(() => import("../levelFiles"));
	const bring = levels[`./levels/Level${id}.ts`];
	if (!bring) throw new Error(`there is no level ${id}`);
	const [{ default: build }, { addClips }] = await Promise.all([
		ask(bring),
		ask(() => import("./sounds")),
		loadLevelFont(),
	]);
	hear = addClips;
	return () => {
		const level = build();
		hear(level.sounds);
		return level;
	};
}

/** Puts a level in the place of the one before. */
function put(id: string, level: LevelBundle, isUrgent = true): LevelBundle {
	if (latest) {
		bundles.retire(latest.level.prefabs[`Level${latest.id}`]);
		// It has kept that level's hints.
		bundles.release("AnswerConfig");
	}
	// On their way before the game's next frames have asked for the scene.
	bundles.prepare(level.prefabs[`Level${id}`], isUrgent);
	latest = { id, level };
	return level;
}

/** Screens and popups come one by one, at the path "<name>/<name>". */
async function bringScreen(path: string): Promise<NodeSpec | undefined> {
	const name = path.slice(path.lastIndexOf("/") + 1);
	const bring = screens[`../screens/${name}.ts`];
	return bring && (await ask(bring)).default;
}

const sources: Record<string, () => BundleContent | Promise<BundleContent>> = {
	Config: () => config,
	resources: () => catalogue,
	Pool: () => pool,
	Prefabs: () => import("./prefabs"),
	Sounds: () => import("./sounds"),
	UIPrefabs: () => ({
		// The toast says that nothing else can be fetched.
		prefabs: { "SelectUI/SelectUI": SelectUI, "Toast/Toast": Toast },
		late: (kind, path) => (kind === "prefabs" ? bringScreen(path) : nothing()),
	}),
	AnswerConfig: () => ({ late: async (_kind, id) => (await bringLevel(id)).hints }),
	SpriteFrames: () => ({ late: bringThumbnail }),
};

async function bringThumbnail(kind: AssetKind, path: string): Promise<Picture | undefined> {
	const id = /^stage\/(\d+)$/.exec(path)?.[1];
	return kind === "pictures" && id ? levelPicture(Number(id)) : undefined;
}

async function nothing(): Promise<undefined> {
	return undefined;
}

/** Brings the content of every bundle of the game; what the first screen doesn't need comes when it is asked for. */
export const bundleSource: BundleSource = async (name) => {
	const level = /^Level(\d+)$/.exec(name)?.[1];
	if (level) return bringLevel(level);
	// A level's script comes with the level, so that the start doesn't grow with their number.
	if (name.startsWith("subLevelCode")) return {};
	const bring = sources[name];
	if (!bring) throw new Error(`there is no bundle "${name}"`);
	return bring();
};
