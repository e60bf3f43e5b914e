import type { WatchedTableFrame } from "../../../game/scripts/frames/give/WatchedTableFrame";
import { levelOf, type Play } from "../../support/play";
import { giveSecretly } from "../watched";

const parts = [
	"muzhuo",
	"shuiguan",
	"shepidai",
	"shengzi",
	"pingzi",
	"tanzi",
	"toufa",
	"tielian",
	"shenzi1",
	"siwa",
];

export const won = (play: Play) => giveSecretly(play, ...parts);

export async function lost(play: Play): Promise<void> {
	await giveSecretly(play, "muzhuo");
	await play.until("the mother", () => play.isOpen && levelOf<WatchedTableFrame>(play).isWatched);
	await play.drag("Touch/tanzi", "nan");
}

export const lostByTheWire = (play: Play) => giveSecretly(play, "dianxian");
