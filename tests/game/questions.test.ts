/*
 * Checks how replies are numbered and marked right, and what one row of them gives.
 */
import { expect, test } from "vitest";
import { linesOf, questions, questionsInRow, rightPlace } from "../../game/scripts/frames/talk/questions";

test("replies are numbered on, behind all questions or behind their own", () => {
	expect(questions(9, "20", [4, [5, 6]])).toEqual([
		{ qes: [4], opt: [9, 10, 11], ans: [10] },
		{ qes: [5, 6], opt: [12, 13, 14], ans: [] },
	]);
	// Digit 3 picks the third of replies 6 to 8, so 8 is right.
	expect(questionsInRow(1, "13")).toEqual([
		{ qes: [1], opt: [2, 3, 4], ans: [2] },
		{ qes: [5], opt: [6, 7, 8], ans: [8] },
	]);
});

test("a reply may be answered, and a question may have no right one", () => {
	// Feedback 0 adds no line, so place 1 gives just [3].
	const row = { qes: [1], opt: [2, 3], ans: [3], feedback: [4, 0] };
	expect([linesOf(row, 0), linesOf(row, 1)]).toEqual([[2, 4], [3]]);
	expect([rightPlace(row), rightPlace({ ...row, ans: [] })]).toEqual([1, -1]);
});
