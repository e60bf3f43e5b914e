import type { Play } from "../../support/play";

/** Everything that a note can renew, but the door. */
const HOME = [
	"10diaodeng",
	"bodyRect",
	"lianRect",
	"sofaRect",
	"bingXiangRect",
	"xieGuiRect",
	"7canzhuo",
	"16kongtiao",
	"diRect",
	"maTongRect",
	"qiangRect",
];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// The wall is as high as the screen.
	const share = (thing: string) => (thing === "qiangRect" ? { x: 0.3, y: 0.45 } : undefined);
	for (const [i, thing] of HOME.entries()) await play.drag(`jinqian${12 - i}`, thing, share(thing));
	await play.drag("jinqian1", "doorRect");
}

/** A note that falls nowhere can be used again, and so can one on the husband's face, which lies before the door. */
const lostBy = (target: string) => async (play: Play) => {
	await play.untilOpen();
	await play.drag("jinqian12", "jinqian3");
	await play.drag("jinqian12", "nanRect");
	await play.drag("jinqian12", "10diaodeng");
	await play.drag("jinqian11", target);
};
export const lostToHim = lostBy("doorRect");
/** Whoever wants a new door has paid him as well. */
export const lostByTheDoor = lostBy("menRect");
export const lostToHisFist = lostBy("quanRect");
