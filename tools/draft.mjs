// Writes levels out of a draft, so that their author types only what is their own:
//
//   npm run draft -- drafts.txt
//
//   === 4066
//   --- script                   the class; LEVEL is its name
//   class LEVEL extends ItemTableFrame { … }
//   --- scene                    @ name | title | seconds | hint style | lists
//   @ 洗澡 | 给他洗个澡 | 120 | E
//   const HEADS = …;             whatever the scene needs, then its content
//   ...itemScene(LEVEL, { … })
//   --- play                     a line for each ending, or a whole module
//   won: soap !duck >towel:up ~2 cup>girl
//
// In a play, `soap` is given to whoever takes it, `!duck` tapped, `>towel:up` swiped, `cup>girl` dragged onto somebody,
// and `~2` waits. Imports are added; an existing file is overwritten.
import { execFileSync } from "node:child_process";
import { existsSync, mkdirSync, readdirSync, readFileSync, writeFileSync } from "node:fs";
import { dirname, join, relative } from "node:path";

const FRAMES = readdirSync("game/scripts/frames").map((folder) => `game/scripts/frames/${folder}`);

/**
 * Where names come from; whatever comes first wins: in a scene, its own `stage` and `bubble` before the kit's. A draft
 * that wants another one writes that import itself. A file stands for itself, a folder for its files.
 */
const SOURCES = {
	script: [
		...FRAMES,
		"game/scripts/toolkit",
		"game/scripts/utils",
		"game/scripts/app",
		"game/subLevelCode4",
		"game/subLevelCode5",
		"game/subLevelCode8",
		"engine/index.ts",
	],
	scene: [
		"content/scene/stage.ts",
		"content/kit/figures/index.ts",
		"content/kit/things.ts",
		"content/kit/places/index.ts",
		"content/kit/sounds/index.ts",
		"content/kit/shapes.ts",
		"content/kit/ui/index.ts",
		"content/kit",
		"content/level.ts",
		"content/scene",
		"engine/index.ts",
	],
	play: ["tests/support", "tests/plays", ...FRAMES],
};

/** The names that a module exports, its own and those it hands on; types are marked. @param {string} file @returns {string[]} */
function exportsOf(file) {
	const text = readFileSync(file, "utf8");
	const own = [...text.matchAll(/^export (?:abstract |async )?(\w+)\*? (\w+)/gm)].map(([, kind, name]) =>
		kind === "type" || kind === "interface" ? `type ${name}` : name,
	);
	const named = [...text.matchAll(/^export (type )?\{([^}]*)\}/gm)].flatMap(([, type = "", names]) =>
		names
			.split(",")
			.map((name) => name.trim().replace(/^.* as /, ""))
			.filter(Boolean)
			.map((name) => (name.startsWith("type ") ? name : type + name)),
	);
	const handed = [...text.matchAll(/^export (?:type )?\* from "(.+)"/gm)].flatMap(([, path]) => {
		const module = join(dirname(file), path);
		try {
			return exportsOf(`${module}.ts`);
		} catch {
			return exportsOf(join(module, "index.ts"));
		}
	});
	return [...own, ...named, ...handed];
}

/** @param {readonly string[]} sources @returns {Map<string, { file: string, type: boolean }>} */
function namesIn(sources) {
	const names = new Map();
	const files = sources.flatMap((source) =>
		source.endsWith(".ts")
			? source
			: readdirSync(source)
					.filter((name) => /^[^.]+\.ts$/.test(name))
					.map((name) => join(source, name)),
	);
	for (const file of files)
		for (const found of exportsOf(file)) {
			const name = found.replace("type ", "");
			if (!names.has(name)) names.set(name, { file, type: name !== found });
		}
	return names;
}

const known = { script: namesIn(SOURCES.script), scene: namesIn(SOURCES.scene), play: namesIn(SOURCES.play) };

/** Writes a module, with an import for each name that it doesn't declare itself. @param {string} path @param {string} text @param {keyof typeof known} kind */
function writeModule(path, text, kind) {
	const words = text
		.replace(/"(?:[^"\\\n]|\\.)*"|\/\*[\s\S]*?\*\/|\/\/.*/g, "")
		.match(/(?<!(?<!\.)\.)\b[A-Za-z_]\w*/g);
	const own = [
		...text.matchAll(/^(?:export )?(?:abstract |async )?(?:const|let|function|class|type|interface) (\w+)/gm),
	];
	const declared = new Set(own.map(([, name]) => name));
	for (const [, names] of text.matchAll(/^import .*\{(.*)\}/gm))
		for (const name of names.split(",")) declared.add(name.replace("type ", "").trim());
	const imports = [...new Set(words)].flatMap((name) => {
		const source = known[kind].get(name);
		if (!source || declared.has(name) || source.file === path) return [];
		const from = relative(dirname(path), source.file).replace(/(\/index)?\.ts$/, "");
		return `import { ${source.type ? "type " : ""}${name} } from "${from.startsWith(".") ? from : `./${from}`}";\n`;
	});
	mkdirSync(dirname(path), { recursive: true });
	writeFileSync(path, `${imports.join("")}\n${text.trim()}\n`);
	return path;
}

/** @param {string} id @param {string} text */
function sceneOf(id, text) {
	const [, head, body] = /^\s*@(.*)\n([\s\S]*)$/.exec(text) ?? [];
	const [levelName, title, time, tipType, lists] = head.split("|").map((part) => part.trim());
	const start = body.search(/^(\.\.\.|[a-z]+: )/m);
	const imports = /^import .*;\n/gm;
	const needed = body.slice(0, start);
	const listed =
		lists === "none" ? `lists: "none",` : lists ? `lists: ${JSON.stringify(lists.split(","))},` : "";
	return `${(needed.match(imports) ?? []).join("")}
export default level(Level${id}, () => {
${needed.replace(imports, "").trim()}

	return {
	row: { configId: ${id}, levelName: "${levelName}", title: ${JSON.stringify(title).replaceAll("\\\\n", "\\n")}, time: ${time}, tipType: "${tipType}", ${listed} },
	${body.slice(start).trim().replace(/,$/, "")},
	};
});`;
}

/** @param {string} text */
function playOf(text) {
	if (/^export /m.test(text)) return text;
	return text
		.trim()
		.split("\n")
		.map((row) => {
			const [, name, moves] = /^(\w+):\s*(.*)$/.exec(row) ?? [];
			if (!name) throw new Error(`a play is written like "won: soap !duck", not "${row}"`);
			/** @type {string[]} */
			const steps = [];
			/** @type {string[]} */
			let given = [];
			const flush = () => {
				if (given.length) steps.push(`await give(play, ${given.map((key) => `"${key}"`).join(", ")});`);
				given = [];
			};
			for (const move of moves.split(/\s+/)) {
				const [, tapped, swiped, way, seconds, from, onto] =
					/^(?:!(.+)|>(.+):(\w+)|~([\d.]+)|([^>]+)>(.+))$/.exec(move) ?? [];
				if (!tapped && !swiped && !seconds && !from) {
					given.push(move);
					continue;
				}
				flush();
				if (seconds) steps.push(`await play.wait(${seconds});`);
				else steps.push("await play.untilOpen();");
				if (tapped) steps.push(`await play.tap("${tapped}");`);
				if (swiped) steps.push(`await play.swipe("${swiped}", "${way}");`);
				if (from) steps.push(`await play.drag("${from}", "${onto}");`);
			}
			flush();
			return steps.length === 1 && steps[0].startsWith("await give")
				? `export const ${name} = (play: Play) => ${steps[0].slice(6)}\n`
				: `export async function ${name}(play: Play): Promise<void> {\n${steps.join("\n")}\n}\n`;
		})
		.join("\n");
}

/** @param {string} sentence @returns {never} */
function refuse(sentence) {
	console.error(sentence);
	process.exit(1);
}

const [draft] = process.argv.slice(2);
if (!draft) refuse("Say where the draft is: npm run draft -- drafts.txt");
if (!existsSync(draft)) refuse(`There is no file "${draft}".`);
const files = [];
for (const part of readFileSync(draft, "utf8").split(/^=== /m).slice(1)) {
	const id = part.slice(0, 4);
	const section = (/** @type {string} */ name) =>
		new RegExp(`^--- ${name}\\n([\\s\\S]*?)(?=^--- |$(?![\\s\\S]))`, "m")
			.exec(part)?.[1]
			.replaceAll("LEVEL", `Level${id}`);
	const [script, scene, play] = ["script", "scene", "play"].map(section);
	const code = `game/subLevelCode${id[0]}/Level${id}.ts`;
	if (script)
		files.push(writeModule(code, script.replace(/^(?=(abstract )?class Level\d)/m, "export "), "script"));
	if (scene) {
		for (const name of exportsOf(code)) known.scene.set(name, { file: code, type: false });
		files.push(writeModule(`content/levels/Level${id}.ts`, sceneOf(id, scene), "scene"));
	}
	if (play) files.push(writeModule(`tests/plays/levels/${id}.ts`, playOf(play), "play"));
}
// Without a name, the formatter takes the whole project.
if (files.length === 0) refuse(`"${draft}" holds no level: each starts with a line like "=== 4066".`);
try {
	execFileSync(
		"node_modules/.bin/biome",
		["check", "--write", "--error-on-warnings", "--max-diagnostics=3", ...files],
		{
			stdio: "pipe",
		},
	);
} catch (error) {
	const { stdout, stderr } = /** @type {{ stdout: Buffer, stderr: Buffer }} */ (error);
	console.error(`${stdout}${stderr}`);
	process.exitCode = 1;
}
