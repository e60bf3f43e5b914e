import type { Plugin } from "vite";

/** The same code with all Chinese characters written as numbers: they stand in strings, patterns and names only. */
export const inPlainLetters = (code: string): string =>
	code.replace(/[^\0-\x7f]/g, (letter) => `\\u${letter.charCodeAt(0).toString(16).padStart(4, "0")}`);

/**
 * A single Chinese character makes the browser keep a whole file with two bytes for each letter, and read it more slowly.
 * What is fetched stays as small, since it comes packed.
 */
export function plainCode(): Plugin {
	return {
		name: "plain-code",
		generateBundle: {
			order: "post",
			handler(_options, bundle) {
				for (const file of Object.values(bundle))
					if (file.type === "chunk") file.code = inPlainLetters(file.code);
			},
		},
	};
}
