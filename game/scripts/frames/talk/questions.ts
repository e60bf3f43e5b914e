/** A question with its replies, by the numbers of their lines. */
export interface QuestionRow {
	/** The lines that ask it, in turn. */
	readonly qes: readonly number[];
	/** What is said when a button is tapped, in the order of the buttons; none where the buttons take no reply. */
	readonly opt: readonly number[];
	/** The right ones of them; none where something in the scene is the answer. */
	readonly ans: readonly number[];
	/** What is said back to each reply; 0: nothing. */
	readonly feedback?: readonly number[];
}

/** The lines that a question is asked by: one, or several in turn. */
type Asked = number | readonly number[];

/**
 * Questions with three replies each, numbered on from `firstReply`. The digits tell the right button of each question:
 * 1 to 3, 0 for none, or "-" where the buttons take no reply. They are asked by the lines from 1 on, or by those given.
 */
export function questions(
	firstReply: number,
	rightButtons: string,
	asked: readonly Asked[] = [],
): QuestionRow[] {
	return [...rightButtons].map((right, i) => {
		const opt = [0, 1, 2].map((place) => firstReply + 3 * i + place);
		const ans = Number(right) ? [opt[Number(right) - 1]] : [];
		return { qes: [asked[i] ?? i + 1].flat(), opt: right === "-" ? [] : opt, ans };
	});
}

/** A question with the same reply on all its buttons, which loses or leads on. */
export const oneReply = (qes: readonly number[], reply: number, isRight = false): QuestionRow => ({
	qes,
	opt: [reply, reply, reply],
	ans: isRight ? [reply] : [],
});

/** Questions with something said back to each of their three replies, by lines numbered on from `first`. */
export const answeredBack = (first: number, rows: readonly QuestionRow[]): QuestionRow[] =>
	rows.map((row, i) => ({ ...row, feedback: [0, 1, 2].map((place) => first + 3 * i + place) }));

/** Questions whose replies are numbered on from their own lines: the first is asked by `first`, the next by that + 4. */
export function questionsInRow(first: number, rightButtons: string): QuestionRow[] {
	return [...rightButtons].flatMap((right, i) => questions(first + 4 * i + 1, right, [first + 4 * i]));
}

/** What is said when a button is tapped: the reply, and what is said back. */
export function linesOf({ opt, feedback }: QuestionRow, place: number): number[] {
	return [opt[place], feedback?.[place] ?? 0].filter(Boolean);
}

/** The button of the right reply, from 0; -1 where there is none. */
export const rightPlace = ({ opt, ans }: QuestionRow): number =>
	opt.findIndex((reply) => ans.includes(reply));
