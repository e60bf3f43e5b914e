import { Component } from "../core/component";
import { audio } from "./audio";
import type { Clip } from "./clip";

/** A clip that belongs to a node of the scene. It falls silent when the node goes out of play. */
export class AudioSource extends Component {
	/** What sounds. */
	clip: Clip | null = null;
	/** Begins again at its end. */
	loop = false;
	/** 0 to 1. */
	volume = 1;
	/** Plays by itself whenever the node comes into play. */
	playOnLoad = false;

	private sounding = -1;

	override onEnable(): void {
		if (this.playOnLoad) this.play();
	}

	/** Plays the clip from its beginning. */
	play(): void {
		this.stop();
		this.sounding = audio.play(this.clip, { loop: this.loop, volume: this.volume, owner: this });
	}

	/** Falls silent. */
	stop(): void {
		audio.stop(this.sounding);
	}
}
