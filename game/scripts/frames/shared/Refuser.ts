import { clock, distance, holds, Label, type Node, Sprite } from "../../../../engine";
import type { SpeakLine } from "../../data/tables";
import { freeScreen } from "../../toolkit/freeScreen";
import { middleOf } from "../../toolkit/reach";
import { SpeechBubble } from "../../toolkit/SpeechBubble";
import { type Offered, SOMEBODY, seenOf, Triggers } from "../../toolkit/Triggers";
import { isAlive } from "../../toolkit/whatMatters";
import { TweenUtil } from "../../utils/TweenUtil";
import type { LastWords } from "./LastWords";
import type { LevelBase } from "./LevelBase";
import { sayOver } from "./passingWord";
import { Speaker } from "./Speaker";

/** The bubble of whoever has none of his own, or whose own one is in use. */
export const ANYBODY = "anybody";

/** Seconds that a refusal can be read, and how many more for each letter. */
const READ = 1.5;
const LETTER = 0.15;

/** Seconds in which nobody says anything more of things that lie about. */
const QUIET = 2;

/**
 * He has no use for a thing, or only later; he fears that it goes wrong; he has had it, and wants others, or takes nothing more;
 * or nothing was offered, and he was only touched.
 */
export type Offer = "wrong" | "early" | "had" | "done" | "none";

/**
 * Whoever is offered something that he doesn't take shakes, and says so beside the story: he cuts no line of it short, and
 * a wish that has stood in his bubble can be read again after that.
 */
export class Refuser {
	private readonly aside: Speaker;
	/** What was said last: nobody says it again at once. */
	private last = "";
	private static count = 0;
	private quietUntil = 0;
	private readUntil = 0;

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

	/** He shakes, and says one of these lines of the level, or else what people like him say to such a thing. */
	refuse(target: Node | null, offer: Offer, lines: readonly number[] = [], thing?: Node | null): void {
		this.level.vainMoves.add();
		TweenUtil.nudge(target && seenOf(target));
		this.object(target, offer, lines, thing);
	}

	/** He only says it, and stands still: something is being held out to him. */
	object(target: Node | null, offer: Offer, lines: readonly number[] = [], thing?: Node | null): void {
		const somebody = target && seenOf(target);
		if (!somebody || this.level.isDecided) return;
		const own = this.inTurn(
			lines.flatMap((id) => this.story.lines.get(`${id}`) ?? []),
			({ zimu }) => zimu,
		);
		const [speaker, text] = own
			? [this.bubbleOf(own)?.who ?? somebody, own.zimu]
			: this.usual(somebody, offer, pictureOf(thing));
		// What the level has to say points on: no older answer comes back over it.
		if (own) this.lastWords.answered();
		if (text) this.tell(text, own && !this.story.isTalking ? own : this.beside(text, speaker, own?.role));
	}

	/**
	 * A thing was put on something that only shows the scene: whoever is near says what comes of it, unless he has just said so.
	 */
	comment(there: Node, thing: Node): void {
		this.level.vainMoves.add();
		if (this.level.isDecided || clock.now < this.quietUntil) return;
		const [speaker, text] = this.usual(there, "wrong", pictureOf(thing));
		this.quietUntil = clock.now + QUIET * 1000;
		if (!text) {
			sayOver(this.level.node, middleOf(there), "用在这儿不对");
			return;
		}
		this.tell(text, this.beside(text, speaker));
	}

	/** A finger pressed somebody, or a thing, and brought nothing: unless the story is being told, that is answered. */
	press(there: Node, pressed: Offered["pressed"], wish?: number): void {
		if (this.level.isDecided || this.story.isTalking) return;
		if (wish) this.refuse(there, "none", [wish]);
		else {
			this.level.vainMoves.add();
			const [speaker, text] = this.usual(there, "wrong", "", pressed);
			if (text) this.tell(text, this.beside(text, speaker));
			// Nobody is in sight who could say it.
			else sayOver(this.level.node, middleOf(there), pressed === "loose" ? "拖过去试试" : "没反应");
		}
	}

	private tell(text: string, line: SpeakLine): void {
		this.end();
		this.last = text;
		this.say(line);
	}

	/**
	 * What people like him say. For a thing, and for whoever can't answer, the nearest one in sight speaks who has something to
	 * say about it.
	 */
	private usual(
		target: Node,
		offer: Offer,
		thing: string,
		pressed?: Offered["pressed"],
	): [speaker: Node, text?: string] {
		if (offer === "none") return [target];
		const ask = (one: Node, isAlone = false) => {
			const isDone = offer === "done";
			const about = {
				target,
				thing,
				isEarly: offer === "early",
				isHad: isDone || offer === "had",
				isDone,
				isAlone,
				pressed,
			};
			const lines = one.getAll(Triggers).flatMap(({ refusals }) => refusals?.(one, about) ?? []);
			return this.inTurn(lines, (text) => text);
		};
		const away = (one: Node) => distance(middleOf(one), middleOf(target));
		const screen = freeScreen(0);
		const others = this.level.node
			.descendants()
			.filter((one) => one.inPlay && one.get(Triggers)?.refusals && holds(screen, middleOf(one)));
		for (const one of [target, ...others.sort((a, b) => away(a) - away(b))]) {
			const line = ask(one);
			if (line) return [one, line];
		}
		return [target, ask(target, true)];
	}

	/** Another one of these than was said last, if there is one. */
	private inTurn<T>(lines: readonly T[], textOf: (line: T) => string): T | undefined {
		const fresh = lines.filter((line) => textOf(line) !== this.last);
		const all = fresh.length ? fresh : lines;
		return all[Refuser.count++ % all.length];
	}

	/** A line without a voice: in the bubble of its role, or in one that he has open, or else in that which anybody can have. */
	private beside(text: string, speaker: Node, ownRole = ""): SpeakLine {
		const isHis = (one: Node) => one.active && one.get(SpeechBubble)?.who === speaker;
		const his = this.bubbles.child(ownRole) ?? this.bubbles.children.find(isHis);
		const bubble = this.bubbles.child(ANYBODY)?.get(SpeechBubble);
		if (bubble && !his) bubble.speaker = speaker;
		const role = his?.name ?? ANYBODY;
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
		this.aside.hush();
		this.putBack();
		this.putBack = () => {};
	};
}

const pictureOf = (thing?: Node | null) =>
	thing && isAlive(thing) ? SOMEBODY : (thing?.getBeneath(Sprite)?.picture?.name ?? "");
