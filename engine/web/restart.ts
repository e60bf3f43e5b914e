import { program } from "../program";

const KEY = "restart";
/** Milliseconds in which the site answers when there is a network. */
const PATIENCE = 5000;

/** Lets the program begin anew by loading its page again: that brings files that an update of the site has replaced. */
export function useBrowserRestart(): void {
	program.note = takeNote();
	program.restart = async (note) => {
		// Without a network the page itself would be gone, too.
		if (!(await isReachable())) return false;
		try {
			sessionStorage.setItem(KEY, note);
		} catch {
			// The next run begins with the first screen.
		}
		location.reload();
		return true;
	};
}

async function isReachable(): Promise<boolean> {
	try {
		const { ok } = await fetch(location.href, { cache: "no-store", signal: AbortSignal.timeout(PATIENCE) });
		return ok;
	} catch {
		return false;
	}
}

/** A note counts once: whoever loads the page anew himself begins with the first screen. */
function takeNote(): string {
	try {
		const note = sessionStorage.getItem(KEY) ?? "";
		sessionStorage.removeItem(KEY);
		return note;
	} catch {
		return "";
	}
}
