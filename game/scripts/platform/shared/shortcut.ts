import type { Outcome } from "../AdapterBase";
import type { Asked } from "../hosts/common";
import { attempt } from "./attempt";

/** The host's ways to look for the game's icon on the desktop and to put it there. */
export interface ShortcutHost {
	isThere(options: Asked<boolean>): void;
	install(options: Asked): void;
}

/** Offers to put the game on the desktop, unless it is there; a host that can't even look for it says nothing. */
export function offerShortcut(
	host: ShortcutHost,
	texts: { there: string; refused: string },
	done?: Outcome,
): void {
	const refuse = () => done?.(false, texts.refused);
	const install = () => host.install({ success: () => done?.(true), fail: refuse });
	attempt("the desktop icon", () =>
		host.isThere({
			success: (isThere) => {
				if (isThere) done?.(false, texts.there);
				else attempt("the desktop icon", install, refuse);
			},
		}),
	);
}
