// Tells what levels cost a phone while nothing happens in them, and who makes it draw:
//
//   npm run effort -- 4111 4130      frames drawn in five seconds, a touch, the memory of textures
import { levelsIn, read, refuse, say } from "./command";
import { effortsOf } from "./levelEffort";

/** So many of those who make it draw are named. */
const NAMED = 8;

const { positionals } = read({});
if (!positionals.length) refuse("Say which levels: npm run effort -- 4111");
const levels = levelsIn(positionals);
const { startBrowser } = await import("./browser.mjs");
const browser = await startBrowser();
for await (const effort of effortsOf(levels, browser)) {
	const { level, frames, touch, textures, largest, causes } = effort;
	say(
		`${level}: ${frames} of 300 frames drawn, ${touch.toFixed(2)} ms a touch, ${textures.toFixed(0)} MB of textures, the largest ${largest.join(" × ")}`,
	);
	for (const [cause, times] of causes.slice(0, NAMED)) say(`  ${times} × ${cause}`);
}
await browser.close();
