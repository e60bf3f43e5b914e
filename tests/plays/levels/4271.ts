import type { Play } from "../../support/play";
import { give } from "../giving";

const EIGHT = ["bianzi", "huluobo", "chashui", "siliao", "shanzi", "renshen", "muma", "hua"];

const feed = async (play: Play, whom: string) => {
	await play.untilOpen();
	await play.drag("Touch/hongshu", whom);
};

export async function won(play: Play): Promise<void> {
	await give(play, ...EIGHT, "shouju");
	await feed(play, "nanPao");
}

export const lost = (play: Play) => give(play, "huluobo", "aicao");

/** The horse mustn't have it, neither before the rider does the running nor afterwards. */
export async function lostByThePotato(play: Play): Promise<void> {
	await give(play, "hua");
	await feed(play, "ma");
}

export async function lostByThePotatoOnTheWay(play: Play): Promise<void> {
	await give(play, ...EIGHT, "shouju");
	await feed(play, "ma");
}

export const lostByTheFight = (play: Play) => give(play, "shoutao");
