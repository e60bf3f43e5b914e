import { levelIds } from "../../content/levelFiles";
import type { Component, Node, Point } from "../../engine";
import { bundles, distance, engine, topmost } from "../../engine";
import { GameApp, PlatformManager } from "../../game/scripts";
import type { LevelConfig } from "../../game/scripts/data/tables";
import type { LevelBase } from "../../game/scripts/frames/shared/LevelBase";
import { openLevel } from "../../game/scripts/screens/openLevel";
import { ResultPopup } from "../../game/scripts/screens/ResultPopup";
import { LARGE } from "../../game/scripts/toolkit/beneath";
import { Panning } from "../../game/scripts/toolkit/Panning";
import { HAND, isPutBack, SLIP } from "../../game/scripts/toolkit/touchLike";
import { WornThing } from "../../game/scripts/toolkit/WornThing";
import { chance, chanceOf, seedOf } from "./chance";
import { bootGame, popup, run, startTime, until } from "./game";
import { markPlaces } from "./marks";
import { aimAt, isStillSeen, middleSeen } from "./seen";
import { type Direction, drag, lift, moveTo, pointOf, press, swipe, tap } from "./touch";

/** How a level has ended. */
export interface Outcome {
	won: boolean;
	canRevive: boolean;
}

const outcomes: Outcome[] = [];
const showResult = ResultPopup.prototype.init;
ResultPopup.prototype.init = function (config, won = false, canRevive = false, revive = null) {
	outcomes.push({ won, canRevive });
	showResult.call(this, config, won, canRevive, revive);
};

/** Opens a level, and waits until it stands there. */
async function opened(config: LevelConfig): Promise<LevelBase> {
	const name = `Level${config.configId}`;
	const current = () => GameApp.uiManager?.getCurUI();
	const old = current();
	openLevel(config);
	await until(`level ${config.configId}`, () => current() !== old && current()?.name === name);
	const level = current()?.get(name) as LevelBase | null;
	if (!level) throw new Error(`${name} has no component of its name`);
	return level;
}

/** A player in a level: touches what can be seen, by its name, and waits as people do. */
export class Play {
	/** Where on what he sees he touches it: anywhere, but at the same places each time; in a level made up for a test in the middle. */
	random?: () => number;

	private constructor(
		public level: LevelBase,
		/** What went wrong in the console since the level was opened. */
		readonly errors: string[],
		private readonly restore: () => void,
	) {
		const { configId } = level.levelConfig;
		if (levelIds.includes(configId)) this.random = chance(seedOf(configId));
	}

	/** Opens a level and waits until it can be played. What is left to chance goes the same way each time. */
	static async open(id: number, effects = true): Promise<Play> {
		await bootGame();
		startTime(true);
		const answers = await bundles.fetch("AnswerConfig");
		await Promise.all([bundles.fetch(`Level${id}`), answers.fetch("tables", `${id}`)]);
		GameApp.uiManager?.clearAllPopups();
		GameApp.dataManager.configVo.effect = effects;
		outcomes.length = 0;
		const config = GameApp.dataManager.getLevelConfigById(id);
		if (!config) throw new Error(`the level table has no level ${id}`);
		const errors: string[] = [];
		const [leaveToChance, loud] = [chanceOf(id), console.error];
		const restore = () => {
			console.error = loud;
			leaveToChance();
		};
		console.error = (...message) => errors.push(message.map(String).join(" "));
		try {
			const play = new Play(await opened(config), errors, restore);
			await until("the panel", () => play.level.layerScript);
			await run(0.7);
			play.look();
			return play;
		} catch (error) {
			startTime(false);
			restore();
			throw error;
		}
	}

	/** Sees what there is. */
	private look(): void {
		const scene = this.level.node.find("mask/map");
		if (scene) markPlaces(scene);
	}

	/** Fails with what went wrong since the level was opened, each complaint once and in its own words. */
	endsWell(): void {
		if (this.errors.length) throw new Error([...new Set(this.errors)].join("\n    "));
	}

	/** The node of that name, or at that path, wherever it lies in the level. */
	node(path: string): Node {
		const node = this.find(path);
		if (!node) throw new Error(`there is no "${path}" in ${this.level.node.name}`);
		return node;
	}

	/** Whether the level has a thing of that name or path. */
	has(path: string): boolean {
		return !!this.find(path);
	}

	private find(path: string): Node | null | undefined {
		const [first, ...rest] = path.split("/");
		const start = this.level.node.descendants().find((node) => node.name === first);
		return start && rest.length ? start.find(rest.join("/")) : start;
	}

	/** Taps a thing. */
	async tap(path: string): Promise<void> {
		this.reach(path);
		tap(this.free(path));
		await run(0.1);
	}

	/** Keeps a finger on a thing for so many seconds. */
	async hold(path: string, seconds = 1.2): Promise<void> {
		this.reach(path);
		const place = this.free(path);
		press(place);
		await run(seconds);
		lift(place);
	}

	/** Taps things one after the other, each when input is open again. */
	async tapInTurn(...paths: readonly string[]): Promise<void> {
		for (const path of paths) {
			await this.untilThere(path);
			await this.tap(path);
		}
	}

	/**
	 * Drags a thing onto what is seen of another one, or to so much of its width and height: both can be seen together, on a map
	 * of any size.
	 */
	async drag(path: string, onto: string, share?: Point): Promise<void> {
		this.reach(path, onto);
		const [item, taker] = [this.node(path), this.seen(onto)];
		const box = taker.worldBox();
		const place = share && { x: box.x + share.x * box.width, y: box.y + share.y * box.height };
		// What is large is held in its middle, and goes where the finger is: it would hide the place.
		const { width, height } = item.worldBox();
		const isSmall = Math.max(width, height) <= LARGE;
		const from = this.free(path, isSmall);
		// It is pulled off first: a tap gives nothing away. Some things are carried above the finger, where one sees them.
		const past = { x: from.x, y: from.y + 2 * SLIP };
		const lay = pointOf(item);
		press(from);
		moveTo(from, past, 2);
		// He looks at what he holds, wherever he has taken it.
		const { x, y } = isSmall && distance(pointOf(item), lay) > 0 ? pointOf(item) : past;
		const above = { x: x - past.x, y: y - past.y };
		const fingerAt = (at: Point) => ({ x: at.x - above.x, y: at.y - above.y });
		// Where it lies on him already, only a longer pull gives it to him.
		const isBack = (at: Point) => isPutBack(at, lay, HAND) || isPutBack(fingerAt(at), from, HAND);
		const choose = () => place ?? middleSeen(taker, this.random, item, (at) => !isBack(at));
		let there = taker.toLocal(choose());
		const to = () => fingerAt(taker.toWorld(there));
		moveTo(past, to);
		// Whoever has jumped meanwhile is followed.
		if (!place && !isStillSeen(taker, taker.toWorld(there), item)) {
			const before = to();
			there = taker.toLocal(choose());
			moveTo(before, to);
		}
		lift(to);
		await run(0.1);
	}

	/** Swipes over a thing. */
	async swipe(path: string, direction: Direction, distance?: number): Promise<void> {
		this.reach(path);
		swipe(this.free(path), direction, distance);
		await run(0.1);
	}

	/** Waits while something is being shown. */
	async wait(seconds: number): Promise<void> {
		await run(seconds);
	}

	/** Waits until something holds. */
	async until(what: string, holds: () => unknown, seconds?: number): Promise<void> {
		await until(what, holds, seconds);
	}

	/** Whether input is open: no mask, and no line that closes it. */
	get isOpen(): boolean {
		const { level } = this;
		const { state, canTouch } = level as { state?: number; canTouch?: boolean };
		return !level.node.child("Mask")?.active && state !== 0 && canTouch !== false;
	}

	/** Waits until input is open; that of a decided level stays closed. */
	async untilOpen(seconds = 40): Promise<void> {
		await until("open input", () => this.isOpen || this.level.isDecided, seconds);
	}

	/** Waits until input is open and something can be seen: it may come only with the scene that goes on. */
	async untilThere(path: string): Promise<void> {
		await this.untilOpen();
		await until(`"${path}"`, () => this.level.isDecided || this.isThere(path), 12);
	}

	/** Whether a player sees it: what somebody wears comes with him. */
	private isThere(path: string): boolean {
		const node = this.node(path);
		const worn = node.get(WornThing);
		return node.inPlay && (!worn?.owner || worn.shown.length > 0);
	}

	/** The way in which the level has ended, once its result has come. */
	async outcome(seconds = 60): Promise<Outcome> {
		await until("the result", () => outcomes.length > 0, seconds).catch((error: Error) => {
			error.message += this.standing;
			throw error;
		});
		return outcomes[0];
	}

	/** What keeps the level from ending, for whoever has waited in vain. */
	private get standing(): string {
		const rows = this.level.layerScript?.tipArray ?? [];
		const missing = rows.filter(({ state, isRight }) => state !== 2 && Number(isRight) === 1);
		const input = this.isOpen ? "open" : "closed";
		const steps = missing.map(({ content }) => `"${content}"`).join(", ");
		return `; input is ${input}${steps && `, and nobody has done: ${steps}`}`;
	}

	/** Takes the offer to go on after a loss, and watches the video for it. */
	async revive(): Promise<void> {
		await this.outcome();
		await run(0.5);
		const offer = popup("ResultPopup")
			?.descendants()
			.find(({ name, inPlay }) => name === "revive" && inPlay);
		if (!offer) throw new Error("nobody offers to go on");
		const host = PlatformManager.getInstance();
		const { showVideo } = host;
		host.showVideo = (_options, done) => done(true);
		tap(offer);
		host.showVideo = showVideo;
		await run(0.2);
	}

	/** How many results there were. */
	get results(): number {
		return outcomes.length;
	}

	/** Starts the level anew, as after a loss. */
	async again(): Promise<void> {
		const { levelConfig } = this.level;
		const old = GameApp.uiManager?.getCurUI();
		GameApp.uiManager?.clearAllPopups();
		outcomes.length = 0;
		openLevel(levelConfig);
		await until("the level anew", () => GameApp.uiManager?.getCurUI() !== old);
		this.level = GameApp.uiManager?.getCurUI()?.get(this.level.node.name) as LevelBase;
		await run(0.7);
		this.look();
	}

	/** Ends the play; the console is loud again. */
	async close(): Promise<void> {
		this.restore();
		startTime(false);
		// Whatever was asked for a moment ago is there by then.
		await run(0.1);
		GameApp.uiManager?.clearAllPopups();
		GameApp.uiManager?.showMainUI();
		await run(0.1);
	}

	/** Moves a map that is larger than the screen, as a player does, until all these things can be seen. */
	reach(...paths: readonly string[]): void {
		const map = this.level.node.find("mask/map");
		const panning = map?.get(Panning);
		if (!map || !panning) return;
		const nodes = paths.map((path) => this.node(path));
		const isFar = (one: Node) => !isSeen(pointOf(one), SIDE);
		// What stays on the screen, as a tray, is always there.
		const others = nodes.filter((one) => !isStill(one, map));
		const middle = (axis: "x" | "y") => {
			const all = others.map((one) => pointOf(one)[axis]);
			return (Math.min(...all) + Math.max(...all)) / 2;
		};
		for (let tries = 0; tries < 12 && nodes.some(isFar); tries++) {
			const way = { x: MIDDLE.x - middle("x"), y: MIDDLE.y - middle("y") };
			const from = freePlace(map);
			if (!from) throw new Error("there is no free place to move the map by");
			const to = (axis: "x" | "y") => from[axis] + Math.max(-300, Math.min(300, way[axis]));
			const before = map.position;
			// Where there is nothing above or below, nobody pulls that way.
			drag(from, { x: to("x"), y: panning.roomY ? to("y") : from.y });
			if (map.x === before.x && map.y === before.y) return;
		}
	}

	/** Where a finger takes a thing: it is seen there, and nothing that takes touches itself lies over it. */
	private free(path: string, anywhere = true): Point {
		const node = this.seen(path);
		if (topmost(engine.scene, pointOf(node))?.name === "Mask")
			throw new Error(`"${path}" can't be touched while input is closed: play.untilOpen() waits`);
		return aimAt(node, anywhere ? this.random : undefined);
	}

	/** A thing that is shown, within the screen. */
	seen(path: string): Node {
		const node = this.node(path);
		if (!node.inPlay) throw new Error(`"${path}" is hidden`);
		const { x, y } = pointOf(node);
		if (!isSeen({ x, y }))
			throw new Error(`"${path}" lies outside the screen, at ${Math.round(x)}, ${Math.round(y)}`);
		return node;
	}
}

/** How far within the screen a thing should be before it is touched. */
const SIDE = 60;
const MIDDLE = { x: 375, y: 667 };

function isSeen({ x, y }: Point, margin = 0): boolean {
	const { view } = engine;
	return (
		x >= view.x + margin &&
		x <= view.x + view.width - margin &&
		y >= view.y + margin &&
		y <= view.y + view.height - margin
	);
}

/** Whether a thing stays where it is while the map moves. */
const isStill = (node: Node, map: Node): boolean =>
	!map.holdsNode(node) || (map.get(Panning)?.still.some((one) => one.holdsNode(node)) ?? false);

/** A place of the screen where nothing but the map can be touched. */
function freePlace(map: Node): Point | undefined {
	const steps = Array.from({ length: 10 }, (_, i) => i);
	return steps
		.flatMap((row) =>
			steps.map((column) => ({ x: 345 + (column % 2 ? 30 : -30) * column, y: 1180 - row * 95 })),
		)
		.find((place) => topmost(engine.scene, place) === map);
}

/** The component of a level, with its own members. */
export function levelOf<C extends Component>(play: Play): C {
	return play.level as unknown as C;
}
