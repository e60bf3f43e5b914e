// Runs every check: types, lint, tests in Node.js, tests in a browser. The last line counts what they reported.
import { spawnSync } from "node:child_process";
import { mkdtempSync, readFileSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";

let passed = 0;
let failed = 0;
const folder = mkdtempSync(join(tmpdir(), "tests-"));

/** @param {string} title @param {string} script @param {string[]} args */
function run(title, script, ...args) {
	console.log(`\n— ${title}`);
	return spawnSync(process.execPath, [script, ...args], { stdio: "inherit" }).status === 0;
}

/** A check that has no parts of its own counts as one. @param {string} title @param {string[]} command */
function check(title, ...command) {
	if (run(title, command[0], ...command.slice(1))) passed++;
	else failed++;
}

/** @param {string} title @param {string[]} projects */
function tests(title, ...projects) {
	const report = join(folder, `${projects[0]}.json`);
	const chosen = projects.map((project) => `--project=${project}`);
	const reporters = ["--reporter=minimal", "--reporter=json", `--outputFile.json=${report}`];
	const clean = run(title, "node_modules/vitest/vitest.mjs", "run", ...chosen, ...reporters);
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

check("types", "node_modules/typescript/bin/tsc");
check("lint", "node_modules/@biomejs/biome/bin/biome", "check", "--error-on-warnings");
tests("rules and plays", "rules", "plays");
tests("browser", "browser");

rmSync(folder, { recursive: true });
console.log(`\n${passed} passed, ${failed} failed`);
process.exitCode = failed === 0 ? 0 : 1;
