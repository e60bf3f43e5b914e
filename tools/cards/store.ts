import {
	existsSync,
	mkdirSync,
	readdirSync,
	readFileSync,
	renameSync,
	rmSync,
	statSync,
	writeFileSync,
} from "node:fs";
import { join } from "node:path";
import { Drawers } from "./drawers.ts";
import { sources } from "./sources.ts";

/** Files that nobody has wanted for so many milliseconds go. */
const OLD = 7 * 86_400_000;

/** For so many cards it is worth putting together first what draws them. */
const MANY = 100;

/** The pictures of the levels' cards. What has been drawn once is kept until something changes that it shows. */
export class CardStore {
	private readonly folder: string;
	private readonly list: string;
	private readonly drawers: Drawers;
	/** What each level's card was made of when it was drawn, and its file. */
	private known: Record<number, readonly [sources: string, file: string]> = {};
	private sourcesOf: ((id: number) => string) | null = null;

	constructor(readonly root: string) {
		this.folder = join(root, "node_modules/.cache/cards");
		this.list = join(this.folder, "list.json");
		this.drawers = new Drawers(root, this.folder);
	}

	/** The file of a level's card, which is drawn if need be. */
	async fileOf(id: number): Promise<string> {
		const { made, drawn } = this.look(id);
		const name = drawn ?? (await this.drawers.draw(id));
		this.known[id] = [made, name];
		return join(this.folder, name);
	}

	/** The files of all levels' cards. */
	async all(): Promise<[id: number, file: string][]> {
		const names = readdirSync(join(this.root, "content/levels"));
		const ids = names.flatMap((name) => Number(/\d+/.exec(name)) || []);
		try {
			if (ids.filter((id) => !this.look(id).drawn).length > MANY) await this.drawers.prepare();
			return await Promise.all(ids.map(async (id): Promise<[number, string]> => [id, await this.fileOf(id)]));
		} finally {
			this.close();
		}
	}

	/** What a level's card is made of by now, and its file if that has been drawn already. */
	private look(id: number): { made: string; drawn?: string } {
		if (!this.sourcesOf) {
			mkdirSync(this.folder, { recursive: true });
			this.known = this.kept();
			this.sourcesOf = sources(this.root);
		}
		const made = this.sourcesOf(id);
		const [before, file] = this.known[id] ?? [];
		return file && before === made && existsSync(join(this.folder, file)) ? { made, drawn: file } : { made };
	}

	/** What was known the last time. Where there is no list, or none that can be read, all cards are drawn anew. */
	private kept(): typeof this.known {
		try {
			return JSON.parse(readFileSync(this.list, "utf8"));
		} catch {
			return {};
		}
	}

	/** Something may have changed: what comes next is looked at anew. */
	renew(): void {
		this.close();
		this.sourcesOf = null;
	}

	/** Keeps what is known for the next time, and frees everything else. */
	close(): void {
		this.drawers.dismiss();
		if (!this.sourcesOf) return;
		// Others may read the list or clear up at the same moment, and this may be broken off.
		const next = `${this.list}.${process.pid}`;
		writeFileSync(next, JSON.stringify(this.known));
		renameSync(next, this.list);
		const used = new Set(Object.values(this.known).map(([, file]) => file));
		for (const file of readdirSync(this.folder)) {
			const path = join(this.folder, file);
			if (file === "list.json" || used.has(file)) continue;
			const { mtimeMs = Date.now() } = statSync(path, { throwIfNoEntry: false }) ?? {};
			if (Date.now() - mtimeMs > OLD) rmSync(path, { force: true });
		}
	}
}
