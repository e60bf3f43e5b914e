import { Label } from "../../../engine";
import type { Play } from "../../support/play";
import { useTools } from "../tools";

const textOf = (play: Play) => play.node("wordGC/word").get(Label)?.text ?? "";

/** Nobody is there to be asked. */
async function looksAtThePresent(play: Play): Promise<void> {
	await play.tap("now");
	if (play.node("options").active) throw new Error("questions are asked in the present");
	await play.tap("then");
	await play.wait(0.5);
}

/** He needn't read his task to the end. */
async function asks(play: Play): Promise<void> {
	await play.tap("cup");
	await play.until("the clue", () => textOf(play).startsWith("死者"));
	await play.wait(0.5);
	if (!textOf(play).startsWith("死者")) throw new Error("two texts are typed on one card");
	for (let question = 0; question < 9; question++) {
		await play.until("the questions", () => play.node("options").active && play.isOpen, 60);
		await play.wait(0.5);
		if (!question) await looksAtThePresent(play);
		await play.tap(`btn${question % 3}`);
	}
	await play.until("the board", () => play.node("bj3").active && play.isOpen, 60);
}

export async function won(play: Play): Promise<void> {
	await asks(play);
	// Whatever lies there can be covered by something else, and is back in the tray then.
	await useTools(play, ["兔子"], "xuanxiang1");
	await useTools(play, ["雪人自己"], "xuanxiang2");
	await play.drag("water", "xuanxiang3");
	if (play.node("water").inPlay) throw new Error("a clue lies in two places");
	await useTools(play, ["太冷了"], "xuanxiang2");
	await useTools(play, ["雪人自己"], "xuanxiang1");
	await play.tap("subBtn");
}

export async function lost(play: Play): Promise<void> {
	await asks(play);
	await useTools(play, ["兔子"], "xuanxiang1");
	await useTools(play, ["想要鼻子"], "xuanxiang2");
	await play.drag("water", "xuanxiang3");
	await play.tap("subBtn");
}
