// Draws the cards of levels on sheets, as the level select shows them:
//
//   npm run cards -- 4061 4042 out.png
//   npm run cards -- 4 out.png              all of a series

import { sceneOf } from "./cards/scene";
import { documentOf, PIXELS } from "./cards/window";
import { levelsIn, read, refuse, say, writePages } from "./command";
import { toPng } from "./stills/png";
import { sheet } from "./stills/sheet";
import type { Still } from "./stills/still";

/** So many pixels of a card are enough to judge it among many others. */
const SMALLEST = 16_000;

const { positionals } = read({});
const target = positionals.pop() ?? "";
if (!positionals.length || !target.endsWith(".png"))
	refuse("Say which levels and where to put their cards: npm run cards -- 4061 4042 out.png");

const { width, height } = PIXELS;
const stills: Still[] = [];
for (const id of levelsIn(positionals)) {
	const svg = documentOf(await sceneOf(id));
	const image = await toPng(svg, { left: 0, top: 0, right: width, bottom: height });
	stills.push({
		markup: `<image width="${width}" height="${height}" href="data:image/png;base64,${image.toString("base64")}"/>`,
		view: { x: 0, y: -height, width, height },
		caption: String(id),
	});
}
say((await writePages(target, sheet(stills, SMALLEST))).join(" "));
