import { type AudioSource, audio, type Clip, type Node, type Skeleton } from "../../../engine";
import { GameApp } from "../app/GameApp";
import { MaskUtils } from "../utils/MaskUtils";
import { BaseCallBack } from "./BaseCallBack";
import { TriggerManager } from "./TriggerManager";

/** Plays a clip whatever the player's switches say; it ends with the level. */
function playForLevel(clip: Clip, options: { loop?: boolean; volume?: number } = {}): number {
	return audio.play(clip, { ...options, owner: TriggerManager.Instance ?? undefined });
}

/** Plays an animation: hands on at once, and to `animationEndCallback` when a pass has ended. */
export class PlayAnimationCallBack extends BaseCallBack {
	spineAnimation: Skeleton | null = null;
	loopAnimation = false;
	/** Keeps input closed until the animation has ended. */
	showMask = false;
	animationName = "";
	skinName = "";
	animationEndCallback: BaseCallBack | null = null;

	Receive(acting: Node | null, target: Node | null, key: string): void {
		const skeleton = this.spineAnimation;
		if (skeleton && this.skinName) skeleton.skin = this.skinName;
		if (skeleton?.play(this.animationName, this.loopAnimation)) {
			if (this.showMask) MaskUtils.getInstance().ShowMask();
			skeleton.onEvent = playSoundEvent;
			let ended = false;
			skeleton.onComplete = () => {
				if (ended) return;
				ended = true;
				if (this.showMask) MaskUtils.getInstance().HideMask();
				this.animationEndCallback?.Receive(acting, target, key);
			};
		}
		this.finishCallback?.Receive(acting, target, key);
	}
}

/** An animation event "sound/<clip>" plays that clip. */
function playSoundEvent(event: string): void {
	const [kind, name] = event.split("/");
	if (kind !== "sound" || !name) return;
	GameApp.assetsManager.loadSound(name, (clip) => {
		if (clip) playForLevel(clip);
	});
}

/** Plays a clip and hands on to `animationEndCallback` when it has sounded to its end; a loop never does. */
export class PlayAudioEngineCallBack extends BaseCallBack {
	sound: Clip | null = null;
	loop = false;
	volume = 1;
	animationEndCallback: BaseCallBack | null = null;

	Receive(acting: Node | null, target: Node | null, key: string): void {
		if (!this.sound) return;
		const id = playForLevel(this.sound, { loop: this.loop, volume: this.volume });
		audio.onEnd(id, () => this.animationEndCallback?.Receive(acting, target, key));
	}
}

/** Starts an audio source; hands nothing on. */
export class PlaySoundCallBack extends BaseCallBack {
	sound: AudioSource | null = null;

	Receive(): void {
		this.sound?.play();
	}
}
