import type { Play } from "../../support/play";

const COSTUMES = [
	["sheet", "scissors", "torch"],
	["stethoscope", "sheet", "glasses"],
	["broom", "glasses", "hat"],
	["cotton", "hat", "pyjamas"],
];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// A second tap takes a thing out again.
	for (const _ of [1, 2]) {
		await play.tap("fish");
		await play.wait(0.3);
	}
	for (const costume of COSTUMES) await make(play, ...costume);
}

export const lost = (play: Play) => make(play, "sheet", "fish", "torch");

async function make(play: Play, ...things: readonly string[]): Promise<void> {
	await play.untilOpen();
	for (const thing of things) {
		if (thing === "sheet") await play.drag(thing, "choose");
		else await play.tap(thing);
		await play.wait(0.3);
	}
	await play.tap("btn_hc");
	await play.wait(0.5);
}
