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

/** Whoever still sits in the cart mustn't have it. */
export async function lostByThePotato(play: Play): Promise<void> {
	await give(play, "hua");
	await feed(play, "ma");
	await feed(play, "nan");
}

export const lostByTheFight = (play: Play) => give(play, "shoutao");
