import {
	engine,
	instantiate,
	Label,
	type Node,
	type NodeSpec,
	type Point,
	physics,
	Sprite,
	tween,
} from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import { LAID_ANEW, MOVED, TileEvent } from "../../board/cells";
import { MapManager } from "../../board/MapManager";
import { TileManager } from "../../board/TileManager";
import { MetalBallLiquid } from "../../liquid/MetalBallLiquid";
import { MathUtil } from "../../utils/MathUtil";
import type { Lines } from "../shared/lines";
import { PointingHand } from "../shared/PointingHand";
import { StageFrame } from "../shared/StageFrame";
import { flyAsHeart } from "./flyAsHeart";
import { moveOut } from "./moveOut";

/** Where a batch of bodies comes from; each jet adds ten. */
export interface Jet {
	/** The node under the map that receives them. */
	into: string;
	body: () => NodeSpec | null;
	/** Where they appear in it; none: where their prefab says. */
	at?: Point | (() => Point);
	scale?: () => number;
	/** Dresses each one before it is shown. */
	dress?: (body: Node) => void;
}

/** Two jets of one kind, to the left and to the right. */
export const twoJets = (into: string, body: Jet["body"], size: number, dress?: Jet["dress"]): Jet[] =>
	[-150, 150].map((x) => ({ into, body, at: { x, y: 0 }, scale: () => size, dress }));

/** How bodies are poured out. */
export interface Pour {
	jets: readonly Jet[];
	/** R: one batch more than this. */
	repeat: number;
	/** Seconds after the level has loaded; 0: the next frame. None: the level calls `startPour`. */
	delay?: number;
}

/** The ways in which the levels of a physics stage differ. */
export interface PhysicsStageForms {
	/** Things that must stand just where the scene puts them: paths under the map. */
	pinned: readonly string[];
	pour: Pour | null;
	/** Fluids, by the nodes under the map that carry them, and the seconds until they are poured. */
	waters: { names: readonly string[]; delay: number } | null;
	/** Whether the panel's button for more time gives way to what is poured. */
	movesAddTime: boolean;
	/** Seconds from the beginning to the intro. */
	introDelay: number;
	/** Milliseconds between two checks, and seconds until the first one is set. */
	check: { period: number; delay: number };
	/** Won when so many bodies of these containers lie at the line or below. */
	goal: { containers: readonly string[]; line: number; count: number } | null;
	/** Seconds after which the level is lost; 0: only the panel's clock runs. */
	limit: number;
	/** Whether the level can play its board by itself. */
	playsItself: boolean;
	/** Whether the tiles give way when the level is won, so that all that is left comes down. */
	opensAtEnd: boolean;
	/** What is said at the end, by the numbers of the lines; the result waits for it. */
	lastLines: { readonly won?: readonly number[]; readonly lost?: readonly number[] };
}

const STANDARD: PhysicsStageForms = {
	pinned: [],
	pour: null,
	waters: null,
	movesAddTime: false,
	introDelay: 2,
	check: { period: 1000, delay: 0 },
	goal: null,
	limit: 0,
	playsItself: false,
	opensAtEnd: true,
	lastLines: {},
};

const BATCH = 10;
const BATCH_PERIOD = 5 / 60;
/** Seconds from a decision to its result. */
const RESULT_DELAY = 1.2;
/** Seconds until the tiles stand. */
const LID = 0.2;
/** How faint the tiles are until they can be swapped, and the seconds in which they get their colours. */
const [PALE, LIGHTS_UP] = [150, 0.3];
/**
 * Where `comeForward` brings a figure: nearer to the middle by a share, so far above the screen's lower edge, and as large as fits
 * below `top`; `hair`: how much taller than its box a figure is.
 */
const FORWARD = { seconds: 0.35, aside: 0.5, ground: 50, top: -150, hair: 1.06, zIndex: 2 };
/** The toast for a board without a move, which gets new tiles. */
const ANEW = "没有能连的了，换一盘！";
/** So many seconds the player knows why: told again each time, he wouldn't see the board. */
const KNOWN = 5;
/** Automatic play: so many swaps after the first, seconds apart. */
const OWN_SWAPS = { repeat: 40, period: 1.5 };

/** The names "box1" to "box7", say. */
export function numbered(name: string, count: number): string[] {
	return Array.from({ length: count }, (_, i) => `${name}${i + 1}`);
}

/**
 * A scene in which bodies fall or a fluid flows, while the player opens its way: by the board, by sliders, by digging.
 * The level looks at regular intervals where everything has got to. It says what is its own in `stage`; its intro,
 * its check and its endings can be overridden.
 */
export abstract class PhysicsStageFrame extends StageFrame {
	protected stage: Partial<PhysicsStageForms> = {};
	// Bodies and fluids have their places in the world: the scene beneath them may neither move nor grow.
	protected override standsLow = false;
	protected override comesNear = false;
	override readonly fillsScreen = true;
	/** Shows a player who is stuck a swap, until the board is touched. */
	private example: PointingHand | null = null;
	/** The player has just been told why the board has new tiles. */
	private knowsWhy = false;

	private formOf<K extends keyof PhysicsStageForms>(name: K): PhysicsStageForms[K] {
		return (this.stage[name] as PhysicsStageForms[K] | undefined) ?? STANDARD[name];
	}

	override onLoad(): void {
		super.onLoad();
		this.mapNode = this.node.find("mask/map") ?? this.node;
		this.startPhysics();
		this.pin(this.formOf("pinned"));
		const delay = this.formOf("pour")?.delay;
		if (delay !== undefined) this.after(delay, () => this.startPour());
	}

	protected startPhysics(): void {
		physics.enabled = true;
		Object.assign(physics.settings, {
			accumulate: true,
			fixedStep: 0.5,
			velocityIterations: 1,
			positionIterations: 1,
		});
	}

	/** Puts things back in the next frame, whatever has pushed them in their first one. */
	protected pin(paths: readonly string[]): void {
		for (const path of paths) {
			const node = this.mapNode.find(path);
			if (node) this.place(node, node.position);
		}
	}

	private place(node: Node, position: Point): void {
		node.position = position;
		this.after(0, () => {
			node.position = position;
		});
	}

	/** Lets the bodies come, a batch every twelfth of a second. */
	private startPour(): void {
		const pour = this.formOf("pour");
		if (!pour) return;
		const batch = () => {
			for (const jet of pour.jets) this.pourBatch(jet);
		};
		this.every(BATCH_PERIOD, batch, pour.repeat);
	}

	private pourBatch({ into, body, at, scale, dress }: Jet): void {
		const container = this.mapNode.find(into);
		const prefab = body();
		if (!container || !prefab) return;
		for (let i = 0; i < BATCH; i++) {
			const node = instantiate(prefab);
			if (scale) node.scale = scale();
			dress?.(node);
			container.addChild(node);
			node.active = true;
			this.place(node, (typeof at === "function" ? at() : at) ?? node.position);
		}
	}

	/** Adds the panel, without a count and without hints; the level begins when its lines are there. */
	override showUI(): void {
		GameApp.uiManager?.addLayer(
			this.levelConfig,
			this,
			0,
			1,
			() => {
				if (this.formOf("movesAddTime")) this.layerScript?.raiseAddTime();
				this.speaker.load(() => this.opening());
			},
			false,
		);
	}

	/** Lays the board, pours the fluids, starts the check; the intro comes a little later. */
	protected override opening(): void {
		const waters = this.formOf("waters");
		const { period, delay } = this.formOf("check");
		this.after(this.formOf("introDelay"), () => this.intro(() => this.play()));
		this.layBoard();
		if (waters) {
			const pour = () => {
				for (const name of waters.names) this.water(name)?.GenerateWater();
			};
			if (waters.delay) this.after(waters.delay, pour);
			else pour();
		}
		if (delay) this.after(delay, () => this.startCheck(period));
		else this.startCheck(period);
		const limit = this.formOf("limit");
		if (limit)
			this.after(limit, () => {
				if (!this.isDecided) this.loseCall();
			});
	}

	private layBoard(): void {
		const map = this.node.find("managers/MapManager")?.get(MapManager);
		if (!map) return;
		map.init();
		TileManager.init();
		if (TileManager.instance?.container) TileManager.instance.container.opacity = PALE;
		GameApp.eventManager.on(TileEvent.TouchStart, this.boardTouched, this);
		GameApp.eventManager.on(LAID_ANEW, this.boardChanged, this);
		GameApp.eventManager.on(MOVED, this.boardMoved, this);
		// What has come before the board lies on the lid, however long the lines took to load.
		const lid = this.mapNode.child("lid");
		this.after(LID, () => {
			if (lid) lid.active = false;
		});
	}

	private boardMoved(hasRun: boolean): void {
		if (hasRun) this.vainMoves.clear();
		else this.vainMoves.add();
	}

	protected override help(): void {
		if (!GameApp.dataManager.isAiPlay) this.showExample();
	}

	/** A touch on the board ends the example and the last line. */
	private boardTouched(): void {
		this.example?.stop();
		this.example = null;
		this.lastWords.gone();
	}

	/** The board has new tiles: says why, and moves the bodies out that lay between the old ones. */
	private boardChanged(): void {
		if (!this.knowsWhy) {
			GameApp.uiManager?.showToast(ANEW);
			this.knowsWhy = true;
			this.after(KNOWN, () => {
				this.knowsWhy = false;
			});
		}
		const containers = new Set(this.formOf("pour")?.jets.map(({ into }) => into));
		const bodies = [...containers].flatMap((name) => this.mapNode.find(name)?.children.slice(1) ?? []);
		if (TileManager.instance) moveOut(TileManager.instance, bodies, (body, at) => this.place(body, at));
	}

	private showExample(): void {
		this.example?.stop();
		const [from, to] = TileManager.instance?.exampleMove() ?? [];
		// It lies among the tiles: a board may move.
		if (from?.parent && to && !this.isDecided) this.example = new PointingHand(this, from.parent, from, to);
	}

	/** The fluid on a node of the scene. */
	protected water(name: string): MetalBallLiquid | null {
		return this.mapNode.child(name)?.get(MetalBallLiquid) ?? null;
	}

	/** Lines go by themselves, or they would hide the board. */
	protected override say(...lines: Lines): void {
		this.answerBy(...lines);
	}

	/** What is said and shown before the player may begin. */
	protected intro(done: () => void): void {
		done();
	}

	/** Opens the input, or plays the board without a player. */
	private play(): void {
		const tiles = TileManager.instance?.container;
		if (tiles) tween(tiles).to(LIGHTS_UP, { opacity: 255 }).start();
		if (!this.formOf("playsItself") || !GameApp.dataManager.isAiPlay) {
			this.hideMask();
			return;
		}
		GameApp.eventManager.emit("isStartEvent");
		this.after(MathUtil.randomNum(1, 3), () => this.aiLogic());
	}

	/** Tries a swap every now and then. */
	aiLogic(): void {
		const board = this.node.find("managers/TileManager")?.get(TileManager);
		if (board) this.every(OWN_SWAPS.period, () => board.tryAITouchStart(), OWN_SWAPS.repeat);
	}

	/** Gives a body one of several pictures by chance: "img/gum_1" to "img/gum_5", say. */
	protected wearsAnyOf(body: Node, path: string, count: number): void {
		const number = 1 + Math.floor(Math.random() * count);
		GameApp.assetsManager.loadSpriteFrame2(this.node.name, `${path}${number}`, (picture) => {
			const sprite = body.get(Sprite);
			if (sprite?.valid && picture) sprite.picture = picture;
		});
	}

	// ---- the check

	private startCheck(period: number): void {
		this.stopCheck();
		if (!this.isDecided) this.every(period / 1000, this.check);
	}

	private stopCheck(): void {
		this.cancel(this.check);
	}

	private readonly check = () => this.checkWin();

	/** Looks how things stand. A loss comes before a win. */
	override checkWin(): void {
		const goal = this.formOf("goal");
		const count = this.countBodies();
		if (goal) this.write(this.mapNode.child("tally"), `${Math.min(count, goal.count)}/${goal.count}`);
		if (this.isLost()) this.loseCall();
		else if (goal && count >= goal.count) this.winCall();
	}

	/** Writes on a sign of the scene, where there is one. */
	protected write(sign: Node | null, text: string): void {
		const label = sign?.get(Label);
		if (label) label.text = text;
	}

	protected isLost(): boolean {
		return false;
	}

	/** The bodies at the goal line or below. The first child of a container is none. */
	private countBodies(): number {
		const { containers, line } = this.formOf("goal") ?? { containers: [], line: 0 };
		return containers
			.flatMap((name) => this.mapNode.find(name)?.children.slice(1) ?? [])
			.filter((body) => body.y <= line).length;
	}

	winCall(): void {
		this.stopCheck();
		const board = this.formOf("opensAtEnd") && this.node.find("managers/TileManager")?.get(TileManager);
		if (board) {
			flyAsHeart(board);
			board.giveWay();
		}
		this.win(RESULT_DELAY, ...(this.formOf("lastLines").won ?? []));
	}

	/** Lets a figure come to the front at the end, when the tank no longer has to be seen whole. */
	protected comeForward(name: string, motion: string, aside = FORWARD.aside): void {
		const figure = this.figure(name);
		if (!figure) return;
		// The figure would hide half of it.
		const tally = this.mapNode.child("tally");
		if (tally) tally.active = false;
		const { x, height, parent } = figure.node;
		figure.node.zIndex = FORWARD.zIndex;
		this.playSpine(figure, motion, true);
		const y = (parent?.toLocal({ x: 0, y: engine.view.y }).y ?? 0) + FORWARD.ground;
		const scale = (FORWARD.top - y) / (FORWARD.hair * height);
		tween(figure.node)
			.to(FORWARD.seconds, { x: x * aside, y, scale })
			.start();
	}

	/** Loses the level, with lines of its own or with the usual ones. */
	loseCall(...lines: number[]): void {
		this.stopCheck();
		this.lose(RESULT_DELAY, ...(lines.length ? lines : (this.formOf("lastLines").lost ?? [])));
	}

	override onDestroy(): void {
		super.onDestroy();
		physics.enabled = false;
	}
}
