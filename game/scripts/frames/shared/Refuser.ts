import { clock, distance, holds, Label, type Node, Sprite } from "../../../../engine";
import type { SpeakLine } from "../../data/tables";
import { freeScreen } from "../../toolkit/freeScreen";
import { shakeHead } from "../../toolkit/gestures";
import { middleOf } from "../../toolkit/reach";
import { SpeechBubble } from "../../toolkit/SpeechBubble";
import { type Offered, SOMEBODY, seenOf, Triggers } from "../../toolkit/Triggers";
import { isAlive } from "../../toolkit/whatMatters";
import type { LastWords } from "./LastWords";
import type { LevelBase } from "./LevelBase";
import { sayOver } from "./passingWord";
import { Speaker } from "./Speaker";

/** The bubble of every speaker whose own one is missing or in use. */
export const ANYBODY = "anybody";

/** Seconds that a refusal can be read, and how many more for each letter. */
const READ = 1.5;
const LETTER = 0.15;

/** Seconds in which nothing more is said of what items have fallen on. */
const QUIET = 2;

/**
 * Why a target refuses an item: it never takes such a thing, or only later; it has had the item, and takes others or nothing
 * more; or there was no item, only a touch.
 */
export type Reason = "wrong" | "early" | "had" | "done" | "none";

/** What is known of a refusal. */
export interface Refusal {
	readonly reason: Reason;
	/** The lines that the level has for it, of which one is said. */
	readonly lines?: readonly number[];
	readonly item?: Node | null;
}

/**
 * Shows refusals, in every frame and for every way to drag: the target shakes its head, and it or a figure near it says why. That
 * is said beside the story: it cuts no line short, and a wish that has stood in the bubble can be read again after it.
 */
export class Refuser {
	private readonly aside: Speaker;
	/** What was said last: it isn't said again at once. */
	private last = "";
	private static count = 0;
	private quietUntil = 0;
	private readUntil = 0;
	private isWarning = false;

	constructor(
		private readonly level: LevelBase,
		private readonly story: Speaker,
		private readonly bubbles: Node,
		private readonly lastWords: LastWords,
	) {
		this.aside = new Speaker(level, { of: (role) => bubbles.child(role), label: "zk" }, story.lines);
	}

	/** The seconds in which the last refusal is still being read. */
	get secondsToRead(): number {
		return Math.max(0, (this.readUntil - clock.now) / 1000);
	}

	/** Shows that a target refuses an item, or a touch. */
	refuse(target: Node | null, refusal: Refusal): void {
		this.level.vainMoves.add();
		shakeHead(target && seenOf(target));
		this.object(target, refusal);
	}

	/** Says why not while the item is still in the player's hand. */
	warn(target: Node, line: number): void {
		this.object(target, { reason: "none", lines: [line] });
		this.isWarning = true;
	}

	/** The item isn't held any more where it was warned of, but where it may go. */
	endWarning(): void {
		if (this.isWarning) this.end();
	}

	/** Whoever has refused something or warned of it has said so. */
	hush(): void {
		this.end();
	}

	/** Only says why not. */
	private object(target: Node | null, { reason, lines = [], item }: Refusal): void {
		const figure = target && seenOf(target);
		if (!figure || this.level.isDecided) return;
		const own = this.inTurn(
			lines.flatMap((id) => this.story.lines.get(`${id}`) ?? []),
			({ zimu }) => zimu,
		);
		const [speaker, text] = own
			? [this.bubbleOf(own)?.who ?? figure, own.zimu]
			: this.usual(figure, reason, pictureOf(item));
		// What the level has to say points on: no older answer comes back over it.
		if (own) this.lastWords.answered();
		if (text) this.tell(text, own && !this.story.isTalking ? own : this.beside(text, speaker, own?.role));
	}

	/** Speaks of an item that has been put on something which only shows the scene; not twice in a moment. */
	comment(thing: Node, item: Node): void {
		this.level.vainMoves.add();
		if (this.level.isDecided || clock.now < this.quietUntil) return;
		const [speaker, text] = this.usual(thing, "wrong", pictureOf(item));
		this.quietUntil = clock.now + QUIET * 1000;
		if (text) this.tell(text, this.beside(text, speaker));
		else sayOver(this.level.node, middleOf(thing), "用在这儿不对");
	}

	/** Answers a press that has come to nothing. While the story is being told only a thing does, by a word of its own. */
	press(thing: Node, pressed: Offered["pressed"], line?: number): void {
		if (this.level.isDecided) return;
		const noted = () =>
			sayOver(this.level.node, middleOf(thing), pressed === "loose" ? "拖过去试试" : "没反应");
		if (this.story.isTalking) {
			if (!isAlive(thing)) noted();
			return;
		}
		if (line) {
			this.refuse(thing, { reason: "none", lines: [line] });
			return;
		}
		this.level.vainMoves.add();
		const [speaker, text] = this.usual(thing, "wrong", "", pressed);
		if (text) this.tell(text, this.beside(text, speaker));
		else noted();
	}

	private tell(text: string, line: SpeakLine): void {
		this.end();
		this.last = text;
		this.say(line);
	}

	/**
	 * What is said of a refusal without a line of the level. For a figure that can't answer, and for a thing, the nearest one in
	 * sight speaks that has something to say about it.
	 */
	private usual(
		target: Node,
		reason: Reason,
		item: string,
		pressed?: Offered["pressed"],
	): [speaker: Node, text?: string] {
		if (reason === "none") return [target];
		const ask = (speaker: Node, isAlone = false) => {
			const isDone = reason === "done";
			const about = {
				target,
				item,
				isEarly: reason === "early",
				isHad: isDone || reason === "had",
				isDone,
				isAlone,
				pressed,
			};
			const lines = speaker.getAll(Triggers).flatMap(({ refusals }) => refusals?.(speaker, about) ?? []);
			return this.inTurn(lines, (text) => text);
		};
		const away = (one: Node) => distance(middleOf(one), middleOf(target));
		const screen = freeScreen(0);
		const others = this.level.node
			.descendants()
			.filter((one) => one.inPlay && one.get(Triggers)?.refusals && holds(screen, middleOf(one)));
		for (const speaker of [target, ...others.sort((a, b) => away(a) - away(b))]) {
			const line = ask(speaker);
			if (line) return [speaker, line];
		}
		return [target, ask(target, true)];
	}

	/** Another one of these than was said last, if there is one. */
	private inTurn<T>(lines: readonly T[], textOf: (line: T) => string): T | undefined {
		const fresh = lines.filter((line) => textOf(line) !== this.last);
		const all = fresh.length ? fresh : lines;
		return all[Refuser.count++ % all.length];
	}

	/** A line without a voice: in the bubble of its role, in one that the speaker has open, or else in that for anybody. */
	private beside(text: string, speaker: Node, ownRole = ""): SpeakLine {
		const isOpen = (one: Node) => one.active && one.get(SpeechBubble)?.who === speaker;
		const own = this.bubbles.child(ownRole) ?? this.bubbles.children.find(isOpen);
		const bubble = this.bubbles.child(ANYBODY)?.get(SpeechBubble);
		if (bubble && !own) bubble.speaker = speaker;
		const role = own?.name ?? ANYBODY;
		const line = { id: 0, role, duihua: text, sound: "", zimu: text };
		this.story.lines.set(ANYBODY, line);
		return line;
	}

	private bubbleOf(line?: SpeakLine): SpeechBubble | null | undefined {
		return line && this.bubbles.child(line.role)?.get(SpeechBubble);
	}

	private say({ id, role, duihua }: SpeakLine): void {
		const bubble = this.bubbles.child(role);
		const words = bubble?.getBeneath(Label);
		const stood = bubble?.active ? words?.text : "";
		this.aside.say(id || ANYBODY);
		this.putBack = () => {
			if (!bubble || words?.text !== duihua) return;
			if (stood) {
				words.text = stood;
				bubble.get(SpeechBubble)?.arrange();
			} else bubble.active = false;
		};
		const seconds = READ + LETTER * duihua.length;
		this.readUntil = clock.now + seconds * 1000;
		this.level.after(seconds, this.end);
		this.lastWords.interrupted(seconds);
	}

	private putBack = () => {};

	private readonly end = () => {
		this.level.cancel(this.end);
		this.readUntil = 0;
		this.isWarning = false;
		this.aside.hush();
		this.putBack();
		this.putBack = () => {};
	};
}

const pictureOf = (item?: Node | null) =>
	item && isAlive(item) ? SOMEBODY : (item?.getBeneath(Sprite)?.picture?.name ?? "");
