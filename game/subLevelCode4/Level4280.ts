import { PartingFrame } from "../scripts/frames/find/PartingFrame";
import { loop, moveTo, say, show, sound, together, wait } from "../scripts/frames/shared/cues";

const GUESTS = Array.from({ length: 30 }, (_, i) => `found${i}`);

/** The party is over, and thirty guests still hide about. Whoever is tapped says good night and goes: for a while. */
export class Level4280 extends PartingFrame {
	protected override readonly intro = [say(1)];
	protected override readonly closing = [
		wait(1),
		say(32),
		sound("door"),
		loop("zhuren", "4280_32"),
		show(...GUESTS),
		together(...GUESTS.map((guest) => [moveTo(guest, 0.4, { scale: 1 })])),
		say(33),
	];
}
