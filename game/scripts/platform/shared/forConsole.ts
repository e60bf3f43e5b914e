/** What nobody else may read there. */
const PRIVATE = /id$|token/i;

/** An error or a result of the host as JSON text, without the ids and tokens in it. */
export function forConsole(told: unknown): string {
	const plain = told instanceof Error ? { message: told.message } : told;
	try {
		return JSON.stringify(plain, (key, value) => (PRIVATE.test(key) ? undefined : value)) ?? "";
	} catch {
		return `${told}`;
	}
}
