// Tells what the levels are about, so that no story, place or joke comes twice:
//
//   npm run stories              a line a level: its number, name, title, place and cast
//   npm run stories -- 4         those of series 4
//   npm run stories -- 4061      all texts of a level
import { readdirSync, readFileSync } from "node:fs";
import { join } from "node:path";
import rows from "virtual:level-rows";
import { headNames } from "../content/kit/figures";
import type { LevelBuilder, LevelRow, SpokenLine } from "../content/level";
import { levelsIn, read, say } from "./command";
import { placesIn } from "./levelRows";

const builders = import.meta.glob<{ default: LevelBuilder }>("../content/levels/Level*.ts");
const sourceOf = (id: number) => readFileSync(`content/levels/Level${id}.ts`, "utf8");
const oneLine = (text: string) => text.replace(/\s*\n\s*/g, " ");

/** Name, title, place and cast of a level, the last two gathered from its file's text. */
function story({ configId: id, levelName, title }: LevelRow): string {
	const source = sourceOf(id);
	const beasts = [...source.matchAll(/\b(?:beast|animal|creature)\(\s*(?:"[^"]*",\s*)?"([a-z-]+)"/g)];
	const heads = [...source.matchAll(/\b\w+\(\s*(?:"[^"]*",\s*)?"([a-z-]+)"/g)].filter(([, text]) =>
		(headNames as readonly string[]).includes(text),
	);
	const cast = new Set([...heads, ...beasts].map(([, text]) => text));
	return [`${id} ${levelName}`, oneLine(title), placesIn(source).join(", "), [...cast].join(", ")].join(
		" · ",
	);
}

/** All Chinese texts of a level, each once: what is said first, by whom, then the hints and the others. */
async function texts(id: number): Promise<string[]> {
	const { hints, tables } = (await builders[`../content/levels/Level${id}.ts`]()).default();
	const lines = ((tables?.taiciConfig ?? []) as SpokenLine[]).map(
		({ role, zimu }) => [zimu, `${role || "—"}: ${oneLine(zimu)}`] as const,
	);
	const steps = hints.map(({ content }) => [content, `? ${content}`] as const);
	const others = [
		...(sourceOf(id) + scriptOf(id)).matchAll(/"((?:[^"\\\n]|\\.)*[\u4e00-\u9fff](?:[^"\\\n]|\\.)*)"/g),
	].map(([literal, text]) => [JSON.parse(literal) as string, text] as const);
	const all = new Map<string, string>([...others, ...steps, ...lines]);
	const row = rows.find(({ configId }) => configId === id);
	for (const told of [row?.levelName, row?.title]) all.delete(told ?? "");
	return [...all.values()];
}

/** The text of a level's class. */
function scriptOf(id: number): string {
	const folder = `game/subLevelCode${Math.floor(id / 1000)}`;
	for (const file of readdirSync(folder)) {
		const source = readFileSync(join(folder, file), "utf8");
		const start = source.search(new RegExp(`class Level${id}\\b`));
		if (start >= 0) return source.slice(start).split(/\n}\n/)[0];
	}
	return "";
}

const { positionals } = read({});
const chosen = positionals.length ? levelsIn(positionals) : rows.map(({ configId }) => configId);
const inFull = positionals.some((word) => word.length > 1);
for (const row of rows.filter(({ configId }) => chosen.includes(configId))) {
	say(story(row));
	if (inFull) for (const text of await texts(row.configId)) say(`  ${text}`);
}
