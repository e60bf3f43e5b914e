import type { Node, Point } from "../../engine";
import {
	does,
	following,
	type ItemTableEntry,
	itemTable,
	losing,
	reminding,
	right,
} from "../scripts/frames/give/itemTable";
import { nextInLine } from "../scripts/frames/give/lineUp";
import { MapStepFrame } from "../scripts/frames/give/MapStepFrame";
import {
	type Cue,
	type Cues,
	front,
	hear,
	hide,
	loop,
	meanwhile,
	moveBy,
	moveTo,
	now,
	run,
	say,
	show,
	wait,
} from "../scripts/frames/shared/cues";
import type { Refusal } from "../scripts/frames/shared/Refuser";
import { Drag } from "../scripts/toolkit/drags";
import { isSeenAt } from "../scripts/toolkit/reach";
import { type TouchLike, touchedNode, touchLocation } from "../scripts/toolkit/touchLike";
import { directionOf } from "../scripts/utils/Tools";

/** So many seconds pass before somebody can know that his hands give way. */
const STARTLED_FOR = 1;

/** Two lines of crocodiles, the first ones in front. */
export const LINES = [
	["ye5", "ye4", "ye3", "ye2", "ye1"],
	["ye10", "ye9", "ye8", "ye7", "ye6"],
];

/** A man hangs over a river, and crocodiles queue up for him. After four of them his hands give way. */
export class Level4168 extends MapStepFrame {
	protected override waits = true;
	protected override keeps = true;
	protected override intro = [say(1, 2)];
	override readonly refusals = {
		...Object.fromEntries(LINES.flat().map((name) => [name, 25])),
		"gloves>": 26,
		"balloons>": 27,
	};
	config = itemTable("", {
		toothbrush: this.sends("toothbrush", 3),
		handbag: this.sends("handbag", 4),
		salad: this.sends("salad", 5),
		phone: this.sends("phone", 6, { effID: 16 }),
		gloves: right(18, "holds", {
			spineName: "nan",
			needs: 4,
			notYet: 21,
			rest: "idle2",
			waits: false,
			before: [show("nan/gloveL", "nan/gloveR")],
		}),
		mirror: this.sends("mirror", 8),
		laba: this.sends("laba", 9, {
			spineName: "laba",
			spineAnim: "shakes",
			begins: [hear(19), now(() => [this.speaks(this.front(this.called))])],
			after: [this.fallsSilent(), now(() => [this.serves(this.called)])],
		}),
		buoy: this.sends("buoy", 10),
		bear: this.sends("bear", 11, { appears: ["bow"] }),
		onion: this.sends("onion", 12),
		balloons: right(14, "holds", { spineName: "nan", needs: 10, notYet: 21, appears: ["cloud"] }),
		bow: does(hide("bow", "Touch/closed gift")),
		"closed gift": losing(15, "gets gift", { warns: 30 }),
		cloud: does(moveBy("cloud", 0.4, { x: 190 })),
	});
	protected override follows = [
		following(
			4,
			loop("nan", "slips"),
			run(() => {
				this.isStartled = true;
				this.after(STARTLED_FOR, () => {
					this.isStartled = false;
				});
			}),
			meanwhile(say(17)),
		),
		reminding(
			10,
			now(() => [meanwhile(say(this.given.has("cloud") ? 29 : 28))]),
		),
	];
	protected override closing = [
		show("nan/up"),
		loop("nan", "flies"),
		moveBy("nan", 0.8, { x: 60, y: -70 }),
		wait(0.8),
		meanwhile(say(22)),
		moveBy("nan", 2.8, { y: 1150 }),
		hide("nan"),
		this.swimsUp(),
		this.speaks(),
		say(24),
	];
	protected override loss = [
		// With the branch goes what hung there.
		hide("hold", "laba", "string", "Touch/closed gift", "Touch/bear"),
		front("nan"),
		now(() => this.caught()),
		hear(23),
		loop("nan", "tells"),
		this.speaks(),
		say(20),
	];

	/** Which of the crocodiles has the word. */
	private speaking = "";
	/** The line that hears the horn. */
	private called: readonly string[] = LINES[0];
	/** His hands have given way just now. */
	private isStartled = false;
	/** Where the finger has come down on a thing. */
	private pressed: Point | null = null;

	override speaksAs(role: string): string {
		return (role === "ye" && this.speaking) || role;
	}

	protected override get isHasty(): boolean {
		return this.isStartled || super.isHasty;
	}

	/** While his hands give way, any other hint would be his end. */
	override canFollow(step: number): boolean {
		return this.count === 4 ? step === this.config.gloves.answerId : super.canFollow(step);
	}

	/** Only the first of a line is served. */
	override takes(key: string, taker: Node | null, data = ""): boolean {
		const line = LINES.find((one) => one.includes(taker?.name ?? ""));
		return super.takes(key, taker, data) && (!line || this.front(line) === taker?.name);
	}

	/** Whoever has been served goes, and the others move up. */
	override getAnswerId(row: string, taker: Node | null = null): ItemTableEntry | undefined {
		const entry = super.getAnswerId(row, taker);
		const line = LINES.find((one) => one.includes(taker?.name ?? ""));
		if (!entry || !line) return entry;
		const begins = [this.speaks(taker?.name), ...(entry.begins ?? [])];
		return entry.answerId
			? { ...entry, begins, after: [this.fallsSilent(), this.serves(line)] }
			: { ...entry, begins };
	}

	/** Whoever is offered a thing out of turn says so himself. */
	override refuse(key: string, taker: Node | null): void {
		if (LINES.flat().includes(taker?.name ?? "")) {
			this.lastWords.gone();
			this.perform([this.speaks(taker?.name)]);
		}
		super.refuse(key, taker);
	}

	/** While his hands give way, a thing sent on to the first crocodile would be his end. */
	protected override whyNot(key: string, taker: Node | null): Refusal {
		const why = super.whyNot(key, taker);
		if (this.count !== 4 || key === "gloves") return why;
		if (key === "balloons") return taker?.name === "nan" ? { ...why, lines: [31] } : why;
		return LINES.flat().includes(taker?.name ?? "") ? { ...why, lines: [17] } : why;
	}

	/** The crocodiles' words come from this one, or from the first who is still there. */
	private speaks(name?: string): Cue {
		return now(() => {
			const one = this.mapNode.find(name ?? LINES.map((line) => this.front(line)).find(Boolean) ?? "");
			this.speaking = one?.name ?? "";
			// Towards the middle: just behind him, somebody else looks over his head.
			return one ? [moveTo("ye", 0, { x: one.x - 32 * Math.sign(one.x), y: one.y + 165 * one.scaleY })] : [];
		});
	}

	/** The last one comes up to see where everybody is. */
	private swimsUp(): Cue {
		return now(() => {
			const last = LINES.map((line) => this.front(line)).find(Boolean);
			return last ? [moveTo(last, 0.8, { x: 0, y: -380, scale: 2 })] : [];
		});
	}

	/** He lands on the head of the first one that is still there. */
	private caught(): Cues {
		const first = this.mapNode.find(
			[...LINES]
				.reverse()
				.map((line) => this.front(line))
				.find(Boolean) ?? "",
		);
		return first ? [moveTo("nan", 0.6, { x: first.x, y: first.y + 110 * first.scaleY })] : [];
	}

	/** A crocodile loses its appetite: as long as he can hold on. */
	private sends(key: string, line: number, more: ItemTableEntry = {}): ItemTableEntry {
		return right(line, `gets ${key}`, { safeWhile: () => this.count !== 4, warns: 17, early: [], ...more });
	}

	/** The horn calls the first line, as long as there is one, or the line to which it has been pulled. */
	override clickCall(event: TouchLike, key?: string): void {
		const finger = touchLocation(event);
		const isMeant = (name: string) => {
			const one = this.mapNode.find(name);
			return !!one && !!finger && isSeenAt(one, finger);
		};
		const waiting = LINES.filter((line) => this.front(line));
		this.called = waiting.find((line) => line.some(isMeant)) ?? waiting[0] ?? [];
		super.clickCall(event, key);
	}

	/** Nobody leaves his words to the next one. */
	private fallsSilent(): Cue {
		return run(() => this.lastWords.gone());
	}

	/** The present opens as well when it is pressed, or moved to the right as its bow is. */
	override holdCall(event: TouchLike, data: string): void {
		super.holdCall(event, data);
		const [gift, bow, finger] = [touchedNode(event), this.mapNode.find("bow"), touchLocation(event)];
		if (data === "0") this.pressed = finger;
		else if (bow?.active && gift?.name === "closed gift") {
			const way = this.pressed && finger ? directionOf(this.pressed, finger) : "";
			if (!gift.get(Drag)?.hasMoved || way === "right") this.TouchInputHandlerCall(bow);
		}
	}

	/** A press opens it: that is answer enough. */
	override pressedLoose(item: Node): void {
		if (item.name !== "closed gift") super.pressedLoose(item);
	}

	private front(line: readonly string[]): string | undefined {
		return line.find((name) => this.mapNode.find(name)?.active);
	}

	private serves(line: readonly string[]): Cue {
		return nextInLine(line, { to: { x: line === LINES[0] ? -620 : 620 } });
	}
}
