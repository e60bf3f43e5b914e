import type { Sprite } from "./Sprite";
import { widget } from "./widget";

/** Shows how far something has come, by showing that part of a picture. */
export class ProgressBar extends widget({
	/** The picture that grows from the left. */
	bar: null as Sprite | null,
	/** 0 to 1, kept as written. */
	progress: 0,
}) {
	protected override settingChanged(): void {
		if (this.bar) this.bar.fillAmount = Math.max(0, Math.min(1, this.progress));
	}
}
