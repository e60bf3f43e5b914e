import {
	type AudioSource,
	Component,
	type KeyframeClips,
	type Label,
	type Slider,
	type Sprite,
	type Toggle,
} from "../../engine";

/** Writes down what happens in the demonstration scene, so that eyes and tests can follow it. */
export class Notebook extends Component {
	/** Shows the last entry. */
	line: Label | null = null;
	/** A bar that follows the slider. */
	bar: Sprite | null = null;
	sound: AudioSource | null = null;
	swing: KeyframeClips | null = null;
	/** Everything that has happened, in order. */
	readonly entries: string[] = [];

	override start(): void {
		this.swing?.play();
	}

	pressed(_event: unknown, what: string): void {
		this.write(what);
		this.sound?.play();
	}

	slid(slider: Slider): void {
		if (this.bar) this.bar.fillAmount = slider.value;
		this.write(`滑到 ${Math.round(slider.value * 100)}%`);
	}

	chose(toggle: Toggle): void {
		this.write(`选了${toggle.node.name}`);
	}

	typed(box: { text: string }): void {
		this.write(`写了“${box.text}”`);
	}

	private write(entry: string): void {
		this.entries.push(entry);
		if (this.line) this.line.text = entry;
	}
}
