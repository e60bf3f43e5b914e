import covers from "virtual:level-covers";
import type { AssetKind, BundleContent, BundleSource, NodeSpec } from "../engine";
import type { LevelBuilder, LevelBundle } from "./level";

const levels = import.meta.glob<{ default: LevelBuilder }>("./levels/Level*.ts");
const screens = import.meta.glob<{ default: NodeSpec }>("./screens/*.ts");

/** The numbers of all levels that there are. */
export const levelIds = Object.keys(levels)
	.map((path) => Number(/(\d+)\.ts$/.exec(path)?.[1]))
	.sort((a, b) => a - b);

/** The level that was built last: its hints are asked for apart from its scene. */
let latest: { id: string; level: LevelBundle } | undefined;

async function bringLevel(id: string): Promise<LevelBundle> {
	if (latest?.id === id) return latest.level;
	const bring = levels[`./levels/Level${id}.ts`];
	if (!bring) throw new Error(`there is no level ${id}`);
	const [{ default: build }, { addClips }] = await Promise.all([bring(), import("./sounds")]);
	const level = build();
	addClips(level.sounds);
	latest = { id, level };
	return level;
}

/** Screens and popups come one by one, at the path "<name>/<name>". */
async function bringScreen(path: string): Promise<NodeSpec | undefined> {
	const name = path.slice(path.lastIndexOf("/") + 1);
	return (await screens[`./screens/${name}.ts`]?.())?.default;
}

const sources: Record<string, () => Promise<BundleContent>> = {
	Config: () => import("./tables/config"),
	resources: () => import("./tables/catalogue"),
	Pool: () => import("./pool"),
	Sounds: () => import("./sounds"),
	UIPrefabs: async () => ({ late: (kind, path) => (kind === "prefabs" ? bringScreen(path) : nothing()) }),
	AnswerConfig: async () => ({ late: async (_kind, id) => (await bringLevel(id)).hints }),
	SpriteFrames: async () => ({ late: bringThumbnail }),
};

async function bringThumbnail(kind: AssetKind, path: string): Promise<unknown> {
	const id = /^stage\/(\d+)$/.exec(path)?.[1];
	return kind === "pictures" && id ? (await covers[id]?.())?.default : undefined;
}

async function nothing(): Promise<undefined> {
	return undefined;
}

/** Brings the content of every bundle of the game; each comes as a module of its own when it is asked for. */
export const bundleSource: BundleSource = async (name) => {
	const level = /^Level(\d+)$/.exec(name)?.[1];
	if (level) return bringLevel(level);
	// A level's script comes with the level, so that the start doesn't grow with their number.
	if (name.startsWith("subLevelCode")) return {};
	const bring = sources[name];
	if (!bring) throw new Error(`there is no bundle "${name}"`);
	return bring();
};
