import { Button, type Component } from "../../engine";
import type { QuestionRow } from "../../game/scripts/frames/talk/questions";
import { levelOf, type Play } from "../support/play";

/** The number of the question that a level asks, from 1; 0 where it asks none. */
export const turnOf = (play: Play): number => levelOf<Component & { turn: number }>(play).turn;

/** The row of that question; in a duel it is called otherwise. */
function questionOf(play: Play): QuestionRow {
	const level = levelOf<Component & { question: QuestionRow; curAnswerConfig?: QuestionRow }>(play);
	return level.curAnswerConfig ?? level.question;
}

/** The buttons are there, and take a reply. */
function isOffered(play: Play): boolean {
	const button = play.node("btn_1");
	return button.inPlay && !!button.get(Button)?.interactable;
}

/** Seconds in which a player sees the buttons. */
const GLANCE = 0.3;

/** Answers the question as soon as the buttons are there, with the first reply that is right, or wrong. Tells its number. */
export async function reply(play: Play, rightly = true): Promise<number> {
	await play.until("the replies", () => isOffered(play));
	await play.wait(GLANCE);
	const question = questionOf(play);
	const place = question.opt.findIndex((one) => question.ans.includes(one) === rightly);
	const turn = turnOf(play);
	await play.tap(`btn_${place + 1}`);
	return turn;
}

/** Replies rightly up to the question of that number. */
export async function replyRightly(play: Play, last: number): Promise<void> {
	while (turnOf(play) <= last && !play.level.isDecided) {
		const turn = await reply(play);
		await play.until("the next question", () => turnOf(play) > turn || play.level.isDecided);
	}
}

/** Replies rightly up to the question of that number, and wrongly to that one. */
export async function replyWrongly(play: Play, at: number): Promise<void> {
	await replyRightly(play, at - 1);
	await reply(play, false);
}

/** One wrong word at first, and right ones up to the question of that number: levels that go on judge it at the end. */
export async function slipOnce(play: Play, last: number): Promise<void> {
	const turn = await reply(play, false);
	await play.until("the next question", () => turnOf(play) > turn);
	await replyRightly(play, last);
}

/** Replies rightly until the question of that number has been asked: something in the scene answers it. */
export async function replyUntil(play: Play, question: number): Promise<void> {
	await replyRightly(play, question - 1);
	await asked(play, question);
}

/** Waits for the buttons of that question; a player who goes on after a loss may be beyond it. */
export async function asked(play: Play, question: number): Promise<void> {
	await play.until(`question ${question}`, () => turnOf(play) >= question && isOffered(play));
	await play.wait(GLANCE);
}
