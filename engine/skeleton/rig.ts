import type { Picture } from "../assets/picture";
import type { Point } from "../core/geometry";
import { report } from "../core/log";
import type { Bend } from "./bend";
import type { MotionData, Pose, SkeletonData } from "./data";
import type { Turn } from "./turn";

const RADIANS = Math.PI / 180;

/** A place in a figure's space: x' = a·x + c·y + x, y' = b·x + d·y + y; y upwards. */
export interface Matrix {
	a: number;
	b: number;
	c: number;
	d: number;
	x: number;
	y: number;
}

/** A bone's place relative to its parent. */
export interface BonePlace {
	x: number;
	y: number;
	angle: number;
	scaleX: number;
	scaleY: number;
	/** Degrees by which what stands upright on it leans over. */
	skew?: number;
}

/** Two bones that stand so alike bend nothing that one could see. */
const STRAIGHT = 0.012;
const isNear = (x: number, toX: number, y: number, toY: number) =>
	Math.abs(x - toX) + Math.abs(y - toY) < STRAIGHT;

/** What a motion shows in a slot; undefined leaves the picture as it is. */
interface SlotShow {
	picture: Picture | null | undefined;
	opacity: number;
}

function multiply(out: Matrix, m: Matrix, place: BonePlace): void {
	const { x, y, angle, skew } = place;
	// Most stand upright.
	const cos = angle === 0 ? 1 : Math.cos(angle * RADIANS);
	const sin = angle === 0 ? 0 : Math.sin(angle * RADIANS);
	out.x = m.a * x + m.c * y + m.x;
	out.y = m.b * x + m.d * y + m.y;
	const a = cos * place.scaleX;
	const b = sin * place.scaleX;
	const up = skew ? (angle + skew) * RADIANS : 0;
	const c = (skew ? -Math.sin(up) : -sin) * place.scaleY;
	const d = (skew ? Math.cos(up) : cos) * place.scaleY;
	const { a: ma, b: mb, c: mc, d: md } = m;
	out.a = ma * a + mc * b;
	out.b = mb * a + md * b;
	out.c = ma * c + mc * d;
	out.d = mb * c + md * d;
}

const ORIGIN: Matrix = { a: 1, b: 0, c: 0, d: 1, x: 0, y: 0 };

/**
 * The bones of a kind of figure, ready to be posed. All figures of one kind share it: read what a pose gives
 * before the next one is asked for.
 */
export class Rig implements Pose {
	readonly slots: readonly SlotShow[];

	/** Of the figure that is posed now. */
	facing: Readonly<Point> | undefined;
	isMirrored = false;

	private readonly parents: readonly number[];
	private readonly setup: readonly BonePlace[];
	private readonly places: readonly BonePlace[];
	private readonly matrices: readonly Matrix[];
	/** How far each bone is turned aside. */
	private readonly asides: number[];
	private readonly boneIndex = new Map<string, number>();
	private readonly slotIndex = new Map<string, number>();
	private readonly slotBones: readonly number[];
	private has: (slot: string) => Picture | null = (slot) => this.own(slot);
	private readonly slotPlaces: readonly BonePlace[];

	constructor(readonly data: SkeletonData) {
		data.bones.forEach((bone, i) => {
			this.boneIndex.set(bone.name, i);
		});
		data.slots.forEach((slot, i) => {
			this.slotIndex.set(slot.name, i);
		});
		this.parents = data.bones.map((bone) => this.bonePlace(bone.parent ?? ""));
		this.setup = data.bones.map(({ x = 0, y = 0, angle = 0, scaleX = 1, scaleY = 1, skew = 0 }) => ({
			x,
			y,
			angle,
			scaleX,
			scaleY,
			skew,
		}));
		this.places = this.setup.map((place) => ({ ...place }));
		this.matrices = data.bones.map(() => ({ ...ORIGIN }));
		this.asides = data.bones.map(() => 0);
		this.slots = data.slots.map(() => ({ picture: undefined, opacity: 1 }));
		this.slotBones = data.slots.map((slot) => this.bonePlace(slot.bone));
		this.slotPlaces = data.slots.map(({ x = 0, y = 0, angle = 0 }) => ({
			x,
			y,
			angle,
			scaleX: 1,
			scaleY: 1,
		}));
	}

	/** Puts the bones where a motion has them at a moment; without one, in the setup pose. `has` tells what the figure wears. */
	pose(motion: MotionData | null, time: number, has = (slot: string) => this.own(slot)): void {
		this.has = has;
		const { places, setup, matrices } = this;
		for (let i = 0; i < places.length; i++) {
			const [place, bone] = [places[i], setup[i]];
			place.x = bone.x;
			place.y = bone.y;
			place.angle = bone.angle;
			place.scaleX = bone.scaleX;
			place.scaleY = bone.scaleY;
			place.skew = bone.skew;
			this.asides[i] = 0;
		}
		for (const slot of this.slots) {
			slot.picture = undefined;
			slot.opacity = 1;
		}
		try {
			motion?.pose?.(Math.min(time, motion.length), this);
		} catch (error) {
			report(`error in a motion of "${this.data.name}":`, error);
		}
		for (let i = 0; i < places.length; i++) {
			const parent = this.parents[i];
			multiply(matrices[i], parent < 0 ? ORIGIN : matrices[parent], places[i]);
		}
	}

	bone(name: string, change: Partial<BonePlace> & { aside?: number }): void {
		const index = this.boneIndex.get(name);
		if (index === undefined) return;
		const place = this.places[index];
		place.x += change.x ?? 0;
		place.y += change.y ?? 0;
		place.angle += change.angle ?? 0;
		place.scaleX *= change.scaleX ?? 1;
		place.scaleY *= change.scaleY ?? 1;
		if (change.skew) place.skew = (place.skew ?? 0) + change.skew;
		this.asides[index] += change.aside ?? 0;
	}

	picture(slot: string, picture: Picture | null): void {
		const show = this.slots[this.slotPlace(slot)];
		if (show) show.picture = picture;
	}

	worn(slot: string): Picture | null {
		return this.has(slot);
	}

	/** What a slot shows as long as nobody changes it. */
	own(slot: string): Picture | null {
		return this.data.slots[this.slotPlace(slot)]?.picture ?? null;
	}

	fade(slot: string, opacity: number): void {
		const show = this.slots[this.slotPlace(slot)];
		if (show) show.opacity = opacity;
	}

	/** The index of a bone, or -1. "root" is the first bone, whatever the figure calls it. */
	bonePlace(name: string): number {
		return this.boneIndex.get(name) ?? (name === "root" && this.data.bones.length > 0 ? 0 : -1);
	}

	/** The index of a slot, or -1. */
	slotPlace(name: string): number {
		return this.slotIndex.get(name) ?? -1;
	}

	/** Where the picture of a slot lies in the pose. */
	slotMatrix(slot: number, out: Matrix): void {
		multiply(out, this.matrices[this.slotBones[slot]] ?? ORIGIN, this.slotPlaces[slot]);
	}

	/** How the picture of a slot is bent in the pose, if it is. */
	slotBend(slot: number): Bend | undefined {
		const { bends, y = 0 } = this.data.slots[slot];
		if (!bends) return undefined;
		const [own, other] = [this.matrices[this.slotBones[slot]], this.matrices[this.bonePlace(bends.with)]];
		if (!other || (isNear(own.a, other.a, own.b, other.b) && isNear(own.c, other.c, own.d, other.d)))
			return undefined;
		const foot = { ...ORIGIN };
		const place = this.slotPlaces[slot];
		multiply(foot, other, bends.joint ? { ...place, y: place.y + bends.joint } : place);
		return {
			foot,
			from: bends.from - y,
			to: bends.to - y,
			isJoint: bends.joint !== undefined,
		};
	}

	/** How the picture of a slot is turned aside, if it is. */
	slotTurn(slot: number): Turn | undefined {
		const { round, x = 0 } = this.data.slots[slot];
		const by = round ? this.asides[this.slotBones[slot]] : 0;
		return by && round ? { by, half: round, middle: -x } : undefined;
	}

	/** Where a bone lies in the pose as another one (-1: the figure itself) sees it; null when that one is squashed flat. */
	placeSeenFrom(bone: number, from: number): BonePlace | null {
		if (this.parents[bone] === from) return this.places[bone];
		const m = this.matrices[bone];
		const f = this.matrices[from] ?? ORIGIN;
		const size = f.a * f.d - f.b * f.c;
		if (size === 0) return null;
		const a = (f.d * m.a - f.c * m.b) / size;
		const b = (f.a * m.b - f.b * m.a) / size;
		const c = (f.d * m.c - f.c * m.d) / size;
		const d = (f.a * m.d - f.b * m.c) / size;
		const x = m.x - f.x;
		const y = m.y - f.y;
		const scaleX = Math.hypot(a, b);
		return {
			x: (f.d * x - f.c * y) / size,
			y: (f.a * y - f.b * x) / size,
			angle: Math.atan2(b, a) / RADIANS,
			scaleX,
			scaleY: scaleX === 0 ? Math.hypot(c, d) : (a * d - b * c) / scaleX,
		};
	}
}

const rigs = new WeakMap<SkeletonData, Rig>();

/** The shared rig of a kind of figure. */
export function rigOf(data: SkeletonData): Rig {
	let rig = rigs.get(data);
	if (!rig) {
		rig = new Rig(data);
		rigs.set(data, rig);
	}
	return rig;
}
