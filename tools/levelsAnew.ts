import { type Plugin, parseAst } from "vite";

/** How the icons of a module are made known, as `icons.ts` writes it: their markup uses nothing of the level. */
const ICONS = /^[\w$]+\((\[|`|"|')[^()]*(\.split\([^()]*\))?,\(\)=>\(\{/;

/**
 * The same file with all that its level is made of inside the function that builds it: whoever calls that gets the level's
 * classes and pictures anew. Unchanged if the file exports anything else.
 */
export function builtAnew(code: string): string {
	const [outside, inside]: [string[], string[]] = [[], []];
	let level: string | undefined;
	for (const statement of parseAst(code).body) {
		const text = code.slice(statement.start, statement.end);
		if (statement.type === "ImportDeclaration") outside.push(text);
		else if (/^export\b/.test(text)) {
			const name = /^export\s*\{\s*([\w$]+) as default\s*\}/.exec(text)?.[1];
			if (!name || level) return code;
			level = name;
		} else (ICONS.test(text) ? outside : inside).push(text);
	}
	if (!level) return code;
	// In brackets the browser compiles the function while the file arrives.
	return `${outside.join(";")};var build=(()=>{${inside.join(";")};return ${level}()});export{build as default};`;
}

/**
 * Browsers keep every file that has run, with whatever it holds. A level that was left should leave nothing but its code, so
 * its classes and pictures belong to the function that builds it.
 */
export function levelsAnew(): Plugin {
	return {
		name: "levels-anew",
		generateBundle: {
			order: "post",
			handler(_options, bundle) {
				for (const file of Object.values(bundle))
					if (file.type === "chunk" && /\/content\/levels\/Level\d+\.ts$/.test(file.facadeModuleId ?? ""))
						file.code = builtAnew(file.code);
			},
		},
	};
}
