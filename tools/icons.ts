import { readdirSync, readFileSync } from "node:fs";
import { basename } from "node:path";
import type { Plugin } from "vite";

interface Icon {
	readonly body: string;
	readonly hidden?: boolean;
}
interface IconSet {
	readonly icons: Record<string, Icon>;
	readonly aliases: Record<string, { readonly parent: string; readonly hFlip?: boolean }>;
}

const file = new URL("../node_modules/@iconify-json/fluent-emoji-flat/icons.json", import.meta.url);
/** Drawings of our own, which stand in for the icons of the same name. */
const drawings = new URL("../content/drawings/", import.meta.url);
let loaded: IconSet | undefined;

function iconSet(): IconSet {
	if (loaded) return loaded;
	const { icons, aliases } = JSON.parse(readFileSync(file, "utf8")) as IconSet;
	const own = readdirSync(drawings).map((name) => {
		const body = readFileSync(new URL(name, drawings), "utf8").replace(
			/^\s*<svg[^>]*>|<\/svg>\s*$|\n\s*/g,
			"",
		);
		return [basename(name, ".svg"), { body }] as const;
	});
	loaded = { icons: { ...icons, ...Object.fromEntries(own) }, aliases };
	return loaded;
}

/** All names that `icon()` may be asked for. */
export function iconNames(): string[] {
	const { icons, aliases } = iconSet();
	return [...Object.keys(icons).filter((name) => !icons[name].hidden), ...Object.keys(aliases)].sort();
}

/** The SVG markup of an icon, drawn in a box of 32 × 32; none when there is no such icon. */
export function iconBody(name: string): string | undefined {
	const { icons, aliases } = iconSet();
	if (Object.hasOwn(icons, name)) return icons[name].body;
	if (!Object.hasOwn(aliases, name)) return undefined;
	const { parent, hFlip } = aliases[name];
	const body = icons[parent].body;
	return hFlip ? `<g transform="matrix(-1 0 0 1 32 0)">${body}</g>` : body;
}

const PREFIX = "virtual:icons/";

/** Faces that most levels have, or many of them: they come once, with what all levels share, and not with each level anew. */
const EVERYDAY = [
	"boy",
	"girl",
	"man",
	"man-bald",
	"man-beard",
	"man-curly-hair",
	"old-man",
	"old-woman",
	"woman",
	"woman-blonde-hair",
	"woman-curly-hair",
	"woman-red-hair",
];

/** The import that brings icons; `home` tells modules apart that bring the same ones. */
const bringing = (home: string, names: readonly string[]) =>
	names.length > 0 ? `\nimport "${PREFIX}${home}/${names.join(",")}";` : "";

/**
 * Ships the icons that a content module names, and no others, together with that module; everyday ones with what levels share.
 *
 * Every text in a module below `content/` that is exactly an icon's name counts. The import that brings the icons
 * stands at the module's end, where it shifts no line; imports run first all the same.
 */
export function icons(): Plugin {
	return {
		name: "icons",
		enforce: "pre",
		transform: {
			filter: { id: /\/content\/.*\.ts$/ },
			handler(code, id) {
				if (id.includes("/content/kit/icon")) return;
				const names = new Set<string>();
				for (const [, , text] of code.matchAll(/(["'`])([a-z0-9][a-z0-9-]*)\1/g)) {
					if (iconBody(text) !== undefined) names.add(text);
				}
				if (names.size === 0) return;
				const own = [...names].filter((name) => !EVERYDAY.includes(name)).sort();
				const everyday = own.length < names.size ? EVERYDAY : [];
				return {
					code: `${code}${bringing(basename(id, ".ts"), own)}${bringing("everyday", everyday)}\n`,
					map: null,
				};
			},
		},
		resolveId: {
			filter: { id: /^virtual:icons\// },
			handler: (id) => `\0${id}`,
		},
		load: {
			filter: { id: /^\0virtual:icons\// },
			handler(id) {
				const names = id.slice(id.lastIndexOf("/") + 1).split(",");
				const bodies = Object.fromEntries(names.map((name) => [name, iconBody(name)]));
				return `import { addIcons } from "/content/kit/icons.ts";\naddIcons(${JSON.stringify(names)}, () => (${JSON.stringify(bodies)}));\n`;
			},
		},
	};
}
