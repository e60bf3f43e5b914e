import { beforeEach, expect, it, vi } from "vitest";
import { type BundleContent, bundles } from "../../engine";
import { AssetsManager } from "../../game/scripts/managers/AssetsManager";
import { PoolManager } from "../../game/scripts/managers/PoolManager";
import { errors, frames, freshScene } from "../engine/stage";

freshScene();

const rows = [{ id: 1, sound: "a" }];
const content: Record<string, BundleContent> = {
	Config: { tables: { levelConfig: [{ configId: 1001 }] } },
	Pool: { prefabs: { circle: { name: "circle" } } },
	Level1001: {
		prefabs: { Level1001: { name: "Level1001" } },
		tables: { taiciConfig: rows },
		pictures: Object.fromEntries(["b", "a"].map((name) => [`props/${name}`, { name, width: 1, height: 1 }])),
	},
};

/** How often a bundle is still to fail. */
let failures: Record<string, number>;
let toasts: string[];
let assets: AssetsManager;

beforeEach(() => {
	failures = {};
	toasts = [];
	assets = new AssetsManager((text) => toasts.push(text));
	for (const name of [...Object.keys(content), "subLevelCode4"]) bundles.release(name);
	bundles.source = async (name) => {
		if (failures[name]-- > 0) throw new Error("no network");
		if (!content[name] && !name.startsWith("subLevelCode")) throw new Error("no such bundle");
		return content[name] ?? {};
	};
	vi.spyOn(console, "warn").mockReturnValue();
});

/** Lets so many frames pass, and whatever comes from outside meanwhile. */
async function pass(count: number): Promise<void> {
	for (let i = 0; i < count; i++) {
		await new Promise((resolve) => setImmediate(resolve));
		frames(1);
	}
}

it("starts once everything is there, however often a bundle fails, and tells about it", async () => {
	failures = { subLevelCode4: 2, Config: 1 };
	const retried: string[] = [];
	const done = vi.fn();
	assets.onRetry = (name) => retried.push(name);
	assets.init(done);
	await pass(30);
	expect(assets.loadArray).toEqual(["subLevelCode4"]);
	await pass(200);
	expect(retried).toEqual(["subLevelCode4", "subLevelCode4", "Config"]);
	expect(done).not.toHaveBeenCalled();
	await pass(60);
	expect(done).toHaveBeenCalledOnce();
	expect(assets.Jsons.levelConfig).toEqual([{ configId: 1001 }]);
});

it("hands over a known level before the call returns, all else in a later frame", async () => {
	const got: string[] = [];
	const ask = () => {
		assets.loadLevelPrefab("Level1001", "Level1001", (prefab) => got.push(`level ${prefab?.name}`));
		assets.loadSpeakJsonsByLevelName("Level1001", (table) => got.push(`lines ${table?.length}`));
	};
	ask();
	expect(got).toEqual([]);
	await pass(3);
	expect(got.splice(0).sort()).toEqual(["level Level1001", "lines 1"]);
	ask();
	expect(got).toEqual(["level Level1001"]);
	await pass(2);
	expect(got).toEqual(["level Level1001", "lines 1"]);
});

it("gives each caller rows of its own, and a folder in its order", async () => {
	let order = "";
	assets.loadSpeakJsonsByLevelName("Level1001", (table) => {
		table![0].sound = "changed";
	});
	assets.loadSpriteFrameDirByLevelName("Level1001", "props", (pictures) => {
		order = pictures.map((picture) => picture.name).join();
	});
	await pass(3);
	expect(order).toBe("b,a");
	expect(rows[0].sound).toBe("a");
});

it("answers with nothing when something is missing, and tells the player of levels and tables", async () => {
	const done = vi.fn();
	assets.loadLevelPrefab("Level9999", "Level9999", done);
	assets.loadPropJsonsByLevelName("Level1001", "propConfig", done);
	assets.loadSound("voice", done);
	await pass(3);
	expect(done.mock.calls).toEqual([[undefined], [undefined], [undefined]]);
	expect(toasts.sort()).toEqual(["关卡不存在", "配置表不存在~"]);
	expect(errors.splice(0)).toHaveLength(2);
});

it("hands out pooled nodes later, and the same ones again when they have been given back", async () => {
	const pool = new PoolManager(assets);
	const got: unknown[] = [];
	const take = async () => {
		pool.getPool("circle", (node) => got.push(node));
		const before = got.length;
		await pass(3);
		expect(got.length).toBe(before + 1);
		return got[before] as Parameters<typeof pool.putNode>[0];
	};
	const first = await take();
	const second = await take();
	expect(second).not.toBe(first);
	pool.putNode(first);
	pool.putNode(first);
	expect(await take()).toBe(first);
	expect(await take()).not.toBe(first);

	pool.putNode(first);
	pool.clearPool("circle");
	expect(first.valid).toBe(false);
	const answers = Promise.allSettled([pool.getPool("circle"), pool.getPool("square")]);
	await pass(3);
	expect((await answers).map(({ status }) => status)).toEqual(["fulfilled", "rejected"]);
	expect(errors.splice(0)).toHaveLength(1);
});

it("fetches ahead what the table of resources names, and keeps the latest tables", async () => {
	const told = vi.spyOn(console, "info").mockReturnValue();
	assets.Jsons.resConfig = [
		{ type: "SpriteFrame", path1: "Level1001", path2: "props", names: "a,b" },
		{ type: "Prefab", path1: "Pool", path2: "", names: "circle" },
	];
	assets.preConfigRes();
	assets.loadSpeakJsonsByLevelName("Level1001", () => {});
	await pass(10);
	expect(told).toHaveBeenCalledWith("所有资源预加载完成");
	expect(assets.Jsons.taiciConfig).toEqual(rows);
});
