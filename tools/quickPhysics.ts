import type { Plugin } from "vite";

const CORE = /\bcore_1\.(\w+)/g;

/**
 * Lets the simulation of liquids keep what it takes from the rest of the physics: its package looks up each name again at
 * every use, through a getter, thousands of times for each drop. Without that a liquid takes half as long.
 */
export function quickPhysics(): Plugin {
	return {
		name: "quick-physics",
		transform: {
			filter: { id: /@box2d\/particles\/dist\/.*\.js$/ },
			handler(code) {
				const names = new Set([...code.matchAll(CORE)].map(([, name]) => name));
				const kept = [...names].map((name) => `const core_1_${name} = core_1.${name};`).join(" ");
				const direct = code.replace(CORE, "core_1_$1");
				return { code: direct.replace(/core_1 = require\(.*?\);/, `$& ${kept}`), map: null };
			},
		},
	};
}
