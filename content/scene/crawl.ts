import { type ComponentClass, KeyframeClips, type NodeSpec, type Picture } from "../../engine";
import type { Level9009 } from "../../game/subLevelCode9/Level9009";
import { ball } from "./physics";
import { type Pour, pourStage } from "./pour";
import { group, type Thing, thing } from "./thing";

/** Seconds that it needs to come round the tank. */
const SECONDS = 58;
/** Its way: from the right down, along the floor, up on the left, and over the top to its own tail. */
const WAY: readonly (readonly [x: number, y: number])[] = [
	[431, 231],
	[336, 231],
	[336, -462],
	[-336, -462],
	[-336, 470],
	[336, 470],
	[336, 290],
];

/** A clip along that way, at an even pace. */
function crawling(): { name: string; length: number; frames: { time: number; x: number; y: number }[] } {
	const lengths = WAY.slice(1).map(([x, y], i) => Math.hypot(x - WAY[i][0], y - WAY[i][1]));
	const whole = lengths.reduce((sum, one) => sum + one, 0);
	let gone = 0;
	const frames = WAY.map(([x, y], i) => {
		if (i) gone += lengths[i - 1];
		return { time: (gone / whole) * SECONDS, x, y };
	});
	return { name: "headMove", length: SECONDS, frames };
}

interface Crawl extends Pick<Pour, "place" | "tiles" | "fluid"> {
	readonly ball: Picture;
	readonly head: Picture;
	readonly link: Picture;
	/** "ren", who waits for the balls. */
	readonly somebody: Thing;
}

/** The content of a level in which something long crawls round the tank. */
export function crawlStage(
	_type: ComponentClass<Level9009>,
	{ place, tiles, fluid, ball: what, head, link, somebody }: Crawl,
) {
	const crawls = (name: string, look: Picture): Thing =>
		thing(name, look)
			.at(...WAY[0])
			.with(KeyframeClips, { clips: [crawling()] });
	const settings: { vacancy: NodeSpec; dragonBody: NodeSpec } = {
		vacancy: ball("ball", what),
		dragonBody: crawls("dragonBody", link),
	};
	return {
		settings,
		...pourStage({
			place,
			tiles,
			columns: 9,
			rows: 3,
			fluid,
			into: { boxContainer1: [0, 390] },
			before: [group("dragon"), crawls("longTop", head), somebody.at(-245, -650).scaled(0.6)],
		}),
	};
}
