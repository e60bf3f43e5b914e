/** A question with its replies, by the numbers of their lines. */
export interface QuestionRow {
	/** The lines that ask it, in turn. */
	readonly qes: readonly number[];
	/** What is said when a button is tapped, in the order of the buttons. */
	readonly opt: readonly number[];
	/** The right ones of them; none where something in the scene is the answer. */
	readonly ans: readonly number[];
}

/**
 * Questions that are asked by the lines from 1 on, with three replies each, numbered on from `firstReply`. The digits
 * tell the right button of each question: 1 to 3, or 0 for none.
 */
export function questions(firstReply: number, rightButtons: string): QuestionRow[] {
	return [...rightButtons].map((right, i) => {
		const opt = [0, 1, 2].map((place) => firstReply + 3 * i + place);
		return { qes: [i + 1], opt, ans: right === "0" ? [] : [opt[Number(right) - 1]] };
	});
}
