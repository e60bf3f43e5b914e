import { distance, type Node, type Point } from "../../engine";
import { does, type ItemTableEntry, itemTable, right } from "../scripts/frames/give/itemTable";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	front,
	hear,
	hide,
	lookAt,
	loop,
	meanwhile,
	moveTo,
	now,
	once,
	run,
	say,
	show,
	sound,
	turn,
	wait,
} from "../scripts/frames/shared/cues";
import { middleOf } from "../scripts/toolkit/reach";
import { faceOf } from "../scripts/toolkit/worthSeeing";

/** Who is on which side of the lift. */
const SIDES = {
	zuo: ["guest1", "guest2", "guest3", "guest4"],
	you: ["guest5", "guest6", "guest7", "guest8"],
};
/** He is above the heads of the others. */
const ON_TOP = "guest6";
type Side = keyof typeof SIDES;
/** What each of them could be lured or driven out by, and his line about it: the others would do as well. */
const WISHES: Readonly<Record<string, readonly [row: string, line: number]>> = {
	guest1: ["mirror", 21],
	guest2: ["roasted", 28],
	guest3: ["coin", 23],
	guest4: ["pepper", 24],
	guest5: ["scale", 25],
	guest6: ["leg", 26],
	guest7: ["award", 27],
	guest8: ["phone", 22],
};

/** Something that makes one of the guests walk out of the lift: any one of those who are asked. */
const drives = (key: string, line: number, more: ItemTableEntry = {}) => right(line, `gets ${key}`, more);

/** A lift with eight ghosts is too heavy, and he wants to ride as well: eight things make them leave, one by one. */
export class Level4010 extends MapStepFrame {
	protected override waits = true;
	protected override keeps = true;
	override readonly refusals = {
		"pepper>": 17,
		"potato>": 18,
		"roasted>": 20,
		nz: 16,
		">nz": 29,
		"bao>bao": 19,
	};
	protected override intro = [
		wait(0.4),
		sound("ding"),
		hide("shut"),
		show(...SIDES.zuo, ...SIDES.you),
		wait(0.6),
		hear(11),
		say(1, 2, 3),
	];
	config = itemTable("", {
		coin: drives("coin", 4),
		phone: drives("phone", 5),
		leg: drives("leg", 6, { from: { figure: "nz", wears: "leg" } }),
		roasted: drives("roasted", 12, {
			appears: ["potato"],
			begins: [loop("nz", "4010_5"), hear(13)],
			after: [loop("nz", "idle")],
		}),
		mirror: drives("mirror", 7),
		pepper: drives("pepper", 8, { begins: [once("huo", "4010_7"), loop("huo", "idle")] }),
		award: drives("award", 10, { appears: ["bao"], begins: [loop("bao", "idle")] }),
		scale: drives("scale", 9),
		potato: does(once("huo", "4010_5"), loop("huo", "idle")),
		bao: does(loop("bao", "idle2")),
	});
	protected override closing = [
		lookAt("lift"),
		// At last there is room, and whoever spoke has gone.
		run(() => this.hideAllduihua()),
		turn("lift"),
		show("goes up"),
		hide("huo", "bao"),
		loop("nz", "walk"),
		moveTo("nz", 0.8, { x: -20, y: -135, scaleX: 1.12, scaleY: 1.12 }),
		loop("nz", "idle"),
		wait(1),
		hide("goes up"),
		hear(11),
		say(14),
		loop("nz", "shock"),
		// They come back to see who it was, and stand before him.
		front("guest1", "guest8", "guest4", "guest5"),
		...Object.entries({ guest1: -356, guest4: -182, guest5: 140, guest8: 324 }).flatMap(([name, x]) => [
			loop(name, "walk"),
			meanwhile(moveTo(name, 0.9, { x, y: -420, scaleX: 0.86, scaleY: 0.86 }), loop(name, "rests")),
		]),
		say(15),
	];
	private readonly left = new Set<string>();

	/** Where the last thing was let go. */
	private letGoAt: Point | null = null;

	/**
	 * One of those who are still there: he to whom it was brought; what works from afar drives out whoever can't bear it, and else
	 * the left side first.
	 */
	private guest(taker: string, row: string): string | undefined {
		const isThere = (name: string) => !this.left.has(name);
		const all = [...SIDES.zuo, ...SIDES.you].filter(isThere);
		if (!(taker in SIDES)) {
			const onTheLeft = SIDES.zuo.filter(isThere);
			const hatesIt = onTheLeft.find((name) => WISHES[name]?.[0] === row);
			if (hatesIt) return hatesIt;
			return this.getRandomElement(onTheLeft.length ? onTheLeft : all);
		}
		if (!SIDES[taker as Side].some(isThere)) return undefined;
		const { letGoAt } = this;
		// They stand one behind the other: what is seen of everybody is his face.
		const away = (name: string) => {
			const guest = this.thing(name);
			const face = guest && faceOf(guest);
			if (!face || !letGoAt) return 0;
			return distance({ x: face.x + face.width / 2, y: face.y + face.height / 2 }, letGoAt);
		};
		return all.sort((a, b) => away(a) - away(b))[0];
	}

	/** Whoever is asked to go by a player who is stuck says what he would go for, as long as that is there. */
	override pressedInVain(seen: Node): void {
		const [row, line] = WISHES[seen.name] ?? [];
		if (!row || !this.isInputOpen || this.left.has(seen.name)) super.pressedInVain(seen);
		else {
			const helps = this.vainMoves.isStuck && !this.given.has(row);
			this.refuser.press(seen, "wanting", helps ? line : undefined);
		}
	}

	override locigCommon(given: Node | null, taker: Node | null, key: string, data = ""): void {
		this.letGoAt = given && middleOf(given);
		super.locigCommon(given, taker, key, data);
	}

	override getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, taker);
		if (!entry?.answerId) return entry;
		const spineName = this.guest(taker?.name ?? "", row);
		if (!spineName) return undefined;
		const { after = [] } = entry;
		return {
			...entry,
			spineName,
			after: [this.goes(spineName), ...after],
		};
	}

	private readonly goes = (name: string) =>
		now(() => {
			this.left.add(name);
			const onTheLeft = SIDES.zuo.includes(name);
			const place = SIDES[onTheLeft ? "zuo" : "you"].indexOf(name);
			// Each has a step of the stairs for himself.
			const x = (540 + place * 72) * (onTheLeft ? -1 : 1);
			return [
				// Whoever lies on the heads of the others comes down as soon as there is room.
				...(this.left.has(ON_TOP) ? [] : [loop(ON_TOP, "rests")]),
				loop(name, "walk"),
				moveTo(name, 0.3, { y: -215 }),
				moveTo(name, 0.8, { x, y: -205 + 44 * place }),
				loop(name, "rests"),
			];
		});
}
