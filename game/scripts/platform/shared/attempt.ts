import { clock } from "../../../../engine";

/**
 * Makes a call that the host may lack or refuse: then the game goes on without, or takes the other way.
 * The error stays unsaid, since it may quote what was sent.
 */
export function attempt<T>(what: string, call: () => T, otherwise?: () => void): T | undefined {
	try {
		return call();
	} catch {
		console.warn("the host fails at:", what);
		otherwise?.();
		return undefined;
	}
}

/** Whether a call comes off whose outcome the host promises; one that promises nothing has come off. */
export async function succeeds(call: () => unknown, otherwise?: (error: unknown) => void): Promise<boolean> {
	try {
		await call();
		return true;
	} catch (error) {
		otherwise?.(error);
		return false;
	}
}

/** Takes the host's first answer, or this one when the host stays silent for so many milliseconds. */
export function answerOnce<Answer extends unknown[]>(
	answer: (...values: Answer) => void,
	limit: number,
	...silence: Answer
): (...values: Answer) => void {
	let isOpen = true;
	const once = (...values: Answer) => {
		if (!isOpen) return;
		isOpen = false;
		stopWaiting();
		clock.answer(() => answer(...values));
	};
	const stopWaiting = clock.after(limit, () => once(...silence));
	return once;
}
