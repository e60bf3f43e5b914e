import { type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { PlacesFrame } from "../scripts/frames/move/PlacesFrame";
import {
	front,
	hide,
	lookAt,
	loop,
	moveAll,
	now,
	once,
	say,
	show,
	unseen,
	wait,
} from "../scripts/frames/shared/cues";
import { type TouchLike, touchedNode } from "../scripts/toolkit/touchLike";

/** What they were known for at school: they say it when they are picked up, and again when they have made a living of it. */
const PEOPLE: Readonly<Record<string, readonly [then: number, now: number]>> = {
	sleeper: [2, 3],
	late: [13, 14],
	snitch: [5, 6],
	eater: [16, 17],
	crier: [18, 19],
	turtles: [20, 21],
	notes: [22, 23],
	climber: [7, 8],
	talker: [24, 25],
	copier: [26, 27],
	frogs: [9, 10],
	monitor: [11, 12],
};

/** They take a wrong place as an offence. */
const PROUD: ReadonlySet<string> = new Set(["sleeper", "snitch", "climber", "frogs", "monitor"]);

/** The class photo, from the back row to the front: the teacher comes to its middle, and hides nobody. */
const ROWS = [
	{ who: ["climber", "monitor", "copier", "frogs"], y: 44, scale: 0.78 },
	{ who: ["notes", "turtles", "crier", "talker"], y: -122, scale: 0.88 },
	{ who: ["snitch", "sleeper", "late", "eater"], y: -345, scale: 1 },
] as const;
const [MIDDLE, APART] = [-705, 174];
const PHOTO = Object.fromEntries(
	ROWS.flatMap(({ who, y, scale }) =>
		who.map((name, i) => [name, { x: MIDDLE + (i - 1.5) * APART, y, scale }]),
	),
);

/** Twelve classmates stand in each other's jobs. Whoever comes to his own shows what school was good for. */
export class Level4111 extends PlacesFrame {
	protected override readonly noticesEarly = true;
	protected override introWaits = false;
	protected override waits = false;
	protected readonly people = Object.keys(PEOPLE);
	override readonly refusals = Object.fromEntries(
		this.people.map((name) => [`${name}>`, PROUD.has(name) ? 4 : 15]),
	);
	config: Readonly<Record<string, ItemTableEntry>> = itemTable(
		"",
		Object.fromEntries(
			this.people.map((spineName) => [
				spineName,
				right(PEOPLE[spineName][1], undefined, { spineName, skin: "now", rest: "works" }),
			]),
		),
	);
	protected override closing = [
		now(() => this.people.map((name) => loop(name, "cheers"))),
		wait(0.8),
		unseen(
			hide(...this.people.flatMap((name) => [`tool of ${name}`, `job of ${name}`])),
			moveAll(0, PHOTO),
			// Raised arms would hide those behind.
			...ROWS.slice(1).flatMap(({ who }) => who.map((name) => loop(name, "works"))),
			front(...Object.keys(PHOTO), "first table", "tool of sleeper"),
			show("tool of sleeper"),
			lookAt("teacher", 0),
		),
		front("teacher"),
		show("teacher"),
		once("teacher", "come"),
		loop("teacher", "idle"),
		say(28, 29),
	];

	/** Whoever is picked up says what the teachers used to say of him. */
	override holdCall(event: TouchLike, data: string): void {
		const name = touchedNode(event)?.name ?? "";
		if (data === "0" && !this.given.has(name)) this.say(PEOPLE[name][0]);
	}
}
