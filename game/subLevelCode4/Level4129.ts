import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	right,
} from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	grab,
	hear,
	hide,
	hurry,
	lookAt,
	loop,
	meanwhile,
	moveBy,
	moveOnto,
	moveTo,
	relax,
	say,
	saying,
	show,
	start,
	swap,
	wait,
} from "../scripts/frames/shared/cues";

/** It hangs between her and her coach: there both are seen. */
const BETWEEN = "ld";

/** Something that hides a part of her. She says why, and her coach what he sees: both must be in the picture. */
const hides = (key: string, line: number, more: ItemTableEntry = {}): ItemTableEntry =>
	right([line, line + 1], undefined, { before: [lookAt(BETWEEN), show(`nz/${key}`)], ...more });

/** Only one pair of glasses fits before her eyes: the goggles go up to her cap, or are put there later. */
const GOGGLES_UP = moveTo("nz/goggles", 0.2, { y: 420 });

/** What can hide her. */
const COVERS = ["buoy", "goggles", "melon", "cream", "duck", "snorkel", "sunglasses", "newspaper"];

/** What gives her away: all that hid her falls off. */
const tells = (key: string, line: number, warns: number): ItemTableEntry =>
	losing(line, key, {
		warns,
		begins: [lookAt(BETWEEN), hide(...COVERS.map((cover) => `nz/${cover}`))],
		after: [say(21)],
	});

/** A woman has had a season ticket for three years, and has never come. Eight things hide her from her coach; then he comes nearer. */
export class Level4129 extends MapStepFrame {
	protected override waits = true;
	protected override speakers = { nan: ["speaks", "idle"] } as const;
	override readonly refusals = {
		"nz>nan": 33,
		nan: 32,
		// Her coach is nearer to many of them, but he is the last one to ask. What would give her away she doesn't ask for.
		...Object.fromEntries(COVERS.map((key) => [`>${key}`, 34])),
		">fork": 39,
		">whole melon": 36,
		">phone": 37,
		">badge": 38,
	};
	config = itemTable("nz", {
		ld: right([2, 3], undefined, {
			waits: false,
			begins: [lookAt(BETWEEN), start("ld", "shakes", "idle")],
			after: [
				loop("nan", "runs"),
				moveTo("nan", 0.7, { x: -640 }),
				wait(0.8),
				moveTo("nan", 0.7, { x: -260 }),
				loop("nan", "idle"),
			],
		}),
		buoy: hides("buoy", 4, {
			// The boat that had it drifts off.
			after: [meanwhile(moveBy("qi_chuan", 1.5, { x: -700 }), hide("qi_chuan"))],
		}),
		goggles: hides("goggles", 6),
		// The duck sits on her head, or on whatever is there already.
		melon: hides("melon", 8, { appears: ["fork"], begins: [moveTo("nz/duck", 0.2, { y: 500 })] }),
		cream: hides("cream", 10),
		duck: hides("duck", 12),
		snorkel: hides("snorkel", 14, { begins: [GOGGLES_UP] }),
		sunglasses: hides("sunglasses", 16, {
			begins: [GOGGLES_UP],
			from: { figure: "nan2", wears: "sunglasses" },
		}),
		newspaper: hides("newspaper", 18),
		nz: this.dives,
		yong_chi: { ...this.dives, answerId: 10 },
		fork: { ...does(hide("Touch/whole melon")), spineName: "" },
		"whole melon": tells("drops", 22, 36),
		phone: tells("rings", 20, 37),
		badge: tells("blushes", 23, 38),
	});
	protected override follows = [
		this.remindsOf(COVERS, "ld", 35),
		following(
			9,
			lookAt(BETWEEN),
			// She may hide while he is still talking.
			hurry(10, moveTo("nan", 0.5, { x: -150 }), say(27)),
			this.besides(say(24), loop("nan", "walk"), moveTo("nan", 6, { x: -190 })),
		),
	];
	/** She is pulled into the water, or the water is pressed. */
	private get dives(): ItemTableEntry {
		return right(undefined, undefined, {
			either: true,
			needs: 9,
			notYet: 31,
			begins: [relax, moveOnto("nz", "yong_chi", 0.3), hear(28), swap("nz", "bubbles")],
		});
	}

	protected override closing = [
		lookAt("bubbles"),
		moveTo("nan", 0.6, { x: -150 }),
		saying("nan", "looks", 26),
		show("snorkel up"),
		loop("nan", "looks"),
		say(25),
	];
	protected override loss = [
		lookAt(BETWEEN),
		hear(30),
		grab("nz"),
		hear(28),
		show("swimmer"),
		moveBy("swimmer", 1.6, { x: -110 }),
	];
}
