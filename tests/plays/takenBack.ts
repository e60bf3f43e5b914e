import { engine, Label, type Node, type Point, Skeleton, Sprite, touches } from "../../engine";
import { Triggers } from "../../game/scripts";
import { DoorChoiceFrame } from "../../game/scripts/frames/choose/DoorChoiceFrame";
import { WatchedTableFrame } from "../../game/scripts/frames/give/WatchedTableFrame";
import { LevelBase } from "../../game/scripts/frames/shared/LevelBase";
import { CarriedThing } from "../../game/scripts/toolkit/CarriedThing";
import { Panning } from "../../game/scripts/toolkit/Panning";
import { MORE } from "../../game/scripts/toolkit/SceneLight";
import { WornThing } from "../../game/scripts/toolkit/WornThing";
import { chance } from "../support/chance";
import { Play } from "../support/play";
import { watchers } from "../support/touch";
import type { Ending } from "./endings";

/** Seconds in which a scene comes to rest, and for which it is looked at then: what moves by itself has been everywhere. */
const [RESTS, LOOKS] = [5, 4];
/** Seconds between two looks. */
const GLANCE = 0.25;
/** So far may something lie from where it was. */
const NEAR = 4;

/** Of how many touches a losing move consists, where all of them are taken back. */
const PARTS: Readonly<Record<string, number>> = {
	// The visitor comes again, with nothing tried on him.
	"4119 lost": 2,
	"4119 lostByPass": 2,
	// What has been put together lies where it lay before.
	"4135 lost": 3,
	"4135 lostByOneThing": 3,
	"4143 lost": 4,
	"4154 lost": 3,
};

/** What a player can't find as it was, or nobody can wait for. */
const OTHERWISE: Readonly<Record<string, string>> = {
	"4119 lostByMissing": "the map has been moved meanwhile",
	"4179 lost": "time has lost it, and no move",
	"4195 lost": "three mistakes are forgiven together",
	"4202 lostByWaiting": "time has lost it, and no move",
	"4202 lostWhileHeIsAway": "time presses",
	"4211 lost": "what has lost is used up",
	"4211 lostInTheDark": "what has lost is used up",
	"4215 lostByWaiting": "time has lost it, and no move",
	"4247 lost": "what has lost is used up",
	"8028 lost": "time presses",
	"8028 lostByAWord": "time presses",
	"9015 lost": "what has been judged stays open",
	"9016 lost": "what has been judged stays open",
};

/** A touch: where the finger comes down, and where it goes. */
type Way = readonly Point[];
/** All values that something has had while one looked, or the least and the greatest. */
type Values = Set<string> | readonly [least: number, most: number];
/** What each thing has looked like, feature by feature. */
type Scene = ReadonlyMap<Node, Map<string, Values>>;

/** Ends a play before it is over. */
class Stop extends Error {}

/** Loses a level, takes that back, and does both once more. Gives what isn't as it was before the losing move. */
export async function loseTwice(id: number, ending: Ending): Promise<string[]> {
	const name = `${id} ${ending.name}`;
	if (OTHERWISE[name]) return [];
	const { random } = Math;
	try {
		const touches = await losingTouches(id, ending);
		const losing = touches.slice(-(PARTS[name] ?? 1));
		return losing.length ? await compare(id, ending, touches.length - losing.length, losing) : [];
	} finally {
		Math.random = random;
	}
}

/** Opens a level with the same chances each time, whatever the screens before it have drawn. */
async function openAgain(id: number): Promise<Play> {
	const { init } = LevelBase.prototype;
	LevelBase.prototype.init = function (config) {
		Math.random = chance(id);
		init.call(this, config);
	};
	try {
		const play = await Play.open(id);
		// The same touch has to hit them again, however they have moved.
		play.random = undefined;
		return play;
	} finally {
		LevelBase.prototype.init = init;
	}
}

/** Plays a level until `down`, which hears each touch, stops it. */
async function playOn(play: Play, { moves }: Ending, down: (at: Point) => void): Promise<void> {
	const watcher = { down, up() {} };
	watchers.add(watcher);
	await moves(play)
		.catch((error) => {
			if (!(error instanceof Stop)) throw error;
		})
		.finally(() => watchers.delete(watcher));
}

/** The touches that lose a level; none if that can't be taken back, or if the way goes on whether or not somebody moves. */
async function losingTouches(id: number, ending: Ending): Promise<readonly Way[]> {
	const play = await openAgain(id);
	const isFinal = (play.level as { revive?: unknown }).revive === null;
	const ways: Point[][] = [];
	const { move } = touches;
	touches.move = (finger, at) => {
		ways.at(-1)?.push(at);
		move.call(touches, finger, at);
	};
	try {
		if (isFinal) return [];
		await playOn(play, ending, (at) => {
			if (play.level.isDecided) throw new Stop();
			ways.push([at]);
		});
		const { canRevive } = await play.outcome();
		return canRevive && !(play.level instanceof DoorChoiceFrame) ? ways : [];
	} finally {
		touches.move = move;
		await play.close();
	}
}

async function compare(id: number, ending: Ending, first: number, losing: readonly Way[]): Promise<string[]> {
	const play = await openAgain(id);
	// Somebody looks in now and then, and it depends on him what loses.
	const isWatched = () => play.level instanceof WatchedTableFrame && play.level.isWatched;
	let left = first;
	let wasWatched = false;
	try {
		await playOn(play, ending, () => {
			wasWatched = isWatched();
			if (left-- <= 0) throw new Stop();
		});
		const before = await lookAt(play);
		const found: string[] = [];
		for (const time of ["once", "twice"]) {
			const { results } = play;
			for (const way of losing) {
				await play.until("the same moment", () => play.isOpen && isWatched() === wasWatched);
				touch(way);
				await play.wait(1);
			}
			const isLost = await play
				.until("the loss", () => play.results > results, 60)
				.then(
					() => true,
					() => false,
				);
			if (!isLost) return [...found, `the same move doesn't lose ${time}`];
			await play.revive();
			found.push(...differences(before, await lookAt(play)).map((one) => `lost ${time}, ${one}`));
		}
		return found;
	} finally {
		await play.close();
	}
}

function touch([from, ...way]: Way): void {
	touches.down(0, from);
	engine.step(1 / 60);
	for (const at of way) {
		touches.move(0, at);
		engine.step(1 / 60);
	}
	touches.up(0, way.at(-1) ?? from);
	engine.step(1 / 60);
}

/** Looks at all that a level shows, once it rests: neither at its panel nor at what people say. */
async function lookAt(play: Play): Promise<Scene> {
	await play.untilOpen();
	await play.wait(RESTS);
	const scene = new Map<Node, Map<string, Values>>();
	const { node: level, layerScript } = play.level;
	const others = [layerScript?.node, level.find("mask/map/duihua")];
	for (let time = 0; time < LOOKS; time += GLANCE) {
		await play.wait(GLANCE);
		for (const node of level.descendants()) {
			if (node.name.startsWith(MORE) || others.some((one) => one === node || one?.holdsNode(node))) continue;
			const known = scene.get(node) ?? new Map<string, Values>();
			scene.set(node, known);
			for (const [feature, value] of Object.entries(featuresOf(node)))
				known.set(feature, withValue(known.get(feature), value));
		}
	}
	return scene;
}

function withValue(known: Values | undefined, value: string | number): Values {
	if (typeof value === "string") return (known instanceof Set ? known : new Set<string>()).add(value);
	const [least, most] = known && !(known instanceof Set) ? known : [value, value];
	return [Math.min(least, value), Math.max(most, value)];
}

/** What is seen of a thing, and whether it can be used. */
function featuresOf(node: Node): Record<string, string | number> {
	if (!node.inPlay || !node.opacity) return { seen: "no" };
	const [figure, sprite] = [node.get(Skeleton), node.get(Sprite)];
	// The player moves the map, and people turn to whoever speaks, with all that they have on them.
	const isMoved = node.get(Panning) ?? node.get(WornThing) ?? node.get(CarriedThing);
	const isStill = !isMoved && !node.name.startsWith("BONE:");
	return {
		seen: "yes",
		...(isStill ? { x: node.x, y: node.y, angle: node.angle } : {}),
		width: 100 * node.scaleX,
		height: 100 * node.scaleY,
		opacity: node.opacity,
		color: `${node.color}`,
		text: node.get(Label)?.text ?? "",
		picture: (sprite?.enabled && sprite.picture?.name) || "",
		motion: figure?.loop || figure?.isBusy ? figure.animation : "",
		skin: figure?.skin ?? "",
		takes: `${node.getAll(Triggers).map(({ isDisenable }) => !isDisenable)}`,
	};
}

function differences(before: Scene, after: Scene): string[] {
	const hidden = new Map<string, Values>([["seen", new Set(["no"])]]);
	return [...new Set([...before.keys(), ...after.keys()])].flatMap((node) => {
		const [was, is] = [before.get(node) ?? hidden, after.get(node) ?? hidden];
		return [...is].flatMap(([feature, now]) => {
			const then = was.get(feature);
			const path = `${node.parent?.name}/${node.name}`;
			return then && !isAlike(then, now) ? [`${path}, ${feature}: ${told(then)} → ${told(now)}`] : [];
		});
	});
}

function isAlike(one: Values, other: Values): boolean {
	if (one instanceof Set) return other instanceof Set && [...one].some((value) => other.has(value));
	return !(other instanceof Set) && one[0] <= other[1] + NEAR && other[0] <= one[1] + NEAR;
}

const told = (values: Values): string =>
	values instanceof Set ? `"${[...values].join('" or "')}"` : values.map(Math.round).join(" to ");
