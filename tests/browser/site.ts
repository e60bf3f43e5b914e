import { execFile } from "node:child_process";
import { promisify } from "node:util";
import type { TestProject } from "vitest/node";
import { CardStore } from "../../tools/cards/store";
import { serve } from "../../tools/serve.mjs";

declare module "vitest" {
	export interface ProvidedContext {
		/** The address of the built game, as players get it. */
		site: string;
		/** The address of the same game as the tools build it: with "?picture=Level4066" it begins in a level. */
		levels: string;
	}
}

/** Builds the game as players get it and serves it while the browser tests run. */
export default async function setup(project: TestProject): Promise<() => void> {
	const env = { ...process.env, NODE_ENV: "production" };
	const build = (...options: string[]) =>
		promisify(execFile)(
			process.execPath,
			["node_modules/vite/bin/vite.js", "build", "--logLevel", "warn", ...options],
			{ env },
		);
	// Both show the same cards.
	await new CardStore(process.cwd()).all();
	for (const { stdout, stderr } of await Promise.all([build(), build("--mode", "tools")]))
		process.stderr.write(stdout + stderr);
	const [site, levels] = [await serve(), await serve("node_modules/.tools")];
	project.provide("site", site.address);
	project.provide("levels", levels.address);
	return () => {
		site.close();
		levels.close();
	};
}
