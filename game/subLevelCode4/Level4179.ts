import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cues,
	hear,
	hide,
	hurry,
	loop,
	meanwhile,
	moveOnto,
	once,
	say,
	show,
	write,
} from "../scripts/frames/shared/cues";

/** The door opens, and there he is. */
const comes = (line: number): Cues => [
	hear(19),
	hide("song"),
	once("door", "opens"),
	show("singer"),
	say(line),
];

/** Somebody is gone at once, and whispers from where he hides. */
const hides = (who: string, line: number, place: string, more: ItemTableEntry = {}, look = "hides") =>
	right(line, look, { spineName: place, begins: [hide(who), moveOnto(who, place, 0)], ...more });

/** All of them jump out again, to where they stood. */
const jumpOut: Cues = [
	loop("chuang", "idle"),
	loop("yi_gui", "idle"),
	loop("hua", "chair"),
	...["mama", "boy", "girl"].flatMap((who) => [moveOnto(who, `home of ${who}`, 0), show(who)]),
];

/** A neighbour comes within a minute and will sing for hours. A family hides, one of them in the wall. */
export class Level4179 extends MapStepFrame {
	protected introWaits = false;
	protected keeps = true;
	protected intro = [
		hurry(60, write("seconds", "0"), ...comes(2), loop("singer", "sings"), show("notes"), hear(6), say(7)),
		say(1),
	];
	/** Everybody has one place that suits him. */
	readonly refusals = {
		"mama>yi_gui": 21,
		"mama>hua": 21,
		"boy>chuang": 22,
		"boy>hua": 22,
		"girl>chuang": 23,
		"girl>yi_gui": 23,
		"quilt>chuang": 26,
		"quilt>mama": 27,
		"chair>": 28,
		"chair>skylight": 33,
		girl: 31,
		boy: 32,
	};
	config = itemTable("hua", {
		coffee: right(8, ["drinks", "idle2"], { spineName: "mama", before: [hear(4)] }),
		mama: hides("mama", 9, "chuang", { needs: ["coffee"], notYet: 15 }),
		boy: hides("boy", 10, "yi_gui"),
		scissors: right(11, "cut", { before: [hear(5)] }),
		chair: right(12, "chair", { needs: ["scissors"], notYet: 16 }),
		girl: hides("girl", 13, "hua", { needs: ["scissors", "chair"], notYet: [16, 24] }, "girl"),
		quilt: right(14, "quilt", { needs: ["scissors", "girl"], notYet: [16, 25] }),
	});
	protected closing = [
		...comes(3),
		loop("singer", "sulks"),
		say(17),
		hide("singer"),
		hear(19),
		loop("door", "quiet"),
		...jumpOut,
		say(18),
	];
	protected revive = [];
	/** Steps have been heard before the door. */
	private isNear = false;

	protected opening(): void {
		super.opening();
		this.every(0.2, this.showTime);
	}

	/** The clock on the wall counts down to his visit. */
	private readonly showTime = () => {
		if (this.isDecided) return;
		const left = Math.ceil(this.secondsLeft);
		this.perform([write("seconds", `${left}`)]);
		const isNear = left <= 20;
		if (isNear && !this.isNear) this.perform([meanwhile(say(20))]);
		this.isNear = isNear;
	};
}
