import { execFileSync } from "node:child_process";
import { cpSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from "node:fs";
import { tmpdir } from "node:os";
import { join, resolve } from "node:path";
import { expect, test } from "vitest";

test("the level that the guide gives to copy can be played", { timeout: 180_000 }, () => {
	const project = mkdtempSync(join(tmpdir(), "guide-"));
	try {
		for (const part of ["engine", "game", "content", "tests", "tools", "package.json", "vite.config.ts"])
			cpSync(part, join(project, part), { recursive: true });
		symlinkSync(resolve("node_modules"), join(project, "node_modules"));
		const files = readFileSync("content/README.md", "utf8").matchAll(/```ts\n\/\/ (\S+)\n(.*?)```/gs);
		for (const [, file, text] of files) writeFileSync(join(project, file), text);
		const env = { ...process.env, NODE_ENV: "development", VITEST: "" };
		const play = ["tools/run.mjs", "tools/play.ts", "4900"];
		const said = execFileSync(process.execPath, play, { cwd: project, env, encoding: "utf8" });
		expect(said).toBe("4900 all well in 8 trials\n");
	} finally {
		rmSync(project, { recursive: true });
	}
});
