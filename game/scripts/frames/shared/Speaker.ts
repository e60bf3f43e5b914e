import { Label, type Node, report, serviceTimer } from "../../../../engine";
import { GameApp } from "../../app/GameApp";
import type { SpeakLine } from "../../data/tables";
import { SILENT_LINE } from "../../managers/SoundManager";
import { listenTo } from "../../toolkit/attention";
import { SpeechBubble } from "../../toolkit/SpeechBubble";
import { isAlive } from "../../toolkit/whatMatters";
import { DictionaryUtil } from "../../utils/DictionaryUtil";
import type { LevelBase } from "./LevelBase";
import { type Lines, parted } from "./lines";

/** What follows a cut line may say lines itself, which are cut too; chatter that never ends is let go at last. */
const LONGEST_FINALE = 4;

/** Where a level's speech bubbles are. */
export interface Bubbles {
	/** The bubble of a role. */
	of(role: string): Node | null | undefined;
	/** The name of the label in each bubble. */
	label: string;
}

/** The lines of a level: in the speaker's bubble, or as a subtitle of the panel. */
export class Speaker {
	/** What must happen when something cuts the line that was begun last. */
	private onCut: (() => void) | null = null;
	/** Whose bubble line is being said. */
	private talker = "";
	/** The figure that has spoken last, and the one before it. */
	private last: { readonly speaker: Node; readonly before: Node | null } | null = null;
	/** Bubbles shown so far. */
	private shown = 0;

	constructor(
		private readonly level: LevelBase,
		private readonly bubbles: Bubbles,
		/** The lines by their ids. */
		readonly lines = new DictionaryUtil<SpeakLine>(),
	) {}

	/** A line is being said that something else may follow. */
	get isTalking(): boolean {
		return !!this.onCut || !!this.talker;
	}

	/** Brings the level's lines. A level whose lines cannot be had plays on without them. */
	load(done: () => void): void {
		GameApp.assetsManager.loadSpeakJsonsByLevelName(this.level.node.name, (rows) => {
			if (!this.level.valid) return;
			for (const row of rows ?? []) this.lines.set(`${row.id}`, row);
			done();
		});
	}

	/**
	 * Says lines in turn, by the level's own `show`, and then does what follows: surely, and once. A line from elsewhere
	 * that cuts them short ends them there and then.
	 */
	inTurn(lines: Lines, show: (id: number, ended: () => void) => void): void {
		const { ids, after } = parted(lines);
		let isOver = false;
		const end = () => {
			if (isOver) return;
			isOver = true;
			after?.();
		};
		const next = () => {
			const id = ids.shift();
			if (id === undefined) {
				end();
				return;
			}
			show(id, () => {
				if (isOver) return;
				this.onCut = null;
				next();
			});
			this.onCut = end;
		};
		next();
	}

	/** Says a line; `done` is called when its voice has ended, unless another line cuts it short. */
	say(id: number | string, done?: () => void, bubbleSuffix = ""): void {
		this.cut();
		this.talk("");
		const line = this.lines.get(`${id}`);
		if (!line) {
			report(`${this.level.node.name} has no line ${id}`);
			this.voice("", done);
		} else if (line.duihua === "" && this.level.layerScript) this.level.layerScript.showZiMuLabel(line, done);
		else {
			const bubble = line.duihua === "" ? null : this.bubbles.of(line.role + bubbleSuffix);
			if (bubble) this.showBubble(bubble, line);
			else if (line.duihua !== "")
				report(`${this.level.node.name} has no bubble "${line.role}${bubbleSuffix}"`);
			this.talk(line.role);
			this.voice(line.sounds?.[this.level.speaksAs(line.role)] ?? line.sound, () => {
				this.talk("");
				// People may have moved meanwhile.
				this.heed();
				done?.();
			});
		}
	}

	/** Lets a figure that still speaks stop moving. */
	hush(): void {
		this.talk("");
	}

	/** Lets the level's people move while they speak. */
	private talk(role: string): void {
		if (this.talker) this.level.talk(this.talker, false);
		this.talker = role;
		if (role) this.level.talk(role, true);
	}

	/** Lets a voice be heard, without bubble or subtitle. */
	voiceOf(id: number | string, done?: () => void): void {
		this.cut();
		this.talk("");
		this.voice(this.lines.get(`${id}`)?.sound ?? "", done);
	}

	/** Another line begins: what had to follow the last one happens now. */
	cut(): void {
		for (let scene = 0; this.onCut && scene < LONGEST_FINALE; scene++) {
			const end = this.onCut;
			this.onCut = null;
			end();
		}
	}

	private voice(sound: string, done?: () => void): void {
		if (sound) GameApp.audioManager.speak(sound, done, this.level);
		else serviceTimer(this.level, SILENT_LINE, () => done?.());
	}

	/** Lets all figures look at the last speaker. */
	private heed(): void {
		if (this.last?.speaker.inPlay) listenTo(this.level.node, this.last.speaker, this.last.before);
	}

	private showBubble(bubble: Node, { role, duihua }: SpeakLine): void {
		const stood = bubble.active;
		const label = bubble.child(this.bubbles.label)?.get(Label);
		if (label) label.text = duihua;
		const words = bubble.get(SpeechBubble);
		if (words) findSpeaker(words, role, this.level);
		// Others may still be shown: the newest one covers them.
		bubble.zIndex = ++this.shown;
		bubble.active = true;
		// It was as large as the words before these.
		if (stood) words?.arrange();
		const speaker = words?.who;
		if (!speaker) return;
		const { last } = this;
		this.last = { speaker, before: (speaker === last?.speaker ? last.before : last?.speaker) ?? null };
		this.heed();
		// Heads have turned: a bubble that was beside one may lie over it now.
		if (words?.hidden) words.arrange();
	}
}

/** Whose bubbles they are by the scene that others speak in. */
const owners = new WeakMap<SpeechBubble, { readonly owner: Node | null }>();

/**
 * The figure with the role's name speaks, wherever the bubble's tip is, unless the scene gives that to another one; of several
 * that share a role, each speaks from where it stands.
 */
function findSpeaker(words: SpeechBubble, role: string, level: LevelBase): void {
	const owner = owners.get(words)?.owner ?? words.speaker;
	const who = level.speaksAs(role);
	const isHis = (one: Node) => one.name === who && one.inPlay && isAlive(one);
	const other = (who !== role || !owner) && level.node.descendants().find(isHis);
	words.speaker = other || owner;
	if (other) owners.set(words, { owner });
}
