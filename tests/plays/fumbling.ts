import { expect } from "vitest";
import { Button, engine, holds, type Node, topmost } from "../../engine";
import { GameApp } from "../../game/scripts";
import type { LevelBase } from "../../game/scripts/frames/shared/LevelBase";
import { run } from "../support/game";
import { Play } from "../support/play";
import { drag, pointOf, tap } from "../support/touch";
import { canEnd, finish } from "./finishing";
import { BadNetwork } from "./impatience";
import { somewhere } from "./somewhere";

/** How long a player fumbles about in a level, in seconds of game time. */
const FUMBLES = 120;
/** After so many seconds at most he wants to win. */
const ROUND = 50;
/** Whoever can do nothing for so many seconds can't go on. */
const STUCK = 30;
/** Phones of 9:16 and 9:20. */
const PHONES = [
	[750, 1334],
	[750, 1667],
] as const satisfies readonly [number, number][];

/**
 * Plays a level at random, on short phones and long ones, impatiently and with a bad network, and wins it in between,
 * where it is known how. Fails when the player is stuck, when a level ends twice or breaks, and when it can't be won any
 * more.
 */
export async function fumble(id: number): Promise<void> {
	const play = await Play.open(id);
	// He moves by the same chance as the level.
	const numbers = Math.random;
	const network = new BadNetwork(numbers, play.level.node.name);
	try {
		const player = new Fumbler(play, numbers, network);
		await player.play().catch((error: Error) => {
			error.message += `, after ${player.touches.join(", ")}`;
			throw error;
		});
		play.endsWell();
	} finally {
		network.end();
		engine.fit(...PHONES[0]);
		await play.close();
	}
}

class Fumbler {
	/** The last things that he did. */
	touches: string[] = [];
	/** Seconds in which nothing could be done. */
	private stuck = 0;
	/** Results that a revive or a new start has settled. */
	private settled = 0;
	/** The result that is shown, until something is touched. */
	private result: Node | null = null;

	constructor(
		private readonly game: Play,
		private readonly random: () => number,
		private readonly network: BadNetwork,
	) {}

	async play(): Promise<void> {
		let round = 0;
		for (let time = 0; time < FUMBLES; time += 0.5) {
			await this.move();
			await run(0.4);
			if (!this.isPlaying) continue;
			this.settled = this.game.results;
			if (time < round) continue;
			if (round) await this.win();
			round = time + this.random() * ROUND;
			const [width, height] = this.oneOf(PHONES);
			engine.fit(width, height);
		}
	}

	private get popups(): readonly Node[] {
		return GameApp.uiManager?.popupRoot.children ?? [];
	}

	private get isPlaying(): boolean {
		return !this.popups.length && this.isAtHisLevel() && !this.game.level.isDecided;
	}

	/** Whether the level is shown: it may have been begun anew by itself. */
	private isAtHisLevel(): boolean {
		const { name } = this.game.level.node;
		const level = GameApp.uiManager?.getCurUI()?.get(name) as LevelBase | null | undefined;
		if (level && level !== this.game.level) {
			this.game.level = level;
			this.settled = this.game.results;
		}
		return !!level;
	}

	/** Does anything that a finger can do. */
	private async move(): Promise<void> {
		const { game, popups } = this;
		expect(game.results - this.settled, "results of one round").toBeLessThanOrEqual(1);
		// A revive may take the result away, but nothing else may take its place.
		const others = this.result?.valid === false ? popups.map(({ name }) => name) : [];
		expect(others, "what has replaced a result").toEqual([]);
		this.result = popups.find(({ name }) => name === "ResultPopup") ?? null;
		const isLoading = !!GameApp.uiManager?.loadingMask.active;
		if (!isLoading && !popups.length && !this.isAtHisLevel()) {
			await this.comeBack();
			return;
		}
		const canPlay = popups.length
			? this.buttonsIn(popups.at(-1)).length > 0
			: game.isOpen && !game.level.isDecided;
		this.stuck = canPlay && !isLoading ? 0 : this.stuck + 0.5;
		expect(this.stuck, "seconds in which nothing can be done").toBeLessThan(STUCK);

		// He reads what is shown.
		if (popups.length && this.random() < 0.3) return;
		this.result = null;
		const panel = popups.at(-1) ?? (this.random() < 0.05 ? game.level.layerScript?.node : null);
		const buttons = this.buttonsIn(panel);
		if (buttons.length && this.random() < 0.5) {
			const button = this.oneOf(buttons);
			this.note(`${panel?.name}/${button.name}`);
			tap(button);
			return;
		}
		const [from, to] = [somewhere(game, this.random), somewhere(game, this.random)];
		this.note([from, to].map((place) => topmost(engine.scene, place)?.name).join(" → "));
		if (this.random() < 0.4) tap(from);
		else drag(from, to, { steps: 3 });
	}

	private note(touch: string): void {
		this.touches = [...this.touches.slice(-11), touch];
	}

	/** He has gone home, or on to a level that isn't his. */
	private async comeBack(): Promise<void> {
		await this.network.meanwhileGood(() => this.game.again());
		this.settled = 0;
		this.result = null;
	}

	/** Whatever he has done: from here on he plays well, and wins, or is told that he can't. */
	private async win(): Promise<void> {
		const { game } = this;
		if (!canEnd(game)) return;
		await this.network.meanwhileGood(async () => {
			await run(0.5);
			// What he had asked for before has come.
			if (!this.isPlaying) return;
			game.level.layerScript?.addTime(1000);
			await finish(game);
		});
	}

	private buttonsIn(node: Node | null | undefined): Node[] {
		const { view } = engine;
		return (node?.descendants() ?? []).filter((one) => {
			const { x, y } = pointOf(one);
			const isSeen = one.inPlay && holds(view, { x, y });
			return isSeen && one.get(Button)?.interactable;
		});
	}

	private oneOf<T>(list: readonly T[]): T {
		return list[Math.floor(this.random() * list.length)];
	}
}
