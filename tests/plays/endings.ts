import { expect } from "vitest";
import { PHONES, type Phone } from "../support/phones";
import { Play } from "../support/play";
import { findAll } from "./finding";
import { canFinish, finish } from "./finishing";
import { watchLastMove } from "./leaving";
import { turnOf } from "./replying";
import { fidget } from "./somewhere";

type Moves = (play: Play) => Promise<void>;

/** A way in which a level ends, with what a player does to get there. */
export interface Ending {
	/** "won", "lost" or, where there are several ways to lose, "lostBy…": as the level's play exports it. */
	readonly name: string;
	readonly moves: Moves;
}

const plays = import.meta.glob<Record<string, Moves>>("./levels/*.ts");

/** How the levels of a series are won that have no play of their own. */
const USUAL: Readonly<Record<number, Moves>> = { 1: findAll };

/** How an ending is reached each time that it is played: there is no need to try all that differs with all else. */
export const TIMES: readonly (readonly [how: string, effects: boolean, phone: Phone])[] = [
	["on a small phone", true, PHONES.small],
	["on a tall one without sounds", false, PHONES.tall],
];

/** All ways in which a level's play ends it, the win first. */
export async function endingsOf(id: number): Promise<Ending[]> {
	const usual = USUAL[Math.floor(id / 1000)];
	const own = (await plays[`./levels/${id}.ts`]?.()) ?? (usual && { won: usual }) ?? {};
	return Object.entries(own)
		.filter(([name]) => /^(won|lost)/.test(name))
		.sort(([a], [b]) => Number(b === "won") - Number(a === "won") || a.localeCompare(b))
		.map(([name, moves]) => ({ name, moves }));
}

/**
 * Plays a level to one of its endings; fails when it ends otherwise. A player who has lost goes on dragging things about,
 * and can still win when he takes the offer to go on.
 */
export async function playTo({ name, moves }: Ending, id: number, effects = true): Promise<void> {
	const play = await Play.open(id, effects);
	const lastMove = watchLastMove(play);
	try {
		await moves(play);
		if (name !== "won") {
			await fidget(play);
		}
		const { won, canRevive } = await play.outcome();
		expect(won ? "won" : "lost").toBe(name.slice(0, won ? undefined : 4));
		if (won)
			expect(lastMove.end(), "the win is kept when the player leaves right after his last move").toBe(true);
		await play.wait(3);
		expect(play.results, "results").toBe(1);
		if (canRevive && (canFinish(play) || turnOf(play))) {
			await play.revive();
			if (canFinish(play)) await finish(play);
			// Whoever answers questions goes on with the one that he has lost by.
			else await (await endingsOf(id))[0].moves(play);
			await play.until("the win", () => play.results === 2, 60);
		}
		play.endsWell();
	} finally {
		lastMove.end();
		await play.close();
	}
}
