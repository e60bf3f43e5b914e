// Finds a Chromium or Chrome and starts it without a window.
import { accessSync, constants } from "node:fs";
import { delimiter, join } from "node:path";
import { chromium } from "playwright-core";

const NAMES = ["chromium", "chromium-browser", "google-chrome", "google-chrome-stable", "chrome"];
const FLAGS = [
	// WebGL without a graphics card.
	"--use-angle=swiftshader",
	"--enable-unsafe-swiftshader",
	"--autoplay-policy=no-user-gesture-required",
	"--disable-background-networking",
	"--disable-component-update",
	"--disable-sync",
	"--disable-quic",
];

/**
 * The path of the browser: the setting CHROME, or the first that PATH has.
 * @returns {string | undefined}
 */
export function findBrowser() {
	if (process.env.CHROME) return process.env.CHROME;
	const folders = (process.env.PATH ?? "").split(delimiter);
	const places = NAMES.flatMap((name) => folders.map((folder) => join(folder, name)));
	places.push("/Applications/Google Chrome.app/Contents/MacOS/Google Chrome");
	return places.find((place) => {
		try {
			accessSync(place, constants.X_OK);
			return true;
		} catch {
			return false;
		}
	});
}

/**
 * Starts the browser, with more flags if need be; the caller closes it.
 * @param {string[]} more
 */
export async function startBrowser(...more) {
	const executablePath = findBrowser();
	if (!executablePath)
		throw new Error("No browser found: install Chromium or set CHROME to the path of one.");
	return chromium.launch({ executablePath, args: [...FLAGS, ...more] });
}
