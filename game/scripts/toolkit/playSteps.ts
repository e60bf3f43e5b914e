import { type AudioSource, audio, type Clip, type Node, type Skeleton, serviceTimer } from "../../../engine";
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

	Receive(acting: Node | null, target: Node | null, key: string | null): void {
		const skeleton = this.spineAnimation;
		if (skeleton && this.skinName) skeleton.skin = this.skinName;
		const openInput = this.showMask ? closeInput() : () => {};
		const run = skeleton?.play(this.animationName, this.loopAnimation);
		if (skeleton && run) {
			skeleton.onEvent = playSoundEvent;
			let ended = false;
			skeleton.onComplete = () => {
				if (ended) return;
				ended = true;
				openInput();
				this.animationEndCallback?.Receive(acting, target, key);
			};
			// An animation that is cut never ends, but the player must go on.
			serviceTimer(TriggerManager.Instance ?? this, run.motion.length, openInput);
		} else openInput();
		this.finishCallback?.Receive(acting, target, key);
	}
}

/** The step that has closed the input last: it alone opens it again. */
let closer: object | null = null;

/** Closes the input; the returned function opens it, unless another step has closed it since. */
function closeInput(): () => void {
	const self = {};
	closer = self;
	MaskUtils.getInstance().ShowMask();
	return () => {
		if (closer !== self) return;
		closer = null;
		MaskUtils.getInstance().HideMask();
	};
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

	Receive(acting: Node | null, target: Node | null, key: string | null): void {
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
