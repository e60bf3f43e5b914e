import type { Play } from "../../support/play";
import { give } from "../giving";

/** All stops but the last one, where there is nothing to sit on. */
async function ride(play: Play): Promise<void> {
	await give(play, "beizi", "xiangzi", "xie", "yongyi");
	await play.tapInTurn("deng");
}

export async function won(play: Play): Promise<void> {
	await ride(play);
	await play.tapInTurn("dishang");
}

export const lost = (play: Play) => give(play, "beizi", "guaizhang");

export async function lostAtTheEnd(play: Play): Promise<void> {
	await ride(play);
	await play.tapInTurn("nvren");
}

/** She is pulled into the door below the sign. */
export async function lostInTheNextCar(play: Play): Promise<void> {
	await ride(play);
	await play.untilThere("nvren");
	await play.drag("nv", "at nvren", { x: 0.3, y: 0.5 });
}
