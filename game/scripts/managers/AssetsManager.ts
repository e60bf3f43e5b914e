import {
	type AssetKind,
	type AssetOf,
	type Bundle,
	bundles,
	type Clip,
	clock,
	type NodeSpec,
	type Picture,
	report,
} from "../../../engine";
import type { AnswerRow, CatalogueList, LevelConfig, ResourceRow, SpeakLine } from "../data/tables";

/** What the game needs before it can begin. */
const STARTUP_BUNDLES = [
	"subLevelCode1",
	"subLevelCode2",
	"subLevelCode4",
	"subLevelCode5",
	"subLevelCode6",
	"subLevelCode7",
	"subLevelCode8",
	"subLevelCode9",
	"Pool",
];

/** What the player reads when something can't be fetched. */
export const OFFLINE = "网络开小差了，请稍后再试";

/** Seconds before a failed start-up bundle is asked for again; the last pause repeats. */
const RETRY_PAUSES = [1, 2, 4, 8];

/** Receives what was asked for, or nothing when it could not be brought. */
export type Answer<T> = (asset: T | undefined) => void;

/**
 * Fetches the game's content by its naming rules. Every request is answered once, with nothing after a failure;
 * always in a later frame, but for a level or a picture that has been handed over before: those come at once.
 */
export class AssetsManager {
	/** The start-up bundles that are still on their way. */
	loadArray: string[] = [];
	/**
	 * The game's tables by name; their rows are the run's own and may be changed. Beside them the hints of each level by its
	 * number, and the latest of each other table of a level.
	 */
	Jsons: Record<string, unknown[]> = {};
	/** Told when a start-up bundle has failed and will be asked for again. */
	onRetry: ((bundle: string) => void) | null = null;

	constructor(private readonly showToast: (text: string) => void) {}

	/** Loads the level scripts, the pool and the tables, however often it takes, and then calls back once. */
	init(done: () => void): void {
		this.loadArray = [...STARTUP_BUNDLES];
		for (const name of STARTUP_BUNDLES) {
			this.bring(name, () => {
				this.loadArray = this.loadArray.filter((other) => other !== name);
				if (this.loadArray.length > 0) return;
				console.info("所有bundle Load完成");
				this.bring("Config", () => {
					const tables = bundles.get("Config")?.content.tables ?? {};
					// Only what is in the rows themselves is changed, and the first screen waits for this.
					for (const [name, rows] of Object.entries(tables))
						this.Jsons[name] = (rows as object[]).map((row) => ({ ...row }));
					done();
				});
			});
		}
	}

	private bring(name: string, done: () => void, attempt = 0): void {
		bundles.load(name, (error) => {
			if (!error) {
				done();
				return;
			}
			console.warn("资源包加载失败", name, error.message);
			this.onRetry?.(name);
			const pause = RETRY_PAUSES[Math.min(attempt, RETRY_PAUSES.length - 1)];
			clock.after(pause * 1000, () => this.bring(name, done, attempt + 1));
		});
	}

	// ---- prefabs and pictures

	/** A screen, a popup, the panel or the toast. */
	loadUIPrefab(folder: string, name: string, done: Answer<NodeSpec>): void {
		this.takeLater("UIPrefabs", "prefabs", `${folder}/${name}`, done);
	}

	/** A level; the player is told when there is none. */
	loadLevelPrefab(bundle: string, name: string, done: Answer<NodeSpec>): void {
		this.take(bundle, "prefabs", name, (prefab) => {
			if (!prefab && !this.hasLevel(name)) this.showToast("关卡不存在");
			done(prefab);
		});
	}

	/** Whether the level table has a level of that name. */
	hasLevel(name: string): boolean {
		return !!this.Jsons.levelConfig?.some((row) => `Level${(row as LevelConfig).configId}` === name);
	}

	/** A prefab of the node pools. Only the promise tells of a failure. */
	loadSinglePool(name: string, done?: (prefab: NodeSpec) => void): Promise<NodeSpec> {
		return new Promise((resolve, reject) => {
			this.takeLater("Pool", "prefabs", name, (prefab) => {
				if (prefab) {
					done?.(prefab);
					resolve(prefab);
					return;
				}
				const error = new Error(`there is no "${name}" in the pool`);
				console.warn("loadSinglePool err:", error.message);
				reject(error);
			});
		});
	}

	/** A thumbnail: "stage/1001". */
	loadSpriteFrame(path: string, done: Answer<Picture>): void {
		this.take("SpriteFrames", "pictures", path, done);
	}

	/** A picture of any bundle. */
	loadSpriteFrame2(bundle: string, path: string, done: Answer<Picture>): void {
		this.take(bundle, "pictures", path, done);
	}

	/** Fetches a picture ahead, so that it comes at once when it is wanted. */
	preSpriteFrame(bundle: string, path: string): void {
		this.loadSpriteFrame2(bundle, path, () => {});
	}

	/** The thumbnails of all levels, in the table's order. */
	loadSpriteFrameDir(folder: string, done: (pictures: Picture[]) => void): void {
		const levels = (this.Jsons.levelConfig ?? []) as LevelConfig[];
		bundles.load("SpriteFrames", (_error, bundle) =>
			takeAll(
				bundle,
				levels.map(({ configId }) => `${folder}/${configId}`),
				done,
			),
		);
	}

	/** A figure of any bundle. */
	loadSpineAsset(bundle: string, path: string, done: Answer<NodeSpec>): void {
		this.take(bundle, "prefabs", path, done);
	}

	/** All prefabs of the node pools. */
	loadPoolDir(done: (prefabs: NodeSpec[]) => void): void {
		bundles.load("Pool", (_error, bundle) => done(Object.values(bundle?.content.prefabs ?? {})));
	}

	/** A thumbnail from outside; nothing when it cannot be had. */
	loadRemotePicture(url: string, done: Answer<Picture>): void {
		const picture = { name: url, width: 304, height: 186, url };
		fetch(url).then(
			({ ok }) => clock.answer(() => done(ok ? picture : undefined)),
			() => clock.answer(() => done(undefined)),
		);
	}

	/** All pictures of a folder, in the bundle's order; from then on each of them comes at once. */
	loadSpriteFrameDirByLevelName(name: string, folder: string, done?: (pictures: Picture[]) => void): void {
		bundles.load(name, (error, bundle) => {
			if (!bundle) report("loadSpriteFrameDir err:", error?.message);
			const paths = Object.keys(bundle?.content.pictures ?? {}).filter((path) =>
				path.startsWith(`${folder}/`),
			);
			takeAll(bundle, paths, done);
		});
	}

	/** At once when it has been handed over before. */
	private take<K extends "prefabs" | "pictures">(
		name: string,
		kind: K,
		path: string,
		done: Answer<AssetOf<K>>,
	): void {
		const bundle = bundles.get(name);
		if (bundle) bundles.take(bundle, kind, path, done);
		else this.takeLater(name, kind, path, done);
	}

	private takeLater<K extends "prefabs" | "pictures">(
		name: string,
		kind: K,
		path: string,
		done: Answer<AssetOf<K>>,
	): void {
		bundles.load(name, (error, bundle) => {
			if (bundle) {
				bundles.take(bundle, kind, path, done);
				return;
			}
			report(`bundle "${name}" cannot be loaded:`, error?.message);
			done(undefined);
		});
	}

	// ---- sounds and tables

	/** A sound by its name. */
	loadSound(name: string, done: Answer<Clip>): void {
		this.ask("Sounds", "clips", name, (clip) => {
			if (!clip && bundles.get("Sounds")) report("there is no sound", name);
			done(clip);
		});
	}

	/** The hints of a level, by its number as text. */
	loadAnswerJsonsById(id: string, done: Answer<AnswerRow[]>): void {
		this.loadTable("AnswerConfig", id, done);
	}

	/** What is said in a level. */
	loadSpeakJsonsByLevelName(level: string, done: Answer<SpeakLine[]>): void {
		this.loadTable(level, "taiciConfig", done);
	}

	/** Another table of a level: "propConfig", "jubenConfig", "optConfig", "answerConfig". */
	loadPropJsonsByLevelName<Row = unknown>(level: string, table: string, done?: Answer<Row[]>): void {
		this.loadTable<Row>(level, table, (rows) => done?.(rows));
	}

	/** One of the game's built-in lists by its title. */
	loadResource(title: string, done: Answer<CatalogueList>): void {
		this.ask("resources", "tables", title, (list) =>
			done(structuredClone(list) as CatalogueList | undefined),
		);
	}

	/** The rows are the caller's own: a level that is played again starts from fresh ones. */
	private loadTable<Row>(bundle: string, table: string, done: Answer<Row[]>): void {
		this.ask(bundle, "tables", table, (rows) => {
			// Without a network nobody knows whether there is one.
			if (rows === undefined && bundles.get(bundle)) this.showToast("配置表不存在~");
			const own = structuredClone(rows) as Row[] | undefined;
			if (own) this.Jsons[table] = own;
			done(own);
		});
	}

	private ask<K extends AssetKind>(name: string, kind: K, path: string, done: Answer<AssetOf<K>>): void {
		bundles.load(name, (error, bundle) => {
			if (!bundle) {
				report(`bundle "${name}" cannot be loaded:`, error?.message);
				done(undefined);
				return;
			}
			const known = bundle.get(kind, path);
			if (known !== undefined) done(known);
			else bundles.ask(bundle, kind, path, done);
		});
	}

	/** Data from outside, which must be JSON; nothing when it can't be had. */
	loadServerConfig(address: string, done: Answer<unknown>): void {
		fetch(address)
			.then((reply) => reply.json())
			.then(
				(data) => clock.answer(() => done(data)),
				(error: Error) => {
					report("the data from outside cannot be read:", error.message);
					clock.answer(() => done(undefined));
				},
			);
	}

	// ---- ahead of its time

	/** Fetches a screen or a popup. */
	preLoadPrefab(name: string): void {
		this.loadUIPrefab(name, name, () => {});
	}

	/** Sounds are made when they are played. */
	preLoadAudio(): void {}

	/** Fetches what the table "resConfig" names, one after the other, from that row on. */
	preConfigRes(index = 0): void {
		const row = (this.Jsons.resConfig as ResourceRow[] | undefined)?.[index];
		if (!row) {
			console.info("所有资源预加载完成");
			return;
		}
		const { type, path1, path2 } = row;
		const names = row.names.split(",");
		const next = () => {
			const name = names.shift();
			if (name === undefined) this.preConfigRes(index + 1);
			else if (type === "Prefab") this.ask(path1, "prefabs", `${name}/${name}`, next);
			else if (type === "SpriteFrame") this.ask(path1, "pictures", `${path2}/${name}`, next);
			else if (type === "AudioClip") this.ask(path1, "clips", name, next);
		};
		next();
	}

	/** Forgets a level that was left; it is built anew when it opens again. */
	removeBundle(name: string): void {
		bundles.release(name);
	}
}

/** Hands over pictures in the order of their paths, without those that there aren't. */
function takeAll(bundle: Bundle | undefined, paths: string[], done?: (pictures: Picture[]) => void): void {
	const pictures: (Picture | undefined)[] = [];
	let missing = paths.length;
	if (!bundle || missing === 0) done?.([]);
	else
		for (const [index, path] of paths.entries())
			bundles.take(bundle, "pictures", path, (picture) => {
				pictures[index] = picture;
				if (--missing === 0) done?.(pictures.filter((one) => one !== undefined));
			});
}
