import { Label, type Node, type Skeleton, tween } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { Drag } from "../../toolkit/drags";
import { Panning } from "../../toolkit/Panning";
import { isNews } from "../../toolkit/worthSeeing";
import { type Lines, parted } from "./lines";

/** What a scene that is played can do with its level. */
export interface Stage {
	say(...lines: Lines): void;
	/** Says lines that only answer a move: the last one doesn't stand for long. */
	answer(...lines: Lines): void;
	hear(id: number, done?: () => void): void;
	figure(name: string): Skeleton | null | undefined;
	playSpine(skeleton: Skeleton | null | undefined, name: string, loop?: boolean, done?: () => void): void;
	/** Plays an effect. */
	effect(name: string): void;
	/** Plays a sound quietly behind the lines, unless the scene has an effect at that moment. */
	aside(name: string): void;
	/** A node of the scene, by its name or path; whatever a cue changes is asked for here. */
	thing(path: string | Node): Node | null;
	after(seconds: number, fn: () => void): void;
	/** Hides the bubbles. */
	quiet(): void;
	/** Gives the player so many seconds; null takes the limit away. */
	hurry(seconds: number | null, late?: Cues): void;
}

/**
 * One thing that happens in a scene. It hands on to the next one, at once or when it is over, surely and once: also
 * when a line is cut short or another animation takes over.
 */
export type Cue = (stage: Stage, next: () => void) => void;

/** A scene: `[loop("nan", "4264_13"), say(12), wait(3)]`. */
export type Cues = readonly Cue[];

/** Plays a scene, cue after cue, and then does what follows. */
export function playCues(cues: Cues, stage: Stage, done: () => void): void {
	const [first, ...rest] = cues;
	if (first) first(stage, () => playCues(rest, stage, done));
	else done();
}

/** A cue that takes no time. */
const at =
	(fn: (stage: Stage) => void): Cue =>
	(stage, next) => {
		fn(stage);
		next();
	};

/** Cues that only change how the scene looks. */
const looks = new WeakSet<Cue>();

const look = (fn: (stage: Stage) => void): Cue => {
	const cue = at(fn);
	looks.add(cue);
	return cue;
};

/** Parts a scene into what only puts things in their places for it, and what happens then. */
export function partedAtStart(cues: Cues): readonly [before: Cues, then: Cues] {
	const first = cues.findIndex((cue) => !looks.has(cue));
	return first < 0 ? [cues, []] : [cues.slice(0, first), cues.slice(first)];
}

/** Calls the level. */
export const run = (fn: () => void): Cue => at(fn);

/** Lets so many seconds pass. */
export const wait =
	(seconds: number): Cue =>
	(stage, next) =>
		stage.after(seconds, next);

// ---- lines

/** Says lines, one after the other, to the end. The last one stands until the next line or the player's next move. */
export const say =
	(...ids: readonly number[]): Cue =>
	(stage, next) =>
		stage.say(...ids, next);

/** Says lines that only answer what the player has done: the last one goes after some seconds, unless it asks something. */
export const answer =
	(...ids: readonly number[]): Cue =>
	(stage, next) =>
		stage.answer(...ids, next);

/** Says a line beside a motion, which the usual way of speaking would end. */
export const saying = (figure: string, animation: string, id: number): Cue =>
	together([say(id)], [loop(figure, animation)]);

/** Lets a line be heard without a bubble while the scene goes on. */
export const hear = (id: number): Cue => at((stage) => stage.hear(id));

/** Lets a line be heard without a bubble, to its end. */
export const hearOut =
	(id: number): Cue =>
	(stage, next) =>
		stage.hear(id, next);

/** Plays an effect. */
export const sound = (name: string): Cue => at((stage) => stage.effect(name));

/** Lets something be heard quietly behind the lines, unless the scene has an effect at that moment. */
export const aside = (name: string): Cue => at((stage) => stage.aside(name));

// ---- figures

/** Lets a figure do something again and again. */
export const loop = (figure: string, animation: string): Cue =>
	look((stage) => stage.playSpine(stage.figure(figure), animation, true));

/** Lets a figure begin something that it does once, and perhaps what it loops afterwards; the scene goes on. */
export const start = (figure: string, animation: string, afterwards?: string): Cue =>
	at((stage) => {
		const skeleton = stage.figure(figure);
		stage.playSpine(skeleton, animation, false, () => {
			if (afterwards) stage.playSpine(skeleton, afterwards, true);
		});
	});

/** Lets a figure do something once, to its end. */
export const once =
	(figure: string, animation: string): Cue =>
	(stage, next) => {
		const skeleton = stage.figure(figure);
		stage.playSpine(skeleton, animation);
		stage.after(skeleton?.data?.motions[animation]?.length ?? 0, next);
	};

/** Puts something on a figure, over what it wears already. */
export const wear = (figure: string, skin: string): Cue => look((stage) => stage.figure(figure)?.wear(skin));

/** Takes something off a figure again. */
export const takeOff = (figure: string, skin: string): Cue =>
	look((stage) => stage.figure(figure)?.takeOff(skin));

/** Dresses a figure in these clothes and nothing else. */
export const dress = (figure: string, skin: string): Cue =>
	look((stage) => {
		const skeleton = stage.figure(figure);
		if (skeleton) skeleton.skin = skin;
	});

/** Takes away the shadow of a figure that leaves the ground: it would hang in the air with it. */
export const offGround = (figure: string): Cue => look((stage) => stage.figure(figure)?.clearSlot("shadow"));

// ---- things of the scene, by names or paths

const switched = (paths: readonly string[], active: boolean): Cue =>
	look((stage) => {
		for (const path of paths) {
			const node = stage.thing(path);
			if (!node) continue;
			if (active && !node.active) isNews(node);
			node.active = active;
		}
	});

/** Shows things. */
export const show = (...paths: readonly string[]): Cue => switched(paths, true);

/** Shows things, one quickly after the other: what is dealt out, or shaken out of a sleeve. */
export const showInTurn = (...paths: readonly string[]): Cue =>
	now(() => paths.flatMap((path) => [show(path), aside("pop"), wait(0.12)]));

/** Hides things. */
export const hide = (...paths: readonly string[]): Cue => switched(paths, false);

/** Shows one thing of a group, and nothing else of it: one head out of many. */
export const showOnly = (path: string): Cue =>
	look((stage) => {
		const node = stage.thing(path);
		for (const other of node?.parent?.children ?? []) {
			stage.thing(other);
			if (other === node && !other.active) isNews(other);
			other.active = other === node;
		}
	});

/** Shows the next thing of a group instead of the present one: dirt that gets less, a cup that fills. */
export const showNext = (group: string): Cue =>
	look((stage) => {
		const all = stage.thing(group)?.children ?? [];
		const present = all.findIndex(({ active }) => active);
		for (const [i, one] of all.entries()) {
			stage.thing(one);
			const isNext = i === Math.min(present + 1, all.length - 1);
			if (isNext && !one.active) isNews(one);
			one.active = isNext;
		}
	});

/** Puts one thing of the scene in the place of another. */
export const swap = (gone: string, shown: string): Cue =>
	look((stage) => {
		for (const path of [gone, shown]) {
			const node = stage.thing(path);
			if (!node) continue;
			if (path === shown) isNews(node);
			node.active = path === shown;
		}
	});

/** Gives things of two looks their second one: a drawer that is open, a jar that is broken. */
export const turn = (...names: readonly string[]): Cue =>
	now(() => names.map((name) => swap(`${name} before`, `${name} after`)));

/** Lays things over everything beside them, the last one on top. */
export const front = (...paths: readonly string[]): Cue =>
	look((stage) => {
		for (const path of paths) {
			const node = stage.thing(path);
			const beside = node?.parent?.children ?? [];
			if (node) node.zIndex = Math.max(...beside.map(({ zIndex }) => zIndex));
			if (node) node.siblingIndex = beside.length - 1;
		}
	});

/** From now on a press is enough to give an item to a target that wants it. */
export const takesPress = (path: string): Cue =>
	at((stage) => {
		const drag = stage.thing(path)?.get(Drag);
		if (drag) drag.takesPress = true;
	});

/** From now on nobody takes these along: they stay where they have been brought. */
export const staysPut = (...paths: readonly string[]): Cue =>
	at((stage) => {
		for (const path of paths) {
			const node = stage.thing(path);
			node?.removeComponent(node.get(Drag));
		}
	});

/** Changes what stands on a thing. */
export const write = (path: string, text: string): Cue =>
	look((stage) => {
		const label = stage.thing(path)?.get(Label);
		if (label) label.text = text;
	});

/** What can change about a thing little by little. */
export type Values = Partial<Record<"x" | "y" | "angle" | "opacity" | "scale" | "scaleX" | "scaleY", number>>;

const change =
	(way: "by" | "to") =>
	(path: string, seconds: number, values: Values): Cue =>
	(stage, next) => {
		const node = stage.thing(path);
		// A tween begins in the next frame: a speaker would seem to leave until then, and lose the bubble.
		if (node && way === "to" && !seconds) Object.assign(node, values);
		else if (node) tween(node)[way](seconds, values).start();
		stage.after(seconds, next);
	};

/** Changes a thing by so much within so many seconds; the scene waits for it. */
export const moveBy = change("by");

/** Brings a thing to a place, an opacity or a size within so many seconds; the scene waits for it. */
export const moveTo = change("to");

/** Brings several things to their places at once, each as `moveTo` does: `moveAll(0.6, { nan: { x: -150 }, nv: { x: 165 } })`. */
export const moveAll = (seconds: number, places: Readonly<Record<string, Values>>): Cue =>
	together(...Object.entries(places).map(([path, values]) => [moveTo(path, seconds, values)]));

/** Brings a thing to where another one is, however deep both lie; the scene waits for it. */
export const moveOnto =
	(path: string, place: string, seconds: number): Cue =>
	(stage, next) => {
		const [node, target] = [stage.thing(path), stage.thing(place)];
		if (node?.parent && target) tween(node).to(seconds, node.parent.toLocal(target.toWorld())).start();
		stage.after(seconds, next);
	};

/** Throws a thing from one place of the scene at another: it points to where it flies, and stays where it hits. */
export const hurl =
	(path: string, from: string, at: string, seconds = 0.35): Cue =>
	(stage, next) => {
		const [node, thrower, target] = [path, from, at].map((name) => stage.thing(name));
		if (node?.parent && thrower && target) {
			const middle = (one: Node) => ({
				x: (0.5 - one.anchorX) * one.width,
				y: (0.5 - one.anchorY) * one.height,
			});
			const start = node.parent.toLocal(thrower.toWorld(middle(thrower)));
			const end = node.parent.toLocal(target.toWorld(middle(target)));
			const side = Math.sign(end.x - start.x) || 1;
			const angle = (Math.atan2((end.y - start.y) * side, Math.abs(end.x - start.x)) * 180) / Math.PI;
			Object.assign(node, { ...start, active: true, angle, scaleX: Math.abs(node.scaleX) * side });
			tween(node).to(seconds, end).start();
		}
		stage.after(seconds, next);
	};

/** Moves a map that is larger than the screen until a thing of it can be seen; the scene waits for it. */
export const lookAt =
	(path: string, seconds = 0.6): Cue =>
	(stage, next) => {
		const node = stage.thing(path);
		const map = node ? Panning.of(node) : null;
		if (node) map?.lookAt(node, seconds);
		stage.after(map ? seconds : 0, next);
	};

/** Seconds for which another part of the map is shown. */
const GLANCE = 1;

/** Shows a thing for a moment; then the map lies as it lay before. */
export const glanceAt = (path: string): Cue =>
	at((stage) => {
		const node = stage.thing(path);
		if (node) Panning.of(node)?.glanceAt(node, 0.5, GLANCE);
	});

/** The same as `lookAt`, but nothing moves under the finger while enough of it is in sight. */
export const keepInSight = (path: string): Cue =>
	now((stage) => {
		const node = stage.thing(path);
		return node && Panning.of(node)?.isCutOff(node, 0.25) ? [lookAt(path)] : [];
	});

/** Seconds in which a view opens or closes. */
const VIEW = 0.2;

/** What keeps touches away from the scene while a view lies over it. */
export const BESIDE_VIEW = "beside view";

/** Opens something over the scene, a thing of `view`: a letter, a telephone's screen. Until it is closed nothing else can be touched. */
export const openView = (path: string): Cue =>
	now(() => [
		at((stage) => stage.quiet()),
		moveTo(path, 0, { scale: 0.1 }),
		show(path, `${path}/${BESIDE_VIEW}`),
		moveTo(path, VIEW, { scale: 1 }),
	]);

/** Closes it again: what lies beneath can be touched at once. */
export const closeView = (path: string): Cue =>
	now(() => [hide(`${path}/${BESIDE_VIEW}`), moveTo(path, VIEW, { scale: 0.1 }), hide(path)]);

/** Lets the colour run over a line of a song, a thing of `lyrics`, with all its words; the scene waits for it. */
export const sing =
	(path: string, seconds: number): Cue =>
	(stage, next) => {
		const line = stage.thing(path);
		for (const [name, isThere] of [["asked", false] as const, ["whole", true] as const]) {
			const words = line?.child(name);
			if (words) words.active = isThere;
		}
		const colour = line?.child("sung");
		if (colour) {
			Object.assign(colour, { active: true, width: 0 });
			tween(colour).to(seconds, { width: colour.children[0].width }).start();
		}
		stage.after(seconds, next);
	};

// ---- the whole picture

/** Seconds that a sheet needs to cover the scene, for which nothing is seen, and that the sheet needs to go. */
const COVER = { comes: 1, holds: 0.5, goes: 1 };

const covered =
	(color: number, cues: Cues, { comes, holds, goes } = COVER): Cue =>
	(stage, next) => {
		const sheet = stage.thing("sheet");
		if (sheet) Object.assign(sheet, { active: true, opacity: 0, color });
		stage.quiet();
		playCues(
			[
				moveTo("sheet", comes, { opacity: 255 }),
				wait(holds),
				...cues,
				at(() => stage.quiet()),
				moveTo("sheet", goes, { opacity: 0 }),
				hide("sheet"),
			],
			stage,
			next,
		);
	};

/** Changes the scene unseen: a white sheet covers it, the cues are played, and it comes back. Who speaks can be read. */
export const unseen = (...cues: Cues): Cue => covered(0xffffff, cues);

/** The same with a sheet that takes other times. */
export const unseenFor = (times: Partial<typeof COVER>, ...cues: Cues): Cue =>
	covered(0xffffff, cues, { ...COVER, ...times });

/** The same in the dark: time goes by, or the light is off. */
export const inTheDark = (...cues: Cues): Cue => covered(0x1d1826, cues);

/** How far away the large hand waits. */
const AWAY = 1300;

/**
 * The large hand of the scene ("zhua") comes from above, takes a figure, or several, and is gone with them. Without a
 * name it takes whatever it is over.
 */
export const grab =
	(...paths: readonly string[]): Cue =>
	(stage, next) => {
		const hand = stage.thing("zhua");
		const caught = paths.map((path) => stage.thing(path)).filter((one): one is Node => !!one);
		if (!hand?.parent) {
			next();
			return;
		}
		const [first] = caught;
		const hold = first
			? hand.parent.toLocal(first.toWorld({ x: 0, y: (0.75 - first.anchorY) * first.height }))
			: hand.position;
		hand.active = true;
		hand.setPosition(hold.x, hold.y + AWAY);
		GameApp.audioManager.playEffect("whoosh");
		tween(hand).to(0.35, hold).wait(0.25).by(0.5, { y: AWAY }).start();
		stage.after(0.6, () => {
			for (const one of caught) tween(one).by(0.5, { y: AWAY }).start();
		});
		stage.after(1.2, next);
	};

// ---- time

/** Gives the player so many seconds, until `relax`; then the level is lost with this scene. */
export const hurry = (seconds: number, ...late: Cues): Cue => at((stage) => stage.hurry(seconds, late));

/** Takes that limit away. */
export const relax: Cue = at((stage) => stage.hurry(null));

// ---- scenes in a scene

/** Plays a scene that is made when it is its turn: for one that depends on what has happened till then. */
export const now =
	(make: (stage: Stage) => Cues): Cue =>
	(stage, next) =>
		playCues(make(stage), stage, next);

/** Plays one of two scenes; which one is asked when it is its turn. */
export const either = (test: () => boolean, cues: Cues, otherwise: Cues = []): Cue =>
	now(() => (test() ? cues : otherwise));

/** Plays a scene while this one goes on. */
export const meanwhile = (...cues: Cues): Cue => at((stage) => playCues(cues, stage, () => {}));

/** Plays a scene without its lines: too much would be said at once. */
export const wordless =
	(...cues: Cues): Cue =>
	(stage, next) => {
		const skip: Stage["say"] = (...lines) => parted(lines).after?.();
		playCues(cues, { ...stage, say: skip, answer: skip }, next);
	};

/** Plays scenes side by side, and goes on when all of them are over. */
export const together =
	(...scenes: readonly Cues[]): Cue =>
	(stage, next) => {
		let open = scenes.length;
		for (const scene of scenes)
			playCues(scene, stage, () => {
				open--;
				if (!open) next();
			});
		if (!scenes.length) next();
	};
