import type { Outcome } from "../AdapterBase";
import type { Asked } from "../hosts/common";
import { attempt } from "./attempt";

/** The host's ways to look for the game's icon on the desktop and to put it there. */
export interface ShortcutHost {
	isThere(options: Asked<boolean>): void;
	install(options: Asked): void;
}

/** Offers to put the game on the desktop, unless it is there. */
export function offerShortcut(
	host: ShortcutHost,
	texts: { there: string; refused: string },
	done?: Outcome,
): void {
	const refuse = () => done?.(false, texts.refused);
	const call = (fn: () => void) => attempt("the desktop icon", fn, refuse);
	call(() =>
		host.isThere({
			success: (isThere) => {
				if (isThere) done?.(false, texts.there);
				else call(() => host.install({ success: () => done?.(true), fail: refuse }));
			},
			fail: refuse,
		}),
	);
}
