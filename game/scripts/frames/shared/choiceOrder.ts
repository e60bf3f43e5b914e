/** Where the right one of so many choices lies, question by question: no place is usual, and no rhythm can be guessed. */
const PLACES: Readonly<Record<number, string>> = {
	2: "0110001110011100",
	3: "201102021120210102",
	4: "02331023121331012321",
};

/**
 * By how many places the choices of a question are turned, so that the right one, from 0, has no usual place.
 * `round` tells the questions apart, and the levels: each begins elsewhere.
 */
export function turnOf(choices: number, right: number, round: number): number {
	const places = PLACES[choices];
	if (!places) return 0;
	const place = Number(places[round % places.length]);
	return (place - Math.max(0, right) + choices) % choices;
}
