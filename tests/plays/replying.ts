import { Button, type Component } from "../../engine";
import type { QuestionRow } from "../../game/scripts/frames/questions";
import { levelOf, type Play } from "../support/play";

/** Answers the question as soon as the buttons are there, with the first reply that is right, or wrong. */
export async function reply(play: Play, rightly = true): Promise<void> {
	const button = () => play.node("btn_1");
	await play.until("the replies", () => button().inPlay && button().get(Button)?.interactable);
	const { question } = levelOf<Component & { question: QuestionRow }>(play);
	const place = question.opt.findIndex((one) => question.ans.includes(one) === rightly);
	await play.tap(`btn_${place + 1}`);
}

/** Gives so many right replies. */
export async function replyRightly(play: Play, questions: number): Promise<void> {
	for (let i = 0; i < questions; i++) await reply(play);
}
