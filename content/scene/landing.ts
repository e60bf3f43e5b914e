import {
	type BoneData,
	type NodeSpec,
	type Picture,
	type Point,
	ref,
	Skeleton,
	type SkeletonData,
} from "../../engine";
import { rigOf } from "../../engine/skeleton/rig";
import { landingOf } from "../../game/scripts/frames/give/itemTable";
import { CarriedThing } from "../../game/scripts/toolkit/CarriedThing";
import { type IconName, icon } from "../kit/icons";
import { deepFind, group, Thing, thing } from "./thing";

/** Where a gift stays to be seen once it has been taken. */
export interface Landing {
	/** Its middle in the scene; on somebody, from between his feet as he stands, in his own measure. */
	readonly at: readonly [x: number, y: number];
	/** Its longest side, in the same measure. */
	readonly size?: number;
	/** Turned by so many degrees, counter-clockwise. */
	readonly turned?: number;
	/**
	 * Who has it on him, and takes it too: it goes along with his head or his body, whichever is there, or with another part. What
	 * lies on his face turns with that.
	 */
	readonly on?: string;
	readonly part?: "head" | "face" | "body" | "handL" | "handR";
	/** How it looks there, if it looks different. */
	readonly look?: IconName | Picture;
}

/** The bone that turns aside with a face. */
const MIDDLE_OF_FACE = "mouth";

/** The side of a gift that stays, if nothing else is said. */
const USUAL = 110;

/** Puts a gift into the scene where it stays, hidden until its row is played. */
export function land(
	row: string,
	look: IconName | Picture | undefined,
	{ at, size = USUAL, turned = 0, on, part, look: other = look }: Landing,
	things: readonly NodeSpec[],
): Thing[] {
	if (!other) throw new Error(`"${row}" stays somewhere, but has no look`);
	const seen = typeof other === "string" ? icon(other, size) : other;
	const one = thing(landingOf(row), seen).turned(turned).hidden();
	const scale = size / Math.max(seen.width, seen.height);
	if (!on) return [one.at(...at).scaled(scale)];
	const owner = deepFind(things, on);
	if (!(owner instanceof Thing)) throw new Error(`"${row}" stays on "${on}", who isn't there`);
	hang(one, owner, { x: at[0], y: at[1] }, part);
	// Whoever is mirrored doesn't mirror it.
	one.scaled((one.scaleX ?? 1) * scale * Math.sign(owner.scaleX ?? 1), (one.scaleY ?? 1) * scale);
	return [];
}

/** Hangs things on somebody, each where it is in his own space while he stands: they go along with his head or body. */
export function wearing(owner: Thing, ...things: readonly Thing[]): Thing {
	for (const one of things) hang(one, owner, { x: one.x ?? 0, y: one.y ?? 0 });
	return owner;
}

/** Puts a thing on each of somebody's feet, so far from the ankle towards the toes, and up from the sole: they go along. */
export function shod(owner: Thing, left: Thing, right: Thing): Thing {
	for (const [foot, one] of [["footL", left] as const, ["footR", right] as const])
		hang(one, owner, { x: standsAt(dataOf(owner)?.bones ?? [], foot).x + (one.x ?? 0), y: one.y ?? 0 }, foot);
	return owner;
}

/** Puts a thing on each of somebody's hands, its middle so far from the wrist as they hang down: they go along. */
export function handed(owner: Thing, left: Thing, right: Thing): Thing {
	for (const [hand, one] of [["handL", left] as const, ["handR", right] as const]) {
		const { x, y } = standsAt(dataOf(owner)?.bones ?? [], hand);
		hang(one, owner, { x: x + (one.x ?? 0), y: y + (one.y ?? 0) }, hand);
	}
	return owner;
}

const dataOf = (owner: Thing) =>
	owner.components.find(({ type }) => type === Skeleton)?.settings.data as SkeletonData | undefined;

/** A place in a space that lies there like a bone. */
function within(bone: Place, { x, y }: Point): Point {
	const turn = (-bone.angle * Math.PI) / 180;
	const [right, up] = [x - bone.x, y - bone.y];
	return {
		x: (right * Math.cos(turn) - up * Math.sin(turn)) / bone.scaleX,
		y: (right * Math.sin(turn) + up * Math.cos(turn)) / bone.scaleY,
	};
}

/**
 * What lies in the scene at this place goes along with somebody's head, body or hand, without being a part of him: it can be
 * found. A hand has it as he does what he does at first.
 */
export function ridesOn(one: Thing, owner: Thing, part: "head" | "body" | "handL" | "handR" = "head"): Thing {
	const data = dataOf(owner);
	if (!data?.bones.some(({ name }) => name === part)) return one;
	const isHeld = part.startsWith("hand");
	const bone = isHeld ? beginsAt(data, part) : standsAt(data.bones, part);
	return one.with(CarriedThing, {
		owner: ref(boneNode(owner, part)),
		place: within(bone, inSpaceOf(owner, one)),
		// What is held stays upright.
		turn: isHeld ? null : (one.angle ?? 0) - bone.angle * Math.sign(owner.scaleX ?? 1),
	});
}

/** Whose parts are places of the scene. */
const owners = new WeakMap<Thing, { who: string; part?: Landing["part"] }>();

/**
 * An unseen place over somebody is a part of him: however he stands, it goes along with his head or his body, whichever is
 * there, or with what he has in that hand.
 */
export function on(who: string, place: Thing, part?: Landing["part"]): Thing {
	owners.set(place, { who, part });
	return place;
}

/** Ties those places to the people of a scene. */
export function tieParts(things: readonly NodeSpec[]): void {
	for (const place of things) {
		const tie = place instanceof Thing && owners.get(place);
		if (!tie) continue;
		const owner = deepFind(things, tie.who);
		const data = owner instanceof Thing && dataOf(owner);
		if (!data) throw new Error(`"${place.name}" is a part of "${tie.who}", who isn't there`);
		const at = inSpaceOf(owner, place);
		const { part = at.y > beginsAt(data, "head").y ? "head" : "body" } = tie;
		const bone = beginsAt(data, part);
		place.with(CarriedThing, {
			owner: ref(boneNode(owner, part)),
			place: within(bone, at),
			scale: 1 / Math.abs(bone.scaleY * (owner.scaleY ?? 1)),
		});
	}
}

/** Where a thing of the scene lies, seen from between somebody's feet. */
const inSpaceOf = ({ x = 0, y = 0, scaleX = 1, scaleY = 1 }: Thing, one: Thing): Point => ({
	x: ((one.x ?? 0) - x) / scaleX,
	y: ((one.y ?? 0) - y) / scaleY,
});

/** How large the body of a figure is, against the plain one. */
export const bodySizeOf = (owner: Thing): number =>
	dataOf(owner)?.bones.find(({ name }) => name === "hip")?.scaleX ?? 1;

/** The fingers of a hand, as its figure draws them around what it holds itself; nothing if it has none. */
export const fingersOf = (owner: Thing, hand: "L" | "R") =>
	dataOf(owner)?.slots.find(({ name }) => name === `grip${hand}`);

/** Fingers of somebody lie over what the scene has put into his hand, and go along with it. */
export function closesOn(fingers: Thing, owner: Thing, hand: "L" | "R"): Thing {
	return fingers.with(CarriedThing, { owner: ref(boneNode(owner, `grip${hand}`)), turn: 0, isLimb: true });
}

/** The fingers of one hand or of both, as they lie over what stands before somebody, and what he only seems to hold otherwise. */
export function fingersOver(who: Thing, hand?: "L" | "R"): Thing[] {
	if (!hand) return [...fingersOver(who, "L"), ...fingersOver(who, "R")];
	const { picture } = fingersOf(who, hand) ?? {};
	return picture ? [closesOn(thing("", picture).scaled(who.scaleX ?? 1), who, hand)] : [];
}

/** Hangs a thing on somebody's bone, at a place in his own space as he stands. */
function hang(one: Thing, owner: Thing, place: Point, part?: string): void {
	const bones = dataOf(owner)?.bones ?? [];
	const head = standsAt(bones, "head");
	const isOnFace = part === "face" && bones.some((bone) => bone.name === MIDDLE_OF_FACE);
	const name = isOnFace ? MIDDLE_OF_FACE : (part ?? (place.y > head.y ? "head" : "body"));
	const bone = standsAt(bones, name);
	const { x, y } = within(bone, place);
	one.at(x, y);
	one.scaled(1 / bone.scaleX, 1 / bone.scaleY).turned((one.angle ?? 0) - bone.angle);
	boneNode(owner, name).holding(one);
}

/** The node in somebody that goes along with a bone. */
const boneNode = (owner: Thing, name: string): Thing =>
	["BONE_NODES", "BONE:root", `BONE:${name}`].reduce((parent, child) => {
		const known = parent.children.find((one) => one.name === child);
		if (known instanceof Thing) return known;
		const made = group(child);
		parent.holding(made);
		return made;
	}, owner);

type Place = Required<Omit<BoneData, "name" | "parent" | "skew">>;

/** Where a bone is when its figure begins to do what it does at first. */
function beginsAt(data: SkeletonData, name: string): Place {
	const rig = rigOf(data);
	rig.pose(data.motions.idle ?? null, 0);
	return rig.placeSeenFrom(rig.bonePlace(name), -1) ?? standsAt(data.bones, name);
}

/** Where a bone is while its figure stands. */
function standsAt(bones: readonly BoneData[], name: string): Place {
	const bone = bones.find((one) => one.name === name);
	if (!bone) return { x: 0, y: 0, angle: 0, scaleX: 1, scaleY: 1 };
	const from = standsAt(bones, bone.parent ?? "");
	const { x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1 } = bone;
	const turn = (from.angle * Math.PI) / 180;
	const [right, up] = [x * from.scaleX, y * from.scaleY];
	return {
		x: from.x + right * Math.cos(turn) - up * Math.sin(turn),
		y: from.y + right * Math.sin(turn) + up * Math.cos(turn),
		angle: from.angle + angle,
		scaleX: from.scaleX * scaleX,
		scaleY: from.scaleY * scaleY,
	};
}
