import { type ComponentClass, type Keyframe, KeyframeClips, type NodeSpec, type Picture } from "../../engine";
import type { Level9009 } from "../../game/subLevelCode9/Level9009";
import { ball } from "./physics";
import { type Pour, pourStage, tally } from "./pour";
import { bubble } from "./stage";
import { group, type Thing, thing } from "./thing";

/** Seconds that it needs to come round the tank. */
const SECONDS = 58;
/** Its way: from the right down, along the floor, up on the left, and over the top to its own tail. */
const WAY: readonly (readonly [x: number, y: number])[] = [
	[318, 231],
	[318, -462],
	[-318, -462],
	[-318, 470],
	[318, 470],
	[318, 290],
];

/** From this place on it goes to the right, up to the next one: it looks where it goes. Seconds that a turn takes. */
const RIGHTWARDS = 3;
const TURN = 0.1;

/** A clip along that way, at an even pace. */
function crawling(): { name: string; length: number; frames: Keyframe[] } {
	const lengths = WAY.slice(1).map(([x, y], i) => Math.hypot(x - WAY[i][0], y - WAY[i][1]));
	const whole = lengths.reduce((sum, one) => sum + one, 0);
	let gone = 0;
	const frames = WAY.flatMap(([x, y], i) => {
		if (i) gone += lengths[i - 1];
		const time = (gone / whole) * SECONDS;
		const turned = i === RIGHTWARDS ? -1 : 1;
		return [
			{ time: time - TURN, scaleX: i === RIGHTWARDS + 1 ? -1 : 1 },
			{ time, x, y, scaleX: turned },
		];
	});
	return { name: "headMove", length: SECONDS, frames };
}

interface Crawl extends Pick<Pour, "place" | "tiles" | "fluid" | "air" | "props" | "vessel"> {
	readonly ball: Picture;
	readonly head: Picture;
	readonly link: Picture;
	/** What it gets when it has come too late. */
	readonly treat: Picture;
	/** "ren", who waits for the balls, and how large he is. */
	readonly somebody: Thing;
	readonly large?: number;
	/** What hangs in the tank behind the balls, and the end of what crawls, to which it comes back. */
	readonly behind?: readonly Thing[];
	readonly tail?: Thing;
}

/** The content of a level in which something long crawls round the tank. */
export function crawlStage(
	_type: ComponentClass<Level9009>,
	{
		place,
		tiles,
		fluid,
		air,
		props,
		ball: what,
		head,
		link,
		treat,
		somebody,
		large = 0.74,
		behind = [],
		tail,
		vessel,
	}: Crawl,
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
			vessel,
			tiles,
			columns: 9,
			rows: 3,
			fluid,
			air,
			props,
			inside: [...behind, tally(100, -42, 112)],
			// Its head passes them when the player reads them first.
			tilesInFront: true,
			into: { boxContainer1: [0, 390] },
			before: [
				...(tail ? [tail] : []),
				group("dragon"),
				crawls("longTop", head).holding(thing("treat", treat).at(-34, -34).hidden()),
				somebody.at(-245, -655).scaled(large),
			],
			bubbles: [bubble("ren", -235, -655 + 290 * large, { width: 500 })],
		}),
	};
}
