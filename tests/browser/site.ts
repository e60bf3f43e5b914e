import { execFileSync } from "node:child_process";
import type { TestProject } from "vitest/node";
import { serve } from "../../tools/serve.mjs";

declare module "vitest" {
	export interface ProvidedContext {
		/** The address of the built game. */
		site: string;
	}
}

/** Builds the game as players get it and serves it while the browser tests run. */
export default async function setup(project: TestProject): Promise<() => void> {
	execFileSync(process.execPath, ["node_modules/vite/bin/vite.js", "build", "--logLevel", "warn"], {
		env: { ...process.env, NODE_ENV: "production" },
		stdio: "inherit",
	});
	const { address, close } = await serve();
	project.provide("site", address);
	return close;
}
