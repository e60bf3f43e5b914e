import { type Component, clock, type Skeleton } from "../../../../engine";
import { GameApp } from "../../app/GameApp";

/** Well behind the voices. */
const VOLUME = 0.45;
/** Milliseconds after an effect in which nothing is added to it. */
const PAUSE = 600;

/** What is heard of motions by themselves: quietly, one at a time, and only where the scene has no effect of its own. */
export class MotionSounds {
	private last = -PAUSE;

	constructor(private readonly level: Component) {}

	/** The scene brings an effect. */
	giveWay(): void {
		this.last = clock.now;
	}

	/** A figure begins something; what it does all the time is silent. */
	begin(figure: Skeleton, motion: string): void {
		const sound = motion === "idle" ? undefined : figure.data?.motions[motion]?.sound;
		if (sound) this.play(sound.name, sound.time, () => figure.node.inPlay && figure.animation === motion);
	}

	/** Lets a sound be heard in so many seconds, if it still fits then. */
	play(name: string, seconds: number, fits = () => true): void {
		this.level.after(seconds, () => {
			if (clock.now - this.last < PAUSE || !fits()) return;
			this.last = clock.now;
			GameApp.audioManager.playEffect(name, VOLUME);
		});
	}
}
