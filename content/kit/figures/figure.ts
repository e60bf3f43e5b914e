import type { Node } from "../../../engine";
import type { Picture } from "../../../engine/assets/picture";
import type {
	BoneData,
	Dress,
	MotionData,
	Pose,
	SkeletonData,
	SlotData,
} from "../../../engine/skeleton/data";
import { atHome, type Home } from "../variety";
import { bearingAt, type Manner } from "./bearing";
import { touchedBy } from "./handsOn";
import { BLINK, type Motion } from "./motion";
import { numberAt, placeOf } from "./neighbours";
import { freestWay, goneBy, intoSight, isOutside, movedBy, type Reach, WAYS } from "./room";
import { type Change, type Moment, mirror, otherHanded, REST, type Stance } from "./stance";

/** The slot in which people and animals show what they hold. */
export const HAND = "thingR";
/** The same in the other hand. */
export const LEFT_HAND = "thingL";

/** What a figure has in a slot, whatever a motion shows there, and to which side it looks and is turned. */
export type Dressed = Pick<Pose, "worn" | "facing" | "isMirrored">;

/** What a motion changes on each bone. */
export type Changes = Record<string, Change>;

/** How a figure is seen at a moment: what isn't named stays as it is. */
export interface Posed {
	readonly bones: Changes;
	/** By the names of their slots; null leaves one empty. */
	readonly pictures: Dress;
}

/** A body that motions can move: a person, an animal, a thing. */
export interface Figure {
	readonly bones: readonly BoneData[];
	readonly slots: readonly SlotData[];
	/** Works out how it is seen; `bones` and `slots` already stand as `rest` says. */
	readonly solve: (moment: Moment, dressed?: Dressed) => Posed;
	/** How it is when a motion asks for nothing. */
	readonly rest: Moment;
	/** How long it is when it lies; nothing if it takes no more room than it does standing. */
	readonly reach?: Reach;
	/** How it stands while nothing happens; nothing if it has no arms to be at a loss with. */
	readonly manner?: Manner;
	/** What it shows again and again. */
	readonly ahead?: readonly Picture[];
	/** The level that it belongs to. */
	readonly home?: Home;
	/** The same figure as it is where it has been put, if that makes a difference. */
	readonly placed?: (node: Node) => Figure;
	/** False for a thing: it can only show what a motion means it to show. */
	readonly hasHands?: boolean;
}

/** Where a figure wears what it has got. */
const WORN = ["hat", "chest", "body", HAND];

const turned = (from: number | undefined, to: number | undefined) => (to ?? 0) - (from ?? 0);
const scaled = (from: number | undefined, to: number | undefined) => (to ?? 1) / (from || 1);

const UNCHANGED: Change = {};
/** One for all bones of all figures: a pose is worked out thousands of times a minute. */
const change = { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1, skew: 0, aside: 0 };

/** Whoever doesn't move away is drawn as often as in a film. */
const ON_THE_SPOT = 1 / 30;

/** Lets the bones stand as the figure rests. */
export function standing(bones: readonly BoneData[], start: Changes): BoneData[] {
	return bones.map((bone) => {
		const change = start[bone.name] ?? {};
		return {
			...bone,
			x: (bone.x ?? 0) + (change.x ?? 0),
			y: (bone.y ?? 0) + (change.y ?? 0),
			angle: (bone.angle ?? 0) + (change.angle ?? 0),
			scaleX: (bone.scaleX ?? 1) * (change.scaleX ?? 1),
			scaleY: (bone.scaleY ?? 1) * (change.scaleY ?? 1),
			skew: (bone.skew ?? 0) + (change.skew ?? 0),
		};
	});
}

const far = (a: number, b: number) => Math.abs(a - b) > 0.02;

/** Whether a motion ends in another stance than it begins: somebody sits down, or falls. */
function comesToRest({ at, length }: Motion): boolean {
	const [start, end] = [at(0), at(length)];
	const isElsewhere = (Object.keys(REST) as (keyof Stance)[]).some((key) => {
		const [from, to] = [start, end].map((moment) => [moment[key] ?? REST[key]].flat());
		return from.some((value, i) => (typeof value === "number" ? far(value, Number(to[i])) : value !== to[i]));
	});
	return isElsewhere || start.back !== end.back || start.look !== end.look || start.shows !== end.shows;
}

const hasTwoHands = ({ slots }: Figure) => slots.some(({ name }) => name === LEFT_HAND);

/**
 * Nobody in a crowd breathes in step with the others or stands like them, and all bend their heads a little to the middle
 * of the scene.
 */
function inOwnWay(motion: Motion, node: Node, { manner, home }: Figure): Motion {
	const x = placeOf(node);
	const first = motion.at(0);
	const stands = manner && !first.back && !first.tilt && !first.seat;
	const { head: turned = 0, ...bearing } = stands
		? {
				...bearingAt(node, manner, home?.level ?? 0),
				...(x > 0 ? mirror(motion.stands ?? {}) : motion.stands),
			}
		: {};
	// Who speaks with one hand holds it out to the others.
	const isAverted = x > 0 && first.handR && !first.handL && !first.thingSide;
	const { length } = motion;
	// Nobody begins with a blink.
	const late = (BLINK.from - 0.1) * ((Math.abs(x) * 0.0137) % 1);
	const bent = Math.max(-1, Math.min(1, x / 120)) * 2.4;
	return {
		...motion,
		at: (time) => {
			const moment = motion.at((time + late * length) % length);
			const shown = isAverted ? otherHanded(moment) : moment;
			const lean = (bearing.lean ?? 0) + (shown.lean ?? 0);
			return { ...bearing, ...shown, lean, head: (moment.head ?? 0) + turned + bent };
		},
	};
}

/** What a motion has to leave alone, so that somebody can stand as he likes meanwhile. */
const STANDS = ["tilt", "lean", "sway", "legL", "legR", "crouch", "up", "seat", "back", "clings"] as const;
/** The moments at which that is looked for. */
const SAMPLES = [0, 0.2, 0.4, 0.6, 0.8, 1];

const movesOnlyHands = ({ at, length }: Motion) =>
	SAMPLES.every((share) => {
		const moment = at(share * length);
		return STANDS.every((key) => !moment[key]);
	});

/** Whoever only moves hands and head keeps standing as he did before. */
function asHeStood(motion: Motion, node: Node, { manner, home }: Figure): Motion {
	if (!manner || !movesOnlyHands(motion)) return motion;
	const { lean, head = 0, sway, legL, legR } = bearingAt(node, manner, home?.level ?? 0);
	return {
		...motion,
		at: (time) => {
			const moment = motion.at(time);
			return { ...moment, lean, head: head + (moment.head ?? 0), sway, legL, legR };
		},
	};
}

/** What somebody does there if there are several ways to do it. */
function wayOf(motion: Motion, node: Node, { home }: Figure): Motion {
	const ways = [motion, ...(motion.ways ?? [])];
	return ways[numberAt(node, home?.level ?? 0) % ways.length];
}

/** How a motion is played by somebody who stands at a place; nothing if that makes no difference. */
function suitedTo(figure: Figure, start: Changes, motion: Motion): MotionData["suited"] {
	const { reach } = figure;
	const { touches } = motion;
	const suited = (change: (moment: Moment) => Moment) => {
		const at = (time: number) => change(motion.at(time));
		return { ...motion, at, seeksRoom: false };
	};
	const as = (own: Motion) => move(figure, start, own);
	if (touches)
		return (node) => {
			const touched = touchedBy(node, touches);
			return as(suited((moment) => ({ ...moment, touched, clings: true })));
		};
	if (motion.seeksRoom && reach)
		return (node) => {
			const end = motion.at(motion.length);
			const way = WAYS[freestWay(node, reach, end)];
			const aside = intoSight(node, reach, goneBy(way, end));
			return as(suited((moment) => movedBy(aside, goneBy(way, moment))));
		};
	if (hasTwoHands(figure) && motion.at(0).thing)
		return (node) => {
			const isOut = isOutside(node, motion.at(motion.length / 2));
			return as(asHeStood(isOut ? suited(otherHanded) : motion, node, figure));
		};
	if ((motion.idles || motion.ways) && reach && !figure.rest.tilt)
		return (node) => {
			const way = wayOf(motion, node, figure);
			const own = motion.idles ? inOwnWay(way, node, figure) : asHeStood(way, node, figure);
			return as({ ...own, idles: false, ways: undefined });
		};
	return figure.manner && ((node) => as(asHeStood(motion, node, figure)));
}

/** A motion as the engine plays it: `start` is how the figure rests. */
function move(figure: Figure, start: Changes, motion: Motion): MotionData {
	const stays = motion.stays ?? comesToRest(motion);
	const isUpright = !Object.keys(figure.rest).length;
	const { placed } = figure;
	return {
		suited: placed
			? (node) => {
					const there = placed(node);
					return suitedTo(there, start, motion)?.(node) ?? move(there, start, motion);
				}
			: suitedTo(figure, start, motion),
		length: motion.length,
		events: motion.events,
		sound: motion.sound,
		every: motion.every ?? (stays ? undefined : ON_THE_SPOT),
		stays,
		keeps: motion.keeps ? [HAND, LEFT_HAND] : undefined,
		pose: (time, pose) => {
			const shown = motion.at(time);
			const moment = isUpright ? shown : { ...figure.rest, ...shown };
			const { bones, pictures } = figure.solve(moment, pose);
			for (const name in bones) {
				const [from, to] = [start[name] ?? UNCHANGED, bones[name]];
				change.x = turned(from.x, to.x);
				change.y = turned(from.y, to.y);
				change.angle = turned(from.angle, to.angle);
				change.scaleX = scaled(from.scaleX, to.scaleX);
				change.scaleY = scaled(from.scaleY, to.scaleY);
				change.skew = turned(from.skew, to.skew);
				change.aside = to.aside ?? 0;
				pose.bone(name, change);
			}
			for (const slot in pictures) pose.picture(slot, pictures[slot]);
			const seen = moment.seen ?? 1;
			if (seen < 1) for (const slot of figure.slots) pose.fade(slot.name, seen);
		},
	};
}

/** A table of motions by animation name; a motion that needs no options may stand without its brackets. */
export type Motions = Readonly<Record<string, Motion | (() => Motion)>>;

/**
 * Joins a body and its motions. Each skin is the same kind of body in other clothes: `{ wedding: doll(…) }`; `together`
 * draws it in several of them. The names of the motions stay known to the compiler.
 */
export function skeleton<const Moves extends Motions, const Skins extends Readonly<Record<string, Figure>>>(
	name: string,
	figure: Figure,
	motions: Moves,
	skins?: Skins,
	together?: (skins: readonly string[]) => Figure,
): SkeletonData & {
	readonly motions: { readonly [Name in keyof Moves]: MotionData };
	readonly skins?: { readonly [Name in keyof Skins]: Readonly<Record<string, Picture | null>> };
} {
	// Who wears several has their names in a row.
	const split = Object.keys(skins ?? {}).find((key) => key.includes(" "));
	if (split) throw new Error(`"${name}" can't wear "${split}": a skin's name is one word`);
	// Only what differs, so that one can be worn over another.
	const dress = (skin: Figure): Dress =>
		Object.fromEntries(
			skin.slots
				.filter(({ name, picture }) => picture !== figure.slots.find((slot) => slot.name === name)?.picture)
				.map((slot) => [slot.name, slot.picture ?? null]),
		);
	const looks = Object.fromEntries(Object.entries(skins ?? {}).map(([key, skin]) => [key, dress(skin)]));
	const fitting = (motion: Motion): Motion => {
		const { bare } = motion;
		const isWorn = WORN.some((slot) => slot in (looks[bare?.skin ?? ""] ?? {}));
		return bare && (figure.hasHands === false || isWorn) ? bare.motion : motion;
	};
	const start = figure.solve(figure.rest).bones;
	const moves = Object.entries(motions).map(([key, motion]): [string, MotionData] => [
		key,
		move(figure, start, fitting(typeof motion === "function" ? motion() : motion)),
	]);
	return {
		name,
		bones: figure.bones,
		slots: figure.slots,
		ahead: figure.ahead,
		motions: Object.fromEntries(moves) as { [Name in keyof Moves]: MotionData },
		skins: skins && (looks as { readonly [Name in keyof Skins]: Dress }),
		combine: together && atHome((names) => dress(together(names))),
	};
}
