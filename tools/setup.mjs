// Installs what is missing: the packages of package-lock.json and, with --browser, a browser for the tests.
// It runs before anything is installed, so it uses nothing but Node.js.
import { spawnSync } from "node:child_process";
import { readFileSync } from "node:fs";

/** @param {string} command @param {string[]} args */
function run(command, ...args) {
	const { status } = spawnSync(command, args, { stdio: "inherit", shell: process.platform === "win32" });
	return status === 0;
}

/** @param {string} path @returns {Record<string, { version: string, optional?: boolean }>} */
function packagesIn(path) {
	try {
		return JSON.parse(readFileSync(path, "utf8")).packages;
	} catch {
		return {};
	}
}

const wanted = Object.entries(packagesIn("package-lock.json")).filter(
	([path, { optional }]) => path && !optional,
);
const installed = packagesIn("node_modules/.package-lock.json");
if (wanted.some(([path, { version }]) => installed[path]?.version !== version)) {
	console.log("Installing packages …");
	if (!run("npm", "ci", "--include=dev", "--no-audit", "--no-fund")) process.exit(1);
}

if (process.argv.includes("--browser")) {
	const { findBrowser } = await import("./browser.mjs");
	if (!findBrowser() && process.getuid?.() === 0) {
		console.log("Installing Chromium …");
		run("apt-get", "update", "-qq");
		run("apt-get", "install", "-y", "-qq", "--no-install-recommends", "chromium");
	}
	if (!findBrowser()) {
		console.error("The tests need a browser: install Chromium or Chrome, or set CHROME to the path of one.");
		process.exit(1);
	}
}
