import { type Node, tween } from "../../engine";
import { ClickSceneFrame } from "../scripts/frames/find/ClickSceneFrame";
import { lastWord } from "../scripts/frames/find/lastWord";
import { hide, now, show, sound, wait } from "../scripts/frames/shared/cues";

/** The lights have gone out. What is found shines by itself: nothing is ringed, and nothing flies away. */
export class Level1023 extends ClickSceneFrame {
	override readonly props = null;
	/** Of all moments, the lights come back now. */
	protected override readonly closing = [
		wait(1),
		hide("darkness", "dark behind them"),
		show("lit house", "lit lamp", "lit television"),
		sound("yes"),
		wait(0.4),
		now(() => {
			lastWord(this);
			return [wait(0.8)];
		}),
	];

	/** Nobody speaks before, and there is no table of lines to wait for. */
	protected override opening(): void {
		this.hideMask();
		this.watchCovers();
	}

	protected override markFound(target: Node): void {
		if (this.clickSpine) this.clickSpine.active = false;
		target.child("circle")?.destroy();
		const light = target.child("act");
		if (light) tween(light).to(0.25, { opacity: 255 }).start();
	}
}
