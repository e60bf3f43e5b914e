import { execFile } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { afterAll, describe, expect, test } from "vitest";
import { scripts } from "../../package.json";

const folder = mkdtempSync(join(tmpdir(), "pictures-"));
afterAll(() => rmSync(folder, { recursive: true }));

/** Runs one of the project's commands, as `npm run` does: its exit code, and all that it says. */
function run(command: keyof typeof scripts, ...words: string[]): Promise<[code: number, said: string]> {
	const env = { ...process.env, NODE_ENV: "development", VITEST: "" };
	const [, ...call] = scripts[command].split(" ");
	return new Promise((done) => {
		const child = execFile(process.execPath, [...call, ...words], { env }, (_error, out, err) =>
			done([child.exitCode ?? -1, out + err]),
		);
	});
}

/** Width and height of a PNG file. */
function sizeOf(file: string): [number, number] {
	const data = readFileSync(join(folder, file));
	return [data.readUInt32BE(16), data.readUInt32BE(20)];
}

describe.concurrent("commands", { timeout: 600_000 }, () => {
	test("a film shows how a level is lost, with each motion if it is to, on pages that can be read", async () => {
		const [code, said] = await run("film", "4251", "--lost", "--every", "0.5", folder);
		const [, stills] = /^4251 lost: (\d+) stills, .*4251-lost\.png .*4251-lost-2\.png\n$/.exec(said) ?? [
			said,
		];
		expect(Number(stills)).toBeGreaterThan(20);
		expect(code).toBe(0);
		const [width, height] = sizeOf("4251-lost.png");
		expect(Math.max(width, height)).toBeLessThan(2000);
		expect(Math.min(width, height)).toBeGreaterThan(350);
	});

	test("a picture has twice the pixels of the screen, after some touches too", async () => {
		const target = join(folder, "one.png");
		expect(await run("picture", "4042", "--after", "3", "--size", "360x800", target)).toEqual([0, ""]);
		expect(sizeOf("one.png")).toEqual([720, 1600]);
	});

	test("a picture shows a part of a wide place", async () => {
		expect(await run("picture", "4138", "--size", "360x800", join(folder, "wide.png"))).toEqual([0, ""]);
		expect(sizeOf("wide.png")).toEqual([720, 1600]);
	});

	test.each([
		["film", ["9999", folder], /^There is no level "9999"\.\n$/],
		["film", ["4061", "--lost", folder], /^4061 has no play that loses: .*\n$/],
		["picture", ["PausePopup", "package.json/out.png"], /^package\.json\/out\.png can't be written: .*\n$/],
		["film", ["4251", "/proc/films/"], /^\/proc\/films\/4251\.png can't be written: .*\n$/],
		["draft", ["README.md"], /^"README\.md" holds no level: .*\n$/],
	] as const)("%s %j says what is wrong", async (command, words, sentence) => {
		const [code, said] = await run(command, ...words);
		// On a very busy machine the builder tells before what has taken its time.
		expect(said.replace(/^\[PLUGIN_TIMINGS\][\s\S]*?\nLearn more.*\n+/, "")).toMatch(sentence);
		expect(code).toBe(1);
	});
});
