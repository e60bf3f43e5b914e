import { clock } from "../../../../engine";
import type { Outcome } from "../AdapterBase";
import type { SharedCard } from "../hosts/wx";
import { attempt } from "./attempt";

/** Milliseconds until a share counts as done. */
const SHARE_TIME = 2000;
/** The part of the shares that count. */
const ACCEPTED = 0.7;

/** Shows the host's menu for sharing, and tells what its cards say. */
export function offerSharing<Menu, Card>(
	host: { showShareMenu(menu: Menu): void; onShareAppMessage(card: () => Card): void },
	menu: Menu,
	card: () => Card,
	/** Whoever asks for the cards instead of the host. */
	sharer: Pick<typeof host, "onShareAppMessage"> = host,
): void {
	attempt("the share menu", () => host.showShareMenu(menu));
	attempt("the share menu", () => sharer.onShareAppMessage(card));
}

/** Shares a card on a host that never tells what has become of it: most shares are taken on trust. */
export function shareOnTrust(
	host: { shareAppMessage(card: SharedCard): void },
	card: SharedCard,
	done?: Outcome,
): void {
	attempt("sharing", () => host.shareAppMessage(card));
	clock.after(SHARE_TIME, () => {
		if (Math.random() > ACCEPTED) done?.(false, "请分享给不同的好友");
		else done?.(true);
	});
}
