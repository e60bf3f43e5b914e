import type { Picture } from "../assets/picture";
import { clock } from "../core/clock";
import { between, WHITE } from "../core/colors";
import { Component } from "../core/component";
import { engine } from "../core/engine";
import type { Point } from "../core/geometry";
import { held } from "../core/held";
import { guard } from "../core/log";
import type { Node } from "../core/node";
import { Roll } from "../core/roll";
import { TINY } from "../core/timers";
import { AnimationRun, isDue, numberOf } from "./AnimationRun";
import type { Bend } from "./bend";
import type { Dress, MotionData, SkeletonData } from "./data";
import { type Matrix, type Rig, rigOf } from "./rig";
import type { Turn } from "./turn";

/** A picture of a figure in its present pose: the matrix takes a point measured from the picture's middle to the node. */
export interface PosedSlot extends Matrix {
	/** The name of the slot, and which one of all slots it is. */
	name: string;
	index: number;
	picture: Picture;
	/** 0 to 1. */
	opacity: number;
	/** Its lower part lies elsewhere. */
	bend?: Bend;
	/** How much of the figure's shade lies on it, wherever it is. */
	shaded?: number;
	/** It is turned aside. */
	turn?: Turn;
}

/** The share of a figure's height that is shaded: its head isn't. */
const SHADED = 0.66;
/** Light falls from the upper left: what lies so far to the right, as a share of that height, is shaded by so much. */
const FAR = { from: 0.12, shaded: 0.9 } as const;

const DEFAULT_SKIN = "default";

/**
 * A figure that plays named animations. Their lengths and events drive the game, whether or not anybody looks;
 * a pose is worked out only when it is drawn or when nodes hang on its bones.
 *
 * Nodes hang on bones beneath the child "BONE_NODES": there "BONE:root", and in it "BONE:" + bone.
 */
export class Skeleton extends Component {
	/** What a copy takes along. */
	static readonly settings: readonly string[] = ["data", "skin"];

	/** Called at the end of every pass of whatever plays then. One slot: a new listener replaces the old one. */
	onComplete: (() => void) | null = null;
	/** Called with the name of each event. One slot, too. */
	onEvent: ((name: string) => void) | null = null;
	/** Holds the figure in its place. An animation started meanwhile shows its first moment. */
	paused = false;
	/** How fast time runs for the figure; 0 freezes it. */
	timeScale = 1;

	#facing: Readonly<Point> | undefined;
	/** Whether its node was mirrored in the present pose. */
	#isMirrored = false;
	#shade = WHITE;
	/** From there on upwards the present pose has no shade: who lies has none. */
	#top = 0;
	#data: SkeletonData | null = null;
	#rig: Rig | null = null;
	#run: AnimationRun | null = null;
	#animation = "";
	#loop = false;
	#skin = DEFAULT_SKIN;
	#dress: Dress = {};
	/** What a motion has left in the figure's hands. */
	#kept = new Map<string, Picture | null>();
	/** Slots whose picture a script has changed. */
	#worn = new Map<string, Picture | null>();
	#posed: readonly PosedSlot[] = [];
	/** Where each pose is written that comes only once. */
	#slots: PosedSlot[] = [];
	/** The poses of a slow motion that goes round and round, by their number: they are worked out once. */
	#round = new Map<number, readonly PosedSlot[]>();
	#isPosed = false;
	#isFollowed = false;

	/** The light at the figure's feet, as a colour that multiplies theirs: none of it is left at the head. */
	get shade(): number {
		return this.#shade;
	}
	set shade(value: number) {
		if (value === this.#shade) return;
		this.#shade = value;
		this.redraw();
	}

	/**
	 * Where it looks, whatever it does: -1 is to the left or down, 1 to the right or up. Without a value it looks where its
	 * motion has it.
	 */
	get facing(): Readonly<Point> | undefined {
		return this.#facing;
	}
	set facing(value: Readonly<Point> | undefined) {
		if (value?.x === this.#facing?.x && value?.y === this.#facing?.y) return;
		this.#facing = value;
		this.#renew();
	}

	/** How much of the shade lies on a part of the present pose. */
	shadeOn({ x, y, shaded }: PosedSlot): number {
		if (!this.#top) return WHITE;
		if (shaded !== undefined) return between(this.#shade, WHITE, 1 - shaded);
		// However far somebody leans, his head stays clear.
		if (y >= this.#top) return WHITE;
		const isFar = (this.#isMirrored ? -x : x) > this.#top * FAR.from;
		return between(this.#shade, WHITE, isFar ? Math.min(1 - FAR.shaded, y / this.#top) : y / this.#top);
	}

	/** The kind of figure. Exchanging it clears animation and skin. */
	get data(): SkeletonData | null {
		return this.#data;
	}
	set data(value: SkeletonData | null) {
		// A scene may name animation and skin before the figure.
		const first = this.#data === null && value !== null;
		const [animation, skin] = first ? [this.#animation, this.#skin] : ["", DEFAULT_SKIN];
		this.#data = value;
		this.#rig = value && rigOf(value);
		this.#run = null;
		this.#animation = "";
		this.#skin = DEFAULT_SKIN;
		this.#dress = {};
		this.#worn.clear();
		this.#kept.clear();
		this.skin = skin;
		this.animation = animation;
		this.#renew();
	}

	/** The name of the animation last started, for good. Writing it starts one; "" stands still in the setup pose. */
	get animation(): string {
		return this.#animation;
	}
	set animation(name: string) {
		if (this.#data && name !== "") {
			this.play(name, this.#loop);
			return;
		}
		this.#animation = name;
		this.#run = null;
		this.#renew();
	}

	/** Whether the animation begins again at its end. */
	get loop(): boolean {
		return this.#loop;
	}
	set loop(value: boolean) {
		this.#loop = value;
	}

	/** Starts an animation from its beginning. One that does not exist changes nothing and gives null. */
	play(name: string, loop = false): AnimationRun | null {
		const motion = this.#motion(name);
		if (!motion || !this.valid) return null;
		this.#keep();
		this.#loop = loop;
		this.#animation = name;
		this.#run = new AnimationRun(name, motion.suited?.(this.node) ?? motion);
		this.#renew();
		return this.#run;
	}

	/** Whether the figure does something that another animation would cut: once, and not over yet, or begun just now. */
	get isBusy(): boolean {
		const run = this.#run;
		return !!run && !run.ended && (!this.#loop || run.born === clock.frame);
	}

	/** Whether the figure knows an animation. */
	has(name: string): boolean {
		return this.#motion(name) !== null;
	}

	/**
	 * The clothes that the figure wears, by name; several with spaces between them, the last one on top. One that does not
	 * exist changes nothing.
	 */
	get skin(): string {
		return this.#skin;
	}
	set skin(name: string) {
		if (this.#data && !this.hasSkin(name)) return;
		this.#skin = name;
		const before = this.#dress;
		this.#dress = dressOf(this.#data, name.split(" "));
		for (const slot of this.#kept.keys()) if (this.#dress[slot] !== before[slot]) this.#kept.delete(slot);
		this.#renew();
	}

	/** The names of all skins, in order. */
	get skins(): readonly string[] {
		const names = Object.keys(this.#data?.skins ?? {});
		return names.includes(DEFAULT_SKIN) ? names : [DEFAULT_SKIN, ...names];
	}

	/** Whether the figure has such clothes. */
	hasSkin(name: string): boolean {
		const { skins } = this;
		return name.split(" ").every((part) => skins.includes(part));
	}

	/** Puts something on, over what the figure wears already. */
	wear(skin: string): void {
		if (this.#data && !this.hasSkin(skin)) return;
		this.takeOff(skin);
		this.skin = `${this.#skin} ${skin}`;
	}

	/** Takes something off again. */
	takeOff(skin: string): void {
		const left = this.#skin.split(" ").filter((part) => part !== skin);
		this.skin = left.join(" ") || DEFAULT_SKIN;
	}

	/** Empties a slot; it stays so whatever plays later. */
	clearSlot(slot: string): void {
		this.#worn.set(slot, null);
		this.#renew();
	}

	/** Puts into a slot what the same slot of another figure holds. */
	copySlot(slot: string, from: Skeleton): void {
		this.#worn.set(slot, from.#picture(slot));
		this.#renew();
	}

	/** Empties the hands of what earlier motions have left there. */
	letGo(): void {
		this.#kept.clear();
		this.#renew();
	}

	/**
	 * Remembers what the figure wears, holds and does: the function that it gives puts that back, and the figure goes on from where it
	 * was cut short.
	 */
	remember(): () => void {
		const { skin, animation, loop, onComplete } = this;
		const [run, kept, worn] = [this.#run, new Map(this.#kept), new Map(this.#worn)];
		return () => {
			this.skin = skin;
			this.onComplete = onComplete;
			[this.#run, this.#animation, this.#loop] = [run, animation, loop];
			[this.#kept, this.#worn] = [new Map(kept), new Map(worn)];
			this.#renew();
		};
	}

	/** Ends the animation and goes back to the pose and the pictures that the figure begins with. */
	toSetupPose(): void {
		this.#run = null;
		this.#worn.clear();
		this.#kept.clear();
		this.#renew();
		this.follow();
	}

	/** The pictures of the present pose in drawing order. Read them before the figure moves on. */
	posed(): readonly PosedSlot[] {
		const isMirrored = this.node.scaleX < 0;
		if (isMirrored !== this.#isMirrored) {
			this.#isMirrored = isMirrored;
			this.#round.clear();
			this.#isPosed = false;
		}
		if (!this.#isPosed && this.#rig) {
			this.#isPosed = true;
			this.#posed = this.#pose(this.#rig);
			const top = SHADED * this.node.height;
			this.#top = this.#posed.some(({ y }) => y > top) ? top : 0;
		}
		return this.#posed;
	}

	#pose(rig: Rig): readonly PosedSlot[] {
		const run = this.#run;
		const number = run && this.#loop && run.passed ? numberOf(run) : null;
		const known = number !== null && this.#round.get(number);
		if (known) return known;
		const slots = number === null ? this.#slots : [];
		rig.facing = this.#facing;
		rig.isMirrored = this.#isMirrored;
		rig.pose(run?.motion ?? null, run?.seen ?? 0, this.#picture);
		let count = 0;
		let last = -1;
		for (let i = 0; i < rig.slots.length; i++) {
			const { name, withLast, shaded } = rig.data.slots[i];
			if (withLast && last !== i - 1) continue;
			const show = rig.slots[i];
			const picture = show.picture === undefined || this.#worn.has(name) ? this.#picture(name) : show.picture;
			if (!picture || show.opacity <= 0) continue;
			last = i;
			const slot = (slots[count] ??= {
				name,
				index: i,
				picture,
				opacity: 1,
				a: 1,
				b: 0,
				c: 0,
				d: 1,
				x: 0,
				y: 0,
			});
			slot.name = name;
			slot.index = i;
			slot.picture = picture;
			slot.opacity = show.opacity;
			slot.shaded = shaded;
			rig.slotMatrix(i, slot);
			slot.bend = rig.slotBend(i);
			slot.turn = rig.slotTurn(i);
			count++;
		}
		slots.length = count;
		if (number !== null) this.#round.set(number, slots);
		return slots;
	}

	override onEnable(): void {
		figures.add(this);
		this.#isFollowed = false;
		this.follow();
	}

	override onDisable(): void {
		figures.remove(this);
	}

	/** Moves the animation on; the engine calls it in each frame. */
	advance(dt: number): void {
		const run = this.#run;
		if (!run || run.ended || run.born === clock.frame || this.paused || this.timeScale === 0) return;
		run.time += dt * this.timeScale;
		if (run.motion.pose && isDue(run, this.#loop)) this.#moveOn();
		if (!this.#tellEvents(run)) return;
		const { length } = run.motion;
		if (run.time < length - TINY) return;
		const again = this.#loop;
		run.passed = true;
		run.ended = !again;
		run.time = !again ? length : length > TINY ? Math.max(0, run.time - length) % length : 0;
		if (again) run.nextEvent = 0;
		if (this.onComplete) guard(`the end of animation "${run.name}"`, this.onComplete);
		if (again && this.#plays(run)) this.#tellEvents(run);
	}

	/** Puts the nodes that hang on bones in their places; the engine calls it in each frame. */
	follow(): void {
		if (this.#isFollowed || !this.#rig) return;
		this.#isFollowed = true;
		const holder = this.node.child("BONE_NODES");
		if (!holder) return;
		this.#rig.facing = this.#facing;
		this.#rig.isMirrored = this.#isMirrored;
		this.#rig.pose(this.#run?.motion ?? null, this.#run?.seen ?? 0, this.#picture);
		placeBoneNodes(this.#rig, holder, -1);
	}

	#motion(name: string): MotionData | null {
		const motions = this.#data?.motions;
		return motions && Object.hasOwn(motions, name) ? motions[name] : null;
	}

	/** What a slot holds apart from what a motion shows there. */
	readonly #picture = (name: string): Picture | null => {
		let shown = this.#worn.get(name);
		if (shown === undefined) shown = this.#kept.get(name);
		if (shown === undefined) shown = this.#dress[name];
		return shown === undefined ? (this.#rig?.own(name) ?? null) : shown;
	};

	/** Another motion begins: what this one has left in the figure's hands stays there. */
	#keep(): void {
		const { motion } = this.#run ?? {};
		if (!motion?.keeps) return;
		this.#rig?.pose(motion, motion.length, this.#picture);
		for (const slot of motion.keeps) {
			const shown = this.#rig?.slots[this.#rig.slotPlace(slot)]?.picture;
			if (shown !== undefined) this.#kept.set(slot, shown);
		}
	}

	/** Whether this run still goes on: a listener may have started another one or hidden the figure. */
	#plays(run: AnimationRun): boolean {
		return this.#run === run && this.life.on;
	}

	/** Tells the events up to the present moment; false when a listener has ended or halted the run. */
	#tellEvents(run: AnimationRun): boolean {
		while (run.nextEvent < run.events.length) {
			const { time, name } = run.events[run.nextEvent];
			if (Math.min(time, run.motion.length) > run.time + TINY) break;
			run.nextEvent++;
			if (run.onEvent) guard(`the event "${name}"`, run.onEvent, name);
			if (this.onEvent) guard(`the event "${name}"`, this.onEvent, name);
			if (!this.#plays(run)) return false;
		}
		return true;
	}

	/** It does something else, or wears something else. */
	#renew(): void {
		this.#round.clear();
		this.#moveOn();
	}

	#moveOn(): void {
		this.#isPosed = false;
		this.#isFollowed = false;
		this.redraw();
	}
}

/** What a figure shows that wears these skins, one over the other. */
function dressOf(data: SkeletonData | null, names: readonly string[]): Dress {
	const skins = names.filter((name) => data?.skins?.[name]);
	if (skins.length > 1 && data?.combine) return data.combine(skins);
	return Object.assign({}, ...skins.map((name) => data?.skins?.[name]));
}

const BONE = "BONE:";

function placeBoneNodes(rig: Rig, holder: Node, from: number): void {
	for (const node of holder.children) {
		if (!node.name.startsWith(BONE)) continue;
		const bone = rig.bonePlace(node.name.slice(BONE.length));
		const place = bone < 0 ? null : rig.placeSeenFrom(bone, from);
		if (place) {
			node.setPosition(place.x, place.y);
			node.angle = place.angle;
			node.scaleX = place.scaleX;
			node.scaleY = place.scaleY;
		}
		placeBoneNodes(rig, node, bone < 0 ? from : bone);
	}
}

const figures = new Roll<Skeleton>();
const advance = (figure: Skeleton, dt: number) => {
	if (!held.has(figure.node)) figure.advance(dt);
};
const follow = (figure: Skeleton) => figure.follow();

engine.during("animation", (dt) => {
	figures.each(advance, dt);
	figures.each(follow, dt);
});
