import { createHash } from "node:crypto";
import { existsSync, readFileSync } from "node:fs";
import { dirname, join } from "node:path";

/** What draws the cards, and the packages that it uses. */
const DRAWER = "tools/cards/drawer.ts";
const PACKAGES = "package-lock.json";

/**
 * Tells by a short text what a level's card is made of: it is another one when the level, or anything that the level or
 * the drawing imports, has changed.
 */
export function sources(root: string): (id: number) => string {
	const files = new Map<string, { mark: string; imports: string[] }>();
	const read = (path: string) => {
		let file = files.get(path);
		if (!file) {
			const text = readFileSync(join(root, path), "utf8");
			const named = path.endsWith(".ts") ? text.matchAll(/\b(?:from|import)[\s(]*"(\.[^"]+)"/g) : [];
			const imports = [...named].flatMap(([, name]) => fileOf(root, join(dirname(path), name)) ?? []);
			files.set(path, (file = { mark: mark(text), imports }));
		}
		return file;
	};
	const gather = (path: string, found: Set<string>) => {
		if (found.has(path)) return found;
		found.add(path);
		for (const other of read(path).imports) gather(other, found);
		return found;
	};
	const shared = gather(DRAWER, new Set([PACKAGES]));
	return (id) => {
		const all = [...gather(`content/levels/Level${id}.ts`, new Set(shared))].sort();
		return mark(all.map((path) => read(path).mark).join());
	};
}

function fileOf(root: string, path: string): string | undefined {
	const paths = [path, `${path}.ts`, `${path}/index.ts`].map((one) => one.replaceAll("\\", "/"));
	return paths.find((one) => /\.\w+$/.test(one) && existsSync(join(root, one)));
}

/** A short text that no other content has. */
export const mark = (content: string | Buffer): string =>
	createHash("sha256").update(content).digest("base64url").slice(0, 16);
