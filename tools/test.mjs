// Runs every check at once: types, lint, tests in Node.js, tests in a browser. The last line counts what they reported.
import { spawn } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { getPriority, setPriority, tmpdir } from "node:os";
import { join } from "node:path";

let passed = 0;
let failed = 0;
const folder = mkdtempSync(join(tmpdir(), "tests-"));

/**
 * Runs a script, and shows all that it says when it has ended.
 * @param {string} title @param {number} patience How far it steps back behind the others: 0 to 19. @param {string[]} command
 * @returns {Promise<boolean>} Whether it has found nothing.
 */
function run(title, patience, ...command) {
	const env = { ...process.env, ...(process.stdout.isTTY && { FORCE_COLOR: "1" }) };
	const child = spawn(process.execPath, command, { env, stdio: ["ignore", "pipe", "pipe"] });
	if (child.pid) setPriority(child.pid, Math.min(19, getPriority() + patience));
	let said = "";
	for (const stream of [child.stdout, child.stderr])
		stream.setEncoding("utf8").on("data", (text) => {
			said += text;
		});
	return new Promise((done) => {
		child.on("close", (code) => {
			console.log(`\n— ${title}\n${said.trimEnd()}`);
			done(code === 0);
		});
	});
}

/** A check that has no parts of its own counts as one. @param {string} title @param {string[]} command */
async function check(title, ...command) {
	if (await run(title, 0, ...command)) passed++;
	else failed++;
}

/** @param {string} project @param {number} patience */
async function tests(project, patience) {
	const report = join(folder, `${project}.json`);
	const reporters = ["--reporter=minimal", "--reporter=json", `--outputFile.json=${report}`];
	// The plays make millions of things that soon are gone: with more room for them less time is lost to tidying up, and still
	// less if each does that by itself, since all cores are busy.
	const vitest = [
		"--max-semi-space-size=32",
		"--single-threaded-gc",
		"node_modules/vitest/vitest.mjs",
		"run",
	];
	const clean = await run(project, patience, ...vitest, `--project=${project}`, ...reporters);
	let failures = 0;
	try {
		const { numPassedTests, numFailedTests, testResults } = JSON.parse(readFileSync(report, "utf8"));
		passed += numPassedTests;
		failures = numFailedTests;
		// A file that could not even be loaded has no tests to count.
		for (const { status, assertionResults } of testResults) {
			if (status === "failed" && assertionResults.length === 0) failures++;
		}
	} catch {
		failures = 1;
	}
	// The runner can fail without a failed test: an error outside of all tests, or no tests at all.
	failed += clean ? failures : Math.max(failures, 1);
}

console.log("All checks run at once. Each shows what it has found when it has ended.");
await Promise.all([
	check("types", "node_modules/typescript/bin/tsc"),
	check("lint", "node_modules/@biomejs/biome/bin/biome", "check", "--error-on-warnings"),
	// In a browser real time passes, and the others keep all cores busy: they step back.
	tests("rules", 10),
	tests("plays", 10),
	tests("browser", 0),
]);

rmSync(folder, { recursive: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;
