import { Label, type Node, report, serviceTimer } from "../../../engine";
import { GameApp } from "../app/GameApp";
import type { SpeakLine } from "../index";
import { DictionaryUtil } from "../utils/DictionaryUtil";
import type { LevelBase } from "./LevelBase";

/** How long a line without a voice lasts, in seconds: as long as one that cannot be played. */
const SILENT_LINE = 2;

/** Where a level's speech bubbles are. */
export interface Bubbles {
	/** The bubble of a role. */
	of(role: string): Node | null | undefined;
	/** The name of the label in each bubble. */
	label: string;
}

/** The lines of a level: in the speaker's bubble, or as a subtitle of the panel. */
export class Speaker {
	/** The lines by their ids. */
	readonly lines = new DictionaryUtil<SpeakLine>();

	constructor(
		private readonly level: LevelBase,
		private readonly bubbles: Bubbles,
	) {}

	/** Brings the level's lines. A level whose lines cannot be had plays on without them. */
	load(done: () => void): void {
		GameApp.assetsManager.loadSpeakJsonsByLevelName(this.level.node.name, (rows) => {
			if (!this.level.valid) return;
			for (const row of rows ?? []) this.lines.set(`${row.id}`, row);
			done();
		});
	}

	/** Says a line; `done` is called when its voice has ended, unless another line cuts it short. */
	say(id: number | string, done?: () => void, bubbleSuffix = ""): void {
		const line = this.lines.get(`${id}`);
		if (!line) {
			report(`${this.level.node.name} has no line ${id}`);
			this.voice("", done);
		} else if (line.duihua === "" && this.level.layerScript) this.level.layerScript.showZiMuLabel(line, done);
		else {
			const bubble = line.duihua === "" ? null : this.bubbles.of(line.role + bubbleSuffix);
			if (bubble) this.showBubble(bubble, line.duihua);
			else if (line.duihua !== "") report(`${this.level.node.name} has no bubble "${line.role}${bubbleSuffix}"`);
			this.voice(line.sound, done);
		}
	}

	/** Lets a voice be heard, without bubble or subtitle. */
	voiceOf(id: number | string, done?: () => void): void {
		this.voice(this.lines.get(`${id}`)?.sound ?? "", done);
	}

	private voice(sound: string, done?: () => void): void {
		if (sound) GameApp.audioManager.speak(sound, this.level, done);
		else serviceTimer(this.level, SILENT_LINE, () => done?.());
	}

	private showBubble(bubble: Node, text: string): void {
		const label = bubble.child(this.bubbles.label)?.get(Label);
		if (label) label.text = text;
		bubble.active = true;
	}
}
