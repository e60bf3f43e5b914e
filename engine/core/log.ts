/** Runs a callback; an error in it is logged and keeps no other callback from running. */
export function guard<A extends unknown[]>(where: string, fn: (...args: A) => unknown, ...args: A): void {
	try {
		fn(...args);
	} catch (error) {
		report(`error in ${where}:`, error);
	}
}

/** Says what went wrong in the console. Tests listen to it to fail on errors. */
export function report(...message: unknown[]): void {
	console.error(...message);
}
