import type { Play } from "../../support/play";

const THINGS = [
	"body",
	"skirt",
	"photo",
	"bed",
	"spider",
	"desk",
	"floor",
	"skull",
	"cabinet",
	"gourd",
	"door",
];

export async function won(play: Play): Promise<void> {
	await play.untilOpen();
	// She hides her face.
	await play.drag("coin12", "face");
	await play.swipe("tongue", "up");
	for (const [i, thing] of ["face", ...THINGS].entries()) await play.drag(`coin${12 - i}`, thing);
}
